using System.Runtime.CompilerServices;
using Noren.Host;
using Xunit;
using zanvo.vexa.graphics;

namespace Noren.Tests;

/// <summary>Pictures that the real renderer draws, beside those that someone looked at and found right.</summary>
internal static class PictureBook
{
    private const int SCALE = 3;

    /// <summary>The real renderer with a view of a fixed size, whatever the display is like.</summary>
    private sealed class FixedView(IRenderer renderer, ITexture view) : IRenderer
    {
        public int MaxTextureSize => renderer.MaxTextureSize;

        public ITexture CreateTexture(int width, int height, bool target = false) => renderer.CreateTexture(width, height, target);

        public void Draw(ITexture target, ReadOnlySpan<Vertex> corners, ReadOnlySpan<Batch> batches) =>
            renderer.Draw(target ?? view, corners, batches);
    }

    public static Picture Show<T>(int height, Func<T> make, Action<T, zanvo.vexa.ui.Graphics> draw) where T : IDisposable
    {
        using var headless = HeadlessHost.Install(240 * SCALE, height * SCALE);
        var window = Machine.Window;
        using var host = DesktopHost.Install("Gallery", []);
        (Machine.Window, Machine.System) = (window, headless.System);
        using var view = Machine.Renderer.CreateTexture(window.Width, window.Height, true);
        Machine.Renderer = new FixedView(Machine.Renderer, view);

        var g = new zanvo.vexa.ui.Graphics();
        using (var subject = make())
        {
            Offscreen.RenderAll();
            g.BeginPaint();
            g.Scale(SCALE * 100);
            draw(subject, g);
            g.EndPaint();
        }
        var picture = new Picture(view.Width, view.Height);
        view.Read(0, 0, view.Width, view.Height, picture.Pixels);
        return picture;
    }

    /// <summary>Graphics cards differ in a few pixels along edges; a change that anyone could see is larger.</summary>
    public static void AssertLooksLike(string name, Picture actual, [CallerFilePath] string here = null)
    {
        string file = Path.Combine(Path.GetDirectoryName(here), name), seen = Path.Combine(Path.GetTempPath(), name);
        int different = int.MaxValue;
        if (File.Exists(file))
        {
            var expected = Picture.Decode(File.ReadAllBytes(file)).Pixels;
            different = expected.Zip(actual.Pixels).Count(pair => Distance(pair.First, pair.Second) > 32);
        }
        if (different > actual.Pixels.Length / 500)
        {
            File.WriteAllBytes(seen, actual.EncodePng());
            Assert.Fail($"{different} pixels differ from {file}. The new picture is {seen}: if it is right, put it there.");
        }
    }

    private static int Distance(uint a, uint b) =>
        Enumerable.Range(0, 4).Max(channel => Math.Abs((int)(a >> channel * 8 & 255) - (int)(b >> channel * 8 & 255)));
}
