using data;
using game;
using Xunit;

namespace Noren.Tests;

public sealed class StaffTests : IDisposable
{
    private readonly World world = new(1);

    public StaffTests()
    {
        world.OpenShop();
        world.Hub.humans_[1].Clear();
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(120, 1)]
    [InlineData(121, 2)]
    [InlineData(600, 5)]
    [InlineData(4000, 6)]
    public void GoodWaitersCarryMore(int service, int bowls)
    {
        var clerk = Hire(HumanClerk.MAIN_CATEGORY_SERVICE, service);
        Assert.Equal(bowls, clerk.GetCarryNum());
        clerk.sideOrder_.Add(new HumanCustomer.SideTicket { state_ = HumanCustomer.SideTicket.STATE_CARRY });
        Assert.Equal(bowls - 1, clerk.GetRemainingCarryNum());
    }

    /// <summary>What masters teach for money helps in the player's kitchen, too.</summary>
    [Fact]
    public void TwoHandsPutInMoreNoodlesAndATrayHoldsMoreBowls()
    {
        var waiter = Learn(Hire(HumanClerk.MAIN_CATEGORY_SERVICE, 100), ClerkSkill.TYPE_TECHNIQUE);
        Assert.Equal(2, waiter.GetCarryNum());
        var boiler = world.Shop.GetEquipChip(StoreEquip.TYPE_BOIL)[0];
        boiler.store_.equip_.Rebuild(Array.FindIndex(world.Hub.storeEquipList_, model => model.boilNum_ > 1));
        var cook = Learn(Hire(HumanClerk.MAIN_CATEGORY_COOKING, 100), ClerkSkill.TYPE_BOIL_NOODLE);
        cook.order_.Add(new RamenTicket { state_ = RamenTicket.STATE_BOIL });
        cook.order_.Add(new RamenTicket { state_ = RamenTicket.STATE_BOIL });
        cook.ClearScript();
        cook.SetTargetChip(boiler);
        cook.AddCommand([HumanClerk.SCR_BOIL_NOODLES, .. new int[5]]);
        for (int limit = 0; cook.order_.Size() == 2 && limit < 2000; limit++)
        {
            cook.Update(0);
        }
        Assert.Empty(cook.order_);
    }

    [Theory]
    [InlineData(0, 2.23f)]
    [InlineData(200, 3.345f)]
    [InlineData(400, 4.46f)]
    [InlineData(999, 8.92f)]
    public void TheQuickWalkFaster(int speed, float pixels) =>
        Assert.Equal(pixels, Hire(HumanClerk.MAIN_CATEGORY_SERVICE, speed).GetMoveSpeed(), 3);

    [Fact]
    public void WhoeverBowsToAGuestIsSeenInTheMiddleOfAStep()
    {
        var waiter = Hire(HumanClerk.MAIN_CATEGORY_SERVICE, 100);
        waiter.frame_ = 3;
        waiter.InsertCommandBow();
        waiter.Update(0);
        int[] picture = waiter.GetDrawInfo();
        Assert.False(world.Hub.resClerk_.seb[picture[0]].CheckEmpty(picture[1]));
    }

    [Fact]
    public void WorkTiresAndFillsTheAura()
    {
        var clerk = Hire(HumanClerk.MAIN_CATEGORY_COOKING, 1000);
        int full = clerk.physical_;
        clerk.UsePhysical(4);
        Assert.Equal(full - 5, clerk.physical_);
        clerk.auraValue_ = HumanClerk.AURA_MAX;
        clerk.clerk_.AddExp(Clerk.EXP_TYPE_FINISH_RAMEN, 2, clerk);
        Assert.Equal((1, HumanClerk.AURA_TIME, 1500, full - 5), (clerk.auraLv_, clerk.auraTime_, clerk.GetParam(Clerk.PARAM_COOK), clerk.physical_));
    }

    [Fact]
    public void ANearlyFullPotIsFilledFasterThanAnEmptyOne()
    {
        const int GOLDEN_STOVE = 5;
        ShopChip stove = world.Shop.GetEquipChip(StoreEquip.TYPE_STOVE)[0];
        stove.store_.equip_.Rebuild(GOLDEN_STOVE);
        var pots = stove.store_.equip_.objects_;
        int full = pots.Get(0).GetCountMax();
        (pots.Get(0).count_, pots.Get(1).count_, pots.Get(2).count_) = (full, 0, full - 2);
        var cook = world.Shop.clerk_.First(clerk => clerk.mainCategory_ == HumanClerk.MAIN_CATEGORY_COOKING);
        cook.ClearScript();
        cook.SetTargetChip(stove);
        cook.AddCommand([HumanClerk.SCR_CREATE_SOUP, .. new int[7]]);

        int[] steps = new int[2];
        for (int limit = 0; pots.Get(2).count_ < full && limit < 2000; limit++)
        {
            cook.Update(0);
            steps[pots.Get(1).count_ < full ? 0 : 1]++;
            Assert.InRange(pots.Get(2).count_, full - 2, full);
        }
        Assert.InRange(steps[1], 1, steps[0] / 5);
    }

    [Fact]
    public void WhoeverFallsAsleepLeavesTheWorkToAColleague()
    {
        var tired = Hire(HumanClerk.MAIN_CATEGORY_COOKING, 50);
        var other = Hire(HumanClerk.MAIN_CATEGORY_COOKING, 50);
        world.Shop.clerk_.Remove(world.Shop.clerk_.First(clerk => clerk.mainCategory_ == HumanClerk.MAIN_CATEGORY_COOKING));
        var ticket = new RamenTicket { state_ = RamenTicket.STATE_BOIL };
        tired.order_.Add(ticket);
        tired.physical_ = 0;
        tired.Control(0);
        Assert.True(tired.IsSleeping());
        Assert.Equal([ticket], other.order_);
        Assert.Empty(tired.order_);
    }

    [Theory]
    [InlineData(0, 10, 100)]
    [InlineData(100, 10, 100)]
    [InlineData(400, 400, 100)]
    [InlineData(400, 480, 120)]
    [InlineData(400, 4000, 150)]
    [InlineData(400, 396, 25)]
    public void AGoodCookRaisesABowlAndABadOneSpoilsIt(int difficulty, int ability, int ratio)
    {
        var cook = Hire(HumanClerk.MAIN_CATEGORY_COOKING, ability);
        var ticket = new RamenTicket { difficult_ = difficulty, param_ = [200, 200, 200, 200] };
        cook.FinishEffect(ticket);
        Assert.Equal(200 * ratio / 100, ticket.param_[0]);
    }

    private HumanClerk Learn(HumanClerk human, int type)
    {
        int skill = Array.FindIndex(world.Hub.clerkSkillList_, skill => skill.type_ == type);
        human.clerk_.AddSkill(skill);
        human.clerk_.skill_ = [skill, -1];
        human.clerk_.skillParamCache_.AsSpan().Fill(-1);
        return human;
    }

    private HumanClerk Hire(int job, int ability) => world.Hire(world.Shop, job, 0, ability);
}
