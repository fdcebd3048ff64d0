namespace form;

/// <summary>Soup making: one material after the other goes into the pot.</summary>
public partial class CreateForm
{
    /// <summary>The second lesson. Its <see cref="SubForm.couseSoup_"/> is the result, as below.</summary>
    public static CreateForm TutorialCookSoup(NoodlesRecipe noodles) => throw null;

    /// <summary>A step of making a whole bowl.</summary>
    public static CreateForm CouseCookSoup(NoodlesRecipe noodles, object obj) => throw null;
}
