namespace Noren.Content.Art;

/// <summary>The big bowl, seen a little from above.</summary>
public sealed class BigBowl : Canvas
{
    private static readonly (double X, double Y, double R)[] eyesOfFat =
        [(-43, 2, 3.4), (-37, 13, 2.4), (42, 10, 3.2), (33, 20, 2.2), (-14, 26, 2.8), (13, 26, 2.2)];

    private readonly Ramp ramp, soup;
    private readonly double scale, x0, y0, rx, ry;
    private readonly Mask rim;

    private BigBowl(Ramp ramp, Ramp soup, int width) : base(width, (int)(80 * (width / 120.0)) + 2)
    {
        (this.ramp, this.soup, scale) = (ramp, soup, width / 120.0);
        (x0, y0, rx, ry) = (width / 2.0, 30 * scale, width / 2.0 - .5, width / 4.0 - .5);
        rim = Ellipse(x0, y0, rx, ry);
    }

    /// <param name="width">The height is two thirds of it.</param>
    public static Picture Draw(Ramp ramp, Ramp soup, int width = 120, bool hasNoodles = true)
    {
        var bowl = new BigBowl(ramp, soup, width);
        bowl.PaintWall();
        var inside = bowl.PaintInside();
        bowl.PaintSoup(inside, hasNoodles);
        bowl.PaintLines(inside);
        return bowl.ToPicture();
    }

    /// <summary>The bowl with nothing in it.</summary>
    public static Picture Empty(Ramp ramp, int width)
    {
        var bowl = new BigBowl(ramp, Cream, width);
        bowl.PaintWall();
        bowl.PaintLines(bowl.PaintInside());
        return bowl.ToPicture();
    }

    /// <summary>What fills a bowl of this size, to be laid on an empty one: soup, or noodles of a thickness.</summary>
    public static Picture Filling(int width, Ramp? soup, int? thickness)
    {
        var bowl = new BigBowl(Shu, soup ?? Amber, width);
        var inside = bowl.PaintInside();
        bowl.Clear(bowl.Painted);
        if (soup != null)
        {
            bowl.PaintSoup(inside, false);
        }
        else
        {
            var heap = inside & bowl.Ellipse(bowl.x0, bowl.y0 + 6 * bowl.scale, bowl.rx - 14 * bowl.scale, bowl.ry - 11 * bowl.scale);
            NoodleHeap.Comb(bowl, heap, bowl.x0, bowl.y0, 1, bowl.scale, thickness + 3 ?? 4);
            bowl.Fill(heap.Crescent(0, -1) | heap.Crescent(-1, 0) | heap.Crescent(1, 0), Hinoki[2]);
        }
        return bowl.ToPicture();
    }

    private int Whole(double length) => (int)(length * scale);

    /// <summary>The foot and the wall below the rim, darker at the right, with two bands.</summary>
    private void PaintWall()
    {
        var foot = Ellipse(x0, 67 * scale, 23 * scale, 9.5 * scale) & Where((_, y) => y > 60 * scale);
        Fill(foot, ramp[2]);
        Fill(foot.Crescent(-Whole(8), 0), ramp[1]);
        var wall = Where((x, y) => y >= y0 && y < 71 * scale
            && Math.Abs(x - x0) < rx * Math.Sqrt(1 - Math.Pow(Math.Clamp((y - y0) / (42 * scale), 0, 1), 2.2)));
        var shade = wall.Crescent(-Whole(16), -1);
        Fill(wall, ramp[2]);
        Fill(shade, ramp[1]);
        foreach (var (below, width) in (ReadOnlySpan<(int, int)>)[(Whole(6), Whole(2)), (Whole(10), Whole(1))])
        {
            var band = wall & rim.Moved(0, below + width) - rim.Moved(0, below);
            Fill(band, Cream[3]);
            Fill(band & shade, Cream[1]);
        }
    }

    /// <summary>The rim, and the white inside with its shade.</summary>
    private Mask PaintInside()
    {
        Fill(rim, ramp[3]);
        double width = 4 * Math.Pow(scale, .6);
        var inside = Ellipse(x0, y0 + .5, rx - width, ry - .8 * width);
        Fill(inside, Cream[4]);
        Fill(inside.Crescent(Whole(5), Whole(4)), Cream[2]);
        return inside;
    }

    /// <summary>The soup with a dark edge and a light crescent, noodles and a few eyes of fat.</summary>
    private void PaintSoup(Mask inside, bool hasNoodles)
    {
        var all = inside & Ellipse(x0, y0 + 4.5 * scale, rx - 7.5 * scale, ry - 6.7 * scale);
        var open = all & all.Moved(2, 3);
        Fill(all, soup[1]);
        Fill(open, soup[2]);
        Fill(open.Crescent(-3, -3), soup[3]);
        if (hasNoodles)
        {
            var heap = open & Ellipse(x0, y0 + 6 * scale, rx - 14 * scale, ry - 11 * scale);
            NoodleHeap.Comb(this, heap, x0, y0, 1, scale);
            Fill(heap.Crescent(0, -1) | heap.Crescent(-1, 0) | heap.Crescent(1, 0), Hinoki[2]);
        }
        foreach (var (dx, dy, r) in eyesOfFat)
        {
            double x = x0 + dx * scale, y = y0 + dy * scale;
            var eye = all & Ellipse(x, y, 1.4 * r, .8 * r);
            Fill(eye, soup[3]);
            Fill(eye & Ellipse(x - .5, y - .4, .7 * r, .4 * r), soup[4]);
        }
    }

    /// <summary>The light along the front of the rim, the line round the bowl and the one round its inside.</summary>
    private void PaintLines(Mask inside)
    {
        var front = rim.Crescent(0, -1);
        Fill(front, ramp[4]);
        Fill(front & Where((x, _) => x >= x0 + 34 * scale), ramp[2]);
        Fill(Painted.Border(), ramp[0]);
        Fill(inside.Border(), ramp[1]);
    }
}
