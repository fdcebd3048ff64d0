using System.Buffers.Binary;
using System.Runtime.InteropServices;
using NVorbis;

namespace Noren.Host;

/// <summary>An Ogg Vorbis file. Its first and last page tell how long it sounds; decoding it takes many times its size.</summary>
internal sealed class Sound
{
    /// <summary>Longer sounds are refused, so that a damaged length can't ask for gigabytes.</summary>
    private const int MaxMinutes = 10;

    /// <summary>Where the first header has the channels and the rate, and a page the number of samples so far, counted from their marks.</summary>
    private const int ChannelsAt = 11, RateAt = 12, SamplesAt = 6;

    private readonly ReadOnlyMemory<byte> ogg;

    /// <summary>Throws <see cref="InvalidDataException"/> for anything but a sound of usual length, in one or two channels.</summary>
    public Sound(ReadOnlyMemory<byte> ogg)
    {
        this.ogg = ogg;
        int head = ogg.Span.IndexOf("\x01vorbis"u8), last = ogg.Span.LastIndexOf("OggS"u8);
        if (head < 0 || head + RateAt + sizeof(int) > ogg.Length || last < head || last + SamplesAt + sizeof(long) > ogg.Length)
        {
            throw new InvalidDataException("This is no Ogg Vorbis sound.");
        }
        Channels = ogg.Span[head + ChannelsAt];
        Rate = BinaryPrimitives.ReadInt32LittleEndian(ogg.Span[(head + RateAt)..]);
        long samples = BinaryPrimitives.ReadInt64LittleEndian(ogg.Span[(last + SamplesAt)..]);
        if (Channels is not (1 or 2) || Rate <= 0 || samples <= 0 || samples > Math.Min(MaxMinutes * 60L * Rate, Array.MaxLength / 2))
        {
            throw new InvalidDataException("The sound has no samples, too many channels or is too long.");
        }
        Length = (int)samples;
    }

    public int Channels { get; }

    public int Rate { get; }

    /// <summary>In samples of each channel.</summary>
    public int Length { get; }

    public double Seconds => (double)Length / Rate;

    /// <summary>Begins to decode it.</summary>
    public VorbisReader Open()
    {
        var file = MemoryMarshal.TryGetArray(ogg, out var part) ? part : new(ogg.ToArray());
        return new(new MemoryStream(file.Array!, file.Offset, file.Count, writable: false), closeOnDispose: true);
    }
}
