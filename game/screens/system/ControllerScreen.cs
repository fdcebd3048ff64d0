using Noren.Host;

namespace form;

/// <summary>What the buttons of the player's controller do; without one, what the keys do. A button that is pressed lights up.</summary>
internal sealed class ControllerScreen() : Screen(UNLISTED)
{
    private const int COUNTER = 100, ROW_HEIGHT = 19, CAP = 30;

    /// <summary>Where the four round buttons are on the picture: the lower, right, upper and left one.</summary>
    private static readonly (int X, int Y)[] round_ = [(137, 42), (149, 30), (137, 18), (125, 30)];

    private static readonly (string Key, string Does)[] keys_ =
    [
        ("Enter", "えらぶ"), ("Esc", "もどる"), ("M", "メニュー"), ("Tab", "はやさ"), ("W A S D", "動かす"), ("Shift", "下のキー"), ("7 6 B", "お店のボタン"), ("F11", "全画面"),
    ];

    /// <summary>By the numbers of <see cref="Canvas"/>.</summary>
    private (int Button, string Does)[] buttons_ = [];

    protected override void Update()
    {
        var canvas = Canvas.GetInstance();
        if (buttons_.Length == 0 || buttons_[0].Button != canvas.GetJoystickKeyOK())
        {
            buttons_ =
            [
                (canvas.GetJoystickKeyOK(), "えらぶ"), (canvas.GetJoystickKeyCancel(), "もどる"), (Canvas.JOYSTICK_INDEX_X, "メニュー"), (Canvas.JOYSTICK_INDEX_Y, "はやさ"),
                (Canvas.JOYSTICK_INDEX_L, "左下のキー"), (Canvas.JOYSTICK_INDEX_R, "右下のキー"), (Canvas.JOYSTICK_INDEX_StickLLeft, "動かす"),
                (Canvas.JOYSTICK_INDEX_StickRLeft, "ズーム"), (Canvas.JOYSTICK_INDEX_Plus, "ポインター"),
            ];
        }
        if (Back || Enter)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "コントローラー");
        DrawController(page.Top(COUNTER, out page));
        page = page.Inset(0, 6, 0, 0);
        bool hasController = Machine.Input.PadConnected || Canvas.GetInstance().GetCurrentInputDevice() == Canvas.InputDevices.Joystick;
        int count = hasController ? buttons_.Length : keys_.Length, rows = (count + 1) / 2;
        var table = page.Top(rows * ROW_HEIGHT, out page);
        for (int i = 0; i < count; i++)
        {
            var row = table.Cell(i, 2, rows, 0).Inset(0, 0, 4, 0);
            bool isHeld = hasController && IsHeld(buttons_[i].Button);
            row.Fill(isHeld ? Palette.Amber[4] : Palette.Cream[4]).Bottom(1).Fill(isHeld ? Palette.Amber[2] : Palette.Cream[2]);
            var cap = row.Left(hasController ? 20 : CAP + 8, out var words);
            surface.KeyCaps.Draw(cap.Inset(0, 0, 3, 1), hasController ? buttons_[i].Button : new surface.KeyCaps.Cap(keys_[i].Key));
            words.Inset(2, 0, 0, 1).Text(hasController ? buttons_[i].Does : keys_[i].Does, letters: isHeld ? Letters.Bold : null);
        }
        if (hasController)
        {
            page.Inset(0, 6, 0, 0).Lines("ポインターはスティックで動かして、<br>えらぶボタンでさわります", color: Palette.Sumi[1]);
        }
    }

    private static void DrawController(Area counter)
    {
        counter.Plate(Palette.Cedar[0], Palette.Hinoki[3]);
        counter.Inset(1, 24, 1, 0).Top(1).Fill(Palette.Hinoki[2]);
        counter.Inset(1, 66, 1, 0).Top(1).Fill(Palette.Hinoki[2]);
        var pad = counter.Middle(178, 90);
        Hub.resCom_.DrawSeb(pad.G, pad.X, pad.Y, RESCOM_SEB_GAMEPAD);
        for (int i = 0; i < round_.Length; i++)
        {
            var place = pad.At(round_[i].X, round_[i].Y, 13, 13);
            if (IsHeld(i))
            {
                Lib.FillCut(place.G, place.X - 2, place.Y - 2, 17, 17, 5, Palette.Cream[4]);
            }
            surface.KeyCaps.DrawButton(place.G, place.X, place.Y, i);
        }
    }

    /// <summary>The directions of a stick count as one.</summary>
    private static bool IsHeld(int button)
    {
        for (int i = button; i < button + (button >= Canvas.JOYSTICK_INDEX_StickLLeft ? 4 : 1); i++)
        {
            if (Canvas.GetInstance().GetJoystickPress(i))
            {
                return true;
            }
        }
        return false;
    }
}
