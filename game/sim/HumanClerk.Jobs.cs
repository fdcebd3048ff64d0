namespace game;

/// <summary>Choosing the next job. A free clerk looks for one in every step.</summary>
public partial class HumanClerk
{
    /// <summary>The lengths of the work commands, from <see cref="SCR_GET_TICKET"/> on.</summary>
    private static readonly int[] WORK_LENGTH = [13, 5, 4, 7, 4, 6, 4, 5, 8, 8, 6, 6, 8, 1, 4, 4, 3, 4, 9, 5, 4, 2];

    public override void Control(int index)
    {
        if (map_ == null || script_.Count > 0)
        {
            return;
        }
        switch (state_)
        {
            case STATE_CARRY:
                ServeNextBowl();
                break;
            case STATE_CARRY_SIDE_MENU:
                ServeNextSide();
                break;
            case STATE_FREE:
                ChooseJob();
                break;
        }
    }

    public void AddCommandBow() => AddWork(SCR_BOW);

    /// <summary>Bows before anything else.</summary>
    public void InsertCommandBow() => script_.InsertElementAt(NewWork(SCR_BOW), 0);

    private static int[] NewWork(int kind)
    {
        int[] work = NewCommand(WORK_LENGTH[kind - SCR_GET_TICKET]);
        work[0] = kind;
        return work;
    }

    private int[] AddWork(int kind)
    {
        int[] work = NewWork(kind);
        AddCommand(work);
        return work;
    }

    private void ServeNextBowl()
    {
        RamenTicket? ticket = FindOrder(RamenTicket.STATE_COMPLETE);
        if (ticket == null)
        {
            ChangeState(STATE_FREE);
        }
        else if (GetTicketHaveCustomerPos(ticket) is { } pos)
        {
            AddWorkAtTable(SCR_PASS_RAMEN, pos);
        }
        else
        {
            order_.RemoveElement(ticket);
        }
    }

    private void ServeNextSide()
    {
        HumanCustomer.SideTicket? side = FindCarriedSide();
        if (side == null)
        {
            ChangeState(STATE_FREE);
        }
        else if (GetCounterPos(side.human_.GetUnderChip(), false) is { } pos)
        {
            AddWorkAtTable(SCR_PASS_SIDE_MENU, pos).IsLast = 1;
        }
        else
        {
            sideOrder_.RemoveElement(side);
        }
    }

    /// <summary>Walks to a table and works there.</summary>
    private TableWork AddWorkAtTable(int kind, int[] pos)
    {
        AddCommandMoveRoute(pos);
        var work = new TableWork(AddWork(kind));
        (work.TableFrame, work.TableType, work.Direction) = (pos[2], pos[3], pos[4]);
        return work;
    }

    private void ChooseJob()
    {
        carrySoup_ = null;
        ClearTargetChip();
        if (IsAtEase())
        {
            LookOverCounter();
            return;
        }
        if (!TidySideOrders() || !TidyOrders())
        {
            Clear();
            return;
        }
        if (physical_ < 1)
        {
            FallAsleep();
            return;
        }
        if (SwitchObj() || ParamBoost(StoreEquip.O_TYPE_WALK_UP))
        {
            return;
        }
        bool busy = mainCategory_ == MAIN_CATEGORY_SERVICE ? FetchEmptyBowl() || Serve() : Cook();
        if (!busy && !DropEmptyBowls() && !GoToWait())
        {
            LookOverCounter();
            UseIdleTime();
        }
    }

    /// <summary>Waiters who wait look where the guests are.</summary>
    private void LookOverCounter()
    {
        if (mainCategory_ == MAIN_CATEGORY_SERVICE && GetUnderChip() is ShopChip { IsBesideCounter: true } chip)
        {
            dir_ = chip.counterSide_;
        }
    }

