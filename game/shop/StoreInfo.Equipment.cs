namespace game;

/// <summary>What the kitchen has.</summary>
public partial class StoreInfo
{
    /// <summary>The cells that hold equipment.</summary>
    public Vector<ShopChip> equipChips_ = new();

    /// <summary>Answers of this frame by type: 0 no, 1 yes, -1 not asked yet.</summary>
    public int[] isSetEquipCache_ = new int[StoreEquip.TYPE_ALL];

    /// <summary>The effects O_TYPE_* that devices here have, a bit each; null before this frame's first question.</summary>
    private int? devices_;

    private readonly CacheArray<ShopChip> equipChipTmp_ = new(), otherChipTmp_ = new();

    public bool IsSetEquip(int type)
    {
        if (isSetEquipCache_[type] < 0)
        {
            isSetEquipCache_[type] = HasEquip(type) ? 1 : 0;
        }
        return isSetEquipCache_[type] == 1;
    }

    /// <summary>The cells with equipment of a type, until the next call.</summary>
    public CacheArray<ShopChip> GetEquipChip(int type)
    {
        equipChipTmp_.RemoveAllElements();
        foreach (ShopChip chip in equipChips_)
        {
            if (chip.Equipment.GetModelType() == type)
            {
                equipChipTmp_.Add(chip);
            }
        }
        return equipChipTmp_;
    }

    /// <summary>What the devices of one effect O_TYPE_* add up to.</summary>
    public int GetEquipOtherEffect(int type)
    {
        int sum = 0;
        foreach (ShopChip chip in equipChips_)
        {
            sum += chip.Equipment.GetModel() is { type_: StoreEquip.TYPE_OTHER } model && model.exType_ == type ? model.exEffect_ : 0;
        }
        return sum;
    }

    /// <summary>Whether a device of one effect stands here, free or not.</summary>
    public bool HasDevice(int otherType) => ((devices_ ??= FindDevices()) & 1 << otherType) != 0;

    private int FindDevices()
    {
        int found = 0;
        foreach (ShopChip chip in equipChips_)
        {
            found |= chip.Equipment.GetModel() is { type_: StoreEquip.TYPE_OTHER } model ? 1 << model.exType_ : 0;
        }
        return found;
    }

    /// <summary>The cells with free devices of one effect, until the next call.</summary>
    public CacheArray<ShopChip> GetEquipOtherChip(int otherType)
    {
        otherChipTmp_.RemoveAllElements();
        if (!HasDevice(otherType))
        {
            return otherChipTmp_;
        }
        foreach (ShopChip chip in equipChips_)
        {
            ShopChip.Equip equip = chip.Equipment;
            if (equip.GetModel() is { type_: StoreEquip.TYPE_OTHER } model && model.exType_ == otherType && equip.Available())
            {
                otherChipTmp_.Add(chip);
            }
        }
        return otherChipTmp_;
    }

    /// <summary>A free device that still has to be switched on, or null.</summary>
    public ShopChip? GetSwitchEquip()
    {
        if (!IsSetEquip(StoreEquip.TYPE_OTHER))
        {
            return null;
        }
        foreach (ShopChip chip in equipChips_)
        {
            ShopChip.Equip equip = chip.Equipment;
            if (equip.GetModel() is { type_: StoreEquip.TYPE_OTHER, exSwitch_: 0 } && equip.switch_ == 1 && equip.Available())
            {
                return chip;
            }
        }
        return null;
    }

    /// <summary>The name of the first type of equipment that the shop lacks, or "".</summary>
    public string CheckNeedEquip() => FindMissing(null, null, StoreEquip.TYPE_DRINK);

    /// <summary>The same for what a shop can't do without, as if the cell held another model.</summary>
    public string CheckNeedEquip(ShopChip chip, StoreEquip? newModel) => FindMissing(chip, newModel, StoreEquip.TYPE_WORKTOP);

    /// <summary>Sets another model up on a place. The one that stood there goes into the player's stock, the new one comes out of it.</summary>
    public void ReplaceEquip(ShopChip.Equip place, StoreEquip model)
    {
        int before = place.GetModelType();
        place.GetModel()?.Add(1);
        model.Add(-1);
        place.Dispose();
        place.Rebuild(model.id_);
        var customers = new Vector<HumanCustomer>();
        AddWaiting(customers, before);
        ClearTicketInfo(customers, true);
        Map.UpdataMapInfo();
        apdat_.player_.ForgetAdvice(this);
    }

    /// <summary>Counts the equipment of a player's shop into a list of {model, count}.</summary>
    public void GetTakeEquipInfo(Vector<int[]> list)
    {
        if (!IsPlayerStore())
        {
            return;
        }
        foreach (ShopChip chip in equipChips_)
        {
            if (chip.Equipment.GetModel() is { } model)
            {
                Count(list, model.id_);
            }
        }
    }

    private static void Count(Vector<int[]> list, int id)
    {
        foreach (int[] entry in list)
        {
            if (entry[0] == id)
            {
                entry[1]++;
                return;
            }
        }
        list.AddElement([id, 1]);
    }

    private string FindMissing(ShopChip? except, StoreEquip? instead, int lastType)
    {
        for (int type = 0; type <= lastType; type++)
        {
            if (instead?.type_ != type && !HasEquip(type, except))
            {
                return StoreEquip.TYPE_LIST[type];
            }
        }
        return "";
    }

    private bool HasEquip(int type, ShopChip? except = null)
    {
        foreach (ShopChip chip in equipChips_)
        {
            if (chip != except && chip.Equipment.GetModelType() == type)
            {
                return true;
            }
        }
        return false;
    }
}
