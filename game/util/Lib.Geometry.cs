namespace ext.util;

/// <summary>Directions on maps, angles in whole degrees, curves and distances.</summary>
public static partial class Lib
{
    public const sbyte DIR_UP = 0, DIR_RIGHT = 1, DIR_DOWN = 2, DIR_LEFT = 3;

    public const sbyte DIR_EX_RIGHT_UP = 0, DIR_EX_RIGHT_DOWN = 1, DIR_EX_LEFT_DOWN = 2, DIR_EX_LEFT_UP = 3;

    public static readonly string[] DIR_STR = ["UP", "RIGHT", "DOWN", "LEFT"];

    /// <summary>The steps of the four directions, column and row.</summary>
    public static readonly int[][] DIR_LIST = [[0, -1], [1, 0], [0, 1], [-1, 0]];

    /// <summary>The steps between them: right and up, right and down, left and down, left and up.</summary>
    public static readonly int[][] DIR_EX_LIST = [[1, -1], [1, 1], [-1, 1], [-1, -1]];

    private static readonly float[] sin_angle = [.. Enumerable.Range(0, 360).Select(angle => MathF.Round(MathF.Sin(angle * MathF.PI / 180), 4))];

    /// <summary>The direction of a step; -1 if it is none.</summary>
    public static sbyte GetDir(int x, int y) => (x, y) switch
    {
        (0, -1) => DIR_UP,
        (1, 0) => DIR_RIGHT,
        (0, 1) => DIR_DOWN,
        (-1, 0) => DIR_LEFT,
        _ => -1,
    };

    public static float Sin(int angle) => sin_angle[(angle % 360 + 360) % 360];

    public static float Cos(int angle) => Sin(angle + 90);

    /// <summary>The value at <paramref name="t"/> (0 to 4096) of the curve from the first to the third that the second pulls.</summary>
    public static int Bezier(long x1, long x2, long x3, int t)
    {
        t = Math.Clamp(t, 0, 4096);
        long rest = 4096 - t;
        return (int)((x3 * t * t + rest * (x1 * rest + 2 * x2 * t)) / (4096 * 4096));
    }

    /// <summary>The square of the distance.</summary>
    public static long Length(long x1, long y1, long x2, long y2) => (x1 - x2) * (x1 - x2) + (y1 - y2) * (y1 - y2);

    /// <summary>The way from the first point to the second: 0 down, 90 right, 180 up, -90 left.</summary>
    public static double GetDegree(float x, float y, float x2, float y2) => Math.Atan2(x2 - x, y2 - y) * 180 / Math.PI;
}
