namespace data;

/// <summary>Cards.</summary>
public partial class Card : BaseData
{
}
