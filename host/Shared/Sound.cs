using NVorbis;

namespace Noren.Host;

/// <summary>Reads Ogg Vorbis.</summary>
internal static class Sound
{
    /// <summary>Longer sounds are refused, so that a damaged length can't ask for gigabytes.</summary>
    private const int MaxMinutes = 10;

    /// <summary>Throws <see cref="InvalidDataException"/> for anything but a sound of usual length, in one or two channels.</summary>
    public static VorbisReader Open(ReadOnlyMemory<byte> ogg)
    {
        VorbisReader reader;
        try
        {
            reader = new VorbisReader(new MemoryStream(ogg.ToArray()), closeOnDispose: true);
        }
        catch (Exception e) when (e is ArgumentException or InvalidOperationException or IndexOutOfRangeException or IOException)
        {
            throw new InvalidDataException("This is no Ogg Vorbis sound.", e);
        }
        if (reader.Channels > 2 || reader.TotalTime.TotalMinutes > MaxMinutes)
        {
            reader.Dispose();
            throw new InvalidDataException("The sound has too many channels or is too long.");
        }
        return reader;
    }
}
