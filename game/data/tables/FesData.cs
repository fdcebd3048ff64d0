namespace data;

/// <summary>Festivals.</summary>
public partial class FesData : BaseData
{
    public bool IsListUp() => throw null;
}
