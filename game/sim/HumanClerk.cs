using System.Runtime.CompilerServices;

namespace game;

/// <summary>An employee at work in a shop.</summary>
public sealed partial class HumanClerk : HumanBase
{
    public const int STATE_FREE = 0;
    public const int STATE_CARRY = 1;
    public const int STATE_CARRY_SIDE_MENU = 2;

    public const int MAIN_CATEGORY_SERVICE = 0;
    public const int MAIN_CATEGORY_COOKING = 1;
    public const int SERVICE_CATEGORY_ORDER = 0;
    public const int SERVICE_CATEGORY_PASS = 1;
    public const int COOK_CATEGORY_RAMEN = 0;
    public const int COOK_CATEGORY_SIDE_MENU = 1;

    public const int AURA_MAX = 100;
    public const int AURA_TIME = 1200;
    public const int PHYSICAL_RATIO = 1000;

    public const int SCR_GET_TICKET = 100;
    public const int SCR_BOIL_NOODLES = 101;
    public const int SCR_DRAW_THE_SOUP = 102;
    public const int SCR_OPEN_BOWL = 103;
    public const int SCR_HOT_WATER_LIMIT = 104;
    public const int SCR_PUT_THE_NOODLES = 105;
    public const int SCR_RAMEN_FINISH = 106;
    public const int SCR_CARRY_RAMEN = 107;
    public const int SCR_PASS_RAMEN = 108;
    public const int SCR_CREATE_SOUP = 109;
    public const int SCR_SLEEP = 110;
    public const int SCR_EQUIP_VISIT = 111;
    public const int SCR_GET_EMPTY_BOWL = 112;
    public const int SCR_THROW_EMPTY = 113;
    public const int SCR_WASH_BOWL = 114;
    public const int SCR_FREE_MOVE = 115;
    public const int SCR_FREE_SLEEP = 116;
    public const int SCR_CARRY_SIDE_DRINK = 117;
    public const int SCR_PASS_SIDE_MENU = 118;
    public const int SCR_COOK_SIDE_FOOD = 119;
    public const int SCR_CARRY_SIDE_FOOD = 120;
    public const int SCR_BOW = 121;

    public Clerk clerk_ = null!;
    /// <summary>The shop; null for somebody from the waiting room who is only looked at.</summary>
    public StoreInfo? storeInfo_;

    public StoreInfo Shop
    {
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        get => storeInfo_ ?? throw new InvalidOperationException("Who works nowhere has no shop.");
    }

    public int mainCategory_, subCategory_;

    public Job Job
    {
        get => new(mainCategory_, subCategory_);
        set => (mainCategory_, subCategory_) = (value.Trade, value.Part);
    }

    /// <summary>What is left of the strength, in thousandths.</summary>
    public int physical_;

    /// <summary>The gauge that fills with work, and the aura that starts when it is full.</summary>
    public int auraValue_, auraTime_, auraLv_;

    /// <summary>Steps for which a device still helps.</summary>
    public int boostServiceTime_, boostCookTime_, boostSpeedTime_;

    /// <summary>Bowls that will still be finished with a device's help.</summary>
    public int finishBoostCount_;

    public Vector<RamenTicket> order_ = new();
    public Vector<HumanCustomer.SideTicket> sideOrder_ = new();

    /// <summary>By kind of equipment, the cell that the clerk has reserved and what stands there; -1 for none.</summary>
    public int[] targetAx_ = [], targetAy_ = [], targetModelID_ = [];

    /// <summary>The points {0, x, y} of the short walk within a command.</summary>
    public Vector<int[]> subScript_ = new();

    /// <summary>The soups ladled for the bowls under way; null for none.</summary>
    public int[]? carrySoup_;

    /// <summary>Which of the two ways to shake noodles the clerk has.</summary>
    public int hotWaterLimit_;

    public int emptyBowlCount_;

    /// <summary>The cell for which the speed was worked out.</summary>
    private int oldAx_ = -1, oldAy_ = -1;

    private float oldSpeed_;

    /// <summary>A clerk to be read from a save.</summary>
    public HumanClerk()
    {
    }

    public HumanClerk(StoreInfo? storeInfo, Clerk clerk) => Init(storeInfo, clerk);

    public void Init(StoreInfo? storeInfo, Clerk clerk)
    {
        InitBase();
        (clerk_, storeInfo_) = (clerk, storeInfo);
        physical_ = clerk.RestedStrength;
        ForgetTargets();
    }

    private void ForgetTargets()
    {
        (targetAx_, targetAy_, targetModelID_) = (NoTargets(), NoTargets(), NoTargets());

        static int[] NoTargets() => [.. Enumerable.Repeat(-1, StoreEquip.TYPE_ALL)];
    }

    public override int ConvMoveType() => moveState_;

    public override bool Update(int index)
    {
        boostServiceTime_ = Math.Max(boostServiceTime_ - 1, 0);
        boostCookTime_ = Math.Max(boostCookTime_ - 1, 0);
        boostSpeedTime_ = Math.Max(boostSpeedTime_ - 1, 0);
        if (--auraTime_ < 0)
        {
            (auraTime_, auraLv_) = (0, 0);
        }
        switch (UpdateStart(index))
        {
            case UPDATE_STATE_CANCEL:
                return true;
            case UPDATE_STATE_DEAD:
                return false;
        }
        if (overwriteSeb_ == -1)
        {
            AnimateWalk(apdat_.resClerk_, GetWalkSebHead());
        }
        return UpdateEnd();
    }

    /// <summary>The quick walk up to four times as fast as others. Worked out once per cell.</summary>
    public override float GetMoveSpeed()
    {
        if (GetUnderChip() is not { } chip)
        {
            return DEFAULT_SPEED;
        }
        if (oldSpeed_ <= 0 || chip.GetAX() != oldAx_ || chip.GetAY() != oldAy_)
        {
            callGetMoveSpeed_++;
            (oldAx_, oldAy_) = (chip.GetAX(), chip.GetAY());
            oldSpeed_ = DEFAULT_SPEED * GetSpeedFactor(GetParam(Clerk.PARAM_SPEED)) * (boostSpeedTime_ > 0 ? 1.2f : 1);
            if (Shop.IsFever())
            {
                oldSpeed_ = Math.Max(oldSpeed_, 2 * DEFAULT_SPEED);
            }
        }
        return oldSpeed_;
    }

    private static float GetSpeedFactor(int speed) => speed <= 400
        ? 1 + speed / 400f
        : 2 + 2 * (Math.Min(speed, 999) - 400) / 599f;
}
