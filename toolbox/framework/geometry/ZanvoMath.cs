namespace zanvo.vexa.math;

/// <summary>
/// Geometry. <see cref="Vector3D"/>s are points of the ground: their x and z count, unless a summary says otherwise.
/// </summary>
public static partial class ZanvoMath
{
    public const float PI = MathF.PI;

    public static int Pow(int x, int y)
    {
        int result = 1;
        for (; y > 0; y--)
        {
            result *= x;
        }
        return result;
    }

    /// <summary>The root without its fraction; one below a square counts as the square.</summary>
    public static long Sqrt(long c) => c == 0 ? 0 : (long)Math.Sqrt(c + 1);

    public static float Cbrt(float c) => MathF.Cbrt(c);

    public static void Sort(int[] list) => Array.Sort(list);

    /// <summary>Sorts rows by one of their columns. Answers them in that order, or a reversed copy.</summary>
    public static int[][] QSort(int[][] data, int target, bool upOrDown)
    {
        data.OrderBy(row => row[target]).ToArray().CopyTo(data, 0);
        return upOrDown ? data : [.. data.Reverse()];
    }

    /// <summary>A point's place in a view of 240 by 240, and its depth. The angle is the view's height in degrees.</summary>
    public static float[] TransPoint(float x, float y, float z, Transform viewMatrix, int viewAngle)
    {
        var point = new Vector3D(x, y, z);
        viewMatrix.TransVector(point, point);
        float scale = 120 / FastMath.Tan(viewAngle / 2) / point.z_;
        return [point.x_ * scale + 120, point.y_ * scale + 120, point.z_];
    }
}
