using data;
using game;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>The records of buildings, furniture, rivals, guests and staff.</summary>
public sealed class ShopTableTests : IDisposable
{
    private readonly Street street = new();

    public void Dispose() => street.Dispose();

    [Fact]
    public void BuildingsAreRaisedStepByStep()
    {
        var model = new ChipModel
        {
            buildEffectArea_ = 3, buildEffectAreaDef_ = 1, buildEffectAreaMax_ = 5, pointGetIntervalMax_ = 3, usageFee_ = 30, usageFeeDef_ = 10, usageFeeMax_ = 45,
        };
        Assert.Equal((15, 2), (model.GetLvupCost(ChipModel.PARAM_EFFECT_AREA), model.GetLvupCost(ChipModel.PARAM_EFFECT_POINT_GET_INTERVAL)));
        Assert.Equal(3, model.GetLvupCost(ChipModel.PARAM_EFFECT_USAGEFEE));
        Assert.Equal((0, false), (model.GetLvupCost(ChipModel.PRAMA_EFFECT_EXERCISE), model.IsParamMax(ChipModel.PRAMA_EFFECT_EXERCISE)));
        model.LvupParam(ChipModel.PARAM_EFFECT_AREA);
        model.LvupParam(ChipModel.PARAM_EFFECT_USAGEFEE);
        model.LvupParam(ChipModel.PARAM_EFFECT_USAGEFEE);
        Assert.Equal((4, 45, 200), (model.buildEffectArea_, model.usageFee_, model.addRunningCost_));
        Assert.True(model.IsParamMax(ChipModel.PARAM_EFFECT_USAGEFEE));
        model.buildEffectAreaMax_ = 2;
        model.ParamCheck();
        Assert.Equal(2, model.buildEffectArea_);
    }

    [Theory]
    [InlineData(StoreParts.TYPE_TICKET, 1, 7)]
    [InlineData(StoreParts.TYPE_TICKET, 4, 2)]
    [InlineData(StoreParts.TYPE_COUNTER, 0, 3)]
    [InlineData(StoreParts.TYPE_COUNTER, 4, 4)]
    [InlineData(StoreParts.TYPE_COUNTER, 5, 7)]
    [InlineData(StoreParts.TYPE_TABLE, 1, 2)]
    [InlineData(StoreParts.TYPE_TABLE_BIG, 0, 1)]
    [InlineData(StoreParts.TYPE_FLOOR, 2, 2)]
    public void FurnitureIsMirroredWithItsShop(int type, int frame, int mirrored)
    {
        Assert.Equal(mirrored, StoreParts.GetReverseFrame(type, frame));
        Assert.Equal(frame, StoreParts.GetReverseFrame(type, mirrored));
    }

    [Fact]
    public void TwoDifferentBuildingsCombine()
    {
        ChipModel[] models = [.. Street.Hub.chipModelList_.Where(model => model.type_ == ChipModel.TYPE_BUILD).Take(2)];
        var combo = new BuildCombo { types_ = [[-1, models[0].id_], [-1, models[1].id_]] };
        var first = new ShopBuild { modelID_ = models[0].id_ };
        var second = new ShopBuild { modelID_ = models[1].id_ };
        combo.Combo(second, first);
        combo.Combo(second, first);
        Assert.Equal([combo], second.combo_);
        Assert.False(combo._combo(first, first));
        models[0].buildType_ = ChipModel.BUILD_TYPE_ATM;
        Assert.False(combo._combo(first, second));
    }

    [Fact]
    public void ImprovementsGetDearerAndAreLockedInTens()
    {
        var custom = new Custom
        {
            lock_ = [.. Enumerable.Range(0, 5).Select(i => new Custom.Lock { script_ = i == 0 ? [] : [[0, i]], first_ = 100 * i, add_ = 20 })],
        };
        custom.NewGame();
        Assert.True(custom.IsOpen());
        custom.exeNum_ = 13;
        Assert.Equal((false, 160), (custom.IsOpen(), custom.GetCost()));
        custom.UnLock();
        Assert.True(custom.IsOpen());
        custom.exeNum_ = 50;
        Assert.Equal((null, 0, true), (custom.GetLockTerm(), custom.GetCost(), custom.IsLvMax()));
    }

