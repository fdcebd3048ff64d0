namespace ext.util;

/// <summary>Comparisons and operators that tables name by number, ratios, levels and digits.</summary>
public static partial class Lib
{
    /// <summary>The flags of number drawing and of records: yes is 0.</summary>
    public const sbyte YES = 0, NO = 1;

    public const int COMPARA_OVER_UP = 0, COMPARA_OVER = 1, COMPARA_UNDER = 2, COMPARA_LESS = 3, COMPARA_EQUAL = 4, COMPARA_NOT_EQUAL = 5;

    public const int COL_RND = 0, COL_ADD = 1, COL_SUB = 2, COL_MUL = 3, COL_DIV = 4, COL_MOD = 5;

    /// <summary>The signs of the comparisons, by their numbers.</summary>
    public static readonly string[] COMPARA_LIST = ["<", "<=", ">=", ">", "==", "!="];

    public static bool Comp(long num1, int sign, long num2) => sign switch
    {
        COMPARA_OVER_UP => num1 < num2,
        COMPARA_OVER => num1 <= num2,
        COMPARA_UNDER => num1 >= num2,
        COMPARA_LESS => num1 > num2,
        COMPARA_EQUAL => num1 == num2,
        COMPARA_NOT_EQUAL => num1 != num2,
        _ => false,
    };

    /// <summary>Division by 0 gives 0.</summary>
    public static int Col(int ope, int original, int value) => unchecked(ope switch
    {
        COL_RND => Random(value),
        COL_ADD => original + value,
        COL_SUB => original - value,
        COL_MUL => original * value,
        COL_DIV => value == 0 ? 0 : (int)((long)original / value),
        COL_MOD => value == 0 ? 0 : (int)((long)original % value),
        _ => original,
    });

    /// <summary><paramref name="value"/> to the power <paramref name="loop"/>.</summary>
    public static int Pow(int loop, int value)
    {
        var result = loop == 0 ? 1 : value;
        for (var i = 1; i < loop; i++)
        {
            result = unchecked(result * value);
        }
        return result;
    }

    /// <summary>A share in percent, at most 100.</summary>
    public static int GetRatio(long now, long max) =>
        now < 1 || max < 1 ? 0 : Math.Clamp(unchecked((int)(now * 100 / max)), 0, 100);

    public static int GetRatio(double now, double max) => GetRatio((long)now, (long)max);

    /// <summary>A share of a range. Beyond its last whole hundred it counts as full.</summary>
    public static int GetRatio(long now, long max, int range)
    {
        if (now < 1 || max < 1 || range < 1)
        {
            return 0;
        }
        var ratio = unchecked((int)(now * range / max));
        return ratio > range / 100 * 100 ? range : Math.Max(ratio, 0);
    }

    public static int GetRatio(double now, double max, int range) => GetRatio((long)now, (long)max, range);

    /// <summary>The value times a random percentage; something never becomes nothing.</summary>
    public static int GetRatioValue(int value, int minRatio, int maxRatio)
    {
        var product = unchecked(value * GetRand(minRatio, maxRatio));
        return value != 0 && product is >= -99 and <= 99 ? Math.Sign(value) : product / 100;
    }

    /// <summary>What grows evenly with a level, from <paramref name="def"/> at level 1.</summary>
    public static int GetLvParam(int lv, int lvMax, int def, int max) =>
        lv < 2 || lvMax == 0 ? def : unchecked(def + (max - def) * (lv - 1) / lvMax);

    /// <summary>The number of pages for a list, at least 1.</summary>
    public static int GetPageMax(int size, int onePageMax) => size < 1 || onePageMax < 1 ? 1 : (size - 1) / onePageMax + 1;

    /// <summary>The number of decimal digits, without a sign.</summary>
    public static int GetNumWidth(long num)
    {
        var width = 1;
        while ((num /= 10) != 0)
        {
            width++;
        }
        return width;
    }

    public static int GetNumFigures(long value) => GetNumWidth(value);

    /// <summary>Any of the bits is set.</summary>
    public static bool Check(long v, long bit) => (v & bit) != 0;

    public static bool BitCheck(long value, long bit) => Check(value, bit);

    public static long On(long v, long bit) => v | bit;

    public static int BitON(int value, int bit) => value | bit;

    public static long Off(long v, long bit) => v & ~bit;

    public static int BitOFF(int value, int bit) => value & ~bit;

    public static long Sum(long[] list)
    {
        long sum = 0;
        foreach (long value in list ?? [])
        {
            sum = unchecked(sum + value);
        }
        return sum;
    }

    public static int Sum(int[] list)
    {
        var sum = 0;
        foreach (var value in list ?? [])
        {
            sum = unchecked(sum + value);
        }
        return sum;
    }

    public static int Avg(int[] list) => list is null or [] ? 0 : Sum(list) / list.Length;

    /// <summary>Rounds; a half goes away from 0.</summary>
    public static int Around(float v) => (int)MathF.Round(v, MidpointRounding.AwayFromZero);

    /// <summary>The shorter way from one place of a circle to another.</summary>
    /// <param name="max">The whole way around.</param>
    public static int GetCircularDifference(int v1, int v2, int max)
    {
        int way = max == 0 ? v2 - v1 : (v2 - v1) % max;
        way -= way > max / 2 ? max : 0;
        return way < -(max / 2) ? way + max : way;
    }

    public static float GetCircularDifference(float v1, float v2, float max)
    {
        float way = max == 0 ? v2 - v1 : (v2 - v1) % max;
        way -= way > max / 2 ? max : 0;
        return way < -max / 2 ? way + max : way;
    }

    /// <summary>The same angle from 0 to below 360.</summary>
    public static float AdjustAngle(float angle) => (angle % 360 + 360) % 360;

    public static int AdjustAngle(int angle) => (angle % 360 + 360) % 360;
}
