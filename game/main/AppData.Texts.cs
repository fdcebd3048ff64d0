using System.Globalization;

namespace main;

/// <summary>Texts and what depends on their language.</summary>
public partial class AppData
{
    /// <summary>A number with a comma before every three digits.</summary>
    public static string CommaSeparate(long value) => value.ToString("#,0", CultureInfo.InvariantCulture);

    /// <summary>Translates a text and fills its places: &lt;0&gt;, &lt;1&gt; … with the TAB-separated arguments, &lt;team&gt; with the chain's name.</summary>
    public string Replace(string text, string args) => Language.LT(text, args).Replace("<team>", player_?.saveName_);

    /// <summary>Words are short: names stand before titles, numbers need no spaces.</summary>
    public static bool IsJapaneseStyle() => SpeaksOneOf("ja", "zh", "ko");

    public static bool IsJapaneseNameCreateStyle() => SpeaksOneOf("ja", "zh");

    public static bool IsJapaneseStaminaLength() => SpeaksOneOf("ja", "zh");

    public static bool IsChineseStyle() => SpeaksOneOf("zh");

    private static bool SpeaksOneOf(params ReadOnlySpan<string> languages)
    {
        string code = Language.GetLanguageCode();
        foreach (string language in languages)
        {
            if (code?.StartsWith(language, StringComparison.OrdinalIgnoreCase) == true)
            {
                return true;
            }
        }
        return false;
    }
}
