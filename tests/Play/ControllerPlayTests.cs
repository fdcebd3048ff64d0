#nullable enable
using form;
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
