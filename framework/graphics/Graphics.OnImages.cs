using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Drawing onto a picture, over what it shows.</summary>
public partial class Graphics
{
    private readonly Image render_;

    /// <summary>The context of a picture, which shows what was drawn after each <see cref="EndPaint"/>.</summary>
    public Graphics(Image img)
    {
        render_ = img;
        SetCurrentMeshManager(0);
    }

    /// <summary>What texts and balloons are noted down on.</summary>
    private Image Target => render_ ?? offscreen_.image_;

    private (int Width, int Height) TargetSize =>
        isGUI_ ? (Machine.Window.Width, Machine.Window.Height) : render_ != null ? (render_.width_, render_.height_) : (offscreen_.GetWidth(), offscreen_.GetHeight());

    /// <summary>Pictures share textures that can't be drawn into, so it is done on another one.</summary>
    private void PaintImage()
    {
        var (width, height) = (render_.width_, render_.height_);
        using var target = Machine.Renderer.CreateTexture(width, height, true);
        var pixels = new uint[width * height];
        render_.Read(0, 0, width, height, pixels);
        target.Write(0, 0, width, height, pixels);
        foreach (var mesh in meshes_)
        {
            mesh.Paint(target);
        }
        target.Read(0, 0, width, height, pixels);
        render_.Write(0, 0, width, height, pixels);
    }
}
