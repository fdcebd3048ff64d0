namespace Noren.Content.Art;

/// <summary>The player as nobody else is ever seen: from behind, in his coat with the mark, the band tied.</summary>
public static class FromBehind
{
    private const double X = 20, Y = 19, Radius = 13.5, Shoulder = 31;

    public static Stamp Draw(double scale)
    {
        var canvas = new ScaledCanvas((int)(44 * scale), (int)(54 * scale), 0, 0, scale);
        AddBody(canvas, scale);
        AddHead(canvas, scale);
        canvas.Line();
        int size = Round(11.5 * scale);
        return new Stamp(canvas.ToPicture().Put(Logo.Mark(size), Round(X * scale) - size / 2, Round(32.2 * scale)), Round(20 * scale), Round(51 * scale));
    }

    private static int Round(double value) => (int)Math.Round(value);

    private static void AddBody(ScaledCanvas c, double scale)
    {
        c.Fill(c.Ellipse(X - 4.5, 49, 4.2, 2.2) | c.Ellipse(X + 4.5, 49, 4.2, 2.2), Sumi[1]);
        var bell = c.Polygon((X - 7, Shoulder), (X + 7, Shoulder), (X + 12, 47), (X - 12, 47)) | c.Ellipse(X, 46.5, 12, 2.2) | c.Ellipse(X, Shoulder + 2, 8.4, 4.5);
        c.Fill(bell, Indigo[2]);
        c.Fill(bell.Crescent(Round(-4 * scale), 0), Indigo[1]);
        c.Fill(bell.Crescent(Round(2 * scale), Round(scale)), Indigo[3]);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            var arm = c.Stroke(2.6, (X + side * 9, Shoulder + 4), (X + side * 12, Shoulder + 10));
            c.Fill(arm, Indigo[side < 0 ? 2 : 1]);
            c.Fill(arm.Border() & bell, Indigo[1]);
            c.Fill(c.Disc(X + side * 12.3, Shoulder + 12, 2.4), Skin[side < 0 ? 3 : 2]);
        }
        c.Fill(bell & c.Where((_, y) => y is > 43 and < 45), Cream[4]);
    }

    private static void AddHead(ScaledCanvas c, double scale)
    {
        var skull = c.Ellipse(X, Y, Radius + .6, Radius);
        c.Fill(c.Ellipse(X, Y + 11, 7, 4), Skin[2]);
        c.Fill(skull, Sumi[1]);
        c.Fill(skull.Crescent(Round(-3 * scale), Round(-2 * scale)), Sumi[0]);
        c.Fill(c.Ellipse(X - 5, Y - 8, 5, 2), Sumi[2]);
        for (int strand = -1; strand <= 1; strand++)
        {
            c.Fill(c.Polygon((X + 4.6 * strand - 2.4, Y + 12), (X + 4.6 * strand + 2.4, Y + 12), (X + 4.6 * strand, Y + 16 - Math.Abs(strand))), Sumi[0]);
        }
        c.Fill(skull & c.Where((_, y) => y is > Y - 5 and < Y - .5), Cream[4]);
        c.Fill(skull & c.Where((_, y) => y is > Y - 1.7 and < Y - .5), Cream[2]);
        c.Fill(c.Where((x, y) => Math.Abs(x - X) < 2.2 && y is > Y - 5.5 and < Y), Cream[3]);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            var end = c.Polygon((X + side, Y - 3), (X + side * 7, Y + 5), (X + side * 3, Y + 7));
            c.Fill(end.Thickened(), Sumi[0]);
            c.Fill(end, Cream[4]);
            c.Fill(end.Crescent(-1, -1), Cream[2]);
        }
    }
}
