namespace data;

/// <summary>Prize-machine prizes.</summary>
public partial class GachaPrize : BaseData
{
}
