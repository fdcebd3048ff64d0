using System.Globalization;
using System.Text;

namespace game;

/// <summary>The lists of all players' points. Whatever asks the server waits for it, so workers call it.</summary>
public static class Scores
{
    /// <summary>Which time counts: the last seven days, or all of it.</summary>
    public const int WEEK = 1, ALL = 3;

    /// <summary>Pages that have no number of their own: the first one, and the one with the player.</summary>
    public const int TOP = 0, OWN = -1;

    /// <summary>What the points are for; there is one kind.</summary>
    private const string KIND = "0";

    /// <summary>No page is believed to be longer.</summary>
    private const int LINES_MAX = 100;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>A player on a list.</summary>
    public sealed record Line(int Place, long Points, string Name);

    /// <param name="Next">The number of the next page, -1 behind the last one.</param>
    public sealed record Page(int Number, int Next, Line[] Lines);

    /// <summary>The most points that the player's chain was ever worth.</summary>
    public static long UpdateBest()
    {
        if (Visits.Score is var score && score > Hub.GetHighScore())
        {
            Hub.SetHighScore(score);
            Hub.sysSave_.strs[AppData.SYSSAVES_HIGHSCORE_NAME] = Hub.player_.saveName_;
            Hub.ReserveSystem();
        }
        return Hub.GetHighScore();
    }

    /// <summary>A server may remember more than this machine, as after a move. That counts until it says something else, and for no other server.</summary>
    public static long Recall(long best)
    {
        Hub.SetNetHighScore(best);
        Hub.ReserveSystem();
        return Math.Max(best, Hub.GetHighScore());
    }

    /// <summary>Tells the server the player's best. It answers his places of the week and ever, each out of how many, and the best that it knows of him.</summary>
    public static ((int Place, int Of)[] Places, long Best) Register(long best)
    {
        var (places, known) = Split(ZanvoBase.GetText(ZanvoBase.ConnectRegistScore(KIND, JString.ValueOf(best), "0", "")), '\n');
        return ([.. places.Split(',').Take(LINES_MAX).Select(item => Split(item, '|')).Select(item => (Number(item.Left), Number(item.Right)))], Points(known));
    }

    public static Page GetPage(int period, int page)
    {
        var (pages, lines) = Split(ZanvoBase.GetText(ZanvoBase.ConnectRanking(KIND, JString.ValueOf(period), JString.ValueOf(page))), '\n');
        var (number, next) = Split(pages, ',');
        return new(Number(number), Number(next), [.. lines.Split(',', StringSplitOptions.RemoveEmptyEntries).Take(LINES_MAX).Select(Read)]);
    }

    private static Line Read(string row)
    {
        var (place, rest) = Split(row, '|');
        var (points, name) = Split(rest, '|');
        return new(Number(place), Points(points), Stranger.Name(Encoding.UTF8.GetString(Base64.Decode(name.Trim()) ?? [])));
    }

    private static (string Left, string Right) Split(string text, char sign) =>
        text.IndexOf(sign) is >= 0 and var place ? (text[..place], text[(place + 1)..]) : throw new FormatException("The list of points is cut off");

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private static long Points(string text) => long.Parse(text, NumberStyles.AllowTrailingWhite, CultureInfo.InvariantCulture);
}
