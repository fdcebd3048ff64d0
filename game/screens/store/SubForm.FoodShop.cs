/*
 * Runs the shop in two steps held in processStep_: choosing to buy or sell, then the list of
 * goods. The amounts put aside are kept in reserveNum_ of the game's own goods, so they outlast a
 * change of tab and must be cleared on opening, on choosing a mode, on settling and on leaving.
 * mode_ decides which goods are listed, which price counts and which way money and goods go.
 * Reserve checks each piece as it is added, and Settle checks the whole once more before paying.
 */
namespace form;

/// <summary>
/// The grocer, who trades in everything that is cooked with. The player puts goods aside, on all tabs, and settles them in one go.
/// </summary>
public partial class SubForm
{
    /// <summary>
    /// These are indexes into both FOOD_SHOP_TAB and shopItems_, so the two must keep this same
    /// order.
    /// </summary>
    public const int FOOD_SHOP_TAB_NOODLE = 0, FOOD_SHOP_TAB_SOUP = 1, FOOD_SHOP_TAB_TOPPING = 2;

    /// <summary>Whether the player buys or sells; then the list of goods.</summary>
    public const int FOOD_SHOP_PRO_MODE_SELECT = 0, FOOD_SHOP_PRO_LIST_SELECT = 1;

    /// <summary>
    /// Values of mode_, in the order of tradeModes_. ProTradeMode swaps them with 1 - mode_, so
    /// they have to stay 0 and 1.
    /// </summary>
    private const int BUY = 0, SELL = 1;

    /// <summary>The tabs, with the bonus days on which everything there costs half.</summary>
    private static readonly (string Label, int Goods, int Sale)[] FOOD_SHOP_TAB =
    [
        ("製麺", FOOD_SHOP_TAB_NOODLE, WeeklyBonus.TYPE_NOODLES_SALE), ("ｽｰﾌﾟ作り", FOOD_SHOP_TAB_SOUP, WeeklyBonus.TYPE_SOUP_SALE),
        ("ﾄｯﾋﾟﾝｸﾞ", FOOD_SHOP_TAB_TOPPING, WeeklyBonus.TYPE_TOPPING_SALE),
    ];

    private static readonly string[] tradeModes_ = ["買う", "売る"];

    /// <summary>The tab whose goods are listed.</summary>
    private int listedTab_ = -1;

    internal static readonly Screen foodShopScreen_ = new Screen<SubForm>(TYPE_FOOD_SHOP)
    {
        Init = form => form.InitFoodShop(), Update = form => form.ProFoodShop(), Draw = (form, g) => form.DrawFoodShop(g),
        Finish = form => form.FinishFoodShop(),
    };

    /// <summary>Everything in the shop, by tab, and the rows of the tab that is open.</summary>
    private BaseDataExt[][] shopItems_;
    /// <summary>
    /// Holds the same objects as shopItems_, so an amount changed through a row counts in the total
    /// at once.
    /// </summary>
    private List<BaseDataExt> goods_ = [];

    /// <summary>
    /// page_ is an index into this array and not into shopItems_; Goods leads from one to the
    /// other. With only the topping tab open, page_ is 0 while Goods is 2.
    /// </summary>
    private (string Label, int Goods, int Sale)[] shopTabs_;

    /// <summary>Opens the shop where the player can buy at once.</summary>
    /// <param name="type">One of <c>FOOD_SHOP_TAB_</c>.</param>
    public static SubForm CreateFoodShop(int type) => new(TYPE_FOOD_SHOP) { page_ = type, processStep_ = FOOD_SHOP_PRO_LIST_SELECT };

    /// <summary>
    /// Covers all three lists, even those whose tab isn't open to the player yet.
    /// </summary>
    private IEnumerable<BaseDataExt> AllGoods => shopItems_.SelectMany(goods => goods);

