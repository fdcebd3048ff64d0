using game;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

public sealed class RealTimeTests : IDisposable
{
    private sealed class Somebody : PlayerBase;

    private readonly HeadlessHost host = HeadlessHost.Install();
    private readonly Somebody somebody = new() { updateDatasFlag_ = true };

    public RealTimeTests()
    {
        var hub = AppData.GetInstance();
        hub.save_ = new Property(null, new int[33], null, null, null);
        hub.save_.ints[AppData.SAVEI_LOGIN_FOLLOW] = 3;
        hub.weeklyBonusList_ = [];
        hub.trophyList_ = [];
        ClockTime.Frame();
        ClockTime.Frame();
    }

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 28)]
    [InlineData(10, 689)]
    [InlineData(11, 1450)]
    [InlineData(31, 5650)]
    [InlineData(50, 14699)]
    [InlineData(200, 840000)]
    public void RanksNeedMoreAndMoreExperience(int rank, int experience) =>
        Assert.Equal(experience, PlayerBase.GetStaminaLvExp(rank));

    [Fact]
    public void StaminaRecoversAPointEveryFiveMinutes()
    {
        somebody.UseStamina(1);
        somebody.UpdateRealTimeData(300);
        Assert.Equal((9, 0), (somebody.GetStamina(), somebody.GetStaminaTime()));
        somebody.UpdateRealTimeData(1);
        Assert.Equal((10, 300), (somebody.GetStamina(), somebody.GetStaminaTime()));
        somebody.UpdateRealTimeData(int.MaxValue);
        Assert.Equal((10, 0), (somebody.GetStamina(), somebody.GetStaminaTime()));
        somebody.UseStamina(30);
        Assert.Equal((0, 300), (somebody.GetStamina(), somebody.GetStaminaTime()));
        somebody.UseStamina(-100);
        Assert.Equal((10, 0), (somebody.GetStamina(), somebody.GetStaminaTime()));
    }

    [Fact]
    public void TheLastRankIsTheEnd()
    {
        Assert.Equal(199, somebody.AddStaminaExp(int.MaxValue));
        Assert.Equal(0, somebody.AddStaminaExp(1_000_000));
        Assert.Equal((200, 0), (somebody.GetStaminaRank(), somebody.GetStaminaNextExp()));
    }

    [Fact]
    public void TheClockCountsFramesAndCatchesUpAfterAPause()
    {
        somebody.RefreshServerInfo();
        long start = somebody.GetTime();
        for (int i = 0; i < 201; i++)
        {
            somebody.RealTimeProcess();
            host.Clock.Turn(50);
        }
        Assert.Equal(10, somebody.GetTime() - start);
        Assert.Equal(10, AppData.GetInstance().save_.ints[AppData.SAVEI_PLAY_TIME]);

        somebody.UseStamina(5);
        somebody.suspend_ = true;
        host.Clock.Turn(3 * 3600_000);
        somebody.RealTimeProcess();
        Assert.Equal(5, somebody.GetStamina());
        somebody.RefreshServerInfo();
        Assert.Equal(10, somebody.GetStamina());
        Assert.Equal(JSystem.CurrentTimeMillis() / 1000, somebody.GetTime());
        Assert.Equal(10, AppData.GetInstance().save_.ints[AppData.SAVEI_PLAY_TIME]);
    }

    [Fact]
    public void ALoginDayBeginsAtFour()
    {
        Assert.False(LoginAt(1, 3, 59));
        Assert.True(LoginAt(1, 4, 0));
        Assert.False(LoginAt(2, 3, 59));
        Assert.True(LoginAt(2, 4, 0));
        Assert.Equal(3, somebody.loginDays_.Get());
    }

    [Fact]
    public void TwoMissedDaysAreForgivenAndTheThirdIsNot()
    {
        LoginAt(1, 12, 0);
        Assert.True(LoginAt(3, 12, 0));
        Assert.True(LoginAt(5, 12, 0));
        Assert.False(LoginAt(7, 12, 0));
        Assert.Equal(1, somebody.loginDays_.Get());
        Assert.True(LoginAt(8, 12, 0));
    }

    [Fact]
    public void AClockThatStoodInTheFutureCostsNoBonusAndNoPlayTime()
    {
        LoginAt(1, 12, 0);
        Play();
        host.Clock.Set(new DateTimeOffset(2099, 1, 1, 12, 0, 0, default));
        Play();
        somebody.LoginBonus();
        host.Clock.Set(new DateTimeOffset(2024, 5, 2, 12, 0, 0, default));
        Play();
        Assert.False(somebody.LoginBonus());
        Assert.True(LoginAt(3, 12, 0));
        Assert.Equal(3, AppData.GetInstance().save_.ints[AppData.SAVEI_PLAY_TIME]);
    }

    [Fact]
    public void NoticesAreReadOnceADay()
    {
        LoginAt(1, 12, 0);
        Assert.True(somebody.TakeNotices());
        LoginAt(2, 3, 59);
        Assert.False(somebody.TakeNotices());
        LoginAt(2, 4, 0);
        Assert.True(somebody.TakeNotices());
    }

    /// <summary>A second and a frame.</summary>
    private void Play()
    {
        for (int i = 0; i < 22; i++)
        {
            ClockTime.Frame();
            somebody.RealTimeProcess();
            host.Clock.Turn(50);
        }
    }

    private bool LoginAt(int day, int hour, int minute)
    {
        host.Clock.Set(new DateTimeOffset(2024, 5, day, hour, minute, 0, host.Clock.ZoneOffset));
        somebody.RefreshServerInfo();
        return somebody.LoginBonus();
    }
}
