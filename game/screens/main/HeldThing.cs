namespace form;

/// <summary>What the player holds over the map to put it down: a building, kitchen equipment or furniture.</summary>
internal abstract class HeldThing
{
    protected static AppData Hub => AppData.GetInstance();

    public int Rotation { get; set; } = 1;

    /// <summary>Its entry in the build menu.</summary>
    public abstract MarkedData Record { get; }

    public abstract string Name { get; }

    public abstract int Price { get; }

    /// <summary>Where it is counted, or null when there is always one more.</summary>
    public abstract BaseDataExt? Stock { get; }

    /// <summary>What the maps mark the right cells for.</summary>
    public abstract object Selection { get; }

    /// <summary>It stands at the town's edge, and takes no room from anything else.</summary>
    public virtual bool IsEntrance => false;

    public abstract bool Fits(ShopMap map, ShopChip chip);

    /// <summary>The cells of what stands where it would go.</summary>
    protected abstract Vector<ShopChip> FindBelow(ShopMap map, ShopChip chip);

    /// <summary>Whether something else stands where it would go.</summary>
    /// <param name="from">Where it stands itself; null for a new one.</param>
    public bool IsTaken(ShopMap map, ShopChip chip, ShopChip? from = null)
    {
        foreach (var below in FindBelow(map, chip))
        {
            if (IsOther(below, from))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>What it would cost to put up again all that has to go for it.</summary>
    public int PriceBelow(ShopMap map, ShopChip chip, ShopChip? from) => FindBelow(map, chip).Where(below => IsOther(below, from)).Select(HolderOf).Distinct().Sum(PriceOf);

    public static int PriceOf(ShopChip chip) =>
        chip.building_?.GetModel().buildCost_ ?? chip.store_?.equip_?.GetModel()?.price_ ?? chip.store_?.GetParts()?.price_ ?? 0;

    private static bool IsOther(ShopChip below, ShopChip? from) => from == null || HolderOf(below) != HolderOf(from);

    /// <summary>The cell that holds the thing on this one.</summary>
    private static ShopChip HolderOf(ShopChip chip) => chip.building_?.parentChip_ ?? (chip.store_?.equip_ != null ? chip : chip.GetPartsParentChip() ?? chip);

    /// <summary>Whether just this stands there, turned alike: to put it down once more would only cost money.</summary>
    public abstract bool Stands(ShopChip chip);

    /// <summary>Puts it down in the place of whatever stood there.</summary>
    public abstract void Put(ShopMap map, ShopChip chip);

    /// <summary>Puts a new one down, and takes its price.</summary>
    public virtual void Buy(ShopMap map, ShopChip chip)
    {
        Put(map, chip);
        Hub.player_.Pay(new(Price));
        Stock?.Add(-1);
    }

    /// <summary>Brings it from where it stands to another place. Nothing is bought or used up, and nobody leaves what is put back as it was.</summary>
    public void Move(ShopChip from, ShopMap map, ShopChip to)
    {
        if (IsOther(to, from) || !Stands(to))
        {
            Bring(from, map, to);
        }
    }

    protected virtual void Bring(ShopChip from, ShopMap map, ShopChip to)
    {
        // It goes first, so that it may overlap its new place.
        Remove(from);
        Put(map, to);
    }

    protected abstract void Remove(ShopChip chip);

    public abstract void Turn();

    /// <summary>Turns by itself to what suits the cell below, until the player turns it.</summary>
    public virtual void Adapt(ShopChip cell)
    {
    }

    public abstract void Draw(Graphics g, int x, int y);

    /// <summary>A kind of equipment that a shop would miss if this one were put here, or taken from another shop; else "".</summary>
    public virtual string Missing(ShopChip chip, ShopChip? from) => "";
}

/// <summary>A building of the town, or an entrance of a map.</summary>
/// <param name="from">The one that is moved; null for a new one.</param>
internal sealed class HeldBuilding(ChipModel model, ShopBuild? from = null) : HeldThing
{
    public override MarkedData Record => model;

    public override string Name => model.name_;

    public override int Price => model.buildCost_;

    public override BaseDataExt? Stock => model.noNumLimit_ == Lib.NO ? model : null;

    public override object Selection => new Player.BuildChipInfo { model_ = model, rotale_ = Rotation };

    public ChipModel Model => model;

    public override bool IsEntrance => model.type_ == ChipModel.TYPE_ENTRANCE;

    public override bool Fits(ShopMap map, ShopChip chip) => IsEntrance
        ? FindGatePlaces(map).Contains(chip) : map.CheckBuild(model, chip.GetAX(), chip.GetAY(), Rotation);

    /// <summary>Where it can stand as an entrance, turned as it is. It isn't in its own way.</summary>
    public Vector<ShopChip> FindGatePlaces(ShopMap map) => map.GetEntranceBuildPos(Rotation, from);

    protected override Vector<ShopChip> FindBelow(ShopMap map, ShopChip chip) => map.BuildArea(model, chip.GetAX(), chip.GetAY(), Rotation);

    public override bool Stands(ShopChip chip) => chip.IsBuildParentChip() && chip.Building.GetModel() == model && chip.angle_ == Rotation;

    public override void Put(ShopMap map, ShopChip chip)
    {
        Clear(map.BuildArea(model, chip.GetAX(), chip.GetAY(), Rotation));
        chip.Build(map, model.id_, Lib.YES, Rotation);
    }

    protected override void Bring(ShopChip from, ShopMap map, ShopChip to)
    {
        var old = from.Building;
        base.Bring(from, map, to);
        to.Building.TakeOver(old);
    }

    protected override void Remove(ShopChip chip) => chip.Destruct();

    public override void Turn()
    {
        for (int i = 0; i < Lib.DIR_LIST.Length; i++)
        {
            Rotation = (Rotation + 1) % Lib.DIR_LIST.Length;
            if (model.GetSebID(Rotation) != -1)
            {
                return;
            }
        }
    }

    public override void Draw(Graphics g, int x, int y) => model.Draw(g, x, y, Rotation);

    /// <summary>Takes everything away that stands on some cells; what is counted goes back to the store.</summary>
    public static void Clear(Vector<ShopChip> chips)
    {
        foreach (var chip in chips)
        {
            if (chip.building_ != null)
            {
                var model = chip.building_.GetModel();
                chip.Destruct();
                if (model.noNumLimit_ == Lib.NO)
                {
                    model.Add(1);
                }
            }
            else
            {
                chip.store_?.info_.Destruct(chip.GetAX(), chip.GetAY());
            }
        }
    }
}

/// <summary>A piece of kitchen equipment.</summary>
internal sealed class HeldEquipment(StoreEquip model) : HeldThing
{
    private bool isTurned_;

    public override MarkedData Record => model;

    public override string Name => model.name_;

    public override int Price => model.price_;

    public override BaseDataExt? Stock => model.IsNumLimit() ? model : null;

    public override object Selection => model;

    public override bool Fits(ShopMap map, ShopChip chip) => map.CheckKitchenBuild(chip);

    protected override Vector<ShopChip> FindBelow(ShopMap map, ShopChip chip) => chip.Interior.equip_?.GetModel() != null ? [chip] : [];

    public override bool Stands(ShopChip chip) => chip.store_?.equip_ is { } there && there.GetModel() == model && there.dir_ == Rotation;

    public override void Put(ShopMap map, ShopChip chip)
    {
        var store = chip.Interior.info_;
        store.Destruct(chip.GetAX(), chip.GetAY());
        chip.Interior.equip_ = new ShopChip.Equip(model.id_, Rotation, chip);
        if (!store.equipChips_.Contains(chip))
        {
            store.equipChips_.Add(chip);
        }
        Hub.player_.ForgetAdvice(store);
    }

    public override void Buy(ShopMap map, ShopChip chip)
    {
        base.Buy(map, chip);
        chip.Interior.info_.NoteEquipmentCost(Price);
    }

    /// <summary>
    /// What is on it comes along, so that no guest loses his bowl. The old piece goes last: whoever waits for something from the only one in the
    /// shop shall get it from this one.
    /// </summary>
    protected override void Bring(ShopChip from, ShopMap map, ShopChip to)
    {
        // Else half of what he is doing there would come along.
        from.Equipment.GetUseClerk()?.BeginAgain();
        var load = new ShopChip.Equip(model.id_, Rotation, from);
        // Into another shop only soup is brought: the guests stay in theirs.
        if (model.type_ == StoreEquip.TYPE_STOVE || from.Interior.info_ == to.Interior.info_)
        {
            load.TakeOver(from.Equipment);
        }
        if (from == to)
        {
            from.Interior.equip_ = load;
            return;
        }
        Put(map, to);
        Remove(from);
        to.Interior.info_.TakeOverEquipmentCost(from.Interior.info_, Price);
        to.Equipment.TakeOver(load);
    }

    /// <summary>A piece that is taken away goes back to the stock, but this one is still there.</summary>
    protected override void Remove(ShopChip chip)
    {
        int stock = model.GetNum();
        chip.Interior.info_.Destruct(chip.GetAX(), chip.GetAY());
        model.SetNum(stock);
    }

    public override void Turn() => (Rotation, isTurned_) = (Rotation == 1 ? 2 : 1, true);

    /// <summary>Kitchens stand along the wall at their back. What stands across them bars the way.</summary>
    public override void Adapt(ShopChip cell)
    {
        if (!isTurned_ && cell.store_ is { } place)
        {
            Rotation = place.info_.reverse_ == 0 ? 1 : 2;
        }
    }

    public override void Draw(Graphics g, int x, int y) => model.Draw(g, x, y, Rotation);

    public override string Missing(ShopChip chip, ShopChip? from)
    {
        if (from != null && from.Interior.info_ != chip.Interior.info_ && from.Interior.info_.CheckNeedEquip(from, null) is { Length: > 0 } leaves)
        {
            return leaves;
        }
        return chip.Interior.equip_?.GetModel() is { } old && old.type_ != model.type_ ? chip.Interior.info_.CheckNeedEquip(chip, model) : "";
    }
}

/// <summary>A table or another part of a shop's furniture.</summary>
internal sealed class HeldFurniture : HeldThing
{
    private readonly StoreParts model_;

    public HeldFurniture(StoreParts model) => (model_, Rotation) = (model, 0);

    public override MarkedData Record => model_;

    public override string Name => model_.name_;

    public override int Price => model_.price_;

    public override BaseDataExt? Stock => null;

    public override object Selection => new Player.BuildTableInfo { parts_ = model_, rotate_ = Rotation };

    public override bool Fits(ShopMap map, ShopChip chip) => map.CheckStoreInBuild(chip, model_, Rotation);

    protected override Vector<ShopChip> FindBelow(ShopMap map, ShopChip chip) => map.GetStoreInBuildArea(chip, model_, Rotation);

    public override bool Stands(ShopChip chip) => chip.IsPartsParent() && chip.Interior.parts_?.modelID_ == model_.id_ && chip.Interior.GetPartsFrame() == Rotation;

    public override void Put(ShopMap map, ShopChip chip)
    {
        HeldBuilding.Clear(map.GetStoreInBuildArea(chip, model_, Rotation));
        chip.Interior.info_.BuildInStore(chip, model_, Rotation);
    }

    protected override void Remove(ShopChip chip) => chip.Interior.info_.Destruct(chip.GetAX(), chip.GetAY());

    public override void Turn() => Rotation = (Rotation + 1) % Hub.resStoreParts_.seb[model_.GetSeb()].GetMaxFrame();

    public override void Draw(Graphics g, int x, int y) => model_.DrawPlain(g, x, y, Rotation);
}
