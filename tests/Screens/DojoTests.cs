/*
 * Drives the dojo screen with key presses and checks money, step count and displayed texts. The
 * constructor prepares a new game for each test and moves the cursor once, so a test can begin
 * with Enter. Tests change the pupil and the player directly through the AppData singleton, and
 * the following key press or frame step has to pick those changes up.
 */
using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Food trains for money or soul points; every ten steps a new belt has to be opened.</summary>
public sealed class DojoTests : IDisposable
{
    private readonly PlayedGame play = new(width: 640);
    private readonly Custom pupil;

    public DojoTests()
    {
        Entrants.Prepare(play);
        pupil = Hub.customList_[Custom.TYPE_DIFFICULT_DOWN];
        // Adding the difference brings the balance to exactly 100,000 whatever Prepare left, and
        // the expected sums below count from there.
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 100_000 - Player.GetMoney());
        play.Open(new DojoScreen());
        play.Settle();
        play.Tap(Key.Right);
    }

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    public void Dispose() => play.Dispose();

    [Fact]
    public void AStepIsPaidAndMakesAllBowlsEasier()
    {
        play.Tap(Key.Enter);
        play.Tap(Key.Enter);
        // The first step costs 300 and the second 420, leaving 99,280, while GetUpPoint gives the
        // sum of both steps.
        Assert.Equal((2, 100_000 - 300 - 420, 2 * pupil.upPoint_), (pupil.exeNum_, Player.GetMoney(), pupil.GetUpPoint()));
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 1 - Player.GetMoney());
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.True(play.Sees("お金が足りません"), string.Join(" | ", play.Texts));
        Assert.Equal((2, 1), (pupil.exeNum_, Player.GetMoney()));
    }

    /// <summary>What all steps so far bring stood beside the price of the next one, as if that were what it buys.</summary>
    [Theory]
    [InlineData(640)]
    [InlineData(240)]
    public void BesideThePriceStandsWhatTheNextStepMakesOfIt(int width)
    {
        pupil.exeNum_ = 3;
        play.Host.Window.Resize(width, 360);
        play.Step(2);
        Assert.True(play.Sees("難しさ −6"), string.Join(" | ", play.Texts));
        // Three steps give 6, so 2 each, and the fourth would make it 8.
        Assert.Contains(play.Texts, static seen => seen.Text == "8");
    }

    [Fact]
    public void ABeltIsOpenedOnceAllItsTermsAreMetAndTheyArePaidTogether()
    {
        pupil.exeNum_ = 10;
        pupil.lock_[1].script_ = [[Custom.LOCK_MONEY, 5_000], [Custom.LOCK_MEDAL, 20], [Custom.LOCK_RANK, 3]];
        Player.AddResearchPoint(30 - Player.GetResearchPoint());
        Player.stamina_[PlayerBase.STAMINA_RANK] = 2;
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.True(play.Sees("ランクが足りません"), string.Join(" | ", play.Texts));
        // Money and points would suffice, but rank 2 is below 3, so nothing at all may be
        // deducted.
        Assert.Equal((100_000, 30, false), (Player.GetMoney(), Player.GetResearchPoint(), pupil.IsOpen()));
        Player.stamina_[PlayerBase.STAMINA_RANK] = 3;
        play.Tap(Key.Enter);
        // This Enter only opens the belt: 5,000 money and 20 research points go, and the count
        // stays at 10. Step 11 takes another Enter and costs 2,000.
        Assert.Equal((95_000, 10, true, 10), (Player.GetMoney(), Player.GetResearchPoint(), pupil.IsOpen(), pupil.exeNum_));
        play.Tap(Key.Enter);
        Assert.Equal((93_000, 11), (Player.GetMoney(), pupil.exeNum_));
    }

    [Fact]
    public void AMasterLearnsNothingMore()
    {
        pupil.exeNum_ = Custom.LIMIT_NUM;
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.True(play.Sees("これ以上強化できません"), string.Join(" | ", play.Texts));
        Assert.Equal((100_000, Custom.LIMIT_NUM), (Player.GetMoney(), pupil.exeNum_));
    }
}
