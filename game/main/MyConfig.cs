namespace cfg;

/// <summary>The settings of this game.</summary>
public sealed class MyConfig : Config
{
    public new static int APPLI_VERSION = AppData.APPLI_VERSION;
    public new static string APPLI_NAME = "Noren";
    public new static int PID = 116;

    /// <summary>Tall windows offer arrow keys on the screen.</summary>
    public static bool USE_GAME_PAD = true;

    /// <summary>Scrambles data that is written as a password; who reads it needs the same.</summary>
    public static string PASSWORD_KEY = "bowl#7";
}
