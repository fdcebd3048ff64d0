/*
 * Collects the signs that screens have in common: cursors, arrows, balloons, digits in several
 * colours, badges, and sheets of icons for items, trophies and skills. Set pairs each number with
 * a lambda that draws its animation or picture, mostly by handing a colour, a word or an icon
 * table to helpers such as NumberSets, Badges, Signs and Standard. The icon tables hold drawing
 * functions, which the lambdas run through Icons.Draw at the size a sheet needs. A table's order
 * decides the order of icons on its sheet, so new icons belong at the end.
 */
using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>Signs and digits of all screens.</summary>
internal static class Com
{
    /// <summary>
    /// Numbers of the two shortcut pictures, used twice in Set: where the pictures are registered
    /// and where the shortcut animation takes a part of 31 by 31 from each. Frame 0 of that
    /// animation is the normal look and frame 1 the pressed one. Both uses must go through these
    /// constants, since an animation that named another number would no longer refer to its sheet.
    /// </summary>
    private const int ShortcutSheet = 0, PressedShortcutSheet = 1;

    /// <summary>Icons of items, which tables name as their drawings are called.</summary>
    internal static readonly Action<Canvas>[] Items =
    [
        ThingIcons.Newspaper, ThingIcons.Cup, ThingIcons.Book, ItemIcons.Whetstone, ItemIcons.Sandals, ItemIcons.Dumbbell, ItemIcons.Headband, ItemIcons.Fan,
        ItemIcons.Chopsticks, ItemIcons.Candy, ItemIcons.Doll, ThingIcons.MoneyBag, ItemIcons.Shogi, ItemIcons.Shell, ItemIcons.Lamp, ItemIcons.Map,
        ItemIcons.Flute, ItemIcons.Drum, ItemIcons.Perfume, ThingIcons.Flask, ItemIcons.Toolbox, ItemIcons.Scale, ItemIcons.Scarecrow, ItemIcons.RedTicket,
        ItemIcons.SilverTicket, ItemIcons.GoldTicket, ItemIcons.SmallBottle, ItemIcons.GoldRim, ThingIcons.Clipboard, ItemIcons.Can, ThingIcons.MenuStrip, ThingIcons.Scroll,
        ItemIcons.Abacus, ItemIcons.Cube, ItemIcons.Incense, ToolIcons.SmallLadle, ToolIcons.Ladle, ItemIcons.Autograph, ItemIcons.WritingBrush, ItemIcons.Hourglass,
    ];

    /// <summary>Guests, bowls, noodles, soups, regulars, quality, rallies, wins, money, rank, the queue, rivals.</summary>
    private static readonly Action<Canvas>[] trophies =
    [
        PlaceIcons.People, ThingIcons.Bowl, IngredientIcons.Flour, ToolIcons.CookingPot, ThingIcons.Heart, ThingIcons.Star, ThingIcons.Medal, ThingIcons.Trophy,
        ThingIcons.MoneyBag, SignIcons.Up, ThingIcons.Clock, SignIcons.Flame,
    ];

    /// <summary>Richness, aroma, volume, less volume, charisma, difficulty, dearer, cheaper, taste, charm, costs.</summary>
    private static readonly Action<Canvas>[] finishingSkills =
    [
        ToolIcons.CookingPot, SignIcons.Aroma, ThingIcons.Bowl, SignIcons.Down, ThingIcons.Star, SignIcons.Tick, ThingIcons.MoneyBag, ThingIcons.Coin, SignIcons.Drop, ThingIcons.Heart, ItemIcons.Abacus,
    ];

    /// <summary>Soy, miso, pork bone, salt, the four dishes, women, men, fast eaters.</summary>
    private static readonly Action<Canvas>[] eventSkills =
    [
        IngredientIcons.SoySauce, IngredientIcons.Miso, IngredientIcons.Bone, IngredientIcons.Salt, ThingIcons.Bowl, PantryIcons.Oil, ItemIcons.Chopsticks, NorthernIcons.Ice,
        ThingIcons.Heart, ItemIcons.Dumbbell, SignIcons.Bolt,
    ];

