using data;
using ext.util;
using game;
using main;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

public sealed class GuestTests : IDisposable
{
    private readonly World world = new(1);

    public GuestTests() => world.Hub.humans_ = [new(), new()];

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(1, 20, 500, 3, 100)]
    [InlineData(0, 20, -50, 0, 0)]
    [InlineData(2, 90, 15, 3, 5)]
    [InlineData(3, 100, -1, 3, 99)]
    public void InterestGrowsInSteps(int steps, int points, int change, int newSteps, int newPoints)
    {
        var guest = Guest();
        (guest.interestCount_, guest.interestValue_) = (steps, points);
        guest.AddInterest(change);
        Assert.Equal((newSteps, newPoints), (guest.interestCount_, guest.interestValue_));
    }

    [Fact]
    public void AnAuraBringsMoneyButNotBeyondItsHighestLevel()
    {
        var guest = Guest();
        int budget = guest.haveMoney_;
        guest.AddAura();
        guest.AddAura();
        Assert.Equal((1, budget * (1 + 1 + 2)), (guest.aura_, guest.haveMoney_));
        guest.SetAura(3);
        guest.AddAura();
        Assert.Equal((3, budget * (1 + 1 + 2 + 4)), (guest.aura_, guest.haveMoneyMax_));
    }

    [Fact]
    public void AGoodBowlCanFillGuestsOfEveryPrefecture()
    {
        var guests = world.Hub.prefectureList_.Select(home => new HumanCustomer(world.Hub.customerList_[home.customer_[0][Prefecture.CUS_INDEX]]));
        Assert.All(guests, guest => Assert.InRange(guest.GetSatietyLevelMax(), 30, 400));
    }

    [Fact]
    public void GuestsWithoutDemandsRateABowlByTheirTaste()
    {
        var bowl = world.Cook(0, 0, 1);
        var kind = world.Hub.customerList_[0];
        kind.ramenParam_ = [0, 0, 0, 0];
        Assert.Equal(kind.GetLikePoint(bowl), HumanCustomer.RatingRamen(bowl, kind, false));
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void NobodyJoinsAQueueThatIsMuchTooLong(int others, bool joins)
    {
        world.OpenShop();
        for (int i = 0; i < others; i++)
        {
            var other = Guest();
            other.GoStore(world.Shop);
            other.storeQueueIndex_ = (short)i;
        }
        var guest = Guest();
        guest.GoStore(world.Shop);
        guest.ClearScript();
        guest.AddCommand([HumanCustomer.SCR_STORE_VISIT_QUEUE_WAIT, 0, 0, 0, 0]);
        guest.paramCache_[Customer.PARAM_LINE_LIMIT] = 2;
        guest.Update(0);
        Assert.Equal(joins ? others : -1, guest.storeQueueIndex_);
        Assert.Equal(joins ? HumanCustomer.STATE_STORE : HumanCustomer.STATE_GO_HOME, guest.state_);
    }

    [Fact]
    public void SideDishesCanBeServedInAnyOrder()
    {
        world.OpenShop();
        var chair = world.Shop.GetEmptyChair()[0];
        var guest = Guest();
        guest.GoStore(world.Shop);
        guest.ClearScript();
        chair.humanID_ = guest.id_;
        guest.AddCommand([HumanCustomer.SCR_EAT_ORDER, 11, .. new int[17]]);
        for (int i = 0; i < 3; i++)
        {
            guest.sideTicket_.Add(new HumanCustomer.SideTicket(guest, i) { state_ = HumanCustomer.SideTicket.STATE_PASS });
        }
        guest.InsertCommandEatSideMenu(2);
        guest.InsertCommandEatSideMenu(0);
        guest.InsertCommandEatSideMenu(1);
        int flavour = guest.sideTicket_.Sum(side => side.GetModel().GetFlavor());
        for (int step = 0; step < 1000 && guest.sideTicket_.Size() > 0; step++)
        {
            guest.Update(0);
            Assert.Equal(guest.id_, chair.humanID_);
        }
        Assert.Equal((0, flavour), (guest.sideTicket_.Size(), guest.sideAdd_));
    }

    /// <summary>The kitchen has the order no more then, and those who wait look now and then whether it does.</summary>
    [Fact]
    public void WhoeverIsServedEats()
    {
        world.OpenShop();
        var guest = Guest();
        guest.GoStore(world.Shop);
        guest.ClearScript();
        guest.AddCommand([HumanCustomer.SCR_EAT_ORDER, .. new int[18]]);
        guest.ticket_ = new RamenTicket(guest, world.Shop) { state_ = RamenTicket.STATE_EAT_CUSTOMER };
        for (int i = 0; i < 100; i++)
        {
            new Meal(guest.GetFirstScript()).Step = Meal.WAIT;
            guest.Update(0);
            Assert.Equal(Meal.TAKE_BOWL, new Meal(guest.GetFirstScript()).Step);
        }
    }

    [Theory]
    [InlineData(RamenRecipe.MAIN_TYPE_RAMEN, true)]
    [InlineData(RamenRecipe.MAIN_TYPE_HIYASHI, false)]
    public void OnlyWhatIsHotBurnsTheTongue(int dish, bool isHot)
    {
        world.OpenShop();
        var guest = Guest();
        guest.GoStore(world.Shop);
        guest.ClearScript();
        guest.AddCommand([HumanCustomer.SCR_EAT_ORDER, .. new int[18]]);
        guest.ticket_ = new RamenTicket(guest, world.Shop) { state_ = RamenTicket.STATE_EAT_CUSTOMER, mainType_ = dish };
        var said = new HashSet<string>();
        for (int i = 0; i < 200; i++)
        {
            new Meal(guest.GetFirstScript()).Step = Meal.WAIT;
            guest.Update(0);
            said.Add(guest.fukidashiNo_ < 0 ? "" : world.Hub.fukidashiList_[guest.fukidashiNo_].text_);
        }
        Assert.Equal(isHot, said.Contains("あちち"));
        Assert.Contains("おいしそう", said);
    }

    [Fact]
    public void VisitorsStandAtTheirBuilding()
    {
        world.OpenTown(0);
        var town = world.Player.museumShopMap_;
        foreach (ShopChip site in town.builds_.Where(site => site.building_.visitHuman_.Length > 0))
        {
            int[] place = site.building_.GetVisitPos(0), cell = town.GetCellLocation(place[0], place[1]);
            Assert.InRange(cell[0] - site.GetAX(), -1, 1);
            Assert.InRange(cell[1] - site.GetAY(), -1, 1);
        }
    }

    [Fact]
    public void NobodyHidesBehindTheCashMachineThatHeUses()
    {
        world.OpenTown(0);
        var town = world.Player.museumShopMap_;
        var machine = town.GetBuildChip(ChipModel.BUILD_TYPE_ATM)[0];
        int[] place = machine.Building.GetVisitPos(0);
        Assert.NotEqual([machine.GetAX(), machine.GetAY()], town.GetCellLocation(place[0], place[1]));
    }

    [Fact]
    public void TheTrampolineIsUsedInItsMiddleWhicheverWayItIsTurned()
    {
        var trampoline = world.Hub.chipModelList_.First(model => model.name_ == "ぴょんぴょん台");
        Assert.All(trampoline.visitPoint_, places => Assert.Equal(ShopMap.STEP_X, places[0][0]));
    }

    [Fact]
    public void WhoeverIsOnABuildingIsSeenThere()
    {
        const int DEPTH = -100;
        foreach (var model in world.Hub.chipModelList_.Where(model => model?.IsVisitChip() == true))
        {
            foreach (var (seb, places) in new[] { model.seb_, model.turnSeb_ }.Zip(model.visitPoint_))
            {
                foreach (Sprite layer in model.GetResource().seb[seb].GetSprites(0))
                {
                    Assert.True(layer.IsEmpty || layer.TexId != DEPTH || places.All(place => place[1] > layer.Y), model.name_);
                }
            }
        }
    }

    [Fact]
    public void NobodyLooksAtABuildingFromAKitchen()
    {
        world.OpenTown(0);
        var town = world.Player.museumShopMap_;
        var building = town.builds_.First(site => site.building_.GetModel().buildType_ == ChipModel.BUILD_TYPE_STAGE);
        building.building_.stageRegionID_ = 0;
        int[] place = building.building_.GetVisitPos(0), cell = town.GetCellLocation(place[0], place[1]);
        var front = town.mapchips_[cell[1]][cell[0]];
        front.store_ = world.Player.GetMainShopInfo().Map.mapchips_.SelectMany(row => row).First(chip => chip.store_?.GetFloor() != null).store_;
        var guest = Guest();
        guest.SetMap(town);
        guest.GoBuild(building);
        guest.ClearScript();
        guest.visitBuildIndex_ = 0;
        (guest.x_, guest.y_) = (building.GetCellCenter()[0], building.GetCellCenter()[1]);
        guest.AddCommand([HumanCustomer.SCR_VISIT_BUILD, 0, 0, 0]);
        for (int i = 0; i < 30; i++)
        {
            guest.Update(0);
            Assert.NotSame(front, guest.GetUnderChip());
        }
    }

    /// <summary>No way leads into the wall, and whoever finds none walks straight through shops and houses.</summary>
    [Fact]
    public void ThereIsAWayToABuildingInTheCornerOfTheWall()
    {
        world.OpenTown(0);
        Array.ForEach(world.Hub.hideArea_, area => area.open_ = 0);
        var town = world.Player.museumShopMap_;
        town.UpdataMapInfo();
        var fountain = world.Hub.chipModelList_.First(model => model.buildType_ == ChipModel.BUILD_TYPE_FACILITY && model.name_ == "ラーメンふん水");
        var site = town.mapchips_.SelectMany(row => row).First(chip => chip.building_ == null && town.CheckBuild(fountain, chip.GetAX(), chip.GetAY(), 1) && LooksFromWall(chip));
        town.UpdataMapInfo();
        var guest = Guest();
        guest.SetMap(town);
        guest.SetPosition(Player.RandomAppearCell(town).GetCellCenter(), 0);
        guest.GoBuild(site);
        for (int i = 0; i < 10; i++)
        {
            guest.Update(0);
        }
        Assert.Equal(MapBase.C3TYPE_DEFAULT, guest.moveType_);

        bool LooksFromWall(ShopChip chip)
        {
            chip.Build(town, fountain.id_, 1, 1);
            int[] place = chip.Building.GetVisitPos(0), cell = town.GetCellLocation(place[0], place[1]);
            if (town.mapchips_[cell[1]][cell[0]].IsWall())
            {
                return true;
            }
            chip.Destruct();
            return false;
        }
    }

    [Fact]
    public void WhoeverWalksThroughABuildingWalksOnInALoadedGame()
    {
        world.OpenTown(0);
        var town = world.Player.museumShopMap_;
        var site = town.builds_.First(chip => chip.Building.GetModel().type_ == ChipModel.TYPE_BUILD);
        var guest = Guest();
        guest.SetMap(town);
        guest.SetPosition(site.GetCellCenter(), 0);
        guest.AddCommandMove(site.GetDrawX(), site.GetDrawY() + 2 * ShopMap.STEP_Y, 0);
        world.Reopen();

        guest = world.Guests.Single();
        for (int i = 0; i < 10; i++)
        {
            guest.Update(0);
        }
        Assert.True(guest.x_ < site.GetCellCenter()[0] - 10);
    }

    [Fact]
    public void WhoeverWaitsAtAFullBuildingKeepsTheFirstPlace()
    {
        world.OpenTown(0);
        var town = world.Player.museumShopMap_;
        ShopChip building = town.GetBuildChip(ChipModel.BUILD_TYPE_FACILITY)[0];
        var inside = Guest();
        building.building_.visitHuman_ = [inside, inside, inside];

        var guest = Guest();
        guest.SetMap(town);
        guest.GoBuild(building);
        guest.ClearScript();
        guest.AddCommand([HumanCustomer.SCR_VISIT_BUILD_QUEUE, 0]);
        guest.Update(0);
        guest.Update(0);
        Assert.Equal(0, guest.buildQueueIndex_);

        building.building_.visitHuman_[1] = null;
        guest.Update(0);
        Assert.Equal((guest, 1, -1), (building.building_.visitHuman_[1], guest.visitBuildIndex_, guest.buildQueueIndex_));
        guest.GoHomeCustomer(HumanCustomer.GO_HOME_STATE_VISIT_END);
        Assert.Null(building.building_.visitHuman_[1]);
    }

    [Fact]
    public void WhoeverMovesUpBeforeABuildingMakesRoomForTheNext()
    {
        world.OpenTown(0);
        var town = world.Player.museumShopMap_;
        ShopChip building = town.GetBuildChip(ChipModel.BUILD_TYPE_FACILITY)[0];
        building.building_.visitHuman_ = [Guest()];
        HumanCustomer first = Waiting(), next = Waiting();
        Stand(first, 1);
        Stand(first, 0);
        Stand(next, 1);
        Assert.InRange(Math.Abs(first.x_ - next.x_), 7, 9);

        HumanCustomer Waiting()
        {
            var guest = Guest();
            guest.SetMap(town);
            guest.SetPosition(building.GetCellCenter(), 0);
            guest.GoBuild(building);
            guest.ClearScript();
            guest.AddCommand([HumanCustomer.SCR_VISIT_BUILD_QUEUE, 0]);
            return guest;
        }

        static void Stand(HumanCustomer guest, int place)
        {
            guest.buildQueueIndex_ = place;
            for (int i = 0; i < 20; i++)
            {
                guest.Update(0);
            }
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void WhoeverWaitsForACashMachineStandsBeforeIt(int angle)
    {
        world.OpenTown(0);
        var town = world.Player.museumShopMap_;
        var machine = town.GetBuildChip(ChipModel.BUILD_TYPE_ATM)[0];
        machine.Build(town, machine.Building.modelID_, 1, angle);
        machine.Building.visitHuman_ = [Guest()];
        var guest = Guest();
        guest.SetMap(town);
        guest.SetPosition(machine.GetCellCenter(), 0);
        guest.GoBuild(machine);
        guest.ClearScript();
        guest.AddCommand([HumanCustomer.SCR_VISIT_BUILD_QUEUE, 0]);
        for (int i = 0; i < 30; i++)
        {
            guest.Update(0);
        }
        Assert.NotSame(machine, guest.GetUnderChip());
    }

    [Fact]
    public void WhoeverComesTheSameWayAtOnceStaysBehindTheOthers()
    {
        for (int i = 0; i < 50; i++)
        {
            world.Player.AddCustomer(world.Player.mainShopMap_, world.Hub.customerList_[0], false, false);
        }
        Assert.All(world.Guests.GroupBy(guest => (guest.x_, guest.y_)), together => Assert.Distinct(together.Select(guest => guest.appearWait_)));
    }

    [Fact]
    public void WhoFindsTheStageFullLooksAtTheTownInstead()
    {
        world.OpenTown(0);
        world.Hub.save_.ints[AppData.SAVEI_SEC] = 12 * AppData.HOUR;
        var town = world.Player.museumShopMap_;
        var stage = town.builds_.First(site => site.building_.GetModel().buildType_ == ChipModel.BUILD_TYPE_STAGE).building_;
        Array.Fill(stage.visitHuman_, Guest());
        // Half of them go home at once, unless somebody performs.
        Assert.InRange(CountVisitors(), 250, 375);
        stage.stageRegionID_ = 0;
        Assert.InRange(CountVisitors(), 550, 700);

        int CountVisitors()
        {
            world.Hub.humans_[AppData.HUMAN_CUSTOMER].Clear();
            for (int i = 0; i < 1000; i++)
            {
                world.Player.AddCustomer(town, world.Hub.customerList_[0], false, false);
            }
            return world.Guests.Count(guest => guest.state_ == HumanCustomer.STATE_VISIT);
        }
    }

    [Fact]
    public void WhoFindsABankFullTriesTheNextOneAndDoesNotStandThereUntilNight()
    {
        world.OpenTown(0);
        var town = world.Player.museumShopMap_;
        var bank = town.GetBuildChip(ChipModel.BUILD_TYPE_ATM)[0].Building.GetModel();
        town.mapchips_.SelectMany(row => row).First(chip => town.CheckBuild(bank, chip.GetAX(), chip.GetAY(), 1)).Build(town, bank.id_, 1, 1);
        town.UpdataMapInfo();
        world.Hub.save_.ints[AppData.SAVEI_SEC] = 12 * AppData.HOUR;
        for (int i = 0; i < 10; i++)
        {
            var guest = Guest();
            guest.SetMap(town);
            guest.haveMoney_ = 0;
            guest.GoHomeCustomer(HumanCustomer.GO_HOME_STATE_EAT_END);
            var first = guest.GetVisitBuildChip();
            Assert.Equal(bank, first?.Building.GetModel());
            guest.GoHomeCustomer(HumanCustomer.GO_HOME_STATE_VISIT_ERR);
            Assert.Equal(bank, guest.GetVisitBuildChip()?.Building.GetModel());
            Assert.NotEqual(first, guest.GetVisitBuildChip());
            guest.GoHomeCustomer(HumanCustomer.GO_HOME_STATE_VISIT_ERR);
            Assert.NotEqual(bank, guest.GetVisitBuildChip()?.Building.GetModel());
        }
    }

    [Fact]
    public void SeveralLevelsOfAGuestAreToldAsOneAndOnlyAFewWait()
    {
        var guest = new HumanCustomer(world.Hub.customerList_[0]);
        var told = world.Hub.lvupPopup_;
        told.Clear();
        world.Hub.AddLvupPopup(guest, 100, 10, 1);
        world.Hub.AddLvupPopup(guest, 100, 10, 1);
        Assert.Equal([100, 10, 1], Assert.Single(told).before_);
        // Whoever is reading it has time for the next one, too.
        (told[0].phase_, told[0].frame_, told[0].text_) = (2, 30, "1");
        world.Hub.AddLvupPopup(guest, 100, 10, 1);
        Assert.Equal((1, 0, true), (told.Single().phase_, told[0].frame_, told[0].text_ == null));
        for (int i = 1; i < 9; i++)
        {
            world.Hub.AddLvupPopup(new(world.Hub.customerList_[i]), 100, 10, 1);
        }
        Assert.Equal([0, 7, 8], told.Select(notice => notice.customerID_));
        told.Clear();
    }

    private HumanCustomer Guest()
    {
        var guest = new HumanCustomer(world.Hub.customerList_[0]);
        guest.SetMap(world.Player.mainShopMap_);
        guest.SetPosition(world.Shop.GetTicketChip().GetCellCenter(), 2);
        world.Hub.humans_[AppData.HUMAN_CUSTOMER].Add(guest);
        return guest;
    }
}
