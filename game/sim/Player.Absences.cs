namespace game;

/// <summary>Whoever was called away from his work to an event asks after it whether he may go back.</summary>
public partial class Player
{
    /// <summary>While the game is saved, for each who is missed: where he stands among all employees, his shop, his job and, among the employees, his stand-in.</summary>
    private int[][] absences_ = [];

    /// <summary>What earlier versions kept instead, for those who rest: the stand-in among all employees, or he himself if his place was free.</summary>
    private int[] standIns_ = [];

    /// <summary>Those who have just left a free place for an event will want it back, but for whoever only stood in there.</summary>
    public void MissLeavers()
    {
        foreach (var clerk in waitingRoom_.Where(clerk => !waitingRoom_.Any(missed => missed.absence_?.StandIn == clerk)))
        {
            clerk.absence_ ??= clerk.JustLeft;
        }
    }

    /// <summary>Somebody whose event is over, and who can have his place again. He is told of once; null for nobody.</summary>
    public (Clerk Clerk, Absence Place)? TakeReturner()
    {
        for (int i = 0; i < waitingRoom_.Size(); i++)
        {
            var clerk = waitingRoom_.Get(i);
            if (clerk.absence_ is { } place && GetEngagement(clerk) == null && !IsWaitedFor(place.Shop))
            {
                clerk.absence_ = null;
                if (FindStandIn(place) != null || HasRoom(place.Shop))
                {
                    return (clerk, place);
                }
            }
        }
        return null;
    }

    /// <summary>He relieves whoever stands in for him. Into a free place he comes with all the others who have left one.</summary>
    public void ReturnToWork(Clerk returner, Absence place)
    {
        if (FindStandIn(place) is { } standIn)
        {
            // He hasn't said yet that he was there.
            Hub.Silence(standIn.clerk_);
            var (clerk, own) = (standIn.clerk_, standIn.clerk_.absence_);
            Relieve(standIn, returner, place, -1);
            // He may have left a place himself.
            clerk.absence_ = own;
            return;
        }
        returner.absence_ = place;
        foreach (var clerk in waitingRoom_.ToArray())
        {
            if (clerk.absence_ is { } left && GetEngagement(clerk) == null && !IsWaitedFor(left.Shop) && FindStandIn(left) == null && HasRoom(left.Shop))
            {
                PutToWork(clerk, left.Shop, left.Job);
            }
        }
    }

    /// <summary>Somebody does his own work again, whatever his stand-in has done meanwhile.</summary>
    /// <param name="eventType">The event at which the stand-in takes over his place; -1 for none.</param>
    public void Relieve(HumanClerk standIn, Clerk returner, Absence place, int eventType)
    {
        var job = standIn.Job;
        bool isNeeded = job.Trade != place.Job.Trade && place.Shop.GetClerkNum(job.Trade) == 1;
        var back = Exchange(returner, standIn, eventType);
        back.Job = place.Job;
        if (isNeeded)
        {
            // By now the stand-in was the only one who did something else: of the others the best cook takes the stove over, or the worst one the guests.
            place.Shop.clerk_.Where(worker => worker != back).MinBy(worker => (job.IsCooking ? -1 : 1) * worker.clerk_.GetParam(Clerk.PARAM_COOK))?.Job = job;
        }
    }

    /// <summary>Those of a closed shop who can't open it alone wait for the one who is still away.</summary>
    private bool IsWaitedFor(StoreInfo shop)
    {
        bool isAway = false, hasCook = false, hasWaiter = false;
        if (shop.clerk_.IsEmpty())
        {
            foreach (var clerk in waitingRoom_)
            {
                if (clerk.absence_ is { } place && place.Shop == shop)
                {
                    bool goes = GetEngagement(clerk) != null;
                    isAway |= goes;
                    hasCook |= !goes && place.Job.IsCooking;
                    hasWaiter |= !goes && !place.Job.IsCooking;
                }
            }
        }
        return isAway && !(hasCook && hasWaiter);
    }

    /// <summary>As long as somebody's stand-in rests, another one may take the last free place. Then he stands in for him.</summary>
    private void KeepPlaces(HumanClerk worker)
    {
        var shop = worker.Shop;
        Clerk[] missed = [.. waitingRoom_.Where(clerk => clerk.absence_ is { } place && place.Shop == shop && FindStandIn(place) == null)];
        if (missed.Length > Math.Max(shop.GetClerkMaxNum() - shop.clerk_.Size(), 0))
        {
            var replaced = missed.MaxBy(clerk => clerk.absence_!.Job.IsCooking == worker.Job.IsCooking)!;
            replaced.absence_ = replaced.absence_! with { StandIn = worker.clerk_ };
        }
    }

    /// <summary>Who works in somebody's place now; null if that is free.</summary>
    public HumanClerk? FindStandIn(Absence place) => place.Shop.clerk_.FirstOrDefault(worker => worker.clerk_ == place.StandIn);

    private bool HasRoom(StoreInfo shop) => shop.AddClerkCheck() && OwnStores().Contains(shop);

    private void WriteAbsences()
    {
        var staff = GetAllClerk();
        StoreInfo[] shops = [.. OwnStores()];
        absences_ = [.. staff.Where(static clerk => clerk.absence_ != null).Select(clerk => (int[])
            [staff.IndexOf(clerk), Array.IndexOf(shops, clerk.absence_!.Shop), Array.IndexOf(Job.All, clerk.absence_.Job), staff.IndexOf(clerk.absence_.StandIn!)])];
        standIns_ = [];
    }

    /// <summary>The last pass, when everybody knows his shop and what he did.</summary>
    public void ReadAbsences()
    {
        var staff = GetAllClerk();
        StoreInfo[] shops = [.. OwnStores()];
        foreach (int[] saved in absences_)
        {
            if (saved is [var place, var shop, var job, var standIn] && Lib.CheckLength(staff, place) && Lib.CheckLength(shops, shop) && Lib.CheckLength(Job.All, job))
            {
                staff.Get(place).absence_ = new(shops[shop], Job.All[job], staff.ElementAtOrDefault(standIn));
            }
        }
        foreach (var (clerk, place) in waitingRoom_.Zip(standIns_))
        {
            if (staff.ElementAtOrDefault(place) is { } standIn && (FindWorker(standIn)?.Shop ?? FindFreePlace(clerk)) is { } shop)
            {
                clerk.absence_ = new(shop, clerk.RestsFrom ?? Job.For(clerk, shop), standIn == clerk ? null : standIn);
            }
        }
    }
}
