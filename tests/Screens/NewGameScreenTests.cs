using form;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>The player names the shop and chooses looks and region before the first day.</summary>
public class NewGameScreenTests
{
    private static readonly int firstRow = MyFormBase.Tv(surface.GameView.VALUE_SELECT, 0);

    [WindowTheory]
    [InlineData("ja")]
    [InlineData("en")]
    public void AGameBeginsWithWhatThePlayerChose(string language)
    {
        using var play = new PlayedGame(language, pictures: true);
        play.WaitFor<TitleForm>();
        play.Step(100);
        play.Tap(120, 330);
        play.Step(10);
        play.Photograph($"{language}-newgame");
        play.TapOn(firstRow);
        play.Step(10);
        Assert.IsType<MainPanel>(play.Top);
        play.Host.Window.Type("のれん");
        play.Host.Window.Compose("にほん");
        play.Step(4);
        play.Photograph($"{language}-newgame-name");
        play.Host.Window.Compose("");
        foreach (string refused in (string[])["<b>湯気", "  ", "とても長すぎる店の名前"])
        {
            Retype(play, refused);
            Assert.IsType<SubForm>(play.Top);
            play.Photograph($"{language}-newgame-refused");
            play.Tap(Key.Enter);
            play.Step(10);
            Assert.IsType<MainPanel>(play.Top);
        }
        Retype(play, "湯気屋");
        play.TapOn(firstRow + 1);
        play.Step(5);
        play.Tap(Key.Right);
        play.Step(5);
        play.Photograph($"{language}-newgame-looks");
        play.TapOn(firstRow + 4);
        play.Step(10);
        play.Photograph($"{language}-newgame-region");
        play.Tap(Key.Enter);
        play.WaitFor<GameForm>();
        var player = AppData.GetInstance().player_;
        Assert.Equal("湯気屋", player.saveName_.Replace("\b", ""));
        Assert.Equal([1, 2, -1], player.avatar_);
        play.Open(SubForm2.CreatePlayerInfo());
        play.Step(10);
        play.Photograph($"{language}-playerinfo");
    }

    private static void Retype(PlayedGame play, string name)
    {
        for (int i = 0; i < 16; i++)
        {
            play.Tap(Key.Backspace);
        }
        play.Host.Window.Type(name);
        play.Tap(Key.Enter);
        play.Step(10);
    }
}
