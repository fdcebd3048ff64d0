using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>All files of pictures.</summary>
public static class Archives
{
    public static IReadOnlyList<PictureArchive> All { get; } =
    [
        new("load", Load.Set) { Sample = Load.Sample },
        new("title", Title.Set),
        new("system", SystemPictures.Set),
        new("com", Com.Set),
        new("window", Window.Set),
        new("game", Game.Set),
        new("effect", Effect.Set),
        new("body", Customers.Set) { Sample = Customers.Sample },
        new("head", People.Heads),
        new("clerk", Clerks.Set) { Sample = Clerks.Sample },
        new("store_parts", StoreParts.Set) { Prefixes = ["SEB_"], Sample = StoreParts.Sample },
        new("store_equip", StoreEquip.Set) { Sample = StoreEquip.Sample },
        new("chip", Chip.Set),
        new SeasonArchive("season", SeasonChips.Everywhere, SeasonChips.In, StreetLooks.All),
        new("japan", Country.Chips),
        new("sugoroku_back", Board.Scenery),
        new("sugoroku_parts", Board.Parts),
        new("event", EventScenes.All) { Prefixes = ["RESEVENT_", "RESINVEST_"] },
        new("entry", Entry.Set),
        new("rival", Rivals.Set),
        new("friend", Friends.Set),
        new("dojo", Dojo.Set),
        new("contest", ContestSet.Set),
        new("stall", StallSet.Set),
        new("room", RoomSet.Set),
        new("garage", GarageSet.Set),
        new("news", News.Set),
        new("ranks", Ranks.Set),
        new("rally", RallySet.Set),
        new("ending", Ending.Set),
        new("staff", Staff.Set),
        new("kitchen", Kitchen.Scenes),
        new("guests", Kitchen.Guests),
        new("tasters", Kitchen.Tasters),
        new("fes", Festival.Set),
        new("gacha", Gacha.Set),
        new("balloon", new PictureSet()),
        new("zanvolib", Zanvolib.Set),
        Food.Bowls,
        new("noodles", Food.Noodles),
        new("soup_material", Food.SoupMaterials),
        new("topping", Food.Toppings),
        new("side_menu", Food.SideMenu),
        new("cook", new PictureSet()),
        new("arm", People.Arms),
        new("clerk_arm", People.Arms),
    ];
}
