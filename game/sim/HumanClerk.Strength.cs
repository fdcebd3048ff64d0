namespace game;

/// <summary>Abilities at work: strength, aura, and what devices do for a while.</summary>
public partial class HumanClerk
{
    private const int BOOST_TIME = 600;
    private const int AURA_LV_MAX = 4;

    public int GetParam(int type)
    {
        int value = clerk_.GetParam(type);
        if ((type == Clerk.PARAM_COOK && IsCookBoost()) || (type == Clerk.PARAM_SERVICE && IsServiceBoost()))
        {
            value = value * 120 / 100;
        }
        value += value * auraLv_ * 50 / 100;
        return Math.Clamp(value, 0, ClerkModel.PARAM_MAX);
    }

    /// <summary>How many bowls the clerk carries at once.</summary>
    public int GetCarryNum() => Math.Clamp((GetParam(Clerk.PARAM_SERVICE) - 1) / 120 + 1 + clerk_.GetSkillValue(ClerkSkill.TYPE_TECHNIQUE), 1, 6);

    /// <summary>How many side dishes and drinks can still be taken along.</summary>
    public int GetRemainingCarryNum()
    {
        int count = GetCarryNum();
        foreach (HumanCustomer.SideTicket side in sideOrder_)
        {
            count -= side.IsCarry() ? 1 : 0;
        }
        return Math.Max(count, 0);
    }

    /// <summary>How many portions of noodles the clerk handles at once.</summary>
    public int GetInNoodlesNum() => GetParam(Clerk.PARAM_COOK) < 240 ? 1 : 2;

    public void UsePhysical(int use)
    {
        if (Shop.IsEnemyStore() || auraLv_ > 0 || apdat_.player_.GetUseClerkItem(ItemData.CLERK_TYPE_HP_HEAL) != null)
        {
            return;
        }
        int saved = Shop.GetEquipOtherEffect(StoreEquip.O_TYPE_WEAKNESS_DOWN) + clerk_.GetSkillValue(ClerkSkill.TYPE_HP_MAINTENANCE);
        physical_ = Math.Clamp(physical_ - Math.Max(use - use * saved / 100, 5), 0, GetShowPhysicalMax());
    }

    /// <summary>Stops working, and begins to rest from it.</summary>
    public void LeaveWork()
    {
        HandOver();
        Clear();
        clerk_.BeginRest(physical_, this);
    }

    /// <summary>Gives back all strength.</summary>
    public void PhysicalChage() => physical_ = GetShowPhysicalMax();

    public int GetShowPhysical() => physical_ / PHYSICAL_RATIO;

    /// <summary>An aura saves strength and doesn't add to it: whoever sleeps as a rush begins would sleep through it.</summary>
    public int GetShowPhysicalMax() => clerk_.GetParam(Clerk.PARAM_PHYSICAL) * PHYSICAL_RATIO;

    public int GetPhysicalRatio() => Lib.GetRatio(physical_, GetShowPhysicalMax());

    public bool IsPhysicalMax() => GetPhysicalRatio() > 99;

    /// <summary>Work was done; enough of it starts the aura.</summary>
    public void AddAuraValue()
    {
        if (auraTime_ > 0)
        {
            return;
        }
        auraValue_ += 1 + 2 * Shop.GetEquipOtherChip(StoreEquip.O_TYPE_AURA).Count;
        if (auraValue_ > AURA_MAX)
        {
            AddAura();
        }
    }

    /// <summary>Starts the aura, or raises it.</summary>
    public void AddAura()
    {
        auraLv_ = Math.Min(auraLv_ + 1, AURA_LV_MAX);
        (auraValue_, auraTime_) = (0, AURA_TIME);
    }

    public bool IsServiceBoost() => boostServiceTime_ > 0;

    public bool IsCookBoost() => boostCookTime_ > 0;

    public bool IsSpeedBoost() => boostSpeedTime_ > 0;

    /// <summary>Goes to a device that helps with something, if the clerk needs it and one is free.</summary>
    /// <param name="type">One of <see cref="StoreEquip"/>'s <c>O_TYPE_</c>.</param>
    public bool ParamBoost(int type)
    {
        bool timed = type is StoreEquip.O_TYPE_SERVICE_UP or StoreEquip.O_TYPE_COOK_UP or StoreEquip.O_TYPE_WALK_UP;
        if (timed && !(IsServiceBoost() && IsCookBoost() && IsSpeedBoost()) && VisitDevice(StoreEquip.O_TYPE_ALL_UP))
        {
            return true;
        }
        bool wanted = type switch
        {
            StoreEquip.O_TYPE_SERVICE_UP => !IsServiceBoost(),
            StoreEquip.O_TYPE_COOK_UP => !IsCookBoost(),
            StoreEquip.O_TYPE_WALK_UP => !IsSpeedBoost(),
            StoreEquip.O_TYPE_FINISH_UP => finishBoostCount_ < 1,
            _ => false,
        };
        return wanted && VisitDevice(type);
    }

    /// <summary>Goes to switch on a device that is off.</summary>
    public bool SwitchObj() => Visit(Shop.GetSwitchEquip());

    private bool VisitDevice(int type) => Shop.HasDevice(type) && Visit(Any(Shop.GetEquipOtherChip(type)));

    private bool Visit(ShopChip? device)
    {
        if (device == null)
        {
            return false;
        }
        SetTargetChip(device);
        AddWork(SCR_EQUIP_VISIT);
        return true;
    }
}
