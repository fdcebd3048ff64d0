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

    public static void InsertToppingObj(Topping top, int alpha) =>
        InsertToppingObj(top.id_, top.x_, top.y_, top.angle_, top.flipH_, top.flipV_, alpha);

    public static void InsertToppingObj(int id, int x, int y, int angle, sbyte flipH, sbyte flipV, int alpha = DRAW_OPT_NONE)
    {
        if (objectCount_ == drawObject_.Length)
        {
            drawObject_ = [.. drawObject_, .. Enumerable.Range(0, 5).Select(_ => new int[OBJ_END])];
        }
        var row = drawObject_[objectCount_++];
        row[OBJ_ID] = id;
        row[OBJ_X] = x;
        row[OBJ_Y] = y;
        row[OBJ_ANGLE] = angle;
        row[OBJ_FLIP_H] = flipH;
        row[OBJ_FLIP_V] = flipV;
        row[OBJ_ALPHA] = alpha;
    }

    public static void SortToppingObj()
    {
        for (var i = 1; i < objectCount_; i++)
        {
            for (var j = i; j > 0 && drawObject_[j][OBJ_Y] < drawObject_[j - 1][OBJ_Y]; j--)
            {
                Lib.ArrayChange(drawObject_, j, j - 1);
            }
        }
    }

    public static void DrawToppingObj(Graphics g, int x, int y, int type)
    {
        var area = Bowl.GetToppingAreaPos(type);
        for (var i = 0; i < objectCount_; i++)
        {
            var row = drawObject_[i];
            if (row[OBJ_ALPHA] == DRAW_OPT_FLASH)
            {
                g.SetRenderMode(Graphics.OP_ADD, 255, 255);
            }
            else if (row[OBJ_ALPHA] == DRAW_OPT_DARK)
            {
                g.SetRenderMode(Graphics.OP_ADD, 96, 159);
            }
            apdat_.toppingList_[row[OBJ_ID]].Draw(
                g, x + area[0] + row[OBJ_X], y + area[1] + row[OBJ_Y], row[OBJ_ANGLE], (sbyte)row[OBJ_FLIP_H], (sbyte)row[OBJ_FLIP_V], 0, 0);
            Lib.ClearAlpha(g);
        }
    }
}
