namespace form;

/// <summary>The grocer, who trades in everything that is cooked with.</summary>
public partial class SubForm
{
    public const int FOOD_SHOP_TAB_NOODLE = 0, FOOD_SHOP_TAB_SOUP = 1, FOOD_SHOP_TAB_TOPPING = 2;

    /// <summary>Whether the player buys or sells; then the list of goods.</summary>
    public const int FOOD_SHOP_PRO_MODE_SELECT = 0, FOOD_SHOP_PRO_LIST_SELECT = 1;

    /// <summary>Opens the shop where the player can buy at once.</summary>
    /// <param name="type">One of <c>FOOD_SHOP_TAB_</c>.</param>
    public static SubForm CreateFoodShop(int type) => new(TYPE_FOOD_SHOP) { page_ = type, processStep_ = FOOD_SHOP_PRO_LIST_SELECT };
}
