namespace Noren.Content.Art;

/// <summary>Clock, flags, fans and flames of a rally.</summary>
public static class RallySigns
{
    /// <summary>The strokes of the clock's digits on 12 by 17 units, each doubled.</summary>
    private static readonly Dictionary<char, (double, double)[][]> digits = new()
    {
        ['0'] = [Arc(6, 8.1, 3, 4.7, 0, 360)],
        ['1'] = [[(3.6, 5), (6.6, 3.2), (6.6, 12.9)]],
        ['2'] = [[(3, 5.6), (4.2, 3.8), (6.2, 3.3), (8.2, 4.4), (8.6, 6.4), (7.2, 8.4), (3.2, 12.7), (9.2, 12.7)]],
        ['3'] = [Arc(5.8, 5.6, 2.5, 2.2, -70, 175), Arc(5.8, 10.3, 2.9, 2.6, 5, 250)],
        ['4'] = [[(7.6, 12.9), (7.6, 3.4), (2.8, 10), (9.6, 10)]],
        ['5'] = [[(8.6, 3.5), (3.8, 3.5), (3.6, 7.4), (6.6, 7), (8.8, 8.8), (8.6, 11.2), (6.4, 12.9), (3, 12.1)]],
        ['6'] = [Arc(6, 10.2, 2.8, 2.7, 0, 360), [(3.2, 10), (3.6, 7.4), (5, 5), (7.6, 3.4)]],
        ['7'] = [[(3, 3.5), (9, 3.5), (5.4, 12.9)]],
        ['8'] = [Arc(6, 5.5, 2.3, 2.1, 0, 360), Arc(6, 10.3, 2.8, 2.6, 0, 360)],
        ['9'] = [Arc(6, 6, 2.8, 2.7, 0, 360), [(8.8, 6.2), (8.4, 8.8), (7, 11.2), (4.4, 12.8)]],
        [':'] = [[(2.8, 5.8), (2.8, 5.9)], [(2.8, 10.8), (2.8, 10.9)]],
    };

    /// <summary>A part of an oval, clockwise from the top in degrees.</summary>
    private static (double, double)[] Arc(double x, double y, double rx, double ry, int from, int to) =>
        [.. Enumerable.Range(0, 25).Select(i => (from + (to - from) * i / 24.0) * Math.PI / 180).Select(turn => (x + rx * Math.Sin(turn), y - ry * Math.Cos(turn)))];

    /// <summary>A sheet of seaweed to write on.</summary>
    public static Picture Seaweed(int width, int height)
    {
        var c = new Canvas(width, height);
        for (int x = 0; x < width; x++)
        {
            int ragged = x * 7 % 11 < 3 ? 1 : 0;
            c.Box(x, ragged, 1, height - 2 * ragged, Leaf[0]);
        }
        var random = new Random(3);
        for (int i = 0; i < width * height / 72; i++)
        {
            c.Box(2 + random.Next(width - 8), 2 + random.Next(height - 4), 3 + random.Next(4), 1, Leaf[1]);
        }
        c.Fill(c.Painted.Border(), Sumi[0]);
        return c.ToPicture();
    }

    /// <summary>A digit of the clock, 24 by 34.</summary>
    public static Picture Digit(char digit, Ramp ramp)
    {
        var c = new ScaledCanvas(24, 34, 0, 0, 2);
        foreach (var stroke in digits[digit])
        {
            c.Fill(c.Stroke(1.25, stroke), ramp[3]);
        }
        var ink = c.Painted;
        c.Fill(ink.Thickened() | ink.Thickened().Moved(0, 1), Sumi[0]);
        c.Fill(ink, ramp[3]);
        c.Fill(ink & c.Where((_, y) => y < 7.6), ramp[4]);
        c.Fill(ink & c.Where((_, y) => y > 12), ramp[2]);
        return c.ToPicture();
    }

    /// <summary>A pennant on the ridge of a stall with the place on it, held by the foot of its pole.</summary>
    /// <param name="sign">One letter.</param>
    public static Stamp Pennant(string sign, Ramp ramp, bool looksLeft)
    {
        const int pole = 38, cloth = 16;
        var c = new Canvas(2 * cloth + 4, pole + 2);
        int way = looksLeft ? -1 : 1, middle = cloth + 2;
        c.Box(middle - 1, 1, 2, pole, Cedar[2]);
        double At(double dx) => middle + way * (1 + dx);
        c.Fill(c.Polygon((At(0), 2), (At(15), 2), (At(11.6), 7.5), (At(15), 13), (At(0), 13)), ramp[ramp == Amber ? 2 : 3]);
        c.Fill(c.Painted & c.Rectangle(way > 0 ? middle + 1 : 0, 2, 15, 1), ramp[4]);
        c.Line();
        var letter = Lettering.Tiny.Write(sign, Sumi[0]);
        c.Put(letter, way > 0 ? middle + 5 : middle - 6 - letter.Width, 4);
        return new Stamp(c.ToPicture(), middle, pole + 1);
    }

