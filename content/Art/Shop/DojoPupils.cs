namespace Noren.Content.Art;

/// <summary>Food that trains for its next belt. Each stands on the mats of its bay.</summary>
public static class DojoPupils
{
    public static readonly Func<Ink, bool, Picture>[] All = [Egg, Leek, Naruto, Cabbage];

    /// <summary>Lifts weights.</summary>
    private static Picture Egg(Ink belt, bool strains) => Draw(c =>
    {
        int bar = strains ? 15 : 22, hands = bar + 2;
        c.Fill(c.Stroke(2.4, (40, 80), (38, 91)) | c.Stroke(2.4, (52, 80), (54, 91)), Cream[2]);
        c.Fill(c.Ellipse(37, 92, 5, 2.6) | c.Ellipse(55, 92, 5, 2.6), Shu[2]);
        c.Fill(c.Stroke(2.4, (30, 58), (20, 42), (24, hands)) | c.Stroke(2.4, (62, 58), (72, 42), (68, hands)), Cream[2]);
        c.Fill(c.Stroke(1.4, (6, bar), (86, bar)), Steel[2]);
        foreach (int x in (ReadOnlySpan<int>)[8, 84])
        {
            c.Body(c.Ellipse(x, bar, 5, 13), Indigo[2]);
            c.Fill(c.Ellipse(x, bar, 1.8, 5), Indigo[3]);
        }
        c.Fill(c.Disc(24, bar + 1, 3.6) | c.Disc(68, bar + 1, 3.6), Cream[3]);
        var egg = c.Ellipse(46, 62, 20, 24) & c.Where((_, y) => y < 90) | c.Ellipse(46, 66, 21, 20);
        c.Fill(egg, Cream[4]);
        c.Fill(egg.Crescent(-5, -3), Cream[3]);
        c.Fill(egg.Crescent(-2, -2), Cream[2]);
        c.Fill(egg & c.Where((_, y) => y > 46 && y < 51), Shu[2]);
        Face(c, 46, 57, strains);
        Tie(c, egg, 46, 70, belt);
        Sweat(c, strains, (74, 54), (18, 58));
    });

    /// <summary>A bridge: feet at one side, hands at the other.</summary>
    private static Picture Leek(Ink belt, bool strains) => Draw(c =>
    {
        int top = strains ? 42 : 48;
        var arch = Brush.Smooth((16, 88), (18, 62), (34, top), (54, top), (72, 62), (76, 88));
        var body = c.Stroke(8, arch);
        c.Fill(body, Cream[3]);
        c.Fill(body & c.Where((x, _) => x > 52), Leaf[3]);
        c.Fill(body & c.Where((x, _) => x > 62), Leaf[2]);
        c.Fill(c.Stroke(2, arch).Moved(-1, -4) & c.Where((x, _) => x < 52), Cream[4]);
        c.Fill(c.Stroke(1.2, arch).Moved(3, 1) & c.Where((x, _) => x > 56), Leaf[1]);
        c.Body(c.Polygon((70, 76), (66, 94), (74, 90)) | c.Polygon((74, 76), (80, 95), (83, 80)), Leaf[2]);
        foreach (int x in (ReadOnlySpan<int>)[9, 14, 20])
        {
            c.Fill(c.Stroke(.8, (16, 90), (x, 96)), Cream[2]);
        }
        var sash = c.Stroke(8.6, arch) & c.Where((x, _) => x > 41 && x < 48);
        c.Fill(sash, belt.Darker());
        c.Fill(sash & c.Where((x, _) => x > 42 && x < 47), belt);
        c.Body(c.Polygon((43, top + 6), (38, top + 18), (43, top + 19)) | c.Polygon((46, top + 6), (51, top + 18), (46, top + 19)), belt);
        c.Box(12, 64, 2, strains ? 1 : 4, Sumi[0]);
        c.Box(20, 62, 2, strains ? 1 : 4, Sumi[0]);
        c.Fill(c.Stroke(.7, (14, 71), (17, 72), (20, 70)), Shu[1]);
        c.Box(10, 69, 2, 2, Sakura[3]);
        c.Box(22, 67, 2, 2, Sakura[3]);
        Sweat(c, strains, (6, 54), (30, 36));
    });

