namespace Noren.Content.Art;

/// <summary>A die as large as life, seen from above like everything else.</summary>
public static class Die
{
    private const int Size = 46;

    /// <summary>The faces that are seen with a number on top.</summary>
    private static readonly (int Left, int Right)[] sides = [(2, 3), (4, 1), (5, 1), (5, 6), (1, 4), (3, 5)];

    public static Picture Draw(int eyes)
    {
        var (left, right) = sides[eyes - 1];
        var c = new Canvas(Size, Size);
        c.Fill(c.Polygon((23, 1), (45, 12), (23, 23), (1, 12)), Cream[4]);
        c.Fill(c.Polygon((1, 12), (23, 23), (23, 45), (1, 34)), Cream[3]);
        c.Fill(c.Polygon((45, 12), (23, 23), (23, 45), (45, 34)), Cream[2]);
        c.Fill(c.Stroke(.7, (2, 12.5), (23, 23)), Cream[4]);
        c.Fill(c.Stroke(.7, (23, 23), (44, 12.5)), Cream[3]);
        c.Fill(c.Stroke(.6, (23, 24), (23, 44)), Cream[3]);
        foreach (var (a, b) in Places(eyes))
        {
            bool one = eyes == 1;
            c.Fill(c.Ellipse(23 + (a - b) * 6.4, 12 + (a + b) * 3.2, one ? 5 : 3.4, one ? 2.8 : 1.9), one ? Shu[2] : Sumi[1]);
        }
        foreach (var (a, h) in Places(left))
        {
            SideEye(c, 12 + a * 6.4, 28.5 + a * 3.2 + h * 6.6, .5, left == 1);
        }
        foreach (var (a, h) in Places(right))
        {
            SideEye(c, 34 + a * 6.4, 28.5 - a * 3.2 + h * 6.6, -.5, right == 1);
        }
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(23, 0), (0, 12), (45, 12), (1, 34), (44, 34)])
        {
            c[x, y] = Ink.None;
        }
        c.Line();
        return c.ToPicture();
    }

    private static void SideEye(Canvas c, double x, double y, double skew, bool isOne)
    {
        double r = isOne ? 4 : 2.6;
        c.Fill(c.Where((px, py) => Math.Pow(px - x, 2) / .8 + Math.Pow(py - y - (px - x) * skew, 2) / 1.15 < r * r), isOne ? Shu[2] : Sumi[1]);
    }

    /// <summary>The places of a face's eyes from -1 to 1.</summary>
    public static (int, int)[] Places(int count) => count switch
    {
        1 => [(0, 0)],
        2 => [(-1, 1), (1, -1)],
        3 => [(-1, 1), (0, 0), (1, -1)],
        4 => [(-1, -1), (-1, 1), (1, -1), (1, 1)],
        5 => [(-1, -1), (-1, 1), (0, 0), (1, -1), (1, 1)],
        _ => [(-1, -1), (-1, 0), (-1, 1), (1, -1), (1, 0), (1, 1)],
    };
}
