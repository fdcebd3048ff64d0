namespace game;

/// <summary>Putting names together.</summary>
internal static class Naming
{
    /// <summary>Joins translated words as the player's language writes them: elsewhere than in Japanese with spaces, and only the first letter large.</summary>
    public static string Join(IEnumerable<string> words)
    {
        if (AppData.IsJapaneseStyle())
        {
            return string.Concat(words);
        }
        string name = string.Join(' ', words.Where(word => word.Length > 0).Select(Within));
        return name.Length > 0 ? char.ToUpperInvariant(name[0]) + name[1..] : name;
    }

    /// <summary>A translated word as it stands within a sentence.</summary>
    public static string Within(string word) => word.Length == 0 || AppData.IsJapaneseStyle() ? word : char.ToLowerInvariant(word[0]) + word[1..];
}
