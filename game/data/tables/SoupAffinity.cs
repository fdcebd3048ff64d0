namespace data;

/// <summary>Two kinds of soup ingredients that are better together.</summary>
public class SoupAffinity : BaseData
{
    public string name_ = "";

    /// <summary>The bonus, as a <see cref="FixFloat"/>.</summary>
    public long addRatio_;

    /// <summary>Two rows {first kind, second kind or -1 for any}.</summary>
    public int[][] types_ = [];

    public bool CheckAffinity(SoupMaterial m1, SoupMaterial m2) =>
        m1 != null && m2 != null && m1.id_ != m2.id_ && (Fit(m1, m2) || Fit(m2, m1));

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        addRatio_ = sa.GetLong();
        types_ = sa.GetDoubleArray();
    }

    private bool Fit(SoupMaterial first, SoupMaterial second) => Fits(types_[0], first) && Fits(types_[1], second);

    private static bool Fits(int[] kind, SoupMaterial material) =>
        kind[0] == material.firstType_ && (kind[1] == -1 || kind[1] == material.secondType_);
}