    /// <summary>
    /// Awake and in place by day, in a shop where nothing waits to be done. Most clerks of a chain are, in most steps, so all that one could find
    /// to do below is asked for here at once.
    /// </summary>
    private bool IsAtEase() =>
        !Shop.HasChores && !Shop.IsSetEquip(StoreEquip.TYPE_OTHER) && order_.Size() == 0 && sideOrder_.Size() == 0 && emptyBowlCount_ == 0
        && physical_ > 0 && IsInPlace() && !apdat_.IsNightTime() && !apdat_.player_.IsReviewStart();

    /// <summary>Waiters wait beside a counter, cooks where nobody else does; of several in one place the first may stay.</summary>
    private bool IsInPlace()
    {
        ChipBase? place = GetUnderChip();
        if (mainCategory_ == MAIN_CATEGORY_SERVICE)
        {
            return place is ShopChip { IsBesideCounter: true };
        }
        foreach (HumanClerk clerk in Shop.clerk_)
        {
            if (clerk.script_.Count == 0 && clerk.GetUnderChip() == place)
            {
                return clerk == this;
            }
        }
        return true;
    }

    /// <summary>Passes side orders on to those who make or serve them; false when they make no sense.</summary>
    private bool TidySideOrders()
    {
        for (int i = sideOrder_.Size() - 1; i >= 0; i--)
        {
            HumanCustomer.SideTicket side = sideOrder_.ElementAt(i);
            bool food = IsFood(side);
            if (side.IsCarry() || !Shop.IsSetEquip(food ? StoreEquip.TYPE_FOOD : StoreEquip.TYPE_DRINK))
            {
                return false;
            }
            if (food == (mainCategory_ == MAIN_CATEGORY_SERVICE)
                && AnyOf(food ? Shop.GetSideMenuClerk() : Shop.GetPassMan()) is { } colleague)
            {
                sideOrder_.RemoveElementAt(i);
                colleague.sideOrder_.AddElement(side);
            }
        }
        return true;
    }

    /// <summary>Passes orders on to those who take or cook them; false when they can't be in free hands.</summary>
    private bool TidyOrders()
    {
        for (int i = order_.Size() - 1; i >= 0; i--)
        {
            RamenTicket ticket = order_.ElementAt(i);
            switch (ticket.state_)
            {
                case RamenTicket.STATE_ORDER_WAIT when mainCategory_ == MAIN_CATEGORY_COOKING:
                    ticket.human_.showTicket_ = 0;
                    order_.RemoveElementAt(i);
                    Shop.order_.InsertElementAt(ticket, 0);
                    break;
                case RamenTicket.STATE_BOIL when mainCategory_ == MAIN_CATEGORY_SERVICE:
                    if (AnyOf(Shop.GetBoiler()) is { } cook)
                    {
                        order_.RemoveElementAt(i);
                        cook.order_.AddElement(ticket);
                    }
                    break;
                case RamenTicket.STATE_BOIL_END or RamenTicket.STATE_IN_THE_SOUP or RamenTicket.STATE_COMPLETE:
                    return false;
            }
        }
        return true;
    }

    private void FallAsleep()
    {
        apdat_.StartFirst(FixEvent.EV_FIRST_SLEEP);
        AddWork(SCR_SLEEP);
        LeaveOrders();
    }

    /// <summary>Those who still wait for this sleeper are left to a colleague, as soon as one is awake.</summary>
    private void LeaveOrders()
    {
        if (order_.Size() + sideOrder_.Size() == 0 || AnyAwake(Shop.GetClerks(mainCategory_, subCategory_)) is not { } colleague)
        {
            return;
        }
        foreach (RamenTicket ticket in order_)
        {
            colleague.order_.AddElement(ticket);
        }
        order_.RemoveAllElements();
        PassSidesTo(colleague);
    }

