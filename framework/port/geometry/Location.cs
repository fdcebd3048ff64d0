/*
 * Holds a cell as three whole numbers plus a mark for "none"; once set, the mark and not the
 * numbers decides equality, hash and text, and the conversion to Point carries it over, while the
 * arithmetic operators build results without it.
 */
namespace zanvo.vexa.type;

/// <summary>A cell of a map: column, row and height.</summary>
public record struct Location(int Xi, int Yi, int Hi)
{
    public static readonly Location Null = new() { IsEmpty = true };

    public bool IsEmpty { get; internal init; }

    public static implicit operator Point(Location p) => new(p.Xi, p.Yi, p.Hi) { IsEmpty = p.IsEmpty };

    public static Location operator +(Location a, Location b) => new(a.Xi + b.Xi, a.Yi + b.Yi, a.Hi + b.Hi);

    public static Location operator -(Location a, Location b) => new(a.Xi - b.Xi, a.Yi - b.Yi, a.Hi - b.Hi);

    public static Location operator *(Location a, int w) => new(a.Xi * w, a.Yi * w, a.Hi * w);

    /// <summary>
    /// Cuts each part towards zero and yields 0 for a zero divisor: -7 / 2 gives -3.
    /// </summary>
    public static Location operator /(Location a, int w) => new(Whole.Divide(a.Xi, w), Whole.Divide(a.Yi, w), Whole.Divide(a.Hi, w));

    public void Set(int xi, int yi, int hi) => (Xi, Yi, Hi) = (xi, yi, hi);

    public readonly bool Equals(Location other) =>
        IsEmpty || other.IsEmpty ? IsEmpty == other.IsEmpty : (Xi, Yi, Hi) == (other.Xi, other.Yi, other.Hi);

    public override readonly int GetHashCode() => IsEmpty ? 0 : HashCode.Combine(Xi, Yi, Hi);

    public override readonly string ToString() => IsEmpty ? "null" : $"( Xi:{Xi} Yi:{Yi} Hi:{Hi} )";
}
