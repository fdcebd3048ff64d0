#nullable enable
using Noren.Host;

namespace Noren.Tests;

/// <summary>Paints, and notes what as the headless renderer does.</summary>
internal sealed class NotingRenderer(IRenderer painter, HeadlessRenderer notes) : IRenderer
{
    public int MaxTextureSize => painter.MaxTextureSize;

    public ITexture CreateTexture(int width, int height, bool target = false) => painter.CreateTexture(width, height, target);

    public void Draw(ITexture? target, ReadOnlySpan<Vertex> corners, ReadOnlySpan<Batch> batches)
    {
        notes.Draw(target, corners, batches);
        painter.Draw(target, corners, batches);
    }
}
