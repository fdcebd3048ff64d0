namespace Noren.Content.Art;

/// <summary>The masters under whom clerks train, each at home, 400 by 105 without the beam above.</summary>
public static partial class MasterRooms
{
    private const int Width = 400, Height = 105, Floor = 77;

    private static readonly Figure hana = new() { Hairstyle = "bun", Hair = Steel, Cloth = Sakura, Second = Amber, Dress = "kimono", Mood = Mood.Smiling };

    private static readonly Figure hayate = new() { Hairstyle = "spiky", Hair = Sumi, Cloth = Teal, Second = Amber, Dress = "happi", Extras = ["band"], Mood = Mood.Smiling };

    /// <summary>All masters in the order of their table, each at rest and breathing in.</summary>
    public static IEnumerable<Cel> Masters(double scale)
    {
        yield return SilentBack(scale, 0);
        yield return SilentBack(scale, 1);
        foreach (var figure in (Figure[])[hana, hayate])
        {
            yield return (figure with { Scale = scale }).Draw();
            yield return (figure with { Scale = scale, Lift = 1 }).Draw();
        }
        foreach (var visitor in Visitors(scale))
        {
            yield return visitor;
        }
    }

    /// <summary>Knives in order, and a chopping board as long as the room.</summary>
    public static Picture Kitchen()
    {
        var c = Room(Cream[3], Stone[3]);
        for (int x = 0; x < Width; x += 18)
        {
            c.Box(x, 4, 1, 50, Cream[2]);
        }
        for (int y = 16; y < 55; y += 13)
        {
            c.Box(0, y, Width, 1, Cream[2]);
        }
        c.Box(34, 15, 74, 3, Cedar[2]);
        for (int i = 0; i < 5; i++)
        {
            int x = 40 + 14 * i;
            c.Fill(c.Polygon((x, 18), (x + 6, 18), (x + 6, 27 + i), (x + 3, 30 + i), (x, 27 + i)), Steel[3]);
            c.Box(x + 5, 18, 1, 9 + i, Steel[1]);
            c.Box(x + 1, 11, 4, 7, Cedar[1]);
        }
        c.Box(0, 53, Width, 6, Steel[4]);
        c.Box(0, 59, Width, 18, Steel[3]);
        c.Box(0, 59, Width, 1, Steel[1]);
        c.Box(0, 76, Width, 1, Steel[1]);
        for (int x = 30; x < Width; x += 52)
        {
            c.Box(x, 61, 1, 15, Steel[1]);
        }
        c.Box(112, 49, 74, 5, Hinoki[3]);
        c.Box(112, 53, 74, 1, Hinoki[1]);
        var picture = c.ToPicture();
        for (int i = 0; i < 8; i++)
        {
            picture.Put(Icons.Draw(VegetableIcons.Leek, 12), 113 + 8 * i, 38);
        }
        return picture.Put(HangingScroll("無言"), 8, 9);
    }

    /// <summary>Tea below a wall of portraits: who is who?</summary>
    public static Picture TeaRoom()
    {
        var c = Room(Hinoki[4], Grass[3]);
        c.Fill(c.Ellipse(138, 91, 86, 12), Grass[4]);
        var picture = c.ToPicture();
        for (int i = 0; i < 18; i++)
        {
            picture.Put(Portrait(i), 32 + 23 * (i % 9), 7 + 22 * (i / 9));
        }
        var table = new Canvas(46, 20);
        table.Box(0, 4, 46, 5, Cedar[3]);
        table.Box(0, 7, 46, 2, Cedar[1]);
        table.Box(4, 9, 4, 9, Cedar[2]);
        table.Box(38, 9, 4, 9, Cedar[2]);
        table.Line();
        picture.Put(table.ToPicture(), 112, 81).Put(Icons.Draw(ThingIcons.Cup, 12), 118, 73).Put(Icons.Draw(ThingIcons.Cup, 12), 140, 73);
        return picture.Put(HangingScroll("笑顔"), 7, 9);
    }

