namespace game;

/// <summary>What a new bowl gains on its way. A share of it is experience.</summary>
public sealed class RamenGains(RamenRecipe bowl) : FlyingGains(ROW_X, ROW_Y, ROW_STEP)
{
    /// <summary>Where the rows of the four figures are.</summary>
    private const int ROW_X = 142, ROW_Y = 134, ROW_STEP = 27;

    /// <summary>Gains below it leave no experience.</summary>
    private const int EXP_SHARE = 5;

    /// <summary>What each figure has gained here; every rank that this reaches is worth a research point.</summary>
    private readonly int[] gained_ = new int[4];

    /// <summary>For the materials that were used.</summary>
    public int Experience { get; private set; }

    public int ResearchPoints { get; private set; }

    public void Launch(int param, int amount) => Launch([(param, amount)]);

    public void Launch(List<(int Param, int Amount)> gains)
    {
        foreach (var (param, amount) in gains)
        {
            Throw(param, amount);
        }
        Experience += Math.Max(gains.Sum(gain => gain.Amount) / EXP_SHARE, 0);
    }

    protected override void Arrive(int param, int amount)
    {
        bowl.AddParam(param, amount);
        if (amount > 0)
        {
            int before = RamenRecipe._getParamRank(false, gained_[param]);
            gained_[param] += amount;
            int points = RamenRecipe._getParamRank(false, gained_[param]) - before;
            ResearchPoints += points;
            AppData.GetInstance().player_.AddResearchPoint(points);
        }
    }
}
