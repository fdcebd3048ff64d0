namespace data;

/// <summary>Items.</summary>
public partial class ItemData : BaseData
{
}
