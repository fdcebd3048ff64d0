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

    /// <summary>Orders that nobody takes and bowls that nobody serves want a waiter; noodles want a cook, but where one is idle he has nothing to cook with.</summary>
    private void LookForLacks()
    {
        if (++steps_ % LOOKS != 0 || !IsPlayerStore())
        {
            return;
        }
        int serving = order_.Size(), cooking = 0;
        bool isCookIdle = false;
        foreach (ShopChip chip in equipChips_)
        {
            if (chip.store_?.equip_ is { } machine)
            {
                foreach (ShopChip.Equip.Obj place in machine.objects_)
                {
                    serving += place.ticket_?.state_ == RamenTicket.STATE_COMPLETE ? 1 : 0;
                    cooking += place.ticket_?.state_ == RamenTicket.STATE_BOIL_END ? 1 : 0;
                }
            }
        }
        foreach (HumanClerk clerk in clerk_)
        {
            if (clerk.mainCategory_ == HumanClerk.MAIN_CATEGORY_COOKING)
            {
                bool isIdle = clerk.script_.Count == 0;
                cooking += Math.Max(clerk.order_.Size() - (isIdle ? 0 : 1), 0);
                isCookIdle |= isIdle;
            }
        }
        Note(Lack.Waiter, serving);
        Note(isCookIdle ? Lack.Kitchen : Lack.Cook, cooking);
    }
}
