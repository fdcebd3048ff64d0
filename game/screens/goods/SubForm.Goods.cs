namespace form;

/// <summary>Opening where things are bought and used: the grocer's stall and the back room.</summary>
public partial class SubForm
{
    public const int FOOD_SHOP_TAB_NOODLE = 0, FOOD_SHOP_TAB_SOUP = 1, FOOD_SHOP_TAB_TOPPING = 2;

    /// <summary>What stands in the back room: everything, what is on sale, and what is good for one clerk or one bowl.</summary>
    public const int ITEM_LIST_TYPE_LIST = 0, ITEM_LIST_TYPE_SHOP = 1, ITEM_LIST_TYPE_USE_CLERK = 2, ITEM_LIST_TYPE_USE_RAMEN = 3;

    /// <summary>Opens the grocer's stall.</summary>
    /// <param name="type">One of <c>FOOD_SHOP_TAB_</c>.</param>
    public static SubForm CreateFoodShop(int type) => new GrocerScreen(type).Open();

    public static SubForm CreateItemShop() => new(TYPE_ITEM_LIST) { mode_ = ITEM_LIST_TYPE_SHOP };

    /// <summary>What can help a clerk.</summary>
    public static SubForm CreateUseItemClerk(Clerk c) => new(TYPE_ITEM_LIST) { mode_ = ITEM_LIST_TYPE_USE_CLERK, clerk_ = c };

    public static SubForm CreateUseItemRamen(RamenRecipe recipe) => new(TYPE_ITEM_LIST) { mode_ = ITEM_LIST_TYPE_USE_RAMEN, ramenRecipe_ = recipe };
}
