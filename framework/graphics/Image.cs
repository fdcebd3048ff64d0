using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>A picture, with its texture while it is in use.</summary>
public partial class Image : IDisposable
{
    public enum Format
    {
        Default = -1,
        ARGB4444 = 2,
        RGB24 = 3,
        ARGB32 = 5,
        RGB565 = 7,
    }

    public enum Filter
    {
        Default = -1,
        Point = 0,
        Bilinear = 1,
        Trilinear = 2,
    }

    public ITexture image_;

    public int width_, height_;

    public void Dispose()
    {
        image_?.Dispose();
        image_ = null;
    }
}
