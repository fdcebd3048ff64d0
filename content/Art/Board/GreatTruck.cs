namespace Noren.Content.Art;

/// <summary>
/// The truck from the side, large, in its parts: each is a picture of its own, held by the ground under the truck's middle, and they are laid over
/// each other as tank, body, engine and tyres.
/// </summary>
public static partial class GreatTruck
{
    private const int Width = 372, Height = 224, Floor = 216, Middle = 184, Chassis = 178, Back = 24, Front = 210, Sill = 146;

    private static readonly int[] axles = [78, 252];

    /// <summary>In the order of their table.</summary>
    public static IEnumerable<Stamp> Parts() =>
    [
        HandMeDown(), Engine(PaintCough), Piece(PaintSplashyTank), Tyres(PaintBaldTyre), Sturdy(), Ship(), Engine(PaintEager), Engine(PaintEasy),
        Piece(PaintLargeTank), Tyres(PaintMuddyTyre), Tyres(PaintStrawTyre), Tyres(PaintDuck),
    ];

    /// <summary>Mended with what was left: a door of another colour, plasters, and rust.</summary>
    private static Stamp HandMeDown()
    {
        const int roof = 92;
        return Kitchen(roof, c =>
        {
            PaintWalls(c, roof, Shu);
            PaintCab(c, Shu, Teal);
            c.Fill(Curves.Blob(c, 34, 168, 7, 5, .14, 1), Cedar[2]);
            c.Fill(Curves.Blob(c, 33, 167, 3.4, 2.4, .14, 2), Cedar[3]);
            PaintPlaster(c, 34, 108, 1);
            PaintPlaster(c, 306, 138, -1);
        }, c => PaintStripes(c, Shu));
    }

    /// <summary>Higher, with rails and rivets, and somebody on the roof who needs a place in the sun.</summary>
    private static Stamp Sturdy()
    {
        const int roof = 74;
        return Kitchen(roof, c =>
        {
            PaintWalls(c, roof, Shu);
            c.Box(Back, 158, Front - Back, 6, Amber[2]);
            c.Box(Back, 158, Front - Back, 1, Amber[4]);
            for (int x = Back + 5; x < Front; x += 12)
            {
                c.Fill(c.Disc(x, roof + 8, 1.4), Amber[3]);
                c.Fill(c.Disc(x, 173, 1.4), Amber[3]);
            }
            PaintCab(c, Shu, Shu);
            c.Fill(c.Stroke(2.4, (338, 140), (346, 144), (346, 178), (330, 178)) | c.Stroke(1.8, (346, 160), (336, 160)), Steel[3]);
        }, c => PaintStripes(c, Amber)).With(new Stamp(Cat(), 12, 21), 190 - Middle, roof - 7 - Floor);
    }

    /// <summary>A hull with portholes, a ring, and a mast with a flag.</summary>
    private static Stamp Ship()
    {
        const int roof = 92;
        return Kitchen(roof, c =>
        {
            c.Fill(c.Stroke(2, (196, roof), (196, 22)), Cedar[2]);
            c.Fill(c.Polygon((198, 22), (232, 31), (198, 42)), Shu[2]);
            c.Fill(c.Polygon((198, 30), (217, 32), (198, 35)), Cream[4]);
            c.Fill(c.Stroke(.6, (196, 26), (300, 120)), Cedar[1]);
            PaintWalls(c, roof, Shu);
            PaintCab(c, Shu, Shu);
            var hull = c.Polygon((16, 152), (262, 152), (352, 138), (338, 166), (322, 182), (30, 182), (20, 170));
            c.Fill(hull, Cream[4]);
            c.Fill(hull & c.Where((x, y) => y > 164 + 1.6 * Math.Sin(x / 7)), Indigo[2]);
            c.Fill(hull & c.Where((x, y) => y > 172 + 1.6 * Math.Sin(x / 7 + 2)), Indigo[1]);
            c.Fill(hull & c.Where((x, y) => y < 155 - Math.Max(x - 262, 0) * .155), Cedar[3]);
            c.Fill(hull.Border(), Indigo[0]);
            c.Plate(279, 136, 56, 43, 4, Amber[1]);
            c.Plate(281, 138, 52, 39, 3, Amber[3]);
            c.Box(284, 141, 46, 33, Sumi[1]);
            var ring = c.Disc(34, 126, 10) - c.Disc(34, 126, 5);
            c.Fill(ring, Cream[4]);
            c.Fill(ring & c.Where((x, y) => (x > 34) == (y > 126)), Shu[3]);
        }, c =>
        {
            for (int x = 60; x < 190; x += 30)
            {
                c.Fill(c.Disc(x, 160, 5), Amber[1]);
                c.Fill(c.Disc(x, 160, 3.6), Indigo[3]);
                c.Fill(c.Disc(x - 1, 159, 1.4), Cream[4]);
            }
        });
    }

