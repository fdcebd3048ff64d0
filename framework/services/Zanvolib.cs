using Noren.Host;

namespace R.Library;

/// <summary>The framework's own pictures, which its screens and the game share, and how the common ones are drawn.</summary>
public static partial class Zanvolib
{
    public const int BUTTON_LANGUAGE = 0, CONNECTING_BG = 1, CONNECTING_ANIM = 2, BALLOON = 3, BUTTON_CANCEL = 4, RANKING = 5, LINKED = 6,
        UNLINKED = 7, SAFEAREA_BG = 8, IPHONEX = 9, SCREEN_CURSOR = 10, BUTTON_MIGRATION = 11, DATA_TRANSFER = 12, BUTTONS_SWITCH = 13,
        WINDOW = 14, PRIVACY_POLICY = 15, AUTO_SAVE = 17, VADIVADE = 18, BUTTONS_PS4 = 19, EMOJI = 20, NEW = 21, STEAM_BG = 22,
        BUTTON_GAMEPAD = 23, SPLASH = 24, BUTTON_KEYBOARD = 25, BUTTON_REVIEW = 26, RIGHT_CLICK = 27, BUTTON_STORAGE_DELETE = 28,
        BUTTONS_XBOX = 29, REVIEW = 30;

    /// <summary>The parts of the pointer's picture.</summary>
    public const int SCREEN_CURSOR_WINDOW = 0, SCREEN_CURSOR_FINGER = 1, SCREEN_CURSOR_VADIVADE = 2, SCREEN_CURSOR_VADIVADE_PS4 = 3;

    private const string ARCHIVE = "zanvolib.dat";

    /// <summary>The wheel turns by a step in so many milliseconds, and begins anew after a pause.</summary>
    private const int TURN_TIME = 100, TURN_PAUSE = 10_000, TURN_ANGLE = 30, NEW_FRAMES = 16, SAVE_FRAMES = 12;

    /// <summary>The ring that spreads from a touch, in units.</summary>
    private const float RIPPLE_SIZE = 20, RIPPLE_GROWTH = 1.5f;

    private const int PRIVACY_TOUCH = 3, PRIVACY_VALUE = 310, PRIVACY_MARGIN = 10;

    /// <summary>The first of the sticks' four pictures, and how far behind the pressed ones are.</summary>
    private const int STICKS = 16, PRESSED_STICKS = 16;

    private static readonly Action<TouchEvent> openPrivacyPage_ = e =>
    {
        if (e.type == TouchEvent.TYPE_UP)
        {
            Canvas.OpenBrowser(Config.URL_PRIVACY);
        }
    };

    /// <summary>A button that is drawn also works for the current form when the player presses it. Not among letters.</summary>
    public static bool AutoCancelJoystick { get; set; } = true;

    private static long lastConnectingTime_;
    private static int connectingFrame_, autosaveFrame_;
    private static (int X, int Y) autosave_;

    /// <summary>Null until the application has loaded it.</summary>
    public static ResourceManager resource { get; set; }

    public static Seb[] seb => resource.seb;

    /// <summary>Loads the pictures. Without them the framework draws plain shapes.</summary>
    public static void Load()
    {
        if (Storage.Read(Storage.MEDIA_RESOURCE, ARCHIVE) is { } data)
        {
            var pictures = new ResourceManager();
            pictures.Load(data);
            resource?.Dispose();
            resource = pictures;
        }
    }

    /// <summary>The wheel that turns while the player waits, in the middle of the surface.</summary>
    public static void DrawConnectingAnim(Graphics g, bool bg)
    {
        var surface = SurfaceManagerBase.CurrentSurface;
        DrawConnectingAnim(g, surface.GetGameWidth() / 2, surface.GetGameHeight() / 2, bg);
    }

    public static void DrawConnectingAnim(Graphics g, int x, int y, bool bg)
    {
        long now = JSystem.CurrentTimeMillis(), steps = (now - lastConnectingTime_) / TURN_TIME;
        bool anew = now - lastConnectingTime_ > TURN_PAUSE;
        (connectingFrame_, lastConnectingTime_) = anew ? (0, now) : (connectingFrame_ + (int)steps, lastConnectingTime_ + steps * TURN_TIME);
        if (bg)
        {
            seb[CONNECTING_BG].Draw(g, x, y);
        }
        DrawTurned(g, x, y, connectingFrame_, 1);
    }

