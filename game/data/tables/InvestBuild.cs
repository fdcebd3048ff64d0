namespace data;

/// <summary>Investment buildings.</summary>
public partial class InvestBuild : BaseData
{
    public int buildTime_;

    public bool IsExe() => throw null;
}
