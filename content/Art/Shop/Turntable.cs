namespace Noren.Content.Art;

/// <summary>Builds furniture whose front looks to the lower left, and turns it to the lower right if asked.</summary>
public sealed class Turntable(bool isTurned)
{
    private const int Cell = 30;

    public Solids Solids { get; } = new(h: 60);

    public void Box(double a1, double a2, double b1, double b2, double h1, double h2, Surface surface)
    {
        if (!isTurned)
        {
            Solids.Box(a1, a2, b1, b2, h1, h2, surface);
            return;
        }
        double width = a2 - a1;
        Solids.Box(b1, b2, Cell - a2, Cell - a1, h1, h2, (face, a, b, h) => face switch
        {
            Face.Right => surface(Face.Left, width - b, a, h).Darker(),
            Face.Left => surface(Face.Right, width - b, a, h).Lighter(),
            _ => surface(Face.Top, width - b, a, h),
        });
    }

    public void Drum(double a, double b, double foot, double top, double h1, double h2, Surface surface) =>
        Solids.Drum(isTurned ? b : a, isTurned ? Cell - a : b, foot, top, h1, h2, surface);

    /// <summary>A place on the ground, from the cell's upper left corner.</summary>
    public (int X, int Y) Place(double a, double b, double h = 0)
    {
        var (x, y) = isTurned ? (b, Cell - a) : (a, b);
        return ((int)Math.Round(30 + x - y), (int)Math.Round((x + y) / 2 - h));
    }

    public Stamp ToStamp() => Solids.ToStamp().OnCell();
}
