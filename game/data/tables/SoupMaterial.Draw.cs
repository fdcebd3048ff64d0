namespace data;

public partial class SoupMaterial
{
    /// <summary>How many rows of it are to be seen below the surface.</summary>
    private const int VISIBLE_DEPTH = 8;

    public override void DrawIcon(Graphics g, float x, float y) => DrawIcon(g, x, y, false, 0);

    public void DrawIcon(Graphics g, float x, float y, bool showNum) => DrawIcon(g, x, y, showNum, 0);

    public void DrawIcon(Graphics g, float x, float y, int baseFrame) => DrawIcon(g, x, y, false, baseFrame);

    /// <param name="baseFrame">The slot's look, -1 for none.</param>
    public void DrawIcon(Graphics g, float x, float y, bool showNum, int baseFrame)
    {
        if (baseFrame != -1)
        {
            Window.DrawSeb(g, x, y, RESWINDOW_SEB_SOUP_MATERIAL_BASE, baseFrame);
        }
        DrawCell(g, x, y);
        if (showNum)
        {
            DrawStock(g, x + 29, y - 2);
        }
    }

    public void DrawMiniIcon(Graphics g, float x, float y)
    {
        Sprite cell = Window.seb[RESWINDOW_SEB_SOUP_MATERIAL_ICON].Get(0, 0);
        Lib.FillGradationRectV(g, x + cell.X + 4, y + cell.Y + 4, cell.W - 8, cell.H - 8, Palette.Sakura[2], Palette.Sakura[3]);
        DrawCell(g, x, y);
    }

    public override void DrawShopIcon(Graphics g, int x, int y)
    {
        Window.DrawSeb(g, x, y, RESWINDOW_SEB_SOUP_MATERIAL_BASE);
        DrawCell(g, x, y);
        Sprite cell = Window.seb[RESWINDOW_SEB_SOUP_MATERIAL_ICON].Get(0, 0);
        DrawLevel(g, x, y, cell.W, cell.H);
    }

    public override void DrawCenter(Graphics g, int x, int y, int w, int h)
    {
        if (Picture is { } picture)
        {
            (bbox[2], bbox[3]) = (picture.Width, picture.Height);
            g.DrawImage(picture, x + (w - picture.Width) / 2, y + (h - picture.Height) / 2);
        }
    }

    public void DrawBig(Graphics g, float x, float y)
    {
        if (Picture is { } picture)
        {
            Lib.DrawPart(g, picture, x, y, Place);
        }
    }

    public void DrawInSoup(Graphics g, int x, int y, int h) => DrawInSoup(g, x, y, h, DRAW_OPT_NONE);

    /// <summary>Draws it sunk into the soup by <paramref name="h"/> pixels.</summary>
    public void DrawInSoup(Graphics g, int x, int y, int h, int opt)
    {
        if (Picture is not { } picture)
        {
            return;
        }
        var place = Place;
        (x, y) = (x + place.X, y + place.Y);
        var above = Math.Max(place.H - h, 0);
        if (above > 0)
        {
            if (opt == DRAW_OPT_DARK)
            {
                Lib.SetHalfDarkAlpha(g);
            }
            else if (opt == DRAW_OPT_FLASH)
            {
                g.SetRenderMode(Graphics.OP_ADD, 255, 255);
            }
            g.DrawImage(picture, x, y, place.U, place.V, place.W, above);
            Lib.ClearAlpha(g);
        }
        // Below the surface every other row is shifted, and the soup hides more and more.
        for (var i = 0; i < Math.Min(Math.Min(place.H, h), VISIBLE_DEPTH); i++)
        {
            Lib.SetAlpha(g, 128 - 16 * i);
            g.DrawImage(picture, x - 1 + 2 * (i % 2), y + above + i, place.U, place.V + above + i, place.W, 2);
        }
        Lib.ClearAlpha(g);
    }

    private Image? Picture => Lib.CheckLength(apdat_.resSoupMaterial_.img, imgID_) ? apdat_.resSoupMaterial_.GetImage(imgID_) : null;

    private static Sprite Place => apdat_.resSoupMaterial_.seb[RESSOUP_MATERIAL_SEB_PLACE].Get(0, 0);

    private void DrawCell(Graphics g, float x, float y) => IconSheet.Draw(g, Window, RESWINDOW_SEB_SOUP_MATERIAL_ICON, iconU_, iconV_, x, y);
}
