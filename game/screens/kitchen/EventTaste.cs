namespace form;

/// <summary>What people like at a rally, a festival or on a board, for which something is cooked.</summary>
internal static class EventTaste
{
    /// <summary>How many of the event's guests like it; where all have one taste, 1 if it is this.</summary>
    /// <param name="trait">One of the places in <see cref="Customer.ramen_"/>.</param>
    public static int Count(object? event_, int trait, int value)
    {
        switch (event_)
        {
            case RallyData rally:
                int count = 0;
                foreach (int[] guest in rally.guest_)
                {
                    count += rally.GetLikeRamen(AppData.GetInstance().customerList_[guest[0]], trait) == value ? 1 : 0;
                }
                return count;
            case FesData festival:
                return festival.likeRamen_[trait] == value ? 1 : 0;
            case SugorokuMapModel board:
                int liked = trait == Customer.RAMEN_S_TYPE ? board.ramenSoup_ : trait == Customer.RAMEN_N_THICK ? board.ramenNThick_ : board.ramenNShape_;
                return liked == value ? 1 : 0;
            default:
                return 0;
        }
    }
}
