namespace form;

/// <summary>
/// Screens under the names that others know them by. Within the game each is opened by what it needs: <c>Show(new StaffScreen(shop))</c>.
/// </summary>
public partial class SubForm
{
    /// <summary>The tabs of the grocer.</summary>
    public const int FOOD_SHOP_TAB_NOODLE = 0, FOOD_SHOP_TAB_SOUP = 1, FOOD_SHOP_TAB_TOPPING = 2;

    /// <summary>Which kitchen comes next: the banner carries its sign.</summary>
    public const int SCENE_CHANGE_MODE_NOODLES = 2, SCENE_CHANGE_MODE_SOUP = 3, SCENE_CHANGE_MODE_RAMEN = 4, SCENE_CHANGE_MODE_TOPPING = 5;

    // A shop and its staff.
    public static SubForm CreateStoreEdit(StoreInfo info, HumanClerk? clerk = null) => new(new ShopScreen(info, clerk == null ? null : ClerkScreen.Of(clerk)));
    public static SubForm CreateStoreEdit(StoreInfo info, RamenRecipe recipe) => new(new ShopScreen(info, BowlPageScreen.OnMenu(info, info.menu_.IndexOf(recipe))));
    public static SubForm CreateStoreReturnEdit(StoreInfo info) => new(new ShopScreen(info));
    public static SubForm CreateChangeInterior(StoreInfo s, int type) => new(new InteriorScreen(s, type));
    public static SubForm CreateRemoveWaitFloor(StoreInfo info) => new(new QueueEndScreen(info));
    public static SubForm CreateStoreEquipBuild(ShopChip.Equip place) => new(new EquipmentScreen(place));
    public static SubForm CreateSelectBowl(StoreInfo info) => new(new ShopBowlScreen(info));
    public static SubForm CreateMenuEdit(StoreInfo info, bool shorCut) => new(new DishesScreen(info, fromTown: shorCut));
    public static SubForm CreateShowFriendMenu(StoreInfo info) => new(new DishesScreen(info, isForeign: true));
    public static SubForm CreateClerkList(StoreInfo info, bool shortCut) => new SubForm2(new StaffScreen(info, fromTown: shortCut));
    public static SubForm CreateFriendClerkList(StoreInfo info) => new SubForm2(new StaffListScreen(friends: info));
    public static SubForm CreateClerkAssignList(StoreInfo info, int selectType) => new SubForm2(new StaffScreen(info, StaffScreen.RESTING));
    public static SubForm CreateCreakAllList() => new SubForm2(new StaffListScreen());
    public static SubForm CreateWaitingRoom(bool change, bool employ) => new SubForm2(new StaffScreen(floor: StaffScreen.RESTING));
    public static SubForm CreateEmploymentList(ClerkCreate c, RamenRecipe recipe, int eventType) => new SubForm2(new StaffScreen(wanted: c, needs: new(recipe, eventType)));
    public static SubForm CreateBuyTakeClerk() => new SubForm2(new StaffScreen(visitors: apdat_.player_.takeClerk_));
    public static SubForm CreateMasterList() => new(new MastersScreen());
    public static SubForm CreateMasterSelect(Clerk clerk) => new(new MastersScreen(clerk));
    public static SubForm CreateSetClerkSkill(Clerk clerk, int index) => new(new SkillsScreen(clerk, index));
    public static SubForm CreateSetSkill(Clerk c) => new(new SkillsScreen(c, type: TYPE_SET_SKILL));
    public static SubForm CreateUseItemClerkEvent(ItemData item, int itemNum, Clerk c, bool useItem, int index, int max) =>
        new(new TrainingScreen(item, itemNum, c, useItem, turn: (index, max)));
    public static SubForm CreateEventClerkParamUp(Clerk c, int type) => new(new TrainingScreen(clerk: c, eventType: type));

