using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>The game from the title to the first money earned.</summary>
public sealed class FirstShopTests : IDisposable
{
    private const int FRAMES = 20_000;

    private readonly PlayedGame play = new();

    private static Player Player => AppData.GetInstance().player_;

    public void Dispose() => play.Dispose();

    /// <summary>Whoever keeps pressing one key hears what is said, cooks a first bowl and sees it sold.</summary>
    [Fact]
    public void ANewGameLeadsToTheFirstBowlSold()
    {
        play.WaitFor<TitleForm>();
        play.Step(100);
        foreach (string button in (string[])["はじめから", "次へ", "ゲームスタート"])
        {
            play.TapOn(button);
            play.Settle();
        }
        long money = Player.GetMoney();
        for (int i = 0; Player.GetMoney() <= money; i++)
        {
            Assert.True(i < FRAMES, $"Nothing is sold; {play.Top} is on top.");
            Answer();
        }
        Assert.True(Player.GetMainShopInfo().IsSetMenu());
        Assert.IsType<GameForm>(play.Top);
        for (int i = 0; !play.Sees("自分の麺とスープ"); i++)
        {
            Assert.True(i < FRAMES, "The next goal isn't named.");
            Answer();
        }
    }

    /// <summary>Whatever fails while the map is drawn is caught, and the map stays as it was.</summary>
    [Fact]
    public void AFeverIsDrawnOverTheShop()
    {
        play.WaitFor<TitleForm>();
        AppData.GetInstance().NewGame("", 0, [0, 0, 0]);
        play.EnterShop();
        int failures = 0;
        EventHandler<System.Runtime.ExceptionServices.FirstChanceExceptionEventArgs> count = (_, _) => failures++;
        AppDomain.CurrentDomain.FirstChanceException += count;
        Player.GetMainShopInfo().ExeFever();
        play.Step(5);
        AppDomain.CurrentDomain.FirstChanceException -= count;
        Assert.Equal(0, failures);
    }

    private void Answer()
    {
        switch (play.Top)
        {
            case GameForm:
                play.Step();
                break;
            case SubForm { type_: SubForm.TYPE_RA_MEN_DETAIL_2 }:
                play.Tap(Key.Escape);
                break;
            default:
                play.Tap(Key.Enter);
                break;
        }
    }
}
