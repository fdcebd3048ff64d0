namespace data;

/// <summary>A rally: teams cook against one another before a panel of guests.</summary>
public partial class RallyData : Competition
{
    public const int PRIZE_STORE_EQUIP = 4;
    public const int PRIZE_STORE_PATTERN = 5;
    public const int PRIZE_STORE_DATA = 6;
    public const int PRIZE_GET_SOUP = 7;
    public const int PRIZE_GET_NOODLES = 8;
    public const int PRIZE_GET_TOPPING = 9;

    private static readonly int[] tasteTmp_ = new int[2];

    /// <summary>0: winning it leads on.</summary>
    public sbyte keyQuest_;

    /// <summary>Its region; one that doesn't exist stands for all.</summary>
    public int japanRegion_;

    public string sponsor_ = "";

    /// <summary>The rivals' rank, and the grade that the player needs.</summary>
    public int rank_, gradeRank_;

    public int difficult_, stamina_;

    /// <summary>{team, 0 for a super rival}.</summary>
    public int[][] rivalsData_ = [];

    public int rivalTaste_, rivalCharm_, rivalExp_;

    /// <summary>What replaces the guests' own favourite bowl; -1 where it doesn't. May be null.</summary>
    public int[]? likeRamen_;

    /// <summary>What is asked of each value of the bowl, or -1. May be null.</summary>
    public int[]? guestParam_;

    public int challengeNum_;

    /// <summary>What the player's stall had of the winner's popularity and charisma when he lost last, in percent. Saves don't keep it.</summary>
    public (int Popularity, int Charisma)? defeat_;

    /// <summary>Drawn for the next time.</summary>
    public Rival[] rivals_ = [];

    /// <summary>The rival's shop when the battle is about that.</summary>
    public StoreInfo? storeInfo_;