    /// <summary>
    /// Each read builds a new set. The sheet of trophies takes its count from the table, but both
    /// skill sheets pass a literal 11, the present length of each table, so a longer table means
    /// looking at that number too. The rare star has six frames, numbered by the count of stars; as
    /// Math.Max keeps the count at 1 or more, frame 0 looks like frame 1, and frame 5 shows five.
    /// The casts to Cel are needed because Select would otherwise yield a sequence of the drawing's
    /// own type, to which no implicit conversion of single elements applies.
    /// </summary>
    public static PictureSet Set => new()
    {
        { RESCOM_SEB_CURSOR, () => new([Hands.OnMap(true), Hands.OnMap(false)]) },
        { RESCOM_SEB_FINGER_D, () => Hands.Nodding(Hands.Down, 0, -1) },
        { RESCOM_SEB_FINGER_R, () => Hands.Nodding(Hands.Right, -1, 0) },
        { RESCOM_SEB_FUKIDASHI_BASE, () => Balloons.Strip(Indigo) },
        { RESCOM_SEB_MAX, () => Animation.Still(Badges.Word("MAX", Amber)) },
        { RESCOM_SEB_SCROLL_ARROW, () => Animation.Frames(Enumerable.Range(0, 4).Select(way => (Cel)Hands.Arrow(way).InTheMiddle())) },
        { RESCOM_SEB_PUSH_BLINK, () => Hands.Nodding(Hands.Arrow(3).InTheMiddle(), 0, 1) },
        { RESCOM_SEB_NUM_RED, () => NumberSets.Full(Shu) },
        { RESCOM_SEB_NUM_YELLOW_2, () => NumberSets.Full(Amber) },
        { RESCOM_SEB_NUM_BLUE, () => NumberSets.Full(Teal) },
        { RESCOM_SEB_NUM_MINI, () => NumberSets.Mini(Amber, "?/L") },
        { RESCOM_SEB_RESEARCH_POINT_ICON, () => new([[Signs.Ground(16, Teal), new Stamp(Icons.Draw(ThingIcons.Flask, 14), -1, -1)], [Icons.Draw(ThingIcons.Medal)]]) },
        { RESCOM_SEB_NUM_MINI_GREEN, () => NumberSets.Mini(Leaf, "-+ 皿") },
        { RESCOM_SEB_NUM_MINI_RED, () => NumberSets.Mini(Shu, "-+") },
        { RESCOM_SEB_NUM_CLOCK, () => NumberSets.Mini(Amber, ":") },
        { RESCOM_SEB_CHANGE_CURSOR, () => Animation.Still(Signs.FourArrows().InTheMiddle()) },
        { RESCOM_SEB_EXCHANGE, () => Animation.Still(Signs.FourArrows().InTheMiddle()) },
        { RESCOM_SEB_FEELING_ICON, () => Animation.Frames(Signs.Feelings()) },
        { RESCOM_SEB_NUM_STOCK, () => NumberSets.Mini(Cream) },
        { RESCOM_SEB_SHORTCUT_ICON, () => Animation.Frames(Cel.Part(ShortcutSheet, 0, 0, 31, 31), Cel.Part(PressedShortcutSheet, 0, 0, 31, 31)) },
        { RESCOM_SEB_ROLL_MONEY, () => Signs.RollingCoin() },
        { RESCOM_SEB_SEASON, () => Animation.Frames(Signs.Seasons()) },
        { RESCOM_SEB_NUM_MINI_WHITE, () => NumberSets.Mini(Cream) },
        { RESCOM_SEB_NUM_EXP, () => NumberSets.Mini(Teal, "+") },
        { RESCOM_SEB_ITEM_ICON, () => Standard.IconSheet(22, 8, [.. Items.Select(item => Icons.Draw(item, 20))]) },
        { RESCOM_SEB_NUM_ITEM_TIME, () => NumberSets.Mini(Cream, ":") },
        { RESCOM_SEB_TEN, () => Animation.Frames(Badges.Word("点", Cream), Badges.Word("位", Cream), Badges.Word("杯", Cream), Badges.Word("玉", Cream), Icons.Draw(ThingIcons.Letter, 12)) },
        { RESCOM_SEB_TROPHY_ICON, () => Standard.IconSheet(18, trophies.Length, [.. trophies.Select(trophy => Icons.Draw(trophy, 18))]) },
        { RESCOM_SEB_HEARTS, () => Animation.Loop(4, Signs.Hearts(0).OnItsFoot(), Signs.Hearts(1).OnItsFoot(), Signs.Hearts(2).OnItsFoot()) },
        { RESCOM_SEB_NUM_RISE, () => NumberSets.Plain(Amber) },
        { RESCOM_SEB_NUM_FALL, () => NumberSets.Plain(Shu) },
        { RESCOM_SEB_UP_DOWN, () => Animation.Frames(Icons.Draw(SignIcons.Up, 10), Icons.Draw(SignIcons.Down, 10)) },
        { RESCOM_SEB_MAX_MINI, () => Badges.Flashing("MAX", Amber, Cream, Lettering.Tiny, height: 7) },
        { RESCOM_SEB_COMPATI_FONT, () => Animation.Still(Badges.Word("相性", Amber)) },
        { RESCOM_SEB_NUM_CLOCK_BLUE, () => NumberSets.Mini(Teal, ":") },
        { RESCOM_SEB_BONUS_WEEKLY, () => Badges.Flashing("特典", Teal, Amber, width: 26) },
        { RESCOM_SEB_SCROLL_THUMB, () => Standard.Column(Controls.ScrollThumb(Cedar), 3) },
        { RESCOM_SEB_SCROLL_THUMB_TOUCH, () => Standard.Column(Controls.ScrollThumb(Amber), 3) },
        { RESCOM_SEB_FINISH_SKILL_ICON, () => Standard.IconSheet(16, 11, [.. finishingSkills.Select(skill => Icons.Draw(skill))]) },
        { RESCOM_SEB_EVENT_SKILL_ICON, () => Standard.IconSheet(16, 11, [.. eventSkills.Select(skill => Icons.Draw(skill))]) },
        { RESCOM_SEB_BUILD_ICON_MINI, () => Signs.BuildKinds() },
        { RESCOM_SEB_COCO_TOUCH, () => Animation.Frames(Balloons.TouchHere(true), Balloons.TouchHere(false)) },
        { RESCOM_SEB_RARE_STAR, () => Animation.Frames(Enumerable.Range(0, 6).Select(stars => (Cel)Signs.Stars(Math.Max(stars, 1)))) },
        { RESCOM_SEB_SYSTEM_BALLOON, () => Balloons.Pieces(Indigo) },
        { RESCOM_SEB_BUILD_TYPE_ICON, () => Animation.Frames(Signs.BuildTypes.Select(type => (Cel)Icons.Draw(type, 12))) },
        { ShortcutSheet, "shortcuts", () => Shortcuts.Sheet(false) },
        { PressedShortcutSheet, "shortcuts_pressed", () => Shortcuts.Sheet(true) },
        { RESCOM_SEB_ICONS_12, () => Icons.Sheet(12) },
        { RESCOM_SEB_ICONS_14, () => Icons.Sheet(14) },
        { RESCOM_SEB_ICONS_16, () => Icons.Sheet(16) },
        { RESCOM_SEB_ICONS_20, () => Icons.Sheet(20) },
        { RESCOM_SEB_PAD_BUTTONS, () => Animation.Frames(ControllerKeys.Hints()) },
        { RESCOM_SEB_GAMEPAD, () => Animation.Still(Gamepad.Draw()) },
    };
}
