namespace game;

/// <summary>The shop's cells: laying them out, measuring them and the walls around them.</summary>
public partial class StoreInfo
{
    private static readonly int[] getBBoxTmp_ = new int[4];

    /// <summary>The place of the shop's first cell on the map.</summary>
    public int parentX_, parentY_;

    /// <summary>The cells, row by row.</summary>
    public ShopChip[][] chips_ = [];

    /// <summary>The shop was taken down and has nothing left.</summary>
    public bool IsClosed => chips_.Length == 0;

    public int GetWidth() => chips_[0].Length;

    public int GetHeight() => chips_.Length;

    public int[] GetBBox() => GetBBox(0, 0);

    /// <summary>The box {x, y, width, height} of the shop if it stood there, filled anew by the next call.</summary>
    public int[] GetBBox(int ax, int ay) => ShopMap.GetIsometricBox(getBBoxTmp_, ax, ay, GetWidth(), GetHeight(), ShopMap.STEP_X, ShopMap.STEP_Y);

    /// <summary>Puts walls where the shop ends. An entrance leaves them open.</summary>
    public void SetWall()
    {
        for (int row = 0; row < chips_.Length; row++)
        {
            for (int column = 0; column < chips_[row].Length; column++)
            {
                int sides = chips_[row][column].Interior.floorType_ == -1 ? 0 : GetWallSides(column, row);
                chips_[row][column].Interior.wallFrame_ = GetWallFrame(sides);
            }
        }
    }

    /// <summary>What it costs to have all of the shop's walls, its floor, entrance or counter made of a part.</summary>
    public int GetInteriorCost(StoreParts part) => GetStorePartsNum(part.type_) * part.price_;

    /// <summary>How many cells a type of part covers.</summary>
    public int GetStorePartsNum(int type)
    {
        if (type == StoreParts.TYPE_WAIT_FLOOR)
        {
            return waitFloors_.Size();
        }
        int count = 0;
        foreach (ShopChip[] row in chips_)
        {
            foreach (ShopChip chip in row)
            {
                count += chip.store_ is { } store && IsOfType(store, type) ? 1 : 0;
            }
        }
        return count;
    }

    private static bool IsOfType(ShopChip.Store store, int type) => type switch
    {
        StoreParts.TYPE_KITCHEN_FLOOR or StoreParts.TYPE_FLOOR => store.GetFloor()?.type_ == type,
        StoreParts.TYPE_KITCHEN_WALL => store.wallFrame_ != -1 && store.floorType_ == StoreParts.TYPE_KITCHEN_FLOOR,
        StoreParts.TYPE_WALL => store.wallFrame_ != -1 && store.floorType_ == StoreParts.TYPE_FLOOR,
        _ => store.GetPartsType() == type,
    };

    /// <summary>The frame for the sides that need a wall: corners come first.</summary>
    private static int GetWallFrame(int sides) => sides switch
    {
        _ when (sides & 0b1001) == 0b1001 => 4,
        _ when (sides & 0b0011) == 0b0011 => 5,
        _ when (sides & 0b0110) == 0b0110 => 6,
        _ when (sides & 0b1100) == 0b1100 => 7,
        _ => System.Numerics.BitOperations.Log2((uint)sides << 1) - 1,
    };

    private int GetWallSides(int column, int row)
    {
        int sides = 0;
        for (int dir = 0; dir < Lib.DIR_LIST.Length; dir++)
        {
            int x = column + Lib.DIR_LIST[dir][0], y = row + Lib.DIR_LIST[dir][1];
            ShopChip.Store? next = Lib.CheckLength(chips_, x, y) ? chips_[y][x].store_ : null;
            if (next == null || next.floorType_ == -1 && next.GetPartsType() != StoreParts.TYPE_ENTRANCE)
            {
                sides |= 1 << dir;
            }
        }
        return sides;
    }

