namespace data;

/// <summary>How well a thickness or a shape of noodles goes with each kind of soup.</summary>
public partial class Compati : BaseData
{
    public const int MAIN_TYPE_THICK = 0;
    public const int MAIN_TYPE_SHAPE = 1;

    public int mainType_, subType_;

    /// <summary>By kind of soup, from 0, which is bad, to 4.</summary>
    public int[] rate_;

    /// <summary>A grade from 0 to 3, here and below.</summary>
    public static int GetCompatiInstant(int thick, int shape, int soupType) => throw null;

    public static int GetCompatiInstant(InstantNoodles recipe, int soupType) => GetCompatiInstant(recipe.thickType_, recipe.shapeType_, soupType);

    public static int GetCompati(NoodlesRecipe noodles, SoupRecipe soup) => throw null;

    public static int GetCompatiNoodles(NoodlesRecipe noodles, int soupType, SoupMaterial sm) => throw null;
}
