using data;
using form;
using game;
using Noren.Host;

namespace Noren.Tests;

/// <summary>What he decides at the end of a month, and whatever has no file of its own: ranks, exams, plans, moving and menus.</summary>
internal sealed partial class RegionRun
{
    /// <summary>What a rank's points are spent on first.</summary>
    private static readonly int[] wanted_ =
    [
        Rank.TYPE_RECRUIT, Rank.TYPE_MAIN_STORE_LVUP, Rank.TYPE_INVEST_UP, Rank.TYPE_STORE_ADD, Rank.TYPE_EXTENSION, Rank.TYPE_TOPPING_UP, Rank.TYPE_SOUP_MATERIAL_UP,
        Rank.TYPE_LINE_FLOOR, Rank.TYPE_STAMINA_UP, Rank.TYPE_MAP_CHIP, Rank.TYPE_POINT_UP,
    ];

    /// <summary>Of somebody who renounces cooking.</summary>
    private const int BOWLS_IN_ALL = 5;

    private const int SEASON = 3, FIRST_BOWLS = 4, SAVINGS = 2000, POINTS_KEPT = 30, POINTS_OF_LESSON = 40, TRIES = 100;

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
            var known = Player.GetAllRecipe().ToHashSet();
            Open(new BowlScreen(
                Player.noodlesRecipes_.MaxBy(noodles => noodles.GetScore()), Player.soupRecipe_.MaxBy(soup => (soup.GetFeatureIndex() == LikedSoup, soup.GetScore()))));
            // It may be on a menu already.
            if (isForContest && Player.GetAllRecipe().FirstOrDefault(bowl => !known.Contains(bowl)) is { } cooked)
            {
                Simplify(cooked);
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
}