    /// <summary>A tall flag beside a stall, its letters one below the other, where a long vowel's line stands upright. It is held by its foot.</summary>
    public static Stamp TallFlag(string words, Ramp ramp)
    {
        int height = 13 * words.Length + 4;
        var c = new Canvas(20, height + 16);
        c.Box(2, 1, 2, height + 14, Cedar[2]);
        c.Box(3, 3, 15, 1, Cedar[2]);
        c.Box(4, 4, 14, height, ramp[2]);
        c.Box(4, 4, 14, 1, ramp[3]);
        c.Box(17, 4, 1, height, ramp[1]);
        c.Box(4, height + 2, 14, 1, ramp[4]);
        c.Line();
        for (int i = 0; i < words.Length; i++)
        {
            var letter = Lettering.Small.Write(words[i] == 'ー' ? "｜" : words[i..(i + 1)], Cream[4]);
            c.Put(letter, 11 - letter.Width / 2, 6 + 13 * i + (11 - letter.Height) / 2);
        }
        return new Stamp(c.ToPicture(), 3, height + 14);
    }

    /// <summary>A round fan that somebody in the crowd holds up.</summary>
    public static Stamp Fan(Ramp ramp)
    {
        var c = new Canvas(12, 17);
        c.Box(5, 10, 2, 6, Hinoki[3]);
        c.Fill(c.Disc(6, 6, 5.4), ramp[2]);
        c.Fill(c.Disc(6, 6, 5.4).Crescent(1, 1), ramp[3]);
        c.Fill(c.Disc(6, 6, 2.4), Cream[4]);
        c.Line();
        return new Stamp(c.ToPicture(), 6, 17);
    }

    /// <summary>A flame that flies, with light all round.</summary>
    public static Stamp Flame(int size, bool isMirrored)
    {
        var flame = Icons.Draw(SignIcons.Flame, size);
        flame = isMirrored ? flame.Mirrored() : flame;
        var mask = Mask.Of(0, 0, size + 4, size + 4, (x, y) => x >= 2 && y >= 2 && x < size + 2 && y < size + 2 && flame.Pixels[(y - 2) * size + x - 2] != 0);
        var c = new Canvas(size + 4, size + 4);
        c.Fill(mask | mask.Moved(1, 0) | mask.Moved(-1, 0) | mask.Moved(0, 1) | mask.Moved(0, -1), Amber[4]);
        return c.ToPicture().Put(flame, 2, 2).InTheMiddle();
    }

    /// <summary>A small curtain before something that nobody may see yet.</summary>
    public static Picture Curtain(int width, int height)
    {
        var c = new Canvas(width, height);
        c.Box(0, 0, width, height, Indigo[2]);
        c.Box(0, 0, width, 1, Indigo[1]);
        c.Box(0, height - 3, width, 1, Indigo[4]);
        for (int x = 9; x < width - 4; x += 10)
        {
            c.Box(x, height - 5, 1, 5, Indigo[0]);
        }
        c.Box(0, height - 1, width, 1, Indigo[0]);
        return c.ToPicture();
    }

    /// <summary>Hangs before the points of a team that nobody may know yet: a small noren with the mark.</summary>
    public static Picture PointCover()
    {
        const int width = 40, height = 17;
        var c = new Canvas(width, height);
        c.Box(0, 0, width, 3, Cedar[0]);
        c.Box(1, 1, width - 2, 1, Cedar[3]);
        foreach (int end in (ReadOnlySpan<int>)[0, width - 3])
        {
            c.Box(end, 0, 3, 3, Amber[2]);
        }
        c.Box(2, 3, width - 4, height - 3, Indigo[2]);
        c.Box(2, height - 3, width - 4, 1, Indigo[4]);
        c.Box(2, height - 1, width - 4, 1, Indigo[1]);
        foreach (int slit in (ReadOnlySpan<int>)[width / 3 - 1, width - width / 3])
        {
            c.Box(slit, 4, 1, height - 4, Indigo[1]);
            c.Box(slit, height - 4, 1, 4, Ink.None);
        }
        c.Grid(Props.Small["mark"], width / 2 - 5, 4);
        return c.ToPicture();
    }
}