    /// <summary>Half with the bonus of the day.</summary>
    public int GetStamina() => apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_RALLY_STAMINA) ? stamina_ / 2 : stamina_;

    public void SetStamina(int val) => stamina_ = val;

    public bool IsHeldIn(JapanRegion region) => japanRegion_ == region.id_ || !Lib.CheckLength(apdat_.japanRegionList_, japanRegion_);

    /// <summary>It is still to be won. Cups of other regions are held again, but lead nowhere here.</summary>
    public bool IsAhead => IsListUp() && !IsWin() && IsHeldIn(apdat_.player_.GetRegion());

    /// <summary>It takes the story on.</summary>
    public bool IsKey => keyQuest_ == 0 && IsAhead;

    /// <summary>It decides who is the best of the region, once and for all.</summary>
    public bool IsFinal => keyQuest_ == 0 && oneLimit_ == 0;

    public int GetChallengeNum() => challengeNum_;

    public static int GetAllChallengeNum() => apdat_.rallyList_.Sum(rally => rally.find_ != 1 ? rally.challengeNum_ : 0);

    public int GetLikeRamen(Customer c, int type) => likeRamen_ != null && likeRamen_[type] != -1 ? likeRamen_[type] : c.ramen_[type];

    public int AddValue(int value) => apdat_.player_.GrowWithRegions(value);

    public int GetGuestParam(int type) => guestParam_ == null || guestParam_[type] < 0 ? -1 : AddValue(guestParam_[type]);

    public int GetRivalTaste() => AddValue(rivalTaste_);

    public int GetRivalCharm() => AddValue(rivalCharm_);

    /// <summary>What the panel asks of a value of the bowl, on average; valid until the next call.</summary>
    public int[] GetCustomerTaste(int type)
    {
        int demand = GetGuestParam(type), sum = 0, count = 0;
        foreach (int[] guest in guest_)
        {
            int wish = Math.Max(apdat_.customerList_[guest[0]].GetShowRamenParam(type), demand);
            if (demand >= 0 && wish > 0)
            {
                sum += wish;
                count++;
            }
        }
        (tasteTmp_[0], tasteTmp_[1]) = (count > 0 ? sum / count : 0, 0);
        return tasteTmp_;
    }

    public int GetLikeNoodlesNum(RamenRecipe recipe) =>
        guest_.Count(guest => apdat_.customerList_[guest[0]].IsLikeNoodles(recipe.noodles_));

    public int GetLikeSoupNum(RamenRecipe recipe) => guest_.Count(guest => apdat_.customerList_[guest[0]].IsLikeSoup(recipe.soup_));

    public override void Shuffle()
    {
        base.Shuffle();
        KeepInterior();
        rivals_ = new Rival[rivalsData_.Length];
        for (int i = 0; i < rivals_.Length; i++)
        {
            rivals_[i] = new(this, (sbyte)rivalsData_[i][1], apdat_.rallyStoreList_[rivalsData_[i][0]], i);
        }
    }

    /// <summary>The screen that hands over the prize.</summary>
    public SubForm? CreatePrize() => TellPrize()?.Open();

    private Screen? TellPrize() => prize_[prizeIndex_][0] switch
    {
        PRIZE_GET_SOUP => new ArrivalScreen(FixEvent.EVENT_TYPE_ARRIVAL_SOUP, prize_[prizeIndex_][1..]),
        PRIZE_GET_NOODLES => new ArrivalScreen(FixEvent.EVENT_TYPE_ARRIVAL_NOODLES, prize_[prizeIndex_][1..]),
        PRIZE_GET_TOPPING => new ArrivalScreen(FixEvent.EVENT_TYPE_ARRIVAL_TOPPING, prize_[prizeIndex_][1..]),
        _ => GetReward() is { } reward ? new RewardScreen(new GivenReward(reward)) : null,
    };

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        keyQuest_ = sa.GetByte();
        japanRegion_ = sa.GetInt();
        sponsor_ = sa.GetString();
        sa.GetByte();
        oneLimit_ = sa.GetByte();
        rank_ = sa.GetInt();
        gradeRank_ = sa.GetInt();
        difficult_ = sa.GetInt();
        stamina_ = sa.GetInt();
        rivalsData_ = sa.GetDoubleArray();
        rivalTaste_ = sa.GetInt();
        rivalCharm_ = sa.GetInt();
        rivalExp_ = sa.GetInt();
        likeRamen_ = OrNull(sa.GetIntArray());
        guestParam_ = OrNull(sa.GetIntArray());
        guestRegion_ = sa.GetInt();
        guestPrefecture_ = sa.GetInt();
        guestFree_ = sa.GetIntArray();
        guestSpecial_ = sa.GetInt();
        prize_ = sa.GetDoubleArray();
        explain_ = sa.GetString();
    }

    public override void NewGame()
    {
        base.NewGame();
        (challengeNum_, rivals_, defeat_) = (0, [], null);
    }

    public override void Load(InputStream ism)
    {
        base.Load(ism);
        defeat_ = null;
        KeepInterior();
        for (int i = 0; i < rivals_.Length; i++)
        {
            rivals_[i].modelID_ = apdat_.rallyStoreList_.Has(rivals_[i].modelID_) ? rivals_[i].modelID_ : rivalsData_[i % rivalsData_.Length][0];
        }
    }

    protected override int[]? GetReward(int kind, int value, int count) => kind switch
    {
        PRIZE_STORE_EQUIP => Get.StoreEquip(value, count),
        PRIZE_STORE_PATTERN => Get.Pattern(value),
        PRIZE_STORE_DATA => Get.Store(value, 1),
        _ => null,
    };

    protected override void Transfer(SaveStream save)
    {
        base.Transfer(save);
        save.Value(ref challengeNum_);
        TransferRivals(save);
    }

    /// <summary>An interior is the prize of the first victory, and of no other.</summary>
    private void KeepInterior()
    {
        int interior = Array.FindIndex(prize_, prize => prize[0] == PRIZE_STORE_PATTERN);
        prizeIndex_ = interior >= 0 && !IsWin() ? interior : prizeIndex_ == interior ? (interior + 1) % prize_.Length : prizeIndex_;
    }

    private static int[]? OrNull(int[] values) => values is { Length: > 0 } ? values : null;

    private void TransferRivals(SaveStream save)
    {
        sbyte absent = (sbyte)(rivals_.Length == 0 ? 1 : 0);
        save.Value(ref absent);
        if (absent == 1)
        {
            rivals_ = [];
            return;
        }
        int count = save.Loading ? 0 : rivals_.Length;
        save.Value(ref count);
        rivals_ = save.Loading ? new Rival[count] : rivals_;
        for (int i = 0; i < count; i++)
        {
            (rivals_[i] ??= new()).Transfer(save);
        }
    }
}
