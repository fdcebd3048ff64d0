namespace form;

/// <summary>The frames, boxes and windows that the screens are made of.</summary>
public partial class SubForm
{
    private const int VIEW_SIZE = 240;

    private static readonly int[] drawMoveWindowPos_ = new int[2];

    /// <summary>A wooden tag with a caption; with a touch command it lights up when it has the focus.</summary>
    /// <param name="touchValue">A touch command, or null.</param>
    /// <param name="fillOffX">How much wider than usual what lights up is.</param>
    public void DrawSubMenuBox(Graphics g, string text, int x, int y, int w, int h, bool focus, int[] touchValue, int fillOffX = 0)
    {
        Lib.DrawTag(g, x, y, w, h, focus ? Palette.Amber : Palette.Hinoki);
        AddTouch(g, x, y, w, h, touchValue);
        DrawFinger(g, x + w, y + h / 2, focus && touchValue != null);
        TextLayout.Draw(
            g, text, x + fillOffX + 24, y + 2, w - fillOffX - 48, h - 5, AppData.COLOR_FONT_BLACK, 4,
            Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }

    /// <summary>The same, its whole width for the caption.</summary>
    public void DrawSubMenuBox2(Graphics g, string text, int x, int y, int w, int h, bool focus, int[] touchValue) => throw null;

    /// <summary>A sheet of paper in the frame of a window.</summary>
    public static void DrawWindowSubFrame(Graphics g, int x, int y, int w, int h) => throw null;

    /// <summary>Paper in two lines of a ramp, with the corners of the window set that belong to it.</summary>
    public static void DrawCornerBox(Graphics g, int x, int y, int w, int h, int seb, int[] ramp) => apdat_.DrawPaper(g, seb, ramp, x, y, w, h);

    /// <summary>The green box of goods.</summary>
    public static void DrawShopBox(Graphics g, int x, int y, int w, int h) =>
        DrawCornerBox(g, x, y, w, h, RESWINDOW_SEB_ITEM_SHOP_CORNER, Palette.Leaf);

    public static void DrawPaleBlueBox(Graphics g, int x, int y, int w, int h) =>
        DrawCornerBox(g, x, y, w, h, RESWINDOW_SEB_PALE_BLUE, Palette.Indigo);

    /// <summary>The frame of what is selected.</summary>
    public static void DrawSelectBox(Graphics g, int x, int y, int w, int h) => throw null;

    /// <summary>The frame and hand of the current choice.</summary>
    public void DrawGreenFrame(Graphics g, int x, int y, int w, int h) => throw null;

    /// <summary>A warm box for something special.</summary>
    public static void DrawExBox(Graphics g, int x, int y, int w, int h) => throw null;

    /// <summary>A frame whose light runs round.</summary>
    public static void DrawSelectEffectFrame(Graphics g, int x, int y, int w, int h, int frame) => throw null;

    public void DrawSelectEffectFrame(Graphics g, int x, int y, int w, int h) => DrawSelectEffectFrame(g, x, y, w, h, loopCounter_);

    /// <summary>Draws a window that opens from its middle, and answers its left upper corner, valid until the next call.</summary>
    /// <param name="alpha">The map shines through.</param>
    /// <param name="color">0 blue, 1 green.</param>
    public static int[] DrawMoveWindow(
        Graphics g, string title, int ofY, int width, int height, int frame, int maxFrame, bool alpha, int color = 0) => throw null;

    /// <summary>The same, open.</summary>
    public static int[] DrawMoveWindow(Graphics g, string title, int ofY, int width, int height, bool alpha, int color = 0) =>
        DrawMoveWindow(g, title, ofY, width, height, 1, 1, alpha, color);

    /// <summary>Fills what a view larger than 240 by 240 leaves around a screen of that size; the origin is the screen's.</summary>
    public void DrawMargin(Graphics g)
    {
        DrawMarginHeight(g);
        DrawMarginSide(g);
    }

    public void DrawMarginHeight(Graphics g) => throw null;

    public void DrawMarginSide(Graphics g) => throw null;

    /// <summary>The mark of something the player hasn't seen yet.</summary>
    public static void DrawNew(Graphics g, int x, int y, bool isNew) => throw null;

    /// <summary>What something costs, in red if there isn't enough for it.</summary>
    public static void DrawCost(Graphics g, long cost, long owned, int x, int y, int anchor = Graphics.ANCHOR_RIGHT) => throw null;

    /// <summary>The hand at a chosen thing's right side.</summary>
    protected void DrawFinger(Graphics g, int x, int y, bool focus = true)
    {
        if (focus)
        {
            apdat_.resCom_.DrawSeb(g, x, y, RESCOM_SEB_FINGER_L);
        }
    }
}
