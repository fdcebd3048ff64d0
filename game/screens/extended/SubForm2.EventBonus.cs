namespace form;

/// <summary>What taking part in an event brings, to the bowl and to those who make it.</summary>
public partial class SubForm2
{
    internal static readonly Screen eventGrowthScreen_ = new Screen<SubForm2>(TYPE_CLERK_EVENT_PARAM_UP)
    {
        Update = form => form.ProClerkEventParamUp(),
    };

    private List<Clerk> participants_;

    /// <summary>Those who took part in an event have learned from it.</summary>
    public static SubForm2 CreateClerkEventParamUp(int eventType) => new(TYPE_CLERK_EVENT_PARAM_UP)
    {
        value1_ = eventType, participants_ = [.. apdat_.player_.GetEventWaitingRoomType(eventType)],
    };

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

    /// <summary>Shows what each has learned, one after the other.</summary>
    private bool ProClerkEventParamUp()
    {
        if (select_ < participants_.Count)
        {
            Push(CreateEventClerkParamUp(participants_[select_++], value1_));
            return true;
        }
        Pop();
        apdat_.eventList_[FixEvent.EV_EVENT_END_CLERK_GROW].ExeEvent();
        return true;
    }
}
