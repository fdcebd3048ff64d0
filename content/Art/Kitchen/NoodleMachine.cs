namespace Noren.Content.Art;

/// <summary>The machine that kneads and cuts: a little stage whose curtain is made of noodles. All lie on a picture of 400 x 360.</summary>
public static class NoodleMachine
{
    public const int Width = 400, Height = 360;

    private const int Middle = 200;

    /// <summary>Lamps from dark to light: a used socket, nothing, a bonus, a bonus with research, the running light.</summary>
    public static IEnumerable<Cel> Lamps() => ((Ramp?[])[null, Sumi, Amber, Leaf]).Select(ramp => (Cel)new Stamp(Lamp(ramp), 9, 9)).Append(new Stamp(Light(), 21, 21));

    public static Stamp Machine() => Piece(c =>
    {
        PaintNeck(c);
        PaintKneadingBowl(c);
        PaintBody(c);
        PaintStage(c);
    });

    /// <summary>The wheel in four turns.</summary>
    public static IEnumerable<Cel> Wheel() => Enumerable.Range(0, 4).Select(turn => (Cel)Piece(c =>
    {
        var wheel = c.Disc(330, 226, 33) - c.Disc(330, 226, 25);
        c.Fill(wheel, Shu[2]);
        c.Fill(wheel & c.Disc(330, 226, 33).Crescent(2, 2), Shu[3]);
        c.Fill(wheel & c.Disc(330, 226, 33).Crescent(-3, -3), Shu[1]);
        for (int spoke = 0; spoke < 5; spoke++)
        {
            double angle = spoke * Math.Tau / 5 + .5 + turn * Math.Tau / 20;
            c.Fill(c.Stroke(2, (330, 226), (330 + 26 * Math.Cos(angle), 226 + 26 * Math.Sin(angle))), Shu[1]);
        }
        c.Fill(c.Disc(330, 226, 7), Amber[2]);
        c.Fill(c.Disc(329, 225, 4), Amber[3]);
    }));

    /// <summary>Five flaps of strands, like the curtain at the door; they swing the more, the further they fall.</summary>
    public static Stamp Curtain(Strands strands, int step)
    {
        const int top = 223, bottom = 316;
        var c = new Canvas(Width, Height);
        double swing = 1.2 + strands.Shape * .9, length = strands.Shape == 0 ? 16 : strands.Shape == 2 ? 5 : 9.5;
        int count = (int)Math.Round(25 / (strands.Width - .2));
        for (int y = top; y < bottom; y++)
        {
            double fall = (y - top) / (double)(bottom - top);
            for (int flap = 0; flap < 5; flap++)
            {
                for (int strand = 0; strand < count; strand++)
                {
                    double left = 137 + 25.2 * flap + 24 / (double)count * strand + (flap - 2) * 3.4 * fall * fall
                        + Math.Sin(y / length - flap * 1.1 - strand * .42 + step * 1.6) * swing * Math.Min(1, fall * 2);
                    PaintStrand(c, (int)left, y, (int)strands.Width - 1, flap, strand == count - 1, (y + flap * 9 + strand * 6) % 58 < 15);
                }
            }
        }
        return new Stamp(c.ToPicture(), 0, 0).Trimmed();
    }

    private static void PaintStrand(Canvas c, int left, int y, int width, int flap, bool isLast, bool shines)
    {
        for (int x = 0; x < width; x++)
        {
            var ink = x == 0 && shines ? Cream[4] : x < width / 2 ? Hinoki[4] : x < width - 1 ? Hinoki[3] : Hinoki[isLast ? 1 : 2];
            c[left + x, y] = flap == 4 || y < 228 ? ink.Darker() : ink;
        }
    }

