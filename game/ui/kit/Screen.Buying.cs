namespace form;

/// <summary>Buying some of one thing without leaving the screen.</summary>
public abstract partial class Screen
{
    /// <param name="then">Follows if some were bought.</param>
    protected void AskToBuy(BaseDataExt good, Action? then = null)
    {
        int price = good.GetShopBuyPrice();
        bool isPoints = good.IsShopPriceTypeMedal();
        if (good.IsMaxNum())
        {
            Say("これ以上持てないよ");
        }
        else if (PurseFor(good) < price)
        {
            Show(isPoints ? Hub.player_.CreateLowCostResource(price) : Hub.player_.CreateLowMoneyDialog(price));
        }
        else
        {
            int most = (int)Math.Min(PurseFor(good) / price, good.GetMaxNum() - good.GetNum());
            AskNumber(LT("<0>の購入", LT(good.GetName())), () => most, count => Buy(good, count, then), (line, count) => DrawPrice(line, (long)price * count, isPoints));
        }
    }

    private static long PurseFor(BaseDataExt good) => good.IsShopPriceTypeMedal() ? Hub.player_.GetResearchPoint() : Hub.player_.GetMoney();

    private static void Buy(BaseDataExt good, int count, Action? then)
    {
        int price = good.GetShopBuyPrice() * count;
        if (good.IsShopPriceTypeMedal())
        {
            Hub.player_.AddResearchPoint(-price);
        }
        else
        {
            Hub.player_.AddMoney(Player.MONEY_TYPE_OTHER, -price);
        }
        good.Buy(count);
        Hub.PlaySe(RESSND_SE_MONEY_NYUUKIN);
        then?.Invoke();
    }

    /// <summary>A price in the middle, with the sign of what it is paid in.</summary>
    private static void DrawPrice(Area line, long price, bool isPoints)
    {
        string text = isPoints ? Area.Figure(price) : Area.Sum(price);
        int width = Letters.Figures.StringWidth(text) + 18;
        var place = line.Middle(width, line.Height);
        place.Left(16, out place).Icon(isPoints ? Icon.Flask : Icon.Coin);
        place.Text(text, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
    }
}
