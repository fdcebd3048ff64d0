namespace data;

/// <summary>Two kinds of soup ingredients that are better together.</summary>
public partial class SoupAffinity : BaseData
{
    public string name_;

    /// <summary>The bonus, as a <see cref="FixFloat"/>.</summary>
    public long addRatio_;

    /// <summary>Two rows {first kind, second kind or -1 for any}.</summary>
    public int[][] types_;

    public bool CheckAffinity(SoupMaterial m1, SoupMaterial m2) => throw null;
}
