namespace zanvo.vexa.math;

public static partial class ZanvoMath
{
    /// <summary>The direction in degrees from 0 to 360, counted from +z towards +x; 0 when there is none.</summary>
    public static float VecToAngle(float x, float z) => (MathF.Atan2(x, z) * 180 / PI + 360) % 360;

    /// <summary>The angle from one vector to another, from 0 to 360.</summary>
    public static float VecToAngle(float v1x, float v1y, float v2x, float v2y)
    {
        float lengths = FastMath.Sqrt((v1x * v1x + v1y * v1y) * (v2x * v2x + v2y * v2y));
        float angle = FastMath.Acos(Math.Clamp((v1x * v2x + v1y * v2y) / lengths, -1, 1));
        return v1y * v2x - v1x * v2y > 0 ? 360 - angle : angle;
    }

    /// <summary>The smaller way from one angle to another.</summary>
    public static float GetDifferenceAngle(float angle1, float angle2)
    {
        float difference = Math.Abs(angle2 - angle1);
        return difference > 180 ? Math.Abs(360 - difference) : difference;
    }

    /// <summary>The angle at which a throw lands at a distance; NaN when it is too far.</summary>
    public static float GetArrivalAngle(float speed, float gravity, float distance)
    {
        float ratio = gravity * distance / (speed * speed);
        return ratio > 1 ? float.NaN : FastMath.Asin(ratio) / 2;
    }

    public static float GetArrivalDistance(float speed, float gravity, float angle) =>
        FastMath.Cos(angle) * speed * FastMath.Sin(angle) * speed * 2 / gravity;

    public static float GetArrivalSpeed(float gravity, float angle, float distance) =>
        FastMath.Sqrt(distance * gravity / FastMath.Sin(2 * angle));

    /// <summary>AB · CD.</summary>
    public static int DotProduct(int ax, int ay, int bx, int by, int cx, int cy, int dx, int dy) =>
        (bx - ax) * (dx - cx) + (by - ay) * (dy - cy);

    public static float DotProduct(float ax, float ay, float bx, float by, float cx, float cy, float dx, float dy) =>
        (bx - ax) * (dx - cx) + (by - ay) * (dy - cy);

    /// <summary>AB · AC.</summary>
    public static int DotProduct(int ax, int ay, int bx, int by, int cx, int cy) => DotProduct(ax, ay, bx, by, ax, ay, cx, cy);

    public static float DotProduct(float ax, float ay, float bx, float by, float cx, float cy) =>
        DotProduct(ax, ay, bx, by, ax, ay, cx, cy);

    public static float DotProduct(float v1x, float v1y, float v2x, float v2y) => v1x * v2x + v1y * v2y;

    public static float GetDistance(float x1, float y1, float x2, float y2) => FastMath.Sqrt(GetDistanceSq(x1, y1, x2, y2));

    public static float GetDistanceSq(float x1, float y1, float x2, float y2) => (x2 - x1) * (x2 - x1) + (y2 - y1) * (y2 - y1);

    /// <summary>1 or -1 for the side of the line on which the point lies, 0 on the line.</summary>
    public static int GetLineSide(float px, float py, float x1, float y1, float x2, float y2)
    {
        float side = (y1 - y2) * px + (y2 - py) * x1 + (py - y1) * x2;
        return side > 0 ? 1 : side < 0 ? -1 : 0;
    }

    public static float GetTriangleArea(float ax, float ay, float bx, float by, float cx, float cy) =>
        Math.Abs((bx - ax) * (cy - ay) - (by - ay) * (cx - ax)) / 2;

    /// <summary>The direction in space in which a triangle faces.</summary>
    public static Vector3D GetNormalVector(Vector3D p1, Vector3D p2, Vector3D p3)
    {
        Vector3D normal = p2 - p1;
        normal.Cross(p3 - p1);
        normal.Normalize();
        return normal;
    }

    /// <summary>The direction across a line, of length 1.</summary>
    public static PointF GetNormalVector2D(PointF v1, PointF v2) => new PointF(v2.Y - v1.Y, v1.X - v2.X, 0).Normalize();
}
