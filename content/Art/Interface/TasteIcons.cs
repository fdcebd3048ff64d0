namespace Noren.Content.Art;

/// <summary>What soups, noodles and bowls are judged by.</summary>
public static class TasteIcons
{
    /// <summary>Soy, miso, pork bone, salt, seafood, umami, aroma, richness.</summary>
    public static readonly (Ramp Ramp, Action<Canvas> Icon)[] Soup =
    [
        (Shu, IngredientIcons.SoySauce), (Cedar, IngredientIcons.Miso), (Sakura, IngredientIcons.Bone), (Indigo, IngredientIcons.Salt),
        (Teal, IngredientIcons.Fish), (Amber, ThingIcons.Star), (Leaf, SignIcons.Aroma), (Cedar, ToolIcons.CookingPot),
    ];

    /// <summary>Richness, aroma, volume, charisma.</summary>
    public static readonly Action<Canvas>[] Ramen = [ToolIcons.CookingPot, SignIcons.Aroma, ThingIcons.Bowl, ThingIcons.Star];

    /// <summary>Of noodles, as their shape.</summary>
    public static void Thickness(Canvas c)
    {
        c.Fill(c.Stroke(.8, (2, 3), (14, 3)), Hinoki[3]);
        c.Fill(c.Stroke(1.5, (2.5, 7), (13.5, 7)), Hinoki[3]);
        c.Fill(c.Stroke(2.2, (3, 12), (13, 12)), Hinoki[3]);
    }

    public static void Shape(Canvas c) => c.Body(c.Stroke(1.8, (2.5, 9), (5, 4), (8, 8), (11, 12), (13.5, 7)), Hinoki[3]);
}
