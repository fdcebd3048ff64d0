namespace main;

/// <summary>The resource files and the picture sets they hold. A file's number is its place in <see cref="RSFILENAMESS"/>.</summary>
public partial class AppData
{
    public const int RES_XLS = 0;
    public const int RES_COM = 1;
    public const int RES_SOUND = 2;
    public const int RES_EVENT = 3;
    public const int RES_GAME = 4;
    public const int RES_TITLE = 5;
    public const int RES_WINDOW = 6;
    public const int RES_EFFECT = 7;
    public const int RES_LINEUP = 8;
    public const int RES_SOUP_MATERIAL = 9;
    public const int RES_BOWL = 10;
    public const int RES_NOODLES = 11;
    public const int RES_TOPPING = 12;
    public const int RES_CHIP = 13;
    public const int RES_STORE_PARTS = 14;
    public const int RES_STORE_LAYOUT = 15;
    public const int RES_SHOP_MAP = 16;
    public const int RES_SEASON = 17;
    public const int RES_BODY = 18;
    public const int RES_HEAD = 19;
    public const int RES_STORE_EQUIP = 20;
    public const int RES_CLERK = 21;
    public const int RES_ARM = 22;
    public const int RES_CLERK_ARM = 23;
    public const int RES_RALLY = 24;
    public const int RES_D = 25;
    public const int RES_BALLOON = 26;
    public const int RES_JAPAN_CHIP = 27;
    public const int RES_JAPAN_MAP = 28;
    public const int RES_COOK = 29;
    public const int RES_SIDE_MENU = 30;
    public const int RES_MINI_JAPAN = 31;
    public const int RES_GACHA = 32;
    public const int RES_FES = 33;
    public const int RES_SUGOROKU_BACK = 34;
    public const int RES_SUGOROKU_MAP = 35;
    public const int RES_SUGOROKU_PARTS = 36;
    public const int RES_SUGOROKU_LAND = 37;
    public const int RES_ENTRY = 38;
    public const int RES_ENDING = 39;
    public const int RES_STAFF = 40;
    public const int RES_RIVAL = 41;
    public const int RES_DOJO = 42;
    public const int RES_KITCHEN = 43;
    public const int RES_GUESTS = 44;
    public const int RES_TASTERS = 45;
    public const int RES_CONTEST = 46;
    public const int RES_STALL = 47;
    public const int RES_FRIEND = 48;
    public const int RES_NEWS = 49;
    public const int RES_RANKS = 50;
    public const int RES_ROOM = 51;
    public const int RES_GARAGE = 52;
    public const int RES_END = 53;

    public static readonly string[][] RSFILENAMESS =
    [
        ["system", "save1", "save2"],
        [
            "xls", "com", "sound", "event", "game", "title",
            "window", "effect", "lineup", "soup_material", "bowl", "noodles",
            "topping", "chip", "store_parts", "store_layout", "shop_map", "season",
            "body", "head", "store_equip", "clerk", "arm", "clerk_arm",
            "rally", "t", "balloon", "japan", "japan_map", "cook",
            "side_menu", "mini_japan", "gacha", "fes", "sugoroku_back", "sugoroku_map",
            "sugoroku_parts", "sugoroku_land", "entry", "ending", "staff", "rival", "dojo",
            "kitchen", "guests", "tasters", "contest", "stall", "friend", "news", "ranks", "room", "garage",
        ],
    ];

    public ResourceManager resCom_ = null!;
    public ResourceManager resSound_ = null!;
    public ResourceManager resGame_ = null!;
    public ResourceManager resTitle_ = null!;
    public ResourceManager resWindow_ = null!;
    public ResourceManager resEffect_ = null!;
    public ResourceManager resSoupMaterial_ = null!;
    public ResourceManager resBowl_ = null!;
    public ResourceManager resNoodles_ = null!;
    public ResourceManager resTopping_ = null!;
    public ResourceManager resChip_ = null!;
    public ResourceManager resStoreParts_ = null!;
    public ResourceManager resSeason_ = null!;
    public ResourceManager resBody_ = null!;
    public ResourceManager resHead_ = null!;
    public ResourceManager resStoreEquip_ = null!;
    public ResourceManager resClerk_ = null!;
    public ResourceManager resArm_ = null!;
    public ResourceManager resClerkArm_ = null!;
    public ResourceManager resBalloon_ = null!;
    public ResourceManager resJapanChip_ = null!;
    public ResourceManager resCook_ = null!;
    public ResourceManager resSideMenu_ = null!;
    public ResourceManager resSugorokuBack_ = null!;
    public ResourceManager resSugorokuParts_ = null!;
    public ResourceManager resGuests_ = null!;
    public ResourceManager resNews_ = null!;

    /// <summary>The set of a file, or null; an <see cref="ArgumentException"/> for a file whose set isn't kept.</summary>
    public ResourceManager GetResource(int record) => SetOf(record);

    public void SetResource(int record, ResourceManager set) => SetOf(record) = set;

    private ref ResourceManager SetOf(int record)
    {
        switch (record)
        {
            case RES_WINDOW: return ref resWindow_;
            case RES_GAME: return ref resGame_;
            case RES_COM: return ref resCom_;
            case RES_TITLE: return ref resTitle_;
            case RES_EFFECT: return ref resEffect_;
            case RES_SOUP_MATERIAL: return ref resSoupMaterial_;
            case RES_BOWL: return ref resBowl_;
            case RES_NOODLES: return ref resNoodles_;
            case RES_TOPPING: return ref resTopping_;
            case RES_CHIP: return ref resChip_;
            case RES_STORE_PARTS: return ref resStoreParts_;
            case RES_BODY: return ref resBody_;
            case RES_HEAD: return ref resHead_;
            case RES_STORE_EQUIP: return ref resStoreEquip_;
            case RES_CLERK: return ref resClerk_;
            case RES_ARM: return ref resArm_;
            case RES_CLERK_ARM: return ref resClerkArm_;
            case RES_BALLOON: return ref resBalloon_;
            case RES_JAPAN_CHIP: return ref resJapanChip_;
            case RES_COOK: return ref resCook_;
            case RES_SIDE_MENU: return ref resSideMenu_;
            case RES_SUGOROKU_BACK: return ref resSugorokuBack_;
            case RES_SUGOROKU_PARTS: return ref resSugorokuParts_;
            case RES_GUESTS: return ref resGuests_;
            case RES_NEWS: return ref resNews_;
            case RES_SOUND: return ref resSound_;
            default: throw new ArgumentException($"No set is kept for {record}");
        }
    }
}
