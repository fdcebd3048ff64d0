namespace ext.util;

/// <summary>The one source of chance: everything in the game draws from it.</summary>
public static partial class Lib
{
    private static readonly JRandom random_ = new();

    /// <summary>Starts a known sequence.</summary>
    public static void Randomize(long seed) => random_.SetSeed(seed);

    /// <summary>A number from 0 to <paramref name="range"/> - 1; 0 for an empty range.</summary>
    public static int Random(int range) => range == 0 ? 0 : Math.Abs(random_.NextInt() % range);

    /// <summary>Draws whether something happens: in so many of 101 cases, which is nearly the percentage.</summary>
    public static bool Chance(int percent) => Random(101) < percent;

    public static int GetRand(int range) => range == 0 ? random_.NextInt() : random_.NextInt() % range;

    /// <summary>A number between the bounds, both included, whichever is the larger.</summary>
    public static int GetRand(int range1, int range2) => range1 == range2
        ? range1
        : Math.Min(range1, range2) + GetRand(Math.Abs(range1 - range2) + 1);

    public static int GetRand(int[] range) => GetRand(range[0], range[1]);

    public static int[] GetRandTable(int max) => GetRandTable(0, max);

    /// <summary>The numbers from 0 on, as many as lie between the bounds, in random order; equal bounds give that number alone.</summary>
    public static int[] GetRandTable(int min, int max)
    {
        if (min == max)
        {
            return [min];
        }
        var table = new int[Math.Abs(max - min)];
        for (var i = 0; i < table.Length; i++)
        {
            table[i] = i;
        }
        Shuffle(table);
        return table;
    }

    public static int RandomChoice(int[] ratio) => RandomChoice(ratio, Sum(ratio));

    /// <summary>An index, each as likely as its weight; -1 when there is nothing to choose or the total leaves a rest.</summary>
    public static int RandomChoice(int[] ratio, int ratioTotal)
    {
        if (ratio == null || ratio.Length == 0 || ratioTotal == 0)
        {
            return -1;
        }
        var drawn = Random(ratioTotal);
        var sum = 0;
        return Array.FindIndex(ratio, weight => (sum += weight) > drawn);
    }

    private static void Shuffle(int[] table)
    {
        for (var i = 0; i < table.Length; i++)
        {
            var other = Random(table.Length);
            (table[i], table[other]) = (table[other], table[i]);
        }
    }
}
