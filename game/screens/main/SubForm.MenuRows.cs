namespace form;

/// <summary>What the main menu offers.</summary>
public partial class SubForm
{
    /// <summary>The menus above the buttons.</summary>
    private const int MAIN_SUB_MENU_MODE_CREATE = 0, MAIN_SUB_MENU_MODE_MANAGE = 1, MAIN_SUB_MENU_MODE_ITEM = 2, MAIN_SUB_MENU_MODE_SYSTEM = 3;

    /// <summary>What is made or bought: {type of the screen, frame of its picture and caption, variant of the screen}.</summary>
    public static readonly int[][] CREATE_MENU =
    [
        [TYPE_INSTANT_NOODLES_SHOP, 4, 0], [TYPE_INSTANT_NOODLES_SHOP, 5, 1], [TYPE_COOK_NOODLES_2, 0, 0], [TYPE_COOK_SOUP_2, 1, 0],
        [TYPE_COOK_RAMEN_2, 2, 0], [TYPE_RAMEN_LIST_2, 3, 0],
    ];

    /// <summary>The rows of each menu; those of the first have pictures of their own, see <see cref="CREATE_MENU"/>.</summary>
    private static readonly MenuRow[][] SUB_MENU =
    [
        [],
        [
            new("ラーメン<br>闘技場", TYPE_RALLY_SELECT)
            {
                Picture = 2, IsOpen = () => Has(Player.FLAG_RALLY_OPEN), IsNew = () => Array.Exists(apdat_.rallyList_, IsNewRally),
                Count = () => apdat_.rallyList_.Count(rally => rally.IsListUp()), Bonuses = [WeeklyBonus.TYPE_RALLY_STAMINA],
            },
            new("町おこし<br>すごろく", TYPE_SUGOROKU_SELECT)
            {
                Picture = 4, IsOpen = () => Number(Region.sugoroku_, map => map.find_ == 0) > 0,
                Count = () => Number(Region.sugoroku_, map => map.find_ == 0),
            },
            new("段位審査", TYPE_GRADE_REVIEW) { Picture = 1, IsOpen = () => Has(Player.FLAG_REVIEW_OPEN) },
            new("販売地域", TYPE_REGION_2)
            {
                IsNew = () => Array.Exists(Region.prefecture_, id => apdat_.prefectureList_[id] is { new_: 0 } place && place.IsEnable()),
                Count = () => Region.GetEnablePrefectureNum(),
            },
            new("投資計画", TYPE_INVESTMENT_2)
            {
                Picture = 0, IsOpen = () => Number(Region.invests_, plan => plan.find_ == 0) > 0,
                IsNew = () => Number(Region.invests_, plan => plan.isListup() && plan.new_ == 0) > 0,
                Count = () => Number(Region.invests_, plan => plan.isListup()), Bonuses = [WeeklyBonus.TYPE_INVEST_POINT],
            },
            new("ﾗﾝｸﾎﾞｰﾅｽ")
            {
                Make = () => CreateRankBonus(true),
                Picture = 3, IsOpen = () => Has(Player.FLAG_RANK_BONUS),
                IsNew = () => Has(Player.FLAG_RANK_BONUS) && Array.Exists(apdat_.rankList_, rank => rank.IsMenuNew()),
                Count = () => apdat_.rankList_.Sum(rank => rank.data_.Count(bonus => bonus.IsLineup())),
            },
        ],
        [
            new("アイテムと材料", TYPE_ITEM_USE_SELECT) { Picture = 0, IsNew = () => Array.Exists(apdat_.itemList_, IsNewItem) },
            new("ワイロショップ", TYPE_WAIRO_SHOP)
            {
                Mode = -1, Picture = 6, IsNew = () => Array.Exists(BillingForm.GetGoods(), item => item.new_ == 0),
                Bonuses = [WeeklyBonus.TYPE_STAMINA_SALE, WeeklyBonus.TYPE_WAIRO_SALE],
            },
            new("ラーメン☆チャンス", TYPE_GACHA)
            {
                Picture = 5, IsOpen = () => Has(Player.FLAG_OPEN_GACHA), Bonuses = [WeeklyBonus.TYPE_RAMEN_CHANCE_DAY, WeeklyBonus.TYPE_GACHA_SALE],
            },
            new("ラーメン解析所", TYPE_RAMEN_ANALYSIS_2)
            {
                Picture = 4, IsOpen = () => Has(Player.FLAG_OPEN_ANALYSIS), IsNew = () => Has(Player.FLAG_OPEN_ANALYSIS) && !Has(Player.FLAG_FIND_ANALYSIS),
                Bonuses = [WeeklyBonus.TYPE_OMIKUJI_ADD, WeeklyBonus.TYPE_ANALYSIS_EXP_ADD],
            },
        ],
        [
            new("全体情報", TYPE_INFO), new("所持ﾒﾆｭｰ", TYPE_RAMEN_LIST_2), new("店舗一覧", TYPE_STORE_ALL_LIST),
            new("店員一覧") { Make = CreateCreakAllList }, new("所持麺一覧", TYPE_NOODLES_LIST), new("所持ｽｰﾌﾟ一覧", TYPE_SOUP_LIST),
            new("ﾌﾟﾚｲﾔｰ情報", TYPE_EDIT_AVATAR)
            {
                Mode = 1, IsNew = () => Array.Exists(apdat_.avatarList_, avatar => avatar.find_ == 0 && avatar.new_ == 0),
            },
            new("トロフィー", TYPE_TROPHY) { IsNew = () => Array.Exists(apdat_.trophyList_, trophy => trophy.find_ == 0 && trophy.new_ == 0) },
            new("過去の新聞", TYPE_NEWS_HISTORY) { IsListed = () => Array.Exists(apdat_.newsList_, news => news.find_ == 0) },
            new("遊び方", TYPE_MANUAL_LIST), new("設定を変更") { Make = () => new ConfigForm() }, new("タイトルへ") { Make = AskForTitle },
        ],
    ];

