namespace Noren.Content.Art;

/// <summary>Smooth lines, and food at the size of the cooking scenes: drawn at full size, never enlarged.</summary>
public static class Curves
{
    private const int Steps = 8;

    /// <summary>Draws a thing and its line.</summary>
    public static Picture Piece(int width, int height, Action<Canvas> draw, int line = 0)
    {
        var canvas = new Canvas(width, height);
        draw(canvas);
        canvas.Line(line);
        return canvas.ToPicture();
    }

    /// <summary>An ellipse that isn't quite one.</summary>
    public static Mask Blob(Canvas c, double x, double y, double rx, double ry, double wobble, double phase) => c.Where((px, py) =>
    {
        double dx = (px - x) / rx, dy = (py - y) / ry, turn = Math.Atan2(dy, dx);
        double r = 1 + wobble * (Math.Sin(3 * turn + phase) + .6 * Math.Sin(5 * turn - 2 * phase));
        return dx * dx + dy * dy < r * r;
    });

    /// <summary>A smooth curve (Catmull-Rom) through points.</summary>
    public static (double X, double Y)[] Through(params (double X, double Y)[] points)
    {
        (double X, double Y)[] all = [points[0], .. points, points[^1]];
        var line = new List<(double, double)>();
        for (int i = 0; i < all.Length - 3; i++)
        {
            for (int step = 0; step < Steps; step++)
            {
                double t = step / (double)Steps;
                line.Add((Between(all[i].X, all[i + 1].X, all[i + 2].X, all[i + 3].X, t), Between(all[i].Y, all[i + 1].Y, all[i + 2].Y, all[i + 3].Y, t)));
            }
        }
        return [.. line, points[^1]];
    }

    private static double Between(double a, double b, double c, double d, double t) =>
        .5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
}
