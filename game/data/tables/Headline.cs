namespace data;

/// <summary>A piece of news for the strip. It is told in its months, and some only until the player has found out himself what it hints at.</summary>
public class Headline : Printed
{
    private const int PAIR = 0, NEIGHBOURS = 1, GUEST = 2;

    /// <summary>Empty for all.</summary>
    public int[] months_ = [];

    /// <summary>Rows of what it is and which one.</summary>
    private int[][] until_ = [];

    /// <summary>It belongs to a time of the year.</summary>
    public bool IsSeasonal => months_.Length > 0;

    public bool IsTold(int month) => (!IsSeasonal || months_.Contains(month)) && !until_.Any(IsKnown);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        headLine_ = sa.GetString();
        months_ = sa.GetIntArray();
        until_ = sa.GetDoubleArray();
        text_ = sa.GetString();
    }

    /// <summary>Nobody waits for a guest who lives in another region.</summary>
    private static bool IsKnown(int[] find) => find[0] switch
    {
        PAIR => apdat_.toppingComboList_[find[1]].find_ == 0,
        NEIGHBOURS => apdat_.buildComboList_[find[1]].find_ == 0,
        GUEST => apdat_.customerList_[find[1]] is var guest && (guest.IsKnown || !apdat_.player_.GetRegion().CheckPrefecture(guest.GetPrefecture())),
        _ => false,
    };
}
