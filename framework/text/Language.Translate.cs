using System.Text.RegularExpressions;

namespace zanvo.vexa.util;

/// <summary>From a Japanese text to the one that the player reads.</summary>
public static partial class Language
{
    /// <summary>Stands in texts that the player wrote himself: they stay as they are.</summary>
    private const char OWN = '\b';

    /// <summary>Asks a player not to press the power key, which a computer hasn't at hand. It stays unsaid.</summary>
    private const string POWER_KEY = "電源キーを押さないでください。";

    private static readonly RecentCache<(string Text, string Args, bool TabCheck, bool ForConsole), string> translations_ = new(4096);

    /// <summary>Whether files are looked for in the folders of languages.</summary>
    [ThreadStatic]
    private static bool unuseResourceLanguage_;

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

    /// <summary>Whether what is drawn is translated. It is switched off around texts that are.</summary>
    public static bool InternalTranslateEnable { get; set; } = true;

    /// <summary>Whether this thread reads files in the player's language; otherwise it reads those for everybody.</summary>
    public static bool UseResourceLanguage
    {
        get => !unuseResourceLanguage_;
        set => unuseResourceLanguage_ = !value;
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

    /// <summary>Looks only among the framework's own texts; without an answer the text stays.</summary>
    public static bool TranslateBuiltInMultiLangText(string text, out string to)
    {
        bool found = builtInTexts_.TryGetValue(Key(text), out to);
        to ??= text;
        return found;
    }

    private static string LT(string text, string arg, bool tabCheck)
    {
        if (string.IsNullOrEmpty(text))
        {
            return text;
        }
        // Asks for the language before the cache, since another one empties it.
        _ = Get();
        var key = (text, arg, tabCheck, IsForConsole);
        return translations_.TryGet(key, out string result)
            ? result
            : translations_.Add(key, WideMoney().Replace(StringUtil.Replace(Translate(text, tabCheck), arg), "G"));
    }

    private static string Translate(string text, bool tabCheck)
    {
        if (text == POWER_KEY)
        {
            return "";
        }
        text = text.Replace('\\', '¥');
        if (text.Contains(OWN) && !forceTranslateEnable_)
        {
            return text.Replace(OWN.ToString(), "");
        }
        text = text.Trim(OWN);
        if (translateEnable_)
        {
            text = Find(text) ?? (tabCheck && text.Contains('\t') ? string.Join('\t', text.Split('\t').Select(part => Find(part) ?? Force(part))) : Force(text));
        }
        TranslateConsoleText(text, out text);
        return text;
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

    /// <summary>The sign of money after figures, which are narrow: so is the sign then.</summary>
    [GeneratedRegex("(?<=[0-9](</co>)?)Ｇ")]
    private static partial Regex WideMoney();
}
