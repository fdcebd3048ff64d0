using System.Runtime.InteropServices;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Reading and changing pixels: 0xAARRGGBB, row by row from the top. A picture without a texture is white and stays as it is.</summary>
public partial class Image
{
    private const uint OPAQUE = 0xFF000000;

    private int alphaType_ = -1, transparentColor_;

    /// <summary>0 to 255; see <see cref="SetAlpha"/>.</summary>
    public int Alpha { get; private set; } = 255;

    /// <summary>The colour that <see cref="SetTransparentEnabled"/> removes.</summary>
    public int TransparentColor => transparentColor_;

    public int GetAlpha() => Alpha;

    public int GetTransparentColor() => transparentColor_;

    public void SetTransparentColor(int rgb) => transparentColor_ = rgb;

    public int GetARGBPixel(int x, int y)
    {
        Span<uint> pixel = [0xFFFFFFFF];
        Read(x, y, 1, 1, pixel);
        return (int)pixel[0];
    }

    public int GetRGBPixel(int x, int y) => GetARGBPixel(x, y) | unchecked((int)OPAQUE);

    /// <summary>The colour between pixels: halfway from one to the next it is the mean of both.</summary>
    public int GetARGBPixelBilinear(float x, float y)
    {
        int left = (int)x, top = (int)y, right = Math.Min(left + 1, width_ - 1), bottom = Math.Min(top + 1, height_ - 1);
        return Mix(
            Mix(GetARGBPixel(left, top), GetARGBPixel(right, top), x - left),
            Mix(GetARGBPixel(left, bottom), GetARGBPixel(right, bottom), x - left), y - top);
    }

    public int GetRGBPixelBilinear(float x, float y) => GetARGBPixelBilinear(x, y) | unchecked((int)OPAQUE);

    public void SetARGBPixel(int x, int y, int argb) => Write(x, y, 1, 1, [(uint)argb]);

    public void SetRGBPixel(int x, int y, int rgb) => Write(x, y, 1, 1, [(uint)rgb | OPAQUE]);

    /// <summary>Fills an array from an offset on; makes one if it is null.</summary>
    public int[] GetARGBPixels(int x, int y, int width, int height, int[] pixels = null, int off = 0)
    {
        pixels ??= new int[off + width * height];
        Read(x, y, width, height, MemoryMarshal.Cast<int, uint>(pixels.AsSpan(off)));
        return pixels;
    }

    /// <summary>As <see cref="GetARGBPixels"/>, with every pixel opaque.</summary>
    public int[] GetRGBPixels(int x, int y, int width, int height, int[] pixels = null, int off = 0)
    {
        pixels = GetARGBPixels(x, y, width, height, pixels, off);
        MakeOpaque(MemoryMarshal.Cast<int, uint>(pixels.AsSpan(off, width * height)));
        return pixels;
    }

    public void SetARGBPixels(int x, int y, int width, int height, int[] pixels, int off = 0) =>
        Write(x, y, width, height, MemoryMarshal.Cast<int, uint>(pixels.AsSpan(off)));

    public void SetRGBPixels(int x, int y, int width, int height, int[] pixels, int off = 0) =>
        Write(x, y, width, height, Array.ConvertAll(pixels[off..], pixel => (uint)pixel | OPAQUE));

    public void Clear(int color) => Clear(0, 0, width_, height_, color);

    public void Clear(int x, int y, int width, int height, int color)
    {
        var pixels = new uint[width * height];
        Array.Fill(pixels, (uint)color);
        Write(x, y, width, height, pixels);
    }

    public void EraseColor(int color) => Clear(color);

    public void EraseColor(int r, int g, int b, int a) => Clear(Graphics.GetColorOfRGB(r, g, b, a));

    /// <summary>Gives every pixel the same alpha.</summary>
    public void SetAlpha(int alpha)
    {
        Alpha = Math.Clamp(alpha, 0, 255);
        Change(pixel => pixel & ~OPAQUE | (uint)Alpha << 24);
    }

    /// <summary>Makes the pixels of the <see cref="TransparentColor"/> transparent, or all of them opaque.</summary>
    public void SetTransparentEnabled(bool enabled)
    {
        format_ = enabled ? Format.ARGB32 : Format.RGB24;
        Change(pixel => enabled && ((int)pixel ^ transparentColor_) << 8 == 0 ? pixel & ~OPAQUE : pixel);
    }

