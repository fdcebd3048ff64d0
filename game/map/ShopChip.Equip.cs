namespace game;

public partial class ShopChip
{
    /// <summary>Kitchen equipment on a cell.</summary>
    public partial class Equip
    {
        public ShopChip parentChip_;
        public int modelID_;
        public int seb_ = -1, frame_;

        /// <summary>The direction it faces.</summary>
        public int dir_;

        /// <summary>0: running.</summary>
        public sbyte switch_ = 1;

        /// <summary>Its pots, baskets or places.</summary>
        public Vector<Obj> objects_ = new();

        /// <summary>The clerk who works at it; -1 for none.</summary>
        public int useClerk_ = -1;

        public int emptyBowl_;

        /// <summary>The side orders that are made here.</summary>
        public Vector<HumanCustomer.SideTicket> sideOrder_ = new();

        public Equip()
        {
        }

        public Equip(int modelID, int dir, ShopChip parent) => throw null;

        public void Init() => throw null;

        public void Rebuild(int modelID) => throw null;

        public StoreEquip GetModel() => throw null;

        public int GetModelID() => throw null;

        public int GetModelType() => throw null;

        public void Process() => throw null;

        public HumanClerk GetUseClerk() => throw null;

        public bool Available() => throw null;

        public void SetUseClerk(HumanClerk c) => throw null;

        public bool AddNoodlesCheck() => throw null;

        public int GetEmptyNoodlesNum() => throw null;

        public void AddNoodles(RamenTicket t, HumanClerk h) => throw null;

        public void Dispose() => throw null;

        public void Save(OutputStream os) => throw null;

        public void Load(InputStream ism, ShopChip parent, Vector<object[]> vec) => throw null;

        /// <summary>A pot, a basket or a place for a bowl.</summary>
        public partial class Obj
        {
            public Equip parent_;
            public int frame_, seb_ = -1;

            /// <summary>0: boiling, 1: done.</summary>
            public int step_;

            /// <summary>A pot's soup and what it holds; a basket's time and what it needs.</summary>
            public int count_, countMax_;

            public RamenTicket ticket_;
            public int soupColor_ = -1;

            public Obj(Equip parent) => throw null;

            public int GetCountMax() => throw null;

            public void Process() => throw null;

            public void Draw(Graphics g, int x, int y) => throw null;

            public void Save(OutputStream os) => throw null;

            public void Load(InputStream ism, Equip parent) => throw null;

            public void LoadFinal() => throw null;
        }
    }
}
