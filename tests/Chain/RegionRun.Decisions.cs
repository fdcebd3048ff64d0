using data;
using ext.util;
using form;
using game;
using main;
using Noren.Host;

namespace Noren.Tests;

internal sealed partial class RegionRun
{
    /// <summary>What a rank's points are spent on first.</summary>
    private static readonly int[] wanted_ =
    [
        Rank.TYPE_RECRUIT, Rank.TYPE_MAIN_STORE_LVUP, Rank.TYPE_INVEST_UP, Rank.TYPE_STORE_ADD, Rank.TYPE_EXTENSION, Rank.TYPE_TOPPING_UP, Rank.TYPE_SOUP_MATERIAL_UP,
        Rank.TYPE_LINE_FLOOR, Rank.TYPE_STAMINA_UP, Rank.TYPE_MAP_CHIP, Rank.TYPE_POINT_UP,
    ];

    private static readonly int[] drivesWith_ = [Card.TYPE_POINT_MUL, Card.TYPE_OFFER_MUL, Card.TYPE_DICE_3, Card.TYPE_DICE_2];

    /// <summary>Of somebody who renounces cooking.</summary>
    private const int BOWLS_IN_ALL = 5;

    private const int SEASON = 3, FIRST_BOWLS = 4, SAVINGS = 2000, POINTS_KEPT = 30, POINTS_OF_LESSON = 40, BEGINNERS_PAY = 1000, TRIES = 100, STAFF_OF_BRANCH = 45_000, RALLY_STEPS = 1000, USES_IN_MONTH = 5;

    /// <summary>Of the grades that a bowl is promised before a contest: with less he stays at home and cooks.</summary>
    private const int PROMISING = 2;

    /// <summary>After half a year without winning a rally he tries it with any chance.</summary>
    private const int DARING = 1, HALF_YEAR = 6;

    /// <summary>So small a part of his purse is worth a try.</summary>
    private const int TRIFLE = 8;

    /// <summary>When a rally came up, or was lost last.</summary>
    private readonly Dictionary<RallyData, int> waitsSince_ = [];

    /// <summary>He saves for the cheapest plan that he could pay for otherwise.</summary>
    private static int PointsKept => Region.invests_.Where(plan => plan.isListup() && !plan.IsExe() && plan.GetCostData().GetCostMoney() < Player.GetMoney() - SAVINGS)
        .Select(plan => plan.GetCostData().GetCostPoint()).DefaultIfEmpty(POINTS_KEPT).Min() + POINTS_OF_LESSON;

    private static int LikedSoup => Player.GetPrefecture().GetEnableCustomer().GroupBy(guest => guest.ramen_[Customer.RAMEN_S_TYPE]).MaxBy(kind => kind.Count()).Key;

    /// <summary>All his bowls, in the order in which he made them.</summary>
    private readonly List<RamenRecipe> made_ = [];

    private void Decide()
    {
        if (temperament_ == Temperament.Lazy && months_ % SEASON != 0)
        {
            return;
        }
        // Whoever cooked at his contests before is asked first, while there are medals.
        FindTeam();
        if (temperament_ > Temperament.Lazy)
        {
            SpendMedals();
            Refresh();
        }
        SpendRankPoints();
        MoveOn();
        Found();
        Employ();
        if (Does(Renounced.People))
        {
            Renew();
        }
        TakeExam();
        Invest();
        if (temperament_ > Temperament.Lazy)
        {
            Strengthen();
        }
        if (Does(Renounced.People))
        {
            Train();
            Build();
        }
        HoldRally();
        FightRival();
        DriveRoad();
        if (temperament_ > Temperament.Lazy && Does(Renounced.Equipment))
        {
            Equip();
            FillKitchen();
            Furnish();
            ServeSides();
            HandOutFlyers();
            PlayMachine();
            VisitDoctor();
        }
        if (temperament_ > Temperament.Lazy)
        {
            HoldFestival();
        }
        if (Does(Renounced.People))
        {
            SendCookHome();
        }
        if (Does(Renounced.Cooking) || Player.count_[Player.COUNT_CREATE_RAMEN] < BOWLS_IN_ALL)
        {
            CookSomething();
        }
        made_.AddRange(Player.ramenRecipe_.Except(made_));
        WriteMenus();
    }

