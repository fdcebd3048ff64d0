namespace Noren.Host;

/// <summary>How a quad's colour s meets the colour d below it; a is the quad's alpha.</summary>
public enum Blend
{
    /// <summary>s, whatever the alpha.</summary>
    None,
    /// <summary>s·a + d·(1−a)</summary>
    Alpha,
    /// <summary>d + s·a</summary>
    Add,
    /// <summary>d·(1−a)</summary>
    Dim,
    /// <summary>d − s·a</summary>
    Subtract,
}

/// <summary>What a quad does with the clip mask of its target.</summary>
public enum Mask
{
    Ignore,
    /// <summary>Draws only where the mask is set.</summary>
    Inside,
    /// <summary>Sets the mask and draws no colour.</summary>
    Set,
    /// <summary>Clears the mask and draws no colour.</summary>
    Clear,
}

/// <summary>Which pixels of a quad count, by their alpha.</summary>
public enum AlphaTest
{
    All,
    /// <summary>0.01 and more.</summary>
    Visible,
    /// <summary>Above 0.99.</summary>
    Opaque,
    /// <summary>Up to 0.99.</summary>
    Translucent,
}

/// <summary>Everything about a quad but its corners. Neighbours that are equal in it become one draw call.</summary>
public struct DrawState : IEquatable<DrawState>
{
    public ITexture? Texture;

    /// <summary>0xAARRGGBB: the texture's colour is replaced by red, green, blue to the share of alpha, before the corner colours.</summary>
    public uint Tint;

    /// <summary>The texture's colour becomes the grey of the same brightness: the mean of red, green and blue.</summary>
    public bool Grey;

    public Blend Blend;
    public Mask Mask;
    public AlphaTest AlphaTest;

    /// <summary>Target pixels outside aren't touched; all zero means no limit.</summary>
    public short ClipX, ClipY, ClipWidth, ClipHeight;

    public readonly bool Equals(DrawState o) =>
        ReferenceEquals(Texture, o.Texture) && Tint == o.Tint && Grey == o.Grey && Blend == o.Blend && Mask == o.Mask && AlphaTest == o.AlphaTest
        && ClipX == o.ClipX && ClipY == o.ClipY && ClipWidth == o.ClipWidth && ClipHeight == o.ClipHeight;

    public override readonly bool Equals(object? o) => o is DrawState s && Equals(s);

    public override readonly int GetHashCode() => HashCode.Combine(Texture, Tint, Blend, Mask, AlphaTest, ClipX, ClipY, ClipWidth);
}

/// <summary>A run of quads that share their state.</summary>
public struct Batch
{
    public DrawState State;
    public int FirstQuad;
    public int QuadCount;
}
