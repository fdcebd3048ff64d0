using SkiaSharp;

namespace Noren.Host;

/// <summary>Pixels in memory: 0xAARRGGBB row by row, not premultiplied.</summary>
public sealed class Picture(int width, int height, uint[] pixels)
{
    public Picture(int width, int height) : this(width, height, new uint[width * height])
    {
    }

    public int Width { get; } = width;

    public int Height { get; } = height;

    public uint[] Pixels { get; } = pixels;

    /// <summary>Reads a PNG or JPEG; throws <see cref="InvalidDataException"/> for anything else or a damaged one.</summary>
    public static unsafe Picture Decode(ReadOnlySpan<byte> file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data) ?? throw new InvalidDataException("This is no picture.");
        var picture = new Picture(codec.Info.Width, codec.Info.Height);
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        fixed (uint* pixels = picture.Pixels)
        {
            var result = codec.GetPixels(info, (nint)pixels);
            if (result != SKCodecResult.Success)
            {
                throw new InvalidDataException($"The picture is damaged ({result}).");
            }
        }
        return picture;
    }

    public unsafe byte[] EncodePng()
    {
        var info = new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        fixed (uint* pixels = Pixels)
        {
            using var map = new SKPixmap(info, (nint)pixels);
            using var data = map.Encode(SKPngEncoderOptions.Default)!;
            return data.ToArray();
        }
    }
}
