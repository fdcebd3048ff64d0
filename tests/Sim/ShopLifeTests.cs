using data;
using ext.util;
using form;
using game;
using main;
using Xunit;

namespace Noren.Tests;

public sealed class ShopLifeTests : IDisposable
{
    private const int BOILER_FOR_TWO = 6, BOILER_FOR_THREE = 7, WORKTOP_FOR_FOUR = 9;

    private readonly World world = new(1);
    private int idleSince = int.MaxValue;

    public void Dispose() => world.Dispose();

    /// <summary>At these moments nobody is about to choose his next way by chance, which falls otherwise after loading.</summary>
    [Theory]
    [InlineData(500)]
    [InlineData(1111)]
    [InlineData(2020)]
    public void ASavedGameGoesOnLikeTheOneThatWasNotLeft(int frames)
    {
        world.OpenPalace();
        world.OpenTown(1);
        world.Run(frames);
        world.Hub.SaveGame(false, true);
        var stayed = GoOn();
        world.Hub.LoadGame();
        world.Player.updateDatasFlag_ = true;
        var loaded = GoOn();
        Assert.Equal(stayed.Select(human => human.Does), loaded.Select(human => human.Does));
        // Whoever squeezes past a table may have found the better gap.
        Assert.All(stayed.Zip(loaded).Where(pair => !pair.First.Squeezes && !pair.Second.Squeezes), pair =>
            Assert.InRange(float.Hypot(pair.First.X - pair.Second.X, pair.First.Y - pair.Second.Y), 0, 5));
    }

    [Fact]
    public void AYearGoesBy()
    {
        world.Run(400);
        var first = Assert.Single(world.Guests, guest => guest.IsSeated());
        Assert.Null(first.ticket_);
        world.OpenShop();
        var since = new Dictionary<HumanCustomer, int>();
        for (int frame = 0; world.Hub.save_.ints[AppData.SAVEI_YEAR] == 1 || world.Hub.save_.ints[AppData.SAVEI_MONTH] < 4; frame++)
        {
            world.Run(1);
            foreach (HumanCustomer guest in world.Guests)
            {
                since.TryAdd(guest, frame);
                Assert.True(frame - since[guest] < 5000, $"{guest.GetModel().name_} stays forever: {string.Join(",", guest.GetFirstScript())}");
            }
            AssertNobodyIsIdleWhileBowlsWait(frame);
        }
        Assert.All(world.Shop.oldMonthlyGuestNum_, guests => Assert.InRange(guests, 5, 30));
        Assert.InRange(world.Player.GetMoney(), 25_000, 80_000);
        Assert.True(world.Player.GetPrefecture().GetEnableCustomer().All(guest => guest.lv_ > 1));
    }

    /// <summary>With what guests pay for the buildings in town, and what these cost, also if the branch there closes in the evening.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheAccountsOfAMonthAddUpToWhatThePurseHasGained(bool closes)
    {
        world.OpenPalace();
        world.OpenTown(1);
        World.EndLessons();
        var player = world.Player;
        int month = world.Hub.save_.ints[AppData.SAVEI_MONTH];
        long money = player.GetMoney(), fees = player.moneyTable_[Player.MONEY_TYPE_GUEST][0][0];
        while (world.Hub.save_.ints[AppData.SAVEI_MONTH] == month)
        {
            world.Run(1);
            if (closes && world.Hub.GetHour() == 20 && player.museumShopMap_.stores_.FirstElement() is { } branch)
            {
                Assert.True(branch.monthlyIncome_ > 0);
                branch.Map.DestructStore(branch.GetParentChip());
            }
        }
        Assert.True(player.moneyTable_[Player.MONEY_TYPE_GUEST][0][0] > fees);
        Assert.Equal(player.GetMoney() - money, player.GetShopMaps().SelectMany(map => map.stores_).Sum(shop => shop.GetOldMonthlyProfit(month - 1)));
    }

    /// <summary>They are the head shop's, whose guests have eaten only there.</summary>
    [Fact]
    public void TheBowlsOfTheFirstBranchHaveSoldNothingYet()
    {
        world.OpenShop();
        world.Shop.menu_.ElementAt(0).buyCount_ = 42;
        world.Player.OpenFirstBranch();
        Assert.Equal(0, Assert.Single(world.Player.museumShopMap_.stores_.ElementAt(0).menu_).buyCount_);
    }

    /// <summary>A new shop in which somebody sleeps looks like a bad present.</summary>
    [Fact]
    public void TheFirstBranchIsAwakeOnItsFirstDay()
    {
        world.OpenShop();
        world.Player.OpenFirstBranch();
        world.Run(400);
        Assert.DoesNotContain(world.Player.museumShopMap_.stores_.ElementAt(0).clerk_, clerk => clerk.IsSleeping());
    }