    /// <summary>The box: its back, and its front.</summary>
    public static IEnumerable<Cel> Box() =>
    [
        Piece(c =>
        {
            c.Fill(c.Polygon((90, 288), (310, 288), (326, 318), (74, 318)), Cedar[0]);
            c.Fill(c.Polygon((94, 291), (306, 291), (318, 318), (82, 318)), Cedar[1]);
        }),
        Piece(c =>
        {
            c.Fill(c.Rectangle(72, 317, 256, 34), Cedar[2]);
            c.Fill(c.Rectangle(72, 317, 256, 4), Cedar[4]);
            c.Fill(c.Rectangle(72, 321, 256, 1) | c.Rectangle(72, 347, 256, 4), Cedar[1]);
            foreach (int x in (ReadOnlySpan<int>)[84, 308])
            {
                c.Fill(c.Rectangle(x, 321, 8, 26), Cedar[1]);
                c.Fill(c.Rectangle(x + 7, 321, 1, 26), Cedar[3]);
                c.Fill(c.Disc(x + 4, 326, 1.6) | c.Disc(x + 4, 341, 1.6), Amber[3]);
            }
        }),
    ];

    /// <summary>What lies in the box already: loops over loops.</summary>
    public static Stamp Heap(Strands strands) => Piece(c =>
    {
        var all = c.Where((_, y) => y < 321);
        strands.Lay(c, all, all, 30, (92, 318), (112, 303), (152, 299), (194, 305), (236, 298), (284, 301), (310, 320));
        Coil(146, 312, 17, 25);
        strands.Lay(c, all, all, 25, (300, 330), (288, 312), (258, 305), (226, 311), (214, 330));
        Coil(262, 316, 15, 20);
        strands.Lay(c, all, all, 25, (84, 326), (112, 314), (148, 319), (184, 312), (222, 320), (262, 316), (316, 328));

        void Coil(double x, double y, double r, double breadth)
        {
            var ring = c.Ellipse(x, y, r + breadth / 2, (r + breadth / 2) * .52) & all;
            strands.Lay(c, ring, ring, breadth, [.. Enumerable.Range(0, 13).Select(i => (x + r * Math.Cos(i * .52), y + r * .46 * Math.Sin(i * .52)))]);
        }
    }, 1);

    public static Stamp Sack() => new(Curves.Piece(84, 116, c =>
    {
        var bag = c.Polygon((14, 30), (62, 30), (70, 60), (72, 100), (66, 108), (12, 108), (5, 100), (8, 60)) | c.Ellipse(38, 104, 32, 7);
        c.Fill(bag, Cream[3]);
        c.Fill(bag.Crescent(3, 2), Cream[4]);
        c.Fill(bag.Crescent(-8, -2), Cream[2]);
        c.Fill(bag.Crescent(-3, -1), Cream[1]);
        c.Fill(c.Ellipse(38, 18, 24, 12) & c.Where((_, y) => y < 30), Cream[4]);
        c.Fill(c.Ellipse(44, 21, 18, 9) & c.Where((_, y) => y < 30), Cream[3]);
        var roll = c.Ellipse(38, 29, 30, 8) - c.Ellipse(38, 24, 23, 6);
        c.Fill(roll, Cream[2]);
        c.Fill(roll.Crescent(0, 2), Cream[4]);
        c.Fill(c.Stroke(2.6, (50, 16), (66, 3)), Cedar[2]);
        c.Fill(c.Stroke(.8, (49, 14), (65, 2)), Cedar[3]);
        c.Fill(c.Rectangle(20, 47, 36, 54), Indigo[2]);
        c.Fill(c.Rectangle(22, 49, 32, 50), Cream[4]);
        c.Fill(c.Stroke(1.4, (38, 94), (38, 58)), Amber[1]);
        foreach (int y in (ReadOnlySpan<int>)[58, 65, 72, 79])
        {
            c.Fill(c.Ellipse(33, y, 4, 2.6) | c.Ellipse(43, y, 4, 2.6), Amber[2]);
            c.Fill(c.Ellipse(32, y - 1, 2, 1.2) | c.Ellipse(42, y - 1, 2, 1.2), Amber[4]);
        }
    }), 38, 112);

