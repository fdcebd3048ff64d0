namespace data;

public partial class ItemData
{
    public override void DrawIcon(Graphics g, float x, float y) => DrawIcon(g, x, y, true);

    /// <param name="clock">Marks items that work for a time.</param>
    public void DrawIcon(Graphics g, float x, float y, bool clock)
    {
        IconSheet.Draw(g, apdat_.resCom_, RESCOM_SEB_ITEM_ICON, iconU_, iconV_, x, y);
        if (clock && IsTimeType())
        {
            apdat_.resWindow_.DrawSeb(g, x + 13, y + 13, RESWINDOW_SEB_CLOCK_MINI_ICON);
        }
    }

    public void DrawScaleIcon(Graphics g, float x, float y)
    {
        var cell = Cell;
        g.DrawScaledImage(
            apdat_.resCom_.GetImage(cell.TexId), x + cell.X, y + cell.Y, cell.W / 2, cell.H / 2,
            cell.U + cell.W * iconU_, cell.V + cell.H * iconV_, cell.W, cell.H);
    }

    private static Sprite Cell => apdat_.resCom_.seb[RESCOM_SEB_ITEM_ICON].Get(0, 0);
}
