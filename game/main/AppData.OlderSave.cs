namespace main;

/// <summary>What to do when the last save is no good: there is one before it.</summary>
public partial class AppData
{
    /// <summary>The name of the setting that tells of a save which ended the game.</summary>
    private const string SUSPECT_SAVE = "SUSPECT_SAVE";

    /// <summary>The game was continued and not saved since.</summary>
    private bool isSaveUntried_;

    /// <summary>There is a good save before the last one.</summary>
    public static bool HasOlderGame => RecordStore.HasOlder(RS_SYSTEM, RSSYS_SAVE1);

    /// <summary>Makes the save before the last one the game that is continued. The last one is put aside.</summary>
    public static void GoBackToOlderGame() => RecordStore.GoBack(RS_SYSTEM, RSSYS_SAVE1);

    /// <summary>A failure ends the game. If it wasn't saved since it was continued, that may come out of its save.</summary>
    public void SuspectSave()
    {
        if (isSaveUntried_)
        {
            PlayerPrefs.SetInt(SUSPECT_SAVE, 1);
            PlayerPrefs.Save();
        }
    }

    /// <summary>Whether that has happened; told once.</summary>
    public static bool TakeSuspicion()
    {
        bool suspects = PlayerPrefs.HasKey(SUSPECT_SAVE);
        if (suspects)
        {
            PlayerPrefs.DeleteKey(SUSPECT_SAVE);
            PlayerPrefs.Save();
        }
        return suspects;
    }
}
