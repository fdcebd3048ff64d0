namespace game;

/// <summary>What is left to do between guests and at night: soup, dishes, devices, sleep and cleaning.</summary>
public partial class HumanClerk
{
    private static readonly int[] WASH_BALLOONS = [63, 64];

    /// <summary>Strength that a step of sleep gives back.</summary>
    private const int SLEEP_STRENGTH = 50;

    // The elements of the soup command.
    private const int POT_FILL = 2, POT = 3, POT_TIME = 4, POT_TIME_MAX = 6, POT_DAY = 7;

    /// <summary>Fills the pots of a stove one after the other.</summary>
    private bool CreateSoup(int[] scr)
    {
        if (GetUseChip(StoreEquip.TYPE_STOVE) is not { } stove)
        {
            return GiveUp();
        }
        ShopChip.Equip machine = stove.store_.equip_;
        if (scr[1] == 0)
        {
            if (GoEquipChip(stove, scr, 5))
            {
                (scr[1], scr[POT_DAY]) = (1, apdat_.IsNightTime() ? 0 : 1);
                BeginPot(scr, machine);
            }
            return false;
        }
        if (!Lib.CheckLength(machine.objects_, scr[POT]))
        {
            frame_ = 0;
            return Leave();
        }
        overwriteSeb_ = dir_ == 0 ? RESCLERK_SEB_CREATE_SOUP_UP : RESCLERK_SEB_CREATE_SOUP_LEFT;
        frame_ = NextFrame(apdat_.resClerk_, overwriteSeb_, frame_);
        ShopChip.Equip.Obj pot = machine.objects_.ElementAt(scr[POT]);
        int capacity = pot.GetCountMax();
        scr[POT_TIME]++;
        if (pot.count_ < capacity && scr[POT_TIME_MAX] > 0)
        {
            pot.count_ = scr[POT_FILL] + (capacity - scr[POT_FILL]) * Lib.GetRatio(scr[POT_TIME], scr[POT_TIME_MAX]) / 100;
            if (scr[POT_DAY] == 0 && !apdat_.IsNightTime())
            {
                scr[POT] = -1;
            }
            return false;
        }
        clerk_.AddExp(Clerk.EXP_TYPE_CREATE_SOUP, this);
        pot.count_ = capacity;
        scr[POT]++;
        BeginPot(scr, machine);
        return false;
    }

    /// <summary>Works out how long the next pot takes: the emptier, the longer.</summary>
    private void BeginPot(int[] scr, ShopChip.Equip stove)
    {
        (scr[POT_TIME], frame_) = (0, 0);
        if (Lib.CheckLength(stove.objects_, scr[POT]))
        {
            ShopChip.Equip.Obj pot = stove.objects_.ElementAt(scr[POT]);
            int time = (100 - Lib.GetRatio(pot.count_, pot.GetCountMax())) * stove.GetModel().stoveRecoveryTime_ / 100;
            time -= time * clerk_.GetSkillValue(ClerkSkill.TYPE_QUICK_SOUP) / 100;
            time -= GetParam(Clerk.PARAM_COOK) / 5;
            (scr[POT_FILL], scr[POT_TIME_MAX]) = (pot.count_, time < 0 ? 1 : time);
        }
    }

    private bool WashBowl(int[] scr)
    {
        if (GetUseChip(StoreEquip.TYPE_WORKTOP) is not { } worktop)
        {
            return GiveUp();
        }
        if (IsOnTheWay(scr, worktop, 3))
        {
            return false;
        }
        if (scr[2] == 0 && Lib.Random(101) < 30)
        {
            SetRandomFukidashi(WASH_BALLOONS, 10);
        }
        ShopChip.Equip machine = worktop.store_.equip_;
        if (!Animate(scr, machine.dir_ == 2 ? RESCLERK_SEB_WASH_HAND_RIGHT : RESCLERK_SEB_WASH_HAND_LEFT))
        {
            return false;
        }
        clerk_.AddExp(Clerk.EXP_TYPE_WASH_BOWL, this);
        machine.emptyBowl_ = Math.Max(machine.emptyBowl_ - 1, 0);
        return machine.emptyBowl_ == 0 && Leave();
    }

