using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>Cities whose lights one comes to see.</summary>
public static partial class GreatLandmarks
{
    /// <summary>A hill over the harbour. Its cable car is full in the evening, when all windows below it are lit.</summary>
    public static readonly GreatLandmark HarbourHill = new(season =>
    {
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.Sea);
        PaintShore(c, season, 420, 122, 180, 42);
        PaintWoods(c, season == Season.Spring ? Season.Summer : season, 230, 560, HillTop, 128);
        // The cable car's rope, from the harbour to the top.
        c.Fill(c.Stroke(.6, (470, 118), (350, 34)), Sumi[1]);
        c.Body(c.Rectangle(342, 26, 16, 9), Cream[3]);
        c.Body(c.Rectangle(462, 114, 14, 10), Shu[2]);
        return Town(c.ToPicture(), season, false);
    })
    {
        Lights = season => [new(LightsOf(Town(new(Width, Height), season, false), Town(new(Width, Height), season, true))) { Lit = (LampsOn, LampsOff) }, new(HarbourLights()) { Lit = (LampsOn, LampsOff) }],
        Movers = _ =>
        [
            new(CableCar()) { Way = [(468, 118), (352, 37), (468, 118)] }, Ferry(Shu, (600, 178), (440, 184)), new(Flying(Gull)) { Way = [(580, 150), (480, 30), (560, 10), (590, 90), (580, 150)] },
        ],
    };

    /// <summary>A red and white tower among houses of glass, over which an airship turns its rounds.</summary>
    public static readonly GreatLandmark CityTower = new(season =>
    {
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.ClearWater);
        return c.ToPicture().Put(City(season, false), 392, 62).Put(RedTower(), 300, 98);
    })
    {
        Lights = season => [new(LightsOf(City(season, false), City(season, true))) { Way = [(392, 62)], Lit = (LampsOn, LampsOff) }],
        Movers = _ =>
        [
            new(TowerLamps(0), TowerLamps(1)) { Hold = 7, Way = [(300, 98)], Lit = (LampsOn, LampsOff) },
            new(Airship()) { Way = [(590, 40), (400, 22), (590, 40)] }, new(RiverBoat(0), RiverBoat(1)) { Hold = 5, Way = [(560, 193), (410, 197), (560, 193)] },
        ],
    };

    /// <summary>A red hall on white walls that follow the hill, and whales that come by to breathe.</summary>
    public static readonly GreatLandmark RedCastle = new(season =>
    {
        var c = new Canvas(Width, Height);
        PaintBay(c, season, Lands.ClearWater);
        PaintShore(c, season, 340, 122, 130, 50);
        PaintWoods(c, season, 220, 470, x => 104 - 30 * Math.Exp(-Math.Pow((x - 330) / 100.0, 4)), 108);
        return c.ToPicture().Put(HallOnWalls(), 322, 58);
    })
    {
        Lights = season => [Floodlit(RedCastle!.Draw(season), HallOnWalls(), 322, 58)],
        Movers = _ =>
        [
            new(Whale(0), Whale(1), Whale(2), Whale(2), Whale(1), Whale(3), Whale(3), Whale(0)) { Hold = 5, Way = [(500, 82)], Shown = (.1, .26) },
            new(Whale(0), Whale(1), Whale(2), Whale(2), Whale(1), Whale(3), Whale(3), Whale(0)) { Hold = 5, Way = [(440, 186)], Shown = (.55, .71) },
        ],
    };

    private static double HillTop(double x) => 124 - 92 * Math.Exp(-Math.Pow((x - 350) / 82, 4)) - 12 * Math.Exp(-Math.Pow((x - 470) / 40, 2));

    /// <summary>Small houses between the hill and the water, row by row.</summary>
    private static Picture Town(Picture picture, Season season, bool isLit)
    {
        for (int row = 0; row < 4; row++)
        {
            for (int i = 0; i < 13; i++)
            {
                int chance = Chance(i, row + 40);
                if (chance > 180)
                {
                    picture.Put(Hut(season, chance, isLit), 276 + 22 * i + row % 2 * 11 + chance % 5, 112 + 10 * row + chance / 7 % 4);
                }
            }
        }
        return picture;
    }

    private static readonly (Ramp Walls, Ramp Roof)[] huts = [(Cream, Shu), (Shu, Steel), (Cream, Teal), (Hinoki, Indigo), (Steel, Sumi)];

    private static Stamp Hut(Season season, int chance, bool isLit)
    {
        var (walls, roof) = huts[chance % huts.Length];
        var solids = new Solids(10, 10, 20);
        solids.Box(0, 9, 0, 9, 0, 7, (face, a, b, h) => h is > 2 and < 5 && face != Face.Top && Unit(face == Face.Left ? a : b, 4) is 1 or 2 && h is > 2 and < 5 ? isLit ? Amber[4] : Indigo[1] : walls[face == Face.Left ? 3 : 2]);
        new Roof(roof) { IsHip = chance % 3 == 0, IsSmall = true, Slope = .7, Overhang = 1, Fascia = 1, HasSnow = season == Season.Winter }.Build(solids, 0, 9, 0, 9, 7);
        return solids.ToStamp();
    }

    /// <summary>Lamps along the streets, and at the station on the top.</summary>
    private static Stamp HarbourLights()
    {
        var c = new Canvas(Width, Height);
        for (int i = 0; i < 150; i++)
        {
            c.Box(270 + Chance(i, 3) * 290 / 1000, 110 + Chance(i, 5) * 46 / 1000, i % 3 == 0 ? 2 : 1, 1, i % 9 == 0 ? Cream[4] : Amber[i % 3 + 2]);
        }
        c.Box(344, 29, 12, 2, Amber[4]);
        return new Stamp(c.ToPicture(), 0, 0).Trimmed();
    }

    private static Stamp CableCar()
    {
        var c = new Canvas(15, 14);
        c.Box(7, 0, 1, 4, Sumi[1]);
        c.Body(c.Rectangle(1, 4, 13, 8), Shu[3]);
        c.Box(3, 6, 9, 3, Amber[4]);
        c.Line();
        return new Stamp(c.ToPicture(), 7, 0);
    }

    /// <summary>Houses of glass in two rows, each with a height and a colour of its own.</summary>
    private static Stamp City(Season season, bool isLit)
    {
        var solids = new Solids(180, 84, 110);
        solids.Box(6, 175, -4, 80, -4, 0, (face, a, b, _) => face == Face.Top ? Stone[Unit(a, 15) == 0 || Unit(b, 15) == 0 ? 2 : 3] : Stone[1]);
        foreach (var (a, b, width, high, ramp) in (ReadOnlySpan<(int, int, int, int, Ramp)>)
            [(14, 2, 26, 52, Steel), (46, 0, 24, 66, Indigo), (76, 4, 28, 48, Teal), (110, 0, 26, 80, Steel), (142, 4, 26, 58, Indigo), (30, 44, 22, 34, Cream), (62, 46, 26, 50, Indigo), (96, 44, 24, 36, Steel), (128, 46, 28, 54, Cream)])
        {
            int salt = a + b;
            solids.Box(a, a + width, b, b + width, 0, high, (face, x, y, h) =>
            {
                int along = Unit(face == Face.Left ? x : y);
                bool window = face != Face.Top && h > 4 && Unit(h, 6) > 1 && along % 5 > 1;
                return face == Face.Top ? season == Season.Winter ? Cream[4] : ramp[3] : !window ? ramp[face == Face.Left ? 3 : 2]
                    : isLit && Chance(along / 5 + salt, Unit(h / 6)) < 560 ? Amber[face == Face.Left ? 4 : 3] : ramp == Cream ? Indigo[3] : ramp[face == Face.Left ? 4 : 1];
            });
            solids.Box(a + 4, a + 12, b + 4, b + 12, high, high + 4, Sides(Stone));
        }
        return solids.ToStamp();
    }

    /// <summary>Four legs that lean together, bands of red and white, two floors for visitors and a needle.</summary>
    private static Stamp RedTower()
    {
        const int middle = 30;
        var solids = new Solids(2 * middle, 2 * middle, 130);
        solids.Box(4, 56, 4, 56, -4, 0, BrightSides(Stone));
        for (int h = 0; h < 104; h++)
        {
            double half = TowerHalf(h);
            var ramp = h / 13 % 2 == 0 ? Shu : Cream;
            // Legs at the corners, and a cross of thinner iron between them.
            solids.Box(middle - half, middle + half, middle - half, middle + half, h, h + 1, (face, a, b, _) =>
            {
                double along = face == Face.Left ? a : b, width = 2 * half, cross = width * (h % 13) / 13;
                bool iron = face != Face.Top && (along < 3 || along > width - 3 || half > 5 && (Math.Abs(along - cross) < 1.2 || Math.Abs(width - along - cross) < 1.2 || h % 13 == 0));
                return half < 5 && face != Face.Top || iron ? ramp[face == Face.Left ? 3 : 2] : Ink.None;
            }, false);
        }
        solids.Box(middle - 11, middle + 11, middle - 11, middle + 11, 42, 50, (face, a, b, h) => face != Face.Top && h is > 2 and < 6 ? Indigo[Unit(face == Face.Left ? a : b, 4) == 0 ? 1 : 3] : Cream[Bright(face)]);
        solids.Box(middle - 7, middle + 7, middle - 7, middle + 7, 74, 80, (face, a, b, h) => face != Face.Top && h is > 1 and < 4 ? Indigo[3] : Cream[Bright(face)]);
        solids.Drum(middle, middle, 1.4, .8, 104, 124, (face, a, b, h) => Unit(h / 5, 2) == 0 ? Shu[2] : Cream[4]);
        return solids.ToStamp();
    }

    private static double TowerHalf(int h) => 17 * Math.Exp(-h / 32.0) + 3;

    private static Stamp TowerLamps(int step)
    {
        var c = new Canvas(80, 160);
        for (int h = 4; h < 104; h += 6)
        {
            double half = TowerHalf(h);
            foreach (double side in (ReadOnlySpan<double>)[-2 * half, 0, 2 * half])
            {
                c.Fill(c.Disc(40 + side, 130 + 30 + (side == 0 ? half : 0) - h, 1.2), Amber[4]);
            }
        }
        c.Box(30, 122, 20, 2, Amber[4]);
        c.Fill(c.Disc(40, 130 + 30 - 124, 2.4), step == 0 ? Shu[3] : Shu[4]);
        return new Stamp(c.ToPicture(), 40, 130);
    }

    private static Stamp Airship()
    {
        var c = new Canvas(54, 26);
        c.Body(c.Polygon((45, 4), (53, 1), (53, 17), (45, 14)), Shu[2]);
        c.Body(c.Ellipse(25, 10, 24, 9), Cream[3]);
        c.Fill(c.Ellipse(25, 10, 24, 9) & c.Rectangle(0, 9, 54, 3), Shu[2]);
        c.Body(c.Rectangle(17, 19, 15, 5), Indigo[2]);
        c.Line();
        return new Stamp(c.Trimmed().ToPicture().Mirrored(), 26, 12);
    }

    private static Stamp HallOnWalls()
    {
        var solids = new Solids(96, 84, 90);
        Ink Limestone(Face face, double a, double b, double h)
        {
            int along = Unit(face == Face.Left ? a : b);
            return face == Face.Top ? Hinoki[4] : (along + Unit(h / 5) % 2 * 4) % 8 == 0 || Unit(h, 5) == 0 ? Cream[2] : Cream[face == Face.Left ? 4 : 3];
        }
        solids.Box(0, 96, 0, 84, 0, 14, Limestone);
        solids.Box(8, 88, 6, 70, 14, 26, Limestone);
        // A wall with a round gate.
        solids.Box(34, 56, 83, 85, 0, 14, (face, a, _, h) => face == Face.Left && Math.Abs(a - 11) < 5 && h < 7 + Math.Sqrt(Math.Max(25 - (a - 11) * (a - 11), 0)) ? Shu[1] : Limestone(face, a, 0, h));
        solids.Box(18, 78, 14, 50, 26, 44, (face, a, b, h) =>
        {
            int along = Unit(face == Face.Left ? a : b);
            return face == Face.Top ? Shu[2] : along % 9 < 2 ? Shu[face == Face.Left ? 3 : 2] : h is > 3 and < 12 ? Shu[along % 3 == 0 ? 1 : 0] : Shu[face == Face.Left ? 2 : 1];
        });
        new Roof(Shu) { IsHip = true, Slope = .6, Overhang = 5 }.Build(solids, 18, 78, 14, 50, 44);
        solids.Box(38, 58, 50, 58, 26, 42, (face, a, _, h) => face == Face.Left && a is > 5 and < 15 && h < 12 ? Amber[a is > 9 and < 11 ? 2 : 3] : Shu[Lit(face)]);
        new Roof(Shu) { IsTurned = true, Slope = .7, Overhang = 4 }.Build(solids, 38, 58, 48, 60, 42);
        return solids.ToStamp();
    }

    /// <summary>A whale's back, its breath, and at last its tail.</summary>
    private static Stamp Whale(int step)
    {
        var c = new Canvas(56, 44);
        if (step == 3)
        {
            c.Body(c.Polygon((26, 38), (25, 26), (12, 18), (10, 12), (24, 17), (28, 22), (32, 17), (46, 12), (44, 18), (31, 26), (30, 38)), Indigo[2]);
        }
        else
        {
            c.Body(c.Ellipse(28, 40, 14 + 4 * step, 5 + 3 * step) & c.Rectangle(0, 0, 56, 38), Indigo[2]);
        }
        c.Line();
        if (step == 2)
        {
            c.Fill(c.Stroke(1.1, (24, 27), (23, 14), (17, 9)) | c.Stroke(1.1, (25, 27), (26, 12), (32, 8)) | c.Disc(15, 11, 1.6) | c.Disc(34, 11, 1.6), Cream[4]);
        }
        c.Fill(c.Ellipse(28, 39, 22, 2.4) - c.Ellipse(28, 38.4, 18, 1.6), Cream[4]);
        return new Stamp(c.ToPicture(), 28, 38);
    }
}
