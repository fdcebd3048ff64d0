namespace data;

/// <summary>An item for clerks, guests, shops or recipes, or a ticket for the prize machine.</summary>
public partial class ItemData : BaseDataExt
{
    public const int MAIN_TYPE_CLERK = 0;
    public const int MAIN_TYPE_CUSTOMER = 1;
    public const int MAIN_TYPE_OTHER = 2;

    public const int CLERK_TYPE_PARAM_UP = 0;
    public const int CLERK_TYPE_EXP = 1;
    public const int CLERK_TYPE_LV_UP = 2;
    public const int CLERK_TYPE_SKILL_UP = 3;
    public const int CLERK_TYPE_HP_HEAL = 4;
    public const int CLERK_TYPE_AURA = 5;

    public const int CUSTOMER_TYPE_DASH = 0;
    public const int CUSTOMER_TYPE_EAT_SPEED_UP = 1;
    public const int CUSTOMER_TYPE_PATIENCE_UP = 2;
    public const int CUSTOMER_TYPE_POINT_UP = 3;
    public const int CUSTOMER_TYPE_MONEY_UP = 4;
    public const int CUSTOMER_TYPE_LINE_WAIT_UP = 5;
    public const int CUSTOMER_TYPE_POPULAR_UP = 6;
    public const int CUSTOMER_TYPE_AURA = 7;
    public const int CUSTOMER_TYPE_INTEREST_UP = 8;
    public const int CUSTOMER_TYPE_INTEREST_DOWN = 9;
    public const int CUSTOMER_TYPE_SATIETY_UP = 10;

    public const int OTHER_TYPE_GUEST_UP = 0;
    public const int OTHER_TYPE_REGION_VIBRANCY = 1;
    public const int OTHER_TYPE_REGION_APPETITE = 2;
    public const int OTHER_TYPE_SOUP_HEAL = 3;
    public const int OTHER_TYPE_RIVAL_GUARD = 4;
    public const int OTHER_TYPE_BUILD_UP = 5;
    public const int OTHER_TYPE_RANK_POINT = 6;
    public const int OTHER_TYPE_RAMEN_DIFFICULT_DOWN = 7;
    public const int OTHER_TYPE_RAMEN_SALE_PRICE_UP = 8;
    public const int OTHER_TYPE_RAMEN_SALE_PRICE_DOWN = 9;
    public const int OTHER_TYPE_RAMEN_TASTE_UP = 10;
    public const int OTHER_TYPE_RAMEN_CHARM_UP = 11;
    public const int OTHER_TYPE_RAMEN_COST_DOWN = 12;
    public const int OTHER_TYPE_RAMEN_DEPTH_UP = 13;
    public const int OTHER_TYPE_RAMEN_FLAVOR_UP = 14;
    public const int OTHER_TYPE_RAMEN_VOLUME_DOWN = 15;
    public const int OTHER_TYPE_RAMEN_VOLUME_UP = 16;
    public const int OTHER_TYPE_RAMEN_CHARISMA_UP = 17;
    public const int OTHER_TYPE_NAME_CHANGE = 18;
    public const int OTHER_TYPE_HIGH_SPEED = 19;
    public const int OTHER_TYPE_POINT_CHANGE = 20;
    public const int OTHER_TYPE_GACHA_NORMAL = 21;
    public const int OTHER_TYPE_GACHA_SILVER = 22;
    public const int OTHER_TYPE_GACHA_GOLD = 23;

    public static readonly string[] MAIN_TYPE_LIST = ["店員", "お客さん", "その他"];

    public string name_ = "";
    public int rare_, iconU_, iconV_, firstGetNum_;

    /// <summary>0: on sale from the start.</summary>
    public sbyte firstStock_;

    /// <summary>The chance of finding it in an analysis, in percent.</summary>
    public int fortuneRatio_;

    public int shopMedal_, shopPrice_;

    /// <summary>What it is for, one of the constants *_TYPE_* each; -1 for the others.</summary>
    public int clerkType_, customerType_, otherType_;

