namespace surface;

/// <summary>The soft keys show what the top form can do besides what it draws. A key without a caption isn't there.</summary>
public sealed partial class GamePad
{
    private const int EDGE = 7, KEY_Y = 6, KEY_WIDTH = 71, NARROW_KEY_WIDTH = 54, KEY_HEIGHT = 27;

    private const int DESK_KEY_X = 4, DESK_KEY_WIDTH = 113, DESK_KEY_HEIGHT = 25, DESK_KEY_FOOT = 3;

    /// <summary>The soft keys from left to right.</summary>
    private static readonly int[] ORDER = [0, 2, 3, 1];

    private static bool HasCaption(int index) => !string.IsNullOrEmpty(Canvas.GetInstance().GetSoftLabel(index));

    /// <summary>The first two keys stand at the edges, others between them, or the time while a menu is open.</summary>
    private void DrawKeysInRow(Graphics g)
    {
        bool both = HasCaption(2) && HasCaption(3), between = HasCaption(2) || HasCaption(3);
        int width = both ? NARROW_KEY_WIDTH : KEY_WIDTH, gaps = both ? 3 : 2;
        for (int i = 0; i < ORDER.Length; i++)
        {
            int place = both ? i : (i + 1) / 2;
            DrawKey(g, ORDER[i], EDGE + place * (WIDTH - 2 * EDGE - width) / gaps, KEY_Y, width, between ? 1 : EDGE);
        }
        if (IsMenuOpen && !between)
        {
            DrawTime(g, WIDTH / 2, KEY_Y + 7);
        }
        if (HasSwitch && !HasDeveloperKeys)
        {
            DrawSwitch(g, (WIDTH - SWITCH_WIDTH) / 2, BAND - 2);
        }
    }

    /// <summary>In two columns, to the left and right of the arrows.</summary>
    private void DrawKeysBesideArrows(Graphics g)
    {
        for (int i = 0; i < ORDER.Length; i++)
        {
            DrawKey(g, i, i % 2 == 0 ? EDGE : WIDTH - EDGE - NARROW_KEY_WIDTH, KEY_Y + i / 2 * (KEY_HEIGHT + KEY_Y), NARROW_KEY_WIDTH, 3);
        }
        if (IsMenuOpen)
        {
            DrawTime(g, WIDTH - EDGE - NARROW_KEY_WIDTH / 2, FULL - 20);
        }
        DrawSwitch(g, EDGE, FULL - SWITCH_ROW - 2);
    }

    /// <summary>On cloth below the desk: two, or four narrow ones.</summary>
    private void DrawKeysOnDesk(Graphics g)
    {
        int top = Height - Desk.KEYS_HEIGHT;
        DrawBand(g);
        g.FillRect(0, top, WIDTH, 1, Palette.Cedar[0]);
        bool four = HasCaption(2) || HasCaption(3);
        int count = four ? ORDER.Length : 2, width = four ? NARROW_KEY_WIDTH : DESK_KEY_WIDTH;
        for (int i = 0; i < count; i++)
        {
            int index = four ? ORDER[i] : i;
            if (HasCaption(index))
            {
                DrawDeskKey(g, index, DESK_KEY_X + i * (WIDTH - DESK_KEY_X - 3 - width) / (count - 1), top + 2, width);
            }
        }
    }

    private void DrawDeskKey(Graphics g, int index, int x, int y, int width)
    {
        int id = GameView.KEYID_SOFT1 + index;
        bool held = CheckFirstTouch(id), hovered = IsUnderMouse(x, y, width, DESK_KEY_HEIGHT);
        var face = new Area(null, g, x, y, width, DESK_KEY_HEIGHT).Wood(held ? Palette.Amber : Palette.Hinoki, hovered, held, DESK_KEY_FOOT);
        if (KeyCaps.OfSoftKey(index) is { } key)
        {
            KeyCaps.Draw(face, key);
            face = face.Inset(0, 0, KeyCaps.Width(key) + 3, 0);
        }
        face.Centred(Language.TranslateSoftLabel(Canvas.GetInstance().GetSoftLabel(index)), letters: Letters.Bold);
        AddTouchComponent(id, x - 2, y - 2, width + 4, Desk.KEYS_HEIGHT, 0, null)?.SetPaint(x, y);
    }

    private bool IsUnderMouse(int x, int y, int w, int h)
    {
        var mouse = GetMouseCursor();
        bool on = !mouse.IsEmpty && mouse.X >= x && mouse.X < x + w && mouse.Y >= y && mouse.Y < y + h;
        IsOnKey |= on;
        return on;
    }

    /// <param name="reach">How far beside it the key can be hit.</param>
    private void DrawKey(Graphics g, int index, int x, int y, int width, int reach)
    {
        if (!HasCaption(index))
        {
            return;
        }
        int id = GameView.KEYID_SOFT1 + index;
        bool held = CheckFirstTouch(id);
        DrawKeyPicture(g, x, y, width, held ? HELD : REST);
        TextLayout.Draw(
            g, Language.TranslateSoftLabel(Canvas.GetInstance().GetSoftLabel(index)), x + 4, y + (held ? 3 : 0), width - 8,
            KEY_HEIGHT - 3, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        AddTouchComponent(id, x - reach, y - KEY_Y, width + 2 * reach, BAND, 0, null)?.SetPaint(x, y);
    }

    /// <summary>A narrow key lacks the middle of the picture.</summary>
    private static void DrawKeyPicture(Graphics g, int x, int y, int width, int frame)
    {
        var key = SurfaceManager.Pictures.seb[RESSYSTEM_KEY].Get(frame, 0);
        var image = SurfaceManager.Pictures.GetImage(key.TexId);
        int left = width / 2, right = width - left;
        g.DrawImage(image, x, y + key.Y, key.U, key.V, left, key.H);
        g.DrawImage(image, x + left, y + key.Y, key.U + key.W - right, key.V, right, key.H);
    }
}
