using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>Kitchen equipment, each piece facing the lower left and then turned to the lower right.</summary>
internal static class StoreEquip
{
    /// <summary>Pictures that mark places: code puts pots, baskets and bowls on them, menus show the pictures themselves.</summary>
    private const int Pot = 50, LowPot = RESSTORE_EQUIP_IMG_POT_LOW, TallPot = RESSTORE_EQUIP_IMG_POT_TALL, Basket = 53, Bowl = 54, Soup = 55;

    private const int Depth = -100, Clerk = -200, SideOrder = -500, First = 5, RegionPieces = 60, RegionRoom = 5;

    public static PictureSet Set
    {
        get
        {
            var set = new PictureSet
            {
                { RESSTORE_EQUIP_SEB_POT, () => PotOf(5.5, 10) },
                { RESSTORE_EQUIP_SEB_POT + 1, () => PotOf(5.5, 7) },
                { RESSTORE_EQUIP_SEB_POT + 2, () => PotOf(7, 13) },
                { RESSTORE_EQUIP_SEB_BASKET, () => Animation.Frames(Enumerable.Range(0, 4).Select(step => (Cel)Equipment.Basket(step))) },
                { RESSTORE_EQUIP_SEB_BOWL, () => Animation.Still(Cel.Part(Bowl, -6, -9, 12, 9)) },
                { Pot, "pot", () => Equipment.SoupPot(5.5, 10, Amber).Picture },
                { LowPot, "low_pot", () => Equipment.SoupPot(5.5, 7, Amber).Picture },
                { TallPot, "tall_pot", () => Equipment.SoupPot(7, 13, Amber).Picture },
                { Basket, "basket", () => Equipment.Basket(0).Picture },
                { Bowl, "bowl", () => Tools.Bowl(Shu) },
                { Soup, "soup", Equipment.Soup },
            };
            for (int i = 0; i < pieces.Length; i++)
            {
                Add(First + 2 * i, pieces[i]);
            }
            foreach (var (number, piece) in RegionArt.Numbered(0, RegionRoom, region => region.Equipment))
            {
                Add(RegionPieces + 2 * number, piece);
            }
            return set;

            void Add(int number, KitchenPiece piece)
            {
                set.Add(number, () => Draw(piece, false));
                set.Add(number + 1, () => Draw(piece, true));
                set.Name(number, piece.Name);
            }
        }
    }

    /// <summary>All pieces in the order of their numbers.</summary>
    private static readonly KitchenPiece[] pieces =
    [
        new("stove with one pot", 1, (t, _) => Equipment.Stove(t, Steel), (Pot, 15, 7, 13)),
        new("stove with two pots", 1, (t, _) => Equipment.Stove(t, Steel), (TallPot, 9, 7, 13), (LowPot, 22, 7, 13)),
        new("red stove", 1, (t, _) => Equipment.Stove(t, Shu), (TallPot, 8, 7, 13), (TallPot, 22, 7, 13)),
        new("golden stove", 1, (t, _) => Equipment.Stove(t, Amber), (Pot, 6, 7, 13), (LowPot, 15, 7, 13), (Pot, 24, 7, 13)),
        new("boiler for one", 1, (t, _) => Equipment.Boiler(t, Steel), (Basket, 14, 7, 14)),
        new("boiler for two", 1, (t, _) => Equipment.Boiler(t, Steel), (Basket, 9, 7, 14), (Basket, 20, 7, 14)),
        new("boiler for three", 1, (t, _) => Equipment.Boiler(t, Indigo), (Basket, 6, 7, 14), (Basket, 14, 7, 14), (Basket, 22, 7, 14)),
        new("worktop for two", 1, (t, _) => Equipment.Worktop(t, Steel), (Bowl, 9, 8, 14), (Bowl, 20, 8, 14)),
        new("worktop for four", 1, (t, _) => Equipment.Worktop(t, Hinoki), (Bowl, 9, 4, 14), (Bowl, 22, 4, 14), (Bowl, 8, 11, 14), (Bowl, 21, 11, 14)),
        new("dumpling pan", 1, (t, _) => Equipment.DumplingPan(t)) { HasClerk = true },
        new("rice cooker", 1, (t, _) => Equipment.RiceCooker(t)) { HasClerk = true },
        new("fryer", 1, (t, _) => Equipment.Fryer(t)) { HasClerk = true },
        new("water dispenser", 4, (t, frame) => Equipment.Dispenser(t, Indigo, Teal, 4 - frame)),
        new("beer tap", 4, (t, frame) => Equipment.Dispenser(t, Shu, Amber, 4 - frame)),
        new("fridge", 1, (t, _) => Equipment.Fridge(t)),
        new("bench", 1, (t, _) => Equipment.Bench(t, Shu)) { HasClerk = true, IsSeat = true },
        new("bookshelf", 1, (t, _) => Equipment.Bookshelf(t)) { HasClerk = true },
        new("lucky cat", 1, (t, _) => Equipment.LuckyCat(t)) { HasClerk = true },
        new("fan", 4, Equipment.Fan) { HasClerk = true },
        new("television", 2, Equipment.Television) { HasClerk = true },
        new("aquarium", 4, Equipment.Aquarium) { HasClerk = true },
        new("stone cat", 1, (t, _) => Equipment.StoneCat(t)) { HasClerk = true },
        new("thunder boiler", 1, (t, _) => Equipment.ThunderBoiler(t), (Basket, 6, 7, 14), (Basket, 14, 7, 14), (Basket, 22, 7, 14)),
    ];

