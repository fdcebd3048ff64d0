namespace Noren.Content.Sets;

/// <summary>All files of pictures.</summary>
public static class Archives
{
    public static IReadOnlyList<PictureArchive> All { get; } =
    [
        new("load", "RESLOAD_", Load.Set) { Sample = Load.Sample },
        new("title", "RESTITLE_", Title.Set),
        new("system", "RESSYSTEM_", SystemPictures.Set),
        new("com", "RESCOM_SEB_", Com.Set),
        new("window", "RESWINDOW_SEB_", Window.Set),
        new("game", "RESGAME_SEB_", Game.Set),
        new("effect", "RESEFFECT_SEB_", Effect.Set),
        new("body", "RESBODY_SEB_", Customers.Set) { Sample = Customers.Sample },
        new("head", null, People.Heads),
        new("clerk", "RESCLERK_SEB_", Clerks.Set) { Sample = Clerks.Sample },
        new("store_parts", "SEB_", StoreParts.Set) { Sample = StoreParts.Sample },
        new("store_equip", null, StoreEquip.Set) { Sample = StoreEquip.Sample },
        new("chip", null, Chip.Set),
        new SeasonArchive("season", SeasonChips.Set),
        new("japan", null, Country.Chips),
        new("mini_japan", null, Country.Regions) { Text = ("map.map", workshop => new Tables.RegionMap(workshop).ToText()) },
        new("sugoroku_back", null, Board.Scenery),
        new("sugoroku_parts", "RESSUGOROKU_PARTS_", Board.Parts),
        new("event", "RESEVENT_SEB_", EventScenes.All),
        new("rally", "RESRALLY_", Competitions.Rally),
        new("fes", "RESFES_", Competitions.Festival),
        new("gacha", "RESGACHA_SEB_", Gacha.Set),
        new("balloon", null, new PictureSet()),
        new("lineup", null, new PictureSet()),
        new("t", null, new PictureSet()),
        new("zanvolib", null, Zanvolib.Set),
        Food.Bowls,
        new("noodles", null, Food.Noodles),
        new("soup_material", null, Food.SoupMaterials),
        new("topping", null, Food.Toppings),
        new("side_menu", null, Food.SideMenu),
        new("cook", "RESCOOK_SEB_", Cook.Set) { Sample = Cook.Sample },
        new("arm", null, People.Arms),
        new("clerk_arm", null, People.Arms),
    ];
}