    /// <summary>
    /// No guest loses his bowl because somebody leaves in the middle of it: what he carries is served, and others go on with the rest. Only where nobody is
    /// left they go home.
    /// </summary>
    private void HandOver()
    {
        // Whoever sleeps would let the guests wait until he wakes.
        HumanClerk[] others = [.. Shop.clerk_.Where(other => other != this).OrderBy(other => other.IsSleeping()).ThenBy(other => other.Job != Job.Ramen)];
        if (others is not [var colleague, ..])
        {
            return;
        }
        PutDown();
        for (int i = order_.Size() - 1; i >= 0; i--)
        {
            RamenTicket ticket = order_.ElementAt(i);
            if (ticket.state_ == RamenTicket.STATE_COMPLETE)
            {
                (ticket.state_, ticket.show_) = (RamenTicket.STATE_EAT_CUSTOMER, 1);
            }
            else
            {
                // Whoever waits on guests brings it to the kitchen as soon as somebody cooks there.
                (Array.Find(others, static other => other.Job.IsCooking) ?? colleague).order_.InsertElementAt(ticket, 0);
            }
        }
        order_.RemoveAllElements();
        foreach (HumanCustomer.SideTicket side in sideOrder_)
        {
            (side.state_, side.show_) = (HumanCustomer.SideTicket.STATE_ORDER, 0);
        }
        PassSidesTo(colleague);
    }

    /// <summary>
    /// What he was at can't go on, as somebody has left or something was taken away. Nobody else goes home for that: he serves what he carries, and begins
    /// anew with all that he has still to do.
    /// </summary>
    public void BeginAgain()
    {
        PutDown();
        Drop();
        ChangeState(FindOrder(RamenTicket.STATE_COMPLETE) != null ? STATE_CARRY : FindCarriedSide() != null ? STATE_CARRY_SIDE_MENU : STATE_FREE);
    }

    /// <summary>Orders that aren't paid wait for any waiter again, and noodles that are in his hands are boiled once more.</summary>
    private void PutDown()
    {
        // Each goes to the front, so the first one comes last.
        for (int i = order_.Size() - 1; i >= 0; i--)
        {
            RamenTicket ticket = order_.ElementAt(i);
            if (ticket.state_ == RamenTicket.STATE_ORDER_WAIT && !ticket.IsSet())
            {
                ticket.human_.showTicket_ = 0;
                order_.RemoveElementAt(i);
                Shop.order_.InsertElementAt(ticket, 0);
            }
            else if (ticket.state_ != RamenTicket.STATE_COMPLETE)
            {
                ticket.state_ = RamenTicket.STATE_BOIL;
            }
        }
    }

    private void PassSidesTo(HumanClerk colleague)
    {
        foreach (HumanCustomer.SideTicket side in sideOrder_)
        {
            colleague.sideOrder_.AddElement(side);
        }
        sideOrder_.RemoveAllElements();
    }

    /// <summary>One of several by chance, if possible somebody who doesn't sleep.</summary>
    private static HumanClerk? AnyOf(CacheArray<HumanClerk> clerks) => AnyAwake(clerks) ?? Any(clerks);

    /// <summary>One of several who don't sleep, by chance; null when all do.</summary>
    private static HumanClerk? AnyAwake(CacheArray<HumanClerk> clerks)
    {
        HumanClerk? found = null;
        int count = 0;
        foreach (HumanClerk clerk in clerks)
        {
            if (!clerk.IsSleeping() && Lib.Random(++count) == 0)
            {
                found = clerk;
            }
        }
        return found;
    }

    private bool FetchEmptyBowl()
    {
        if (GetEmptyBowlPos() is not { } pos)
        {
            return false;
        }
        AddWorkAtTable(SCR_GET_EMPTY_BOWL, pos);
        return true;
    }

    private bool Serve()
    {
        bool takesOrders = subCategory_ == SERVICE_CATEGORY_ORDER;
        bool serves = !takesOrders || Shop.clerkServicePassCount_ < 1;
        bool waiting = Shop.order_.Size() > 0;
        if ((serves || !waiting) && (CarryBowls() || CarrySides()))
        {
            return true;
        }
        if (ParamBoost(StoreEquip.O_TYPE_SERVICE_UP))
        {
            return true;
        }
        if (!waiting || !(takesOrders || Shop.clerkServiceOrderCount_ < 1))
        {
            return false;
        }
        RamenTicket ticket = Shop.order_.ElementAt(0);
        Shop.order_.RemoveElementAt(0);
        order_.AddElement(ticket);
        if (GetTicketHaveCustomerPos(ticket) is { } pos)
        {
            AddWorkAtTable(SCR_GET_TICKET, pos);
        }
        else
        {
            SendAway(ticket.human_);
        }
        return true;
    }

