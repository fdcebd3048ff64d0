using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>Icons and words in windows.</summary>
internal static partial class Window
{
    private static readonly Action<Canvas>[] investments =
    [
        PlaceIcons.People, ThingIcons.Clipboard, PlaceIcons.Shop, IngredientIcons.Flour, ToolIcons.CookingPot, ToppingIcons.Pork, ThingIcons.Bowl, SignIcons.Drop,
        PlaceIcons.Sun, PlaceIcons.House, PlaceIcons.Cook, ThingIcons.Lantern, PlaceIcons.Person, SignIcons.Bolt,
    ];

    /// <summary>Grading, taste, charm, women, men, fast eating, costs, prices, guests, interest, dash, business.</summary>
    private static readonly Action<Canvas>[] ramenSkills =
    [
        ThingIcons.Medal, SignIcons.Drop, ThingIcons.Heart, NorthernIcons.Cherry, ItemIcons.Dumbbell, SignIcons.Bolt, ItemIcons.Abacus, ThingIcons.MoneyBag, PlaceIcons.People,
        SignIcons.Magnifier, SignIcons.Fast, ThingIcons.Coin,
    ];

    /// <summary>The goods of the medal shop; tables name them as their drawings are called.</summary>
    internal static readonly Action<Canvas>[] MedalGoods =
    [
        PlaceIcons.Shop, ThingIcons.Flask, PlaceIcons.Door, ThingIcons.Bowl, ThingIcons.Gift, ThingIcons.MoneyBag, SignIcons.Up, ThingIcons.Dice, ThingIcons.Clipboard,
        ThingIcons.Book, ToolIcons.Ladle, ThingIcons.Star, ThingIcons.Scroll,
    ];

    private static readonly Action<Canvas>[] cards =
    [
        ThingIcons.Dice, ThingIcons.Dice, SignIcons.Cross, SignIcons.Fast, ThingIcons.Star, ThingIcons.Bowl, ThingIcons.Bag, ThingIcons.FuelCan, SignIcons.Arrow, SignIcons.Up, ThingIcons.Gift,
    ];

    private static PictureSet Signs => new()
    {
        { RESWINDOW_SEB_SOUP_STATE_ICON, () => IconRow(11, TasteIcons.Soup.Select(taste => taste.Icon)) },
        { RESWINDOW_SEB_NOODLES_TYPE_ICON, () => IconRow(13, IngredientIcons.Flour, SignIcons.Drop, TasteIcons.Thickness, TasteIcons.Shape) },
        { RESWINDOW_SEB_RARE_STAR, () => Animation.Loop(12, Art.Signs.SmallStar(Amber), Art.Signs.SmallStar(Amber), Art.Signs.SmallStar(Cream)) },
        { RESWINDOW_SEB_COMPLETE, () => Animation.Still(Badges.Word("完成！", Amber, Lettering.Large)) },
        { RESWINDOW_SEB_RA_MEN_STATE_ICON, () => IconRow(16, TasteIcons.Ramen) },
        { RESWINDOW_SEB_BUILD_STORE_CHIP, () => Animation.Frames(PlanCell(Hinoki[3]), PlanCell(Cedar[2]), PlanCell(Steel[3])) },
        { RESWINDOW_SEB_BUILD_STORE_INFO_ICON, () => IconRow(10, PlaceIcons.Cook, PlaceIcons.Seat, ToolIcons.CookingPot) },
        { RESWINDOW_SEB_CLERK_STATUS_ICON, () => Animation.Frames(StaffRooms.Marks()) },
        { RESWINDOW_SEB_CUSTOMER_ICON, () => IconRow(14, ThingIcons.MoneyBag, ThingIcons.Bowl, ThingIcons.Clock) },
        { RESWINDOW_SEB_PREFECTURE, () => Animation.Frames(StreetLooks.All.Select((_, prefecture) => (Cel)Panels.Framed(62, 42, Cedar, Indigo[4]).Put(Postcards.Small(prefecture), 4, 4))) },
        { RESWINDOW_SEB_INVESTMENT_ICON, () => IconRow(14, investments) },
        { RESWINDOW_SEB_TOPPING_ICON, () => FoodIcons.Sheet(FoodIcons.Toppings) },
        { RESWINDOW_SEB_SOUP_MATERIAL_ICON, () => FoodIcons.Sheet(FoodIcons.Ingredients) },
        { RESWINDOW_SEB_RIVAL_INFO_SET, () => IconRow(16, ThingIcons.Heart, ThingIcons.Star) },
        { RESWINDOW_SEB_DIFFICULTY, () => Animation.Frames(Art.Signs.SmallStar(Shu), Art.Signs.SmallStar(Amber)) },
        { RESWINDOW_SEB_REGULAR_STAR, () => Animation.Still(Icons.Draw(ThingIcons.Star, 12)) },
        { RESWINDOW_SEB_INSTANT_ICON, () => IconRow(20, ThingIcons.Bag, ThingIcons.Cup) },
        { RESWINDOW_SEB_CLOCK_MINI_ICON, () => Animation.Still(Icons.Draw(ThingIcons.Clock, 9)) },
        { RESWINDOW_SEB_RAMEN_SKILL_ICON, () => IconRow(16, ramenSkills) },
        { RESWINDOW_SEB_SUGOROKU_ERR_TIRE, () => IconRow(16, ThingIcons.Tyre, SignIcons.Drop, PlaceIcons.Sun, SignIcons.Sparkle) },
        { RESWINDOW_SEB_SUGOROKU_CARD_ICON, () => IconRow(19, cards) },
        { RESWINDOW_SEB_CARD_BASE, () => Animation.Still(Panels.Slot(27, Shu)) },
        { RESWINDOW_SEB_SUGOROKU_CAR_ICON, () => IconRow(19, PlaceIcons.Truck, ThingIcons.Engine, ThingIcons.FuelCan, ThingIcons.Tyre) },
        { RESWINDOW_SEB_SUGOROKU_ERR_BODY, () => IconRow(16, SignIcons.Flame, SignIcons.Turn, SignIcons.Aroma) },
    };

    private static Animation IconRow(int size, params IEnumerable<Action<Canvas>> icons) => Animation.Frames(icons.Select(icon => (Cel)Icons.Draw(icon, size)));

    /// <summary>A diamond of a shop's plan.</summary>
    private static Picture PlanCell(Ink ink)
    {
        var c = new Canvas(8, 4);
        c.Box(3, 0, 2, 4, ink);
        c.Box(1, 1, 6, 2, ink);
        return c.ToPicture();
    }
}
