using System.Text.RegularExpressions;

namespace zanvo.vexa.util;

/// <summary>From a Japanese text to the one that the player reads.</summary>
public static partial class Language
{
    /// <summary>Stands in texts that the player wrote himself: they stay as they are.</summary>
    private const char OWN = '\b';

    private static readonly RecentCache<(string Text, string Args, bool TabCheck), string> translations_ = new(4096);

    private static bool translateEnable_ = true;

    /// <summary>Switches all translation off and on.</summary>
    public static bool TranslateEnable
    {
        get => translateEnable_;
        set
        {
            if (translateEnable_ != value)
            {
                translateEnable_ = value;
                ClearCache();
            }
        }
    }

    /// <summary>The translation, or the text itself when there is none. A text that holds U+0008 is the player's own and stays.</summary>
    /// <param name="tabCheck">A text with TABs that has no translation as a whole is translated part by part.</param>
    public static string TranslateText(string text, bool tabCheck) => LT(text, null, tabCheck);

    /// <summary>Translates a text and fills its places "&lt;0&gt;", "&lt;1&gt;" … with parts separated by TABs, translated too.</summary>
    public static string LT(string text, string arg) => LT(text, arg, true);

    public static string LT(string text, long arg) => LT(text, JString.ValueOf(arg));

    public static string LT(string text, Exception e) => LT(text, e.Message);

    /// <summary>Translates the caption of a soft key.</summary>
    public static string TranslateSoftLabel(string softlabel) =>
        string.IsNullOrEmpty(softlabel) || !translateEnable_ ? softlabel : FindSoftLabel(Key(softlabel)) ?? softlabel;

    private static string LT(string text, string arg, bool tabCheck)
    {
        if (string.IsNullOrEmpty(text))
        {
            return text;
        }
        // Asks for the language before the cache, since another one empties it.
        _ = Get();
        return translations_.TryGet((text, arg, tabCheck), out string result)
            ? result
            : translations_.Add((text, arg, tabCheck), StringUtil.Replace(Translate(text, tabCheck), arg));
    }

    private static string Translate(string text, bool tabCheck)
    {
        text = text.Replace('\\', '¥');
        if (text.Contains(OWN))
        {
            return text.Replace(OWN.ToString(), "");
        }
        if (!translateEnable_)
        {
            return text;
        }
        return Find(text) ?? (tabCheck && text.Contains('\t') ? string.Join('\t', text.Split('\t').Select(part => Find(part) ?? part)) : text);
    }

    /// <summary>Looks a text up without the position tag before it and the closing tags behind it, which stay where they are.</summary>
    private static string Find(string text)
    {
        string position = text.StartsWith("<po=") ? PositionTag().Match(text).Value : "", rest = text[position.Length..], closing = "";
        while (true)
        {
            string key = Key(rest);
            if ((textTable_.GetValueOrDefault(key) ?? builtInTexts_.GetValueOrDefault(key) ?? FindSoftLabel(key)) is { } found)
            {
                return position + found + closing;
            }
            int last = rest.EndsWith('>') ? rest.LastIndexOf("</") : -1;
            if (last < 0 || rest.IndexOf('>', last) != rest.Length - 1)
            {
                return null;
            }
            (rest, closing) = (rest[..last], rest[last..] + closing);
        }
    }

    private static string FindSoftLabel(string key) => softlabelTable_.GetValueOrDefault(key) ?? builtInSoftLabels_.GetValueOrDefault(key);

    private static void ClearCache()
    {
        translations_.Clear();
        TextLayout.ClearCache();
    }

    [GeneratedRegex("^<po=[^>]*>")]
    private static partial Regex PositionTag();
}
