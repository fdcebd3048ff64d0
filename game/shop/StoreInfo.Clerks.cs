namespace game;

/// <summary>The clerks at work.</summary>
public partial class StoreInfo
{
    public static readonly string[] CLERK_TAB_LIST = ["全員", "調理", "接客"];

    public Vector<HumanClerk> clerk_ = new();

    /// <summary>How many clerks do each job.</summary>
    public int clerkServiceOrderCount_, clerkServicePassCount_, clerkCookMainCount_, clerkCookSideCount_;

    private readonly CacheArray<HumanClerk> getClerksTmp_ = new();

    /// <summary>Puts an employee to work.</summary>
    /// <param name="addCost">This month's pay is due, if it wasn't paid yet.</param>
    public HumanClerk AddClerk(Clerk clerk, bool addCost)
    {
        Array.Fill(clerk.event_, (sbyte)1);
        var human = new HumanClerk(this, clerk);
        clerk_.AddElement(human);
        if (map_ != null)
        {
            apdat_.humans_[AppData.HUMAN_CLERK].AddElement(human);
            Place(human);
        }
        monthlyCostClerk_ += addCost && !clerk.IsPaid ? clerk.salary_ : 0;
        ForgetLacks(RENEWAL);
        apdat_.player_?.ForgetAdvice(this);
        return human;
    }

    /// <summary>The clerks for a job, until the next call: those chosen for it, or all of their trade if there are none or they sleep.</summary>
    public CacheArray<HumanClerk> GetClerks(int mainType, int subType)
    {
        bool chosen = false;
        foreach (HumanClerk clerk in clerk_)
        {
            chosen |= clerk.mainCategory_ == mainType && clerk.subCategory_ == subType && !clerk.IsSleeping();
        }
        getClerksTmp_.RemoveAllElements();
        foreach (HumanClerk clerk in clerk_)
        {
            if (clerk.mainCategory_ == mainType && (!chosen || clerk.subCategory_ == subType))
            {
                getClerksTmp_.Add(clerk);
            }
        }
        return getClerksTmp_;
    }

    /// <summary>How many wait, or cook.</summary>
    public int GetClerkNum(int mainType)
    {
        int count = 0;
        foreach (HumanClerk clerk in clerk_)
        {
            count += clerk.mainCategory_ == mainType ? 1 : 0;
        }
        return count;
    }

    /// <summary>What a skill of all clerks adds up to.</summary>
    public int SumSkill(int type)
    {
        int sum = 0;
        foreach (HumanClerk clerk in clerk_)
        {
            sum += clerk.clerk_?.GetSkillValue(type) ?? 0;
        }
        return sum;
    }

    /// <summary>The clerks on a tab of <see cref="CLERK_TAB_LIST"/>; cooks and waiters with the best first.</summary>
    public List<HumanClerk> GetClerkList(int tab) => tab switch
    {
        0 => [.. clerk_],
        1 => ListByAbility(HumanClerk.MAIN_CATEGORY_COOKING, Clerk.PARAM_COOK),
        _ => ListByAbility(HumanClerk.MAIN_CATEGORY_SERVICE, Clerk.PARAM_SERVICE),
    };

    private List<HumanClerk> ListByAbility(int category, int param) =>
        Lib.Sort(true, [.. clerk_.Where(clerk => clerk.mainCategory_ == category)], clerk => clerk.GetParam(param));

    /// <summary>Those who cook ramen.</summary>
    public CacheArray<HumanClerk> GetBoiler() => GetClerks(HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_RAMEN);

    public CacheArray<HumanClerk> GetSideMenuClerk() => GetClerks(HumanClerk.MAIN_CATEGORY_COOKING, HumanClerk.COOK_CATEGORY_SIDE_MENU);

    /// <summary>Those who serve.</summary>
    public CacheArray<HumanClerk> GetPassMan() => GetClerks(HumanClerk.MAIN_CATEGORY_SERVICE, HumanClerk.SERVICE_CATEGORY_PASS);

    /// <summary>Whether the shop has someone for the guests and someone for the kitchen, or nobody at all.</summary>
    public bool CheckClerk() => clerk_.IsEmpty() || GetMissingStaff() == null;

    /// <summary>Who has to be found before the shop can open, as the player is told; null when nobody is missing.</summary>
    public string? GetMissingStaff() => clerk_.IsEmpty() ? "店員を設定してください"
        : !HasClerk(HumanClerk.MAIN_CATEGORY_SERVICE) ? "接客担当がいません"
        : !HasClerk(HumanClerk.MAIN_CATEGORY_COOKING) ? "調理担当がいません" : null;

    /// <summary>Whether somebody waits, or cooks.</summary>
    /// <param name="awake">Those who sleep don't count.</param>
    internal bool HasClerk(int mainType, bool awake = false)
    {
        foreach (HumanClerk clerk in clerk_)
        {
            if (clerk.mainCategory_ == mainType && !(awake && clerk.IsSleeping()))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Somebody who sleeps by day while nobody else cooks, or nobody else serves, so that the guests wait for nothing. Null for nobody.</summary>
    public HumanClerk? FindSleeper()
    {
        if (apdat_.IsNightTime())
        {
            return null;
        }
        foreach (HumanClerk clerk in clerk_)
        {
            if (clerk.IsSleeping() && !HasClerk(clerk.mainCategory_, awake: true))
            {
                return clerk;
            }
        }
        return null;
    }

    public int GetClerkMaxNum() => GetBaseModelData().clerkNum_;

    /// <summary>Whether there is room for one more.</summary>
    public bool AddClerkCheck() => GetClerkMaxNum() > clerk_.Size();

    /// <summary>Whether the shop is large enough to share out the jobs.</summary>
    public bool IsSubCategoryEnable() => GetClerkMaxNum() > 2;

    /// <summary>Puts a clerk somewhere in the kitchen.</summary>
    private void Place(HumanClerk human)
    {
        var kitchen = new List<ShopChip>();
        foreach (ShopChip[] row in chips_)
        {
            kitchen.AddRange(row.Where(chip => chip.store_?.GetFloor()?.type_ == StoreParts.TYPE_KITCHEN_FLOOR));
        }
        // Nobody stands in somebody else, where he would be taken for missing.
        var free = kitchen.FindAll(chip => !clerk_.Any(other => other != human && other.GetUnderChip() == chip));
        kitchen = free.Count > 0 ? free : kitchen;
        human.map_ = map_;
        human.SetPosition(kitchen[Lib.Random(kitchen.Count)].GetCellCenter(), human.dir_);
    }
}
