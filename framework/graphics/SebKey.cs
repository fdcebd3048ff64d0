namespace zanvo.vexa.ui;

/// <summary>What one layer of an animation shows from a frame on; <see cref="Seb"/> tells what the texture numbers mean.</summary>
/// <param name="Frame">The first is 0.</param>
/// <param name="Texture">A picture of the resource set, a shape or a mark.</param>
/// <param name="X">The left edge, from the animation's origin. People stand with their feet on it.</param>
/// <param name="Width">Of the picture's part, which is drawn unscaled, or of the shape; for a line the way to its end.</param>
/// <param name="U">The left edge of the part in the picture; marks may carry any number here.</param>
public readonly record struct SebKey(int Frame, int Texture, int X, int Y, int Width, int Height, int U = 0, int V = 0)
{
    public bool Mirrored { get; init; }

    public bool UpsideDown { get; init; }

    /// <summary>0 as it is, 1 translucent, 2 adds light, 3 takes it away; the last three to the share of the colour's alpha.</summary>
    public int Blend { get; init; }

    /// <summary>0xAARRGGBB: the colour of a shape, the strength of a blend.</summary>
    public uint Color { get; init; } = 0xFFFFFFFF;
}
