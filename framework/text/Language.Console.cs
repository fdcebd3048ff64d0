using System.Text.RegularExpressions;

namespace zanvo.vexa.util;

/// <summary>Texts for players with a controller: "press a button" in place of "touch".</summary>
public static partial class Language
{
    /// <summary>"joystick" or "keyboard": what a developer's program pretends to be played with.</summary>
    public static string JOYSTICK_EMULATION = "";

    /// <summary>The languages by the columns of the built-in texts: in names of files, and in the archive of languages.</summary>
    private static readonly string[] CONSOLE_FILES = ["ja", "en", "zh-cn", "zh", "ko", "th"], CONSOLE_CODES = ["ja", "en", "sc", "tc", "ko", "th"];

    /// <summary>Read for the first player with a controller.</summary>
    private static Lazy<Dictionary<string, string>> consoleTexts_ = new(() => []);

    public static bool IsJoystickEmulation() => Config.VEXA_EDITOR && StringEx.EqualsIgnoreCase(JOYSTICK_EMULATION, "joystick");

    public static bool IsKeyboardEmulation() => Config.VEXA_EDITOR && StringEx.EqualsIgnoreCase(JOYSTICK_EMULATION, "keyboard");

    /// <summary>The player sees texts for controllers now.</summary>
    internal static bool IsForConsole => Joystick.IsShown() && consoleTexts_.Value.Count > 0;

    /// <summary>Says a text as it fits the controller that the player uses; without other words for it the text stays.</summary>
    public static bool TranslateConsoleText(string text, out string to)
    {
        to = text;
        if (!IsForConsole || !consoleTexts_.Value.TryGetValue(ConsoleKey(text), out string found))
        {
            return false;
        }
        to = PositionTag().Match(text).Value + found;
        return true;
    }

    private static Dictionary<string, string> ReadConsoleTexts()
    {
        var texts = new Dictionary<string, string>();
        foreach (string[] row in ReadRows("console.txt"))
        {
            texts[ConsoleKey(row[0])] = row[1];
        }
        int column = ColumnOf(GetLanguageCode());
        if (column < 0)
        {
            return texts;
        }
        string own = StringUtil.GetString(Storage.Read(Storage.MEDIA_RESOURCE, $"console_{CONSOLE_FILES[column]}.txt")) ?? "";
        string[] lines = [.. StringUtil.Split(own, "\n", true).Where(line => !line.StartsWith("//"))];
        for (int i = 0; i + 1 < lines.Length; i += 2)
        {
            texts[ConsoleKey(lines[i])] = PositionTag().Replace(lines[i + 1], "");
        }
        if (Storage.Read(Storage.MEDIA_RESOURCE, ARCHIVE) is { } archive)
        {
            foreach (string line in StringUtil.LoadStringArray(new JarInflater(archive), "cstext.txt") ?? [])
            {
                ReadConsoleText(texts, line, CONSOLE_CODES[column]);
            }
        }
        return texts;
    }

    /// <summary>Reads a line like: en: "Touch" => "Press"</summary>
    private static void ReadConsoleText(Dictionary<string, string> texts, string line, string code)
    {
        int colon = line.IndexOf(':'), arrow = line.LastIndexOf("=>");
        if (line.StartsWith(code) && colon > 0 && arrow > colon && PlaceTags().Replace(line[(arrow + 2)..], "").Trim(' ', '"', '\r') is { Length: > 0 } wording)
        {
            texts[ConsoleKey(line[(colon + 1)..arrow].Trim(' ', '"'))] = wording;
        }
    }

    private static string ConsoleKey(string text) => Key(PlaceTags().Replace(text, "").TrimEnd('\r'));

    [GeneratedRegex("<po=[a-z]+>|</po>")]
    private static partial Regex PlaceTags();
}
