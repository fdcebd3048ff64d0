namespace form;

/// <summary>Those who took part in an event have learned from it, all at once; then one after the other shows what.</summary>
/// <param name="eventType">One of the events of <see cref="Clerk"/>.</param>
internal sealed class EventGrowthScreen(int eventType, Vector<Clerk> team) : Screen(SubForm.TYPE_CLERK_EVENT_PARAM_UP)
{
    private readonly Queue<Training> learned_ = [];

    /// <summary>For those who are on the team of such an event now.</summary>
    public static EventGrowthScreen After(int eventType) => new(eventType, Hub.player_.GetEventWaitingRoomType(eventType));

    internal override bool MayLeave => true;

    protected override void Begin()
    {
        foreach (var clerk in team)
        {
            learned_.Enqueue(Training.AtEvent(clerk));
        }
        if (team.Any(static clerk => clerk.absence_ == null) && Hub.player_.GetAllMapPlayerStore().Any(static shop => ((StoreInfo)shop[1]).AddClerkCheck()))
        {
            // Only those who have left their work for it ask by themselves whether they may go back.
            Hub.StartFirst(FixEvent.EV_TEAM_RESTS);
        }
    }

    protected override void Update()
    {
        if (learned_.TryDequeue(out var training))
        {
            Show(new TrainingScreen(clerk: training.Clerk, eventType: eventType, training: training));
            return;
        }
        Close();
        if (team.Size() > 0)
        {
            Hub.eventList_[FixEvent.EV_EVENT_END_CLERK_GROW].ExeEvent();
        }
    }
}
