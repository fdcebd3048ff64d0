namespace form;

/// <summary>The small pictures of what ranks allow.</summary>
internal static class UpgradeIcons
{
    private static readonly Dictionary<int, Icon> icons_ = new()
    {
        [Rank.TYPE_THICK_LIMIT_UP] = Icon.Flour, [Rank.TYPE_THICK_LIMIT_DOWN] = Icon.Chopsticks, [Rank.TYPE_SOUP_MATERIAL_UP] = Icon.CookingPot,
        [Rank.TYPE_TOPPING_UP] = Icon.Egg, [Rank.TYPE_POINT_UP] = Icon.Flask, [Rank.TYPE_EXTENSION] = Icon.House, [Rank.TYPE_STORE_ADD] = Icon.Shop,
        [Rank.TYPE_LINE_FLOOR] = Icon.People, [Rank.TYPE_ROAD_UPGRADE] = Icon.Truck, [Rank.TYPE_INVEST_UP] = Icon.Scroll, [Rank.TYPE_STRATEGY_UP] = Icon.Flame,
        [Rank.TYPE_MOVE_ITEM_UP] = Icon.Hourglass, [Rank.TYPE_MAP_CHIP] = Icon.Tree, [Rank.TYPE_RAMEN_OIL] = Icon.Bowl, [Rank.TYPE_RAMEN_TUKE] = Icon.Bowl,
        [Rank.TYPE_RAMEN_HIYASHI] = Icon.Bowl, [Rank.TYPE_RECRUIT] = Icon.Letter, [Rank.TYPE_MAIN_STORE_LVUP] = Icon.Shop, [Rank.TYPE_EVENT_MEMBER] = Icon.Cook,
        [Rank.TYPE_STAMINA_UP] = Icon.Bolt,
    };

    public static Icon Of(Rank.Data bonus) => icons_.GetValueOrDefault(bonus.GetTypeA(), Icon.Flame);
}
