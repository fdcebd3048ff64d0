namespace game;

public partial class ShopChip
{
    public partial class Store
    {
        /// <summary>A counter, table or other piece that stands in a shop, on one cell or two.</summary>
        public class Parts
        {
            /// <summary>The cell it was placed on: the last of those it covers.</summary>
            public ShopChip parent_;

            public ShopChip[][] areaChips_ = [];

            /// <summary>By table affinity, 0 while a building nearby brings it. Made when it is first asked for.</summary>
            public sbyte[]? tableCompati_;

            public int modelID_ = -1;
            public int type_;

            /// <summary>Which way it faces in a shop that isn't mirrored.</summary>
            public int frame_;

            /// <param name="chip">Null in a shop that stands nowhere.</param>
            public Parts(ShopChip? chip) => parent_ = chip!;

            public Parts(ShopChip chip, int modelID, int type, int frame, StoreInfo info)
            {
                (parent_, modelID_, type_, frame_) = (chip, modelID, type, frame);
                if (StoreParts.IsFreeBuild(type) && !Lib.CheckLength(apdat_.storePartsList_, modelID))
                {
                    modelID_ = ConvTypeToModelID(type, info.pattern_);
                }
            }

            /// <summary>Takes the cells that it covers.</summary>
            public void SetAreaChip()
            {
                bool big = type_ == StoreParts.TYPE_TABLE_BIG;
                bool deep = big && (frame_ != 0) == (parent_.Interior.info_.reverse_ == 0);
                areaChips_ = parent_.parent_.TakeArea(parent_, deep ? 2 : 1, big && !deep ? 2 : 1);
                foreach (ShopChip[] row in areaChips_)
                {
                    foreach (ShopChip chip in row)
                    {
                        chip.Interior.parts_ = this;
                    }
                }
            }

            public int Width() => areaChips_[0].Length;

            public int Height() => areaChips_.Length;

            public void Dispose()
            {
                foreach (ShopChip[] row in areaChips_)
                {
                    foreach (ShopChip chip in row)
                    {
                        chip.Interior.parts_ = null;
                    }
                }
                areaChips_ = [];
            }

            /// <summary>The flags of the table affinities; null for parts at which nobody eats.</summary>
            public sbyte[]? GetTableCompati()
            {
                if (type_ is not (StoreParts.TYPE_COUNTER or StoreParts.TYPE_TABLE or StoreParts.TYPE_TABLE_BIG))
                {
                    return null;
                }
                if (tableCompati_ == null)
                {
                    tableCompati_ = new sbyte[apdat_.tableCompatiList_.Length];
                    Array.Fill(tableCompati_, (sbyte)1);
                }
                return tableCompati_;
            }

            /// <summary>The points that a guest gives on top for sitting here.</summary>
            public int GetTableCompatiPoint(Customer c) =>
                Sum(TableCompati.TYPE_BOTH) + Sum(c.gender_ == Customer.GENDER_MAN ? TableCompati.TYPE_MAN : TableCompati.TYPE_WOMAN);

            public int GetTableCompatiSideAdd() => Sum(TableCompati.TYPE_SIDE);

            public int GetTableCompatiAddMoney() => Sum(TableCompati.TYPE_MONEY);

            public int GetTableCompatiSpeed() => Sum(TableCompati.TYPE_SPEED);

            public void Transfer(SaveStream save)
            {
                save.Value(ref modelID_);
                save.Value(ref type_);
                save.Value(ref frame_);
            }

            private int Sum(int type)
            {
                int sum = 0;
                var flags = tableCompati_ ?? [];
                for (int i = 0; i < flags.Length; i++)
                {
                    TableCompati compati = apdat_.tableCompatiList_[i];
                    sum += flags[i] != 1 && compati.type_ == type ? compati.value_ : 0;
                }
                return sum;
            }
        }
    }
}
