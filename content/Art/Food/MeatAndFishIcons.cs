namespace Noren.Content.Art;

/// <summary>What comes from farms and from the sea.</summary>
public static class MeatAndFishIcons
{
    public static void BraisedPork(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(1.5, 5.5), (7.5, 2.5)])
        {
            c.Fill(c.Rectangle(x, y, 7, 8), Cedar[1]);
            c.Fill(c.Rectangle(x, y, 7, 2.4), Cedar[2]);
            c.Fill(c.Rectangle(x, y + 3, 7, 1.6), Skin[2]);
            c.Fill(c.Rectangle(x, y + 5.5, 7, 1), Cream[3]);
        }
    }

    public static void Chicken(Canvas c)
    {
        foreach (double y in (ReadOnlySpan<double>)[11, 7.5, 4])
        {
            c.Fill(c.Ellipse(8, y, 6.8, 3), Amber[1]);
            c.Fill(c.Ellipse(8, y - .6, 6, 2.3), Cream[3]);
        }
    }

    /// <summary>A whole chicken for the pot.</summary>
    public static void WholeChicken(Canvas c)
    {
        c.Body(c.Ellipse(7, 9, 6.4, 5.2), Skin[2]);
        c.Body(c.Stroke(1.8, (10, 11), (13.4, 7)), Skin[2]);
        c.Fill(c.Disc(14, 6, 1.6), Cream[4]);
    }

    public static void Meatballs(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(5, 5.5), (11, 6), (8, 11)])
        {
            c.Body(c.Disc(x, y, 3.9), Cedar[2]);
        }
    }

    public static void Sausage(Canvas c)
    {
        c.Body(c.Stroke(2.7, (3.5, 11.5), (7.5, 8), (12.5, 4.5)), Shu[1]);
        c.Fill(c.Stroke(.6, (5, 9), (6.5, 11)) | c.Stroke(.6, (8, 6.8), (9.5, 8.8)), Shu[3]);
    }

    /// <summary>A little sausage cut so that it has legs, and a face.</summary>
    public static void OctopusSausage(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(2, 13), (5.5, 15), (10.5, 15), (14, 13)])
        {
            c.Fill(c.Stroke(1.4, (8, 9), (x, y)), Shu[2]);
        }
        c.Body(c.Ellipse(8, 6, 4.6, 5.2), Shu[3]);
        c.Box(6, 6, 1, 2, Sumi[0]);
        c.Box(10, 6, 1, 2, Sumi[0]);
        c.Fill(c.Ellipse(6.4, 3, 1.6, 1), Shu[4]);
    }

    public static void Bacon(Canvas c)
    {
        c.Fill(c.Stroke(3, (3, 5), (6, 10), (10, 6), (13, 11)), Shu[1]);
        c.Fill(c.Stroke(1.4, (3, 5), (6, 10), (10, 6), (13, 11)), Cream[3]);
        c.Fill(c.Stroke(.7, (3, 5), (6, 10), (10, 6), (13, 11)), Shu[3]);
    }

    public static void Beef(Canvas c)
    {
        c.Body(c.Polygon((2, 5), (7, 2), (13, 4), (14.5, 10), (9, 14), (3, 12)), Shu[1]);
        c.Fill(c.Stroke(.9, (4, 7), (8, 8), (12, 6)) | c.Stroke(.8, (6, 11), (10, 11)), Cream[3]);
    }

    public static void Prawn(Canvas c)
    {
        var body = c.Stroke(2.9, (4, 11), (4, 6), (8, 3.6), (12, 6));
        c.Fill(body, Shu[3]);
        c.Fill(body & c.Stroke(1.2, (4, 11), (4, 6), (8, 3.6), (12, 6)), Cream[4]);
        c.Fill(body & (c.Stroke(.6, (1, 8), (7, 9)) | c.Stroke(.6, (3, 2), (6, 7)) | c.Stroke(.6, (9, 0), (9, 7))), Shu[2]);
        c.Body(c.Polygon((3, 11), (7, 11), (8, 15.5), (5, 14), (1.5, 15.5)), Shu[2]);
    }

    /// <summary>A prawn in batter.</summary>
    public static void FriedPrawn(Canvas c)
    {
        c.Body(c.Stroke(2.9, (4, 11), (11, 5)), Amber[2]);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(4, 9), (7, 9), (8, 6), (10, 4)])
        {
            c.Box(x, y, 1, 1, Amber[4]);
        }
        c.Body(c.Polygon((12, 5), (15.5, 1), (15.5, 5), (13, 7)), Shu[2]);
    }

    public static void Crab(Canvas c)
    {
        c.Fill(c.Stroke(1, (4, 10), (1.5, 13.5)) | c.Stroke(1, (12, 10), (14.5, 13.5)) | c.Stroke(1, (5, 11), (4, 14.8)) | c.Stroke(1, (11, 11), (12, 14.8)), Shu[1]);
        c.Body(c.Disc(3, 4, 2.6) | c.Disc(13, 4, 2.6) | c.Ellipse(8, 9, 5.6, 4), Shu[2]);
        c.Box(6, 7, 1, 2, Sumi[0]);
        c.Box(9, 7, 1, 2, Sumi[0]);
    }

    public static void Scallop(Canvas c)
    {
        c.Body(c.Ellipse(8, 9, 6.6, 5.6), Cream[4]);
        c.Fill(c.Ellipse(8, 7.6, 5, 3.4), Hinoki[3]);
        c.Fill(c.Stroke(.5, (5, 6), (11, 9)) | c.Stroke(.5, (5, 9), (11, 6)), Hinoki[2]);
    }

    public static void Clam(Canvas c)
    {
        c.Body(c.Ellipse(8, 8.5, 7, 5.6), Steel[2]);
        c.Fill(c.Stroke(.6, (8, 14), (3, 5)) | c.Stroke(.6, (8, 14), (8, 3)) | c.Stroke(.6, (8, 14), (13, 5)), Steel[1]);
        c.Fill(c.Ellipse(8, 13.2, 2.4, 1.2), Cream[3]);
    }

    public static void Squid(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(5.5, 6), (10.5, 10)])
        {
            c.Body(c.Ellipse(x, y, 4.9, 4) - c.Ellipse(x, y, 2.2, 1.6), Cream[4]);
        }
    }

    /// <summary>Slices of fish cake with a pink edge.</summary>
    public static void FishCake(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(6, 12), (10, 14)])
        {
            var slice = c.Ellipse(x, y, 5.4, 9) & c.Where((_, py) => py < y);
            c.Fill(slice, Sakura[2]);
            c.Fill(slice & c.Ellipse(x, y + 1, 4.4, 8.4), Cream[4]);
        }
    }

    /// <summary>The dried fish, hard as wood, and curls that were shaved off it.</summary>
    public static void FishFlakes(Canvas c)
    {
        var fish = c.Polygon((1, 8), (4, 3.5), (10, 1.5), (15, 3), (13, 7), (6, 9.5));
        c.Body(fish, Cedar[1]);
        c.Fill(fish & c.Stroke(.7, (4, 6), (12, 3.5)), Cedar[2]);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(1.5, 13.5), (8.5, 12)])
        {
            c.Body(c.Stroke(1.4, (x, y), (x + 1.5, y - 1.5), (x + 3.5, y + .5), (x + 5.5, y - 1)), Skin[2]);
        }
    }

    /// <summary>A handful of dried sardines.</summary>
    public static void Sardines(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(7, 4), (8.5, 8), (6.5, 12)])
        {
            c.Fill(c.Ellipse(x, y, 5.4, 1.9), Steel[3]);
            c.Fill(c.Ellipse(x, y - .7, 5, .9), Indigo[2]);
            c.Fill(c.Polygon((x + 4, y), (x + 7, y - 2), (x + 7, y + 2)), Steel[2]);
        }
    }

    public static void QuailEggs(Canvas c)
    {
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(5, 6), (11, 6.5), (8, 11)])
        {
            c.Body(c.Ellipse(x, y, 3.6, 4.2), Cream[4]);
            c.Box((int)x, (int)y, 1, 1, Cedar[2]);
            c.Box((int)x - 2, (int)y + 1, 1, 1, Cedar[2]);
        }
    }

    /// <summary>An egg whose yolk runs.</summary>
    public static void SoftEgg(Canvas c)
    {
        c.Body(c.Ellipse(8, 9, 7.4, 5.6) | c.Disc(4, 6, 3), Cream[4]);
        c.Body(c.Ellipse(9, 8, 3.6, 3), Amber[2]);
    }
}
