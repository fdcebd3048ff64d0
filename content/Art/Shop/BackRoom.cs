namespace Noren.Content.Art;

/// <summary>The room behind the shop: on one side the player's own things in the daylight, on the other what costs medals, behind a curtain.</summary>
public static class BackRoom
{
    /// <summary>The light of a window that isn't in the picture.</summary>
    public static Picture Sunlight()
    {
        var c = new Canvas(200, 66);
        c.Fill(c.Polygon((0, 0), (110, 0), (196, 66), (86, 66)), Cream[4]);
        return c.ToPicture();
    }

    /// <summary>A cat that beckons luck.</summary>
    public static Picture LuckyCat()
    {
        var c = new Canvas(34, 40);
        c.Body(c.Ellipse(16, 30, 11, 9), Cream[4]);
        c.Body(c.Stroke(3, (25, 26), (28, 16), (27, 9)), Cream[4]);
        c.Body(c.Disc(15, 15, 9.5) | c.Polygon((6, 11), (6, 1), (13, 7)) | c.Polygon((17, 7), (24, 1), (24, 11)), Cream[4]);
        c.Fill(c.Polygon((8, 9), (8, 4), (11, 7)) | c.Polygon((19, 7), (22, 4), (22, 9)), Shu[2]);
        c.Fill(c.Rectangle(7, 23, 17, 3), Shu[2]);
        c.Fill(c.Disc(15, 27, 2.6), Amber[3]);
        c.Line();
        c.Fill(c.Stroke(.7, (9, 15), (11, 13), (13, 15)) | c.Stroke(.7, (17, 15), (19, 13), (21, 15)), Sumi[0]);
        c.Box(14, 17, 2, 1, Shu[1]);
        return c.ToPicture();
    }

    /// <summary>A curtain that is drawn aside, for the left or the right.</summary>
    public static Picture Curtain(bool isRight)
    {
        const int width = 34;
        var c = new Canvas(width, 70);
        var cloth = isRight ? c.Polygon((width, 0), (0, 0), (8, 30), (26, 66), (width, 70)) : c.Polygon((0, 0), (26, 0), (20, 30), (6, 66), (0, 70));
        c.Fill(cloth, Shu[1]);
        for (int x = 0; x < width + 20; x += 7)
        {
            c.Fill(cloth & c.Where((px, py) => Math.Abs((isRight ? width - px : px) + py * .25 - x) < 1.4), Shu[2]);
        }
        c.Fill(cloth & c.Where((_, y) => y is > 50 and < 54), Amber[2]);
        return c.ToPicture();
    }

    /// <summary>The cloth above it, 16 wide, to be laid side by side.</summary>
    public static Picture Valance()
    {
        var c = new Canvas(16, 16);
        c.Box(0, 0, 16, 9, Shu[1]);
        c.Fill(c.Ellipse(8, 9, 8, 6), Shu[2]);
        c.Fill(c.Ellipse(8, 9, 8, 6) & c.Where((_, y) => y > 12.5), Amber[2]);
        c.Box(0, 0, 16, 4, Shu[1]);
        return c.ToPicture();
    }

    /// <summary>Something precious: a line of cream round it, then one of amber.</summary>
    public static Picture Glowing(Picture thing)
    {
        var target = new Picture(thing.Width + 4, thing.Height + 4);
        foreach (var (reach, colour) in new[] { (2, Amber[3].Colour), (1, Cream[4].Colour) })
        {
            for (int i = 0; i < thing.Pixels.Length; i++)
            {
                if (thing.Pixels[i] >> 24 != 0)
                {
                    Surround(target, i % thing.Width + 2, i / thing.Width + 2, reach, colour);
                }
            }
        }
        return target.Put(thing, 2, 2);
    }

    private static void Surround(Picture target, int x, int y, int reach, uint colour)
    {
        for (int dy = -reach; dy <= reach; dy++)
        {
            for (int dx = Math.Abs(dy) - reach; dx <= reach - Math.Abs(dy); dx++)
            {
                target.Pixels[(y + dy) * target.Width + x + dx] = colour;
            }
        }
    }
}
