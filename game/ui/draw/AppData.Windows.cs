namespace main;

/// <summary>Windows and boxes: a wooden frame that a noren names, and paper to read from.</summary>
public partial class AppData
{
    /// <summary>Moves every window that <see cref="DrawWindow(Graphics, int, int, int, int, string, bool, bool)"/> draws.</summary>
    public static int WND_ADD_X, WND_ADD_Y;

    private const int FrameWidth = 5;

    private static readonly Font titleFont_ = new() { size_ = 10, usedSize_ = 10, style_ = Font.STYLE_BOLD };

    private static readonly int[] getWindowOrigin_tmp = new int[2], windowBarPos_ = new int[3], boxTmp_ = new int[4];

    /// <summary>The upper left corner of a window in the middle of the view; valid until the next call, like all answers here.</summary>
    public int[] GetWindowOrigin(int width, int height, int top)
    {
        var view = GameView.GetInstance();
        getWindowOrigin_tmp[0] = (view.GetGameWidth() - width) / 2;
        getWindowOrigin_tmp[1] = top + (view.GetGameHeight() - height) / 2;
        return getWindowOrigin_tmp;
    }

    /// <summary>Draws a window in the middle of the view and answers three zeros: its title lies at its top.</summary>
    /// <param name="origin">Moves the origin to its corner.</param>
    /// <param name="front">Means nothing.</param>
    public int[] DrawWindow(Graphics g, int width, int height, int addX, int addY, string title, bool origin, bool front = false)
    {
        Array.Clear(windowBarPos_);
        if (width < 1 || height < 1)
        {
            return windowBarPos_;
        }
        var corner = GetWindowOrigin(width, height, addY);
        int x = corner[0] + addX + WND_ADD_X, y = corner[1] + WND_ADD_Y;
        DrawFrame(g, x, y + 3, width, height - 3);
        DrawTitle(g, x + 3, y, width - 6, title);
        if (origin)
        {
            g.SetOrigin(x, y);
        }
        return windowBarPos_;
    }

    /// <summary>Draws a window without a title and moves the origin to its corner.</summary>
    public void DrawWindowPlain(Graphics g, int width, int height, int addX, int addY)
    {
        var corner = GetWindowOrigin(width, height, addY);
        int x = corner[0] + addX, y = corner[1];
        DrawFrame(g, x, y, width, height);
        g.SetOrigin(x, y);
    }

    public int[] DrawWindowBase(Graphics g, int width, int height, int addX, int addY, string title, int titleBarOffY, bool front)
    {
        var view = GameView.GetInstance();
        return DrawWindowBase(g, width, height, addX, addY, title, titleBarOffY, front, view.GetGameWidth(), view.GetGameHeight(), true);
    }

    /// <summary>Draws a window whose title stands above it. Answers where that is in the window, and how wide.</summary>
    /// <param name="titleBarOffY">How far the title stands out; 0 for the usual.</param>
    public int[] DrawWindowBase(
        Graphics g, int width, int height, int addX, int addY, string title, int titleBarOffY, bool front, int viewW, int viewH, bool origin)
    {
        Array.Clear(windowBarPos_);
        if (width < 1 || height < 1)
        {
            return windowBarPos_;
        }
        int x = addX + (viewW - width) / 2, y = addY + (viewH - height) / 2;
        var above = titleBarOffY == 0 ? 14 : titleBarOffY;
        DrawFrame(g, x, y, width, height);
        (windowBarPos_[0], windowBarPos_[1], windowBarPos_[2]) = (8, -above, width - 16);
        DrawTitle(g, x + 8, y - above + 4, width - 16, title);
        if (origin)
        {
            g.SetOrigin(x, y);
        }
        return windowBarPos_;
    }

    /// <summary>Draws a wooden board with studded corners that stand out by 2.</summary>
    public void DrawSubBox(Graphics g, int x, int y, int w, int h)
    {
        var corner = resWindow_.seb[RESWINDOW_SEB_BOX_CORNER].GetBRect(0);
        if (w < 2 * corner.Width || h < 2 * corner.Height)
        {
            return;
        }
        FillBoards(g, x, y, w, h);
        g.DrawRect2(x, y, w, h, Palette.Cedar[1]);
        g.FillRect(x + 6, y + 6, w - 12, h - 12, Palette.Cream[3]);
        _drawBoxCorner(g, RESWINDOW_SEB_BOX_CORNER, x - 2, y - 2, w + 4, h + 4);
    }

