namespace zanvo.vexa.util;

/// <summary>Random numbers that a seed repeats. One generator may serve several threads.</summary>
public sealed class JRandom
{
    private readonly Lock lock_ = new();
    private Random random_;

    public JRandom() : this(JSystem.CurrentTimeMillis())
    {
    }

    public JRandom(long seed) => SetSeed(seed);

    /// <summary>Begins a new sequence; only the low 32 bits of the seed count.</summary>
    public void SetSeed(long seed)
    {
        lock (lock_)
        {
            random_ = new Random((int)seed);
        }
    }

    /// <summary>The next number from 0 to 2147483646.</summary>
    public int NextInt()
    {
        lock (lock_)
        {
            return random_.Next();
        }
    }

    /// <summary>The next number from 0 to <paramref name="n"/> - 1; from the whole range when that is 0.</summary>
    public int NextInt(int n) => n == 0 ? NextInt() : NextInt() % n;

    public long NextLong() => NextInt();
}
