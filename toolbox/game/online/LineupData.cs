#nullable enable
using System.Globalization;

namespace zanvo.vexa.ui;

/// <summary>A title that is promoted, as one language tells it.</summary>
/// <param name="priority_">From 1 on it comes before others until it was shown once.</param>
/// <param name="ratio_">How likely it is shown: first for all games, then for single ones by their numbers.</param>
public sealed record LineupData(int gameId_, string explain_, string url_, string file_, int priority_, (int Game, int Weight)[] ratio_)
{
    public Image? image_ { get; internal set; }

    public string FileName => $"gm{gameId_}{file_}.png";

    /// <summary>Reads an entry of the list: text, link, picture, priority and weights, with "@" between them.</summary>
    public static LineupData Load(int gameId, string src) =>
        src.Split('@', StringSplitOptions.TrimEntries) is [var explain, var url, var file, var priority, var weights]
            ? new(gameId, explain, url, file, Number(priority), Array.ConvertAll(weights.Split('&'), ReadWeight))
            : throw new FormatException($"{src} is no promotion.");

    /// <summary>How likely it is shown in this game; 0 is never.</summary>
    public int GetRatio()
    {
        if (explain_ == "" || gameId_ == Config.PID || !Uri.TryCreate(url_, UriKind.Absolute, out _)
            || !TitleList.GetAppList(true, true).Any(title => title.Pid == gameId_))
        {
            return 0;
        }
        var own = ratio_.Skip(1).Where(ratio => ratio.Game == Config.PID && ratio.Weight != -1).Take(1).ToArray();
        return Math.Max(own.Length > 0 ? own[0].Weight : ratio_[0].Weight, 0);
    }

    private static (int Game, int Weight) ReadWeight(string pair) =>
        pair.Split(',') is [var game, var weight] ? (Number(game), Number(weight)) : throw new FormatException($"{pair} is no weight.");

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
