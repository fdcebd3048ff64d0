namespace Noren.Content.Art;

/// <summary>A region much larger than in the <see cref="WholeCountry"/>, beside which it lies.</summary>
public sealed class Nation
{
    /// <summary>How a prefecture of the region can look. While it is opened, green runs from the coast inwards.</summary>
    public enum Look { Closed, Open, Chosen, HalfOpen, AlmostOpen }

    private const int Width = WholeCountry.Width, Height = WholeCountry.Height, Highest = 36, Lowest = -5;

    /// <summary>How much water is seen beside the land.</summary>
    private const int Around = 30;

    private static readonly RegionView[] regions =
    [
        new([7, 6, 4, 3, 5, 2], 139.1, 41.56, 448, 33, 61.5,
            (140.07, 37.62, 26, 21), (140.5, 38.1, 27, 21), (140.02, 39.1, 30, 20), (140.95, 39.9, 32, 22), (140.9, 40.62, 26, 20),
            (140.28, 40.66, 24, 17), (140.78, 39.0, 22, 18), (139.95, 38.5, 23, 18), (139.5, 37.02, 21, 18), (140.68, 40.05, 19, 16)),
        // One prefecture in four lands.
        new([1, 48, 49, 50], 139.3, 45.55, 346, 112, 44,
            (142.85, 43.66, 24, 17), (142.75, 42.75, 22, 15), (140.8, 42.83, 21, 10), (145.0, 44.05, 14, 8), (144.0, 43.45, 15, 10), (142.2, 43.1, 13, 10), (142.15, 44.4, 13, 10)),
        new([8, 9, 10, 11, 12, 14, 13], 138.35, 37.2, 374, 36, 100,
            (139.0, 36.8, 28, 22), (139.5, 36.86, 28, 20), (138.58, 36.4, 24, 18), (138.95, 35.95, 24, 18), (139.15, 35.46, 18, 13), (140.1, 36.22, 12, 9), (140.05, 35.15, 11, 11)),
        new([19, 22, 20, 15, 16, 17, 18, 21, 23], 135.4, 38.6, 358, 40, 60,
            (137.65, 36.4, 28, 13), (137.8, 35.78, 24, 11), (138.2, 35.55, 26, 12), (138.73, 35.36, 28, 10), (136.77, 36.15, 22, 12), (139.3, 37.4, 18, 12), (138.85, 36.95, 18, 11)),
        new([24, 25, 29, 30, 26, 28, 27], 134.2, 35.85, 368, 36, 95,
            (135.9, 34.15, 25, 17), (136.15, 34.3, 19, 13), (135.5, 33.95, 18, 13), (136.42, 35.02, 16, 10), (135.45, 35.22, 17, 14), (134.6, 35.25, 20, 15), (135.88, 35.25, 13, 8)),
        new([33, 31, 32, 34, 35], 130.75, 36.3, 364, 70, 72,
            (133.54, 35.37, 24, 11), (134.25, 35.3, 16, 11), (132.75, 35.0, 16, 12), (132.2, 34.68, 18, 12), (131.6, 34.35, 16, 11), (133.1, 35.1, 16, 11)),
        new([36, 39, 38, 37], 132.0, 34.55, 360, 90, 95,
            (134.1, 33.86, 26, 19), (133.12, 33.77, 29, 19), (133.6, 33.8, 23, 16), (132.8, 33.35, 17, 13), (134.1, 33.56, 15, 12)),
        new([44, 41, 43, 45, 42, 46, 47, 40], 128.55, 34.3, 378, 58, 71,
            (131.1, 32.88, 25, 13), (131.25, 33.1, 20, 10), (130.86, 31.93, 20, 11), (130.66, 31.58, 17, 7), (131.2, 32.45, 22, 14), (130.29, 32.76, 14, 6), (130.4, 33.45, 13, 9), (130.5, 30.35, 14, 7)),
    ];

    /// <summary>Where the four lands of the northern island have their middles.</summary>
    private static readonly (double Longitude, double Latitude)[] lands = [(140.4, 42.0), (141.5, 43.0), (142.2, 44.5), (144.4, 43.2)];

    private readonly int number_, seam_;
    private readonly int[] region;
    private readonly Canvas[] saplings;
    private readonly Ramp land;
    private readonly Outlines near_;
    private readonly Peak[] peaks_;
    private readonly ((double X, double Y) Ground, double Height, bool? IsLeft)[] seen_ = new ((double, double), double, bool?)[Width * Height];
    private readonly (int X, int Y, int Kind)[] trees_;
    private readonly bool[] offices_;

