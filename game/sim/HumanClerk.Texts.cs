namespace game;

/// <summary>The names of the jobs.</summary>
public partial class HumanClerk
{
    public static readonly string[] MAIN_CATEGORY_STR = ["接客", "調理"];
    public static readonly string[] SERVICE_CATEGORY_STR = ["注文", "配膳"];
    public static readonly string[] COOK_CATEGORY_STR = ["ラーメン", "ｻｲﾄﾞﾒﾆｭｰ"];
    public static readonly string[] COOK_CATEGORY_SHORT_STR = ["ﾗｰﾒﾝ", "ｻｲﾄﾞ"];

    /// <summary>By main category and sub-category.</summary>
    public static readonly string[][] CATEGORY_EXPLAIN =
    [
        ["お客さんに注文を取りにいきます", "お客さんに料理を配ります"],
        ["ラーメンを調理します", "サイドメニューを調理します"],
    ];

    public string GetCategoryStr() => GetJob(COOK_CATEGORY_STR);

    public string GetCategoryShortStr() => GetJob(COOK_CATEGORY_SHORT_STR);

    /// <summary>The job in a few letters.</summary>
    /// <param name="full">Tells also what a cook cooks.</param>
    public string GetCategoryShort(bool full) => full && mainCategory_ == MAIN_CATEGORY_COOKING
        ? MyFormBase.LT("調/<0>", MyFormBase.LT(COOK_CATEGORY_SHORT_STR[subCategory_]))
        : MyFormBase.LT(MAIN_CATEGORY_STR[mainCategory_]);

    private string GetJob(string[] cooking)
    {
        string job = MyFormBase.LT(MAIN_CATEGORY_STR[mainCategory_]);
        string[] parts = mainCategory_ == MAIN_CATEGORY_COOKING ? cooking : SERVICE_CATEGORY_STR;
        return Shop.IsSubCategoryEnable() ? $"{job}/{MyFormBase.LT(parts[subCategory_])}" : job;
    }
}
