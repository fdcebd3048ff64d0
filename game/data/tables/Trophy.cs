namespace data;

/// <summary>Something to be proud of, and a prize for it.</summary>
public class Trophy : MarkedData
{
    public const int SCR_GUEST_NUM = 0;
    public const int SCR_GUEST_ALL_LV = 1;
    public const int SCR_GUEST_REGULAR = 2;
    public const int SCR_CREATE_RAMEN = 3;
    public const int SCR_CREATE_NOODLES = 4;
    public const int SCR_CREATE_SOUP = 5;
    public const int SCR_RAMEN_QUALITY = 6;
    public const int SCR_RALLY_CHARENGE_NUM = 7;
    public const int SCR_RALLY_CLEAR_NUM = 8;
    public const int SCR_MONEY = 9;
    public const int SCR_RANK = 10;
    public const int SCR_LINE = 11;
    public const int SCR_SUPER_STORE = 12;
    public const int SCR_REVIEW_CLEAR = 13;

    public const int PRIZE_MONEY = 0;
    public const int PRIZE_POINT = 1;
    public const int PRIZE_MEDAL = 2;
    public const int PRIZE_ITEM = 3;

    public string name_ = "";
    public sbyte firstFind_;

    /// <summary>The player's rank that shows it, if above 0.</summary>
    public int openRank_;

    public int difficult_;

    /// <summary>The icon.</summary>
    public int type_;

    /// <summary>{one of the constants SCR_*, target}; for the quality of a bowl {SCR_RAMEN_QUALITY, value, target}.</summary>
    public int[] script_ = [];

    /// <summary>{one of the constants PRIZE_*, amount}; for an item {PRIZE_ITEM, item, count}.</summary>
    public int[] prize_ = [];

    public sbyte find_ = 1, clear_ = 1;

    /// <summary>When it was won; -1 while it isn't, and where an earlier game had reached its goal.</summary>
    public int year_ = -1, month_ = -1;

    /// <summary>What has to be reached.</summary>
    public int Goal => script_[^1];

    public override bool CheckTerm() => clear_ != 0 && (script_[0] is < SCR_GUEST_NUM or > SCR_REVIEW_CLEAR || GetValue() >= Goal);

    public string GetName() => MyFormBase.LT(name_, script_[0] switch
    {
        SCR_RAMEN_QUALITY => StringUtil.Join("\t", RamenRecipe.PARAM_LIST[script_[1]], script_[2]),
        >= SCR_GUEST_NUM and <= SCR_REVIEW_CLEAR => MyFormBase.Comma(script_[1]),
        _ => "",
    });

    public string GetPrizeName() => prize_[0] switch
    {
        PRIZE_MONEY => MyFormBase.LT("お金「<0>G」", AppData.CommaSeparate(prize_[1])),
        PRIZE_POINT => MyFormBase.LT(apdat_.player_.GetPointName(Player.POINT_RESOURCES)) + MyFormBase.LT("「<0>個」", prize_[1]),
        PRIZE_MEDAL => MyFormBase.LT("メダル「<0>枚」", prize_[1]),
        PRIZE_ITEM => MyFormBase.LT("<0> <1>個", StringUtil.Join("\t", apdat_.itemList_[prize_[1]].name_, prize_[2])),
        _ => "",
    };

    public int[] GetPrize() => prize_[0] switch
    {
        PRIZE_MONEY => Get.Money(prize_[1]),
        PRIZE_POINT => Get.PointsOrVouchers(prize_[1]),
        PRIZE_MEDAL => Get.Medal(prize_[1], PlayerBase.MEDAL_ADD_GAME),
        _ => Get.Item(prize_[1], prize_[2]),
    };

    /// <summary>The regions before have reached its goal already, so it brings no prize.</summary>
    public void Inherit() => (find_, clear_, new_) = (0, 0, 1);

    public void DrawIcon(Graphics g, float x, float y) => IconSheet.Draw(g, apdat_.resCom_, RESCOM_SEB_TROPHY_ICON, type_, 0, x, y);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        firstFind_ = sa.GetByte();
        openRank_ = sa.GetInt();
        difficult_ = sa.GetInt();
        type_ = sa.GetInt();
        script_ = sa.GetIntArray();
        prize_ = sa.GetIntArray();
    }

    public override void NewGame()
    {
        (clear_, new_, find_) = (1, 0, firstFind_);
        year_ = month_ = -1;
    }

    /// <summary>How far the player is on the way to it.</summary>
    public long GetValue()
    {
        var player = apdat_.player_;
        return script_[0] switch
        {
            SCR_GUEST_NUM => player.count_[Player.COUNT_GUEST_NUM],
            SCR_GUEST_ALL_LV => player.GetGuestLevels(),
            SCR_GUEST_REGULAR => apdat_.japanRegionList_.Sum(region => region.GetAllRegularCount()),
            SCR_CREATE_RAMEN => player.count_[Player.COUNT_CREATE_RAMEN],
            SCR_CREATE_NOODLES => player.count_[Player.COUNT_CREATE_NOODLE],
            SCR_CREATE_SOUP => player.count_[Player.COUNT_CREATE_SOUP],
            SCR_RAMEN_QUALITY => GetBest(script_[1]),
            SCR_RALLY_CHARENGE_NUM => RallyData.GetAllChallengeNum(),
            SCR_RALLY_CLEAR_NUM => apdat_.rallyList_.Count(rally => rally.IsFind() && rally.IsWin()),
            SCR_MONEY => player.GetMoney(),
            SCR_RANK => player.GetStaminaRank(),
            SCR_LINE => player.count_[Player.COUNT_LINE_MAX],
            SCR_SUPER_STORE => player.count_[Player.COUNT_SUPER_STORE],
            _ => apdat_.reviewList_.Count(review => review.find_ != 1 && review.clear_ != 1),
        };
    }

    /// <summary>The most that any of the player's bowls has of a value. What friends sell next door isn't his.</summary>
    private static int GetBest(int value)
    {
        int best = GetBest(apdat_.player_.ramenRecipe_, value);
        foreach (ShopMap map in apdat_.player_.GetShopMaps())
        {
            foreach (StoreInfo store in map.stores_)
            {
                best = store.IsPlayerStore() ? Math.Max(best, GetBest(store.menu_, value)) : best;
            }
        }
        return best;
    }

    private static int GetBest(Vector<RamenRecipe> bowls, int value)
    {
        int best = 0;
        foreach (RamenRecipe bowl in bowls)
        {
            best = Math.Max(best, bowl.GetParam(value));
        }
        return best;
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref find_);
        save.Value(ref clear_);
        save.Value(ref new_);
        save.Value(ref year_);
        save.Value(ref month_);
    }
}
