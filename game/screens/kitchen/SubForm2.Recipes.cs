namespace form;

/// <summary>Opening what helps with noodles and toppings, and the laboratory.</summary>
public partial class SubForm2
{
    /// <summary>Percent for each medal.</summary>
    public const int NOODLE_ADD_RATIO = NoodleBoostScreen.RATIO;

    /// <summary>Before noodles are made, medals can make success likelier. They are its <see cref="MyFormBase.result_"/>; -1: the player went back.</summary>
    public static SubForm2 CreateNoodleAdd(NoodlesRecipe.WorkNoodles noodles) => new(new NoodleBoostScreen(noodles));

    /// <summary>It ends with the chosen set as its <see cref="SubForm.object_"/>: int[] {skill, number of its set}, or null.</summary>
    public static SubForm2 CreateMatometeTopping(RamenRecipe recipe) => new(new ToppingSetsScreen(recipe)) { ramenRecipe_ = recipe };

    public static SubForm2 CreateMatometeList(RamenSkill skill, RamenRecipe recipe) =>
        new(new ToppingSetsScreen(recipe, skill, TYPE_MATOMETE_LIST)) { ramenRecipe_ = recipe };

    /// <summary>The laboratory with the bowls of a shop; without one, those in stock.</summary>
    public static SubForm2 CreateRamenanAnalysis(StoreInfo store) => new(TYPE_RAMEN_ANALYSIS_2) { storeInfo_ = store };

    public static SubForm2 CreateTableCompati(ShopChip chip) => new(new TableScreen()) { shopChip_ = chip };

    public static SubForm2 CreateBuildComboPictureBook() => new(new ComboBookScreen());
}
