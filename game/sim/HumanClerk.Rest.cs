namespace game;

/// <summary>What is left to do between guests and at night: soup, dishes, devices, sleep and cleaning.</summary>
public partial class HumanClerk
{
    private static readonly int[] WASH_BALLOONS = [63, 64];

    /// <summary>Strength that a step of sleep gives back.</summary>
    public const int SLEEP_STRENGTH = 50;

    /// <summary>Fills the pots of a stove one after the other.</summary>
    private bool CreateSoup(SoupWork work)
    {
        if (GetUseChip(StoreEquip.TYPE_STOVE) is not { } stove)
        {
            return GiveUp();
        }
        ShopChip.Equip machine = stove.Equipment;
        if (work.Step == 0)
        {
            if (GoEquipChip(stove, work, ref work.SetOut))
            {
                (work.Step, work.ByDay) = (1, apdat_.IsNightTime() ? 0 : 1);
                BeginPot(work, machine);
            }
            return false;
        }
        if (!Lib.CheckLength(machine.objects_, work.Pot))
        {
            frame_ = 0;
            return Leave();
        }
        overwriteSeb_ = dir_ == 0 ? RESCLERK_SEB_CREATE_SOUP_UP : RESCLERK_SEB_CREATE_SOUP_LEFT;
        frame_ = NextFrame(apdat_.resClerk_, overwriteSeb_, frame_);
        ShopChip.Equip.Obj pot = machine.objects_.ElementAt(work.Pot);
        int capacity = pot.GetCountMax();
        work.Time++;
        if (pot.count_ < capacity && work.TimeMax > 0)
        {
            pot.count_ = work.Rest + (capacity - work.Rest) * Lib.GetRatio(work.Time, work.TimeMax) / 100;
            if (work.ByDay == 0 && !apdat_.IsNightTime())
            {
                work.Pot = -1;
            }
            return false;
        }
        clerk_.AddExp(Clerk.EXP_TYPE_CREATE_SOUP, this);
        pot.count_ = capacity;
        work.Pot++;
        BeginPot(work, machine);
        return false;
    }

    /// <summary>Works out how long the next pot takes: the emptier, the longer.</summary>
    private void BeginPot(SoupWork work, ShopChip.Equip stove)
    {
        (work.Time, frame_) = (0, 0);
        if (Lib.CheckLength(stove.objects_, work.Pot))
        {
            ShopChip.Equip.Obj pot = stove.objects_.ElementAt(work.Pot);
            int time = (100 - Lib.GetRatio(pot.count_, pot.GetCountMax())) * (stove.GetModel()?.stoveRecoveryTime_ ?? 0) / 100;
            time -= time * clerk_.GetSkillValue(ClerkSkill.TYPE_QUICK_SOUP) / 100;
            time -= GetParam(Clerk.PARAM_COOK) / 5;
            (work.Rest, work.TimeMax) = (pot.count_, time < 0 ? 1 : time);
        }
    }

    private bool WashBowl(MachineWork work)
    {
        if (GetUseChip(StoreEquip.TYPE_WORKTOP) is not { } worktop)
        {
            return GiveUp();
        }
        if (IsOnTheWay(work, worktop, ref work.SetOut))
        {
            return false;
        }
        if (work.Time == 0 && Lib.Chance(30))
        {
            SetRandomFukidashi(WASH_BALLOONS, 10);
        }
        ShopChip.Equip machine = worktop.Equipment;
        if (!Animate(work, machine.dir_ == 2 ? RESCLERK_SEB_WASH_HAND_RIGHT : RESCLERK_SEB_WASH_HAND_LEFT))
        {
            return false;
        }
        clerk_.AddExp(Clerk.EXP_TYPE_WASH_BOWL, this);
        machine.emptyBowl_ = Math.Max(machine.emptyBowl_ - 1, 0);
        return machine.emptyBowl_ == 0 && Leave();
    }

    /// <summary>Uses a device that boosts, or switches it on.</summary>
    private bool VisitEquip(BreakWork work)
    {
        if (GetUseChip(StoreEquip.TYPE_OTHER) is not { } device || device.Equipment.GetModel() is not { } model)
        {
            return Leave();
        }
        if (work.Step == 0)
        {
            if (GoEquipChip(device, work, ref work.SetOut))
            {
                work.Step = 1;
            }
            return false;
        }
        ShopChip.Equip machine = device.Equipment;
        if (model.exSwitch_ == 0)
        {
            machine.switch_ = 0;
        }
        if (frame_ == 0 && model.exBalloon_ is { Length: > 0 } balloons)
        {
            SetRandomFukidashi(balloons, 20);
        }
        machine.frame_ = model.exFrame_;
        if (!Animate(work, GetDeviceSeb(machine, model)))
        {
            return false;
        }
        machine.frame_ = 0;
        TakeBoost(model.exType_);
        return Leave();
    }

    private void TakeBoost(int type)
    {
        bool all = type == StoreEquip.O_TYPE_ALL_UP;
        boostSpeedTime_ = all || type == StoreEquip.O_TYPE_WALK_UP ? BOOST_TIME : boostSpeedTime_;
        boostServiceTime_ = all || type == StoreEquip.O_TYPE_SERVICE_UP ? BOOST_TIME : boostServiceTime_;
        boostCookTime_ = all || type == StoreEquip.O_TYPE_COOK_UP ? BOOST_TIME : boostCookTime_;
        finishBoostCount_ += type == StoreEquip.O_TYPE_FINISH_UP ? 1 : 0;
    }

