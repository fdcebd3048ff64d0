using System.Numerics;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Shapes in the current colour. Angles are in degrees from the right, counter-clockwise.</summary>
public partial class Graphics
{
    /// <summary>The box that drawing is squeezed into, if any; touch areas follow it.</summary>
    public static StretchArea stretchArea_;

    private bool lineGraph_;
    private Vector2 lastLineEnd_, lastLineNormal_;

    public void FillRect(float x, float y, float width, float height)
    {
        FillRect(Place(x, y), 0, 0, width, height);
    }

    public void FillRect(float x, float y, float width, float height, int color)
    {
        int old = color_;
        SetColor(color);
        FillRect(x, y, width, height);
        SetColor(old);
    }

    public void FillRectPoint(float left, float top, float right, float bottom) => FillRect(left, top, right - left, bottom - top);

    public void FillRectPoint(float left, float top, float right, float bottom, int color) =>
        FillRect(left, top, right - left, bottom - top, color);

    /// <summary>Fills with the background colour.</summary>
    public void ClearRect(float x, float y, float width, float height) =>
        FillRect(x, y, width, height, Canvas.GetInstance().background_);

    /// <summary>An outline one unit wide that reaches one unit further right and down than the size says.</summary>
    public void DrawRect(float x, float y, float width, float height)
    {
        var place = Place(x, y);
        if (width < 1 || height < 1)
        {
            FillRect(place, 0, 0, width + 1, height + 1);
            return;
        }
        FillRect(place, 0, 0, width + 1, 1);
        FillRect(place, 0, height, width + 1, 1);
        FillRect(place, 0, 1, 1, height - 1);
        FillRect(place, width, 1, 1, height - 1);
    }

    public void DrawRect(float x, float y, float width, float height, int color)
    {
        int old = color_;
        SetColor(color);
        DrawRect(x, y, width, height);
        SetColor(old);
    }

    /// <summary>An outline of exactly this size.</summary>
    public void DrawRect2(float x, float y, float width, float height) => DrawRect(x, y, width - 1, height - 1);

    public void DrawRect2(float x, float y, float width, float height, int color) => DrawRect(x, y, width - 1, height - 1, color);

    public void DrawRectPoint(float left, float top, float right, float bottom) =>
        DrawRect(left, top, right - left - 1, bottom - top - 1);

    public void DrawRectPoint(float left, float top, float right, float bottom, int color) =>
        DrawRect(left, top, right - left - 1, bottom - top - 1, color);

    public void FillRoundRect(float x, float y, float width, float height, float r)
    {
        r = Math.Min(r, Math.Min(width, height) / 2);
        float d = r * 2;
        FillArc(x, y, d, d, 90, 90);
        FillArc(x + width - d, y, d, d, 0, 90);
        FillArc(x + width - d, y + height - d, d, d, 270, 90);
        FillArc(x, y + height - d, d, d, 180, 90);
        FillRect(x, y + r, r, height - d);
        FillRect(x + r, y, width - d, height);
        FillRect(x + width - r, y + r, r, height - d);
    }

    public void FillRoundRect(float x, float y, float width, float height, float r, int color)
    {
        int old = color_;
        SetColor(color);
        FillRoundRect(x, y, width, height, r);
        SetColor(old);
    }

    /// <summary>A line between two points. Straight lines one unit wide cover both end points, whichever comes first.</summary>
    public void DrawLine(float x1, float y1, float x2, float y2, float lineWidth = 1)
    {
        if (lineWidth == 1 && !lineGraph_ && (x1 == x2 || y1 == y2))
        {
            FillRect(Math.Min(x1, x2), Math.Min(y1, y2), Math.Abs(x2 - x1) + 1, Math.Abs(y2 - y1) + 1);
            return;
        }
        var way = new Vector2(x2 - x1, y2 - y1);
        var normal = way.Length() > 0.00001f ? Vector2.Normalize(new Vector2(way.Y, -way.X)) : Vector2.Zero;
        int below = (int)(lineWidth * 0.5f);
        Vector2 right = -normal * below, left = normal * (lineWidth - below);
        var place = Place(x1, y1);
        FillQuad(place, right, way + right, way + left, left);
        if (lineGraph_)
        {
            if (lastLineEnd_ == new Vector2(x1, y1))
            {
                FillBend(place, lastLineNormal_, normal, below, lineWidth - below);
            }
            (lastLineEnd_, lastLineNormal_) = (new Vector2(x2, y2), normal);
        }
    }

    public void DrawLine(float x1, float y1, float x2, float y2, float lineWidth, int color)
    {
        int old = color_;
        SetColor(color);
        DrawLine(x1, y1, x2, y2, lineWidth);
        SetColor(old);
    }

    /// <summary>Until <see cref="EndLineGraph"/> the outer side of the bend between two lines that meet is filled.</summary>
    public void BeginLineGraph() => (lineGraph_, lastLineEnd_) = (true, new Vector2(float.NaN));

    public void EndLineGraph() => lineGraph_ = false;

    public void FillTriangle(float x1, float y1, float x2, float y2, float x3, float y3)
    {
        var last = new Vector2(x3 - x1, y3 - y1);
        FillQuad(Place(x1, y1), Vector2.Zero, new Vector2(x2 - x1, y2 - y1), last, last);
    }

