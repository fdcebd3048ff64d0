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

    /// <summary>A cook or a waiter where there is only the other one, else what the clerk did until he went to rest, else what its guests wait for; while that isn't known, or a better kitchen would help more, what the clerk is best at.</summary>
    public static Job For(Clerk clerk, StoreInfo shop)
    {
        int cook = shop.GetLackShare(Lack.Cook), waiter = shop.GetLackShare(Lack.Waiter);
        bool isMissed = Math.Max(cook, waiter) > shop.GetLackShare(Lack.Kitchen);
        bool hasCook = shop.GetClerkNum(HumanClerk.MAIN_CATEGORY_COOKING) > 0, hasWaiter = shop.GetClerkNum(HumanClerk.MAIN_CATEGORY_SERVICE) > 0;
        return hasWaiter && !hasCook ? Ramen
            : hasCook && !hasWaiter && clerk.RestsFrom is not { IsCooking: false } ? Orders
            : clerk.RestsFrom ?? ((isMissed ? cook > waiter : clerk.GetParam(Clerk.PARAM_COOK) > clerk.GetParam(Clerk.PARAM_SERVICE)) ? Ramen : Orders);
    }
}
