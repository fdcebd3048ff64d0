namespace data;

/// <summary>Prefectures.</summary>
public partial class Prefecture : BaseData
{
    public sbyte startPos_;
    public int mapID_;
    public sbyte find_ = 1;
    public int regularNum_;

    public int GetRegularCount() => throw null;

    public int GetEnableCustomerLv() => throw null;

    public Vector<Customer> GetEnableCustomer() => throw null;

    public int passPoint_;
    public int likeFoundValueMax_;

    public int GetRegularCountMax() => throw null;

    /// <summary>Arrivals planned in town: {minutes, 1 for every other one}.</summary>
    public Vector<int[]> customerStack_ = new();

    public Vector<Customer> GetRegularCustomer() => throw null;

    public int GetAppetiteRatio() => throw null;

    public int GetVibrancyRatio() => throw null;
}
