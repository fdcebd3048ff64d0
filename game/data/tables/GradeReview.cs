namespace data;

/// <summary>An exam that raises the player's grade.</summary>
public class GradeReview : BaseData
{
    public const int TERM_MANAGE_RANK = 0;
    public const int TERM_MUSEUM_POPULAR = 1;
    public const int TERM_REGULAR_ALL_NUM = 2;
    public const int TERM_COOK_RAMEN_NUM = 3;
    public const int TERM_GUEST_NUM = 4;
    public const int TERM_GUEST_LV = 5;
    public const int TERM_RALLY_WIN = 6;
    public const int TERM_BUILD_COMBO = 7;

    /// <summary>Only what was reached in the region in which the player is.</summary>
    public const int TERM_REGULAR_HERE = 8, TERM_RALLY_HERE = 9;

    /// <summary>Name and unit of each kind of condition.</summary>
    public static readonly string[][] TERM_LIST =
    [
        ["経営者ランク", ""], ["ヌボラ館全体人気", ""], ["常連人数", "人"], ["ラーメン製作回数", "回"],
        ["来客数", "人"], ["全客合計レベル", ""], ["大会クリア回数", "回"], ["施設相性の種類", ""],
        ["この地方の常連", "人"], ["ここで勝った大会の種類", ""],
    ];

    public string name_ = "";

    /// <summary>The grade that it gives.</summary>
    public string grade_ = "";

    public int cost_;

    /// <summary>Each row must be met, by any of its pairs of kind and least value.</summary>
    public int[][] term_ = [];

    /// <summary>The board that must be won first, if there is one with this number.</summary>
    public int sugorokuID_;

    public int endEvent_;
    public sbyte clear_ = 1;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        grade_ = sa.GetString();
        cost_ = sa.GetInt();
        term_ = sa.GetDoubleArray();
        sugorokuID_ = sa.GetInt();
        endEvent_ = sa.GetInt();
    }

    public override void NewGame() => clear_ = 1;

    protected override void Transfer(SaveStream save) => save.Value(ref clear_);
}
