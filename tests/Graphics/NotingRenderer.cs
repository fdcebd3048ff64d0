#nullable enable
using Noren.Host;

namespace Noren.Tests;

/// <summary>Notes what is painted as the headless renderer does, and really paints it.</summary>
/// <param name="view">Whether the view is painted too. Without it that waits for <see cref="PaintView"/>.</param>
internal sealed class NotingRenderer(IRenderer painter, HeadlessRenderer notes, bool view) : IRenderer
{
    public int MaxTextureSize => painter.MaxTextureSize;

    public ITexture CreateTexture(int width, int height, bool target = false) => painter.CreateTexture(width, height, target);

    public void Draw(ITexture? target, ReadOnlySpan<Vertex> corners, ReadOnlySpan<Batch> batches)
    {
        notes.Draw(target, corners, batches);
        if (view || target != null)
        {
            painter.Draw(target, corners, batches);
        }
    }

    /// <summary>Paints what this frame shows into a texture.</summary>
    public void PaintView(ITexture picture) => painter.Draw(picture, notes.Corners,
        [.. from batch in notes.Batches where batch.Target == null
            select new Batch { State = batch.State, FirstQuad = batch.FirstCorner / 4, QuadCount = batch.CornerCount / 4 }]);
}
