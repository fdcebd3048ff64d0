namespace Noren.Content.Art;

/// <summary>The country seen from the south: as a whole under bars of mist, and one of its regions much larger. 640 x 360 each.</summary>
public sealed class Nation
{
    /// <summary>How a prefecture of the region can look.</summary>
    public enum Look { Closed, Open, Chosen }

    private const int Width = 640, Height = 360, Highest = 36, Lowest = -5;

    private const int SmallWidth = 88, SmallHeight = 74;

    /// <summary>How much water is seen beside the land.</summary>
    private const int Around = 30;

    /// <summary>Where the country's page begins, and the size of a degree there; the region's page is beside it.</summary>
    private const double Left = 24, Top = 34, Across = 21.12, Down = 20.9;

    /// <summary>South of this lies what stands in a corner of its own.</summary>
    private const double FarSouth = 27.3;

    private static readonly RegionView[] regions =
    [
        new([7, 6, 4, 3, 5, 2], 139.1, 41.56, 448, 33, 61.5,
            (140.07, 37.62, 26, 21), (140.5, 38.1, 27, 21), (140.02, 39.1, 30, 20), (140.95, 39.9, 32, 22), (140.9, 40.62, 26, 20),
            (140.28, 40.66, 24, 17), (140.78, 39.0, 22, 18), (139.95, 38.5, 23, 18), (139.5, 37.02, 21, 18), (140.68, 40.05, 19, 16)),
        // One prefecture in four lands.
        new([1, 48, 49, 50], 139.75, 45.55, 396, 100, 38.5,
            (142.85, 43.66, 24, 17), (142.75, 42.75, 22, 15), (140.8, 42.83, 21, 10), (145.0, 44.05, 14, 8), (144.0, 43.45, 15, 10), (142.2, 43.1, 13, 10), (142.15, 44.4, 13, 10)),
        new([8, 9, 10, 11, 12, 14, 13], 138.35, 37.2, 432, 92, 78,
            (139.0, 36.8, 28, 22), (139.5, 36.86, 28, 20), (138.58, 36.4, 24, 18), (138.95, 35.95, 24, 18), (139.15, 35.46, 18, 13), (140.1, 36.22, 12, 9), (140.05, 35.15, 11, 11)),
        new([19, 22, 20, 15, 16, 17, 18, 21, 23], 135.4, 38.6, 428, 82, 45.5,
            (137.65, 36.4, 28, 13), (137.8, 35.78, 24, 11), (138.2, 35.55, 26, 12), (138.73, 35.36, 28, 10), (136.77, 36.15, 22, 12), (139.3, 37.4, 18, 12), (138.85, 36.95, 18, 11)),
        new([24, 25, 29, 30, 26, 28, 27], 134.2, 35.85, 434, 92, 70,
            (135.9, 34.15, 25, 17), (136.15, 34.3, 19, 13), (135.5, 33.95, 18, 13), (136.42, 35.02, 16, 10), (135.45, 35.22, 17, 14), (134.6, 35.25, 20, 15), (135.88, 35.25, 13, 8)),
        new([33, 31, 32, 34, 35], 130.75, 36.3, 424, 100, 55,
            (133.54, 35.37, 24, 11), (134.25, 35.3, 16, 11), (132.75, 35.0, 16, 12), (132.2, 34.68, 18, 12), (131.6, 34.35, 16, 11), (133.1, 35.1, 16, 11)),
        new([36, 39, 38, 37], 132.0, 34.55, 430, 110, 72,
            (134.1, 33.86, 26, 19), (133.12, 33.77, 29, 19), (133.6, 33.8, 23, 16), (132.8, 33.35, 17, 13), (134.1, 33.56, 15, 12)),
        new([44, 41, 43, 45, 42, 46, 47, 40], 128.55, 34.3, 420, 52, 59,
            (131.1, 32.88, 25, 13), (131.25, 33.1, 20, 10), (130.86, 31.93, 20, 11), (130.66, 31.58, 17, 7), (131.2, 32.45, 22, 14), (130.29, 32.76, 14, 6), (130.4, 33.45, 13, 9), (130.5, 30.35, 14, 7)),
    ];

    /// <summary>Where the four lands of the northern island have their middles.</summary>
    private static readonly (double Longitude, double Latitude)[] lands = [(140.4, 42.0), (141.5, 43.0), (142.2, 44.5), (144.4, 43.2)];

    /// <summary>Bars over what waits: the region, where, and each one's place beside that and its length.</summary>
    private static readonly (int Region, double Longitude, double Latitude, (int X, int Y, int Length)[] Bars)[] mist =
    [
        (1, 142.6, 43.4, [(-26, -18, 34), (-34, -11, 52), (-30, -3, 60), (-8, 5, 52), (-44, 12, 26)]), (3, 137.9, 36.75, [(-2, -11, 30), (-22, -3, 40), (-30, 6, 40)]),
        (3, 138.3, 35.4, [(-30, -2, 38), (-8, 3, 42)]), (2, 140.0, 36.2, [(-22, -11, 32), (-16, -3, 30), (-4, 6, 22)]), (4, 135.6, 34.75, [(-20, -11, 34), (-16, -3, 32), (-8, 6, 26)]),
        (5, 132.6, 34.85, [(-4, -11, 34), (-18, -3, 36), (-30, 6, 30)]), (6, 133.6, 33.62, [(-18, -3, 34), (-22, 6, 24)]), (7, 131.05, 32.75, [(-14, -11, 28), (-16, -3, 32), (-6, 6, 24)]),
    ];

