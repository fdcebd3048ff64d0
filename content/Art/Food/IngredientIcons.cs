namespace Noren.Content.Art;

/// <summary>What soups and noodles are made of.</summary>
public static class IngredientIcons
{
    /// <summary>A sack of flour.</summary>
    public static void Flour(Canvas c) => Flour(c, Shu, Amber[2]);

    /// <param name="mark">What is painted on the sack tells what is in it.</param>
    public static void Flour(Canvas c, Ramp cord, Ink mark)
    {
        c.Body(c.Polygon((3, 4), (13, 4), (14, 15), (2, 15)), Cream[3]);
        c.Box(4, 2, 8, 3, Cream[2]);
        c.Box(4, 4, 8, 1, cord[2]);
        c.Fill(c.Disc(8, 10, 2.6), mark);
        c.Fill(c.Disc(8, 10, 1.2), Cream[4]);
    }

    /// <summary>A bottle of soy sauce.</summary>
    public static void SoySauce(Canvas c) => SoySauce(c, Sumi);

    public static void SoySauce(Canvas c, Ramp sauce)
    {
        c.Body(c.Polygon((5, 6), (11, 6), (12, 9), (12, 15), (4, 15), (4, 9)), sauce[sauce == Sumi ? 1 : 2]);
        c.Box(6, 1, 4, 5, Shu[2]);
        c.Box(6, 1, 1, 5, Shu[3]);
        c.Box(4, 10, 8, 4, Cream[4]);
        c.Box(5, 11, 4, 1, Shu[2]);
        c.Box(5, 12, 5, 1, Cream[1]);
    }

    /// <summary>A tub of miso with a spoon.</summary>
    public static void Miso(Canvas c) => Miso(c, Amber);

    public static void Miso(Canvas c, Ramp paste)
    {
        c.Body(c.Ellipse(8, 10, 6.8, 5), Cedar[2]);
        c.Fill(c.Ellipse(8, 6.5, 6.3, 3.2), paste[1]);
        c.Fill(c.Ellipse(7.4, 6, 4.6, 1.9), paste[2]);
        c.Fill(c.Stroke(1, (9, 6), (14, 1.6)), Hinoki[3]);
    }

    /// <summary>A salt cellar.</summary>
    public static void Salt(Canvas c)
    {
        c.Body(c.Polygon((4, 5), (12, 5), (13, 15), (3, 15)), Steel[3]);
        c.Box(5, 1, 6, 4, Indigo[2]);
        c.Box(5, 1, 6, 1, Indigo[3]);
        c.Box(5, 9, 6, 4, Indigo[3]);
        c.Box(6, 10, 4, 1, Cream[4]);
    }

    /// <summary>A soup bone.</summary>
    public static void Bone(Canvas c)
    {
        var mask = c.Stroke(2, (4.5, 11.5), (11.5, 4.5));
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(3.2, 10.4), (5.6, 12.8), (10.4, 3.2), (12.8, 5.6)])
        {
            mask |= c.Disc(x, y, 2.3);
        }
        c.Fill(mask, Cream[4]);
        c.Fill(mask.Crescent(-1, -1), Cream[2]);
    }

    /// <summary>A dried fish.</summary>
    public static void Fish(Canvas c)
    {
        var body = c.Ellipse(6.6, 8, 6, 3.9);
        c.Body(body, Steel[3]);
        c.Fill(c.Polygon((11, 8), (15.5, 4), (15.5, 12)), Steel[2]);
        c.Box(3, 7, 1, 1, Sumi[0]);
        c.Fill(c.Stroke(.6, (6, 5.5), (7, 8), (6, 10.5)), Steel[1]);
        c.Fill(body & c.Where((_, y) => y < 6.2), Indigo[3]);
    }

    /// <summary>A bulb of garlic.</summary>
    public static void Garlic(Canvas c)
    {
        c.Body(c.Polygon((7, 2), (9, 2), (9.5, 6), (14, 9), (13, 13.5), (8, 15), (3, 13.5), (2, 9), (6.5, 6)), Cream[3]);
        c.Fill(c.Stroke(.6, (6.6, 8), (5.8, 13)), Sakura[3]);
        c.Fill(c.Stroke(.6, (9.4, 8), (10.2, 13)), Sakura[3]);
    }

    /// <summary>A chili pepper.</summary>
    public static void Chili(Canvas c)
    {
        c.Body(c.Stroke(2.1, (4, 4.5), (6.5, 8.5), (10, 11), (14, 11.6)), Shu[2]);
        c.Fill(c.Stroke(1, (4, 4), (2.2, 1.6)), Leaf[2]);
        c.Fill(c.Ellipse(4, 4.2, 2.2, 1.6), Leaf[3]);
    }

    /// <summary>A shiitake mushroom.</summary>
    public static void Mushroom(Canvas c)
    {
        c.Fill(c.Stroke(2.1, (8, 9), (8, 13.5)), Cream[3]);
        c.Body(c.Ellipse(8, 7.5, 7.2, 5.4) & c.Where((_, y) => y < 9.5), Cedar[2]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(6, 4), (9, 5), (11, 7)])
        {
            c.Box(x, y, 1, 1, Cream[3]);
        }
        c.Box(2, 9, 12, 1, Cedar[4]);
    }
}
