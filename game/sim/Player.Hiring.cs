namespace game;

/// <summary>Clerks come, go to work, rest, change places and leave.</summary>
public partial class Player
{
    private const int APPLICANTS_TRIED = 50;

    /// <summary>
    /// Makes somebody up. Nobody comes whose card would say the same name as that of a colleague or of another applicant. As long as there are
    /// enough heads for all, everybody has his own; later at least those who wait together. In a chain that has used up all the short names
    /// people still differ in their whole ones, also from those of an earlier game, who may be called back.
    /// </summary>
    /// <param name="others">Who has come already.</param>
    /// <param name="trend">What he is better at, one of the constants of <see cref="ClerkCreate"/>.</param>
    public Clerk FindApplicant(ClerkCreate template, IEnumerable<Clerk> others, int trend = ClerkCreate.CREATE_RANDOM)
    {
        Clerk[] waiting = [.. others], known = [.. GetAllClerk(), .. waiting];
        var apart = known.Length < template.face_.Length ? known : waiting;
        var applicant = template.Create(trend);
        for (int tries = 1; tries < APPLICANTS_TRIED && LikenessOf(applicant) is var likeness && likeness != default; tries++)
        {
            var other = template.Create(trend);
            applicant = LikenessOf(other).CompareTo(likeness) < 0 ? other : applicant;
        }
        return applicant;

        // What would be mixed up most easily comes first.
        (bool Namesake, bool Card, bool Head, bool Colleague) LikenessOf(Clerk clerk) => (
            known.Concat(takeClerk_).Any(one => one.name_ == clerk.name_),
            Array.Exists(waiting, one => one.GetShortName() == clerk.GetShortName()),
            Array.Exists(apart, one => one.imgHead_ == clerk.imgHead_),
            Array.Exists(known, one => one.GetShortName() == clerk.GetShortName()));
    }

    /// <summary>What it costs to hire somebody.</summary>
    public static Price GetHiringPrice(Clerk applicant) => PriceOf(applicant.GetEmploymentCost());

    /// <summary>What it costs at least to hire somebody of a kind.</summary>
    public static Price GetHiringPrice(ClerkCreate template) => PriceOf(template.GetEmploymentCost());

    private static Price PriceOf(int[] cost) => cost[0] == Clerk.COST_TYPE_MONEY ? new(cost[1]) : new(Medals: cost[1]);

    /// <summary>Pays, and shows the way to the waiting room.</summary>
    public void Hire(Clerk applicant, Price price)
    {
        waitingRoom_.Add(applicant);
        Pay(price);
        if (price.Medals > 0)
        {
            ZanvoService.Count("employ");
        }
    }

    /// <summary>Somebody of the waiting room begins to work.</summary>
    public HumanClerk PutToWork(Clerk clerk, StoreInfo shop, Job job)
    {
        waitingRoom_.Remove(clerk);
        clerk.absence_ = null;
        var worker = shop.AddClerk(clerk, true);
        worker.Job = job;
        KeepPlaces(worker);
        return worker;
    }

    public void LetRest(HumanClerk worker)
    {
        TakeOffWork(worker);
        worker.clerk_.absence_ = null;
        waitingRoom_.Add(worker.clerk_);
    }

    /// <param name="worker">Null for somebody of the waiting room.</param>
    public void Dismiss(Clerk clerk, HumanClerk? worker)
    {
        Hub.Silence(clerk);
        if (worker != null)
        {
            TakeOffWork(worker);
        }
        else
        {
            waitingRoom_.Remove(clerk);
        }
    }

    /// <summary>Somebody of the waiting room takes a worker's job over, and that one the place in the room.</summary>
    /// <param name="eventType">The event at which he takes over the place, too; -1 for none.</param>
    public HumanClerk Exchange(Clerk waiting, HumanClerk worker, int eventType)
    {
        var (shop, other) = (worker.Shop, worker.clerk_);
        sbyte entered = eventType < 0 ? (sbyte)1 : waiting.event_[eventType];
        int place = shop.clerk_.IndexOf(worker);
        TakeOffWork(worker);
        Array.Fill(other.event_, (sbyte)1);
        if (waitingRoom_.FirstOrDefault(clerk => clerk.absence_?.StandIn == waiting) is { } former)
        {
            // He has rested since, and stands in for the next one from now on.
            former.absence_ = former.absence_! with { StandIn = null };
        }
        var missed = waitingRoom_.FirstOrDefault(clerk => clerk.absence_ is { } left && left.StandIn == other && left.Shop == shop);
        if (missed != null)
        {
            missed.absence_ = missed.absence_! with { StandIn = waiting };
        }
        if (eventType < 0)
        {
            other.absence_ = waiting.absence_ = null;
        }
        else
        {
            // Whoever only stands in for somebody isn't missed himself, and whoever has left his own place free for the same event still goes back to that.
            other.absence_ = missed == null ? new(shop, worker.Job, waiting) : other.absence_;
            waiting.absence_ = missed == waiting ? null : waiting.absence_;
            other.event_[eventType] = entered;
        }
        waitingRoom_.Set(other, waitingRoom_.IndexOf(waiting));
        var successor = shop.AddClerk(waiting, false);
        successor.Job = worker.Job;
        // Whoever exchanges several people finds each where he was.
        shop.clerk_.RemoveElement(successor);
        shop.clerk_.InsertElementAt(successor, place);
        return successor;
    }

    /// <summary>A shop in which one more can work, if possible the one that he has left; or null.</summary>
    public StoreInfo? FindFreePlace(Clerk clerk) =>
        OwnStores().Where(static shop => shop.AddClerkCheck()).OrderByDescending(shop => shop == clerk.LeftShop).FirstOrDefault();

    /// <summary>Null for somebody who rests.</summary>
    public HumanClerk? FindWorker(Clerk clerk) => OwnStores().SelectMany(static shop => shop.clerk_).FirstOrDefault(worker => worker.clerk_ == clerk);

    /// <summary>The running event in which the clerk takes part, so that he can't be sent elsewhere. Null if he is free.</summary>
    public string? GetEngagement(Clerk clerk)
    {
        int running = fes_ != null && clerk.event_[Clerk.EVENT_FES] == 0 ? Clerk.EVENT_FES
            : sugoroku_ != null && clerk.event_[Clerk.EVENT_SUGOROKU] == 0 ? Clerk.EVENT_SUGOROKU : -1;
        return running < 0 ? null : MyFormBase.LT(Clerk.EVENT_LIST[running]);
    }

    private static void TakeOffWork(HumanClerk worker)
    {
        worker.LeaveWork();
        Hub.humans_[AppData.HUMAN_CLERK].Remove(worker);
        worker.Shop.clerk_.Remove(worker);
    }
}
