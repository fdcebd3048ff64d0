using System.Text.RegularExpressions;

namespace zanvo.vexa.util;

/// <summary>
/// Which languages the player may choose, from "config.inf" in the archive of languages. What the file leaves open
/// follows from the game's own language.
/// </summary>
internal sealed partial class LanguageConfig(bool enable)
{
    private const int PRIORITY_STEP = 100;

    /// <summary>Which languages the program offers at all; others are always offered.</summary>
    private static readonly Dictionary<string, Func<bool>> offers_ = new()
    {
        ["zh-cn"] = () => Config.LANG_CN_ENABLE,
        ["zh-hk"] = () => Config.LANG_HK_ENABLE,
        ["zh"] = () => Config.LANG_TW_ENABLE,
        ["th"] = () => Config.LANG_TH_ENABLE,
        ["ko"] = () => Config.LANG_KR_ENABLE,
        ["fr"] = () => Config.LANG_FR_ENABLE,
        ["de"] = () => Config.LANG_DE_ENABLE,
        ["it"] = () => Config.LANG_IT_ENABLE,
        ["es"] = () => Config.LANG_ES_ENABLE,
        ["pt"] = () => Config.LANG_PT_ENABLE,
        ["ru"] = () => Config.LANG_RU_ENABLE,
        ["ar"] = () => Config.LANG_AR_ENABLE,
        ["hi"] = () => Config.LANG_HI_ENABLE,
        ["tr"] = () => Config.LANG_TR_ENABLE,
        ["id"] = () => Config.LANG_ID_ENABLE,
    };

    private readonly Dictionary<string, Settings> settingCache_ = [];
    private List<Settings> settings_ = [];
    private Flag? flag_;

    [Flags]
    public enum Flag
    {
        None = 0,

        /// <summary>The player may change to it.</summary>
        Switch = 1,

        /// <summary>The player may write a translation of his own.</summary>
        Create = 2,
        Disable = 4,
    }

    private enum Section
    {
        None,
        Global,
        Language,
    }

    /// <summary>A language's place among the others, higher first, and what is allowed with it. Null isn't set.</summary>
    public sealed record Settings(string Code, int? Priority = null, Flag? Flags = null)
    {
        public bool Check(Flag flag) => ((Flags ?? Flag.None) & flag) != 0;
    }

    /// <summary>Reads the file. A line that can't be read ends it with an <see cref="InvalidDataException"/>.</summary>
    public void Load(byte[] src)
    {
        if (src == null)
        {
            return;
        }
        string edition = Config.LANGUAGE switch { Language.JAPANESE => "ja", Language.ENGLISH => "en", _ => "mu" };
        var settings = new List<Settings>();
        var known = new HashSet<Section>();
        var section = Section.None;
        string[] lines = StringUtil.Split(StringUtil.GetString(src), "\n", true);
        for (int i = 0; i < lines.Length; i++)
        {
            if (lines[i].StartsWith(';'))
            {
                continue;
            }
            if (Header().Match(lines[i]) is { Success: true } header)
            {
                section = header.Groups[1].Value.ToLowerInvariant() switch { "global" => Section.Global, "language" => Section.Language, _ => Section.None };
                string tag = header.Groups[2].Value.ToLowerInvariant();
                section = tag == edition || (tag == "" && !known.Contains(section)) ? section : Section.None;
                known.Add(section);
            }
            else if (section != Section.None && !Read(lines[i], section, settings))
            {
                throw new InvalidDataException($"Failed to load language setting.\r\n{i + 1}:{lines[i].Replace('\t', ' ')}");
            }
        }
        // Of equal ones the first is preferred.
        settings_ = [.. settings.Select((one, i) => one with { Priority = (one.Priority ?? -1) + settings.Count - i })];
        settingCache_.Clear();
    }

    /// <summary>Everything about a language, by its code with the country or else without.</summary>
    public Settings GetLanguageSettings(string code)
    {
        if (!settingCache_.TryGetValue(code, out var answer))
        {
            string whole = code.Trim().ToLowerInvariant(), language = whole.Split('-')[0];
            var found = settings_.FindLast(one => one.Code == whole) ?? settings_.FindLast(one => one.Code == language);
            var standard = Standard(language);
            var refused = Config.DEBUG || offers_.GetValueOrDefault(whole)?.Invoke() != false ? Flag.None : Flag.Disable;
            answer = new Settings(whole, found?.Priority ?? standard.Priority, (found?.Flags ?? flag_ ?? standard.Flags) | refused);
            settingCache_[code] = answer;
        }
        return answer;
    }

    /// <summary>A Japanese edition, and one without an archive of languages, stays as it is.</summary>
    private Settings Standard(string language)
    {
        bool isOwn = language == (Language.Japanese() ? "ja" : "en");
        if (!enable || Config.LANGUAGE == Language.JAPANESE)
        {
            return new Settings(language, isOwn ? 2 * PRIORITY_STEP : 0, isOwn ? Flag.None : Flag.Disable);
        }
        return new Settings(language, isOwn ? 2 * PRIORITY_STEP : language is "ja" or "en" ? PRIORITY_STEP : 0, Flag.Switch | Flag.Create);
    }

    private bool Read(string line, Section section, List<Settings> settings)
    {
        int equals = line.IndexOf('=');
        if (equals < 0)
        {
            return false;
        }
        string key = line[..equals].Trim().ToLowerInvariant(), value = line[(equals + 1)..].Trim();
        var last = settings.LastOrDefault();
        switch (section, key)
        {
            case (Section.Global, "flag"):
                return TryReadFlag(value, out flag_);
            case (Section.Language, "code"):
                settings.Add(new Settings(value.Replace("!", "").Trim().ToLowerInvariant(), Flags: value.Contains('!') ? Flag.Disable : null));
                return true;
            case (Section.Language, "priority") when last != null:
                bool isNumber = int.TryParse(value, out int priority);
                settings[^1] = last with { Priority = isNumber ? priority * PRIORITY_STEP : null };
                return isNumber || value == "";
            case (Section.Language, "flag") when last != null:
                bool isFlag = TryReadFlag(value, out var flag);
                settings[^1] = last with { Flags = flag == null ? last.Flags : (last.Flags ?? Flag.None) | flag };
                return isFlag;
            default:
                return section == Section.Global || key is not ("priority" or "flag");
        }
    }

    /// <summary>Reads names joined by "|"; nothing is null.</summary>
    private static bool TryReadFlag(string value, out Flag? flag)
    {
        flag = null;
        foreach (string name in StringUtil.Split(value, "|", true))
        {
            if (int.TryParse(name, out _) || !Enum.TryParse(name, true, out Flag one) || one == Flag.None)
            {
                return false;
            }
            flag = (flag ?? Flag.None) | one;
        }
        return true;
    }

    [GeneratedRegex(@"^\[\s*(config|global|language)(?:\s+settings)?(?:\W(ja|en|mu))?\s*\]$", RegexOptions.IgnoreCase)]
    private static partial Regex Header();
}
