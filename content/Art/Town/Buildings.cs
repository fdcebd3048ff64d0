using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>What the player builds in the town: one kind of thing a method, its front to the lower left.</summary>
public static class Buildings
{
    private static readonly Grids signs = new("""
        book      flower    scissors  cup       note      bath      coin      cake      toy       film
        ......... ...pp.... r.......r ......... ....ii... .l..l..l. ..aaaaa.. ....r.... ..aaaaa.. kkkkkkkkk
        iii...rrr ..pbbp... .r.....r. cccccc... ....i.i.. l..l..l.. .aAAAAAa. ...ccc... .aoaaaoa. kwkwkwkwk
        iwwi.rwwr .pbyybp.. ..r...r.. cwwwwccc. ....i..i. .l..l..l. aAAkAkAAa ..wwwww.. .aaaaaaa. kiiiiiiik
        iwwwiwwwr ..pbbp... ...KkK... cwwwwc.c. ....i.... ooooooooo aAAAkAAAa .bbbbbbb. .aawwwaa. kiiyyiiik
        iwwwiwwwr ...gg.... ...KkK... cwwwwccc. .iiii.... orrrrrrro aAkkkkkAa .wwwwwww. ..aaaaa.. kiiyyiiik
        iwwwiwwwr ..gG.g... ..K...K.. .cccc.... iiiii.... .orrrrro. aAAAkAAAa .bbbbbbb. .aaaaaaa. kiiiiiiik
        .iiiirrr. ...g.g... .K.....K. ......... iiii..... ..ooooo.. .aAAkAAa. ccccccccc aaa...aaa kwkwkwkwk
        ......... ...g..... K.......K ......... ......... ......... ..aaaaa.. ......... .a.....a. kkkkkkkkk
        """);

    private static readonly string[] sunflower = [".aAAa.", "aAccAa", "AcCCcA", "AcCCcA", "aAccAa", ".aAAa."];

    /// <summary>A shop of one cell with a striped awning and a picture over its door.</summary>
    public static void Shop(Turntable t, Ramp walls, Ramp roof, Ramp stripes, string sign, Season season = Season.Spring)
    {
        const int height = 30;
        t.Box(3, 27, 3, 27, 0, height, (face, _, _, h) => face != Face.Top && h < 2 ? Stone[Lit(face) - 1] : walls[Bright(face)]);
        t.FrontPicture(5, 28, 21, Props.HouseFronts["door"]);
        t.FrontPicture(17, 28, 20, Props.HouseFronts["tall"]);
        t.SidePicture(10, 20, Props.HouseFronts["window"]);
        House.AddAwning(t, 3, 27, 27, 28, (stripes, Cream));
        Cap(t, 3, 27, 3, 27, height, new Roof(roof) { IsHip = true, HasSnow = season == Season.Winter });
        string[] board = [new('c', 11), .. signs[sign].Select(row => $"c{row.Replace('.', 'w')}c"), new('c', 11)];
        t.FrontPicture(10, 31, height + 12, board);
    }

    /// <summary>A larger shop of two by two cells with two floors.</summary>
    public static void BigShop(Turntable t, Ramp walls, Ramp roof, Ramp stripes, string sign, Season season = Season.Spring)
    {
        const int height = 49;
        t.Box(3, 57, 3, 57, 0, height, (face, _, _, h) =>
            face != Face.Top && h < 2 ? Stone[Lit(face) - 1] : face != Face.Top && Unit(h) == 25 ? Cedar[Lit(face)] : walls[Bright(face)]);
        t.FrontPicture(24, 58, 21, Props.HouseFronts["door"]);
        foreach (int a in (ReadOnlySpan<int>)[8, 43])
        {
            t.FrontPicture(a, 58, 20, Props.HouseFronts["tall"]);
        }
        foreach (int a in (ReadOnlySpan<int>)[8, 25, 42])
        {
            t.FrontPicture(a, 58, 43, Props.HouseFronts["window"]);
        }
        foreach (int b in (ReadOnlySpan<int>)[12, 36])
        {
            t.SidePicture(b, 20, Props.HouseFronts["window"]);
            t.SidePicture(b, 43, Props.HouseFronts["window"]);
        }
        House.AddAwning(t, 3, 57, 57, 27, (stripes, Cream));
        Cap(t, 3, 57, 3, 57, height, new Roof(roof) { HasSnow = season == Season.Winter });
        string[] board = [new('c', 11), .. signs[sign].Select(row => $"c{row.Replace('.', 'w')}c"), new('c', 11)];
        t.FrontPicture(25, 61, height + 13, board);
    }

