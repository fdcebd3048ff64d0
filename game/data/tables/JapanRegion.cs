namespace data;

/// <summary>Regions.</summary>
public partial class JapanRegion : BaseData
{
}