    /// <param name="outlines">The source of <see cref="Outlines"/>.</param>
    /// <param name="number">The region in its table.</param>
    /// <param name="places">What stands there, by the place of its prefecture in the region's table, and where it should stand.</param>
    public Nation(string outlines, int number, (int Prefecture, bool IsOffice, int X, int Y)[] places)
    {
        (saplings, land) = (Saplings(number), RegionColours.Land[number]);
        (number_, seam_, region) = (number, (int)regions[number].Left - Around, regions[number].Prefectures);
        near_ = new(outlines, Width, Height, (longitude, latitude) => PlaceInRegion(number, longitude, latitude), region.Contains);
        if (number == 1)
        {
            near_.Split(region[0], region, [.. lands.Select(land => PlaceInRegion(number, land.Longitude, land.Latitude))]);
        }
        peaks_ = [.. regions[number].Mountains.Select((mountain, i) =>
        {
            var (x, y) = PlaceInRegion(number, mountain.Longitude, mountain.Latitude);
            return new Peak(y + x / 2, y - x / 2, mountain.Height, mountain.Radius, i * .37);
        })];
        Parallel.For(0, Height, y =>
        {
            for (int x = seam_; x < Width; x++)
            {
                seen_[y * Width + x] = See(x, y);
            }
        });
        Places = new Settling(near_, [.. peaks_.Select(peak => (peak.A - peak.B, (peak.A + peak.B) / 2, peak.Radius))]).Settle(places, region);
        offices_ = [.. places.Select(place => place.IsOffice)];
        trees_ = [.. Plant()];
    }

    /// <summary>Where offices and investments stand, in the order in which they were given.</summary>
    public (int X, int Y)[] Places { get; }

    /// <summary>Where something stands in the picture of its region.</summary>
    public static (double X, double Y) PlaceInRegion(int number, double longitude, double latitude)
    {
        var view = regions[number];
        return latitude < WholeCountry.FarSouth && number > 0
            ? longitude > 129.4 ? (-99, -99) : (388 + (longitude - 127.65) * 95, 284 - (latitude - 26.1) * 80)
            : (view.Left + (longitude - view.West) * view.Degree, view.Top + (view.North - latitude) * view.Degree * .99);
    }

    /// <summary>The region of a prefecture, or -1.</summary>
    public static int RegionOf(int prefecture) => Array.FindIndex(regions, region => region.Prefectures.Contains(prefecture));

    public Picture DrawWay(WholeCountry country) => country.DrawWay(number_, near_);

    /// <summary>The region on a stamp.</summary>
    public Picture DrawSmall() => WholeCountry.DrawSmall(near_, _ => true);

    /// <summary>The water around the region.</summary>
    public Picture DrawShore()
    {
        var canvas = new Canvas(Width, Height);
        for (int y = 0; y < Height; y++)
        {
            for (int x = seam_; x < Width; x++)
            {
                canvas[x, y] = WholeCountry.Shore(near_.Inland(x, y));
            }
        }
        return canvas.ToPicture();
    }

    /// <summary>A prefecture of the region alone, with its mountains.</summary>
    /// <param name="index">Its place in the region's table.</param>
    public Picture DrawPrefecture(int index, Look look)
    {
        var canvas = new Canvas(Width, Height);
        for (int y = 0; y < Height; y++)
        {
            for (int x = seam_; x < Width; x++)
            {
                var (ground, height, side) = seen_[y * Width + x];
                if (near_.At(ground.X, ground.Y) == region[index])
                {
                    bool isGrey = look == Look.Closed || near_.Inland(ground.X, ground.Y) > (look == Look.HalfOpen ? 9 : look == Look.AlmostOpen ? 20 : Width);
                    canvas[x, y] = side != null ? (isGrey ? Steel : Hinoki)[side == true ? 2 : 1] : InkAt(ground.X, ground.Y, height, look, isGrey);
                }
            }
        }
        if (look is Look.Open or Look.Chosen)
        {
            foreach (var (x, y, kind) in trees_.Where(tree => near_.At(tree.X, tree.Y) == region[index]))
            {
                canvas.Put(saplings[kind], x - 6, y - 13);
            }
        }
        return canvas.ToPicture();
    }

    /// <summary>What is seen through a pixel of the region: its ground, how high that is, and whether it is a cliff, left or right.</summary>
    private ((double X, double Y) Ground, double Height, bool? IsLeft) See(int x, int y)
    {
        for (double height = Highest; height > Lowest; height -= .5)
        {
            double ground = y + 1 + height;
            if (near_.At(x, ground) != 0 && HeightAt(x, ground) >= height)
            {
                return ((x, ground), HeightAt(x, ground), height < 0 ? near_.At(x - 2, ground) != 0 : null);
            }
        }
        return ((0, 0), 0, null);
    }

