using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>Where people come to marvel, to pray, or to bathe.</summary>
public static partial class GreatLandmarks
{
    /// <summary>It has sat by the sea through every weather since the roof blew away.</summary>
    public static readonly GreatLandmark Statue = new(season =>
    {
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.Sea);
        PaintShore(c, season, 330, 128, 118, 44);
        PaintWoods(c, season, 236, 452, x => 108 - 30 * Math.Exp(-Math.Pow((x - 330) / 90.0, 4)), 112, true);
        return c.ToPicture().Put(SittingStatue(), 318, 74);
    })
    {
        Lights = season => [Floodlit(Statue!.Draw(season), SittingStatue(), 318, 74)],
        Movers = _ =>
        [
            new(Flying(Gull)) { Way = [(560, 60), (470, 30), (380, 24), (470, 40), (560, 60)] }, new(Flying(Gull, 2)) { Way = [(590, 84), (500, 44), (410, 36), (500, 60), (590, 84)] },
            Ferry(Indigo, (610, 176), (470, 182)),
        ],
    };

    /// <summary>A red gate that stands in the tide. A ferry passes it, and at night lamps shine on it from below.</summary>
    public static readonly GreatLandmark RedGate = new(season =>
    {
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.Sea);
        PaintShore(c, season, 520, 34, 96, 26);
        PaintWoods(c, season, 436, 606, x => 40 - 26 * Math.Exp(-Math.Pow((x - 530) / 62.0, 2)), 46, true);
        foreach (var (x, y) in c.Ellipse(366, 150, 70, 22).Pixels)
        {
            c[x, y] = (y * 3 + x / 9) % 11 < 3 ? Shu[3] : c[x, y];
        }
        return c.ToPicture().Put(SeaGate(season), 322, 88);
    })
    {
        Lights = season => [Floodlit(RedGate!.Draw(season), SeaGate(season), 322, 88)],
        Movers = _ => [Ferry(Shu, (590, 150), (450, 128)), new(Flying(Gull)) { Way = [(560, 90), (400, 20), (300, 14), (430, 50), (560, 90)] }],
    };

    /// <summary>Five roofs over a hill of maples and cherries, with lanterns along the way up.</summary>
    public static readonly GreatLandmark PagodaHill = new(season =>
    {
        var c = new Canvas(Width, Height);
        double Top(double x) => 170 - 106 * Math.Exp(-Math.Pow((x - 310) / 124.0, 4)) - 150 * Math.Exp(-Math.Pow((x - 500) / 96.0, 2));
        PaintWoods(c, season, 170, 690, Top, 176, true);
        var front = new Canvas(Width, Height);
        PaintWoods(front, season, 170, 690, x => Math.Max(Top(x), 118), 176, true);
        return c.ToPicture().Put(FiveRoofs(season, false), 318, 92).Put(front.ToPicture(), 0, 0);
    })
    {
        Lights = season =>
        [
            Floodlit(PagodaHill!.Draw(season), FiveRoofs(season, false), 318, 92),
            new(LightsOf(FiveRoofs(season, false), FiveRoofs(season, true))) { Way = [(318, 92)], Lit = (LampsOn, LampsOff) },
            Lamps([.. Enumerable.Range(0, 22).Select(i => (340 + 9.0 * i, 130 + 30 * Math.Sin(i / 3.4) * Math.Exp(-i / 16.0) + i))]),
        ],
        Movers = _ => [new(Flying(Heron)) { Way = [(580, 44), (180, 20)], Shown = (.2, .8) }],
    };

    /// <summary>Three floors of hot water under dark roofs, and steam that never ends.</summary>
    public static readonly GreatLandmark BathPalace = new(season =>
    {
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.Sea);
        PaintShore(c, season, 350, 116, 150, 58);
        PaintWoods(c, season, 226, 500, x => 96 - 42 * Math.Exp(-Math.Pow((x - 380) / 110.0, 4)), 100);
        return c.ToPicture().Put(Bath(season, false), 330, 66);
    })
    {
        Lights = season => [new(LightsOf(Bath(season, false), Bath(season, true))) { Way = [(330, 66)], Lit = (LampsOn, LampsOff) }],
        Movers = _ => [new(Steam(394, 78)), new(Steam(286, 70))],
    };

    private static Stamp SittingStatue()
    {
        var solids = new Solids(72, 72, 110);
        solids.Box(0, 72, 0, 72, 0, 6, BrightSides(Stone));
        solids.Box(5, 67, 5, 67, 6, 12, (face, a, b, h) => Stone[Unit(face == Face.Left ? a : b, 9) == 0 ? 1 : Bright(face)]);
        // Crossed legs, the body, arms that end in folded hands.
        solids.Drum(36, 36, 30, 27, 12, 22, Round(Teal));
        solids.Ball(20, 50, 22, 12, 16, Globe(Teal));
        solids.Ball(50, 20, 22, 12, 16, Globe(Teal));
        solids.Ball(34, 34, 42, 19, 54, Folds(Teal, 5));
        solids.Ball(24, 47, 40, 8, 30, Globe(Teal));
        solids.Ball(47, 24, 40, 8, 30, Globe(Teal));
        solids.Ball(46, 46, 28, 8, 9, (face, a, b, h) => Teal[h > 0 ? 4 : 3]);
        solids.Ball(35, 35, 74, 13, 30, (face, a, b, h) =>
        {
            double x = (a - b) / 1.4142;
            bool front = a + b > 0;
            return front && h is > -.04 and < .06 && Math.Abs(Math.Abs(x) - .38) < .2 || front && h is > -.5 and < -.42 && Math.Abs(x) < .2 ? Teal[0]
                : front && h is > .2 and < .34 && Math.Abs(x) < .07 ? Amber[4] : h > .45 ? (Unit(x * 7) + Unit(h * 9)) % 2 == 0 ? Teal[1] : Teal[2] : Globe(Teal)(face, a, b, h);
        });
        solids.Ball(35, 35, 90, 6, 10, (face, a, b, h) => (Unit(a * 4 - b * 4) + Unit(h * 4)) % 2 == 0 ? Teal[1] : Teal[2]);
        return solids.ToStamp();
    }

    /// <summary>A robe that falls in folds.</summary>
    private static Surface Folds(Ramp ramp, double many) => (face, a, b, h) => Unit(Math.Abs(a - b) * many - h * many, 5) == 0 ? Globe(ramp)(face, a, b, h).Darker() : Globe(ramp)(face, a, b, h);

    private static Stamp SeaGate(Season season)
    {
        var solids = new Solids(110, 50, 110);
        foreach (int a in (ReadOnlySpan<int>)[24, 86])
        {
            foreach (int b in (ReadOnlySpan<int>)[5, 45])
            {
                solids.Drum(a, b, 4, 3.4, 0, 44, Post);
                solids.Drum(a, b, 5.4, 5.4, 44, 47, Round(Sumi));
            }
            solids.Box(a - 2, a + 2, 3, 47, 20, 24, Sides(Shu));
            solids.Box(a - 2, a + 2, 3, 47, 34, 38, Sides(Shu));
            solids.Drum(a, 25, 7.4, 5.6, 0, 78, Post);
        }
        solids.Box(10, 100, 22, 28, 58, 65, Sides(Shu));
        solids.Box(50, 60, 27, 29, 64, 78, (face, a, _, h) => face == Face.Left && a is > 2 and < 8 && h is > 2 and < 12 ? Amber[3] : Sumi[1]);
        for (int a = 0; a < 110; a++)
        {
            // The beams rise a little towards their ends.
            double up = 78 + 5 * Math.Pow((a - 55) / 55.0, 2);
            solids.Box(a, a + 1, 20, 30, up, up + 7, (face, _, _, _) => Shu[face == Face.Left ? 2 : 3], false);
            solids.Box(a, a + 1, 18, 32, up + 7, up + 11, (face, _, _, h) => face == Face.Top ? season == Season.Winter ? Cream[4] : Sumi[3] : Sumi[1], false);
        }
        return solids.ToStamp();

        static Ink Post(Face face, double a, double b, double h) => h < 5 ? Round(Sumi)(face, a, b, h) : Round(Shu)(face, a, b, h);
    }

    private static Stamp FiveRoofs(Season season, bool isLit)
    {
        const int size = 48;
        var solids = new Solids(size, size, 120);
        solids.Box(4, size - 4, 4, size - 4, 0, 4, BrightSides(Stone));
        for (int floor = 0; floor < 5; floor++)
        {
            int inset = 12 + floor, low = 4 + 16 * floor;
            solids.Box(inset, size - inset, inset, size - inset, low, low + 9, (face, a, b, h) =>
            {
                int along = Unit(face == Face.Left ? a : b);
                return face == Face.Top ? Cedar[2] : along % 8 == 0 || h > 8 ? Shu[face == Face.Left ? 3 : 2] : h is > 2 and < 7 && along % 8 is > 2 and < 7 ? isLit ? Amber[4] : Cedar[0] : Cream[face == Face.Left ? 4 : 3];
            });
            new Roof(Teal) { IsHip = true, Slope = floor == 4 ? .8 : .5, Overhang = 7 - floor, HasSnow = season == Season.Winter }.Build(solids, inset, size - inset, inset, size - inset, low + 9);
        }
        solids.Drum(24, 24, 1.4, 1, 84, 102, (face, a, b, h) => Unit(h, 3) == 0 ? Amber[2] : Amber[4]);
        return solids.ToStamp();
    }

    private static Stamp Bath(Season season, bool isLit)
    {
        var solids = new Solids(96, 64, 100);
        Roof Tiles(double slope, int overhang) => new(Sumi) { IsHip = true, Slope = slope, Overhang = overhang, HasSnow = season == Season.Winter };
        Ink Rooms(Face face, double a, double b, double h)
        {
            int along = Unit(face == Face.Left ? a : b);
            return face == Face.Top ? Cedar[2] : h < 3 || along % 10 == 0 ? Cedar[face == Face.Left ? 2 : 1] : h < 6 ? Hinoki[face == Face.Left ? along % 2 == 0 ? 3 : 1 : 2]
                : h < 14 ? along % 5 == 0 ? Cedar[1] : isLit ? Amber[face == Face.Left ? 4 : 3] : Cream[face == Face.Left ? 4 : 3] : Cedar[face == Face.Left ? 3 : 2];
        }
        solids.Box(0, 96, 0, 64, 0, 4, BrightSides(Stone));
        solids.Box(4, 92, 4, 60, 4, 20, Rooms);
        Tiles(.5, 4).Build(solids, 4, 92, 4, 60, 20);
        solids.Box(14, 62, 12, 50, 26, 42, Rooms);
        Tiles(.6, 5).Build(solids, 14, 62, 12, 50, 42);
        // The little room of red glass, from which a drum tells the hours.
        solids.Box(30, 46, 22, 38, 50, 62, (face, a, b, h) => Unit(face == Face.Left ? a : b, 4) == 0 || h is < 2 or > 10 ? Cedar[1] : isLit ? Shu[4] : Shu[face == Face.Left ? 3 : 2]);
        Tiles(.9, 4).Build(solids, 30, 46, 22, 38, 62);
        solids.Drum(38, 30, 1, .8, 72, 82, Round(Amber));
        solids.Box(70, 84, 56, 62, 4, 18, (face, a, b, h) => face == Face.Left && h < 11 ? Unit(a, 5) == 0 ? Cream[3] : Indigo[2] : Hinoki[Lit(face)]);
        new Roof(Sumi) { IsTurned = true, Slope = .6, Overhang = 3, HasSnow = season == Season.Winter }.Build(solids, 70, 84, 54, 64, 18);
        return solids.ToStamp();
    }
}
