namespace form;

/// <summary>The upgrades that the player buys with the points of ranks.</summary>
public partial class SubForm
{
    /// <summary>There may be a way to more points.</summary>
    public bool gachaOk_;

    public static SubForm CreateRankBonus(bool gachaOk) => new(TYPE_RANK_UP_BONUS) { gachaOk_ = gachaOk };
}