    /// <summary>Nobody may wonder for ever why no guest stays, even if he never plays for a whole month.</summary>
    [Fact]
    public void TheGuideSpeaksUpWhenEveryBowlIsTooDear()
    {
        world.OpenShop();
        world.Shop.menu_.ElementAt(0).itemParam_[RamenRecipe.ITEM_PARAM_SALE_PRICE][0] = 5000;
        Assert.Equal([1, 1, 2, 2], Enumerable.Range(0, 4).Select(_ => AdviceAfterMonth()));
        Assert.Equal(0, world.Shop.oldMonthlyGuestNum_.Sum());
        world.Shop.AddMenu(world.Cook(0, 0));
        Assert.Equal([2, 2, 2, 2], Enumerable.Range(0, 4).Select(_ => AdviceAfterMonth()));
        Assert.True(world.Shop.oldMonthlyGuestNum_.Sum() > 0);
    }

    private int AdviceAfterMonth()
    {
        int month = world.Hub.save_.ints[AppData.SAVEI_MONTH];
        while (world.Hub.save_.ints[AppData.SAVEI_SEC] < 21 * AppData.HOUR)
        {
            world.Run(1);
        }
        world.Reopen();
        while (world.Hub.save_.ints[AppData.SAVEI_MONTH] == month)
        {
            world.Run(1);
        }
        return world.Hub.eventList_[FixEvent.EV_TOO_DEAR].exeNum_;
    }

    /// <summary>Guests in town pass by a shop without their soup. Whoever wonders where they are hears which one it is, until no other would suit more of them.</summary>
    [Fact]
    public void TheGuideTellsWhichSoupAQuietBranchLacks()
    {
        const int SOY = 0, MISO = 1;
        world.OpenTown(1);
        Assert.Equal(SOY, Branch().menu_.Single().soup_.GetFeatureIndex());
        Assert.Equal([0, 1, 1, 1, 2, 2], new[] { 5, 5, 5, 5, 5, 30 }.Select(AdviceAfter));
        // Whoever doesn't want it isn't asked again and again: neither after a better month, nor the next morning.
        Assert.Equal([2, 2, 2, 2, 2, 2, 2, 2, 3], Enumerable.Repeat(5, 9).Select(AdviceAfter));
        Branch().AddMenu(world.Cook(MISO, 0));
        Assert.Equal([3, 3], new[] { 5, 5 }.Select(AdviceAfter));

        StoreInfo Branch() => world.Player.museumShopMap_.stores_.ElementAt(0);

        int AdviceAfter(int guests)
        {
            world.Reopen();
            var branch = Branch();
            branch.monthlyGuestNum_ = guests;
            world.Player.SettleMonth(1);
            Player.BeginFigures(branch, 1);
            return world.Hub.eventList_[FixEvent.EV_SOUP_MISSING].exeNum_;
        }
    }

    /// <summary>Few or many: whoever goes home because of the prices would do so with another soup, too.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(10)]
    public void ABranchWhereNobodyCanPayLacksNoSoup(int goneHome)
    {
        world.OpenTown(1);
        var branch = world.Player.museumShopMap_.stores_.ElementAt(0);
        branch.oldMonthlyGuestNum_[5] = 5;
        branch.menu_.Single().itemParam_[RamenRecipe.ITEM_PARAM_SALE_PRICE][0] = 50_000;
        for (int month = 0; month < 3; month++)
        {
            for (int i = 0; i < goneHome; i++)
            {
                branch.MissSale(new(world.Hub.customerList_[0]));
            }
            world.Player.SettleMonth(1);
        }
        Assert.Equal(0, world.Hub.eventList_[FixEvent.EV_SOUP_MISSING].exeNum_);
    }

    /// <summary>Its staff is paid for the whole month, and no guest had time to come. Whoever hires nobody pays only for the shop.</summary>
    [Fact]
    public void ABranchIsntOutOfFundsInTheFirstMonthOfItsStaff()
    {
        world.OpenTown(1);
        var branch = world.Player.museumShopMap_.stores_.ElementAt(0);
        int all = branch.escapeMoneyMax_, left = all - branch.oneDayMoneyMax_;
        Assert.Equal([left, left, 0], new[] { 0, 2 * all, 2 * all }.Select(pay =>
        {
            branch.monthlyCostClerk_ = pay;
            world.Player.SettleMonth(1);
            Player.BeginFigures(branch, 1);
            return branch.escapeMoney_;
        }));
    }

    [Fact]
    public void OfTwoQuietBranchesEachHasItsTurn()
    {
        world.OpenTown(2);
        StoreInfo[] branches = [.. world.Player.museumShopMap_.stores_.Where(shop => shop.IsPlayerStore())];
        Assert.Equal([0, 1, 2, 2], Enumerable.Range(0, 4).Select(_ =>
        {
            Array.ForEach(branches, branch => branch.monthlyGuestNum_ = 5);
            world.Player.SettleMonth(1);
            Array.ForEach(branches, branch => Player.BeginFigures(branch, 1));
            return world.Hub.eventList_[FixEvent.EV_SOUP_MISSING].exeNum_;
        }));
    }