    // Bowls and what they are made of.
    public static int GetCookSoupMax() => apdat_.player_.state_[Player.STATE_SOUP_MATERIAL].Get();
    public static SubForm CreateRamenDetail(List<RamenEntry> list, int index, Bowl[] bowl, bool isEditMenu) =>
        new(new BowlPageScreen(list, index, bowl, list[index].Recipe.parent_?.IsEnemyStore() == true ? BowlPurpose.Foreign : BowlPurpose.Own, isEditMenu));
    public static SubForm CreateRallyRamenSelect(List<RamenEntry> list, int index, RallyData rally) => new(new BowlPageScreen(list, index, purpose: BowlPurpose.Rally, rally: rally));
    public static SubForm CreateRamenComplete(RamenRecipe recipe, Bowl[] bowl) => new(new BowlPageScreen([new(recipe)], bowls: bowl, purpose: BowlPurpose.New));
    public static SubForm CreateFriendRamenDetail(StoreInfo info, int index) => new(BowlPageScreen.OnMenu(info, index, isForeign: true));
    public static SubForm CreateTakeBuyRamenDetail(List<RamenEntry> list, int index) => new(new BowlPageScreen(list, index, purpose: BowlPurpose.Old));
    public static SubForm CreateRamenListSelect2(StoreInfo info) => new(new BowlsScreen(info));
    public static SubForm CreateUseItemRamenList(ItemData item) => new(new BowlsScreen(item: item));
    public static SubForm CreateUseRamenItem(List<RamenEntry> list, int focus, ItemData item) => new(new BowlItemScreen(list, focus, item));
    public static SubForm CreateRamenMoveSkill(List<RamenRecipe> list, int focus) => new(new BowlSkillsScreen(list, focus));
    public static SubForm CreateRamenMoveSkill(RamenRecipe recipe) => new(new BowlSkillsScreen([recipe]));
    public static SubForm CreateRamenAnalysisEvent(Vector<RamenRecipe> stock, int index, int type) => new(new AnalysisScreen(stock, index, type));
    public static SubForm CreateNoodlesList2(Vector<NoodlesRecipe> list, int selectIndex, SoupRecipe soup, int mainType) => new(HalvesScreen.ForSoup(soup, list, selectIndex, mainType));
    public static SubForm CreateSoupList2(Vector<SoupRecipe> list, int selectIndex, NoodlesRecipe noodles, int mainType) => new(HalvesScreen.ForNoodles(noodles, list, selectIndex, mainType));
    public static SubForm CreateAddAllExp(int exp, RamenRecipe recipe) => new(new ResultScreen(exp, recipe));
    public static SubForm CreateTastingParty(RamenRecipe recipe) => new(new TastingScreen(recipe));
    public static SubForm CreateCouseCreate(sbyte send, object obj) => new(new WholeBowlScreen(isAsked: send == 0, obj));
    public static SubForm CreateSceneChange(int mode, sbyte open) => new(new BannerScreen(mode, falls: open != 0));
    public static SubForm CreateNoodlesRecipeLog() => new(new NoodlesListScreen(true));
    public static SubForm CreateNoodlesResult(NoodlesRecipe recipe, bool couseCreate) => new(new NoodlesPageScreen(recipe, leadsOn: couseCreate));
    public static SubForm CreateSoupLogList() => new(new SoupsScreen(true));
    public static SubForm CreateSoupDetail(int index, bool isLog) => new(new SoupPageScreen(first: index, isLog: isLog));
    public static SubForm CreateSoupResult(SoupRecipe recipe, bool couseCreate) => new(new SoupPageScreen(recipe, leadsOn: couseCreate));
    public static SubForm CreateSoupComboList(List<SoupPair> pairs) => new(new SoupPairsScreen(pairs));
    public static SubForm CreateTutorialRamen() => new(new LessonScreen());
    public static SubForm CreateTutorialFull() => new(new LessonScreen(isFirst: false));

    // Goods.
    public static SubForm CreateFoodShop(int type) => new(new GrocerScreen(type));
    public static SubForm CreateInstantShop(int page) => new(new WholesaleScreen(page));
    public static SubForm CreateItemShop() => new(new ItemsScreen(isShop: true));
    public static SubForm CreateUseItemClerk(Clerk c) => new(new ItemsScreen(clerk: c));
    public static SubForm CreateUseItemRamen(RamenRecipe recipe) => new(new ItemsScreen(bowl: recipe));
    public static SubForm CreateUseItemEvent(ItemData item, int value) => new(new ItemWorksScreen(item, value));

