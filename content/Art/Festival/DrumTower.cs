namespace Noren.Content.Art;

/// <summary>The tower in the middle of a festival: a floor for the drum, with two who beat it.</summary>
public static class DrumTower
{
    private const int Width = 74, Height = 128, Middle = Width / 2;

    /// <summary>Held by its foot.</summary>
    public static Stamp Tower()
    {
        var c = new Canvas(Width, Height);
        foreach (int x in (ReadOnlySpan<int>)[12, Width - 16])
        {
            c.Box(x, 20, 4, Height - 21, Cedar[2]);
            c.Box(x, 20, 1, Height - 21, Cedar[3]);
            c.Box(x + 3, 20, 1, Height - 21, Cedar[1]);
        }
        c.Fill(c.Stroke(1.3, (14, 122), (Width - 14, 84)) | c.Stroke(1.3, (14, 84), (Width - 14, 122)), Cedar[1]);
        c.Box(10, 82, Width - 20, 3, Cedar[3]);
        DrawFloor(c);
        DrawRoof(c);
        c.Line();
        return new Stamp(c.ToPicture(), Middle, Height - 2);
    }

    /// <summary>Seen from its skin, held by the foot of its stand.</summary>
    public static Stamp Drum()
    {
        var c = new Canvas(26, 27);
        c.Fill(c.Stroke(1.5, (6, 25), (10, 16)) | c.Stroke(1.5, (20, 25), (16, 16)), Cedar[2]);
        c.Fill(c.Ellipse(13, 12, 12, 11.6), Shu[1]);
        c.Fill(c.Ellipse(12.4, 11.6, 11, 10.8), Shu[2]);
        c.Fill(c.Disc(13, 12, 9), Hinoki[2]);
        c.Fill(c.Disc(12.6, 11.6, 8.4), Cream[4]);
        for (int nail = 0; nail < 12; nail++)
        {
            double turn = nail * Math.Tau / 12;
            c.Box((int)Math.Round(12.6 + 10.3 * Math.Cos(turn)), (int)Math.Round(11.6 + 10.1 * Math.Sin(turn)), 1, 1, Amber[3]);
        }
        c.Grid([.. Props.Small["mark"].Select(row => row.Replace('w', '.'))], 8, 7);
        c.Line();
        return new Stamp(c.ToPicture(), 13, 25);
    }

    /// <summary>One of the two with his stick, which is up or on the drum.</summary>
    public static Stamp Drummer(bool isRight, bool strikes)
    {
        var drummer = new Person { Head = "band", Torso = "happi", Cloth = Shu, Second = Amber, Mood = strikes ? Mood.Surprised : Mood.Smiling }.Draw();
        var c = new Canvas(20, 20);
        var (x, y) = strikes ? (17, 13) : (14, 2);
        c.Fill(c.Stroke(1, (5, 12), (x, y)), Hinoki[3]);
        c.Line();
        c.Box(4, 11, 3, 3, Skin[3]);
        var whole = drummer.With(new Stamp(c.ToPicture(), 5, 12), 6, strikes ? -8 : -10);
        return isRight ? whole.Mirrored() : whole;
    }

    private static void DrawFloor(Canvas c)
    {
        c.Box(5, 58, Width - 10, 4, Cedar[3]);
        c.Box(5, 61, Width - 10, 1, Cedar[1]);
        for (int x = 6, stripe = 0; x < Width - 6; x += 7, stripe++)
        {
            int width = Math.Min(7, Width - 6 - x);
            var ramp = stripe % 2 == 0 ? Shu[2] : Cream[4];
            c.Box(x, 62, width, 16, ramp);
            c.Box(x + width - 1, 62, 1, 16, ramp.Darker());
        }
        c.Box(6, 76, Width - 12, 2, Indigo[2]);
        c.Box(6, 48, Width - 12, 2, Cedar[3]);
        for (int x = 8; x < Width - 8; x += 8)
        {
            c.Box(x, 50, 2, 8, Cedar[2]);
        }
    }

    private static void DrawRoof(Canvas c)
    {
        var roof = c.Polygon((Middle - 8, 3), (Middle + 8, 3), (Width - 2, 18), (2, 18));
        c.Fill(roof, Indigo[2]);
        c.Fill(roof & c.Where((x, _) => x < Middle), Indigo[3]);
        c.Box(2, 18, Width - 4, 3, Indigo[1]);
        c.Box(Middle - 9, 2, 18, 2, Indigo[4]);
        for (int rib = -4; rib <= 4; rib++)
        {
            c.Fill(c.Stroke(.55, (Middle + 2 * rib, 4), (Middle + 8 * rib, 18)) & roof, Indigo[rib < 0 ? 2 : 1]);
        }
    }
}
