using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>
/// A picture. Its texture is made when it is loaded, or on first use if it knows where its file is;
/// then it may also be released and made again.
/// </summary>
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

    public string name_ = "";

    /// <summary>The size in pixels.</summary>
    public int width_, height_;

    /// <summary>The size of the whole picture as it is drawn, which its parts are counted in.</summary>
    internal int drawnWidth_, drawnHeight_;

    /// <summary>Where the picture begins on its texture, and how much of the texture one drawn unit takes.</summary>
    internal float u_, v_, unitU_, unitV_;

    private readonly Format format_;
    private readonly Filter filter_;
    private ImagePage page_;
    private Rect place_;
    private int standardWidth_, standardHeight_;

    /// <summary>An empty picture, to be filled by <see cref="CreateAsyncImage"/>.</summary>
    private Image()
    {
    }

    /// <summary>Takes over a texture.</summary>
    public Image(ITexture texture) => SetPage(new ImagePage(texture), new Rect(0, 0, texture.Width, texture.Height));

    public Image(Picture picture, Format format = Format.Default, Filter filter = Filter.Default)
    {
        (format_, filter_) = (format, filter);
        UiThread.Run(() => Put(picture));
    }

    /// <summary>Keeps the file and decodes it on first use.</summary>
    public Image(byte[] src, Format format, Filter filter) : this(() => src, format, filter) =>
        (width_, height_) = Picture.Measure(src);

    /// <param name="source">Gives the file whenever the texture has to be made, or null if there is none.</param>
    internal Image(Func<byte[]> source, Format format, Filter filter) => (source_, format_, filter_) = (source, format, filter);

    /// <summary>The texture it lies on, maybe beside others; null while it isn't in use.</summary>
    public ITexture image_ { get; private set; }

    /// <summary>The set it was loaded with, or null.</summary>
    public ResourceManager Resource { get; set; }

    public bool IsDisposed { get; private set; }

    public int Width => width_;

    public int Height => height_;

    /// <summary>A blank picture.</summary>
    public static Image CreateImage(int width, int height, Format format = Format.Default, Filter filter = Filter.Default) =>
        new(new Picture(width, height), format, filter);

    /// <summary>Decodes a PNG or JPEG.</summary>
    public static Image Load(byte[] data, Format format = Format.Default, Filter filter = Filter.Default) =>
        new(Picture.Decode(data), format, filter);

    public int GetWidth() => width_;

    public int GetHeight() => height_;

    public string GetName() => name_;

    public void SetName(string name) => name_ = name;

    /// <summary>Makes a picture with more pixels than usual count as one of this size; 0 for its own.</summary>
    public void SetStandardResolution(int width, int height)
    {
        (standardWidth_, standardHeight_) = (width, height);
        Measure();
    }

    public void Dispose()
    {
        UiThread.Run(Release);
        source_ = null;
        expiring_.Remove(this);
        width_ = height_ = 0;
        IsDisposed = true;
    }

    public override string ToString() => $"[{name_}] {GetType().FullName}";

    private void Put(Picture picture)
    {
        if (format_ is Format.RGB24 or Format.RGB565)
        {
            foreach (ref uint pixel in picture.Pixels.AsSpan())
            {
                pixel |= 0xFF000000;
            }
        }
        SetPage(ImagePage.Add(picture, filter_ > Filter.Point, out var place), place);
    }

    private void SetPage(ImagePage page, Rect place)
    {
        (page_, place_, image_) = (page, place, page.Texture);
        (width_, height_) = (place.Width, place.Height);
        loads_++;
        Measure();
    }

    private void Measure()
    {
        drawnWidth_ = standardWidth_ > 0 ? standardWidth_ : width_;
        drawnHeight_ = standardHeight_ > 0 ? standardHeight_ : height_;
        if (image_ != null)
        {
            (u_, v_) = ((float)place_.X / image_.Width, (float)place_.Y / image_.Height);
            unitU_ = (float)width_ / drawnWidth_ / image_.Width;
            unitV_ = (float)height_ / drawnHeight_ / image_.Height;
        }
    }
}
