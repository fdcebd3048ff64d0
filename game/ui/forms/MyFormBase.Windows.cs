namespace form;

/// <summary>Windows in the middle of the view. With several pages they have arrows beside their title.</summary>
public partial class MyFormBase
{
    public const int TITLE_HEIGHT = 16;

    public const int WNDFLAG_LEFT_ARW = 1, WNDFLAG_RIGHT_ARW = 2, WNDFLAG_BOX = 4;

    /// <summary>Places in the layout that a window answers: its edges and size, then those of the box in it.</summary>
    public const int WNDRET_TOP = 0, WNDRET_RIGHT = 1, WNDRET_BOTTOM = 2, WNDRET_LEFT = 3, WNDRET_WIDTH = 4, WNDRET_HEIGHT = 5,
        WNDRET_BOX_TOP = 6, WNDRET_BOX_RIGHT = 7, WNDRET_BOX_BOTTOM = 8, WNDRET_BOX_LEFT = 9, WNDRET_BOX_WIDTH = 10,
        WNDRET_BOX_HEIGHT = 11, WNDRET_BOX_END = 12;

    public int[] DrawWindow(Graphics g, int width, int height, string title, int sideSpace, int topSpace, int bottomSpace, int flag) =>
        DrawWindow(g, width, height, title, sideSpace, topSpace, bottomSpace, -1, flag, 0, -1);

    public int[] DrawWindow(
        Graphics g, int width, int height, string title, int sideSpace, int topSpace, int bottomSpace, int flag, int page, int pageMax) =>
        DrawWindow(g, width, height, title, sideSpace, topSpace, bottomSpace, -1, flag, page, pageMax);

    /// <summary>Draws a window, moves the origin to its corner and answers its layout, valid until the next call.</summary>
    /// <param name="sideSpace">Room around the box in it, as the two behind.</param>
    /// <param name="barArwSpace">Means nothing.</param>
    /// <param name="flag">With <see cref="WNDFLAG_BOX"/> the box is drawn.</param>
    public int[] DrawWindow(
        Graphics g, int width, int height, string title, int sideSpace, int topSpace, int bottomSpace, int barArwSpace, int flag, int page = 0,
        int pageMax = -1) => throw null;

    /// <summary>Draws a window moved from the middle by an offset.</summary>
    /// <param name="origin">Moves the origin to its corner.</param>
    public void DrawWindow(
        Graphics g, int width, int height, int addX, int addY, string title, int page = 0, int pageMax = 0, bool origin = true,
        bool front = true) => DrawWindow(g, width, height, addX, addY, title, page, pageMax, origin, false, front);

    public void DrawWindow(
        Graphics g, int width, int height, int addX, int addY, string title, int page, int pageMax, bool origin, bool titleBarUp, bool front) =>
        throw null;

    /// <summary>Draws a window whose title stands above it.</summary>
    public void DrawWindowBase(Graphics g, int width, int height, int addX, int addY, string title, int titleBarOffY, bool front) => throw null;

    /// <summary>Where a line above or below a box stands.</summary>
    public static int GetBoxHeaderY(int boxTop) => boxTop - 16;

    public static int GetBoxFooterY(int boxBottom) => boxBottom + 4;

    public void DrawMiniBox(Graphics g, int x, int y, int width) => throw null;

    /// <summary>Darkens everything that was drawn so far.</summary>
    public void FillFullAlpha(Graphics g, int alpha = 128) => throw null;
}