    private bool Does(Renounced what) => (renounced_ & what) == 0;

    private void CookSomething()
    {
        if (temperament_ > Temperament.Lazy && Player.CheckEventFlag(Player.FLAG_OPEN_S_N_CREATE))
        {
            CookForGuests();
        }
        else
        {
            Cook();
        }
    }

    private void Open(Screen screen, params Key[] keys)
    {
        play_.Open(screen);
        foreach (var key in keys)
        {
            play_.Tap(key);
            play_.Step(4);
        }
        owner_.Answer();
    }

    private void SpendRankPoints()
    {
        if (!Player.CheckEventFlag(Player.FLAG_RANK_BONUS))
        {
            return;
        }
        for (int tries = 0; tries < 5; tries++)
        {
            var offers = Hub.rankList_.OrderBy(rank => rank.sortID_).SelectMany(rank => rank.data_).Where(bonus => bonus.IsLineup()).ToList();
            // He takes what he wants most of all that he can pay, but saves if something better is only a rank away. Another shop isn't that while one has no room in town.
            int points = Player.rankUpBonusPoint_.Get() + RankGain.POINTS;
            bool hasShop = Hub.storeDataList_.Any(kind => kind.GetNum() > 0);
            var best = offers.Where(bonus => wanted_.Contains(bonus.GetTypeA()) && bonus.GetPointCost() <= points && !(hasShop && bonus.GetTypeA() == Rank.TYPE_STORE_ADD))
                .MinBy(bonus => Array.IndexOf(wanted_, bonus.GetTypeA()));
            if (best == null || Player.rankUpBonusPoint_.Get() < Math.Max(best.GetPointCost(), 1))
            {
                return;
            }
            var list = play_.Open(new BonusesScreen(true));
            play_.Step(4);
            owner_.Listen();
            list.select_ = offers.IndexOf(best);
            play_.Step(3);
            play_.Tap(Key.Enter);
            play_.Step(4);
            owner_.Answer();
        }
    }

    /// <summary>A new bowl now and then, with noodles and soup of his own as soon as he can make them.</summary>
    private void Cook()
    {
        int bowls = Player.count_[Player.COUNT_CREATE_RAMEN];
        bool ownKitchen = Player.CheckEventFlag(Player.FLAG_OPEN_S_N_CREATE);
        if (!Player.CheckEventFlag(Player.FLAG_OPEN_CREATE) || Player.GetMoney() < SAVINGS
            || Player.GetStamina() < Player.GetStaminaMax() / 2 && (bowls > FIRST_BOWLS || ownKitchen))
        {
            return;
        }
        if (ownKitchen && Player.count_[Player.COUNT_CREATE_NOODLE] <= bowls / 4)
        {
            Open(new NoodleScreen());
        }
        else if (ownKitchen && Player.count_[Player.COUNT_CREATE_SOUP] <= bowls / 4)
        {
            // He goes along the shelf to what tastes most of the soup that people here like.
            var goods = Hub.soupMaterialList_.Where(material => material.GetNum() > 0 || material.stockFlag_ == 0).ToList();
            int best = goods.IndexOf(goods.MaxBy(material => material.GetParam(LikedSoup)));
            Open(new SoupScreen(), [.. Enumerable.Repeat(Key.Right, best)]);
        }
        else
        {
            bool isForContest = IsForContest;
            Open(new BowlScreen(
                Player.noodlesRecipes_.MaxBy(noodles => noodles.GetScore()), Player.soupRecipe_.MaxBy(soup => (soup.GetFeatureIndex() == LikedSoup, soup.GetScore()))));
            if (isForContest && Player.count_[Player.COUNT_CREATE_RAMEN] > bowls)
            {
                Simplify(Player.ramenRecipe_.LastElement());
            }
        }
    }