    /// <summary>Lays the shop out on the map from a cell on.</summary>
    private void LayOut(ShopChip chip, StoreDataManager.Store layout)
    {
        bool mirrored = reverse_ == 0;
        TakeChips(chip, mirrored ? layout.GetWidth() : layout.GetHeight(), mirrored ? layout.GetHeight() : layout.GetWidth());
        FillChips((column, row) =>
            new ShopChip.Store(chips_[row][column], mirrored ? layout.objs_[column][row] : layout.objs_[row][column], this));
    }

    /// <summary>Lays a friend's shop out as it stands at home.</summary>
    private void LayOut(ShopChip chip, NetStoreData data)
    {
        TakeChips(chip, data.chips_.Length, data.chips_[0].Length);
        FillChips((column, row) =>
        {
            ShopChip.Store? home = data.chips_[row][column].store_, store = new();
            bool holdsPart = data.chips_[row][column].isPartsParent_ == 0;
            ShopChip.Store.Parts? part = holdsPart ? home?.parts_ : null;
            store.Init(chips_[row][column], home?.floorType_ ?? -1, part?.modelID_ ?? -1, part?.type_ ?? -1, part?.frame_ ?? 0, this);
            return store;
        });
        for (int row = 0; row < chips_.Length; row++)
        {
            for (int column = 0; column < chips_[row].Length; column++)
            {
                if (data.chips_[row][column].store_?.equip_ is { } equip)
                {
                    AddEquip(chips_[row][column], equip.modelID_, equip.dir_);
                }
            }
        }
        SetWall();
        for (int row = 0; row < chips_.Length; row++)
        {
            for (int column = 0; column < chips_[row].Length; column++)
            {
                if (data.chips_[row][column] is { buildModel_: not -1 } building)
                {
                    chips_[row][column].Build(Map, building.buildModel_, 1, building.buildReverse_ == 0 ? 2 : 1);
                }
            }
        }
    }

    /// <summary>Sets up the equipment that a kind of shop starts with.</summary>
    private void SetEquipment(StoreDataManager.Store layout, int[] models)
    {
        equipmentCosts_ = 0;
        for (int i = 0; i < layout.equip_.Size(); i++)
        {
            int[] place = layout.equip_.ElementAt(i);
            int x = place[StoreDataManager.Store.EQUIP_X], y = place[StoreDataManager.Store.EQUIP_Y];
            int dir = place[StoreDataManager.Store.EQUIP_DIR];
            if (models[i] == -1)
            {
                continue;
            }
            if (reverse_ == 0)
            {
                (x, y, dir) = (y, x, dir == 2 ? 1 : 2);
            }
            AddEquip(chips_[y][x], models[i], dir);
        }
    }

    private void AddEquip(ShopChip chip, int model, int dir)
    {
        chip.Interior.equip_ = new ShopChip.Equip(model, dir, chip);
        equipChips_.AddElement(chip);
    }

    private void TakeChips(ShopChip first, int rows, int columns)
    {
        (parentX_, parentY_) = (first.GetAX(), first.GetAY());
        chips_ = Map.TakeArea(Map.GetMapChip(parentX_ + columns - 1, parentY_ + rows - 1), rows, columns);
    }

    private void FillChips(Func<int, int, ShopChip.Store> create)
    {
        for (int row = 0; row < chips_.Length; row++)
        {
            for (int column = 0; column < chips_[row].Length; column++)
            {
                ShopChip chip = chips_[row][column];
                chip.store_ = create(column, row);
                if (chip.Interior.chair_ is not null)
                {
                    chairChips_.AddElement(chip);
                }
            }
        }
        SetPartsAreas();
    }

    /// <summary>Lets all interior parts take their cells.</summary>
    private void SetPartsAreas()
    {
        foreach (ShopChip[] row in chips_)
        {
            foreach (ShopChip chip in row)
            {
                if (chip.Interior.parts_ is { } parts && parts.parent_ == chip)
                {
                    parts.SetAreaChip();
                }
            }
        }
    }
}
