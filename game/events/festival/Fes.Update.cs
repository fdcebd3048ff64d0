namespace game;

/// <summary>How a festival goes on, step by step. It knows nothing of how it looks.</summary>
public partial class Fes
{
    /// <summary>Steps in which the ground opens, the curtain rises, and the end is told.</summary>
    public const int OPENING_TIME = 20, CLOSING_TIME = 40;

    /// <summary>Guests come in at most so often.</summary>
    private const int SPAWN_TIME = 10;

    /// <summary>A stall that has so much of the taste of all draws people by that; the others by the least chance.</summary>
    private const int FAMOUS = 40, LEAST_CHANCE = 10;

    /// <summary>How many in a hundred steps bring somebody to a well visited ground.</summary>
    private const int LEAST_GUESTS = 5;

    /// <summary>All is over, and what it has brought can be settled.</summary>
    public bool IsOver => processStep_ == PRO_END && frame_ > CLOSING_TIME;

    /// <summary>In seconds.</summary>
    public int RestTime => Math.Max(allTime_ - time_ / FPS_MUL, 0);

    /// <summary>What is said as it begins.</summary>
    public string Greeting => MyFormBase.LT("これより<0>を開催します", GetModel().GetLongName());

    /// <summary>Goes on by one step.</summary>
    public bool Update()
    {
        switch (processStep_)
        {
            case PRO_READY:
                Open();
                break;
            case PRO_FES when RestTime == 0:
                (processStep_, frame_) = (PRO_END, 0);
                break;
            case PRO_FES:
                Run();
                break;
            default:
                frame_++;
                break;
        }
        return true;
    }

    /// <summary>Nobody has played for so many seconds, in which the festival went on.</summary>
    public void CatchUp(int seconds)
    {
        for (long steps = (long)seconds * FPS_MUL; steps > 0 && !IsOver; steps--)
        {
            Update();
        }
    }

    public bool IsFrenzy() => frenzyTime_ > 0;

    /// <summary>Fills the gauge; nothing counts while a frenzy lasts.</summary>
    public void addFrienzyPoint(int point)
    {
        if (IsFrenzy())
        {
            return;
        }
        frenzyGauge_ += point;
        if (frenzyGauge_ >= FRENZY_MAX)
        {
            (frenzyGauge_, frenzyTime_) = (0, FRENZY_TIME);
        }
    }

    /// <summary>The place in the time table, and the steps that have passed of it.</summary>
    public (int Entry, int Passed) GetProgress()
    {
        int entry = 0, passed = time_;
        while (entry < timeTable_.Size() - 1 && passed >= timeTable_.Get(entry)[1])
        {
            passed -= timeTable_.Get(entry++)[1];
        }
        return (entry, passed);
    }

    /// <summary>The boost that works now, or null.</summary>
    public FesEvent.Data? GetActiveFesData() => GetBoost(GetProgress().Entry);

    /// <summary>The boost at a place of the time table; null at its edges.</summary>
    public FesEvent.Data? GetBoost(int entry)
    {
        int boost = timeTable_.Get(entry)[0];
        return Lib.CheckLength(Hub.player_.fesEventData_, boost) ? Hub.player_.fesEventData_.Get(boost) : null;
    }

    public int GetTotalSaleCount()
    {
        int count = 0;
        foreach (var store in stores_)
        {
            count += store.saleCount_;
        }
        return count;
    }

    public int GetTotalSalePrice()
    {
        int price = 0;
        foreach (var store in stores_)
        {
            price += store.GetSales();
        }
        return price;
    }

    private void Open()
    {
        int end = subProcess_ == 1 ? 2 * Greeting.Length + OPENING_TIME : OPENING_TIME;
        if (++frame_ > end)
        {
            frame_ = 0;
            (processStep_, subProcess_) = subProcess_ == 2 ? (PRO_FES, 0) : (PRO_READY, subProcess_ + 1);
        }
    }

    private void Run()
    {
        frenzyTime_ = Math.Max(frenzyTime_ - 1, 0);
        var boost = GetActiveFesData();
        if (time_ % FPS_MUL == 0)
        {
            SpreadFame(boost);
        }
        time_++;
        InviteGuests(boost);
        LetGuestsIn();
        for (int i = guest_.Size() - 1; i >= 0; i--)
        {
            if (!guest_.Get(i).Process())
            {
                guest_.Remove(i);
            }
        }
    }

    /// <summary>The better a bowl is among all, the more passers-by stop at its stall.</summary>
    private void SpreadFame(FesEvent.Data? boost)
    {
        int all = 1;
        foreach (var store in stores_)
        {
            all += store.GetPopular();
        }
        foreach (var store in stores_)
        {
            int share = (int)(store.GetPopular() * 100L / all), chance = share >= FAMOUS ? share / 4 : LEAST_CHANCE;
            store.guestComeRatio_ = Boosted(chance, boost, FesEvent.TYPE_VISITOR);
        }
    }

    /// <summary>The emptier the ground, the more people set out for it.</summary>
    private void InviteGuests(FesEvent.Data? boost)
    {
        int most = GetModel().GetJapanRegion().GetFesGuestNum(), free = 100 - Lib.GetRatio(guest_.Size(), most);
        int chance = Boosted(free > 24 ? free / 5 : LEAST_GUESTS, boost, FesEvent.TYPE_ATTRACT_CUSTOMERS);
        if (!Lib.Chance(chance) || time_ % SPAWN_TIME != 0)
        {
            return;
        }
        int group = guest_.Size() < most ? Lib.GetRand(2, 3) : Lib.Random(10) == 0 ? Lib.GetRand(0, 1) : 0;
        for (int i = 0; i < group; i++)
        {
            guestStack_.Add([i * SPAWN_TIME + Lib.Random(40)]);
        }
    }

    private void LetGuestsIn()
    {
        for (int i = guestStack_.Size() - 1; i >= 0; i--)
        {
            if (--guestStack_.Get(i)[0] < 0)
            {
                guestStack_.Remove(i);
                var guest = new Guest(this);
                guest.Init();
                guest_.Add(guest);
            }
        }
    }

    private static int Boosted(int value, FesEvent.Data? boost, int type) => boost?.type_ == type ? value * boost.mul_ / 10 : value;
}