    private bool CarryBowls()
    {
        if (!Shop.MayHave(Chores.Bowls) || Shop.GetCarryRamenChip() is not { } worktop)
        {
            return false;
        }
        return ParamBoost(StoreEquip.O_TYPE_SERVICE_UP) || WorkAt(worktop, SCR_CARRY_RAMEN);
    }

    private bool CarrySides()
    {
        if (Shop.MayHave(Chores.Sides) && Shop.GetSideFoodCompleted() is { } station)
        {
            return WorkAt(station, SCR_CARRY_SIDE_FOOD);
        }
        return HasSide(false) && Shop.GetDrinkChip() is { } dispenser && WorkAt(dispenser, SCR_CARRY_SIDE_DRINK);
    }

    private bool Cook()
    {
        bool ramen = subCategory_ == COOK_CATEGORY_RAMEN;
        if (ramen && sideOrder_.Size() > 0 && Shop.clerkCookSideCount_ > 0 && AnyOf(Shop.GetSideMenuClerk()) is { } cook && cook != this)
        {
            PassSidesTo(cook);
        }
        bool cooksSides = !ramen || Shop.clerkCookSideCount_ < 1;
        if (cooksSides && HasSide(true) && Shop.GetSideFoodChip() is { } station)
        {
            return WorkAt(station, SCR_COOK_SIDE_FOOD);
        }
        if (ParamBoost(StoreEquip.O_TYPE_COOK_UP) || ParamBoost(StoreEquip.O_TYPE_FINISH_UP))
        {
            return true;
        }
        bool cooksRamen = ramen || Shop.clerkCookMainCount_ < 1;
        if (cooksRamen && Shop.MayHave(Chores.Toppings) && Shop.GetCompletedWaitingChip() is { } bowls)
        {
            return WorkAt(bowls, SCR_RAMEN_FINISH);
        }
        return (cooksRamen && Shop.MayHave(Chores.Noodles) && PrepareBowls())
            || (FindOrder(RamenTicket.STATE_BOIL) != null && Shop.GetAddBoileChip() is { } boiler && WorkAt(boiler, SCR_BOIL_NOODLES));
    }

    /// <summary>Brings noodles that are done into bowls of soup.</summary>
    private bool PrepareBowls()
    {
        if (Shop.GetCompleteBoilChip() is not { } boiler || Shop.GetSoupStoveChip() is not { } stove
            || Shop.GetEmptyWorktopChip() is not { } worktop)
        {
            return false;
        }
        SetTargetChip(boiler);
        SetTargetChip(stove);
        SetTargetChip(worktop);
        AddWork(SCR_DRAW_THE_SOUP);
        AddWork(SCR_OPEN_BOWL);
        AddWork(SCR_HOT_WATER_LIMIT);
        AddWork(SCR_PUT_THE_NOODLES);
        return true;
    }

    private bool DropEmptyBowls()
    {
        if (emptyBowlCount_ < 1 || Any(Shop.GetEquipChip(StoreEquip.TYPE_WORKTOP)) is not { } worktop)
        {
            return false;
        }
        AddCommandMoveRoute(worktop.GetCellCenter());
        AddWork(SCR_THROW_EMPTY);
        return true;
    }

    /// <summary>Goes to wait where no colleague stands: beside a counter, or in the kitchen.</summary>
    private bool GoToWait()
    {
        if (emptyBowlCount_ > 0 || (apdat_.IsNightTime() && !IsPhysicalMax()) || IsInPlace()
            || (mainCategory_ == MAIN_CATEGORY_COOKING ? FindFreeKitchenPlace() : FindFreeCounterPlace()) is not { } place)
        {
            return false;
        }
        int[] goal = Map.GetCellLocation(place[0], place[1]);
        // The others choose before he sets out.
        (moveGoalX_, moveGoalY_) = (goal[0], goal[1]);
        var walk = new WalkWork(AddWork(SCR_FREE_MOVE));
        (walk.X, walk.Y) = (place[0], place[1]);
        return true;
    }

