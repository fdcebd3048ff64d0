namespace Noren.Content.Art;

/// <summary>What is cooked and eaten in the north, and a few things that nobody should eat.</summary>
public static class NorthernIcons
{
    /// <summary>Two cherries on one stalk.</summary>
    public static void Cherries(Canvas c)
    {
        c.Fill(c.Stroke(.7, (5, 9), (9, 2), (11.5, 9)), Leaf[2]);
        c.Fill(c.Ellipse(11.5, 3, 3, 1.6), Leaf[3]);
        foreach (double x in (ReadOnlySpan<double>)[4.8, 11.4])
        {
            c.Fill(c.Disc(x, 11.5, 3.6), Shu[1]);
            c.Fill(c.Disc(x - .4, 11, 2.9), Shu[2]);
            c.Fill(c.Disc(x - 1.2, 10, 1), Shu[4]);
        }
    }

    /// <summary>A chrysanthemum.</summary>
    public static void Chrysanthemum(Canvas c)
    {
        for (int petal = 0; petal < 10; petal++)
        {
            double turn = petal * Math.PI / 5;
            c.Fill(c.Stroke(1.5, (8, 8), (8 + 5.5 * Math.Cos(turn), 8 + 5.5 * Math.Sin(turn))), Amber[petal % 2 == 0 ? 3 : 2]);
        }
        c.Fill(c.Disc(8, 8, 2.4), Amber[1]);
        c.Fill(c.Disc(7.6, 7.6, 1.3), Amber[4]);
    }

