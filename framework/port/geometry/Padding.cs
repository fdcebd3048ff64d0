/*
 * Keeps four whole margins and a mark for "none", which the conversion to PaddingF hands on but
 * Size does not: the size taken from Null is a plain 0 by 0.
 */
namespace zanvo.vexa.type;

/// <summary>Margins on the four sides, or none.</summary>
public record struct Padding(int Left, int Top, int Right, int Bottom)
{
    /// <summary>
    /// The mark sets it apart from default(Padding), whose margins are 0 as well but which isn't
    /// empty.
    /// </summary>
    public static readonly Padding Null = new() { IsEmpty = true };

    public Padding(int all) : this(all, all, all, all)
    {
    }

    public bool IsEmpty { get; internal init; }

    /// <summary>What the margins add to the size of what they surround.</summary>
    public readonly Size Size => new(Left + Right, Top + Bottom);

    public static implicit operator PaddingF(Padding p) => new(p.Left, p.Top, p.Right, p.Bottom) { IsEmpty = p.IsEmpty };

    public void Set(int all) => Set(all, all, all, all);

    public void Set(int left, int top, int right, int bottom) => (Left, Top, Right, Bottom) = (left, top, right, bottom);

    public readonly bool Equals(Padding other) => IsEmpty || other.IsEmpty
        ? IsEmpty == other.IsEmpty
        : (Left, Top, Right, Bottom) == (other.Left, other.Top, other.Right, other.Bottom);

    /// <summary>
    /// Empty values share one hash because Equals ignores their margins.
    /// </summary>
    public override readonly int GetHashCode() => IsEmpty ? 0 : HashCode.Combine(Left, Top, Right, Bottom);

    public override readonly string ToString() =>
        IsEmpty ? "null" : $"( Left:{Left} Top:{Top} Right:{Right} Bottom:{Bottom} )";
}
