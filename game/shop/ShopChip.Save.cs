namespace game;

/// <summary>The cell's part of a saved game. A building and an interior part stand with the cell that holds them.</summary>
public partial class ShopChip
{
    /// <param name="loaded">When reading: takes what must find its cells and orders once everything is loaded.</param>
    public void Transfer(SaveStream save, ShopMap.LoadedLinks loaded)
    {
        save.Value(ref modelID_[0]);
        save.Value(ref modelID_[1]);
        save.Value(ref frame_);
        save.Value(ref areaIndex_);
        save.Value(ref baseType_);
        save.Value(ref angle_);
        save.Value(ref floorIndex_);
        TransferBuilding(save, loaded);
        if (save.Presence(ref store_))
        {
            store_.Transfer(save, this, loaded);
        }
        save.Presence(ref waitFloor_);
    }

    private void TransferBuilding(SaveStream save, ShopMap.LoadedLinks loaded)
    {
        var building = !save.Loading && IsBuildParentChip() ? building_ : null;
        if (save.Presence(ref building))
        {
            building.Transfer(save);
        }
        if (save.Loading && building != null && Lib.CheckLength(apdat_.chipModelList_, building.modelID_))
        {
            building.parentChip_ = this;
            loaded.Buildings.Add(building);
        }
    }

    public partial class Store
    {
        public void Transfer(SaveStream save, ShopChip chip, ShopMap.LoadedLinks loaded)
        {
            parentChip_ = chip;
            save.Value(ref floorType_);
            save.Value(ref wallFrame_);
            TransferParts(save, loaded);
            if (save.Presence(ref equip_))
            {
                equip_.parentChip_ = chip;
                equip_.Transfer(save, loaded);
            }
            if (save.Presence(ref chair_))
            {
                save.List(ref chair_, chair =>
                {
                    chair ??= new() { parentChip_ = chip };
                    chair.Transfer(save);
                    return chair;
                });
            }
        }

        /// <summary>Only the cell that holds an interior part knows it in a save.</summary>
        private void TransferParts(SaveStream save, ShopMap.LoadedLinks loaded)
        {
            bool isHeld = !save.Loading && parentChip_.IsPartsParent();
            sbyte absent = (sbyte)(isHeld ? 0 : 1);
            save.Value(ref absent);
            if (absent == 0)
            {
                var part = parts_ = save.Loading || parts_ == null ? new(parentChip_) : parts_;
                part.Transfer(save);
                if (save.Loading)
                {
                    loaded.Parts.Add(part);
                }
            }
        }
    }
}
