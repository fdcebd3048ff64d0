using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>The truck that brings noodles: crates behind a white cabin, on its way to the lower right.</summary>
public static class NoodleTruck
{
    /// <summary>Room for it on the ground, its cabin, and how wide it is.</summary>
    private const int Long = 58, Cabin = 41, Near = 2, Far = 20;

    /// <param name="bounce">How high its springs lift it.</param>
    public static Stamp Draw(int bounce)
    {
        var solids = new Solids(Long, Far + 2, 44);
        AddWheels(solids, 7, 44);
        int floor = 4 + bounce;
        solids.Box(1, Long - 1, Near, Far, floor, floor + 5, (face, _, _, h) => h > 3.5 && face != Face.Top ? Teal[3] : Teal[Lit(face)]);
        solids.Box(Cabin, Long - 1, Near, Far, floor + 5, floor + 17, Front);
        solids.Box(3, 20, Near + 2, Far - 2, floor + 5, floor + 13, Crate(Cedar));
        solids.Box(21, 38, Near + 2, Far - 2, floor + 5, floor + 13, Crate(Cedar));
        solids.Box(5, 20, Near + 2, Far - 2, floor + 13, floor + 20, Crate(Shu));
        return solids.ToStamp().Trimmed();
    }

    public static void AddWheels(Solids solids, params ReadOnlySpan<int> places)
    {
        foreach (int wheel in places)
        {
            solids.Box(wheel, wheel + 7, Far - 3, Far + 1, 0, 7, (face, a, _, h) =>
                (a - 3.5) * (a - 3.5) + (h - 3.5) * (h - 3.5) is var far && face == Face.Left && far > 14 ? Sumi[0] : far < 4 ? Steel[3] : Sumi[1], false);
        }
    }

    private static Ink Front(Face face, double a, double b, double h) => face switch
    {
        Face.Top => Cream[4],
        Face.Left when h is > 4 and < 10 && a is > 4 and < 13 => a + h is > 12 and < 14 ? Cream[4] : Indigo[4],
        Face.Left when Unit(a) == 2 => Cream[2],
        Face.Right when h is > 4 and < 10 && b is > 2 and < 16 => b + h is > 14 and < 16 ? Cream[4] : Indigo[4],
        Face.Right when h < 2.5 && b is (> 1 and < 4) or (> 14 and < 17) => Amber[3],
        _ => Cream[Bright(face)],
    };

    /// <summary>Planks, and noodles in bundles that look out at the top.</summary>
    private static Surface Crate(Ramp wood) => (face, a, b, h) =>
        face != Face.Top ? Unit(h, 4) == 3 ? wood[Lit(face) - 1] : wood[Lit(face)]
        : a is < 1 or > 14 || b is < 1 or > 13 ? wood[3]
        : Unit(a + Math.Sin(b * 1.3) * .7, 4) == 0 ? Amber[3] : Hinoki[4];
}
