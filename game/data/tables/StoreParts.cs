namespace data;

/// <summary>A part of a shop's interior: a floor, a wall, the entrance, the counter, a table and so on.</summary>
public partial class StoreParts : BaseData
{
    public const int TYPE_CHAIR_NORMAL = -3;
    public const int TYPE_CHAIR_BACKREST = -2;
    public const int TYPE_CHAIR_SOFA = -1;
    public const int TYPE_WAIT_FLOOR = 0;
    public const int TYPE_KITCHEN_FLOOR = 1;
    public const int TYPE_KITCHEN_WALL = 2;
    public const int TYPE_TICKET = 3;
    public const int TYPE_FLOOR = 4;
    public const int TYPE_WALL = 5;
    public const int TYPE_ENTRANCE = 6;
    public const int TYPE_COUNTER = 7;
    public const int TYPE_TABLE = 8;
    public const int TYPE_TABLE_BIG = 9;

    public const int SEB_ENTRANCE = 0;
    public const int SEB_FLOOR = 1;
    public const int SEB_TICKET_MACHINE = 2;
    public const int SEB_WAIT_FLOOR = 3;
    public const int SEB_WALL = 4;
    public const int SEB_CHAIR = 5;
    public const int SEB_COUNTER = 6;
    public const int SEB_COUNTER_ONLY = 7;
    public const int SEB_TABLE = 8;
    public const int SEB_TABLE_BIG = 9;
    public const int SEB_CHAIR_TABLE = 10;
    public const int SEB_CHAIR_BIG = 11;
    public const int SEB_TABLE_ONLY = 12;
    public const int SEB_TABLE_BIG_ONLY = 13;

    public const int EFFECT_TYPE_REGULAR = 0;
    public const int EFFECT_TYPE_EAT_SPEED = 1;
    public const int EFFECT_TYPE_SATIETY = 2;
    public const int EFFECT_TYPE_POPULAR = 3;
    public const int EFFECT_TYPE_CHARRISMA = 4;
    public const int EFFECT_TYPE_GRADING = 5;
    public const int EFFECT_TYPE_ALL = 6;

    /// <summary>The row of the waiting floor.</summary>
    public static int WAIT_FLOOR_INDEX = -1;

    public string name_;
    public int type_;

    /// <summary>The pictures that take the place of the animations' pictures 0 and 1; the second is the seat.</summary>
    public int imgID_, chairImgID_;

    public sbyte firstGet_;
    public int effectType_, effectValue_;
    public int price_;

    public sbyte new_, find_;

    /// <summary>0: the "new" mark was seen and goes when the screen closes.</summary>
    public sbyte newDelete_ = 1;

    public bool IsTable() => type_ is TYPE_COUNTER or TYPE_TABLE or TYPE_TABLE_BIG;

    public bool IsFreeBuild() => IsFreeBuild(type_);

    public bool IsChangeType() => type_ is >= TYPE_FLOOR and <= TYPE_TABLE_BIG;

    public int GetWidth() => 1;

    public int GetHeight() => type_ == TYPE_TABLE_BIG ? 2 : 1;

    public int GetSeb() => GetSeb(type_);

    public string GetEffectText() => throw null;

    public string GetEffectExplain() => throw null;

    public void Draw(Graphics g, int x, int y, bool turn, int[] pattern) => throw null;

    public void DrawPlain(Graphics g, int x, int y) => DrawPlain(g, x, y, 0);

    public void DrawPlain(Graphics g, int x, int y, int frame) => throw null;

    public static bool IsFreeBuild(int type) => type is TYPE_TABLE or TYPE_TABLE_BIG;

    public static bool IsChair(int type) => type is TYPE_CHAIR_NORMAL or TYPE_CHAIR_BACKREST or TYPE_CHAIR_SOFA;

    public static int GetSeb(int type) => throw null;

    public static int GetReverseFrame(int type, int frame) => throw null;

    public static void DrawSample(Graphics g, int x, int y, int frame, int type, int[] id) => throw null;

    public static void DrawSample(Graphics g, int x, int y, int frame, int type, int[] id, bool reverse) => throw null;

    public static void DrawSample(Graphics g, int x, int y, int frame, int type, int[] id, bool reverse, bool zsort) => throw null;

    public static void DrawSample(Graphics g, int x, int y, int frame, int layer, int type, int[] id, bool reverse) => throw null;

    public static void DrawSample(Graphics g, int x, int y, int frame, int layer, int type, int[] id, bool reverse, bool zsort) => throw null;

    public static void DrawSample(Graphics g, int x, int y, int frame, int layer, int type, int modelID, bool zsort) => throw null;

    public static void DrawSampleLayer(Graphics g, int x, int y, int[] sp, int type, int[] pattern) => throw null;
}
