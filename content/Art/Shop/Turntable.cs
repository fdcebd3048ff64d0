namespace Noren.Content.Art;

/// <summary>Builds things whose front looks to the lower left, and turns them to the lower right if asked.</summary>
/// <param name="cells">How many cells the thing is wide and deep. The game draws it from its nearest one.</param>
public sealed class Turntable(bool isTurned, int cells = 1)
{
    private readonly int size = 30 * cells;

    public bool IsTurned => isTurned;

    public Solids Solids { get; } = new(30 * cells, 30 * cells, 90);

    public void Box(double a1, double a2, double b1, double b2, double h1, double h2, Surface surface)
    {
        if (!isTurned)
        {
            Solids.Box(a1, a2, b1, b2, h1, h2, surface);
            return;
        }
        double width = a2 - a1;
        Solids.Box(b1, b2, size - a2, size - a1, h1, h2, (face, a, b, h) => face switch
        {
            Face.Right => surface(Face.Left, width - b, a, h).Darker(),
            Face.Left => surface(Face.Right, width - b, a, h).Lighter(),
            _ => surface(Face.Top, width - b, a, h),
        });
    }

    public void Drum(double a, double b, double foot, double top, double h1, double h2, Surface surface) =>
        Solids.Drum(isTurned ? b : a, isTurned ? size - a : b, foot, top, h1, h2, surface);

    public void Ball(double a, double b, double middle, double radius, double height, Surface surface) =>
        Solids.Ball(isTurned ? b : a, isTurned ? size - a : b, middle, radius, height, surface);

    /// <summary>A letter grid on the front, its left end at a and its upper edge at h.</summary>
    public void FrontPicture(double a, double b, double h, string[] grid)
    {
        if (isTurned)
        {
            Solids.WallPicture(Face.Right, b, size - a - grid[0].Length, h, grid);
        }
        else
        {
            Solids.WallPicture(Face.Left, a, b, h, grid);
        }
    }

    /// <summary>A letter grid on the side that is seen beside the front; turned, that is the other side.</summary>
    public void SidePicture(double b, double h, string[] grid)
    {
        if (isTurned)
        {
            Solids.WallPicture(Face.Left, b, size - 2, h, grid);
        }
        else
        {
            Solids.WallPicture(Face.Right, size - 2, b, h, grid);
        }
    }

    /// <summary>A place on the ground, from the cell's upper left corner.</summary>
    public (int X, int Y) Place(double a, double b, double h = 0)
    {
        var (x, y) = isTurned ? (b, size - a) : (a, b);
        return ((int)Math.Round(30 + x - y), (int)Math.Round((x + y) / 2 - h) - 30 * (cells - 1));
    }

    public Stamp ToStamp() => Solids.ToStamp().OnCell().Moved(0, -30 * (cells - 1));
}
