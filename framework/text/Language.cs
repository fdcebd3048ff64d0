namespace zanvo.vexa.util;

/// <summary>
/// The language of the game. Every text is written in Japanese in code and data
/// and translated at the moment it is drawn, measured or formatted.
/// </summary>
public static partial class Language
{
    public const int JAPANESE = 0, ENGLISH = 1;

    /// <summary>The language that texts are translated into: <see cref="JAPANESE"/> or <see cref="ENGLISH"/>.</summary>
    public static int Get() => throw null;

    public static bool Japanese() => Get() == JAPANESE;

    public static bool English() => Get() == ENGLISH;

    /// <summary>Language and country, as "ja-JP"; never null.</summary>
    public static string GetLanguageCode() => throw null;

    /// <summary>Texts are about as short as the Japanese ones.</summary>
    public static bool IsShortWords() => throw null;

    /// <summary>Whether this is the Japanese edition.</summary>
    public static bool JapanesePackage() => throw null;

    /// <summary>The folder of the language's files.</summary>
    public static string GetFolder() => throw null;

    public static string GetFolder(int language) => throw null;

    /// <summary>Whether the player may choose the language.</summary>
    public static bool IsLanguageSwitch() => throw null;

    /// <summary>Finds out what languages there are and which one to use; once, after the game has set its tables.</summary>
    public static void Init() => throw null;
}
