namespace Noren.Content.Art;

/// <summary>The last morning in a region: the road leads from the gate to the sun, which is an egg here too. As wide as the widest view.</summary>
public static class EndingScene
{
    /// <summary>The middle of the road, and where it ends.</summary>
    public const int Middle = 206, Horizon = 214;

    private const int Width = 864, Height = 360;

    private static readonly (int Top, Ink Ink, double Radius)[] clouds = [(26, Indigo[3], 9), (62, Sakura[2], 9), (96, Sakura[3], 10), (128, Skin[3], 10), (160, Amber[4], 10)];

    private static readonly (int X, int Y)[] stars = [(20, 12), (44, 30), (398, 10), (412, 34), (300, 8), (150, 12), (96, 6)];

    private static readonly (int X, int Top, int Half)[] mountains = [(30, 172, 60), (92, 164, 56), (140, 184, 38)];

    /// <summary>Everything behind the sun.</summary>
    public static Picture Sky()
    {
        var canvas = new Canvas(Width, Horizon + 4);
        AddSky(canvas);
        return canvas.ToPicture();
    }

    /// <summary>It rises when the wind comes.</summary>
    public static Stamp Sun()
    {
        var canvas = new Canvas(70, 70);
        canvas.Fill(canvas.Disc(35, 34, 33), Cream[4]);
        canvas.Fill(canvas.Disc(35, 35, 18), Amber[2]);
        canvas.Fill(canvas.Disc(34, 34, 16), Amber[3]);
        canvas.Fill(canvas.Ellipse(29, 27, 5, 4), Amber[4]);
        return canvas.ToPicture().InTheMiddle();
    }

    /// <summary>The land in front of the sun: snow to one side of the road, lamps to the other.</summary>
    public static Picture Land()
    {
        var canvas = new Canvas(Width, Height);
        AddMountains(canvas);
        AddTown(canvas);
        AddMeadow(canvas);
        AddRoad(canvas);
        AddWanderer(canvas);
        return canvas.ToPicture();
    }

    /// <summary>Two posts, the rod between them, and lanterns under its ends.</summary>
    public static Picture Gate()
    {
        var canvas = new Canvas(414, 262);
        foreach (int x in (ReadOnlySpan<int>)[20, 386])
        {
            canvas.Box(x, 18, 7, 240, Cedar[2]);
            canvas.Box(x, 18, 2, 240, Cedar[3]);
            canvas.Box(x + 5, 18, 2, 240, Cedar[1]);
            canvas.Box(x - 2, 248, 11, 10, Stone[2]);
            canvas.Box(x - 2, 248, 11, 2, Stone[4]);
        }
        canvas.Box(8, 10, 397, 7, Cedar[2]);
        canvas.Box(8, 10, 397, 2, Cedar[4]);
        canvas.Box(8, 15, 397, 2, Cedar[1]);
        canvas.Line();
        foreach (int x in (ReadOnlySpan<int>)[4, 400])
        {
            canvas.Box(x, 8, 9, 11, Amber[0]);
            canvas.Box(x + 1, 9, 7, 9, Amber[2]);
            canvas.Box(x + 1, 9, 7, 3, Amber[3]);
        }
        AddLantern(canvas, 2, 30);
        AddLantern(canvas, 398, 30);
        return canvas.ToPicture();
    }

    /// <summary>A bed sheet with brush letters that two people hold up.</summary>
    public static Picture Sheet(string words, Ink ink)
    {
        var text = Lettering.Small.Write(words, ink);
        int width = text.Width + 12;
        var canvas = new Canvas(width + 6, 30);
        canvas.Box(1, 2, 2, 28, Cedar[2]);
        canvas.Box(width + 3, 2, 2, 28, Cedar[2]);
        canvas.Box(3, 3, width, 17, Cream[4]);
        canvas.Box(3, 18, width, 2, Cream[3]);
        canvas.Line();
        canvas.Put(text, 9, 5);
        return canvas.ToPicture();
    }

    private static void AddSky(Canvas canvas)
    {
        canvas.Box(0, 0, Width, Height, Indigo[2]);
        foreach (var (x, y) in stars)
        {
            canvas.Box(x, y, 1, 1, Indigo[4]);
        }
        var random = new Random(11);
        foreach (var (top, ink, radius) in clouds)
        {
            var bank = canvas.Rectangle(-1, top + 8, Width + 2, Height);
            for (double x = -8; x < Width + 20;)
            {
                double r = radius + random.NextDouble() * 8, y = top + 7 + 5 * Math.Sin(x / 83 + top) + random.NextDouble() * 5;
                bank |= canvas.Disc(x, y, r);
                x += r * (1.15 + random.NextDouble() * .35);
            }
            canvas.Fill(bank, ink);
        }
    }

