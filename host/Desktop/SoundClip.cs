namespace Noren.Host;

/// <summary>A sound in memory. It is decoded when it is first played, by a worker that is far faster than it sounds.</summary>
internal sealed class SoundClip : IClip
{
    private readonly Lazy<Task> decoding;
    private short[] samples = [];
    private volatile int decoded;
    private volatile bool disposed;

    public SoundClip(Sound sound)
    {
        (Rate, Channels, Length) = (sound.Rate, sound.Channels, sound.Length);
        decoding = new(() => Task.Run(() => Decode(sound)));
    }

    public int Rate { get; }

    public int Channels { get; }

    /// <summary>In samples of each channel.</summary>
    public int Length { get; }

    public double Seconds => (double)Length / Rate;

    /// <summary>Ends when all of the sound is there. Whoever asks first lets it begin.</summary>
    public Task Decoding => decoding.Value;

    /// <summary>Whether a place is decoded, or never will be since the sound is damaged.</summary>
    public bool IsReady(double position) => ((int)position + 1) * Channels < decoded || Decoding.IsCompleted;

    /// <summary>Left and right at a place between two samples, -1 to 1; silent where nothing is decoded.</summary>
    public (float Left, float Right) At(double position)
    {
        int index = (int)position;
        float share = (float)(position - index);
        int next = index + 1 < Length ? index + 1 : 0;
        if (Math.Max(index, next) * Channels >= decoded)
        {
            return default;
        }
        float left = Between(index * Channels, next * Channels, share);
        return (left, Channels == 1 ? left : Between(index * 2 + 1, next * 2 + 1, share));
    }

    public void Dispose() => disposed = true;

    private float Between(int a, int b, float share) => (samples[a] + (samples[b] - samples[a]) * share) / 32768;

    private void Decode(Sound sound)
    {
        try
        {
            using var vorbis = sound.Open();
            samples = new short[Length * Channels];
            float[] block = new float[8192 * Channels];
            int count;
            while (!disposed && (count = Math.Min(vorbis.ReadSamples(block, 0, block.Length), samples.Length - decoded)) > 0)
            {
                for (int i = 0; i < count; i++)
                {
                    samples[decoded + i] = (short)(Math.Clamp(block[i], -1, 1) * 32767);
                }
                decoded += count;
            }
        }
        catch (Exception e) when (e is IOException or InvalidDataException or InvalidOperationException or IndexOutOfRangeException or ArgumentException)
        {
            Console.Error.WriteLine($"A sound is damaged after {(double)decoded / Channels / Rate:0.0} s: {e.Message}");
        }
    }
}