    private void InitFoodShop()
    {
        apdat_.player_.EventFlagOn(Player.FLAG_FIND_MARROWBY);
        shopItems_ = [apdat_.noodlesMaterialList_, apdat_.soupMaterialList_, apdat_.toppingList_];
        if (apdat_.player_.CheckEventFlag(Player.FLAG_OPEN_S_N_CREATE))
        {
            shopTabs_ = FOOD_SHOP_TAB;
        }
        else
        {
            (shopTabs_, page_) = ([FOOD_SHOP_TAB[FOOD_SHOP_TAB_TOPPING]], 0);
        }
        // stockNewDelete_ is 1 until DrawGood shows the good and sets it to 0. FinishFoodShop uses
        // it to tell which goods were seen.
        foreach (var good in AllGoods)
        {
            (good.stockNewDelete_, good.reserveNum_) = (1, 0);
        }
        OpenGoods();
        // Has to follow OpenGoods, which sets a speech of its own on the way; the greeting must be
        // the last one set.
        SetShopFukidashi("いらっしゃい");
    }

    private void FinishFoodShop()
    {
        // Goods that were drawn during the visit lose their new mark, and the rest keep theirs.
        // Doing this only on leaving lets the mark stay on screen for the whole visit.
        foreach (var good in AllGoods)
        {
            (good.stockNew_, good.stockNewDelete_) = (good.stockNewDelete_ == 0 ? (sbyte)1 : good.stockNew_, 1);
            good.reserveNum_ = 0;
        }
    }

    private void OpenGoods()
    {
        // No tab has the index -1, so the list is surely made anew. That is needed when the mode
        // changes but the page stays 0.
        listedTab_ = -1;
        ChangeFoodShopItem(page_);
    }

    /// <summary>Lists the goods of a tab: what is sold there, or what the player has.</summary>
    private void ChangeFoodShopItem(int page)
    {
        // ProFoodShop calls this each time it handles the list. Without this test the selection
        // would jump back to the first row every time.
        if (page == listedTab_)
        {
            return;
        }
        (listedTab_, select_) = (page, 0);
        ResetSlipCameraValue();
        SetShopFukidashi("");
        // A stockFlag_ of 0 marks what is for sale. False sorts before true, so brine goes to the
        // end, and since OrderBy is stable the other goods keep their order.
        goods_ = [.. shopItems_[shopTabs_[page].Goods]
            .Where(good => mode_ == BUY ? good.stockFlag_ == 0 : good.GetNum() > 0)
            .OrderBy(good => good is NoodlesMaterial { type_: NoodlesMaterial.TYPE_BRINE })];
    }

    /// <summary>How much was put aside, and what it costs or brings: money, and points for what is sold for these.</summary>
    private (int Count, long Money, long Points) GetShopTotalInfo()
    {
        var (count, money, points) = (0, 0L, 0L);
        foreach (var goods in shopItems_)
        {
            foreach (var good in goods)
            {
                count += good.reserveNum_;
                // The cast comes before the product, so that it is worked out in long: 100,000
                // pieces at 30,000 make 3,000,000,000, which is too much for an int.
                long price = (long)good.reserveNum_ * GetGoodPrice(good);
                (money, points) = CostsPoints(good) ? (money, points + price) : (money + price, points);
            }
        }
        return (count, money, points);
    }

    private int GetGoodPrice(BaseDataExt good) => mode_ == BUY ? good.GetShopBuyPrice() : good.GetShopSalePrice();

    /// <summary>
    /// Selling brings money for every good, also for one that is bought with points.
    /// </summary>
    private bool CostsPoints(BaseDataExt good) => mode_ == BUY && good.IsShopPriceTypeMedal();