    public static void Bench(Turntable t, Ramp ramp)
    {
        t.Box(4, 26, 11, 19, 4, 7, Sides(ramp));
        t.Box(4, 26, 9, 11, 0, 14, Sides(ramp));
        t.Box(5, 7, 11, 18, 0, 4, Sides(Sumi));
        t.Box(23, 25, 11, 18, 0, 4, Sides(Sumi));
    }

    /// <summary>Low flowers in a wooden frame, close together.</summary>
    public static void Primroses(Turntable t)
    {
        Bed(t);
        foreach (var (a, b, i) in Rows(8, 7, 3))
        {
            var ramp = i % 2 == 1 ? Cream : Sakura;
            t.Drum(a + .5, b + .5, 1, 3, 6, 8, (face, x, y, _) => face != Face.Top ? ramp[1] : x * x + y * y < .2 ? Amber[2] : ramp[x + y < 0 ? 4 : 3]);
        }
    }

    /// <summary>Tall flowers that all look at the guests.</summary>
    public static void Sunflowers(Turntable t)
    {
        Bed(t);
        foreach (var (a, b, i) in Rows(6, 9, 3))
        {
            double top = 17 - i % 2 * 3;
            t.Box(a, a + 1, b, b + 1, 4, top - 3, Sides(Leaf));
            t.FrontPicture(a - 3, b + 2, top + 3, sunflower);
        }
    }

    /// <summary>Red cups that nod on thin stems.</summary>
    public static void Poppies(Turntable t)
    {
        Bed(t);
        foreach (var (a, b, i) in Rows(8, 7, 3))
        {
            int top = 10 + i * 5 % 4;
            t.Box(a, a + 1, b, b + 1, 4, top, Sides(Leaf));
            t.Drum(a + .5, b + .5, 1.2, 3, top, top + 3, (face, x, y, h) => face == Face.Top ? x * x + y * y < .2 ? Sumi[0] : Shu[3] : Round(Shu)(face, x, y, h));
        }
    }

    /// <summary>A wooden frame full of leaves.</summary>
    private static void Bed(Turntable t) => t.Box(3, 27, 3, 27, 0, 5, (face, a, b, _) => face != Face.Top ? Cedar[Lit(face)]
        : Math.Min(Math.Min(a, b), Math.Min(24 - a, 24 - b)) < 2 ? Cedar[3] : Leaf[(Unit(a) * 3 + Unit(b) * 5) % 7 < 2 ? 2 : 1]);

    /// <summary>Places in rows, from the back to the front.</summary>
    private static IEnumerable<(int A, int B, int Index)> Rows(int first, int step, int count) =>
        from i in Enumerable.Range(0, count * count) select (first + step * (i % count), first + step * (i / count), i);

    public static void StoneLantern(Turntable t)
    {
        t.Drum(15, 15, 6, 6, 0, 3, Round(Stone));
        t.Drum(15, 15, 2, 2, 3, 14, Round(Stone));
        t.Box(10, 20, 10, 20, 14, 16, Sides(Stone));
        t.Box(11, 19, 11, 19, 16, 22, (face, a, b, h) => face != Face.Top && h is > 1 and < 5 && (face == Face.Left ? a : b) is > 2 and < 6 ? Amber[3] : Stone[Lit(face)]);
        t.Drum(15, 15, 8, 1.5, 22, 28, Round(Steel));
    }

    public static void Fountain(Turntable t, int step)
    {
        t.Drum(15, 15, 13, 13, 0, 5, (face, a, b, h) => face == Face.Top && a * a + b * b < .7 ? Teal[Unit(Math.Sqrt(a * a + b * b) * 9 + step, 3) == 0 ? 4 : 3] : Round(Stone)(face, a, b, h));
        t.Drum(15, 15, 2.4, 2.4, 5, 14, Round(Stone));
        t.Drum(15, 15, 2, 6, 14, 17, (face, a, b, h) => face == Face.Top ? Teal[step % 2 == 0 ? 4 : 3] : Round(Stone)(face, a, b, h));
        t.Drum(15, 15, 1.2, 1.2, 17, 21 + step % 2, Round(Teal));
    }

