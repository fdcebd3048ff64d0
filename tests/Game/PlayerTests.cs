using data;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

public sealed class PlayerTests : IDisposable
{
    private readonly HeadlessHost host = HeadlessHost.Install();
    private readonly AppData hub = AppData.GetInstance();
    private readonly Player player;

    public PlayerTests()
    {
        hub.LoadSystem();
        player = new Player();
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void MoneyIsBookedByItsKindAndTheRichestChainIsRemembered()
    {
        player.saveName_ = "のれん会";
        player.AddMoney(Player.MONEY_TYPE_SALE, 300);
        player.AddMoney(Player.MONEY_TYPE_SALE, -100);
        player.AddMoney(99, long.MaxValue / 2);
        Assert.Equal(5200 + long.MaxValue / 2, player.GetMoney());
        Assert.Equal([300, 100], player.moneyTable_[Player.MONEY_TYPE_SALE][0]);
        Assert.Equal(player.GetMoney(), hub.GetMoneyHighScore());
        Assert.Equal("のれん会", hub.sysSave_.strs[AppData.SYSSAVES_MONEY_HIGHSCORE_NAME]);

        player.EventFlagOn(Player.FLAG_ENDING);
        player.AddMoney(Player.MONEY_TYPE_OTHER, 1);
        Assert.Equal(player.GetMoney() - 1, hub.GetMoneyHighScore());
    }

    [Fact]
    public void ResearchPointsStayWithinTheirLimit()
    {
        player.AddResearchPoint(80);
        Assert.Equal(100, player.GetResearchPoint());
        player.state_[Player.STATE_POINT_LIMIT_UP].Set(20);
        player.AddResearchPoint(80);
        Assert.Equal(120, player.GetResearchPoint());
        player.AddResearchPoint(-500);
        Assert.Equal(0, player.GetResearchPoint());
    }

    [Fact]
    public void ANewGameHasItsFirstShopsOpen() =>
        Assert.Equal([7, 9, 12, 14, 22], Enumerable.Range(-1, 40).Where(player.CheckEventFlag));

    [Fact]
    public void AnExamIsOpenWhenOneConditionOfEveryRowHolds()
    {
        hub.sugorokuMapList_ = [];
        hub.gradeReviewList_ =
        [
            new GradeReview
            {
                cost_ = 5000,
                sugorokuID_ = -1,
                term_ = [[GradeReview.TERM_GUEST_NUM, 10, GradeReview.TERM_MANAGE_RANK, 99], [GradeReview.TERM_COOK_RAMEN_NUM, 1]],
            },
            new GradeReview { cost_ = 1, sugorokuID_ = -1, term_ = [[]] },
        ];
        Assert.False(player.IsCharengeGradeRank());
        player.EventFlagOn(Player.FLAG_REVIEW_OPEN);
        player.count_[Player.COUNT_GUEST_NUM] = 10;
        Assert.False(player.IsCharengeGradeRank());
        player.count_[Player.COUNT_CREATE_RAMEN] = 1;
        Assert.True(player.IsCharengeGradeRank());
        player.AddMoney(Player.MONEY_TYPE_OTHER, -1);
        Assert.False(player.IsCharengeGradeRank());

        player.AddgRadeRank();
        Assert.Same(hub.gradeReviewList_[1], player.GetCharengeGradeRank());
        Assert.False(player.IsCharengeGradeRank());
        player.AddgRadeRank();
        Assert.Null(player.GetCharengeGradeRank());
    }
}
