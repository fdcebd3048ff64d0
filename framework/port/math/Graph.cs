namespace zanvo.vexa.graph;

/// <summary>Curves along which things on the screen move.</summary>
public static class Graph
{
    private const int One = 4096;

    public static int Easing(int v0, int v1, int length, int frame, int edging)
    {
        if (frame < 0 || frame >= length)
        {
            return frame < 0 ? v0 : v1;
        }
        int value = (int)(Progress((float)frame / length, edging) * (v1 - v0) + v0);
        return Math.Clamp(value, Math.Min(v0, v1), Math.Max(v0, v1));
    }

    public static long Easing(long v0, long v1, long length, long frame, int edging)
    {
        if (frame < 0 || frame >= length)
        {
            return frame < 0 ? v0 : v1;
        }
        long value = (long)(Progress((float)frame / length, edging) * (v1 - v0) + v0);
        return Math.Clamp(value, Math.Min(v0, v1), Math.Max(v0, v1));
    }

    /// <summary>
    /// The value on its way from <paramref name="v0"/> to <paramref name="v1"/> after some frames. An edging of 0 moves
    /// steadily, 100 starts fast and arrives softly, -100 the other way round.
    /// </summary>
    public static float Easing(float v0, float v1, float length, float frame, float edging)
    {
        if (frame < 0 || frame >= length)
        {
            return frame < 0 ? v0 : v1;
        }
        float value = Progress(frame / length, edging) * (v1 - v0) + v0;
        return Math.Clamp(value, Math.Min(v0, v1), Math.Max(v0, v1));
    }

    /// <summary>The point at <paramref name="t"/> (0 to 4096) of the curve from point 1 to point 3 that point 2 pulls.</summary>
    public static int[] Bezier(int x1, int y1, int x2, int y2, int x3, int y3, int t, int[] result)
    {
        result ??= new int[2];
        result[0] = Bezier(x1, x2, x3, t);
        result[1] = Bezier(y1, y2, y3, t);
        return result;
    }

    public static float[] BezierF(float x1, float y1, float x2, float y2, float x3, float y3, int t, float[] result)
    {
        result ??= new float[2];
        result[0] = BezierF(x1, x2, x3, (float)t / One);
        result[1] = BezierF(y1, y2, y3, (float)t / One);
        return result;
    }

    /// <summary>Moves in steps that shrink by the same amount every frame and arrives in the last one.</summary>
    public static int Lerp(int v1, int v2, int length, int frame)
    {
        frame = Math.Clamp(frame, 0, length);
        long all = (long)length * (length + 1) / 2;
        long done = (long)frame * length - (long)frame * (frame - 1) / 2;
        return all == 0 ? v1 : (int)(v1 + (v2 - v1) * done / all);
    }

    private static float Progress(float p, float edging) => p + edging / (100 * MathF.PI) * FastMath.Sin(p * 180);

    private static int Bezier(long a, long b, long c, long t) =>
        (int)(((One - t) * (One - t) * a + 2 * t * (One - t) * b + t * t * c) / (One * One));

    private static float BezierF(float a, float b, float c, float t) =>
        (1 - t) * (1 - t) * a + 2 * t * (1 - t) * b + t * t * c;
}
