using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Links out of the game.</summary>
public sealed partial class Canvas
{
    /// <summary>
    /// Opens a web page in the player's browser and tells it the language. Links come from servers too,
    /// so nothing but http and https is opened; the log doesn't get the query, which may hold the player's key.
    /// </summary>
    public static bool OpenBrowser(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var link) || link.Scheme is not ("http" or "https"))
        {
            return false;
        }
        Log.Info("[OpenURL] " + link.GetLeftPart(UriPartial.Path));
        bool opened = false;
        UiThread.Run(() =>
        {
            FormManagerBase.GetInstance()?.ProcessEvent(new AppEvent(AppEventType.Browser, url));
            opened = Machine.System.OpenLink(AddLanguage(url));
        });
        return opened;
    }

    /// <summary>Begins a letter in the player's mail program. Texts may have breaks like any other of the game's.</summary>
    public static bool WriteLetter(string subject, string text)
    {
        bool begun = false;
        UiThread.Run(() => begun = Machine.System.WriteLetter(subject, text.Replace("<br>", "\n")));
        return begun;
    }

    /// <summary>Opens the page on which players say what they think of the game.</summary>
    public static bool JumpReview() => OpenBrowser(Config.URL_REVIEW);

    private static string AddLanguage(string url)
    {
        int end = url.LastIndexOf('#');
        end = end < 0 ? url.Length : end;
        return url.Insert(end, (url.AsSpan(0, end).Contains('?') ? "&" : "?") + "_lh=" + Language.GetLanguageCode());
    }
}
