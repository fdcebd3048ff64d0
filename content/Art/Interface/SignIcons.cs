namespace Noren.Content.Art;

/// <summary>Signs that tell what a key does or how something is going.</summary>
public static class SignIcons
{
    public static void Tick(Canvas c) => c.Body(c.Stroke(1.9, (3, 8.5), (6.5, 12), (13, 4)), Leaf[2]);

    public static void Cross(Canvas c) => c.Body(c.Stroke(1.9, (4, 4), (12, 12)) | c.Stroke(1.9, (12, 4), (4, 12)), Shu[2]);

    /// <summary>A thick arrow to the right.</summary>
    public static void Arrow(Canvas c) => c.Body(c.Polygon((2, 6), (8, 6), (8, 2), (15, 8), (8, 14), (8, 10), (2, 10)), Amber[2]);

    public static void Up(Canvas c) => c.Body(c.Polygon((8, 1), (14.5, 8), (10.5, 8), (10.5, 15), (5.5, 15), (5.5, 8), (1.5, 8)), Shu[2]);

    public static void Down(Canvas c) => c.Body(c.Polygon((8, 15), (14.5, 8), (10.5, 8), (10.5, 1), (5.5, 1), (5.5, 8), (1.5, 8)), Indigo[2]);

    public static void Plus(Canvas c) => c.Body(c.Rectangle(6, 2, 4, 12) | c.Rectangle(2, 6, 12, 4), Amber[2]);

    /// <summary>An arrow that turns back to the left.</summary>
    public static void Back(Canvas c)
    {
        c.Body(c.Stroke(1.5, (6, 5), (11, 5), (13, 7.5), (12, 11.5), (5, 12)) | c.Polygon((1.5, 5), (7, .5), (7, 9.5)), Indigo[2]);
    }

    /// <summary>A quarter turn to the right.</summary>
    public static void Turn(Canvas c)
    {
        var ring = c.Disc(7.5, 8.5, 6.4) - c.Disc(7.5, 8.5, 3.4) - c.Rectangle(7.5, 0, 9, 8.5);
        c.Body(ring | c.Polygon((7.5, 0), (13.5, 3.8), (7.5, 7.6)), Indigo[2]);
    }

    /// <summary>Two halves that change places over an upright line.</summary>
    public static void FlipSideways(Canvas c)
    {
        c.Body(c.Polygon((6.5, 3), (6.5, 13), (.5, 13)), Indigo[2]);
        c.Body(c.Polygon((9.5, 3), (9.5, 13), (15.5, 13)), Shu[2]);
        c.Box(8, 2, 1, 12, Sumi[2]);
    }

    public static void FlipOver(Canvas c)
    {
        c.Body(c.Polygon((3, 6.5), (13, 6.5), (13, .5)), Indigo[2]);
        c.Body(c.Polygon((3, 9.5), (13, 9.5), (13, 15.5)), Shu[2]);
        c.Box(2, 8, 12, 1, Sumi[2]);
    }

    /// <summary>Two arrowheads: time runs fast.</summary>
    public static void Fast(Canvas c) => c.Body(c.Polygon((1.5, 3), (8, 8), (1.5, 13)) | c.Polygon((8, 3), (14.5, 8), (8, 13)), Shu[2]);

    public static void Normal(Canvas c) => c.Body(c.Polygon((4.5, 2), (13, 8), (4.5, 14)), Indigo[2]);

    /// <summary>A yellow triangle with an exclamation mark.</summary>
    public static void Warning(Canvas c)
    {
        c.Body(c.Polygon((8, .5), (15.8, 14.5), (.2, 14.5)), Amber[3]);
        c.Box(7, 5, 2, 5, Shu[1]);
        c.Box(7, 11, 2, 2, Shu[1]);
    }

    public static void Question(Canvas c)
    {
        c.Body(c.Stroke(1.6, (4.5, 5.5), (5.5, 3), (8, 2.4), (11, 3.2), (11.3, 6), (8.2, 8.6), (8.2, 10.4)) | c.Disc(8.2, 13.8, 1.7), Indigo[3]);
    }

    public static void Exclamation(Canvas c) => c.Body(c.Polygon((5.5, 1.5), (10.5, 1.5), (9.4, 10), (6.6, 10)) | c.Disc(8, 13, 2), Shu[2]);

    public static void Sparkle(Canvas c)
    {
        c.Body(c.Polygon((8, 0), (9.8, 6.2), (16, 8), (9.8, 9.8), (8, 16), (6.2, 9.8), (0, 8), (6.2, 6.2)), Amber[3]);
        c.Fill(c.Disc(7.7, 7.7, 1.6), Cream[4]);
    }

    /// <summary>Three waves of steam.</summary>
    public static void Aroma(Canvas c)
    {
        foreach (double x in (ReadOnlySpan<double>)[3.5, 8, 12.5])
        {
            c.Fill(c.Stroke(1.1, (x, 14), (x - 1.5, 11), (x + 1.2, 7.5), (x - 1.2, 4.5), (x + .6, 1.8)), Teal[3]);
        }
    }

    public static void Drop(Canvas c)
    {
        c.Body(c.Disc(8, 10, 5) | c.Polygon((8, .8), (12.4, 7.8), (3.6, 7.8)), Indigo[3]);
    }

    public static void Flame(Canvas c)
    {
        c.Fill(c.Polygon((8, .5), (11, 4), (11.5, 6.5), (13, 5), (14, 9.5), (12, 14), (8, 15.5), (4, 14), (2, 9.5), (4, 6), (5.2, 7), (6, 3.5)), Shu[2]);
        c.Fill(c.Polygon((8, 5.5), (10.8, 10), (9.8, 14), (6.2, 14), (5.2, 10.5)), Amber[2]);
        c.Fill(c.Polygon((8, 9.5), (9.4, 12), (8, 14.5), (6.6, 12)), Amber[4]);
    }

    public static void Bolt(Canvas c) => c.Body(c.Polygon((9.5, .5), (3, 9), (7, 9), (5.5, 15.5), (13, 6.5), (8.8, 6.5)), Amber[3]);

    public static void Note(Canvas c) => c.Body(c.Disc(4.8, 12.4, 2.8) | c.Disc(11.8, 11, 2.8) | c.Rectangle(6, 3, 2, 10) | c.Rectangle(13, 2, 2, 10) | c.Polygon((6, 2.6), (15, 1), (15, 4), (6, 5.6)), Indigo[2]);

    public static void Heart(Canvas c) => ThingIcons.Heart(c);

    public static void Magnifier(Canvas c)
    {
        c.Fill(c.Stroke(1.6, (10, 10), (14, 14)), Cedar[2]);
        c.Body(c.Disc(6.5, 6.5, 5.8), Steel[2]);
        c.Fill(c.Disc(6.5, 6.5, 4), Indigo[4]);
        c.Fill(c.Disc(5.4, 5.4, 1.5), Cream[4]);
    }
}
