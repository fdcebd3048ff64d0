namespace Noren.Content.Art;

/// <summary>What the north is known for, and things that nobody expected in a bowl.</summary>
public static class NorthernIcons
{
    public static void GoldenEgg(Canvas c)
    {
        ToppingIcons.Egg(c);
        c.Body(c.Ellipse(8, 8, 4.4, 3.6), Amber[3]);
        c.Fill(c.Ellipse(6.8, 6.8, 1.4, 1), Cream[4]);
    }

    public static void GrilledSquid(Canvas c)
    {
        c.Fill(c.Stroke(1, (5, 11), (3.5, 15)) | c.Stroke(1, (8, 11), (8, 15.4)) | c.Stroke(1, (11, 11), (12.5, 15)), Shu[2]);
        c.Body(c.Polygon((8, .5), (13, 5.5), (11, 6.5), (11, 12), (5, 12), (5, 6.5), (3, 5.5)), Shu[3]);
        c.Fill(c.Stroke(.6, (5.5, 7), (10.5, 8)) | c.Stroke(.6, (5.5, 9.5), (10.5, 10.5)), Cedar[1]);
    }

    public static void Cherry(Canvas c)
    {
        c.Fill(c.Stroke(.7, (5, 9), (9, 2), (12, 9)), Leaf[2]);
        c.Body(c.Disc(4.8, 11, 3.6) | c.Disc(11.6, 11, 3.6), Shu[2]);
        c.Fill(c.Ellipse(11.5, 2.6, 3, 1.4), Leaf[3]);
    }

    public static void Chrysanthemum(Canvas c)
    {
        for (int petal = 0; petal < 10; petal++)
        {
            double turn = petal * Math.PI / 5;
            c.Fill(c.Stroke(1.4, (8, 8), (8 + 5.6 * Math.Cos(turn), 8 + 5.6 * Math.Sin(turn))), petal % 2 == 0 ? Amber[3] : Amber[2]);
        }
        c.Fill(c.Disc(8, 8, 2.2), Amber[1]);
    }

