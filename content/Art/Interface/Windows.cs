namespace Noren.Content.Art;

/// <summary>Windows: cloth names, paper is read.</summary>
public static class Windows
{
    /// <summary>The body of a window: a wooden frame with studs round a sheet of paper.</summary>
    public static Picture Frame(int width, int height)
    {
        var c = new Canvas(width, height);
        c.Plate(0, 0, width, height, 2, Cedar[0]);
        c.Plate(1, 1, width - 2, height - 2, 1, Cedar[2]);
        c.Box(2, 1, width - 4, 1, Cedar[3]);
        c.Box(1, 2, 1, height - 4, Cedar[3]);
        c.Box(2, height - 2, width - 4, 1, Cedar[1]);
        c.Box(width - 2, 2, 1, height - 4, Cedar[1]);
        c.Box(4, 4, width - 8, height - 8, Cedar[0]);
        c.Box(5, 5, width - 10, height - 10, Cream[3]);
        c.Box(6, 7, width - 11, height - 12, Cream[4]);
        foreach (int y in (ReadOnlySpan<int>)[3, height - 4])
        {
            c[3, y] = c[width - 4, y] = Amber[3];
        }
        return c.ToPicture();
    }

    /// <summary>A noren without a rod.</summary>
    public static Picture Cloth(int width, int height, int flap)
    {
        var c = new Canvas(width, height);
        HangCloth(c, 0, 0, flap);
        return c.ToPicture();
    }

    /// <summary>Cloth with wave scales, painted from the top row down.</summary>
    public static Picture WaveScales(int width, int height) => WaveScales(width, height, Indigo[1], Indigo[2]);

    public static Picture WaveScales(int width, int height, Ink ground, Ink wave)
    {
        var c = new Canvas(width, height);
        c.Box(0, 0, width, height, ground);
        for (int row = 0; row < height / 5 + 4; row++)
        {
            for (int x = row % 2 * 10 - 20; x < width + 40; x += 20)
            {
                foreach (var (r, ink) in (ReadOnlySpan<(int, Ink)>)[(10, wave), (9, ground), (6, wave), (5, ground), (2, wave)])
                {
                    c.Fill(c.Disc(x, 5 * row + 5, r), ink);
                }
            }
        }
        return c.ToPicture();
    }

    /// <summary>A speech balloon; its tail is 7 wide and 4 high.</summary>
    /// <param name="tail">The tail's middle.</param>
    public static Picture Balloon(int width, int height, int? tail, Ramp ramp)
    {
        var c = new Canvas(width, height + 4);
        c.Plate(0, 0, width, height, 2, ramp[1]);
        c.Plate(1, 1, width - 2, height - 2, 1, Cream[4]);
        c.Box(2, height - 2, width - 4, 1, Cream[3]);
        int middle = tail ?? width / 2;
        for (int row = 0; row < 4; row++)
        {
            c.Box(middle - 3 + row, height - 1 + row, 7 - 2 * row, 1, ramp[1]);
            c.Box(middle - 2 + row, height - 1 + row, 5 - 2 * row, 1, Cream[4]);
        }
        return c.ToPicture();
    }

    /// <summary>Hangs a noren on a canvas from row top on: a hem line, slits in the lower edge only.</summary>
    private static void HangCloth(Canvas c, int left, int top, int flap)
    {
        int width = c.Width - 2 * left, height = c.Height;
        c.Box(left, top, width, height - top, Indigo[2]);
        c.Box(left, top, width, 1, Indigo[1]);
        c.Box(left, height - 3, width, 1, Indigo[4]);
        c.Box(left, height - 1, width, 1, Indigo[1]);
        int flaps = (int)Math.Round(width / (double)flap), slit = Math.Max(4, Math.Min(height / 4, 7));
        for (int number = 1; number < flaps; number++)
        {
            int x = left + (int)Math.Round(number * width / (double)flaps);
            c.Box(x, height - slit, 1, slit, Indigo[1]);
            c.Box(x, height - 2, 1, 1, Ink.None);
            c.Box(x - 1, height - 1, 3, 1, Ink.None);
        }
    }
}