    private static void AddMountains(Canvas canvas)
    {
        foreach (var (x, top, half) in mountains)
        {
            var hill = canvas.Polygon((x - half, Horizon + 2), (x - 5, top), (x + 3, top + 1), (x + half, Horizon + 2));
            canvas.Fill(hill, Indigo[3]);
            canvas.Fill(hill & canvas.Where((px, _) => px > x + 2), Indigo[2]);
            var snow = hill & canvas.Where((px, py) => py < top + 17 + 4 * Math.Sin(px * .9) + (px > x ? 3 : 0));
            canvas.Fill(snow, Cream[4]);
            canvas.Fill(snow & canvas.Where((px, _) => px > x + 2), Indigo[4]);
        }
    }

    /// <summary>Houses in which lamps are lit.</summary>
    private static void AddTown(Canvas canvas)
    {
        var random = new Random(4);
        for (int x = 262; x < Width;)
        {
            int width = 11 + random.Next(9), height = 16 + random.Next(34);
            canvas.Box(x, Horizon - height, width, height + 3, random.Next(2) == 0 ? Sakura[2] : Skin[2]);
            for (int i = 0; i < 8; i++)
            {
                int top = Horizon - height + 4 + i / 2 * 8;
                if (top < Horizon - 4 && random.Next(3) > 0)
                {
                    canvas.Box(x + 2 + i % 2 * (width - 7), top, 3, 3, Amber[4]);
                }
            }
            x += width + (random.Next(3) == 0 ? 3 : 0);
        }
    }

    private static void AddMeadow(Canvas canvas)
    {
        canvas.Box(0, Horizon, Width, Height - Horizon, Grass[2]);
        canvas.Box(0, Horizon, Width, 1, Grass[1]);
        canvas.Box(0, Horizon + 1, Width, 5, Grass[3]);
        var random = new Random(2);
        for (int i = 0; i < 240; i++)
        {
            int y = Horizon + 6 + random.Next(Height - Horizon - 8);
            canvas.Box(random.Next(Width), y, 3, 1, Grass[random.Next(2) == 0 ? 1 : 3]);
        }
    }

    private static void AddRoad(Canvas canvas)
    {
        for (int y = Horizon; y < Height; y++)
        {
            double half = 5 + (y - Horizon) * .86, light = half * .52, middle = MiddleAt(y);
            canvas.Box((int)(middle - half - 1 - half * .03), y, (int)(2 * half + 3 + half * .06), 1, Hinoki[1]);
            canvas.Box((int)(middle - half), y, (int)(2 * half + 1), 1, Hinoki[3]);
            canvas.Box((int)(middle - light), y, (int)(2 * light), 1, Hinoki[4]);
        }
    }

    /// <summary>Far away the road winds.</summary>
    private static double MiddleAt(double y) => Middle + 16 * Math.Sin((y - Horizon) / 13.0) * Math.Exp(-(y - Horizon) / 18.0);

    /// <summary>Somebody with a stick has gone ahead.</summary>
    private static void AddWanderer(Canvas canvas)
    {
        int x = (int)MiddleAt(231) - 3, y = 219;
        canvas.Box(x + 1, y, 4, 4, Steel[2]);
        canvas.Box(x, y + 4, 6, 6, Cedar[1]);
        canvas.Box(x, y + 4, 2, 6, Cedar[2]);
        canvas.Box(x + 1, y + 10, 1, 2, Sumi[0]);
        canvas.Box(x + 4, y + 10, 1, 2, Sumi[0]);
        canvas.Box(x + 7, y + 5, 1, 7, Cedar[0]);
        canvas.Box(x + 1, y + 12, 7, 1, Hinoki[1]);
    }

    private static void AddLantern(Canvas canvas, int x, int y)
    {
        canvas.Box(x + 5, y - 5, 1, 5, Sumi[0]);
        var body = canvas.Ellipse(x + 6, y + 9, 6.5, 7.5);
        canvas.Fill(body, Shu[1]);
        canvas.Fill(canvas.Ellipse(x + 5.2, y + 8.6, 5.2, 7), Shu[2]);
        canvas.Fill(canvas.Ellipse(x + 4.4, y + 7.6, 2.6, 4.4), Shu[3]);
        foreach (int rib in (ReadOnlySpan<int>)[5, 9, 13])
        {
            canvas.Fill(body & canvas.Rectangle(x - 1, y + rib, 15, 1), Shu[1]);
        }
        canvas.Box(x + 3, y, 6, 2, Sumi[1]);
        canvas.Box(x + 3, y + 16, 6, 2, Sumi[1]);
    }
}
