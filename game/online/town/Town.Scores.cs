using System.Globalization;

namespace game;

/// <summary>The lists of points: who has made the most this week, and who ever.</summary>
public sealed partial class Town
{
    private const int WEEK_DAYS = 7;

    private const int SCORES_PER_PAGE = 10;

    /// <summary>What a resident makes on a day: something for being there, and more the further he has come.</summary>
    private const int DAY_USUAL = 150, DAY_PER_RANK = 45;

    /// <summary>Writes the player's best points down and tells his places, and then what the town remembers as his best.</summary>
    private byte[] RegisterScore(Request request)
    {
        var account = Find(request);
        long today = Now / DAY, best = Math.Max(account.Best, long.Parse(request["s"], NumberStyles.None, CultureInfo.InvariantCulture));
        // What he had a week ago is the last thing known from before. Days that are still to come were a wrong clock's.
        long before = account.Points.Keys.Where(day => day <= today - WEEK_DAYS).DefaultIfEmpty(today - WEEK_DAYS).Max();
        account.Points = account.Points.Where(day => day.Key >= before && day.Key < today).Append(new(today, best)).ToDictionary();
        Save();
        return Text($"{Place(Scores.WEEK)},{Place(Scores.ALL)}\n{account.Best}");

        string Place(int period)
        {
            var list = ListScores(account, period);
            return $"{Array.FindIndex(list, one => one.IsPlayer) + 1}|{list.Length}";
        }
    }

    /// <summary>A page of a list: its number and the next one's, -1 behind the last, and then a place, points and a name for each.</summary>
    private byte[] ListScores(Request request)
    {
        var list = ListScores(Find(request), request.Number("r", Scores.ALL));
        int page = request.Number("p", Scores.TOP), last = Math.Max(list.Length - 1, 0) / SCORES_PER_PAGE;
        page = page == Scores.OWN ? Array.FindIndex(list, one => one.IsPlayer) / SCORES_PER_PAGE : page;
        page = Math.Clamp(page, 0, last);
        var rows = list.Select((one, i) => $"{i + 1}|{one.Points}|{Base64.Encode(one.Name)}").Skip(page * SCORES_PER_PAGE).Take(SCORES_PER_PAGE);
        return Text($"{page},{(page < last ? page + 1 : -1)}\n{string.Join(',', rows)}");
    }

    /// <summary>Who has made nothing isn't on the list.</summary>
    private (string Name, long Points, bool IsPlayer)[] ListScores(TownRecord.Account account, int period)
    {
        bool week = period == Scores.WEEK;
        long own = account.Best - (week ? account.Points.Where(day => day.Key <= Now / DAY - WEEK_DAYS).Select(day => day.Value).DefaultIfEmpty().Max() : 0);
        return [.. Hub.residentList_.Select(who => (MyFormBase.LT(who.name_), week ? GetWeek(who) : GetScore(who), false))
            .Append((account.Name, own, true)).Where(one => one.Item2 > 0).OrderByDescending(one => one.Item2)];
    }

    /// <summary>What he has made in the last seven days; a day counts as soon as he has played on it.</summary>
    private long GetWeek(Resident who)
    {
        long points = 0;
        for (long day = Now / DAY - WEEK_DAYS + 1; day <= Now / DAY; day++)
        {
            points += Plays(who, day) && GetHour(who, day) <= Now ? (DAY_USUAL + DAY_PER_RANK * GetRank(who)) * (50 + Chance(who, day) % 100) / 100 : 0;
        }
        return points;
    }
}
