#nullable enable
using form;
using game;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>The game with nothing but a controller.</summary>
public sealed class ControllerPlayTests : IDisposable
{
    private readonly PlayedGame play_ = new("en", width: 640);

    public ControllerPlayTests() => play_.WaitFor<TitleForm>();

    public void Dispose() => play_.Dispose();

    private void Press(PadButton button)
    {
        play_.Host.Input.SetPad(button, true);
        play_.Step(2);
        play_.Host.Input.SetPad(button, false);
        play_.Settle();
    }

    /// <summary>The pointer touches what no button leads to; the first time the game tells how it works.</summary>
    [Fact]
    public void ThePointerGoesWhereNoButtonDoes()
    {
        AppData.GetInstance().NewGame("Noren", 0, [0, 0, 0]);
        play_.EnterShop();
        Press(PadButton.Start);
        Assert.True(play_.Sees("Pointer"));
        Press(PadButton.East);
        Assert.IsType<GameForm>(play_.Top);

        PointAt("Menu");
        Press(PadButton.South);
        Assert.IsType<SubForm>(play_.Top);
        play_.Host.Input.MouseMove(50, 50);
        play_.Step(2);
        Assert.False(Canvas.GetInstance().IsScreenCursor());
    }

    [Fact]
    public void AButtonTurnsTheTabsOfACatalogue()
    {
        AppData.GetInstance().NewGame("Noren", 0, [0, 0, 0]);
        World.EndLessons();
        play_.EnterShop();
        play_.Open(new BuildScreen());
        play_.Settle();
        Assert.False(play_.Sees("Tiny table"));
        Press(PadButton.West);
        Assert.True(play_.Sees("Tiny table"));
    }

    /// <summary>Arrows that led to the button would choose another line on their way.</summary>
    [Fact]
    public void AButtonTakesTheChosenBowlOffTheMenu()
    {
        Album.Pages.Single(page => page.Pictures.First() == "shop-menu").Open(play_);
        var menu = AppData.GetInstance().player_.GetMainShopInfo().menu_;
        var (first, second) = (menu.Get(0), menu.Get(1));
        Press(PadButton.Down);
        Press(PadButton.North);
        Assert.Equal((first, -1), (menu.Get(0), menu.IndexOf(second)));
    }

    [Fact]
    public void AButtonBuysTheChosenCard()
    {
        AppData.GetInstance().NewGame("Noren", 0, [0, 0, 0]);
        World.EndLessons();
        play_.EnterShop();
        AppData.GetInstance().player_.AddMedal(PlayerBase.MEDAL_ADD_GAME, 100);
        var card = AppData.GetInstance().cardList_.OrderBy(card => card.sortID_).ElementAt(1);
        int before = card.num_.Get();
        play_.Open(new CardsScreen());
        play_.Settle();
        Press(PadButton.Down);
        Press(PadButton.North);
        Press(PadButton.South);
        Assert.Equal(before + 1, card.num_.Get());
    }

    /// <summary>On the street of friends somebody who asks stands before them.</summary>
    [Theory]
    [InlineData("friends")]
    [InlineData("strangers")]
    public void AButtonLetsTheChosenNeighbourSellNextDoor(string street)
    {
        Album.Pages.Single(page => page.Pictures.First() == street).Open(play_);
        var second = street == "friends" ? FriendData.GetInstance().friendList_.Get(0).storeInfo_ : AppData.GetInstance().friendList_.Get(1);
        Press(PadButton.Right);
        Press(PadButton.North);
        play_.Step(60);
        Assert.Same(second, Visits.Guest);
    }

    /// <summary>Only the escape key may end the game.</summary>
    [Fact]
    public void BackNeverEndsTheGame()
    {
        play_.Answers.Enqueue(1);
        play_.Settle();
        Press(PadButton.East);
        play_.Press(Key.Backspace);
        Assert.Empty(play_.Questions);
        play_.Press(Key.Escape);
        Assert.Single(play_.Questions);
        AppData.GetInstance().NewGame("Noren", 0, [0, 0, 0]);
        play_.EnterShop();
        Press(PadButton.East);
        play_.Press(Key.Backspace);
        Assert.Single(play_.Questions);
    }

    /// <summary>Pushes the stick until the pointer is on a text.</summary>
    private void PointAt(string text)
    {
        var place = play_.Texts.Last(line => line.Text == text);
        for (int i = 0; i < 200; i++)
        {
            var (x, y) = Canvas.GetInstance().GetMouse();
            float right = place.X + place.Width / 2 - x, down = place.Y + place.Height / 2 - y;
            play_.Host.Input.Stick = (Math.Clamp(right / 30, -1, 1), Math.Clamp(down / 30, -1, 1));
            play_.Step();
        }
        play_.Host.Input.Stick = default;
        play_.Step();
    }
}
