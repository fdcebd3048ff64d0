#nullable enable
namespace form;

/// <summary>
/// Asks the player once to say on the store what he thinks of the game, some time after <see cref="Start"/>. Without a page for that he is
/// never asked.
/// </summary>
public static class ReviewManager
{
    /// <summary>Never asked; waiting; it is time; the player has answered.</summary>
    public const int STATE_NONE = 0, STATE_START = 1, STATE_SHOW = 2, STATE_FINISH = 3;

    private const string PREF_STATE = "@REVIEW_MANAGER_STATE";

    private static int frame_, wait_;
    private static ReviewForm? form_;

    public static bool IsFinish => State == STATE_FINISH;

    private static int State
    {
        get => PlayerPrefs.GetInt(PREF_STATE);
        set
        {
            PlayerPrefs.SetInt(PREF_STATE, value);
            PlayerPrefs.Save();
        }
    }

    /// <param name="wait">In frames; -1 asks at once.</param>
    public static void Start(int wait)
    {
        if (State != STATE_NONE || string.IsNullOrEmpty(Config.URL_REVIEW))
        {
            return;
        }
        (wait_, frame_, State) = (wait, 0, STATE_START);
        if (wait == -1)
        {
            Show();
        }
    }

    /// <summary>Called once a frame; true when it asks now. After a restart the waiting is over.</summary>
    public static bool Update()
    {
        if (State == STATE_START && ++frame_ >= wait_)
        {
            State = STATE_SHOW;
        }
        if (State != STATE_SHOW || form_ != null)
        {
            return false;
        }
        Show();
        return true;
    }

    /// <summary>Lets the player be asked again.</summary>
    public static void Reset() => (form_, frame_, State) = (null, 0, STATE_NONE);

    /// <summary>The player has opened the page, or doesn't want to.</summary>
    internal static void Answer() => State = STATE_FINISH;

    private static void Show()
    {
        State = STATE_SHOW;
        FormManagerBase.GetInstance().Push(form_ = new ReviewForm());
    }
}
