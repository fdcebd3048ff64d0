namespace data;

/// <summary>Trophies.</summary>
public partial class Trophy : BaseData
{
    public int openRank_;
    public int difficult_;
    public sbyte find_ = 1;
    public sbyte clear_ = 1;
    public int year_, month_;

    public void GetPrize() => throw null;

    public void DrawIcon(Graphics g, float x, float y) => throw null;
}
