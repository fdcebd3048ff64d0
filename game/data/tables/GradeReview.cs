namespace data;

/// <summary>Grade reviews.</summary>
public partial class GradeReview : BaseData
{
    public const int TERM_MANAGE_RANK = 0;
    public const int TERM_MUSEUM_POPULAR = 1;
    public const int TERM_REGULAR_ALL_NUM = 2;
    public const int TERM_COOK_RAMEN_NUM = 3;
    public const int TERM_GUEST_NUM = 4;
    public const int TERM_GUEST_LV = 5;
    public const int TERM_RALLY_WIN = 6;
    public const int TERM_BUILD_COMBO = 7;

    public string grade_;
    public int cost_;
    public int[][] term_;
    public int sugorokuID_;
    public sbyte clear_ = 1;
}
