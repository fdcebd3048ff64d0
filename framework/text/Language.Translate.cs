namespace zanvo.vexa.util;

/// <summary>From a Japanese text to the one that the player reads.</summary>
public static partial class Language
{
    /// <summary>Switches all translation off and on.</summary>
    public static bool TranslateEnable { get; set; } = true;

    /// <summary>The translation, or the text itself when there is none. A text that holds U+0008 is the player's own and stays.</summary>
    /// <param name="tabCheck">A text with TABs that has no translation as a whole is translated part by part.</param>
    public static string TranslateText(string text, bool tabCheck) => throw null;

    /// <summary>Translates a text and fills its places "&lt;0&gt;", "&lt;1&gt;" … with parts separated by TABs, translated too.</summary>
    public static string LT(string text, string arg) => throw null;

    public static string LT(string text, long arg) => throw null;

    public static string LT(string text, Exception e) => throw null;

    /// <summary>Translates the caption of a soft key.</summary>
    public static string TranslateSoftLabel(string softlabel) => throw null;
}
