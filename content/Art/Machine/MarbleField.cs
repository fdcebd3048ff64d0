namespace Noren.Content.Art;

/// <summary>Where marbles fall: a painted evening behind nails, wheels and bowls. Two boards, one at dusk and one at night.</summary>
public static class MarbleField
{
    public const int Width = 217, Height = 176, Bowls = 7, BowlWidth = 31, HoleHeight = 10, RailY = 31, Turns = 12;

    private const int WheelRadius = 20;

    public static readonly (int X, int Y) Wheel = (108, 78);
    public static readonly (int X, int Y)[] Pinwheels = [(41, 84), (176, 84)];

    /// <summary>Each stands at the right too: two slopes open in the middle, rings round the pinwheels, and chutes towards the middle.</summary>
    private static readonly (int X, int Y)[] pairs =
    [
        (88, 44), (72, 47), (56, 50), (40, 53), (24, 56),
        (16, 72), (65, 72), (14, 87), (67, 87), (20, 101), (61, 101),
        (86, 106), (12, 118), (74, 120), (26, 126), (38, 134),
    ];

    private static readonly Ramp[] cups = [Indigo, Teal, Shu];

    /// <summary>Nails that are seen. Those between the bowls don't throw marbles back.</summary>
    public static IEnumerable<(int X, int Y, bool IsDull)> Nails(int board) =>
    [
        .. pairs.SelectMany(nail => ((int, int, bool)[])[(nail.X, nail.Y, false), (Width - 1 - nail.X, nail.Y, false)]),
        .. Roof(board).Select(nail => (nail.X, nail.Y, false)),
        .. Posts.SelectMany(x => ((int, int, bool)[])[(x, 138, true), (x, 148, true)]).Where(nail => nail is not (BowlWidth or 6 * BowlWidth, 138, _)),
    ];

    /// <summary>Nails that nobody sees: under the lobes of the wheel, the pinwheels' axles, and within the posts.</summary>
    public static IEnumerable<(int X, int Y, bool IsDull)> HiddenNails =>
    [
        .. Enumerable.Range(0, Turns).Select(lobe => Lobe(lobe, WheelRadius)).Select(nail => ((int)Math.Round(Wheel.X + nail.X), (int)Math.Round(Wheel.Y + nail.Y), false)),
        .. Pinwheels.Select(axle => (axle.X, axle.Y, false)),
        .. Posts.SelectMany(x => ((int, int, bool)[])[(x, 159, true), (x, 168, true)]),
    ];

    private static IEnumerable<int> Posts => Enumerable.Range(1, Bowls - 1).Select(post => post * BowlWidth);

    /// <summary>Over the middle bowl. Granny has pulled out a nail: there is the way in.</summary>
    private static (int X, int Y)[] Roof(int board) => board switch
    {
        0 => [(86, 130), (108, 120), (121, 128)],
        1 => [(96, 130), (108, 122), (121, 130)],
        2 => [(92, 128), (104, 119), (127, 130)],
        _ => [(90, 124), (108, 129), (125, 120)],
    };

    public static Picture Board(int board)
    {
        var c = new Canvas(Width, Height);
        Sky(c, board switch
        {
            0 => [Indigo[3], Sakura[3], Skin[3], Amber[4]],
            1 => [Indigo[0], Indigo[1], Indigo[2], Indigo[3]],
            2 => [Shu[1], Shu[2], Amber[2], Amber[3]],
            _ => [Teal[2], Teal[3], Teal[4], Cream[4]],
        });
        if (board == 2)
        {
            Evening(c);
        }
        Roofs(c, ((Ink[])[Skin[2], Indigo[1], Cedar[1], Teal[3]])[board]);
        if (board == 1)
        {
            Night(c);
        }
        if (board == 3)
        {
            Snow(c);
        }
        c.Box(0, Height - 12, Width, 12, Cedar[0]);
        var picture = c.ToPicture();
        foreach (var (x, y) in board == 0 ? [(24, 12), (36, 7), (190, 14)] : Array.Empty<(int, int)>())
        {
            picture.Put(TitleScene.Bird(0), x, y);
        }
        return picture.Put(NailShadows(board), 0, 0).Put(Wood(board), 0, 0);
    }

    private static void Sky(Canvas c, Ink[] inks)
    {
        c.Box(0, 0, Width, Height, inks[0]);
        Bank(c, 40, inks[1], 3);
        Bank(c, 66, inks[2], 11);
        Bank(c, 104, inks[3], 7);
    }

