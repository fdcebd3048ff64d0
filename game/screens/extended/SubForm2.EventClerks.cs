namespace form;

/// <summary>The waiting room, from which clerks go to rallies, festivals and board games.</summary>
public partial class SubForm2
{
    public Clerk clerk_;

    /// <param name="eventType">One of the events of <see cref="Clerk"/>.</param>
    public static SubForm2 CreateClerkEventTypeList(int eventType, RamenRecipe recipe) =>
        new(TYPE_EVENT_CLERK_LIST) { value1_ = eventType, ramenRecipe_ = recipe };

    /// <summary>Chooses who of the shops changes places with a clerk.</summary>
    /// <param name="recipe">The bowl of the event, or null.</param>
    /// <param name="eventType">-1 for none.</param>
    public static SubForm2 CreateEventChangeList(Clerk clerk, RamenRecipe recipe, int eventType) =>
        new(TYPE_EVENT_CHANGE_LIST) { clerk_ = clerk, ramenRecipe_ = recipe, value1_ = eventType };

    /// <summary>Those who took part in an event have learned from it.</summary>
    public static SubForm2 CreateClerkEventParamUp(int eventType) => new(TYPE_CLERK_EVENT_PARAM_UP) { value1_ = eventType };
}
