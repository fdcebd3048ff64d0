using data;
using game;
using Xunit;
using zanvo.vexa.util;
using static Noren.Tests.Pantry;

namespace Noren.Tests;

/// <summary>Recipes and goods come back from saves, even when rows of the tables have gone since.</summary>
public sealed class RecipeSaveTests : IDisposable
{
    private readonly Pantry pantry = new();

    public void Dispose() => pantry.Dispose();

    [Fact]
    public void ABowlComesBackWhole()
    {
        var bowl = FullBowl();
        var store = new StoreInfo();
        var loaded = new RamenRecipe();
        Copy(bowl.Save, stream => loaded.Load(stream, store));
        Assert.Same(store, loaded.parent_);
        Assert.Same(loaded, loaded.soup_.parent_);
        Assert.Equal([14, 0, 0, 4], loaded.toppingComboEffect_);
        loaded.parent_ = null;
        Assert.Equal(Bytes(bowl.Save), Bytes(loaded.Save));
        Assert.Equal((bowl.GetSalePrice(), bowl.GetTaste(true)), (loaded.GetSalePrice(), loaded.GetTaste(true)));
        Assert.Equal(Bytes(bowl.Save), Bytes(bowl.GetCopy().Save));
    }

    [Fact]
    public void WhatHasGoneFromTheTablesIsDropped()
    {
        byte[] saved = Bytes(FullBowl().Save);
        Hub.toppingList_ = Hub.toppingList_[..1];
        Hub.toppingComboList_ = [];
        Hub.ramenSkillList_ = Hub.ramenSkillList_[..2];
        Hub.soupMaterialList_ = Hub.soupMaterialList_[..1];
        Hub.instandNoodlesList_ = [];
        var loaded = new RamenRecipe();
        loaded.Load(new ByteArrayInputStream(saved), null);
        Assert.Equal([0], loaded.topping_.Select(topping => topping.id_));
        Assert.Equal([1], loaded.toppingSkill_.Select(skill => skill.id_));
        Assert.Equal([0, -1], loaded.soup_.materials_);
        Assert.Equal(30 + 0 + 100, loaded.GetSalePrice());
        Assert.Equal("醤油スープ", loaded.soup_.GetName());
    }

    [Fact]
    public void AnOrderComesBackWithItsSoupAsItsOwn()
    {
        var order = new RamenTicket(null, null) { show_ = 1, state_ = RamenTicket.STATE_BOIL };
        order.SetTicketInfo(FullBowl(), 2);
        order.addToppinng_.Add(Hub.toppingList_[2]);
        var loaded = new RamenTicket();
        byte[] saved = Bytes(os => order.Transfer(new(os), null));
        loaded.Transfer(new(new ByteArrayInputStream(saved)), null);
        Assert.Equal(saved, Bytes(os => loaded.Transfer(new(os), null)));
        Assert.Same(loaded, loaded.soup_.parent_);

        Hub.toppingList_ = Hub.toppingList_[..1];
        loaded = new RamenTicket();
        loaded.Transfer(new(new ByteArrayInputStream(saved)), null);
        Assert.Equal((1, 0), (loaded.toppings_.Length, loaded.addToppinng_.Size()));
    }

    [Fact]
    public void IngredientsKeepWhatIsKnownWhenTheTableGrows()
    {
        var soy = Hub.soupMaterialList_[0];
        soy.NewGame();
        soy.combo_[2] = SoupMaterial.COMBO_OK;
        soy.SetNum(12);
        byte[] saved = Bytes(soy.Save);
        Hub.soupMaterialList_ = [.. Hub.soupMaterialList_, new SoupMaterial()];
        soy.NewGame();
        soy.Load(new ByteArrayInputStream(saved));
        Assert.Equal([0, 0, 2, 0, 0], soy.combo_);
        Assert.Equal(12, soy.GetNum());
    }

    [Fact]
    public void ToppingsOnMenusGoAlongIntoTheNextGame()
    {
        var egg = Hub.toppingList_[1];
        egg.firstGet_ = 1;
        egg.SetNum(5);
        (egg.takeNum_, egg.lv_, egg.exp_) = (2, 9, 700);
        byte[] taken = Bytes(egg.SaveTakeData);
        egg.NewGame();
        egg.LoadTakeData(new ByteArrayInputStream(taken));
        Assert.Equal((8, 9, 700L), (egg.GetNum(), egg.lv_, egg.exp_));
    }

