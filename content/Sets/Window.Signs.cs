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
        ThingIcons.Book, ToolIcons.Ladle, ThingIcons.Star,
    ];

    private static readonly Action<Canvas>[] cards =
    [
        ThingIcons.Dice, ThingIcons.Dice, SignIcons.Cross, SignIcons.Fast, ThingIcons.Star, ThingIcons.Bowl, ThingIcons.Bag, ThingIcons.FuelCan, SignIcons.Arrow, SignIcons.Up, ThingIcons.Gift,
    ];

    private static PictureSet Signs => new()
    {
        { RESWINDOW_SEB_EX_SHOP_ICON, () => Standard.IconSheet(32, 8, [.. MedalGoods.Select(icon => Icons.Draw(icon, 28))]) },
        { RESWINDOW_SEB_BONUS_DAY, () => Animation.Still(Badges.Tag("DAY", Amber, Lettering.Tiny)) },
        { RESWINDOW_SEB_SOUP_STATE_FONT, () => Names(TasteIcons.Soup) },
        { RESWINDOW_SEB_SOUP_STATE_ICON, () => Small(TasteIcons.Soup, 11) },
        { RESWINDOW_SEB_NOODLES_TYPE_ICON, () => IconRow(13, IngredientIcons.Flour, SignIcons.Drop, TasteIcons.Noodles[2].Icon, TasteIcons.Noodles[3].Icon) },
        { RESWINDOW_SEB_NOODLES_STATE_ICON, () => Small(TasteIcons.Noodles, 14) },
        { RESWINDOW_SEB_PERCENT, () => Animation.Still(Digits.Draw("%", Cream)) },
        { RESWINDOW_SEB_RARE_STAR, () => Animation.Loop(12, Art.Signs.SmallStar(Amber), Art.Signs.SmallStar(Amber), Art.Signs.SmallStar(Cream)) },
        { RESWINDOW_SEB_NOODLWS_STATE_FONT_2, () => Names(TasteIcons.Noodles) },
        { RESWINDOW_SEB_COMPLETE, () => Animation.Still(Badges.Word("完成！", Amber, Lettering.Large)) },
        { RESWINDOW_SEB_GENRE_ICON, () => IconRow(14, ThingIcons.Bag, ToolIcons.CookingPot) },
        { RESWINDOW_SEB_RA_MEN_STATE_FONT, () => CentredNames(TasteIcons.Ramen) },
        { RESWINDOW_SEB_RA_MEN_STATE_ICON, () => Small(TasteIcons.Ramen, 16) },
        { RESWINDOW_SEB_CAUTION, () => Animation.Loop(8, Icons.Draw(SignIcons.Warning), new Stamp(Icons.Draw(SignIcons.Warning), 0, 1)) },
        { RESWINDOW_SEB_RA_MEN_STATE_BAD_ICON, () => Losses(TasteIcons.Ramen, 16) },
        { RESWINDOW_SEB_GREEN_ARROW, () => Animation.Frames(Hands.Arrow(2), Hands.Arrow(1), Hands.Arrow(3), Hands.Arrow(0)) },
        { RESWINDOW_SEB_BUILD_STORE_CHIP, () => Animation.Frames(PlanCell(Hinoki[3]), PlanCell(Cedar[2]), PlanCell(Steel[3])) },
        { RESWINDOW_SEB_BUILD_STORE_INFO_ICON, () => IconRow(10, PlaceIcons.Cook, PlaceIcons.Seat, ToolIcons.CookingPot) },
        { RESWINDOW_SEB_CLERK_STATUS_ICON, () => Animation.Frames(StaffRooms.Marks()) },
        { RESWINDOW_SEB_MATERIAL_EXP_GAUGE, () => Controls.Meter(80, 7, Amber) },
        { RESWINDOW_SEB_LV, () => Animation.Still(Badges.Word("Lv", Amber, Lettering.Tiny)) },
        { RESWINDOW_SEB_SKILL_OK, () => Animation.Still(Icons.Draw(SignIcons.Up, 14)) },
        { RESWINDOW_SEB_NEXT, () => Animation.Still(Badges.Tag("NEXT", Teal, Lettering.Tiny)) },
        { RESWINDOW_SEB_EXP_GAUGE, () => Controls.Meter(49, 6, Teal) },
        { RESWINDOW_SEB_CUSTOMER_ICON, () => IconRow(14, ThingIcons.MoneyBag, ThingIcons.Bowl, ThingIcons.Clock) },
        { RESWINDOW_SEB_STORE_INFO_MENU, () => Animation.Frames(((Action<Canvas>[])[PlaceIcons.Cook, ThingIcons.MenuStrip, PlaceIcons.House, PlaceIcons.Seat]).Select(HoppingIcon)) },
        { RESWINDOW_SEB_PLUS, () => Animation.Still(Icons.Draw(SignIcons.Plus, 11)) },
        { RESWINDOW_SEB_RANK_EXP_GAUGE, () => Controls.Meter(100, 8, Amber) },
        { RESWINDOW_SEB_REGION, () => Regions(62, 42) },
        { RESWINDOW_SEB_PREFECTURE, () => Animation.Frames(Lands.SelectMany(land => Enumerable.Range(0, PlacesOfRegion).Select(place => (Cel)Land(land, place, 62, 42)))) },
        { RESWINDOW_SEB_INVESTMENT_ICON, () => IconRow(14, investments) },
        { RESWINDOW_SEB_TOPPING_ICON, () => FoodIcons.Sheet(FoodIcons.Toppings) },
        { RESWINDOW_SEB_SOUP_MATERIAL_ICON, () => FoodIcons.Sheet(FoodIcons.Ingredients) },
        { RESWINDOW_SEB_MENU_CREATE_BUTTON_BACK, () => Animation.Frames(((Action<Canvas>[])[ThingIcons.Bag, ToolIcons.CookingPot, ThingIcons.Bowl, ToppingIcons.Naruto, PlaceIcons.Shop, PlaceIcons.Shop]).Select((icon, i) => (Cel)PictureKey(icon, ((Ramp[])[Hinoki, Amber, Shu, Sakura, Teal, Indigo])[i]))) },
        { RESWINDOW_SEB_MENU_CREATE_BUTTON_FONT, () => Animation.Frames(((string[])["めん", "スープ", "ラーメン", "トッピング", "めんの店", "もどる", "買う", "売る", "まとめて"]).Select(word => (Cel)Lettering.Small.Write(word, Sumi[0]).ToPicture())) },
        { RESWINDOW_SEB_MAIN_MENU_ITEM, () => Animation.Frames(((Action<Canvas>[])[ThingIcons.Bag, ThingIcons.Gift, ThingIcons.Gift, ThingIcons.Gift, SignIcons.Magnifier, ThingIcons.Dice, ThingIcons.Medal]).Select(icon => (Cel)Centred(Icons.Draw(icon, 24), 40, 27))) },
        { RESWINDOW_SEB_STOCK_FONT, () => Animation.Still(Badges.Word("所持", Cream)) },
        { RESWINDOW_SEB_CLOCK_ICON, () => Animation.Loop(10, Icons.Draw(ThingIcons.Clock, 14), new Stamp(Icons.Draw(ThingIcons.Clock, 14), 0, 1)) },
        { RESWINDOW_SEB_RIVAL_INFO_SET, () => IconRow(16, ThingIcons.Heart, ThingIcons.Star) },
        { RESWINDOW_SEB_CUSTOM_TEN_STAR, () => Animation.Loop(12, Icons.Draw(ThingIcons.Star, 11), Icons.Draw(SignIcons.Sparkle, 11)) },
        { RESWINDOW_SEB_RIVAL_FONT, () => Animation.Still(Badges.Tag("ライバル", Shu)) },
        { RESWINDOW_SEB_SUPER_RIVAL, () => Badges.Flashing("SUPER", Shu, Amber, Lettering.Tiny) },
        { RESWINDOW_SEB_LAUREL, () => Animation.Still(Icons.Draw(ThingIcons.Trophy, 14)) },
        { RESWINDOW_SEB_DIFFICULTY, () => Animation.Frames(Art.Signs.SmallStar(Shu), Art.Signs.SmallStar(Amber)) },
        { RESWINDOW_SEB_RALLY_INFO_SET, () => IconRow(16, ThingIcons.Heart, ThingIcons.Star) },
        { RESWINDOW_SEB_REGION_MINI, () => Regions(40, 27) },
        { RESWINDOW_SEB_BUNTING, () => Animation.Loop(8, Cel.FirstOf(Scenes.Bunting(228), 38, 14), Cel.FirstOf(Scenes.Bunting(228, 1), 38, 14)) },
        { RESWINDOW_SEB_PRIZE_FONT, () => Animation.Still(Badges.Word("賞品", Amber)) },
        { RESWINDOW_SEB_CLEAR, () => Animation.Still(Icons.Draw(SignIcons.Tick, 18)) },
        { RESWINDOW_SEB_COUNT_ICON, () => IconRow(12, ThingIcons.Ticket, ThingIcons.Clock) },
        { RESWINDOW_SEB_CONTINUE_NUM_2, () => Animation.Frames(Lettering.Small.Write("あと", Sumi[0]).ToPicture(), Lettering.Small.Write("こ", Sumi[0]).ToPicture()) },
        { RESWINDOW_SEB_COMPATI_ICON, () => Animation.Frames(Face(Indigo, 0), Face(Stone, 1), Face(Amber, 2), Face(Shu, 3)) },
        { RESWINDOW_SEB_NEW_RECORD, () => Badges.FlashingWord("新記録", Amber, Cream) },
        { RESWINDOW_SEB_REGULAR_STAR, () => Animation.Still(Icons.Draw(ThingIcons.Star, 12)) },
        { RESWINDOW_SEB_STORE_MENU_FONT, () => Animation.Frames(Lettering.Small.Write("売上", Teal[1]).ToPicture(), Lettering.Small.Write("費用", Shu[1]).ToPicture()) },
        { RESWINDOW_SEB_LOG_PAGE_FONT, () => Animation.Frames(Badges.Word("利益", Cream), Badges.Word("資金", Cream)) },
        { RESWINDOW_SEB_COMMAND_FINGER, () => Animation.Still(Controls.Pointer()) },
        { RESWINDOW_SEB_SOUP_FONT, () => Animation.Still(Lettering.Small.Write("スープ", Sumi[0]).ToPicture()) },
        { RESWINDOW_SEB_INVEST_BOOK, () => Animation.Still(Icons.Draw(ThingIcons.Clipboard, 40)) },
        { RESWINDOW_SEB_CHIEF_JUDGE, () => Animation.Still(Art.Signs.Dash()) },
        { RESWINDOW_SEB_INSTANT_ICON, () => IconRow(20, ThingIcons.Bag, ThingIcons.Cup) },
        { RESWINDOW_SEB_ROULETTE_FONT, () => Animation.Frames(Badges.Word("命中率", Cream), Badges.Word("ボーナス", Cream)) },
        { RESWINDOW_SEB_BUY_BUTTON, () => Animation.Still(Badges.Tag("買う", Shu, width: 38)) },
        { RESWINDOW_SEB_GENRE_ICON_CUSTOM, () => IconRow(14, IngredientIcons.Flour, ToolIcons.Ladle) },
        { RESWINDOW_SEB_MENU_NEW, () => Animation.Loop(8, NewBubble(Shu), NewBubble(Amber)) },
        { RESWINDOW_SEB_FIRE, () => Animation.Loop(5, Icons.Draw(SignIcons.Flame, 11), Icons.Draw(SignIcons.Flame, 11).Mirrored()) },
        { RESWINDOW_SEB_STRATEGY_GAUGE, () => Animation.Still(Icons.Draw(SignIcons.Flame, 40)) },
        { RESWINDOW_SEB_CLOCK_ITEM, () => Animation.Still(Icons.Draw(ThingIcons.Clock, 40)) },
        { RESWINDOW_SEB_CLOCK_MINI_ICON, () => Animation.Still(Icons.Draw(ThingIcons.Clock, 9)) },
        { RESWINDOW_SEB_RAMEN_SKILL_ICON, () => IconRow(16, ramenSkills) },
        { RESWINDOW_SEB_LEVEL_UP, () => Animation.Still(Badges.Word("LEVEL UP", Amber, Lettering.Tiny)) },
        { RESWINDOW_SEB_GRADE_CHECK, () => IconRow(14, SignIcons.Tick, SignIcons.Cross) },
        { RESWINDOW_SEB_RAMEN_TYPE_FONT, () => Animation.Frames(dishes.Select(dish => (Cel)Badges.Word(dish, Amber))) },
        { RESWINDOW_SEB_MENU_TYPE_ICON, () => IconRow(15, ThingIcons.Bowl, ThingIcons.Dumplings, ThingIcons.Cup) },
        { RESWINDOW_SEB_FES_STORE_NUMBER, () => Animation.Frames(Enumerable.Range(1, 4).Select(number => (Cel)Badges.Tag($"{number}", Shu, width: 14))) },
        { RESWINDOW_SEB_OWNER_FONT, () => Animation.Frames(Badges.Tag("YOU", Shu, Lettering.Tiny), Badges.Tag("友", Teal), Badges.Tag("客", Stone), Badges.Tag("敵", Indigo)) },
        { RESWINDOW_SEB_EVENT_ICON, () => IconRow(14, ThingIcons.Trophy, ThingIcons.Lantern, ThingIcons.Dice) },
        { RESWINDOW_SEB_FES_TIME, () => Animation.Still(Icons.Draw(ThingIcons.Clock, 9)) },
        { RESWINDOW_SEB_SUGOROKU_ERR_TIRE, () => IconRow(16, ThingIcons.Tyre, SignIcons.Drop, PlaceIcons.Sun, SignIcons.Sparkle) },
        { RESWINDOW_SEB_SUGOROKU_LOAD_ICON, () => IconRow(14, ThingIcons.Bowl, ThingIcons.FuelCan) },
        { RESWINDOW_SEB_SUGOROKU_CARD_ICON, () => IconRow(19, cards) },
        { RESWINDOW_SEB_SUGOROKU_STATE_ICON, () => IconRow(14, ThingIcons.Clock, ThingIcons.FuelCan, ThingIcons.Bag, ThingIcons.Coin) },
        { RESWINDOW_SEB_CARD_BASE, () => Animation.Still(Panels.Slot(27, Shu)) },
        { RESWINDOW_SEB_GOLD_RAMEN_CHANCE, () => Animation.Still(Badges.Tag("金チャンス", Amber)) },
        { RESWINDOW_SEB_CONNECTING, () => Badges.FlashingWord("通信中", Cream, Amber) },
        { RESWINDOW_SEB_FES_STAMP, () => Animation.Frames(Stamped("合格", Shu), Stamped("残念", Indigo)) },
        { RESWINDOW_SEB_FES_MEDAL, () => IconRow(20, ThingIcons.Medal, ThingIcons.Trophy, ThingIcons.Star) },
        { RESWINDOW_SEB_WAIRO_ICON, () => IconRow(28, ThingIcons.Medal, SignIcons.Bolt, ThingIcons.Medal, ThingIcons.Gift, ThingIcons.Book, PlaceIcons.Cook) },
        { RESWINDOW_SEB_NOTICE_BUNTING_L, () => Animation.Loop(10, Scenes.Bunting(34), Scenes.Bunting(34, 1)) },
        { RESWINDOW_SEB_NOTICE_BUNTING_R, () => Animation.Loop(10, Scenes.Bunting(34).Mirrored(), Scenes.Bunting(34, 1).Mirrored()) },
        { RESWINDOW_SEB_HALF_PRICE, () => Animation.Still(Badges.Tag("半額！", Shu, width: 36)) },
        { RESWINDOW_SEB_KEY_QUEST_KEY, () => Animation.Loop(10, Icons.Draw(ThingIcons.Key, 10), new Stamp(Icons.Draw(ThingIcons.Key, 10), 0, 1)) },
        { RESWINDOW_SEB_KEY_QUEST, () => Animation.Loop(10, IconBubble(ThingIcons.Key, Amber), IconBubble(ThingIcons.Key, Shu)) },
        { RESWINDOW_SEB_EVENT_BONUS, () => Animation.Still(Icons.Draw(PlaceIcons.People, 13)) },
        { RESWINDOW_SEB_CHECK, () => Animation.Still(Icons.Draw(SignIcons.Tick, 14)) },
        { RESWINDOW_SEB_COMBO, () => Animation.Still(Badges.Word("コンボ", Amber, Lettering.Large)) },
        { RESWINDOW_SEB_COMBO_BOX, () => Animation.Still(Panels.Ribbon(236, 20, Shu)) },
        { RESWINDOW_SEB_CUSTOM_LOCK, () => Animation.Still(Icons.Draw(ThingIcons.Lock, 14)) },
        { RESWINDOW_SEB_CUSTOM_LOCK_FONT, () => Animation.Still(Badges.Word("開くには", Cream)) },
        { RESWINDOW_SEB_FES_WAIT_FONT, () => Animation.Still(Badges.Word("お祭りの準備中", Amber)) },
        { RESWINDOW_SEB_KEY_QUEST_01, () => Animation.Still(IconBubble(ThingIcons.Key, Amber)) },
        { RESWINDOW_SEB_MAIN_MENU_MANAGE_ICON, () => Animation.Frames(((Action<Canvas>[])[ThingIcons.MoneyBag, ThingIcons.Scroll, ThingIcons.Trophy, ThingIcons.Medal, ThingIcons.Dice]).Select(icon => (Cel)Centred(Icons.Draw(icon, 24), 40, 27))) },
        { RESWINDOW_SEB_MATERIAL_BACK, () => Animation.Still(Panels.Paper(40, 48, Cedar[1], Cream[2])) },
        { RESWINDOW_SEB_MENU_NEW_01, () => Animation.Still(NewBubble(Shu)) },
        { RESWINDOW_SEB_MINI_ARROW, () => Animation.Still(Icons.Draw(SignIcons.Normal, 9)) },
        { RESWINDOW_SEB_RAMEN_COMPATI_FONT, () => Animation.Still(Badges.Word("相性", Amber, Lettering.Large)) },
        { RESWINDOW_SEB_RAMEN_CREATE_TYPE_FONT, () => Animation.Frames(dishes.Select(dish => (Cel)TopCentre(Lettering.Small.Write(dish, Sumi[0]).ToPicture()))) },
        { RESWINDOW_SEB_RANK_NUM, () => Animation.Frames(Enumerable.Range(1, 4).Select(place => (Cel)new Stamp(Badges.Word($"{place}位", place == 1 ? Amber : Cream, Lettering.Large), 0, 16))) },
        { RESWINDOW_SEB_REGION_GAUGE_0, () => Controls.Meter(32, 7, Shu) },
        { RESWINDOW_SEB_REGION_GAUGE_1, () => Controls.Meter(32, 7, Amber) },
        { RESWINDOW_SEB_SOUP_STATE_BAD_ICON, () => Losses(TasteIcons.Soup, 11) },
        { RESWINDOW_SEB_SOUP_STOCK_STATE_ARROW, () => Animation.Frames(((Ramp[])[Indigo, Teal, Leaf, Amber, Shu]).Select((ramp, step) => (Cel)Chevron(ramp, step))) },
        { RESWINDOW_SEB_STORE_INFO_FONT, () => Animation.Frames(((string[])["お店", "接客", "料理", "その他", "その他", "収入", "材料費", "給料"]).Select(word => (Cel)Badges.Word(word, Cream))) },
        { RESWINDOW_SEB_SUGOROKU_CAR_ICON, () => IconRow(19, PlaceIcons.Truck, ThingIcons.Engine, ThingIcons.FuelCan, ThingIcons.Tyre) },
        { RESWINDOW_SEB_SUGOROKU_CAR_STATE, () => IconRow(15, ThingIcons.Bag, ThingIcons.FuelCan, SignIcons.Drop, ThingIcons.Dice) },
        { RESWINDOW_SEB_SUGOROKU_ERR_BODY, () => IconRow(16, SignIcons.Flame, SignIcons.Turn, SignIcons.Aroma) },
    };

    private static readonly string[] dishes = ["ラーメン", "油そば", "つけ麺", "冷やし"];

    private static Animation IconRow(int size, params IEnumerable<Action<Canvas>> icons) => Animation.Frames(icons.Select(icon => (Cel)Icons.Draw(icon, size)));

    private static Animation Small((string Name, Ramp Ramp, Action<Canvas> Icon)[] tastes, int size) => IconRow(size, tastes.Select(taste => taste.Icon));

    /// <summary>Names that stand around the middle of their upper edge.</summary>
    private static Animation CentredNames((string Name, Ramp Ramp, Action<Canvas> Icon)[] tastes) =>
        Animation.Frames(tastes.Select(TasteIcons.Name).Select(name => (Cel)new Stamp(name, name.Width / 2, 0)));

    private static Animation Names((string Name, Ramp Ramp, Action<Canvas> Icon)[] tastes) => Animation.Frames(tastes.Select(taste => (Cel)TasteIcons.Name(taste)));

    /// <summary>The same icons in the colours of an evening.</summary>
    private static Animation Losses((string Name, Ramp Ramp, Action<Canvas> Icon)[] tastes, int size) =>
        Animation.Frames(tastes.Select(taste => (Cel)Icons.Draw(taste.Icon, size).Tinted(130, 140, 210)));

    /// <summary>Two pictures side by side between which code changes.</summary>
    private static Cel HoppingIcon(Action<Canvas> icon)
    {
        var picture = Icons.Draw(icon, 30);
        return Cel.FirstOf(new Picture(90, 40).Put(picture, 7, 6).Put(picture, 52, 4), 45, 40);
    }

    private static Picture Centred(Picture picture, int width, int height) =>
        new Picture(width, height).Put(picture, (width - picture.Width) / 2, (height - picture.Height) / 2);

    private static Stamp TopCentre(Picture picture) => new(picture, picture.Width / 2, 0);

    private static Picture PictureKey(Action<Canvas> icon, Ramp ramp) => Panels.Framed(97, 45, Cedar, ramp[3])
        .Put(Icons.Draw(icon, 22), 37, 3).Put(Icons.Draw(SignIcons.Sparkle, 10), 14, 8).Put(Icons.Draw(SignIcons.Sparkle, 8), 74, 12);

    /// <summary>A diamond of a shop's plan.</summary>
    private static Picture PlanCell(Ink ink)
    {
        var c = new Canvas(8, 4);
        c.Box(3, 0, 2, 4, ink);
        c.Box(1, 1, 6, 2, ink);
        return c.ToPicture();
    }

    private static Picture Face(Ramp ramp, int mood)
    {
        var c = new Canvas(15, 15);
        c.Body(c.Disc(7.5, 7.5, 7), ramp[3]);
        c.Box(4, 5, 1, 2, Sumi[0]);
        c.Box(10, 5, 1, 2, Sumi[0]);
        c.Fill(mood switch
        {
            0 => c.Stroke(.7, (4, 11.5), (7.5, 9.5), (11, 11.5)),
            1 => c.Stroke(.7, (5, 10.5), (10, 10.5)),
            2 => c.Stroke(.7, (4, 9.5), (7.5, 11.5), (11, 9.5)),
            _ => c.Ellipse(7.5, 9.8, 3.6, 2.8) & c.Where((_, y) => y > 9),
        }, mood == 3 ? Shu[0] : Sumi[0]);
        c.Line();
        return c.ToPicture();
    }

    private static Stamp NewBubble(Ramp ramp) => Windows.Balloon(28, 14, 14, Indigo).Put(Badges.Tag("NEW", ramp, Lettering.Tiny), 3, 2).OnItsFoot();

    private static Stamp IconBubble(Action<Canvas> icon, Ramp ramp) => Windows.Balloon(30, 20, 15, ramp).Put(Icons.Draw(icon, 15), 7, 2).OnItsFoot();

    private static Picture Chevron(Ramp ramp, int step)
    {
        var c = new Canvas(12, 8);
        double y = 6.5 - step * 1.2;
        c.Fill(c.Stroke(1.1, (1.5, 4 + (4 - y)), (6, y), (10.5, 4 + (4 - y))), ramp[3]);
        c.Line(1);
        return c.ToPicture();
    }

    /// <summary>A seal in a double frame.</summary>
    private static Stamp Stamped(string word, Ramp ramp)
    {
        var letters = Lettering.Large.Write(word, ramp[2], 2);
        var c = new Canvas(50, 24);
        c.Plate(0, 0, 50, 24, 3, ramp[2]);
        c.Plate(2, 2, 46, 20, 2, Cream[4]);
        c.Put(letters, (50 - letters.Width) / 2, (24 - letters.Height) / 2);
        return c.ToPicture().InTheMiddle();
    }

    /// <summary>The most prefectures that a region has.</summary>
    private const int PlacesOfRegion = 9;

    /// <summary>What each region is known for, in the order of their table: two mountains, then the land before them.</summary>
    private static string[][] Lands => [["snow-mountain", "mountain", "forest", "orchard", "onsen", "field", "rice-field"], .. RegionArt.All.Select(region => region.Land)];

    /// <summary>One of a region's prefectures: two things of the region's land in a light of its own.</summary>
    private static Picture Land(string[] land, int place, int width, int height)
    {
        Ink[] skies = [Indigo[4], Sakura[4], Amber[4], Teal[4], Shu[4], Indigo[3], Sakura[3], Skin[3], Cream[3]];
        int count = land.Length - 2;
        string[] pieces = [land[place / 2 % 2], land[place % 3 % 2], land[2 + place % count], land[2 + (place + 1 + place / count) % count]];
        return Panels.Framed(width, height, Cedar, Indigo[4]).Put(Country(pieces, width - 8, height - 8, skies[place]), 4, 4);
    }

    /// <summary>The regions of the country in the order of their table.</summary>
    private static Animation Regions(int width, int height)
    {
        string[][] regions = Lands;
        var sheet = new Picture(width * regions.Length, height);
        for (int i = 0; i < regions.Length; i++)
        {
            sheet.Put(Panels.Framed(width, height, Cedar, Indigo[4]).Put(Country(regions[i], width - 8, height - 8), 4, 4), i * width, 0);
        }
        return Animation.Still(Cel.FirstOf(sheet, width, height));
    }

    /// <summary>Pieces of landscape under a sky, mountains behind.</summary>
    private static Picture Country(string[] pieces, int width, int height, Ink? sky = null)
    {
        var picture = Pictures.Plain(width, height, sky ?? Indigo[4]).Put(Pictures.Plain(width, height / 2, Leaf[3]), 0, height - height / 2);
        for (int row = 0, next = 0; row < height / 6 + 3; row++)
        {
            for (int x = row % 2 * 12 - 12; x < width; x += 24, next++)
            {
                picture.Put(Landscape.Draw(pieces[row < 2 ? next % 2 : 2 + next * 3 % (pieces.Length - 2)]), x, height / 2 - 5 + 6 * row);
            }
        }
        return picture;
    }
}
