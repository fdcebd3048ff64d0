using System.Text;

namespace main;

/// <summary>What a player can send to whoever mends the game: a file in his folder, the latest failure last.</summary>
public static class ErrorReport
{
    private const string FILE = "errors.txt";
    private const int LENGTH_MAX = 100_000;

    /// <summary>Adds a failure with the open screens, and answers where the file is.</summary>
    public static string Write(Exception e)
    {
        Log.Error(e);
        AppData.GetInstance().AddErrorLog($"{e}:{Screens()}\n");
        try
        {
            string before = Storage.Read(Storage.MEDIA_DATAFOLDER, FILE) is { } old ? Encoding.UTF8.GetString(old) : "";
            string all = $"{before}{DateTime.Now:u} {Config.GetPlatform()}, version {AppData.APPLI_VERSION}, step {AppData.GetInstance().saveErrLine_}\n{Screens()}\n{e}\n\n";
            Storage.Write(Storage.MEDIA_DATAFOLDER, FILE, Encoding.UTF8.GetBytes(all[Math.Max(0, all.Length - LENGTH_MAX)..]));
            RunRecord.Write();
        }
        catch (Exception failed) when (failed is IOException or NotPermitException)
        {
            Log.Error("The report can't be written", failed);
        }
        return Storage.Open(Storage.MEDIA_DATAFOLDER).GetPath(FILE);
    }

    private static string Screens()
    {
        var forms = FormManager.GetInstance();
        return string.Join(" < ", Enumerable.Range(0, forms.GetFormsNum()).Select(i => forms.GetForm(i)));
    }
}
