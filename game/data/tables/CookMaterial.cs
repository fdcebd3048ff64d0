namespace data;

/// <summary>An ingredient that the player owns in numbers and that gets better with use.</summary>
public abstract partial class CookMaterial : BaseDataExt
{
    /// <summary>How many more levels each cleared region opens.</summary>
    public const int COOK_LV_ADD = 100;

    public string name_ = "";
    public int rare_, shopMedal_, shopPrice_;

    /// <summary>How many there are in a new game.</summary>
    public int firstGet_;

    /// <summary>Prices at level 1, and those that the levels lead to.</summary>
    public int salePriceDef_, salePriceMax_, costPriceDef_, costPriceMax_;

    public int lv_;
    public long exp_;

    /// <summary>Pieces on shop menus that go along into a new playthrough.</summary>
    public int takeNum_;

    public override string GetName() => name_;

    /// <summary>Kitchen and grocer show the same goods: whoever knows them from one finds nothing new at the other.</summary>
    public override void See() => (new_, stockNew_) = (1, stockFlag_ == 0 ? (sbyte)1 : stockNew_);

    public override int GetFirstGetNum() => firstGet_;

    public virtual int GetFlavor() => 0;

    public virtual int GetCharm() => 0;

    public virtual int GetSalePrice() => GetLvParam(salePriceDef_, salePriceMax_) + UpPoint(Custom.TYPE_PRICE_UP);

    public virtual int GetCostPrice() => Math.Max(GetLvParam(costPriceDef_, costPriceMax_) - UpPoint(Custom.TYPE_COST_DOWN), 10);

    /// <summary>The experience with which a level ends.</summary>
    public virtual long GetLvExp(int lv) => (6L * lv + 12) * (lv - 1);

    /// <summary>What grows with the level, from one value towards another.</summary>
    public int GetLvParam(int def, int max) => Lib.GetLvParam(lv_, GetLvMax(true), def, max);

    /// <param name="plane">Without the levels that cleared regions open.</param>
    public int GetLvMax(bool plane) => 40 * (rare_ + 1) + (plane ? 0 : apdat_.player_.GetClearRegionNum() * COOK_LV_ADD);

    public bool IsLvMax() => lv_ >= GetLvMax(false);

    /// <summary>Returns the number of levels gained.</summary>
    public int AddExp(int exp)
    {
        var max = GetLvMax(false);
        if (lv_ >= max)
        {
            lv_ = max;
            exp_ = GetLvExp(max);
            return 0;
        }
        exp_ += exp;
        var old = lv_;
        while (GetLvExp(lv_) <= exp_)
        {
            lv_++;
        }
        return lv_ - old;
    }

    public int GetNextExpRatio()
    {
        var begin = GetLvExp(lv_ - 1);
        return IsLvMax() ? 100 : Lib.GetRatio(exp_ - begin, GetLvExp(lv_) - begin);
    }

    public long GetNextExp() => IsLvMax() ? 0 : GetLvExp(lv_) - exp_;

    public override int ShopPrice() => HasSale() ? shopPrice_ / 2 : shopPrice_;

    public override int ShopMedal() => shopMedal_;

    public override void NewGame()
    {
        base.NewGame();
        lv_ = 1;
        exp_ = 0;
    }

    protected override void Transfer(SaveStream save)
    {
        base.Transfer(save);
        save.Value(ref lv_);
        save.Value(ref exp_);
    }

    public override void SaveTakeData(OutputStream os)
    {
        StreamUtil.WriteInt(os, GetNum() + takeNum_);
        StreamUtil.WriteInt(os, lv_);
        StreamUtil.WriteLong(os, exp_);
        StreamUtil.WriteByte(os, stockFlag_);
    }

    public override void LoadTakeData(InputStream ism)
    {
        Add(StreamUtil.ReadInt(ism));
        lv_ = StreamUtil.ReadInt(ism);
        exp_ = StreamUtil.ReadLong(ism);
        stockFlag_ = StreamUtil.ReadByte(ism);
    }

    /// <summary>Whether it costs half today.</summary>
    protected virtual bool HasSale() => false;

    /// <summary>What an improvement of the whole chain adds.</summary>
    protected static int UpPoint(int type) => apdat_.customList_[type].GetUpPoint();

    /// <summary>A value that grows with the level and with the chain's quality; what isn't there stays away.</summary>
    protected int GetQuality(int def, int max)
    {
        var value = GetLvParam(def, max);
        return value > 0 ? value + UpPoint(Custom.TYPE_QUALITY_UP) : value;
    }

    protected int GetQuality(int[] range) => GetQuality(range[0], range[1]);

    /// <summary>Reads the columns of prices, in medals, in money and per level.</summary>
    protected void LoadPrices(StringArrayStream sa)
    {
        shopMedal_ = sa.GetInt();
        shopPrice_ = sa.GetInt();
        salePriceDef_ = sa.GetInt();
        salePriceMax_ = sa.GetInt();
        costPriceDef_ = sa.GetInt();
        costPriceMax_ = sa.GetInt();
    }
}
