namespace surface;

/// <summary>
/// What kinds of touch areas there are, and what they set. A touch value is a kind of value (VALUE_*) plus an index below 65536;
/// one without a kind is the number of a key.
/// </summary>
public partial class GameView
{
    /// <summary>The kinds of touch areas. What a touch does to each of them is told where touches are handled.</summary>
    public const int ID_TITLEMENU = 0, ID_DLGPAGE = 1, ID_DLGCMD = 2, ID_DLGSEL = 3, ID_KEYCLICK = 4, ID_KEYPRESS = 5, ID_KEYDOWN = 6,
        ID_KEYUP = 7, ID_MAINMENU = 8, ID_SUBMENU = 9, ID_LIST = 10, ID_SLIST = 11, ID_VSCROLLBAR = 12, ID_VSCROLLBTN = 13,
        ID_VSCROLLBAR2 = 14, ID_VSCROLLBAR3 = 15, ID_CAMERA = 17, ID_ARROW = 18, ID_TRACKBAR = 19, ID_PLUS = 20, ID_MINUS = 21,
        ID_OVER = 22, ID_ARROWPRESS = 23, ID_NOTES = 24, ID_ARROW_UD = 25, ID_ARROW_UD_PRESS = 26, ID_ENTER = 29, ID_EXT_BUTTON = 30, ID_DRUG_CLICK = 31, ID_UP = 32,
        ID_DRUG_SEL = 33, ID_SLIDER = 34, ID_PLUS_PRESS = 35, ID_MINUS_PRESS = 36, ID_TOPPING = 37, ID_CHOICE = 38,
        ID_DRUG_CAMERA = 39, ID_ARROWPRESS_2 = 40, ID_ARROWPRESS_3 = 41, ID_SET_AND_CLICK = 42, ID_RECT = 43,
        ID_SUGOROKU = 44, ID_ENTER_TAB = 45;

    /// <summary>From here on there are kinds for each list and button of a form.</summary>
    public const int ID_SCROLL_CAMERA = 100, ID_SCROLL_CHANGE = 200, ID_BUTTON_EVENT = 300;

    /// <summary>The kinds of values that forms keep.</summary>
    public const int VALUE_KEY = 1 << 16, VALUE_SELECT = 2 << 16, VALUE_SELMENU = 3 << 16, VALUE_SCROLL = 4 << 16,
        VALUE_BUILDCATEGORY = 5 << 16, VALUE_QUALITY = 6 << 16, VALUE_GAMESPEED = 7 << 16, VALUE_BGM_VOLUME = 8 << 16,
        VALUE_SE_VOLUME = 9 << 16, VALUE_CURRENCY = 10 << 16, VALUE_ORIENTATION = 11 << 16, VALUE_SELECT_X = 12 << 16,
        VALUE_SELECT_Y = 13 << 16, VALUE_1 = 14 << 16, VALUE_2 = 15 << 16, VALUE_3 = 16 << 16, VALUE_4 = 17 << 16, VALUE_5 = 18 << 16,
        VALUE_6 = 19 << 16, VALUE_7 = 20 << 16, VALUE_8 = 21 << 16, VALUE_RESLUT = 22 << 16, VALUE_FOCUS = 23 << 16,
        VALUE_MODE = 24 << 16, VALUE_TAB = 25 << 16, VALUE_PAGE = 26 << 16, VALUE_SAVE_SLOT = 27 << 16, VALUE_MAP_CHANGE = 28 << 16,
        VALUE_MAIN_MENU_CREATE = 29 << 16, VALUE_INTERIOR_CHANGE = 30 << 16, VALUE_9 = 31 << 16, VALUE_STORE_SELECT = 32 << 16,
        VALUE_TARGET_COMMAND_FOCUS = 33 << 16, VALUE_THICK_TYPE = 34 << 16, VALUE_BRINE_INDEX = 35 << 16,
        VALUE_QUICK_SHOP_SELECT_X = 36 << 16, VALUE_QUICK_SHOP_SELECT_Y = 37 << 16, VALUE_PROCESS_STEP = 38 << 16,
        VALUE_SUGOROKU_ITEM = 39 << 16, VALUE_SUGOROKU_SELECT = 40 << 16, VALUE_CHANGE_SUGOROKU_STATE = 41 << 16,
        VALUE_SUGOROKU_TIME = 42 << 16, VALUE_SUGOROKU_AUTO = 43 << 16, VALUE_COMMAND_FOCUS = 44 << 16, VALUE_DEPTH = 45 << 16,
        VALUE_FES_PROCESS = 46 << 16, VALUE_POINT_LIMIT_UP = 47 << 16, VALUE_MEDAL_ADD = 48 << 16, VALUE_MOVIE = 49 << 16, VALUE_FULLSCREEN = 50 << 16;

