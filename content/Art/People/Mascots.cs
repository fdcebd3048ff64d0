namespace Noren.Content.Art;

/// <summary>The soft, round mascots of towns and dishes.</summary>
public static class Mascots
{
    private static readonly Lazy<Picture> sheet = new(DrawSheet);

    private const int Width = 25, Height = 30, Columns = Tables.Schema.SheetColumns;

    /// <summary>All mascots in rows of eight, 25 x 30 each.</summary>
    public static Picture Sheet() => sheet.Value;

    private static Picture DrawSheet()
    {
        (Ramp Ramp, Action<Canvas, double> Top)?[] mascots =
        [
            (Indigo, Naruto), (Shu, Horns), (Cream, Kokeshi), (Shu, Apple), .. RegionArt.All.Select(region => region.Mascot),
        ];
        var all = new Picture(Width * Columns, Height * ((mascots.Length + Columns - 1) / Columns));
        for (int i = 0; i < mascots.Length; i++)
        {
            if (mascots[i] is var (ramp, top))
            {
                all.Put(Draw(ramp, top), Width * (i % Columns), Height * (i / Columns));
            }
        }
        return all;
    }

    private static Picture Draw(Ramp ramp, Action<Canvas, double> top)
    {
        var c = new Canvas(Width, Height);
        c.Fill(c.Ellipse(8.5, 28, 3, 2) | c.Ellipse(16.5, 28, 3, 2), ramp[1]);
        c.Body(c.Disc(3.5, 20, 3) | c.Disc(21.5, 20, 3), ramp[2]);
        c.Body(c.Ellipse(12.5, 18, 9.5, 10.5), ramp == Cream ? ramp[3] : ramp[2]);
        top(c, 12.5);
        c.Fill(c.Ellipse(12.5, 17, 6.8, 5.4), Cream[4]);
        c.Box(9, 15, 2, 3, Sumi[0]);
        c.Box(14, 15, 2, 3, Sumi[0]);
        c.Box(7, 19, 2, 1, Sakura[2]);
        c.Box(16, 19, 2, 1, Sakura[2]);
        c.Box(11, 20, 3, 1, Shu[1]);
        c.Line();
        return c.ToPicture();
    }

    private static void Naruto(Canvas c, double x)
    {
        c.Body(c.Disc(x, 6, 5.5), Cream[4]);
        c.Fill(c.Stroke(.8, (x, 4), (x - 2.5, 7.5), (x - 3, 4.5), (x + 1, 3), (x + 3, 6), (x, 8.6)), Sakura[2]);
    }

    /// <summary>A cow that nods.</summary>
    private static void Horns(Canvas c, double x)
    {
        c.Body(c.Polygon((x - 8, 9), (x - 7, 2), (x - 3, 8)) | c.Polygon((x + 8, 9), (x + 7, 2), (x + 3, 8)), Amber[3]);
        c.Body(c.Disc(x, 8, 2.6), Cream[4]);
    }

    /// <summary>The black hair of a wooden doll with its red flower.</summary>
    private static void Kokeshi(Canvas c, double x)
    {
        c.Body(c.Ellipse(x, 8, 7, 5), Sumi[1]);
        c.Fill(c.Disc(x, 5, 2), Shu[2]);
        c.Fill(c.Disc(x, 5, .8), Amber[3]);
    }

    private static void Apple(Canvas c, double x)
    {
        c.Box((int)x, 2, 1, 7, Cedar[1]);
        c.Body(c.Ellipse(x + 4, 4, 4, 2), Leaf[2]);
    }
}
