namespace data;

/// <summary>A kind of guest: looks, tastes and gifts, and what the game has made of it.</summary>
public partial class Customer : BaseData
{
    public const int AGE_YOUNG = 0;
    public const int AGE_ADULT = 1;
    public const int AGE_ELDER = 2;

    public const int GENDER_MAN = 0;
    public const int GENDER_WOMAN = 1;

    public const int PARAM_BUDGET = 0;
    public const int PARAM_EAT_SPEED = 1;
    public const int PARAM_LINE_LIMIT = 2;
    public const int PARAM_END = 3;

    public const int RAMEN_MAIN_TYPE = 0;
    public const int RAMEN_S_TYPE = 1;
    public const int RAMEN_N_THICK = 2;
    public const int RAMEN_N_SHAPE = 3;
    public const int RAMEN_END = 4;

    public const string LIKE_FOUND_TEXT = "<co=255,0,0>好み</co>接客聞取り中";

    public const int HEAD_NORMAL = 0;
    public const int HEAD_SLEEP = 1;
    public const int HEAD_WOW = 2;
    public const int HEAD_SMILE = 3;

    /// <summary>The points of a rating that the demands on the bowl share.</summary>
    public const float ENABLE_RATIO = 50f;

    public static readonly string[] PARAM_LIST = ["平均予算", "食事早さ", "行列限界"];

    /// <summary>Guests whose kind is called by a word of its own in each language.</summary>
    private static readonly int[] OL_ID = [20, 36, 124, 196, 260, 268, 316, 364];

    /// <summary>By interest level and band of levels, how likely a guest comes with one, two or three interests; -1 never.</summary>
    private static readonly sbyte[][][] interestTable =
    [
        [[-1, 40, 60], [-1, 70, 30], [-1, 95, 5], [5, 90, 5]],
        [[-1, 60, 40], [3, 77, 20], [10, 85, 5], [20, 75, 5]],
        [[10, 80, 20], [20, 70, 10], [35, 62, 3], [50, 47, 3]],
        [[20, 70, 10], [40, 57, 3], [60, 38, 2], [80, 18, 2]],
        [[30, 67, 3], [60, 38, 2], [80, 19, 1], [90, 9, 1]],
    ];

    public string name_ = "";
    public int imgHead_, imgBody_, imgArm_;
    public int age_, gender_;
    public int interestLv_;

    /// <summary>Budget, eating speed and patience in a queue at the start.</summary>
    public int[] defParam_ = [];

    /// <summary>The favourite bowl, by the constants RAMEN_*.</summary>
    public int[] ramen_ = [];

    /// <summary>The demands on a bowl's parameters at the start; 0 for none.</summary>
    public int[] defRamenParam_ = [];

    public string comment_ = "";
    public int regularEvent_;

    /// <summary>The gifts in their order: {event, picture}.</summary>
    public int[][] gift_ = [];

    /// <summary><see cref="find_"/> stays as it is; whether the player knows the guest tells <see cref="IsKnown"/>.</summary>
    public sbyte new_, find_ = 1;

    /// <summary>The current budget, and eating speed and patience times 100.</summary>
    public int[] param_ = [];

    /// <summary>The current demands times 100.</summary>
    public int[] ramenParam_ = [];

    public int lv_ = 1;
    public long exp_;
    public int regularCount_;
    public int likeFound_;

    /// <summary>The most points that a bowl could get from him at a tasting, whatever his mood was.</summary>
    public int tastedScore_;
    public int auraValue_;

    /// <summary>1 for each gift that is still to be given.</summary>
    public sbyte[] giftGet_ = [];

    public int getGiftCount_;
    public int prefectureIndex_;

    public Prefecture GetPrefecture() => apdat_.prefectureList_[prefectureIndex_];

    /// <summary>Whether the player has met such guests, which their prefecture remembers.</summary>
    public bool IsKnown => GetPrefecture().GetCustomer(GetPrefecture().IndexOfCustomer(this)) == this;

    public bool IsRegular() => regularCount_ >= GetPrefecture().GetRegularCountMax();

    public int GetRegularRatio() => Lib.GetRatio(regularCount_, GetPrefecture().GetRegularCountMax());

    /// <summary>The next gift; -1 when all were given.</summary>
    public int GetGiftIndex() => Array.IndexOf(giftGet_, (sbyte)1);