    /// <summary>The water jug in steps of tipping to the left.</summary>
    public static IEnumerable<Cel> Jug() => Enumerable.Range(0, 4).Select(step => (Cel)Tipped(64, 84, 29, 78, -.32 * step, c =>
    {
        var ear = c.Ellipse(48, 42, 13, 17) - c.Ellipse(47, 42, 7, 11);
        c.Fill(ear, Indigo[4]);
        c.Fill(ear.Crescent(-2, -2), Indigo[3]);
        var jug = c.Polygon((6, 12), (46, 12), (43, 40), (48, 74), (6, 74), (10, 40)) | c.Ellipse(27, 74, 21, 6) | c.Polygon((2, 8), (14, 12), (9, 24));
        c.Fill(jug, Indigo[4]);
        var water = jug & c.Where((_, y) => y > 32);
        c.Fill(water, Indigo[3]);
        c.Fill(water.Crescent(-5, -3), Indigo[2]);
        c.Fill(c.Ellipse(26.5, 33, 16.5, 4), Steel[4]);
        c.Fill(jug & (c.Stroke(1.6, (14, 42), (12, 68)) | c.Stroke(1.2, (19, 44), (18, 54))), Cream[4]);
        c.Fill(c.Ellipse(26, 12, 20, 5), Steel[4]);
        c.Fill(c.Ellipse(26, 12.6, 16, 3), Indigo[3]);
    }));

    /// <summary>Brine: the wave on its label is the wave of the noodles. Standing and pouring for each shape.</summary>
    public static IEnumerable<Cel> Brine() => Enumerable.Range(0, 8).Select(i => (Cel)Tipped(40, 76, 20, 72, i % 2 * -1.2, c =>
    {
        double wave = i / 2 * .9;
        c.Fill(c.Rectangle(14, 1, 12, 11), Teal[2]);
        c.Fill(c.Rectangle(14, 1, 12, 3), Teal[3]);
        var glass = c.Polygon((14, 12), (26, 12), (27, 20), (36, 30), (36, 70), (4, 70), (4, 30), (13, 20)) | c.Ellipse(20, 70, 16, 4);
        c.Fill(glass, Steel[3]);
        c.Fill(glass.Crescent(-5, -2), Steel[2]);
        c.Fill(glass & c.Stroke(1.2, (9, 31), (9, 66)), Cream[4]);
        c.Fill(c.Rectangle(4, 38, 32, 24), Cream[4]);
        c.Fill(c.Rectangle(4, 38, 32, 1) | c.Rectangle(4, 61, 32, 1), Teal[2]);
        foreach (int y in (ReadOnlySpan<int>)[46, 53])
        {
            c.Fill(c.Stroke(1.2, [.. Enumerable.Range(0, 14).Select(n => (8 + n * 1.8, y + wave * Math.Sin(n * .85)))]), Teal[2]);
        }
    }));

    /// <summary>Noodles on a card: five thicknesses of each shape.</summary>
    public static Picture Sample(int thickness, int shape) => Curves.Piece(44, 26, c =>
    {
        double wave = shape switch { 0 => 0, 1 => 1.2, 2 => 1.8, _ => 2.6 }, length = shape == 2 ? 1.5 : .9;
        for (int i = 0; i < 3; i++)
        {
            var line = c.Stroke(.8 + .45 * thickness, [.. Enumerable.Range(0, 39).Select(n => (3 + n * 1.0, 6 + i * 7 + wave * Math.Sin(n * length / 2)))]);
            c.Fill(line, Hinoki[3]);
            c.Fill(line.Crescent(0, 1), Hinoki[4]);
        }
    }, 1);

    /// <summary>A thing on its foot, leaning about it.</summary>
    private static Stamp Tipped(int width, int height, int x, int y, double turn, Action<Canvas> draw)
    {
        const int room = 100;
        var upright = Curves.Piece(width, height, draw);
        var picture = new Picture(2 * room, 2 * room);
        double cos = Math.Cos(turn), sin = Math.Sin(turn);
        for (int i = 0; i < picture.Pixels.Length; i++)
        {
            double dx = i % (2 * room) - room, dy = i / (2 * room) - room;
            int px = (int)Math.Round(x + dx * cos + dy * sin), py = (int)Math.Round(y + dy * cos - dx * sin);
            picture.Pixels[i] = (uint)px < width && (uint)py < height ? upright.Pixels[py * width + px] : 0;
        }
        return new Stamp(picture, room, room).Trimmed();
    }

    private static Stamp Piece(Action<Canvas> draw, int line = 0) => new Stamp(Curves.Piece(Width, Height, draw, line), 0, 0).Trimmed();

