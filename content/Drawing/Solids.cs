namespace Noren.Content.Drawing;

/// <summary>
/// A picture of isometric solids. A cell of the ground has 30 x 30 units: a runs to the lower right, b to the lower left;
/// h is the height in pixels. All points that are seen through a pixel lie at (a0 + t, b0 + t, t), and the nearest one,
/// of the largest t, is drawn. With sizes in whole units there are never ties, and all edges step cleanly.
/// </summary>
public sealed partial class Solids
{
    private const int Margin = 12;

    private readonly int width, height, x0, y0;
    private readonly Point[] points;
    private int count;

    /// <param name="w">Room for things on w x d units of ground, from the cell's top corner, and h high.</param>
    public Solids(int w = 30, int d = 30, int h = 40)
    {
        (x0, y0) = (d + Margin, h + Margin);
        (width, height) = (w + d + 2 * Margin, (w + d) / 2 + h + 2 * Margin);
        points = new Point[width * height];
        Array.Fill(points, Point.Nowhere);
    }

    /// <summary>A box. Its surface gets a, b and h from the box's own corner.</summary>
    /// <param name="lined">Whether it gets a line round it and light on its edges; floors and walls join without.</param>
    public void Box(double a1, double a2, double b1, double b2, double h1, double h2, Surface surface, bool lined = true)
    {
        Add(lined, Within(a1 - b2, a2 - b1, (a1 + b1) / 2 - h2, (a2 + b2) / 2 - h1), (a0, b0) =>
        {
            double t = h2;
            var face = Face.Top;
            if (b2 - b0 < t)
            {
                (t, face) = (b2 - b0, Face.Left);
            }
            if (a2 - a0 < t)
            {
                (t, face) = (a2 - a0, Face.Right);
            }
            return new Hit(t, Math.Max(Math.Max(a1 - a0, b1 - b0), h1), face);
        }, (hit, a0, b0) => surface(hit.Face, a0 + hit.T - a1, b0 + hit.T - b1, hit.T - h1));
    }

    /// <summary>A solid between planes, as roofs and awnings are. Its surface gets the ground's own a, b and h.</summary>
    public void Between(IReadOnlyList<Plane> planes, Surface surface, bool lined = true)
    {
        Plane[] sides = [.. planes];
        Add(lined, (0, width, 0, height), (a0, b0) =>
        {
            double t = 1e9, entry = -1e9;
            Face face = 0;
            foreach (ref readonly var plane in sides.AsSpan())
            {
                double k = plane.A + plane.B + plane.H, q = (plane.End - plane.A * a0 - plane.B * b0) / k;
                if (k < 0)
                {
                    entry = Math.Max(entry, q);
                }
                else if (q < t)
                {
                    (t, face) = (q, plane.Face);
                }
                if (t <= entry)
                {
                    break;
                }
            }
            return new Hit(t, entry, face);
        }, (hit, a0, b0) => surface(hit.Face, a0 + hit.T, b0 + hit.T, hit.T));
    }

    /// <summary>An upright drum, round its axis at (a, b). Its surface gets a and b in radii from the axis.</summary>
    public void Drum(double axisA, double axisB, double foot, double top, double h1, double h2, Surface surface)
    {
        double k = (top - foot) / (h2 - h1), start = foot - k * h1;
        double Radius(double t) => Math.Max(foot + k * (t - h1), .01);
        Add(true, Around(axisA, axisB, Math.Max(foot, top), h1, h2), (a0, b0) =>
        {
            double a = a0 - axisA, b = b0 - axisB;
            double qa = 2 - k * k, qb = 2 * (a + b) - 2 * k * start, qc = a * a + b * b - start * start;
            double inside = qb * qb - 4 * qa * qc, root = Math.Sqrt(Math.Max(inside, 0));
            double near = (-qb + root) / (2 * qa), far = (-qb - root) / (2 * qa);
            return new Hit(Math.Min(near, h2), inside > 0 ? Math.Max(far, h1) : 1e9, near > h2 ? Face.Top : Face.Left);
        }, (hit, a0, b0) => surface(hit.Face, (a0 - axisA + hit.T) / Radius(hit.T), (b0 - axisB + hit.T) / Radius(hit.T), hit.T - h1));
    }

