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
}