    private static Picture Lamp(Ramp? ramp)
    {
        const double x = 9, r = 7.4;
        var c = new Canvas(18, 18);
        c.Fill(c.Disc(x, x, r + 1), Sumi[0]);
        var bulb = c.Disc(x, x, r);
        if (ramp == null || ramp == Sumi)
        {
            c.Fill(ramp == null ? c.Disc(x, x, r - 1) : bulb, Sumi[ramp == null ? 1 : 2]);
            c.Fill(bulb.Crescent(1, 1), Sumi[ramp == null ? 0 : 3]);
            c.Fill(ramp == null ? Mask.Empty : c.Stroke(.8, (6.5, 6.5), (11.5, 11.5)) | c.Stroke(.8, (11.5, 6.5), (6.5, 11.5)), Sumi[4]);
            return c.ToPicture();
        }
        c.Fill(bulb, ramp[2]);
        c.Fill(bulb.Crescent(-2, -2), ramp[1]);
        c.Fill(c.Disc(x - .7, x - .7, r * .62), ramp[3]);
        c.Fill(ramp == Leaf ? c.Disc(x, x + 1, r * .36) | c.Polygon((x, x - 4.6), (x + 2.5, x + .6), (x - 2.5, x + .6)) : c.Disc(x - 2.2, x - 2.2, 1.9), ramp == Leaf ? Cream[4] : ramp[4]);
        return c.ToPicture();
    }

    private static Picture Light()
    {
        const double x = 21;
        var c = new Canvas(42, 42);
        for (int ray = 0; ray < 12; ray++)
        {
            double turn = ray * Math.PI / 6 + .2;
            c.Fill(c.Stroke(1.2, (x + 15 * Math.Cos(turn), x + 15 * Math.Sin(turn)), (x + 20 * Math.Cos(turn), x + 20 * Math.Sin(turn))), Amber[4]);
        }
        foreach (var (r, ink) in (ReadOnlySpan<(double, Ink)>)[(13, Sumi[0]), (12, Cream[4]), (10, Amber[3]), (8, Amber[4])])
        {
            c.Fill(c.Disc(x, x, r), ink);
        }
        c.Fill(c.Disc(x - 2, x - 2, 4), Cream[4]);
        return c.ToPicture();
    }

    private static void PaintNeck(Canvas c)
    {
        c.Fill(c.Stroke(6, Curves.Through((284, 160), (290, 112), (272, 78), (236, 68), (202, 70))), Teal[2]);
        c.Fill(c.Stroke(1.6, Curves.Through((281, 150), (286, 112), (270, 76), (236, 65), (202, 67))), Teal[3]);
        c.Fill(c.Rectangle(192, 62, 20, 18), Teal[2]);
        c.Fill(c.Rectangle(192, 62, 20, 3), Teal[3]);
        c.Fill(c.Rectangle(207, 65, 5, 15), Teal[1]);
        c.Fill(c.Rectangle(194, 80, 16, 4), Amber[2]);
        c.Fill(c.Rectangle(199, 84, 6, 16), Steel[2]);
        c.Fill(c.Rectangle(199, 84, 2, 16), Steel[4]);
    }

    private static void PaintKneadingBowl(Canvas c)
    {
        var wall = c.Polygon((138, 106), (262, 106), (238, 140), (162, 140));
        c.Fill(wall, Steel[2]);
        c.Fill(wall & c.Where((x, _) => x > 158 && x < 182), Steel[3]);
        c.Fill(wall & c.Where((x, _) => x > 164 && x < 171), Steel[4]);
        c.Fill(wall & c.Where((x, _) => x > 228), Steel[1]);
        c.Fill(c.Ellipse(Middle, 106, 63, 13), Steel[3]);
        c.Fill(c.Ellipse(Middle, 106, 63, 13).Crescent(1, 2), Steel[4]);
        c.Fill(c.Ellipse(Middle, 106.5, 58, 10), Steel[1]);
    }