    public static void SetAutoSavePosition(int x, int y) => autosave_ = (x, y);

    /// <summary>The mark that the game is being saved.</summary>
    public static void DrawAutoSaveAnim(Graphics g, bool bg)
    {
        var (x, y) = autosave_;
        autosaveFrame_ = (autosaveFrame_ + 1) % SAVE_FRAMES;
        if (bg)
        {
            g.PushRenderMode(Graphics.OP_ADD, 128, 127);
            g.FillRect(x - 30, y, 61, 61, Graphics.BLACK);
            g.PopRenderMode();
        }
        DrawTurned(g, x, y + 37, autosaveFrame_, 0.5f);
        seb[AUTO_SAVE].Draw(g, x, y, 0, -1);
    }

    /// <summary>The button that opens the page on what is done with the player's data.</summary>
    public static void DrawPrivacyPolicy(Graphics g, int x, int y, int anchor) => DrawPrivacyPolicy(g, x, y, PRIVACY_TOUCH, anchor);

    /// <param name="touchId">The kind of its touch area.</param>
    public static void DrawPrivacyPolicy(Graphics g, int x, int y, int touchId, int anchor)
    {
        var surface = SurfaceManagerBase.CurrentSurface;
        var box = PrivacyPolicy.GetBRect(0);
        int[] corner = Graphics.GetAnchorPosition(x, y, box.Width, box.Height, anchor);
        PrivacyPolicy.Draw(g, corner[0], corner[1], surface.CheckTouch(touchId, PRIVACY_VALUE) ? 1 : 0, -1);
        var option = TouchOption.Create(TouchOption.FLAG_SAME_ID);
        option.onTouchEvent = openPrivacyPage_;
        surface.AddTouchComponent(
            touchId, corner[0] + g.GetOriginX() - PRIVACY_MARGIN, corner[1] + g.GetOriginY() - PRIVACY_MARGIN, box.Width + 2 * PRIVACY_MARGIN,
            box.Height + 2 * PRIVACY_MARGIN, PRIVACY_VALUE, option);
    }

    /// <summary>A button of the controller, as it looks on the one that the player uses.</summary>
    /// <param name="buttonFrame">Its number, as the canvas counts them.</param>
    /// <param name="layer">1 shows a stick pressed.</param>
    public static void DrawButtons(Graphics g, int x, int y, int buttonFrame, int layer = 0)
    {
        buttonFrame += layer == 1 && buttonFrame is >= STICKS and < STICKS + 4 ? PRESSED_STICKS : 0;
        var buttons = Machine.Input.PadMarks switch
        {
            PadMarks.Shapes => ButtonsPs4,
            PadMarks.SwappedLetters => ButtonsSwitch,
            _ => ButtonsXbox,
        };
        buttons.Draw(g, x, y, buttonFrame, 0);
        if (AutoCancelJoystick)
        {
            FormManagerBase.GetInstance()?.GetCurrentForm()?.SetAutoCancelJoystick(buttonFrame);
        }
    }

    /// <summary>The blinking "new".</summary>
    public static void DrawNewText(Graphics g, int x, int y, int frame, float scale)
    {
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        seb[NEW].Draw(g, x, y, frame % NEW_FRAMES, -1);
        g.PopMatrix();
    }

    /// <summary>A ring that spreads from where the player touched, and fades.</summary>
    public static void DrawTouchEffect(Graphics g, int x, int y, int frame, int maxFrame)
    {
        float passed = Math.Clamp((float)frame / Math.Max(maxFrame, 1), 0, 1), size = RIPPLE_SIZE * (1 + (RIPPLE_GROWTH - 1) * passed);
        if (passed < 1)
        {
            int alpha = (int)(255 * (1 - passed));
            g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
            g.SetColor(Graphics.WHITE);
            g.DrawArc(x - size / 2, y - size / 2, size, size, 0, 360, 1);
            g.PopRenderMode();
        }
    }

    private static void DrawTurned(Graphics g, int x, int y, int step, float scale)
    {
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        g.PushMatrix(Matrix.RotateTemporary(step * TURN_ANGLE % 360, 0, 0));
        seb[CONNECTING_ANIM].Draw(g, x, y, 0, -1);
        g.PopMatrix();
        g.PopMatrix();
    }
}
