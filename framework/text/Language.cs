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

    /// <summary>The archive of languages, which a game may have.</summary>
    private const string ARCHIVE = "language.dat";

    private static LanguageConfig langConfig_ = new(false);
    private static int language_;

    /// <summary>The system whose player was asked for his language.</summary>
    private static ISystem system_;

    /// <summary>The language that texts are translated into: <see cref="JAPANESE"/> or <see cref="ENGLISH"/>.</summary>
    public static int Get()
    {
        if (system_ != Machine.System)
        {
            Decide();
        }
        return language_;
    }

    /// <summary>The language for a player from somewhere.</summary>
    public static int Get(JLocale locale) => locale == JLocale.JAPAN || locale == JLocale.JAPANESE ? JAPANESE : ENGLISH;

    public static bool Japanese() => Get() == JAPANESE;

    public static bool English() => Get() == ENGLISH;

    /// <summary>Language and country.</summary>
    public static string GetLanguageCode() => Japanese() ? "ja-JP" : "en-US";

    /// <summary>Lines may break between any two letters.</summary>
    public static bool IsJapaneseStyleTextLayout() => Japanese();

    /// <summary>Texts are about as short as the Japanese ones.</summary>
    public static bool IsShortWords() => Japanese();

    /// <summary>Whether this is the Japanese edition.</summary>
    public static bool JapanesePackage() => Japanese();

    /// <summary>The folder of the language's files.</summary>
    public static string GetFolder() => GetFolder(Get());

    public static string GetFolder(int language) => FOLDERS[language];

    /// <summary>Whether the player may choose the language.</summary>
    public static bool IsLanguageSwitch() => langConfig_.GetLanguageSettings(GetLanguageCode()).Check(LanguageConfig.Flag.Switch);

    /// <summary>Decides the language anew and looks for the archive of languages. Comes before the first file is read, since files differ by language.</summary>
    public static void Init()
    {
        Decide();
        AssetReader.LanguageFolders = [GetFolder()];
        langConfig_ = new LanguageConfig(Storage.Exists(Storage.MEDIA_RESOURCE, ARCHIVE));
        try
        {
            if (Storage.Read(Storage.MEDIA_RESOURCE, ARCHIVE) is { } archive && new JarInflater(archive).GetData("config.inf") is { } settings)
            {
                langConfig_.Load(settings);
            }
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Error(e);
        }
    }

    /// <summary>Takes the language that the settings or the system name; the game's tables stay.</summary>
    private static void Decide()
    {
        system_ = Machine.System;
        language_ = Config.LANGUAGE >= 0 ? Config.LANGUAGE : Get(JLocale.GetDefault());
        SetBuiltInTables();
        ClearCache();
    }
}
