/*
 * Keeps four fractional edges that stay open to change, filled through Set from numbers, another
 * RectangleF or a whole-pixel Rectangle.
 */
namespace zanvo.vexa.graphics;

/// <summary>A rectangle by its edges.</summary>
public class RectangleF
{
    public float bottom, left, right, top;

    public RectangleF()
    {
    }

    public RectangleF(float left, float top, float right, float bottom) => Set(left, top, right, bottom);

    public RectangleF(RectangleF other) => Set(other);

    public RectangleF(Rectangle other) => Set(other);

    public void Set(float left, float top, float right, float bottom) =>
        (this.left, this.top, this.right, this.bottom) = (left, top, right, bottom);

    public void Set(RectangleF other) => Set(other.left, other.top, other.right, other.bottom);

    /// <summary>
    /// Edges turn into floats, exact up to 16777216; larger ones may be rounded.
    /// </summary>
    public void Set(Rectangle other) => Set(other.left, other.top, other.right, other.bottom);

    public float Width() => right - left;

    public float Height() => bottom - top;

    /// <summary>
    /// Compares without tolerance: a NaN edge makes it unequal even to itself, and a Rectangle with
    /// the same edges isn't equal either.
    /// </summary>
    public override bool Equals(object obj) =>
        obj is RectangleF o && left == o.left && top == o.top && right == o.right && bottom == o.bottom;

    public override int GetHashCode() => HashCode.Combine(left, top, right, bottom);
}
