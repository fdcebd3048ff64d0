namespace Noren.Content.Art;

/// <summary>A tree: a heap of pom-poms on a trunk, painted in order. Overlapping balls would show seams.</summary>
public static class Tree
{
    /// <summary>Pom-poms by crown: x from the trunk's middle, y, radius.</summary>
    private static readonly Dictionary<char, (double X, double Y, double R)[]> crowns = new()
    {
        ['A'] = [(-7, 14, 7), (7, 13, 7), (0, 9, 8), (-9, 22, 7), (9, 22, 7), (0, 20, 9.5), (-4, 27, 6.5), (5, 28, 6)],
        ['B'] = [(0, 10, 8), (-8, 16, 7), (8, 16, 7), (0, 19, 9), (-6, 25, 7), (6, 25, 7)],
        ['C'] = [(-6, 12, 7), (6, 12, 7), (-10, 20, 7), (10, 20, 7), (0, 17, 9), (-6, 27, 7), (6, 27, 7), (0, 25, 6)],
    };

    /// <summary>What the steps of leaves turn into.</summary>
    private static readonly Ink[] frost = [Leaf[0], Steel[1], Steel[3], Cream[3], Cream[4]];

    /// <summary>The tree, held by its foot.</summary>
    public static Stamp Draw(char crown, Ramp ramp, bool isFrosted = false)
    {
        var canvas = new Canvas(44, 56);
        canvas.Box(20, 28, 5, 15, Cedar[2]);
        canvas.Box(23, 28, 1, 15, Cedar[1]);
        canvas.Box(20, 34, 5, 2, Cedar[1]);
        foreach (var (x, y, r) in crowns[crown])
        {
            PomPom(canvas, 22 + x, y, r, ramp);
        }
        canvas.Line();
        if (isFrosted)
        {
            Freeze(canvas);
        }
        return new Stamp(canvas.ToPicture(), 22, 42);
    }

    /// <summary>The tree as it looks in a season.</summary>
    public static Stamp Draw(char crown, bool blossoms, Season season) => Draw(crown, season switch
    {
        Season.Spring => blossoms ? Sakura : Leaf,
        Season.Autumn => blossoms ? Shu : Amber,
        Season.MildWinter => Hinoki,
        _ => Leaf,
    }, season == Season.Winter);

    /// <summary>A round bush: azaleas in spring, hydrangeas in summer, red leaves, camellias in the snow.</summary>
    public static Stamp Bush(Season season)
    {
        var canvas = new Canvas(32, 24);
        foreach (var (x, y, r) in (ReadOnlySpan<(double, double, double)>)[(16, 8, 7), (8, 12, 6.5), (24, 12, 6.5), (12, 16, 6.5), (20.5, 16, 6.5)])
        {
            PomPom(canvas, x, y, r, season == Season.Autumn ? Shu : Leaf);
        }
        canvas.Line();
        if (season == Season.Winter)
        {
            Freeze(canvas);
        }
        var blossom = season switch { Season.Summer => Indigo[4], Season.Autumn => Amber[3], Season.Winter => Shu[2], _ => Sakura[3] };
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(13, 4), (18, 7), (6, 10), (10, 13), (24, 10), (26, 15), (15, 16), (20, 18), (8, 18)])
        {
            canvas.Box(x, y, 2, 2, blossom);
            canvas.Box(x + 1, y + 1, 1, 1, blossom.Darker());
        }
        return new Stamp(canvas.ToPicture(), 16, 20);
    }

    /// <summary>A wooden box with a bush.</summary>
    public static Stamp Planter(Ramp ramp, bool isFrosted = false)
    {
        var canvas = new Canvas(22, 24);
        canvas.Box(5, 15, 12, 7, Cedar[2]);
        canvas.Box(13, 15, 4, 7, Cedar[1]);
        canvas.Box(5, 15, 12, 1, Cedar[3]);
        foreach (var (x, y, r) in (ReadOnlySpan<(double, double, double)>)[(7, 11, 4.5), (15, 11, 4.5), (11, 7, 5), (11, 12, 4.5)])
        {
            PomPom(canvas, x, y, r, ramp);
        }
        canvas.Line();
        if (isFrosted)
        {
            Freeze(canvas);
        }
        return new Stamp(canvas.ToPicture(), 11, 20);
    }

    public static void PomPom(Canvas canvas, double x, double y, double r, Ramp ramp)
    {
        var ball = canvas.Disc(x, y, r);
        canvas.Fill(ball, ramp[1]);
        canvas.Fill(ball & canvas.Disc(x - .6, y - 1, r - .6), ramp[2]);
        canvas.Fill(ball & canvas.Ellipse(x - .22 * r, y - .3 * r, .68 * r, .62 * r), ramp[3]);
        if (r > 4)
        {
            canvas.Fill(ball & canvas.Ellipse(x - .36 * r, y - .48 * r, .3 * r, .22 * r), ramp[4]);
        }
    }

    internal static void Freeze(Canvas canvas)
    {
        for (int step = 1; step < Ramp.Steps; step++)
        {
            var leaves = Leaf[step];
            canvas.Fill(canvas.Where(ink => ink == leaves), frost[step]);
        }
    }
}
