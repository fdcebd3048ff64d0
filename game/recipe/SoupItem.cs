namespace game;

/// <summary>A material in the pot. It sinks, comes up again and bobs.</summary>
public sealed class SoupItem(SoupMaterial material)
{
    private int angle_, speed_ = 4, depth_ = 3;

    public SoupMaterial Material { get; } = material;

    /// <summary>Frames since it fell in; below 0 it is still on its way.</summary>
    public int Age { get; set; } = -1;

    /// <summary>How it has boiled so far: 0 the worst, 4 the best.</summary>
    public int BoilState { get; set; } = 2;

    /// <summary>How far it is below its highest place.</summary>
    public int Depth => (int)(Lib.Sin(angle_) * depth_) + depth_;

    /// <summary>Every half turn has its own speed and depth.</summary>
    public void Update()
    {
        Age += Age < 0 ? 0 : 1;
        int half = angle_ / 180;
        angle_ = (angle_ + speed_) % 360;
        if (angle_ / 180 != half)
        {
            (speed_, depth_) = (Lib.GetRand(2, 6), Lib.GetRand(3, 5));
        }
    }
}
