using NVorbis;

namespace Noren.Host;

/// <summary>Decodes a sound in blocks, one after the other. It can't jump: on the way to a later block it decodes all between, and for an earlier one it begins anew.</summary>
internal sealed class SoundDecoder(Sound sound) : IDisposable
{
    /// <summary>The samples of each channel in a block, and the bits of their number.</summary>
    public const int BITS = 14, BLOCK = 1 << BITS;

    private readonly float[] part = new float[4096 * sound.Channels];
    private VorbisReader? vorbis;
    private int next;
    private bool ended, told;

    /// <summary>Silent after the end, and from where the sound is damaged.</summary>
    /// <param name="into">As large as a block of all channels.</param>
    public void Decode(int block, short[] into)
    {
        if (block < next)
        {
            Dispose();
            (vorbis, next, ended) = (null, 0, false);
        }
        for (; next <= block; next++)
        {
            Fill(into);
        }
    }

    public void Dispose() => vorbis?.Dispose();

    private void Fill(short[] block)
    {
        int at = 0;
        while (at < block.Length && Read(Math.Min(part.Length, block.Length - at)) is > 0 and var count)
        {
            foreach (float sample in part.AsSpan(0, count))
            {
                block[at++] = (short)(Math.Clamp(sample, -1, 1) * 32767);
            }
        }
        block.AsSpan(at).Clear();
    }

    private int Read(int most)
    {
        try
        {
            int count = ended ? 0 : (vorbis ??= sound.Open()).ReadSamples(part, 0, most);
            ended = count == 0;
            return count;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or InvalidOperationException or IndexOutOfRangeException or ArgumentException)
        {
            if (!told)
            {
                Console.Error.WriteLine($"A sound is damaged after {(double)next * BLOCK / sound.Rate:0.0} s: {e.Message}");
            }
            (ended, told) = (true, true);
            return 0;
        }
    }
}
