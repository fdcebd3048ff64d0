namespace zanvo.vexa.math;

public static partial class ZanvoMath
{
    /// <summary>True when two lines cross, ends included; parallel ones never do. <paramref name="cross"/> may be null.</summary>
    public static bool CheckHitLine(int ax, int ay, int bx, int by, int cx, int cy, int dx, int dy, int[] cross)
    {
        Hit hit = CheckHitLine(new PointF(ax, ay, 0), new PointF(bx, by, 0), new PointF(cx, cy, 0), new PointF(dx, dy, 0));
        if (hit.IsHit && cross != null)
        {
            (cross[0], cross[1]) = ((int)hit.CrossPoint.X, (int)hit.CrossPoint.Y);
        }
        return hit.IsHit;
    }

    public static bool CheckHitLine(
        float ax, float ay, float bx, float by, float cx, float cy, float dx, float dy, float[] cross)
    {
        Hit hit = CheckHitLine(new PointF(ax, ay, 0), new PointF(bx, by, 0), new PointF(cx, cy, 0), new PointF(dx, dy, 0));
        if (hit.IsHit && cross != null)
        {
            (cross[0], cross[1]) = (hit.CrossPoint.X, hit.CrossPoint.Y);
        }
        return hit.IsHit;
    }

    /// <summary>Where the lines AB and CD cross, at the height of A.</summary>
    public static Hit CheckHitLine(PointF a, PointF b, PointF c, PointF d)
    {
        PointF ab = b - a;
        PointF cd = d - c;
        float denominator = ab.Cross(cd);
        float onCd = (c - a).Cross(ab) / denominator;
        float onAb = (c - a).Cross(cd) / denominator;
        if (denominator == 0 || onCd is < 0 or > 1 || onAb is < 0 or > 1)
        {
            return Hit.None;
        }
        float x = cd.X == 0 ? c.X : a.X + onAb * ab.X;
        float y = cd.Y == 0 ? c.Y : a.Y + onAb * ab.Y;
        return new Hit(new PointF(x, y, a.H), 1);
    }

    /// <summary>True when the way from a point along a vector enters the circle; one that starts inside doesn't.</summary>
    public static bool CheckHitLineCircle(Vector3D pos1, Vector3D vec1, Vector3D pos2, float r, Vector3D cross)
    {
        float fromX = pos1.x_ - pos2.x_;
        float fromZ = pos1.z_ - pos2.z_;
        float a = vec1.x_ * vec1.x_ + vec1.z_ * vec1.z_;
        float b = 2 * (vec1.x_ * fromX + vec1.z_ * fromZ);
        float c = fromX * fromX + fromZ * fromZ - r * r;
        float time = (-b - FastMath.Sqrt(b * b - 4 * a * c)) / (2 * a);
        if (time is not (>= 0 and <= 1))
        {
            return false;
        }
        cross?.Set(pos1.x_ + time * vec1.x_, 0, pos1.z_ + time * vec1.z_);
        return true;
    }

    public static bool CheckHitLineRect(Vector3D p1, Vector3D p2, float rcx, float rcy, float rcw, float rch) =>
        CheckHitLineRect(new PointF(p1), new PointF(p2), rcx, rcy, rcw, rch);

    /// <summary>True when a line lies in the rectangle, crosses an edge or touches one.</summary>
    public static bool CheckHitLineRect(PointF p1, PointF p2, float rcx, float rcy, float rcw, float rch)
    {
        float right = rcx + rcw;
        float bottom = rcy + rch;
        return CheckHitPointRect(p1.X, p1.Y, rcx, rcy, rcw, rch)
            || CheckHitPointRect(p2.X, p2.Y, rcx, rcy, rcw, rch)
            || CheckHitLinePlane(p1.X, p1.Y, p2.X, p2.Y, rcx, rcy, right, rcy)
            || CheckHitLinePlane(p1.X, p1.Y, p2.X, p2.Y, rcx, bottom, right, bottom)
            || CheckHitLinePlane(p1.X, p1.Y, p2.X, p2.Y, rcx, rcy, rcx, bottom)
            || CheckHitLinePlane(p1.X, p1.Y, p2.X, p2.Y, right, rcy, right, bottom);
    }

    public static bool CheckHitLinePlane(Vector3D a1, Vector3D a2, Vector3D b1, Vector3D b2) =>
        CheckHitLinePlane(a1.x_, a1.z_, a2.x_, a2.z_, b1.x_, b1.z_, b2.x_, b2.z_);