    /// <summary>Slices of radish, smoked brown at the rim.</summary>
    public static void SmokedPickle(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(10, 5.5), (5.5, 7.5), (9.5, 11)])
        {
            c.Fill(c.Ellipse(x, y, 5, 3.6), Cedar[1]);
            c.Fill(c.Ellipse(x - .2, y - .4, 3.9, 2.6), Amber[3]);
            c.Fill(c.Ellipse(x - .8, y - .8, 1.6, .9), Amber[4]);
        }
    }

    /// <summary>Pounded rice, grilled on a stick.</summary>
    public static void RiceStick(Canvas c)
    {
        c.Fill(c.Stroke(.8, (2, 14), (14, 2)), Cedar[1]);
        c.Body(c.Stroke(3, (5, 11), (11.5, 4.5)), Cream[3]);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(5.5, 10.5), (8, 8), (10.5, 5.5)])
        {
            c.Fill(c.Stroke(.8, (x - 1.4, y - 1.4), (x + 1.4, y + 1.4)), Hinoki[1]);
        }
    }

    /// <summary>A fish cake in the shape of a bamboo leaf.</summary>
    public static void LeafFishCake(Canvas c)
    {
        var leaf = c.Polygon((1.5, 13.5), (3, 6.5), (8, 2.5), (14.5, 1.5), (13, 8.5), (8.5, 12.5));
        c.Body(leaf, Cream[3]);
        c.Fill(c.Stroke(1.5, (5.5, 10), (11, 5)) & leaf, Hinoki[2]);
        c.Fill(c.Stroke(.6, (3, 12.5), (13, 3)) & leaf, Hinoki[1]);
    }

    /// <summary>Three balls of konjac on a stick.</summary>
    public static void Konjac(Canvas c)
    {
        c.Fill(c.Stroke(.8, (1.5, 14.5), (14.5, 1.5)), Hinoki[2]);
        foreach (double at in (ReadOnlySpan<double>)[4.5, 8.2, 11.9])
        {
            c.Fill(c.Disc(at, 16 - at, 2.9), Cedar[0]);
            c.Fill(c.Disc(at - .3, 15.7 - at, 2.2), Cedar[1]);
            c.Fill(c.Disc(at - 1, 15 - at, .8), Cedar[3]);
        }
    }

    /// <summary>A sea urchin, opened.</summary>
    public static void SeaUrchin(Canvas c)
    {
        for (int spine = 0; spine < 14; spine++)
        {
            double turn = spine * Math.PI / 7;
            c.Fill(c.Stroke(.7, (8, 8), (8 + 7 * Math.Cos(turn), 8 + 7 * Math.Sin(turn))), Sumi[0]);
        }
        c.Fill(c.Disc(8, 8, 5), Sumi[1]);
        c.Fill(c.Disc(8, 8, 3.8), Amber[1]);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(6.6, 6.8), (9.6, 7), (8, 9.8)])
        {
            c.Fill(c.Ellipse(x, y, 1.6, 1.1), Amber[2]);
            c.Fill(c.Ellipse(x - .3, y - .3, .8, .6), Amber[3]);
        }
    }

    /// <summary>Salmon roe.</summary>
    public static void Roe(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(8, 4), (4.5, 7), (11.5, 7), (8, 8.5), (3.5, 11), (12.5, 11), (8, 12.5)])
        {
            c.Fill(c.Disc(x, y, 2.7), Shu[1]);
            c.Fill(c.Disc(x - .2, y - .2, 2.1), Shu[3]);
            c.Fill(c.Disc(x - .8, y - .8, .7), Cream[4]);
        }
    }

    /// <summary>Cubes of ice.</summary>
    public static void Ice(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(7, 1), (1, 6), (8, 8)])
        {
            c.Body(c.Polygon((x, y + 2), (x + 4, y), (x + 8, y + 2), (x + 8, y + 5), (x + 4, y + 7), (x, y + 5)), Indigo[4]);
            c.Fill(c.Polygon((x + 1, y + 2.2), (x + 4, y + .8), (x + 7, y + 2.2), (x + 4, y + 3.6)), Cream[4]);
            c.Fill(c.Polygon((x + 4.3, y + 4), (x + 7.4, y + 2.6), (x + 7.4, y + 4.8), (x + 4.3, y + 6.2)), Indigo[3]);
        }
    }

    /// <summary>A sparkler.</summary>
    public static void Sparkler(Canvas c)
    {
        c.Fill(c.Stroke(.7, (2, 15), (8, 7)), Cedar[1]);
        for (int spark = 0; spark < 9; spark++)
        {
            double turn = spark * Math.PI / 4.5 + .3, length = spark % 2 == 0 ? 6.5 : 4.5;
            c.Fill(c.Stroke(.6, (9, 6), (9 + length * Math.Cos(turn), 6 + length * Math.Sin(turn))), Amber[spark % 2 == 0 ? 3 : 2]);
        }
        c.Fill(c.Disc(9, 6, 2), Shu[3]);
        c.Fill(c.Disc(9, 6, 1.1), Amber[4]);
    }

    /// <summary>A leaf of gold.</summary>
    public static void GoldLeaf(Canvas c)
    {
        var sheet = c.Polygon((2, 5), (6, 2), (9, 4), (14, 3), (13, 9), (14.5, 12.5), (8, 12), (4, 14.5), (3, 9.5));
        c.Body(sheet, Amber[2]);
        c.Fill(sheet.Lit(), Amber[3]);
        c.Fill(c.Stroke(.7, (5, 5.5), (8, 8), (11, 6)), Amber[4]);
    }

    /// <summary>A bun that looks at you.</summary>
    public static void Chick(Canvas c)
    {
        c.Body(c.Ellipse(7, 10.2, 6, 4.8) | c.Disc(9.5, 6.2, 4.2), Hinoki[3]);
        c.Fill(c.Ellipse(6.5, 13, 4.5, 1.4), Hinoki[1]);
        c.Fill(c.Polygon((13, 5.8), (15.4, 7), (13, 8)), Amber[1]);
        c.Box(10, 5, 1, 2, Sumi[0]);
    }

    /// <summary>A bottle of spring water.</summary>
    public static void Water(Canvas c)
    {
        c.Body(c.Polygon((6, 4), (10, 4), (12, 7), (12, 15), (4, 15), (4, 7)), Indigo[4]);
        c.Box(6, 1, 4, 3, Indigo[2]);
        c.Box(5, 9, 6, 4, Cream[4]);
        c.Fill(c.Polygon((5.5, 13), (8, 9.6), (10.5, 13)), Teal[2]);
    }

    /// <summary>A tub of red miso.</summary>
    public static void RedMiso(Canvas c)
    {
        c.Body(c.Ellipse(8, 10, 6.8, 5), Sumi[2]);
        c.Fill(c.Ellipse(8, 6.5, 6.3, 3.2), Shu[0]);
        c.Fill(c.Ellipse(7.4, 6, 4.6, 1.9), Shu[1]);
        c.Fill(c.Stroke(1, (9, 6), (14, 1.6)), Hinoki[3]);
    }

    /// <summary>A chicken's foot.</summary>
    public static void ChickenFoot(Canvas c)
    {
        c.Body(c.Stroke(1.5, (8, 1.5), (8, 9)) | c.Stroke(1.2, (8, 8), (2.5, 13)) | c.Stroke(1.2, (8, 8), (8, 14.5)) | c.Stroke(1.2, (8, 8), (13.5, 13)), Amber[3]);
        c.Fill(c.Stroke(.6, (7.5, 2), (7.5, 8)), Amber[4]);
    }

    /// <summary>A sea pineapple.</summary>
    public static void SeaSquirt(Canvas c)
    {
        c.Fill(c.Disc(5.5, 3, 1.9) | c.Disc(10.8, 3.2, 1.9), Shu[1]);
        c.Body(c.Ellipse(8, 9.5, 6, 5.8), Shu[2]);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(5, 7), (9, 6.4), (11.5, 9.5), (7.5, 10.5), (4.6, 11.8), (10, 13)])
        {
            c.Fill(c.Disc(x, y, 1.1), Shu[3]);
        }
    }

    /// <summary>A duck.</summary>
    public static void Duck(Canvas c)
    {
        c.Body(c.Ellipse(6.8, 11, 6, 3.8), Cedar[2]);
        c.Fill(c.Ellipse(6, 10.5, 3.6, 1.9), Cedar[3]);
        c.Body(c.Disc(11, 5, 3.3), Leaf[1]);
        c.Box(9, 8, 4, 1, Cream[4]);
        c.Fill(c.Polygon((13.4, 4.4), (16, 5.6), (13.4, 6.8)), Amber[2]);
        c.Box(11, 4, 1, 1, Cream[4]);
    }

    /// <summary>A hot spring.</summary>
    public static void HotSpring(Canvas c)
    {
        c.Body(c.Ellipse(8, 11.5, 7, 3.8), Stone[2]);
        c.Fill(c.Ellipse(8, 11, 5.4, 2.6), Teal[3]);
        foreach (double x in (ReadOnlySpan<double>)[4.5, 8, 11.5])
        {
            c.Fill(c.Stroke(.8, (x, 9), (x - 1, 6.5), (x + 1, 4), (x, 1.5)), Shu[2]);
        }
    }
}
