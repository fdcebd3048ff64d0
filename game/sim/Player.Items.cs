namespace game;

/// <summary>Timed items at work.</summary>
public partial class Player
{
    public const int USE_ITEM_ID = 0;
    public const int USE_ITEM_TIME = 1;

    /// <summary>0: the item may start, 1: too many are at work, 2: one of its kind is.</summary>
    public int AddCheckUseItem(ItemData item)
    {
        if (!item.IsTimeType())
        {
            return 0;
        }
        if (useItem_.Size() >= state_[STATE_MOVE_ITEM].Get())
        {
            return 1;
        }
        return CheckUseItem(item.mainType_, item.subType_) != null ? 2 : 0;
    }

    public void AddUseItem(ItemData item)
    {
        if (AddCheckUseItem(item) == 0)
        {
            useItem_.Add([item.id_, item.GetEffectTime()]);
        }
    }

    /// <summary>The item of that kind that is at work, or null.</summary>
    public ItemData? CheckUseItem(int mainType, int subType)
    {
        foreach (int[] use in useItem_)
        {
            var item = Hub.itemList_[use[USE_ITEM_ID]];
            if (item.mainType_ == mainType && item.subType_ == subType)
            {
                return item;
            }
        }
        return null;
    }

    public ItemData? GetUseClerkItem(int subType) => CheckUseItem(ItemData.MAIN_TYPE_CLERK, subType);

    public ItemData? GetUseCustomerItem(int subType) => CheckUseItem(ItemData.MAIN_TYPE_CUSTOMER, subType);

    public ItemData? GetUseOtherItem(int subType) => CheckUseItem(ItemData.MAIN_TYPE_OTHER, subType);
}
