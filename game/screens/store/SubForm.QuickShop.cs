namespace form;

/// <summary>
/// Buying one thing without leaving a screen. While it wants the shop to be open, the screen calls <see cref="ProQuickShop"/> in its
/// update until that answers true, and <see cref="DrawQuickShop"/> at the end of its drawing.
/// </summary>
public partial class SubForm
{
    /// <summary>Room for the price and for what the player has.</summary>
    private const int TRADE_LINES = 34, SHOP_TALK_FRAMES = 20;

    private static readonly int[] drawShopTradeBoxTmp_ = new int[4];

    /// <summary>The captions of the keys that the screen gets back, while the shop is open.</summary>
    private (int Left, int Right)? keysBefore_;

    private string shopTalk_ = "";
    private int shopTalkFrames_;

    /// <summary>Answers true in the update in which the shop closes.</summary>
    public bool ProQuickShop(BaseDataExt d)
    {
        if (keysBefore_ == null)
        {
            keysBefore_ = (leftSoftLabelCode_, rightSoftLabelCode_);
            (quickShopSelectX_, quickShopSelectY_) = (1, NUMBER_ROW);
            SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_MODORU);
            SetShopFukidashi("");
        }
        formMan_.DrawAllForms();
        ProShopFukidashi();
        if (IsPushKeyRepeat(Canvas.KEY_UP) || IsPushKeyRepeat(Canvas.KEY_DOWN))
        {
            quickShopSelectY_ = 1 - quickShopSelectY_;
        }
        if (quickShopSelectY_ == NUMBER_ROW)
        {
            long affordable = GetBalance(d) / d.GetShopBuyPrice();
            quickShopSelectX_ = ChangeNumber(quickShopSelectX_, (int)Math.Min(affordable, d.GetMaxNum() - d.GetNum()));
        }
        if (IsPushBack)
        {
            return CloseQuickShop();
        }
        if (!IsPushSelect)
        {
            return false;
        }
        bool decided = quickShopSelectY_ == DECIDE_ROW;
        quickShopSelectY_ = DECIDE_ROW;
        return decided && BuyHere(d, quickShopSelectX_);
    }

    /// <param name="talkType">1: the grocer shows beside the balloon; -1: nobody.</param>
    public void DrawQuickShop(Graphics g, BaseDataExt d, int talkType)
    {
        int[] box = DrawShopTradeBox(g, true, d, quickShopSelectX_, quickShopSelectY_, GameView.VALUE_QUICK_SHOP_SELECT_Y);
        DrawShopFukidasi(g, box[0] - 30, box[1] - 26, 180, talkType);
    }

    /// <summary>The box in which something is bought or sold. Answers its place on the screen, valid until the next call.</summary>
    /// <param name="focus">The number, or the button.</param>
    /// <param name="focusValueType">The touch value that sets it.</param>
    public int[] DrawShopTradeBox(Graphics g, bool buy, BaseDataExt ext, int itemNum, int focus, int focusValueType)
    {
        string title = LT(buy ? "<0>の購入" : "<0>の売却", ext.GetName());
        DrawNumberBox(g, title, TRADE_LINES, itemNum, buy ? "購入" : "売却", focus, focusValueType);
        (drawShopTradeBoxTmp_[0], drawShopTradeBoxTmp_[1]) = (g.GetOriginX(), g.GetOriginY());
        (drawShopTradeBoxTmp_[2], drawShopTradeBoxTmp_[3]) = (NUMBER_BOX_W, NUMBER_BOX_H + TRADE_LINES);
        bool points = buy && ext.IsShopPriceTypeMedal();
        long balance = points ? apdat_.player_.GetResearchPoint() : apdat_.player_.GetMoney();
        long price = (long)itemNum * (buy ? ext.GetShopBuyPrice() : ext.GetShopSalePrice());
        DrawAmount(g, 24, points ? "魂ﾎﾟｲﾝﾄ" : "所持金", balance, false, points);
        DrawAmount(g, 41, "価格", price, buy && price > balance, points);
        g.SetOrigin(0, 0);
        return drawShopTradeBoxTmp_;
    }

    /// <summary>The shopkeeper says something for a while.</summary>
    public void SetShopFukidashi(string text) => (shopTalk_, shopTalkFrames_) = (text, 0);

    public void ProShopFukidashi()
    {
        if (shopTalk_ != "" && ++shopTalkFrames_ > SHOP_TALK_FRAMES)
        {
            shopTalk_ = "";
        }
    }

    /// <param name="talkType">1: the grocer's face beside it; -1: nobody's.</param>
    public void DrawShopFukidasi(Graphics g, int x, int y, int w, int talkType)
    {
        if (shopTalk_ == "")
        {
            return;
        }
        if (talkType == 1)
        {
            g.ClipRect(x, y, 20, 19, true);
            apdat_.resWindow_.DrawSeb(g, x + 10, y + 37, RESWINDOW_SEB_TALK_MARROWBY_R);
            g.PopClip();
        }
        Lib.DrawWide(g, apdat_.resCom_, RESCOM_SEB_FUKIDASHI_BASE, x + 19, y, w);
        DrawMiddle(g, shopTalk_, x + 27, y + 2, w - 14, 14, AppData.COLOR_FONT_BLACK);
    }

    /// <summary>What the player can spend on it.</summary>
    private static long GetBalance(BaseDataExt d) =>
        d.IsShopPriceTypeMedal() ? apdat_.player_.GetResearchPoint() : apdat_.player_.GetMoney();

    private static void DrawAmount(Graphics g, int y, string label, long amount, bool tooMuch, bool points)
    {
        DrawLabelled(g, 17, y, 108, 16, 50, label, Palette.Indigo);
        if (points)
        {
            apdat_.resCom_.DrawSeb(g, 70, y + 1, RESCOM_SEB_RESEARCH_POINT_ICON, 0, 1);
        }
        Lib.DrawCommaNum(g, tooMuch ? -amount : amount, 122, y + 8, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE, Lib.NO, Lib.NO);
    }

    private bool CloseQuickShop()
    {
        var (left, right) = keysBefore_.Value;
        keysBefore_ = null;
        SetSoftLabel(left, right);
        return true;
    }

    /// <summary>Answers true when the shop has closed over it.</summary>
    private bool BuyHere(BaseDataExt d, int num)
    {
        long price = (long)d.GetShopBuyPrice() * num;
        if (!d.AddCheck(num))
        {
            Push("最大数をこえます");
            return CloseQuickShop();
        }
        if (GetBalance(d) < price)
        {
            if (!d.IsShopPriceTypeMedal())
            {
                SetShopFukidashi(LT("<0>が足りないよ", "お金"));
                return false;
            }
            Push(apdat_.player_.CreateLowCostResource(price));
            return CloseQuickShop();
        }
        PayShop(d.IsShopPriceTypeMedal(), price);
        d.Buy(num);
        return CloseQuickShop();
    }

    private static void PayShop(bool points, long price)
    {
        if (points)
        {
            apdat_.player_.AddResearchPoint(-(int)price);
        }
        else
        {
            apdat_.player_.AddMoney(Player.MONEY_TYPE_OTHER, -price);
        }
    }
}