    /// <summary>The body with its kitchen: the walls, the cook behind his counter, and what hangs before him.</summary>
    /// <param name="side">What is painted below the counter.</param>
    private static Stamp Kitchen(int roof, Action<Canvas> walls, Action<Canvas> side)
    {
        const int hidden = 21;
        var cook = new Figure { Hairstyle = "short", Cloth = Indigo, Second = Shu, Dress = "happi", Extras = ["band"], Mood = Mood.Smiling, Scale = 1.15 }.Draw();
        cook = cook with { Picture = cook.Picture.Cut(0, 0, cook.Picture.Width, cook.Y - hidden) };
        return Piece(c =>
        {
            PaintBowl(c, 116, roof - 8);
            walls(c);
            PaintRoof(c, roof);
            PaintInside(c, roof + 14);
        }).With(cook, 104 - Middle, Sill + hidden + 4 - Floor).With(Piece(c =>
        {
            PaintCurtain(c, roof + 12);
            PaintCounter(c);
        }), 0, 0).With(Piece(side, -1), 0, 0);
    }

    private static void PaintWalls(Canvas c, int roof, Ramp ramp)
    {
        c.Box(Back - 6, Chassis, 320, 7, Steel[1]);
        c.Box(Back - 6, Chassis, 320, 1, Steel[2]);
        c.Box(Back, roof, Front - Back, Chassis - roof, ramp[2]);
        c.Box(Back, roof, 4, Chassis - roof, ramp[3]);
        c.Box(Front - 6, roof, 6, Chassis - roof, ramp[1]);
        c.Box(Back, Chassis - 4, Front - Back, 4, ramp[1]);
        foreach (int axle in axles)
        {
            c.Fill(c.Disc(axle, 192, 26) & c.Where((_, y) => y < Chassis + 7), Sumi[0]);
        }
        c.Box(Back - 4, 160, 4, 10, Amber[3]);
        c.Box(Back - 4, 166, 4, 4, Shu[3]);
    }

    private static void PaintRoof(Canvas c, int roof)
    {
        c.Plate(Back - 7, roof - 8, Front - Back + 14, 11, 2, Cream[3]);
        c.Box(Back - 5, roof - 8, Front - Back + 10, 2, Cream[4]);
        c.Box(Back - 6, roof, Front - Back + 12, 3, Cream[1]);
    }

    private static void PaintCab(Canvas c, Ramp ramp, Ramp door)
    {
        var cab = c.Polygon((Front, Chassis + 4), (Front, 94), (254, 94), (260, 97), (277, 130), (326, 134), (338, 144), (338, Chassis + 4));
        cab -= c.Disc(axles[1], 192, 26);
        c.Fill(cab, ramp[2]);
        c.Fill(cab.Crescent(-4, -3), ramp[1]);
        c.Fill(cab & c.Where((x, y) => y < 97.5 || x > 277 && y < 137), ramp[3]);
        var shut = c.Polygon((217, 100), (251, 100), (268, 133), (268, 172), (217, 172)) - c.Disc(axles[1], 192, 27);
        c.Fill(shut, door[2]);
        c.Fill(shut.Border(), door[1]);
        var glass = c.Polygon((221, 104), (249, 104), (263, 131), (221, 131));
        c.Fill(glass, Indigo[4]);
        c.Fill(glass & (c.Stroke(2.4, (226, 131), (240, 104)) | c.Stroke(1, (234, 131), (248, 104))), Cream[4]);
        c.Fill(glass.Border(), Sumi[1]);
        c.Fill(c.Stroke(3, (229, 131), (258, 131)) & glass, Sumi[1]);
        c.Box(222, 140, 9, 3, Amber[3]);
        // The bonnet is up: whoever looks at the truck looks at its engine, too.
        c.Box(282, 139, 50, 37, Sumi[0]);
        c.Box(284, 141, 46, 33, Sumi[1]);
        c.Fill(c.Stroke(3, (281, 132), (320, 97)), ramp[2]);
        c.Fill(c.Stroke(1.2, (280, 130), (318, 96)), ramp[4]);
        c.Fill(c.Stroke(.8, (318, 138), (312, 106)), Steel[3]);
        c.Fill(c.Disc(338, 151, 6) & c.Where((x, _) => x > 333), Amber[4]);
        c.Fill(c.Disc(338, 151, 6).Border() & c.Where((x, _) => x > 333), Amber[2]);
        c.Plate(322, 172, 26, 9, 2, Steel[3]);
        c.Box(324, 173, 22, 2, Steel[4]);
    }

