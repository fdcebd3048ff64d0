using Noren.Host;

namespace zanvo.vexa.graphics;

/// <summary>A target can show its picture blurred, as the ground for something in front of it.</summary>
public sealed partial class Offscreen
{
    /// <summary>The blur is found on a picture of this part of the size.</summary>
    private const int BLUR_PART = 4;

    /// <summary>Four times a quarter of the picture, each a pixel off to another side.</summary>
    private static readonly (int X, int Y)[] TAPS = [(-1, -1), (-1, 1), (1, 1), (1, -1)];

    private ITexture blurred_;
    private bool blur_;
    private int blurFrame_;

    /// <summary>A blurred picture shows no texts, balloons or touch areas.</summary>
    public bool Blur
    {
        get => blur_;
        set
        {
            if (blur_ != value)
            {
                (blur_, blurFrame_, painted_) = (value, 0, null);
                image_.TaskCounts = default;
            }
        }
    }

    /// <summary>For how many frames a picture that doesn't change becomes softer still.</summary>
    public int BlurCount { get; set; } = 2;

    private void UpdateBlur(bool changed)
    {
        if (!blur_)
        {
            return;
        }
        image_.TaskCounts = default;
        blurFrame_ = changed ? 0 : blurFrame_ + 1;
        if (blurFrame_ <= BlurCount)
        {
            Soften();
        }
    }

    /// <summary>Shrinks the picture, each pixel the mean of its surroundings, and stretches it again with soft transitions.</summary>
    private void Soften()
    {
        int width = target_.Width / BLUR_PART, height = target_.Height / BLUR_PART;
        if (blurred_ == null || blurred_.Width != width || blurred_.Height != height)
        {
            blurred_?.Dispose();
            blurred_ = Machine.Renderer.CreateTexture(width, height, true);
            blurred_.Smooth = true;
        }
        bool smooth = target_.Smooth;
        target_.Smooth = true;
        Copy(null, blurred_, Blend.None, 0, (0, 0));
        foreach (var tap in TAPS)
        {
            Copy(target_, blurred_, Blend.Add, 0x40FFFFFF, tap);
        }
        target_.Smooth = smooth;
        Copy(blurred_, target_, Blend.None, uint.MaxValue, (0, 0));
    }

    private static void Copy(ITexture from, ITexture to, Blend blend, uint rgba, (int X, int Y) shift)
    {
        float left = (float)shift.X / (from?.Width ?? 1), top = (float)shift.Y / (from?.Height ?? 1);
        ReadOnlySpan<Vertex> corners =
        [
            new() { U = left, V = top, Rgba = rgba },
            new() { X = to.Width, U = left + 1, V = top, Rgba = rgba },
            new() { X = to.Width, Y = to.Height, U = left + 1, V = top + 1, Rgba = rgba },
            new() { Y = to.Height, U = left, V = top + 1, Rgba = rgba },
        ];
        Machine.Renderer.Draw(to, corners, [new Batch { State = new DrawState { Texture = from, Blend = blend }, QuadCount = 1 }]);
    }
}
