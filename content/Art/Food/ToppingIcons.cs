namespace Noren.Content.Art;

/// <summary>Toppings, in three to six big pieces.</summary>
public static class ToppingIcons
{
    /// <summary>A slice of pork.</summary>
    public static void Pork(Canvas c)
    {
        c.Fill(c.Ellipse(8, 9, 7.6, 5.6), Cedar[1]);
        c.Fill(c.Ellipse(8, 8, 7.6, 5.6), Cedar[2]);
        c.Fill(c.Ellipse(8, 8, 6.3, 4.4), Cream[3]);
        c.Fill(c.Ellipse(7.8, 8, 5.2, 3.4), Skin[2]);
        c.Fill(c.Stroke(.8, (4.6, 8.4), (7, 6.6), (10, 7)), Cream[4]);
        c.Fill(c.Stroke(.7, (6, 10), (10, 9.6)), Skin[1]);
    }

    /// <summary>Half an egg.</summary>
    public static void Egg(Canvas c)
    {
        c.Fill(c.Ellipse(8, 9, 7, 5.6), Cream[2]);
        c.Fill(c.Ellipse(8, 8, 7, 5.4), Cream[4]);
        c.Fill(c.Ellipse(8.2, 8.2, 4, 3.2), Amber[1]);
        c.Fill(c.Ellipse(8, 8, 3.8, 3), Amber[2]);
        c.Fill(c.Ellipse(7.4, 7.4, 2.2, 1.5), Amber[3]);
    }

    /// <summary>A slice of naruto with its swirl.</summary>
    public static void Naruto(Canvas c)
    {
        var slice = c.Disc(8, 8, 6);
        for (int lobe = 0; lobe < 12; lobe++)
        {
            double turn = lobe * Math.PI / 6 + .26;
            slice |= c.Disc(8 + 5.6 * Math.Cos(turn), 8 + 5.6 * Math.Sin(turn), 1.7);
        }
        c.Fill(slice, Cream[4]);
        c.Fill(slice.Crescent(-1, -1), Cream[2]);
        c.Grid(["..ppppp..", ".pp.p.pp.", "pp..p..pp", "pp..p..pp", "pp.pp..pp", ".ppp..pp.", "......p.."], 3, 5);
    }

    /// <summary>A sheet of seaweed.</summary>
    public static void Seaweed(Canvas c)
    {
        var sheet = c.Polygon((2, 4), (12, 1.5), (14, 12), (4, 14.5));
        c.Fill(sheet, Leaf[1]);
        c.Fill(sheet.Lit(), Leaf[2]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(5, 6), (9, 8), (6, 10)])
        {
            c.Box(x, y, 3, 1, Leaf[0]);
        }
    }

    /// <summary>Three sticks of bamboo.</summary>
    public static void Bamboo(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(3, 4), (2, 8), (3, 12)])
        {
            Toppings.Stick(c, c.Stroke(1.9, (x, y + 1), (x + 10, y - 1)));
        }
    }

    /// <summary>Three rings of spring onion.</summary>
    public static void SpringOnion(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(5, 5), (11, 6.5), (6.5, 11.5)])
        {
            c.Fill(c.Ellipse(x, y, 4, 3.4), Leaf[2]);
            c.Fill(c.Ellipse(x - .2, y - .6, 3.4, 2.5), Leaf[3]);
            c.Fill(c.Ellipse(x, y - .4, 1.6, 1.2), Grass[4]);
        }
    }

    /// <summary>Six grains of corn.</summary>
    public static void Corn(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(5, 5), (10.5, 4.6), (3.6, 10), (8.6, 9.4), (13, 10), (7, 13.6)])
        {
            c.Fill(c.Ellipse(x, y, 3, 2.7), Amber[2]);
            c.Fill(c.Ellipse(x - .4, y - .5, 2.2, 1.8), Amber[3]);
            c.Box((int)(x - 1.4), (int)(y - 1.4), 1, 1, Amber[4]);
        }
    }
}
