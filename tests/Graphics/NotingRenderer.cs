#nullable enable
using Noren.Host;

namespace Noren.Tests;

/// <summary>Notes what is painted as the headless renderer does, and really paints it.</summary>
/// <param name="view">Whether the view is painted too. Without it that waits for <see cref="PaintView"/>.</param>
internal sealed class NotingRenderer(IRenderer painter, HeadlessRenderer notes, bool view) : IRenderer
{
    /// <summary>
    /// A pixel of a picture drawn at half its size may lie just between two of the texture, where rounding decides by the place that the picture
    /// happens to have there. Moved by this share of a pixel, it always shows the same one.
    /// </summary>
    private const float OFF_THE_EDGE = 0.008f;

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

    /// <summary>Paints what this frame shows into a texture, over what that shows.</summary>
    public void PaintView(ITexture picture)
    {
        var corners = notes.Corners.ToArray();
        var batches = new List<Batch>();
        foreach (var batch in notes.Batches.Where(batch => batch.Target == null))
        {
            batches.Add(new() { State = batch.State, FirstQuad = batch.FirstCorner / 4, QuadCount = batch.CornerCount / 4 });
            if (batch.State.Texture is { Smooth: false } texture)
            {
                foreach (ref var corner in corners.AsSpan(batch.FirstCorner, batch.CornerCount))
                {
                    corner.U += OFF_THE_EDGE / texture.Width;
                    corner.V += OFF_THE_EDGE / texture.Height;
                }
            }
        }
        painter.Draw(picture, corners, [.. batches]);
    }
}
