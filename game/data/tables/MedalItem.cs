namespace data;

/// <summary>Something that the medal shop sells.</summary>
public partial class MedalItem : BaseData
{
    public const int TYPE_CONTINUE = 0;
    public const int TYPE_POINT = 1;
    public const int TYPE_ROOM_ADD = 2;
    public const int TYPE_RIVAL = 3;
    public const int TYPE_BUY = 4;
    public const int TYPE_MONEY = 5;
    public const int TYPE_SUGOROKU_SPEED = 6;
    public const int TYPE_SUGOROKU_CONFIG = 7;
    public const int TYPE_POINT_LIMIT_UP = 8;
    public const int TYPE_OSUSUME = 9;

    public const int SCR_ITEM = 0;
    public const int SCR_NOODLES = 1;
    public const int SCR_SOUP = 2;
    public const int SCR_TOPPING = 3;
    public const int SCR_SIDE = 4;

    public string name_;

    /// <summary>Its place in the list.</summary>
    public int sortID_;

    /// <summary>The grade with which it comes into the shop, or -1.</summary>
    public int grade_;

    public int price_, type_, iconU_, iconV_;

    /// <summary>How often it can be bought in a game, or -1.</summary>
    public int limitNum_;

    /// <summary>The goods it consists of: {one of the constants SCR_*, row}; and how many of each.</summary>
    public int[][] script_;
    public int value_;

    public string explain_;

    public int buyCount_;
    public sbyte new_, newDelete_ = 1;

    /// <summary>0 once it has been in the shop.</summary>
    public sbyte isListup_ = 1;

    public static MedalItem rankBonus_ => apdat_.medalList_[6];

    public static MedalItem GetPointItem() => throw null;

    /// <summary>Whether the shop has it now.</summary>
    public bool IsListUp() => throw null;

    public static bool IsLineUp(int type) => throw null;

    public bool IsNew() => new_ != 1 && IsListUp();

    public int GetPrice() => throw null;

    public bool IsSingleItem() => throw null;

    public ItemData GetSingleItem() => throw null;

    public int GetSingleItemNum() => GetSingleItem()?.GetNum() ?? 0;

    public void DrawIcon(Graphics g, float x, float y) => DrawIcon(g, x, y, iconU_, iconV_);

    public static void DrawIcon(Graphics g, float x, float y, int iconU, int iconV) => throw null;

    /// <summary>Puts right what a save of another version holds, once all tables are read.</summary>
    public void LoadFinal() => throw null;
}
