namespace Noren.Content.Art;

/// <summary>A canvas for a piece of food: measured from its middle, all lengths times a scale.</summary>
public sealed class Plate(double scale) : Canvas((int)(48 * scale) + 8, (int)(48 * scale) + 8)
{
    private readonly int middle = ((int)(48 * scale) + 8) / 2;

    public override Mask Ellipse(double x, double y, double rx, double ry) =>
        base.Ellipse(middle + x * scale, middle + y * scale, rx * scale, ry * scale);

    public override Mask Polygon(params (double X, double Y)[] points) => base.Polygon(Places(points));

    public override Mask Stroke(double radius, params (double X, double Y)[] points) =>
        base.Stroke(Math.Max(radius * scale, .75), Places(points));

    private (double, double)[] Places((double X, double Y)[] points) =>
        [.. points.Select(point => (middle + point.X * scale, middle + point.Y * scale))];
}
