namespace game;

/// <summary>
/// What has made a clerk better at everything that he does: items, or taking part in an event. Drawn by lot; the pay rises with it.
/// </summary>
public sealed class Training
{
    public const int ABILITIES = Clerk.PARAM_LENGTH + 1;

    /// <summary>In 101 uses of an item, how many work three times as well.</summary>
    private const int LUCKY_USES = 10;

    private const int EVENT_POINTS = 20, EVENT_LIMIT = 600, PAY_FOR_POINT = 5;

    private readonly ItemData? item_;

    /// <summary>What is added to each ability, and paid for. Skills make more of it.</summary>
    private readonly int[] points_ = new int[ABILITIES];

    /// <param name="item">Null after an event.</param>
    private Training(Clerk clerk, ItemData? item)
    {
        (Clerk, item_, OldPay) = (clerk, item, clerk.salary_);
        for (int i = 0; i < ABILITIES; i++)
        {
            Before[i] = clerk.GetParam(i);
        }
    }

    public Clerk Clerk { get; }

    public int[] Before { get; } = new int[ABILITIES];

    /// <summary>By how much each ability has risen, with what skills make of it.</summary>
    public int[] Gains { get; } = new int[ABILITIES];

    public int OldPay { get; }

    /// <summary>An item worked three times as well.</summary>
    public bool IsLucky { get; private set; }

    public bool Helps => points_.Sum() > 0;

    /// <summary>Each item by itself, up to what such items can do for anybody.</summary>
    public static Training With(ItemData item, int count, Clerk clerk)
    {
        var training = new Training(clerk, item);
        int factor = FactorOf(), covered = Math.Min(item.clerkParam_?.Length ?? 0, ABILITIES);
        for (; count > 0; count--)
        {
            bool lucky = Lib.Chance(LUCKY_USES);
            training.IsLucky |= lucky;
            for (int i = 0; i < covered; i++)
            {
                training.points_[i] += Lib.GetRand(item.clerkParam_![i]) * (lucky ? 3 : factor);
            }
        }
        for (int i = 0; i < ABILITIES; i++)
        {
            training.points_[i] = Math.Min(training.points_[i], RoomFor(item, clerk, i));
        }
        return training.Given();
    }

    /// <summary>By how much the monthly pay of a clerk rises on average if he gets the item, without luck.</summary>
    public static int GuessRise(ItemData item, Clerk clerk)
    {
        int factor = FactorOf(), points = 0;
        for (int i = 0; i < Math.Min(item.clerkParam_?.Length ?? 0, ABILITIES); i++)
        {
            int[] range = item.clerkParam_![i];
            points += Math.Min((range[0] + range[1]) * factor, 2 * RoomFor(item, clerk, i));
        }
        return PAY_FOR_POINT * points / 2;
    }

    /// <summary>As many of an item as surely help the clerk, even if each does its best; more could be thrown away.</summary>
    public static int GetMost(ItemData item, Clerk clerk) => Enumerable.Range(0, ABILITIES).Where(item.CheckClerkParamUp)
        .Max(ability => (RoomFor(item, clerk, ability) - 1) / Math.Max(item.clerkParam_![ability][1], 1) + 1);

    private static int FactorOf() => AppData.GetInstance().player_.checkWeeklyBonus(WeeklyBonus.TYPE_ITEM_EXP) ? 2 : 1;

    /// <summary>How much better such items can still make him.</summary>
    private static int RoomFor(ItemData item, Clerk clerk, int ability) => Math.Max(item.clerkLimit_ - clerk.GetAddParam(ability), 0);

    /// <summary>Twenty points, rarely for strength; what is at its limit takes no more.</summary>
    public static Training AtEvent(Clerk clerk)
    {
        var training = new Training(clerk, null);
        int limit = EVENT_LIMIT * (AppData.GetInstance().player_.GetClearRegionNum() + 1);
        for (int points = 0; points < EVENT_POINTS;)
        {
            int ability = Lib.Random(ABILITIES);
            if (ability == Clerk.PARAM_PHYSICAL && Lib.Random(5) != 0)
            {
                continue;
            }
            points++;
            training.points_[ability] += clerk.GetParamPlane(ability) + training.points_[ability] < limit ? 1 : 0;
        }
        return training.Given();
    }

    private Training Given()
    {
        for (int i = 0; i < ABILITIES; i++)
        {
            if (item_ != null)
            {
                Clerk.ItemAddParam(i, points_[i]);
            }
            else
            {
                Clerk.AddParam(i, points_[i]);
            }
            Gains[i] = Clerk.GetParam(i) - Before[i];
        }
        if (AppData.GetInstance().player_.FindWorker(Clerk) is { } worker)
        {
            // What is new of his strength isn't used up yet: training makes nobody sleepy.
            worker.physical_ += Gains[Clerk.PARAM_PHYSICAL] * HumanClerk.PHYSICAL_RATIO;
        }
        Clerk.salary_ += PAY_FOR_POINT * Math.Max(points_.Sum(), 0);
        return this;
    }
}
