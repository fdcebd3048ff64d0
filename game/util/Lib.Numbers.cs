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

    /// <summary>A share in percent, at most 100.</summary>
    public static int GetRatio(long now, long max) =>
        now < 1 || max < 1 ? 0 : Math.Clamp(unchecked((int)(now * 100 / max)), 0, 100);

    /// <summary>The value times a random percentage; something never becomes nothing.</summary>
    public static int GetRatioValue(int value, int minRatio, int maxRatio)
    {
        var product = unchecked(value * GetRand(minRatio, maxRatio));
        return value != 0 && product is >= -99 and <= 99 ? Math.Sign(value) : product / 100;
    }

    /// <summary>What grows evenly with a level, from <paramref name="def"/> at level 1.</summary>
    public static int GetLvParam(int lv, int lvMax, int def, int max) =>
        lv < 2 || lvMax == 0 ? def : unchecked(def + (max - def) * (lv - 1) / lvMax);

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

    public static int Sum(int[] list)
    {
        var sum = 0;
        foreach (var value in list ?? [])
        {
            sum = unchecked(sum + value);
        }
        return sum;
    }
}
