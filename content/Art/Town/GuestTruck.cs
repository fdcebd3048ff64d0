using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>The truck on which a guest brings his shop along, on its way to the upper left: one sees what is on it, and then that nothing is.</summary>
public static class GuestTruck
{
    private const int Long = 58, Cabin = 17, Near = 2, Far = 20;

    /// <param name="bounce">How high its springs lift it.</param>
    public static Stamp Draw(int bounce, bool isLoaded)
    {
        var solids = new Solids(Long, Far + 2, 52);
        NoodleTruck.AddWheels(solids, 7, 44);
        int floor = 4 + bounce, bed = floor + 5;
        solids.Box(1, Long - 1, Near, Far, floor, bed, (face, _, b, h) => face == Face.Right && h < 3 && b is < 3 or > 15 ? Shu[3] : h > 3.5 && face != Face.Top ? Amber[3] : Indigo[Lit(face)]);
        solids.Box(1, Cabin, Near, Far, bed, bed + 12, Side);
        if (!isLoaded)
        {
            solids.Box(Cabin + 2, Long - 1, Far - 1, Far, bed, bed + 4, (face, _, _, _) => Hinoki[Lit(face)]);
            return solids.ToStamp().Trimmed();
        }
        solids.Box(Cabin + 2, Cabin + 15, Near + 1, Far - 1, bed, bed + 16, (face, a, b, h) => face != Face.Top && Unit(h, 8) == 7 ? Cedar[1] : face == Face.Left && a is > 5 and < 8 && h % 8 is > 3 and < 5 ? Cedar[1] : Cedar[Lit(face)]);
        solids.Drum(Cabin + 23, Far - 7, 6, 6, bed, bed + 10, (face, _, _, _) => face == Face.Top ? Amber[3] : Steel[3]);
        solids.Drum(Cabin + 23, Far - 7, 6.6, 6.6, bed + 8.5, bed + 10, (face, _, _, _) => face == Face.Top ? Amber[3] : Steel[4]);
        foreach (int stool in (ReadOnlySpan<int>)[0, 5])
        {
            solids.Drum(Cabin + 34, Far - 5, 1.3, 1.3, bed + stool, bed + stool + 4, (_, _, _, _) => Steel[2]);
            solids.Drum(Cabin + 34, Far - 5, 4.2, 4.2, bed + stool + 3, bed + stool + 5, (face, _, _, _) => face == Face.Top ? Shu[3] : Shu[2]);
        }
        // The curtain lies rolled up behind.
        solids.Box(Cabin + 16, Long - 2, Near + 1, Near + 5, bed, bed + 5, (face, a, _, _) => Unit(a, 12) == 5 ? Cream[4] : Indigo[Lit(face) + 1]);
        return solids.ToStamp().Trimmed();
    }

    private static Ink Side(Face face, double a, double b, double h) => face switch
    {
        Face.Top => Cream[4],
        Face.Left when h is > 4 and < 10 && a is > 3 and < 12 => a + h is > 12 and < 14 ? Cream[4] : Indigo[4],
        Face.Left when Unit(a) == 13 => Cream[2],
        Face.Right when h is > 5 and < 10 && b is > 3 and < 15 => Indigo[3],
        _ => Cream[Bright(face)],
    };
}
