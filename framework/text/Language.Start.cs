namespace zanvo.vexa.util;

/// <summary>What happens when the program starts: which languages there are, and which of them is the player's.</summary>
public static partial class Language
{
    /// <summary>The languages that need no pack, as the player's choice.</summary>
    public const string ZANVO_JAPANESE = "*Japanese", ZANVO_ENGLISH = "*English";

    /// <summary>The archive of languages, which a game may have.</summary>
    private const string ARCHIVE = "language.dat";

    private const string PREF_LANG_PACK = "_language_pack", PREF_LANG_MATCH = "_language_pack_match", PREF_LAST_LOCALE = "_language_pack_locale",
        PREF_USER_CHANGED = "_language_pack_userchanged", PREF_CUSTOM_LANG_LOCATION = "_language_pack_location";

    private static LanguageConfig langConfig_ = new(false);

    /// <summary>The languages to choose from, in the order of menus: title, file and code of each.</summary>
    private static string[][] systemLangPackFiles_ = [];

    /// <summary>The languages that the player may not have.</summary>
    private static string[][] disableLangPackFiles_ = [];

    /// <summary>Decides the language anew and looks for the archive of languages. Comes before the first file is read, since files differ by language.</summary>
    public static void Init()
    {
        (pack_, wanted_, LanguagePackFault) = (null, null, null);
        Decide();
        AssetReader.LanguageFolders = [GetFolder()];
        UseResourceLanguage = true;
        JOYSTICK_EMULATION = PlayerPrefs.GetString("JOYSTICK_EMULATION");
        ReadPacks();
        ChoosePack(JLocale.GetDefault());
        InstallChosenPack();
        CheckNewLanguage();
        if (Config.DEBUG && PlayerPrefs.GetString("DEVCMD_FORCE_TRANSLATION") == "on")
        {
            StartForceTranslation();
        }
    }

    /// <summary>Switches to a language for good, as the player wants it.</summary>
    public static bool SetLanguagePack(string file) => SetLanguagePack(file, null, true);

    /// <summary>The language that the player has chosen; null if he hasn't, or has moved since.</summary>
    private static int? GetChoice() => (PlayerPrefs.GetInt(PREF_USER_CHANGED), PlayerPrefs.GetString(PREF_LANG_PACK)) switch
    {
        _ when PlayerPrefs.GetString(PREF_LAST_LOCALE) != JLocale.GetDefault().ToString() => null,
        (1, ZANVO_JAPANESE) => JAPANESE,
        (1, ZANVO_ENGLISH) => ENGLISH,
        _ => null,
    };

    /// <summary>Forgets everything, for another game in the same process.</summary>
    public static void InitStaticFields()
    {
        (system_, translateTableMethod_, translateEnable_, forceTranslateEnable_, newState_) = (null, null, true, false, LANGUAGENEW_STATE_INIT);
        (pack_, LanguagePackFault) = (null, null);
        (langConfig_, systemLangPackFiles_, disableLangPackFiles_) = (new(false), [], []);
        forceTranslateTable_.Clear();
        ClearSoftLabelTable();
        ClearTextTable();
    }

    /// <summary>What the player may do with the current language.</summary>
    internal static LanguageConfig.Settings GetSettings() => langConfig_.GetLanguageSettings(GetLanguageCode());

    /// <summary>Whether the player may choose the language.</summary>
    public static bool IsLanguageSwitch() => GetSettings().Check(LanguageConfig.Flag.Switch);

    /// <summary>Whether translations may be prepared with this program.</summary>
    public static bool IsLanguageCreate() => Config.DEBUG;

    /// <summary>The languages to choose from, in the order of menus: title, file and code of each.</summary>
    public static string[][] GetSystemLanguagePackFiles() => systemLangPackFiles_;

    /// <summary>The folders with files in the current language, the best first.</summary>
    public static string[] GetLanguagePackFolders() => AssetReader.LanguageFolders;

    /// <summary>The one that was chosen, by its file.</summary>
    public static string GetLanguagePackFile() => PlayerPrefs.GetString(PREF_LANG_PACK);

    /// <summary>What the language is called in its own letters.</summary>
    public static string GetLanguagePackTitle() => pack_ == null ? GetTitle(GetLanguageCode()) : pack_.Info.Title ?? pack_.Info.Code ?? Path.GetFileNameWithoutExtension(GetLanguagePackFile());

    /// <summary>Where the player's own translation comes from, or null.</summary>
    public static string GetCustomLanguagePackLocation() =>
        PlayerPrefs.HasKey(PREF_CUSTOM_LANG_LOCATION) ? PlayerPrefs.GetString(PREF_CUSTOM_LANG_LOCATION) : null;

