namespace form;

/// <summary>The wooden tray of the board game, and what is read on it.</summary>
internal static class BoardTray
{
    public static void Wood(Area tray)
    {
        Lib.FillAlpha(tray.G, true, Palette.Indigo[0], tray.X + 3, tray.Y + 4, tray.Width, tray.Height, 84);
        tray.Cover().Plate(Palette.Cedar[0], Palette.Cedar[2]);
        tray.Inset(2, 1, 2, tray.Height - 2).Fill(Palette.Cedar[3]);
        tray.Inset(2, tray.Height - 3, 2, 1).Fill(Palette.Cedar[1]);
    }

    /// <summary>How much there is of what fits: red below half.</summary>
    public static void Gauge(Area place, Icon icon, string name, int value, int max)
    {
        string figure = Area.Figure(value), most = Area.Figure(max);
        int width = Letters.Words.StringWidth(most), slash = Letters.Words.StringWidth("/");
        // The picture says it, too, where large figures leave no room for the name.
        var line = Paper(place, icon, Letters.Words.StringWidth(name) + Letters.Figures.StringWidth(figure) + slash + width > place.Width - 28 ? "" : name);
        int room = line.Width - Letters.Figures.StringWidth(figure);
        if (width + slash > room)
        {
            // The gauge tells the rest.
            (most, width, slash) = ("", 0, 0);
        }
        else
        {
            line.Inset(0, 0, width, 0).Text("/", Graphics.ANCHOR_RIGHT, Palette.Sumi[3]);
        }
        line.Text(most, Graphics.ANCHOR_RIGHT, Palette.Sumi[3]);
        line.Inset(0, 0, width + slash, 0).Text(figure, Graphics.ANCHOR_RIGHT, 2 * value < max ? Palette.Shu[1] : null, Letters.Figures);
        place.At(4, place.Height - 10, place.Width - 8, 6).Gauge(Lib.GetRatio(value, max));
    }

    public static void Count(Area place, Icon icon, string name, int value)
    {
        Paper(place, icon, name);
        place.Inset(4, place.Height - 15, 5, 2).Number(value);
    }

    private static Area Paper(Area place, Icon icon, string name)
    {
        place.Plate(Palette.Cedar[0], Palette.Cream[4]);
        var line = place.Top(20).Inset(3, 1, 5, 0);
        line.Left(18, out line).Icon(icon);
        return line.Text(name, color: Palette.Sumi[1]);
    }
}
