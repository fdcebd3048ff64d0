namespace game;

/// <summary>What guests wait for at their tables. The first two need more waiters or quicker ones, the kitchen more cooks or better machines.</summary>
public enum Wait
{
    Order,
    Bowl,
    Kitchen,
}

/// <summary>How long the guests of a shop have lately waited for what.</summary>
public partial class StoreInfo
{
    /// <summary>After so many steps of waiting, all of them count half.</summary>
    private const int REMEMBERED = 8000;

    private readonly int[] waits_ = new int[3];

    /// <summary>A guest has waited a step longer for an order in this state.</summary>
    public void NoteWait(int ticketState)
    {
        waits_[(int)(ticketState == RamenTicket.STATE_ORDER_WAIT ? Wait.Order : ticketState == RamenTicket.STATE_COMPLETE ? Wait.Bowl : Wait.Kitchen)]++;
        if (waits_[0] + waits_[1] + waits_[2] > REMEMBERED)
        {
            for (int i = 0; i < waits_.Length; i++)
            {
                waits_[i] /= 2;
            }
        }
    }

    /// <summary>Its share of all waiting, in percent; 0 while too little is known.</summary>
    public int GetWaitShare(Wait wait) => waits_[0] + waits_[1] + waits_[2] is var all && all < REMEMBERED / 10 ? 0 : (100 * waits_[(int)wait] + all / 2) / all;
}
