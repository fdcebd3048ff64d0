namespace form;

/// <summary>
/// The main screen, on which the game is played: the map, its people, and the frame around them.
/// One file a concern.
/// </summary>
public partial class GameForm : MyFormBase
{
    /// <summary>Where the map begins on the screen: below the top bar.</summary>
    public const int VIEW_X = 0, VIEW_Y = 25;

    public const int STATE_MAIN = 0;
    public const int STATE_BUILD = 1;
    public const int STATE_DESTRUCT = 2;
    public const int STATE_BUILD_ROAD = 3;
    public const int STATE_REPLACE = 4;
    public const int STATE_AREA_DESTRUCT = 5;
    public const int STATE_BUILD_STORE = 6;
    public const int STATE_BUILD_STORE_ROAD = 7;
    public const int STATE_MAP_SELECT = 8;
    public const int STATE_ADD_WAIT_FLOOR = 9;
    public const int STATE_LOG_PAGE = 10;
    public const int STATE_BUILD_KITCHEN = 11;
    public const int STATE_BUILD_IN_STORE = 12;
    public const int STATE_SUGOROKU = 13;

    private const int FADE_FRAMES = 5;

    /// <summary>The walker that the panel tells about, or null.</summary>
    public HumanBase? focus_;

    /// <summary>How fast rallies run: as fast as the last one, until the game is closed.</summary>
    internal int rallySpeed_;

    /// <summary>Frames of the opening fade so far; <see cref="FADE_FRAMES"/> once it is over.</summary>
    private int fadeFrame_;

    /// <summary>The still layer of the map has to be drawn anew.</summary>
    public bool resetOffscreen_;

    private Offscreen? offGameScreen_;

    public GameForm() : base(AppData.FORMID_GAME) => JoystickYKeycode = Noren.Host.Key.Tab;

    public override bool UsesWholeView => true;

    public override ReadOnlySpan<PadKey> PadKeys => state_ == STATE_MAIN ? sideButtons_.Keys : default;

    public override bool HidesKeys => mode_?.HidesKeys == true;

    /// <summary>The days pass faster.</summary>
    public override bool IsSwitchedOn(int softKey) => state_ == STATE_MAIN && softKey == 1 && apdat_.save_.ints[AppData.SAVEI_GAME_SPEED] != 0;

    private static Player Player => apdat_.player_;

    internal ShopMap CurrentMap => (ShopMap)Player.GetCurrentMap();

    public override bool Init()
    {
        base.Init();
        ScaleReset();
        apdat_.LoadSeason(apdat_.Season);
        offGameScreen_ ??= Offscreen.CreateOffscreen(RenderGameScreen, StaticRender, GameScreenLayout, 0, 1);
        ChangeState(STATE_MAIN);
        CurrentMap?.UpdateMapChipView();
        if (Player.IsMainShop())
        {
            LookAtOwnShop();
        }
        else
        {
            SetCursor(Player.GetCursor()[0], Player.GetCursor()[1]);
        }
        fittedView_ = (ViewWidth, ViewHeight);
        return true;
    }

    public override bool Finish()
    {
        base.Finish();
        catalogue_?.Finish();
        catalogue_ = null;
        offGameScreen_?.Dispose();
        offGameScreen_ = null;
        return true;
    }

    public void ResetOffscreen() => resetOffscreen_ = true;

    public override string ToString() => $"GameForm:{state_}";
}
