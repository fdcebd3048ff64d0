using data;
using game;
using Xunit;
using zanvo.vexa.util;
using static Noren.Tests.Pantry;

namespace Noren.Tests;

/// <summary>What shops, clerks, rivals and trends do to a bowl.</summary>
public sealed class ShopBowlTests : IDisposable
{
    private readonly Pantry pantry = new();
    private readonly StoreInfo store = new();
    private readonly RamenRecipe bowl = Bowl();

    public ShopBowlTests()
    {
        Hub.bowlList_ = Rows(new Bowl { effect_ = RamenRecipe.PARAM_FLAVOR });
        Hub.eventSkillList_ = Rows(
            new EventSkill { type_ = EventSkill.TYPE_SOUP_MISO, effect_ = 7 }, new EventSkill { type_ = EventSkill.TYPE_MAN, effect_ = 4 },
            new EventSkill { type_ = EventSkill.TYPE_MAIN_OIL, effect_ = 50 });
        bowl.parent_ = store;
        bowl.param_ = [100, 200, 300, 400];
    }

    public void Dispose() => pantry.Dispose();

    [Fact]
    public void BowlsAndClerksOfTheShopRaiseParameters()
    {
        bowl.finishEffect_[FinishSkill.TYPE_FLAVOR] = 1;
        Assert.Equal([100, 241, 300, 400], Params(false));
        AddClerk(ClerkSkill.TYPE_QUALITY_UP, 10);
        AddClerk(ClerkSkill.TYPE_QUALITY_UP, 5);
        store.clerk_.Add(new HumanClerk());
        Assert.Equal([115, 271, 345, 460], Params(false));
    }

    [Fact]
    public void RivalsLowerWhatTheyAreKnownFor()
    {
        pantry.Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        pantry.Player.EventFlagOn(Player.FLAG_APPEAR_RIVAL_STORE);
        pantry.Player.museumShopMap_ = new ShopMap();
        var rival = new StoreInfo { enemyInfo_ = new EnemyStore() };
        rival.enemyInfo_.menu_.Add(new EnemyStoreModel.Menu { genre_ = 1, sub1_ = 0, sub2_ = 3, impact_ = 30 });
        rival.enemyInfo_.menu_.Add(new EnemyStoreModel.Menu { genre_ = 1, sub1_ = 2, sub2_ = 2, impact_ = 5 });
        pantry.Player.museumShopMap_.stores_.Add(rival);
        pantry.Player.museumShopMap_.stores_.Add(store);
        Assert.Equal([70, 240, 270, 280], Params(true));
        Assert.Equal((59, 90), (bowl.soup_.GetParam(1), bowl.soup_.GetParam(2)));
        AddClerk(ClerkSkill.TYPE_RIVAL_GUARD, 50);
        Assert.Equal([85, 240, 285, 340], Params(true));
        pantry.Player.EventFlagOff(Player.FLAG_APPEAR_RIVAL_STORE);
        Assert.Equal(Params(false), Params(true));
    }

    [Fact]
    public void TrendsComeBeforeSkillsInPricesAndLastInCosts()
    {
        Hub.economyList_ =
        [
            new() { type_ = Economy.TYPE_RAMEN_PRICE_UP, effect_ = 50 }, new() { type_ = Economy.TYPE_RAMEN_COST_DOWN, effect_ = 50 },
        ];
        AddClerk(ClerkSkill.TYPE_PRICE_DOWN, 10);
        pantry.Player.economyIndex_ = 0;
        Assert.Equal((149, 30), (bowl.GetSalePrice(), bowl.GetCostPrice()));
        pantry.Player.economyIndex_ = 1;
        Assert.Equal((99, 15), (bowl.GetSalePrice(), bowl.GetCostPrice()));
    }

    [Fact]
    public void ATeamIsAsGoodAsItsWeakestCook()
    {
        Vector<Clerk> team = new() { NewClerk(cook: 4000), NewClerk(cook: 4000), NewClerk(cook: 0) };
        Assert.Equal(0, bowl.GetEventTaste(team, Clerk.EVENT_RALLY));
        team.Get(0).event_[Clerk.EVENT_RALLY] = team.Get(1).event_[Clerk.EVENT_RALLY] = 0;
        Assert.Equal((200, 300), (bowl.GetEventTaste(team, Clerk.EVENT_RALLY), bowl.GetEventParam(2, team, Clerk.EVENT_RALLY)));
        team.Get(2).event_[Clerk.EVENT_RALLY] = 0;
        Assert.Equal(50, bowl.GetEventTaste(team, Clerk.EVENT_RALLY));

        team.Get(2).eventSkill_ = 1;
        Assert.Equal([7, 0, 4, 0], bowl.GetEventEffect(team, Clerk.EVENT_RALLY));
        Assert.Equal([0, 0, 0, 0], bowl.GetEventEffect(team, Clerk.EVENT_SUGOROKU));
    }

    [Fact]
    public void FiguresCostNoMemory()
    {
        AddClerk(ClerkSkill.TYPE_QUALITY_UP, 10);
        bowl.AddTopping(new RamenRecipe.Topping());
        long Measure()
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < 100; i++)
            {
                _ = bowl.GetTaste(true) + bowl.GetCharm(true) + bowl.GetDifficult() + bowl.GetSalePrice() + bowl.GetCostPrice();
            }
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Measure();
        Assert.Equal(0, Measure());
    }

    private int[] Params(bool enemy) => [.. Enumerable.Range(0, 4).Select(type => bowl.GetParam(type, enemy))];

    private void AddClerk(int skill, int value)
    {
        var clerk = NewClerk(cook: 100);
        clerk.skillParamCache_[skill] = value;
        store.clerk_.Add(new HumanClerk { clerk_ = clerk });
    }

    private static Clerk NewClerk(int cook)
    {
        var clerk = new Clerk { param_ = [cook, 0, 0] };
        Array.Clear(clerk.skillParamCache_);
        return clerk;
    }
}
