namespace Noren.Content.Drawing;

/// <summary>Tiles of ground and the shadows that fall on it.</summary>
public static class Ground
{
    /// <summary>One cell of ground, 60 x 29 pixels. The surface answers for (a, b).</summary>
    public static Stamp Tile(Func<double, double, Ink> ground, int size = 30)
    {
        var solids = new Solids(size, size, 0);
        solids.Box(0, size, 0, size, -1, 0, (face, a, b, _) => face == Face.Top ? ground(a, b) : Ink.None, false);
        return solids.ToStamp();
    }

    /// <summary>The same cut to its 60 x 29 pixels, or those of a smaller map.</summary>
    public static Picture Cell(Func<double, double, Ink> ground, int size = 30)
    {
        var tile = Tile(ground, size);
        return tile.Picture.Cut(tile.X - size, tile.Y, 2 * size, size - 1);
    }

    /// <summary>Moves what is held by its cell's top corner to where the game draws cells: 30 to the left.</summary>
    public static Stamp OnCell(this Stamp stamp) => stamp.Trimmed().Moved(30, 0);

    /// <summary>The shadow of a box: the points from which a way of (-0.30, +0.10) for each unit of height meets it.</summary>
    public static Stamp BoxShadow(int a1, int a2, int b1, int b2, int h1, int h2)
    {
        const int x0 = 72, y0 = 52;
        var canvas = new Canvas(a2 + b2 + 2 * x0, (a2 + b2) / 2 + 2 * y0);
        var shadow = canvas.Where((px, py) =>
        {
            double x = px - x0 - b2, y = py + .5 - y0, a = y + x / 2, b = y - x / 2;
            double low = Math.Max(Math.Max((a - a2) / .3, (b1 - b) / .1), h1);
            double high = Math.Min(Math.Min((a - a1) / .3, (b2 - b) / .1), h2);
            return high > low;
        });
        canvas.Fill(shadow, Indigo[0]);
        return new Stamp(canvas.Washed(Palette.GroundShadow), x0 + b2, y0);
    }

    /// <summary>The shadow of a person, a tree or another round thing.</summary>
    public static Picture RoundShadow(int width, int height)
    {
        var canvas = new Canvas(width, height);
        canvas.Fill(canvas.Ellipse(width / 2.0, height / 2.0, width / 2.0, height / 2.0), Indigo[0]);
        return canvas.Washed(Palette.GroundShadow);
    }
}
