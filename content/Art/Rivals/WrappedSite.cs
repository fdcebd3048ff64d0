namespace Noren.Content.Art;

/// <summary>A shop that nobody may see yet: a parcel of festive cloth with a ribbon and a bow. Each cell of the site shows its part of it.</summary>
public static class WrappedSite
{
    private const int Stripe = 5, Hem = 4, Ribbon = 10, Ribbons = 4;

    /// <summary>How high the cloth is as it goes up: it swings a little too far.</summary>
    private static readonly int[] heights = [12, 30, 43, 47, 44];

    /// <summary>Without a ribbon, under the one that runs to the lower right, under the other, and where they meet; each as it goes up.</summary>
    public static IEnumerable<Stamp> Rising() => from ribbons in Enumerable.Range(0, Ribbons) from height in heights select Cell(height, (ribbons & 1) != 0, (ribbons & 2) != 0);

    private static Stamp Cell(int height, bool alongA, bool alongB)
    {
        var solids = new Solids(h: height + 16);
        solids.Box(0, 30, 0, 30, 0, height, (face, a, b, h) =>
        {
            bool isRibbon = alongA && face != Face.Left && IsMiddle(b) || alongB && face != Face.Right && IsMiddle(a);
            return isRibbon ? Amber[Surfaces.Lit(face)] : face == Face.Top ? Indigo[a < 1 || b < 1 ? 3 : 2] : Curtain(face, face == Face.Left ? a : b, height - h);
        }, false);
        if (alongA && alongB)
        {
            foreach (var (a, b) in (ReadOnlySpan<(double, double)>)[(6, 24), (24, 6), (15, 15)])
            {
                solids.Ball(a, b, height + 6, a == b ? 4 : 7, 11, Surfaces.Globe(Amber));
            }
        }
        return solids.ToStamp().OnCell();
    }

    private static bool IsMiddle(double along) => Math.Abs(along - 15) < Ribbon / 2.0;

    /// <param name="down">How far below its upper edge.</param>
    private static Ink Curtain(Face face, double along, double down)
    {
        int light = Surfaces.Bright(face);
        return down < Hem ? Indigo[light - 1] : Surfaces.Unit(along, 2 * Stripe) < Stripe ? Shu[light - 1] : Cream[light];
    }
}