    // Town, ranks and months.
    public static SubForm CreateCustomerInfo(IEnumerable<Customer> vec) => new(new GuestScreen([.. vec]));
    public static SubForm CreateHumanCustomerInfo(HumanCustomer human) => new(new GuestScreen([human.GetModel()], walker: human));
    public static SubForm CreateChipInfo(ShopBuild build, ChipModel model) => new(new FacilityScreen(model, build));
    public static SubForm CreateChipInfo(ShopChip chip) => new(FacilityScreen.Of(chip));
    public static SubForm CreateBuildComboList(ShopBuild build) => new(new PairingsScreen(build));
    public static SubForm CreateRankBonus(bool gachaOk) => new(new BonusesScreen(gachaOk));
    public static SubForm CreateChangeRegion(Prefecture prefecture, Action? pay = null) => new(new MapWorkScreen(prefecture, pay: pay));
    public static SubForm CreateExpansionShop(Action? pay = null) => new(new MapWorkScreen(pay: pay));
    public static SubForm CreateExpansionMuseum(Rank.Data d) => new(new MapWorkScreen(upgrade: d));
    public static SubForm CreateMonthlyJudge(int month) => new(new ReportScreen(Math.Max(month % 13, 1)));
    public static SubForm CreateLogPage() => new(new ReportScreen());

    // Contests.
    public static SubForm CreateRallySelect(IEnumerable<RallyData> rallies, int index) => new(new RallySelectScreen(rallies, index));
    public static SubForm CreateRally(RallyData rally) => new(RallyScreen.Of(rally));
    public static SubForm CreateDefeatRivalStore(StoreInfo info, bool defeat, int score) => new(new RivalDefeatScreen(info, defeat ? score : -1));
    public static SubForm CreateRivalEscape(StoreInfo info) => new(new ShopLeavesScreen(info));
    public static SubForm CreatePlayerEscape(StoreInfo info) => new(new ShopLeavesScreen(info));
    public static SubForm CreateFriendEscape(StoreInfo info, bool isSentHome) => new(new ShopLeavesScreen(info, isSentHome));

    // News.
    public static SubForm MakeNews(int id, string arg, int mode = 0) => new(ArticleScreen.Of(apdat_.newsList_[id], arg, isNew: mode != 1));
    public static SubForm CreateTopics(Topics tip) => new(ArticleScreen.Of(tip));
    public static SubForm CreateNoodlesTopicList() => new(new PapersScreen(0));
    public static SubForm CreateSoupTopicsList() => new(new PapersScreen(1));
    public static SubForm MakeEvent(EvMessage ev, string rep) => new(EventScreen.Of(ev, rep));
    public static SubForm MakeEvent(int type, string text, string arg) => new(new EventScreen(apdat_.Replace(text, arg), type));
    public static SubForm CreateGetEvent(int[] get, bool flag) => new(new RewardScreen(new GivenReward(get, flag)));
    public static SubForm CreateGetRankBonus(Rank.Data d, int num) => new(new RewardScreen(new UpgradeReward(d, num)));
    public static SubForm CreateArrivalMaterial(int kind, int[] indexes) => new(new ArrivalScreen(kind, indexes));
    public static SubForm CreateReciveHelp(Help help) => new(new FoundScreen(new HelpNews(help)));
    public static SubForm CreateInvestEndDialog(InvestBuild invest) => new(new FoundScreen(new PlanNews(invest, invest.lv_)));
    public static SubForm CreateFindPrefecture(Prefecture prefecture) => new(new FoundScreen(new PlaceNews(prefecture)));
    public static SubForm CreateWishComplete(Wish wish) => new(new FoundScreen(new WishNews(wish)));
    public static SubForm CreateFindRally(RallyData rally) => new(new NewCompetitionScreen(CompetitionNews.Of(rally)));
    public static SubForm CreateFindReview(Review review) => new(new NewCompetitionScreen(CompetitionNews.Of(review)));
    public static SubForm CreateFindSugorokuMap(SugorokuMapModel map) => new(new NewCompetitionScreen(CompetitionNews.Of(map)));
    public static SubForm CreateFindFes(FesData fes) => new(new NewCompetitionScreen(CompetitionNews.Of(fes)));
    public static SubForm CreateGetReviewPrize(Review review) => new(new ReviewPrizeScreen(review));
    public static SubForm CreateAddExp(int point) => new(new ExperienceScreen(point));
    public static SubForm2 CreateVeduvWeek() => new(new WeekBonusScreen());

