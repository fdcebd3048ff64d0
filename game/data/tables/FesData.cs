namespace data;

/// <summary>Festivals.</summary>
public partial class FesData : BaseData
{
    public bool IsListUp() => throw null;

    public int GetLikeRamen(Customer c, int type) => throw null;
}
