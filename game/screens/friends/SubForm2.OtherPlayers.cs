using System.Globalization;
using Noren.Host;

namespace form;

/// <summary>What the screens of other players work out.</summary>
public partial class SubForm2
{
    /// <summary>What it costs to invite somebody whom the player isn't friends with: a quarter of his strength.</summary>
    public static int GetCallRandomStaminaCost()
    {
        int max = apdat_.player_.GetStaminaMax(), cost = max < 12 ? 3 : max / 4;
        return apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_FRIEND_ATTRACTION) ? cost / 2 : cost;
    }

    /// <summary>The seconds since 1970 of a server's time, which is in the device's zone; 0 for what is none.</summary>
    public static long ServerTimeToSec(string text) => DateTime.TryParseExact(
        text, "yyyy-M-d H:m:s", CultureInfo.InvariantCulture, DateTimeStyles.None, out var time)
        ? (long)(time - DateTime.UnixEpoch - Machine.Clock.ZoneOffset).TotalSeconds : 0;
}
