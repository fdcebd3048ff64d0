/*
 * Gives kitchen jobs numbers and looks up the equipment cells where a clerk can do them. The short
 * getters that only forward, from the empty worktop to the finished side food, pass their job
 * number to GetAvaliableEquipChip, so that method alone decides which cell they return. The cells
 * of the equipment are listed in equipChips_, which a saved game stores as places on the map. Soup
 * and guests' tickets are dealt with here too.
 */
namespace game;

/// <summary>The kitchen: its equipment, the free places for a clerk's next job, soup and orders.</summary>
public partial class StoreInfo
{
    /// <summary>The jobs for which <see cref="GetAvailableEquipChip"/> finds equipment.</summary>
    public const int AVAILABLE_EQUIP_ADD_BOILE = 0;
    public const int AVAILABLE_EQUIP_COMPLETE_BOIL = 1;
    public const int AVAILABLE_EQUIP_SOUP_STOVE = 2;
    public const int AVAILABLE_EQUIP_EMPTY_WORKTOP = 3;
    public const int AVAILABLE_EQUIP_COMPLETED_WAITING = 4;
    public const int AVAILABLE_EQUIP_CARRY_RAMEN = 5;
    public const int AVAILABLE_EQUIP_WASH_BOWL = 6;
    /// <summary>
    /// From here on the prefix is spelled AVALIABLE, like the lookup for a single cell; a search
    /// for one spelling misses the other.
    /// </summary>
    public const int AVALIABLE_EQUIP_DRINK = 7;
    public const int AVALIABLE_EQUIP_FOOD = 8;
    public const int AVALIABLE_EQUIP_FOOD_COMPLETED = 9;

    public bool IsSetEquip(int type) => throw null;

    public CacheArray<ShopChip> GetEquipChip(int type) => throw null;

    public int GetEquipOtherEffect(int type) => throw null;

    public CacheArray<ShopChip> GetEquipOtherChip(int otherType) => throw null;

    public ShopChip GetSwitchEquip() => throw null;

    public string CheckNeedEquip() => throw null;

    public string CheckNeedEquip(ShopChip chip, StoreEquip newModel) => throw null;

    public CacheArray<ShopChip> GetAvailableEquipChip(int state) => throw null;

    /// <summary>
    /// Takes the same job numbers as GetAvailableEquipChip but returns one cell instead of an
    /// array. The names differ only by two swapped letters, so go by the return type.
    /// </summary>
    public ShopChip GetAvaliableEquipChip(int state) => throw null;

    public ShopChip GetAddBoileChip() => throw null;

    public ShopChip GetCompleteBoilChip() => throw null;

    public ShopChip GetSoupStoveChip() => throw null;

    public ShopChip GetEmptyWorktopChip() => GetAvaliableEquipChip(AVAILABLE_EQUIP_EMPTY_WORKTOP);

    public ShopChip GetCompletedWaitingChip() => GetAvaliableEquipChip(AVAILABLE_EQUIP_COMPLETED_WAITING);

    public ShopChip GetCarryRamenChip() => GetAvaliableEquipChip(AVAILABLE_EQUIP_CARRY_RAMEN);

    public ShopChip GetDrinkChip() => GetAvaliableEquipChip(AVALIABLE_EQUIP_DRINK);

    public ShopChip GetSideFoodChip() => GetAvaliableEquipChip(AVALIABLE_EQUIP_FOOD);

    public ShopChip GetSideFoodCompleted() => GetAvaliableEquipChip(AVALIABLE_EQUIP_FOOD_COMPLETED);

    public bool IsSoupOut() => throw null;

    public bool IsSoupFullMax() => throw null;

    public ShopChip GetSoupChargeChip() => throw null;

    public void SoupCharge() => throw null;

    public bool IsStopAt(bool soupCheck) => throw null;

    public HumanClerk CheckDifficult(RamenRecipe recipe) => throw null;

    public RamenRecipe CheckDifficult(HumanClerk clerk) => throw null;

    public void GetTakeEquipInfo(Vector<int[]> list) => throw null;

    public bool CheckTicket(RamenTicket ticket) => throw null;

    public void ClearTicketInfo(Vector<HumanCustomer> customers, bool goHome) => throw null;

    public void ClearTicketInfo(HumanClerk clerk) => throw null;

    public void ClearTicketInfo(HumanCustomer customer) => throw null;
}
