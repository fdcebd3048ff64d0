namespace data;

/// <summary>Rallies.</summary>
public partial class RallyData : BaseData
{
}
