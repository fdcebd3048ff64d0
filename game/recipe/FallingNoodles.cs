namespace game;

/// <summary>A strand of noodles that runs into a bowl, which fills, until the last of it has fallen.</summary>
public sealed class FallingNoodles
{
    private const int FALL_FRAMES = 10, HEIGHT = 58, FILLED = 255;

    private int frame_;
    private bool ends_;

    /// <summary>Where the strand begins, and how long it is.</summary>
    public int Top { get; private set; }

    public int Length { get; private set; }

    /// <summary>How much of the noodles shows in the bowl, up to 255.</summary>
    public int Filled { get; private set; }

    /// <param name="enough">The rest of the strand may fall.</param>
    public void Update(bool enough)
    {
        frame_++;
        if (!ends_)
        {
            Length = Graph.Easing(0, HEIGHT, FALL_FRAMES, frame_, 100);
            Filled = Math.Min(Filled + (frame_ > FALL_FRAMES ? 2 : 0), FILLED);
            if (enough && frame_ > FALL_FRAMES)
            {
                (ends_, frame_) = (true, 0);
            }
            return;
        }
        Length = Graph.Easing(HEIGHT, 0, FALL_FRAMES, frame_, 100);
        Top = HEIGHT - Length;
        Filled = Math.Min(Filled + FILLED / FALL_FRAMES, FILLED);
    }
}
