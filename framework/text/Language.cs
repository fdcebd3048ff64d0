using Noren.Host;

namespace zanvo.vexa.util;

/// <summary>
/// The language of the game. Every text is written in Japanese in code and data
/// and translated at the moment it is drawn, measured or formatted.
/// </summary>
public static partial class Language
{
    public const int JAPANESE = 0, ENGLISH = 1;

    /// <summary>The folders of files that differ by language.</summary>
    private static readonly string[] FOLDERS = ["Japanese.lproj", "English.lproj"];

    private static int language_;

    /// <summary>What was chosen since the program began, for good or not; null if nothing was.</summary>
    private static int? wanted_;

    /// <summary>The system whose player was asked for his language.</summary>
    private static ISystem system_;

    public enum Languages
    {
        Japanese,
        English,
        Chinese,
        TraditionalChinese,
        Korean,
        Thai,
        French,
        German,
        Italian,
        Spanish,
        Portuguese,
        Russian,
        Arabic,
        Hindi,
        Turkish,
        Indonesia,
        Other,
    }

    /// <summary>The language that texts are translated into: <see cref="JAPANESE"/> or <see cref="ENGLISH"/>, which packs build on.</summary>
    public static int Get()
    {
        if (system_ != Machine.System)
        {
            wanted_ = null;
            Decide();
        }
        return pack_ == null ? language_ : ENGLISH;
    }

    /// <summary>The language for a player from somewhere.</summary>
    public static int Get(JLocale locale) => locale == JLocale.JAPAN || locale == JLocale.JAPANESE ? JAPANESE : ENGLISH;

    public static bool Japanese() => Get() == JAPANESE;

    public static bool English() => Get() == ENGLISH;

    /// <summary>Language and country.</summary>
    public static string GetLanguageCode() => pack_?.Info.Code is { Length: > 0 } code ? code : Japanese() ? "ja-JP" : "en-US";

    public static Languages GetLanguage() => pack_ == null ? Japanese() ? Languages.Japanese : Languages.English : GetLanguage(GetLanguageCode());

    /// <summary>The language of a code, with its country or without. Chinese is simplified in China only.</summary>
    public static Languages GetLanguage(string code) => (code ?? "").ToLowerInvariant() switch
    {
        "" or ['j', 'a', ..] => Languages.Japanese,
        ['e', 'n', ..] => Languages.English,
        "zh-cn" => Languages.Chinese,
        ['z', 'h', ..] => Languages.TraditionalChinese,
        ['k', 'o', ..] => Languages.Korean,
        ['t', 'h', ..] => Languages.Thai,
        ['f', 'r', ..] => Languages.French,
        ['d', 'e', ..] => Languages.German,
        ['i', 't', ..] => Languages.Italian,
        ['e', 's', ..] => Languages.Spanish,
        ['p', 't', ..] => Languages.Portuguese,
        ['r', 'u', ..] => Languages.Russian,
        ['a', 'r', ..] => Languages.Arabic,
        ['h', 'i', ..] => Languages.Hindi,
        ['t', 'r', ..] => Languages.Turkish,
        ['i', 'd', ..] => Languages.Indonesia,
        _ => Languages.Other,
    };

    /// <summary>The year comes first in dates.</summary>
    public static bool IsJapaneseStyleCalendar() =>
        GetLanguage() is Languages.Japanese or Languages.Chinese or Languages.TraditionalChinese or Languages.Korean;

    /// <summary>Blanks stand between words.</summary>
    public static bool IsWakachiStyle() =>
        GetLanguage() is not (Languages.Japanese or Languages.Chinese or Languages.TraditionalChinese or Languages.Thai);

    /// <summary>Lines may break between any two letters.</summary>
    public static bool IsJapaneseStyleTextLayout() => !IsWakachiStyle() || GetLanguage() == Languages.Arabic;

    /// <summary>The player reads American English.</summary>
    public static bool IsUSA() => GetLanguageCode() == "en-US" && TranslateEnable;

    /// <summary>Texts are about as short as the Japanese ones.</summary>
    public static bool IsShortWords() => Japanese();

    /// <summary>Whether this is the Japanese edition.</summary>
    public static bool JapanesePackage() => Japanese();

    /// <summary>The folder of the language's files.</summary>
    public static string GetFolder() => GetFolder(Get());

    public static string GetFolder(int language) => FOLDERS[language];

    /// <summary>Takes the language that the settings, the player or the system name; the game's tables stay.</summary>
    private static void Decide()
    {
        system_ = Machine.System;
        language_ = Config.LANGUAGE >= 0 ? Config.LANGUAGE
            : Config.LANG_EN_ENABLE && Config.TRANSLATE ? wanted_ ?? GetChoice() ?? Get(JLocale.GetDefault())
            : JAPANESE;
        MakeBuiltInMultiLangTable();
        ClearCache();
    }
}
