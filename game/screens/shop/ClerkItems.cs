namespace form;

/// <summary>The items that make clerks better or give them a new name: those that the player has or could buy.</summary>
internal sealed class ClerkItems
{
    private ItemData[] items_ = [.. AtHand];

    private static IEnumerable<ItemData> AtHand =>
        AppData.GetInstance().itemList_.Where(item => (item.IsClerkParamUp() || item.IsRenamer()) && (item.GetNum() > 0 || item.stockFlag_ == 0));

    public int Count => items_.Length;

    public ItemData? this[int index] => items_.ElementAtOrDefault(index);

    public int IndexOf(ItemData item) => Array.IndexOf(items_, item);

    /// <summary>Puts what the player has got meanwhile behind the others. What is used up keeps its place, so that the next press takes nothing else.</summary>
    public void AddNew() => items_ = [.. items_.Union(AtHand)];

    /// <summary>By how much the item raises an ability, as "+1～3"; nothing if it doesn't.</summary>
    public static string GainOf(ItemData? item, int ability) => item?.CheckClerkParamUp(ability) != true ? ""
        : item.clerkParam_[ability] is [var least, var most] && least < most ? MyFormBase.LT("+<0>～<1>", $"{least}\t{most}") : $"+{item.clerkParam_[ability][0]}";

    public static bool Raises(ItemData item, Clerk clerk, int ability) => item.CheckClerkParamUp(ability) && clerk.GetAddParam(ability) < item.clerkLimit_;

    /// <summary>Whether the clerk can get any better by the item.</summary>
    public static bool Helps(ItemData item, Clerk clerk) => item.subType_ switch
    {
        ItemData.CLERK_TYPE_PARAM_UP => Enumerable.Range(0, Training.ABILITIES).Any(ability => Raises(item, clerk, ability)),
        ItemData.CLERK_TYPE_SKILL_UP => clerk.GetPeculiarSkill() != null && !clerk.IsPeculiarSkillLvMax(),
        _ => clerk.GetMaster() != null && !clerk.IsLvMax(),
    };
}