    // The program.
    public static SubForm CreateManualPage(Help help) => new(new ChapterScreen(help));
    public static SubForm CreateGoTitle() => new(LeavingScreen.ToTitle());
    public static SubForm CreateAppliEnd() => new(LeavingScreen.ToNothing());
    public static SubForm CreateWeb(string url) => new(LeavingScreen.To(url));
    public static SubForm CreateNotesPage() => CreateWeb(Lib.GetNotesUrl());
    public static SubForm CreatePrivacyPolicy() => CreateWeb(Lib.GetPrivacyUrl());
    public static SubForm CreateThisAppliPage() => CreateWeb(Config.URL_SITE);
    public static SubForm CreateCheckVersion(SubForm next) => new(new VersionScreen(next));
}

/// <summary>The same for the second family of screens.</summary>
public partial class SubForm2
{
    // A shop and its staff.
    public static SubForm2 CreateTableCompati(ShopChip chip) => new(new TableScreen(chip));
    public static SubForm2 CreateSelectClerkMode(StoreInfo store, bool shortCut) => new(new StaffScreen(store, fromTown: shortCut, type: TYPE_SELECT_CLERK_MODE));
    public static SubForm2 CreateUseClerkItem(StoreInfo store) => new(new TrainAllScreen(store));
    public static SubForm2 CreateUseItemClerkList(ItemData item) => new(new StaffListScreen(item));
    public static SubForm2 CreateClerkUseItem(Clerk clerk, ItemData item) => new(ClerkScreen.Of(clerk, item));
    public static SubForm2 CreateEmploymentRecruit(RamenRecipe recipe, int eventType) => new(new RecruitScreen(needs: new(recipe, eventType)));
    public static SubForm2 CreateDisMissal() => new(new FullHouseScreen());
    public static SubForm2 CreateEventChangeList(Clerk clerk, RamenRecipe recipe, int eventType) => new(new SwapScreen(clerk, eventType < 0 ? null : new(recipe, eventType)));
    public static SubForm2 CreateClerkEventTypeList(int eventType, RamenRecipe recipe) => new(new EventClerksScreen(eventType, recipe));
    public static SubForm2 CreateClerkEventParamUp(int eventType) => new(EventGrowthScreen.After(eventType));

    // Bowls, goods and prizes.
    public static SubForm2 CreateNoodleAdd(NoodlesRecipe.WorkNoodles noodles) => new(new NoodleBoostScreen(noodles));
    public static SubForm2 CreateMatometeTopping(RamenRecipe recipe) => new(new ToppingSetsScreen(recipe));
    public static SubForm2 CreateMatometeList(RamenSkill skill, RamenRecipe recipe) => new(new ToppingSetsScreen(recipe, skill, TYPE_MATOMETE_LIST));
    public static SubForm2 CreateRamenanAnalysis(StoreInfo store) => new(new LaboratoryScreen(store));
    public static SubForm2 CreateWairoShop(int mode) => new(new MedalsScreen());
    public static SubForm CreateGachaPrizeList(GachaPanel panel) => new(new PrizeListsScreen(panel));
    public static SubForm CreateGachaPrize(GachaPrize prize) => new(new PrizesScreen(prize));

    // Regions, wishes and the day's news.
    public static SubForm2 CreateRegion(Prefecture prefecture) => new(new RegionScreen(prefecture));
    public static SubForm2 CreateLookRegion(Prefecture? prefecture = null) => new(new RegionScreen(prefecture, onlyLooks: true));
    public static SubForm2 CreateInvestDialog(InvestBuild ib) => new(new InvestScreen(ib));
    public static SubForm2 CreateInvestEnd(InvestBuild invest) => new(new InvestEndScreen(invest));
    public static SubForm2 CreateBuildComboPictureBook() => new(new ComboBookScreen());
    public static SubForm2 CreateCheckWish(RamenRecipe recipe) => new(new CheckWishScreen(recipe));
    public static SubForm2 CreateNotice(string[] notices) => new(new NoticeScreen(notices));

    // Contests and festivals.
    public static SubForm CreateFesResult(Fes festival) => new(new FestivalResultScreen(new(festival)));
    public static SubForm CreateRallyExhibitRamenSelect(RallyData rally, bool isRetry) => new(new EntryScreen(new RallyEntry(rally, isRetry)));
    public static SubForm CreateRallyContinue(int rally) => new(new RallyRetryScreen(apdat_.rallyList_[rally]));
    public static SubForm CreateRivalExhibitRamenSelect(RallyData battle) => new(new EntryScreen(new RallyEntry(battle)));
    public static SubForm CreateSugorokuExhibitRamenSelect(SugorokuMapModel map) => new(new EntryScreen(new BoardEntry(map)));

