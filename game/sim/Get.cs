namespace game;

/// <summary>
/// Rewards. One is a plain int array, which <see cref="Reward"/> reads: its type, then an amount, or a row of the type's table and a count.
/// Everything that hands something out builds them here; they are named, drawn and applied here too.
/// </summary>
public static partial class Get
{
    public const int TYPE_MONEY = 0;
    public const int TYPE_POINT = 1;
    public const int TYPE_MEDAL = 2;
    public const int TYPE_ITEM = 3;
    public const int TYPE_STORE = 4;
    public const int TYPE_PATTERN = 5;
    public const int TYPE_STORE_EQUIP = 6;
    public const int TYPE_BOWL = 7;
    public const int TYPE_MAP_CHIP = 8;
    public const int TYPE_SOUP = 9;
    public const int TYPE_NOODLES = 10;
    public const int TYPE_TOPPING = 11;
    public const int TYPE_ARRIVAL_OF_GOODS = 12;
    public const int TYPE_ADD_MASTER = 13;
    public const int TYPE_SUGOROKU_CARD = 14;
    public const int TYPE_AVATAR = 15;
    public const int TYPE_FES_EVENT = 16;
    public const int TYPE_SIDE_MENU = 17;

    public static int[] Money(int value) => [TYPE_MONEY, value];

    public static int[] Point(int value) => [TYPE_POINT, value];

    /// <summary>Points that somebody gives the player. If he can't keep them all, they come as vouchers, which he changes into points when he has room.</summary>
    public static int[] PointsOrVouchers(int value) =>
        Hub.player_.GetResearchPoint() + value > Hub.player_.GetResearchPointMax() && ItemData.GetPointItem() is { effectValue_: > 0 and var worth } voucher
            ? Item(voucher.id_, Math.Max((value + worth / 2) / worth, 1)) : Point(value);

    /// <param name="addType">The source, one of <see cref="PlayerBase"/>'s <c>MEDAL_ADD_</c>.</param>
    public static int[] Medal(int value, int addType) => [TYPE_MEDAL, value, addType];

    public static int[] Item(int index, int value) => [TYPE_ITEM, index, value];

    public static int[] Store(int index, int value) => [TYPE_STORE, index, value];

    public static int[] Pattern(int index) => [TYPE_PATTERN, index];

    public static int[] StoreEquip(int index, int value) => [TYPE_STORE_EQUIP, index, value];

    public static int[] Bowl(int index) => [TYPE_BOWL, index];

    public static int[] Mapchip(int index, int value) => [TYPE_MAP_CHIP, index, value];

    public static int[] Soup(int index, int value) => [TYPE_SOUP, index, value];

    public static int[] Noodles(int index, int value) => [TYPE_NOODLES, index, value];

    public static int[] Topping(int index, int value) => [TYPE_TOPPING, index, value];

    public static int[] Arrival_of_goods(int index) => [TYPE_ARRIVAL_OF_GOODS, index];

    public static int[] Add_master(int index) => [TYPE_ADD_MASTER, index];

    public static int[] SugorokuCard(int index, int value) => [TYPE_SUGOROKU_CARD, index, value];

    public static int[] AvatarGet(int index) => [TYPE_AVATAR, index];

    /// <param name="type">The event's kind, or -1 for the sample that stands for any.</param>
    public static int[] FesEvent(int type, int mul, int time, int cost) => [TYPE_FES_EVENT, type, mul, time, cost];

    public static int[] SideMenu(int index, int value) => [TYPE_SIDE_MENU, index, value];
}
