namespace data;

/// <summary>Prize-machine panels.</summary>
public partial class GachaPanel : BaseData
{
}