    public static bool CheckHitLinePlane(PointF a1, PointF a2, PointF b1, PointF b2) =>
        CheckHitLinePlane(a1.X, a1.Y, a2.X, a2.Y, b1.X, b1.Y, b2.X, b2.Y);

    /// <summary>True when two lines cross or touch, also when one lies on the other.</summary>
    public static bool CheckHitLinePlane(
        float a1x, float a1y, float a2x, float a2y, float b1x, float b1y, float b2x, float b2y) =>
        Meet(a1x, a2x, b1x, b2x)
        && Meet(a1y, a2y, b1y, b2y)
        && !OneSide(a1x, a1y, a2x, a2y, b1x, b1y, b2x, b2y)
        && !OneSide(b1x, b1y, b2x, b2y, a1x, a1y, a2x, a2y);

    /// <summary>The point of the line through two others that is nearest to p; null when those two are the same.</summary>
    public static Vector3D GetCrossPlane(Vector3D a1, Vector3D a2, Vector3D p)
    {
        Hit hit = GetCrossPlane(new PointF(a1), new PointF(a2), new PointF(p));
        return hit.IsHit ? new Vector3D(hit.CrossPoint.X, 0, hit.CrossPoint.Y) : null;
    }

    public static Hit GetCrossPlane(PointF a1, PointF a2, PointF p)
    {
        PointF line = a2 - a1;
        return line.Length2 == 0 ? Hit.None : new Hit(a1 + line * (line.Dot(p - a1) / line.Length2), 1);
    }

    public static Vector3D GetCrossLine(Vector3D v1, Vector3D v2, Vector3D v3, Vector3D v4)
    {
        GetCrossLine(v1.x_, v1.z_, v2.x_, v2.z_, v3.x_, v3.z_, v4.x_, v4.z_, out float x, out float z);
        return new Vector3D(x, 0, z);
    }

    public static PointF GetCrossLine(PointF v1, PointF v2, PointF v3, PointF v4)
    {
        GetCrossLine(v1.X, v1.Y, v2.X, v2.Y, v3.X, v3.Y, v4.X, v4.Y, out float x, out float y);
        return new PointF(x, y, 0);
    }

    /// <summary>Where the endless lines through two pairs of points cross; not a finite place when they are parallel.</summary>
    public static void GetCrossLine(
        float v1x, float v1y, float v2x, float v2y, float v3x, float v3y, float v4x, float v4y, out float cx, out float cy)
    {
        float a1 = v2y - v1y;
        float b1 = v1x - v2x;
        float c1 = -a1 * v1x - b1 * v1y;
        float a2 = v4y - v3y;
        float b2 = v3x - v4x;
        float c2 = -a2 * v3x - b2 * v3y;
        float det = b1 * a2 - a1 * b2;
        cx = (c1 * b2 - b1 * c2) / det;
        cy = (a1 * c2 - c1 * a2) / det;
    }

    public static List<Point> GetLine(int x1, int y1, int x2, int y2) => GetLine(x1, y1, x2, y2, out _);

    /// <summary>The cells of a line on a grid, ends included, and whether it advances along x.</summary>
    public static List<Point> GetLine(int x1, int y1, int x2, int y2, out bool isXInc)
    {
        int dx = Math.Abs(x2 - x1);
        int dy = Math.Abs(y2 - y1);
        isXInc = dx >= dy;
        int major = Math.Max(dx, dy);
        int minor = Math.Min(dx, dy);
        var along = isXInc ? new Point(Math.Sign(x2 - x1), 0, 0) : new Point(0, Math.Sign(y2 - y1), 0);
        var across = isXInc ? new Point(0, Math.Sign(y2 - y1), 0) : new Point(Math.Sign(x2 - x1), 0, 0);
        var cell = new Point(x1, y1, 0);
        var cells = new List<Point>(major + 1) { cell };
        for (int error = 2 * minor - major; cells.Count <= major; error += 2 * minor)
        {
            cell += along;
            if (error >= 0)
            {
                cell += across;
                error -= 2 * major;
            }
            cells.Add(cell);
        }
        return cells;
    }

    private static bool Meet(float a1, float a2, float b1, float b2) =>
        Math.Max(a1, a2) >= Math.Min(b1, b2) && Math.Min(a1, a2) <= Math.Max(b1, b2);

    private static bool OneSide(float a1x, float a1y, float a2x, float a2y, float b1x, float b1y, float b2x, float b2y) =>
        GetLineSide(b1x, b1y, a1x, a1y, a2x, a2y) * GetLineSide(b2x, b2y, a1x, a1y, a2x, a2y) > 0;
}
