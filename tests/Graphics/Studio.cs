using Noren.Host;

namespace Noren.Tests;

/// <summary>The real renderer in the place of the headless one, with a view that can be photographed, whatever the display is like.</summary>
internal sealed class Studio : IDisposable
{
    /// <summary>Pixels for a unit of the view.</summary>
    public const int SCALE = 3;

    private readonly DesktopHost desktop_;
    private readonly LazyRenderer renderer_;
    private readonly ITexture view_;

    /// <param name="headless">Keeps everything but the drawing.</param>
    public Studio(HeadlessHost headless)
    {
        desktop_ = DesktopHost.Install("Studio", []);
        view_ = Machine.Renderer.CreateTexture(headless.Window.Width, headless.Window.Height, true);
        Machine.Renderer = renderer_ = new LazyRenderer(Machine.Renderer, headless.Renderer);
        (Machine.Window, Machine.Input, Machine.Clock) = (headless.Window, headless.Input, headless.Clock);
        (Machine.System, Machine.Audio, Machine.Web) = (headless.System, headless.Audio, headless.Web);
    }

    /// <summary>What the last frame shows. What it leaves unpainted is black.</summary>
    public Picture Photograph()
    {
        renderer_.PaintView(view_);
        var picture = new Picture(view_.Width, view_.Height);
        view_.Read(0, 0, view_.Width, view_.Height, picture.Pixels);
        return picture;
    }

    public void Dispose()
    {
        view_.Dispose();
        desktop_.Dispose();
    }
}
