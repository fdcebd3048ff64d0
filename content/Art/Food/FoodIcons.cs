namespace Noren.Content.Art;

/// <summary>The icons of everything that can be bought to cook with, in the order in which the sheets have them.</summary>
public static class FoodIcons
{
    public static readonly Action<Canvas>[] Toppings = [ToppingIcons.Pork, ToppingIcons.Egg, ToppingIcons.Naruto, ToppingIcons.Seaweed, ToppingIcons.Bamboo, ToppingIcons.SpringOnion, ToppingIcons.Corn];

    public static readonly Action<Canvas>[] Ingredients = [IngredientIcons.SoySauce, IngredientIcons.Miso, IngredientIcons.Salt, IngredientIcons.Bone, IngredientIcons.Fish, IngredientIcons.Garlic, IngredientIcons.Chili, IngredientIcons.Mushroom];
}
