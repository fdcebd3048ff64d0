namespace data;

/// <summary>Store layouts.</summary>
public partial class StoreData : BaseData
{
}
