namespace form;

/// <summary>Paying: the purse is looked into where it is taken from, so that nobody forgets it.</summary>
public abstract partial class Screen
{
    /// <summary>Takes a price. If something is missing for it, the player is told so, and nothing is taken.</summary>
    protected bool Pay(Price price)
    {
        if (!CanPay(price))
        {
            return false;
        }
        Hub.player_.Pay(price);
        return true;
    }

    /// <summary>Looks whether there is enough for a price that is taken later. If not, the player is told what is missing.</summary>
    protected bool CanPay(Price price)
    {
        if (Hub.player_.FindShortage(price) is not var (what, need))
        {
            return true;
        }
        Refuse(what, need);
        return false;
    }

    /// <summary>Asks whether the player wants something at its price, if he has that. Who says yes has paid.</summary>
    protected void AskToPay(string question, Price price, Action then) => AskForPrice(question, price, () =>
    {
        if (Pay(price))
        {
            then();
        }
    });

    /// <summary>The same for a price that is taken later. The question covers the page with the price, so it tells that, too, and what it may lead to.</summary>
    protected void AskForPrice(string question, Price price, Action then)
    {
        if (CanPay(price))
        {
            string warning = Hub.player_.LeadsIntoDebt(price) ? "<br>" + LT("月末は赤字かもしれません") : "";
            Ask($"{question}<br>{Tell(price)}{warning}", then);
        }
    }

    private static string Tell(Price price) =>
        price.Medals > 0 ? LT("メダル<0>枚", price.Medals) : price.Points > 0 ? LT("魂ポイント<0>", price.Points) : Area.Sum(price.Money);

    /// <summary>Says that something is missing, and leads to where it is sold.</summary>
    /// <param name="what">One of <c>Player.LOW_COST_</c>.</param>
    protected virtual void Refuse(int what, long need) => Show(Hub.player_.CreateLowCostDialog(what, need), _ => Refresh());

    /// <summary>
    /// Reads anew what the screen holds: the player has been to the back room, where he may have hired, trained and dismissed people, and bought
    /// whatever is sold for medals.
    /// </summary>
    protected virtual void Refresh()
    {
    }

    /// <summary>Buys some of one thing without leaving the screen.</summary>
    /// <param name="then">Follows if some were bought.</param>
    protected void AskToBuy(BaseDataExt good, Action? then = null)
    {
        if (good.IsMaxNum())
        {
            Say("これ以上持てないよ");
        }
        else if (CanPay(Price.Of(good)))
        {
            long purse = good.IsShopPriceTypeMedal() ? Hub.player_.GetResearchPoint() : Hub.player_.GetMoney();
            int most = (int)Math.Min(purse / Math.Max(good.GetShopBuyPrice(), 1), good.GetMaxNum() - good.GetNum());
            AskNumber(LT("<0>の購入", LT(good.GetName())), () => most, count => Buy(good, count, then), (line, count) => DrawPrice(line, Price.Of(good, count)));
        }
    }

    private void Buy(BaseDataExt good, int count, Action? then)
    {
        if (Pay(Price.Of(good, count)))
        {
            good.Buy(count);
            Hub.PlaySe(RESSND_SE_MONEY_NYUUKIN);
            then?.Invoke();
        }
    }

    /// <summary>What a good costs, at the right of its card: with a flask if it is paid in points, and red if there isn't enough.</summary>
    protected static void DrawPrice(Area line, BaseDataExt good)
    {
        int price = good.GetShopBuyPrice();
        bool inPoints = good.IsShopPriceTypeMedal(), isDear = price > (inPoints ? Hub.player_.GetResearchPoint() : Hub.player_.GetMoney());
        if (inPoints)
        {
            line.Left(12).Icon(Icon.Flask);
        }
        line.Text(inPoints ? Area.Figure(price) : Area.Sum(price), Graphics.ANCHOR_RIGHT, isDear ? Palette.Shu[1] : null, Letters.Bold);
    }

    /// <summary>A price in the middle, with the sign of what it is paid in.</summary>
    private static void DrawPrice(Area line, Price price)
    {
        string text = price.Points > 0 ? Area.Figure(price.Points) : Area.Sum(price.Money);
        int width = Letters.Figures.StringWidth(text) + 18;
        var place = line.Middle(width, line.Height);
        place.Left(16, out place).Icon(price.Points > 0 ? Icon.Flask : Icon.Coin);
        place.Text(text, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
    }
}
