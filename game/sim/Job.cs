namespace game;

/// <summary>What a clerk does in a shop: the trade, and his part of it.</summary>
public readonly record struct Job(int Trade, int Part)
{
    public static readonly Job Ramen = new(HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_RAMEN),
        Sides = new(HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_SIDE_MENU),
        Orders = new(HumanClerk.MAIN_CATEGORY_SERVICE, HumanClerk.SERVICE_CATEGORY_ORDER),
        Bowls = new(HumanClerk.MAIN_CATEGORY_SERVICE, HumanClerk.SERVICE_CATEGORY_PASS);

    public static readonly Job[] All = [Ramen, Sides, Orders, Bowls];

    public bool IsCooking => Trade == HumanClerk.MAIN_CATEGORY_COOKING;

    /// <summary>What somebody begins to do in a shop: whatever nobody does there, else what he did until he went to rest.</summary>
    public static Job For(Clerk clerk, StoreInfo shop)
    {
        bool hasCook = shop.HasClerk(HumanClerk.MAIN_CATEGORY_COOKING), hasWaiter = shop.HasClerk(HumanClerk.MAIN_CATEGORY_SERVICE);
        if (hasCook != hasWaiter)
        {
            return hasWaiter ? Ramen : clerk.RestsFrom is { IsCooking: false } served ? served : Orders;
        }
        return clerk.RestsFrom ?? (CooksRather(clerk, shop) ? Ramen : Does(Orders) && !Does(Bowls) ? Bowls : Orders);

        bool Does(Job job) => shop.clerk_.Any(worker => worker.Job == job);
    }

    /// <summary>
    /// The guests wait for a cook; while that isn't known, or a better kitchen would help more, he is the better cook, and there aren't more cooks than
    /// waiters already.
    /// </summary>
    private static bool CooksRather(Clerk clerk, StoreInfo shop)
    {
        int cook = shop.GetLackShare(Lack.Cook), waiter = shop.GetLackShare(Lack.Waiter);
        return Math.Max(cook, waiter) > shop.GetLackShare(Lack.Kitchen) ? cook > waiter
            : clerk.GetParam(Clerk.PARAM_COOK) > clerk.GetParam(Clerk.PARAM_SERVICE)
            && shop.GetClerkNum(HumanClerk.MAIN_CATEGORY_COOKING) <= shop.GetClerkNum(HumanClerk.MAIN_CATEGORY_SERVICE);
    }
}
