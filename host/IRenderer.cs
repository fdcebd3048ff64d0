namespace Noren.Host;

/// <summary>Paints quads into the view or a texture. Everything is a quad of four corners in order around it; a triangle repeats its last one.</summary>
public interface IRenderer
{
    int MaxTextureSize { get; }

    /// <param name="target">It can be drawn into and has a clip mask; its picture stays until it is drawn over.</param>
    ITexture CreateTexture(int width, int height, bool target = false);

    /// <param name="target">Null for the view.</param>
    void Draw(ITexture? target, ReadOnlySpan<Vertex> corners, ReadOnlySpan<Batch> batches);
}
