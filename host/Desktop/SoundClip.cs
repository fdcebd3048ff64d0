namespace Noren.Host;

/// <summary>
/// A sound that is decoded when it is played, by a worker that is far faster than it sounds. Short ones stay in memory. Of long ones, a hundred
/// times the size of their file, only what is heard next and what was heard just now is there, and nothing once nobody hears them any more.
/// </summary>
internal sealed class SoundClip : IClip
{
    /// <summary>In seconds. What is decoded ahead of the ear has to last while a busy machine has no time for more.</summary>
    private const int LONG = 20, AHEAD = 5;

    /// <summary>The milliseconds from one look at what is heard to the next.</summary>
    private const int PAUSE = 100;

    private readonly object padlock = new();
    private readonly Sound sound;
    private readonly short[]?[] blocks;

    /// <summary>When each block was heard last.</summary>
    private readonly long[] heardAt;

    private TaskCompletionSource? decoding;
    private volatile bool disposed;

    public SoundClip(Sound sound)
    {
        this.sound = sound;
        blocks = new short[]?[BlockAt(Length - 1) + 1];
        heardAt = [.. Enumerable.Repeat(long.MinValue / 2, blocks.Length)];
    }

    public int Rate => sound.Rate;

    public int Channels => sound.Channels;

    /// <summary>In samples of each channel.</summary>
    public int Length => sound.Length;

    public double Seconds => sound.Seconds;

    /// <summary>How long a piece of a long sound is kept after it was heard. Music goes back by some seconds after a jingle.</summary>
    internal TimeSpan Kept { get; init; } = TimeSpan.FromSeconds(15);

    /// <summary>Tells the milliseconds that pass while somebody listens.</summary>
    internal Func<long> Clock { get; init; } = () => Environment.TickCount64;

    /// <summary>Ends when all of a short sound is there, or what is heard next of a long one. Whoever asks first lets it begin.</summary>
    public Task Decoding
    {
        get
        {
            lock (padlock)
            {
                if (decoding == null)
                {
                    Hear(0);
                    decoding = new(TaskCreationOptions.RunContinuationsAsynchronously);
                    Task.Factory.StartNew(Decode, IsLong ? TaskCreationOptions.LongRunning : TaskCreationOptions.None);
                }
                Monitor.Pulse(padlock);
                return decoding.Task;
            }
        }
    }

    internal bool IsInMemory => SecondsInMemory > 0;

    internal double SecondsInMemory => blocks.Count(block => block != null) * (double)SoundDecoder.BLOCK / Rate;

    private bool IsLong => Seconds > LONG;

    public void Prepare(double second)
    {
        Hear(second * Rate);
        _ = Decoding;
    }

    /// <summary>Somebody listens at a place, or will soon.</summary>
    public void Hear(double position) => Volatile.Write(ref heardAt[BlockAt((int)position)], Clock());

    /// <summary>Left and right at a place between two samples, -1 to 1.</summary>
    /// <returns>False while that place isn't decoded yet.</returns>
    public bool Read(double position, out float left, out float right)
    {
        int index = (int)position, next = index + 1 < Length ? index + 1 : 0;
        if (Volatile.Read(ref blocks[BlockAt(index)]) is not { } block || Volatile.Read(ref blocks[BlockAt(next)]) is not { } nextBlock)
        {
            _ = Decoding;
            (left, right) = (0, 0);
            return disposed;
        }
        float share = (float)(position - index);
        index = (index & SoundDecoder.BLOCK - 1) * Channels;
        next = (next & SoundDecoder.BLOCK - 1) * Channels;
        left = Between(block[index], nextBlock[next], share);
        right = Channels == 1 ? left : Between(block[index + 1], nextBlock[next + 1], share);
        return true;
    }

    public void Dispose() => disposed = true;

    private static float Between(float from, float to, float share) => (from + (to - from) * share) / 32768;

    private int BlockAt(int index) => Math.Min(index, Length - 1) >> SoundDecoder.BITS;

    private void Decode()
    {
        using var decoder = new SoundDecoder(sound);
        while (AwaitWanted() is >= 0 and var block)
        {
            short[] samples = TakeUnheard() ?? new short[SoundDecoder.BLOCK * Channels];
            decoder.Decode(block, samples);
            Volatile.Write(ref blocks[block], samples);
        }
    }

    /// <summary>The next block to decode, as soon as there is one; -1 when there will be none any more.</summary>
    private int AwaitWanted()
    {
        lock (padlock)
        {
            while (!disposed)
            {
                for (int block = 0; block < blocks.Length; block++)
                {
                    if (blocks[block] == null && IsWanted(block))
                    {
                        return block;
                    }
                }
                decoding?.TrySetResult();
                if (!IsLong)
                {
                    return -1;
                }
                if (!Array.Exists(heardAt, WasLately))
                {
                    Array.Clear(blocks);
                    decoding = null;
                    return -1;
                }
                Monitor.Wait(padlock, PAUSE);
            }
            decoding?.TrySetResult();
            return -1;
        }
    }

    /// <summary>Whether a block will be heard soon, or again. After the last one comes the first.</summary>
    private bool IsWanted(int block)
    {
        if (!IsLong)
        {
            return true;
        }
        for (int before = AHEAD * Rate >> SoundDecoder.BITS; before >= 0; before--)
        {
            if (WasLately(heardAt[(block - before + blocks.Length) % blocks.Length]))
            {
                return true;
            }
        }
        return false;
    }

    private bool WasLately(long time) => Clock() - time <= Kept.TotalMilliseconds;

    /// <summary>Takes away a block that nobody wants any more, to be filled anew.</summary>
    private short[]? TakeUnheard()
    {
        for (int block = 0; block < blocks.Length; block++)
        {
            if (blocks[block] is { } samples && !IsWanted(block))
            {
                Volatile.Write(ref blocks[block], null);
                return samples;
            }
        }
        return null;
    }
}
