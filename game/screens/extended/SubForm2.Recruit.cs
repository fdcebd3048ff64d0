namespace form;

/// <summary>Where new clerks come from.</summary>
public partial class SubForm2
{
    /// <param name="recipe">The bowl of the event, or null.</param>
    /// <param name="eventType">The event that they are wanted for; -1 for none.</param>
    public static SubForm2 CreateEmploymentRecruit(RamenRecipe recipe, int eventType) =>
        new(TYPE_EMPLOYMENT_RECRUIT) { ramenRecipe_ = recipe, value1_ = eventType };

    /// <summary>There is no room for another clerk.</summary>
    public static SubForm2 CreateDisMissal() => new(TYPE_DISMISSAL);
}
