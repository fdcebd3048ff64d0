/*
 * Keeps four edges that stay open to change; the constructors fill them through Set, and sizes are
 * computed on demand.
 */
namespace zanvo.vexa.graphics;

/// <summary>A rectangle by its edges, in whole pixels; right and bottom lie outside.</summary>
public class Rectangle
{
    public int bottom, left, right, top;

    public Rectangle()
    {
    }

    public Rectangle(int left, int top, int right, int bottom) => Set(left, top, right, bottom);

    public Rectangle(Rectangle other) => Set(other);

    public void Set(int left, int top, int right, int bottom) =>
        (this.left, this.top, this.right, this.bottom) = (left, top, right, bottom);

    public void Set(Rectangle other) => Set(other.left, other.top, other.right, other.bottom);

    /// <summary>
    /// Edges 2 and 5 give 3, for pixels 2, 3 and 4; swapped edges give a negative width.
    /// </summary>
    public int Width() => right - left;

    public int Height() => bottom - top;

    public override bool Equals(object obj) =>
        obj is Rectangle o && left == o.left && top == o.top && right == o.right && bottom == o.bottom;

    /// <summary>
    /// Follows the edges, so don't change them while this is a dictionary key.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(left, top, right, bottom);
}
