/*
 * Keeps what the shop offers: recipes in menu_, side dishes and toppings in sideMenu_, and the
 * bowls. Loading adds to both lists directly, not through AddMenu or AddSideMenu, so a rule placed
 * in those two wouldn't reach a loaded shop.
 */
namespace game;

/// <summary>The menu, and what is sold.</summary>
public partial class StoreInfo
{
    public void AddMenu(RamenRecipe recipe) => throw null;

    public void AddSideMenu(CookMaterial item) => throw null;

    public bool IsSetMenu() => throw null;

    public bool CheckBuyMenu(HumanCustomer c) => throw null;

    public CacheArray<CookMaterial> GetEnableSideMenu(HumanCustomer human, bool drinkOk) => throw null;

    public bool SideMenuOk() => throw null;

    public Bowl[] GetBowl() => throw null;

    public Bowl GetBowl(RamenRecipe recipe) => throw null;

    public Bowl GetBowl(RamenTicket ticket) => throw null;

    public Bowl GetRamenBowl() => throw null;

    public int GetRamenSkillInRatio() => throw null;

    public bool IsAnalysTiming() => throw null;

    public bool IsAnalysMax() => throw null;

    public void GetTakeTopping(Vector<int[]> list) => throw null;

    public int SellRamen(HumanCustomer c) => throw null;

    public void SellSideMenu(HumanCustomer human, CookMaterial cm) => throw null;
}
