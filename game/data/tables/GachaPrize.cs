namespace data;

/// <summary>The prizes behind a hole of the prize machine, for one, two and three stars.</summary>
public partial class GachaPrize : BaseData
{
    public const int SCR_ITEM = 0;
    public const int SCR_MONEY = 1;
    public const int SCR_POINT = 2;
    public const int SCR_MEDAL = 3;
    public const int SCR_SUGOROKU_CARD = 4;
    public const int SCR_AVATAR = 5;
    public const int SCR_FES_EVENT = 6;
    public const int SCR_NOODLES = 7;
    public const int SCR_SOUP = 8;
    public const int SCR_TOPPING = 9;
    public const int SCR_SIDE_MENU = 10;
    public const int SCR_MAPCHIP = 11;
    public const int SCR_STORE_EQUIP = 12;

    /// <summary>Rows {chance in percent, kind, two values of the kind, 0 for known from the start}.</summary>
    public int[][] star1_, star2_, star3_;

    /// <summary>The prize that waits per number of stars, as a reward of <see cref="Get"/>, and its row.</summary>
    public int[][] get_;
    public int[] reserve_;

    /// <summary>By stars and row: 0 once won, 0 for the "new" mark, how often it was won, 0 for marks that go.</summary>
    public sbyte[][] find_, new_;
    public int[][] count_;
    public sbyte[][] newDelete_;

    /// <param name="sample">To show the kind of prize, without chance.</param>
    public static int[] GetPrize(int[] scr, bool sample) => throw null;

    /// <summary>Draws the prizes that were paid out anew.</summary>
    public void Shuffle(bool tutorial) => throw null;

    public bool IsNew() => throw null;

    public bool IsGet() => throw null;

    public bool CheckTutorial(int scrID) => scrID == SCR_TOPPING;

    public static string GetPrizeTypeName(int[] scr) => throw null;

    public static void DrawOsusume(Graphics g, float x, float y, int anchor, int[] scr) => throw null;

    public void PlaySave(OutputStream os) => throw null;

    public void PlayLoad(InputStream ism) => throw null;
}
