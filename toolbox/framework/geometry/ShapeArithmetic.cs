namespace zanvo.vexa.type;

/// <summary>Plain numbers, single steps and products for the shapes. A step leaves an empty shape empty; all else gives a full one.</summary>
public static class ShapeArithmetic
{
    /// <summary>The same steps as <see cref="Dir.CELL_OFFSET"/>, in a table of their own.</summary>
    private static readonly int[][] vector_ = [.. Dir.CELL_OFFSET.Select(step => step.ToArray())];

    extension(Dir)
    {
        public static int[][] VECTOR => vector_;
    }

    extension(Point)
    {
        public static Point operator +(Point a, int w) => new(a.X + w, a.Y + w, a.H + w);

        public static Point operator -(Point a, int w) => new(a.X - w, a.Y - w, a.H - w);

        public static Point operator *(Point a, Point b) => new(a.X * b.X, a.Y * b.Y, a.H * b.H);

        public static Point operator /(Point a, Point b) => new(Whole.Divide(a.X, b.X), Whole.Divide(a.Y, b.Y), Whole.Divide(a.H, b.H));

        public static Point operator +(Point a) => new(a.X, a.Y, a.H);

        public static Point operator ++(Point a) => a with { X = a.X + 1, Y = a.Y + 1, H = a.H + 1 };

        public static Point operator --(Point a) => a with { X = a.X - 1, Y = a.Y - 1, H = a.H - 1 };
    }

    extension(PointF)
    {
        public static PointF operator +(PointF a, float w) => new(a.X + w, a.Y + w, a.H + w);

        public static PointF operator -(PointF a, float w) => new(a.X - w, a.Y - w, a.H - w);

        public static PointF operator *(PointF a, PointF b) => new(a.X * b.X, a.Y * b.Y, a.H * b.H);

        public static PointF operator /(PointF a, PointF b) => new(a.X / b.X, a.Y / b.Y, a.H / b.H);

        public static PointF operator +(PointF a) => new(a.X, a.Y, a.H);

        public static PointF operator ++(PointF a) => a with { X = a.X + 1, Y = a.Y + 1, H = a.H + 1 };

        public static PointF operator --(PointF a) => a with { X = a.X - 1, Y = a.Y - 1, H = a.H - 1 };
    }

    extension(Location)
    {
        public static Location operator +(Location a, int w) => new(a.Xi + w, a.Yi + w, a.Hi + w);

        public static Location operator -(Location a, int w) => new(a.Xi - w, a.Yi - w, a.Hi - w);

        public static Location operator *(Location a, Location b) => new(a.Xi * b.Xi, a.Yi * b.Yi, a.Hi * b.Hi);

        public static Location operator /(Location a, Location b) =>
            new(Whole.Divide(a.Xi, b.Xi), Whole.Divide(a.Yi, b.Yi), Whole.Divide(a.Hi, b.Hi));

        public static Location operator +(Location a) => new(a.Xi, a.Yi, a.Hi);

        public static Location operator -(Location a) => new(-a.Xi, -a.Yi, -a.Hi);

        public static Location operator ++(Location a) => a with { Xi = a.Xi + 1, Yi = a.Yi + 1, Hi = a.Hi + 1 };

        public static Location operator --(Location a) => a with { Xi = a.Xi - 1, Yi = a.Yi - 1, Hi = a.Hi - 1 };
    }

    extension(Rect)
    {
        public static RectF operator *(Rect r, float w) => new(r.X * w, r.Y * w, r.Width * w, r.Height * w);

        public static RectF operator /(Rect r, float w) => new(r.X / w, r.Y / w, r.Width / w, r.Height / w);
    }
}
