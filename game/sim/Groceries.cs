/*
 * Offers noodles, soup materials and toppings as one list to Trade, and supplies the stock, price
 * and handover for them.
 */
namespace game;

/// <summary>Trading with the grocer in everything that is cooked with.</summary>
public sealed class Groceries(bool sells) : Trade(sells, [.. Hub.noodlesMaterialList_, .. Hub.soupMaterialList_, .. Hub.toppingList_])
{
    public override int OwnedOf(BaseDataExt good) => good.GetNum();

    /// <summary>
    /// Buying for money costs the higher of two prices: with shopPrice_ 50 and PriceOf 40 it is 50.
    /// </summary>
    public override int UsualPriceOf(BaseDataExt good) => Sells || CostsPoints(good) ? PriceOf(good) : Math.Max(((CookMaterial)good).shopPrice_, PriceOf(good));

    /// <summary>
    /// Selling 3 adds -3 to the stock.
    /// </summary>
    protected override void HandOver(BaseDataExt good, int number) => good.Add(Sells ? -number : number);
}
