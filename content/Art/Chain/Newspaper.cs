namespace Noren.Content.Art;

/// <summary>The paper of the town, and the abacus on which a month is counted.</summary>
public static class Newspaper
{
    public const int AbacusWidth = 104, AbacusHeight = 43;

    private const int Rods = 8;

    /// <summary>The name from top to bottom on dyed cloth.</summary>
    public static Picture Masthead()
    {
        const string name = "のれん新聞";
        var picture = new Picture(24, 92);
        for (int y = 0; y < 92; y += 10)
        {
            picture.Put(Panels.Waves(Indigo[0], Indigo[1]), 0, y).Put(Panels.Waves(Indigo[0], Indigo[1]), 20, y);
        }
        var c = new Canvas(24, 92);
        for (int i = 0; i < name.Length; i++)
        {
            c.Fill(Lettering.Large.Sign(name[i]).Moved(6, 4 + 17 * i), Cream[4]);
        }
        return picture.Put(c.ToPicture(), 0, 0);
    }

    /// <summary>The street before the shop, as the paper prints it.</summary>
    public static Picture Photograph()
    {
        const int width = PaperStories.Width, height = PaperStories.Height, road = 63;
        var picture = Backdrops.Street(width, height);
        var c = new Canvas(width, height);
        c.Box(0, road, width, height - road, Hinoki[3]);
        c.Box(0, road, width, 1, Hinoki[1]);
        c.Box(0, road + 9, width, 1, Hinoki[2]);
        // The shop.
        c.Box(12, 26, 70, 41, Cedar[3]);
        for (int x = 18; x < 82; x += 7)
        {
            c.Box(x, 26, 1, 41, Cedar[2]);
        }
        c.Body(c.Polygon((4, 28), (14, 12), (80, 12), (90, 28)), Indigo[2]);
        c.Box(4, 27, 86, 2, Indigo[0]);
        c.Box(26, 31, 42, 36, Amber[4]);
        c.Box(46, 31, 2, 36, Cedar[1]);
        for (int i = 0; i < 3; i++)
        {
            c.Box(24 + 15 * i, 30, 14, 15, Indigo[2]);
            c.Box(24 + 15 * i, 43, 14, 1, Indigo[4]);
        }
        c.Fill(c.Disc(46, 37, 5), Cream[4]);
        c.Fill(c.Disc(46, 37, 2.6) - c.Disc(46.6, 37.4, 1.4), Sakura[2]);
        c.Body(c.Ellipse(17, 44, 4, 6), Shu[2]);
        c.Body(c.Ellipse(77, 44, 4, 6), Shu[2]);
        return picture.Put(c.ToPicture(), 0, 0);
    }

    /// <summary>Two panes, through which the game shows the town.</summary>
    public static Picture Window()
    {
        const int width = 70, height = 33;
        var c = new Canvas(width, height);
        var glass = c.Rectangle(3, 3, width - 6, height - 6);
        c.Fill(c.Rectangle(0, 0, width, height) - glass, Cedar[0]);
        c.Fill(c.Rectangle(1, 1, width - 2, height - 2) - glass, Cedar[3]);
        c.Box(width / 2 - 1, 2, 2, height - 4, Cedar[3]);
        c.Box(1, height - 3, width - 2, 2, Cedar[2]);
        return c.ToPicture();
    }

    /// <summary>The frame with its rods; the beads come later.</summary>
    public static Picture Abacus()
    {
        var c = new Canvas(AbacusWidth, AbacusHeight);
        c.Plate(0, 0, AbacusWidth, AbacusHeight, 2, Cedar[0]);
        c.Box(1, 1, AbacusWidth - 2, AbacusHeight - 2, Cedar[2]);
        c.Box(1, 1, AbacusWidth - 2, 1, Cedar[3]);
        c.Box(4, 4, AbacusWidth - 8, AbacusHeight - 8, Sumi[0]);
        for (int i = 0; i < Rods; i++)
        {
            c.Box(10 + 12 * i, 4, 1, AbacusHeight - 8, Hinoki[2]);
        }
        c.Box(4, 14, AbacusWidth - 8, 2, Cream[4]);
        return c.ToPicture();
    }

    /// <summary>At rest, and one that counts.</summary>
    public static IEnumerable<Picture> Beads()
    {
        foreach (var ramp in (Ramp[])[Cedar, Amber])
        {
            var c = new Canvas(9, 5);
            c.Fill(c.Polygon((0, 2.5), (2.5, 0), (6.5, 0), (9, 2.5), (6.5, 5), (2.5, 5)), ramp[2]);
            c.Box(2, 0, 5, 1, ramp[3]);
            c.Box(2, 4, 5, 1, ramp[1]);
            yield return c.ToPicture();
        }
    }
}
