namespace ext.util;

/// <summary>The helpers that the whole game shares; one file a concern.</summary>
public static partial class Lib
{
    /// <summary>The game's hub.</summary>
    public static AppData apdat_ => AppData.GetInstance();

    /// <summary>Writes a line for developers.</summary>
    public static void Log(string str)
    {
        if (Config.DEBUG)
        {
            zanvo.vexa.util.Log.Println(str);
        }
    }

    public static void Log(object obj) => Log(obj?.ToString() ?? "");

    /// <summary>A message of the tutorial.</summary>
    public static SubForm CreateTutorial(string text) => SubForm.MakeDialog(Language.LT("※チュートリアル<br><0>", text));

    /// <summary>Tells the player about a failure and waits until it is read.</summary>
    public static void ShowDialog(string str) => new Dialog(Dialog.DIALOG_INFO, "ｴﾗｰ").SetText(str).Show();
}