    /// <summary>Up to where it raises a clerk's abilities, and by how much: {least, most} each.</summary>
    public int clerkLimit_;
    public int[][] clerkParam_ = [];

    public int effectValue_;

    /// <summary>How many seconds it works; 0 for items that work at once.</summary>
    public int effectTime_;

    /// <summary>For recipe items: the largest change of a bowl, and what one piece does: {least, most}.</summary>
    public int ramenEffectMax_;
    public int[] ramenEffect_ = [];

    public string explain_ = "";

    public int mainType_ = -1, subType_ = -1;

    /// <summary>The one item of its kind, here and below.</summary>
    public static ItemData? buildUpItem_ => Find(OTHER_TYPE_BUILD_UP);

    public static ItemData? rankBonus_ => Find(OTHER_TYPE_RANK_POINT);

    public static ItemData soupCharge_ => Find(OTHER_TYPE_SOUP_HEAL) ?? throw new InvalidDataException("There is no item that fills pots of soup.");

    /// <summary>What stands in for research points once they are full.</summary>
    public static int pointChangeIndex_ => GetPointItem()?.id_ ?? 0;

    public static ItemData? GetPointItem() => Find(OTHER_TYPE_POINT_CHANGE);

    public int GetEffectTime() => apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_ITEM_TIME) ? effectTime_ * 2 : effectTime_;

    public bool IsTimeType() => effectTime_ > 0;

    public bool IsClerkParamUp() => mainType_ == MAIN_TYPE_CLERK && subType_ is >= CLERK_TYPE_PARAM_UP and <= CLERK_TYPE_SKILL_UP;

    public bool CheckClerkParamUp(int type) => mainType_ == MAIN_TYPE_CLERK && subType_ == CLERK_TYPE_PARAM_UP
        && Lib.CheckLength(clerkParam_, type) && (clerkParam_[type][0] >= 1 || clerkParam_[type][1] > 0);

    /// <summary>It gives a clerk a new name.</summary>
    public bool IsRenamer() => mainType_ == MAIN_TYPE_OTHER && subType_ == OTHER_TYPE_NAME_CHANGE;

    public bool IsGachaTicket() => mainType_ == MAIN_TYPE_OTHER && subType_ is >= OTHER_TYPE_GACHA_NORMAL and <= OTHER_TYPE_GACHA_GOLD;

    public override string GetName() => name_;

    public override int GetFirstGetNum() => firstGetNum_;

    public override int ShopPrice() => shopPrice_;

    public override int ShopMedal() => shopMedal_;

    private static ItemData? Find(int otherType)
    {
        foreach (var item in apdat_.itemList_)
        {
            if (item.mainType_ == MAIN_TYPE_OTHER && item.subType_ == otherType)
            {
                return item;
            }
        }
        return null;
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        rare_ = sa.GetInt();
        iconU_ = sa.GetInt();
        iconV_ = sa.GetInt();
        firstGetNum_ = sa.GetInt();
        firstStock_ = sa.GetByte();
        fortuneRatio_ = sa.GetInt();
        shopMedal_ = sa.GetInt();
        shopPrice_ = sa.GetInt();
        clerkType_ = sa.GetInt();
        customerType_ = sa.GetInt();
        otherType_ = sa.GetInt();
        clerkLimit_ = sa.GetInt();
        clerkParam_ = sa.GetDoubleArray();
        effectValue_ = sa.GetInt();
        effectTime_ = sa.GetInt();
        ramenEffectMax_ = sa.GetInt();
        ramenEffect_ = sa.GetIntArray();
        explain_ = sa.GetString();
        (mainType_, subType_) = (clerkType_, customerType_, otherType_) switch
        {
            (not -1, _, _) => (MAIN_TYPE_CLERK, clerkType_),
            (_, not -1, _) => (MAIN_TYPE_CUSTOMER, customerType_),
            (_, _, not -1) => (MAIN_TYPE_OTHER, otherType_),
            _ => (-1, -1),
        };
    }

    public override void NewGame()
    {
        base.NewGame();
        stockFlag_ = (sbyte)(firstStock_ == 0 ? 0 : 1);
    }
}
