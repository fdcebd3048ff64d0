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

    /// <summary>A red controller.</summary>
    public static void Gamepad(Canvas c)
    {
        c.Body(c.Ellipse(4.5, 8, 4, 4.5) | c.Ellipse(11.5, 8, 4, 4.5) | c.Rectangle(4, 4, 8, 6) | c.Polygon((1, 8), (1, 13), (4, 13), (6, 10)) | c.Polygon((15, 8), (15, 13), (12, 13), (10, 10)), Shu[2]);
        c.Box(3, 7, 3, 1, Cream[4]);
        c.Box(4, 6, 1, 3, Cream[4]);
        c.Box(11, 6, 1, 1, Amber[3]);
        c.Box(12, 8, 1, 1, Cream[4]);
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

    /// <summary>A sealed letter.</summary>
    public static void Letter(Canvas c)
    {
        c.Box(1, 4, 14, 10, Cream[4]);
        c.Fill(c.Stroke(.8, (1, 4.5), (8, 10), (15, 4.5)), Cream[1]);
        c.Fill(c.Disc(8, 9.4, 2), Shu[2]);
    }

    public static void Lock(Canvas c)
    {
        c.Fill(c.Disc(8, 6, 4.6) - c.Disc(8, 6, 2.6) | c.Rectangle(3.4, 6, 2, 4) | c.Rectangle(10.6, 6, 2, 4), Steel[2]);
        c.Body(c.Rectangle(2, 8, 12, 7), Amber[2]);
        c.Box(7, 10, 2, 3, Amber[0]);
    }

    public static void Key(Canvas c) =>
        c.Body(c.Disc(4.6, 5, 3.9) - c.Disc(4.6, 5, 1.5) | c.Stroke(1.1, (7, 7.4), (13, 13.4)) | c.Stroke(1, (11, 11.4), (13.2, 9.2)) | c.Stroke(1, (13, 13.4), (15, 11.4)), Amber[3]);

    public static void Clock(Canvas c)
    {
        c.Fill(c.Disc(8, 8, 7), Cedar[1]);
        c.Fill(c.Disc(8, 8, 5.6), Cream[4]);
        c.Fill(c.Stroke(.8, (8, 4.4), (8, 8.4), (10.8, 8.4)), Sumi[1]);
    }

    /// <summary>A bowl of ramen with steam.</summary>
    public static void Bowl(Canvas c)
    {
        c.Fill(c.Ellipse(8, 7, 7, 7.6) & c.Where((_, y) => y is > 7 and < 14), Shu[2]);
        c.Fill(c.Ellipse(9.6, 7, 5.4, 7.6) & c.Where((x, y) => y is > 7 and < 14 && x > 10), Shu[1]);
        c.Box(5, 13, 6, 2, Shu[1]);
        c.Fill(c.Ellipse(8, 7, 7.4, 2.6), Shu[3]);
        c.Fill(c.Ellipse(8, 7, 6, 1.8), Amber[2]);
        c.Fill(c.Ellipse(5.6, 6.8, 2.2, 1), Cream[4]);
        c.Fill(c.Ellipse(10.4, 6.6, 2, 1), Leaf[3]);
        c.Fill(c.Stroke(.6, (6, 3.6), (7, 2.2), (6, .8)), Cream[3]);
        c.Fill(c.Stroke(.6, (10, 3.6), (11, 2.2), (10, .8)), Cream[3]);
    }

    public static void Bag(Canvas c)
    {
        c.Fill(c.Disc(8, 5.4, 3.6) - c.Disc(8, 5.4, 2.2), Cedar[1]);
        c.Body(c.Polygon((2.5, 5.5), (13.5, 5.5), (14.5, 15), (1.5, 15)), Hinoki[2]);
        c.Fill(c.Disc(8, 10.4, 2.4), Shu[2]);
    }

    public static void MoneyBag(Canvas c)
    {
        c.Body(c.Disc(8, 10, 5.8) | c.Polygon((5, 1.5), (11, 1.5), (9.5, 5), (6.5, 5)), Cedar[2]);
        c.Box(5, 4, 6, 1, Shu[2]);
        c.Fill(c.Disc(8, 10.4, 2.8), Amber[3]);
        c.Box(7, 10, 2, 1, Amber[1]);
    }

    /// <summary>A paper strip from a menu.</summary>
    public static void MenuStrip(Canvas c)
    {
        foreach (var (x, ink) in (ReadOnlySpan<(int, Ink)>)[(2, Cream[4]), (7, Shu[2]), (12, Cream[4])])
        {
            c.Box(x, 2, 3, 12, ink);
            c.Box(x + 1, 4, 1, 6, ink == Cream[4] ? Sumi[1] : Cream[4]);
        }
        c.Box(1, 1, 15, 1, Cedar[2]);
    }

    public static void Clipboard(Canvas c)
    {
        c.Box(2, 2, 12, 13, Cedar[2]);
        c.Box(3, 4, 10, 10, Cream[4]);
        c.Box(5, 1, 6, 3, Steel[2]);
        foreach (int y in (ReadOnlySpan<int>)[6, 8, 10])
        {
            c.Box(4, y, 2, 1, Shu[2]);
            c.Box(7, y, 5, 1, Cream[1]);
        }
    }

    public static void Ticket(Canvas c)
    {
        c.Body(c.Rectangle(1, 4, 14, 9) - c.Disc(1, 8.5, 1.7) - c.Disc(15, 8.5, 1.7), Amber[3]);
        c.Box(11, 5, 1, 7, Amber[1]);
        c.Box(4, 7, 5, 1, Amber[1]);
        c.Box(4, 9, 4, 1, Amber[1]);
    }

    public static void Lantern(Canvas c)
    {
        c.Body(c.Ellipse(8, 8, 5.6, 5.8), Shu[2]);
        foreach (int y in (ReadOnlySpan<int>)[5, 8, 11])
        {
            c.Fill(c.Ellipse(8, 8, 5.6, 5.8) & c.Rectangle(0, y, 16, 1), Shu[1]);
        }
        c.Box(5, 1, 6, 2, Sumi[1]);
        c.Box(5, 13, 6, 2, Sumi[1]);
    }

    public static void Newspaper(Canvas c)
    {
        c.Box(2, 1, 12, 14, Cream[4]);
        c.Box(4, 3, 8, 2, Sumi[1]);
        c.Box(4, 7, 4, 4, Indigo[3]);
        foreach (int y in (ReadOnlySpan<int>)[7, 9, 11, 13])
        {
            c.Box(9, y, 3, 1, Cream[1]);
        }
        c.Box(4, 12, 4, 1, Cream[1]);
    }

    /// <summary>A test tube, for research.</summary>
    public static void Flask(Canvas c)
    {
        c.Body(c.Polygon((6, 2), (10, 2), (10, 6), (14.5, 13), (13, 15), (3, 15), (1.5, 13), (6, 6)), Steel[3]);
        c.Fill(c.Polygon((5, 9.5), (11, 9.5), (13, 13), (12.2, 14), (3.8, 14), (3, 13)), Teal[2]);
        c.Fill(c.Disc(7, 11.5, 1), Teal[4]);
        c.Box(5, 1, 6, 1, Steel[2]);
    }

    public static void Cup(Canvas c)
    {
        c.Body(c.Polygon((3, 3), (13, 3), (11.5, 15), (4.5, 15)), Indigo[4]);
        c.Fill(c.Polygon((3.6, 6), (12.4, 6), (11.3, 14), (4.7, 14)), Amber[2]);
        c.Fill(c.Rectangle(4, 6, 8, 2), Cream[4]);
    }

    public static void Dumplings(Canvas c)
    {
        c.Fill(c.Ellipse(8, 12, 7.6, 3.2), Indigo[4]);
        foreach (double x in (ReadOnlySpan<double>)[4, 8, 12])
        {
            c.Body(c.Ellipse(x, 9, 3, 3.6), Hinoki[3]);
            c.Fill(c.Ellipse(x, 11.2, 2.2, 1.2), Amber[1]);
        }
    }

    public static void RiceBall(Canvas c)
    {
        c.Body(c.Polygon((8, 1), (11, 3), (15, 12), (13.5, 14.5), (2.5, 14.5), (1, 12), (5, 3)), Cream[4]);
        c.Box(5, 9, 6, 6, Leaf[0]);
        c.Box(5, 9, 6, 1, Leaf[1]);
    }

    public static void Bus(Canvas c)
    {
        c.Body(c.Rectangle(1, 3, 14, 10), Teal[2]);
        c.Box(2, 5, 12, 3, Indigo[4]);
        c.Box(5, 5, 1, 3, Teal[1]);
        c.Box(9, 5, 1, 3, Teal[1]);
        c.Fill(c.Disc(4.5, 13, 2), Sumi[1]);
        c.Fill(c.Disc(11.5, 13, 2), Sumi[1]);
    }

    public static void FuelCan(Canvas c)
    {
        c.Body(c.Rectangle(2, 4, 12, 11), Shu[2]);
        c.Box(4, 1, 5, 2, Shu[1]);
        c.Box(11, 2, 3, 2, Sumi[1]);
        c.Fill(c.Stroke(.8, (5, 7), (11, 12.5)) | c.Stroke(.8, (11, 7), (5, 12.5)), Shu[1]);
    }

    public static void Tyre(Canvas c)
    {
        c.Fill(c.Disc(8, 8, 7.2), Sumi[1]);
        c.Fill(c.Disc(7.4, 7.4, 6), Sumi[2]);
        c.Fill(c.Disc(8, 8, 4), Steel[3]);
        c.Fill(c.Disc(8, 8, 1.6), Steel[1]);
    }

    public static void Engine(Canvas c)
    {
        c.Body(c.Rectangle(3, 5, 10, 8), Steel[2]);
        c.Box(5, 2, 6, 3, Steel[3]);
        c.Box(1, 7, 2, 4, Steel[1]);
        c.Box(13, 6, 2, 5, Shu[2]);
        c.Box(5, 7, 6, 1, Steel[1]);
        c.Box(5, 10, 6, 1, Steel[1]);
    }
}
