namespace data;

/// <summary>Regions.</summary>
public partial class JapanRegion : BaseData
{
    public int[] prefecture_;
    public int[][] enemyStore_;
    public sbyte clear_ = 1;
    public int[] enemyStoreApperCount_;
    public Vector<InvestBuild> invests_ = new();

    public int GetAllRegularCount() => throw null;

    public Vector<Prefecture> GetEnablePrefecture() => throw null;

    public int[] yurus_;

    public Vector<Customer> GetAllEnableCustomer() => throw null;
}
