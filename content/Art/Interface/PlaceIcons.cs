namespace Noren.Content.Art;

/// <summary>Places, people and what belongs to them.</summary>
public static class PlaceIcons
{
    /// <summary>A noren at a shop's door.</summary>
    public static void Shop(Canvas c)
    {
        c.Body(c.Polygon((2.5, 1), (13.5, 1), (15.5, 6), (.5, 6)), Steel[2]);
        c.Box(2, 6, 12, 9, Hinoki[3]);
        c.Box(3, 6, 10, 5, Indigo[2]);
        c.Box(6, 8, 1, 3, Indigo[0]);
        c.Box(9, 8, 1, 3, Indigo[0]);
        c.Box(3, 11, 10, 4, Amber[2]);
        c.Box(4, 13, 8, 2, Cedar[2]);
    }

    public static void House(Canvas c)
    {
        c.Box(3, 7, 10, 8, Cream[4]);
        c.Box(10, 7, 3, 8, Cream[3]);
        c.Body(c.Polygon((8, .8), (15.8, 8), (.2, 8)), Indigo[2]);
        c.Box(5, 10, 3, 5, Cedar[2]);
        c.Box(9, 10, 3, 2, Indigo[4]);
    }

    public static void Tower(Canvas c)
    {
        c.Box(3, 2, 10, 13, Steel[3]);
        c.Box(10, 2, 3, 13, Steel[2]);
        foreach (int y in (ReadOnlySpan<int>)[4, 7, 10])
        {
            c.Box(5, y, 2, 2, Indigo[2]);
            c.Box(8, y, 2, 2, Indigo[2]);
        }
        c.Box(6, 12, 3, 3, Cedar[2]);
    }

    public static void Tree(Canvas c)
    {
        c.Box(7, 10, 3, 5, Cedar[2]);
        foreach (var (x, y, r) in (ReadOnlySpan<(double, double, double)>)[(4.6, 7.5, 3.9), (11.4, 7.5, 3.9), (8, 4.6, 4.2)])
        {
            c.Body(c.Disc(x, y, r), Leaf[2]);
        }
    }

    public static void Person(Canvas c) => Bust(c, Indigo[2]);

    /// <summary>A cook with his band.</summary>
    public static void Cook(Canvas c)
    {
        Bust(c, Cream[3]);
        c.Fill(c.Ellipse(8, 6.6, 6, 5.8) & c.Where((_, y) => y is > 3.6 and < 5.6), Cream[4]);
        c.Fill(c.Disc(7.4, 4.6, 1.1), Shu[2]);
    }

    private static void Bust(Canvas c, Ink cloth)
    {
        c.Fill(c.Ellipse(8, 14.5, 5.8, 4) & c.Where((_, y) => y < 15.4), cloth);
        var head = c.Ellipse(8, 6.8, 6, 5.6);
        c.Fill(head, Skin[3]);
        c.Fill(head - c.Ellipse(7.4, 9.6, 5, 5.4), Sumi[1]);
        c.Box(5, 7, 1, 2, Sumi[0]);
        c.Box(9, 7, 1, 2, Sumi[0]);
    }

    public static void People(Canvas c)
    {
        foreach (var (x, y, ink) in (ReadOnlySpan<(double, double, Ink)>)[(4, 6, Teal[2]), (12, 6, Shu[2]), (8, 8, Indigo[2])])
        {
            c.Fill(c.Ellipse(x, y + 6.5, 3.6, 3.6) & c.Where((_, py) => py < 15), ink);
            c.Fill(c.Disc(x, y, 3.1), Skin[3]);
            c.Fill(c.Disc(x, y, 3.2) & c.Where((_, py) => py < y - .6), y > 7 ? Sumi[1] : Cedar[1]);
        }
    }

    /// <summary>A round stool.</summary>
    public static void Seat(Canvas c)
    {
        c.Box(7, 7, 2, 6, Steel[2]);
        c.Fill(c.Ellipse(8, 13.4, 4.5, 1.9), Sumi[1]);
        c.Fill(c.Ellipse(8, 6.6, 6.5, 3.4), Shu[1]);
        c.Fill(c.Ellipse(8, 4.9, 6.5, 3.2), Shu[2]);
        c.Fill(c.Ellipse(6.8, 4.3, 3.6, 1.5), Shu[3]);
    }

    public static void Door(Canvas c)
    {
        c.Box(3, 1, 10, 14, Cedar[2]);
        c.Box(5, 3, 6, 12, Cream[4]);
        c.Box(7, 3, 1, 12, Hinoki[2]);
        c.Box(5, 7, 6, 1, Hinoki[2]);
    }

    public static void Globe(Canvas c)
    {
        c.Body(c.Disc(8, 8, 7), Indigo[3]);
        c.Fill(c.Disc(8, 8, 6.2) & (c.Ellipse(5, 5.5, 3.4, 2.6) | c.Ellipse(10.8, 9.5, 2.8, 3.4) | c.Ellipse(5.5, 12, 2, 1.4)), Leaf[3]);
    }

    public static void Truck(Canvas c)
    {
        c.Box(1, 4, 9, 8, Cream[4]);
        c.Box(1, 10, 9, 2, Shu[2]);
        c.Body(c.Polygon((10, 6), (13, 6), (15.5, 9), (15.5, 12), (10, 12)), Shu[2]);
        c.Box(11, 7, 2, 2, Indigo[4]);
        foreach (double x in (ReadOnlySpan<double>)[4, 12])
        {
            c.Fill(c.Disc(x, 12.5, 2.4), Sumi[1]);
            c.Fill(c.Disc(x, 12.5, .9), Steel[3]);
        }
    }

    public static void Moon(Canvas c) => c.Body(c.Disc(8, 8, 7) - c.Disc(11.2, 5.8, 5.8), Amber[3]);

    public static void Sun(Canvas c)
    {
        for (int ray = 0; ray < 8; ray++)
        {
            double turn = ray * Math.PI / 4;
            c.Fill(c.Stroke(.9, (8 + 5.5 * Math.Cos(turn), 8 + 5.5 * Math.Sin(turn)), (8 + 7 * Math.Cos(turn), 8 + 7 * Math.Sin(turn))), Amber[2]);
        }
        c.Body(c.Disc(8, 8, 4.4), Amber[3]);
    }
}
