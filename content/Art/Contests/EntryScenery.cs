namespace Noren.Content.Art;

/// <summary>What is round a bowl that is entered for an event.</summary>
public static class EntryScenery
{
    /// <summary>The width after which clouds begin anew.</summary>
    private const int Sky = 320;

    private const int Plumes = 130, PlumesHeight = 66, SteamSteps = 12;

    /// <summary>A bank of round clouds that can be laid end to end.</summary>
    public static Picture Clouds(Ink ink, int seed)
    {
        const int height = 30;
        var c = new Canvas(Sky, height);
        var random = new Random(seed);
        c.Box(0, 14, Sky, height - 14, ink);
        for (int x = 0; x < Sky;)
        {
            double r = 10 + random.Next(9), y = 19 + random.Next(4);
            c.Fill(c.Disc(x, y, r) | c.Disc(x - Sky, y, r) | c.Disc(x + Sky, y, r), ink);
            x += (int)(r * 1.25);
        }
        return c.ToPicture();
    }

    /// <summary>A letter on a curtain.</summary>
    public static Picture Letter(string letter) => Lettering.Large.Write(letter, Cream[4]).ToPicture().Enlarged(2);

    /// <summary>What somebody loves: without colours if the bowl hasn't got it, then as it is.</summary>
    public static IEnumerable<Cel> Loved(Action<Canvas> icon)
    {
        var picture = Icons.Draw(icon, 13);
        return [new Picture(13, 13, [.. picture.Pixels.Select(Greyed)]), picture];
    }

    /// <summary>Noodles by thickness and shape, each from 0 on.</summary>
    public static void Noodles(Canvas c, int thickness, int shape)
    {
        int strands = thickness < 2 ? 3 : 2;
        double radius = .45 + .4 * thickness;
        for (int strand = 0; strand < strands; strand++)
        {
            double y = 8 + (strand - (strands - 1) / 2.0) * (strands == 3 ? 4.4 : 6.4);
            c.Body(c.Stroke(radius, [.. Enumerable.Range(0, 25).Select(i => (2 + i / 2.0, y + Swing(i / 2.0, shape)))]), Hinoki[3]);
        }
    }

    /// <summary>Straight, a gentle wave, curls, a strong wave.</summary>
    internal static double Swing(double x, int shape) => shape switch
    {
        0 => 0, 1 => 1.1 * Math.Sin(x / 1.9), 2 => 1.3 * Math.Sin(x * 1.5), _ => 1.9 * Math.Sin(x / 1.7),
    };

    private static uint Greyed(uint pixel)
    {
        uint light = ((pixel >> 16 & 255) * 3 + (pixel >> 8 & 255) * 4 + (pixel & 255)) / 8;
        return pixel >> 24 == 0 ? 0 : Stone[light < 90 ? 1 : light < 150 ? 2 : light < 210 ? 3 : 4].Colour;
    }

    /// <summary>A small bowl on a mat, as everyone at the table has one.</summary>
    public static Stamp Mat()
    {
        var c = new Canvas(30, 18);
        c.Fill(c.Polygon((3, 4), (27, 4), (30, 17), (0, 17)), Indigo[2]);
        c.Fill(c.Polygon((3, 4), (27, 4), (27.4, 5.6), (2.6, 5.6)), Indigo[3]);
        c.Box(0, 16, 30, 1, Indigo[1]);
        return new Stamp(c.ToPicture().Put(Icons.Draw(ThingIcons.Bowl, 20).Cut(0, 6, 20, 14), 5, 0), 15, 4);
    }

    /// <summary>The shade of the big bowl on the table.</summary>
    public static Stamp Shade()
    {
        var c = new Canvas(190, 34);
        c.Fill(c.Ellipse(98, 17, 90, 16), Hinoki[2]);
        c.Fill(c.Ellipse(92, 19, 60, 9), Hinoki[1]);
        return new Stamp(c.ToPicture(), 95, 17);
    }

    /// <summary>Three plumes that rise from the bowl's middle.</summary>
    public static Animation Steam() => Animation.Loop(3, Enumerable.Range(0, SteamSteps).Select(step =>
    {
        var c = new Canvas(Plumes, PlumesHeight);
        foreach (var (x, y, height, turn) in (ReadOnlySpan<(int, int, int, double)>)[(22, 64, 42, 0), (62, 56, 54, 2), (104, 62, 46, 1)])
        {
            for (int up = 0; up < height; up += 2)
            {
                double sway = Math.Sin(up / 9.0 + turn - step * Math.Tau / SteamSteps) * (2 + .07 * up);
                c.Fill(c.Disc(x + sway, y - up, 1 + 2.6 * Math.Sin(Math.PI * up / height)), Cream[4]);
            }
        }
        return (Cel)new Stamp(c.Washed(Cream[4].Wash(170)), Plumes / 2, PlumesHeight);
    }));

    /// <summary>A pin that points down at a place on a gauge.</summary>
    public static Stamp Pin(int length)
    {
        var c = new Canvas(7, length);
        c.Fill(c.Polygon((0, 0), (7, 0), (3.5, 5)), Shu[2]);
        c.Box(3, 4, 1, length - 4, Shu[2]);
        return new Stamp(c.ToPicture(), 3, 0);
    }
}