    /// <summary>A red gate of a shrine.</summary>
    public static void ShrineGate(Turntable t)
    {
        t.Drum(6, 15, 2, 2, 0, 28, Round(Shu));
        t.Drum(24, 15, 2, 2, 0, 28, Round(Shu));
        t.Box(2, 28, 14, 16, 20, 23, Sides(Shu));
        t.Box(0, 30, 13, 17, 28, 31, Sides(Shu));
        t.Box(-1, 31, 12, 18, 31, 33, Sides(Sumi));
    }

    public static void Slide(Turntable t)
    {
        t.Box(4, 14, 4, 14, 0, 18, (face, a, b, h) => face == Face.Top ? Shu[3] : (face == Face.Left ? a : b) is > 2 and < 8 && h < 14 ? Ink.None : Indigo[Lit(face)]);
        for (int step = 0; step < 12; step++)
        {
            t.Box(5, 13, 14 + step, 15 + step, 0, 17 - step * 1.3, (face, a, _, _) => face == Face.Top ? a is < 1 or > 7 ? Amber[2] : Amber[3] : Amber[Lit(face) - (face == Face.Right ? 0 : 1)]);
        }
    }

    public static void Swing(Turntable t, int swing)
    {
        foreach (int a in (ReadOnlySpan<int>)[4, 25])
        {
            t.Box(a, a + 2, 14, 16, 0, 26, Sides(Indigo));
        }
        t.Box(3, 28, 14, 16, 26, 28, Sides(Indigo));
        foreach (int a in (ReadOnlySpan<int>)[9, 18])
        {
            int b = a == 9 ? 13 + swing : 17 - swing;
            t.Box(a, a + 1, 15, 16, 8, 26, Sides(Steel));
            t.Box(a + 4, a + 5, 15, 16, 8, 26, Sides(Steel));
            t.Box(a, a + 5, b - 2, b + 2, 6, 8, Sides(Shu));
        }
    }

    public static void ClockTower(Turntable t)
    {
        t.Box(9, 21, 9, 21, 0, 42, (face, a, b, h) =>
        {
            double x = a - 6, y = h - 31, r = Math.Sqrt(x * x + y * y);
            return face != Face.Left || r > 5 ? h < 3 ? Stone[Lit(face)] : Unit(h, 14) == 13 ? Cedar[Lit(face)] : Cream[Bright(face)]
                : r > 4 ? Cedar[1] : Math.Abs(x) < .6 && y > -.6 || Math.Abs(y) < .6 && x > -.6 ? Sumi[0] : Cream[4];
        });
        Cap(t, 9, 21, 9, 21, 42, new Roof(Teal) { IsHip = true, Slope = 1 });
    }

    public static void CashMachine(Turntable t) => t.Box(6, 24, 8, 23, 0, 28, (face, a, _, h) =>
        face == Face.Left && a is > 2 and < 16 && h is > 11 and < 21 ? h < 13 ? Steel[1] : Indigo[h > 17 && a < 9 ? 4 : 3]
        : face == Face.Left && a is > 4 and < 14 && h is > 6 and < 9 ? Sumi[0] : h > 23 && face != Face.Top ? Leaf[Lit(face) + 1] : Steel[Bright(face)]);

    /// <summary>A stage of wood with a striped back, for mascots.</summary>
    public static void Stage(Turntable t)
    {
        t.Box(3, 57, 10, 57, 0, 8, (face, a, b, h) => face == Face.Top ? Hinoki[Unit(b, 8) == 0 ? 2 : 3] : Cedar[Lit(face) - (Unit(face == Face.Left ? a : b, 9) == 0 ? 1 : 0)]);
        t.Box(3, 57, 4, 10, 0, 44, (face, a, _, h) => face == Face.Left && h > 8 ? Unit(a / 6, 2) == 0 ? Shu[2] : Cream[4] : Cedar[Lit(face)]);
        t.Box(2, 58, 3, 12, 44, 47, Sides(Indigo));
    }

    public static void Pond(Turntable t, int swim) => t.Box(2, 28, 2, 28, 0, 2, (face, a, b, _) =>
    {
        double x = a - 13, y = b - 13, r = Math.Sqrt(x * x + y * y * 1.2);
        if (face != Face.Top)
        {
            return Stone[Lit(face)];
        }
        bool fish = Math.Abs(x - 5 + swim) < 2 && Math.Abs(y - 2) < 1 || Math.Abs(x + 4 - swim) < 2 && Math.Abs(y + 5) < 1;
        return r > 12 ? Leaf[3] : r > 10 ? Stone[3] : fish ? Shu[2] : Teal[Unit(r + swim, 5) == 0 ? 4 : 3];
    });

