#nullable enable
using Noren.Host;

namespace Noren.Tests;

/// <summary>Really paints, and notes what as the headless renderer does.</summary>
/// <param name="view">Takes the place of the window's view.</param>
internal sealed class NotingRenderer(IRenderer painter, HeadlessRenderer notes, ITexture? view = null) : IRenderer
{
    public int MaxTextureSize => painter.MaxTextureSize;

    public ITexture CreateTexture(int width, int height, bool target = false) => painter.CreateTexture(width, height, target);

    public void Draw(ITexture? target, ReadOnlySpan<Vertex> corners, ReadOnlySpan<Batch> batches)
    {
        notes.Draw(target, corners, batches);
        painter.Draw(target ?? view, corners, batches);
    }
}