    /// <summary>Every other bowl is for the next rally or road, if there is one; else every fourth for rivals and festivals.</summary>
    private static bool IsForContest => Player.count_[Player.COUNT_CREATE_RAMEN]
        % (Hub.rallyList_.Any(rally => rally.IsListUp() && !rally.IsWin()) || Region.sugoroku_.Any(road => road.find_ == 0 && road.clear_ != 0) ? 2 : 4) == 0;

    /// <summary>What the cook can't manage is worth a quarter at a contest, so that the hardest toppings stay in the kitchen.</summary>
    private static void Simplify(RamenRecipe bowl)
    {
        while (bowl.topping_.Size() > 0 && IsTooHard(bowl) && bowl.RemoveTopping(Enumerable.Range(0, bowl.topping_.Size()).MaxBy(i => bowl.topping_.Get(i).GetMaterial().GetDifficult()), true))
        {
        }
    }

    /// <summary>Menus on which as many people here as possible find what they like. What the cooks there would spoil counts little.</summary>
    private static void WriteMenus()
    {
        var guests = Player.GetPrefecture().GetEnableCustomer().ToArray();
        foreach (var shop in Shops)
        {
            foreach (var bowl in shop.menu_.ToList())
            {
                shop.menu_.Remove(bowl);
                Player.ramenRecipe_.Add(bowl);
            }
            var found = new double[guests.Length];
            for (int i = 0; i < shop.GetBaseModelData().menuNum_ && Player.ramenRecipe_.Size() > 0; i++)
            {
                var (best, worth) = Player.ramenRecipe_.Select(bowl => (bowl, Worth: WorthOf(bowl, shop))).MaxBy(one => one.Worth.Select((worth, guest) => Math.Max(worth, found[guest])).Sum());
                found = [.. worth.Select((worth, guest) => Math.Max(worth, found[guest]))];
                Player.ramenRecipe_.Remove(best);
                shop.AddMenu(best);
            }
        }

        double[] WorthOf(RamenRecipe bowl, StoreInfo shop)
        {
            int spoilt = shop.CheckDifficult(bowl) == null ? 1 : 4;
            return Array.ConvertAll(guests, guest => Judge(bowl, guest) / spoilt);
        }
    }