    [Fact]
    public void TheGuideSaysOneThingAMonthButForgetsNone()
    {
        world.OpenTown(2);
        var guest = new HumanCustomer(world.Hub.customerList_[0]);
        StoreInfo[] branches = [.. world.Player.museumShopMap_.stores_], dear = [world.Shop, branches[0]];
        branches[1].oldMonthlyGuestNum_[5] = 5;
        Assert.Equal([(1, 0), (2, 0), (2, 1)], Enumerable.Range(0, 3).Select(_ =>
        {
            foreach (var shop in dear)
            {
                shop.monthlyGuestNum_ = 0;
                for (int i = 0; i < 10; i++)
                {
                    shop.MissSale(guest);
                }
            }
            world.Player.SettleMonth(1);
            return (world.Hub.eventList_[FixEvent.EV_TOO_DEAR].exeNum_, world.Hub.eventList_[FixEvent.EV_SOUP_MISSING].exeNum_);
        }));
    }

    /// <summary>
    /// Whoever wonders why a full shop stands still hears what would help: first another table, then another of those who have most to do, or the better
    /// boiler in the shed; training only where there is no room for either a table or a clerk.
    /// </summary>
    [Theory]
    [InlineData(FixEvent.EV_FEW_WAITERS, 1, 0, 2)]
    [InlineData(FixEvent.EV_BUSY_WAITERS, 0, 0, 0, BOILER_FOR_THREE, WORKTOP_FOR_FOUR)]
    [InlineData(FixEvent.EV_SMALL_KITCHEN, 1, 2, 0)]
    [InlineData(FixEvent.EV_FEW_COOKS, 1, 2, 0, BOILER_FOR_THREE, WORKTOP_FOR_FOUR)]
    [InlineData(FixEvent.EV_BUSY_COOKS, 1, 3, 0, BOILER_FOR_THREE, WORKTOP_FOR_FOUR)]
    public void TheGuideTellsWhatAFullShopLacks(int advice, int scale, int waiters, int cooks, params int[] equipment)
    {
        world.OpenShop();
        for (int i = 0; i < scale; i++)
        {
            world.Player.ExpansionMainShop();
        }
        for (int i = 0; i < waiters + cooks; i++)
        {
            world.Hire(world.Shop, i < waiters ? HumanClerk.MAIN_CATEGORY_SERVICE : HumanClerk.MAIN_CATEGORY_COOKING, 0, 60);
        }
        World.Equip(world.Shop, equipment);
        world.Hub.storeEquipList_[BOILER_FOR_TWO].Add(1);
        if (advice == FixEvent.EV_BUSY_WAITERS)
        {
            // The two of the first day are equally slow.
            world.Shop.clerk_.Single(clerk => clerk.mainCategory_ == HumanClerk.MAIN_CATEGORY_COOKING).clerk_.param_[Clerk.PARAM_COOK] = 200;
        }
        world.Run(5000);
        while (world.Shop.FindSleeper() != null)
        {
            // While he sleeps, he himself is what the shop lacks.
            world.Run(1);
        }
        world.Shop.oldMonthlyGuestNum_.AsSpan().Fill(20);
        Assert.Empty(Told());
        TellWhenFull();
        Assert.True(world.Hub.CheckEvent(FixEvent.EV_FEW_TABLES));
        Assert.Empty(Told());
        TellWhenFull();
        if (advice is FixEvent.EV_BUSY_WAITERS or FixEvent.EV_BUSY_COOKS)
        {
            Assert.Empty(Told());
            var table = world.Hub.storePartsList_.First(part => part.type_ == StoreParts.TYPE_TABLE);
            foreach (var cell in world.Shop.chips_.SelectMany(row => row).Where(cell => cell.IsVacant && world.Shop.Map.CheckStoreInBuild(cell, table, 0)))
            {
                world.Shop.BuildInStore(cell, table, 0);
            }
            TellWhenFull();
        }
        Assert.Equal([advice], Told());

        void TellWhenFull()
        {
            foreach (var chair in world.Shop.chairChips_.SelectMany(cell => cell.Interior.Chairs))
            {
                chair.humanID_ = int.MaxValue;
            }
            world.Shop.TellOfLack();
        }

        IEnumerable<int> Told() => Enumerable.Range(FixEvent.EV_FEW_WAITERS, 5).Where(world.Hub.CheckEvent);
    }

    [Fact]
    public void TrainingMakesNobodySleepy()
    {
        world.OpenShop();
        var worker = world.Shop.clerk_.Get(0);
        worker.physical_ = 2 * HumanClerk.PHYSICAL_RATIO;
        int missing = worker.GetShowPhysicalMax() - worker.physical_;
        var training = Training.With(world.Hub.itemList_.First(item => item.IsClerkParamUp() && item.CheckClerkParamUp(Clerk.PARAM_PHYSICAL)), 5, worker.clerk_);
        Assert.True(training.Gains[Clerk.PARAM_PHYSICAL] > 0);
        Assert.Equal(missing, worker.GetShowPhysicalMax() - worker.physical_);
    }

