namespace form;

/// <summary>A flap of the main menu's curtain, with what the game offers there.</summary>
public sealed record MenuFlap(string Name, Icon Icon, params MenuRow[] Rows)
{
    public static readonly MenuFlap[] All =
    [
        new("たてる", Icon.Toolbox, [.. Enumerable.Range(0, SubForm.BuildTab.TAB_LIST.Length).Select(BuildRow)]),
        new("つくる", Icon.CookingPot,
            new("まとめて", () => new WholeBowlScreen()) { Flag = Player.FLAG_OPEN_S_N_CREATE, LeavesMenu = true, Deed = "createall" },
            CookRow("製麺", () => new NoodleScreen(), SubForm.TYPE_COOK_NOODLES_2, Player.FLAG_OPEN_S_N_CREATE),
            CookRow("スープ", () => new SoupScreen(), SubForm.TYPE_COOK_SOUP_2, Player.FLAG_OPEN_S_N_CREATE),
            CookRow("ラーメン", () => new BowlScreen(), SubForm.TYPE_COOK_RAMEN_2, Player.FLAG_OPEN_CREATE) with
            {
                Bonuses = [WeeklyBonus.TYPE_EXP_NOODLES, WeeklyBonus.TYPE_EXP_SOUP, WeeklyBonus.TYPE_RAMEN_STAMINA],
            },
            CookRow("トッピング", () => new BowlsScreen(), SubForm.TYPE_RAMEN_LIST_2, Player.FLAG_OPEN_CREATE),
            new("卸問屋", () => new WholesaleScreen()) { Flag = Player.FLAG_OPEN_CREATE, IsNew = () => KitchenNews.WaitIn(SubForm.TYPE_INSTANT_NOODLES_SHOP) },
            new("お願い", () => new WishesScreen()) { IsListed = () => Wishes > 0, Count = () => Wishes }),
        new("経営", Icon.Clipboard,
            new("段位審査", () => new ExamScreen()) { Flag = Player.FLAG_REVIEW_OPEN, IsNew = () => Hub.player_.IsCharengeGradeRank() },
            new("販売地域", () => new RegionScreen())
            {
                IsNew = () => Array.Exists(Region.prefecture_, id => Hub.prefectureList_[id] is { new_: 0 } place && place.IsEnable()),
                Count = () => Region.GetEnablePrefectureNum(),
            },
            new("投資", () => new InvestmentsScreen())
            {
                IsReady = () => Region.invests_.Any(plan => plan.find_ == 0), IsNew = () => Region.invests_.Any(plan => plan.isListup() && plan.new_ == 0),
                Count = () => Region.invests_.Count(plan => plan.isListup()), Bonuses = [WeeklyBonus.TYPE_INVEST_POINT],
            },
            new("ボーナス", () => new BonusesScreen(true))
            {
                Flag = Player.FLAG_RANK_BONUS, IsNew = () => Array.Exists(Hub.rankList_, rank => rank.IsMenuNew()),
                Count = () => BonusesScreen.Spendable,
            },
            new("闘技場", () => new RallySelectScreen())
            {
                Flag = Player.FLAG_RALLY_OPEN, IsNew = () => Array.Exists(Hub.rallyList_, rally => rally.IsListUp() && rally.new_ == 0),
                Count = () => Hub.rallyList_.Count(rally => rally.IsListUp()), IsKey = () => Array.Exists(Hub.rallyList_, rally => rally.IsKey),
                Bonuses = [WeeklyBonus.TYPE_RALLY_STAMINA],
            },
            new("フェス", FestivalScreen.OrHurry)
            {
                IsReady = () => Hub.player_.IsFesOpen(), IsNew = () => Array.Exists(FestivalPlan.Listed, festival => festival.new_ == 0) || FestivalPlan.IsFesEventNew(-1),
                Count = () => FestivalPlan.Listed.Length, Bonuses = [WeeklyBonus.TYPE_FES_STAMINA, WeeklyBonus.TYPE_FES_EVENT_SALE],
            },
            new("すごろく", BoardScreen.OrRoads)
            {
                IsReady = () => Region.sugoroku_.Any(map => map.find_ == 0), Count = () => Region.sugoroku_.Count(map => map.find_ == 0),
                IsKey = () => Region.sugoroku_.Any(map => map.find_ == 0 && map.clear_ != 0), Bonuses = [WeeklyBonus.TYPE_SUGOROKU_CARD_SALE],
            },
            new("フレンド", () => FriendForm.WithName(new FriendsScreen()))
            {
                IsListed = () => Hub.player_.CheckEventFlag(Player.FLAG_INVITATION_FRIEND),
                IsNew = () => FriendData.GetInstance().requestFlag_, Count = () => FriendData.GetInstance().friendList_.Size(), Bonuses = [WeeklyBonus.TYPE_FRIEND_ATTRACTION],
            },
            new("ランキング", () => FriendForm.WithName(new FriendsScreen(FriendsScreen.RANKING))) { IsListed = () => !ZanvoBase.OfflineMode }),
        new("アイテム", Icon.Bag,
            new("持ち物", () => new ItemsScreen()) { IsNew = () => Array.Exists(Hub.itemList_, item => item.GetNum() > 0 && item.find_ == 0 && item.new_ == 0) },
            new("食材屋", () => new GrocerScreen())
            {
                IsNew = () => GrocerScreen.Goods.Any(good => good is { stockFlag_: 0, stockNew_: 0 }),
                Bonuses = [WeeklyBonus.TYPE_SOUP_SALE, WeeklyBonus.TYPE_TOPPING_SALE, WeeklyBonus.TYPE_NOODLES_SALE],
            },
            new("ワイロ", () => new MedalsScreen())
            {
                IsNew = () => Array.Exists(MedalTrade.ListGoods(), item => item.new_ == 0), Bonuses = [WeeklyBonus.TYPE_STAMINA_SALE, WeeklyBonus.TYPE_WAIRO_SALE],
            },
            new("チャンス", () => new MachineScreen()) { Flag = Player.FLAG_OPEN_GACHA, Bonuses = [WeeklyBonus.TYPE_RAMEN_CHANCE_DAY, WeeklyBonus.TYPE_GACHA_SALE] },
            new("解析所", () => new LaboratoryScreen())
            {
                Flag = Player.FLAG_OPEN_ANALYSIS, IsNew = () => !Hub.player_.CheckEventFlag(Player.FLAG_FIND_ANALYSIS), Deed = "analysismain",
                Bonuses = [WeeklyBonus.TYPE_OMIKUJI_ADD, WeeklyBonus.TYPE_ANALYSIS_EXP_ADD],
            },
            new("お知らせ", () => new GainsScreen(Hub.frmGame_.Gains.All)) { IsListed = () => Hub.frmGame_.Gains.All.Count > 0 }),
        new("システム", Icon.Book,
            new("遊び方", () => new ChaptersScreen()), new("設定", () => new ConfigForm()), new("全体情報", () => new FiguresScreen()), new("ラーメン一覧", () => new BowlsScreen()),
            new("店舗一覧", () => new ShopsScreen()), new("店員一覧", () => new StaffListScreen()), new("麺の一覧", () => new NoodlesListScreen()),
            new("スープ一覧", () => new SoupsScreen()),
            new("店長", () => new OwnerScreen()) { IsNew = () => Array.Exists(Hub.avatarList_, avatar => avatar.find_ == 0 && avatar.new_ == 0) },
            new("トロフィー", () => new TrophiesScreen()) { IsNew = () => Array.Exists(Hub.trophyList_, trophy => trophy.find_ == 0 && trophy.new_ == 0) },
            new("過去の新聞", () => new PapersScreen()) { IsListed = () => Array.Exists(Hub.newsList_, news => news.find_ == 0) },
            new("タイトルへ", () => SubForm.MakeDialog("セーブをして<br>タイトルに戻ります", SubForm.BUTTONSTR_HAI_IIE, 1))),
    ];

    private static AppData Hub => AppData.GetInstance();

    private static JapanRegion Region => Hub.player_.GetRegion();

    private static int Wishes => Hub.wishList_.Count(wish => wish.IsListUp());

    /// <summary>A tab of the build menu. Town has tabs of its own.</summary>
    private static MenuRow BuildRow(int tab) => new(SubForm.BuildTab.TAB_LIST[tab], () => new BuildScreen(tab))
    {
        LeavesMenu = true, Flag = tab < SubForm.BuildTab.TAB_BUILD ? Player.FLAG_OPEN_CREATE : Player.FLAG_MAP_CHANGE,
        IsNew = () => new SubForm.BuildTab(tab).content_.Exists(BuildScreen.IsNew),
    };

    /// <param name="type">The kitchen, as <see cref="KitchenNews"/> knows it.</param>
    private static MenuRow CookRow(string label, Func<Screen> kitchen, int type, int flag) => new(label, kitchen)
    {
        Flag = flag, LeavesMenu = true, Deed = $"create{type}", IsNew = () => KitchenNews.WaitIn(type),
    };
}
