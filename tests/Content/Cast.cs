using Noren.Content.Art;
using Noren.Content.Drawing;
using static Noren.Content.Drawing.Palette;

namespace Noren.Tests;

/// <summary>The people and icons of the sheet.</summary>
internal static class Cast
{
    public static readonly Person[] People =
    [
        new() { Torso = "suit", Cloth = Indigo, Second = Shu },
        new() { Head = "bob", Torso = "sailor", Cloth = Indigo, Trousers = Skin },
        new() { Head = "bun", Torso = "kimono", Cloth = Sakura, Second = Amber, Hair = Steel },
        new() { Head = "tail", Torso = "dots", Cloth = Teal, Hair = Cedar, Trousers = Skin },
        new() { Head = "elder", Torso = "collar", Cloth = Cedar, Hair = Steel, Trousers = Sumi },
        new() { Head = "perm", Torso = "apron", Cloth = Shu, Second = Sakura, Hair = Cedar },
        new() { Head = "cap", Torso = "overall", Cloth = Amber, Second = Amber, Hat = Leaf },
        new() { Head = "spiky", Torso = "stripe", Cloth = Leaf },
        new() { Head = "band", Torso = "happi", Cloth = Indigo, Second = Shu },
        new() { Head = "kerchief", Torso = "apron", Cloth = Indigo, Second = Shu, Hat = Indigo, Hair = Cedar },
        new() { Torso = "dots", Cloth = Sakura, Hair = Amber, Trousers = Cedar },
        new() { Head = "bob", Torso = "kimono", Cloth = Indigo, Second = Shu, Hair = Shu },
        new() { Head = "elder", Torso = "kimono", Cloth = Amber, Second = Cedar, Hair = Skin },
    ];

    public static readonly Action<Canvas>[] Icons =
    [
        ToppingIcons.Pork, ToppingIcons.Egg, ToppingIcons.Naruto, ToppingIcons.Seaweed, ToppingIcons.Bamboo, ToppingIcons.SpringOnion, ToppingIcons.Corn,
        IngredientIcons.Flour, IngredientIcons.SoySauce, IngredientIcons.Miso, IngredientIcons.Salt, IngredientIcons.Bone, IngredientIcons.Fish,
        IngredientIcons.Garlic, IngredientIcons.Chili, IngredientIcons.Mushroom, ToolIcons.CookingPot, ToolIcons.Ladle, ToolIcons.Knife,
        ThingIcons.Coin, ThingIcons.Medal, ThingIcons.Trophy, ThingIcons.Star, ThingIcons.Heart, ThingIcons.Dice, ThingIcons.Book, ThingIcons.Scroll, ThingIcons.Gift,
    ];

    /// <summary>Two strands from the mouth down, chopsticks and the hand that holds them, for somebody who sits.</summary>
    public static Stamp NoodlesOnChopsticks() => new(Pictures.OfGrid(
    [
        "n.h........",
        "n.CC.......",
        "n.h.CC.....",
        "n.h...CC...",
        "........ff.",
        "........ffK",
        "........KK.",
    ], Letters.Common.With("n", Hinoki, 4).With("K", Skin, 0)), 5, 13);
}
