namespace game;

/// <summary>What something costs: money, research points, medals or strength, or several of them.</summary>
public readonly record struct Price(long Money = 0, int Points = 0, int Medals = 0, int Strength = 0)
{
    /// <summary>What so many of a good cost in the shop.</summary>
    public static Price Of(BaseDataExt good, int count = 1)
    {
        long sum = (long)good.GetShopBuyPrice() * count;
        return good.IsShopPriceTypeMedal() ? new(Points: (int)sum) : new(sum);
    }
}
