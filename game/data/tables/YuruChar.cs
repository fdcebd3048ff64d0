namespace data;

/// <summary>Mascots.</summary>
public partial class YuruChar : BaseData
{
}
