using data;
using game;
using main;
using Xunit;
using system.coin;

namespace Noren.Tests;

public sealed class PlayerLifeTests : IDisposable
{
    private readonly World world = new(1);

    public void Dispose() => world.Dispose();

    private AppData Hub => world.Hub;

    private Player Player => world.Player;

    private int Second
    {
        set => Hub.save_.ints[AppData.SAVEI_SEC] = value;
    }

    [Fact]
    public void ARouletteAtNightPicksTheTrendOfTheMonth()
    {
        Player.EventFlagOn(Player.FLAG_OPEN_ECONOMY_OK);
        Second = 22 * 3600;
        RunEconomy(200);
        Assert.Null(Player.GetEconomy());
        Second = 23 * 3600 + 599;
        RunEconomy(200);
        Assert.Null(Player.GetEconomy());
        Assert.All(Player.economyRoulette_, trend => Assert.True(Hub.economyList_[trend[0]].rank_ <= Player.GetStaminaRank()));
        Second = 3600;
        RunEconomy(1 + 21 + 80);
        Assert.Null(Player.GetEconomy());
        RunEconomy(1);
        Assert.Equal(Player.economyRoulette_.LastElement()[0], Player.GetEconomy().id_);
    }

    [Fact]
    public void ATrophyIsAwardedWhenItsBannerIsGoneAndWaitsForGifts()
    {
        var trophy = Hub.trophyList_[0];
        Player.SetTrophyEffect(trophy);
        var customer = Hub.customerList_.First(customer => customer.gift_.Length > 0);
        Player.AddGuestGift(customer, 0, "塩ラーメン");
        Player.AddGuestGift(customer, 0, "塩ラーメン");
        for (int frame = 0; frame < 80 + 84; frame++)
        {
            Assert.Equal(1, trophy.clear_);
            Player.ProTrophy();
            Player.ProGuestGift();
        }
        Assert.Equal((0, 0, 4), (trophy.find_, trophy.clear_, trophy.month_));
        Assert.NotEmpty(Player.delayEventStock_);
    }

    [Fact]
    public void WhoHasWonEveryRallyOfTheFirstRegionHasAllTrophiesForIt()
    {
        foreach (var rally in Hub.rallyList_.Where(rally => rally.IsHeldIn(Player.GetRegion())))
        {
            (rally.find_, rally.winNum_) = (0, 1);
        }
        Assert.All(Hub.trophyList_.Where(trophy => trophy.script_[0] == Trophy.SCR_RALLY_CLEAR_NUM), trophy => Assert.True(trophy.CheckTerm()));
    }

    [Fact]
    public void ARivalComesAfterSomeDaysAndOnlyToATownThatIsOpen()
    {
        var region = Player.GetRegion();
        region.enemyStore_ = [[1, 0, 0], [99, 0, 1]];
        region.enemyStoreApperCount_ = [0, 0];
        Assert.Null(Player.AddRivalStore());
        Assert.Equal([0, 0], region.enemyStoreApperCount_);

        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        Player.EventFlagOn(Player.FLAG_APPEAR_RIVAL_STORE);
        int days = 1;
        while (Player.AddRivalStore() == null)
        {
            Assert.InRange(++days, 1, 11);
        }
        Assert.True(days >= 4);
        Assert.Equal(1, Hub.enemyStoreList_[0].appearNum_);
        Assert.Equal([0, 0], region.enemyStoreApperCount_);
    }

    [Fact]
    public void TimedItemsShareTheirPlaces()
    {
        var timed = Hub.itemList_.Where(item => item.IsTimeType()).ToArray();
        var other = timed.First(item => (item.mainType_, item.subType_) != (timed[0].mainType_, timed[0].subType_));
        Player.AddUseItem(timed[0]);
        Assert.Same(timed[0], Player.CheckUseItem(timed[0].mainType_, timed[0].subType_));
        Assert.Equal(1, Player.AddCheckUseItem(other));
        Player.state_[Player.STATE_MOVE_ITEM].Set(2);
        Assert.Equal((2, 0), (Player.AddCheckUseItem(timed[0]), Player.AddCheckUseItem(other)));
    }

    [Fact]
    public void RewardsReachThePlayer()
    {
        var item = Hub.itemList_[0];
        item.SetNum(0);
        Get.Add(Get.Item(0, 100_000));
        Assert.Equal(item.GetMaxNum(), item.GetNum());
        Get.Add(Get.Item(0, -item.GetMaxNum() - 5));
        Assert.Equal((0, 0), (item.GetNum(), item.find_));

        Get.Add(Get.Medal(10, PlayerBase.MEDAL_ADD_BOOT));
        Get.Add(Get.Money(300));
        Get.Add(Get.Point(500));
        Assert.Equal((15, 5300, 100), (Player.GetMedalNum(), Player.GetMoney(), Player.GetResearchPoint()));
        Assert.Equal(PlayerBase.MEDAL_ADD_BOOT, MyCoin.GetInstance().log_.LastElement().Type);
    }

    [Theory]
    [InlineData(60, 40, 100, 0)]
    [InlineData(61, 40, 61, 4)]
    [InlineData(100, 8, 100, 1)]
    public void PointsThatDoNotFitComeAsVouchers(int have, int given, int points, int vouchers)
    {
        Player.AddResearchPoint(have - Player.GetResearchPoint());
        Get.Add(new Trophy { prize_ = [Trophy.PRIZE_POINT, given] }.GetPrize());
        Assert.Equal((points, vouchers), (Player.GetResearchPoint(), ItemData.GetPointItem().GetNum()));
    }

    private void RunEconomy(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            Player.ProEconomy();
        }
    }
}
