#nullable enable
namespace form;

/// <summary>Windows in the middle of the view. With several pages they have arrows beside their title.</summary>
public static class FormWindows
{
    extension(MyFormBase)
    {
        public static int TITLE_HEIGHT => 16;

        /// <summary>How much lower the windows of sub-screens stand: below the bar of the main screen, if that is there.</summary>
        public static int WINDOW_OFFSET_Y => FormManager.GetInstance().GetForm(0) is GameForm ? GameForm.VIEW_Y / 2 : 0;

        /// <summary>Draws the box that the window's layout tells.</summary>
        public static int WNDFLAG_BOX => 4;

        /// <summary>Places in the layout that a window answers: its edges and size, then those of the box in it.</summary>
        public static int WNDRET_TOP => 0;
        public static int WNDRET_RIGHT => 1;
        public static int WNDRET_BOTTOM => 2;
        public static int WNDRET_LEFT => 3;
        public static int WNDRET_WIDTH => 4;
        public static int WNDRET_HEIGHT => 5;
        public static int WNDRET_BOX_TOP => 6;
        public static int WNDRET_BOX_RIGHT => 7;
        public static int WNDRET_BOX_BOTTOM => 8;
        public static int WNDRET_BOX_LEFT => 9;
        public static int WNDRET_BOX_WIDTH => 10;
        public static int WNDRET_BOX_HEIGHT => 11;
        public static int WNDRET_BOX_END => 12;

        /// <summary>Where a line above or below a box stands.</summary>
        public static int GetBoxHeaderY(int boxTop) => boxTop - 16;

        public static int GetBoxFooterY(int boxBottom) => boxBottom + 4;
    }

    extension(MyFormBase form)
    {
        public int[] DrawWindow(Graphics g, int width, int height, string title, int sideSpace, int topSpace, int bottomSpace, int flag) =>
            form.DrawWindow(g, width, height, title, sideSpace, topSpace, bottomSpace, flag, 0, 1);

        /// <summary>Draws a window, moves the origin to its corner and answers its layout, valid until the next call.</summary>
        /// <param name="sideSpace">Room around the box in it, as the two behind.</param>
        public int[] DrawWindow(
            Graphics g, int width, int height, string title, int sideSpace, int topSpace, int bottomSpace, int flag, int page, int pageMax)
        {
            MyFormBase.apdat_.DrawWindow(g, width + 2, height, 0, 0, WithPage(title, page, pageMax), true);
            form.DrawPageArrows(g, width, pageMax);
            int top = 18, bottom = height + top - MyFormBase.TITLE_HEIGHT;
            int[] layout = form.Kept.Layout;
            SetEdges(layout, MyFormBase.WNDRET_TOP, top, width, bottom, 0);
            SetEdges(layout, MyFormBase.WNDRET_BOX_TOP, top + topSpace, width - sideSpace, bottom - bottomSpace, sideSpace);
            if (MyFormBase.Check(flag, MyFormBase.WNDFLAG_BOX))
            {
                MyFormBase.apdat_.DrawBoxOrignal(g, sideSpace, top + topSpace, width - sideSpace, bottom - bottomSpace);
            }
            return layout;
        }

        /// <summary>Draws a window moved from the middle by an offset.</summary>
        /// <param name="origin">Moves the origin to its corner.</param>
        /// <param name="front">It may have arrows.</param>
        public void DrawWindow(
            Graphics g, int width, int height, int addX, int addY, string title, int page = 0, int pageMax = 0, bool origin = true,
            bool front = true)
        {
            MyFormBase.apdat_.DrawWindow(
                g, width, height, addX + form.windowAddX_, addY + form.windowAddY_, WithPage(title, page, pageMax), origin);
            if (front && form.Active())
            {
                form.DrawPageArrows(g, width, pageMax);
            }
        }

        /// <summary>Draws a window whose title stands above it.</summary>
        /// <param name="titleBarOffY">How far the title stands out; 0 for the usual.</param>
        public void DrawWindowBase(Graphics g, int width, int height, int addX, int addY, string title, int titleBarOffY, bool front) =>
            MyFormBase.apdat_.DrawWindowBase(
                g, width, height, addX + form.windowAddX_, addY + form.windowAddY_, title, titleBarOffY, front);

        public void DrawMiniBox(Graphics g, int x, int y, int width) =>
            Lib.DrawWide(g, MyFormBase.apdat_.resWindow_, RESWINDOW_SEB_MINI_BOX, x, y, width);

        /// <summary>Darkens everything that was drawn so far.</summary>
        public void FillFullAlpha(Graphics g, int alpha = 128) => GameView.GetInstance().Darken(g, Palette.Sumi[0], alpha);
    }

    private static string WithPage(string title, int page, int pageMax) => pageMax > 1 ? $"{MyFormBase.LT(title)} {page + 1}/{pageMax}" : title;

    private static void SetEdges(int[] layout, int place, int top, int right, int bottom, int left)
    {
        (layout[place], layout[place + 1], layout[place + 2], layout[place + 3]) = (top, right, bottom, left);
        (layout[place + 4], layout[place + 5]) = (right - left + 1, bottom - top + 1);
    }
}
