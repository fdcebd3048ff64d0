namespace data;

/// <summary>An ingredient that the player owns in numbers and that gets better with use.</summary>
public abstract partial class CookMaterial : BaseDataExt
{
    /// <summary>How many more levels each cleared region opens.</summary>
    public const int COOK_LV_ADD = 100;

    public int rare_, shopMedal_, shopPrice_;

    /// <summary>Prices at level 1, and those that the levels lead to.</summary>
    public int salePriceDef_, salePriceMax_, costPriceDef_, costPriceMax_;

    public int lv_;
    public long exp_;

    /// <summary>Pieces on shop menus that go along into a new playthrough.</summary>
    public int takeNum_;

    public virtual int GetFlavor() => 0;

    public virtual int GetCharm() => 0;

    public virtual int GetSalePrice() => throw null;

    public virtual int GetCostPrice() => throw null;

    /// <summary>The experience with which a level ends.</summary>
    public virtual long GetLvExp(int lv) => (6L * lv + 12) * (lv - 1);

    public virtual void DrawBox2(Graphics g, int x, int y, int w, int h)
    {
    }

    /// <summary>What grows with the level, from one value towards another.</summary>
    public int GetLvParam(int def, int max) => Lib.GetLvParam(lv_, GetLvMax(true), def, max);

    /// <param name="plane">Without the levels that cleared regions open.</param>
    public int GetLvMax(bool plane) => throw null;

    public bool IsLvMax() => lv_ >= GetLvMax(false);

    /// <summary>Returns the number of levels gained.</summary>
    public int AddExp(int exp) => throw null;

    public int GetNextExpRatio() => throw null;

    public long GetNextExp() => throw null;

    public override int ShopPrice() => throw null;

    public override int ShopMedal() => shopMedal_;
}
