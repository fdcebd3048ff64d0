namespace main;

/// <summary>Who has no pictures for them gets plain wood and cloth.</summary>
public static partial class HubWindows
{
    private const int FrameWidth = 5, TitleHeight = 17;

    private static readonly Font titleFont_ = new() { size_ = 10, usedSize_ = 10, style_ = Font.STYLE_BOLD };

    private static readonly int[] corner_ = new int[2], bar_ = new int[3], box_ = new int[4];

    private static int addX_, addY_;

    extension(AppData)
    {
        /// <summary>Moves every window that DrawWindow draws.</summary>
        public static int WND_ADD_X { get => addX_; set => addX_ = value; }
        public static int WND_ADD_Y { get => addY_; set => addY_ = value; }
    }

    extension(AppData hub)
    {
        /// <summary>The upper left corner of a window in the middle of the view; valid until the next call, like all answers here.</summary>
        public int[] GetWindowOrigin(int width, int height, int top)
        {
            var view = GameView.GetInstance();
            corner_[0] = (view.GetGameWidth() - width) / 2;
            corner_[1] = top + (view.GetGameHeight() - height) / 2;
            return corner_;
        }

        /// <summary>Draws a window in the middle of the view and answers three zeros: its title lies at its top.</summary>
        /// <param name="origin">Moves the origin to its corner.</param>
        /// <param name="front">Means nothing.</param>
        public int[] DrawWindow(Graphics g, int width, int height, int addX, int addY, string title, bool origin, bool front = false)
        {
            Array.Clear(bar_);
            if (width < 1 || height < 1)
            {
                return bar_;
            }
            var corner = hub.GetWindowOrigin(width, height, addY);
            int x = corner[0] + addX + AppData.WND_ADD_X, y = corner[1] + AppData.WND_ADD_Y;
            DrawFrame(hub, g, x, y + 3, width, height - 3);
            DrawTitle(hub, g, x + 3, y, width - 6, title);
            if (origin)
            {
                g.SetOrigin(x, y);
            }
            return bar_;
        }

        /// <summary>Draws a window without a title and moves the origin to its corner.</summary>
        public void DrawWindowPlain(Graphics g, int width, int height, int addX, int addY)
        {
            var corner = hub.GetWindowOrigin(width, height, addY);
            int x = corner[0] + addX, y = corner[1];
            DrawFrame(hub, g, x, y, width, height);
            g.SetOrigin(x, y);
        }

        public int[] DrawWindowBase(Graphics g, int width, int height, int addX, int addY, string title, int titleBarOffY, bool front)
        {
            var view = GameView.GetInstance();
            return hub.DrawWindowBase(g, width, height, addX, addY, title, titleBarOffY, front, view.GetGameWidth(), view.GetGameHeight(), true);
        }

        /// <summary>Draws a window whose title stands above it. Answers where that is in the window, and how wide.</summary>
        /// <param name="titleBarOffY">How far the title stands out; 0 for the usual.</param>
        public int[] DrawWindowBase(
            Graphics g, int width, int height, int addX, int addY, string title, int titleBarOffY, bool front, int viewW, int viewH, bool origin)
        {
            Array.Clear(bar_);
            if (width < 1 || height < 1)
            {
                return bar_;
            }
            int x = addX + (viewW - width) / 2, y = addY + (viewH - height) / 2;
            var above = titleBarOffY == 0 ? 14 : titleBarOffY;
            DrawFrame(hub, g, x, y, width, height);
            (bar_[0], bar_[1], bar_[2]) = (8, -above, width - 16);
            DrawTitle(hub, g, x + 8, y - above + 4, width - 16, title);
            if (origin)
            {
                g.SetOrigin(x, y);
            }
            return bar_;
        }

        /// <summary>Draws a wooden board with studded corners that stand out by 2.</summary>
        public void DrawSubBox(Graphics g, int x, int y, int w, int h)
        {
            var corner = hub.resWindow_.seb[RESWINDOW_SEB_BOX_CORNER]?.GetBRect(0) ?? default;
            if (w < 2 * corner.Width || h < 2 * corner.Height)
            {
                return;
            }
            FillBoards(hub, g, x, y, w, h);
            g.DrawRect2(x, y, w, h, Palette.Cedar[1]);
            g.FillRect(x + 6, y + 6, w - 12, h - 12, Palette.Cream[3]);
            hub._drawBoxCorner(g, RESWINDOW_SEB_BOX_CORNER, x - 2, y - 2, w + 4, h + 4);
        }

