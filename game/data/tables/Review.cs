namespace data;

/// <summary>Critics who come to the player's shops, and what their praise is worth.</summary>
public class Review : MarkedData
{
    public const int PRIZE_MONEY = 0;
    public const int PRIZE_POINT = 1;
    public const int PRIZE_ADD_ITEM = 2;
    public const int PRIZE_ADD_MASTER = 3;
    public const int PRIZE_MAPCHIP = 4;

    public string name_ = "";
    public sbyte firstFind_;
    public int lv_;

    /// <summary>The critic among the guests.</summary>
    public int guest_;

    public int cost_;

    /// <summary>How many critics come, and the points that each must give.</summary>
    public int peopleNum_, clearRate_;

    /// <summary>{one of the constants PRIZE_*, amount or row}.</summary>
    public int[] prize_ = [];

    /// <summary>The event after the prize.</summary>
    public int getPrizeEvent_;

    public sbyte find_, clear_ = 1;

    public Customer GetGuest() => apdat_.customerList_[guest_];

    /// <summary>Critics go to the best shops first, and to them all shops of the player are equal.</summary>
    public int GetStoreScore(StoreInfo info) => info == null || info.IsEnemyStore() ? -1 : 0;

    public int GetRamenScore(RamenRecipe recipe) => 0;

    public int GetClearPoint() => peopleNum_ * clearRate_;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        firstFind_ = sa.GetByte();
        lv_ = sa.GetInt();
        guest_ = sa.GetInt();
        SkipDemands(sa);
        cost_ = sa.GetInt();
        peopleNum_ = sa.GetInt();
        clearRate_ = sa.GetInt();
        prize_ = sa.GetIntArray();
        getPrizeEvent_ = sa.GetInt();
    }

    public override void NewGame() => (new_, clear_, find_) = (0, 1, firstFind_);

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref new_);
        save.Value(ref find_);
        save.Value(ref clear_);
    }

    /// <summary>What critics look for in bowl, soup, noodles and toppings: critics don't judge by it.</summary>
    private static void SkipDemands(StringArrayStream sa)
    {
        sa.GetDoubleArray();
        sa.GetDoubleArray();
        sa.GetDoubleArray();
        sa.GetIntArray();
    }
}
