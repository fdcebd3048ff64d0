namespace main;

/// <summary>
/// What closing the window leaves: the game as it is, if it is at rest; else as it last was so, before something began that isn't over. So no
/// screen has to think of it.
/// </summary>
public partial class AppData
{
    /// <summary>In the town, where things begin by themselves, so many milliseconds at most are played again.</summary>
    private const int OFTEN = 3000;

    /// <summary>A crash or a power cut takes at most so many milliseconds with it, unless something is half done for longer.</summary>
    private const int TO_DISK = 120_000;

    /// <summary>Both saves as they were at rest, and where the next ones are written.</summary>
    private (ByteArrayOutputStream Game, ByteArrayOutputStream System) rest_ = (new(), new()), nextRest_ = (new(), new());

    /// <summary>What is on the disk isn't newer.</summary>
    private bool hasRest_;

    /// <summary>What was on top when the last frame ended, or null if something was half done.</summary>
    private FormBase? restTop_;

    private long restTime_, savedTime_;
    private int restSecond_;

    /// <summary>Nothing is half done: the player could go back from all that is open, and no event has screens that he hasn't seen.</summary>
    public bool IsAtRest
    {
        get
        {
            var forms = FormManager.GetInstance();
            for (int i = 0; i < forms.GetFormsNum(); i++)
            {
                if (forms.GetForm(i) is not MyFormBase { MayLeave: true } form || !form.IsAlive())
                {
                    return false;
                }
            }
            return shownEvent_?.IsAlive() != true && eventFormStock_.Count == 0;
        }
    }

    /// <summary>Nobody finds half a deed in the saved game: what is reserved waits until it is over.</summary>
    protected override bool MaySaveGame => player_ == null || FormManager.GetInstance()?.GetDownForm() is not GameForm || IsAtRest;

    /// <summary>Called at the end of each frame of a game. While nobody presses anything, only the town changes it, at night even while its clock waits for the last guests.</summary>
    /// <param name="acts">The player has pressed something.</param>
    public void KeepRest(bool acts)
    {
        if (!IsAtRest)
        {
            restTop_ = null;
            return;
        }
        var top = FormManager.GetInstance().GetTopForm();
        long now = JSystem.CurrentTimeMillis();
        int second = Second;
        bool stands = second == restSecond_ && !(top is GameForm town && town.isMoveOnState());
        if (!acts && top == restTop_ && (stands || Math.Abs(now - restTime_) <= OFTEN))
        {
            return;
        }
        (restTop_, restTime_, restSecond_) = (top, now, second);
        Keep();
        if (Math.Abs(now - savedTime_) > TO_DISK)
        {
            savedTime_ = now;
            AutoSave();
        }
    }

    /// <summary>An event goes on now. Whoever closes the window at its first words hears them again at this very moment.</summary>
    private void KeepBeforeEvent()
    {
        if (restTop_ != null && IsAtRest)
        {
            Keep();
        }
    }

    private void Keep()
    {
        try
        {
            nextRest_.Game.Reset();
            nextRest_.System.Reset();
            PackGame(nextRest_.Game);
            PackSystem(nextRest_.System);
            (rest_, nextRest_, hasRest_) = (nextRest_, rest_, true);
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Error("The game can't be kept for the case that the window closes", e);
        }
    }

    /// <summary>Saves before the program ends, or a page reads what is on the disk.</summary>
    public void SaveToLeave()
    {
        if (IsAtRest)
        {
            SaveGame(true, true);
        }
        else if (hasRest_)
        {
            RecordStore.WriteTogether((RSSYS_SYSSAVE, rest_.System.ToByteArray()), (RSSYS_SAVE1, rest_.Game.ToByteArray()));
        }
    }
}
