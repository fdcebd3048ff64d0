namespace data;

/// <summary>An owner who lives in the game itself and meets the player as another player would.</summary>
public class Resident : BaseData
{
    /// <summary>How he takes to people: he answers soon, when there is time, after long thought, or only those who are as far as he.</summary>
    public const int TEMPER_OPEN = 0, TEMPER_BUSY = 1, TEMPER_SHY = 2, TEMPER_PROUD = 3;

    public string name_ = "", shopName_ = "";
    public int prefecture_;

    /// <summary>The <see cref="StorePattern"/> that he began with.</summary>
    public int patternID_;

    /// <summary>By the kinds of <see cref="Avatar"/>.</summary>
    public int[] avatar_ = [];

    /// <summary>What he cooks best: a kind of soup and a kind of dish.</summary>
    public int soupType_, mainType_;

    /// <summary>The device that he wouldn't do without.</summary>
    public int equipID_;

    /// <summary>His rank on the first day, and how many more he has after ten.</summary>
    public int rank_, pace_;

    public int temper_;

    /// <summary>What he calls his bowls, the best first.</summary>
    public string[] bowls_ = [];

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        shopName_ = sa.GetString();
        prefecture_ = sa.GetInt();
        patternID_ = sa.GetInt();
        avatar_ = [sa.GetInt(), sa.GetInt(), sa.GetInt()];
        soupType_ = sa.GetInt();
        mainType_ = sa.GetInt();
        equipID_ = sa.GetInt();
        rank_ = sa.GetInt();
        pace_ = sa.GetInt();
        temper_ = sa.GetInt();
        bowls_ = sa.GetStringArray();
    }
}
