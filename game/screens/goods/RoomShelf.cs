namespace form;

/// <summary>The lower strip of a room in which one buys: cedar with slips that tell what there is.</summary>
internal static class RoomShelf
{
    public const int HEIGHT = 24;

    private const int CELLS = 4;

    /// <summary>The wood, and the places of its slips.</summary>
    public static Area Draw(Area shelf)
    {
        shelf.Fill(Palette.Cedar[2]);
        shelf.Top(1).Fill(Palette.Cedar[0]);
        return shelf.Inset(5, 3, 5, 3);
    }

    public static void Cell(Area cells, int index, Icon icon, string name, string value, bool isShort = false)
    {
        var cell = cells.Column(index, CELLS).Plate(Palette.Cedar[0], Palette.Cream[4]);
        cell.Left(18, out cell).Icon(icon);
        cell = cell.Inset(1, 0, 4, 0).Text(value, Graphics.ANCHOR_RIGHT, isShort ? Palette.Shu[1] : null, Letters.Figures);
        // In a narrow room the picture has to do.
        if (Letters.Words.StringWidth(MyFormBase.LT(name)) + Letters.Figures.StringWidth(value) < cell.Width)
        {
            cell.Text(name, color: Palette.Sumi[1]);
        }
    }
}
