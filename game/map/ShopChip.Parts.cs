namespace game;

public partial class ShopChip
{
    public partial class Store
    {
        /// <summary>A counter, table or other piece that stands in a shop, on one cell or two.</summary>
        public partial class Parts
        {
            /// <summary>The cell it was placed on: the last of those it covers.</summary>
            public ShopChip parent_;

            public ShopChip[][] areaChips_;

            /// <summary>By table affinity, 0 when it works here.</summary>
            public sbyte[] tableCompati_;

            public int modelID_ = -1;
            public int type_;
            public int frame_;

            public Parts(ShopChip chip) => parent_ = chip;

            public Parts(ShopChip chip, int modelID, int type, int frame, StoreInfo info) => throw null;

            public void SetAreaChip() => throw null;

            public void SetAreaChip(ShopChip chip, bool reverse) => throw null;

            public int Width() => areaChips_[0].Length;

            public int Height() => areaChips_.Length;

            public void Dispose() => throw null;

            public sbyte[] GetTableCompati() => throw null;

            public int GetTableCompatiPoint(Customer c) => throw null;

            public int GetTableCompatiSideAdd() => throw null;

            public int GetTableCompatiAddMoney() => throw null;

            public int GetTableCompatiSpeed() => throw null;

            public void Save(OutputStream os) => throw null;

            public void Load(InputStream ism) => throw null;
        }
    }
}
