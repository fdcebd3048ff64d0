namespace data;

/// <summary>Instant soups.</summary>
public partial class InstantSoup : BaseData
{
}
