using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Orders the saves: all run on the UI thread, one after the other. The game derives from it and writes them.</summary>
public abstract partial class SaveRecorder
{
    private const int GAME = 0, AUTO = 1, SYSTEM = 2;

    private const long RETRY = 10_000;

    internal static SaveRecorder instance_;

    private readonly Action<Action> runOnUiThread_;

    /// <summary>The reserved saves: of the game, of the game by itself, and of the system.</summary>
    private readonly bool[] saveReserve_ = new bool[SYSTEM + 1];

    /// <summary>When to try a reserved save again that failed; 0 when none did.</summary>
    private long retryTime_;

    /// <param name="runOnUiThread">Runs something on the UI thread and waits for it; a failure comes back to the caller.</param>
    protected SaveRecorder(Action<Action> runOnUiThread)
    {
        runOnUiThread_ = runOnUiThread;
        instance_ = this;
    }

    /// <summary>The game's recorder, or null before there is one.</summary>
    public static SaveRecorder GetInstance() => instance_;

    /// <summary>Saves the game now, or with the next <see cref="SaveReserved"/>.</summary>
    public void SaveGame(bool auto, bool immediate) => runOnUiThread_(() =>
    {
        if (!immediate)
        {
            saveReserve_[auto ? AUTO : GAME] = true;
            return;
        }
        PreSaveGame();
        OnSaveGame(auto);
        PostSaveGame();
        ZanvoBase.GetInstance().StartAsyncConnects();
    });

    /// <summary>Writes the system save now.</summary>
    public void SaveSystem() => runOnUiThread_(OnSaveSystem);

    /// <summary>Writes the system save with the next <see cref="SaveReserved"/>, for whoever can't do anything about a failure.</summary>
    public void ReserveSystem() => saveReserve_[SYSTEM] = true;

    /// <summary>No game runs any more, so none can be saved later.</summary>
    public void DropReservedGame()
    {
        saveReserve_[GAME] = saveReserve_[AUTO] = false;
        EndTrouble();
    }

    /// <summary>Nothing is left for the next run of the program.</summary>
    internal void DropReserved()
    {
        Array.Clear(saveReserve_);
        retryTime_ = 0;
    }

    /// <summary>Runs the reserved saves. The end of every frame's update calls it, when all forms agree with each other.</summary>
    public void SaveReserved()
    {
        for (int i = 0; i < saveReserve_.Length; i++)
        {
            if (saveReserve_[i] && (i == SYSTEM || MaySaveGame) && Machine.Clock.Monotonic >= retryTime_)
            {
                SaveReserved(i);
            }
        }
        BeginBackgroundSave();
    }

    /// <summary>False as long as a reserved save of the game has to wait.</summary>
    protected virtual bool MaySaveGame => true;

    protected abstract void OnSaveGame(bool auto);

    protected abstract void OnSaveSystem();

    /// <summary>Tells the player that a reserved save failed. It stays reserved and is tried again every few seconds.</summary>
    protected abstract void OnSaveFailed(Exception error);

    protected virtual void PreSaveGame()
    {
    }

    protected virtual void PostSaveGame()
    {
    }

    private void SaveReserved(int index)
    {
        try
        {
            if (index == SYSTEM)
            {
                SaveSystem();
            }
            else
            {
                SaveGame(index == AUTO, true);
            }
            saveReserve_[index] = false;
            EndTrouble();
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            bool first = retryTime_ == 0;
            retryTime_ = Machine.Clock.Monotonic + RETRY;
            Log.Error("A reserved save failed", e);
            if (first)
            {
                OnSaveFailed(e);
            }
        }
    }

    /// <summary>The player hears of a failure again once nothing waits that he has heard of.</summary>
    private void EndTrouble() => retryTime_ = Array.IndexOf(saveReserve_, true) < 0 ? 0 : retryTime_;
}
