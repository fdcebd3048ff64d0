namespace Noren.Content.Art;

/// <summary>Honours and things.</summary>
public static class ThingIcons
{
    /// <summary>A coin with a square hole.</summary>
    public static void Coin(Canvas c)
    {
        c.Body(c.Disc(8, 8, 7.2), Amber[3]);
        c.Fill(c.Disc(8, 8, 7.2) - c.Disc(8, 8, 5), Amber[3]);
        c.Box(6, 6, 4, 4, Amber[1]);
        c.Box(7, 7, 2, 2, Amber[0]);
    }

    /// <summary>A medal on two ribbons.</summary>
    public static void Medal(Canvas c)
    {
        c.Fill(c.Polygon((2, 1), (7, 1), (9, 8), (6, 9)), Indigo[2]);
        c.Fill(c.Polygon((9, 1), (14, 1), (10, 9), (7, 8)), Shu[2]);
        c.Body(c.Disc(8, 10.5, 4.8), Amber[3]);
        c.Fill(c.Disc(8, 10.5, 1.8), Shu[2]);
    }

    /// <summary>A cup on a wooden foot.</summary>
    public static void Trophy(Canvas c)
    {
        c.Fill(c.Stroke(1.1, (2.5, 4), (2.5, 7), (5, 8.5)), Amber[2]);
        c.Fill(c.Stroke(1.1, (13.5, 4), (13.5, 7), (11, 8.5)), Amber[2]);
        c.Body(c.Polygon((4, 2), (12, 2), (11, 8), (9.5, 10), (6.5, 10), (5, 8)), Amber[3]);
        c.Box(7, 10, 2, 2, Amber[1]);
        c.Box(4, 12, 8, 3, Cedar[2]);
        c.Box(4, 12, 8, 1, Cedar[3]);
    }

    /// <summary>A star with five points.</summary>
    public static void Star(Canvas c)
    {
        c.Body(c.Polygon(StarPoints(8, 8.6, 7.4)), Amber[3]);
    }

    public static (double X, double Y)[] StarPoints(double x, double y, double radius) => [.. Enumerable.Range(0, 10).Select(corner =>
    {
        double r = radius * (corner % 2 == 1 ? .46 : 1), turn = corner * Math.PI / 5;
        return (x + r * Math.Sin(turn), y - r * Math.Cos(turn));
    })];

    /// <summary>A heart.</summary>
    public static void Heart(Canvas c)
    {
        c.Body(c.Disc(5, 5.6, 3.9) | c.Disc(11, 5.6, 3.9) | c.Polygon((1.6, 7.2), (14.4, 7.2), (8, 14.6)), Shu[2]);
        c.Box(4, 4, 2, 1, Shu[4]);
    }

    /// <summary>A die.</summary>
    public static void Dice(Canvas c)
    {
        c.Fill(c.Polygon((8, 1), (15, 4.6), (8, 8.2), (1, 4.6)), Cream[4]);
        c.Fill(c.Polygon((1, 4.6), (8, 8.2), (8, 15.2), (1, 11.6)), Cream[3]);
        c.Fill(c.Polygon((15, 4.6), (8, 8.2), (8, 15.2), (15, 11.6)), Cream[2]);
        c.Fill(c.Ellipse(8, 4.7, 1.7, 1), Shu[2]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(3, 8), (5, 11), (10, 11), (12, 8), (11, 9)])
        {
            c.Box(x, y, 1, 2, Sumi[1]);
        }
    }

    /// <summary>An open book.</summary>
    public static void Book(Canvas c)
    {
        c.Fill(c.Polygon((2, 3), (8, 1.5), (14, 3), (14, 13), (8, 14.5), (2, 13)), Cream[4]);
        c.Box(2, 3, 1, 10, Indigo[2]);
        c.Box(13, 3, 1, 10, Indigo[2]);
        c.Box(7, 2, 2, 12, Cream[2]);
        foreach (int y in (ReadOnlySpan<int>)[5, 7, 9])
        {
            c.Box(4, y, 3, 1, Cream[1]);
            c.Box(10, y, 3, 1, Cream[1]);
        }
    }

    /// <summary>A written scroll.</summary>
    public static void Scroll(Canvas c)
    {
        c.Box(3, 3, 10, 10, Cream[4]);
        foreach (int y in (ReadOnlySpan<int>)[1, 12])
        {
            c.Box(2, y, 12, 3, Cedar[2]);
            c.Box(2, y, 12, 1, Cedar[3]);
        }
        foreach (var (y, width) in (ReadOnlySpan<(int, int)>)[(6, 6), (8, 4), (10, 5)])
        {
            c.Box(5, y, width, 1, Cream[1]);
        }
    }

    /// <summary>A gift with a bow.</summary>
    public static void Gift(Canvas c)
    {
        c.Box(2, 6, 12, 9, Shu[2]);
        c.Box(11, 6, 3, 9, Shu[1]);
        c.Box(1, 4, 14, 3, Shu[3]);
        c.Box(7, 4, 2, 11, Amber[3]);
        c.Fill(c.Ellipse(5.4, 2.8, 2.4, 1.6), Amber[2]);
        c.Fill(c.Ellipse(10.6, 2.8, 2.4, 1.6), Amber[2]);
    }
}