    /// <summary>Uses a device that boosts, or switches it on.</summary>
    private bool VisitEquip(int[] scr)
    {
        if (GetUseChip(StoreEquip.TYPE_OTHER) is not { } device)
        {
            return Leave();
        }
        if (scr[1] == 0)
        {
            if (GoEquipChip(device, scr, 5))
            {
                scr[1] = 1;
            }
            return false;
        }
        ShopChip.Equip machine = device.store_.equip_;
        StoreEquip model = machine.GetModel();
        if (model.exSwitch_ == 0)
        {
            machine.switch_ = 0;
        }
        if (frame_ == 0 && model.exBalloon_ is { Length: > 0 } balloons)
        {
            SetRandomFukidashi(balloons, 20);
        }
        machine.frame_ = model.exFrame_;
        if (!Animate(scr, GetDeviceSeb(machine)))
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

    private static int GetDeviceSeb(ShopChip.Equip machine) =>
        machine.dir_ == 2 ? machine.GetModel().exClerkSeb_ : machine.GetModel().exClerkTurnSeb_;

    /// <summary>Sleeps until the strength is back: on a place to rest, or standing in the kitchen.</summary>
    private bool Sleep(int[] scr)
    {
        switch (scr[1])
        {
            case 0:
                scr[1] = 1;
                if (AnyFloor(StoreParts.TYPE_KITCHEN_FLOOR) is not { } spot)
                {
                    return true;
                }
                int[] center = spot.GetCellCenter();
                InsertCommandMoveRoute(center[0], center[1]);
                return false;
            case 1:
                if (Any(storeInfo_.GetEquipOtherChip(StoreEquip.O_TYPE_BREAK)) is { } free)
                {
                    SetTargetChip(free);
                    scr[1] = 2;
                    return false;
                }
                return Rest(scr, RESCLERK_SEB_SLEEP_STAND, SLEEP_STRENGTH);
            case 2:
                if (GoEquipChip((ShopChip)GetUnderChip(), scr, 5))
                {
                    scr[1] = 3;
                }
                return false;
            case 5:
                return GoEquipChip((ShopChip)GetUnderChip(), scr, 5) && Leave();
        }
        if (GetUseChip(StoreEquip.TYPE_OTHER) is not { } bed)
        {
            (scr[1], scr[5]) = (0, 0);
            return true;
        }
        if (scr[1] == 4)
        {
            ShopChip.Equip machine = bed.store_.equip_;
            return Rest(scr, GetDeviceSeb(machine), SLEEP_STRENGTH * machine.GetModel().exEffect_);
        }
        if (GoEquipChip(bed, scr, 5))
        {
            scr[1] = 4;
        }
        return false;
    }

    private bool Rest(int[] scr, int seb, int strength)
    {
        overwriteSeb_ = seb;
        frame_ = NextFrame(apdat_.resClerk_, RESCLERK_SEB_SLEEP_ZZZ, frame_);
        physical_ += strength;
        if (physical_ < GetShowPhysicalMax())
        {
            return false;
        }
        scr[1] = 5;
        return true;
    }

    /// <summary>Sweeps and scrubs here and there until morning.</summary>
    private bool FreeSleep(int[] scr)
    {
        if (!apdat_.IsNightTime())
        {
            Clear();
            return true;
        }
        bool cook = mainCategory_ == MAIN_CATEGORY_COOKING;
        switch (scr[1])
        {
            case 0:
                frame_ = 0;
                if (AnyFloor(cook ? StoreParts.TYPE_KITCHEN_FLOOR : StoreParts.TYPE_FLOOR) is { } spot)
                {
                    int[] center = spot.GetCellCenter();
                    subScript_.RemoveAllElements();
                    AddSubMove(center[0], center[1]);
                    (scr[1], scr[2]) = (1, Lib.GetRand(60, 120));
                }
                else
                {
                    scr[1] = 3;
                }
                break;
            case 1:
                if (WalkPoints(subScript_))
                {
                    scr[1] = 2;
                }
                break;
            case 2:
                overwriteSeb_ = (cook ? RESCLERK_SEB_BRUSH_UP : RESCLERK_SEB_BROOM_UP) + dir_;
                frame_ = NextFrame(apdat_.resClerk_, overwriteSeb_, frame_);
                if (--scr[2] < 0)
                {
                    (scr[1], scr[2]) = (0, 0);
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
    private ShopChip AnyFloor(int type)
    {
        ShopChip found = null;
        int count = 0;
        foreach (ShopChip[] row in storeInfo_.chips_)
        {
            foreach (ShopChip chip in row)
            {
                bool free = type == StoreParts.TYPE_KITCHEN_FLOOR || chip.store_?.GetParts() is not { } parts || parts.IsFreeBuild();
                if (chip.store_?.GetFloor()?.type_ == type && free && Lib.Random(++count) == 0)
                {
                    found = chip;
                }
            }
        }
        return found;
    }
}
