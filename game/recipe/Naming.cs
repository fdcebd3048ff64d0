namespace game;

/// <summary>Putting names together.</summary>
internal static class Naming
{
    /// <summary>Joins translated words as the player's language writes them.</summary>
    public static string Join(IEnumerable<string> words) =>
        string.Join(AppData.IsJapaneseStyle() ? "" : " ", words.Where(word => word.Length > 0));
}