    private static void Bank(Canvas c, int top, Ink ink, int seed)
    {
        c.Box(0, top + 8, Width, Height - top - 8, ink);
        for (int i = 0; i < 13; i++)
        {
            c.Fill(c.Disc(i * 18 - 2 + i * seed % 5, top + 9 + (i * 3 + seed) % 4, 9 + (i * seed * 5 + 3) % 7), ink);
        }
    }

    /// <summary>The far town behind the bowls.</summary>
    private static void Roofs(Canvas c, Ink ink)
    {
        const int width = 18, foot = Height - 12;
        for (int i = 0; i < 11; i++)
        {
            int x = i * 21 - 6, height = 22 + i * 7 % 13;
            c.Box(x + 2, foot - height, width - 3, height, ink);
            c.Fill(c.Polygon((x - 1, foot - height + 1), (x + 5, foot - 6 - height), (x + width - 5, foot - 6 - height), (x + width + 1, foot - height + 1)), ink);
        }
    }

    private static void Snow(Canvas c)
    {
        for (int i = 0; i < 70; i++)
        {
            int size = i % 5 == 0 ? 2 : 1;
            c.Box(i * 53 % Width, i * 37 % (Height - 14), size, size, Cream[4]);
        }
    }

    /// <summary>The sun goes down behind the town, and geese fly home.</summary>
    private static void Evening(Canvas c)
    {
        c.Fill(c.Disc(Width / 2, Height - 44, 30), Amber[4]);
        c.Fill(c.Disc(Width / 2, Height - 44, 26), Cream[4]);
        for (int i = 0; i < 7; i++)
        {
            int x = 24 + Math.Abs(i - 3) * 7 + i * 2, y = 12 + i * 4;
            c.Box(x, y, 2, 1, Sumi[0]);
            c.Box(x + 2, y + 1, 1, 1, Sumi[0]);
            c.Box(x + 3, y, 2, 1, Sumi[0]);
        }
    }

    private static void Night(Canvas c)
    {
        c.Fill(c.Disc(30, 16, 9), Amber[4]);
        c.Fill(c.Disc(26, 13, 8), Indigo[0]);
        for (int i = 0; i < 34; i++)
        {
            c.Box(i * 53 % Width, 3 + i * 29 % 62, 1, 1, i % 4 == 0 ? Cream[4] : Indigo[4]);
        }
        for (int i = 0; i < 11; i++)
        {
            c.Box(i * 21 + 1, Height - 30 - i * 5 % 9, 3, 4, Indigo[4]);
        }
    }

    private static Picture NailShadows(int board)
    {
        var c = new Canvas(Width, Height);
        foreach (var (x, y, _) in Nails(board))
        {
            c.Box(x - 1, y, 5, 4, Sumi[0]);
        }
        return c.Washed(Sumi[1].Wash(50));
    }

    /// <summary>The launcher's rail, brass nails, and the posts between the bowls.</summary>
    private static Picture Wood(int board)
    {
        var c = new Canvas(Width, Height);
        c.Box(0, RailY - 2, Width, 4, Cedar[0]);
        c.Box(0, RailY - 1, Width, 1, Cedar[4]);
        c.Box(0, RailY, Width, 1, Cedar[2]);
        foreach (var (x, y, _) in Nails(board))
        {
            c.Plate(x - 2, y - 2, 5, 5, 1, Amber[0]);
            c.Box(x - 1, y - 1, 3, 3, Amber[2]);
            c.Box(x - 1, y - 1, 2, 2, Amber[3]);
            c.Box(x - 1, y - 1, 1, 1, Cream[4]);
        }
        foreach (int x in Posts)
        {
            c.Box(x - 1, Height - 20, 3, 20, Cedar[0]);
            c.Box(x - 1, Height - 20, 1, 20, Cedar[3]);
            c.Box(x, Height - 20, 1, 20, Cedar[2]);
        }
        return c.ToPicture();
    }

    /// <summary>A glass marble, 10 by 10.</summary>
    public static Picture Marble(Ramp ramp)
    {
        var c = new Canvas(10, 10);
        c.Fill(c.Disc(5, 5, 5), ramp[2]);
        c.Fill(c.Disc(5, 5, 5).Crescent(-2, -2), ramp[1]);
        c.Fill(c.Stroke(1.1, (2.5, 7), (5, 4.6), (7.6, 3)), ramp[4]);
        c.Line();
        c.Box(2, 2, 2, 2, Cream[4]);
        c.Box(4, 2, 1, 1, Cream[4]);
        c.Box(7, 7, 1, 1, ramp[3]);
        return c.ToPicture();
    }