    public void FillTriangle(float x1, float y1, float x2, float y2, float x3, float y3, int color)
    {
        int old = color_;
        SetColor(color);
        FillTriangle(x1, y1, x2, y2, x3, y3);
        SetColor(old);
    }

    /// <summary>A band along the ellipse in the box, growing inwards.</summary>
    public void DrawArc(float x, float y, float width, float height, float startAngle, float arcAngle, float lineWidth)
    {
        var arc = new Arc(width, height, startAngle, arcAngle);
        var place = Place(x, y);
        for (int i = 0; i < arc.Steps; i++)
        {
            FillQuad(place, arc.Point(i, lineWidth), arc.Point(i + 1, lineWidth), arc.Point(i + 1, 0), arc.Point(i, 0));
        }
    }

    public void DrawArc2(float x, float y, float width, float height, float startAngle, float arcAngle) =>
        DrawArc(x, y, width - 1, height - 1, startAngle, arcAngle, 1);

    /// <summary>A slice of the ellipse in the box.</summary>
    public void FillArc(float x, float y, float width, float height, float startAngle, float arcAngle)
    {
        var arc = new Arc(width, height, startAngle, arcAngle);
        var place = Place(x, y);
        var centre = new Vector2(width, height) / 2;
        for (int i = 0; i < arc.Steps; i++)
        {
            var end = arc.Point(i + 1, 0);
            FillQuad(place, centre, arc.Point(i, 0), end, end);
        }
    }

    public void FillArc(float x, float y, float width, float height, float startAngle, float arcAngle, int color)
    {
        int old = color_;
        SetColor(color);
        FillArc(x, y, width, height, startAngle, arcAngle);
        SetColor(old);
    }

    /// <summary>
    /// When a box is narrower than its content needs, squeezes everything until <see cref="EndStretchArea"/> into it:
    /// the caller goes on with x 0 and the width the content needs.
    /// </summary>
    public void BeginStretchArea(ref int x, ref int width, int widthMin)
    {
        if (width < widthMin)
        {
            stretchArea_ = new StretchArea(x, width, widthMin);
            PushMatrix(Matrix.ScaleTemporary(stretchArea_.scale, 1, 0, 0));
            BeginLocalCoordination(x, 0);
            (x, width) = (0, widthMin);
        }
    }

    public void EndStretchArea()
    {
        if (stretchArea_ != null)
        {
            EndLocalCoordination();
            PopMatrix();
            stretchArea_ = null;
        }
    }

    public bool IsStretchArea() => stretchArea_ != null;

    public static StretchArea GetStretchArea() => stretchArea_;

    /// <summary>A box and the width that its content is laid out for.</summary>
    public sealed record StretchArea(int x, int width, int widthMax)
    {
        public readonly float scale = (float)width / widthMax;
    }

    /// <summary>The points of a part of an ellipse, close enough together to look round.</summary>
    private readonly struct Arc
    {
        public readonly int Steps;
        private readonly Vector2 radius_;
        private readonly float start_, step_;

        public Arc(float width, float height, float startAngle, float arcAngle)
        {
            arcAngle = Math.Clamp(arcAngle, -360, 360);
            radius_ = new Vector2(width, height) / 2;
            Steps = (int)Math.Ceiling(Math.Abs(arcAngle) / 360 * (((width + height) * 2 / 50 + 1) * 8 + 8));
            start_ = startAngle * MathF.PI / 180;
            step_ = arcAngle * MathF.PI / 180 / Steps;
        }

        public Vector2 Point(int index, float inside)
        {
            var (sin, cos) = MathF.SinCos(start_ + step_ * index);
            return radius_ + (radius_ - new Vector2(inside)) * new Vector2(cos, -sin);
        }
    }

    private void FillRect(in Matrix3x2 place, float x, float y, float width, float height)
    {
        uint paint = ShapePaint();
        var corner = Vector2.Transform(new Vector2(x, y), place);
        Vector2 right = new Vector2(place.M11, place.M12) * width, down = new Vector2(place.M21, place.M22) * height;
        FillQuad(corner, corner + right, corner + right + down, corner + down, paint);
    }

    private void FillQuad(in Matrix3x2 place, Vector2 a, Vector2 b, Vector2 c, Vector2 d) => FillQuad(
        Vector2.Transform(a, place), Vector2.Transform(b, place), Vector2.Transform(c, place), Vector2.Transform(d, place), ShapePaint());

    private void FillQuad(Vector2 a, Vector2 b, Vector2 c, Vector2 d, uint paint)
    {
        var corners = Quad(null);
        corners[0] = new Vertex { X = a.X, Y = a.Y, Rgba = paint };
        corners[1] = new Vertex { X = b.X, Y = b.Y, Rgba = paint };
        corners[2] = new Vertex { X = c.X, Y = c.Y, Rgba = paint };
        corners[3] = new Vertex { X = d.X, Y = d.Y, Rgba = paint };
        Drawn();
    }

    /// <summary>The wedge that two lines leave open on the outer side where they meet.</summary>
    private void FillBend(in Matrix3x2 place, Vector2 before, Vector2 after, int below, float above)
    {
        bool turnsLeft = before.X * after.Y - before.Y * after.X < 0;
        float reach = turnsLeft ? -below : above;
        FillQuad(place, Vector2.Zero, before * reach, after * reach, after * reach);
    }
}
