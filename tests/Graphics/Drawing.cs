using Noren.Host;
using Vexa = zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>What one paint on the headless machine asked the renderer for.</summary>
public sealed class Drawing
{
    public sealed record Quad(DrawState State, Vertex[] Corners)
    {
        /// <summary>The box around it: left, top, width, height.</summary>
        public (float, float, float, float) Box
        {
            get
            {
                float left = Corners.Min(c => c.X), top = Corners.Min(c => c.Y);
                return (Rounded(left), Rounded(top), Rounded(Corners.Max(c => c.X) - left), Rounded(Corners.Max(c => c.Y) - top));
            }
        }

        /// <summary>0xAARRGGBB.</summary>
        public uint Color => Corners[0].Rgba & 0xFF00FF00 | Corners[0].Rgba >> 16 & 0xFF | (Corners[0].Rgba & 0xFF) << 16;

        private static float Rounded(float value) => MathF.Round(value, 2);
    }

    public List<Quad> Quads { get; } = [];

    public int Batches { get; private init; }

    public static Drawing Of(Action<Vexa.Graphics> draw)
    {
        using var host = HeadlessHost.Install();
        var g = new Vexa.Graphics();
        g.BeginPaint();
        draw(g);
        g.EndPaint();
        return Read(host.Renderer);
    }

    public static Drawing Read(HeadlessRenderer renderer)
    {
        var drawing = new Drawing { Batches = renderer.Batches.Count };
        foreach (var batch in renderer.Batches)
        {
            for (int i = 0; i < batch.CornerCount; i += 4)
            {
                drawing.Quads.Add(new Quad(batch.State, renderer.Corners.Slice(batch.FirstCorner + i, 4).ToArray()));
            }
        }
        return drawing;
    }

    /// <summary>The first letters of the colours, in the order they were painted.</summary>
    public string Order => string.Concat(Quads.Select(quad => quad.Color switch
    {
        0xFFFF0000 => 'r',
        0xFF008000 => 'g',
        0xFF0000FF => 'b',
        0xFFFFFFFF => 'w',
        _ => '?',
    }));
}
