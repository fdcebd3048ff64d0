using data;
using ext.util;
using game;

namespace Noren.Tests;

/// <summary>Whom he hires, trains and takes along to contests.</summary>
internal sealed partial class RegionRun
{
    private const int BEGINNERS_PAY = 1000, USES_IN_MONTH = 5;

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

    private static void Pay(Clerk clerk)
    {
        var (kind, price) = (clerk.GetEmploymentCost()[0], clerk.GetEmploymentCost()[1]);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, kind == Clerk.COST_TYPE_MONEY ? -price : 0);
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, kind == Clerk.COST_TYPE_MEDAL ? -price : 0);
    }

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
}
