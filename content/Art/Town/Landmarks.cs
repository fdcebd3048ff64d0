using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>What a single prefecture is known for, beside what all streets of its region may have.</summary>
public static class Landmarks
{
    public static readonly (string Name, Action<Turntable, Season> Build)[] All =
        [("rocket", (t, _) => Rocket(t)), ("great statue", (t, _) => Statue(t)), ("rice racks", (t, _) => RiceRacks(t)), ("waterfall", (t, _) => Waterfall(t)), ("five arches", (t, _) => Bridge(t)), ("gate lion", (t, _) => GateLion(t))];

    /// <summary>It stands where it would like to leave.</summary>
    private static void Rocket(Turntable t)
    {
        t.Drum(15, 15, 11, 10, 0, 3, Round(Steel));
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(7, 14), (14, 21), (21, 14)])
        {
            t.Box(a, a + 2, b, b + 2, 3, 14, Sides(Shu));
        }
        t.Drum(15, 15, 5, 4.6, 5, 22, Round(Cream));
        t.Drum(15, 15, 4.7, 4.6, 22, 26, Round(Shu));
        t.Drum(15, 15, 4.6, 4, 26, 38, Round(Cream));
        t.Drum(15, 15, 4, .6, 38, 49, Round(Shu));
    }

    /// <summary>It has sat here through every weather since the roof blew away.</summary>
    private static void Statue(Turntable t)
    {
        t.Box(4, 26, 4, 26, 0, 5, BrightSides(Stone));
        t.Drum(15, 15, 10, 8, 5, 11, Round(Teal));
        t.Ball(15, 15, 17, 7.4, 16, Globe(Teal));
        t.Ball(15, 15, 30, 5, 11, (face, a, b, h) => h is > -.2 and < .1 && Math.Abs(Math.Abs(a - b) / 1.4142 - .4) < .16 && a + b > 0 ? Teal[0] : Globe(Teal)(face, a, b, h));
        t.Ball(15, 15, 36, 2.4, 4, Globe(Teal));
    }

    /// <summary>Sheaves hang in the wind until they are dry.</summary>
    private static void RiceRacks(Turntable t)
    {
        foreach (int b in (ReadOnlySpan<int>)[8, 20])
        {
            foreach (int a in (ReadOnlySpan<int>)[3, 14, 25])
            {
                t.Box(a, a + 2, b, b + 2, 0, 25, Sides(Cedar));
            }
            foreach (int h in (ReadOnlySpan<int>)[7, 16])
            {
                t.Box(2, 28, b - 1, b + 3, h, h + 7, (face, a, _, up) => face == Face.Top ? Amber[4] : Amber[Unit(a, 4) == 0 ? 1 : up > 5 ? 4 : face == Face.Left ? 3 : 2]);
            }
        }
    }

    /// <summary>Water comes down a rock with a rope round it.</summary>
    private static void Waterfall(Turntable t)
    {
        t.Box(2, 28, 4, 28, 0, 2, (face, a, b, _) => face != Face.Top ? Stone[Lit(face)] : Math.Min(Math.Min(a, b), Math.Min(26 - a, 24 - b)) < 2 ? Stone[3] : Unit(a + b, 7) == 0 ? Cream[4] : Indigo[4]);
        t.Box(3, 10, 5, 15, 2, 38, Rock);
        t.Box(20, 27, 5, 15, 2, 33, Rock);
        t.Box(10, 20, 5, 16, 2, 35, (face, a, _, h) => face == Face.Left ? Unit(a + Unit(h / 9), 4) == 0 ? Indigo[3] : Unit(a, 4) == 2 ? Indigo[4] : Cream[4] : Indigo[face == Face.Top ? 4 : 3]);
        t.Ball(15, 18, 3, 6, 5, Globe(Cream));
        foreach (var (a, b, h) in (ReadOnlySpan<(int, int, int)>)[(6, 9, 40), (23, 9, 35)])
        {
            t.Ball(a, b, h, 4, 7, Globe(Leaf));
        }
    }

    private static Ink Rock(Face face, double a, double b, double h) => Stone[Math.Max(Lit(face) - ((Unit(a / 3) * 5 + Unit(b / 3) * 3 + Unit(h / 4) * 7) % 5 == 0 ? 1 : 0), 0)];

    /// <summary>Three of its five arches; the others are in the next street.</summary>
    private static void Bridge(Turntable t)
    {
        t.Box(1, 29, 4, 26, 0, 1, (face, a, b, _) => face == Face.Top && Unit(a - b, 9) < 4 && Unit(a + b, 8) == 0 ? Cream[4] : Indigo[face == Face.Top ? 4 : 2]);
        foreach (int a in (ReadOnlySpan<int>)[1, 10, 18, 27])
        {
            t.Box(a, a + 2, 9, 21, 1, 11, BrightSides(Stone));
        }
        for (int a = 1; a < 29; a++)
        {
            double top = 12 + 6 * Math.Abs(Math.Sin((a - 1.5) * Math.PI / 8.7));
            t.Solids.Box(a, a + 1, 9, 21, top - 5, top, (face, _, _, _) => face == Face.Top ? Hinoki[top > 15 ? 4 : 3] : Cedar[face == Face.Left ? 2 : 1], false);
        }
    }

    /// <summary>Its mouth is open, to let luck in.</summary>
    private static void GateLion(Turntable t)
    {
        t.Box(7, 23, 6, 24, 0, 10, (face, a, b, h) => Unit(h, 5) == 0 || Unit(face == Face.Left ? a : b, 6) == 0 ? Cream[2] : Cream[Bright(face)]);
        t.Ball(15, 11, 17, 6, 13, Globe(Shu));
        t.Drum(11, 18, 2, 2, 10, 19, Round(Shu));
        t.Drum(19, 18, 2, 2, 10, 19, Round(Shu));
        t.Ball(14, 14, 25, 7, 14, Globe(Amber));
        t.Ball(18, 18, 25, 5.6, 11, (face, a, b, h) =>
        {
            double x = (a - b) / 1.4142;
            return a + b > 0 && h is > .1 and < .45 && Math.Abs(Math.Abs(x) - .38) < .16 ? Sumi[0] : a + b > 0 && h is > -.6 and < -.2 && Math.Abs(x) < .4 ? Cream[4] : Globe(Shu)(face, a, b, h);
        });
        t.Ball(15, 4, 22, 3, 8, Globe(Amber));
    }
}