    /// <summary>A king already: it holds up a coin.</summary>
    private static Picture Naruto(Ink belt, bool strains) => Draw(c =>
    {
        int coin = strains ? 30 : 38;
        c.Fill(c.Stroke(2.4, (40, 78), (39, 91)) | c.Stroke(2.4, (54, 78), (55, 91)), Cream[2]);
        c.Fill(c.Ellipse(38, 92, 5, 2.6) | c.Ellipse(56, 92, 5, 2.6), Amber[2]);
        c.Fill(c.Stroke(2.4, (26, 62), (14, 66), (20, 76)) | c.Stroke(2.4, (66, 62), (80, 56), (78, coin + 4)), Cream[2]);
        var body = c.Disc(46, 58, 22);
        for (int lobe = 0; lobe < 12; lobe++)
        {
            body |= c.Disc(46 + 22 * Math.Cos(lobe * Math.PI / 6), 58 + 22 * Math.Sin(lobe * Math.PI / 6), 4);
        }
        c.Fill(body, Cream[4]);
        c.Fill(body.Crescent(-3, -2), Cream[2]);
        Face(c, 47, 46, strains);
        c.Fill(c.Stroke(1.5, Brush.Smooth((47, 56), (44, 62), (38, 67), (33, 63), (35, 57), (45, 54), (57, 56), (59, 63), (53, 68))), Sakura[2]);
        c.Body(c.Polygon((33, 37), (30, 17), (39, 25), (46, 12), (53, 25), (62, 17), (59, 37)), Amber[3]);
        c.Fill(c.Disc(46, 29, 2.4), Shu[2]);
        Tie(c, body, 46, 72, belt);
        c.Fill(c.Disc(78, coin, 7), Amber[1]);
        c.Fill(c.Disc(78, coin, 6), Amber[3]);
        c.Fill(c.Rectangle(76, coin - 2, 4, 4), Amber[1]);
    });

    /// <summary>Runs without getting anywhere.</summary>
    private static Picture Cabbage(Ink belt, bool strains) => Draw(c =>
    {
        c.Body(c.Polygon((6, 94), (80, 88), (84, 96), (8, 100)), Sumi[1]);
        c.Fill(c.Stroke(1.6, (78, 90), (84, 46), (72, 46)), Steel[2]);
        (double X, double Y)[][] legs = strains ? [[(42, 76), (40, 86), (30, 92)], [(50, 76), (58, 78), (70, 82)]] : [[(42, 76), (30, 84), (20, 80)], [(50, 76), (62, 80), (62, 90)]];
        foreach (var leg in legs)
        {
            c.Fill(c.Stroke(2.6, leg), Leaf[2]);
            c.Fill(c.Ellipse(leg[^1].X, leg[^1].Y, 4.5, 2.8), Shu[2]);
        }
        var body = c.Disc(46, 56, 22);
        c.Fill(body, Leaf[3]);
        c.Fill(body.Crescent(-5, -4), Leaf[2]);
        c.Fill(body & (c.Stroke(.9, Brush.Smooth((46, 34), (30, 44), (27, 62))) | c.Stroke(.9, Brush.Smooth((46, 34), (62, 42), (66, 60))) | c.Stroke(.9, (46, 34), (46, 46))), Leaf[4]);
        c.Fill(c.Stroke(2.4, (30, 62), (20, 66), (14, 58)) | c.Stroke(2.4, (62, 64), (72, 66), (74, 56)), Leaf[2]);
        c.Fill(body & c.Where((_, y) => y > 41 && y < 46), Cream[4]);
        Face(c, 48, 54, strains);
        Tie(c, body, 46, 66, belt);
        Sweat(c, strains, (18, 42), (10, 50));
    });

    private static Picture Draw(Action<Canvas> pupil)
    {
        var c = new Canvas(92, 104);
        pupil(c);
        c.Line();
        return c.ToPicture();
    }

    private static void Face(Canvas c, int x, int y, bool strains)
    {
        if (strains)
        {
            foreach (var (eye, way) in (ReadOnlySpan<(int, int)>)[(x - 6, 1), (x + 5, -1)])
            {
                c.Fill(c.Stroke(.7, (eye - way, y - 1.5), (eye + way, y + .5), (eye - way, y + 2.5)), Sumi[0]);
            }
            c.Fill(c.Rectangle(x - 3, y + 5, 6, 3), Sumi[0]);
            c.Box(x - 2, y + 6, 4, 1, Cream[4]);
        }
        else
        {
            c.Box(x - 7, y - 1, 2, 4, Sumi[0]);
            c.Box(x + 4, y - 1, 2, 4, Sumi[0]);
            c.Box(x - 7, y - 1, 1, 1, Cream[4]);
            c.Box(x + 4, y - 1, 1, 1, Cream[4]);
            c.Fill(c.Stroke(.7, (x - 3, y + 4.5), (x - .5, y + 6), (x + 2, y + 4.5)), Shu[1]);
        }
        c.Box(x - 10, y + 3, 3, 2, Sakura[3]);
        c.Box(x + 6, y + 3, 3, 2, Sakura[3]);
    }

    private static void Tie(Canvas c, Mask body, int x, int y, Ink belt)
    {
        c.Fill(body & c.Where((_, py) => py > y && py < y + 5), belt);
        c.Fill(body & c.Where((_, py) => py > y + 4 && py < y + 5), belt.Darker());
        c.Body(c.Polygon((x - 1, y + 3), (x - 6, y + 11), (x - 2, y + 12)) | c.Polygon((x + 1, y + 3), (x + 6, y + 11), (x + 2, y + 12)), belt);
        c.Body(c.Rectangle(x - 3, y, 6, 6), belt);
    }

    private static void Sweat(Canvas c, bool strains, params ReadOnlySpan<(int X, int Y)> drops)
    {
        foreach (var (x, y) in strains ? drops : [])
        {
            c.Fill(c.Disc(x, y, 2), Indigo[4]);
        }
    }
}
