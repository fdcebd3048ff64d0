namespace game;

/// <summary>The head shop moves to another street or grows, and stays the same shop.</summary>
public partial class StoreInfo
{
    private readonly record struct Furnishing(int X, int Y, int Model, int Dir);

    private sealed record Furniture(List<Furnishing> Equipment, List<Furnishing> Buildings, List<Furnishing> Tables);

    /// <summary>Earlier versions don't know what was paid: all that stands there.</summary>
    private const int UNCOUNTED = 1_000_000;

    /// <summary>What the player has paid for equipment since the shop has its size.</summary>
    private int equipmentCosts_ = UNCOUNTED;

    /// <summary>The player has bought a piece of equipment for this shop.</summary>
    public void NoteEquipmentCost(int price) => equipmentCosts_ += price;

    /// <summary>A piece of equipment has come from another shop, and with it what was paid there for such a one.</summary>
    public void TakeOverEquipmentCost(StoreInfo from, int price)
    {
        int paid = Math.Min(price, from.equipmentCosts_);
        from.equipmentCosts_ -= paid;
        equipmentCosts_ += paid;
    }

    /// <summary>
    /// What the player has paid for all that stands here. The things that such a shop comes with cost nothing. Whoever exchanges equipment pays nothing
    /// either, so that it can't be worth more than he has spent on it.
    /// </summary>
    public int GetFurnitureWorth()
    {
        List<int> tables = [.. GetBaseModelData().GetModel().objs_.SelectMany(row => row).Select(cell => ShopChip.Store.ConvTypeToModelID(cell.objType_, pattern_))];
        int worth = Math.Min(equipChips_.Sum(chip => chip.Equipment.GetModel()?.price_ ?? 0), equipmentCosts_);
        foreach (ShopChip chip in chips_.SelectMany(row => row))
        {
            worth += chip.IsBuildParentChip() ? chip.Building.GetModel().buildCost_ : 0;
            worth += chip.IsPartsParent() && chip.store_?.GetParts() is { } part && part.IsFreeBuild() && !tables.Remove(part.id_) ? part.price_ : 0;
        }
        return worth;
    }

    /// <summary>What the player has paid for walls, floor, entrance and counter. They stay with a shop that moves or grows, and go with one that closes.</summary>
    public int GetInteriorWorth()
    {
        int[] usual = GetBaseModelData().GetModel().pattern_;
        return Enumerable.Range(StorePattern.ID_WALL, StorePattern.ID_TABLE)
            .Sum(slot => pattern_[slot] == usual[slot] ? 0 : GetInteriorCost(apdat_.storePartsList_[pattern_[slot]]));
    }

    /// <summary>
    /// Lays the shop out anew where there is room for it. A shop of the same kind takes its furniture along;
    /// a larger one comes with its own, and the player gets the old. Where there was soup, the new pots are full.
    /// </summary>
    /// <param name="changeMap">Brings the new cells, once the old ones are cleared.</param>
    public void MoveTo(int x, int y, StoreData model, Action changeMap)
    {
        bool hasSoup = !IsSoupOut();
        Furniture? furniture = model.id_ == dataModelID_ ? CollectFurniture() : null;
        foreach (HumanClerk clerk in clerk_)
        {
            clerk.Clear();
        }
        order_.Clear();
        sideOrder_.Clear();
        ClearChips(furniture == null);
        (waitFloors_, equipChips_, chairChips_) = (new(), new(), new());
        changeMap();
        SetModel(model);
        LayOut(Map.mapchips_[y][x], model.GetModel());
        if (furniture == null)
        {
            SetEquipment(model.GetModel(), model.equip_);
        }
        else
        {
            PutBack(furniture);
        }
        SetWall();
        if (hasSoup)
        {
            SoupCharge();
        }
        foreach (HumanClerk clerk in clerk_)
        {
            Place(clerk);
        }
    }

    private Furniture CollectFurniture()
    {
        var furniture = new Furniture([], [], []);
        for (int y = 0; y < chips_.Length; y++)
        {
            for (int x = 0; x < chips_[y].Length; x++)
            {
                ShopChip chip = chips_[y][x];
                if (chip.Interior.equip_ is { } equip)
                {
                    furniture.Equipment.Add(new Furnishing(x, y, equip.modelID_, equip.dir_));
                }
                if (chip.IsBuildParentChip())
                {
                    furniture.Buildings.Add(new Furnishing(x, y, chip.Building.modelID_, chip.angle_));
                }
                if (chip.IsPartsParent() && chip.Interior.GetParts() is { } part && part.IsFreeBuild())
                {
                    furniture.Tables.Add(new Furnishing(x, y, part.id_, chip.Interior.GetPartsFrame()));
                }
            }
        }
        return furniture;
    }

    /// <summary>Furnishes the new layout. The player's own tables take the place of those that it has.</summary>
    private void PutBack(Furniture furniture)
    {
        foreach (Furnishing equip in furniture.Equipment)
        {
            AddEquip(chips_[equip.Y][equip.X], equip.Model, equip.Dir);
        }
        foreach (Furnishing building in furniture.Buildings)
        {
            chips_[building.Y][building.X].Build(Map, building.Model, 1, building.Dir);
        }
        foreach (ShopChip[] row in chips_)
        {
            foreach (ShopChip chip in row)
            {
                if (chip.IsPartsParent() && chip.Interior.GetParts()?.IsFreeBuild() == true)
                {
                    RemoveParts(chip, new());
                }
            }
        }
        foreach (Furnishing table in furniture.Tables)
        {
            BuildInStore(chips_[table.Y][table.X], apdat_.storePartsList_[table.Model], table.Dir);
        }
    }
}
