namespace Noren.Host;

/// <summary>
/// A sound in memory. It is decoded when it is played, by a worker that is far faster than it sounds. Long ones, a hundred times the size of their
/// file, are forgotten when nobody hears them any more.
/// </summary>
internal sealed class SoundClip(Sound sound) : IClip
{
    private const int LongSeconds = 20;

    private readonly Lock padlock = new();
    private volatile Samples? samples;
    private volatile bool disposed;
    private long heardAt;

    public int Rate => sound.Rate;

    public int Channels => sound.Channels;

    /// <summary>In samples of each channel.</summary>
    public int Length => sound.Length;

    public double Seconds => sound.Seconds;

    /// <summary>How long a long sound is kept after it was heard last.</summary>
    internal TimeSpan Kept { get; init; } = TimeSpan.FromSeconds(30);

    /// <summary>Ends when all of the sound is there. Whoever asks first lets it begin.</summary>
    public Task Decoding => Decoded.Work;

    internal bool IsInMemory => samples != null;

    private Samples Decoded
    {
        get
        {
            if (samples is { } known)
            {
                return known;
            }
            lock (padlock)
            {
                return samples ??= Begin();
            }
        }
    }

    /// <summary>Whether a place is decoded, or never will be since the sound is damaged.</summary>
    public bool IsReady(double position)
    {
        var decoded = Decoded;
        return ((int)position + 1) * Channels < decoded.Count || decoded.Work.IsCompleted;
    }

    /// <summary>Somebody listens to it.</summary>
    public void Hear() => Volatile.Write(ref heardAt, Environment.TickCount64);

    /// <summary>Left and right at a place between two samples, -1 to 1; silent where nothing is decoded.</summary>
    public (float Left, float Right) At(double position)
    {
        int index = (int)position;
        float share = (float)(position - index);
        int next = index + 1 < Length ? index + 1 : 0;
        if (samples is not { } decoded || Math.Max(index, next) * Channels >= decoded.Count)
        {
            return default;
        }
        float left = decoded.Between(index * Channels, next * Channels, share);
        return (left, Channels == 1 ? left : decoded.Between(index * 2 + 1, next * 2 + 1, share));
    }

    public void Dispose() => disposed = true;

    private Samples Begin()
    {
        Hear();
        var begun = new Samples(Length * Channels);
        begun.Work = Task.Run(() => Decode(begun));
        if (Seconds > LongSeconds)
        {
            _ = ForgetUnheard(begun);
        }
        return begun;
    }

    private async Task ForgetUnheard(Samples decoded)
    {
        await decoded.Work;
        for (var left = Kept; left > TimeSpan.Zero; left = Kept - TimeSpan.FromMilliseconds(Environment.TickCount64 - Volatile.Read(ref heardAt)))
        {
            await Task.Delay(left);
        }
        samples = null;
    }

    private void Decode(Samples into)
    {
        try
        {
            using var vorbis = sound.Open();
            float[] block = new float[8192 * Channels];
            int count;
            while (!disposed && (count = vorbis.ReadSamples(block, 0, block.Length)) > 0 && into.Add(block.AsSpan(0, count)))
            {
            }
        }
        catch (Exception e) when (e is IOException or InvalidDataException or InvalidOperationException or IndexOutOfRangeException or ArgumentException)
        {
            Console.Error.WriteLine($"A sound is damaged after {(double)into.Count / Channels / Rate:0.0} s: {e.Message}");
        }
    }

    /// <summary>What is decoded so far, in blocks that cost the collector little.</summary>
    private sealed class Samples(int length)
    {
        private const int Bits = 15, Block = 1 << Bits;

        private readonly short[]?[] blocks = new short[]?[(length + Block - 1) >> Bits];
        private volatile int count;

        public int Count => count;

        public Task Work { get; set; } = Task.CompletedTask;

        /// <returns>False when it is whole.</returns>
        public bool Add(ReadOnlySpan<float> more)
        {
            int at = count;
            foreach (float sample in more[..Math.Min(more.Length, length - at)])
            {
                (blocks[at >> Bits] ??= new short[Block])[at & (Block - 1)] = (short)(Math.Clamp(sample, -1, 1) * 32767);
                at++;
            }
            count = at;
            return at < length;
        }

        public float Between(int a, int b, float share)
        {
            float from = this[a];
            return (from + (this[b] - from) * share) / 32768;
        }

        private short this[int index] => blocks[index >> Bits]![index & (Block - 1)];
    }
}
