namespace game;

public partial class ShopChip
{
    /// <summary>What a cell holds inside a shop.</summary>
    public partial class Store
    {
        /// <summary>In the animations of furniture: a seat at a big table, and where an empty bowl is left.</summary>
        private const int SEAT_PLACE = -200, BOWL_PLACE = -400;

        /// <summary>Where guests at a counter or table look, by its side.</summary>
        private static readonly int[] seatDirs_ = [2, 3, 0, 1];

        public ShopChip parentChip_ = null!;
        public StoreInfo info_ = null!;

        /// <summary>The part type of the floor; -1 for none.</summary>
        public int floorType_ = -1;

        /// <summary>The wall on one side (0 to 3) or around a corner (4 to 7); -1 for none.</summary>
        public int wallFrame_ = -1;

        public Equip? equip_;
        public Vector<Chair>? chair_;
        public Parts? parts_;

        /// <summary>The seats, for cells at whose furniture one sits.</summary>
        public Vector<Chair> Chairs => chair_ ?? throw parentChip_.Lacks("no seat");

        public Store()
        {
        }

        public Store(ShopChip chip, StoreDataManager.StoreObj obj, StoreInfo info) =>
            Init(chip, obj.floorType_, -1, obj.objType_, obj.objFrame_, info);

        /// <summary>Lays the cell out.</summary>
        /// <param name="objModelID">The interior part, or -1 for what the shop's pattern has for the type.</param>
        /// <param name="objType">The type of the part on the cell; -1 for none.</param>
        public void Init(ShopChip chip, int floorType, int objModelID, int objType, int objFrame, StoreInfo info)
        {
            parentChip_ = chip;
            info_ = info;
            floorType_ = floorType;
            chair_ = null;
            parts_ = null;
            if (objType != -1)
            {
                parts_ = new Parts(chip, objModelID, objType, objFrame, info);
                if (objType is StoreParts.TYPE_COUNTER or StoreParts.TYPE_TABLE or StoreParts.TYPE_TABLE_BIG)
                {
                    chair_ = CreateChairs(objType, GetPartsFrame());
                }
            }
        }

        public StoreParts? GetFloor() => PartsOf(floorType_);

        /// <summary>The interior part on the cell, or null.</summary>
        public StoreParts? GetParts() => parts_ == null
            ? null
            : Lib.CheckLength(apdat_.storePartsList_, parts_.modelID_) ? apdat_.storePartsList_[parts_.modelID_] : PartsOf(parts_.type_);

        public int GetPartsType() => GetParts()?.type_ ?? -1;

        /// <summary>The part's frame as it stands in this shop, which may be mirrored.</summary>
        public int GetPartsFrame() => parts_ == null
            ? 0
            : info_.reverse_ == 0 ? StoreParts.GetReverseFrame(parts_.type_, parts_.frame_) : parts_.frame_;

        /// <summary>The direction that a ticket machine faces.</summary>
        public int GetPartsDir() => GetPartsType() == StoreParts.TYPE_TICKET ? GetPartsFrame() / 2 : 0;

        /// <summary>The part that a pattern has for a type; -1 for none.</summary>
        public static int ConvTypeToModelID(int type, int[] pattern) => type switch
        {
            StoreParts.TYPE_TABLE => pattern[StorePattern.ID_TABLE],
            StoreParts.TYPE_TABLE_BIG => pattern[StorePattern.ID_TABLE_BIG],
            _ => StoreDataManager.StoreObj.ConvTypeToModelID(type, pattern),
        };

        private StoreParts? PartsOf(int type) =>
            ConvTypeToModelID(type, info_.pattern_) is var id and not -1 ? apdat_.storePartsList_[id] : null;

        /// <summary>Makes the seats that the furniture's animation marks, with the places for their bowls.</summary>
        private Vector<Chair> CreateChairs(int type, int frame)
        {
            var chairs = new Vector<Chair>();
            Seb animation = apdat_.resStoreParts_.seb[StoreParts.GetSeb(type)];
            for (int i = 0; i < animation.GetLayersNum(); i++)
            {
                Sprite layer = animation.GetSprite(frame, i);
                if (!layer.IsEmpty && CreateChair(type, frame, i, layer) is { } chair)
                {
                    chairs.AddElement(chair);
                }
            }
            for (int i = 0; i < animation.GetLayersNum() - 1; i++)
            {
                Sprite layer = animation.GetSprite(frame, i), next = animation.GetSprite(frame, i + 1);
                if (!layer.IsEmpty && layer.TexId == BOWL_PLACE && FindChair(chairs, layer.U) is { } chair)
                {
                    chair.emptyBowl_ = [0, -1, layer.X, layer.Y, next.IsEmpty ? layer.Y : next.Y, -1];
                }
            }
            return chairs;
        }

        private Chair? CreateChair(int type, int frame, int id, Sprite layer)
        {
            int x = parentChip_.GetDrawX() + layer.X, y = parentChip_.GetDrawY() + layer.Y;
            if (type == StoreParts.TYPE_TABLE_BIG)
            {
                return layer.TexId == SEAT_PLACE ? new Chair(id, StoreParts.TYPE_CHAIR_SOFA, parentChip_, x, y, layer.V) : null;
            }
            if (layer.TexId != StoreParts.TEX_SEAT)
            {
                return null;
            }
            int chairType = type == StoreParts.TYPE_COUNTER ? StoreParts.TYPE_CHAIR_NORMAL : StoreParts.TYPE_CHAIR_BACKREST;
            return new Chair(id, chairType, parentChip_, x + layer.W / 2, y + layer.H, GetSeatDir(frame, id));
        }

        /// <summary>Where the guest on a seat looks. At a corner counter each seat has a side of its own.</summary>
        private static int GetSeatDir(int frame, int id) => (frame, id) switch
        {
            ( < 4, _) => seatDirs_[frame],
            (4, 0) => 2,
            (4, 1) => 1,
            (5, 0) => 2,
            (5, 3) => 3,
            (6, 2) => 3,
            (7, 0) => 1,
            _ => 0,
        };

        private static Chair? FindChair(Vector<Chair> chairs, int id)
        {
            foreach (Chair chair in chairs)
            {
                if (chair.id_ == id)
                {
                    return chair;
                }
            }
            return null;
        }
    }
}
