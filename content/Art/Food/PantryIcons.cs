namespace Noren.Content.Art;

/// <summary>What is kept on kitchen shelves.</summary>
public static class PantryIcons
{
    public static void Butter(Canvas c)
    {
        c.Fill(c.Polygon((2, 6), (8, 3), (14, 6), (8, 9)), Amber[4]);
        c.Fill(c.Polygon((2, 6), (8, 9), (8, 14), (2, 11)), Amber[3]);
        c.Fill(c.Polygon((14, 6), (8, 9), (8, 14), (14, 11)), Amber[2]);
    }

    public static void Cheese(Canvas c)
    {
        c.Fill(c.Polygon((1, 9), (12, 3), (15, 7), (15, 14), (1, 14)), Amber[3]);
        c.Fill(c.Polygon((1, 9), (12, 3), (15, 7)), Amber[4]);
        c.Fill(c.Disc(6, 12, 1.6) | c.Disc(11.5, 10.5, 1.4), Amber[1]);
    }

    public static void Tofu(Canvas c)
    {
        c.Fill(c.Polygon((2, 6), (8, 3), (14, 6), (8, 9)), Cream[4]);
        c.Fill(c.Polygon((2, 6), (8, 9), (8, 14), (2, 11)), Cream[3]);
        c.Fill(c.Polygon((14, 6), (8, 9), (8, 14), (14, 11)), Cream[2]);
    }

    /// <summary>A pocket of fried tofu.</summary>
    public static void FriedTofu(Canvas c)
    {
        c.Body(c.Polygon((2, 4), (13, 2.5), (14.5, 12), (3.5, 13.5)), Amber[2]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(5, 6), (9, 5), (7, 9), (11, 9)])
        {
            c.Box(x, y, 1, 1, Amber[1]);
        }
    }

    public static void RiceCake(Canvas c)
    {
        c.Body(c.Ellipse(8, 10, 7, 4.4), Cream[4]);
        c.Fill(c.Ellipse(7, 8.6, 3, 1.2), Hinoki[2]);
    }

    public static void Croquette(Canvas c)
    {
        c.Body(c.Ellipse(8, 9, 7, 5), Amber[1]);
        for (int i = 0; i < 8; i++)
        {
            c.Box(3 + i * 5 % 10, 6 + i * 3 % 7, 1, 1, Amber[3]);
        }
    }

    public static void Milk(Canvas c)
    {
        c.Body(c.Polygon((4, 6), (6, 2), (10, 2), (12, 6), (12, 15), (4, 15)), Cream[4]);
        c.Box(4, 8, 8, 3, Indigo[3]);
        c.Box(6, 1, 4, 1, Shu[2]);
    }

    public static void Curry(Canvas c)
    {
        c.Body(c.Rectangle(3, 3, 10, 12), Amber[2]);
        c.Box(3, 3, 10, 2, Shu[2]);
        c.Box(5, 7, 6, 5, Cream[4]);
        c.Fill(c.Ellipse(8, 9.6, 2.4, 1.6), Cedar[2]);
    }

    public static void Sake(Canvas c)
    {
        c.Body(c.Polygon((6.5, 1), (9.5, 1), (9, 5), (12, 9), (12, 15), (4, 15), (4, 9), (7, 5)), Indigo[4]);
        c.Fill(c.Disc(8, 11, 2), Indigo[2]);
    }

    public static void Vinegar(Canvas c)
    {
        c.Body(c.Polygon((6, 5), (10, 5), (11.5, 8), (11.5, 15), (4.5, 15), (4.5, 8)), Amber[1]);
        c.Box(6, 1, 4, 4, Leaf[2]);
        c.Box(5, 10, 6, 3, Cream[4]);
    }

    public static void Sugar(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(2, 8), (8, 8), (5, 3)])
        {
            c.Box(x, y, 6, 6, Cream[3]);
            c.Box(x, y, 6, 2, Cream[4]);
            c.Box(x + 5, y, 1, 6, Cream[1]);
        }
    }

    public static void Oil(Canvas c)
    {
        c.Body(c.Polygon((5, 5), (11, 5), (12.5, 8), (12.5, 15), (3.5, 15), (3.5, 8)), Amber[3]);
        c.Box(6, 1, 4, 4, Sumi[1]);
        c.Fill(c.Disc(8, 11, 2.2), Shu[2]);
    }
}