    [Fact]
    public void ThePrizeMachineFollowsItsTables()
    {
        int[] money = [100, GachaPrize.SCR_MONEY, 10, 10, 1], medal = [0, GachaPrize.SCR_MEDAL, 3, 3, 0];
        var prize = new GachaPrize { star1_ = [medal, money], star2_ = [money], star3_ = [medal] };
        prize.NewGame();
        prize.Shuffle(false);
        prize.count_[0][1] = 4;
        Assert.Equal([[Get.TYPE_MONEY, 10], [Get.TYPE_MONEY, 10], [Get.TYPE_MEDAL, 3, 1]], prize.get_);
        Assert.Equal([1, 0, 0], prize.reserve_);
        byte[] saved = Bytes(prize.PlaySave);

        prize = new GachaPrize { star1_ = [medal], star2_ = [money, medal], star3_ = [medal] };
        prize.PlayLoad(new ByteArrayInputStream(saved));
        Assert.Null(prize.get_[0]);
        Assert.Equal([[0], [1, 0], [0]], prize.find_);
        Assert.Equal([0, 0], prize.count_[1]);

        var panel = new GachaPanel { inputLv_ = [0, 0, 1] };
        panel.NewGame();
        panel.hitCount_[1][2].Set(5);
        saved = Bytes(panel.PlaySave);
        panel.inputLv_ = [0, 0, 1, 1];
        panel.PlayLoad(new ByteArrayInputStream(saved));
        Assert.Equal([0, 0, 5, 0], panel.hitCount_[1].Select(count => count.Get()));
    }

    [Theory]
    [InlineData(MedalItem.TYPE_ROOM_ADD, 3, 3, 10)]
    [InlineData(MedalItem.TYPE_ROOM_ADD, 4, 3, 20)]
    [InlineData(MedalItem.TYPE_POINT_LIMIT_UP, 2, 2, 10)]
    [InlineData(MedalItem.TYPE_POINT_LIMIT_UP, 4, 0, 10)]
    public void OnlyTooManyPurchasesArePutRight(int type, int bought, int kept, int room)
    {
        pantry.Player.state_[Player.STATE_WAITING_ROOM] = 10;
        var item = new MedalItem { type_ = type, limitNum_ = 3, buyCount_ = bought };
        item.LoadFinal();
        Assert.Equal((kept, room), (item.buyCount_, pantry.Player.state_[Player.STATE_WAITING_ROOM].Get()));
    }

    /// <summary>A bowl with a soup of the player's own, toppings, skills, items and a past.</summary>
    private static RamenRecipe FullBowl()
    {
        var soup = new SoupRecipe(2) { materials_ = [0, 3], param_ = [40, 0, 0, 0, 0, 0, 0, 0] };
        var bowl = new RamenRecipe(Hub.instandNoodlesList_[0].GetRecipe(), soup)
        {
            name_ = "特製", mainType_ = RamenRecipe.MAIN_TYPE_OIL, param_ = [10, 20, 30, 40], buyCount_ = 7, monthlyBuyCount_ = 2,
        };
        bowl.AddTopping(new RamenRecipe.Topping(1, 20, 30, 1, 0, 1));
        bowl.AddTopping(new RamenRecipe.Topping(0, 25, 12, 0, 1, 1));
        bowl.UpdateToppingComboEffect();
        bowl.finishEffect_[FinishSkill.TYPE_CHARM_UP] = 3;
        bowl.itemParam_[RamenRecipe.ITEM_PARAM_TASTE][0] = 5;
        bowl.oldMonthlySalePrice_[11] = 900;
        return bowl;
    }

    private static byte[] Bytes(Action<OutputStream> save)
    {
        using var stream = new ByteArrayOutputStream();
        save(stream);
        return stream.ToByteArray();
    }

    private static void Copy(Action<OutputStream> save, Action<InputStream> load)
    {
        using var stream = new ByteArrayInputStream(Bytes(save));
        load(stream);
        Assert.Equal(0, stream.Available());
    }
}
