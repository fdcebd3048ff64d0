namespace form;

/// <summary>Opening where things are bought and used: the grocer's stall, the player's own things, the item shop.</summary>
public partial class SubForm
{
    public const int FOOD_SHOP_TAB_NOODLE = 0, FOOD_SHOP_TAB_SOUP = 1, FOOD_SHOP_TAB_TOPPING = 2;

    /// <summary>Opens the grocer's stall.</summary>
    /// <param name="type">One of <c>FOOD_SHOP_TAB_</c>.</param>
    public static SubForm CreateFoodShop(int type) => new GrocerScreen(type).Open();
}
