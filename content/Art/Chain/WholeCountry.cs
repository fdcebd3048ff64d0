namespace Noren.Content.Art;

/// <summary>The whole country as it lies on the cloth, each region on its own: green where its roads are open, else as grey as in winter.</summary>
public sealed class WholeCountry
{
    public const int Width = 640, Height = 360;

    private const int SmallWidth = 74, SmallHeight = 62, Cliff = 5;

    /// <summary>Where the country's page begins, and the size of a degree there.</summary>
    private const double Left = 24, Top = 34, Across = 21.12, Down = 20.9;

    /// <summary>South of this lies what stands in a corner of its own.</summary>
    public const double FarSouth = 27.3;

    private readonly Outlines outlines_;

    /// <summary>The region of each prefecture; -1 is the sea.</summary>
    private readonly int[] regions_;

    /// <param name="outlines">The source of <see cref="Outlines"/>.</param>
    public WholeCountry(string outlines)
    {
        outlines_ = new(outlines, Width, Height, Place, _ => true);
        regions_ = [.. Enumerable.Range(0, 48).Select(Nation.RegionOf)];
    }

    /// <summary>The water at the coasts; the sea farther out stays free.</summary>
    public Picture DrawShore() => Paint((x, y) => Owner(x, y).Region < 0 ? Shore(outlines_.Inland(x, y) + 3) : Ink.None);

    public Picture DrawRegion(int number, bool isOpen) => Paint((x, y) =>
    {
        var (region, isCliff) = Owner(x, y);
        return region != number ? Ink.None : isCliff ? (isOpen ? Hinoki : Steel)[outlines_.At(x - 1, y - Cliff) != 0 ? 2 : 1] : isOpen ? OpenLand(x, y, RegionColours.Land[number]) : ClosedLand(x, y);
    });

    /// <summary>The great mountain looks out of the mist.</summary>
    public static Picture DrawMountain()
    {
        var canvas = new Canvas(Width, Height);
        var (x, y) = Place(138.73, 35.36);
        var cone = canvas.Polygon((x - 3, y - 18), (x + 3, y - 18), (x + 18, y + 5), (x - 18, y + 5));
        canvas.Fill(cone.Thickened(), Indigo[1]);
        canvas.Fill(cone, Indigo[3]);
        canvas.Fill(cone & canvas.Where((px, _) => px > x + 1), Indigo[2]);
        var snow = cone & canvas.Where((px, py) => py < y - 9 + 3 * Math.Sin(px * 1.2));
        canvas.Fill(snow, Cream[4]);
        canvas.Fill(snow & canvas.Where((px, _) => px > x + 1), Steel[3]);
        return canvas.ToPicture();
    }

    /// <summary>Two rows of stitches lead from a region to where it lies enlarged, unless other land is in the way.</summary>
    /// <param name="near">The enlarged region.</param>
    public Picture DrawWay(int region, Outlines near)
    {
        const int GAP = 12;
        (int X, int Y)[] land = [.. Land(outlines_).Where(at => Owner(at.X, at.Y).Region == region && at.Y < Height - 60)], shown = [.. Land(near)];
        var canvas = new Canvas(Width, Height);
        int left = land.Max(at => at.X) + GAP, right = shown.Min(at => at.X) - GAP;
        int top = land.Min(at => at.Y), bottom = land.Max(at => at.Y);
        (int X, int Y)[] ways = [.. Way(top + (bottom - top) / 3, shown.Min(at => at.Y) + 4 * GAP), .. Way(bottom, shown.Max(at => at.Y) - GAP)];
        if (ways.All(at => Owner(at.X, at.Y).Region < 0))
        {
            Array.ForEach(ways, at => canvas[at.X, at.Y] = at.X % 5 < 3 ? Cream[4] : Ink.None);
        }
        return canvas.ToPicture();

        IEnumerable<(int, int)> Way(int from, int to) => Enumerable.Range(left, Math.Max(right - left, 0)).Select(x => (x, from + (to - from) * (x - left) / (right - left)));
    }

    /// <summary>The country on a stamp, with one region green.</summary>
    public Picture DrawSmall(int region) => DrawSmall(outlines_, prefecture => regions_[prefecture] == region);

    public static Picture DrawSmall(Outlines outlines, Func<int, bool> isOpen)
    {
        const int EDGE = 3;
        (int X, int Y)[] land = [.. Land(outlines)];
        var (left, top, far, low) = (land.Min(at => at.X), land.Min(at => at.Y), land.Max(at => at.X), land.Max(at => at.Y));
        double size = Math.Max((far - left) / (SmallWidth - 2.0 * EDGE), (low - top) / (SmallHeight - 2.0 * EDGE));
        int At(int x, int y) => outlines.At((left + far) / 2.0 + (x + .5 - SmallWidth / 2.0) * size, (top + low) / 2.0 + (y + .5 - SmallHeight / 2.0) * size);
        var canvas = new Canvas(SmallWidth, SmallHeight);
        for (int y = 0; y < SmallHeight; y++)
        {
            for (int x = 0; x < SmallWidth; x++)
            {
                int here = At(x, y), above = At(x, y - 1);
                bool isShore = At(x - 1, y) + At(x + 1, y) + At(x, y + 1) + At(x, y - 2) != 0;
                canvas[x, y] = here != 0 ? isOpen(here) ? here % 2 == 0 ? Grass[2] : Leaf[3] : Steel[3] : above != 0 ? isOpen(above) ? Hinoki[1] : Steel[1] : isShore ? Teal[4] : Indigo[3];
            }
        }
        return canvas.ToPicture();
    }

    public static Ink Shore(double inland) => inland > -2.6 ? Cream[4] : inland > -6 ? Teal[4] : inland > -9 ? Indigo[4] : Ink.None;

    private static (double X, double Y) Place(double longitude, double latitude) => latitude < FarSouth
        ? longitude > 129.4 ? (-99, -99) : (116 + (longitude - 127.9) * 22, 338 - (latitude - 26.5) * 17.2)
        : (Left + (longitude - 129.6) * Across, Top + (45.55 - latitude) * Down);

    private static IEnumerable<(int X, int Y)> Land(Outlines outlines) =>
        from y in Enumerable.Range(0, Height) from x in Enumerable.Range(0, Width) where outlines.At(x, y) != 0 select (x, y);

    /// <summary>Whose land or cliff a pixel shows; -1 is water.</summary>
    private (int Region, bool IsCliff) Owner(int x, int y)
    {
        for (int up = 0; up <= Cliff; up++)
        {
            if (outlines_.At(x, y - up) is not 0 and var prefecture)
            {
                return (regions_[prefecture], up > 0);
            }
        }
        return (-1, false);
    }

    private Ink OpenLand(int x, int y, Ramp land) => outlines_.Inland(x, y) < 2 ? Amber[3] : land[outlines_.At(x, y) % 2 == 0 ? 2 : 3];

    private Ink ClosedLand(int x, int y) => !outlines_.IsEdge(x, y, 1) ? Steel[3] : outlines_.Inland(x, y) < 1.6 ? Steel[4] : Cream[4];

    private static Picture Paint(Func<int, int, Ink> ink)
    {
        var canvas = new Canvas(Width, Height);
        for (int y = 0; y < Height; y++)
        {
            for (int x = 0; x < Width; x++)
            {
                canvas[x, y] = ink(x, y);
            }
        }
        return canvas.ToPicture();
    }
}
