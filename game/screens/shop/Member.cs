namespace form;

/// <summary>Somebody on a list of clerks: at work, at rest, or at the door.</summary>
/// <param name="worker">Null for somebody who doesn't work in a shop.</param>
/// <param name="price">What it costs to hire somebody; null if nobody is for hire.</param>
/// <param name="needs">The event for which people are looked at, or null.</param>
internal sealed class Member(Clerk clerk, HumanClerk? worker = null, Price? price = null, EventNeeds? needs = null)
{
    /// <summary>Percent of the strength above which people smile, below which they need a rest, and below which they nod off.</summary>
    private const int FRESH = 70, TIRED = 50, ASLEEP = 20;

    private readonly Written<(int Now, int Most)> strength_ = new(strength => $"{strength.Now}/{strength.Most}");

    /// <summary>Somebody whom the player employs, wherever he is.</summary>
    public static Member Of(Clerk clerk) =>
        new(clerk, AppData.GetInstance().player_.GetAllHumanClerk(false).Select(entry => (HumanClerk)entry[0]).FirstOrDefault(worker => worker.clerk_ == clerk));

    public Clerk Clerk => clerk;

    public string ShortName { get; } = clerk.GetShortName();

    public HumanClerk? Worker => worker;

    public Price? Price => price;

    /// <summary>Whose turn he is among those who wait at the door together, so that no two of them say the same. Null elsewhere.</summary>
    public int? Turn { get; init; }

    /// <summary>He has worked for the player in an earlier game, and stands at the door again.</summary>
    public bool Returns { get; init; }

    /// <summary>His skill helps at the event for which people are looked at.</summary>
    public bool Helps { get; } = needs?.Welcomes(clerk) == true;

    /// <summary>What keeps him from cooking the event's bowl well; null if nothing does.</summary>
    public string? Trouble { get; } = needs?.Overtaxes(clerk) == true ? SubForm.GetDifficultText(false, needs.Bowl!.GetDifficult()) : null;

    /// <summary>Present strength in percent.</summary>
    public int Freshness => FreshnessOf(clerk, worker);

    public string Strength => price != null ? Area.Figure(clerk.GetParam(Clerk.PARAM_PHYSICAL))
        : strength_.Of((StrengthOf(clerk, worker) / HumanClerk.PHYSICAL_RATIO, clerk.GetParam(Clerk.PARAM_PHYSICAL)));

    public bool IsExhausted => Freshness < ASLEEP;

    /// <summary>Green while it lasts, then amber, then red.</summary>
    public int[] StrengthRamp => IsExhausted ? Palette.Shu : Freshness < TIRED ? Palette.Amber : Palette.Leaf;

    public int Face => IsExhausted || worker?.IsSleeping() == true ? Clerk.HEAD_SLEEP : Freshness > FRESH ? Clerk.HEAD_SMILE : Clerk.HEAD_NORMAL;

    public bool Shines => worker?.auraLv_ > 0;

    /// <summary>What stays with him and training raises. Whoever shines works better for a while, but is compared with others by this.</summary>
    public int GetParam(int ability) => clerk.GetParam(ability);

    public static int FreshnessOf(Clerk clerk, HumanClerk? worker) => Lib.GetRatio(StrengthOf(clerk, worker), MostOf(clerk));

    private static int StrengthOf(Clerk clerk, HumanClerk? worker) => Math.Min(worker?.physical_ ?? clerk.RestedStrength, MostOf(clerk));

    private static int MostOf(Clerk clerk) => clerk.GetParam(Clerk.PARAM_PHYSICAL) * HumanClerk.PHYSICAL_RATIO;
}
