using System.Runtime.CompilerServices;
using Noren.Host;
using Xunit;
using zanvo.vexa.graphics;

namespace Noren.Tests;

public class GalleryTests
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

    /// <summary>Every drawing operation looks as it did when someone last looked at it.</summary>
    [WindowFact]
    public void TheGalleryLooksAsItShould() =>
        AssertLooksLike("gallery.png", Show(360, () => new Gallery(), (gallery, g) => gallery.Draw(g)));

    [WindowFact]
    public void AnimationsLookAsTheyShould() =>
        AssertLooksLike("animations.png", Show(240, () => new AnimationSheet(), (sheet, g) => sheet.Draw(g)));

    [WindowFact]
    public void TextsLookAsTheyShould() =>
        AssertLooksLike("texts.png", Show(320, () => new TextSheet(), (sheet, g) => sheet.Draw(g)));

    private static Picture Show<T>(int height, Func<T> make, Action<T, zanvo.vexa.ui.Graphics> draw) where T : IDisposable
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
    private static void AssertLooksLike(string name, Picture actual, [CallerFilePath] string here = null)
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
