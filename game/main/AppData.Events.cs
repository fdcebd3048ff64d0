namespace main;

/// <summary>Scripted events: what starts them, and their runner on the main screen.</summary>
public partial class AppData
{
    /// <summary>The screens of events that wait for their turn.</summary>
    public readonly Queue<SubForm> eventFormStock_ = new();

    /// <summary>Two ranks at once would bring half a dozen people, one after the other. After so many the player has so many seconds for his shop.</summary>
    private const int IN_A_ROW = 2, BREATH = 8;

    /// <summary>How many have come for his rank since he could last look around.</summary>
    private int visitors_;

    /// <summary>The screen of an event that is open, or null.</summary>
    private SubForm? shownEvent_;

    /// <summary>The event that waits until somebody's words are read, or null.</summary>
    private DelayEvent? speaking_;

    /// <summary>
    /// Lets events begin by themselves when none is under way, takes those under way on, oldest first, and shows one screen
    /// of theirs. What needs no answer passes by on the way. Called in each simulation step; true when a screen has opened.
    /// </summary>
    /// <param name="state">The number of the screen that asks.</param>
    public bool ExeEvent(int state)
    {
        shownEvent_ = null;
        if (speaking_ == null || eventFormStock_.Count == 0)
        {
            bool goesOn = !player_.delayEventStock_.IsEmpty();
            TakeEventsOn(state == FORMID_GAME);
            if (goesOn && player_.delayEventStock_.IsEmpty() && eventFormStock_.Count == 0)
            {
                // What comes after an event that has ended comes at once, and the town doesn't flash up between them.
                TakeEventsOn(state == FORMID_GAME);
            }
        }
        while (eventFormStock_.TryDequeue(out shownEvent_))
        {
            if (FormManagerBase.GetInstance().GetTopForm() is not GameForm { state_: not GameForm.STATE_SUGOROKU } town || !town.Gains.Tell(shownEvent_.Screen))
            {
                return Push(shownEvent_);
            }
        }
        return false;
    }

    /// <summary>An event shows somebody's words and has done nothing of what follows them, so that they can as well be said later.</summary>
    public bool CanSpeakLater(SubForm words) => speaking_ != null && shownEvent_ == words;

    /// <summary>A question follows the words that are shown. Whoever turns to something else before it comes hears them again with it.</summary>
    public bool LeadsToQuestion => FixEvent.AsksNext(speaking_!);

    /// <summary>Somebody's words were read, and more follow at once: nobody else comes in between.</summary>
    public bool IsAmidWords => speaking_ is { active_: 0, delayFrame_: 0 } run && FixEvent.HasMore(run);

    /// <summary>The event says its last words again when the town goes on.</summary>
    public void SpeakLater() => FixEvent.TakeBack(speaking_!);

    /// <summary>Somebody tells the player right now how he comes to the other street.</summary>
    public bool IsToldOfMaps => speaking_ is { } run && FixEvent.SpeaksOfMaps(run);

    /// <summary>The player has read the words and goes where he likes, while the rest of the event waits for the town.</summary>
    public void EndSpeech() => FixEvent.FindAhead(speaking_!);

    public bool StartEvent(int index) => StartEvent(index, "");

    public bool StartEvent(int index, string rep) => StartEvent(index, Talk.TALK_DEFAULT, 0, rep);

    /// <summary>Queues an event; false when there is none of that number or it may not come again.</summary>
    public bool StartEvent(int index, int charType, int charIndex, string rep) =>
        eventList_.At(index)?.StartEvent(charType, charIndex, rep) == true;

    /// <summary>Starts an event unless it was started before. True if it does.</summary>
    public bool StartFirst(int index, string rep = "") => !CheckEvent(index) && StartEvent(index, rep);

    public bool CheckEvent(int index) => eventList_[index].CheckEvent();

    /// <summary>What follows somebody's words waits until they are read.</summary>
    private void TakeEventsOn(bool inTown)
    {
        speaking_ = null;
        if (player_.delayEventStock_.IsEmpty())
        {
            StartAutoEvent(inTown);
        }
        var runs = player_.delayEventStock_;
        for (int i = runs.Size() - 1; i >= 0 && speaking_ == null; i--)
        {
            var run = runs.Get(i);
            if (run.delayFrame_ <= 1)
            {
                KeepBeforeEvent();
            }
            while (speaking_ == null && FixEvent.ExeEvent(run, inTown) is { } screen)
            {
                eventFormStock_.Enqueue(screen);
                speaking_ = screen.Screen.IsSpeech ? run : null;
            }
            if (run.active_ == 1)
            {
                runs.RemoveElement(run);
            }
        }
    }

    private void StartAutoEvent(bool exe)
    {
        visitors_ = FixEvent.IsQuietFor(BREATH) ? 0 : visitors_;
        foreach (var e in player_.eventList_ ?? new())
        {
            if ((visitors_ < IN_A_ROW || !e.ComesWithRank) && e.ExeAutoEvent(exe) is { } run)
            {
                visitors_ += e.ComesWithRank ? 1 : 0;
                player_.delayEventStock_.Add(run);
                return;
            }
        }
    }
}
