namespace Noren.Host;

public enum FingerPhase
{
    Began,
    Moved,
    Stationary,
    Ended,
    Cancelled,
}

/// <summary>A finger on a touch screen, in view pixels.</summary>
public readonly record struct Finger(int Id, float X, float Y, FingerPhase Phase);
