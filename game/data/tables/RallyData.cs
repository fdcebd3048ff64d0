namespace data;

/// <summary>Rallies.</summary>
public partial class RallyData : BaseData
{
    public int japanRegion_;

    public bool IsFind() => throw null;

    public bool IsWin() => throw null;

    public int GetGuestParam(int type) => throw null;

    public int GetLikeRamen(Customer c, int type) => throw null;
}
