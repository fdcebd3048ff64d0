namespace data;

/// <summary>Store patterns.</summary>
public partial class StorePattern : BaseData
{
}
