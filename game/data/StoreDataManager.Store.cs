namespace data;

public partial class StoreDataManager
{
    /// <summary>One layout: a grid of cells, and the places for equipment.</summary>
    public class Store
    {
        public const int MODE_PLAYER = 0;
        public const int MODE_ENEMY = 1;

        public const int EQUIP_X = 0;
        public const int EQUIP_Y = 1;
        public const int EQUIP_DIR = 2;
        public const int EQUIP_ALL = 3;

        public int id_;

        /// <summary>The name of its file in the archive.</summary>
        public string filePath_ = "";

        /// <summary>Interior part ids by <see cref="StorePattern"/> slot.</summary>
        public int[] pattern_ = [];

        public int chairNum_;
        public int mode_;

        /// <summary>The places for equipment, by the constants EQUIP_*.</summary>
        public readonly Vector<int[]> equip_ = new();

        /// <summary>The cells, row by row.</summary>
        public StoreObj[][] objs_ = [];

        /// <summary>Reads a layout's lines, each with its numbers parted by TABs.</summary>
        public void DataLoad(int id, string filePath, StringArrayStream sa)
        {
            id_ = id;
            filePath_ = filePath;
            pattern_ = sa.GetStringArrayStream().GetIntArray();
            chairNum_ = sa.GetInt();
            StringArrayStream size = sa.GetStringArrayStream();
            int width = size.GetInt(), height = size.GetInt();
            mode_ = sa.GetInt();
            int equipment = sa.GetInt();
            for (int i = 0; i < equipment; i++)
            {
                equip_.AddElement(sa.GetStringArrayStream().GetIntArray());
            }
            objs_ = new StoreObj[height][];
            for (int row = 0; row < height; row++)
            {
                objs_[row] = new StoreObj[width];
                for (int column = 0; column < width; column++)
                {
                    objs_[row][column] = new StoreObj();
                    objs_[row][column].Load(sa.GetString(), this);
                }
            }
        }

        public int GetWidth() => objs_[0].Length;

        public int GetHeight() => objs_.Length;

        public int[]? GetTicketMachinePos() => _getObjPos(StoreParts.TYPE_TICKET);

        /// <summary>The first cell {column, row} that holds a part of the type; null without one.</summary>
        public int[]? _getObjPos(int type)
        {
            for (int row = 0; row < objs_.Length; row++)
            {
                int column = Array.FindIndex(objs_[row], cell => cell.GetObj()?.type_ == type);
                if (column != -1)
                {
                    return [column, row];
                }
            }
            return null;
        }

        /// <summary>Draws the interior with the equipment that its places hold.</summary>
        public void Draw(Graphics g, int ofsX, int ofsY, bool reverse, int[] equip)
        {
            for (int row = 0; row < objs_.Length; row++)
            {
                for (int column = 0; column < objs_[row].Length; column++)
                {
                    int x = ofsX + (reverse ? row - column : column - row) * ShopMap.STEP_X;
                    int y = ofsY + (row + column) * ShopMap.STEP_Y;
                    StoreObj cell = objs_[row][column];
                    DrawFloor(g, x, y, cell);
                    DrawEquip(g, x, y, column, row, reverse, equip);
                    if (cell.objType_ != -1)
                    {
                        StoreParts.DrawSample(g, x, y, cell.objFrame_, cell.objType_, pattern_, reverse);
                    }
                }
            }
        }

        private void DrawFloor(Graphics g, int x, int y, StoreObj cell)
        {
            if (cell.floorType_ == -1)
            {
                g.SetRenderMode(Graphics.OP_REPL, 96, 0);
                AppData.GetInstance().resChip_.DrawSeb(g, x, y, RESCHIP_SEB_FLOOR);
                g.SetRenderMode();
            }
            else
            {
                StoreParts.DrawSample(g, x, y, 0, cell.floorType_, pattern_);
            }
        }

        private void DrawEquip(Graphics g, int x, int y, int column, int row, bool reverse, int[] equip)
        {
            AppData hub = AppData.GetInstance();
            for (int i = 0; i < equip_.Size(); i++)
            {
                int[] place = equip_.ElementAt(i);
                if (place[EQUIP_X] != column || place[EQUIP_Y] != row)
                {
                    continue;
                }
                if (equip[i] == -1)
                {
                    hub.resGame_.DrawSeb(g, x, y, RESGAME_SEB_EMPTY_EQUIP);
                    continue;
                }
                StoreEquip model = hub.storeEquipList_[equip[i]];
                int seb = place[EQUIP_DIR] == 2 != reverse ? model.seb_ : model.turnSeb_;
                int shift = hub.resStoreEquip_.seb[seb].IsFlipHorizontal() ? ChipModel.FLIP_OFFSET : 0;
                hub.resStoreEquip_.DrawSeb(g, x + shift, y, seb);
            }
        }
    }

    /// <summary>One cell of a layout: the part types of its floor and of what stands on it, -1 for none.</summary>
    public class StoreObj
    {
        public Store parent_ = null!;
        public int floorType_, objType_;

        /// <summary>Which way the part on the cell faces.</summary>
        public int objFrame_;

        /// <summary>How a plan shows the cell: 2 kitchen, 1 counter, 0 anything else.</summary>
        public int PlanFrame =>
            GetFloor()?.type_ == StoreParts.TYPE_KITCHEN_FLOOR ? 2 : GetObj()?.type_ == StoreParts.TYPE_COUNTER ? 1 : 0;

        public void Load(string s, Store parent)
        {
            var fields = new StringArrayStream(s);
            floorType_ = fields.GetInt();
            objType_ = fields.GetInt();
            objFrame_ = fields.GetInt();
            parent_ = parent;
        }

        public StoreParts? GetObj() => PartsOf(objType_);

        public StoreParts? GetFloor() => PartsOf(floorType_);

        /// <summary>The part that a pattern has for a type; -1 for a type that patterns don't choose.</summary>
        public static int ConvTypeToModelID(int type, int[] pattern) => type switch
        {
            // The table begins with the only parts of their types.
            >= StoreParts.TYPE_WAIT_FLOOR and <= StoreParts.TYPE_TICKET => type,
            StoreParts.TYPE_FLOOR => pattern[StorePattern.ID_FLOOR],
            StoreParts.TYPE_WALL => pattern[StorePattern.ID_WALL],
            StoreParts.TYPE_ENTRANCE => pattern[StorePattern.ID_ENTRANCE],
            StoreParts.TYPE_COUNTER => pattern[StorePattern.ID_COUNTER],
            _ => -1,
        };

        /// <summary>The number of seats at a counter.</summary>
        public int GetChairNum()
        {
            if (objType_ != StoreParts.TYPE_COUNTER)
            {
                return 0;
            }
            Seb counter = AppData.GetInstance().resStoreParts_.seb[StoreParts.GetSeb(objType_)];
            return counter.GetSprites(objFrame_).Count(layer => layer != null && layer[Seb.SP_TEX_ID] == StoreParts.TEX_SEAT);
        }

        private StoreParts? PartsOf(int type)
        {
            int id = ConvTypeToModelID(type, parent_.pattern_);
            return id == -1 ? null : AppData.GetInstance().storePartsList_[id];
        }
    }
}
