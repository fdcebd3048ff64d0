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

        /// <summary>What is offered. The first brine is null: none.</summary>
        public Vector<NoodlesMaterial> wheats_, brines_;

        /// <summary>The choice: places among the flours and the brines, and the thickness.</summary>
        public int[] recipe_ = [-1, 0, THICK_TYPE_NORMAL];

        /// <summary>What each property won while the noodles were made.</summary>
        public int[] addParam_ = new int[NoodlesMaterial.PARAM_END];

        /// <summary>The hit rate bought before, in percent.</summary>
        public int addRatio_;

        /// <summary>The cells of the game: {0 a gain, 1 a loss, 2 a bonus cell; value; 0 for hidden}.</summary>
        public int[][] randParams_;

        public WorkNoodles() => throw null;

        public bool HaveWheats() => throw null;

        public int GetShapeType() => throw null;

        /// <summary>What the thickness does to each property; valid until the next call.</summary>
        public int[] GetShapeEffect(int thick, int shape) => throw null;

        public int GetParam(int type) => throw null;

        public string GetParamThickStr() => GetThickStr(recipe_[RECIPE_THICK]);

        public string GetParamShapeStr() => GetShapeStr(GetShapeType());

        /// <summary>Deals the cells.</summary>
        public void DecideParam() => throw null;

        public NoodlesRecipe GetNoodlesRecipe() => throw null;
    }
}
