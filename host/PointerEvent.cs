namespace Noren.Host;

public enum PointerKind
{
    Down,
    Drag,
    Up,
}

/// <summary>A mouse button or finger that went down, moved while down, or went up; in view pixels from the upper left corner.</summary>
public readonly record struct PointerEvent(PointerKind Kind, float X, float Y);
