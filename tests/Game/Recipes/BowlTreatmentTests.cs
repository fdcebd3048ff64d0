using data;
using game;
using Xunit;
using static Noren.Tests.Pantry;

namespace Noren.Tests;

/// <summary>What follows the making of a bowl: its materials gain experience, and items change it.</summary>
public sealed class BowlTreatmentTests : IDisposable
{
    private readonly Pantry pantry = new();

    public void Dispose() => pantry.Dispose();

    [Fact]
    public void MaterialsGainWhatWasEarnedAndEachOnlyOnce()
    {
        var bowl = new RamenRecipe(new NoodlesRecipe { wheatIndex_ = 0, brineIndex_ = -1 }, new SoupRecipe { materials_ = [1, 0, 1, -1, 99] });
        Assert.Equal([Hub.noodlesMaterialList_[0]], MaterialGain.OfNoodles(bowl, 10).Select(gain => gain.Material));
        var gains = MaterialGain.OfSoup(bowl, 37);
        Assert.Equal([Hub.soupMaterialList_[1], Hub.soupMaterialList_[0]], gains.Select(gain => gain.Material));
        Assert.All(gains, gain => Assert.Equal((37, gain.Material.lv_ - 1), (gain.Material.exp_, gain.Levels)));
    }

    [Fact]
    public void ReadyMadeGoodsLearnNothing() =>
        Assert.Empty(MaterialGain.OfNoodles(Bowl(), 100).Concat(MaterialGain.OfSoup(Bowl(), 100)));

    [Theory]
    [InlineData(50, 0, 5, 20, 20, 3)]
    [InlineData(50, 15, 1, 20, 5, 1)]
    [InlineData(50, 30, 2, 30, 0, 1)]
    [InlineData(5, 0, 1, 8, 8, 3)]
    public void ItemsChangeABowlUpToALimitAndAreAllUsedUp(int own, int before, int count, int after, int change, int useful)
    {
        var item = new ItemData
        {
            mainType_ = ItemData.MAIN_TYPE_OTHER, subType_ = ItemData.OTHER_TYPE_RAMEN_DIFFICULT_DOWN + 6, ramenEffect_ = [8, 8], ramenEffectMax_ = 20,
        };
        Hub.itemList_ = Rows(item);
        item.SetNum(5);
        var bowl = Bowl();
        bowl.AddParam(RamenRecipe.PARAM_DEPTH, own);
        bowl.itemParam_[RamenRecipe.ITEM_PARAM_DEPTH][0] = before;
        Assert.Equal((change > 0, useful, change), (item.Changes(bowl), item.GetMostOnRamen(bowl), item.UseOnRamen(bowl, count)));
        Assert.Equal((after, 5 - count), (bowl.itemParam_[RamenRecipe.ITEM_PARAM_DEPTH][0], item.GetNum()));
    }

    [Fact]
    public void WhatToppingsCostCantBeTakenOffABowlsPrice()
    {
        var (coupon, frame) = (PriceItem(ItemData.OTHER_TYPE_RAMEN_SALE_PRICE_DOWN), PriceItem(ItemData.OTHER_TYPE_RAMEN_SALE_PRICE_UP));
        Hub.itemList_ = Rows(coupon, frame);
        var bowl = Bowl();
        bowl.AddTopping(new RamenRecipe.Topping { id_ = 0 });
        int price = bowl.GetSalePrice(), cheaper = coupon.UseOnRamen(bowl, 50);
        Assert.Equal(price + cheaper, bowl.GetSalePrice());
        Assert.Equal(20, frame.UseOnRamen(bowl, 1));
        // Earlier versions went on counting below that.
        bowl.itemParam_[RamenRecipe.ITEM_PARAM_SALE_PRICE][0] -= 100;
        price = bowl.GetSalePrice();
        Assert.Equal((20, price + 20), (frame.UseOnRamen(bowl, 1), bowl.GetSalePrice()));

        static ItemData PriceItem(int kind) => new() { mainType_ = ItemData.MAIN_TYPE_OTHER, subType_ = kind, ramenEffect_ = [20, 20], ramenEffectMax_ = 500 };
    }
}
