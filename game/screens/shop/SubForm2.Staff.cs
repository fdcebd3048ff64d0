#nullable disable
namespace form;

/// <summary>Opening what helps with clerks: recruiting, teams for events, training for all.</summary>
public partial class SubForm2
{
    /// <summary>All clerks, to choose who gets the item.</summary>
    public static SubForm2 CreateUseItemClerkList(ItemData item) => new(new StaffListScreen(item)) { mode_ = CLERK_LIST_ALL, item_ = item };

    public static SubForm2 CreateClerkUseItem(Clerk clerk, ItemData item) => new(new ClerkScreen(() => [Member.Of(clerk)], clerk, item)) { clerk_ = clerk, item_ = item };

    /// <summary>It ends with a <see cref="HumanClerk"/> as its <see cref="SubForm.object_"/>, or null.</summary>
    /// <param name="recipe">The bowl of the event, or null.</param>
    /// <param name="eventType">-1 for none.</param>
    public static SubForm2 CreateEventChangeList(Clerk clerk, RamenRecipe recipe, int eventType) =>
        new(new SwapScreen(clerk)) { clerk_ = clerk, ramenRecipe_ = recipe, value1_ = eventType };

    /// <param name="recipe">The bowl of the event, or null.</param>
    /// <param name="eventType">The event that they are wanted for; -1 for none.</param>
    public static SubForm2 CreateEmploymentRecruit(RamenRecipe recipe, int eventType) => new(new RecruitScreen()) { ramenRecipe_ = recipe, value1_ = eventType };

    /// <summary>There is no room for another clerk.</summary>
    public static SubForm2 CreateDisMissal() => new(new FullHouseScreen());

    public static SubForm2 CreateSelectClerkMode(StoreInfo store, bool shortCut) =>
        new(new StaffScreen(store, type: TYPE_SELECT_CLERK_MODE)) { storeInfo_ = store, shortCut_ = shortCut };

    /// <summary>Uses an item on all of them.</summary>
    public static SubForm2 CreateUseClerkItem(StoreInfo store) => new(new TrainAllScreen()) { storeInfo_ = store };

    /// <param name="eventType">One of the events of <see cref="Clerk"/>.</param>
    public static SubForm2 CreateClerkEventTypeList(int eventType, RamenRecipe recipe) =>
        new(new EventClerksScreen(eventType, recipe)) { value1_ = eventType, ramenRecipe_ = recipe };

    /// <summary>Those who took part in an event have learned from it.</summary>
    public static SubForm2 CreateClerkEventParamUp(int eventType) =>
        new(new EventGrowthScreen(eventType, apdat_.player_.GetEventWaitingRoomType(eventType))) { value1_ = eventType };

    /// <summary>The points that a team and the bowl's skills add at an event.</summary>
    public static string GetEventSkillText(RamenRecipe recipe, int eventType)
    {
        if (recipe == null)
        {
            return "";
        }
        int[] bonus = recipe.GetEventEffect(apdat_.player_.waitingRoom_, eventType);
        int all = bonus[RamenRecipe.POINT_MAIN];
        return eventType == Clerk.EVENT_SUGOROKU ? LT("得点 +<0>点", all) : LT(
            "<co=0064ff>男性</co>+<0>点 <co=ff0000>女性</co>+<1>点 食事早さ+<2>%",
            $"{all + bonus[RamenRecipe.POINT_MAN]}\t{all + bonus[RamenRecipe.POINT_WOMAN]}\t{bonus[RamenRecipe.POINT_EAT]}");
    }
}
