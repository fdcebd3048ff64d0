#nullable enable
using Noren.Host;

namespace Noren.Tests;

/// <summary>Paints while somebody looks, and notes what as the headless renderer does.</summary>
internal sealed class NotingRenderer(IRenderer painter, HeadlessRenderer notes) : IRenderer
{
    /// <summary>The pictures of this frame are wanted.</summary>
    public bool IsSeen { get; set; } = true;

    public int MaxTextureSize => painter.MaxTextureSize;

    public ITexture CreateTexture(int width, int height, bool target = false) => painter.CreateTexture(width, height, target);

    public void Draw(ITexture? target, ReadOnlySpan<Vertex> corners, ReadOnlySpan<Batch> batches)
    {
        notes.Draw(target, corners, batches);
        if (IsSeen)
        {
            painter.Draw(target, corners, batches);
        }
    }
}
