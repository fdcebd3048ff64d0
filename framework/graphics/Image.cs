using System.Runtime.CompilerServices;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>
/// A picture. Its texture is made when it is loaded, or on first use if it knows where its file is;
/// then it may also be released and made again.
/// </summary>
public partial class Image : IDisposable
{
    /// <summary>Width and height of a picture whose file wasn't read yet.</summary>
    private const int UNKNOWN_SIZE = 240;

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

    /// <summary>What <see cref="GetAlphaType()"/> answers.</summary>
    public const int ALPHATYPE_OPAQUE = 0, ALPHATYPE_ALPHATEST = 1, ALPHATYPE_TRANSPARENT = 2, ALPHATYPE_OPATRANS = 3;

    /// <summary>Nobody lives longer for being listed here.</summary>
    private static readonly ConditionalWeakTable<Image, object> all_ = [];

    public string name_ = "";

    /// <summary>The size in pixels.</summary>
    public int width_, height_;

    /// <summary>The size of the whole picture as it is drawn, which its parts are counted in.</summary>
    internal int drawnWidth_, drawnHeight_;

    /// <summary>Where the picture begins on its texture, and how much of the texture one drawn unit takes.</summary>
    internal float u_, v_, unitU_, unitV_;

    /// <summary>Moves the picture in the render queue.</summary>
    internal int renderQueue_;

    private Format format_ = Format.Default;
    private Filter filter_ = Filter.Default;
    private bool repeat_;
    private ImagePage page_;
    private Rect place_;
    private int standardWidth_, standardHeight_;

    /// <summary>An empty picture.</summary>
    public Image() => all_.Add(this, null);

    /// <summary>Takes over a texture.</summary>
    public Image(ITexture texture) : this() => SetPage(new ImagePage(texture), new Rect(0, 0, texture.Width, texture.Height));

    public Image(Picture picture, Format format = Format.Default, Filter filter = Filter.Default) : this(format, filter) =>
        UiThread.Run(() => Put(picture));

    /// <param name="rgb">Row by row, 0xRRGGBB.</param>
    public Image(int[] rgb, int width, int height, Format format, Filter filter)
        : this(new Picture(width, height, Array.ConvertAll(rgb, pixel => (uint)pixel | OPAQUE)), format, filter)
    {
    }

    /// <summary>Keeps the file and decodes it on first use.</summary>
    public Image(byte[] src, Format format, Filter filter) : this(format, filter)
    {
        source_ = () => src;
        (width_, height_) = Picture.Measure(src);
    }

    /// <summary>Is decoded already and keeps the file, so that its texture can be released and made again.</summary>
    public Image(byte[] src, Picture picture, Format format, Filter filter) : this(picture, format, filter) => source_ = () => src;

    /// <summary>Reads one of the packed files on first use.</summary>
    public Image(string file, Format format, Filter filter) : this(file, null, format, filter)
    {
    }

    /// <param name="paletteFile">Has other colours for the picture, if it is a GIF.</param>
    public Image(string file, string paletteFile, Format format, Filter filter) : this(-1, -1, file, paletteFile, format, filter)
    {
    }

    /// <summary>Reads a file of the archive in a record on first use.</summary>
    public Image(int rsId, int rcId, string file, string paletteFile, Format format, Filter filter) : this(format, filter)
    {
        Func<string, byte[]> read = rsId < 0
            ? name => Storage.Read(Storage.MEDIA_RESOURCE, name)
            : name => ResourceManager.OpenJarCache(rsId, rcId).GetData(name);
        source_ = () => OverwritePaletteData(read(file), paletteFile == null ? null : read(paletteFile));
        option_ = () => read(GetOptionFile(file));
        (width_, height_) = (UNKNOWN_SIZE, UNKNOWN_SIZE);
        Measure();
    }

    private Image(Format format, Filter filter) : this() => (format_, filter_) = (format, filter);

    /// <summary>The texture it lies on, maybe beside others; null while it isn't in use.</summary>
    public ITexture image_ { get; private set; }