        /// <summary>Draws a sheet of paper for a window's content and answers its x, y, width and height.</summary>
        public int[] DrawBox(Graphics g, int x, int y, int w, int h) => hub.DrawBoxOrignal(g, x, y, x + w, y + h);

        public int[] DrawBoxOrignal(Graphics g, int BoxX1, int BoxY1, int BoxX2, int BoxY2)
        {
            (box_[0], box_[1], box_[2], box_[3]) = (BoxX1, BoxY1, BoxX2 - BoxX1, BoxY2 - BoxY1);
            hub.DrawPaper(g, RESWINDOW_SEB_WNDCORNER, Palette.Cedar, BoxX1, BoxY1, box_[2], box_[3]);
            return box_;
        }

        /// <summary>Draws paper in two lines of a ramp, with the corners of the window set that belong to them; none that is too small for these.</summary>
        public void DrawPaper(Graphics g, int corners, int[] ramp, int x, int y, int w, int h)
        {
            var corner = hub.resWindow_.seb[corners]?.GetBRect(0) ?? default;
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
            hub._drawBoxCorner(g, corners, x, y, w, h);
        }

        /// <summary>Draws the four corners of an animation of the window set.</summary>
        public void _drawBoxCorner(Graphics g, int corners, int x, int y, int w, int h)
        {
            var corner = hub.resWindow_.seb[corners]?.GetBRect(0) ?? default;
            for (var i = 0; i < 4; i++)
            {
                hub.resWindow_.DrawSeb(g, i % 2 == 0 ? x : x + w - corner.Width, i < 2 ? y : y + h - corner.Height, corners, i);
            }
        }
    }

    /// <summary>Cedar with an amber stud in each corner, and boards inside.</summary>
    private static void DrawFrame(AppData hub, Graphics g, int x, int y, int w, int h)
    {
        var cedar = Palette.Cedar;
        Lib.FillCut(g, x, y, w, h, 2, cedar[0]);
        Lib.FillCut(g, x + 1, y + 1, w - 2, h - 2, 1, cedar[1]);
        g.FillRect(x + 2, y + 1, w - 4, h - 3, cedar[3]);
        g.FillRect(x + 1, y + 2, w - 3, h - 4, cedar[3]);
        g.FillRect(x + 2, y + 2, w - 4, h - 4, cedar[2]);
        g.FillRect(x + 4, y + 4, w - 8, h - 8, cedar[0]);
        FillBoards(hub, g, x + FrameWidth, y + FrameWidth, w - 2 * FrameWidth, h - 2 * FrameWidth);
        foreach (var stud in (ReadOnlySpan<(int X, int Y)>)[(x + 3, y + 3), (x + w - 4, y + 3), (x + 3, y + h - 4), (x + w - 4, y + h - 4)])
        {
            g.FillRect(stud.X, stud.Y, 1, 1, Palette.Amber[3]);
        }
    }

    private static void DrawTitle(AppData hub, Graphics g, int x, int y, int width, string title)
    {
        if (hub.resWindow_.seb[RESWINDOW_SEB_WNDTITLE] == null)
        {
            g.FillRect(x, y, width, TitleHeight, Palette.Indigo[2]);
        }
        Lib.DrawWide(g, hub.resWindow_, RESWINDOW_SEB_WNDTITLE, x, y, width);
        g.PushFont(titleFont_);
        TextLayout.Draw(
            g, title, x + 13, y + 4, width - 26, 10, AppData.COLOR_FONT_WHITE, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        g.PopFont();
    }

    private static void FillBoards(AppData hub, Graphics g, int x, int y, int w, int h)
    {
        if (hub.resWindow_.seb[RESWINDOW_SEB_WNDBACK] is { } boards)
        {
            boards.DrawRepeat(g, x, y, w, h, 0);
        }
        else
        {
            g.FillRect(x, y, w, h, Palette.Hinoki[4]);
        }
    }
}
