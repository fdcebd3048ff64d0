namespace Noren.Content.Drawing;

/// <summary>The finished picture: near edges catch the light, things behind others are darker at them, a line goes round all.</summary>
public sealed partial class Solids
{
    private static readonly (int X, int Y)[] directions = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    /// <summary>The picture, held by the cell's top corner.</summary>
    public Stamp ToStamp()
    {
        var picture = new Picture(width, height);
        for (int y = 0; y < height; y++)
        {
            for (int x = 0; x < width; x++)
            {
                picture.Pixels[y * width + x] = InkAt(x, y).Colour;
            }
        }
        return new Stamp(picture, x0, y0);
    }

    private Ink InkAt(int x, int y)
    {
        ref readonly var point = ref At(x, y);
        if (point.Solid < 0)
        {
            return Ink.None;
        }
        bool isBehind = false;
        foreach (var (dx, dy) in directions)
        {
            ref readonly var next = ref At(x + dx, y + dy);
            if (point.Lined && next.Solid < 0)
            {
                return point.Ink.At(0);
            }
            isBehind |= IsNearer(next, point);
        }
        if (isBehind)
        {
            return point.Ink.Darker();
        }
        bool isRim = point.Lined && (IsRim(point, At(x, y + 1), true) || IsRim(point, At(x + 1, y), false));
        return isRim ? point.Ink.Lighter() : point.Ink;
    }

    /// <summary>Whether a pixel lies on the edge of a face towards another face of the same solid, below or to the right.</summary>
    private static bool IsRim(in Point point, in Point next, bool below)
    {
        bool edge = point.Face > Face.Right || (below ? point.Face == Face.Top : point.Face == Face.Left && next.Face == Face.Right);
        return edge && next.Face != point.Face && next.Solid == point.Solid;
    }

    private static bool IsNearer(in Point next, in Point point) =>
        next.Lined && next.Solid != point.Solid && next.T > point.T + 1.6;

    private ref readonly Point At(int x, int y) =>
        ref (uint)x < (uint)width && (uint)y < (uint)height ? ref points[y * width + x] : ref Point.Nowhere;
}
