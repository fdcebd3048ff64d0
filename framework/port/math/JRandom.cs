namespace zanvo.vexa.util;

/// <summary>Random numbers that a seed repeats. One generator may serve several threads.</summary>
public sealed class JRandom
{
    private readonly Lock lock_ = new();
    private int seed_;

    /// <summary>A generator for each rule, made when it is first drawn from.</summary>
    private Subtractive random_, random2018_;
    private Xorshift128 randomXor_;

    public JRandom() : this(JSystem.CurrentTimeMillis())
    {
    }

    public JRandom(long seed) => SetSeed(seed);

    public enum Logics
    {
        Default,
        Vexa2018,
        Xorshift128,
    }

    /// <summary>The rule by which all generators draw.</summary>
    public static Logics Logic { get; set; }

    /// <summary>Every seed counts as 0, to repeat a game.</summary>
    public static bool fix_ { get; set; }

    /// <summary>Begins a new sequence; only the low 32 bits of the seed count.</summary>
    public void SetSeed(long seed)
    {
        lock (lock_)
        {
            seed_ = fix_ ? 0 : (int)seed;
            (random_, random2018_, randomXor_) = (null, null, null);
        }
    }

    /// <summary>The next number, from 0 to 2147483646 by the usual rule.</summary>
    public int NextInt()
    {
        lock (lock_)
        {
            return Logic switch
            {
                Logics.Vexa2018 => (random2018_ ??= new(seed_, 31)).Next(),
                Logics.Xorshift128 => (randomXor_ ??= new(seed_)).Next(),
                _ => (random_ ??= new(seed_, 21)).Next(),
            };
        }
    }

    /// <summary>The next number from 0 to <paramref name="n"/> - 1; from the whole range when that is 0.</summary>
    public int NextInt(int n) => n == 0 ? NextInt() : (int)((long)NextInt() % n);

    public long NextLong() => NextInt();

    /// <summary>Knuth's subtractive rule: each number is the difference of two earlier ones.</summary>
    private sealed class Subtractive
    {
        private const int MAX = int.MaxValue, SEED = 161803398, LENGTH = 55;

        private readonly int[] table_ = new int[LENGTH + 1];
        private int first_, second_;

        /// <param name="distance">Between the places of the two.</param>
        public Subtractive(int seed, int distance)
        {
            second_ = distance;
            int previous = SEED - (seed == int.MinValue ? MAX : Math.Abs(seed)), next = 1;
            table_[LENGTH] = previous;
            for (int i = 1; i < LENGTH; i++)
            {
                int place = 21 * i % LENGTH;
                table_[place] = next;
                next = previous - next;
                next += next < 0 ? MAX : 0;
                previous = table_[place];
            }
            for (int i = 0; i < 4 * LENGTH; i++)
            {
                ref int number = ref table_[i % LENGTH + 1];
                number -= table_[1 + (i % LENGTH + 31) % LENGTH];
                number += number < 0 ? MAX : 0;
            }
        }

        public int Next()
        {
            first_ = first_ % LENGTH + 1;
            second_ = second_ % LENGTH + 1;
            int number = table_[first_] - table_[second_];
            number -= number == MAX ? 1 : 0;
            return table_[first_] = number + (number < 0 ? MAX : 0);
        }
    }

    /// <summary>Marsaglia's shifts; the numbers may be negative.</summary>
    private sealed class Xorshift128(int seed)
    {
        private uint x_ = (uint)seed & 0x7FFFFFFF, y_ = 362436069, z_ = 521288629, w_ = 88675123;

        public int Next()
        {
            uint t = x_ ^ x_ << 11;
            (x_, y_, z_) = (y_, z_, w_);
            return (int)(w_ = w_ ^ w_ >> 19 ^ t ^ t >> 8);
        }
    }
}
