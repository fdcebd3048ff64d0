namespace game;

/// <summary>The noodles of a bowl: kneaded from a flour and a brine, or bought ready-made.</summary>
public partial class NoodlesRecipe
{
    public const int THICK_TYPE_EX_THIN = 0;
    public const int THICK_TYPE_THIN = 1;
    public const int THICK_TYPE_NORMAL = 2;
    public const int THICK_TYPE_THICK = 3;
    public const int THICK_TYPE_EX_THICK = 4;

    public const int SHAPE_TYPE_STRAIGHT = 0;
    public const int SHAPE_TYPE_WAVE = 1;
    public const int SHAPE_TYPE_CURL = 2;
    public const int SHAPE_TYPE_STRONG_WAVE = 3;

    /// <summary>What the noodle-making screen calls the properties.</summary>
    public static readonly string[] PARAM_EXP_LIST = ["風味", "コシ", "加水率", "形状"];

    /// <summary>The ready-made product; -1 for noodles of the player's own.</summary>
    public int modelID_ = -1;

    /// <summary>The flour and the brine; -1 for none.</summary>
    public int wheatIndex_ = -1, brineIndex_ = -1;

    public int flavor_, texture_;
    public int thickType_ = THICK_TYPE_NORMAL;
    public int shapeType_;

    /// <summary>0 while it carries the "new" mark; the second is 0 when the mark goes as the screen closes.</summary>
    public sbyte new_, newDelete_ = 1;

    /// <summary>How well it suits the soup in hand, for lists.</summary>
    public int compatiTmp_;

    public InstantNoodles GetModel() => throw null;

    public bool IsOriginal() => GetModel() == null;

    public NoodlesMaterial GetWheat() => throw null;

    public NoodlesMaterial GetBrine() => throw null;

    public int GetScore() => flavor_ + texture_;

    public int GetStamina() => throw null;

    public int GetSalePrice() => throw null;

    public int GetCostPrice() => throw null;

    public int GetThickFrame() => throw null;

    public NoodlesRecipe GetCopy() => throw null;

    public void UpdateNewRecord() => throw null;

    public string GetName() => throw null;

    public static string GetThickStr(int thick) => throw null;

    public static string GetShapeStr(int shape) => throw null;

    public string GetParamThickStr() => GetThickStr(thickType_);

    public string GetParamShapeStr() => GetShapeStr(shapeType_);

    public string GetShapeStrShort() => throw null;

    public string GetBoilTime() => InstantNoodles.GetBoilTime(thickType_);

    public void DrawBoilTimeBox(Graphics g, int bx, int by) => DrawBoilTimeBox(g, GetBoilTime(), bx, by);

    public static void DrawBoilTimeBox(Graphics g, string time, int bx, int by) => throw null;

    public void Save(OutputStream os) => throw null;

    public void Load(InputStream ism) => throw null;
}