    /// <summary>Keys as values; 1 &lt;&lt; id is the key of <see cref="Canvas"/>.</summary>
    public const int KEYID_0 = 0, KEYID_1 = 1, KEYID_2 = 2, KEYID_3 = 3, KEYID_4 = 4, KEYID_5 = 5, KEYID_6 = 6, KEYID_7 = 7, KEYID_8 = 8,
        KEYID_9 = 9, KEYID_ASTERISK = 10, KEYID_POUND = 11, KEYID_LEFT = 16, KEYID_UP = 17, KEYID_RIGHT = 18, KEYID_DOWN = 19,
        KEYID_SELECT = 20, KEYID_SOFT1 = 21, KEYID_SOFT2 = 22, KEYID_APP = 23, KEYID_USER1 = 24, KEYID_USER2 = 25, KEYID_USER3 = 26,
        KEYID_USER4 = 27, KEYID_USER5 = 28, KEYID_USER6 = 29;

    /// <summary>Tab, B and R on the keyboard.</summary>
    public const int KEYID_SPEED = 25, KEYID_BUILD = 26, KEYID_TURN = 27;

    /// <summary>A touch value out of its parts; the kind may be one of VALUE_* or its number.</summary>
    public static int Join(int type, int v) => (type == (short)type ? type : type >>> 16) << 16 | v & 0xFFFF;

    public static bool IsCameraId(int id) => id is ID_CAMERA or >= ID_SCROLL_CAMERA and < ID_SCROLL_CHANGE;

    /// <summary>How far the areas of a kind reach beyond what is drawn, and whether they share overlaps with their neighbours.</summary>
    private readonly record struct Reach(int Left, int Right, int Top, int Bottom, bool Shares = true);

    private static Reach ReachOf(int id) => id switch
    {
        ID_TITLEMENU => new(10, 10, 10, 10),
        ID_DLGPAGE => new(20, 20, 12, 12),
        ID_DLGCMD => new(31, 31, 18, 18),
        ID_DLGSEL => new(16, 16, 8, 8),
        ID_MAINMENU or ID_SUBMENU => new(40, 40, 10, 10),
        ID_LIST => new(240, 240, 10, 10),
        ID_SLIST => new(80, -10, 3, 3),
        ID_VSCROLLBAR or ID_VSCROLLBAR2 or ID_VSCROLLBAR3 => new(20, 40, 0, 0, Shares: false),
        ID_EXT_BUTTON => new(5, 5, 5, 5),
        ID_DRUG_CLICK => new(0, 0, 5, 5),
        ID_ENTER_TAB => new(0, 0, 20, 0),
        ID_KEYCLICK or ID_VSCROLLBTN or ID_NOTES or ID_CAMERA or ID_TRACKBAR or ID_SLIDER or ID_TOPPING or ID_CHOICE or ID_DRUG_CAMERA
            or ID_ARROWPRESS_2 or ID_ARROWPRESS_3 or ID_SET_AND_CLICK or >= ID_SCROLL_CAMERA => new(0, 0, 0, 0, Shares: false),
        _ => new(0, 0, 0, 0),
    };
}
