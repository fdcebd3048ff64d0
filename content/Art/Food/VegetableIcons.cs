namespace Noren.Content.Art;

/// <summary>What grows in fields and woods.</summary>
public static class VegetableIcons
{
    public static void BeanSprouts(Canvas c)
    {
        foreach (var (x, y, dx) in (ReadOnlySpan<(double, double, double)>)[(3, 13, 3), (6, 14, 1.5), (9, 14, 2), (12, 13, -1)])
        {
            c.Fill(c.Stroke(1.2, (x, y), (x + dx, y - 5), (x + dx - 1, y - 9)), Cream[4]);
            c.Fill(c.Ellipse(x + dx - .6, y - 10, 1.9, 1.5), Amber[3]);
        }
    }

    public static void Spinach(Canvas c)
    {
        foreach (double x in (ReadOnlySpan<double>)[4, 8, 12])
        {
            c.Fill(c.Stroke(1, (8, 15), (x, 8)), Leaf[3]);
            c.Body(c.Ellipse(x, 5.5 + Math.Abs(x - 8) * .3, 3, 4.2), Leaf[2]);
        }
    }

    public static void WoodEar(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(5, 5.5), (11, 7), (6, 11.5)])
        {
            c.Body(c.Ellipse(x, y, 4.4, 3.2), Sumi[2]);
        }
    }

    public static void Kimchi(Canvas c)
    {
        c.Body(c.Polygon((2, 9), (5, 3), (9, 5), (13, 2), (14.5, 9), (12, 14), (5, 14.5)), Shu[2]);
        c.Fill(c.Stroke(1, (5, 12), (7, 7), (12, 5)), Cream[3]);
        c.Fill(c.Stroke(.8, (8, 13), (11, 10)), Leaf[3]);
    }

    public static void GarlicSlices(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(5, 5), (11, 6), (7.5, 11.5)])
        {
            c.Body(c.Ellipse(x, y, 4, 3), Hinoki[3]);
            c.Fill(c.Ellipse(x, y, 1.2, .9), Hinoki[2]);
        }
    }

    /// <summary>Threads of red ginger.</summary>
    public static void RedGinger(Canvas c)
    {
        for (int i = 0; i < 6; i++)
        {
            double x = 3 + i * 1.8, y = 5 + i * 37 % 5;
            c.Fill(c.Stroke(.9, (x, y + 5), (x + 3, y)), i % 2 == 0 ? Shu[2] : Sakura[2]);
        }
    }

    public static void Ginger(Canvas c)
    {
        c.Body(c.Ellipse(8, 9, 6, 4) | c.Ellipse(4, 5.5, 3, 2.6) | c.Ellipse(12.5, 5.5, 2.6, 3), Hinoki[2]);
        c.Fill(c.Stroke(.6, (6, 7), (7, 11)), Hinoki[1]);
    }

    public static void Tomato(Canvas c)
    {
        c.Body(c.Ellipse(8, 9, 7, 6), Shu[2]);
        c.Fill(c.Polygon((8, 1), (9, 4), (13, 4), (9.5, 6), (8, 8), (6.5, 6), (3, 4), (7, 4)), Leaf[2]);
    }

    public static void Cabbage(Canvas c)
    {
        c.Body(c.Disc(8, 8.5, 7), Leaf[3]);
        c.Fill(c.Stroke(.9, (8, 14), (8, 5), (5, 3)), Leaf[4]);
        c.Fill(c.Stroke(.8, (8, 10), (12, 7)) | c.Stroke(.8, (8, 11), (4, 8)), Leaf[4]);
    }

    public static void Carrot(Canvas c)
    {
        c.Body(c.Polygon((5, 5), (11, 5), (8.5, 15.5), (7, 15.5)), Amber[2]);
        c.Fill(c.Stroke(1.1, (8, 5), (5, 1)) | c.Stroke(1.1, (8, 5), (8, .8)) | c.Stroke(1.1, (8, 5), (11, 1)), Leaf[2]);
        c.Box(6, 8, 2, 1, Amber[1]);
        c.Box(8, 11, 1, 1, Amber[1]);
    }

    public static void Onion(Canvas c)
    {
        c.Body(c.Ellipse(8, 9.5, 6.6, 5.4) | c.Polygon((8, 1), (10, 5.5), (6, 5.5)), Amber[1]);
        c.Fill(c.Stroke(.6, (8, 5), (5, 9), (7, 14)) | c.Stroke(.6, (8, 5), (11, 9), (9, 14)), Amber[0]);
    }

    public static void Leek(Canvas c)
    {
        c.Body(c.Stroke(2.2, (3.5, 13), (9, 7)), Cream[4]);
        c.Body(c.Stroke(2.3, (9, 7), (13, 2.5)), Leaf[2]);
    }

    public static void Potato(Canvas c)
    {
        c.Body(c.Ellipse(8, 8.5, 7, 5.4), Hinoki[2]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(5, 7), (9, 10), (11, 6)])
        {
            c.Box(x, y, 1, 1, Hinoki[0]);
        }
    }

    public static void Pumpkin(Canvas c)
    {
        c.Body(c.Ellipse(8, 9.5, 7.2, 5.4), Amber[2]);
        c.Fill(c.Stroke(.7, (8, 4.5), (8, 14.5)) | c.Stroke(.7, (6, 5), (4, 9), (6, 14)) | c.Stroke(.7, (10, 5), (12, 9), (10, 14)), Amber[1]);
        c.Box(7, 1, 2, 4, Leaf[2]);
    }

    public static void Enoki(Canvas c)
    {
        ReadOnlySpan<(double X, double Y)> caps = [(2.2, 4.2), (5.2, 1.8), (8, 4.6), (10.8, 1.8), (13.8, 4.2)];
        c.Body(c.Polygon((3, 6), (13, 6), (10.8, 15), (5.2, 15)), Cream[4]);
        foreach (var (x, y) in caps)
        {
            c.Fill(c.Stroke(.7, (x, y), (8 + (x - 8) * .8, 8)), Cream[4]);
        }
        c.Fill(c.Stroke(.5, (5.4, 7), (6.8, 13)) | c.Stroke(.5, (8, 8), (8, 13)) | c.Stroke(.5, (10.6, 7), (9.2, 13)), Cream[2]);
        foreach (var (x, y) in caps)
        {
            c.Fill(c.Ellipse(x, y, 1.8, 1.5), Hinoki[3]);
        }
    }

    public static void Lemon(Canvas c)
    {
        c.Body(c.Disc(8, 8, 6.8), Amber[3]);
        c.Fill(c.Disc(8, 8, 5), Amber[4]);
        c.Fill(c.Stroke(.5, (3, 8), (13, 8)) | c.Stroke(.5, (5.5, 3.6), (10.5, 12.4)) | c.Stroke(.5, (10.5, 3.6), (5.5, 12.4)), Amber[3]);
    }

    public static void Basil(Canvas c)
    {
        c.Body(c.Ellipse(5, 8.5, 4.4, 3.2) | c.Ellipse(11, 8.5, 4.4, 3.2) | c.Ellipse(8, 5, 2.8, 4), Leaf[2]);
        c.Fill(c.Stroke(.5, (2, 8.5), (14, 8.5)) | c.Stroke(.5, (8, 2), (8, 13)), Leaf[3]);
    }

    public static void Apple(Canvas c)
    {
        c.Body(c.Disc(5.6, 9.2, 5) | c.Disc(10.4, 9.2, 5), Shu[2]);
        c.Box(8, 1, 1, 4, Cedar[1]);
        c.Fill(c.Ellipse(11, 3, 2.6, 1.4), Leaf[2]);
    }

    public static void Plum(Canvas c)
    {
        c.Body(c.Disc(8, 8.5, 6.2), Shu[1]);
        c.Fill(c.Ellipse(6, 6, 2, 1.4), Sakura[2]);
        c.Fill(c.Stroke(.6, (9, 5), (11, 8), (9, 12)), Shu[0]);
    }

    public static void Wasabi(Canvas c)
    {
        c.Body(c.Ellipse(8, 11, 6.4, 3.6) | c.Disc(8, 7.5, 3.6) | c.Disc(8.5, 4, 1.9), Leaf[3]);
    }

    public static void Peanuts(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(5, 5), (10, 10.5)])
        {
            c.Body(c.Disc(x - 1.4, y + 1, 2.8) | c.Disc(x + 2, y - 1, 2.5), Hinoki[2]);
        }
    }

    public static void Sesame(Canvas c)
    {
        c.Body(c.Ellipse(8, 9, 5.6, 4.6), Hinoki[3]);
        foreach (var (x, y, ink) in (ReadOnlySpan<(int, int, Ink)>)[(7, 5, Cream[4]), (9, 6, Hinoki[1]), (5, 7, Sumi[1]), (7, 7, Hinoki[1]), (10, 8, Cream[4]), (4, 9, Cream[4]), (7, 9, Sumi[1]), (11, 10, Hinoki[1])])
        {
            c.Box(x, y, 2, 1, ink);
        }
        c.Body(c.Polygon((1.5, 10.5), (14.5, 10.5), (12, 14.5), (4, 14.5)), Indigo[3]);
    }

    public static void Kelp(Canvas c)
    {
        c.Body(c.Polygon((3, 1.5), (7, 1.5), (9, 7), (13, 8), (13, 14.5), (8, 14.5), (4, 9)), Leaf[1]);
        c.Fill(c.Stroke(.6, (5, 3), (7, 8), (11, 12)), Leaf[2]);
    }

    public static void Tea(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(4.5, 5), (11, 4.5), (8, 10.5)])
        {
            c.Body(c.Polygon((x - 4, y + 2), (x, y - 3), (x + 4, y - 1), (x + 1, y + 3)), Leaf[2]);
        }
    }
}
