namespace data;

public partial class ToppingMaterial
{
    private const int BOX_SIZE = 46;

    /// <summary>What <see cref="GetToppingArea"/> and <see cref="GetBBox"/> return.</summary>
    public static readonly int[] GetToppingAreaTmp_ = new int[4], boxTmp_ = new int[4];

    /// <summary>The rectangle to turn around its middle, for a topping that stands on a point; valid until the next call.</summary>
    public int[] GetToppingArea(int x, int y, int angle, sbyte flipH, sbyte flipV)
    {
        int w = Picture.Width, h = Picture.Height;
        (x, y) = angle % 2 == 0 ? (x - w / 2, y - h) : (x + (h - w) / 2 - h / 2, y + (w - h) / 2 - w);
        return Fill(GetToppingAreaTmp_, x, y, w, h);
    }

    /// <summary>The space that the turned topping takes, as {left, top, width, height}; valid until the next call.</summary>
    public int[] GetBBox(int x, int y, int angle)
    {
        var (w, h) = angle % 2 == 0 ? (Picture.Width, Picture.Height) : (Picture.Height, Picture.Width);
        return Fill(boxTmp_, x - w / 2, y - h, w, h);
    }

    public override void DrawIcon(Graphics g, float x, float y) => IconSheet.Draw(g, Window, RESWINDOW_SEB_TOPPING_ICON, iconU_, iconV_, x, y);

    public void DrawMiniIcon(Graphics g, float x, float y)
    {
        Sprite cell = Window.seb[RESWINDOW_SEB_TOPPING_ICON].Get(0, 0);
        Lib.FillGradationRectV(g, x + cell.X + 2, y + cell.Y + 4, cell.W - 4, cell.H - 8, Palette.Indigo[3], Palette.Indigo[4]);
        DrawIcon(g, x, y);
    }

    public override void DrawShopIcon(Graphics g, int x, int y)
    {
        Window.DrawSeb(g, x, y, RESWINDOW_SEB_SOUP_MATERIAL_BASE);
        DrawIcon(g, x, y);
        Sprite cell = Window.seb[RESWINDOW_SEB_TOPPING_ICON].Get(0, 0);
        DrawLevel(g, x, y, cell.W, cell.H);
    }

    public void DrawBox(Graphics g, int x, int y, int focus) => DrawBox(g, x, y, focus, true);

    public void DrawBox(Graphics g, int x, int y, int focus, bool showNum)
    {
        DrawSlot(g, x, y, focus);
        if (showNum)
        {
            DrawStock(g, x + 42, y + 3);
        }
        DrawProgress(g, x, y, BOX_SIZE, BOX_SIZE);
    }

    public override void DrawBox2(Graphics g, int x, int y, int w, int h)
    {
        apdat_.DrawSebScale(g, x, y, Window.seb[RESWINDOW_SEB_TOPPING_BASE], 0, w, h);
        g.PushClip();
        g.ClipRect(x + 3, y + 3, w - 6, w - 6, false);
        DrawCenter(g, x, y, w, h);
        g.PopClip();
        DrawProgress(g, x, y, w, h);
    }

    public void DrawBox3(Graphics g, int x, int y, int focus)
    {
        DrawSlot(g, x, y, focus);
        DrawStock(g, x + 42, y + 3);
        Window.DrawSeb(g, x + 3, y + 35, RESWINDOW_SEB_LV2);
        if (IsLvMax())
        {
            Com.DrawSeb(g, x + 26, y + 37, RESCOM_SEB_MAX_MINI);
        }
        else
        {
            DrawNum(g, RESCOM_SEB_NUM_MINI, lv_, x + 43, y + 36);
        }
        Com.DrawSeb(g, x + 1, y + 2, RESCOM_SEB_RARE_STAR, rare_);
    }

    /// <summary>Draws it standing on a point. Flips mean yes at 0; scales of 0 its natural size.</summary>
    public void Draw(Graphics g, float x, float y, int angle, sbyte flipH, sbyte flipV, float mulW, float mulH)
    {
        if (mulW == 0 && mulH == 0)
        {
            mulW = mulH = 1;
        }
        var area = GetToppingArea((int)x, (int)y, angle, flipH, flipV);
        float w = area[2] * mulW, h = area[3] * mulH;
        g.SetFlipMode((flipH == 0 ? Graphics.FLIP_HORIZONTAL : 0) + (flipV == 0 ? Graphics.FLIP_VERTICAL : 0));
        g.PushMatrix(Matrix.RotateTemporary(angle * 90, w / 2, h / 2));
        g.DrawScaledImage(Picture, area[0] + (area[2] - w) / 2, area[1] + (area[3] - h) / 2, w, h, 0, 0, area[2], area[3]);
        g.PopMatrix();
        g.SetFlipMode(Graphics.FLIP_NONE);
    }

    public override void DrawCenter(Graphics g, int x, int y, int w, int h)
    {
        Fill(boxTmp_, 0, 0, Picture.Width, Picture.Height);
        g.DrawImage(Picture, x + (w - Picture.Width) / 2, y + (h - Picture.Height) / 2);
    }

    public void DrawUnder(Graphics g, int x, int y) => g.DrawImage(Picture, x - Picture.Width / 2, y - Picture.Height);

    /// <summary>The longer side of its picture.</summary>
    public int PictureSize => Math.Max(Picture.Width, Picture.Height);

    private Image Picture => apdat_.resTopping_.GetImage(imgID_);

    private void DrawSlot(Graphics g, int x, int y, int focus)
    {
        Window.DrawSeb(g, x, y, RESWINDOW_SEB_TOPPING_BASE, focus);
        var box = Window.seb[RESWINDOW_SEB_TOPPING_BASE].GetBRect();
        g.PushClip();
        g.ClipRect(x + box.X + 3, y + box.Y + 3, box.Width - 6, box.Height - 6, false);
        DrawCenter(g, x, y, BOX_SIZE, BOX_SIZE);
        g.PopClip();
    }

    private static int[] Fill(int[] box, int x, int y, int w, int h)
    {
        (box[0], box[1], box[2], box[3]) = (x, y, w, h);
        return box;
    }
}
