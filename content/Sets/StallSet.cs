using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>A stall at which goods lie in crates.</summary>
internal static class StallSet
{
    private const int Kinds = 20, Thicknesses = 5, Soups = 4;

    private const double Keeper = 1.7, Close = 2;

    public static PictureSet Set => new()
    {
        { RESSTALL_AWNING, () => Animation.Frames(GoodsStall.Awning(Leaf), GoodsStall.Awning(Indigo)) },
        { RESSTALL_SIGN, () => Animation.Frames(GoodsStall.Sign("卸問屋").InTheMiddle(), GoodsStall.Sign("マロウビー食材店").InTheMiddle()) },
        { RESSTALL_WALL, () => Animation.Still(GoodsStall.Wall()) },
        { RESSTALL_SHELF, () => Animation.Still(GoodsStall.Jars()) },
        { RESSTALL_KEEPER, () => Figure.Speaking(Speakers.Wholesaler with { Scale = Keeper, Mood = Mood.Smiling }) },
        { RESSTALL_CRATE, () => Animation.Frames(GoodsStall.Crate(false), GoodsStall.Crate(true)) },
        { RESSTALL_CAT, () => Animation.Still(GoodsStall.Cat()) },
        { RESSTALL_NOODLES, () => Noodles(1) },
        { RESSTALL_CAN, () => Cans(1) },
        { RESSTALL_LARGE_NOODLES, () => Noodles(Close) },
        { RESSTALL_LARGE_CAN, () => Cans(Close) },
        { RESSTALL_BASKET, () => Animation.Still(GoodsStall.Basket()) },
        { RESSTALL_GROCER, () => Figure.Speaking(Speakers.Grocer with { Scale = Keeper, Mood = Mood.Smiling }) },
        { RESSTALL_FLOUR, () => Animation.Frames(Vessels.Flours.Select(flour => (Cel)Icons.Draw(c => IngredientIcons.Flour(c, flour.Bowl, flour.Bowl[2]), 22).InTheMiddle())) },
        { RESSTALL_BRINE, () => Animation.Frames(Enumerable.Range(0, 4).Select(shape => (Cel)GoodsStall.Bottle(shape).InTheMiddle())) },
        { RESSTALL_HALF_PRICE, () => Animation.Still(GoodsStall.Banner("半額")) },
        { RESSTALL_LANTERN, () => Animation.Still(GoodsStall.Lantern().InTheMiddle()) },
        { RESSTALL_HALO, () => Animation.Still(GoodsStall.Light(40).InTheMiddle()) },
        { RESSTALL_DISH, () => Animation.Still(GoodsStall.Dish().InTheMiddle()) },
    };

    private static Animation Noodles(double scale) =>
        Animation.Frames(Enumerable.Range(0, Kinds).Select(kind => (Cel)GoodsStall.NoodleBox(kind % Thicknesses, kind / Thicknesses, scale).InTheMiddle()));

    private static Animation Cans(double scale) => Animation.Frames(Enumerable.Range(0, Soups).Select(soup => (Cel)GoodsStall.Can(soup, scale).InTheMiddle()));
}
