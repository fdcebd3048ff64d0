namespace game;

/// <summary>Soul points turned into command points for the next rally.</summary>
public partial class Player
{
    /// <summary>The soul points that a command point costs.</summary>
    public const int STRATEGY_CHARGE = 25;

    /// <summary>Whether the player has the rank bonus for it.</summary>
    public static bool CanChargeStrategy => Rank.strategyCharge_?.IsGet() == true;

    public int GetStrategyChargeMax() => CanChargeStrategy ? GetResearchPoint() / STRATEGY_CHARGE : 0;
}
