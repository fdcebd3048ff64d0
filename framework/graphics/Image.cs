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

    /// <summary>The set it was loaded with, or null.</summary>
    public ResourceManager Resource { get; set; }

    public bool IsDisposed { get; private set; }

    public int Width => width_;

    public int Height => height_;

    public int GetWidth() => width_;

    public int GetHeight() => height_;

    /// <summary>A blank picture.</summary>
    public static Image CreateImage(int width, int height, Format format = Format.Default, Filter filter = Filter.Default) => throw null;

    /// <summary>Decodes a PNG or JPEG.</summary>
    public static Image Load(byte[] data, Format format = Format.Default, Filter filter = Filter.Default) => throw null;

    public static Image Load(InputStream stream, Format format = Format.Default, Filter filter = Filter.Default) => throw null;

    /// <summary>Decodes an asset file.</summary>
    public static Image Load(string path, Format format = Format.Default, Filter filter = Filter.Default) => throw null;

    public int GetARGBPixel(int x, int y) => throw null;

    /// <summary>Row by row from the top, from an offset in the array on; makes one if it is null.</summary>
    public int[] GetARGBPixels(int x, int y, int width, int height, int[] pixels, int off) => throw null;

    public void SetARGBPixels(int x, int y, int width, int height, int[] pixels, int off) => throw null;

    /// <summary>Makes every pixel the same.</summary>
    public void Clear(int color) => throw null;

    /// <summary>Makes the texture again if it was released.</summary>
    public void Use() => throw null;

    /// <summary>Releases the texture if it can be made again.</summary>
    public void Unuse() => throw null;

    /// <summary>Lets the texture go when it wasn't drawn for some frames.</summary>
    public void SetExpiration(bool yes, int validateFrames) => throw null;

    /// <summary>Releases all textures that have expired. Called after every paint.</summary>
    public static void UnuseExpirationImages() => throw null;

    public void Dispose()
    {
        image_?.Dispose();
        image_ = null;
        IsDisposed = true;
    }
}