    /// <summary>Sky, grass and a road on which nobody stands still.</summary>
    public static Picture Field()
    {
        var c = Room(Indigo[4], Hinoki[3]);
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, int)>)[(40, 45, 12), (60, 39, 15), (84, 47, 11), (170, 33, 10), (188, 29, 13), (206, 35, 9)])
        {
            c.Fill(c.Disc(x, y, r), Cream[4]);
        }
        c.Box(0, 59, Width, 18, Grass[2]);
        c.Box(0, 59, Width, 1, Grass[1]);
        return c.ToPicture().Put(HangingScroll("早足"), 7, 9);
    }

    /// <summary>A stone on the way to mastery.</summary>
    public static Stamp SteppingStone(Ramp ramp)
    {
        var c = new Canvas(20, 18);
        c.Plate(0, 0, 20, 18, 3, ramp[0]);
        c.Plate(1, 1, 18, 16, 2, ramp[3]);
        return new Stamp(c.ToPicture(), 10, 9);
    }

    private static Canvas Room(Ink wall, Ink floor)
    {
        var c = new Canvas(Width, Height);
        c.Box(0, 0, Width, Height, wall);
        c.Box(0, 0, Width, 4, wall.Darker());
        c.Box(0, Floor, Width, Height - Floor, floor);
        c.Box(0, Floor, Width, 1, floor.Darker());
        c.Box(0, Floor + 1, Width, 1, floor.Lighter());
        return c;
    }

    private static Picture HangingScroll(string words)
    {
        var c = new Canvas(20, 14 * words.Length + 14);
        c.Box(2, 3, 16, c.Height - 6, Cream[4]);
        c.Box(16, 3, 2, c.Height - 6, Cream[2]);
        c.Box(0, 0, 20, 4, Cedar[2]);
        c.Box(0, c.Height - 4, 20, 4, Cedar[2]);
        c.Line();
        for (int i = 0; i < words.Length; i++)
        {
            var sign = Lettering.Small.Write(words[i].ToString(), Sumi[1]);
            c.Put(sign, 10 - sign.Width / 2, 7 + 14 * i);
        }
        return c.ToPicture();
    }

    private static Picture Portrait(int number)
    {
        var c = new Canvas(21, 20);
        c.Box(0, 0, 21, 20, Cedar[2]);
        c.Box(1, 1, 19, 18, Cream[4]);
        c.Box(2, 2, 17, 16, (number % 3) switch { 0 => Sakura[4], 1 => Indigo[4], _ => Leaf[4] });
        c.Line();
        (Wardrobe.Heads[number * 11 % Wardrobe.Heads.Length].Person with { Mood = Mood.Smiling }).DrawHead(c, 2, 3);
        return c.ToPicture();
    }

    /// <summary>He only shows his back: hair, a band with its knot, and on his coat the word "look".</summary>
    private static Stamp SilentBack(double scale, int lift)
    {
        const double x = 20, radius = 13.5;
        double y = 19 - lift, shoulder = 31 - lift;
        var c = new ScaledCanvas((int)(44 * scale), (int)(54 * scale), 0, 0, scale);
        int Pixels(double length) => (int)Math.Round(length * scale);
        c.Fill(c.Ellipse(x - 4.5, 49, 4.2, 2.2) | c.Ellipse(x + 4.5, 49, 4.2, 2.2), Sumi[1]);
        var coat = c.Polygon((x - 7, shoulder), (x + 7, shoulder), (x + 12, 47), (x - 12, 47)) | c.Ellipse(x, 46.5, 12, 2.2) | c.Ellipse(x, shoulder + 2, 8.4, 4.5);
        c.Fill(coat, Indigo[2]);
        c.Fill(coat.Crescent(Pixels(-4), 0), Indigo[1]);
        c.Fill(coat.Crescent(Pixels(2), Pixels(1)), Indigo[3]);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            var arm = c.Stroke(2.6, (x + side * 9, shoulder + 4), (x + side * 12, shoulder + 10));
            c.Fill(arm, Indigo[side < 0 ? 2 : 1]);
            c.Fill(arm.Border() & coat, Indigo[1]);
            c.Fill(c.Disc(x + side * 12.3, shoulder + 12, 2.4), Skin[side < 0 ? 3 : 2]);
        }
        c.Fill(coat & c.Where((_, py) => py > 43 && py < 45), Cream[4]);
        c.Fill(c.Ellipse(x, y + 11, 7, 4), Skin[2]);
        var hair = c.Ellipse(x, y, radius + .6, radius);
        c.Fill(hair, Steel[2]);
        c.Fill(hair.Crescent(Pixels(-3), Pixels(-2)), Steel[1]);
        c.Fill(c.Ellipse(x - 5, y - 8, 5, 2), Steel[3]);
        c.Fill(hair & c.Where((_, py) => py > y - 5 && py < y - .5), Cream[4]);
        c.Fill(hair & c.Where((_, py) => py > y - 1.7 && py < y - .5), Cream[2]);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            var end = c.Polygon((x + side, y - 3), (x + side * 7, y + 5), (x + side * 3, y + 7));
            c.Fill(end.Thickened(), Steel[1]);
            c.Fill(end, Cream[4]);
            c.Fill(end.Crescent(-1, -1), Cream[2]);
        }
        c.Line();
        var sign = Lettering.Large.Write("見", Cream[4]);
        return new Stamp(c.ToPicture().Put(sign.ToPicture(), Pixels(x) - sign.Width / 2, Pixels(shoulder + 3)), Pixels(20), Pixels(51));
    }
}
