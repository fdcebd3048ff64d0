namespace game;

/// <summary>What a shop lacks when something stands still: somebody who serves, somebody who cooks, or pots, baskets and room for bowls.</summary>
public enum Lack
{
    Waiter,
    Cook,
    Kitchen,
}

/// <summary>What the guests of a shop have lately waited for.</summary>
public partial class StoreInfo
{
    /// <summary>
    /// The steps from one look to the next, the number of waiting things that tell enough, and the one after which all before count half: some two
    /// busy days, as a morning proves nothing.
    /// </summary>
    private const int LOOKS = 16, ENOUGH = 60, REMEMBERED = 2400;

    /// <summary>The months that a shop is watched before somebody judges it, and the share of all waiting that is worth a word.</summary>
    private const int SEASON = 3, MUCH = 40;

    /// <summary>How many times less all before counts once somebody new works here: he may be who was missing.</summary>
    private const int RENEWAL = 8;

    private readonly int[] lacks_ = new int[3];
    private int steps_;

    /// <summary>Its share of all waiting, in percent; 0 while too little is known. The three together always make a hundred.</summary>
    public int GetLackShare(Lack lack)
    {
        int all = lacks_[0] + lacks_[1] + lacks_[2], before = 0;
        for (int i = 0; i < (int)lack; i++)
        {
            before += lacks_[i];
        }
        return all < ENOUGH ? 0 : Rounded(before + lacks_[(int)lack]) - Rounded(before);

        int Rounded(int part) => (100 * part + all / 2) / all;
    }

    /// <summary>Counts what stands still.</summary>
    public void Note(Lack lack, int count)
    {
        lacks_[(int)lack] += count;
        if (lacks_[0] + lacks_[1] + lacks_[2] > REMEMBERED)
        {
            ForgetLacks(2);
        }
    }

    private void ForgetLacks(int times)
    {
        for (int i = 0; i < lacks_.Length; i++)
        {
            lacks_[i] /= times;
        }
    }

    /// <summary>
    /// Says what would help, once for each lack, while all seats are taken and hardly anything moves. True if there was something to say. More seats come
    /// first: in a head shop of 14, four tables for 600 G brought a quarter more guests, and training with all soul points next to none. So nobody is told
    /// to train while a table fits.
    /// </summary>
    public bool TellOfLack()
    {
        if (!IsPlayerStore() || FindSleeper() != null || GetEmptyChair().Count > 0 || oldMonthlyGuestNum_.Count(guests => guests > 0) < SEASON)
        {
            return false;
        }
        bool hasRoom = HasRoomForTable();
        if (hasRoom && apdat_.StartFirst(FixEvent.EV_FEW_TABLES, SpokenName))
        {
            return true;
        }
        Lack lack = Enum.GetValues<Lack>().Where(lack => lack != Lack.Kitchen || HasBetterBoilerInStock()).MaxBy(GetLackShare);
        bool needsTraining = lack != Lack.Kitchen && !AddClerkCheck();
        return GetLackShare(lack) >= MUCH && !(needsTraining && hasRoom) && apdat_.StartFirst(lack switch
        {
            Lack.Kitchen => FixEvent.EV_SMALL_KITCHEN,
            Lack.Cook => AddClerkCheck() ? FixEvent.EV_FEW_COOKS : FixEvent.EV_BUSY_COOKS,
            _ => AddClerkCheck() ? FixEvent.EV_FEW_WAITERS : FixEvent.EV_BUSY_WAITERS,
        }, SpokenName);
    }

    /// <summary>One more table would fit on its floor. Guests find a way past any number.</summary>
    private bool HasRoomForTable()
    {
        var table = Array.Find(apdat_.storePartsList_, static part => part.type_ == StoreParts.TYPE_TABLE)!;
        return chips_.SelectMany(static row => row).Any(cell => cell.IsVacant && Map.CheckStoreInBuild(cell, table, 0));
    }

    public bool HasBetterBoilerInStock()
    {
        int baskets = CountBaskets();
        foreach (var model in apdat_.storeEquipList_)
        {
            if (model.boilNum_ > baskets && model.GetNum() > 0)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>How many portions its best boiler takes.</summary>
    public int CountBaskets()
    {
        int most = 0;
        foreach (ShopChip chip in equipChips_)
        {
            most = Math.Max(most, chip.Equipment.GetModel()?.boilNum_ ?? 0);
        }
        return most;
    }

    /// <summary>
    /// Orders that nobody takes and bowls that nobody serves want a waiter, and so do noodles for which these leave no room. All others want a cook,
    /// or more to cook with while one is idle. Where the only basket is taken, no cook can work ahead. Who waits for a sleeper proves nothing.
    /// </summary>
    private void LookForLacks()
    {
        if (++steps_ % LOOKS != 0 || !IsPlayerStore() || FindSleeper() != null)
        {
            return;
        }
        int raw = 0, boiled = 0, done = 0;
        bool isCookIdle = false;
        foreach (ShopChip chip in equipChips_)
        {
            if (chip.store_?.equip_ is { } machine && machine.Available())
            {
                foreach (ShopChip.Equip.Obj place in machine.objects_)
                {
                    boiled += place.ticket_?.state_ == RamenTicket.STATE_BOIL_END ? 1 : 0;
                    done += place.ticket_?.state_ == RamenTicket.STATE_COMPLETE ? 1 : 0;
                }
            }
        }
        foreach (HumanClerk clerk in clerk_)
        {
            if (clerk.mainCategory_ == HumanClerk.MAIN_CATEGORY_COOKING)
            {
                bool isIdle = clerk.script_.Count == 0;
                raw += Math.Max(clerk.order_.Size() - (isIdle ? 0 : 1), 0);
                isCookIdle |= isIdle;
            }
        }
        Lack cooking = done > 0 && GetAvailableEquipChip(AVAILABLE_EQUIP_EMPTY_WORKTOP).Count == 0 ? Lack.Waiter : isCookIdle ? Lack.Kitchen : Lack.Cook;
        Note(Lack.Waiter, order_.Size() + done);
        Note(cooking, boiled);
        Note(CountBaskets() > 1 ? cooking : Lack.Kitchen, raw);
    }
}
