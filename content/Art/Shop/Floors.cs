using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>What people walk on in a shop.</summary>
public static class Floors
{
    /// <summary>Planks 6 wide with one joint each.</summary>
    public static Ink Guests(double a, double b) => Hinoki[Unit(b, 6) == 5 || Unit(a, 30) == Unit(b / 6) * 11 % 30 ? 2 : 3];

    /// <summary>Checks of 15 units.</summary>
    public static Ink Kitchen(double a, double b) => Unit(a / 15) == Unit(b / 15) ? Cream[3] : Steel[3];

    public static Func<double, double, Ink> Checks(Ramp one, Ramp other) => (a, b) => Unit(a / 15) == Unit(b / 15) ? one[3] : other[other == Cream ? 4 : 3];

    public static Func<double, double, Ink> Planks(Ramp ramp) => (a, b) => ramp[Unit(b, 6) == 5 || Unit(a, 30) == Unit(b / 6) * 11 % 30 ? 1 : 2];

    /// <summary>Two mats with a dark border.</summary>
    public static Ink Tatami(double a, double b)
    {
        double across = b % 15;
        return across is < 2 or > 13 ? Leaf[1] : Unit(a, 5) == 0 ? Grass[3] : Grass[4];
    }
}