    /// <summary>A branch in town, where there is room and money for one.</summary>
    private static void Found()
    {
        var town = Player.museumShopMap_;
        var kind = Player.CheckEventFlag(Player.FLAG_MAP_CHANGE) ? Hub.storeDataList_.LastOrDefault(kind => kind.GetNum() > 0 && kind.buildCost_ + STAFF_OF_BRANCH < Player.GetMoney() && FindSite(kind) != null) : null;
        if (kind == null || FindSite(kind) is not { } site)
        {
            return;
        }
        town.BuildStore(site, kind.id_, 1, 1);
        var shop = town.GetStore(site);
        while (shop.waitFloors_.Size() < Player.state_[Player.STATE_LINE_FLOOR].Get() && town.GetSetWaitFloorList(shop) is { } free && !free.IsEmpty())
        {
            shop.AddWaitFloor(town.GetMapChip(free.Get(0)[0], free.Get(0)[1]));
        }
        kind.Add(-1);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, -kind.buildCost_);
        town.UpdataMapInfo();
    }

    private static ShopChip FindSite(StoreData kind) =>
        Player.museumShopMap_.mapchips_.SelectMany(row => row).FirstOrDefault(chip => Player.museumShopMap_.HasRoomFor(kind, chip, false));

    /// <summary>The best whom the player can pay, for every free place.</summary>
    private void Employ()
    {
        foreach (var shop in Shops.Where(shop => shop.AddClerkCheck()).ToList())
        {
            while (shop.AddClerkCheck() && FindClerk(isCheap: shop.clerk_.Size() < 2 || !Does(Renounced.People), TradeFor(shop)) is { } clerk && CanKeep(clerk))
            {
                Pay(clerk);
                var job = Job.For(clerk, shop);
                shop.AddClerk(clerk, true).Job = job;
            }
        }
    }

    /// <summary>Whoever lags far behind what money can buy makes room, one a month.</summary>
    private void Renew()
    {
        var weakest = Shops.SelectMany(shop => shop.clerk_).MinBy(Ability);
        if (weakest != null && FindClerk(trade: weakest.mainCategory_ == HumanClerk.MAIN_CATEGORY_COOKING ? ClerkCreate.CREATE_COOK : ClerkCreate.CREATE_SERVICE) is { } better && CanKeep(better)
            && better.GetParam(Clerk.PARAM_COOK) + better.GetParam(Clerk.PARAM_SERVICE) + better.GetParam(Clerk.PARAM_SPEED) > 2 * Ability(weakest))
        {
            var old = weakest.clerk_;
            Pay(better);
            Player.waitingRoom_.Add(better);
            Player.Exchange(better, weakest, -1);
            Player.Dismiss(old, null);
        }

        static int Ability(HumanClerk clerk) => clerk.GetParam(Clerk.PARAM_COOK) + clerk.GetParam(Clerk.PARAM_SERVICE) + clerk.GetParam(Clerk.PARAM_SPEED);
    }

    /// <summary>Whoever is missed most there.</summary>
    private static int TradeFor(StoreInfo shop) => shop.GetMissingStaff() == null && shop.GetLackShare(Lack.Waiter) > shop.GetLackShare(Lack.Cook) ? ClerkCreate.CREATE_SERVICE : ClerkCreate.CREATE_COOK;

    /// <param name="isCheap">A shop needs two before anybody good comes.</param>
    private static Clerk FindClerk(bool isCheap = false, int trade = ClerkCreate.CREATE_COOK) =>
        Hub.clerkCreateList_.Where(template => isCheap ? template == Hub.clerkCreateList_[0] : template.find_ == 0)
            .Select(template => template.Create(trade)).LastOrDefault(clerk => CanPay(clerk, isCheap ? 1 : 2));

    /// <summary>Good people want their pay every month: a fifth of what the shops sell is enough.</summary>
    private bool CanKeep(Clerk clerk) => Player.GetAllClerk().Sum(one => one.salary_) + clerk.salary_ <= Math.Max(sales_ / 5, BEGINNERS_PAY);

    /// <param name="part">Of his money he spends as much as one of so many parts on somebody.</param>
    private static bool CanPay(Clerk clerk, int part = 2) => clerk.GetEmploymentCost() is var cost
        && cost[1] <= (cost[0] == Clerk.COST_TYPE_MONEY ? Math.Max(Player.GetMoney() - SAVINGS, 0) / part : Player.GetMedalNum());

    /// <summary>Points that no plan needs make everybody better at his trade: he gets a master, and then whatever helps him.</summary>
    private void Train()
    {
        foreach (var worker in Shops.SelectMany(shop => shop.clerk_).OrderBy(worker => worker.mainCategory_ != HumanClerk.MAIN_CATEGORY_COOKING).ToList())
        {
            int ability = worker.mainCategory_ == HumanClerk.MAIN_CATEGORY_COOKING ? Clerk.PARAM_COOK : Clerk.PARAM_SERVICE;
            var clerk = worker.clerk_;
            var master = Hub.masterList_.Where(master => master.find_ == 0).MaxBy(master => master.growth_[ability]);
            if (clerk.GetMaster() == null && TryPay(clerk.ChangeMasterCost(master)))
            {
                clerk.BecomePupil(master);
            }
            var item = Hub.itemList_.First(item => item.stockFlag_ == 0 && item.CheckClerkParamUp(ability));
            for (int uses = 0; uses < USES_IN_MONTH && clerk.GetAddParam(ability) < item.clerkLimit_ && TryPay(item.GetShopBuyPrice()); uses++)
            {
                Training.With(item, 1, clerk);
            }
        }
        TeachChampion();

        bool TryPay(int points)
        {
            bool pays = Player.GetResearchPoint() - points >= PointsKept;
            if (pays)
            {
                Player.AddResearchPoint(-points);
                Ponder(ANSWERS);
            }
            return pays;
        }
    }

    /// <summary>Scrolls, some of them for medals, take the best cook through his master's class.</summary>
    private void TeachChampion()
    {
        var champion = Player.waitingRoom_.Concat(HomeCooks.Select(cook => cook.clerk_)).MaxBy(Skill);
        var master = Hub.masterList_.Where(master => master.find_ == 0).MaxBy(master => master.growth_[Clerk.PARAM_COOK]);
        if (champion == null)
        {
            return;
        }
        if (champion.GetMaster() != master || champion.IsLvMax())
        {
            int price = champion.ChangeMasterCost(master);
            if (Player.GetResearchPoint() < price)
            {
                return;
            }
            Player.AddResearchPoint(-price);
            champion.BecomePupil(master);
        }
        for (int i = 0; i < SCROLLS_AT_ONCE && TryBuy(Array.Find(Hub.medalList_, good => good.GetSingleItem() == Scroll), MEDALS_TO_SPARE); i++)
        {
        }
        while (!champion.IsLvMax() && Scroll.GetNum() > 0)
        {
            Scroll.Add(-1);
            champion.AddBaseExp((int)champion.GetLvExp(champion.GetLv() + 1, champion.GetMasterNum()));
            Ponder(ANSWERS);
        }
    }

    /// <summary>Whatever is there for the town is put up there, and one of each that can be bought.</summary>
    private static void Build()
    {
        var town = Player.museumShopMap_;
        foreach (var model in Hub.chipModelList_.Where(model => model.type_ == ChipModel.TYPE_BUILD && model.find_ == 0).ToList())
        {
            while (Player.CheckEventFlag(Player.FLAG_MAP_CHANGE) && IsLeft(model) && model.buildCost_ < Spare / 4 && FindSite(model) is { } site)
            {
                site.Build(town, model.id_, 1, 1);
                model.Add(-1);
                Player.AddMoney(Player.MONEY_TYPE_OTHER, -model.buildCost_);
                town.UpdataMapInfo();
            }
        }

        bool IsLeft(ChipModel model) => model.noNumLimit_ == Lib.NO ? model.GetNum() > 0 : town.builds_.All(chip => chip.building_.GetModel() != model);
    }

    /// <summary>Buildings that stand together help each other.</summary>
    private static ShopChip FindSite(ChipModel model)
    {
        var town = Player.museumShopMap_;
        var others = town.builds_.Where(other => other.building_.GetModel().type_ == ChipModel.TYPE_BUILD).ToList();
        return town.mapchips_.SelectMany(row => row).Where(chip => chip.building_ == null && chip.store_ == null
                && town.CheckBuild(model, chip.GetAX(), chip.GetAY(), 1) && town.BuildArea(model, chip.GetAX(), chip.GetAY(), 1).IsEmpty())
            .MinBy(chip => others.Sum(other => Lib.Length(chip.GetAX(), chip.GetAY(), other.GetAX(), other.GetAY())));
    }

    /// <summary>Where most people don't know his shop yet.</summary>
    private static Prefecture Next => Region.GetEnablePrefecture().Where(place => place.find_ == 0 && place != Player.GetPrefecture())
        .MaxBy(place => (Strangers(place) + 1) * place.GetVibrancyRatio());

    /// <summary>Where nearly everybody eats with him already, he saves for the plan that brings others most cheaply.</summary>
    private static InvestBuild Wanted => Region.GetEnablePrefecture().Sum(Strangers) > 1 ? null
        : Region.invests_.Where(plan => plan.isListup() && !plan.IsExe() && BringsGuest(plan)).MinBy(plan => plan.GetCostData().GetCostMoney());

    /// <summary>What he may spend on things that can wait.</summary>
    private static long Spare => Player.GetMoney() - SAVINGS - (Wanted?.GetCostData().GetCostMoney() ?? 0);

    private static bool BringsGuest(InvestBuild plan) => plan.GetScript() is [InvestBuild.SCR_CUSTOMER, ..];

    private static int Strangers(Prefecture place) => place.GetEnableCustomer().Count(guest => !guest.IsRegular());

    /// <summary>Supports towns, first where people would come from, but keeps what it costs to leave a tired street, and saves for an exam that he is ready for and can soon pay.</summary>
    private void Invest()
    {
        int kept = SAVINGS + (Next?.cost_ ?? 0);
        kept += Player.GetCharengeGradeRank() is { } exam && exam.cost_ < 2 * Player.GetMoney() && Player.MeetsTerms(exam) ? exam.cost_ : 0;
        foreach (var plan in Region.invests_.Where(plan => plan.isListup() && !plan.IsExe()).OrderBy(plan => (!BringsGuest(plan), plan.GetCostData().GetCostMoney())).ToList())
        {
            var cost = plan.GetCostData();
            bool isRoom = Region.invests_.Count(one => one.IsExe()) < Player.state_[Player.STATE_INVEST_NUM].Get();
            if (isRoom && cost.GetCostMoney() < (BringsGuest(plan) ? Player.GetMoney() : Spare) - kept && cost.GetCostPoint() <= Player.GetResearchPoint())
            {
                Open(new InvestScreen(plan), Key.Enter);
            }
        }
    }

    private void TakeExam()
    {
        if (Player.IsCharengeGradeRank())
        {
            Open(new ExamScreen(), Key.Enter);
        }
    }

    private const int TIRED_AFTER = 5;

    private int regulars_, lastRegular_;

    /// <summary>Where everybody is a regular, or nobody becomes one any more, the shop is no longer needed: it moves to where most people don't know it yet.</summary>
    private void MoveOn()
    {
        int regulars = Region.GetAllRegularCount();
        (regulars_, lastRegular_) = regulars > regulars_ ? (regulars, months_) : (regulars_, lastRegular_);
        // Nobody comes any more where a street has had enough.
        bool isEmpty = Player.GetPrefecture().GetVibrancyRatio() < Prefecture.WARNING_RATIO / 2, isTired = isEmpty || months_ - lastRegular_ >= TIRED_AFTER;
        var next = Next;
        if ((isTired || Strangers(Player.GetPrefecture()) == 0) && next != null && (isEmpty || Strangers(next) > 0) && next.cost_ < Player.GetMoney() - SAVINGS && Player.ChangePrefecture(next.id_))
        {
            Player.AddMoney(Player.MONEY_TYPE_OTHER, -next.cost_);
            lastRegular_ = months_;
            diary_.Tell($"moves to {next.name_}");
        }
    }

    /// <summary>Enters the first rally that isn't won yet and for which he has a bowl.</summary>
    private void HoldRally()
    {
        foreach (var rally in Hub.rallyList_.Where(rally => rally.IsListUp() && !rally.IsWin() && rally.gradeRank_ <= Player.gradeRankIndex_).ToList())
        {
            waitsSince_.TryAdd(rally, months_);
            if (Player.GetStamina() >= rally.GetStamina() && Hold(rally, months_ - waitsSince_[rally] < HALF_YEAR ? PROMISING : DARING))
            {
                waitsSince_[rally] = months_;
                return;
            }
        }
    }

    /// <summary>Challenges the first rival in the town whom he can beat.</summary>
    private void FightRival()
    {
        foreach (var shop in Player.museumShopMap_.stores_.Where(store => store.IsEnemyStore() && !store.IsClosed).ToList())
        {
            var rival = shop.Rival.GetModel();
            int beaten = rival.killNum_, stake = rival.GetBattleCost();
            if ((Does(Renounced.Rivals) || rival.super_ == 0) && Player.GetMoney() / 2 > stake && RallyData.CreateBattle(shop) is { } battle
                && Hold(battle, Player.GetMoney() / TRIFLE > stake ? DARING : PROMISING))
            {
                diary_.TellBattle(rival, rival.killNum_ > beaten);
                return;
            }
        }
    }

    /// <summary>Competes with the bowl that has the best chances, if they are good enough.</summary>
    private bool Hold(RallyData rally, int grade = PROMISING)
    {
        if (!FindTeam())
        {
            return false;
        }
        var entry = new RallyEntry(rally);
        var best = entry.RankBowls()[0];
        if (best.Forecast.Grade < grade)
        {
            if (months_ % MONTHS == 0)
            {
                Regret(rally.name_, best.Entry.Recipe, best.Forecast);
            }
            return false;
        }
        entry.Bowl = best.Entry.Recipe;
        diary_.Tell($"for {rally.name_}, bowl {made_.IndexOf(entry.Bowl) + 1} of {made_.Count}: {entry.Bowl.GetTaste(false)} + {entry.Bowl.GetCharm(false)}, {best.Forecast.Score} %, {entry.Bowl.GetDifficult()} hard for a cook of {Player.waitingRoom_.Max(Skill)}");
        RallyScreen.Hold(rally);
        for (int i = 0; i < RALLY_STEPS && play_.Top != Hub.frmGame_ && play_.Top is not SubForm { type_: SubForm.TYPE_RANK_UP_BONUS }; i++)
        {
            // Who has lost isn't asked to try again at once.
            play_.Tap(play_.Top is SubForm { type_: SubForm.TYPE_RALLY } ? Key.Enter : i % 4 == 3 ? Key.Escape : Key.Enter);
            play_.Step(20);
            Compete(20 / PACE);
        }
        owner_.Leave();
        return true;
    }

    /// <summary>Tells what the best bowl lacks. One that is too hard for the cook is worth a quarter.</summary>
    private void Regret(string contest, RamenRecipe bowl, Forecast forecast) => diary_.Tell($"no bowl for {contest}: the best one has {bowl.GetTaste(false)} + {bowl.GetCharm(false)}, outlook {forecast.Grade} of 3, {forecast.Score} %"
        + (Player.waitingRoom_.Max(Skill) is var skill && skill < bowl.GetDifficult() ? $", too hard for the cook: {bowl.GetDifficult()} of {skill}" : ""));

    /// <summary>The best cook whom the player can pay waits in the staff room for events; nobody else spoils his work.</summary>
    private bool FindTeam()
    {
        if (Does(Renounced.People) && HomeCooks.LastOrDefault() is { } cook && Substitute is { } substitute && Skill(cook.clerk_) > Skill(substitute))
        {
            Player.Exchange(substitute, cook, -1);
        }
        var best = Player.waitingRoom_.MaxBy(Skill);
        var others = Player.takeClerk_.Where(clerk => CanPay(clerk)).Append(FindClerk(isCheap: !Does(Renounced.People))).Where(clerk => clerk != null);
        if (others.MaxBy(clerk => clerk.GetParam(Clerk.PARAM_COOK)) is { } better && better.GetParam(Clerk.PARAM_COOK) > (best?.GetParam(Clerk.PARAM_COOK) ?? 0) * 3 / 2)
        {
            Pay(better);
            Player.takeClerk_.Remove(better);
            Player.waitingRoom_.Add(better);
            best = better;
        }
        foreach (var clerk in Player.waitingRoom_)
        {
            Array.Fill(clerk.event_, clerk == best ? Lib.YES : Lib.NO);
        }
        return best != null;
    }

    private static int Skill(Clerk clerk) => clerk.GetParam(Clerk.PARAM_COOK);

    /// <summary>Who cooks in the head shop, the best one last.</summary>
    private static List<HumanClerk> HomeCooks => [.. Player.GetMainShopInfo().clerk_.Where(worker => worker.Job.IsCooking).OrderBy(worker => Skill(worker.clerk_))];

    /// <summary>The best cook who has nothing to do.</summary>
    private static Clerk Substitute => Player.waitingRoom_.Where(clerk => Player.GetEngagement(clerk) == null).MaxBy(Skill);

    /// <summary>Between contests the best cook stands at the stove of the head shop. Who can't cook what he can waits at the tables there.</summary>
    private void SendCookHome()
    {
        // Who waits for a contest costs nothing, who works is paid.
        if (Substitute is { } champion && HomeCooks is [var weakest, ..] && Skill(champion) > Skill(weakest.clerk_) && champion.salary_ <= Math.Max(sales_ / 5, BEGINNERS_PAY))
        {
            Player.Exchange(champion, weakest, -1);
        }
        var cooks = HomeCooks;
        foreach (var helper in cooks.SkipLast(1).Where(helper => Skill(helper.clerk_) * 3 / 2 < Skill(cooks[^1].clerk_)))
        {
            helper.Job = Job.Orders;
        }
    }

    private static void Pay(Clerk clerk)
    {
        var (kind, price) = (clerk.GetEmploymentCost()[0], clerk.GetEmploymentCost()[1]);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, kind == Clerk.COST_TYPE_MONEY ? -price : 0);
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, kind == Clerk.COST_TYPE_MEDAL ? -price : 0);
    }

    /// <summary>Plays what sells more, and throws.</summary>
    private static void Move(Sugoroku drive)
    {
        var truck = drive.PlayersCar;
        var card = drive.IsChoosing ? Array.Find(Hub.cardList_, card => card.find_ == 0 && drivesWith_.Contains(card.type_) && truck.GetObjection(card) == null) : null;
        if (card == null)
        {
            drive.Throw();
            return;
        }
        drive.Play(card);
    }

    /// <summary>The dearest part of each kind that the player can pay.</summary>
    private static void FitOutTruck()
    {
        for (int kind = 0; kind < CarParts.TYPE_LIST.Length; kind++)
        {
            var best = Hub.carPartsList_.Where(part => part.type_ == kind && (part.find_ == 0 || part.isCustom() && part.cost_ < Player.GetMoney() / 4)).MaxBy(part => part.cost_);
            if (best.find_ != 0)
            {
                best.find_ = 0;
                Player.AddMoney(Player.MONEY_TYPE_OTHER, -best.cost_);
            }
            Player.carData_.setModel(best);
        }
    }

    /// <summary>Drives the next road to its end.</summary>
    private void DriveRoad()
    {
        var board = Region.sugoroku_.FirstOrDefault(board => board.find_ == 0 && board.clear_ != 0);
        if (board == null || Player.sugoroku_ != null || Player.GetStamina() < board.stamina_ || !FindTeam())
        {
            return;
        }
        var bowls = new BoardEntry(board).RankBowls();
        if (bowls[0].Forecast.Grade < PROMISING)
        {
            if (months_ % MONTHS == 0)
            {
                Regret(board.name_, bowls[0].Entry.Recipe, bowls[0].Forecast);
            }
            return;
        }
        Player.GetEventRecipe()[Clerk.EVENT_SUGOROKU] = bowls[0].Entry.Recipe;
        FitOutTruck();
        Sugoroku.Start(board);
        for (int i = 0; i < 20_000 && Player.sugoroku_ != null; i++)
        {
            Compete(Player.sugoroku_.IsChoosing ? TURN_OF_ROAD : 0);
            Move(Player.sugoroku_);
            Player.sugoroku_.SkipTurn();
            play_.Step();
            owner_.Answer();
        }
        if (board.clear_ != 0)
        {
            diary_.Tell($"road lost: {board.name_}");
        }
    }
}