    /// <summary>A ball, or an egg that is <paramref name="height"/> high. Its surface gets a, b and h in radii from the middle.</summary>
    public void Ball(double middleA, double middleB, double middle, double radius, double height, Surface surface)
    {
        double tall = height / 2 / radius, qa = 2 + 1 / (tall * tall);
        Add(true, Around(middleA, middleB, radius, middle - height / 2, middle + height / 2), (a0, b0) =>
        {
            double a = a0 - middleA, b = b0 - middleB;
            double qb = 2 * (a + b - middle / (tall * tall)), qc = a * a + b * b + middle * middle / (tall * tall) - radius * radius;
            double inside = qb * qb - 4 * qa * qc, root = Math.Sqrt(Math.Max(inside, 0));
            return new Hit((-qb + root) / (2 * qa), inside > 0 ? (-qb - root) / (2 * qa) : 1e9, Face.Left);
        }, (hit, a0, b0) => surface(hit.Face, (a0 + hit.T - middleA) / radius, (b0 + hit.T - middleB) / radius, (hit.T - middle) / radius / tall));
    }

    /// <summary>A letter grid stood on a wall: its left end at a on a wall that looks left, its right end at b on one that looks right.</summary>
    /// <param name="h">The height of its upper edge.</param>
    /// <param name="thick">How far it stands out. Only with its front on a whole unit is every column seen once.</param>
    public void WallPicture(Face side, double a, double b, double h, IReadOnlyList<string> grid, int thick = 1, Letters? own = null)
    {
        int columns = grid[0].Length, rows = grid.Count;
        Ink Surface(Face face, double alongA, double alongB, double up)
        {
            if (face != side)
            {
                return Ink.None;
            }
            int column = side == Face.Left ? Surfaces.Unit(alongA) : columns - 1 - Surfaces.Unit(alongB);
            char letter = grid[Surfaces.Unit(rows - up)][column];
            return letter == '.' ? Ink.None : (own ?? Letters.Common)[letter];
        }
        if (side == Face.Left)
        {
            Box(a, a + columns, b - thick, b, h - rows, h, Surface, false);
        }
        else
        {
            Box(a - thick, a, b, b + columns, h - rows, h, Surface, false);
        }
    }

    private void Add(bool lined, (int Left, int Right, int Top, int Bottom) box, Func<double, double, Hit> meet, Func<Hit, double, double, Ink> inkOf)
    {
        for (int row = box.Top; row < box.Bottom; row++)
        {
            for (int column = box.Left; column < box.Right; column++)
            {
                double x = column + .5 - x0, y = row + 1 - y0, a0 = y + x / 2, b0 = y - x / 2;
                var hit = meet(a0, b0);
                ref var point = ref points[row * width + column];
                if (hit.T > hit.Entry && hit.T > point.T && inkOf(hit, a0, b0) is { IsNone: false } ink)
                {
                    point = new Point(hit.T, count, hit.Face, ink, lined);
                }
            }
        }
        count++;
    }

    /// <summary>The pixels in which a round solid can lie.</summary>
    private (int Left, int Right, int Top, int Bottom) Around(double a, double b, double radius, double h1, double h2)
    {
        double reach = Math.Max(radius, .01) * Math.Sqrt(2);
        return Within(a - b - reach, a - b + reach, (a + b - reach) / 2 - h2, (a + b + reach) / 2 - h1);
    }

    /// <summary>The pixels between places seen from the cell's top corner, so that small solids cost little.</summary>
    private (int Left, int Right, int Top, int Bottom) Within(double left, double right, double top, double bottom) =>
        ((int)Math.Max(left + x0 - 1, 0), (int)Math.Min(right + x0 + 2, width), (int)Math.Max(top + y0 - 2, 0), (int)Math.Min(bottom + y0 + 2, height));

    /// <summary>Where a line of sight leaves a solid towards the eye, and where it entered it.</summary>
    private readonly record struct Hit(double T, double Entry, Face Face);

    /// <summary>What is seen through a pixel.</summary>
    private readonly record struct Point(double T, int Solid, Face Face, Ink Ink, bool Lined)
    {
        public static readonly Point Nowhere = new(-1e9, -1, Face.Top, Ink.None, false);
    }
}