    private static void PaintPlaster(Canvas c, int x, int y, int turn)
    {
        foreach (int way in (ReadOnlySpan<int>)[1, -1])
        {
            c.Fill(c.Stroke(2.6, (x - 7, y - 4 * way * turn), (x + 7, y + 4 * way * turn)), Hinoki[3]);
        }
        c.Fill(c.Disc(x, y, 2), Hinoki[4]);
    }

    private static void PaintInside(Canvas c, int top)
    {
        c.Box(41, top - 2, 152, Sill - top + 4, Cedar[0]);
        c.Box(44, top, 146, Sill - top, Cedar[1]);
        c.Fill(c.Ellipse(116, top + 26, 66, 30) & c.Rectangle(44, top, 146, Sill - top), Cedar[2]);
        for (int x = 57; x < 190; x += 14)
        {
            c.Box(x, top, 1, Sill - top, Cedar[0]);
        }
        c.Box(136, 127, 50, 3, Hinoki[2]);
        c.Box(136, 127, 50, 1, Hinoki[4]);
        for (int x = 142; x < 184; x += 13)
        {
            foreach (int up in (ReadOnlySpan<int>)[0, 4])
            {
                c.Fill(c.Ellipse(x, 121 - up, 5, 4.6) & c.Where((_, y) => y > 120 - up), (x % 2 == 0 ? Indigo : Teal)[3]);
                c.Box(x - 5, 120 - up, 10, 1, Cream[4]);
            }
        }
        // The pot that never rests.
        c.Box(52, 130, 28, 18, Steel[2]);
        c.Box(52, 130, 8, 18, Steel[3]);
        c.Box(74, 130, 6, 18, Steel[1]);
        c.Fill(c.Ellipse(66, 130, 14, 3.6), Steel[4]);
        c.Fill(c.Ellipse(66, 130.4, 11.6, 2.4), Amber[2]);
    }

    private static void PaintCurtain(Canvas c, int top)
    {
        c.Box(40, top - 3, 154, 3, Cedar[3]);
        for (int flap = 0; flap < 5; flap++)
        {
            int x = 44 + 29 * flap + flap / 2;
            var cloth = c.Polygon((x, top), (x + 29, top), (x + 28, top + 15), (x + 14, top + 17), (x + 1, top + 15));
            c.Fill(cloth, Indigo[2]);
            c.Fill(cloth & c.Where((px, _) => px < x + 5), Indigo[3]);
            c.Fill(cloth & c.Where((px, _) => px > x + 25), Indigo[1]);
            c.Fill(cloth & c.Where((_, y) => y > top + 12 && y < top + 14), Indigo[4]);
        }
        c.Grid(Props.Small["mark"], 112, top + 2);
    }

    private static void PaintCounter(Canvas c)
    {
        c.Box(38, Sill, 158, 8, Hinoki[3]);
        c.Box(38, Sill, 158, 2, Hinoki[4]);
        c.Box(38, Sill + 6, 158, 2, Hinoki[1]);
        foreach (var (x, ramp) in (ReadOnlySpan<(int, Ramp)>)[(128, Shu), (152, Indigo), (176, Leaf)])
        {
            c.Fill(c.Polygon((x - 9, Sill - 9), (x + 9, Sill - 9), (x + 5, Sill), (x - 5, Sill)), ramp[2]);
            c.Fill(c.Ellipse(x, Sill - 9, 9, 2.6), Cream[4]);
            c.Fill(c.Ellipse(x, Sill - 8.8, 7, 1.6), Amber[2]);
        }
    }

