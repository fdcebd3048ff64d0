namespace zanvo.vexa.util;

/// <summary>Points, sizes and rectangles. An empty one has the null mark in every field.</summary>
public static partial class StreamUtil
{
    public const int INT_NULL = 123456789;
    public const float FLOAT_NULL = 123456789;

    public static Point ReadPoint(InputStream stream)
    {
        var p = new Point(ReadInt(stream), ReadInt(stream), ReadInt(stream));
        return p == new Point(INT_NULL, INT_NULL, INT_NULL) ? Point.Null : p;
    }

    public static PointF ReadPointF(InputStream stream)
    {
        var p = new PointF(ReadFloat(stream), ReadFloat(stream), ReadFloat(stream));
        return p == new PointF(FLOAT_NULL, FLOAT_NULL, FLOAT_NULL) ? PointF.Null : p;
    }

    public static Location ReadLocation(InputStream stream) => ReadPoint(stream);

    public static Rect ReadRect(InputStream stream)
    {
        var r = new Rect(ReadInt(stream), ReadInt(stream), ReadInt(stream), ReadInt(stream));
        return r == new Rect(INT_NULL, INT_NULL, INT_NULL, INT_NULL) ? Rect.Null : r;
    }

    public static RectF ReadRectF(InputStream stream)
    {
        var r = new RectF(ReadFloat(stream), ReadFloat(stream), ReadFloat(stream), ReadFloat(stream));
        return r == new RectF(FLOAT_NULL, FLOAT_NULL, FLOAT_NULL, FLOAT_NULL) ? RectF.Null : r;
    }

    public static Size ReadSize(InputStream stream)
    {
        var s = new Size(ReadInt(stream), ReadInt(stream));
        return s == new Size(INT_NULL, INT_NULL) ? Size.Null : s;
    }

    public static SizeF ReadSizeF(InputStream stream)
    {
        var s = new SizeF(ReadFloat(stream), ReadFloat(stream));
        return s == new SizeF(FLOAT_NULL, FLOAT_NULL) ? SizeF.Null : s;
    }

    public static Vector3D ReadVector3D(InputStream stream) => new(ReadFloat(stream), ReadFloat(stream), ReadFloat(stream));

    public static void WritePoint(OutputStream os, Point p) => WriteInts(os, p.IsEmpty, p.X, p.Y, p.H);

    public static void WritePointF(OutputStream os, PointF p) => WriteFloats(os, p.IsEmpty, p.X, p.Y, p.H);

    public static void WriteLocation(OutputStream os, Location l) => WritePoint(os, l);

    public static void WriteRect(OutputStream os, Rect r) => WriteInts(os, r.IsEmpty, r.X, r.Y, r.Width, r.Height);

    public static void WriteRectF(OutputStream os, RectF r) => WriteFloats(os, r.IsEmpty, r.X, r.Y, r.Width, r.Height);

    public static void WriteSize(OutputStream os, Size s) => WriteInts(os, s.IsEmpty, s.Width, s.Height);

    public static void WriteSizeF(OutputStream os, SizeF s) => WriteFloats(os, s.IsEmpty, s.Width, s.Height);

    public static void WriteVector3D(OutputStream os, Vector3D v) => WriteFloats(os, false, v.x_, v.y_, v.z_);

    private static void WriteInts(OutputStream os, bool empty, params ReadOnlySpan<int> fields)
    {
        foreach (int field in fields)
        {
            WriteInt(os, empty ? INT_NULL : field);
        }
    }

    private static void WriteFloats(OutputStream os, bool empty, params ReadOnlySpan<float> fields)
    {
        foreach (float field in fields)
        {
            WriteFloat(os, empty ? FLOAT_NULL : field);
        }
    }
}
