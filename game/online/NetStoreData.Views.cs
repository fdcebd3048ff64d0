namespace game;

/// <summary>Taking a shop's likeness, and looking at somebody else's.</summary>
public partial class NetStoreData
{
    private static readonly int[] getBBoxTmp_ = new int[4];

    /// <summary>The shop as it stands now.</summary>
    public static NetStoreData Create(StoreInfo info)
    {
        var data = new NetStoreData
        {
            pattern_ = [.. info.pattern_], dataModelID_ = info.dataModelID_, bowlIndex_ = [.. info.bowlIndex_],
            chips_ = Array.ConvertAll(info.chips_, row => Array.ConvertAll(row, chip => new ChipInfo(chip))),
        };
        foreach (var recipe in info.menu_)
        {
            data.menu_.Add(recipe.GetCopy());
        }
        foreach (var item in info.sideMenu_)
        {
            data.sideMenu_.Add(item);
        }
        foreach (var clerk in info.clerk_)
        {
            data.clerk_.Add(new() { mainCategory_ = clerk.mainCategory_, subCategory_ = clerk.subCategory_, clerk_ = clerk.clerk_.GetCopy() });
        }
        return data;
    }

    /// <summary>Builds the inside from a layout.</summary>
    /// <param name="equip">What stands at each of its places for equipment; -1 for nothing.</param>
    public void LayOut(StoreDataManager.Store layout, int[] equip)
    {
        chips_ = Array.ConvertAll(layout.objs_, row => Array.ConvertAll(row, cell => new ChipInfo(cell, pattern_)));
        for (int i = 0; i < Math.Min(equip.Length, layout.equip_.Size()); i++)
        {
            int[] place = layout.equip_.Get(i);
            if (equip[i] != -1 && chips_[place[StoreDataManager.Store.EQUIP_Y]][place[StoreDataManager.Store.EQUIP_X]].store_ is { } cell)
            {
                cell.equip_ = new() { modelID_ = equip[i], dir_ = place[StoreDataManager.Store.EQUIP_DIR] };
            }
        }
    }

    public int GetWidth() => chips_[0].Length;

    public int GetHeight() => chips_.Length;

    public StoreData GetBaseModelData() => AppData.GetInstance().storeDataList_[dataModelID_];

    /// <summary>Its bowls, by kind of ramen.</summary>
    public Bowl[] GetBowl() => Array.ConvertAll(bowlIndex_, id => AppData.GetInstance().bowlList_[id]);

    public int[] GetBBox() => GetBBox(0, 0);

    /// <summary>The box {x, y, width, height} of the shop if it stood there, filled anew by the next call.</summary>
    public int[] GetBBox(int ax, int ay) => ShopMap.GetIsometricBox(getBBoxTmp_, ax, ay, GetWidth(), GetHeight(), ShopMap.STEP_X, ShopMap.STEP_Y);

    /// <summary>Draws the shop with its box's upper left corner at the offset.</summary>
    public void Draw(Graphics g, int ofsX, int ofsY)
    {
        int[] box = GetBBox(0, 0);
        int left = ofsX - box[0] - ShopMap.STEP_X, top = ofsY - box[1];
        for (int row = 0; row < chips_.Length; row++)
        {
            for (int column = 0; column < chips_[row].Length; column++)
            {
                int x = left + MapBase.GetIsometricX(column, row, ShopMap.STEP_X), y = top + MapBase.GetIsometricY(column, row, ShopMap.STEP_Y);
                var chip = chips_[row][column];
                StoreInfo.DrawFloor(g, x, y, chip.store_?.floorType_ ?? -1, StoreInfo.GetEdgeFrame(column, row), pattern_, null);
                if (chip.store_?.equip_ is { } equip)
                {
                    AppData.GetInstance().storeEquipList_[equip.modelID_].Draw(g, x, y, equip.dir_);
                }
                if (chip.isPartsParent_ == 0 && chip.store_?.parts_ is { } parts)
                {
                    StoreParts.DrawSample(g, x, y, parts.frame_, parts.type_, pattern_);
                }
                if (chip.buildModel_ != -1)
                {
                    AppData.GetInstance().chipModelList_[chip.buildModel_].Draw(g, x, y, chip.buildReverse_ == 0 ? 2 : 1);
                }
            }
        }
    }

    /// <summary>The shop for the screens that look at menus and staff. It stands nowhere.</summary>
    public StoreInfo ToStoreInfo()
    {
        var info = new StoreInfo(null, null, this);
        for (int row = 0; row < chips_.Length; row++)
        {
            for (int column = 0; column < chips_[row].Length; column++)
            {
                if (chips_[row][column].store_?.equip_ is { } equip)
                {
                    var chip = new ShopChip(null, column, row) { store_ = new() { info_ = info } };
                    chip.store_.equip_ = new(equip.modelID_, 0, chip);
                    info.equipChips_.Add(chip);
                }
            }
        }
        return info;
    }

    public partial class ChipInfo
    {
        public ChipInfo()
        {
        }

        public ChipInfo(StoreDataManager.StoreObj cell, int[] pattern)
        {
            store_ = new() { floorType_ = cell.floorType_ };
            if (cell.objType_ != -1)
            {
                isPartsParent_ = 0;
                int model = StoreParts.IsFreeBuild(cell.objType_) ? ShopChip.Store.ConvTypeToModelID(cell.objType_, pattern) : -1;
                store_.parts_ = new(null) { modelID_ = model, type_ = cell.objType_, frame_ = cell.objFrame_ };
            }
        }

        /// <summary>Takes a cell's likeness. What covers several cells belongs to the one that holds it.</summary>
        public ChipInfo(ShopChip chip)
        {
            if (chip.IsBuildParentChip())
            {
                (isBuildParent_, buildModel_, buildReverse_) = (0, chip.Building.modelID_, chip.Building.reverse_);
            }
            if (chip.store_ is not { } store)
            {
                return;
            }
            store_ = new() { floorType_ = store.floorType_ };
            if (chip.IsPartsParent() && store.parts_ is { } part)
            {
                isPartsParent_ = 0;
                store_.parts_ = new(null) { modelID_ = part.modelID_, type_ = part.type_, frame_ = store.GetPartsFrame() };
            }
            if (store.equip_ is { } equip)
            {
                store_.equip_ = new() { modelID_ = equip.modelID_, dir_ = equip.dir_ };
            }
        }
    }
}
