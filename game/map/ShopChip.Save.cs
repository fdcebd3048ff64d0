namespace game;

/// <summary>The cell's part of a saved game. A building and an interior part stand with the cell that holds them.</summary>
public partial class ShopChip
{
    public void Save(OutputStream os)
    {
        StreamUtil.WriteInt(os, modelID_[0]);
        StreamUtil.WriteInt(os, modelID_[1]);
        StreamUtil.WriteInt(os, frame_);
        StreamUtil.WriteInt(os, areaIndex_);
        StreamUtil.WriteInt(os, baseType_);
        StreamUtil.WriteByte(os, angle_);
        StreamUtil.WriteInt(os, floorIndex_);
        if (WriteFlag(os, IsBuildParentChip()))
        {
            building_.Save(os);
        }
        if (WriteFlag(os, store_ != null))
        {
            store_.Save(os, IsPartsParent());
        }
        WriteFlag(os, waitFloor_ != null);
    }

    /// <param name="loaded">Takes what must find its cells and orders once everything is loaded.</param>
    public void Load(InputStream ism, ShopMap.LoadedLinks loaded)
    {
        modelID_ = [StreamUtil.ReadInt(ism), StreamUtil.ReadInt(ism)];
        frame_ = StreamUtil.ReadInt(ism);
        areaIndex_ = StreamUtil.ReadInt(ism);
        baseType_ = StreamUtil.ReadInt(ism);
        angle_ = StreamUtil.ReadByte(ism);
        floorIndex_ = StreamUtil.ReadInt(ism);
        if (ReadFlag(ism))
        {
            var building = new ShopBuild { parentChip_ = this };
            building.Load(ism);
            if (Lib.CheckLength(apdat_.chipModelList_, building.modelID_))
            {
                loaded.Buildings.Add(building);
            }
        }
        if (ReadFlag(ism))
        {
            store_ = new Store();
            store_.Load(ism, this, loaded);
        }
        waitFloor_ = ReadFlag(ism) ? new WaitFloor(null) : null;
    }

    private static bool WriteFlag(OutputStream os, bool present)
    {
        StreamUtil.WriteByte(os, present ? 0 : 1);
        return present;
    }

    private static bool ReadFlag(InputStream ism) => StreamUtil.ReadByte(ism) == 0;

    public partial class Store
    {
        /// <param name="withParts">The cell holds its interior part.</param>
        public void Save(OutputStream os, bool withParts)
        {
            StreamUtil.WriteInt(os, floorType_);
            StreamUtil.WriteInt(os, wallFrame_);
            if (WriteFlag(os, withParts))
            {
                parts_.Save(os);
            }
            if (WriteFlag(os, equip_ != null))
            {
                equip_.Save(os);
            }
            if (WriteFlag(os, chair_ is not null))
            {
                StreamUtil.WriteInt(os, chair_.Size());
                foreach (Chair chair in chair_)
                {
                    chair.Save(os);
                }
            }
        }

        public void Load(InputStream ism, ShopChip chip, ShopMap.LoadedLinks loaded)
        {
            parentChip_ = chip;
            floorType_ = StreamUtil.ReadInt(ism);
            wallFrame_ = StreamUtil.ReadInt(ism);
            if (ReadFlag(ism))
            {
                parts_ = new Parts(chip);
                parts_.Load(ism);
                loaded.Parts.Add(parts_);
            }
            if (ReadFlag(ism))
            {
                equip_ = new Equip();
                equip_.Load(ism, chip, loaded.SideOrders);
            }
            if (ReadFlag(ism))
            {
                chair_ = new Vector<Chair>();
                for (int i = StreamUtil.ReadInt(ism); i > 0; i--)
                {
                    var chair = new Chair();
                    chair.Load(ism, chip);
                    chair_.AddElement(chair);
                }
            }
        }
    }
}
