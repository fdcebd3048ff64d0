namespace form;

/// <summary>The frames, boxes and windows that the screens are made of.</summary>
public partial class SubForm
{
    protected const int VIEW_SIZE = 240;

    private static readonly int[] drawMoveWindowPos_ = new int[2];
    private static readonly int[] sheetColors_ = [Palette.Cream[1], Palette.Cream[3], Palette.Cream[4]];
    private static readonly int[] warmColors_ = [Palette.Amber[1], Palette.Amber[3], Palette.Amber[4]];

    /// <summary>A wooden tag with a caption. With a touch command it can be chosen, and the hand points at it while it has the focus.</summary>
    /// <param name="touchValue">A touch command, or null.</param>
    /// <param name="fillOffX">Room for a picture at its left end.</param>
    public void DrawSubMenuBox(Graphics g, string text, int x, int y, int w, int h, bool focus, int[] touchValue, int fillOffX = 0)
    {
        Lib.DrawTag(g, x, y, w, h, focus ? Palette.Amber : Palette.Hinoki);
        TextLayout.Draw(
            g, text, x + 4 + fillOffX, y + 1, w - 8 - fillOffX, h - 4, AppData.COLOR_FONT_BLACK, 2,
            Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        if (touchValue != null)
        {
            AddTouch(g, x, y, w, h, touchValue);
            DrawFinger(g, x + w, y + h / 2, focus);
        }
    }

    /// <summary>A sheet of paper in a window.</summary>
    public static void DrawWindowSubFrame(Graphics g, int x, int y, int w, int h) => Lib.DrawBox(g, x, y, w, h, sheetColors_);

    /// <summary>Paper in two lines of a ramp, with the corners of the window set that belong to it.</summary>
    public static void DrawCornerBox(Graphics g, int x, int y, int w, int h, int seb, int[] ramp) => apdat_.DrawPaper(g, seb, ramp, x, y, w, h);

    /// <summary>The green box of goods.</summary>
    public static void DrawShopBox(Graphics g, int x, int y, int w, int h) =>
        DrawCornerBox(g, x, y, w, h, RESWINDOW_SEB_ITEM_SHOP_CORNER, Palette.Leaf);

    public static void DrawPaleBlueBox(Graphics g, int x, int y, int w, int h) =>
        DrawCornerBox(g, x, y, w, h, RESWINDOW_SEB_PALE_BLUE, Palette.Indigo);

    /// <summary>The frame of what is selected.</summary>
    public static void DrawSelectBox(Graphics g, int x, int y, int w, int h)
    {
        g.SetColor(Palette.Amber[1]);
        g.FillRect(x + 2, y, w - 4, 1);
        g.FillRect(x + 2, y + h - 1, w - 4, 1);
        g.FillRect(x, y + 2, 1, h - 4);
        g.FillRect(x + w - 1, y + 2, 1, h - 4);
        g.DrawRect2(x + 1, y + 1, w - 2, h - 2);
        g.DrawRect2(x + 2, y + 2, w - 4, h - 4, Palette.Amber[3]);
    }

    /// <summary>The frame and hand of the current choice.</summary>
    public void DrawGreenFrame(Graphics g, int x, int y, int w, int h)
    {
        g.DrawRect2(x - 1, y - 1, w + 2, h + 2, Palette.Leaf[2]);
        g.DrawRect2(x, y, w, h, Palette.Leaf[4]);
        g.DrawRect2(x + 1, y + 1, w - 2, h - 2, Palette.Leaf[2]);
        DrawFinger(g, x + w - 8, y + h / 2);
    }

    /// <summary>A warm box for something special.</summary>
    public static void DrawExBox(Graphics g, int x, int y, int w, int h) => Lib.DrawBox(g, x, y, w, h, warmColors_);

    /// <summary>A frame whose light runs round.</summary>
    public static void DrawSelectEffectFrame(Graphics g, int x, int y, int w, int h, int frame)
    {
        var seb = apdat_.resWindow_.seb[RESWINDOW_SEB_SELECT_EFFECT_FRAME];
        int top = frame / 4 % 3 * 3, edge = seb.GetBRect(0).Height;
        seb.DrawHorizontalLayer(g, x, y, w, top, 0);
        for (int row = edge; row < h - edge; row += edge)
        {
            seb.DrawHorizontalRectLayer(g, x, y + row, w, Math.Min(edge, h - edge - row), top + 1, 0);
        }
        seb.DrawHorizontalLayer(g, x, y + h - edge, w, top + 2, 0);
    }

    public void DrawSelectEffectFrame(Graphics g, int x, int y, int w, int h) => DrawSelectEffectFrame(g, x, y, w, h, loopCounter_);

    /// <summary>Draws a window that opens from its middle, and answers its left upper corner, valid until the next call.</summary>
    /// <param name="alpha">The map shines through.</param>
    /// <param name="color">0 blue, 1 green.</param>
    public static int[] DrawMoveWindow(
        Graphics g, string title, int ofY, int width, int height, int frame, int maxFrame, bool alpha, int color = 0)
    {
        var view = GameView.GetInstance();
        int middle = view.GetGameWidth() / 2, opened = Graph.Easing(0, width, maxFrame, frame, 80);
        int left = middle - opened / 2, top = ofY + view.GetGameHeight() / 2 - height / 2;
        (drawMoveWindowPos_[0], drawMoveWindowPos_[1]) = (left, top);
        if (opened <= 0)
        {
            return drawMoveWindowPos_;
        }
        int[] ramp = color == 0 ? Palette.Indigo : Palette.Leaf;
        Lib.SetAlpha(g, alpha && apdat_.CheckQuality() ? 200 : 255);
        Lib.FillCut(g, left, top, opened, height, 2, ramp[0]);
        Lib.FillCut(g, left + 1, top + 1, opened - 2, height - 2, 1, ramp[3]);
        g.FillRect(left + 2, top + 2, opened - 4, height - 4, ramp[2]);
        Lib.ClearAlpha(g);
        bool open = frame >= maxFrame;
        int plate = Graph.Easing(0, Lib.TagStringWidth(g, title, "") + 42, maxFrame, frame, 80);
        Lib.DrawWide(g, apdat_.resWindow_, RESWINDOW_SEB_WNDTITLE, middle - plate / 2, top - 8, plate);
        if (open)
        {
            g.DrawString2(title, middle, top - 5, Graphics.ANCHOR_CENTER, AppData.COLOR_FONT_WHITE);
        }
        return drawMoveWindowPos_;
    }

    /// <summary>The same, open.</summary>
    public static int[] DrawMoveWindow(Graphics g, string title, int ofY, int width, int height, bool alpha, int color = 0) =>
        DrawMoveWindow(g, title, ofY, width, height, 1, 1, alpha, color);

    /// <summary>Fills what the view has more than 240 by 240. The origin is the corner of that square in its middle.</summary>
    public void DrawMargin(Graphics g)
    {
        DrawMarginHeight(g);
        DrawMarginSide(g);
    }

    public void DrawMarginHeight(Graphics g)
    {
        int margin = (view_.GetGameHeight() - VIEW_SIZE) / 2, bar = apdat_.resWindow_.seb[RESWINDOW_SEB_MARGIN_BAR].GetBRect(0).Height;
        if (margin > 0)
        {
            FillMargin(g, 0, -margin, VIEW_SIZE, margin);
            FillMargin(g, 0, VIEW_SIZE, VIEW_SIZE, margin + 1);
            apdat_.resWindow_.DrawSeb(g, 0, -bar, RESWINDOW_SEB_MARGIN_BAR, 0);
            apdat_.resWindow_.DrawSeb(g, 0, VIEW_SIZE, RESWINDOW_SEB_MARGIN_BAR, 1);
        }
    }

    public void DrawMarginSide(Graphics g) => DrawMarginSide(g, -g.GetOriginY());

    /// <param name="top">What is above it stays as it is.</param>
    public void DrawMarginSide(Graphics g, int top)
    {
        int margin = (view_.GetGameWidth() - VIEW_SIZE) / 2;
        if (margin > 0)
        {
            FillMargin(g, -margin, top, margin, view_.GetGameHeight());
            FillMargin(g, VIEW_SIZE, top, margin + 1, view_.GetGameHeight());
        }
    }

    /// <summary>The mark of something that the player hasn't seen yet.</summary>
    public static void DrawNew(Graphics g, int x, int y, bool isNew)
    {
        if (isNew)
        {
            apdat_.resCom_.DrawSeb(g, x, y, RESCOM_SEB_NEW);
        }
    }

    /// <summary>What something costs, in red if there isn't enough for it.</summary>
    public static void DrawCost(Graphics g, long cost, long owned, int x, int y, int anchor = Graphics.ANCHOR_RIGHT) =>
        Lib.DrawEnoughNum(g, cost, owned < cost, x, y, anchor);

    /// <summary>The hand at a chosen thing's right side, if that is seen. It lies over everything else in the window.</summary>
    protected override void DrawFinger(Graphics g, int x, int y, bool focus = true)
    {
        if (focus && Lib.ClipArea(g, x - 2, y, 1, 1) != null)
        {
            fingers_.Add((x + g.GetOriginX(), y + g.GetOriginY()));
        }
    }

    /// <summary>What lies over the window covers its hands too.</summary>
    public override void FillFullAlpha(Graphics g, int alpha = 128)
    {
        DrawFingers(g);
        base.FillFullAlpha(g, alpha);
    }

    private void DrawFingers(Graphics g)
    {
        foreach (var (x, y) in fingers_)
        {
            apdat_.resCom_.DrawSeb(g, x - g.GetOriginX(), y - g.GetOriginY(), RESCOM_SEB_FINGER_L);
        }
        fingers_.Clear();
    }

    private static void FillMargin(Graphics g, int x, int y, int w, int h) =>
        apdat_.resWindow_.seb[RESWINDOW_SEB_WIN_BG].DrawRepeat(g, x, y, w, h, 0);
}
