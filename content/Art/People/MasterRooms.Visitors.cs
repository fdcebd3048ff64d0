namespace Noren.Content.Art;

// The masters who come to one or two regions only.
public static partial class MasterRooms
{
    private static readonly Figure yae = new() { Hairstyle = "bun", Hair = Sumi, Cloth = Leaf, Second = Leaf, Dress = "apron", Extras = ["kerchief"] };

    private static readonly Figure yone = new() { Hairstyle = "perm", Hair = Steel, Cloth = Wisteria, Second = Amber, Dress = "kimono", Extras = ["glasses"] };

    private static readonly Figure gon = new() { Hairstyle = "bald", Hair = Steel, Cloth = Cedar, Second = Shu, Dress = "kimono", Extras = ["moustache", "beard", "brows"] };

    private static readonly Figure riki = new() { Hairstyle = "spiky", Hair = Steel, Cloth = Shu, Second = Cream, Dress = "happi", Extras = ["band"], Mood = Mood.Smiling };

    /// <summary>Three pots, and more steam than kitchen.</summary>
    public static Picture SteamKitchen()
    {
        var c = Room(Cedar[3], Stone[3]);
        for (int x = 0; x < Width; x += 24)
        {
            c.Box(x, 4, 1, 73, Cedar[2]);
        }
        c.Box(0, 60, Width, 17, Steel[2]);
        c.Box(0, 60, Width, 2, Steel[4]);
        foreach (int x in (ReadOnlySpan<int>)[52, 116, 180, 244, 308, 372])
        {
            c.Body(c.Rectangle(x - 20, 40, 40, 21), Steel[3]);
            c.Box(x - 23, 38, 46, 4, Steel[4]);
            c.Box(x - 23, 42, 46, 1, Steel[1]);
            c.Fill(c.Disc(x - 12, 30, 9) | c.Disc(x + 2, 25, 12) | c.Disc(x + 13, 31, 8) | c.Disc(x - 6, 12, 8) | c.Disc(x + 8, 8, 10), Cream[4]);
            c.Fill(c.Disc(x - 10, 33, 6) | c.Disc(x + 6, 30, 7) | c.Disc(x + 9, 11, 6), Cream[3]);
        }
        return c.ToPicture().Put(HangingScroll("湯気"), 7, 9);
    }

    /// <summary>Coins by the hundred, each where it belongs.</summary>
    public static Picture CountingRoom()
    {
        var c = Room(Hinoki[4], Cedar[3]);
        for (int y = 24; y < 70; y += 22)
        {
            c.Box(150, y, Width - 150, 3, Cedar[2]);
            c.Box(150, y + 3, Width - 150, 1, Cedar[1]);
            for (int x = 156; x < Width - 6; x += 13)
            {
                int coins = 2 + x * 7 / 13 % 5;
                c.Box(x, y - 2 * coins - 1, 9, 2 * coins + 1, Amber[3]);
                for (int coin = 0; coin <= coins; coin++)
                {
                    c.Box(x, y - 2 * coin - 1, 9, 1, Amber[1]);
                }
            }
        }
        return c.ToPicture().Put(Newspaper.Abacus(), 36, 14).Put(HangingScroll("三円"), 7, 9);
    }

    /// <summary>Between the pillars of a temple gate, where such faces are usual. He has brought a mirror to practise.</summary>
    public static Picture TempleGate()
    {
        var c = Room(Indigo[4], Stone[4]);
        c.Box(0, 4, Width, 12, Shu[2]);
        c.Box(0, 16, Width, 2, Shu[0]);
        for (int x = 0; x < Width; x += 16)
        {
            c.Box(x, 7, 8, 6, Cream[4]);
        }
        for (int x = 36; x < Width; x += 122)
        {
            c.Box(x, 16, 13, 64, Shu[2]);
            c.Box(x, 16, 3, 64, Shu[3]);
            c.Box(x + 11, 16, 2, 64, Shu[1]);
            c.Box(x - 3, 76, 19, 6, Stone[2]);
        }
        c.Body(c.Ellipse(132, 44, 13, 17), Cedar[2]);
        c.Fill(c.Ellipse(132, 44, 10, 14), Steel[4]);
        c.Fill(c.Stroke(1, (126, 44), (134, 34)) | c.Stroke(1, (130, 50), (139, 39)), Cream[4]);
        return c.ToPicture().Put(HangingScroll("笑え"), 7, 9);
    }

    /// <summary>Mountains that answer.</summary>
    public static Picture Echo()
    {
        var c = Room(Indigo[4], Grass[3]);
        foreach (var (x, height, ramp) in (ReadOnlySpan<(int, int, Ramp)>)[(30, 40, Steel), (150, 50, Steel), (270, 44, Steel), (370, 52, Steel), (90, 30, Leaf), (215, 34, Leaf), (330, 28, Leaf)])
        {
            var mountain = c.Polygon((x - 1.5 * height, Floor), (x, Floor - height), (x + 1.5 * height, Floor));
            c.Fill(mountain, ramp[3]);
            c.Fill(mountain & c.Where((px, _) => px > x), ramp[2]);
            if (ramp == Steel)
            {
                c.Fill(mountain & c.Where((px, py) => py < Floor - height + 9 + (int)px % 4), Cream[4]);
            }
        }
        for (int radius = 12; radius <= 30; radius += 9)
        {
            c.Fill((c.Disc(106, 46, radius) - c.Disc(106, 46, radius - 1.6)) & c.Where((px, py) => px > 106 && Math.Abs(py - 46) < px - 106), Cream[4]);
        }
        return c.ToPicture().Put(HangingScroll("大声"), 7, 9);
    }

    private static IEnumerable<Cel> Visitors(double scale)
    {
        yield return InSteam((yae with { Scale = scale }).Draw(), scale, 0);
        yield return InSteam((yae with { Scale = scale, Lift = 1 }).Draw(), scale, 1);
        foreach (var figure in (Figure[])[yone, gon])
        {
            yield return (figure with { Scale = scale }).Draw();
            yield return (figure with { Scale = scale, Lift = 1 }).Draw();
        }
        // He doesn't breathe in without using it.
        yield return (riki with { Scale = scale }).Draw();
        yield return (riki with { Scale = scale, Lift = 1, Mood = Mood.Surprised }).Draw();
    }

    /// <summary>Steam drifts before the face.</summary>
    private static Stamp InSteam(Stamp figure, double scale, int drift)
    {
        var c = new ScaledCanvas((int)(40 * scale), (int)(24 * scale), 0, 0, scale);
        c.Fill(c.Disc(9 + drift, 13, 7) | c.Disc(18, 10 + drift, 8) | c.Disc(28 - drift, 12, 7.5) | c.Disc(22, 16, 6), Cream[4]);
        c.Fill(c.Disc(10 + drift, 16, 4) | c.Disc(19, 17, 4.5) | c.Disc(28 - drift, 16, 4), Cream[3]);
        return figure.With(new Stamp(c.ToPicture(), (int)(19 * scale), (int)(41 * scale)), 0, 0);
    }
}
