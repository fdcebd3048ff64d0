/*
 * Keeps four fractional margins and a mark for "none" that outranks them in equality, hash and
 * text; whole margins turn into this form implicitly, while the way back needs a cast.
 */
namespace zanvo.vexa.type;

/// <summary>A <see cref="Padding"/> in fractions.</summary>
public record struct PaddingF(float Left, float Top, float Right, float Bottom)
{
    public static readonly PaddingF Null = new() { IsEmpty = true };

    public PaddingF(float all) : this(all, all, all, all)
    {
    }

    public bool IsEmpty { get; internal init; }

    /// <summary>What the margins add to the size of what they surround.</summary>
    public readonly SizeF Size => new(Left + Right, Top + Bottom);

    /// <summary>
    /// Drops the fraction of each side, so 2.9 becomes 2 and -2.9 becomes -2; the mark is kept.
    /// </summary>
    public static explicit operator Padding(PaddingF p) =>
        new((int)p.Left, (int)p.Top, (int)p.Right, (int)p.Bottom) { IsEmpty = p.IsEmpty };

    public void Set(float all) => Set(all, all, all, all);

    public void Set(float left, float top, float right, float bottom) => (Left, Top, Right, Bottom) = (left, top, right, bottom);

    /// <summary>
    /// Unless a mark is set, the sides must match exactly, with no tolerance for rounding.
    /// </summary>
    public readonly bool Equals(PaddingF other) => IsEmpty || other.IsEmpty
        ? IsEmpty == other.IsEmpty
        : (Left, Top, Right, Bottom) == (other.Left, other.Top, other.Right, other.Bottom);

    public override readonly int GetHashCode() => IsEmpty ? 0 : HashCode.Combine(Left, Top, Right, Bottom);

    public override readonly string ToString() =>
        IsEmpty ? "null" : $"( Left:{Left} Top:{Top} Right:{Right} Bottom:{Bottom} )";
}
