namespace Noren.Content.Art;

/// <summary>Pots, bowls and machines of the cooking screens, seen from the front and a little from above.</summary>
public static class Vessels
{
    /// <summary>The four kinds of broth: clear, red, brown, white.</summary>
    public static readonly Ramp[] Broths = [Amber, Shu, Cedar, Cream];

    /// <summary>The surface of a broth, held by its middle.</summary>
    public static Stamp Broth(Ramp ramp, double rx, double ry)
    {
        var c = new Canvas((int)(2 * rx) + 2, (int)(2 * ry) + 2);
        double x = c.Width / 2.0, y = c.Height / 2.0;
        var all = c.Ellipse(x, y, rx, ry);
        c.Fill(all, ramp[1]);
        var open = all & all.Moved(1, 2);
        c.Fill(open, ramp[2]);
        c.Fill(open.Crescent(-3, -2), ramp[3]);
        foreach (var (dx, dy, r) in (ReadOnlySpan<(double, double, double)>)[(-.6, -.1, 2.6), (.5, .35, 2.4), (-.15, .55, 1.8), (.2, -.5, 1.8), (-.4, .5, 1.4)])
        {
            var eye = c.Ellipse(x + dx * rx, y + dy * ry, 1.4 * r, .8 * r);
            c.Fill(eye & all, ramp[3]);
            c.Fill(eye.Lit() & all, ramp[4]);
        }
        return c.ToPicture().InTheMiddle();
    }

    /// <summary>A plain soup bowl, 72 x 41: the bowl, and its front rim.</summary>
    public static (Picture Bowl, Picture Rim) SoupBowl()
    {
        var bowl = new Canvas(72, 41);
        var rim = bowl.Ellipse(36, 13, 35.5, 12.5);
        var wall = bowl.Where((x, y) => y >= 13 && y < 37 && Math.Abs(x - 36) < 35.5 * Math.Sqrt(1 - Math.Pow((y - 13) / 25, 2.2)));
        bowl.Fill(bowl.Ellipse(36, 36, 14, 4.8), Indigo[1]);
        bowl.Fill(wall, Indigo[2]);
        bowl.Fill(wall.Crescent(-9, -1), Indigo[1]);
        bowl.Fill(wall & rim.Moved(0, 6) - rim.Moved(0, 4), Cream[3]);
        bowl.Fill(rim, Indigo[3]);
        var inside = bowl.Ellipse(36, 13.4, 32.5, 10.4);
        bowl.Fill(inside, Cream[4]);
        bowl.Fill(inside.Crescent(3, 3), Cream[2]);
        bowl.Line();
        var front = new Canvas(72, 41);
        var edge = rim - inside & front.Where((_, y) => y > 18);
        front.Fill(edge, Indigo[3]);
        front.Fill(edge.Crescent(0, -1), Indigo[4]);
        return (bowl.ToPicture(), front.ToPicture());
    }

    /// <summary>The machine that rolls and cuts noodles: idle, starting, with noodles coming out.</summary>
    /// <param name="noodles">How far the noodles hang down.</param>
    public static Cel[] NoodleMachine(bool isLit, int turn, int noodles)
    {
        var body = new Canvas(100, 76);
        body.Box(8, 60, 12, 14, Steel[1]);
        body.Box(80, 60, 12, 14, Steel[1]);
        body.Plate(2, 22, 96, 42, 3, Steel[2]);
        body.Plate(3, 23, 94, 8, 2, Steel[4]);
        body.Box(3, 30, 94, 2, Steel[3]);
        body.Box(88, 31, 9, 32, Steel[1]);
        body.Plate(10, 36, 34, 22, 2, Sumi[1]);
        body.Fill(body.Disc(76, 46, 10), Shu[1]);
        body.Fill(body.Disc(76, 46, 8), Shu[2]);
        body.Fill(body.Disc(76, 46, 3), Amber[3]);
        double angle = turn * Math.PI / 4;
        body.Fill(body.Stroke(1.6, (76, 46), (76 + 8 * Math.Cos(angle), 46 + 8 * Math.Sin(angle))), Amber[3]);
        body.Fill(body.Disc(56, 38, 2.4), isLit ? Leaf[3] : Sumi[2]);
        body.Fill(body.Disc(56, 46, 2.4), isLit ? Amber[3] : Sumi[2]);
        body.Fill(body.Disc(56, 54, 2.4), Shu[2]);
        for (int strand = 0; strand < 9 && noodles > 0; strand++)
        {
            body.Box(14 + 3 * strand, 40, 2, noodles + strand % 2, strand % 3 == 0 ? Hinoki[2] : Hinoki[4]);
        }
        body.Line();
        var hopper = new Canvas(100, 26);
        hopper.Body(hopper.Polygon((18, 2), (70, 2), (58, 24), (30, 24)), Steel[3]);
        hopper.Fill(hopper.Ellipse(44, 4, 23, 3), Hinoki[4]);
        hopper.Line();
        return [body.ToPicture(), hopper.ToPicture()];
    }

    /// <summary>A bottle of brine; the wave on its label tells what the noodles will be like.</summary>
    public static void Brine(Canvas c, int x, int wave)
    {
        Ramp[] labels = [Indigo, Teal, Amber, Shu];
        c.Body(c.Polygon((x + 7, 7), (x + 13, 7), (x + 17, 13), (x + 17, 31), (x + 3, 31), (x + 3, 13)), Steel[3]);
        c.Box(x + 7, 1, 6, 6, labels[wave][2]);
        c.Box(x + 4, 16, 12, 11, Cream[4]);
        double swing = wave * 1.3;
        c.Fill(c.Stroke(.8, (x + 5, 21.5), (x + 7.5, 21.5 - swing), (x + 10, 21.5), (x + 12.5, 21.5 + swing), (x + 15, 21.5)), labels[wave][2]);
    }

    /// <summary>A bowl heaped with flour, or with dough that is kneaded.</summary>
    public static Picture FlourBowl(int kneaded = 0)
    {
        var c = new Canvas(24, 30);
        if (kneaded == 0)
        {
            c.Body(c.Polygon((12, 5), (21, 18), (3, 18)) | c.Ellipse(12, 17, 9.5, 3), Cream[4]);
        }
        else
        {
            c.Body(c.Ellipse(12 + kneaded % 2, 15, 9 - kneaded % 2, 4 + kneaded % 3), Hinoki[3]);
        }
        c.Fill(c.Ellipse(12, 17, 11.5, 12) & c.Where((_, y) => y is > 17.5 and < 28), Shu[2]);
        c.Fill(c.Ellipse(12, 17, 11.5, 12) & c.Where((x, y) => y is > 17.5 and < 28 && x > 16), Shu[1]);
        c.Box(1, 17, 22, 1, Shu[3]);
        c.Box(7, 27, 10, 2, Shu[1]);
        c.Line();
        return c.ToPicture();
    }
}
