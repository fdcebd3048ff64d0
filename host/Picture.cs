using System.Diagnostics.CodeAnalysis;
using SkiaSharp;

namespace Noren.Host;

/// <summary>Pixels in memory: 0xAARRGGBB row by row, not premultiplied.</summary>
public sealed class Picture(int width, int height, uint[] pixels)
{
    /// <summary>Larger files are refused, so that a damaged size can't ask for gigabytes.</summary>
    private const long MaxPixels = 4096 * 4096;

    public Picture(int width, int height) : this(width, height, new uint[width * height])
    {
    }

    public int Width { get; } = width;

    public int Height { get; } = height;

    public uint[] Pixels { get; } = pixels;

    /// <summary>The size of a PNG or JPEG by its header; 0 x 0 for anything else.</summary>
    public static (int Width, int Height) Measure(ReadOnlySpan<byte> file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        return codec == null ? default : (codec.Info.Width, codec.Info.Height);
    }

    /// <summary>Reads a PNG or JPEG; throws <see cref="InvalidDataException"/> for anything else or a damaged one.</summary>
    public static Picture Decode(ReadOnlySpan<byte> file)
    {
        uint[]? pixels = null;
        return Decode(file, ref pixels);
    }

    /// <summary>The same for whoever needs the picture only until the next one: its pixels are the array, which may be longer.</summary>
    /// <param name="room">Made anew if it is too short.</param>
    public static unsafe Picture Decode(ReadOnlySpan<byte> file, [NotNull] ref uint[]? room)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data) ?? throw new InvalidDataException("This is no picture.");
        if ((long)codec.Info.Width * codec.Info.Height > MaxPixels)
        {
            throw new InvalidDataException($"A picture of {codec.Info.Width} x {codec.Info.Height} pixels is too large.");
        }
        int size = codec.Info.Width * codec.Info.Height;
        room = room?.Length >= size ? room : new uint[size];
        var picture = new Picture(codec.Info.Width, codec.Info.Height, room);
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

    /// <summary>A copy of another size.</summary>
    /// <param name="smooth">With soft transitions between its pixels.</param>
    public unsafe Picture Scaled(int width, int height, bool smooth = true)
    {
        var picture = new Picture(width, height);
        fixed (uint* from = Pixels, to = picture.Pixels)
        {
            using var source = new SKPixmap(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Unpremul), (nint)from);
            using var target = new SKPixmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Unpremul), (nint)to);
            source.ScalePixels(target, new SKSamplingOptions(smooth ? SKFilterMode.Linear : SKFilterMode.Nearest));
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
