namespace Noren.Content.Drawing;

/// <summary>A canvas with an origin of its own, on which all lengths are multiplied.</summary>
public class ScaledCanvas(int width, int height, double x0, double y0, double scale) : Canvas(width, height)
{
    private const double Thinnest = .75;

    public override Mask Ellipse(double x, double y, double rx, double ry) =>
        base.Ellipse(x0 + x * scale, y0 + y * scale, rx * scale, ry * scale);

    public override Mask Polygon(params (double X, double Y)[] points) => base.Polygon(Places(points));

    public override Mask Stroke(double radius, params (double X, double Y)[] points) =>
        base.Stroke(Math.Max(radius * scale, Thinnest), Places(points));

    public override Mask Where(Func<double, double, bool> rule) => base.Where((x, y) => rule((x - x0) / scale, (y - y0) / scale));

    public override void Box(int x, int y, int width, int height, Ink ink)
    {
        int left = Whole(x0 + x * scale), top = Whole(y0 + y * scale);
        base.Box(left, top, Math.Max(1, Whole(x0 + (x + width) * scale) - left), Math.Max(1, Whole(y0 + (y + height) * scale) - top), ink);
    }

    private static int Whole(double length) => (int)Math.Round(length);

    private (double, double)[] Places((double X, double Y)[] points) =>
        [.. points.Select(point => (x0 + point.X * scale, y0 + point.Y * scale))];
}
