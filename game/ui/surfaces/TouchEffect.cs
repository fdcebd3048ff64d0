namespace surface;

/// <summary>A part of a picture that flashes, grows and fades where it was touched.</summary>
public sealed class TouchEffect
{
    private const int LENGTH = 400, STEP = 50;

    /// <summary>Where it is, in units of its surface, and how far it moves in a second.</summary>
    public float x_, y_, vx_, vy_;

    private readonly Image image_;
    private readonly Rect source_;
    private readonly long time_ = JSystem.CurrentTimeMillis();

    public TouchEffect(SurfaceBase surface, Image image, float x, float y, Rect source) =>
        (surface_, image_, x_, y_, source_) = (surface, image, x, y, source);

    public SurfaceBase surface_ { get; }

    /// <summary>True when it is over.</summary>
    public bool Frame() => JSystem.CurrentTimeMillis() - time_ is < 0 or >= LENGTH;

    public void Draw(Graphics g)
    {
        long age = JSystem.CurrentTimeMillis() - time_;
        int step = (int)(age / STEP);
        float x = x_ + vx_ * age / 1000 - step, y = y_ + vy_ * age / 1000 - step;
        g.SetRenderMode(Graphics.OP_ADD, Math.Clamp(160 - 18 * step, 0, 255), Math.Clamp(95 + 18 * step, 0, 255));
        g.DrawScaledImage(
            image_, x, y, source_.Width + 2 * step, source_.Height + 2 * step, source_.X, source_.Y, source_.Width, source_.Height);
        g.SetRenderMode();
    }
}
