#nullable enable
using game;
using main;

namespace Noren.Tests;

/// <summary>
/// Every screen of the game, for ./pictures. To add one, write a line where its neighbours stand: the game that it opens in, a name that
/// says what is seen, how it opens, and what a player does there.
/// <code>
/// Rich.See("wishes", () => new WishesScreen()).Then("last", Key.Up),
/// </code>
/// </summary>
internal static partial class Album
{
    public static Page[] Pages => [.. Start, .. Messages, .. Towns, .. Shops, .. Kitchens, .. Cooking, .. Staff, .. Goods, .. Chains, .. Progress, .. Boards, .. Contests, .. Yearly, .. Rivals, .. Shopping, .. Festivals, .. Friends, .. RegionPages, .. Houses];

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    private static StoreInfo HeadShop => Player.GetMainShopInfo();
}
