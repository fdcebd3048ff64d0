namespace data;

/// <summary>Wishes.</summary>
public partial class Wish : BaseData
{
}
