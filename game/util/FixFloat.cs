namespace ext.util;

/// <summary>
/// Decimal fractions packed into a long: the numerator above, its power of ten below.
/// Sums of them stay exact where floats would drift. 0 is the empty sum.
/// </summary>
public static class FixFloat
{
    public const int COL_ADD = 0;
    public const int COL_SUB = 1;
    public const int COL_MUL = 2;
    public const int COL_DIV = 3;

    public static long Add(long value1, long value2) => Col(COL_ADD, value1, value2);

    public static long Sub(long value1, long value2) => Col(COL_SUB, value1, value2);

    public static long Mul(long value1, long value2) => Col(COL_MUL, value1, value2);

    public static long Div(long value1, long value2) => Col(COL_DIV, value1, value2);

    public static float ToFloat(long value)
    {
        var (numerator, denominator) = BitUtil.Split(value);
        return denominator == 0 ? 0 : (float)numerator / denominator;
    }

    public static long Col(int type, long value1, long value2)
    {
        var (num1, den1) = Whole(BitUtil.Split(value1));
        var (num2, den2) = Whole(BitUtil.Split(value2));
        unchecked
        {
            for (; den1 < den2; den1 *= 10)
            {
                num1 *= 10;
            }
            for (; den2 < den1; den2 *= 10)
            {
                num2 *= 10;
            }
            return type switch
            {
                COL_ADD => BitUtil.Join(num1 + num2, den1),
                COL_SUB => BitUtil.Join(num1 - num2, den1),
                COL_MUL => BitUtil.Join(num1 * num2, den1 * den1),
                COL_DIV => BitUtil.Join(num2 == 0 ? 0 : num1 / num2, 1),
                _ => BitUtil.Join(0, den1),
            };
        }
    }

    private static (int, int) Whole((int Numerator, int Denominator) value) =>
        value.Denominator == 0 ? (unchecked(value.Numerator * 10), 10) : value;
}
