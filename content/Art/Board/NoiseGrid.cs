namespace Noren.Content.Art;

/// <summary><see cref="BoardLand.Noise"/> for whole grids: its waves are taken apart into what depends on the column and on the row alone.</summary>
internal sealed class NoiseGrid(double scale, double a, double b, int width, int height)
{
    private readonly (double, double, double, double, double)[] columns = [.. Enumerable.Range(0, width).Select(i => Column(scale * (a + i)))];
    private readonly (double, double, double, double, double)[] rows = [.. Enumerable.Range(0, height).Select(i => Row(scale * (b + i)))];

    public double this[int column, int row]
    {
        get
        {
            ref var a = ref columns[column];
            ref var b = ref rows[row];
            return a.Item1 * b.Item1 + .6 * (a.Item2 * b.Item3 + a.Item3 * b.Item2) + .4 * (a.Item5 * b.Item5 + a.Item4 * b.Item4);
        }
    }

    private static (double, double, double, double, double) Column(double a) =>
        (Math.Sin(a * .11 + 1.3), Math.Sin(a * .23), Math.Cos(a * .23), Math.Sin(a * .05), Math.Cos(a * .05));

    private static (double, double, double, double, double) Row(double b) =>
        (Math.Cos(b * .09 - .7), Math.Sin(b * .17), Math.Cos(b * .17), Math.Sin(b * .31), Math.Cos(b * .31));
}
