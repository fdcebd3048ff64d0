namespace form;

/// <summary>Windows in the middle of the view. With several pages they have arrows beside their title.</summary>
public partial class MyFormBase
{
    /// <summary>How much lower the windows of sub-screens stand: below the bar of the main screen, if that is there.</summary>
    public static int WINDOW_OFFSET_Y;

    public const int TITLE_HEIGHT = 16;

    /// <summary>Draws the box that the window's layout tells.</summary>
    public const int WNDFLAG_BOX = 4;

    /// <summary>Places in the layout that a window answers: its edges and size, then those of the box in it.</summary>
    public const int WNDRET_TOP = 0, WNDRET_RIGHT = 1, WNDRET_BOTTOM = 2, WNDRET_LEFT = 3, WNDRET_WIDTH = 4, WNDRET_HEIGHT = 5,
        WNDRET_BOX_TOP = 6, WNDRET_BOX_RIGHT = 7, WNDRET_BOX_BOTTOM = 8, WNDRET_BOX_LEFT = 9, WNDRET_BOX_WIDTH = 10,
        WNDRET_BOX_HEIGHT = 11, WNDRET_BOX_END = 12;

    private readonly int[] layout_ = new int[WNDRET_BOX_END];

    public int[] DrawWindow(Graphics g, int width, int height, string title, int sideSpace, int topSpace, int bottomSpace, int flag) =>
        DrawWindow(g, width, height, title, sideSpace, topSpace, bottomSpace, flag, 0, 1);

    /// <summary>Draws a window, moves the origin to its corner and answers its layout, valid until the next call.</summary>
    /// <param name="sideSpace">Room around the box in it, as the two behind.</param>
    public int[] DrawWindow(
        Graphics g, int width, int height, string title, int sideSpace, int topSpace, int bottomSpace, int flag, int page, int pageMax)
    {
        apdat_.DrawWindow(g, width + 2, height, 0, 0, WithPage(title, page, pageMax), true);
        DrawPageArrows(g, width, pageMax);
        SetEdges(WNDRET_TOP, 18, width, height + 18 - TITLE_HEIGHT, 0);
        SetEdges(WNDRET_BOX_TOP, 18 + topSpace, width - sideSpace, height + 18 - TITLE_HEIGHT - bottomSpace, sideSpace);
        if (Check(flag, WNDFLAG_BOX))
        {
            apdat_.DrawBoxOrignal(
                g, layout_[WNDRET_BOX_LEFT], layout_[WNDRET_BOX_TOP], layout_[WNDRET_BOX_RIGHT], layout_[WNDRET_BOX_BOTTOM]);
        }
        return layout_;
    }

    /// <summary>Draws a window moved from the middle by an offset.</summary>
    /// <param name="origin">Moves the origin to its corner.</param>
    /// <param name="front">It may have arrows.</param>
    public void DrawWindow(
        Graphics g, int width, int height, int addX, int addY, string title, int page = 0, int pageMax = 0, bool origin = true,
        bool front = true)
    {
        apdat_.DrawWindow(g, width, height, addX + windowAddX_, addY + windowAddY_, WithPage(title, page, pageMax), origin);
        if (front && Active())
        {
            DrawPageArrows(g, width, pageMax);
        }
    }

    /// <summary>Draws a window whose title stands above it.</summary>
    /// <param name="titleBarOffY">How far the title stands out; 0 for the usual.</param>
    public void DrawWindowBase(Graphics g, int width, int height, int addX, int addY, string title, int titleBarOffY, bool front) =>
        apdat_.DrawWindowBase(g, width, height, addX + windowAddX_, addY + windowAddY_, title, titleBarOffY, front);

    /// <summary>Where a line above or below a box stands.</summary>
    public static int GetBoxHeaderY(int boxTop) => boxTop - 16;

    public static int GetBoxFooterY(int boxBottom) => boxBottom + 4;

    public void DrawMiniBox(Graphics g, int x, int y, int width) =>
        Lib.DrawWide(g, apdat_.resWindow_, RESWINDOW_SEB_MINI_BOX, x, y, width);

    /// <summary>Darkens everything that was drawn so far.</summary>
    public virtual void FillFullAlpha(Graphics g, int alpha = 128) => GameView.GetInstance().Darken(g, Palette.Sumi[0], alpha);

    /// <summary>The same for a box that wants an answer first: what lies below it can't be touched any more.</summary>
    protected void CoverAll(Graphics g)
    {
        FillFullAlpha(g);
        GameView.GetInstance().ClearTouchComponent();
    }

    private static string WithPage(string title, int page, int pageMax) => pageMax > 1 ? $"{LT(title)} {page + 1}/{pageMax}" : title;

    private void DrawPageArrows(Graphics g, int width, int pageMax)
    {
        if (pageMax > 1)
        {
            int step = draw_ / 20 % 2;
            DrawArrow(g, GameView.ID_DLGPAGE, 17 + step, 10, LEFT_ARROW, GameView.KEYID_LEFT);
            DrawArrow(g, GameView.ID_DLGPAGE, width - 18 - step, 10, RIGHT_ARROW, GameView.KEYID_RIGHT);
        }
    }

    private void SetEdges(int place, int top, int right, int bottom, int left)
    {
        (layout_[place], layout_[place + 1], layout_[place + 2], layout_[place + 3]) = (top, right, bottom, left);
        (layout_[place + 4], layout_[place + 5]) = (right - left + 1, bottom - top + 1);
    }
}
