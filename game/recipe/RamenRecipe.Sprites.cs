namespace game;

/// <summary>The toppings as the topping editor shows them: laid ones and the one in hand, sorted by depth.</summary>
public partial class RamenRecipe
{
    /// <summary>The columns of <see cref="drawObject_"/>.</summary>
    public const int OBJ_ID = 0;
    public const int OBJ_X = 1;
    public const int OBJ_Y = 2;
    public const int OBJ_ANGLE = 3;
    public const int OBJ_FLIP_H = 4;
    public const int OBJ_FLIP_V = 5;
    public const int OBJ_ALPHA = 6;
    public const int OBJ_END = 7;

    /// <summary>How a topping is shown, for <see cref="OBJ_ALPHA"/>.</summary>
    public const int DRAW_OPT_NONE = 0;
    public const int DRAW_OPT_DARK = 1;
    public const int DRAW_OPT_FLASH = 2;
    public const int DRAW_OPT_ALPHA = 3;

    public static int[][] drawObject_ = [];
    public static int objectCount_;

    public static void ClearToppingObj() => objectCount_ = 0;

    public static void InsertToppingObj(Topping top, int alpha) => throw null;

    public static void InsertToppingObj(int id, int x, int y, int angle, sbyte flipH, sbyte flipV, int alpha = DRAW_OPT_NONE) => throw null;

    public static void SortToppingObj() => throw null;

    public static void DrawToppingObj(Graphics g, int x, int y, int type) => throw null;
}