    private static int GetDeviceSeb(ShopChip.Equip machine, StoreEquip model) => machine.dir_ == 2 ? model.exClerkSeb_ : model.exClerkTurnSeb_;

    /// <summary>Sleeps until the strength is back: on a place to rest, or standing in the kitchen.</summary>
    private bool Sleep(BreakWork work)
    {
        LeaveOrders();
        switch (work.Step)
        {
            case BreakWork.LOOKS_FOR_A_SPOT:
                work.Step = BreakWork.STANDS;
                if (AnyFloor(StoreParts.TYPE_KITCHEN_FLOOR) is not { } spot)
                {
                    return true;
                }
                int[] center = spot.GetCellCenter();
                InsertCommandMoveRoute(center[0], center[1]);
                return false;
            case BreakWork.STANDS:
                if (Any(Shop.GetEquipOtherChip(StoreEquip.O_TYPE_BREAK)) is { } free)
                {
                    SetTargetChip(free);
                    work.Step = BreakWork.STEPS_ASIDE;
                    return false;
                }
                return Rest(work, RESCLERK_SEB_SLEEP_STAND, SLEEP_STRENGTH);
            case BreakWork.STEPS_ASIDE:
                if (GoEquipChip((ShopChip)GetUnderChip()!, work, ref work.SetOut))
                {
                    work.Step = BreakWork.GOES_TO_BED;
                }
                return false;
            case BreakWork.GETS_UP:
                return GoEquipChip((ShopChip)GetUnderChip()!, work, ref work.SetOut) && Leave();
        }
        if (GetUseChip(StoreEquip.TYPE_OTHER) is not { } bed || bed.Equipment.GetModel() is not { } model)
        {
            (work.Step, work.SetOut) = (BreakWork.LOOKS_FOR_A_SPOT, 0);
            return true;
        }
        if (work.Step == BreakWork.LIES)
        {
            ShopChip.Equip machine = bed.Equipment;
            return Rest(work, GetDeviceSeb(machine, model), SLEEP_STRENGTH * model.exEffect_);
        }
        if (GoEquipChip(bed, work, ref work.SetOut))
        {
            work.Step = BreakWork.LIES;
        }
        return false;
    }

    private bool Rest(BreakWork work, int seb, int strength)
    {
        overwriteSeb_ = seb;
        frame_ = NextFrame(apdat_.resClerk_, RESCLERK_SEB_SLEEP_ZZZ, frame_);
        physical_ += strength;
        if (physical_ < GetShowPhysicalMax())
        {
            return false;
        }
        work.Step = BreakWork.GETS_UP;
        return true;
    }

    /// <summary>Sweeps and scrubs here and there until morning. Whoever gets a new stove by night has soup to cook first.</summary>
    private bool FreeSleep(CleaningWork work)
    {
        if (!apdat_.IsNightTime() || Shop.IsSoupOut() && Shop.GetSoupChargeChip()?.Equipment.Available() == true && IsShopIdle())
        {
            Clear();
            return true;
        }
        bool cook = mainCategory_ == MAIN_CATEGORY_COOKING;
        switch (work.Step)
        {
            case CleaningWork.CHOOSES:
                frame_ = 0;
                if (AnyFloor(cook ? StoreParts.TYPE_KITCHEN_FLOOR : StoreParts.TYPE_FLOOR) is { } spot)
                {
                    int[] center = spot.GetCellCenter();
                    subScript_.RemoveAllElements();
                    AddSubMove(center[0], center[1]);
                    (work.Step, work.Time) = (CleaningWork.WALKS, Lib.GetRand(60, 120));
                }
                else
                {
                    work.Step = CleaningWork.SLEEPS;
                }
                break;
            case CleaningWork.WALKS:
                if (WalkPoints(subScript_))
                {
                    work.Step = CleaningWork.CLEANS;
                }
                break;
            case CleaningWork.CLEANS:
                overwriteSeb_ = (cook ? RESCLERK_SEB_BRUSH_UP : RESCLERK_SEB_BROOM_UP) + dir_;
                frame_ = NextFrame(apdat_.resClerk_, overwriteSeb_, frame_);
                if (--work.Time < 0)
                {
                    (work.Step, work.Time) = (CleaningWork.CHOOSES, 0);
                }
                break;
            default:
                overwriteSeb_ = RESCLERK_SEB_SLEEP_STAND;
                frame_ = NextFrame(apdat_.resClerk_, RESCLERK_SEB_SLEEP_ZZZ, frame_);
                break;
        }
        return false;
    }

    /// <summary>One of the shop's cells with a kind of floor on which one can stand, by chance; null when there is none.</summary>
    private ShopChip? AnyFloor(int type)
    {
        ShopChip? found = null;
        int count = 0;
        foreach (ShopChip[] row in Shop.chips_)
        {
            foreach (ShopChip chip in row)
            {
                StoreParts? parts = chip.store_?.GetParts();
                bool fits = chip.store_?.GetFloor()?.type_ == type && (type == StoreParts.TYPE_KITCHEN_FLOOR || parts == null || parts.IsFreeBuild());
                // One stands in a table or a colleague only where there is nothing else.
                bool isFree = fits && parts == null && !IsTaken(chip);
                if (fits && (isFree ? Lib.Random(++count) == 0 : count == 0))
                {
                    found = chip;
                }
            }
        }
        return found;
    }
}
