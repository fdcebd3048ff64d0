#nullable enable
namespace zanvo.vexa.util;

/// <summary>Hands texts and pictures of the screen to other programs, on systems that offer such a choice.</summary>
public static class SNSShareUtil
{
    private const string SCREENSHOT = "_share_screenshot.png";

    public delegate void ShareChooser(string text, string? imagePath);

    /// <summary>Opens the system's choice. A desktop has none, so that nothing happens until a program names one.</summary>
    public static ShareChooser? ShowShareChooser { get; set; }

    /// <param name="text">Translated; it may have line breaks.</param>
    /// <param name="url">A link behind the text, if it isn't empty.</param>
    public static void ShareText(string text, string url = "") => Share(text, url, null);

    /// <summary>Adds what the window shows now.</summary>
    /// <param name="method">Called when the picture is taken.</param>
    public static void ShareScreenshot2(string text, string url = "", Action? method = null)
    {
        if (ShowShareChooser != null)
        {
            string path = Path.Combine(Directory.CreateDirectory(Storage.GetFolder(Storage.MEDIA_DATAFOLDER)).FullName, SCREENSHOT);
            VexaUtil.CaptureScreenshot(path);
            method?.Invoke();
            Share(text, url, path);
        }
    }

    private static void Share(string text, string url, string? imagePath)
    {
        text = string.IsNullOrEmpty(text) ? "" : Language.TranslateText(text, true).Replace("<br>", "\n");
        ShowShareChooser?.Invoke(string.IsNullOrEmpty(url) ? text : $"{text}\t{url}", imagePath);
    }
}
