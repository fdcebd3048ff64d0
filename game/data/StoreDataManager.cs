namespace data;

/// <summary>The interior layouts that shops are built from.</summary>
public partial class StoreDataManager
{
    public readonly Vector<Store> list_ = new();

    public void Load() => throw null;

    public Store GetModel(int id) => throw null;

    public Store GetStore(string id) => throw null;

    /// <summary>One layout: a grid of cells and the places for equipment.</summary>
    public partial class Store
    {
        public const int MODE_PLAYER = 0;
        public const int MODE_ENEMY = 1;

        public const int EQUIP_X = 0;
        public const int EQUIP_Y = 1;
        public const int EQUIP_DIR = 2;
        public const int EQUIP_ALL = 3;

        public int id_;
        public string filePath_;

        /// <summary>Interior part ids by <see cref="StorePattern"/> slot.</summary>
        public int[] pattern_;

        public int chairNum_;
        public int mode_;
        public readonly Vector<int[]> equip_ = new();

        /// <summary>The cells, row by row.</summary>
        public StoreObj[][] objs_;

        public void DataLoad(int id, string filePath, StringArrayStream sa) => throw null;

        public int GetWidth() => throw null;

        public int GetHeight() => throw null;

        public int[] GetTicketMachinePos() => throw null;

        public int[] _getObjPos(int type) => throw null;

        public void Draw(Graphics g, int ofsX, int ofsY, bool reverse, int[] equip) => throw null;
    }

    /// <summary>One cell of a layout: the part types of its floor and of what stands on it, -1 for none.</summary>
    public partial class StoreObj
    {
        public Store parent_;
        public int floorType_, objType_, objFrame_;

        public void Load(string s, Store parent) => throw null;

        public StoreParts GetObj() => throw null;

        public StoreParts GetFloor() => throw null;

        public static int ConvTypeToModelID(int type, int[] pattern) => throw null;

        public int GetChairNum() => throw null;
    }
}
