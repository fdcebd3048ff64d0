using Noren.Host;

namespace surface;

/// <summary>
/// Small pictures of keys, or of the buttons of the controller that the player holds. They tell on buttons and tips what does the same, once
/// he has used either.
/// </summary>
internal static class KeyCaps
{
    private const int LEAST = 11, HEIGHT = 11, BUTTON_HEIGHT = 13;

    /// <summary>In the picture of the buttons the round ones of each kind of controller come first, then those that all have.</summary>
    private const int KINDS = 3, ROUND = 4, EDGE = KINDS * ROUND, MENU = EDGE + 4;

    /// <summary>The names of the keys that stand for a key of <see cref="GameView"/>.</summary>
    private static readonly Dictionary<int, string> names_ = new()
    {
        [GameView.KEYID_0] = "0", [GameView.KEYID_1] = "1", [GameView.KEYID_2] = "2", [GameView.KEYID_3] = "3", [GameView.KEYID_6] = "6", [GameView.KEYID_7] = "7",
        [GameView.KEYID_8] = "8", [GameView.KEYID_9] = "9", [GameView.KEYID_SELECT] = "Enter", [GameView.KEYID_SPEED] = "Tab", [GameView.KEYID_BUILD] = "B",
    };

    /// <summary>What is written on a key, or the number of a controller's button as <see cref="Canvas"/> counts them.</summary>
    internal readonly record struct Cap(string? Name, int Button = -1)
    {
        public static implicit operator Cap?(string? name) => name == null ? null : new Cap(name);

        public static implicit operator Cap(int button) => new(null, button);
    }

    private static bool HoldsController => Canvas.GetInstance().GetCurrentInputDevice() == Canvas.InputDevices.Joystick;

    /// <summary>The key that does the same, or null if none shall be shown.</summary>
    public static Cap? Of(int key) => Desk.IsWide ? OfAny(key) : null;

    /// <summary>The key that presses a soft key.</summary>
    public static Cap? OfSoftKey(int index) => Desk.IsWide ? OfAnySoftKey(index) : null;

    /// <summary>A key with a picture has a corner for it in an upright view, too.</summary>
    public static Cap? OfPicture(int key) => key is GameView.KEYID_SOFT1 or GameView.KEYID_SOFT2 ? OfAnySoftKey(key - GameView.KEYID_SOFT1) : OfAny(key);

    private static Cap? OfAny(int key) => !GameView.ShowsKeys ? null
        : !HoldsController ? names_.GetValueOrDefault(key)
        : key switch
        {
            GameView.KEYID_SELECT => Canvas.GetInstance().GetJoystickKeyOK(),
            GameView.KEYID_SPEED => Canvas.JOYSTICK_INDEX_Y,
            GameView.KEYID_1 when FormManager.GetInstance().GetTopForm()?.JoystickXKeycode == Key.D1 => Canvas.JOYSTICK_INDEX_X,
            _ => null,
        };

    private static Cap? OfAnySoftKey(int index)
    {
        if (!GameView.ShowsKeys)
        {
            return null;
        }
        var canvas = Canvas.GetInstance();
        int key = Canvas.KEY_SOFT1 << index;
        bool isMain = FormManager.GetInstance().GetTopForm() is SubForm { Screen: { } screen } && screen.AmberKey == index;
        (string? name, int button) = isMain ? ("Enter", canvas.GetJoystickKeyOK())
            : canvas.GetShowBackSoftKey() == key ? ("Esc", canvas.GetJoystickKeyCancel())
            : canvas.GetShowMenuSoftKey() == key ? ("M", Canvas.JOYSTICK_INDEX_X)
            : canvas.GetSoftLabel(index) == AppData.softLabels_[AppData.SOFT_SPEED] ? ("Tab", Canvas.JOYSTICK_INDEX_Y)
            : (index < 2 ? "Shift" : null, Canvas.JOYSTICK_INDEX_L + index);
        return HoldsController ? button : name;
    }

    public static int Width(Cap cap) => cap.Name == null ? PictureOf(cap.Button).Width : Math.Max(LEAST, Letters.Small.StringWidth(cap.Name) + 6);

    /// <summary>Draws a cap at the right of a place.</summary>
    public static void Draw(Area place, Cap key)
    {
        int width = Width(key);
        if (key.Name == null)
        {
            var button = place.Right(width).Middle(width, BUTTON_HEIGHT);
            DrawButton(button.G, button.X, button.Y, key.Button);
            return;
        }
        var cap = place.Right(width).Middle(width, HEIGHT);
        cap.Plate(Palette.Sumi[2], Palette.Cream[4]);
        cap.At(1, HEIGHT - 2, cap.Width - 2, 1).Fill(Palette.Cream[1]);
        cap.Inset(0, 0, 0, 1).Centred(key.Name, Palette.Sumi[1], Letters.Small);
    }

    /// <summary>Draws a button as it looks on the controller that the player uses.</summary>
    public static void DrawButton(Graphics g, int x, int y, int button) => AppData.GetInstance().resCom_.DrawSeb(g, x, y, RESCOM_SEB_PAD_BUTTONS, FrameOf(button));

    private static Rect PictureOf(int button) => AppData.GetInstance().resCom_.seb[RESCOM_SEB_PAD_BUTTONS].GetBRect(FrameOf(button));

    private static int FrameOf(int button) => button switch
    {
        < ROUND => (int)Machine.Input.PadMarks * ROUND + button,
        Canvas.JOYSTICK_INDEX_Plus => MENU + (Machine.Input.PadMarks == PadMarks.SwappedLetters ? 1 : 0),
        >= Canvas.JOYSTICK_INDEX_Left => MENU + 2,
        _ => EDGE + button - Canvas.JOYSTICK_INDEX_L,
    };
}
