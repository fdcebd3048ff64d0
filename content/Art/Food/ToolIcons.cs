namespace Noren.Content.Art;

/// <summary>What cooks work with.</summary>
public static class ToolIcons
{
    /// <summary>A pot of soup with two handles.</summary>
    public static void CookingPot(Canvas c)
    {
        c.Box(3, 5, 10, 9, Steel[2]);
        c.Box(3, 5, 3, 9, Steel[3]);
        c.Box(11, 5, 2, 9, Steel[1]);
        c.Fill(c.Ellipse(8, 5, 5.4, 2), Steel[4]);
        c.Fill(c.Ellipse(8, 5, 3.8, 1.1), Amber[2]);
        c.Box(1, 7, 2, 2, Sumi[1]);
        c.Box(13, 7, 2, 2, Sumi[1]);
    }

    /// <summary>A ladle of soup.</summary>
    public static void Ladle(Canvas c)
    {
        c.Fill(c.Stroke(1.2, (6.5, 9), (13, 1.8)), Cedar[2]);
        c.Body(c.Ellipse(5.2, 10.8, 4.6, 3.9), Steel[3]);
        c.Fill(c.Ellipse(5.2, 9.8, 3.4, 1.9), Amber[2]);
        c.Fill(c.Ellipse(4.6, 9.4, 1.4, .7), Amber[3]);
    }

    /// <summary>Its little sister.</summary>
    public static void SmallLadle(Canvas c)
    {
        c.Fill(c.Stroke(1, (7, 10), (11, 5)), Cedar[2]);
        c.Body(c.Ellipse(6, 11, 3, 2.6), Steel[3]);
        c.Fill(c.Ellipse(6, 10.4, 2, 1.1), Amber[2]);
    }

    /// <summary>A kitchen knife.</summary>
    public static void Knife(Canvas c)
    {
        c.Box(1, 4, 10, 7, Steel[3]);
        c.Box(1, 4, 10, 2, Steel[2]);
        c.Box(2, 9, 9, 1, Steel[4]);
        c.Box(11, 5, 5, 3, Cedar[2]);
        c.Box(11, 5, 5, 1, Cedar[3]);
        c.Box(9, 5, 1, 1, Steel[1]);
    }
}