    /// <summary>A pot held by its foot, the broth in it and its steam; code picks the level of the broth.</summary>
    private static Animation PotOf(double radius, double height)
    {
        var pot = Equipment.SoupPot(radius, height);
        int top = -pot.Y + 1 + (int)(radius * .7) - 3;
        Cel Steam(int step) => new Stamp(GuestRoom.Steam(step).Picture, 3, pot.Y + 4);
        return new(Enumerable.Range(0, 20).Select(frame => new[] { pot, Cel.Part(Soup, -7, top, 14, 8), Steam(frame / 10) }));
    }

    private static Animation Draw(KitchenPiece piece, bool isTurned)
    {
        var frames = new List<Cel[]>();
        for (int frame = 0; frame < piece.Frames; frame++)
        {
            var table = new Turntable(isTurned);
            piece.Build(table, frame);
            List<Cel> layers = [table.ToStamp(), Cel.Mark(Depth, 30, 6)];
            foreach (var (picture, a, b, h) in piece.Places.OrderBy(place => table.Place(place.A, place.B).Y))
            {
                var (x, y) = table.Place(a, b, h);
                var (width, height) = SizeOf(picture);
                layers.Add(Cel.Part(picture, x - width / 2, y - height + 3, width, height));
            }
            if (piece.HasClerk)
            {
                var (x, y) = table.Place(15, piece.IsSeat ? 9 : 17);
                layers.Add(Cel.Mark(Clerk, x, y));
            }
            var (orderX, orderY) = table.Place(22, 8, 14);
            layers.Add(Cel.Mark(SideOrder, orderX - 5, orderY - 5));
            frames.Add([.. layers]);
        }
        return new(frames);
    }

    private static (int Width, int Height) SizeOf(int picture)
    {
        var drawn = (picture switch
        {
            Pot => Equipment.SoupPot(5.5, 10, Amber),
            LowPot => Equipment.SoupPot(5.5, 7, Amber),
            TallPot => Equipment.SoupPot(7, 13, Amber),
            Basket => Equipment.Basket(0),
            _ => Tools.Bowl(Shu),
        }).Picture;
        return (drawn.Width, drawn.Height);
    }

    /// <summary>Stands on contact sheets.</summary>
    public static Picture? Sample(int animation, int texture) => texture switch
    {
        Pot => Equipment.SoupPot(5.5, 10, Amber).Picture,
        LowPot => Equipment.SoupPot(5.5, 7, Amber).Picture,
        TallPot => Equipment.SoupPot(7, 13, Amber).Picture,
        Basket => Equipment.Basket(0).Picture,
        Bowl => Tools.Bowl(Shu),
        Soup => Equipment.Soup(),
        _ => null,
    };
}