    public int GetGiftRatio() =>
        GetGiftIndex() is var gift and not -1 ? Lib.GetRatio(getGiftCount_, GetPrefecture().GetRegularCountMax() * (gift + 2)) : 100;

    public void AddRegularCount(int point, RamenTicket ticket) => AddRegularCount(point, ticket.name_);

    /// <summary>Brings the guest closer to being a regular, and a regular closer to the next gift.</summary>
    /// <param name="ticket">The name of the bowl that did it.</param>
    public void AddRegularCount(int point, string ticket)
    {
        int max = GetPrefecture().GetRegularCountMax();
        if (regularCount_ < max)
        {
            regularCount_ = Math.Min(regularCount_ + point, max);
            if (regularCount_ == max)
            {
                apdat_.player_.AddGuestGift(this, 0, ticket);
            }
            return;
        }
        int gift = GetGiftIndex();
        getGiftCount_ = gift == -1 ? 0 : getGiftCount_ + point;
        if (gift != -1 && getGiftCount_ > max * (gift + 2))
        {
            getGiftCount_ = 0;
            apdat_.player_.AddGuestGift(this, gift, "");
        }
    }

    /// <summary>A clerk learns more about the guest's taste.</summary>
    /// <returns>Whether this completed it.</returns>
    public bool AddLikeFound(int add)
    {
        if (IsLikeFound())
        {
            return false;
        }
        likeFound_ = Math.Min(likeFound_ + add, GetPrefecture().likeFoundValueMax_);
        return IsLikeFound();
    }

    public bool IsLikeFound() => likeFound_ >= GetPrefecture().likeFoundValueMax_;

    public int GetLikeFoundRatio() => Lib.GetRatio(likeFound_, GetPrefecture().likeFoundValueMax_);

    /// <summary>How many interests a guest comes with, less one.</summary>
    public int GetInterestLv()
    {
        int band = lv_ switch { >= LV_MAX => 3, >= 30 => 2, >= 11 => 1, _ => 0 };
        sbyte[] chances = interestTable[interestLv_][band];
        for (int i = 0; i < 1000; i++)
        {
            int interests = Lib.Random(3);
            if (Lib.Chance(chances[interests]))
            {
                return interests;
            }
        }
        return 0;
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        imgHead_ = sa.GetInt();
        imgBody_ = sa.GetInt();
        imgArm_ = sa.GetInt();
        age_ = sa.GetInt();
        gender_ = sa.GetInt();
        interestLv_ = sa.GetInt();
        defParam_ = sa.GetIntArray();
        ramen_ = sa.GetIntArray();
        defRamenParam_ = sa.GetIntArray();
        comment_ = sa.GetString();
        regularEvent_ = sa.GetInt();
        gift_ = sa.GetDoubleArray();
        if (Array.IndexOf(OL_ID, id_) != -1)
        {
            name_ = Language.TranslateText("OL", true);
        }
    }

    public override void NewGame()
    {
        (find_, new_) = (1, 0);
        lv_ = 1;
        exp_ = 0;
        AdjustLv();
        regularCount_ = likeFound_ = auraValue_ = getGiftCount_ = tastedScore_ = 0;
        giftGet_ = new sbyte[gift_.Length];
        Array.Fill(giftGet_, (sbyte)1);
    }

    /// <summary>The bowls that he has tasted stay behind.</summary>
    public override void LoadTakeData(InputStream ism)
    {
        Load(ism);
        tastedScore_ = 0;
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref new_);
        save.Value(ref find_);
        save.Value(ref lv_);
        save.Value(ref exp_);
        save.Ints(ref param_);
        save.Ints(ref ramenParam_);
        save.Value(ref auraValue_);
        save.Value(ref regularCount_);
        save.Value(ref likeFound_);
        save.Bytes(ref giftGet_);
        if (save.Loading)
        {
            // The table may list more gifts than when the game was saved, or fewer.
            sbyte[] given = giftGet_ ?? [];
            giftGet_ = [.. given.Take(gift_.Length), .. Enumerable.Repeat((sbyte)1, Math.Max(gift_.Length - given.Length, 0))];
            // The first gift is a regular's. Whoever has given it stays one, even if it takes more bowls today.
            regularCount_ = giftGet_ is [0, ..] ? Math.Max(regularCount_, GetPrefecture().GetRegularCountMax()) : regularCount_;
        }
        save.Value(ref getGiftCount_);
        save.Value(ref tastedScore_);
    }
}
