namespace data;

/// <summary>The next step of an improvement, or the next ten that are opened first. Both are paid.</summary>
public partial class Custom
{
    public const int STAGES = LIMIT_NUM / LOCK_STEPS, STAGE_STEPS = LOCK_STEPS;

    public int Stage => exeNum_ / LOCK_STEPS;

    /// <summary>Why nothing can be done; null if the player has what it takes.</summary>
    public string? FindObstacle()
    {
        var player = apdat_.player_;
        if (IsLvMax())
        {
            return "これ以上強化できません";
        }
        if (IsOpen())
        {
            return IsMet(costType_ == COST_TYPE_MONEY ? LOCK_MONEY : LOCK_MEDAL, GetCost());
        }
        foreach (int[] term in Terms)
        {
            if (IsMet(term[0], term[1]) is { } missing)
            {
                return missing;
            }
        }
        return null;

        string? IsMet(int kind, int value) => kind switch
        {
            LOCK_RANK when player.GetStaminaRank() < value => "ランクが足りません",
            LOCK_MEDAL when player.GetResearchPoint() < value => player.GetLowCostText(Player.LOW_COST_RESOURCES),
            LOCK_MONEY when player.GetMoney() < value => player.GetLowCostText(Player.LOW_COST_MONEY),
            _ => null,
        };
    }

    /// <summary>Pays for the next step and takes it; where the next ten are closed, that opens them.</summary>
    public void Advance()
    {
        if (IsOpen())
        {
            Pay(costType_ == COST_TYPE_MONEY ? LOCK_MONEY : LOCK_MEDAL, GetCost());
            exeNum_++;
        }
        else
        {
            Array.ForEach(Terms, term => Pay(term[0], term[1]));
            UnLock();
        }
    }

    /// <summary>A rank is only reached, never paid.</summary>
    private static void Pay(int kind, int value)
    {
        if (kind == LOCK_MONEY)
        {
            apdat_.player_.AddMoney(Player.MONEY_TYPE_OTHER, -value);
        }
        else if (kind == LOCK_MEDAL)
        {
            apdat_.player_.AddResearchPoint(-value);
        }
    }
}