    /// <summary>Which kinds of pixels there are: one of the ALPHATYPE_ numbers.</summary>
    public int GetAlphaType()
    {
        if (alphaType_ < 0 && image_ != null)
        {
            var pixels = new uint[width_ * height_];
            UiThread.Run(() => Read(0, 0, width_, height_, pixels));
            int clear = pixels.Count(pixel => pixel >> 24 < 3), opaque = pixels.Count(pixel => pixel >> 24 == 255);
            alphaType_ = opaque + clear < pixels.Length ? opaque == 0 ? ALPHATYPE_TRANSPARENT : ALPHATYPE_OPATRANS
                : clear > 0 ? ALPHATYPE_ALPHATEST : ALPHATYPE_OPAQUE;
        }
        return Math.Max(alphaType_, ALPHATYPE_OPAQUE);
    }

    public void SetAlphaType(int alphaType) => alphaType_ = alphaType;

    /// <summary>Gives the picture another size in percent.</summary>
    public void Resize(int scaleRatio) => Resize(width_ * scaleRatio / 100, height_ * scaleRatio / 100);

    public void Resize(int width, int height) => Resize(width, height, 0, 0, width_, height_);

    /// <summary>Stretches a part of the picture to a new size and keeps only that.</summary>
    /// <param name="filterMode">Whether neighbouring pixels blend; they do unless it is <see cref="Filter.Point"/>.</param>
    public void Resize(int width, int height, int srcX, int srcY, int srcWidth, int srcHeight, Filter filterMode = Filter.Bilinear)
    {
        if (image_ != null)
        {
            Remake(Copy(srcX, srcY, srcWidth, srcHeight).Scaled(width, height, filterMode != Filter.Point));
        }
    }

    /// <summary>Whether neighbouring pixels blend when the picture is stretched.</summary>
    public void SetFilterMode(Filter filter) => SetMode(filter, repeat_);

    /// <summary>Whether polygons that reach beyond the picture show it again there, or its edge.</summary>
    public void SetWrapMode(bool repeat) => SetMode(filter_, repeat);

    internal void Read(int x, int y, int width, int height, Span<uint> pixels)
    {
        Use();
        if (image_ != null)
        {
            CheckArea(x, y, width, height);
            image_.Read(place_.X + x, place_.Y + y, width, height, pixels);
        }
    }

    internal void Write(int x, int y, int width, int height, ReadOnlySpan<uint> pixels)
    {
        if (image_ == null)
        {
            return;
        }
        CheckArea(x, y, width, height);
        if (!IsAlphaFormat(format_))
        {
            uint[] opaque = pixels.ToArray();
            MakeOpaque(opaque);
            pixels = opaque;
        }
        page_.Write(new Rect(place_.X + x, place_.Y + y, width, height), pixels);
        alphaType_ = -1;
    }

    private static void MakeOpaque(Span<uint> pixels)
    {
        foreach (ref uint pixel in pixels)
        {
            pixel |= OPAQUE;
        }
    }

    private static int Mix(int a, int b, float share)
    {
        int mixed = 0;
        for (int shift = 0; shift < 32; shift += 8)
        {
            int from = a >> shift & 255, to = b >> shift & 255;
            mixed |= (int)(from + (to - from) * share + 0.5f) << shift;
        }
        return mixed;
    }

    private void Change(Func<uint, uint> change)
    {
        if (image_ != null)
        {
            Write(0, 0, width_, height_, Array.ConvertAll(Copy(0, 0, width_, height_).Pixels, pixel => change(pixel)));
        }
    }

    private void SetMode(Filter filter, bool repeat)
    {
        (filter_, repeat_) = (filter, repeat);
        if (image_ != null && !page_.SetMode(filter > Filter.Point, repeat))
        {
            Remake(Copy(0, 0, width_, height_));
        }
    }

    private Picture Copy(int x, int y, int width, int height)
    {
        var copy = new Picture(width, height);
        UiThread.Run(() => Read(x, y, width, height, copy.Pixels));
        return copy;
    }

    /// <summary>Whether the picture can lie on a texture with others.</summary>
    internal bool CanShare => image_ != null && filter_ <= Filter.Point && !repeat_;

    /// <summary>Moves the picture to a place that a page gave it. Called on the UI thread.</summary>
    internal void MoveTo(ImagePage page, Rect place)
    {
        uint[] pixels = Copy(0, 0, width_, height_).Pixels;
        page.Write(place, pixels);
        Release();
        SetPage(page, place);
    }

    /// <summary>Puts the picture on another texture.</summary>
    private void Remake(Picture picture) => UiThread.Run(() =>
    {
        Release();
        Put(picture);
    });

    /// <summary>Beyond the picture lie others.</summary>
    private void CheckArea(int x, int y, int width, int height)
    {
        if (x < 0 || y < 0 || width < 0 || height < 0 || x + width > width_ || y + height > height_)
        {
            throw new ArgumentException($"The area {x},{y} {width} x {height} isn't inside the picture [{name_}] of {width_} x {height_}.");
        }
    }
}
