namespace data;

/// <summary>A treasure chest that beaten rivals leave.</summary>
public class Casket : BaseData
{
    public const int SCR_POINT = 0;
    public const int SCR_MEDAL = 1;
    public const int SCR_ITEM = 2;
    public const int SCR_TOPPING = 3;
    public const int SCR_SIDE_MENU = 4;

    private const int GRADES = 3;

    /// <summary>The chance of each grade of contents in percent.</summary>
    public int[] ratio_ = [];

    /// <summary>What may be inside, for each grade: {chance, one of the constants SCR_*, a, b, c}.</summary>
    public int[][][] gets_ = [];

    /// <summary>Opens one: {grade, kind, amount}, or {grade, kind, row, count}.</summary>
    public int[]? Lottery()
    {
        int grade = Pick(ratio_, chance => chance);
        int[][] list = gets_[grade];
        int[] entry = list[Pick(list, candidate => candidate[0])];
        return entry[1] switch
        {
            SCR_POINT or SCR_MEDAL => [grade, entry[1], Lib.GetRand(entry[2], entry[3])],
            SCR_ITEM => [grade, entry[1], entry[2], Lib.GetRand(entry[3], entry[4])],
            SCR_TOPPING or SCR_SIDE_MENU => [grade, entry[1], entry[2], entry[3]],
            _ => null,
        };
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        ratio_ = sa.GetIntArray();
        gets_ = new int[GRADES][][];
        for (int grade = 0; grade < GRADES; grade++)
        {
            gets_[grade] = sa.GetDoubleArray();
        }
    }

    /// <summary>Goes round until one is drawn by its chance; in the end it is the last.</summary>
    private static int Pick<T>(T[] list, Func<T, int> chance)
    {
        for (int i = 0; i < 100 * list.Length; i++)
        {
            if (Lib.Chance(chance(list[i % list.Length])))
            {
                return i % list.Length;
            }
        }
        return Math.Max(list.Length - 1, 0);
    }
}
