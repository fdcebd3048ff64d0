namespace Noren.Host;

/// <summary>Paints nothing and keeps the list of what the current frame asked for.</summary>
public sealed class HeadlessRenderer : IRenderer
{
    private readonly List<DrawnBatch> batches = [];
    private Vertex[] corners = new Vertex[4096];
    private int cornerCount;

    public int MaxTextureSize => 4096;

    /// <summary>The batches of this frame, in the order they were painted.</summary>
    public IReadOnlyList<DrawnBatch> Batches => batches;

    /// <summary>The corners of this frame; a batch names its own by <see cref="DrawnBatch.FirstCorner"/>.</summary>
    public ReadOnlySpan<Vertex> Corners => corners.AsSpan(0, cornerCount);

    public int QuadCount => cornerCount / 4;

    /// <summary>Textures that were made and not disposed.</summary>
    public int TextureCount { get; internal set; }

    public ITexture CreateTexture(int width, int height, bool target = false)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(width);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(height);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(Math.Max(width, height), MaxTextureSize);
        TextureCount++;
        return new HeadlessTexture(this, width, height);
    }

    public void Draw(ITexture? target, ReadOnlySpan<Vertex> corners, ReadOnlySpan<Batch> batches)
    {
        if (cornerCount + corners.Length > this.corners.Length)
        {
            Array.Resize(ref this.corners, Math.Max(this.corners.Length * 2, cornerCount + corners.Length));
        }
        corners.CopyTo(this.corners.AsSpan(cornerCount));
        foreach (ref readonly var batch in batches)
        {
            this.batches.Add(new(target, batch.State, cornerCount + batch.FirstQuad * 4, batch.QuadCount * 4));
        }
        cornerCount += corners.Length;
    }

    /// <summary>Forgets the last frame; the window calls it for every one.</summary>
    public void BeginFrame()
    {
        batches.Clear();
        cornerCount = 0;
    }
}

/// <summary>A batch that was painted into a texture, or into the view if that is null.</summary>
public readonly record struct DrawnBatch(ITexture? Target, DrawState State, int FirstCorner, int CornerCount);
