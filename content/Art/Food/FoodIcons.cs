namespace Noren.Content.Art;

/// <summary>Everything that can be bought to cook with, in the order of its pictures and icons. New things go to the end of these lists or belong to a region.</summary>
public static class FoodIcons
{
    private const int RegionRoom = 10, RegionToppings = 90, RegionIngredients = 60;

    private static readonly (string Name, Action<Canvas> Icon) gap = ("", _ => { });

    private static readonly (string Name, Action<Canvas> Icon)[] toppings =
    [
        ("pork", ToppingIcons.Pork), ("egg", ToppingIcons.Egg), ("naruto", ToppingIcons.Naruto), ("seaweed", ToppingIcons.Seaweed), ("bamboo", ToppingIcons.Bamboo),
        ("spring_onion", ToppingIcons.SpringOnion), ("corn", ToppingIcons.Corn), ("prawn", MeatAndFishIcons.Prawn), ("butter", PantryIcons.Butter), ("bean_sprouts", VegetableIcons.BeanSprouts),
        ("spinach", VegetableIcons.Spinach), ("wood_ear", VegetableIcons.WoodEar), ("kimchi", VegetableIcons.Kimchi), ("garlic_slices", VegetableIcons.GarlicSlices), ("red_ginger", VegetableIcons.RedGinger),
        ("chili", IngredientIcons.Chili), ("soft_egg", MeatAndFishIcons.SoftEgg), ("quail_eggs", MeatAndFishIcons.QuailEggs), ("braised_pork", MeatAndFishIcons.BraisedPork), ("chicken", MeatAndFishIcons.Chicken),
        ("meatballs", MeatAndFishIcons.Meatballs), ("dumplings", ThingIcons.Dumplings), ("fried_prawn", MeatAndFishIcons.FriedPrawn), ("crab", MeatAndFishIcons.Crab), ("scallop", MeatAndFishIcons.Scallop),
        ("squid", MeatAndFishIcons.Squid), ("clam", MeatAndFishIcons.Clam), ("fish_cake", MeatAndFishIcons.FishCake), ("fried_tofu", PantryIcons.FriedTofu), ("tofu", PantryIcons.Tofu),
        ("cheese", PantryIcons.Cheese), ("tomato", VegetableIcons.Tomato), ("cabbage", VegetableIcons.Cabbage), ("carrot", VegetableIcons.Carrot), ("potato", VegetableIcons.Potato),
        ("pumpkin", VegetableIcons.Pumpkin), ("mushroom", IngredientIcons.Mushroom), ("enoki", VegetableIcons.Enoki), ("lemon", VegetableIcons.Lemon), ("basil", VegetableIcons.Basil),
        ("peanuts", VegetableIcons.Peanuts), ("sausage", MeatAndFishIcons.Sausage), ("bacon", MeatAndFishIcons.Bacon), ("croquette", PantryIcons.Croquette), ("rice_cake", PantryIcons.RiceCake),
        ("plum", VegetableIcons.Plum), ("wasabi", VegetableIcons.Wasabi), ("fish_flakes", MeatAndFishIcons.FishFlakes), ("leek", VegetableIcons.Leek), ("sesame", VegetableIcons.Sesame),
        ("beef", MeatAndFishIcons.Beef), ("rice_ball", ThingIcons.RiceBall), ("apple", VegetableIcons.Apple), ("cherries", NorthernIcons.Cherry), ("chrysanthemum", NorthernIcons.Chrysanthemum),
        ("smoked_pickle", NorthernIcons.SmokedRadish), ("rice_stick", NorthernIcons.RiceStick), ("leaf_fish_cake", NorthernIcons.LeafKamaboko), ("konjac", NorthernIcons.Konjac), ("sea_urchin", NorthernIcons.SeaUrchin),
        ("roe", NorthernIcons.Roe), ("ice", NorthernIcons.Ice), ("sparkler", NorthernIcons.Sparkler), ("gold_leaf", NorthernIcons.GoldLeaf), ("chick", NorthernIcons.Chick),
        ("golden_egg", NorthernIcons.GoldenEgg), ("grilled_squid", NorthernIcons.GrilledSquid), ("beef_tongue", NorthernIcons.BeefTongue), ("wild_greens", NorthernIcons.WildGreens), ("matsutake", NorthernIcons.Matsutake),
        ("oyster", NorthernIcons.Oyster), ("yuzu_peel", NorthernIcons.YuzuPeel), ("fried_chicken", NorthernIcons.FriedChicken), ("wonton", NorthernIcons.Wonton), ("octopus_sausage", MeatAndFishIcons.OctopusSausage),
    ];

