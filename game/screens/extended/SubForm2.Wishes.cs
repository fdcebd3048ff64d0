namespace form;

public partial class SubForm2
{
    /// <summary>Thanks for every wish that a new bowl fulfils.</summary>
    public static SubForm2 CreateCheckWish(RamenRecipe recipe) => new(new CheckWishScreen(recipe));
}
