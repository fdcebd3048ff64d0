namespace surface;

/// <summary>The soft keys in a band below the game view. They show what the top form can do besides what it draws.</summary>
public sealed partial class GamePad : SurfaceBase
{
    private const int BAND = 40, WIDTH = 240, EDGE = 7, KEY_Y = 6, KEY_WIDTH = 71, NARROW_KEY_WIDTH = 54, KEY_HEIGHT = 27;

    /// <summary>The soft keys from left to right.</summary>
    private static readonly int[] ORDER = [0, 2, 3, 1];

    private const int REST = 0, HELD = 1;

    private static GamePad instance_;

    private readonly Font font_ = new() { size_ = 11, usedSize_ = 11, style_ = Font.STYLE_BOLD };

    /// <summary>In units of the view.</summary>
    public int Height => BAND + (HasDeveloperKeys ? DEVELOPER_ROW : 0);

    public static GamePad GetInstance() => instance_ ??= new GamePad();

    /// <summary>Loading and title fill the whole window as long as there is nothing to press.</summary>
    public bool IsVisible() =>
        HasDeveloperKeys || FormManagerBase.GetInstance().GetForm(0).GetId() is not (AppData.FORMID_BOOT or AppData.FORMID_TITLE)
        || Array.Exists(ORDER, HasCaption);

    /// <summary>A cell of equal ones between two edges: where it begins, where it ends, and its middle.</summary>
    public static float[] GetDivisionArea(float left, float right, float padding, int index, int max)
    {
        float width = (right - left - (max - 1) * padding) / max, offset = (width + padding) * Math.Min(index, max - 1);
        float begin = left + (int)(offset + 0.1f), end = max == 1 ? right : left + (int)(width + offset + 0.1f);
        return [begin, end, (begin + end) / 2];
    }

    protected override void Draw(Graphics g)
    {
        if (height_ == 0)
        {
            return;
        }
        g.SetRenderRect(x_, y_, width_, height_);
        g.Scale(scaleRatio_);
        SurfaceManager.Pictures.seb[RESSYSTEM_BAND].DrawRepeat(g, 0, 0, WIDTH, Height, 0);
        g.PushFont(font_);
        DrawKeys(g);
        if (IsMenuOpen && !HasCaption(2) && !HasCaption(3))
        {
            DrawTime(g);
        }
        if (HasDeveloperKeys)
        {
            DrawDeveloperKeys(g);
        }
        g.PopFont();
        TouchEffectManager.GetInstance().Draw(g, this);
    }

    protected override void OnTouchEvent(TouchEvent e)
    {
        if (e.type != TouchEvent.TYPE_CLICK)
        {
            return;
        }
        if (e.component.id >= DEVELOPER_KEY)
        {
            DEVELOPER_KEYS[e.component.id - DEVELOPER_KEY].Press(this);
            return;
        }
        Canvas.GetInstance().KeyClick(Canvas.KEY_SOFT1 << e.component.id);
        var key = SurfaceManager.Pictures.seb[RESSYSTEM_KEY].Get(HELD, 0);
        TouchEffectManager.GetInstance().AddEffect(
            this, SurfaceManager.Pictures.GetImage(key.TexId), e.component.paintX, KEY_Y, new(key.U, key.V, key.W, key.H));
    }

    private static bool HasCaption(int index) => !string.IsNullOrEmpty(Canvas.GetInstance().GetSoftLabel(index));

    /// <summary>The first two keys stand at the edges, others between them. A key without a caption isn't there.</summary>
    private void DrawKeys(Graphics g)
    {
        bool both = HasCaption(2) && HasCaption(3), between = HasCaption(2) || HasCaption(3);
        int width = both ? NARROW_KEY_WIDTH : KEY_WIDTH, gaps = both ? 3 : 2;
        for (int i = 0; i < ORDER.Length; i++)
        {
            if (HasCaption(ORDER[i]))
            {
                int place = both ? i : (i + 1) / 2;
                DrawKey(g, ORDER[i], EDGE + place * (WIDTH - 2 * EDGE - width) / gaps, width, between ? 1 : EDGE);
            }
        }
    }

    /// <param name="reach">How far beside it the key can be hit.</param>
    private void DrawKey(Graphics g, int index, int x, int width, int reach)
    {
        bool held = CheckFirstTouch(index);
        DrawKeyPicture(g, x, width, held ? HELD : REST);
        TextLayout.Draw(
            g, Language.TranslateSoftLabel(Canvas.GetInstance().GetSoftLabel(index)), x + 4, KEY_Y + (held ? 3 : 0), width - 8,
            KEY_HEIGHT - 3, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        AddTouchComponent(index, x - reach, 0, width + 2 * reach, BAND, 0, null)?.SetPaint(x, KEY_Y);
    }

    /// <summary>A narrow key lacks the middle of the picture.</summary>
    private static void DrawKeyPicture(Graphics g, int x, int width, int frame)
    {
        var key = SurfaceManager.Pictures.seb[RESSYSTEM_KEY].Get(frame, 0);
        var image = SurfaceManager.Pictures.GetImage(key.TexId);
        int left = width / 2, right = width - left;
        g.DrawImage(image, x, KEY_Y + key.Y, key.U, key.V, left, key.H);
        g.DrawImage(image, x + left, KEY_Y + key.Y, key.U + key.W - right, key.V, right, key.H);
    }
}
