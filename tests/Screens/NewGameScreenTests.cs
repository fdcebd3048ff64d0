using data;
using form;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>The player names the shop and chooses looks and region before the first day.</summary>
public class NewGameScreenTests
{
    /// <summary>The touch value of the second head.</summary>
    private const int SECOND_HEAD = (102 << 16) + 1;

    [WindowTheory]
    [InlineData(240)]
    [InlineData(640)]
    public void AGameBeginsWithWhatThePlayerChose(int width)
    {
        using var play = new PlayedGame(width: width);
        BeginAnew(play);
        play.TapOn("改名");
        play.Step(10);
        Assert.IsType<MainPanel>(play.TopWindow.Screen);
        foreach (string refused in (string[])["<b>湯気", "湯気🍜", "  ", "とても長すぎる店の名前"])
        {
            Retype(play, refused);
            Assert.IsType<DialogScreen>(play.TopWindow.Screen);
            play.Tap(Key.Enter);
            play.Step(10);
            Assert.IsType<MainPanel>(play.TopWindow.Screen);
        }
        Retype(play, "湯気屋");
        play.TapOn(SECOND_HEAD);
        play.Step(2);
        if (width == 240)
        {
            play.TapOn("次へ");
            play.Settle();
        }
        play.TapOn("ゲームスタート");
        play.WaitFor<GameForm>();
        var player = AppData.GetInstance().player_;
        Assert.Equal("湯気屋", player.saveName_.Replace("\b", ""));
        Assert.Equal([1, 2, -1], player.avatar_);
    }

    [WindowFact]
    public void ARegionIsChosenByItsLandToo()
    {
        using var play = new PlayedGame(width: 640);
        BeginAnew(play);
        play.TapOn("北海道");
        play.Step(30);
        Assert.Equal(1, play.TopWindow.value1_);
        play.Tap(530, 200);
        play.Step(4);
        Assert.Equal(0, play.TopWindow.value1_);
    }

    [WindowFact]
    public void KeysLeadFromTheNameToTheRegionAndOn()
    {
        using var play = new PlayedGame(width: 640);
        BeginAnew(play);
        play.TapOn("改名");
        play.Press(Key.Enter, Key.Right, Key.Enter);
        Assert.Equal(7, play.TopWindow.value1_);
        play.Press(Key.Right, Key.Enter, Key.Down, Key.Enter);
        play.WaitFor<GameForm>();
    }

    /// <summary>On the way from the first row of heads to the clothes lie other heads.</summary>
    [WindowFact]
    public void WhoeverHasChosenAHeadByKeysKeepsItWhenHeChoosesClothes()
    {
        using var play = new PlayedGame(width: 640);
        BeginAnew(play);
        play.TapOn("改名");
        play.Press(Key.Enter, Key.Down, Key.Right);
        var owner = Assert.IsType<OwnerScreen>(play.TopWindow.Screen);
        int head = owner.Looks[Avatar.TYPE_HEAD], clothes = owner.Looks[Avatar.TYPE_BODY];
        play.Press(Key.Enter, Key.Right, Key.Enter);
        Assert.Equal(head, owner.Looks[Avatar.TYPE_HEAD]);
        Assert.NotEqual(clothes, owner.Looks[Avatar.TYPE_BODY]);
        play.Press(Key.Enter);
        play.WaitFor<GameForm>();
    }

    /// <summary>He hasn't seen yet where the game would begin.</summary>
    [Theory]
    [InlineData(240)]
    [InlineData(640)]
    public void WhoeverPressesEnterTwiceHasNotBegunYet(int width)
    {
        using var play = new PlayedGame(width: width);
        play.WaitFor<TitleForm>();
        play.Step(100);
        play.Tap(Key.Enter);
        if (width == 240)
        {
            play.Settle();
            play.Tap(Key.Enter);
        }
        play.Step();
        play.Tap(Key.Enter);
        play.Settle();
        Assert.True(play.Sees("ゲームスタート"));
        play.Tap(Key.Enter);
        play.WaitFor<GameForm>();
    }

    /// <summary>The key that begins the game lies where "next" was, before the region can be seen.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(10)]
    public void WhoeverDoubleClicksOnNextChoosesTheRegion(int pause)
    {
        using var play = new PlayedGame();
        BeginAnew(play);
        play.PointAt("次へ");
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.Tap(x, y);
        play.Step(pause);
        play.Tap(x, y);
        play.Step(20);
        Assert.True(play.Sees("ゲームスタート"));
        // Whoever has looked begins with the next click.
        play.Tap(x, y);
        play.WaitFor<GameForm>();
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

    private static void BeginAnew(PlayedGame play)
    {
        play.WaitFor<TitleForm>();
        play.Step(100);
        play.TapOn("はじめから");
        play.Settle();
    }
}