    /// <summary>The dough in the kneading bowl, three sizes in two turns.</summary>
    public static IEnumerable<Cel> Dough() => Enumerable.Range(0, 6).Select(i => (Cel)Piece(c =>
    {
        double size = .6 + .2 * (i / 2), shift = i % 2 == 0 ? 0 : 6;
        var inside = c.Ellipse(Middle, 106.5, 58, 10) | c.Where((_, y) => y < 107);
        var dough = (c.Ellipse(186 + shift, 104, 34 * size, 12 * size) | c.Ellipse(220 - shift, 105, 28 * size, 10 * size) | c.Ellipse(202, 101, 22 * size, 9 * size)) & inside;
        c.Fill(dough, Hinoki[3]);
        c.Fill(dough.Crescent(3, 3), Hinoki[4]);
        c.Fill(dough.Crescent(-4, -2), Hinoki[2]);
        c.Fill(dough & c.Stroke(1, Curves.Through((174, 100), (192, 105), (212, 102), (226, 98))), Hinoki[2]);
        c.Fill(c.Rectangle(199, 88, 6, 11), Steel[2]);
        c.Fill(c.Rectangle(199, 88, 2, 11), Steel[4]);
    }, 1));

    private static void PaintBody(Canvas c)
    {
        foreach (int x in (ReadOnlySpan<int>)[84, 292])
        {
            c.Fill(c.Rectangle(x, 280, 24, 30), Teal[1]);
            c.Fill(c.Rectangle(x, 280, 5, 30), Teal[2]);
            c.Fill(c.Rectangle(x - 2, 306, 28, 6), Sumi[1]);
        }
        var body = c.Rectangle(83, 198, 234, 90) | c.Ellipse(Middle, 198, 117, 78) & c.Where((_, y) => y < 199);
        c.Fill(body, Teal[2]);
        c.Fill(body.Crescent(-7, -2), Teal[1]);
        c.Fill(body.Crescent(3, 3), Teal[3]);
        c.Fill(body.Crescent(1, 1), Teal[4]);
        var arch = Enumerable.Range(0, 31).Select(i => Math.PI - i * Math.PI / 30).Select(turn => (Middle + 95 * Math.Cos(turn), 199 - 60 * Math.Sin(turn)));
        var track = c.Stroke(12, [(105, 273), .. arch, (295, 273)]);
        c.Fill(track, Teal[0]);
        c.Fill(track.Crescent(0, -1) | track.Crescent(-1, 0), Teal[3]);
        c.Fill(track.Border() & track.Crescent(1, 1), Sumi[0]);
    }

    private static void PaintStage(Canvas c)
    {
        var stage = (c.Rectangle(124, 202, 152, 88) | c.Ellipse(Middle, 202, 76, 44) & c.Where((_, y) => y < 203)) & c.Where((_, y) => y < 288);
        var frame = stage.Thickened().Thickened();
        c.Fill(frame, Amber[1]);
        c.Fill(frame.Crescent(-1, -1), Amber[3]);
        c.Fill(stage, Sumi[1]);
        c.Fill(stage.Crescent(4, 5), Sumi[0]);
        foreach (var (y, height, step) in (ReadOnlySpan<(int, int, int)>)[(182, 16, 2), (184, 3, 4), (194, 4, 1)])
        {
            c.Fill(stage & c.Rectangle(130, y, 140, height), Steel[step]);
        }
    }

    /// <summary>The sheet of dough over its roller, and the comb that cuts it.</summary>
    public static IEnumerable<Cel> Cutter() =>
    [
        Piece(c =>
        {
            var sheet = c.Polygon((150, 160), (250, 160), (262, 184), (262, 214), (138, 214), (138, 184));
            c.Fill(sheet, Hinoki[3]);
            c.Fill(sheet & c.Where((_, y) => y is > 183 and < 190), Hinoki[4]);
            c.Fill(sheet & c.Where((_, y) => y is > 196 and < 200 or < 168), Hinoki[2]);
        }, 1),
        Piece(c =>
        {
            foreach (var (y, height, step) in (ReadOnlySpan<(int, int, int)>)[(208, 15, 2), (208, 3, 3), (208, 1, 4), (219, 4, 1)])
            {
                c.Fill(c.Rectangle(127, y, 146, height), Amber[step]);
            }
            for (int x = 137; x < 264; x += 5)
            {
                c.Fill(c.Rectangle(x, 213, 2, 10), Amber[0]);
            }
            foreach (int x in (ReadOnlySpan<int>)[131, 268])
            {
                c.Fill(c.Disc(x, 215, 2.6), Amber[0]);
                c.Fill(c.Disc(x, 214.6, 1.6), Amber[4]);
            }
        }),
    ];
}
