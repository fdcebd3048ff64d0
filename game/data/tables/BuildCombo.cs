namespace data;

/// <summary>Two buildings that draw more people when they stand near each other.</summary>
public partial class BuildCombo : BaseData
{
    /// <summary>The names of the buildings' sub-types.</summary>
    public static readonly string[] TYPE_LIST = ["植物", "音響", "水場", "風情", "運動", "娯楽", "広告", "休息"];

    public string name_;
    public sbyte firstFind_;

    /// <summary>What fits each of the two slots: {sub-type, chip model}.</summary>
    public int[][] types_;

    public int popular_;

    public sbyte new_, find_;

    /// <summary>0: the "new" mark was seen and goes when the screen closes.</summary>
    public sbyte newDelete_ = 1;

    public void Combo(ShopBuild m1, ShopBuild m2) => throw null;

    public bool _combo(ShopBuild m1, ShopBuild m2) => throw null;
}
