/*
 * Lays the question out once and paints it until an answer is chosen. The constructor runs
 * Arrange, which needs the message, captions and direction already set and leaves window size,
 * button width and line spacing in fields. Draw centres that window in the view and paints shade,
 * frame, title, message and buttons in that order, so that later parts lie over earlier ones. It
 * registers the touch areas in the same pass, so they follow the places of the buttons.
 */
namespace zanvo.vexa.form;

/// <summary>How a question looks: a frame with a title bar, the message, and the buttons at its lower edge.</summary>
public sealed partial class DialogForm
{
    private const int BUTTON_H = 21, BUTTON_PADING = 6, DEFAULT_WINDOW_W = 200, FRAME = 8, TITLE_LAYER = 9, HEAD_H = 31, ROOM_H = 58;

    /// <summary>What is left free of the view above and below the window.</summary>
    private const int BORDER = 60;

    public static readonly int INK = Graphics.GetColorOfRGB(44, 21, 10), TITLE_INK = Graphics.GetColorOfRGB(250, 250, 225);

    private static readonly int PAPER = Graphics.GetColorOfRGB(255, 251, 235);

    private int buttonWidth_, windowWidth_, windowHeight_, lineSpace_;
    private bool bgDraw_ = true;

    /// <summary>Whether the screen behind the window is darkened.</summary>
    public void SetDrawBG(bool draw) => bgDraw_ = draw;

    /// <summary>
    /// Replaces only the size that Arrange worked out; button width and line spacing stay as they
    /// were.
    /// </summary>
    public void ResizeWindow(int windowW, int windowH) => (windowWidth_, windowHeight_) = (windowW, windowH);

    public override void Draw(Graphics g)
    {
        // Once a result is set nothing is painted, even if the form is still on the stack.
        // Returning before PushOrigin keeps it paired with PopOrigin.
        if (IsChosen)
        {
            return;
        }
        var surface = SurfaceManagerBase.CurrentSurface;
        int width = surface.GetGameWidth(), height = surface.GetGameHeight(), x = (width - windowWidth_) / 2, y = (height - windowHeight_) / 2;
        g.PushOrigin(0, 0, false);
        if (bgDraw_)
        {
            g.PushRenderMode(Graphics.OP_ADD, 192, 63);
            g.FillRect(0, 0, width, height, Graphics.BLACK);
            g.PopRenderMode();
        }
        DrawFrame(g, x, y, windowWidth_, windowHeight_);
        TextLayout.Draw(g, title_, x + FRAME, y, windowWidth_ - 2 * FRAME, BUTTON_H, TITLE_INK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        TextLayout.Draw(g, message_, x + FRAME, y + HEAD_H, windowWidth_ - 2 * FRAME, MessageHeight, INK, lineSpace_, Graphics.ANCHOR_LEFT, false);
        for (int i = 0; i < Count; i++)
        {
            var (left, top) = PlaceOf(i);
            DrawButton(g, i, x + left, y + top);
        }
        // A lone button gets the whole view as its touch area, without a button number; DrawButton
        // adds areas only from two buttons on.
        if (Count == 1)
        {
            AddTouch(g, ID_DLGCMD, 0, 0, width, height);
        }
        g.PopOrigin();
    }

    /// <summary>
    /// Subtracts the same head as Arrange adds, so both must change together.
    /// </summary>
    private int MessageHeight => windowHeight_ - (cmdsVertical_ ? Count * BUTTON_H + ROOM_H - BUTTON_H : ROOM_H);

    /// <summary>The window grows with the message, as far as the view allows.</summary>
    private void Arrange()
    {
        var app = IApplication.GetCurrentApp();
        int lines = message_.Replace("<br>", "\n").Split('\n').Length, room = (int)(app.GetHeight() * 100 / app.GetScaleRatio()) - BORDER;
        // Split yields at least one part, so this never divides by zero. Three lines give 8, cut
        // to 6; ten give 2.
        lineSpace_ = Math.Clamp(24 / lines, 1, 6);
        // Two buttons side by side get (198 - 12) / 2 = 93 each, and PlaceOf puts them at 4 and
        // 103.
        buttonWidth_ = cmdsVertical_ ? DEFAULT_WINDOW_W - FRAME : Math.Min(100, (DEFAULT_WINDOW_W - 2 - BUTTON_PADING * Count) / Count);
        int head = cmdsVertical_ ? Count * BUTTON_H + ROOM_H - BUTTON_H : ROOM_H;
        // Three lines need 58 + 3 * 18 = 112. A message too long for the room gets less height
        // than its lines need.
        ResizeWindow(DEFAULT_WINDOW_W, Math.Min(head + lines * (lineSpace_ + 12), room));
    }

    /// <summary>Where a button lies in the window.</summary>
    private (int X, int Y) PlaceOf(int button) => cmdsVertical_
        ? ((windowWidth_ - buttonWidth_) / 2, windowHeight_ + 1 - BUTTON_H * (Count - button))
        : ((windowWidth_ - Count * (buttonWidth_ + BUTTON_PADING) + BUTTON_PADING) / 2 + (buttonWidth_ + BUTTON_PADING) * button, windowHeight_ + 1 - BUTTON_H);

    /// <summary>The empty window with its title bar; the frame lies outside the given size.</summary>
    public static void DrawFrame(Graphics g, int x, int y, int width, int height)
    {
        if (Zanvolib.resource == null)
        {
            g.FillRect(x - FRAME, y - FRAME, width + 2 * FRAME, height + 2 * FRAME, PAPER);
            g.FillRect(x, y, width, BUTTON_H, INK);
            return;
        }
        Zanvolib.Window.DrawRectLayer(g, x - FRAME, y - FRAME, width + 2 * FRAME, height + 2 * FRAME, 0, 0);
        Zanvolib.Window.DrawHorizontalLayer(g, x, y, width, 0, TITLE_LAYER);
    }

    private void DrawButton(Graphics g, int button, int x, int y)
    {
        bool selected = button == select_;
        Zanvolib.resource?.seb[Zanvolib.WINDOW].DrawHorizontalLayer(g, x, y, buttonWidth_, selected ? 2 : 1, 0);
        TextLayout.Draw(
            g, buttons_.Captions[button], x + 4, y, buttonWidth_ - 8, 16, INK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        if (Count > 1)
        {
            // Stacked areas are exactly as high as the button spacing, so neighbours meet without
            // overlapping; side by side there is room for taller ones.
            AddTouch(g, ID_DLGCMD, x, y - (cmdsVertical_ ? 2 : 12), buttonWidth_, cmdsVertical_ ? BUTTON_H : 40, VALUE_SELECT + button);
        }
    }
}