    private static readonly (string Name, Action<Canvas> Icon)[] ingredients =
    [
        ("soy_sauce", IngredientIcons.SoySauce), ("miso", IngredientIcons.Miso), ("salt", IngredientIcons.Salt), ("pork_bone", IngredientIcons.Bone), ("dried_fish", IngredientIcons.Fish),
        ("garlic", IngredientIcons.Garlic), ("chili", IngredientIcons.Chili), ("mushroom", IngredientIcons.Mushroom), ("chicken", MeatAndFishIcons.WholeChicken), ("kelp", VegetableIcons.Kelp),
        ("sardines", MeatAndFishIcons.Sardines), ("fish_flakes", MeatAndFishIcons.FishFlakes), ("prawn", MeatAndFishIcons.Prawn), ("scallop", MeatAndFishIcons.Scallop), ("clam", MeatAndFishIcons.Clam),
        ("crab", MeatAndFishIcons.Crab), ("onion", VegetableIcons.Onion), ("leek", VegetableIcons.Leek), ("carrot", VegetableIcons.Carrot), ("cabbage", VegetableIcons.Cabbage),
        ("ginger", VegetableIcons.Ginger), ("apple", VegetableIcons.Apple), ("tomato", VegetableIcons.Tomato), ("corn", ToppingIcons.Corn), ("lemon", VegetableIcons.Lemon),
        ("milk", PantryIcons.Milk), ("butter", PantryIcons.Butter), ("cheese", PantryIcons.Cheese), ("curry", PantryIcons.Curry), ("sesame", VegetableIcons.Sesame),
        ("sake", PantryIcons.Sake), ("vinegar", PantryIcons.Vinegar), ("sugar", PantryIcons.Sugar), ("oil", PantryIcons.Oil), ("beef", MeatAndFishIcons.Beef),
        ("tea", VegetableIcons.Tea), ("tofu", PantryIcons.Tofu), ("potato", VegetableIcons.Potato), ("peanuts", VegetableIcons.Peanuts), ("plum", VegetableIcons.Plum),
        ("water", SignIcons.Drop), ("red_miso", c => IngredientIcons.Miso(c, Shu)), ("chicken_foot", NorthernIcons.ChickenFeet), ("sea_squirt", NorthernIcons.SeaSquirt), ("duck", NorthernIcons.Duck), ("hot_spring", NorthernIcons.HotSpring),
        ("white_soy_sauce", c => IngredientIcons.SoySauce(c, Amber)), ("back_fat", NorthernIcons.BackFat), ("sake_lees", NorthernIcons.SakeLees), ("flying_fish", NorthernIcons.FlyingFish), ("yuzu", NorthernIcons.Yuzu),
    ];

    /// <summary>Numbers that nobody uses yet have no name.</summary>
    public static readonly (string Name, Action<Canvas> Icon)[] Toppings = RegionArt.Continued(toppings, gap, RegionArt.Numbered(RegionToppings, RegionRoom, region => region.Toppings)),
        Ingredients = RegionArt.Continued(ingredients, gap, RegionArt.Numbered(RegionIngredients, RegionRoom, region => region.Ingredients));

    /// <summary>The sheet of icons in the order of the list.</summary>
    public static Animation Sheet((string Name, Action<Canvas> Icon)[] things) => Standard.IconSheet(22, 8, [.. things.Select(thing => Icons.Draw(thing.Icon, 20))]);
}
