using form;
using game;
using main;
using Noren.Host;

namespace Noren.Bench;

/// <summary>What a frame takes while a screen only stands there. It should be nothing.</summary>
internal static class ScreenFigures
{
    private const int WARM_UP = 200;

    private static readonly (string Name, Func<Screen> Make)[] screens_ =
    [
        ("clerks", () => new StaffListScreen()), ("staff", () => new StaffScreen(Shop, fromTown: true)), ("shop", () => new ShopScreen(Shop)),
        ("interior", () => new InteriorScreen(Shop)), ("shops", () => new ShopsScreen()),
        ("grocer", () => new GrocerScreen(SubForm.FOOD_SHOP_TAB_TOPPING)), ("items", () => new ItemsScreen()),
        ("medals", () => new MedalsScreen()), ("guest", () => new GuestScreen([AppData.GetInstance().customerList_[0]])),
        ("friends", Friends),
        ("facility", () => new FacilityScreen(AppData.GetInstance().chipModelList_.First(model => model.IsLvupBuild()))),
    ];

    private static StoreInfo Shop => AppData.GetInstance().player_.GetMainShopInfo();

    public static IEnumerable<Figure> All() => screens_.SelectMany(screen => MainFigures.Of($"screen.{screen.Name}", host => Open(host, screen.Make), () => true, 640, WARM_UP))
        .Where(figure => figure.Name.EndsWith("bytes", StringComparison.Ordinal));

    private static Screen Friends()
    {
        var friends = FriendData.GetInstance();
        friends.SetFriendName("のぞみ");
        friends.friSave_.ints[FriendData.FRISAVEI_FLAG] |= FriendData.FRISAVE_FLAG_ABOUT_FRIEND;
        return new FriendsScreen();
    }

    private static void Open(HeadlessHost host, Func<Screen> make)
    {
        MainFigures.OpenShop(host);
        host.Window.Step(20);
        FormManager.GetInstance().Push(make().Open());
        host.Window.Step();
    }
}
