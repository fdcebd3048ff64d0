namespace Noren.Content.Art;

/// <summary>The bowl of the cooking scenes, 300 x 206, in layers: the game lays soup and noodles into it.</summary>
public static class GreatBowl
{
    public const int Width = 300, Height = 206, FillingHeight = 146;

    private const double X0 = 150, Y0 = 75, Rx = 149.5, Ry = 74.5;

    private static readonly (double X, double Y, double R)[] eyesOfFat =
    [
        (37, 84, 5), (45, 96, 3.4), (36, 72, 3), (54, 108, 4.4), (64, 117, 2.6), (256, 96, 5), (264, 82, 3.2), (246, 108, 3.4), (232, 118, 4.6), (216, 125, 2.6),
        (92, 126, 4), (108, 131, 2.6), (150, 135, 3.4), (176, 134, 2.2), (262, 70, 2.4), (128, 134, 2),
    ];

    /// <summary>The empty bowl.</summary>
    public static Picture Empty(Ramp ramp)
    {
        var c = new Canvas(Width, Height);
        var rim = c.Ellipse(X0, Y0, Rx, Ry);
        PaintWall(c, rim, ramp);
        c.Fill(rim, ramp[3]);
        var inside = Inside(c);
        c.Fill(inside, Cream[4]);
        c.Fill(inside.Crescent(10, 9), Cream[2]);
        c.Fill(inside.Crescent(5, 4), Cream[1]);
        var front = rim.Crescent(0, -2);
        c.Fill(front, ramp[4]);
        c.Fill(front & c.Where((x, _) => x >= X0 + 84), ramp[3]);
        c.Fill(rim.Crescent(1, 2) & c.Where((x, _) => x < X0 - 40), ramp[4]);
        c.Fill(c.Painted.Border(), ramp[0]);
        c.Fill(inside.Border(), ramp[1]);
        return c.ToPicture();
    }

    /// <summary>The soup, lit from the upper left, with eyes of fat.</summary>
    public static Picture Soup(Ramp soup)
    {
        var c = new Canvas(Width, FillingHeight);
        c.Fill(Level(c), soup[1]);
        var open = Open(c);
        c.Fill(open, soup[2]);
        c.Fill(open.Crescent(-6, -5), soup[3]);
        c.Fill(open.Crescent(-2, -2), soup[4]);
        foreach (var (x, y, r) in eyesOfFat)
        {
            var eye = open & c.Ellipse(x, y, 1.5 * r, .85 * r);
            c.Fill(eye, soup[3]);
            c.Fill(eye & eye.Crescent(-1, -1), soup[1]);
            c.Fill(eye & c.Ellipse(x - .35 * r, y - .2 * r, .8 * r, .4 * r), soup[4]);
        }
        return c.ToPicture();
    }

    /// <summary>Noodles in three locks, the ends below the soup.</summary>
    /// <param name="isDry">There is no soup to hide them.</param>
    public static Picture Noodles(Strands strands, bool isDry)
    {
        var c = new Canvas(Width, FillingHeight);
        var open = Open(c);
        var where = open & open.Moved(5, 3) & open.Moved(-6, -4);
        var dry = isDry ? where : Curves.Blob(c, X0 + 1, Y0 + 14, 108, 43, .03, 1.2);
        strands.Lay(c, where, dry, 45, (10, 96), (70, 70), (130, 56), (196, 58), (250, 76), (295, 102));
        strands.Lay(c, where, dry, 30, (300, 80), (250, 88), (214, 104), (176, 120), (120, 128), (40, 124));
        strands.Lay(c, where, dry, 40, (0, 106), (50, 104), (100, 88), (150, 84), (200, 94), (244, 110), (300, 108));
        var picture = c.ToPicture();
        foreach (var (x, y) in (where - dry).Pixels)
        {
            // What is below the soup takes its colour.
            ref uint pixel = ref picture.Pixels[y * Width + x];
            pixel = pixel >> 24 == 0 ? 0 : (pixel == Amber[2].Colour ? Cedar[2] : Cream[4]).Wash(58);
        }
        return picture;
    }

    private static Mask Inside(Canvas c) => c.Ellipse(X0, Y0 + 1, Rx - 8, Ry - 6);

    private static Mask Level(Canvas c) => Inside(c) & c.Ellipse(X0, Y0 + 11, Rx - 18, Ry - 15);

    private static Mask Open(Canvas c) => Level(c) is var level ? level & level.Moved(3, 5) : level;

    private static void PaintWall(Canvas c, Mask rim, Ramp ramp)
    {
        var foot = c.Ellipse(X0, 176, 60, 24) & c.Where((_, y) => y > 150);
        c.Fill(foot, ramp[2]);
        c.Fill(foot.Crescent(-18, 0), ramp[1]);
        c.Fill(foot & c.Where((_, y) => y > 192), ramp[1]);
        var wall = c.Where((x, y) => y >= Y0 && y < 184 && Math.Abs(x - X0) < Rx * Math.Sqrt(1 - Math.Pow(Math.Clamp((y - Y0) / 112.0, 0, 1), 2.1)));
        var shade = wall.Crescent(-44, -3);
        c.Fill(wall, ramp[2]);
        c.Fill(shade, ramp[1]);
        var gleam = wall & c.Where((x, _) => x > 40 && x < 62) & rim.Moved(0, 74) - rim.Moved(0, 36);
        c.Fill(gleam, ramp[3]);
        foreach (var (below, width) in (ReadOnlySpan<(int, int)>)[(16, 6), (26, 2)])
        {
            var band = wall & rim.Moved(0, below + width) - rim.Moved(0, below);
            c.Fill(band, Cream[3]);
            c.Fill(band & gleam, Cream[4]);
            c.Fill(band & shade, Cream[1]);
        }
    }
}