    /// <summary>Whoever turns from an advice to follow it doesn't hear the rest of it.</summary>
    [Fact]
    public void AnAdviceIsOverAsSoonAsItIsFollowed()
    {
        (int Advice, Action Answer)[] answers =
        [
            (FixEvent.EV_FEW_WAITERS, () => world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_SERVICE, 0, 60)),
            (FixEvent.EV_SOUP_MISSING, () => world.Shop.AddMenu(world.Cook(1, 0))),
            (FixEvent.EV_SMALL_KITCHEN, () => world.Shop.ReplaceEquip(world.Shop.GetEquipChip(StoreEquip.TYPE_BOIL)[0].Equipment, world.Hub.storeEquipList_[BOILER_FOR_TWO])),
            (FixEvent.EV_EMPTY_STREET, () => world.Player.ChangePrefecture(1)),
        ];
        foreach (var (advice, answer) in answers)
        {
            world.Hub.StartEvent(advice, world.Shop.SpokenName);
            Assert.Single(world.Player.delayEventStock_);
            answer();
            Assert.Empty(world.Player.delayEventStock_);
        }
    }

    /// <summary>Whoever has followed an advice isn't reproached with the same the day after.</summary>
    [Fact]
    public void ANewWaiterAnswersThoseWhoWaitedForOne()
    {
        const int DAY = 500;
        world.Shop.Note(Lack.Waiter, 2 * DAY);
        world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_SERVICE, 0, 60);
        Assert.Equal(100, world.Shop.GetLackShare(Lack.Waiter));
        world.Shop.Note(Lack.Kitchen, DAY);
        Assert.InRange(world.Shop.GetLackShare(Lack.Waiter), 1, 25);
    }

    [Theory]
    [InlineData(Lack.Waiter, 60, 10, false)]
    [InlineData(Lack.Cook, 10, 60, true)]
    [InlineData(Lack.Kitchen, 60, 10, true)]
    [InlineData(Lack.Kitchen, 10, 60, false)]
    public void ANewcomerDoesWhatIsMissedElseWhatHeIsBestAt(Lack lack, int cooking, int service, bool cooks)
    {
        world.Shop.Note(lack, 100);
        Assert.Equal(cooks, Job.For(new Clerk { param_ = [cooking, service, 0] }, world.Shop).IsCooking);
    }

    /// <summary>A single waiter between three cooks would let everybody wait, and more so while he sleeps.</summary>
    [Fact]
    public void OfFourGoodCooksTwoServeTheGuests()
    {
        foreach (var clerk in world.Shop.clerk_.ToList())
        {
            world.Player.Dismiss(clerk.clerk_, clerk);
        }
        for (int i = 0; i < 4; i++)
        {
            var cook = new Clerk { param_ = [60, 10, 0] };
            world.Player.PutToWork(cook, world.Shop, Job.For(cook, world.Shop));
        }
        Assert.Equal([Job.Ramen, Job.Orders, Job.Ramen, Job.Bowls], world.Shop.clerk_.Select(clerk => clerk.Job));
    }

    /// <summary>The player sends tired people to rest while the shop is full, and others take their place.</summary>
    [Theory]
    [InlineData(RamenTicket.STATE_ORDER_WAIT)]
    [InlineData(RamenTicket.STATE_BOIL)]
    [InlineData(RamenTicket.STATE_BOIL_END)]
    [InlineData(RamenTicket.STATE_COMPLETE)]
    public void NobodyGoesHomeHungryBecauseTheStaffChanges(int state)
    {
        world.OpenPalace();
        HumanClerk busy = null;
        for (int frame = 0; busy == null && frame < 20_000; frame++)
        {
            world.Run(1);
            busy = world.Hub.GetHour() is > 8 and < 16
                ? world.Shop.clerk_.FirstOrDefault(clerk => clerk.order_.Any(ticket => ticket.state_ == state && ticket.human_.IsSeated())) : null;
        }
        RamenTicket[] orders = [.. busy.order_.Where(static order => order.human_.IsSeated())];
        var successor = world.Hub.clerkCreateList_[0].Create();
        world.Player.waitingRoom_.Add(successor);
        world.Player.Exchange(successor, busy, -1);
        RunUntilServed(orders);
    }

    /// <summary>The noodles are in his hands then, and the soup waits for them in its bowls.</summary>
    [Theory]
    [InlineData(StoreEquip.TYPE_STOVE)]
    [InlineData(StoreEquip.TYPE_BOIL)]
    [InlineData(StoreEquip.TYPE_WORKTOP)]
    public void EverybodyGetsHisBowlThoughACookFindsHisKitchenMoved(int type)
    {
        world.OpenShop();
        var shop = world.Shop;
        RunUntil(() => shop.clerk_.Any(static clerk => clerk.GetFirstScriptID() == HumanClerk.SCR_PUT_THE_NOODLES));
        RamenTicket[] orders = [.. world.Guests.Select(static guest => guest.ticket_).Where(static order => order?.IsSet() == true)];
        Assert.NotEmpty(orders);
        var machine = shop.GetEquipChip(type)[0];
        var held = new HeldEquipment(machine.Equipment.GetModel()) { Rotation = machine.Equipment.dir_ };
        held.Move(machine, shop.Map, shop.chips_.SelectMany(static row => row).First(cell => held.Fits(shop.Map, cell) && !held.IsTaken(shop.Map, cell)));
        shop.Map.UpdataMapInfo();
        RunUntilServed(orders);
    }

    /// <summary>Earlier versions left it there when the worktop was moved, and such a shop sold nothing any more.</summary>
    [Fact]
    public void SoupThatNobodyWantsIsGoneWhenTheGameGoesOn()
    {
        world.OpenShop();
        foreach (var place in world.Shop.GetEquipChip(StoreEquip.TYPE_WORKTOP)[0].Equipment.objects_)
        {
            place.step_ = 1;
        }
        world.Reopen();
        RunUntil(() => world.Guests.Any(static guest => guest.ticket_?.state_ == RamenTicket.STATE_EAT_CUSTOMER));
    }

    /// <summary>After the month's report players buy, and everybody sweeps already. By day the soup would take until the afternoon.</summary>
    [Fact]
    public void AStoveThatComesByNightHasSoupInTheMorning()
    {
        world.OpenShop();
        RunUntil(() => world.Shop.clerk_.All(static clerk => clerk.GetFirstScriptID() == HumanClerk.SCR_FREE_SLEEP));
        var stove = world.Shop.GetEquipChip(StoreEquip.TYPE_STOVE)[0].Equipment;
        world.Shop.ReplaceEquip(stove, stove.GetModel());
        Assert.True(world.Shop.IsSoupOut());
        RunUntil(() => !world.Hub.IsNightTime());
        Assert.True(world.Shop.IsSoupFullMax());
    }

    /// <summary>Nobody can sit down before morning. Whoever was awaited would be sent away again, and only then there would be soup for others.</summary>
    [Fact]
    public void WhoeverSetsOutBeforeDawnFindsSoup()
    {
        world.OpenShop();
        RunUntil(() => world.Hub.IsNightTime() && world.Guests.Any(guest => guest.IsVisiting(world.Shop)) && world.Hub.IsNightEndNear());
        var stove = world.Shop.GetEquipChip(StoreEquip.TYPE_STOVE)[0].Equipment;
        world.Shop.ReplaceEquip(stove, stove.GetModel());
        RunUntil(() => !world.Hub.IsNightTime());
        Assert.False(world.Shop.IsSoupOut());
    }

    /// <summary>Others wait for what the same waiter has still to bring them.</summary>
    [Fact]
    public void WhoeverLeavesBeforeHisBowlComesTakesNobodyAlong()
    {
        world.OpenPalace();
        HumanClerk waiter = null;
        RunUntil(() => (waiter = world.Shop.clerk_.FirstOrDefault(static clerk =>
            clerk.GetFirstScriptID() == HumanBase.SCR_MOVE && clerk.order_.Size() == 1 && clerk.order_.ElementAt(0) is { state_: RamenTicket.STATE_COMPLETE } bowl
            && clerk.sideOrder_.Any(side => side.human_ != bowl.human_))) != null);
        var leaver = waiter.order_.ElementAt(0).human_;
        HumanCustomer[] others = [.. waiter.sideOrder_.Select(static side => side.human_).Where(guest => guest != leaver)];
        leaver.ForceGoHome();
        RunUntil(() => waiter.SearchScript(HumanClerk.SCR_PASS_RAMEN) < 0);
        Assert.All(others, static guest => Assert.NotNull(guest.ticket_));
    }

    /// <summary>Between two dishes for one guest somebody else's may stand on the tray.</summary>
    [Fact]
    public void NobodyIsServedFromAnotherTable()
    {
        world.OpenPalace();
        HumanClerk waiter = null;
        RunUntil(() => (waiter = world.Shop.clerk_.FirstOrDefault(static clerk => clerk.GetFirstScriptID() == HumanClerk.SCR_PASS_SIDE_MENU)) != null);
        var guest = waiter.sideOrder_.First(static side => side.IsCarry()).human_;
        var other = world.Guests.First(sitter => sitter != guest && sitter.IsSeated() && sitter.IsBoundFor(world.Shop));
        foreach (var eater in new[] { other, guest })
        {
            var side = new HumanCustomer.SideTicket(eater, 0) { state_ = HumanCustomer.SideTicket.STATE_CARRY };
            eater.sideTicket_.Add(side);
            waiter.sideOrder_.Add(side);
        }
        RunUntil(() => waiter.GetFirstScriptID() != HumanClerk.SCR_PASS_SIDE_MENU);
        Assert.Contains(waiter.sideOrder_, side => side.human_ == other);
        Assert.DoesNotContain(waiter.sideOrder_, side => side.human_ == guest && side.IsCarry());
    }

    [Fact]
    public void WhoeverTakesTheOnlyDispenserAwayHearsThatGuestsWaitForIt()
    {
        world.OpenPalace();
        var dispenser = world.Shop.GetEquipChip(StoreEquip.TYPE_DRINK)[0].Equipment;
        Assert.Null(dispenser.Loss);
        RunUntil(() => world.Shop.clerk_.Any(static clerk => clerk.sideOrder_.Any(static side => side.GetModel().mainType_ == SideMenu.MAIN_TYPE_DRINK)));
        Assert.NotNull(dispenser.Loss);
    }

    /// <summary>The cook who can't make their dishes any more makes the others' bowls, too.</summary>
    [Fact]
    public void WhoeverExchangesTheOnlyMachineForSideDishesLosesNobodyWhoWantsNone()
    {
        world.OpenPalace();
        var shop = world.Shop;
        world.Player.LetRest(shop.clerk_.First(static clerk => clerk.Job == Job.Sides));
        HumanCustomer other = null;
        RunUntil(() => (other = shop.clerk_.Where(static clerk => clerk.Job.IsCooking && clerk.sideOrder_.Size() > 0)
            .SelectMany(static clerk => clerk.order_).Select(static order => order.human_).FirstOrDefault(static guest => guest.sideTicket_.IsEmpty())) != null);
        shop.ReplaceEquip(shop.GetEquipChip(StoreEquip.TYPE_FOOD)[0].Equipment, Array.Find(world.Hub.storeEquipList_, static model => model.type_ == StoreEquip.TYPE_OTHER));
        RunUntil(() => other.ticket_ is not { state_: < RamenTicket.STATE_EAT_CUSTOMER });
        Assert.NotNull(other.ticket_);
    }

    [Fact]
    public void WhileACookNapsWhoeverMakesTheSideDishesCooksBowlsToo()
    {
        world.OpenShop();
        world.Player.ExpansionMainShop();
        foreach (var other in world.Shop.clerk_.Where(static clerk => clerk.Job.IsCooking).ToList())
        {
            world.Player.LetRest(other);
        }
        var cook = world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_RAMEN, 400);
        world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_SIDE_MENU, 60);
        RunUntil(() => world.Hub.GetHour() == 11);
        cook.physical_ = 0;
        RunUntil(cook.IsSleeping);
        HumanCustomer[] before = [.. world.Guests.Where(static guest => guest.ticket_ != null)];
        RunUntil(() => !cook.IsSleeping() || world.Guests.Any(guest => guest.ticket_?.state_ == RamenTicket.STATE_EAT_CUSTOMER && !before.Contains(guest)));
        Assert.True(cook.IsSleeping());
    }

    /// <summary>The rush makes him glow, and the guests that it brings wait for him.</summary>
    [Fact]
    public void WhoeverSleepsAsARushBeginsIsUpAsSoonAsHeIsRested()
    {
        world.OpenShop();
        var cook = world.Shop.clerk_.First(static clerk => clerk.Job.IsCooking);
        cook.physical_ = 0;
        RunUntil(cook.IsSleeping);
        world.Shop.ExeFever();
        int rested = cook.clerk_.GetParam(Clerk.PARAM_PHYSICAL);
        RunUntil(() => !cook.IsSleeping() || cook.GetShowPhysical() > rested);
        Assert.False(cook.IsSleeping());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void WhoeverRestsOnTheBenchLooksWhereItDoes(int dir)
    {
        const int ASLEEP = ResourceNumbers.RESCLERK_SEB_SLEEP_STAND + 1;
        world.OpenShop();
        World.Equip(world.Shop, world.Hub.storeEquipList_.First(static model => model.exType_ == StoreEquip.O_TYPE_BREAK && model.price_ > 0).id_);
        ShopChip cell = world.Shop.equipChips_.LastElement();
        cell.store_.equip_ = new ShopChip.Equip(cell.store_.equip_.modelID_, dir, cell);
        var cook = world.Shop.clerk_.First(static clerk => clerk.Job.IsCooking);
        cook.physical_ = 0;
        RunUntil(() => cook.overwriteSeb_ >= ASLEEP && cook.IsSleepSeb(cook.overwriteSeb_));
        Assert.Equal(ASLEEP + dir, cook.overwriteSeb_);
    }

    /// <summary>A waiter brings the orders to one of the two while both sleep.</summary>
    [Fact]
    public void WhoeverWakesFirstCooksWhatTheOtherHasToCook()
    {
        world.OpenShop();
        world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_RAMEN, 60);
        HumanClerk[] cooks = [.. world.Shop.clerk_.Where(static clerk => clerk.Job.IsCooking)];
        var order = new RamenTicket(new HumanCustomer(world.Hub.customerList_[0]), world.Shop) { state_ = RamenTicket.STATE_BOIL };
        Array.ForEach(cooks, static cook => cook.physical_ = 0);
        world.Run(2);
        cooks[1].order_.AddElement(order);
        cooks[0].PhysicalChage();
        RunUntil(() => !cooks[0].IsSleeping());
        world.Run(1);
        Assert.True(cooks[1].IsSleeping());
        Assert.Empty(cooks[1].order_);
    }

    /// <summary>That one has been paid for.</summary>
    [Fact]
    public void WhoeverIsGivenAnOrderWhileHeTakesAnotherSellsItNoSecondTime()
    {
        world.OpenShop();
        HumanClerk waiter = null;
        RunUntil(() => (waiter = world.Shop.clerk_.FirstOrDefault(static clerk => clerk.GetFirstScriptID() == HumanClerk.SCR_GET_TICKET)) != null);
        var taken = waiter.order_.LastElement();
        waiter.Job = Job.Ramen;
        waiter.order_.AddElement(new RamenTicket(new HumanCustomer(world.Hub.customerList_[0]), world.Shop) { state_ = RamenTicket.STATE_BOIL });
        RunUntil(() => waiter.GetFirstScriptID() != HumanClerk.SCR_GET_TICKET);
        Assert.Equal((true, RamenTicket.STATE_BOIL), (taken.IsSet(), taken.state_));
    }

    /// <summary>It is the only one, and yet nobody has to do without.</summary>
    [Fact]
    public void WhoeverTurnsAMachineLosesNoGuest()
    {
        world.OpenPalace();
        RunUntil(() => world.Shop.clerk_.Any(static clerk => clerk.GetFirstScriptID() == HumanClerk.SCR_COOK_SIDE_FOOD));
        var station = world.Shop.GetEquipChip(StoreEquip.TYPE_FOOD)[0];
        HumanCustomer[] guests = [.. world.Guests.Where(static guest => guest.sideTicket_.Size() > 0)];
        var held = new HeldEquipment(station.Equipment.GetModel()) { Rotation = station.Equipment.dir_ };
        held.Turn();
        held.Move(station, world.Shop.Map, station);
        Assert.Equal(held.Rotation, station.Equipment.dir_);
        Assert.All(guests, static guest => Assert.NotEmpty(guest.sideTicket_));
    }

    /// <summary>Whoever goes home hungry is never served. Others have eaten and left meanwhile.</summary>
    private void RunUntilServed(RamenTicket[] orders) => RunUntil(() => Array.TrueForAll(orders, static order => order.state_ == RamenTicket.STATE_EAT_CUSTOMER));

    private void RunUntil(Func<bool> happens)
    {
        for (int i = 0; !happens(); i++)
        {
            Assert.True(i < 10_000);
            world.Run(1);
        }
    }

    /// <summary>Else his guests would wait until that one wakes, which may be late at night.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NobodyLeavesHisOrdersToSomebodyWhoSleeps(bool onTheWayToBed)
    {
        world.OpenShop();
        HumanClerk[] cooks = [.. Enumerable.Range(0, 3).Select(_ => world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_COOKING, 0, 60))];
        foreach (var other in world.Shop.clerk_.Where(clerk => clerk.Job == Job.Ramen && !cooks.Contains(clerk)).ToList())
        {
            world.Player.LetRest(other);
        }
        if (onTheWayToBed)
        {
            cooks[0].AddCommandMoveRoute(0, 0, 0, 0);
        }
        cooks[0].AddCommand([HumanClerk.SCR_SLEEP, .. new int[9]]);
        var order = new RamenTicket(new HumanCustomer(world.Hub.customerList_[0]), world.Shop) { state_ = RamenTicket.STATE_BOIL };
        cooks[1].order_.AddElement(order);
        world.Player.LetRest(cooks[1]);
        Assert.Empty(cooks[0].order_);
        Assert.Same(order, Assert.Single(cooks[2].order_));
    }

    /// <summary>Most rest in the evening, and the next morning is another month.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void ACookWhoHasRestedCooksAgainThoughWaitersAreMissed(int months)
    {
        var cook = world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_COOKING, 0, 60);
        world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_COOKING, 0, 60);
        world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_SERVICE, 0, 60);
        world.Shop.Note(Lack.Waiter, 100);
        world.Player.LetRest(cook);
        world.Hub.save_.ints[AppData.SAVEI_MONTH] += months;
        Assert.Equal(Job.Ramen, Job.For(cook.clerk_, world.Shop));
    }

    [Fact]
    public void AWaiterServesAgainThoughHeIsTheFirstToComeBack()
    {
        var waiter = world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_SERVICE, 0, 60);
        foreach (var clerk in world.Shop.clerk_.ToList())
        {
            world.Player.LetRest(clerk);
        }
        Assert.False(Job.For(waiter.clerk_, world.Shop).IsCooking);
    }

    [Fact]
    public void WhoeverServedServesAgainThoughThereIsOnlyACook()
    {
        foreach (var other in world.Shop.clerk_.Where(clerk => clerk.mainCategory_ == HumanClerk.MAIN_CATEGORY_SERVICE).ToList())
        {
            world.Player.LetRest(other);
        }
        var waiter = world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_SERVICE, HumanClerk.SERVICE_CATEGORY_PASS, 60);
        var job = waiter.Job;
        world.Player.LetRest(waiter);
        Assert.Equal(job, Job.For(waiter.clerk_, world.Shop));
    }

    [Fact]
    public void ASecondWaiterCarriesTheBowlsThatTheFirstHasOrdered()
    {
        foreach (var other in world.Shop.clerk_.Where(clerk => clerk.mainCategory_ == HumanClerk.MAIN_CATEGORY_SERVICE).ToList())
        {
            world.Player.LetRest(other);
        }
        world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_SERVICE, HumanClerk.SERVICE_CATEGORY_ORDER, 60);
        Assert.Equal(Job.Bowls, Job.For(new Clerk { param_ = [10, 60, 0] }, world.Shop));
    }

    /// <summary>Whoever has nothing to do stands ready for the guests, and in nobody's place.</summary>
    [Fact]
    public void ClerksWaitApartAndWaitersLookAtTheCounter()
    {
        world.Hub.save_.ints[AppData.SAVEI_SEC] = 9 * AppData.HOUR;
        world.Player.ExpansionMainShop();
        world.Player.ExpansionMainShop();
        for (int i = 0; i < 3; i++)
        {
            world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_SERVICE, 0, 60);
            world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_COOKING, 0, 60);
        }
        HumanClerk[] waiters = [.. world.Shop.clerk_.Where(clerk => clerk.mainCategory_ == HumanClerk.MAIN_CATEGORY_SERVICE)];
        foreach (HumanClerk clerk in world.Shop.clerk_)
        {
            clerk.SetPosition(world.Shop.equipChips_.ElementAt(0).GetCellCenter(), 0);
        }
        for (int i = 0; i < 300; i++)
        {
            Player.MoveWalkers(0);
        }
        Assert.Distinct(world.Shop.clerk_.Select(clerk => clerk.GetUnderChip()));
        Assert.All(waiters, waiter => Assert.Equal(StoreParts.TYPE_COUNTER, ((ShopChip)waiter.GetUnderChip()).GetNeighbor(waiter.dir_)?.store_?.GetPartsType()));
    }

    /// <summary>Waiters serve the tables along the front wall from between the chairs and the wall.</summary>
    [Fact]
    public void WhoeverWalksFromTableToTableStaysInTheShop()
    {
        for (int i = 0; i < 3; i++)
        {
            world.Player.ExpansionMainShop();
        }
        var waiter = world.Hire(world.Shop, HumanClerk.MAIN_CATEGORY_SERVICE, HumanClerk.SERVICE_CATEGORY_ORDER, 60);
        ShopChip[] tables = [.. world.Shop.chairChips_.Where(chip => chip.Interior.GetPartsType() == StoreParts.TYPE_TABLE && chip.GetNeighbor(Lib.DIR_DOWN)?.store_?.GetFloor() == null)];
        Assert.True(tables.Length > 1);
        waiter.SetPosition(waiter.GetCounterPos(tables[0], false), 0);
        waiter.AddCommandMoveRoute(waiter.GetCounterPos(tables[1], false));
        for (int i = 0; i < 100; i++)
        {
            Player.MoveWalkers(0);
            int[] place = waiter.GetDrawPos(), cell = world.Shop.Map.GetCellLocation(place[0], place[1]);
            Assert.NotNull(world.Shop.Map.GetMapChip(cell[0], cell[1]).store_?.GetFloor());
        }
    }

    /// <summary>Night waits until everybody is on the way home, so nobody may wait for his bowl for ever.</summary>
    [Theory]
    [InlineData(HumanClerk.MAIN_CATEGORY_COOKING)]
    [InlineData(HumanClerk.MAIN_CATEGORY_SERVICE)]
    public void TheDayEndsThoughEverybodyHasTheSameJob(int job)
    {
        world.OpenShop();
        while (!world.Guests.Any(guest => guest.IsSeated()))
        {
            world.Run(1);
        }
        foreach (var clerk in world.Shop.clerk_)
        {
            clerk.mainCategory_ = job;
        }
        int month = world.Hub.save_.ints[AppData.SAVEI_MONTH];
        for (int frame = 0; frame < 10_000 && month == world.Hub.save_.ints[AppData.SAVEI_MONTH]; frame++)
        {
            world.Run(1);
        }
        Assert.Equal(month + 1, world.Hub.save_.ints[AppData.SAVEI_MONTH]);
    }

    private void AssertNobodyIsIdleWhileBowlsWait(int frame)
    {
        bool waits = world.Shop.GetCarryRamenChip() != null || world.Shop.order_.Size() > 0;
        bool idle = waits && world.Shop.clerk_.Any(clerk => clerk.mainCategory_ == HumanClerk.MAIN_CATEGORY_SERVICE && clerk.script_.Count == 0);
        idleSince = idle ? Math.Min(idleSince, frame) : int.MaxValue;
        Assert.True(frame - (long)idleSince < 10);
    }

    /// <summary>Where everyone is who is there now, and what they do, half a second later, with the same luck each time.</summary>
    private List<(string Does, float X, float Y, bool Squeezes)> GoOn()
    {
        HumanBase[] everyone = [.. world.Hub.humans_.SelectMany(humans => humans)];
        Lib.Randomize(1);
        world.Run(10);
        // Whoever has gone round a table a step later takes his plates a step later, but none may get lost.
        int plates = everyone.OfType<HumanClerk>().Sum(clerk => clerk.sideOrder_.Size())
            + world.Player.GetShopMaps().SelectMany(map => map.stores_).SelectMany(shop => shop.equipChips_).Sum(chip => chip.Equipment.sideOrder_.Size());
        return [($"{plates} plates", 0, 0, false), .. everyone.Select(human => (Describe(human), human.x_, human.y_, human.slowBalloon_ != -1))];
    }

    private static string Describe(HumanBase human)
    {
        var guest = human as HumanCustomer;
        var clerk = human as HumanClerk;
        return $"{clerk?.clerk_.name_ ?? guest.GetModel().name_} {human.GetFirstScriptID()} {human.state_} "
            + $"{guest?.ticket_?.state_} {guest?.sideTicket_.Size()} {guest?.buildID_} {clerk?.order_.Size()} {clerk?.emptyBowlCount_}";
    }
}
