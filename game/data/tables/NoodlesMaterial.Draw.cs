namespace data;

public partial class NoodlesMaterial
{
    private int look_ = -1;

    /// <summary>Each flour has a bowl and a sack of its own, in the order of the table.</summary>
    public int Look => type_ == TYPE_BRINE ? brineShape_ : look_ >= 0 ? look_ : look_ = apdat_.noodlesMaterialList_.Count(other => other.type_ == TYPE_WHEAT && other.id_ < id_);

    public override void DrawIcon(Graphics g, float x, float y)
    {
        (x, y) = ((int)x, (int)y);
        g.FillRect(x - 1, y - 1, 15, 15, Palette.Cedar[1]);
        Window.DrawSeb(g, x, y, RESWINDOW_SEB_NOODLES_TYPE_ICON, Frame);
        Window.DrawSeb(g, x - 4, y + 10, RESWINDOW_SEB_RARE_STAR);
        DrawNum(g, RESCOM_SEB_NUM_MINI, rare_ + 1, x + 16, y + 10);
    }

    public override void DrawShopIcon(Graphics g, int x, int y)
    {
        Window.DrawSeb(g, x, y, RESWINDOW_SEB_SOUP_MATERIAL_BASE);
        Window.DrawSeb(g, x + 4, y + 4, RESWINDOW_SEB_NOODLES_TYPE_ICON, Frame);
        Sprite slot = Window.seb[RESWINDOW_SEB_SOUP_MATERIAL_BASE].Get(0, 0);
        DrawLevel(g, x, y, slot.W, slot.H);
    }

    /// <summary>Draws a brine's bottle, turned.</summary>
    public void Draw(Graphics g, float x, float y, float angle)
    {
        if (type_ == TYPE_BRINE)
        {
            Sprite bottle = Window.seb[RESWINDOW_SEB_BRINE].Get(0, 0);
            Lib.DrawRotateImage(
                g, Window.GetImage(bottle.TexId), x + bottle.X, y + bottle.Y,
                bottle.U + bottle.W * brineShape_, bottle.V, bottle.W, bottle.H, Lib.FLIP_ROTATE, angle);
        }
    }

    public void DrawCenter(Graphics g, int x, int y)
    {
        Sprite size = Window.seb[Seb].Get(0, 0);
        IconSheet.Draw(g, Window, Seb, Look, 0, x - size.W / 2, y - size.H / 2);
    }

    public override void DrawCenter(Graphics g, int x, int y, int w, int h)
    {
        var box = Window.seb[Seb].GetBRect();
        IconSheet.Draw(g, Window, Seb, Look, 0, x + (w - box.Width) / 2 - box.X, y + (h - box.Height) / 2 - box.Y);
    }

    private int Frame => type_ == TYPE_WHEAT ? 0 : 1;

    private int Seb => type_ == TYPE_WHEAT ? RESWINDOW_SEB_FLOUR : RESWINDOW_SEB_BRINE;
}
