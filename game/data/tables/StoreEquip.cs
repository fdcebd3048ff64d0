namespace data;

/// <summary>Store equipment.</summary>
public partial class StoreEquip : BaseData
{
}