    [Fact]
    public void ARivalsDishKeepsItsKindAndItsSales()
    {
        var dish = new EnemyStoreModel.Menu();
        dish.Unpack("つけ麺& 2 &750&10&1&2&3");
        dish.AddMonthlyReport();
        dish.ResetMonthlyReport(1);
        var stream = new ByteArrayOutputStream();
        dish.Save(stream);
        var loaded = new EnemyStoreModel.Menu();
        loaded.Load(new ByteArrayInputStream(stream.ToByteArray()));
        Assert.Equal(("つけ麺", 2, 750, 187), (loaded.name_, loaded.mainType_, loaded.price_, loaded.oldMonthlyCostPrice_[0]));
        Assert.Equal(0, dish.GetCopy().oldMonthlyBuyCount_[0]);
        loaded.ResetMonthlyReport(13);
        Assert.Equal(0, loaded.oldMonthlyBuyCount_[0]);
    }

    [Theory]
    [InlineData(0, 66)]
    [InlineData(2, 78)]
    public void GuestsGrowWithWhatTheyEat(int prefecture, long second)
    {
        Customer customer = Street.Hub.customerList_[0];
        (customer.prefectureIndex_, customer.defParam_) = (prefecture, [1000, 3, 5]);
        Street.Hub.prefectureList_[prefecture].id_ = prefecture;
        customer.Lvup();
        Assert.Equal([1050, 372, 500], customer.param_);
        Assert.Equal(second, customer.GetLvExp(2));
        Assert.Equal(0, customer.AddExp(second - 1));
        Assert.Equal((1, 2), (customer.AddExp(1), customer.lv_));
        Assert.Equal(97, customer.AddExp(customer.GetLvExp(200)));
        Assert.Equal((0, customer.GetLvExp(99)), (customer.AddExp(5), customer.exp_));
        Assert.All(Enumerable.Range(0, 100), _ => Assert.InRange(customer.GetInterestLv(), 0, 2));
    }

    /// <summary>Wishes grow from region to region, and what people can eat has to keep up.</summary>
    [Fact]
    public void InEveryRegionMostOfThoseWhoWishForABigBowlSoonFinishIt()
    {
        foreach (var guests in Street.Hub.customerList_.Where(guest => guest.defRamenParam_[RamenRecipe.PARAM_VOLUME] > 0).GroupBy(guest => guest.GetPrefecture().GetRegion().name_))
        {
            int leave = guests.Count(guest =>
            {
                guest.lv_ = 10;
                guest.Lvup();
                RamenRecipe bowl = Street.Bowl();
                bowl.noodles_.thickType_ = 0;
                bowl.param_ = [0, 0, guest.GetShowRamenParam(RamenRecipe.PARAM_VOLUME), 0];
                return HumanCustomer.LeavesOver(guest, bowl);
            });
            Assert.True(2 * leave < guests.Count(), $"{guests.Key}: {leave} of {guests.Count()}");
        }
    }

    [Fact]
    public void ASavedGuestFitsTodaysGiftsAndStaysARegular()
    {
        Customer customer = Street.Hub.customerList_[0];
        customer.gift_ = [[0, 0], [1, 0]];
        customer.NewGame();
        customer.giftGet_[0] = 0;
        var stream = new ByteArrayOutputStream();
        customer.Save(stream);
        customer.gift_ = [[0, 0], [1, 0], [2, 1]];
        customer.Load(new ByteArrayInputStream(stream.ToByteArray()));
        Assert.Equal([0, 1, 1], customer.giftGet_);
        Assert.Equal((1, true), (customer.GetGiftIndex(), customer.IsRegular()));
    }

    [Fact]
    public void EveryLayoutHasWhatAShopNeeds()
    {
        foreach (StoreData model in Street.Hub.storeDataList_)
        {
            StoreDataManager.Store layout = model.GetModel();
            Assert.Equal((model.width_, model.height_, model.equip_.Length), (layout.GetWidth(), layout.GetHeight(), layout.equip_.Size()));
            Assert.NotNull(layout.GetTicketMachinePos());
        }
        Assert.Null(Street.Hub.storeManager_.GetModel(999));
        Assert.Throws<ArgumentException>(() => Street.Hub.storeManager_.GetStore("nowhere"));
    }
}
