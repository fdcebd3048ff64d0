namespace main;

/// <summary>Sheets of icons: an animation whose first layer is the first of many equal cells.</summary>
public static class IconSheet
{
    public static void Draw(Graphics g, ResourceManager set, int seb, int column, int row, float x, float y)
    {
        Sprite cell = set.seb[seb].Get(0, 0);
        Lib.DrawPart(g, set.GetImage(cell.TexId), x, y, cell, cell.U + cell.W * column, cell.V + cell.H * row, cell.W, cell.H);
    }
}
