namespace form;

/// <summary>The known sets of toppings that wake a skill, laid on a bowl in one go.</summary>
public partial class SubForm2
{
    public RamenSkill ramenSkill_;

    /// <summary>It ends with the chosen set as its <see cref="SubForm.object_"/>: int[] {skill, number of its set}, or null.</summary>
    public static SubForm2 CreateMatometeTopping(RamenRecipe recipe) => new(TYPE_MATOMETE_TOPPING) { ramenRecipe_ = recipe };

    public static SubForm2 CreateMatometeList(RamenSkill skill, RamenRecipe recipe) =>
        new(TYPE_MATOMETE_LIST) { ramenSkill_ = skill, ramenRecipe_ = recipe };
}
