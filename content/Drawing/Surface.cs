namespace Noren.Content.Drawing;

/// <summary>What a solid looks like at a point of it: an ink, or none for a hole.</summary>
public delegate Ink Surface(Face face, double a, double b, double h);

/// <summary>Surfaces that many things share, and what others are made of.</summary>
public static class Surfaces
{
    private static readonly int[] normal = [3, 2, 1], bright = [4, 3, 2];

    /// <summary>The step of a face in daylight, which comes from the upper left.</summary>
    public static int Lit(Face face) => normal[(int)face];

    /// <summary>The same for bright things: plaster, table tops, the fridge.</summary>
    public static int Bright(Face face) => bright[(int)face];

    public static Surface Sides(Ramp ramp) => (face, _, _, _) => ramp[Lit(face)];

    public static Surface BrightSides(Ramp ramp) => (face, _, _, _) => ramp[Bright(face)];

    /// <summary>A plain drum: three upright stripes.</summary>
    public static Surface Round(Ramp ramp) => (face, a, b, _) =>
    {
        double x = (a - b) / 1.4142;
        return ramp[face == Face.Top || x < -.35 ? 3 : x < .45 ? 2 : 1];
    };

    /// <summary>A plain ball: light at its upper left, dark at its lower right.</summary>
    public static Surface Globe(Ramp ramp) => (_, a, b, h) =>
    {
        double light = h * .8 - (a - b) * .5;
        return ramp[light > .75 ? 4 : light > .1 ? 3 : light > -.6 ? 2 : 1];
    };

    /// <summary>A pot or bowl: four upright stripes, a light rim and soup within.</summary>
    public static Surface Pot(Ramp ramp, Ramp soup) => (face, a, b, _) =>
    {
        double x = (a - b) / 1.4142, middle = Math.Sqrt(a * a + b * b);
        if (face == Face.Top)
        {
            return middle >= .78 ? ramp[4] : soup[a - b < -.1 && a + b > -.2 && middle < .62 ? 3 : 2];
        }
        return ramp[x < -.72 ? 2 : x < -.3 ? 3 : x < .42 ? 2 : 1];
    };

    /// <summary>The unit in which a length falls.</summary>
    public static int Unit(double length) => (int)Math.Floor(length);

    /// <summary>The unit in which a length falls in a pattern that repeats.</summary>
    public static int Unit(double length, int period) => (Unit(length) % period + period) % period;
}
