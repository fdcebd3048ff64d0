namespace game;

/// <summary>Whether somebody else's shop can stand in this game.</summary>
public partial class NetStoreData
{
    private const int MENU_MAX = 16, STAFF_MAX = 16;

    /// <summary>The types of parts, by the slots of a pattern.</summary>
    private static readonly int[] slotTypes_ =
    [
        StoreParts.TYPE_WALL, StoreParts.TYPE_FLOOR, StoreParts.TYPE_ENTRANCE, StoreParts.TYPE_COUNTER, StoreParts.TYPE_TABLE, StoreParts.TYPE_TABLE_BIG,
    ];

    private static AppData apdat_ => AppData.GetInstance();

    /// <summary>The shop is whole and made of things that this game knows.</summary>
    public bool IsKnown()
    {
        if (!Lib.CheckLength(apdat_.storeDataList_, dataModelID_) || pattern_?.Length != StorePattern.ID_ALL
            || !pattern_.Zip(slotTypes_).All(slot => IsPart(slot.First, slot.Second)) || !AreBowls(bowlIndex_))
        {
            return false;
        }
        bool kitchen = false, machine = false;
        for (int y = 0; y < chips_.Length; y++)
        {
            for (int x = 0; x < chips_[0].Length; x++)
            {
                if (chips_[y].Length != chips_[0].Length || !IsKnown(chips_[y][x], x, y))
                {
                    return false;
                }
                ShopChip.Store? store = chips_[y][x].store_;
                kitchen |= store?.floorType_ == StoreParts.TYPE_KITCHEN_FLOOR;
                machine |= store?.parts_?.type_ == StoreParts.TYPE_TICKET;
            }
        }
        return kitchen && machine;
    }

    /// <summary>One for each kind of dish.</summary>
    internal static bool AreBowls(int[] bowls) => bowls?.Length == Bowl.TYPE_ALL && bowls.All(id => Lib.CheckLength(apdat_.bowlList_, id));

    private static bool IsPart(int id, int type) => Lib.CheckLength(apdat_.storePartsList_, id) && apdat_.storePartsList_[id].type_ == type;

    /// <summary>Things stand with their last cell here, so they must not reach over the shop's upper or left edge.</summary>
    private static bool IsKnown(ChipInfo chip, int x, int y)
    {
        if (chip.buildModel_ != -1)
        {
            if (!Lib.CheckLength(apdat_.chipModelList_, chip.buildModel_))
            {
                return false;
            }
            ChipModel model = apdat_.chipModelList_[chip.buildModel_];
            if (Math.Max(model.sizeW_, model.sizeH_) > Math.Min(x, y) + 1)
            {
                return false;
            }
        }
        return chip.store_ is not { } store
            || store.floorType_ is -1 or StoreParts.TYPE_KITCHEN_FLOOR or StoreParts.TYPE_FLOOR
            && (store.parts_ == null || IsKnown(store.parts_, x, y))
            && (store.equip_ is not { } equip || Lib.CheckLength(apdat_.storeEquipList_, equip.modelID_) && Lib.CheckLength(Lib.DIR_LIST, equip.dir_));
    }

    private static bool IsKnown(ShopChip.Store.Parts part, int x, int y) =>
        part.type_ is StoreParts.TYPE_TICKET or >= StoreParts.TYPE_ENTRANCE and <= StoreParts.TYPE_TABLE_BIG
        && part.frame_ >= 0 && part.frame_ < StoreParts.FindAnimation(part.type_, withoutSeats: false)?.Length
        && (part.modelID_ == -1 || IsPart(part.modelID_, part.type_))
        && (part.type_ != StoreParts.TYPE_TABLE_BIG || (part.frame_ == 0 ? y : x) > 0);

    /// <summary>Takes the sting out of what a stranger sent; an <see cref="IOException"/> refuses a shop that can't stand here.</summary>
    private void Tame()
    {
        if (!IsKnown() || menu_.Size() > MENU_MAX || sideMenu_.Size() > MENU_MAX || clerk_.Size() > STAFF_MAX)
        {
            throw new IOException("This shop can't stand here");
        }
        foreach (var recipe in menu_)
        {
            Stranger.Tame(recipe);
        }
        foreach (var clerk in clerk_)
        {
            Stranger.Tame(clerk.clerk_);
            clerk.mainCategory_ = Math.Clamp(clerk.mainCategory_, HumanClerk.MAIN_CATEGORY_SERVICE, HumanClerk.MAIN_CATEGORY_COOKING);
            clerk.subCategory_ = Math.Clamp(clerk.subCategory_, HumanClerk.SERVICE_CATEGORY_ORDER, HumanClerk.SERVICE_CATEGORY_PASS);
        }
    }
}