    /// <summary>Slices of radish, brown from smoke.</summary>
    public static void SmokedRadish(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(9.5, 10), (6.5, 6.5)])
        {
            c.Fill(c.Ellipse(x, y, 5.6, 4.6), Cedar[2]);
            c.Fill(c.Ellipse(x - .3, y - .3, 4.4, 3.4), Amber[3]);
        }
    }

    /// <summary>Pounded rice toasted on a stick.</summary>
    public static void RiceStick(Canvas c)
    {
        c.Fill(c.Stroke(.8, (2, 14), (14, 2)), Cedar[2]);
        c.Body(c.Stroke(3, (5.5, 10.5), (11, 5)), Cream[4]);
        c.Fill(c.Stroke(1, (6, 8.5), (8, 10.5)) | c.Stroke(1, (9, 5.5), (11, 7.5)), Hinoki[2]);
    }

    public static void BeefTongue(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(9, 11), (7, 7)])
        {
            c.Body(c.Ellipse(x, y, 6.2, 3.8), Sakura[1]);
            c.Fill(c.Stroke(.6, (x - 4, y), (x + 3, y - 1)), Cedar[0]);
        }
    }

    public static void LeafKamaboko(Canvas c)
    {
        c.Body(c.Polygon((1.5, 14), (3, 6), (9, 2), (14.5, 1.5), (14, 7), (10, 12)), Hinoki[4]);
        c.Fill(c.Stroke(.8, (4, 12), (12.5, 3.5)), Hinoki[2]);
        c.Fill(c.Ellipse(8, 8, 2.4, 1.8), Amber[2]);
    }

    /// <summary>Balls of konjac on a skewer.</summary>
    public static void Konjac(Canvas c)
    {
        c.Fill(c.Stroke(.8, (1.5, 14.5), (14.5, 1.5)), Hinoki[2]);
        foreach (double at in (ReadOnlySpan<double>)[4.5, 8, 11.5])
        {
            c.Body(c.Disc(at, 16 - at, 2.9), Cedar[1]);
        }
    }

    /// <summary>Young ferns.</summary>
    public static void WildGreens(Canvas c)
    {
        foreach (var (x, ramp) in (ReadOnlySpan<(double, Ramp)>)[(3.5, Leaf), (8, Leaf), (12.5, Leaf)])
        {
            c.Fill(c.Stroke(1, (8, 15), (x, 8), (x, 5)), ramp[2]);
            c.Fill(c.Disc(x, 4, 2.6) - c.Disc(x + .4, 4.4, .8), ramp[3]);
        }
    }

    public static void Matsutake(Canvas c)
    {
        c.Body(c.Polygon((5.5, 6), (10.5, 6), (11.5, 15), (4.5, 15)), Cream[3]);
        c.Body(c.Ellipse(8, 6, 6, 4.4) & c.Where((_, y) => y < 8), Cedar[2]);
        c.Box(6, 10, 2, 1, Cedar[2]);
        c.Box(8, 13, 2, 1, Cedar[2]);
    }

    public static void Oyster(Canvas c)
    {
        c.Body(c.Polygon((2, 8), (5, 2), (11, 1.5), (14.5, 7), (13, 13), (7, 15)), Steel[1]);
        c.Body(c.Ellipse(8.5, 8.5, 4.8, 4.6), Cream[4]);
        c.Fill(c.Stroke(.8, (5.5, 11), (9, 12.6), (12, 10)), Sumi[2]);
    }

    public static void SeaUrchin(Canvas c)
    {
        for (int spine = 0; spine < 12; spine++)
        {
            double turn = spine * Math.PI / 6;
            c.Fill(c.Stroke(.7, (8, 8.5), (8 + 7.2 * Math.Cos(turn), 8.5 + 7 * Math.Sin(turn))), Sumi[1]);
        }
        c.Fill(c.Disc(8, 8.5, 5), Sumi[2]);
        c.Body(c.Ellipse(8, 8.5, 3.6, 3), Amber[2]);
    }

    public static void Roe(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(4.5, 6), (9, 4), (12, 8), (7, 9.5), (3.8, 11.5), (10.5, 12.4)])
        {
            c.Body(c.Disc(x, y, 2.7), Shu[2]);
            c.Box((int)(x - 1), (int)(y - 1), 1, 1, Shu[4]);
        }
    }

    /// <summary>Strips of peel.</summary>
    public static void YuzuPeel(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(3, 5), (7, 9), (4, 12)])
        {
            c.Body(c.Stroke(1.3, (x, y), (x + 3, y - 1.6), (x + 7, y)), Amber[3]);
        }
    }

    public static void Yuzu(Canvas c)
    {
        c.Body(c.Disc(8, 9, 6.4), Amber[3]);
        c.Fill(c.Ellipse(9.8, 2.4, 3.2, 1.5), Leaf[2]);
        c.Box(7, 2, 1, 2, Leaf[1]);
    }

    public static void FriedChicken(Canvas c)
    {
        foreach (var (x, y, r) in (ReadOnlySpan<(double, double, double)>)[(5.5, 6, 4), (11, 7, 3.6), (7.5, 11.5, 3.8)])
        {
            c.Body(c.Disc(x, y, r), Amber[1]);
            c.Box((int)x - 1, (int)y, 1, 1, Amber[3]);
            c.Box((int)x + 1, (int)y - 1, 1, 1, Cedar[1]);
        }
    }

    public static void Wonton(Canvas c)
    {
        c.Body(c.Polygon((1, 6), (6, 4), (8, 1), (10, 4), (15, 6), (12, 13), (4, 13)), Hinoki[4]);
        c.Fill(c.Ellipse(8, 9.4, 3.2, 2.6), Skin[2]);
    }

    public static void Ice(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(2, 7), (8, 8), (5, 2)])
        {
            c.Box(x, y, 6, 6, Indigo[3]);
            c.Box(x, y, 5, 5, Indigo[4]);
            c.Box(x + 1, y + 1, 2, 2, Cream[4]);
        }
    }

    /// <summary>A sparkler.</summary>
    public static void Sparkler(Canvas c)
    {
        c.Fill(c.Stroke(.8, (2, 14.5), (9, 7)), Shu[2]);
        for (int ray = 0; ray < 8; ray++)
        {
            double turn = ray * Math.PI / 4 + .3;
            c.Fill(c.Stroke(.6, (10 + 2.4 * Math.Cos(turn), 6 + 2.4 * Math.Sin(turn)), (10 + 5 * Math.Cos(turn), 6 + 5 * Math.Sin(turn))), ray % 2 == 0 ? Amber[3] : Shu[3]);
        }
        c.Fill(c.Disc(10, 6, 1.7), Cream[4]);
    }

    public static void GoldLeaf(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(5, 5), (11, 7), (6, 11.5)])
        {
            c.Body(c.Polygon((x - 3.4, y - 1), (x + 1, y - 3.4), (x + 3.2, y + 1), (x - 1, y + 3)), Amber[3]);
        }
    }

    /// <summary>A bun in the shape of a chick.</summary>
    public static void Chick(Canvas c)
    {
        c.Body(c.Ellipse(8, 10.5, 6.6, 4.8) | c.Disc(7, 5.6, 4.4), Amber[3]);
        c.Box(5, 5, 1, 1, Sumi[0]);
        c.Fill(c.Polygon((.6, 6), (3.4, 5), (3.4, 7.6)), Shu[2]);
    }

    public static void ChickenFeet(Canvas c) => c.Body(
        c.Stroke(1.2, (11, 1.5), (8.5, 7)) | c.Stroke(1.1, (8.5, 7), (3, 9)) | c.Stroke(1.1, (8.5, 7), (7, 14)) | c.Stroke(1.1, (8.5, 7), (13, 12)), Amber[2]);

    public static void BackFat(Canvas c)
    {
        c.Body(c.Polygon((2, 5), (9, 2), (14.5, 5), (13, 12), (6, 14), (1.5, 11)), Cream[4]);
        c.Fill(c.Stroke(.7, (4, 8), (8, 7), (12, 8)), Sakura[3]);
    }

    public static void SeaSquirt(Canvas c)
    {
        c.Body(c.Ellipse(8, 9, 6, 5.8), Shu[2]);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(4, 4), (8, 2.5), (12, 4.5), (3, 9), (13, 9.5)])
        {
            c.Body(c.Disc(x, y, 1.7), Shu[3]);
        }
    }

    public static void SakeLees(Canvas c)
    {
        c.Body(c.Polygon((1.5, 6), (11, 3), (14.5, 9), (5, 13)), Cream[3]);
        c.Fill(c.Stroke(.6, (5, 7), (8, 9)) | c.Stroke(.6, (9, 6), (11, 8.5)), Cream[1]);
    }

    public static void FlyingFish(Canvas c)
    {
        c.Fill(c.Polygon((7, 7), (3, 1), (11, 3)), Indigo[4]);
        c.Body(c.Ellipse(7, 9, 6.2, 2.9) | c.Polygon((11, 9), (15.5, 5.5), (15.5, 12.5)), Indigo[3]);
        c.Box(3, 8, 1, 1, Sumi[0]);
    }

    public static void Duck(Canvas c)
    {
        c.Body(c.Ellipse(9, 11, 6, 3.8), Cedar[2]);
        c.Body(c.Disc(5, 5.4, 3.6) | c.Rectangle(3.6, 6, 3, 4), Leaf[1]);
        c.Fill(c.Polygon((.5, 5.4), (3, 4.4), (3, 6.8)), Amber[2]);
        c.Box(4, 4, 1, 1, Cream[4]);
    }

    /// <summary>Water from a hot spring: the mark of a bath on a bucket.</summary>
    public static void HotSpring(Canvas c)
    {
        c.Body(c.Polygon((2, 8), (14, 8), (12.5, 15), (3.5, 15)), Hinoki[2]);
        c.Fill(c.Ellipse(8, 8, 6, 1.8), Teal[4]);
        c.Box(3, 11, 10, 1, Hinoki[0]);
        foreach (double x in (ReadOnlySpan<double>)[5, 8, 11])
        {
            c.Fill(c.Stroke(.8, (x, 6), (x - 1, 4), (x + 1, 2.5), (x, .8)), Shu[2]);
        }
    }
}
