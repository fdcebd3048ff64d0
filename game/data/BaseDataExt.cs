namespace data;

/// <summary>Something the player owns in numbers and buys in shops.</summary>
public abstract class BaseDataExt : MarkedData
{
    /// <summary>0 once the player has owned one.</summary>
    public sbyte find_ = 1;

    public ExInt num_ = new();

    /// <summary>0 while it carries the "new" mark among the shop's goods.</summary>
    public sbyte stockNew_;

    /// <summary>0 when the shop sells it.</summary>
    public sbyte stockFlag_ = 1;

    public int stockNum_;
    public int stockInterval_;
    public int buyCount_;

    /// <summary>The same as <see cref="MarkedData.newDelete_"/> for that mark.</summary>
    public sbyte stockNewDelete_ = 1;

    /// <summary>How many an open screen has put aside before the player confirms.</summary>
    public int reserveNum_;

    /// <summary>Takes the mark off that it wears among the shop's goods, if that was shown.</summary>
    public void EndStockMark() => (stockNew_, stockNewDelete_) = (stockNewDelete_ == Lib.YES ? Lib.NO : stockNew_, Lib.NO);

    public abstract string GetName();

    public int GetMaxNum() => 99;

    /// <summary>How many a new game starts with.</summary>
    public virtual int GetFirstGetNum() => 0;

    public virtual int GetStockIntervalMax() => 0;

    public virtual int ShopPrice() => 0;

    /// <summary>The price in medals; 0 when it is sold for money.</summary>
    public virtual int ShopMedal() => 0;

    public abstract void DrawIcon(Graphics g, float x, float y);

    public virtual void DrawShopIcon(Graphics g, int x, int y)
    {
    }

    public virtual void DrawCenter(Graphics g, int x, int y, int w, int h)
    {
    }

    public void Add(int num) => SetNum(num_.Get() + num);

    public void Buy(int num)
    {
        buyCount_ += num;
        Add(num);
    }

    public void SetNum(int num)
    {
        num_.Set(Math.Max(0, Math.Min(num, GetMaxNum())));
        if (num_.Get() > 0)
        {
            find_ = 0;
        }
    }

    public int GetNum()
    {
        num_.Set(Math.Min(Math.Max(num_.Get(), 0), GetMaxNum()));
        return num_.Get();
    }

    public bool AddCheck(int num) => num_.Get() + num <= GetMaxNum();

    public bool IsMaxNum() => num_.Get() >= GetMaxNum();

    public bool IsInfiniteSale() => GetFirstGetNum() > 0;

    public bool IsShopPriceTypeMedal() => ShopMedal() > 0;

    public int GetShopBuyPrice(int num) => GetShopBuyPrice();

    public int GetShopBuyPrice() => ShopMedal() > 0 ? ShopMedal() : Math.Max(ShopPrice(), 10);

    /// <summary>What the shop pays for one when the player sells it back.</summary>
    public int GetShopSalePrice()
    {
        if (ShopMedal() > 0)
        {
            return ShopMedal() * 10;
        }
        return ShopPrice() < 100 ? 5 : ShopPrice() / 20;
    }

    public override void NewGame()
    {
        find_ = 1;
        new_ = 0;
        SetNum(0);
        Add(GetFirstGetNum());
        stockNew_ = 0;
        stockFlag_ = 1;
        stockInterval_ = 0;
        buyCount_ = 0;
        stockNum_ = 0;
        if (GetFirstGetNum() > 0)
        {
            stockFlag_ = 0;
            stockNum_ = 3;
        }
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref find_);
        save.Value(ref new_);
        save.Value(num_);
        save.Value(ref stockNew_);
        save.Value(ref stockFlag_);
        save.Value(ref stockNum_);
        save.Value(ref stockInterval_);
        save.Value(ref buyCount_);
    }

    /// <summary>Goods carry over by number.</summary>
    public override void SaveTakeData(OutputStream os) => StreamUtil.WriteInt(os, GetNum());

    public override void LoadTakeData(InputStream ism) => Add(StreamUtil.ReadInt(ism));
}
