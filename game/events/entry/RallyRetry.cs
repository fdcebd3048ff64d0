namespace game;

/// <summary>Trying a lost rally again: each time for more medals, and with a stronger strategy.</summary>
public static class RallyRetry
{
    public const int MOST = 5;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>How many attempts were bought since the rally was entered.</summary>
    public static int Used => Hub.save_.ints[AppData.SAVEI_RALLY_CONTINU_NUM];

    public static bool IsOver => Used >= MOST;

    /// <summary>The strategy level of the next attempt.</summary>
    public static int NextLevel => 2 * Hub.save_.ints[AppData.SAVEI_STRATEGY_LV] + 2;

    public static int GetContinueMedalNum() => GetMedals(Used + 1);

    /// <summary>The price of an attempt, the first being 1.</summary>
    public static int GetMedals(int attempt) => 2 * attempt + 1;

    public static void Pay(RallyData rally)
    {
        Hub.save_.ints[AppData.SAVEI_RALLY_INDEX] = rally.id_;
        Hub.player_.AddResearchPoint(-Player.STRATEGY_CHARGE * Hub.player_.strategyCharge_);
        Hub.player_.AddMedal(PlayerBase.MEDAL_ADD_GAME, -GetContinueMedalNum());
        Hub.save_.ints[AppData.SAVEI_RALLY_CONTINU_NUM]++;
        Hub.save_.ints[AppData.SAVEI_STRATEGY_LV]++;
        ZanvoService.Count("continue");
        ZanvoService.Count($"continue{Used}");
    }
}
