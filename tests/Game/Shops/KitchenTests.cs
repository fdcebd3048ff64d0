using data;
using game;
using Xunit;

namespace Noren.Tests;

/// <summary>The way of a bowl through the kitchen, as the clerks are led along it.</summary>
public sealed class KitchenTests : IDisposable
{
    private readonly Street street = new();

    private StoreInfo Shop => street.Shop;

    public void Dispose() => street.Dispose();

    [Fact]
    public void NoodlesBoilAndTheBowlIsFinishedAndServed()
    {
        HumanClerk cook = Shop.AddClerk(Street.Employee(), true);
        RamenTicket ticket = Order();
        ShopChip.Equip boiler = Shop.GetAddBoileChip().store_.equip_;
        boiler.AddNoodles(ticket, cook);
        Assert.Null(Shop.GetCompleteBoilChip());
        int time = boiler.objects_.ElementAt(0).countMax_;
        Assert.Equal(ticket.GetBoilTime(boiler.GetModel()), time);
        Run(time - 1);
        Assert.NotEqual(RamenTicket.STATE_BOIL_END, ticket.state_);
        Run(1);
        Assert.Equal(RamenTicket.STATE_BOIL_END, ticket.state_);
        Assert.Same(boiler, Shop.GetCompleteBoilChip().store_.equip_);

        ShopChip.Equip worktop = Shop.GetEmptyWorktopChip().store_.equip_;
        (worktop.objects_.ElementAt(0).ticket_, boiler.objects_.ElementAt(0).ticket_) = (ticket, null);
        Assert.Null(Shop.GetEmptyWorktopChip());
        Assert.Same(worktop, Shop.GetCompletedWaitingChip().store_.equip_);
        Assert.Null(Shop.GetCarryRamenChip());
        ticket.state_ = RamenTicket.STATE_COMPLETE;
        Assert.Same(worktop, Shop.GetCarryRamenChip().store_.equip_);
        Assert.True(Shop.CheckTicket(ticket));
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(20, 0, 4)]
    [InlineData(4000, 0, 10_000)]
    public void GoodCooksBoilFaster(int skill, int seconds, int saved)
    {
        HumanClerk cook = Shop.AddClerk(Street.Employee(skill), true);
        RamenTicket ticket = Order();
        ShopChip.Equip boiler = street.Equip(StoreEquip.TYPE_BOIL);
        boiler.AddNoodles(ticket, cook);
        Assert.Equal(Math.Max(ticket.GetBoilTime(boiler.GetModel()) - saved, 1 + seconds), boiler.objects_.ElementAt(0).countMax_);
    }

    [Fact]
    public void EquipmentInUseIsLeftToItsClerk()
    {
        HumanClerk one = Shop.AddClerk(Street.Employee(), true), two = Shop.AddClerk(Street.Employee(), true);
        (one.id_, two.id_) = (7, 8);
        ShopChip.Equip stove = street.Equip(StoreEquip.TYPE_STOVE);
        stove.SetUseClerk(one);
        stove.SetUseClerk(two);
        Assert.Same(one, stove.GetUseClerk());
        Assert.Null(Shop.GetSoupStoveChip());
        Shop.clerk_.RemoveElement(one);
        Assert.NotNull(Shop.GetSoupStoveChip());
    }

    [Fact]
    public void TheShopServesWhileThereIsSoupAndStaffAndAMenu()
    {
        Assert.False(Shop.IsStopAt(true));
        Shop.AddMenu(Street.Bowl());
        Shop.AddClerk(Street.Employee(), true);
        Assert.True(Shop.IsStopAt(true));
        Assert.True(Shop.IsSoupFullMax());
        foreach (var pot in street.Equip(StoreEquip.TYPE_STOVE).objects_)
        {
            pot.count_ = 0;
        }
        Assert.True(Shop.IsSoupOut());
        Assert.Equal((false, true), (Shop.IsStopAt(true), Shop.IsStopAt(false)));
        Assert.NotNull(Shop.GetSoupChargeChip());
        Shop.SoupCharge();
        Assert.Null(Shop.GetSoupChargeChip());
    }

