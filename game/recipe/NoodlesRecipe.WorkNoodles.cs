namespace game;

public partial class NoodlesRecipe
{
    /// <summary>The noodles on the noodle-making screen: what there is to choose from, the choice, and the cells of the game.</summary>
    public class WorkNoodles
    {
        public const int RECIPE_WHEAT = 0;
        public const int RECIPE_BRINE = 1;
        public const int RECIPE_THICK = 2;
        public const int RECIPE_END = 3;

        public const int CELL_GAIN = 0, CELL_LOSS = 1, CELL_BONUS = 2;

        private const int CELLS = 20, HIDDEN = 4;

        private static readonly int[] effect_ = new int[NoodlesMaterial.PARAM_END];

        /// <summary>What is offered. The first brine is null: none.</summary>
        public Vector<NoodlesMaterial?> wheats_ = new(), brines_ = new() { null };

        /// <summary>The choice: places among the flours and the brines, and the thickness.</summary>
        public int[] recipe_ = [-1, 0, THICK_TYPE_NORMAL];

        /// <summary>What each property won while the noodles were made.</summary>
        public int[] addParam_ = new int[NoodlesMaterial.PARAM_END];

        /// <summary>The hit rate bought before, in percent.</summary>
        public int addRatio_;

        /// <summary>The cells of the game: {0 a gain, 1 a loss, 2 a bonus cell; value; 0 for hidden}.</summary>
        public int[][] randParams_ = [];

        /// <summary>How many of the cells are gains.</summary>
        public int Hits { get; private set; }

        public WorkNoodles()
        {
            var offered = apdat_.noodlesMaterialList_.Where(material => material.stockFlag_ == 0 || material.GetNum() > 0);
            foreach (var material in offered.OrderBy(material => material.type_ == NoodlesMaterial.TYPE_BRINE ? material.brineShape_ : 0))
            {
                (material.type_ == NoodlesMaterial.TYPE_WHEAT ? wheats_ : brines_).Add(material);
            }
            recipe_[RECIPE_WHEAT] = FirstOwned(wheats_);
            recipe_[RECIPE_BRINE] = Math.Max(FirstOwned(brines_), 0);
        }

        /// <summary>The chosen ones, or null.</summary>
        public NoodlesMaterial? Wheat => At(wheats_, recipe_[RECIPE_WHEAT]);

        public NoodlesMaterial? Brine => At(brines_, recipe_[RECIPE_BRINE]);

        /// <summary>What the player has sold since he chose it isn't chosen any more.</summary>
        public void LeaveOutSold()
        {
            recipe_[RECIPE_WHEAT] = Wheat?.GetNum() < 1 ? -1 : recipe_[RECIPE_WHEAT];
            recipe_[RECIPE_BRINE] = Brine?.GetNum() < 1 ? 0 : recipe_[RECIPE_BRINE];
        }

        public bool HaveWheats() => FirstOwned(wheats_) >= 0;

        public int GetShapeType() => Brine?.brineShape_ ?? 0;

        public int GetParam(int type) => GetParam(type, Wheat, Brine, recipe_[RECIPE_THICK]);

        /// <summary>What a property would be with another choice.</summary>
        public int GetParam(int type, NoodlesMaterial? wheat, NoodlesMaterial? brine, int thick)
        {
            var param = (wheat?.GetParam(type) ?? 0) + (brine?.GetParam(type) ?? 0) + GetThickEffect(wheat, thick)[type] + addParam_[type];
            param = Math.Max(param, 0);
            return type == NoodlesMaterial.PARAM_STABILITY ? Math.Min(param + addRatio_, 100) : param;
        }

        public string GetParamThickStr() => GetThickStr(recipe_[RECIPE_THICK]);

        public string GetParamShapeStr() => GetShapeStr(GetShapeType());

        /// <summary>Deals the cells.</summary>
        public void DecideParam()
        {
            int hitRate = GetParam(NoodlesMaterial.PARAM_STABILITY), width = GetParam(NoodlesMaterial.PARAM_WIDTH);
            randParams_ = new int[CELLS][];
            for (var i = 0; i < CELLS; i++)
            {
                var value = Lib.GetRatioValue(width, 50, 100);
                value = value < 1 ? width : value;
                value = Lib.Random(100) < hitRate ? value : -value;
                randParams_[i] = [value < 1 ? CELL_LOSS : CELL_GAIN, value, 1];
            }
            var gains = randParams_.Where(cell => cell[1] > 0).ToList();
            Hits = gains.Count;
            if (Brine != null)
            {
                var bonus = Math.Min(Lib.GetRand(Brine.brineGetPoint_), gains.Count - HIDDEN);
                Draw(gains, bonus, cell => cell[0] = CELL_BONUS);
            }
            Draw([.. randParams_], HIDDEN, cell => cell[2] = 0);
        }

        public NoodlesRecipe GetNoodlesRecipe() => new()
        {
            wheatIndex_ = Wheat?.id_ ?? -1,
            brineIndex_ = Brine?.id_ ?? -1,
            flavor_ = GetParam(NoodlesMaterial.PARAM_FLAVOR),
            texture_ = GetParam(NoodlesMaterial.PARAM_TEXTURE),
            thickType_ = recipe_[RECIPE_THICK],
            shapeType_ = GetShapeType(),
        };

        /// <summary>What the thickness does to each property; valid until the next call.</summary>
        private static int[] GetThickEffect(NoodlesMaterial? wheat, int thick)
        {
            var thinner = wheat == null ? 0 : THICK_TYPE_NORMAL - thick;
            effect_[NoodlesMaterial.PARAM_FLAVOR] = thinner * 2;
            effect_[NoodlesMaterial.PARAM_TEXTURE] = -thinner * 2;
            effect_[NoodlesMaterial.PARAM_STABILITY] = -thinner * 5;
            effect_[NoodlesMaterial.PARAM_WIDTH] = thinner * 5;
            return effect_;
        }

        public static NoodlesMaterial? At(Vector<NoodlesMaterial?> list, int place) => Lib.CheckLength(list, place) ? list.Get(place) : null;

        private static int FirstOwned(Vector<NoodlesMaterial?> list)
        {
            for (var i = 0; i < list.Size(); i++)
            {
                if (list.Get(i)?.GetNum() > 0)
                {
                    return i;
                }
            }
            return -1;
        }

        /// <summary>Draws cells by lot and marks them.</summary>
        private static void Draw(List<int[]> cells, int count, Action<int[]> mark)
        {
            for (; count > 0 && cells.Count > 0; count--)
            {
                var drawn = Lib.Random(cells.Count);
                mark(cells[drawn]);
                cells.RemoveAt(drawn);
            }
        }
    }
}
