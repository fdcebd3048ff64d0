namespace main;

/// <summary>Windows and boxes that are put together from picture parts: a wooden frame that a noren names, and paper to read from.</summary>
public static partial class HubWindows
{
    extension(AppData hub)
    {
        public int[] DrawWindow(Graphics g, int width, int height, int top, string title) => hub.DrawWindow(g, width, height, 0, top, title, false);

        public int[] DrawWindow(Graphics g, int width, int height, int addX, int addY, string title, bool origin, bool titleBarUp, bool front) =>
            hub.DrawWindow(g, width, height, addX, addY, title, origin);

        public int[] DrawWindowBase(Graphics g, int width, int height, int top, string title, bool origin = false)
        {
            var view = GameView.GetInstance();
            return hub.DrawWindowBase(g, width, height, 0, top, title, 0, false, view.GetGameWidth(), view.GetGameHeight(), origin);
        }

        public void DrawBlueBox(Graphics g, int x, int y, int w, int h) => hub.DrawPaper(g, RESWINDOW_SEB_WNDCORNER_BLUE, Palette.Indigo, x, y, w, h);

        public void DrawFoundationBox(Graphics g, int x, int y, int w, int h) =>
            hub.DrawPaper(g, RESWINDOW_SEB_FOUNDATION_CORNER, Palette.Indigo, x, y, w, h);

        /// <summary>Draws the corners of a sheet alone.</summary>
        public void DrawBoxCorner(Graphics g, int x, int y, int w, int h) => hub._drawBoxCorner(g, RESWINDOW_SEB_WNDCORNER, x, y, w, h);

        public void DrawBlueBoxCorner(Graphics g, int x, int y, int w, int h) => hub._drawBoxCorner(g, RESWINDOW_SEB_WNDCORNER_BLUE, x, y, w, h);

        /// <summary>Fills a rectangle with round corners.</summary>
        public void FillArcRect(Graphics g, float x, float y, float w, float h, float r) => g.FillRoundRect(x, y, w, h, r);

        /// <summary>Draws its edge.</summary>
        public void DrawArcRect(Graphics g, float x, float y, float w, float h, float r)
        {
            float size = 2 * r, right = x + w - size, bottom = y + h - size;
            g.DrawLine(x + r, y, x + w - r, y);
            g.DrawLine(x + r, y + h, x + w - r, y + h);
            g.DrawLine(x, y + r, x, y + h - r);
            g.DrawLine(x + w, y + r, x + w, y + h - r);
            g.DrawArc(right, y, size, size, 0, 90, 1);
            g.DrawArc(x, y, size, size, 90, 90, 1);
            g.DrawArc(x, bottom, size, size, 180, 90, 1);
            g.DrawArc(right, bottom, size, size, 270, 90, 1);
        }

        public void DrawFillArcRect(Graphics g, int x, int y, int w, int h, int r, int r0, int g0, int b0, int r1, int g1, int b1) =>
            hub.DrawFillArcRect(g, x, y, w, h, r, Graphics.GetColorOfRGB(r0, g0, b0), Graphics.GetColorOfRGB(r1, g1, b1));

        /// <summary>Fills it in a colour, with an edge in another.</summary>
        public void DrawFillArcRect(Graphics g, int x, int y, int w, int h, int r, int color1, int color2)
        {
            g.SetColor(color1);
            hub.FillArcRect(g, x + 1, y + 1, w - 2, h - 2, r);
            g.SetColor(color2);
            hub.DrawArcRect(g, x, y, w - 1, h - 1, r);
        }

        /// <summary>Draws a box that stands out.</summary>
        /// <param name="colors">Red, green and blue of its edge, its face, its light sides and its dark ones.</param>
        public void Draw3DBox(Graphics g, int offset_x, int offset_y, int width, int height, int[][] colors)
        {
            g.FillRect(offset_x, offset_y, width, height, Color(0));
            g.FillRect(offset_x + 1, offset_y + 1, width - 2, height - 2, Color(3));
            g.FillRect(offset_x + 1, offset_y + 1, width - 2, 1, Color(2));
            g.FillRect(offset_x + 1, offset_y + 1, 1, height - 3, Color(2));
            g.FillRect(offset_x + 2, offset_y + 2, width - 4, height - 4, Color(1));

            int Color(int part) => Graphics.GetColorOfRGB(colors[part][0], colors[part][1], colors[part][2]);
        }
    }
}
