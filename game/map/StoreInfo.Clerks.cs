/*
 * Adds clerks to the shop, with a flag for the cost, and looks them up by job. Loading a game puts
 * clerks into clerk_ directly, without going through AddClerk.
 */
namespace game;

/// <summary>The clerks at work.</summary>
public partial class StoreInfo
{
    public HumanClerk AddClerk(Clerk clerk, bool addCost) => throw null;

    public CacheArray<HumanClerk> GetClerks(int mainType, int subType) => throw null;

    public CacheArray<HumanClerk> GetBoiler() => throw null;

    public CacheArray<HumanClerk> GetSideMenuClerk() => throw null;

    public CacheArray<HumanClerk> GetPassMan() => throw null;

    public bool CheckClerk() => throw null;

    public int GetClerkMaxNum() => throw null;

    public bool AddClerkCheck() => throw null;

    public bool IsSubCategoryEnable() => throw null;
}