    /// <summary>A pack that can't be read any more leaves the game in the player's own language, and he is told.</summary>
    private static void InstallChosenPack()
    {
        string file = GetLanguagePackFile();
        if (string.IsNullOrEmpty(file) || file.StartsWith('*') || !Storage.Exists(Storage.MEDIA_RESOURCE, TEMPLATE))
        {
            return;
        }
        if (!SetLanguagePack(file, null, false))
        {
            string fault = LanguagePackFault;
            SetLanguagePack(Japanese() ? ZANVO_JAPANESE : ZANVO_ENGLISH);
            LanguagePackFault = $"{Path.GetFileName(file)}<br>{fault}";
        }
    }

    private static void ReadPacks()
    {
        var packs = new List<string[]> { new[] { "日本語", ZANVO_JAPANESE, "ja-JP" }, new[] { "English", ZANVO_ENGLISH, "en-US" } };
        langConfig_ = new LanguageConfig(Storage.Exists(Storage.MEDIA_RESOURCE, ARCHIVE));
        try
        {
            if (Storage.Read(Storage.MEDIA_RESOURCE, ARCHIVE) is { } data)
            {
                var archive = new JarInflater(data);
                AddPacks(packs, archive);
                langConfig_.Load(archive.GetData("config.inf"));
            }
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Error(e);
        }
        var allowed = packs.OrderByDescending(pack => SettingsOf(pack).Priority).ToLookup(pack => !SettingsOf(pack).Check(LanguageConfig.Flag.Disable));
        (systemLangPackFiles_, disableLangPackFiles_) = ([.. allowed[true]], [.. allowed[false]]);
    }

    /// <summary>Adds what lies in the archive. A translation may have two files: the second one completes the first.</summary>
    private static void AddPacks(List<string[]> packs, JarInflater archive)
    {
        var known = new Dictionary<(string, string), string[]>();
        foreach (string name in archive.GetFiles().Where(name => name.EndsWith(".csv") && !name.Contains('/')))
        {
            var info = GetLanguagePackInfo(archive.GetData(name));
            if (known.TryGetValue((info.Title, info.Code), out string[] pack))
            {
                pack[1] = name.Contains("(cpy)") ? $"{pack[1]},{name}" : $"{name},{pack[1]}";
            }
            else
            {
                packs.Add(known[(info.Title, info.Code)] = [info.Title ?? name, name, info.Code ?? ""]);
            }
        }
    }

    private static LanguageConfig.Settings SettingsOf(string[] pack) => langConfig_.GetLanguageSettings(pack[2]);

    /// <summary>Keeps the language that was chosen last, unless the player has moved or may not have it any more.</summary>
    private static void ChoosePack(JLocale locale)
    {
        if (!IsChosen(PlayerPrefs.GetString(PREF_LANG_PACK, null), locale))
        {
            string[] pack = FindPack(locale);
            PlayerPrefs.SetInt(PREF_LANG_MATCH, pack == null ? 0 : 1);
            PlayerPrefs.SetString(PREF_LANG_PACK, (pack ?? systemLangPackFiles_.FirstOrDefault())?[1]);
        }
        PlayerPrefs.SetString(PREF_LAST_LOCALE, locale.ToString());
    }

    /// <summary>A language without a pack that nobody asked for is no choice.</summary>
    private static bool IsChosen(string file, JLocale locale)
    {
        bool isWanted = PlayerPrefs.GetInt(PREF_LANG_MATCH) != 0 || PlayerPrefs.GetInt(PREF_USER_CHANGED) != 0 || file is [not '*', ..];
        return !string.IsNullOrEmpty(file) && isWanted && PlayerPrefs.GetString(PREF_LAST_LOCALE) == locale.ToString()
            && systemLangPackFiles_.Any(pack => SettingsOf(pack).Check(LanguageConfig.Flag.Switch))
            && !disableLangPackFiles_.Any(pack => pack[1] == file);
    }

    /// <summary>The last language with the player's country, else the last one without; null if there is none.</summary>
    private static string[] FindPack(JLocale locale)
    {
        string language = locale.GetLanguage().ToLowerInvariant(), country = locale.GetCountry().ToLowerInvariant();
        country = (language, country) switch { ("zh", "sg") => "cn", ("zh", "hk" or "mo") => "tw", _ => country };
        return Config.LANGUAGE == ENGLISH && language == "ja" ? null
            : Array.FindLast(systemLangPackFiles_, pack => pack[2].ToLowerInvariant() == $"{language}-{country}")
                ?? Array.FindLast(systemLangPackFiles_, pack => pack[2].ToLowerInvariant().Split('-')[0] == language);
    }
}