    private readonly int number_, seam_;
    private readonly int[] region;
    private readonly Outlines country_, near_;
    private readonly Peak[] peaks_;

    /// <param name="outlines">The source of <see cref="Outlines"/>.</param>
    /// <param name="number">The region in its table.</param>
    public Nation(string outlines, int number)
    {
        (number_, seam_, region) = (number, (int)regions[number].Left - Around, regions[number].Prefectures);
        country_ = new(outlines, Width, Height, PlaceInCountry, _ => true);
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
    }

    /// <summary>Where something stands in the picture of its region.</summary>
    public static (double X, double Y) PlaceInRegion(int number, double longitude, double latitude)
    {
        var view = regions[number];
        return latitude < FarSouth && number > 0
            ? longitude > 129.4 ? (-99, -99) : (456 + (longitude - 127.9) * 44, 308 - (latitude - 26.5) * 40)
            : (view.Left + (longitude - view.West) * view.Degree, view.Top + (view.North - latitude) * view.Degree * .99);
    }

    /// <summary>Everything but the region's own picture; the sea farther out stays free.</summary>
    public Picture DrawCountry()
    {
        var canvas = new Canvas(Width, Height);
        for (int y = 0; y < Height; y++)
        {
            for (int x = 0; x < Width; x++)
            {
                canvas[x, y] = CountryAt(x, y);
            }
        }
        AddMountain(canvas);
        foreach (var (_, longitude, latitude, bars) in mist.Where(bank => bank.Region != number_))
        {
            var (x, y) = PlaceInCountry(longitude, latitude);
            AddMist(canvas, x, y, bars);
        }
        return canvas.ToPicture();
    }

    /// <summary>The water around the region.</summary>
    public Picture DrawShore()
    {
        var canvas = new Canvas(Width, Height);
        canvas.Fill(canvas.Where((x, y) => near_.At(x, y) == 0), Ink.None);
        for (int y = 0; y < Height; y++)
        {
            for (int x = seam_; x < Width; x++)
            {
                canvas[x, y] = Shore(near_.Inland(x, y));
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
                var (ground, height, side) = See(x, y);
                if (near_.At(ground.X, ground.Y) == region[index])
                {
                    canvas[x, y] = side != null ? (look == Look.Closed ? Steel : Hinoki)[side == true ? 2 : 1] : InkAt(ground.X, ground.Y, height, look);
                }
            }
        }
        if (look == Look.Closed)
        {
            var (x, y) = Middle(region[index]);
            AddMist(canvas, x, y, [(-34, 2, 44), (-12, 9, 40)]);
        }
        return canvas.ToPicture();
    }

    /// <summary>The country or the region on a stamp.</summary>
    public Picture DrawSmall(bool isRegion)
    {
        const int EDGE = 3;
        var lands = isRegion ? near_ : country_;
        int right = isRegion ? Width : Width - Around;
        (int X, int Y)[] land = [.. from y in Enumerable.Range(0, Height) from x in Enumerable.Range(0, right) where lands.At(x, y) != 0 select (x, y)];
        var (left, top, far, low) = (land.Min(at => at.X), land.Min(at => at.Y), land.Max(at => at.X), land.Max(at => at.Y));
        double size = Math.Max((far - left) / (SmallWidth - 2.0 * EDGE), (low - top) / (SmallHeight - 2.0 * EDGE));
        int At(int x, int y) => lands.At((left + far) / 2.0 + (x + .5 - SmallWidth / 2.0) * size, (top + low) / 2.0 + (y + .5 - SmallHeight / 2.0) * size);
        var canvas = new Canvas(SmallWidth, SmallHeight);
        for (int y = 0; y < SmallHeight; y++)
        {
            for (int x = 0; x < SmallWidth; x++)
            {
                int here = At(x, y), above = At(x, y - 1);
                bool isShore = At(x - 1, y) + At(x + 1, y) + At(x, y + 1) + At(x, y - 2) != 0;
                canvas[x, y] = here != 0 ? region.Contains(here) ? here % 2 == 0 ? Grass[2] : Leaf[3] : Steel[3]
                    : above != 0 ? region.Contains(above) ? Hinoki[1] : Steel[1] : isShore ? Teal[4] : Indigo[3];
            }
        }
        return canvas.ToPicture();
    }

    private static (double X, double Y) PlaceInCountry(double longitude, double latitude) => latitude < FarSouth
        ? longitude > 129.4 ? (-99, -99) : (116 + (longitude - 127.9) * 22, 338 - (latitude - 26.5) * 17.2)
        : (Left + (longitude - 129.6) * Across, Top + (45.55 - latitude) * Down);