    [Fact]
    public void WhatAKitchenLacksIsNamed()
    {
        Assert.Equal("食べ物", Shop.CheckNeedEquip());
        ShopChip worktop = Shop.GetEquipChip(StoreEquip.TYPE_WORKTOP).ElementAt(0);
        Assert.Equal("", Shop.CheckNeedEquip(null, null));
        Assert.Equal("調理台", Shop.CheckNeedEquip(worktop, null));
        Assert.Equal("", Shop.CheckNeedEquip(worktop, worktop.store_.equip_.GetModel()));
    }

    [Fact]
    public void CancellingAnOrderFindsItEverywhere()
    {
        HumanClerk clerk = Shop.AddClerk(Street.Employee(), true);
        RamenTicket[] tickets = [Order(), Order(), Order()];
        Shop.order_.AddElement(tickets[0]);
        clerk.order_.AddElement(tickets[1]);
        street.Equip(StoreEquip.TYPE_BOIL).objects_.ElementAt(0).ticket_ = tickets[2];
        Assert.All(tickets, ticket => Assert.True(Shop.CheckTicket(ticket)));
        foreach (RamenTicket ticket in tickets)
        {
            Shop.ClearTicketInfo(ticket.human_);
        }
        Assert.All(tickets, ticket => Assert.False(Shop.CheckTicket(ticket)));
    }

    [Fact]
    public void SideCooksMakeRamenOnlyAlone()
    {
        HumanClerk side = Shop.AddClerk(Street.Employee(), true);
        (side.mainCategory_, side.subCategory_) = (HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_SIDE_MENU);
        RamenRecipe hard = Street.Bowl();
        hard.param_ = [9000, 9000, 9000, 9000];
        Assert.Same(side, Shop.CheckDifficult(hard));
        HumanClerk cook = Shop.AddClerk(Street.Employee(4000), true);
        (cook.mainCategory_, cook.subCategory_) = (HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_RAMEN);
        Assert.NotSame(side, Shop.CheckDifficult(hard));
    }

    [Theory]
    [InlineData(50, 100, false)]
    [InlineData(50, 101, true)]
    [InlineData(150, 150, false)]
    [InlineData(150, 151, true)]
    public void EverybodyCanMakeAPlainBowlAndAHarderOneTakesSkill(int skill, int difficulty, bool isTooHard)
    {
        HumanClerk cook = Shop.AddClerk(Street.Employee(), true);
        (cook.mainCategory_, cook.subCategory_) = (HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_RAMEN);
        cook.clerk_.AddParam(Clerk.PARAM_COOK, skill - cook.clerk_.GetParam(Clerk.PARAM_COOK));
        Assert.Equal(isTooHard, Shop.IsOvertaxedBy(difficulty));
    }

    /// <summary>Hard bowls ask for the cook's own skill, by the same word that used to stand on these devices.</summary>
    [Fact]
    public void WhatHelpsToBoilNoodlesPromisesNoHarderBowls()
    {
        HumanClerk cook = Shop.AddClerk(Street.Employee(110), true);
        (cook.mainCategory_, cook.subCategory_, cook.boostCookTime_) = (HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_RAMEN, 1);
        Assert.True(cook.GetParam(Clerk.PARAM_COOK) > 120 && Shop.IsOvertaxedBy(120));
        StoreEquip[] helpers = [.. Street.Hub.storeEquipList_.Where(model => model is { type_: StoreEquip.TYPE_OTHER, exType_: StoreEquip.O_TYPE_COOK_UP or StoreEquip.O_TYPE_ALL_UP })];
        Assert.NotEmpty(helpers);
        Assert.All(helpers, model => Assert.DoesNotContain("調理", model.GetExplain()));
    }

    private RamenTicket Order()
    {
        HumanCustomer guest = street.Guest();
        guest.ticket_.SetTicketInfo(Street.Bowl(), 0);
        return guest.ticket_;
    }

    private void Run(int steps)
    {
        for (int i = 0; i < steps; i++)
        {
            Shop.Process();
        }
    }
}
