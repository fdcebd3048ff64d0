namespace form;

/// <summary>What people love at a rally, a festival or on a board, for which something is cooked: it has a heart in the kitchens.</summary>
internal static class EventTaste
{
    /// <summary>At a festival and on a board everybody has one taste.</summary>
    private static readonly int[][] everybody_ = [[0]];

    /// <summary>How many of the guests love all of it; 1 stands for everybody.</summary>
    /// <param name="kinds">Places in <see cref="Customer.ramen_"/>, each with its kind.</param>
    public static int CountLovers(object? event_, params ReadOnlySpan<(int Trait, int Kind)> kinds)
    {
        int count = 0;
        foreach (int[] guest in (event_ as RallyData)?.guest_ ?? everybody_)
        {
            bool loves = true;
            foreach (var (trait, kind) in kinds)
            {
                loves &= GetLoved(event_, guest[0], trait) == kind;
            }
            count += loves ? 1 : 0;
        }
        return count;
    }

    public static int CountLovers(object? event_, SoupRecipe soup) => CountLovers(event_, (Customer.RAMEN_S_TYPE, soup.GetFeatureIndex()));

    public static int CountLovers(object? event_, NoodlesRecipe noodles) =>
        CountLovers(event_, (Customer.RAMEN_N_THICK, noodles.thickType_), (Customer.RAMEN_N_SHAPE, noodles.shapeType_));

    /// <summary>Who cooks there; null where nothing is cooked for an event.</summary>
    public static Vector<Clerk>? FindTeam(object? event_) => event_ switch
    {
        RallyData => TeamOf(Clerk.EVENT_RALLY), FesData => TeamOf(Clerk.EVENT_FES), SugorokuMapModel => TeamOf(Clerk.EVENT_SUGOROKU), _ => null,
    };

    private static Vector<Clerk> TeamOf(int type) => AppData.GetInstance().player_.GetEventWaitingRoomType(type);

    private static int GetLoved(object? event_, int guest, int trait) => event_ switch
    {
        RallyData rally => rally.GetLikeRamen(AppData.GetInstance().customerList_[guest], trait),
        FesData festival => festival.likeRamen_[trait],
        SugorokuMapModel board => board.GetLikeRamen(trait),
        _ => -1,
    };
}
