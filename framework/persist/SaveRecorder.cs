using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Orders the saves: all run on the UI thread, one after the other. The game derives from it and writes them.</summary>
public abstract partial class SaveRecorder
{
    private const long RETRY = 10_000;

    private static SaveRecorder instance_;

    private readonly Action<Action> runOnUiThread_;
    private readonly bool[] saveReserve_ = new bool[2];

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
            saveReserve_[auto ? 1 : 0] = true;
            return;
        }
        PreSaveGame();
        OnSaveGame(auto);
        PostSaveGame();
        ZanvoBase.GetInstance().StartAsyncConnects();
    });

    /// <summary>Writes the system save now.</summary>
    public void SaveSystem() => runOnUiThread_(OnSaveSystem);

    /// <summary>Runs the reserved saves. The end of every frame's update calls it, when all forms agree with each other.</summary>
    public void SaveReserved()
    {
        for (int i = 0; i < saveReserve_.Length; i++)
        {
            if (saveReserve_[i] && Machine.Clock.Monotonic >= retryTime_)
            {
                SaveReserved(i);
            }
        }
        BeginBackgroundSave();
    }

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
            SaveGame(index == 1, true);
            saveReserve_[index] = false;
            retryTime_ = 0;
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
}
