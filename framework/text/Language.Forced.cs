using System.Text.RegularExpressions;

namespace zanvo.vexa.util;

/// <summary>A tool for developers: it shows what a text would look like in English before anybody has translated it.</summary>
public static partial class Language
{
    /// <summary>Longer texts aren't names that could stand in others.</summary>
    private const int FORCED_LENGTH_MAX = 127;

    private static readonly List<(Regex Pattern, string Replacement)> forceTranslateTable_ = [];
    private static bool forceTranslateEnable_;

    /// <summary>From now on texts are also translated by the game's data in both languages, and by the rules in "force_translation.txt".</summary>
    public static void StartForceTranslation()
    {
        if (!Japanese() && Storage.Read(Storage.MEDIA_RESOURCE, "xls.bytes") is { } data)
        {
            AddForcedTexts(new JarInflater(data));
        }
        forceTranslateTable_.Clear();
        string rules = StringUtil.GetString(Storage.Read(Storage.MEDIA_RESOURCE, "force_translation.txt")) ?? "";
        foreach (string[] rule in StringUtil.Split(rules, "\n", true).Select(line => line.Split('\t')))
        {
            string pattern = rule[0].Trim();
            if (rule.Length > 1 && pattern != "" && !pattern.StartsWith("//") && !(Japanese() && pattern.Any(letter => letter > 0xFF)))
            {
                forceTranslateTable_.Add((new Regex(pattern), rule[^1].Trim()));
            }
        }
        forceTranslateEnable_ = true;
        ClearCache();
    }

    /// <summary>Sets the same fields of the same files against each other.</summary>
    private static void AddForcedTexts(JarInflater archive)
    {
        foreach (string name in archive.GetFiles().Where(name => name.StartsWith("japanese.lproj/")))
        {
            string[] japanese = Fields(name), english = Fields("english" + name["japanese".Length..]);
            foreach (var (from, to) in japanese.Zip(english))
            {
                if (from != to && from.Length <= FORCED_LENGTH_MAX && !from.Contains('\n') && from.Any(letter => letter > 0xFF))
                {
                    textTable_.TryAdd(Key(from), Clean(to));
                }
            }
        }

        string[] Fields(string file) => archive.GetPlainData(file) is { } text ? JString.New(text).Split('\t') : [];
    }

    /// <summary>Replaces what the rules say in a text that has no translation.</summary>
    private static string Force(string text)
    {
        foreach (var (pattern, replacement) in forceTranslateTable_)
        {
            text = pattern.IsMatch(text) ? pattern.Replace(text, Find(replacement) ?? replacement) : text;
        }
        return text;
    }
}
