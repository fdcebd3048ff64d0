namespace Noren.Content.Art;

/// <summary>What soups, noodles and bowls are judged by.</summary>
public static class TasteIcons
{
    /// <summary>Soy, miso, pork bone, salt, seafood, umami, aroma, richness.</summary>
    public static readonly (string Name, Ramp Ramp, Action<Canvas> Icon)[] Soup =
    [
        ("醤油", Shu, IngredientIcons.SoySauce), ("味噌", Cedar, IngredientIcons.Miso), ("豚骨", Sakura, IngredientIcons.Bone), ("塩", Indigo, IngredientIcons.Salt),
        ("魚介", Teal, IngredientIcons.Fish), ("うま味", Amber, ThingIcons.Star), ("香り", Leaf, SignIcons.Aroma), ("コク", Cedar, ToolIcons.CookingPot),
    ];

    /// <summary>Flavour, firmness, thickness, shape.</summary>
    public static readonly (string Name, Ramp Ramp, Action<Canvas> Icon)[] Noodles =
        [("風味", Leaf, IngredientIcons.Flour), ("コシ", Shu, Firmness), ("太さ", Cedar, Thickness), ("形", Indigo, Shape)];

    /// <summary>Richness, aroma, volume, charisma.</summary>
    public static readonly (string Name, Ramp Ramp, Action<Canvas> Icon)[] Ramen =
        [("コク", Cedar, ToolIcons.CookingPot), ("香り", Leaf, SignIcons.Aroma), ("ボリューム", Shu, ThingIcons.Bowl), ("カリスマ", Amber, ThingIcons.Star)];

    /// <summary>The name in plain letters, held by its upper left corner. Long names stand closer.</summary>
    public static Picture Name((string Name, Ramp Ramp, Action<Canvas> Icon) taste) =>
        Lettering.Small.Write(taste.Name, taste.Ramp[1], taste.Name.Length > 4 ? -2 : 0).ToPicture();

    /// <summary>A spring that is pressed.</summary>
    private static void Firmness(Canvas c)
    {
        c.Fill(c.Stroke(1.3, (3, 2.5), (13, 4.5), (3, 6.5), (13, 8.5), (3, 10.5), (13, 12.5)), Hinoki[3]);
        c.Box(2, 13, 12, 2, Shu[2]);
    }

    private static void Thickness(Canvas c)
    {
        c.Fill(c.Stroke(.8, (2, 3), (14, 3)), Hinoki[3]);
        c.Fill(c.Stroke(1.5, (2.5, 7), (13.5, 7)), Hinoki[3]);
        c.Fill(c.Stroke(2.2, (3, 12), (13, 12)), Hinoki[3]);
    }

    private static void Shape(Canvas c) => c.Body(c.Stroke(1.8, (2.5, 9), (5, 4), (8, 8), (11, 12), (13.5, 7)), Hinoki[3]);
}