    /// <summary>One in four is in bloom.</summary>
    private static Canvas[] Saplings(int region) => [.. ((Ramp[])[RegionColours.Blossom[region], Leaf, Leaf, Leaf]).Select(ramp =>
    {
        var canvas = new Canvas(13, 15);
        canvas.Box(6, 10, 1, 4, Cedar[2]);
        Tree.PomPom(canvas, 6.5, 6.5, 4.2, ramp);
        canvas.Line();
        return canvas;
    })];

    /// <summary>Young trees fill what is free.</summary>
    private IEnumerable<(int X, int Y, int Kind)> Plant()
    {
        const int TRIES = 4000, MOST = 70;
        var random = new Random(3);
        var planted = new List<(int X, int Y, int Kind)>();
        for (int i = 0; i < TRIES && planted.Count < MOST; i++)
        {
            int x = random.Next(seam_, Width), y = random.Next(20, Height), kind = random.Next(saplings.Length);
            bool isLand = near_.Inland(x, y) > 6 && !near_.IsEdge(x, y, 4) && near_.At(x, y - 12) == near_.At(x, y);
            // Nothing may stand on a slope or behind a mountain.
            if (isLand && seen_[y * Width + x] is { Height: < 1, Ground.Y: var ground } && ground < y + 3
                && !Hides(x, y) && !planted.Exists(tree => Math.Abs(tree.X - x) < 7 && Math.Abs(tree.Y - y) < 4))
            {
                planted.Add((x, y, kind));
            }
        }
        return planted.OrderBy(tree => tree.Y);
    }

    private bool Hides(int x, int y)
    {
        for (int i = 0; i < Places.Length; i++)
        {
            var (width, above, below) = offices_[i] ? (24, 22, 32) : (15, 14, 16);
            if (Math.Abs(Places[i].X - x) < width && y > Places[i].Y - above && y < Places[i].Y + below)
            {
                return true;
            }
        }
        return false;
    }

    private double HeightAt(double x, double y) => peaks_.Max(peak => peak.At(y + x / 2, y - x / 2));

    private Ink InkAt(double x, double y, double height, Look look, bool isGrey)
    {
        var green = isGrey ? Steel : Leaf;
        if (height > 1)
        {
            double a = y + x / 2, b = y - x / 2;
            double light = (HeightOf(a + 1, b) - HeightOf(a - 1, b) - HeightOf(a, b + 1) + HeightOf(a, b - 1)) / 2;
            int step = light > .5 ? 4 : light > -.15 ? 3 : light > -.75 ? 2 : 1;
            return height > 13 + 3 * Math.Sin(x * .7) ? step >= 3 ? Cream[4] : step == 2 ? Steel[3] : Steel[2] : green[Math.Clamp(step, 1, 3)];
        }
        if (look == Look.Chosen && near_.IsEdge(x, y, 2))
        {
            return Amber[3];
        }
        if (near_.IsEdge(x, y, 1))
        {
            return near_.Inland(x, y) < 2 ? Hinoki[4] : Cream[4];
        }
        if (isGrey)
        {
            return WinterGrass[IsTuft(x, y) ? 1 : 2];
        }
        return near_.Inland(x, y) < 3 ? Hinoki[4] : land[IsTuft(x, y) ? 1 : look == Look.Chosen ? 3 : 2];
    }

    private static bool IsTuft(double x, double y) => (int)x % 11 is 3 or 4 && (int)y % 8 == (int)x / 11 * 3 % 8;

    private double HeightOf(double a, double b) => peaks_.Max(peak => peak.At(a, b));

    /// <summary>A region's page: its prefectures in the order of their table, what lies in its upper left corner and where that is, and the size of a degree.</summary>
    private sealed record RegionView(int[] Prefectures, double West, double North, double Left, double Top, double Degree,
        params (double Longitude, double Latitude, double Height, double Radius)[] Mountains);

    /// <summary>A mountain with five ridges, by the axes of the ground.</summary>
    private readonly record struct Peak(double A, double B, double Height, double Radius, double Turn)
    {
        public double At(double a, double b)
        {
            double da = a - A, db = b - B, far = Math.Sqrt(da * da + db * db);
            if (far > Radius * 1.2)
            {
                return 0;
            }
            double turn = Math.Atan2(db, da) / Math.Tau * 5 + Turn, ridge = Math.Abs(turn - Math.Floor(turn) - .5) * 2;
            double part = 1 - far / (Radius * (.84 + .3 * ridge));
            return part <= 0 ? 0 : Height * (part * .72 + part * part * .28);
        }
    }
}
