namespace zanvo.vexa.ui;

/// <summary>Pictures cut to a wedge, and repeated ones.</summary>
public partial class Graphics
{
    /// <summary>The centre, both ends of the wedge and four corners between them.</summary>
    private const int WEDGE = 7;

    private static readonly float[] wedge_ = new float[WEDGE * 3], wedgeSource_ = new float[WEDGE * 2], wedgePivot_ = new float[2];

    private static readonly int[] wedgeIndicies_ = [0, 1, 2, 0, 2, 3, 0, 3, 4, 0, 4, 5, 0, 5, 6];

    /// <summary>The whole picture, cut as below.</summary>
    public void DrawImageArc(Image image, float x, float y, float startAngle, float arcAngle)
    {
        if (image != null)
        {
            image.CheckUse();
            DrawImageArc(image, x, y, 0, 0, image.drawnWidth_, image.drawnHeight_, startAngle, arcAngle);
        }
    }

    /// <summary>
    /// A part of a picture, cut to a wedge around its centre: a gauge that fills by angle.
    /// Angles are in degrees, 0 points right and 90 up.
    /// </summary>
    public void DrawImageArc(Image image, float x, float y, int sx, int sy, int width, int height, float startAngle, float arcAngle)
    {
        float sweep = Math.Min(Math.Abs(arcAngle), 360), start = arcAngle < 0 ? startAngle - sweep : startAngle;
        if (image == null || sweep < 0.1f)
        {
            return;
        }
        start = (start % 360 + 360) % 360;
        int count = 0;
        float halfWidth = width * 0.5f, halfHeight = height * 0.5f, corner = FastMath.Atan(halfHeight / halfWidth);
        Add(0, 0);
        AddEdge(start);
        // The corners counter-clockwise from the upper right, twice around.
        for (int i = 0; i < 8; i++)
        {
            float angle = (i + 1) / 2 * 180 + (i % 2 == 0 ? corner : -corner);
            if (angle > start && angle < start + sweep)
            {
                Add(i % 4 is 0 or 3 ? halfWidth : -halfWidth, i % 4 < 2 ? -halfHeight : halfHeight);
            }
        }
        while (count < WEDGE)
        {
            AddEdge(start + sweep);
        }
        (wedgePivot_[0], wedgePivot_[1]) = (x, y);
        DrawPolygons(image, wedge_, wedgeSource_, null, wedgeIndicies_, wedgePivot_);

        // Where a ray from the centre leaves the rectangle.
        void AddEdge(float angle)
        {
            float right = FastMath.Cos(angle), down = -FastMath.Sin(angle);
            float length = Math.Min(halfWidth / Math.Abs(right), halfHeight / Math.Abs(down));
            Add(right * length, down * length);
        }

        void Add(float fromCentreX, float fromCentreY)
        {
            (float across, float below) = (halfWidth + fromCentreX, halfHeight + fromCentreY);
            (wedge_[count * 3], wedge_[count * 3 + 1]) = (x + across, y + below);
            (wedgeSource_[count * 2], wedgeSource_[count * 2 + 1]) = (sx + across, sy + below);
            count++;
        }
    }

    /// <summary>A rectangle that shows the picture from a place in it on, starting over at its edges.</summary>
    public void DrawImageRepeat(Image image, float x, float y, int sx, int sy, int width, int height)
    {
        if (image == null)
        {
            return;
        }
        image.CheckUse();
        if (image.image_ == null)
        {
            return;
        }
        BeginLocalCoordination(ref x, ref y);
        int tileWidth = image.drawnWidth_, tileHeight = image.drawnHeight_;
        for (int top = 0, bottom; top < height; top = bottom)
        {
            int v = Remainder(sy + top, tileHeight);
            bottom = Math.Min(top + tileHeight - v, height);
            for (int left = 0, right; left < width; left = right)
            {
                int u = Remainder(sx + left, tileWidth);
                right = Math.Min(left + tileWidth - u, width);
                _drawBitmap(image, x + left, y + top, right - left, bottom - top, u, v, right - left, bottom - top);
            }
        }
        EndLocalCoordination();
    }

    private static int Remainder(int value, int length) => (value % length + length) % length;
}
