/*
 * Pairs a fractional width and height with a mark for "none"; Size converts into it, and PaddingF
 * sums its margins in it.
 */
namespace zanvo.vexa.type;

/// <summary>A <see cref="Size"/> in fractions.</summary>
public record struct SizeF(float Width, float Height)
{
    public static readonly SizeF Null = new() { IsEmpty = true };

    public bool IsEmpty { get; internal init; }

    public void Set(float width, float height) => (Width, Height) = (width, height);

    public readonly bool Equals(SizeF other) =>
        IsEmpty || other.IsEmpty ? IsEmpty == other.IsEmpty : (Width, Height) == (other.Width, other.Height);

    public override readonly int GetHashCode() => IsEmpty ? 0 : HashCode.Combine(Width, Height);

    /// <summary>
    /// Formats the numbers in the current culture, so the decimal separator can vary.
    /// </summary>
    public override readonly string ToString() => IsEmpty ? "null" : $"( Width:{Width} Height:{Height} )";
}
