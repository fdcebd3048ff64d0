namespace game;

/// <summary>Furniture comes and goes, and in the end the whole shop.</summary>
public partial class StoreInfo
{
    /// <summary>Places an interior part on a cell.</summary>
    public void BuildInStore(ShopChip chip, StoreParts model, int frame)
    {
        if (chip.store_ == null)
        {
            return;
        }
        int stored = reverse_ == 0 ? StoreParts.GetReverseFrame(model.type_, frame) : frame;
        ShopChip.Equip? equip = chip.store_.equip_;
        chip.Interior.Init(chip, chip.Interior.floorType_, model.id_, model.type_, stored, this);
        chip.Interior.equip_ = equip;
        SetPartsAreas();
        if (chip.Interior.chair_ is not null && !chairChips_.Contains(chip))
        {
            chairChips_.AddElement(chip);
        }
    }

    /// <summary>The cell if there is something on it that the player may take away, else null.</summary>
    public ShopChip? CheckDestruct(int ax, int ay)
    {
        ShopChip? chip = Map.GetMapChip(ax, ay);
        bool isFurnished = IsPlayerStore() && chip?.store_ is { } store && store.info_ == this && (store.equip_ ?? (object?)store.parts_) != null;
        return isFurnished && chip!.Interior.GetParts()?.IsFreeBuild() != false ? chip : null;
    }

    /// <summary>Takes furniture or equipment away. Guests who used it go home.</summary>
    public bool Destruct(int ax, int ay)
    {
        if (CheckDestruct(ax, ay) is not { } found)
        {
            return false;
        }
        ShopChip chip = found.GetPartsParentChip() ?? found;
        var customers = new Vector<HumanCustomer>();
        RemoveParts(chip, customers);
        RemoveEquip(chip, customers);
        ClearTicketInfo(customers, true);
        return true;
    }

    /// <summary>Takes the shop down. What is in it goes back to the player, if it is the player's.</summary>
    /// <param name="paid">Its equipment came with the building, so it stays only if that was paid for.</param>
    public void Dispose(bool paid = true)
    {
        for (int i = clerk_.Size() - 1; i >= 0; i--)
        {
            HumanClerk clerk = clerk_.ElementAt(i);
            clerk.LeaveWork();
            apdat_.humans_[AppData.HUMAN_CLERK].RemoveElement(clerk);
            if (IsPlayerStore() && apdat_.player_.MapIndexOf(map_) == Player.MAP_MODE_MUSEUM)
            {
                apdat_.player_.waitingRoom_.AddElement(clerk.clerk_);
            }
        }
        ClearChips(paid && IsPlayerStore());
        if (IsPlayerStore())
        {
            for (int i = menu_.Size() - 1; i >= 0; i--)
            {
                menu_.ElementAt(i).parent_ = null;
                apdat_.player_.ramenRecipe_.InsertElementAt(menu_.ElementAt(i), 0);
            }
            foreach (CookMaterial item in sideMenu_)
            {
                item.Add(1);
            }
        }
        (clerk_, chips_, waitFloors_) = (new(), [], new());
    }

    private void RemoveParts(ShopChip chip, Vector<HumanCustomer> customers)
    {
        chip.Interior.parts_?.Dispose();
        if (chip.Interior.chair_ is not null)
        {
            foreach (ShopChip.Chair chair in chip.Interior.chair_)
            {
                if (!chair.IsEmpty())
                {
                    AddSeated(customers, chair.humanID_);
                }
            }
        }
        chip.Interior.chair_ = null;
        chairChips_.RemoveElement(chip);
    }

    private void RemoveEquip(ShopChip chip, Vector<HumanCustomer> customers)
    {
        if (chip.Interior.equip_ is not { } equip)
        {
            return;
        }
        equipChips_.RemoveElement(chip);
        if (equip.GetModel() is { } model)
        {
            model.Add(model.IsNumLimit() ? 1 : 0);
            AddWaiting(customers, model.type_);
        }
        equip.Dispose();
        chip.Interior.equip_ = null;
    }

    private void AddSeated(Vector<HumanCustomer> customers, int id)
    {
        foreach (HumanBase human in apdat_.humans_[AppData.HUMAN_CUSTOMER])
        {
            if (human.id_ == id)
            {
                CheckAdd(customers, (HumanCustomer)human);
            }
        }
    }

    /// <summary>Guests have ordered drinks or side dishes that only the machine on this cell can make.</summary>
    public bool NeedsForOrders(ShopChip cell)
    {
        var customers = new Vector<HumanCustomer>();
        AddWaiting(customers, cell.Equipment.GetModelType(), cell);
        return !customers.IsEmpty();
    }

    /// <summary>Those whose drinks or side dishes can't be made any more, if the shop has no such machine beside one on a cell.</summary>
    private void AddWaiting(Vector<HumanCustomer> customers, int machine, ShopChip? except = null)
    {
        if (HasEquip(machine, except))
        {
            return;
        }
        foreach (HumanClerk clerk in clerk_)
        {
            foreach (HumanCustomer.SideTicket ticket in clerk.sideOrder_)
            {
                if (GetMachineFor(ticket.GetModel()) == machine)
                {
                    CheckAdd(customers, ticket.human_);
                }
            }
        }
    }

    /// <summary>Empties the shop's cells.</summary>
    /// <param name="keep">Equipment and buildings go back to the player.</param>
    private void ClearChips(bool keep)
    {
        foreach (ShopChip[] row in chips_)
        {
            foreach (ShopChip chip in row)
            {
                if (keep)
                {
                    chip.Interior.equip_?.GetModel()?.Add(1);
                }
                if (chip.IsBuildParentChip())
                {
                    ChipModel model = chip.Building.GetModel();
                    model.Add(keep && model.noNumLimit_ == 1 ? 1 : 0);
                    chip.Destruct();
                }
                chip.store_ = null;
            }
        }
        foreach (ShopChip chip in waitFloors_)
        {
            chip.waitFloor_ = null;
        }
    }
}