    private static void PaintStripes(Canvas c, Ramp ramp)
    {
        for (int x = 48; x < 186; x += 12)
        {
            c.Box(x, Sill + 9, 6, 10, Cream[4]);
            c.Box(x + 6, Sill + 9, 6, 10, ramp[3]);
        }
    }

    /// <summary>The bowl on the roof, as small trucks have it on their way.</summary>
    private static void PaintBowl(Canvas c, int x, int foot)
    {
        int rim = foot - 34;
        var bowl = c.Ellipse(x, rim, 46, 33) & c.Where((_, y) => y > rim) | c.Rectangle(x - 16, foot - 6, 32, 6);
        c.Fill(bowl, Shu[2]);
        c.Fill(bowl.Crescent(5, 0), Shu[3]);
        c.Fill(bowl.Crescent(-9, -3), Shu[1]);
        c.Fill(bowl & c.Where((_, y) => y > rim + 10 && y < rim + 14), Cream[4]);
        c.Fill(c.Ellipse(x, rim, 46, 11), Cream[4]);
        var soup = c.Ellipse(x, rim + 1, 41, 8.4);
        c.Fill(soup, Amber[2]);
        c.Fill(soup & c.Ellipse(x - 10, rim + 1, 26, 6), Amber[3]);
        foreach (int strand in (ReadOnlySpan<int>)[-2, 0, 2, 4])
        {
            c.Fill(soup & c.Stroke(.8, Curves.Through((x - 36, rim + strand), (x - 20, rim + strand - 2), (x - 4, rim + strand + 1), (x + 12, rim + strand - 1))), Hinoki[4]);
        }
        c.Fill(c.Ellipse(x + 17, rim - 2, 11, 7), Cream[4]);
        c.Fill(c.Ellipse(x + 18, rim - 2, 6, 4), Amber[2]);
        c.Fill(c.Ellipse(x - 8, rim - 4, 11, 7), Cream[4]);
        c.Fill(c.Ellipse(x - 8, rim - 4, 7, 4.4) - c.Ellipse(x - 8, rim - 4, 5, 2.8) | c.Ellipse(x - 6, rim - 4, 2, 1.4), Sakura[2]);
        c.Fill(c.Polygon((x - 36, rim + 3), (x - 36, rim - 20), (x - 22, rim - 24), (x - 22, rim + 3)), Leaf[1]);
        c.Fill(c.Polygon((x - 34, rim + 2), (x - 34, rim - 18), (x - 30, rim - 20), (x - 30, rim + 2)), Leaf[2]);
    }

    private static Picture Cat()
    {
        var c = new Canvas(26, 22);
        c.Fill(c.Stroke(1.8, (20, 19), (25, 15), (23, 10)), Cream[4]);
        c.Body(c.Ellipse(13, 16, 9, 6), Cream[4]);
        c.Fill(c.Ellipse(17, 13, 4, 2.6), Amber[2]);
        c.Body(c.Disc(7, 9, 6) | c.Polygon((1, 8), (1, 1), (6, 4)) | c.Polygon((8, 4), (13, 1), (13, 8)), Cream[4]);
        c.Line();
        c.Fill(c.Stroke(.5, (3, 9), (4.5, 10), (6, 9)) | c.Stroke(.5, (8, 9), (9.5, 10), (11, 9)), Sumi[0]);
        c.Box(6, 11, 2, 1, Sakura[1]);
        return c.ToPicture();
    }

    private static Stamp Piece(Action<Canvas> draw) => Piece(draw, 0);

    /// <param name="line">The step of the line round it; below 0 it has none.</param>
    private static Stamp Piece(Action<Canvas> draw, int line)
    {
        var c = new Canvas(Width, Height);
        draw(c);
        if (line >= 0)
        {
            c.Line(line);
        }
        return new Stamp(c.ToPicture(), Middle, Floor).Trimmed();
    }
}
