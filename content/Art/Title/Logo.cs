namespace Noren.Content.Art;

/// <summary>The logo: brush letters on three flaps of a noren.</summary>
public static class Logo
{
    private const int Flap = 68, ClothHeight = 82;

    /// <summary>The whole logo, 212 x 92.</summary>
    public static Picture Draw()
    {
        var canvas = new Canvas(212, 92);
        DrawCloth(canvas);
        DrawLetters(canvas, 4 + Flap / 2.0, 43, Flap);
        DrawRod(canvas, 212);
        return canvas.ToPicture();
    }

    /// <summary>The cloth and its rod without letters.</summary>
    public static Picture Cloth()
    {
        var canvas = new Canvas(212, 92);
        DrawCloth(canvas);
        DrawRod(canvas, 212);
        return canvas.ToPicture();
    }

    /// <summary>The letters alone.</summary>
    public static Picture Letters()
    {
        var canvas = new Canvas(212, 92);
        DrawLetters(canvas, 4 + Flap / 2.0, 43, Flap);
        return canvas.ToPicture();
    }

    /// <summary>The mark: の on a slice of naruto that looks alike after every twelfth of a turn.</summary>
    /// <param name="turn">How far the swirl has turned, in twelfths.</param>
    public static Picture Mark(int size, int turn = 0)
    {
        double scale = size / 68.0;
        var c = new ScaledCanvas(size, size, 0, 0, scale);
        var slice = NarutoSlice(c, 34, 34);
        c.Fill(slice, Cream[4]);
        c.Fill(slice.Crescent(-2, -2), Cream[3]);
        var no = Brush.Letter(c, 'の', 10, 9.5, turn * Math.PI / 6);
        c.Fill(no, Sakura[2]);
        c.Fill(no.Crescent(0, 1), Sakura[3]);
        c.Line(1);
        return c.ToPicture();
    }

    /// <summary>A disc with 12 lobes on its edge, as a slice of naruto.</summary>
    public static Mask NarutoSlice(Canvas canvas, double x, double y)
    {
        var mask = canvas.Disc(x, y, 28);
        for (int lobe = 0; lobe < 12; lobe++)
        {
            double turn = lobe * Math.PI / 6 + .26;
            mask |= canvas.Disc(x + 28 * Math.Cos(turn), y + 28 * Math.Sin(turn), 5.4);
        }
        return mask;
    }

    /// <summary>Three flaps with folds, hem lines and open slits between them.</summary>
    private static void DrawCloth(Canvas c)
    {
        const int width = 3 * Flap, height = ClothHeight;
        c.Box(4, 5, width, height, Indigo[2]);
        c.Box(4, 5, width, 3, Indigo[1]);
        c.Box(4, height - 5, width, 2, Indigo[4]);
        c.Box(4, height + 3, width, 2, Indigo[1]);
        for (int left = 4; left < width; left += Flap)
        {
            c.Box(left + 6, 8, 1, height - 14, Indigo[1]);
            c.Box(left + Flap - 8, 8, 1, height - 14, Indigo[1]);
        }
        for (int slit = 4 + Flap; slit < width; slit += Flap)
        {
            c.Box(slit - 1, 12, 2, height - 7, Indigo[0]);
            c.Box(slit - 1, height - 14, 2, 19, Ink.None);
            c.Box(slit - 2, height + 2, 4, 3, Ink.None);
        }
    }

    /// <summary>The rod with its amber ends.</summary>
    internal static void DrawRod(Canvas c, int width)
    {
        c.Box(0, 1, width, 5, Cedar[0]);
        c.Box(1, 2, width - 2, 3, Cedar[2]);
        c.Box(1, 2, width - 2, 1, Cedar[4]);
        foreach (int x in (ReadOnlySpan<int>)[0, width - 6])
        {
            c.Box(x, 0, 6, 7, Amber[0]);
            c.Box(x + 1, 1, 4, 5, Amber[2]);
            c.Box(x + 1, 1, 4, 2, Amber[3]);
        }
    }

    /// <summary>の on a slice of naruto, れ and ん straight on the cloth.</summary>
    /// <param name="step">From the middle of a flap to that of the next.</param>
    internal static void DrawLetters(Canvas c, double middle, double y, double step)
    {
        var slice = NarutoSlice(c, middle, y);
        c.Fill(NarutoSlice(c, middle, y + 2), Indigo[1]);
        c.Fill(slice, Cream[4]);
        c.Fill(slice.Crescent(-2, -3), Cream[3]);
        var no = Brush.Letter(c, 'の', middle - 24, y - 24.5);
        c.Fill(no, Sakura[2]);
        c.Fill(no.Crescent(0, 2), Sakura[3]);
        foreach (var (flap, letter) in (ReadOnlySpan<(int, char)>)[(1, 'れ'), (2, 'ん')])
        {
            var mask = Brush.Letter(c, letter, middle + flap * step - 24, y - 24);
            c.Fill(mask.Moved(1, 2), Indigo[1]);
            c.Fill(mask, Cream[4]);
            c.Fill(mask.Crescent(0, -3), Cream[3]);
        }
    }
}
