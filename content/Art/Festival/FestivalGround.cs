namespace Noren.Content.Art;

/// <summary>Sky, roofs and earth of a festival by day, in the evening and at night. All of it can be laid side by side.</summary>
public static class FestivalGround
{
    /// <summary>How far the pictures reach before they begin again, and where the earth begins.</summary>
    public const int Width = 424, Horizon = 184, Depth = 88;

    private const int Night = 2;

    /// <summary>Far houses: place, width, height, and whether the roof is flat.</summary>
    private static readonly (int X, int Width, int Height, bool IsFlat)[] houses =
    [
        (0, 20, 22, false), (18, 26, 30, false), (42, 18, 18, true), (58, 28, 26, false), (86, 22, 36, true), (106, 24, 24, false), (128, 30, 30, false), (156, 20, 20, true),
        (174, 30, 28, false), (202, 24, 22, false), (224, 26, 34, true), (250, 24, 24, false), (272, 30, 30, false), (300, 20, 38, true), (318, 28, 24, false),
        (344, 24, 32, false), (366, 22, 20, true), (386, 38, 28, false),
    ];

    /// <summary>The middles of the stalls' light and its size; the player's is the largest.</summary>
    private static readonly (int X, int Size)[] lights = [(56, 62), (165, 38), (235, 38), (308, 38), (382, 40)];

    /// <summary>Earth and snow by day, in the evening and at night.</summary>
    private static readonly Ink[] earths = [Hinoki[3], Hinoki[2], Sumi[1]], snows = [Steel[3], Stone[3], Indigo[2]];

    /// <summary>A bank of clouds, which is the sky below it too; held by its place in the picture.</summary>
    public static Stamp Clouds(int top, Ink ink, int seed)
    {
        var c = new Canvas(Width, Horizon - top + 20);
        var random = new Random(seed);
        c.Box(0, 20, Width, c.Height - 20, ink);
        for (double x = 0; x < Width;)
        {
            double radius = 9 + 8 * random.NextDouble(), y = 20 + 6 * random.NextDouble() - 2;
            foreach (int wrap in (ReadOnlySpan<int>)[-Width, 0, Width])
            {
                c.Fill(c.Ellipse(x + wrap, y, radius, radius * .8), ink);
            }
            x += radius * 1.15;
        }
        return new Stamp(c.ToPicture(), 0, 20 - top);
    }

    /// <summary>Roofs behind the stalls; at night there are lamps in their windows.</summary>
    public static Stamp Roofs(Ink ink, bool isNight)
    {
        var c = new Canvas(Width, 60);
        for (int i = 0; i < houses.Length; i++)
        {
            var (x, width, height, isFlat) = houses[i];
            int top = c.Height - height;
            c.Box(x, top, width, height, ink);
            if (!isFlat)
            {
                c.Fill(c.Polygon((x - 2, top + 1), (x + 5, top - 6), (x + width - 5, top - 6), (x + width + 2, top + 1)), ink);
            }
            for (int window = 0; window < 3 && isNight; window++)
            {
                if ((7 * i + 5 * window) % 4 < 2)
                {
                    c.Box(x + 4 + 7 * window, top + 4 + 7 * ((i + window) % 2), 2, 3, Amber[2]);
                }
            }
        }
        return new Stamp(c.ToPicture(), 0, c.Height - Horizon);
    }

    /// <summary>The earth or the snow on it, lighter where the stalls stand. At night their lamps make it warm.</summary>
    public static Stamp Earth(int hour, bool isSnowy)
    {
        var c = new Canvas(Width, Depth);
        var plain = (isSnowy ? snows : earths)[hour];
        var lamplight = isSnowy ? Cream : Cedar;
        c.Box(0, 0, Width, Depth, plain);
        foreach (var (x, size) in lights)
        {
            if (hour == Night)
            {
                c.Fill(c.Ellipse(x, 20, size + 16, 30), lamplight[1]);
            }
        }
        foreach (var (x, size) in lights)
        {
            c.Fill(c.Ellipse(x, 12, size, size / 5 + 10), hour == Night ? lamplight[2] : plain.Lighter());
        }
        if (hour == Night)
        {
            c.Fill(c.Ellipse(lights[0].X, 12, 48, 17), lamplight[3]);
        }
        var random = new Random(2);
        for (int i = 0; i < 70; i++)
        {
            int x = random.Next(Width - 2), y = random.Next(3, Depth);
            c.Box(x, y, 2, 1, random.Next(5) < 3 ? c[x, y].Darker() : c[x, y].Lighter());
        }
        return new Stamp(c.ToPicture(), 0, -Horizon);
    }
}
