namespace surface;

/// <summary>The two soft keys in a band below the game view. They show what the top form can do besides what it draws.</summary>
public sealed class GamePad : SurfaceBase
{
    /// <summary>In units of the view.</summary>
    public const int HEIGHT = 40;

    private const int WIDTH = 240, KEY_X = 7, KEY_Y = 6, KEY_WIDTH = 71, KEY_HEIGHT = 27;

    private const int REST = 0, HELD = 1;

    private static GamePad instance_;

    private readonly Font font_ = new() { size_ = 11, usedSize_ = 11, style_ = Font.STYLE_BOLD };
    private readonly TouchEffects effects_ = new();

    public static GamePad GetInstance() => instance_ ??= new GamePad();

    /// <summary>Loading and title fill the whole window as long as there is nothing to press.</summary>
    public bool IsVisible() =>
        FormManagerBase.GetInstance().GetForm(0).GetId() is not (AppData.FORMID_BOOT or AppData.FORMID_TITLE) || HasCaption(0) || HasCaption(1);

    protected override void Draw(Graphics g)
    {
        if (height_ == 0)
        {
            return;
        }
        g.SetRenderRect(x_, y_, width_, height_);
        g.Scale(scaleRatio_);
        SurfaceManager.Pictures.seb[RESSYSTEM_BAND].DrawRepeat(g, 0, 0, WIDTH, HEIGHT, 0);
        g.PushFont(font_);
        DrawKey(g, 0, KEY_X);
        DrawKey(g, 1, WIDTH - KEY_X - KEY_WIDTH);
        g.PopFont();
        effects_.Draw(g);
    }

    protected override void OnTouchEvent(TouchEvent e)
    {
        if (e.type == TouchEvent.TYPE_CLICK)
        {
            Canvas.GetInstance().KeyClick(Canvas.KEY_SOFT1 << e.component.id);
            var key = SurfaceManager.Pictures.seb[RESSYSTEM_KEY].Get(HELD, 0);
            effects_.Add(SurfaceManager.Pictures.GetImage(key.TexId), e.component.paintX, KEY_Y, key.U, key.V, key.W, key.H);
        }
    }

    private static bool HasCaption(int index) => !string.IsNullOrEmpty(Canvas.GetInstance().GetSoftLabel(index));

    /// <summary>A key without a caption isn't there.</summary>
    private void DrawKey(Graphics g, int index, int x)
    {
        if (!HasCaption(index))
        {
            return;
        }
        bool held = CheckFirstTouch(index);
        SurfaceManager.Pictures.DrawSeb(g, x, KEY_Y, RESSYSTEM_KEY, held ? HELD : REST);
        TextLayout.Draw(
            g, Language.TranslateSoftLabel(Canvas.GetInstance().GetSoftLabel(index)), x + 4, KEY_Y + (held ? 3 : 0), KEY_WIDTH - 8,
            KEY_HEIGHT - 3, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        AddTouchComponent(index, x - KEY_X, 0, KEY_WIDTH + 2 * KEY_X, HEIGHT, 0, null)?.SetPaint(x, KEY_Y);
    }
}
