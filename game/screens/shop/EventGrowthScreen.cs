#nullable enable
namespace form;

/// <summary>Those who took part in an event have learned from it: one after the other shows what.</summary>
/// <param name="eventType">One of the events of <see cref="Clerk"/>.</param>
internal sealed class EventGrowthScreen(int eventType = 0, Vector<Clerk>? team = null) : Screen(SubForm.TYPE_CLERK_EVENT_PARAM_UP)
{
    private int next_;

    protected override void Update()
    {
        if (team?.ElementAtOrDefault(next_++) is { } clerk)
        {
            Show(SubForm.CreateEventClerkParamUp(clerk, eventType));
            return;
        }
        Close();
        Hub.eventList_[FixEvent.EV_EVENT_END_CLERK_GROW].ExeEvent();
    }
}
