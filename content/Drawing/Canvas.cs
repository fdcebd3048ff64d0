namespace Noren.Content.Drawing;

/// <summary>
/// A flat picture in the making. Shapes are tested at the middles of the pixels, which lie at .5, then filled one over the
/// other; a line round everything comes last.
/// </summary>
public class Canvas(int width, int height)
{
    private readonly Ink[] pixels = new Ink[width * height];

    public int Width => width;

    public int Height => height;

    public Ink this[int x, int y]
    {
        get => (uint)x < (uint)width && (uint)y < (uint)height ? pixels[y * width + x] : Ink.None;
        set
        {
            if ((uint)x < (uint)width && (uint)y < (uint)height)
            {
                pixels[y * width + x] = value;
            }
        }
    }

    /// <summary>Everything painted so far.</summary>
    public Mask Painted => Pixels((x, y) => !this[x, y].IsNone);

    public virtual Mask Where(Func<double, double, bool> rule) => At(rule);

    public Mask Where(Func<Ink, bool> rule) => Pixels((x, y) => rule(this[x, y]));

    public Mask Rectangle(double x, double y, double width, double height) =>
        Where((px, py) => px > x && px < x + width && py > y && py < y + height);

    public virtual Mask Ellipse(double x, double y, double rx, double ry) =>
        Within(x - rx, y - ry, x + rx, y + ry, (px, py) => Square((px - x) / rx) + Square((py - y) / ry) < 1);

    public Mask Disc(double x, double y, double radius) => Ellipse(x, y, radius, radius);

    public virtual Mask Polygon(params (double X, double Y)[] points) => Around(points, 0, (x, y) =>
    {
        bool inside = false;
        for (int i = 0; i < points.Length; i++)
        {
            var (x1, y1) = points[i];
            var (x2, y2) = points[(i + 1) % points.Length];
            inside ^= y < y1 != y < y2 && x < (x2 - x1) * (y - y1) / (y2 - y1) + x1;
        }
        return inside;
    });

    /// <summary>A thick line with round ends.</summary>
    public virtual Mask Stroke(double radius, params (double X, double Y)[] points) => Around(points, radius, (x, y) =>
    {
        for (int i = 1; i < points.Length; i++)
        {
            var (x1, y1) = points[i - 1];
            double dx = points[i].X - x1, dy = points[i].Y - y1;
            double along = Math.Clamp(((x - x1) * dx + (y - y1) * dy) / (dx * dx + dy * dy), 0, 1);
            if (Square(x - x1 - along * dx) + Square(y - y1 - along * dy) < radius * radius)
            {
                return true;
            }
        }
        return false;
    });

    public void Fill(Mask mask, Ink ink)
    {
        foreach (var (x, y) in mask.Pixels)
        {
            this[x, y] = ink;
        }
    }

    public void Clear(Mask mask) => Fill(mask, Ink.None);

    public virtual void Box(int x, int y, int width, int height, Ink ink)
    {
        for (int row = y; row < y + height; row++)
        {
            for (int column = x; column < x + width; column++)
            {
                this[column, row] = ink;
            }
        }
    }

    /// <summary>A box whose corners are cut by some pixels.</summary>
    public void Plate(int x, int y, int width, int height, int cut, Ink ink)
    {
        for (int row = 0; row < height; row++)
        {
            int inset = Math.Max(0, cut - Math.Min(row, height - 1 - row));
            Box(x + inset, y + row, width - 2 * inset, 1, ink);
        }
    }

    /// <summary>Paints a letter grid.</summary>
    public void Grid(IReadOnlyList<string> rows, int x = 0, int y = 0, Letters? own = null)
    {
        for (int row = 0; row < rows.Count; row++)
        {
            for (int column = 0; column < rows[row].Length; column++)
            {
                if (rows[row][column] != '.')
                {
                    Box(x + column, y + row, 1, 1, (own ?? Letters.Common)[rows[row][column]]);
                }
            }
        }
    }

    /// <summary>One solid piece: a middle step, shaded at the lower right, lit at the upper left.</summary>
    public void Body(Mask mask, Ink ink)
    {
        Fill(mask, ink);
        Fill(mask.Crescent(-2, -2), ink.Darker());
        Fill(mask.Lit(), ink.Lighter());
    }

    /// <summary>The line round everything: pixels with an empty neighbour take its step.</summary>
    public void Line(int step = 0)
    {
        foreach (var (x, y) in Painted.Border().Pixels)
        {
            this[x, y] = this[x, y].At(step);
        }
    }

    /// <summary>Lays another canvas on this one.</summary>
    public void Put(Canvas canvas, int x, int y)
    {
        for (int row = 0; row < canvas.Height; row++)
        {
            for (int column = 0; column < canvas.Width; column++)
            {
                if (!canvas[column, row].IsNone)
                {
                    this[x + column, y + row] = canvas[column, row];
                }
            }
        }
    }

    /// <summary>Without the empty rows and columns around it.</summary>
    public Canvas Trimmed()
    {
        var (x, y, width, height) = ToPicture().Content();
        var canvas = new Canvas(width, height);
        canvas.Put(this, -x, -y);
        return canvas;
    }

    public Picture ToPicture() => new(width, height, [.. pixels.Select(ink => ink.Colour)]);

    /// <summary>The picture in one see-through colour, for shadows and steam.</summary>
    public Picture Washed(uint colour) => new(width, height, [.. pixels.Select(ink => ink.IsNone ? 0 : colour)]);

    protected static double Square(double value) => value * value;

    private Mask At(Func<double, double, bool> rule) => Within(0, 0, width, height, rule);

    private Mask Around((double X, double Y)[] points, double margin, Func<double, double, bool> rule) => Within(
        points.Min(point => point.X) - margin, points.Min(point => point.Y) - margin,
        points.Max(point => point.X) + margin, points.Max(point => point.Y) + margin, rule);

    private Mask Within(double left, double top, double right, double bottom, Func<double, double, bool> rule) => Mask.Of(
        (int)Math.Max(left, 0), (int)Math.Max(top, 0), (int)Math.Min(Math.Ceiling(right), width), (int)Math.Min(Math.Ceiling(bottom), height),
        (x, y) => rule(x + .5, y + .5));

    private Mask Pixels(Func<int, int, bool> rule) => Mask.Of(0, 0, width, height, rule);
}
