#nullable enable
using Noren.Host;

namespace Noren.Tests;

/// <summary>
/// Notes what is painted as the headless renderer does, and really paints it when somebody wants to see it. Most frames of a game that is
/// played for pictures are never looked at.
/// </summary>
internal sealed class LazyRenderer(IRenderer painter, HeadlessRenderer notes) : IRenderer
{
    /// <summary>
    /// A pixel of a picture drawn at half its size may lie just between two of the texture, where rounding decides by the place that the picture
    /// happens to have there. Moved by this share of a pixel, it always shows the same one.
    /// </summary>
    private const float OFF_THE_EDGE = 0.008f;

    private const uint BLACK = 0xFF000000;

    /// <summary>What textures are still to show, in the order in which it was asked for.</summary>
    private readonly List<Painting> waiting_ = [];

    public int MaxTextureSize => painter.MaxTextureSize;

    public ITexture CreateTexture(int width, int height, bool target = false)
    {
        var texture = painter.CreateTexture(width, height, target);
        return target ? new Target(this, texture) : texture;
    }

    public void Draw(ITexture? target, ReadOnlySpan<Vertex> corners, ReadOnlySpan<Batch> batches)
    {
        notes.Draw(target, corners, batches);
        if (target is not Target texture)
        {
            return;
        }
        if (Clears(texture, corners, batches) && !waiting_.Exists(painting => painting.Shows(texture)))
        {
            waiting_.RemoveAll(painting => painting.Target == texture);
        }
        waiting_.Add(new(texture, corners.ToArray(), batches.ToArray()));
    }

    /// <summary>Paints what this frame shows into a texture, on black.</summary>
    public void PaintView(ITexture picture)
    {
        Catch();
        int width = picture.Width, height = picture.Height;
        painter.Draw(Real(picture), [new() { Rgba = BLACK }, new() { X = width, Rgba = BLACK }, new() { X = width, Y = height, Rgba = BLACK }, new() { Y = height, Rgba = BLACK }],
            [new Batch { QuadCount = 1 }]);
        Paint(picture, notes.Corners.ToArray(),
            [.. from batch in notes.Batches where batch.Target == null
                select new Batch { State = batch.State, FirstQuad = batch.FirstCorner / 4, QuadCount = batch.CornerCount / 4 }]);
    }

    private static bool Clears(Target target, ReadOnlySpan<Vertex> corners, ReadOnlySpan<Batch> batches) =>
        batches is [{ State: { Texture: null, Blend: Blend.None }, QuadCount: 1 }]
        && corners is [{ X: 0, Y: 0 }, _, var last, _] && last.X == target.Width && last.Y == target.Height;

    /// <summary>Paints all that waits.</summary>
    private void Catch()
    {
        waiting_.ForEach(painting => Paint(painting.Target, painting.Corners, painting.Batches));
        waiting_.Clear();
    }

    private void Paint(ITexture target, Vertex[] corners, Batch[] batches)
    {
        foreach (ref var batch in batches.AsSpan())
        {
            if (batch.State.Texture is { Smooth: false } texture)
            {
                foreach (ref var corner in corners.AsSpan(batch.FirstQuad * 4, batch.QuadCount * 4))
                {
                    corner.U += OFF_THE_EDGE / texture.Width;
                    corner.V += OFF_THE_EDGE / texture.Height;
                }
            }
            batch.State.Texture = Real(batch.State.Texture);
        }
        painter.Draw(Real(target), corners, batches);
    }

    private static ITexture? Real(ITexture? texture) => texture is Target target ? target.Texture : texture;

    private sealed record Painting(Target Target, Vertex[] Corners, Batch[] Batches)
    {
        public bool Shows(Target texture) => Array.Exists(Batches, batch => batch.State.Texture == texture);
    }

    /// <summary>A texture that is drawn into. Whoever wants to know its pixels gets them as they should be.</summary>
    private sealed class Target(LazyRenderer renderer, ITexture texture) : ITexture
    {
        public ITexture Texture => texture;

        public int Width => texture.Width;

        public int Height => texture.Height;

        public bool Smooth { get => texture.Smooth; set => texture.Smooth = value; }

        public bool Repeat { get => texture.Repeat; set => texture.Repeat = value; }

        public void Write(int x, int y, int width, int height, ReadOnlySpan<uint> argb)
        {
            renderer.Catch();
            texture.Write(x, y, width, height, argb);
        }

        public void Read(int x, int y, int width, int height, Span<uint> argb)
        {
            renderer.Catch();
            texture.Read(x, y, width, height, argb);
        }

        public void Dispose()
        {
            renderer.waiting_.RemoveAll(painting => painting.Target == this || painting.Shows(this));
            texture.Dispose();
        }
    }
}
