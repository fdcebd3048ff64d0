namespace surface;

/// <summary>A picture that flashes, grows and fades where something was touched.</summary>
public sealed class TouchEffect
{
    public const int ID_BUTTON = 0;

    /// <summary>Where it is, in units of its surface, and how far it moves in a second.</summary>
    public float x_, y_, vx_, vy_;
}
