namespace zanvo.vexa.util;

/// <summary>How far a worker is; a screen reads it.</summary>
public sealed class Progress
{
    private volatile int value_;

    public int Value
    {
        get => value_;
        set => value_ = value;
    }
}
