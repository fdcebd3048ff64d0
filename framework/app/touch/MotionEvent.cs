namespace zanvo.vexa.surface;

public enum MotionAction
{
    Down,
    Move,
    Up,

    /// <summary>The touch ends without having meant anything, as when a second finger comes down.</summary>
    Cancel,

    Pinch,
}

/// <summary>What the pointer did, in pixels of the view.</summary>
/// <param name="Pinch">How much farther the fingers are apart than before.</param>
public readonly record struct MotionEvent(MotionAction Action, float X, float Y, float Pinch = 0);
