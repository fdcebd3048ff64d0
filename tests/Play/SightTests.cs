/*
 * Checks the helpers by which other tests read the screen, tap on words and wait for stillness.
 * Each test hands a drawing callback to a PaintedForm, which the running game draws frame by
 * frame, and then asks PlayedGame what it sees or lets it act. Callbacks that move something keep
 * their position in a captured variable, so every draw advances it.
 */
using form;
using surface;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Tests read and touch what a player can.</summary>
public sealed class SightTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance of the class for each test, so each has its own game, already at
    /// the title, and disposes of it afterwards.
    /// </summary>
    private readonly PlayedGame play = new();

    public SightTests() => play.WaitFor<TitleForm>();

    public void Dispose() => play.Dispose();

    [Fact]
    public void OnlyWhatShowsIsRead()
    {
        Show(g =>
        {
            g.DrawString("hidden", 20, 20);
            g.FillRect(10, 10, 100, 30, Graphics.WHITE);
            g.DrawString("ﾗｰﾒﾝ and <co=ff0000>a red</co> egg", 20, 60);
            // Covers x 10 to 39, and with it the beginning of the line at x 20; a line covered in
            // part is still expected whole.
            g.FillRect(10, 50, 30, 30, Graphics.WHITE);
            g.DrawStringBold("outlined", 20, 100, Graphics.RED);
            g.DrawString("gone", 20, -30);
            g.PushClip(0, 130, 100, 10);
            g.DrawString("cut off", 20, 145);
            g.PopClip();
            g.DrawString("Price", 20, 180);
            g.DrawString("820", 120, 180);
        });
        Assert.Equal(["ﾗｰﾒﾝ and a red egg", "outlined", "Price", "820"], play.Texts.Select(text => text.Text).Take(4));
        // The line was drawn in half-width katakana and is asked for in full-width, so Sees has to
        // treat the two as equal.
        Assert.Equal((true, true, false), (play.Sees("ラーメン and"), play.Sees("egg"), play.Sees("hidden")));
    }

    /// <summary>The heading says the same as the button; the button slides in.</summary>
    [Fact]
    public void ATapFindsTheButtonOnceItStandsStill()
    {
        int x = 300;
        var form = Show(g =>
        {
            // Each draw moves the button 10 to the left, from 300 to its rest at 40. Nothing is
            // drawn until x reaches 240, so TapOn must wait for the word to appear and then for it
            // to stop.
            x = Math.Max(x - 10, 40);
            if (x > 240)
            {
                return;
            }
            g.DrawString("購入", x + 10, 110);
            GameView.GetInstance().AddTouch(g, GameView.ID_RECT, x, 100, 60, 30, GameView.VALUE_1 + 5);
            g.DrawString("購入", 20, 20);
        });
        play.TapOn("購入");
        play.Step();
        // The touch was added with VALUE_1 + 5, and the form gets 5 under VALUE_1. The heading
        // with the same word has no touch area, so a tap there would not give this.
        Assert.Equal((5, 40), (form.Values[GameView.VALUE_1], x));
        Assert.Contains("購入", Assert.Throws<TimeoutException>(() => play.TapOn("売却")).Message);
    }

    [Fact]
    public void TheGameSettlesWhenNothingMoves()
    {
        int x = 0;
        // The square needs twenty draws of 3 to reach 60; a Settle that returned sooner would
        // leave x smaller.
        Show(g => g.FillRect(x = Math.Min(x + 3, 60), 100, 10, 10, Graphics.RED));
        play.Settle();
        Assert.Equal(60, x);
    }

    private PaintedForm Show(Action<Graphics> draw) => play.Show(new PaintedForm((_, g) => draw(g)));
}
