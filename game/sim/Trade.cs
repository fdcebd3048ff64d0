namespace game;

/// <summary>Trading at a stall: goods are put into a basket and settled in one go. What lies there is counted on the goods themselves.</summary>
public abstract class Trade
{
    /// <summary>Nobody keeps more of a kind.</summary>
    public const int MOST = 99;

    private readonly List<BaseDataExt> basket_ = [];

    /// <param name="sells">The player sells.</param>
    /// <param name="stock">All that can lie in the basket.</param>
    protected Trade(bool sells, IEnumerable<BaseDataExt> stock)
    {
        Sells = sells;
        foreach (var good in stock)
        {
            good.reserveNum_ = 0;
        }
    }

    public bool Sells { get; }

    /// <summary>The kinds that lie in the basket, in the order in which they came.</summary>
    public IReadOnlyList<BaseDataExt> Basket => basket_;

    public int Count { get; private set; }

    /// <summary>The money that all of it comes to.</summary>
    public long Total { get; private set; }

    /// <summary>The soul points for what isn't sold for money.</summary>
    public long Points { get; private set; }

    /// <summary>What the player saves since some of it is cheaper today.</summary>
    public long Saved { get; private set; }

    protected static AppData Hub => AppData.GetInstance();

    protected static Player Player => Hub.player_;

    /// <summary>How many the player has.</summary>
    public abstract int OwnedOf(BaseDataExt good);

    /// <summary>What it costs on other days.</summary>
    public virtual int UsualPriceOf(BaseDataExt good) => PriceOf(good);

    /// <summary>Brings or takes so many of what was settled.</summary>
    protected abstract void HandOver(BaseDataExt good, int number);

    /// <summary>What can be traded of a kind.</summary>
    public BaseDataExt[] List(IEnumerable<BaseDataExt> goods) => [.. goods.Where(good => Sells ? OwnedOf(good) > 0 : good.stockFlag_ == 0)];

    public int PriceOf(BaseDataExt good) => Sells ? good.GetShopSalePrice() : good.GetShopBuyPrice();

    /// <summary>It costs soul points.</summary>
    public bool CostsPoints(BaseDataExt good) => !Sells && good.IsShopPriceTypeMedal();

    public long PurseFor(BaseDataExt good) => CostsPoints(good) ? Player.GetResearchPoint() : Player.GetMoney();

    public static int TakenOf(BaseDataExt good) => good.reserveNum_;

    /// <summary>How many of it can lie in the basket.</summary>
    public int LimitOf(BaseDataExt good)
    {
        int owned = OwnedOf(good);
        return Sells ? owned : (int)Math.Min(MOST - owned, TakenOf(good) + (PurseFor(good) - (CostsPoints(good) ? Points : Total)) / PriceOf(good));
    }

    /// <summary>Puts so many of it into the basket, or answers why they can't be there.</summary>
    public string? Take(BaseDataExt good, int number)
    {
        if (number > LimitOf(good))
        {
            return Sells ? null : OwnedOf(good) + number > MOST ? "最大数をこえます" : CostsPoints(good) ? "魂ポイントが足りないよ" : "お金が足りないよ";
        }
        int more = Math.Max(number, 0) - TakenOf(good);
        if (TakenOf(good) == 0 && more > 0)
        {
            basket_.Add(good);
        }
        good.reserveNum_ += more;
        if (good.reserveNum_ == 0)
        {
            basket_.Remove(good);
        }
        Count += more;
        Points += CostsPoints(good) ? (long)more * PriceOf(good) : 0;
        Total += CostsPoints(good) ? 0 : (long)more * PriceOf(good);
        Saved += (long)more * (UsualPriceOf(good) - PriceOf(good));
        return null;
    }

    /// <summary>Pays, and hands everything over.</summary>
    public void Settle()
    {
        Player.AddMoney(Player.MONEY_TYPE_OTHER, Sells ? Total : -Total);
        if (Points > 0)
        {
            Player.AddResearchPoint(-(int)Points);
        }
        foreach (var good in basket_)
        {
            HandOver(good, good.reserveNum_);
        }
        Clear();
    }

    /// <summary>Puts everything back into the crates.</summary>
    public void Clear()
    {
        foreach (var good in basket_)
        {
            good.reserveNum_ = 0;
        }
        basket_.Clear();
        (Count, Total, Points, Saved) = (0, 0, 0, 0);
    }
}
