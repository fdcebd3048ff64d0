namespace game;

/// <summary>How tired somebody is who has left his work. Strength comes back with the hours, and pay is due once a month.</summary>
public partial class Clerk
{
    /// <summary>What was missing of the strength as the work ended, in thousandths, and when that was.</summary>
    private int tiredness_;
    private long restsSince_ = -1;

    /// <summary>Whoever has left his work this month was paid for it.</summary>
    public bool IsPaid => restsSince_ >= 0 && restsSince_ / AppData.DAY == Player.Now / AppData.DAY;

    /// <summary>Whoever has sent him away from his work still looks at the staff.</summary>
    public bool HasJustLeft => restsSince_ == Player.Now;

    /// <summary>The place that he has just left, and that is free; null for everybody else.</summary>
    public Absence? JustLeft => HasJustLeft && LeftShop is { } shop && RestsFrom is { } job ? new(shop, job, null) : null;

    /// <summary>What somebody did until he left his work: he takes it up again, however long he rests. Null for who has had none yet.</summary>
    public Job? RestsFrom { get; private set; }

    /// <summary>The shop in which that was; null after the start of the program.</summary>
    public StoreInfo? LeftShop { get; private set; }

    /// <summary>The strength in thousandths with which somebody would come to work now.</summary>
    public int RestedStrength => Math.Max(GetParam(PARAM_PHYSICAL) * HumanClerk.PHYSICAL_RATIO - Tiredness, 0);

    /// <summary>Away from work one rests as fast as asleep on the spot.</summary>
    private int Tiredness => tiredness_ == 0 ? 0 : (int)Math.Max(tiredness_ - (Player.Now - restsSince_) / Player.STEP_SECONDS * HumanClerk.SLEEP_STRENGTH, 0);

    /// <param name="strength">What is left of it, in thousandths.</param>
    public void BeginRest(int strength, HumanClerk worker) => (tiredness_, restsSince_, RestsFrom, LeftShop) =
        (Math.Max(GetParam(PARAM_PHYSICAL) * HumanClerk.PHYSICAL_RATIO - strength, 0), Player.Now, worker.Job, worker.Shop);

    public void TransferRest(SaveStream save)
    {
        save.Value(ref tiredness_);
        save.Value(ref restsSince_);
        if (save.Loading && (restsSince_ < -1 || restsSince_ > Player.Now || tiredness_ < 0 || tiredness_ > ClerkModel.PARAM_MAX * HumanClerk.PHYSICAL_RATIO))
        {
            // A damaged save would let somebody be tired for ever, or never.
            (tiredness_, restsSince_) = (0, -1);
        }
    }

    /// <summary>What he did before, which earlier versions forgot.</summary>
    public void TransferFormerJob(SaveStream save)
    {
        int job = RestsFrom is { } former ? Array.IndexOf(Job.All, former) : -1;
        save.Value(ref job);
        if (save.Loading)
        {
            RestsFrom = Lib.CheckLength(Job.All, job) ? Job.All[job] : null;
        }
    }
}
