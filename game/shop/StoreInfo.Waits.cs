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
    /// <summary>The steps from one look to the next, and the number of waiting things after which all before count half.</summary>
    private const int LOOKS = 16, REMEMBERED = 600;

    /// <summary>The months that a shop is watched before somebody judges it, and the share of all waiting that is worth a word.</summary>
    private const int SEASON = 3, MOST = 50;

    private readonly int[] lacks_ = new int[3];
    private int steps_;

    /// <summary>Its share of all waiting, in percent; 0 while too little is known.</summary>
    public int GetLackShare(Lack lack) => lacks_[0] + lacks_[1] + lacks_[2] is var all && all < REMEMBERED / 10 ? 0 : (100 * lacks_[(int)lack] + all / 2) / all;

    /// <summary>Counts what stands still.</summary>
    public void Note(Lack lack, int count)
    {
        lacks_[(int)lack] += count;
        if (lacks_[0] + lacks_[1] + lacks_[2] > REMEMBERED)
        {
            for (int i = 0; i < lacks_.Length; i++)
            {
                lacks_[i] /= 2;
            }
        }
    }

    /// <summary>Says what would help, once for each lack, while all seats are taken and hardly anything moves.</summary>
    public void TellOfLack()
    {
        Lack lack = Enum.GetValues<Lack>().MaxBy(GetLackShare);
        if (IsPlayerStore() && GetLackShare(lack) >= MOST && GetEmptyChair().Count == 0 && oldMonthlyGuestNum_.Count(guests => guests > 0) >= SEASON)
        {
            apdat_.StartFirst(lack switch
            {
                Lack.Kitchen => FixEvent.EV_SMALL_KITCHEN,
                Lack.Cook => FixEvent.EV_FEW_COOKS,
                _ => clerk_.Size() < GetBaseModelData().clerkNum_ ? FixEvent.EV_FEW_WAITERS : FixEvent.EV_BUSY_WAITERS,
            }, name_);
        }
    }

    /// <summary>
    /// Orders that nobody takes and bowls that nobody serves want a waiter, and so does what can't go on for bowls in its way. Noodles want a cook
    /// while there is room for them; where there is none, or a cook is idle, more hands would have nothing to cook with.
    /// </summary>
    private void LookForLacks()
    {
        if (++steps_ % LOOKS != 0 || !IsPlayerStore())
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
        Lack hands = isCookIdle ? Lack.Kitchen : Lack.Cook;
        Lack afterBoiling = GetAvailableEquipChip(AVAILABLE_EQUIP_EMPTY_WORKTOP).Count > 0 ? hands : done > 0 ? Lack.Waiter : Lack.Kitchen;
        Note(Lack.Waiter, order_.Size() + done);
        Note(afterBoiling, boiled);
        Note(GetAvailableEquipChip(AVAILABLE_EQUIP_ADD_BOILE).Count > 0 ? hands : boiled > 0 ? afterBoiling : Lack.Kitchen, raw);
    }
}
