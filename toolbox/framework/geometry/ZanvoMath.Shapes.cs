namespace zanvo.vexa.math;

public static partial class ZanvoMath
{
    /// <summary>True when the point lies inside, not on an edge.</summary>
    public static bool CheckHitPointRect(int x, int y, int rcx, int rcy, int rcw, int rch) =>
        rcx < x && x < rcx + rcw && rcy < y && y < rcy + rch;

    public static bool CheckHitPointRect(float x, float y, float rcx, float rcy, float rcw, float rch) =>
        rcx < x && x < rcx + rcw && rcy < y && y < rcy + rch;

    public static bool CheckHitPointRect(Point p, Rect rc) => CheckHitPointRect(p.X, p.Y, rc.X, rc.Y, rc.Width, rc.Height);

    public static bool CheckHitPointRect(PointF p, RectF rc) => CheckHitPointRect(p.X, p.Y, rc.X, rc.Y, rc.Width, rc.Height);

    /// <summary>True when the rectangles overlap or touch.</summary>
    public static bool CheckHitRect(int x1, int y1, int w1, int h1, int x2, int y2, int w2, int h2) =>
        x1 + w1 >= x2 && x2 + w2 >= x1 && y1 + h1 >= y2 && y2 + h2 >= y1;

    public static bool CheckHitRect(float x1, float y1, float w1, float h1, float x2, float y2, float w2, float h2) =>
        x1 + w1 >= x2 && x2 + w2 >= x1 && y1 + h1 >= y2 && y2 + h2 >= y1;

    public static bool CheckHitRect(int[] rect1, int[] rect2) =>
        CheckHitRect(rect1[0], rect1[1], rect1[2], rect1[3], rect2[0], rect2[1], rect2[2], rect2[3]);

    public static bool CheckHitRect(RectF rect1, RectF rect2) =>
        CheckHitRect(rect1.X, rect1.Y, rect1.Width, rect1.Height, rect2.X, rect2.Y, rect2.Width, rect2.Height);

    /// <summary>True when the point lies in the circle or on it.</summary>
    public static bool CheckHitPointCircle(Vector3D pos1, Vector3D pos2, float r) => CheckHitCircle(pos1, 0, pos2, r);

    /// <summary>True when the circles overlap or touch.</summary>
    public static bool CheckHitCircle(Vector3D pos1, float rad1, Vector3D pos2, float rad2) =>
        GetDistanceSq(pos1.x_, pos1.z_, pos2.x_, pos2.z_) <= (rad1 + rad2) * (rad1 + rad2);

    /// <summary>True when the point lies in the box in space or on a face of it.</summary>
    public static bool CheckHitPointBox(Vector3D point, Vector3D min, Vector3D max) =>
        min.x_ <= point.x_ && point.x_ <= max.x_
        && min.y_ <= point.y_ && point.y_ <= max.y_
        && min.z_ <= point.z_ && point.z_ <= max.z_;

    public static bool CheckHitPointTriangle(Vector3D p, Vector3D v1, Vector3D v2, Vector3D v3) =>
        CheckHitPointTriangle(new PointF(p), new PointF(v1), new PointF(v2), new PointF(v3));

    /// <summary>True when the point lies in the triangle, on an edge or a corner.</summary>
    public static bool CheckHitPointTriangle(PointF p, PointF v1, PointF v2, PointF v3)
    {
        float k1 = (v1 - p).Cross(v2 - p);
        float k2 = (v2 - p).Cross(v3 - p);
        float k3 = (v3 - p).Cross(v1 - p);
        return (k1 >= 0 && k2 >= 0 && k3 >= 0) || (k1 <= 0 && k2 <= 0 && k3 <= 0);
    }

    public static bool IsContainPoint(Vector3D[] v, float x, float z) =>
        IsContainPoint(Array.ConvertAll(v, corner => new PointF(corner)), x, z);

    /// <summary>True when the point lies in the convex polygon; its first edge doesn't belong to it, the others do.</summary>
    public static bool IsContainPoint(PointF[] v, float x, float z)
    {
        float first = 0;
        for (int i = 0; i < v.Length; i++)
        {
            PointF corner = v[i];
            float side = (new PointF(x, z, 0) - corner).Cross(corner - v[(i + 1) % v.Length]);
            if (i == 0)
            {
                first = side;
            }
            else if ((first >= 0 && side < 0) || (first <= 0 && side > 0))
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>The circle that touches all sides from inside: its centre and radius.</summary>
    public static float[] GetInscribedCircle(float ax, float ay, float bx, float by, float cx, float cy, float[] vout = null) =>
        GetEscribedCircle(ax, ay, bx, by, cx, cy, -1, vout);

    /// <summary>The circle outside that touches one side (0: AB, 1: BC, 2: CA) and the other two's extensions.</summary>
    public static float[] GetEscribedCircle(
        float ax, float ay, float bx, float by, float cx, float cy, int side = 0, float[] vout = null)
    {
        float a = GetDistance(bx, by, cx, cy) * (side == 1 ? -1 : 1);
        float b = GetDistance(cx, cy, ax, ay) * (side == 2 ? -1 : 1);
        float c = GetDistance(ax, ay, bx, by) * (side == 0 ? -1 : 1);
        float sum = a + b + c;
        vout ??= new float[3];
        vout[0] = (a * ax + b * bx + c * cx) / sum;
        vout[1] = (a * ay + b * by + c * cy) / sum;
        vout[2] = 2 * GetTriangleArea(ax, ay, bx, by, cx, cy) / sum;
        return vout;
    }

    /// <summary>The circle through all corners: its centre and radius.</summary>
    public static float[] GetCircumscribedCircle(float ax, float ay, float bx, float by, float cx, float cy, float[] vout = null)
    {
        float a2 = GetDistanceSq(bx, by, cx, cy);
        float b2 = GetDistanceSq(cx, cy, ax, ay);
        float c2 = GetDistanceSq(ax, ay, bx, by);
        float wa = a2 * (b2 + c2 - a2);
        float wb = b2 * (a2 + c2 - b2);
        float wc = c2 * (a2 + b2 - c2);
        float area = GetTriangleArea(ax, ay, bx, by, cx, cy);
        vout ??= new float[3];
        vout[0] = (wa * ax + wb * bx + wc * cx) / (16 * area * area);
        vout[1] = (wa * ay + wb * by + wc * cy) / (16 * area * area);
        vout[2] = FastMath.Sqrt(a2 * b2 * c2) / (4 * area);
        return vout;
    }
}