    /// <summary>What a marble leaves behind it, fading.</summary>
    public static Picture Trail(int step)
    {
        var c = new Canvas(10, 10);
        c.Fill(c.Disc(5, 5, 4.2 - step * .9), Cream[4]);
        return c.Washed(Cream[4].Wash((byte)(170 - step * 50)));
    }

    /// <summary>Four sails of paper; eight turns bring each to the place of the one after the next.</summary>
    public static Picture Pinwheel(double turn)
    {
        var c = new Canvas(34, 34);
        Ramp[] ramps = [Shu, Amber, Teal, Sakura];
        for (int i = 0; i < 4; i++)
        {
            double angle = turn + i * Math.PI / 2;
            (double, double) At(double radius, double ahead) => (17 + radius * Math.Cos(angle + ahead), 17 + radius * Math.Sin(angle + ahead));
            c.Fill(c.Polygon((17, 17), At(16.5, 0), At(12.5, .92)), ramps[i][2]);
            c.Fill(c.Polygon((17, 17), At(16.5, 0), At(9.5, .46)), ramps[i][3]);
        }
        c.Line();
        c.Fill(c.Disc(17, 17, 2.8), Amber[0]);
        c.Fill(c.Disc(16.8, 16.8, 1.9), Amber[3]);
        c.Box(16, 16, 1, 1, Cream[4]);
        return c.ToPicture();
    }

    private static (double X, double Y) Lobe(int lobe, double radius) =>
        (radius * Math.Cos(lobe * Math.PI / 6 + .26), radius * Math.Sin(lobe * Math.PI / 6 + .26));

    /// <summary>A slice of naruto whose swirl reads の, 52 by 54.</summary>
    public static Picture Naruto(int turn)
    {
        var c = Slice(Cream);
        (double X, double Y)[] swirl = [(27, 14), (26, 22), (22, 31), (17, 34), (14, 29), (15, 21), (20, 15), (28, 13.5), (35, 17), (38, 24), (36, 31), (30, 36)];
        c.Fill(c.Stroke(2.6, [.. swirl.Select(point => Turned(point.X - 26, point.Y - 25, turn))]), Sakura[2]);
        c.Line(1);
        return c.ToPicture();
    }

    /// <summary>A slice of lotus root, for the board at night.</summary>
    public static Picture Lotus(int turn)
    {
        var c = Slice(Hinoki);
        for (int hole = 0; hole < 7; hole++)
        {
            double angle = hole * Math.PI * 2 / 7;
            var (x, y) = Turned(13 * Math.Cos(angle), 13 * Math.Sin(angle), turn);
            c.Fill(c.Disc(x, y, hole % 2 == 0 ? 4.2 : 3.4), Cedar[2]);
            c.Fill(c.Disc(x + .8, y + .8, 2.4), Cedar[1]);
        }
        c.Fill(c.Disc(26, 26, 2.6), Cedar[2]);
        c.Line(1);
        return c.ToPicture();
    }

    private static Canvas Slice(Ramp ramp)
    {
        var c = new Canvas(52, 54);
        var slice = c.Disc(26, 26, 20);
        for (int lobe = 0; lobe < Turns; lobe++)
        {
            var (x, y) = Lobe(lobe, 19);
            slice |= c.Disc(26 + x, 26 + y, 5);
        }
        c.Fill(slice, ramp[4]);
        c.Fill(slice.Crescent(-2, -2), ramp[2]);
        return c;
    }

    private static (double, double) Turned(double x, double y, int turn)
    {
        var (sin, cos) = Math.SinCos(turn * 2 * Math.PI / Turns);
        return (26 + x * cos - y * sin, 26 + x * sin + y * cos);
    }

    /// <summary>A bowl that three marbles cook: empty, soup, noodles, finished. 31 by 34, its foot on the last row.</summary>
    public static Picture Bowl(int cup, int level)
    {
        const double x = 15.5, y = 19;
        var ramp = cups[cup];
        bool isBest = ramp == Shu;
        var c = new Canvas(BowlWidth, 34);
        var wall = c.Polygon((x - 13.5, y), (x + 13.5, y), (x + 11, y + 7), (x + 6, y + 11), (x - 6, y + 11), (x - 11, y + 7)) | c.Rectangle(x - 5.5, y + 10, 11, 4);
        c.Fill(wall, ramp[2]);
        c.Fill(wall.Crescent(-4, 0), ramp[1]);
        c.Fill(wall & c.Where((_, row) => row > y + 5 && row < y + 7), Cream[4]);
        c.Fill(c.Ellipse(x, y, isBest ? 15 : 14, isBest ? 5.4 : 4.8), isBest ? Amber[3] : ramp[3]);
        c.Fill(c.Ellipse(x, y, 12.4, 3.7), Cream[level == 0 ? 2 : 4]);
        Fill(c, x, y, level);
        c.Line();
        return c.ToPicture();
    }

