using System.Runtime.InteropServices;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Reading and changing pixels: 0xAARRGGBB, row by row from the top. A picture without a texture is white and stays as it is.</summary>
public partial class Image
{
    public int GetARGBPixel(int x, int y)
    {
        Span<uint> pixel = [0xFFFFFFFF];
        Read(x, y, 1, 1, pixel);
        return (int)pixel[0];
    }

    /// <summary>Fills an array from an offset on; makes one if it is null.</summary>
    public int[] GetARGBPixels(int x, int y, int width, int height, int[] pixels = null, int off = 0)
    {
        pixels ??= new int[off + width * height];
        Read(x, y, width, height, MemoryMarshal.Cast<int, uint>(pixels.AsSpan(off)));
        return pixels;
    }

    public void SetARGBPixels(int x, int y, int width, int height, int[] pixels, int off = 0) =>
        Write(x, y, width, height, MemoryMarshal.Cast<int, uint>(pixels.AsSpan(off)));

    public void Clear(int color) => Clear(0, 0, width_, height_, color);

    public void Clear(int x, int y, int width, int height, int color)
    {
        var pixels = new uint[width * height];
        Array.Fill(pixels, (uint)color);
        Write(x, y, width, height, pixels);
    }

    /// <summary>Gives the picture another size in percent.</summary>
    public void Resize(int scaleRatio) => Resize(width_ * scaleRatio / 100, height_ * scaleRatio / 100);

    public void Resize(int width, int height) => Resize(width, height, 0, 0, width_, height_);

    /// <summary>Stretches a part of the picture to a new size and keeps only that.</summary>
    public void Resize(int width, int height, int srcX, int srcY, int srcWidth, int srcHeight)
    {
        if (image_ == null)
        {
            return;
        }
        var part = new Picture(srcWidth, srcHeight);
        Read(srcX, srcY, srcWidth, srcHeight, part.Pixels);
        UiThread.Run(() =>
        {
            Release();
            Put(part.Scaled(width, height));
        });
    }

    internal void Read(int x, int y, int width, int height, Span<uint> pixels)
    {
        if (image_ != null)
        {
            CheckArea(x, y, width, height);
            image_.Read(place_.X + x, place_.Y + y, width, height, pixels);
        }
    }

    internal void Write(int x, int y, int width, int height, ReadOnlySpan<uint> pixels)
    {
        if (image_ != null)
        {
            CheckArea(x, y, width, height);
            image_.Write(place_.X + x, place_.Y + y, width, height, pixels);
        }
    }

    /// <summary>Beyond the picture lie others.</summary>
    private void CheckArea(int x, int y, int width, int height)
    {
        if (x < 0 || y < 0 || width < 0 || height < 0 || x + width > width_ || y + height > height_)
        {
            throw new ArgumentException($"The area {x},{y} {width} x {height} isn't inside the picture [{name_}] of {width_} x {height_}.");
        }
    }
}
