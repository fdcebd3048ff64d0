namespace form;

/// <summary>Tells what a controller can do.</summary>
public sealed class ControllerForm() : SubForm(new ControllerScreen())
{
    private const string SEEN = "controller_seen";

    private static bool isSeen_;

    /// <summary>Opens when the player takes out the pointer for the first time.</summary>
    public static void Start()
    {
        if (isSeen_)
        {
            return;
        }
        isSeen_ = true;
        if (PlayerPrefs.GetInt(SEEN) == 0)
        {
            PlayerPrefs.SetInt(SEEN, 1);
            PlayerPrefs.Save();
            FormManager.GetInstance().Push(new ControllerForm());
        }
    }
}
