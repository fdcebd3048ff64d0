namespace game;

/// <summary>How fast the guest walks, and what is in its way. Worked out once per cell.</summary>
public partial class HumanCustomer
{
    private const float SQUEEZE = 0.05f;

    private int oldAx_ = -1, oldAy_ = -1;
    private float oldSpeed_;
    private int oldEffectAx_ = -1, oldEffectAy_ = -1;
    private float oldEffectSpeed_;

    public override float GetMoveSpeed()
    {
        if (GetUnderChip() is not { } chip)
        {
            return DEFAULT_SPEED;
        }
        if (oldSpeed_ <= 0 || chip.GetAX() != oldAx_ || chip.GetAY() != oldAy_)
        {
            (oldAx_, oldAy_) = (chip.GetAX(), chip.GetAY());
            oldSpeed_ = FindSpeed(chip as ShopChip);
        }
        return oldSpeed_;
    }

    private float FindSpeed(ShopChip? chip)
    {
        float speed = apdat_.player_.GetEconomy()?.GetCustomerWalkSpeed(DEFAULT_SPEED) ?? DEFAULT_SPEED;
        speed += DEFAULT_SPEED * Math.Max(exerciseEffect_, 0) / 100;
        speed += speed * (apdat_.player_.GetUseCustomerItem(ItemData.CUSTOMER_TYPE_DASH)?.effectValue_ ?? 0) / 100;
        if (dashTime_ > 0)
        {
            speed += speed * dashRatio_ / 10;
        }
        if (chip?.GetObject() is ChipModel { type_: ChipModel.TYPE_SHOP_OUT_FLOOR })
        {
            speed += apdat_.player_.state_[Player.STATE_ROAD_UP].Get() * 0.5f;
        }
        if (chip != null && Lib.CheckLength(apdat_.chipModelList_, chip.floorIndex_))
        {
            speed += DEFAULT_SPEED * apdat_.chipModelList_[chip.floorIndex_].floorEffect_ / 100;
        }
        return IsFever() ? Math.Max(speed, 2 * DEFAULT_SPEED) : speed;
    }

    public override float GetSpeedEffect()
    {
        if (GetUnderChip() is not { } chip)
        {
            return 0;
        }
        if (chip.GetAX() != oldEffectAx_ || chip.GetAY() != oldEffectAy_)
        {
            // It goes by where somebody heads as he steps onto the cell. In a loaded game he may be on the way out of it.
            bool stepsIn = oldEffectAx_ != -1;
            (oldEffectAx_, oldEffectAy_) = (chip.GetAX(), chip.GetAY());
            oldEffectSpeed_ = stepsIn ? FindSpeedEffect(chip) : 0;
        }
        return oldEffectSpeed_;
    }

    /// <summary>Whoever crosses a building or a big table on its way squeezes through.</summary>
    private float FindSpeedEffect(ChipBase under)
    {
        float forced = base.GetSpeedEffect();
        if (forced > 0 || under is not ShopChip cell)
        {
            return forced;
        }
        ShopChip chip = cell.building_?.parentChip_ ?? cell;
        if (GetFirstScript() is [SCR_MOVE, int x, int y, ..] && chip.store_ == null
            && chip.building_?.GetModel().type_ == ChipModel.TYPE_BUILD)
        {
            int[] goal = Map.GetCellLocation(x, y);
            bool there = IsCell(cell, goal[0], goal[1]) || (goal[0] == buildAx_ && goal[1] == buildAy_) || IsVisited(chip);
            return there ? 0 : SQUEEZE;
        }
        if (subScript_.Size() < 2 || chip.store_ == null)
        {
            return 0;
        }
        int[] next = subScript_.ElementAt(1);
        int[] nextCell = Map.GetCellLocation(next[1], next[2]);
        bool crosses = IsBigTable(chip) && IsBigTable(Map.GetAryBaseChip(nextCell[0], nextCell[1]) as ShopChip);
        return crosses && !IsCell(chip, nextCell[0], nextCell[1]) ? SQUEEZE : 0;
    }

    private bool IsVisited(ShopChip chip)
    {
        foreach (int[] visit in visitBuildHistory_)
        {
            if (IsCell(chip, visit[1], visit[2]))
            {
                return true;
            }
        }
        return false;
    }

    private static bool IsCell(ChipBase chip, int x, int y) => chip.GetAX() == x && chip.GetAY() == y;

    private static bool IsBigTable(ShopChip? chip) => chip?.store_?.GetPartsType() == StoreParts.TYPE_TABLE_BIG;
}
