using data;
using ext.util;
using form;
using game;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Money, goods and upgrades that the player gets.</summary>
public sealed class RewardTests : GameScreenTests
{
    private const int CHEERS = 31, REST = 18;

    public RewardTests() : base(lessons: true)
    {
    }

    [Theory]
    [InlineData(true, 500)]
    [InlineData(false, 0)]
    public void ARewardIsHadAsItIsToldAndOnlyOnce(bool credit, int gain)
    {
        long money = Player.GetMoney();
        var reward = play.Open(new RewardScreen(new GivenReward(Get.Money(500), credit)));
        for (int i = 0; i < CHEERS + REST - 4; i += 2)
        {
            play.Tap(Key.Enter);
        }
        Assert.Equal((reward, money + gain), (play.Top, Player.GetMoney()));
        play.Step(10);
        play.Tap(120, 200);
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Equal((typeof(TitleForm), money + gain), (play.Top.GetType(), Player.GetMoney()));
    }

    [Fact]
    public void ANewMasterShowsHisFace()
    {
        int master = Array.FindIndex(Hub.masterList_, row => row.firstFind_ != 0);
        play.Open(new RewardScreen(new GivenReward(Get.Add_master(master))));
        play.Step(REST);
        var seen = Parts();
        play.Show(new PaintedForm((_, g) => ClerkModel.DrawHead(g, 50, 50, Customer.HEAD_NORMAL, Lib.DIR_RIGHT, Hub.masterList_[master].imgHead_)));
        Assert.Contains(Parts()[0], seen);

        List<(ITexture, float, float)> Parts() =>
            [.. Drawing.Read(play.Host.Renderer).Quads.Where(quad => quad.State.Texture != null).Select(quad => (quad.State.Texture, quad.Corners[0].U, quad.Corners[0].V))];
    }

    [Fact]
    public void AnUpgradeCostsItsPointsForEveryStep()
    {
        var bonus = Array.Find(Hub.rankList_, rank => rank.type_ == Rank.TYPE_POINT_UP).data_[0];
        Player.rankUpBonusPoint_.Set(20);
        int cap = Player.GetResearchPointMax(), cost = bonus.GetPointCost();
        var reward = play.Open(new RewardScreen(new UpgradeReward(bonus, 2)));
        Assert.Contains($"{cap} → {cap + 20}", reward.text_);
        play.Step(CHEERS + REST + 2);
        play.Tap(Key.Enter);
        Assert.Equal((cap + 20, 20 - 2 * cost, 2), (Player.GetResearchPointMax(), Player.rankUpBonusPoint_.Get(), bonus.getNum_));
    }

    [Fact]
    public void ABuildingIsPaidForWhenItIsHandedOver()
    {
        Hub.eventList_[FixEvent.EV_FIRST_RANK_UP].exeNum_ = 1;
        Player.stamina_[PlayerBase.STAMINA_RANK] = 5;
        Player.rankUpBonusPoint_.Set(20);
        var offered = Hub.rankList_.OrderBy(rank => rank.sortID_).SelectMany(rank => rank.data_).Where(step => step.IsLineup()).ToList();
        var bonus = offered.First(step => step.GetTypeA() == Rank.TYPE_MAP_CHIP);
        bonus.parent_.level_[0][2] = 3;
        var building = Hub.chipModelList_[bonus.parent_.mapchip_];
        int owned = building.GetNum();
        play.Open(new BonusesScreen()).select_ = offered.IndexOf(bonus);
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(CHEERS + REST + 4);
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.Equal((owned + 1, 20 - bonus.GetPointCost(), 1), (building.GetNum(), Player.rankUpBonusPoint_.Get(), bonus.getNum_));
        // From now on it can be built as often as one likes.
        Assert.False(bonus.IsLineup());
    }

    [Theory]
    [InlineData(1, "メダルを<br>手に入れました！")]
    [InlineData(2, "メダル ×2を<br>手に入れました！")]
    public void OneThingIsntCounted(int medals, string text) =>
        Assert.Equal(text, play.Open(new RewardScreen(new GivenReward(Get.Medal(medals, 1), hands: false))).text_);
}
