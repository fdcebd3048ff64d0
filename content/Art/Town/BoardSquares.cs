namespace Noren.Content.Art;

/// <summary>Small dice, and the weather on a board's squares.</summary>
public static class BoardSquares
{
    /// <summary>A die that shows its eyes on the upper face.</summary>
    public static Picture Die(int eyes, int size, int turn = 0)
    {
        var c = new ScaledCanvas(size, size, 0, 0, size / 20.0);
        double tilt = turn * .4;
        c.Fill(c.Polygon((10, 1 + tilt), (19, 5.5 - tilt), (10, 10 + tilt), (1, 5.5 + tilt)), Cream[4]);
        c.Fill(c.Polygon((1, 5.5 + tilt), (10, 10 + tilt), (10, 19), (1.5, 14.5)), Cream[3]);
        c.Fill(c.Polygon((19, 5.5 - tilt), (10, 10 + tilt), (10, 19), (18.5, 14.5)), Cream[2]);
        foreach (var (a, b) in Art.Die.Places(eyes))
        {
            c.Fill(c.Ellipse(10 + (a - b) * 2.3, 5.5 + (a + b) * 1.15, eyes == 1 ? 2.4 : 1.4, eyes == 1 ? 1.3 : .9), eyes == 1 ? Shu[2] : Sumi[0]);
        }
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(4, 10), (7, 14)])
        {
            c.Fill(c.Ellipse(x, y + tilt, 1, 1.4), Sumi[0]);
        }
        c.Fill(c.Ellipse(14.5, 12, 1.4, 1.9), eyes == 1 ? Sumi[0] : Shu[2]);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>A whirl that code turns by showing frame after frame.</summary>
    public static Picture Whirlpool(int step)
    {
        var c = new Canvas(30, 14);
        c.Fill(c.Ellipse(15, 7, 14, 6.4), Indigo[3]);
        for (int i = 0; i < 60; i++)
        {
            double turn = i * .22 + step * Math.PI / 3, way = i / 60.0;
            c.Fill(c.Disc(15 + 13 * way * Math.Cos(turn), 7 + 5.6 * way * Math.Sin(turn), .8), Cream[4]);
        }
        c.Line(1);
        return c.ToPicture();
    }

    public static Picture Tornado(int step)
    {
        var c = new Canvas(24, 28);
        for (int ring = 0; ring < 6; ring++)
        {
            double sway = Math.Sin(ring * .9 + step * Math.PI / 2) * 1.8;
            c.Fill(c.Ellipse(12 + sway, 25 - ring * 4, 2 + ring * 1.6, 2.6), Steel[ring % 2 == 0 ? 3 : 4]);
        }
        c.Line(1);
        return c.ToPicture();
    }

    public static Picture Magma(int step)
    {
        var c = new Canvas(30, 18);
        c.Fill(c.Ellipse(15, 11, 14, 6.4), Shu[2]);
        c.Fill(c.Ellipse(14, 11, 9, 3.6), Amber[2]);
        c.Fill(c.Ellipse(13, 10.6, 4, 1.6), Amber[4]);
        for (int bubble = 0; bubble < 3; bubble++)
        {
            c.Body(c.Disc(8 + bubble * 6, 10 - (bubble + step) % 3 * 3, 2), Amber[3]);
        }
        c.Line();
        return c.ToPicture();
    }
}
