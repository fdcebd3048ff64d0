namespace Noren.Content.Art;

/// <summary>
/// Ladles and pans that tip over their lip at the left, with what is in them and runs out. All cells are alike, so that
/// a soup can be laid into each vessel.
/// </summary>
public static class Pouring
{
    public const int Width = 64, Height = 92;

    /// <summary>Where the lip is in a cell.</summary>
    public const int LipX = 10, LipY = 56;

    private const double Radius = 15;

    /// <summary>How far a vessel is tipped in its four cells.</summary>
    private static readonly double[] tilts = [0, .25, .55, .85];

    /// <summary>A vessel in its four tilts, side by side.</summary>
    public static Picture Vessel(Ramp handle, bool isPan) => Row(tilts.Length, (c, cell) =>
    {
        double tilt = tilts[cell];
        Mask Part(Func<double, double, bool> rule) => Tipped(c, tilt, rule);
        c.Body(Part((x, y) => isPan ? x is > 28 and < 52 && Math.Abs(y - 3) < 2.4 : Math.Abs((x - 28) * .7 + y) < 2.6 && x is > 26 and < 46), handle[2]);
        c.Body(Part((x, y) => y > 0 && (isPan ? x is > 0 and < 2 * Radius && y < 15 : Square(x - Radius) + Square(y) < Radius * Radius)), Steel[2]);
        c.Fill(Part((x, y) => Opening(x, y, 0)), Steel[4]);
        c.Fill(Part((x, y) => Opening(x, y, 1.4)), Steel[1]);
        c.Line();
    });

    /// <summary>A soup: lying in each of the tilts, then running out, strong and thin.</summary>
    public static Picture Soup(Ramp ramp) => Row(tilts.Length + 1, (c, cell) =>
    {
        double tilt = tilts[Math.Min(cell, tilts.Length - 1)], level = LipY - 1 - (cell < 2 ? 6 : cell < 4 ? 9 : 3);
        var surface = Tipped(c, tilt, (x, y) => Opening(x, y, 1.4)) & c.Where((_, y) => y > level);
        c.Fill(surface, ramp[2]);
        c.Fill(surface.Lit(), ramp[4]);
        for (int y = LipY; cell > 2 && y < Height; y++)
        {
            int width = cell == 3 ? 5 : 3, sway = y / 4 % 2;
            c.Box(LipX - 4 + sway, y, width, 1, ramp[2]);
            c.Box(LipX - 3 + sway, y, width - 2, 1, ramp[3]);
            c.Box(LipX - 3 + sway, y, 1, 1, ramp[4]);
        }
    });

    /// <summary>A surface that spreads from its middle in some steps, side by side.</summary>
    public static Picture Spreading(Picture surface, int steps)
    {
        var sheet = new Picture(surface.Width * steps, surface.Height);
        for (int step = 0; step < steps; step++)
        {
            double part = (step + 1.0) / steps * 1.05;
            for (int y = 0; y < surface.Height; y++)
            {
                for (int x = 0; x < surface.Width; x++)
                {
                    double dx = (x + .5) * 2 / surface.Width - 1, dy = (y + .5) * 2 / surface.Height - 1;
                    double wave = step == steps - 1 ? 1 : 1 + .12 * Math.Sin(5 * Math.Atan2(dy, dx) + step);
                    if (step == steps - 1 || dx * dx + dy * dy < Square(part * wave))
                    {
                        sheet.Pixels[y * sheet.Width + step * surface.Width + x] = surface.Pixels[y * surface.Width + x];
                    }
                }
            }
        }
        return sheet;
    }

    /// <summary>Whether a point, counted from the lip, lies in the opening inside its rim.</summary>
    private static bool Opening(double x, double y, double rim) => Square((x - Radius) / (Radius - rim)) + Square(y / (4 - rim * .6)) < 1;

    /// <summary>What follows a rule in the vessel's own directions, counted from its lip.</summary>
    private static Mask Tipped(Canvas c, double tilt, Func<double, double, bool> rule)
    {
        double cos = Math.Cos(tilt), sin = Math.Sin(tilt);
        return c.Where((x, y) => rule((x - LipX) * cos - (y - LipY) * sin, (x - LipX) * sin + (y - LipY) * cos));
    }

    private static double Square(double value) => value * value;

    private static Picture Row(int cells, Action<Canvas, int> draw)
    {
        var sheet = new Picture(Width * cells, Height);
        for (int cell = 0; cell < cells; cell++)
        {
            var c = new Canvas(Width, Height);
            draw(c, cell);
            sheet.Put(c.ToPicture(), Width * cell, 0);
        }
        return sheet;
    }
}
