namespace data;

/// <summary>Instant noodles.</summary>
public partial class InstantNoodles : BaseData
{
}
