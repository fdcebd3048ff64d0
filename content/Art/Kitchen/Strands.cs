namespace Noren.Content.Art;

/// <summary>How noodles look from near: each strand is round and shines. Below the soup only a warm shimmer is left of them.</summary>
/// <param name="Width">Of a strand, 3 to 7.</param>
/// <param name="Shape">Straight, a gentle wave, curls, a strong wave.</param>
public readonly record struct Strands(double Width = 5, int Shape = 0)
{
    /// <summary>Lines on a bowl are seen from above.</summary>
    private const double Flat = .82;

    private static readonly (double Swing, double Length)[] waves = [(0, 1), (1.4, 9), (1.7, 4.6), (2.8, 8)];

    /// <summary>Lays strands side by side along a curve.</summary>
    /// <param name="breadth">Of all of them together.</param>
    /// <param name="dry">Where they lie above the soup.</param>
    public void Lay(Canvas c, Mask where, Mask dry, double breadth, params (double X, double Y)[] path)
    {
        var middle = Curves.Through([.. path.Select(point => (point.X, point.Y / Flat))]);
        var places = new Dictionary<(int, int), double>();
        var (swing, length) = waves[Shape];
        var all = c.Where((x, y) =>
        {
            if (!where[(int)x, (int)y])
            {
                return false;
            }
            double off = Across(middle, x, y / Flat, out double along) + swing * Math.Sin(along / length);
            if (Math.Abs(off) >= breadth / 2)
            {
                return false;
            }
            places[((int)x, (int)y)] = off + breadth / 2;
            return true;
        }) & where;
        c.Fill((all.Moved(0, 3) - all) & where & dry, Hinoki[1]);
        foreach (var (x, y) in all.Pixels)
        {
            double place = places[(x, y)] / Width;
            int strand = (int)place;
            c[x, y] = dry[x, y] ? Lit(strand, place - strand) : place - strand < .25 ? Amber[2] : Amber[3];
        }
    }

    private static Ink Lit(int strand, double part) => part switch
    {
        < .2 => Hinoki[strand % 3 == 0 ? 1 : 2],
        < .62 => Hinoki[4],
        < .84 => Hinoki[strand % 2 == 0 ? 4 : 3],
        _ => Hinoki[3],
    };

    /// <summary>How far a point is from a line: below 0 at its one side, above at the other.</summary>
    private static double Across((double X, double Y)[] line, double x, double y, out double along)
    {
        double best = double.MaxValue, side = 0, way = 0;
        along = 0;
        for (int i = 1; i < line.Length; i++)
        {
            var (x1, y1) = line[i - 1];
            double dx = line[i].X - x1, dy = line[i].Y - y1, square = dx * dx + dy * dy + 1e-9, length = Math.Sqrt(square);
            double part = Math.Clamp(((x - x1) * dx + (y - y1) * dy) / square, 0, 1), ex = x - x1 - part * dx, ey = y - y1 - part * dy;
            if (ex * ex + ey * ey is var distance && distance < best)
            {
                (best, side, along) = (distance, dx * ey - dy * ex > 0 ? 1 : -1, way + part * length);
            }
            way += length;
        }
        return Math.Sqrt(best) * side;
    }
}
