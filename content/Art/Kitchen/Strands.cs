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
        Piece[] middle = [.. PiecesOf(Curves.Through([.. path.Select(point => (point.X, point.Y / Flat))]))];
        var places = new Dictionary<(int, int), double>();
        int near = 0;
        var (swing, length) = waves[Shape];
        var all = c.Where((x, y) =>
        {
            if (!where[(int)x, (int)y])
            {
                return false;
            }
            double off = Across(middle, x, y / Flat, ref near, out double along) + swing * Math.Sin(along / length);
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

    /// <summary>A straight piece of a line: its start, where it leads, how long it is, and how long the line was before it.</summary>
    private readonly record struct Piece(double X, double Y, double Dx, double Dy, double Square, double Length, double Way);

    private static IEnumerable<Piece> PiecesOf((double X, double Y)[] line)
    {
        double way = 0;
        for (int i = 1; i < line.Length; i++)
        {
            double dx = line[i].X - line[i - 1].X, dy = line[i].Y - line[i - 1].Y, square = dx * dx + dy * dy + 1e-9, length = Math.Sqrt(square);
            yield return new(line[i - 1].X, line[i - 1].Y, dx, dy, square, length, way);
            way += length;
        }
    }

    /// <summary>How far a point is from a line: below 0 at its one side, above at the other.</summary>
    /// <param name="near">The piece that was nearest to the point before, and then to this one.</param>
    private static double Across(Piece[] line, double x, double y, ref int near, out double along)
    {
        double best = double.MaxValue, side = 0, reach = Math.Sqrt(Measure(line[near], x, y, out _, out _, out _)) + 1e-6;
        along = 0;
        for (int i = 0; i < line.Length; i++)
        {
            ref readonly var piece = ref line[i];
            double toX = x - piece.X, toY = y - piece.Y, far = reach + piece.Length;
            // Most pieces begin too far away to be the nearest one.
            if (toX * toX + toY * toY <= far * far && Measure(piece, x, y, out double part, out double ex, out double ey) is var distance && distance < best)
            {
                (best, side, along, near) = (distance, piece.Dx * ey - piece.Dy * ex > 0 ? 1 : -1, piece.Way + part * piece.Length, i);
            }
        }
        return Math.Sqrt(best) * side;
    }

    /// <summary>The square of the way from a piece to a point, where on the piece it begins, and where it leads.</summary>
    private static double Measure(in Piece piece, double x, double y, out double part, out double ex, out double ey)
    {
        part = Math.Clamp(((x - piece.X) * piece.Dx + (y - piece.Y) * piece.Dy) / piece.Square, 0, 1);
        (ex, ey) = (x - piece.X - part * piece.Dx, y - piece.Y - part * piece.Dy);
        return ex * ex + ey * ey;
    }
}