    private int[]? FindFreeKitchenPlace() => AnyFloor(StoreParts.TYPE_KITCHEN_FLOOR) is { } cell && !IsTaken(cell) ? cell.GetCellCenter() : null;

    private int[]? FindFreeCounterPlace()
    {
        CacheArray<ShopChip> counters = Shop.GetCounterChips();
        for (int i = counters.Count - 1; i >= 0; i--)
        {
            if (GetCounterPos(counters[i], true) is { } place && Map.GetCellLocation(place[0], place[1]) is var cell && IsTaken(Map.GetMapChip(cell[0], cell[1])))
            {
                counters.RemoveElementAt(i);
            }
        }
        return Any(counters) is { } counter ? GetCounterPos(counter, true) : null;
    }

    private bool IsShopIdle()
    {
        if (order_.Size() > 0)
        {
            return false;
        }
        foreach (HumanClerk clerk in Shop.clerk_)
        {
            if (clerk.state_ != STATE_FREE)
            {
                return false;
            }
        }
        if (apdat_.IsNightTime() && apdat_.IsNightEndNear() && Shop.IsSoupOut())
        {
            // The first guests are only on their way, and shall find soup.
            return true;
        }
        foreach (HumanBase human in apdat_.humans_[AppData.HUMAN_CUSTOMER])
        {
            if (human.map_ == map_ && ((HumanCustomer)human).IsVisiting(storeInfo_))
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>Soup first, then the dishes, then a rest; but only while nobody in the shop is busy.</summary>
    private void UseIdleTime()
    {
        bool night = apdat_.IsNightTime(), fillsUp = night || apdat_.player_.IsReviewStart();
        if ((!fillsUp && !Shop.MayHave(Chores.Soup)) || !IsShopIdle())
        {
            return;
        }
        if (Shop.GetSoupChargeChip() is { } stove && stove.Equipment.Available() && (fillsUp || IsEmpty(stove)))
        {
            WorkAt(stove, SCR_CREATE_SOUP);
            return;
        }
        if (!night)
        {
            return;
        }
        CacheArray<ShopChip> dirty = Shop.GetAvailableEquipChip(StoreInfo.AVAILABLE_EQUIP_WASH_BOWL);
        if (dirty.Count > 0)
        {
            WorkAt(dirty[0], SCR_WASH_BOWL);
        }
        else
        {
            AddWork(IsPhysicalMax() ? SCR_FREE_SLEEP : SCR_SLEEP);
        }
    }

    private bool WorkAt(ShopChip chip, int kind)
    {
        SetTargetChip(chip);
        AddWork(kind);
        return true;
    }

    private static bool IsEmpty(ShopChip stove)
    {
        foreach (ShopChip.Equip.Obj pot in stove.Equipment.objects_)
        {
            if (pot.count_ > 0)
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>The first order in a state, or null.</summary>
    private RamenTicket? FindOrder(int state)
    {
        foreach (RamenTicket ticket in order_)
        {
            if (ticket.state_ == state)
            {
                return ticket;
            }
        }
        return null;
    }

    /// <summary>The first dish or drink on the way to a guest, or to anybody; null for none.</summary>
    private HumanCustomer.SideTicket? FindCarriedSide(HumanCustomer? guest = null)
    {
        foreach (HumanCustomer.SideTicket side in sideOrder_)
        {
            if (side.IsCarry() && (guest == null || side.human_ == guest))
            {
                return side;
            }
        }
        return null;
    }

    private bool HasSide(bool food)
    {
        foreach (HumanCustomer.SideTicket side in sideOrder_)
        {
            if (IsFood(side) == food)
            {
                return true;
            }
        }
        return false;
    }

    private static bool IsFood(HumanCustomer.SideTicket side) => side.GetModel().mainType_ == SideMenu.MAIN_TYPE_FOOD;
}
