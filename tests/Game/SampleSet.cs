using Noren.Host;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Makes picture sets in which each frame of an animation is a cell of one wide picture.</summary>
internal static class SampleSet
{
    public const int Width = 1024;

    public static ResourceManager Of(params (int Number, int Frames, int Width, int Height)[] animations)
    {
        var set = new ResourceManager { img = [new Image(Machine.Renderer.CreateTexture(Width, 64))] };
        set.seb = new Seb[animations.Max(animation => animation.Number) + 1];
        foreach (var (number, frames, width, height) in animations)
        {
            var writer = new SebWriter(frames);
            writer.AddLayer([.. Enumerable.Range(0, frames).Select(frame => new SebKey(frame, 0, 0, 0, width, height, frame * width))]);
            set.seb[number] = new Seb(writer.ToArray()) { Resource = set };
        }
        return set;
    }

    /// <summary>The frame that a quad shows.</summary>
    public static int FrameOf(Drawing.Quad quad) => (int)MathF.Round(quad.Corners[0].U * Width / quad.Box.Item3);
}