    private bool ProFoodShop()
    {
        formMan_.DrawAllForms();
        ProShopFukidashi();
        bool lists = processStep_ == FOOD_SHOP_PRO_LIST_SELECT;
        SetSoftLabel(lists ? AppData.SOFT_SUBETE : AppData.SOFT_NONE, AppData.SOFT_MODORU);
        if (!lists)
        {
            ProTradeMode();
            return true;
        }
        // Comes before the keys are read, because it may swap goods_ and set select_ to 0; the
        // code below must work on the tab that is now open.
        ChangeFoodShopItem(page_);
        SlipScrollControl(goods_.Count, GOODS_IN_VIEW, GOODS_STEP);
        if (IsPushSoftLabel(AppData.SOFT_SUBETE))
        {
            // Puts one more of each listed good aside. Each is checked against the total so far,
            // so when money is short the goods higher up get it first.
            goods_.ForEach(Reserve);
        }
        else if (select_ < goods_.Count && IsPushKeyRepeat(Canvas.KEY_LEFT))
        {
            goods_[select_].reserveNum_ = Math.Max(goods_[select_].reserveNum_ - 1, 0);
        }
        else if (select_ < goods_.Count && IsPushKeyRepeat(Canvas.KEY_RIGHT))
        {
            Reserve(goods_[select_]);
        }
        if (canvas_.CheckKeyPulse(Canvas.KEY_1))
        {
            Settle();
        }
        else if (IsPushBack)
        {
            processStep_ = FOOD_SHOP_PRO_MODE_SELECT;
        }
        return true;
    }

    private void ProTradeMode()
    {
        if (IsPushKeyRepeat(Canvas.KEY_UP) || IsPushKeyRepeat(Canvas.KEY_DOWN))
        {
            mode_ = 1 - mode_;
        }
        if (IsPushSelect)
        {
            // Amounts put aside to buy may be larger than what the player has to sell, so they
            // can't be carried over into another mode.
            foreach (var good in AllGoods)
            {
                good.reserveNum_ = 0;
            }
            (page_, processStep_) = (0, FOOD_SHOP_PRO_LIST_SELECT);
            OpenGoods();
        }
        else if (IsPushBack)
        {
            Pop();
            var farewell = apdat_.eventList_[FixEvent.EV_MARROWBY_EXIT];
            if (!farewell.CheckEvent())
            {
                farewell.ExeEvent();
            }
        }
    }

    /// <summary>Puts one more aside, if the player can pay for it and has room.</summary>
    private void Reserve(BaseDataExt good)
    {
        if (mode_ == SELL)
        {
            // Stops at what the player has: with 3 owned, a fourth push leaves the amount at 3.
            good.reserveNum_ = Math.Min(good.reserveNum_ + 1, good.GetNum());
            return;
        }
        // The total takes in what was put aside on other tabs. With a balance of 1000, 900 already
        // aside and a price of 200, 1000 < 1100 refuses the piece. Only the currency that this
        // good costs is compared.
        var (_, money, points) = GetShopTotalInfo();
        if (GetBalance(good) < (CostsPoints(good) ? points : money) + good.GetShopBuyPrice())
        {
            SetShopFukidashi(LT("<0>が足りないよ", CostsPoints(good) ? "魂ﾎﾟｲﾝﾄ" : "お金"));
        }
        else if (!good.AddCheck(good.reserveNum_ + 1))
        {
            SetShopFukidashi("最大数をこえます");
        }
        else
        {
            good.reserveNum_++;
        }
    }

    private void Settle()
    {
        var (count, money, points) = GetShopTotalInfo();
        if (count == 0)
        {
            return;
        }
        // Both currencies are tested before anything is paid or handed over, so a refusal leaves
        // the amounts aside as they were.
        if (mode_ == BUY && (apdat_.player_.GetMoney() < money || apdat_.player_.GetResearchPoint() < points))
        {
            SetShopFukidashi(LT("<0>が足りないよ", apdat_.player_.GetMoney() < money ? "お金" : "魂ﾎﾟｲﾝﾄ"));
            return;
        }
        // A negative sum pays the player when he sells. The points are then 0, since CostsPoints
        // holds only for buying.
        PayShop(false, mode_ == BUY ? money : -money);
        PayShop(true, points);
        foreach (var good in AllGoods)
        {
            good.Add(mode_ == BUY ? good.reserveNum_ : -good.reserveNum_);
            good.reserveNum_ = 0;
        }
        SetShopFukidashi("ありがとうございます");
    }
}
