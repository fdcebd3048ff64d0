using System.Diagnostics;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>A tiny game from its start to its end.</summary>
public class GameTests
{
    [Fact]
    public void Clicks_drags_holds_and_the_wheel_reach_the_form_in_the_next_frame()
    {
        var form = new CounterForm();
        using var game = TinyGame.Begin(form, 480, 720);
        Assert.Equal("counter.init counter.update counter.draw", TinyGame.Take());
        Assert.Equal((20, "ﾒﾆｭｰ", "戻る"), (game.Window.FrameRate, Canvas.GetInstance().GetSoftLabelL(), Canvas.GetInstance().GetSoftLabelR()));
        Assert.Equal((40, 80), (game.Renderer.Corners[0].X, game.Renderer.Corners[0].Y));

        game.Window.Tap(100, 100);
        Assert.Equal((1, 1), (form.Clicks, form.HeldFrames));

        game.Input.MouseMove(60, 100);
        game.Input.MouseDown(MouseButton.Left);
        game.Window.Step(3);
        game.Input.MouseMove(160, 100);
        game.Window.Step();
        Assert.Equal((1, 5, 50), (form.Clicks, form.HeldFrames, form.Dragged));
        game.Input.MouseUp(MouseButton.Left);

        game.Input.TurnWheel(-1);
        game.Window.Step(2);
        Assert.Equal(1, form.WheelDown);
    }

    [Fact]
    public void A_form_opens_another_and_a_question_and_all_end_in_order()
    {
        var game = TinyGame.Begin(new CounterForm { Next = new NotingForm("order") });
        TinyGame.Take();
        game.Window.Tap(30, 50);
        Assert.Equal("counter.update counter.draw order.init order.update counter.draw order.draw", TinyGame.Take());

        game.Window.Reply = (title, message, buttons) =>
        {
            TinyGame.Told.Add($"{title}:{message}:{string.Join('/', buttons)}");
            return 1;
        };
        game.Window.Tap(Key.Escape);
        Assert.Equal(
            "order.update counter.draw order.draw 確認:ゲームを終了します:はい/いいえ order.update counter.draw order.draw", TinyGame.Take());

        game.Dispose();
        Assert.Equal("order.Exit counter.Exit order.finish counter.finish destroy", TinyGame.Take());
    }

    [Fact]
    public void Agreeing_to_end_closes_the_window()
    {
        using var game = TinyGame.Begin(new NotingForm("form"));
        game.Window.Reply = (_, _, _) => 0;
        game.Window.Tap(Key.Escape);
        Assert.EndsWith("form.draw form.Exit form.finish", TinyGame.Take());
        Assert.Equal("", game.Step(5));
    }

    [Fact]
    public void A_minimised_game_stands_still()
    {
        using var game = TinyGame.Begin(new NotingForm("form"));
        game.Window.Minimise(true);
        Assert.Equal("form.Hidden form.suspend suspend", game.Step(5));
        game.Window.Minimise(false);
        Assert.Equal("form.Resume form.resume resume form.update form.draw", game.Step());
    }

    [Fact]
    public void The_layout_follows_the_window()
    {
        using var game = TinyGame.Begin(new CounterForm(), 240, 360);
        game.Window.Resize(720, 1080);
        game.Window.Step();
        Assert.Equal((60, 120), (game.Renderer.Corners[0].X, game.Renderer.Corners[0].Y));
    }

    [Fact]
    public void A_failure_is_shown_and_ends_the_game_without_saving()
    {
        var form = new NotingForm("form") { Updating = () => throw new InvalidDataException("Soup ran out") };
        using var game = TinyGame.Begin(new NotingForm("first"));
        string message = "";
        game.Window.Reply = (_, text, _) =>
        {
            message = text;
            return 0;
        };
        game.Stack.Push(form);
        Assert.Equal("form.init form.update", game.Step(5));
        Assert.Contains("Soup ran out", message);
    }

    /// <summary>The same game in the real window: it keeps its pace, shows its picture, and the player closes it.</summary>
    [WindowFact]
    public void It_runs_in_the_real_window_at_its_rate()
    {
        using var host = DesktopHost.Install("test", []);
        var form = new CounterForm { frameRate_ = 50 };
        uint button = 0;
        int frames = 0;
        var time = new Stopwatch();
        form.Updating = () =>
        {
            switch (++frames)
            {
                case 5:
                    time.Start();
                    break;
                case 55:
                    time.Stop();
                    button = Pixel(Machine.Window.Capture(), 70, 55);
                    Machine.Window.Close();
                    break;
            }
            return true;
        };
        Machine.Window.Run(new TinyGame(form));
        Assert.Equal(0xFFFF0000, button);
        Assert.True(time.ElapsedMilliseconds >= 950, $"50 frames took {time.ElapsedMilliseconds} ms");
        Assert.EndsWith("counter.Exit counter.finish destroy", TinyGame.Take());
    }

    [WindowFact]
    public void Workers_do_not_wait_a_frame_for_every_step()
    {
        using var host = DesktopHost.Install("test", []);
        const int Steps = 40;
        int frames = 0;
        // On a busy machine, too, a frame is long enough for many of them.
        var form = new NotingForm("form") { frameRate_ = 1 };
        var game = new TinyGame(form);
        form.Updating = () =>
        {
            if (++frames == 1)
            {
                new JThread(Work).Start();
            }
            return true;
        };
        Machine.Window.Run(game);
        Assert.InRange(frames, 1, Steps / 4);

        void Work()
        {
            for (int i = 0; i < Steps; i++)
            {
                game.RunOnUiThread(() => { }, true);
            }
            game.RunOnUiThread(End, false);
        }

        void End()
        {
            game.Terminate();
            game.HurryFrame();
        }
    }

    private static uint Pixel(Picture picture, int x, int y)
    {
        int scale = (int)(IApplication.GetCurrentApp().GetScaleRatio() / 100);
        return picture.Pixels[y * scale * picture.Width + x * scale];
    }
}
