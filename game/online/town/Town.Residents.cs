using System.Globalization;
using Noren.Host;

namespace game;

/// <summary>The made-up players: how they get on day by day, and how others see them.</summary>
public sealed partial class Town
{
    /// <summary>The players' own numbers, and those by which people know one another: residents have the higher ones.</summary>
    private const int USER_MAX = 99_999_999, PLAYER_FACTOR = 48_271, FIRST_PLAYER = 100_000_000, FIRST_RESIDENT = 204_118_000, RESIDENT_STEP = 13;

    private const int PACE_DAYS = 10;

    /// <summary>Minutes that a resident plays on a day, at most.</summary>
    private const int PLAY_MAX = 90;

    private readonly Dictionary<(int Id, int Rank, string Language), (byte[] Introduction, byte[] Shop)> shops_ = [];

    /// <summary>The whole days since the town was founded. A clock that was wrong for a while leaves nobody old.</summary>
    private int Days => (int)Math.Clamp((Now - Record.Founded) / DAY, 0, 3_650);

    private static int GetFriendId(TownRecord.Account account) => FIRST_PLAYER + (int)((long)account.UserId * PLAYER_FACTOR % USER_MAX);

    private static int GetFriendId(Resident who) => FIRST_RESIDENT + RESIDENT_STEP * who.id_;

    private static Resident? FindResident(int friendId) => Hub.residentList_.FirstOrDefault(who => GetFriendId(who) == friendId);

    /// <summary>His first ten days bring his pace, and all later ones twice that: he would leave behind whoever begins anew in each region.</summary>
    private int GetRank(Resident who) => who.rank_ + 3 * who.pace_ * Days / (Days + 2 * PACE_DAYS);

    /// <summary>Everybody misses a day now and then, the shy ones more.</summary>
    private static bool Plays(Resident who, long day) => Chance(who, day) % 8 >= (who.temper_ == Resident.TEMPER_SHY ? 4 : 1);

    private static int Chance(Resident who, long day) => (int)((ulong)(day * 40_503 + who.id_ * 2_654_435_761L) >> 7 & 0xFFFF);

    /// <summary>When he played last: at his own hour of the last day on which he played.</summary>
    private static long GetSeen(Resident who)
    {
        for (long day = Now / DAY; ; day--)
        {
            long time = GetHour(who, day);
            if (time <= Now && Plays(who, day))
            {
                return time;
            }
        }
    }

    /// <summary>When he plays on a day.</summary>
    private static long GetHour(Resident who, long day) => day * DAY + (who.id_ * 7 % 24) * HOUR + Chance(who, day) % 60 * MINUTE;

    private int GetMinutes(Resident who) => 60 * who.rank_ + Days * (20 + who.id_ * 17 % PLAY_MAX);

    private (byte[] Introduction, byte[] Shop) GetShop(Resident who)
    {
        var key = (who.id_, GetRank(who), Language.GetLanguage().ToString());
        if (!shops_.TryGetValue(key, out var shop))
        {
            var maker = new ResidentShop(who, key.Item2);
            shops_[key] = shop = (maker.Introduce().ToByteArray(), maker.Open().ToByteArray());
        }
        return shop;
    }

    /// <summary>A resident's column as a script answers it; null for one that he doesn't have.</summary>
    private byte[]? GetColumn(Resident who, string name) => name switch
    {
        "friendid" => Text(GetFriendId(who)),
        "v0" => Text(GetRank(who)),
        "v2" => Text(GetScore(who)),
        "d0" => GetShop(who).Introduction,
        "d1" => GetShop(who).Shop,
        "login" or "upload" => Text(ToDate(GetSeen(who))),
        "t_user.name" => Text(MyFormBase.LT(who.name_)),
        "is_alive" or "reg_friend" => Text(1),
        _ => GetUsual(name),
    };

    private byte[]? GetColumn(TownRecord.Account account, string name) => name switch
    {
        "friendid" => Text(GetFriendId(account)),
        "login" or "upload" => Text(ToDate(account.Seen)),
        "t_user.name" => Text(account.Name),
        "reg_friend" => Text(account.Name == "" ? 0 : 1),
        _ => account.Row.GetValueOrDefault(name) ?? GetUsual(name),
    };

    /// <summary>What is the same for all.</summary>
    private static byte[]? GetUsual(string name) => name switch
    {
        "pid" => Text(Config.PID),
        "number" or "ban" or "is_alive" or "v1" => Text(0),
        _ => null,
    };

    /// <summary>What a chain of his rank is worth, and a little more each day.</summary>
    private long GetScore(Resident who) => 3_300L * (GetRank(who) - 1) + 40 * Days + 400 + Chance(who, 0) % 2_500;

    /// <summary>A time as servers write it, in the device's zone.</summary>
    private static string ToDate(long time) => DateTimeOffset.FromUnixTimeMilliseconds(time).ToOffset(Machine.Clock.ZoneOffset)
        .ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
}
