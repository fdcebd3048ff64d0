/*
 * Pairs a whole width and height with a mark for "none", which the implicit conversion to SizeF
 * preserves.
 */
namespace zanvo.vexa.type;

/// <summary>A size, or none.</summary>
public record struct Size(int Width, int Height)
{
    /// <summary>
    /// Not equal to a plain 0 by 0 size, since Equals looks at the marks before the numbers.
    /// </summary>
    public static readonly Size Null = new() { IsEmpty = true };

    public bool IsEmpty { get; internal init; }

    public static implicit operator SizeF(Size s) => new(s.Width, s.Height) { IsEmpty = s.IsEmpty };

    public void Set(int width, int height) => (Width, Height) = (width, height);

    public readonly bool Equals(Size other) =>
        IsEmpty || other.IsEmpty ? IsEmpty == other.IsEmpty : (Width, Height) == (other.Width, other.Height);

    public override readonly int GetHashCode() => IsEmpty ? 0 : HashCode.Combine(Width, Height);

    public override readonly string ToString() => IsEmpty ? "null" : $"( Width:{Width} Height:{Height} )";
}
