namespace zanvo.vexa.math;

/// <summary>Where two shapes meet, if they do.</summary>
public readonly record struct Hit(PointF CrossPoint, float DeltaTime)
{
    private readonly bool assign_ = true;

    public static readonly Hit None = new(new PointF(float.NaN, float.NaN, float.NaN), float.NaN);

    public bool IsHit => assign_ && !float.IsNaN(DeltaTime);
}
