namespace zanvo.vexa.ui;

/// <summary>Orders the saves: one at a time, on the UI thread. The game derives from it and writes them.</summary>
public abstract class SaveRecorder
{
    /// <param name="runOnUiThread">Runs something on the UI thread and waits for it; its failure comes back.</param>
    protected SaveRecorder(Action<Action> runOnUiThread) => throw null;

    /// <summary>The game's recorder, or null before there is one.</summary>
    public static SaveRecorder GetInstance() => throw null;

    /// <summary>Saves the game now, or at the end of the frame's update.</summary>
    public void SaveGame(bool auto, bool immediate) => throw null;

    /// <summary>Writes the system save now.</summary>
    public void SaveSystem() => throw null;

    /// <summary>Runs the reserved saves; to be called at the end of every frame's update.</summary>
    public void SaveReserved() => throw null;

    protected abstract void OnSaveGame(bool auto);

    protected abstract void OnSaveSystem();

    /// <summary>Tells the player that a reserved save failed. It stays reserved and is tried again.</summary>
    protected abstract void OnSaveFailed(Exception error);

    protected virtual void PreSaveGame()
    {
    }

    protected virtual void PostSaveGame()
    {
    }
}