    private (double X, double Y) Middle(int prefecture)
    {
        double x = 0, y = 0, count = 0;
        for (int i = 0; i < Width * Height; i += 7)
        {
            if (near_.At(i % Width, i / Width) == prefecture)
            {
                (x, y, count) = (x + i % Width, y + i / Width, count + 1);
            }
        }
        return (x / count, y / count);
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

    private double HeightAt(double x, double y) => peaks_.Max(peak => peak.At(y + x / 2, y - x / 2));

    private Ink InkAt(double x, double y, double height, Look look)
    {
        var green = look == Look.Closed ? Steel : Leaf;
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
        if (look == Look.Closed)
        {
            return WinterGrass[IsTuft(x, y) ? 1 : 2];
        }
        return near_.Inland(x, y) < 3 ? Hinoki[4] : Grass[IsTuft(x, y) ? 1 : look == Look.Chosen ? 3 : 2];
    }

    private static bool IsTuft(double x, double y) => (int)x % 11 is 3 or 4 && (int)y % 8 == (int)x / 11 * 3 % 8;

    private double HeightOf(double a, double b) => peaks_.Max(peak => peak.At(a, b));

    private Ink CountryAt(int x, int y)
    {
        int here = country_.At(x, y);
        if (here == 0)
        {
            bool isCliff = Enumerable.Range(1, 5).Any(up => country_.At(x, y - up) != 0);
            bool isOpen = Enumerable.Range(1, 5).Any(up => region.Contains(country_.At(x, y - up)));
            return isCliff ? isOpen ? Hinoki[country_.At(x - 1, y - 5) != 0 ? 2 : 1] : Steel[country_.At(x - 1, y - 5) != 0 ? 2 : 1] : Shore(country_.Inland(x, y) + 3);
        }
        if (region.Contains(here))
        {
            return country_.Inland(x, y) < 2 ? Amber[3] : here % 2 == 0 ? Grass[2] : Leaf[3];
        }
        return country_.IsEdge(x, y, 1) ? country_.Inland(x, y) < 1.6 ? Steel[4] : Cream[4] : Steel[3];
    }

    private static Ink Shore(double inland) => inland > -2.6 ? Cream[4] : inland > -6 ? Teal[4] : inland > -9 ? Indigo[4] : Ink.None;

    /// <summary>Two rows of stitches lead from the region to where it lies enlarged.</summary>
    public Picture DrawWay()
    {
        var canvas = new Canvas(Width, Height);
        (int X, int Y)[] land = [.. from y in Enumerable.Range(0, Height) from x in Enumerable.Range(0, Width) where region.Contains(country_.At(x, y)) && y < Height - 60 select (x, y)];
        (int X, int Y)[] shown = [.. from y in Enumerable.Range(0, Height) from x in Enumerable.Range(seam_, Width - seam_) where near_.At(x, y) != 0 select (x, y)];
        foreach (var (from, to) in ((int, int)[])[(land.Min(at => at.Y), shown.Min(at => at.Y) + 12), (land.Max(at => at.Y), shown.Max(at => at.Y) - 12)])
        {
            int left = land.Max(at => at.X) + 12, right = shown.Min(at => at.X) - 12;
            for (int x = left; x < right; x++)
            {
                int y = from + (to - from) * (x - left) / (right - left);
                if (x % 5 < 3 && CountryAt(x, y).IsNone)
                {
                    canvas[x, y] = Cream[4];
                }
            }
        }
        return canvas.ToPicture();
    }

    /// <summary>The great mountain looks out of the mist.</summary>
    private static void AddMountain(Canvas canvas)
    {
        var (x, y) = PlaceInCountry(138.73, 35.36);
        var cone = canvas.Polygon((x - 3, y - 18), (x + 3, y - 18), (x + 18, y + 5), (x - 18, y + 5));
        canvas.Fill(cone.Thickened(), Indigo[1]);
        canvas.Fill(cone, Indigo[3]);
        canvas.Fill(cone & canvas.Where((px, _) => px > x + 1), Indigo[2]);
        var snow = cone & canvas.Where((px, py) => py < y - 9 + 3 * Math.Sin(px * 1.2));
        canvas.Fill(snow, Cream[4]);
        canvas.Fill(snow & canvas.Where((px, _) => px > x + 1), Steel[3]);
    }

    private static void AddMist(Canvas canvas, double x, double y, (int X, int Y, int Length)[] bars)
    {
        foreach (var (dx, dy, length) in bars)
        {
            double left = x + dx, top = y + dy;
            var bar = canvas.Rectangle(left, top, length, 7) | canvas.Disc(left, top + 3.5, 3.5) | canvas.Disc(left + length, top + 3.5, 3.5);
            canvas.Fill(bar.Moved(0, 1), Indigo[4]);
            canvas.Fill(bar, Cream[4]);
        }
    }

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
