namespace zanvo.vexa.util;

/// <summary>The mark that there are languages which the player hasn't seen yet.</summary>
public static partial class Language
{
    public const int LANGUAGENEW_STATE_INIT = 0, LANGUAGENEW_STATE_NONE = 1, LANGUAGENEW_STATE_DISP = 2;

    /// <summary>How many languages the player has seen.</summary>
    private const string PREF_LANG_NEW = "_language_pack_new";

    private const int NEW_FRAMES = 16;

    private static int newState_, newFrame_;

    /// <summary>Decides whether the mark is shown, once.</summary>
    public static void CheckNewLanguage()
    {
        if (newState_ == LANGUAGENEW_STATE_INIT)
        {
            newState_ = PlayerPrefs.GetInt(PREF_LANG_NEW, -1) < systemLangPackFiles_.Length ? LANGUAGENEW_STATE_DISP : LANGUAGENEW_STATE_NONE;
        }
    }

    public static void SetNewLanguageState(int state) => newState_ = state;

    /// <summary>The player has seen the languages; the mark goes.</summary>
    public static void SaveNewLanguage()
    {
        newState_ = LANGUAGENEW_STATE_NONE;
        PlayerPrefs.SetInt(PREF_LANG_NEW, systemLangPackFiles_.Length);
        PlayerPrefs.Save();
    }

    /// <summary>Forgets what the player has seen.</summary>
    public static void DeleteNewLanguage()
    {
        PlayerPrefs.DeleteKey(PREF_LANG_NEW);
        PlayerPrefs.Save();
    }

    /// <summary>Draws the mark beside the button for the language, as long as it is due.</summary>
    /// <param name="yFrame">The step of its bobbing; -1 goes on by itself, and so does the next one.</param>
    /// <param name="sebFrame">The step of its blinking.</param>
    public static void DrawNewLanguage(Graphics g, int x, int y, int yFrame, int sebFrame)
    {
        if (newState_ == LANGUAGENEW_STATE_DISP)
        {
            newFrame_ = (newFrame_ + 1) % NEW_FRAMES;
            int lift = (yFrame == -1 ? newFrame_ : yFrame) / 8;
            Zanvolib.DrawNewText(g, x, y - lift + 16, sebFrame == -1 ? newFrame_ : sebFrame, 0.75f);
        }
    }
}
