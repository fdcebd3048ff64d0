namespace form;

/// <summary>Opening the medal shop, mostly for something that is needed just now.</summary>
public sealed class BillingForm : SubForm
{
    public const int TYPE_EX_SHOP = 905, TYPE_EX_SHOP_CHECK = 907;

    public BillingForm(int type) : base(type)
    {
    }

    private BillingForm(Screen screen) : base(screen)
    {
    }

    public static BillingForm CreateBuyMoney(long need) => Create(MedalItem.TYPE_MONEY, need);

    public static BillingForm CreateBuyPoint(long need) => Create(MedalItem.TYPE_POINT, need);

    public static BillingForm CreateBuyRankBonus() => new(new MedalShopScreen(item => item == MedalItem.rankBonus_));

    public static BillingForm CreateBuyRoomAdd() => Create(MedalItem.TYPE_ROOM_ADD);

    public static BillingForm CreateSugorokuConfig() => Create(MedalItem.TYPE_SUGOROKU_CONFIG);

    public static BillingForm CreateBuyPointLimitUp() => Create(MedalItem.TYPE_POINT_LIMIT_UP);

    /// <summary>The book that tells what is loved at events.</summary>
    public static BillingForm CreateBuyGuide() => Create(MedalItem.TYPE_OSUSUME);

    /// <summary>The list of what came with a bundle.</summary>
    public static BillingForm CreateExShopCheck(MedalItem item) => new(new BundleScreen(item));

    /// <summary>What is sold now, in the order of the list.</summary>
    public static MedalItem[] GetGoods() => MedalTrade.ListGoods();

    /// <summary>Whether the shop sells something of that type now. The main screen asks in every frame.</summary>
    public static bool Sells(int type) => MedalItem.IsLineUp(type);

    private static BillingForm Create(int type, long need = 0) => new(new MedalShopScreen(item => item.type_ == type, need));
}
