namespace Noren.Content.Art;

/// <summary>The great pot on its fire. Places count from the middle of its rim.</summary>
public static class SoupPot
{
    public const int SplashSteps = 8, FlameSteps = 3;

    private const int X = 176, Y = 66;

    private const double Rx = 142, Ry = 60;

    /// <summary>The pot without soup.</summary>
    public static Stamp Draw() => new(Curves.Piece(352, 212, c =>
    {
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            var ear = c.Ellipse(X + side * 146, Y + 30, 15, 12) - c.Ellipse(X + side * 146, Y + 30, 8, 6);
            c.Fill(ear, Sumi[2]);
            c.Fill(ear.Lit(), Sumi[3]);
            c.Fill(ear.Border(), Sumi[0]);
        }
        PaintWall(c);
        var rim = c.Ellipse(X, Y, Rx, Ry);
        c.Fill(rim, Steel[3]);
        c.Fill(rim.Crescent(2, 2) | rim.Crescent(0, -2), Steel[4]);
        var inside = Inside(c);
        c.Fill(inside, Steel[2]);
        c.Fill(inside.Crescent(9, 9), Steel[1]);
        c.Fill(inside.Crescent(4, 4) | inside.Border(), Steel[0]);
        c.Fill(rim.Border() & c.Where((_, y) => y > Y), Steel[0]);
    }), X, Y);

    private static Mask Inside(Canvas c) => c.Ellipse(X, Y + .5, Rx - 7, Ry - 5);

    private static void PaintWall(Canvas c)
    {
        var wall = c.Where((x, y) => Math.Abs(x - X) < Rx - 2 && y > Y && y < Y + 80) | c.Ellipse(X, Y + 80, Rx - 2, Ry - 3);
        c.Fill(wall, Steel[2]);
        foreach (var (from, to, step) in (ReadOnlySpan<(int, int, int)>)[(-142, -122, 1), (-108, -62, 3), (-96, -84, 4), (60, 112, 1), (126, 142, 1)])
        {
            c.Fill(wall & c.Where((x, _) => x > X + from && x < X + to), Steel[step]);
        }
        // The fire is mirrored in the lower wall.
        c.Fill(wall - wall.Moved(0, -9), Amber[1]);
        c.Fill(wall - wall.Moved(0, -4), Amber[2]);
        foreach (var (x, y) in (wall & c.Ellipse(X, Y + 34, Rx, Ry) - c.Ellipse(X, Y + 32, Rx, Ry) & c.Where((_, y) => y > Y + 34)).Pixels)
        {
            c[x, y] = c[x, y].Darker();
        }
    }

    /// <summary>The soup in it, with slow rings, bubbles and eyes of fat.</summary>
    public static Stamp Soup(Ramp soup)
    {
        var c = new Canvas(352, 130);
        var all = Inside(c) & c.Ellipse(X, Y + 10, Rx - 13, Ry - 11);
        c.Fill(all, soup[1]);
        var open = all & all.Moved(2, 5);
        c.Fill(open, soup[2]);
        foreach (var (dx, dy, r) in (ReadOnlySpan<(double, double, double)>)[(-50, -2, 46), (62, 18, 40)])
        {
            for (double size = 1; size > .3; size -= .3)
            {
                c.Fill((c.Ellipse(X + dx, Y + dy, r * size, r * size * .42) - c.Ellipse(X + dx + 1, Y + dy + 1.4, r * size, r * size * .42)) & open, soup[3]);
            }
        }
        c.Fill(open.Crescent(-7, -5), soup[3]);
        c.Fill(open.Crescent(-3, -2), soup[4]);
        var random = new Random(12);
        for (int i = 0; i < 54; i++)
        {
            double turn = random.NextDouble() * Math.Tau, far = .5 + .47 * random.NextDouble(), r = 1.6 + 3 * random.NextDouble();
            double x = X + Math.Cos(turn) * 124 * far, y = Y + 12 + Math.Sin(turn) * 44 * far;
            var eye = c.Ellipse(x, y, 1.4 * r, .85 * r) & open;
            c.Fill(eye, soup[3]);
            c.Fill(eye.Crescent(-1, -1), soup[1]);
            c.Fill(eye & c.Ellipse(x - .4 * r, y - .25 * r, .7 * r, .35 * r), soup[4]);
        }
        return new Stamp(c.ToPicture(), X, Y);
    }

    /// <summary>The iron ring below the pot with flames on its front half.</summary>
    public static IEnumerable<Cel> Fire() => Enumerable.Range(0, FlameSteps).Select(step =>
    {
        const int x0 = 170, y0 = 70;
        var c = new Canvas(340, 124);
        c.Fill(c.Ellipse(x0, y0 + 2, 168, 50), Sumi[1]);
        c.Fill(c.Ellipse(x0, y0, 162, 46), Sumi[0]);
        for (int layer = 0; layer < 2; layer++)
        {
            for (int i = 0; i < 46; i++)
            {
                double turn = Math.PI * i / 45, x = x0 + 152 * Math.Cos(turn), y = y0 + 42 * Math.Sin(turn), dance = Math.Sin(i * 2.3 + step * 2.1);
                double w = layer == 0 ? 5.5 : 3.4, h = layer == 0 ? 13 + 5 * dance : 9 + 4 * dance;
                c.Fill(c.Polygon((x - w, y), (x - w * .5, y - h * .6), (x + 1, y - h), (x + w * .7, y - h * .5), (x + w, y)) | c.Ellipse(x, y, w, w * .5), layer == 0 ? Shu[2] : Amber[2]);
                if (layer == 1)
                {
                    c.Fill(c.Ellipse(x, y - 1, 2, 2.6), Amber[4]);
                }
            }
        }
        return (Cel)new Stamp(c.ToPicture(), x0, y0 - 104);
    });

    /// <summary>A knob of the stove, off and on.</summary>
    public static IEnumerable<Cel> Knobs() => ((bool[])[false, true]).Select(isOn =>
    {
        var c = new Canvas(17, 17);
        c.Fill(c.Disc(8.5, 8.5, 8), Steel[0]);
        c.Fill(c.Disc(8.5, 8, 6.6), isOn ? Shu[2] : Sumi[2]);
        c.Fill(c.Disc(8.5, 8, 6.6).Crescent(1, 1), isOn ? Shu[3] : Sumi[3]);
        c.Fill(c.Stroke(1, (8.5, 8), (isOn ? 12.5 : 8.5, 3.5)), Cream[4]);
        return (Cel)new Stamp(c.ToPicture(), 8, 8);
    });

    /// <summary>The crown of a splash that opens and falls back: its back half, then its front half.</summary>
    public static Animation Splash() => new(Enumerable.Range(0, SplashSteps).Select(step => new Cel[] { Crown(step, false), Crown(step, true) }));

    private static Stamp Crown(int step, bool front)
    {
        const int x = 75, y = 62;
        double high = Math.Sin(Math.PI * (step + 1.5) / (SplashSteps + 2)), wide = .7 + .06 * step;
        var c = new Canvas(150, 84);
        for (int layer = 0; layer < 2; layer++)
        {
            for (int i = 0; i <= 8; i++)
            {
                double turn = (front ? 0 : Math.PI) + Math.PI * i / 8, px = x + 40 * wide * Math.Cos(turn), py = y + 13 * wide * Math.Sin(turn);
                double h = ((front ? 11 : 25) + 7 * Math.Sin(i * 2.7 + 1)) * high, lean = (front ? 9 : 14) * Math.Cos(turn);
                for (double part = 0; part <= 1; part += .06)
                {
                    double r = 6.5 * (1 - part) * (1 - part) + 1.9, fx = px + lean * part * part, fy = py - h * part;
                    c.Fill(layer == 0 ? c.Ellipse(fx, fy, r, Math.Min(r, 3.4)) : c.Ellipse(fx - r * .28, fy - .6, r * .42, Math.Min(r * .5, 1.6)), Amber[layer == 0 ? 2 : 4]);
                }
            }
        }
        c.Line(1);
        return new Stamp(c.ToPicture(), x, y);
    }

    /// <summary>The ring of light round what floats.</summary>
    public static Stamp Ripple(Ramp soup)
    {
        var c = new Canvas(58, 20);
        c.Fill(c.Ellipse(29, 10, 28, 8), soup[4]);
        c.Fill(c.Ellipse(29, 9, 25.6, 6.6), soup[1]);
        return new Stamp(c.ToPicture(), 29, 10);
    }
}
