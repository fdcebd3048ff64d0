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

    /// <summary>The result of <see cref="GetLikeRamenComment(NoodlesRecipe, SoupRecipe, RamenRecipe, bool)"/>:
    /// {text}, {face, colour, 1 for an ordinary comment}.</summary>
    public static readonly object[] commentTmp = [new[] { "" }, new[] { HEAD_NORMAL, 0, 1 }];

    public string name_;
    public int imgHead_, imgBody_, imgArm_;
    public int age_, gender_;
    public int interestLv_;

    /// <summary>Budget, eating speed and patience in a queue at the start.</summary>
    public int[] defParam_;

    /// <summary>The favourite bowl, by the constants RAMEN_*.</summary>
    public int[] ramen_;

    /// <summary>The demands on a bowl's parameters at the start; 0 for none.</summary>
    public int[] defRamenParam_;

    public string comment_;
    public int regularEvent_;

    /// <summary>The gifts in their order: {event, picture}.</summary>
    public int[][] gift_;

    public sbyte new_, find_ = 1;

    /// <summary>The current budget, and eating speed and patience times 100.</summary>
    public int[] param_;

    /// <summary>The current demands times 100.</summary>
    public int[] ramenParam_;

    public int lv_ = 1;
    public long exp_;
    public int regularCount_;
    public int likeFound_;
    public int auraValue_;

    /// <summary>1 for each gift that is still to be given.</summary>
    public sbyte[] giftGet_;

    public int getGiftCount_;
    public int prefectureIndex_;

    public Prefecture GetPrefecture() => throw null;

    public bool IsRegular() => throw null;

    public int GetRegularRatio() => throw null;

    public int GetGiftIndex() => throw null;

    public int GetGiftRatio() => throw null;

    public void AddRegularCount(int point, RamenTicket ticket) => throw null;

    public void AddRegularCount(int point, string ticket) => throw null;

    public bool AddLikeFound(int add) => throw null;

    public bool IsLikeFound() => throw null;

    public int GetLikeFoundRatio() => throw null;

    public long GetLvExp(int lv) => throw null;

    public int GetLv() => lv_;

    public int GetLvMax() => 99;

    public bool IsLvMax() => lv_ >= 99;

    public int GetExpLv() => throw null;

    public int AddExp(long exp) => throw null;

    public void Lvup() => throw null;

    public void AdjustLv() => Lvup();

    public int GetNextExpRatio() => throw null;

    public long GetNextExp() => throw null;

    public int GetShowParam(int type) => throw null;

    public int GetShowRamenParam(int i) => throw null;

    public int GetRamenParam(RallyData rally, int i) => throw null;

    public int GetAuraMax() => lv_ * 10000;

    public int PassPoint() => throw null;

    public int GetInterestLv() => throw null;

    public string GetLikeNoodlesStr() => throw null;

    public bool IsLikeNoodles(NoodlesRecipe noodles) => throw null;

    public bool IsLikeNoodles(int thick, int shape) => throw null;

    public string GetLikeSoup() => throw null;

    public bool IsLikeSoup(SoupRecipe soup) => throw null;

    public bool IsLikeSoup(int index) => throw null;

    public int GetLikePoint(object obj, RamenRecipe recipe) => throw null;

    public int GetLikePoint(object obj, RamenTicket recipe) => throw null;

    public int GetLikePoint(RamenRecipe recipe) => throw null;

    public object[] GetLikeRamenComment(NoodlesRecipe noodles, SoupRecipe soup, RamenRecipe recipe, bool isRally) => throw null;

    public int GetLikeRamenComment(RallyData rally, RamenRecipe recipe) => throw null;
}
