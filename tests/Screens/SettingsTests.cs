using form;
using main;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

public sealed class SettingsTests
{
    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void AnotherLanguageIsThereAtOnceAndTheGameGoesOn(int width)
    {
        using var play = new PlayedGame(width: width);
        play.WaitFor<TitleForm>();
        AppData.GetInstance().NewGame("のれん", 0, [0, 0, 0]);
        play.EnterShop();
        AppData.GetInstance().player_.AddMoney(0, 1234);
        long money = AppData.GetInstance().player_.GetMoney();
        play.Open(new ConfigForm());
        play.Settle();
        play.TapOn("English");
        play.WaitFor<GameForm>();
        Assert.True(Language.English());
        Assert.Equal(money, AppData.GetInstance().player_.GetMoney());
        play.Open(new ConfigForm());
        play.Settle();
        Assert.True(play.Sees("Settings"));
        play.TapOn("日本語");
        play.WaitFor<GameForm>();
        play.Open(new ConfigForm());
        play.Settle();
        Assert.True(play.Sees("設定"));
    }

    /// <summary>An upright view stands in the middle of a wide window, and is touched there.</summary>
    [Fact]
    public void TheShapeChangesAtOnceAndBackAgain()
    {
        using var play = new PlayedGame(width: 640);
        play.WaitFor<TitleForm>();
        play.Open(new ConfigForm());
        play.Settle();
        play.TapOn("縦長");
        play.Settle();
        Assert.False(surface.Desk.IsWide);
        play.TapOn("自動");
        play.Settle();
        Assert.True(surface.Desk.IsWide);
    }
}
