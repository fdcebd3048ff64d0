namespace data;

/// <summary>Investment buildings.</summary>
public partial class InvestBuild : BaseData
{
}