    /// <summary>A white cat that beckons guests, with a red collar and a gold coin.</summary>
    public static void CatStatue(Turntable t)
    {
        t.Box(6, 24, 6, 24, 0, 5, (face, _, _, h) => h is > 1 and < 4 ? Amber[Lit(face)] : Shu[Lit(face)]);
        t.Drum(15, 15, 8, 6, 5, 18, (face, a, b, h) =>
        {
            double x = (a - b) / 1.4142;
            return Math.Abs(x) < .34 && h is > 3 and < 11 ? Amber[h > 8 ? 4 : 3] : h > 11 ? Shu[x < .3 ? 3 : 2] : Cream[x < -.2 ? 4 : x < .5 ? 3 : 2];
        });
        t.Ball(8, 22, 23, 2.8, 15, Globe(Cream));
        t.Box(9.5, 12.5, 16.5, 19.5, 28, 34, Sides(Cream));
        t.Box(16.5, 19.5, 9.5, 12.5, 28, 34, Sides(Cream));
        t.Ball(15, 15, 25, 8, 15, (_, a, b, h) =>
        {
            double x = (a - b) / 1.4142;
            return Math.Abs(Math.Abs(x) - .4) < .12 && h is > -.05 and < .3 ? Sumi[0] : Math.Abs(x) < .12 && h is > -.25 and < -.05 ? Shu[2] : Cream[x < .5 ? 4 : 3];
        });
    }

    public static void Windmill(Turntable t, int turn)
    {
        t.Drum(15, 15, 9, 6, 0, 34, Round(Cream));
        t.Drum(15, 15, 8, 1, 34, 42, Round(Shu));
        t.Box(1, 29, 22, 23, 14, 44, (face, a, _, h) =>
        {
            double x = a - 14, y = h - 15, angle = (Math.Atan2(y, x) / Math.PI * 2 + 2 + turn * .25) % 1, r = Math.Sqrt(x * x + y * y);
            return face != Face.Left || r > 14 ? Ink.None : r < 1.6 ? Cedar[1] : angle < .18 ? Cedar[2] : angle < .42 && r > 5 ? Cream[4] : Ink.None;
        });
    }

    /// <summary>A cart that sells things under its own small roof.</summary>
    public static void Cart(Turntable t, Ramp ramp, Ramp goods)
    {
        t.Drum(7, 23, 3.4, 3.4, 0, 2, Round(Sumi));
        t.Box(4, 26, 7, 23, 3, 13, (face, a, b, h) => face == Face.Top ? (Unit(a / 3) + Unit(b / 3)) % 2 == 0 ? goods[3] : goods[2] : ramp[Lit(face)]);
        t.Box(4, 5, 21, 22, 13, 28, Sides(Cedar));
        t.Box(25, 26, 21, 22, 13, 28, Sides(Cedar));
        t.Box(25, 26, 8, 9, 13, 28, Sides(Cedar));
        t.Box(2, 28, 5, 25, 28, 31, (face, a, b, _) => Unit((face == Face.Right ? b : a) / 4, 2) == 0 ? ramp[Lit(face)] : Cream[Bright(face)]);
    }

    public static void Telescope(Turntable t)
    {
        t.Drum(15, 15, 5, 5, 0, 2, Round(Stone));
        t.Drum(15, 15, 1.4, 1.4, 2, 14, Round(Steel));
        t.Box(12, 18, 8, 24, 14, 19, Sides(Indigo));
        t.Box(11, 19, 24, 26, 13, 20, Sides(Sumi));
    }

    public static void Trampoline(Turntable t)
    {
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(4, 24), (24, 24), (24, 4)])
        {
            t.Box(a, a + 2, b, b + 2, 0, 5, Sides(Steel));
        }
        t.Drum(15, 15, 13, 13, 5, 7, (face, a, b, h) => face == Face.Top && a * a + b * b < .62 ? Sumi[1] : Round(Shu)(face, a, b, h));
    }

    /// <summary>Puts a roof on a body, turned with it.</summary>
    private static void Cap(Turntable t, int a1, int a2, int b1, int b2, int h, Roof roof) =>
        (roof with { IsTurned = roof.IsTurned != t.IsTurned }).Build(t.Solids, a1, a2, b1, b2, h);
}