    private static JapanRegion Region => apdat_.player_.GetRegion();

    private static bool Has(int flag) => apdat_.player_.CheckEventFlag(flag);

    private static bool IsNewRally(RallyData rally) => Has(Player.FLAG_RALLY_OPEN) && rally.IsListUp() && rally.new_ == 0;

    private static bool IsNewItem(ItemData item) => item.GetNum() > 0 && item.find_ == 0 && item.new_ == 0;

    /// <summary>Whether there is something on a screen of <see cref="CREATE_MENU"/> that the player hasn't seen.</summary>
    public static bool IsCookMenuNew(int type) => type switch
    {
        TYPE_COOK_RAMEN_2 => Array.Exists(apdat_.instandNoodlesList_, IsNewStock) || Array.Exists(apdat_.instantSoupList_, IsNewStock)
            || Number(apdat_.player_.soupRecipe_, soup => soup.new_ == 0) + Number(apdat_.player_.noodlesRecipes_, noodles => noodles.new_ == 0) > 0,
        TYPE_RAMEN_LIST_2 => Array.Exists(apdat_.toppingList_, IsNewMaterial),
        TYPE_COOK_NOODLES_2 => Array.Exists(apdat_.noodlesMaterialList_, IsNewMaterial),
        TYPE_COOK_SOUP_2 => Array.Exists(apdat_.soupMaterialList_, IsNewMaterial),
        _ => false,
    };

    /// <summary>How many there are of a kind. Menus ask in every frame, so that it takes no memory.</summary>
    private static int Number<T>(Vector<T> list, Predicate<T> isWanted)
    {
        int number = 0;
        foreach (var element in list)
        {
            number += isWanted(element) ? 1 : 0;
        }
        return number;
    }

    private static bool IsNewStock(BaseDataExt goods) => goods.stockFlag_ == 0 && goods.stockNew_ == 0;

    private static bool IsNewMaterial(BaseDataExt material) => (material.GetNum() > 0 || material.stockFlag_ == 0) && material.new_ == 0;
}