    // Players.
    public static SubForm2 CreateNewGame(bool takeData = false) => new(new OwnerScreen(isNewGame: true, takeData));
    public static SubForm2 CreatePlayerInfo() => new(new OwnerScreen());
    public static SubForm CreateShowFriendDetail(FriendInfo friend) => new(new FriendVisitScreen(friend));
    public static SubForm CreateFriendForceReturn(StoreInfo storeInfo) => new(new FriendGoodbyeScreen(storeInfo));
    public static SubForm CreateFriendShop(StoreInfo storeInfo) => new(new FriendShopScreen(storeInfo));
}

/// <summary>The same for the kitchens. What is made there is in the form's fields when it has closed.</summary>
public class CreateForm : SubForm
{
    public CreateForm(int type) : base(type)
    {
    }

    private CreateForm(Screen screen) : base(screen)
    {
    }

    public static CreateForm TutorialCookNoodles() => new(new NoodleScreen(isLesson: true));
    public static CreateForm TutorialCookSoup(NoodlesRecipe noodles) => new(new SoupScreen(isLesson: true));
    public static CreateForm TutorialCookRamen(NoodlesRecipe noodles, SoupRecipe soup) => new(new BowlScreen(noodles, soup, isLesson: true));
    public static CreateForm CouseCookNoodles(object obj) => new(new NoodleScreen(leadsOn: true, occasion: obj));
    public static CreateForm CouseCookSoup(NoodlesRecipe noodles, object obj) => new(new SoupScreen(leadsOn: true, noodles: noodles, occasion: obj));
    public static CreateForm CouseCookRamen(NoodlesRecipe noodles, SoupRecipe soup, SubForm form, object obj) => new(new BowlScreen(noodles, soup, receiver: form, occasion: obj));
    public static CreateForm CreateCookSoupList(int now, int max) => new(new OldSoupsScreen(max - now));
    public static CreateForm CreateEditMenuCookRamen(object obj) => new(new BowlScreen(occasion: obj));
    public static CreateForm CreateEditTopping(RamenRecipe recipe, Bowl[] bowl) => new(new ToppingScreen(recipe, bowl));

    /// <summary>What the ready-made goods cost of which none is held.</summary>
    public int GetCookRamenCost() => ((BowlScreen)Screen).Cost;

    public int GetCookRamenStamina() => ((BowlScreen)Screen).Stamina;
}

/// <summary>The same for the medal shop, mostly for something that is needed just now.</summary>
public sealed class BillingForm : SubForm
{
    public const int TYPE_EX_SHOP = 905, TYPE_EX_SHOP_CHECK = 907;

    public BillingForm(int type) : base(type)
    {
    }

    private BillingForm(Screen screen) : base(screen)
    {
    }

    public static BillingForm CreateBuyMoney(long need) => new(new MedalShopScreen(MedalItem.TYPE_MONEY, need));
    public static BillingForm CreateBuyPoint(long need) => new(new MedalShopScreen(MedalItem.TYPE_POINT, need));
    public static BillingForm CreateBuyRankBonus() => new(new MedalShopScreen(item => item == MedalItem.rankBonus_));
    public static BillingForm CreateBuyRoomAdd() => new(new MedalShopScreen(MedalItem.TYPE_ROOM_ADD));
    public static BillingForm CreateSugorokuConfig() => new(new MedalShopScreen(MedalItem.TYPE_SUGOROKU_CONFIG));
    public static BillingForm CreateBuyPointLimitUp() => new(new MedalShopScreen(MedalItem.TYPE_POINT_LIMIT_UP));
    public static BillingForm CreateExShopCheck(MedalItem item) => new(new BundleScreen(item));
}

/// <summary>The same for the prize machine.</summary>
public class GachaForm : SubForm
{
    public GachaForm() : base(new MachineScreen())
    {
    }

    private GachaForm(Screen screen) : base(screen)
    {
    }

    public static GachaForm CreateGachaTutorial() => new(new MachineScreen(isLesson: true));
}