    /// <summary>Draws a sheet of paper for a window's content and answers its x, y, width and height.</summary>
    public int[] DrawBox(Graphics g, int x, int y, int w, int h) => DrawBoxOrignal(g, x, y, x + w, y + h);

    public int[] DrawBoxOrignal(Graphics g, int BoxX1, int BoxY1, int BoxX2, int BoxY2)
    {
        (boxTmp_[0], boxTmp_[1], boxTmp_[2], boxTmp_[3]) = (BoxX1, BoxY1, BoxX2 - BoxX1, BoxY2 - BoxY1);
        DrawPaper(g, RESWINDOW_SEB_WNDCORNER, Palette.Cedar, BoxX1, BoxY1, boxTmp_[2], boxTmp_[3]);
        return boxTmp_;
    }

    /// <summary>Draws paper in two lines of a ramp, with the corners of the window set that belong to them; none that is too small for these.</summary>
    public void DrawPaper(Graphics g, int corners, int[] ramp, int x, int y, int w, int h)
    {
        var corner = resWindow_.seb[corners]?.GetBRect(0) ?? default;
        int cw = corner.Width, ch = corner.Height;
        if (w < 2 * cw || h < 2 * ch)
        {
            return;
        }
        for (var line = 0; line < 3; line++)
        {
            var color = line == 2 ? Palette.Cream[4] : ramp[2 + line];
            g.FillRect(x + cw, y + line, w - 2 * cw, h - 2 * line, color);
            g.FillRect(x + line, y + ch, w - 2 * line, h - 2 * ch, color);
        }
        _drawBoxCorner(g, corners, x, y, w, h);
    }

    /// <summary>Draws the four corners of an animation of the window set.</summary>
    public void _drawBoxCorner(Graphics g, int corners, int x, int y, int w, int h)
    {
        var corner = resWindow_.seb[corners]?.GetBRect(0) ?? default;
        for (var i = 0; i < 4; i++)
        {
            resWindow_.DrawSeb(g, i % 2 == 0 ? x : x + w - corner.Width, i < 2 ? y : y + h - corner.Height, corners, i);
        }
    }

    /// <summary>Cedar with an amber stud in each corner, and boards inside.</summary>
    private void DrawFrame(Graphics g, int x, int y, int w, int h)
    {
        var cedar = Palette.Cedar;
        Lib.FillCut(g, x, y, w, h, 2, cedar[0]);
        Lib.FillCut(g, x + 1, y + 1, w - 2, h - 2, 1, cedar[1]);
        g.FillRect(x + 2, y + 1, w - 4, h - 3, cedar[3]);
        g.FillRect(x + 1, y + 2, w - 3, h - 4, cedar[3]);
        g.FillRect(x + 2, y + 2, w - 4, h - 4, cedar[2]);
        g.FillRect(x + 4, y + 4, w - 8, h - 8, cedar[0]);
        FillBoards(g, x + FrameWidth, y + FrameWidth, w - 2 * FrameWidth, h - 2 * FrameWidth);
        foreach (var stud in (ReadOnlySpan<(int X, int Y)>)[(x + 3, y + 3), (x + w - 4, y + 3), (x + 3, y + h - 4), (x + w - 4, y + h - 4)])
        {
            g.FillRect(stud.X, stud.Y, 1, 1, Palette.Amber[3]);
        }
    }

    private void DrawTitle(Graphics g, int x, int y, int width, string title)
    {
        Lib.DrawWide(g, resWindow_, RESWINDOW_SEB_WNDTITLE, x, y, width);
        g.PushFont(titleFont_);
        TextLayout.Draw(
            g, title, x + 13, y + 4, width - 26, 10, COLOR_FONT_WHITE, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        g.PopFont();
    }

    private void FillBoards(Graphics g, int x, int y, int w, int h) => resWindow_.seb[RESWINDOW_SEB_WNDBACK].DrawRepeat(g, x, y, w, h, 0);
}
