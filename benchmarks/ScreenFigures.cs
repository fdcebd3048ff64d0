using form;
using game;
using main;
using Noren.Host;

namespace Noren.Bench;

/// <summary>What a frame takes while a screen only stands there. It should be nothing.</summary>
internal static class ScreenFigures
{
    private const int WARM_UP = 200;

    private static readonly (string Name, Func<SubForm> Make)[] screens_ =
    [
        ("clerks", SubForm.CreateCreakAllList), ("staff", () => SubForm.CreateClerkList(Shop, true)), ("shop", () => SubForm.CreateStoreEdit(Shop)),
        ("interior", () => SubForm.CreateChangeInterior(Shop, 0)), ("shops", () => new SubForm(SubForm.TYPE_STORE_ALL_LIST)),
        ("grocer", () => SubForm.CreateFoodShop(SubForm.FOOD_SHOP_TAB_TOPPING)), ("items", () => new SubForm(SubForm.TYPE_ITEM_LIST)),
        ("medals", () => SubForm2.CreateWairoShop(-1)), ("guest", () => SubForm.CreateCustomerInfo([AppData.GetInstance().customerList_[0]])),
        ("friends", Friends),
        ("facility", () => SubForm.CreateChipInfo(null, AppData.GetInstance().chipModelList_.First(model => model.IsLvupBuild()))),
    ];

    private static StoreInfo Shop => AppData.GetInstance().player_.GetMainShopInfo();

    public static IEnumerable<Figure> All() => screens_.SelectMany(screen => MainFigures.Of($"screen.{screen.Name}", host => Open(host, screen.Make), () => true, 640, WARM_UP))
        .Where(figure => figure.Name.EndsWith("bytes", StringComparison.Ordinal));

    private static SubForm Friends()
    {
        var friends = FriendData.GetInstance();
        friends.SetFriendName("のぞみ");
        friends.friSave_.ints[FriendData.FRISAVEI_FLAG] |= FriendData.FRISAVE_FLAG_ABOUT_FRIEND;
        return FriendForm.GetCurrentForm();
    }

    private static void Open(HeadlessHost host, Func<SubForm> make)
    {
        MainFigures.OpenShop(host);
        host.Window.Step(20);
        FormManager.GetInstance().Push(make());
        host.Window.Step();
    }
}