    private static void Fill(Canvas c, double x, double y, int level)
    {
        if (level > 0)
        {
            c.Fill(c.Ellipse(x, y + .6, 11.4, 3), Amber[2]);
            c.Fill(c.Ellipse(x - 2, y, 8, 1.8), Amber[3]);
        }
        if (level > 1)
        {
            c.Fill(c.Ellipse(x, y, 8.6, 2.2), Hinoki[4]);
            c.Box(9, 18, 6, 1, Hinoki[2]);
            c.Box(16, 19, 6, 1, Hinoki[2]);
        }
        if (level > 2)
        {
            c.Fill(c.Polygon((x + 4, y), (x + 5, y - 9), (x + 11, y - 8), (x + 10, y + 1)), Leaf[1]);
            c.Fill(c.Disc(x - 6.5, y - 1, 3.4), Cream[4]);
            c.Fill(c.Disc(x - 6.5, y - 1, 1.6), Amber[2]);
            c.Fill(c.Disc(x + .5, y - 1.5, 3.2), Cream[4]);
            c.Box(15, 16, 2, 2, Sakura[2]);
        }
    }

    /// <summary>Rays behind a finished bowl, 80 by 58.</summary>
    public static Picture Burst(int step)
    {
        var c = new Canvas(80, 58);
        Mask Rays(double radius, double inner) => c.Polygon([.. Enumerable.Range(0, 28).Select(i =>
        {
            double reach = i % 2 != 0 ? inner : (i / 2 + step) % 2 == 0 ? radius : radius * .78, angle = i * Math.PI / 14;
            return (40.5 + reach * Math.Cos(angle), 40 + reach * Math.Sin(angle));
        })]);
        c.Fill(Rays(39, 22), Amber[2]);
        c.Fill(Rays(36, 21), Amber[3]);
        c.Fill(Rays(30, 18), Amber[4]);
        c.Fill(Rays(25, 16), Cream[4]);
        return c.ToPicture();
    }

    /// <summary>The light that rises from a finished bowl, as high as the field.</summary>
    public static Picture Beam()
    {
        var c = new Canvas(128, 164);
        c.Fill(c.Polygon((54, 164), (74, 164), (127, 0), (1, 0)), Cream[4]);
        return c.Washed(Cream[4].Wash(90));
    }

    public static Picture Drop()
    {
        var c = new Canvas(5, 5);
        c.Plate(0, 0, 5, 5, 1, Amber[1]);
        c.Box(1, 1, 3, 3, Amber[3]);
        c.Box(1, 1, 1, 1, Cream[4]);
        return c.ToPicture();
    }

    /// <summary>The cook on his cart. He leans back, or tips his bowl. 34 by 38, which is where marbles ride with him.</summary>
    public static Picture Cook(int lean, bool tips)
    {
        var c = new Canvas(34, 38);
        c.Fill(c.Polygon((9, 28), (25, 28), (21, 37), (13, 37)), Hinoki[2]);
        c.Fill(c.Polygon((9, 28), (13, 28), (15, 37), (13, 37)), Hinoki[4]);
        c.Box(2, 22, 30, 7, Shu[2]);
        c.Box(2, 22, 30, 2, Shu[3]);
        c.Box(2, 27, 30, 2, Shu[1]);
        c.Line();
        foreach (int wheel in (ReadOnlySpan<int>)[7, 27])
        {
            c.Fill(c.Disc(wheel, 29, 3.6), Sumi[0]);
            c.Fill(c.Disc(wheel, 29, 2.4), Amber[3]);
            c.Box(wheel - 1, 28, 1, 1, Cream[4]);
        }
        var cook = new Person { Head = "band", Torso = "happi", Cloth = Indigo, Second = Shu, Mood = tips ? Mood.Smiling : Mood.Surprised, Carries = true };
        return c.ToPicture().Put(cook.Draw(), 17 + lean, 26 + (tips ? 1 : 0));
    }
}