    /// <summary>The set it was loaded with, or null.</summary>
    public ResourceManager Resource { get; set; }

    public bool IsDisposed { get; private set; }

    /// <summary>All that aren't disposed.</summary>
    public static IEnumerable<Image> All => all_.Select(image => image.Key);

    public int Width => width_;

    public int Height => height_;

    /// <summary>A blank picture, black if no format asks for transparency.</summary>
    public static Image CreateImage(int width, int height, Format format = Format.Default, Filter filter = Filter.Default)
    {
        var image = new Image(new Picture(width, height), format == Format.Default ? Format.RGB24 : format, filter);
        image.lockExpiration_ = true;
        return image;
    }

    /// <summary>Decodes a PNG, JPEG or GIF.</summary>
    public static Image Load(byte[] data, Format format = Format.Default, Filter filter = Filter.Default) =>
        new(Picture.Decode(data), format, filter);

    public static Image Load(InputStream stream, Format format = Format.Default, Filter filter = Filter.Default) =>
        Load(StreamUtil.Read(stream), format, filter);

    /// <summary>Decodes one of the packed files.</summary>
    public static Image Load(string path, Format format = Format.Default, Filter filter = Filter.Default) =>
        Load(Storage.Read(Storage.MEDIA_RESOURCE, path) ?? throw new FileNotFoundException("The picture's file is missing.", path), format, filter);

    public int GetWidth() => width_;

    public int GetHeight() => height_;

    public string GetName() => name_;

    public void SetName(string name) => name_ = name;

    /// <summary>The name behind that of the set's folder, if it has one.</summary>
    public string GetFullName() => Resource?.GetFolderName() is { Length: > 0 } folder ? $"{folder}/{name_}" : name_;

    /// <summary>The texture it lies on.</summary>
    public ITexture GetImage() => image_;

    /// <summary>Draws onto the picture; null if it has no texture.</summary>
    public Graphics GetGraphics() => image_ == null ? null : new Graphics(this);

    /// <summary>Makes a picture with more pixels than usual count as one of this size; 0 for its own.</summary>
    public void SetStandardResolution(int width, int height)
    {
        (standardWidth_, standardHeight_) = (width, height);
        Measure();
    }

    public void Dispose()
    {
        UiThread.Run(() =>
        {
            sourceImageList_.Remove(this);
            Release();
        });
        (source_, option_, pieces_) = (null, null, null);
        width_ = height_ = 0;
        IsDisposed = true;
        all_.Remove(this);
    }

    public override string ToString() => $"[{name_}] {GetType().FullName}";

    private void Put(Picture picture)
    {
        if (!IsAlphaFormat(format_))
        {
            MakeOpaque(picture.Pixels);
        }
        SetPage(ImagePage.Add(picture, filter_ > Filter.Point, repeat_, out var place), place);
    }

    private void SetPage(ImagePage page, Rect place)
    {
        (page_, place_, image_) = (page, place, page.Texture);
        (width_, height_) = (place.Width, place.Height);
        loads_++;
        Measure();
    }

    /// <summary>The size in which the picture is drawn as a whole; 0 if only its areas are.</summary>
    internal (int Width, int Height) WholeSize => !HasOptimize ? (drawnWidth_, drawnHeight_) : HasAreas ? default
        : (standardWidth_ > 0 ? standardWidth_ : pieces_.BlockWidth * pieces_.Across, standardHeight_ > 0 ? standardHeight_ : pieces_.BlockHeight * pieces_.Down);

    private void Measure()
    {
        // Blocks are counted in pixels, whatever the whole picture stands for.
        drawnWidth_ = standardWidth_ > 0 && !HasBlocks ? standardWidth_ : width_;
        drawnHeight_ = standardHeight_ > 0 && !HasBlocks ? standardHeight_ : height_;
        if (image_ != null)
        {
            (u_, v_) = ((float)place_.X / image_.Width, (float)place_.Y / image_.Height);
            unitU_ = (float)width_ / drawnWidth_ / image_.Width;
            unitV_ = (float)height_ / drawnHeight_ / image_.Height;
        }
    }
}
