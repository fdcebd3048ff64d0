using Xunit;

namespace Noren.Tests;

/// <summary>How often forms are updated, and changes that take long.</summary>
public class PaceTests
{
    private readonly NotingForm a_ = new("a"), b_ = new("b");

    private static int Updates(string told) => told.Split(' ').Count(word => word == "a.update");

    [Fact]
    public void A_form_with_a_rate_of_its_own_is_updated_more_often()
    {
        using var game = TinyGame.Begin(a_);
        game.Stack.tagFps_ = 20;
        a_.updateFrameRate_ = 30;
        game.Step();
        Assert.Equal("1212", string.Concat(Enumerable.Range(0, 4).Select(_ => Updates(game.Step())).SkipWhile(count => count == 2).Append(2).Take(4)));
        a_.updateFrameRate_ = 10;
        Assert.Equal(1, Updates(game.Step()));
    }

    /// <summary>The game's own clock stands still during a frame.</summary>
    [Fact]
    public void A_frame_tells_how_long_it_took()
    {
        using var game = TinyGame.Begin(a_);
        a_.Updating = () => Sleep(30);
        a_.Drawing = _ => Sleep(20);
        game.Step();
        Assert.InRange(game.updateTime_, 29, 10_000);
        Assert.InRange(game.renderTime_, 19, 10_000);

        static bool Sleep(int milliseconds)
        {
            Thread.Sleep(milliseconds);
            return true;
        }
    }

    [Fact]
    public void Paused_forms_rest_but_are_drawn_and_can_go_on_by_single_frames()
    {
        using var game = TinyGame.Begin(a_);
        game.Stack.SetPause(true);
        Assert.Equal("a.draw a.draw", game.Step(2));
        game.Stack.FrameAdvance();
        Assert.Equal("a.update a.draw a.draw", game.Step(2));
        game.Stack.SetPause(false);
        Assert.Equal("a.update a.draw", game.Step());
    }

    [Fact]
    public void What_opens_while_a_form_waits_shows_after_the_wait()
    {
        using var game = TinyGame.Begin(a_);
        game.Stack.SetWait(3);
        game.Stack.Push(b_);
        Assert.Equal("a.draw a.draw", game.Step(2));
        Assert.Contains("b.init b.update a.draw b.draw", game.Step());
    }

    [Fact]
    public void A_worker_begins_a_form_that_loads_while_a_wheel_turns()
    {
        using var game = TinyGame.Begin(a_);
        using var loaded = new ManualResetEventSlim();
        var slow = new Loading(loaded);
        game.Stack.ChangeCurrentForm(slow, true);
        game.Step(2);
        Assert.True(game.Stack.IsFormChanging());
        Assert.DoesNotContain("slow.draw", game.Step(2));
        loaded.Set();
        for (int i = 0; i < 1000 && game.Stack.IsFormChanging(); i++)
        {
            Thread.Sleep(1);
            game.Step();
        }
        Assert.Contains("slow.update slow.draw", game.Step(2));
        Assert.NotEqual(Environment.CurrentManagedThreadId, slow.Thread);
    }

    private sealed class Loading(ManualResetEventSlim loaded) : NotingForm("slow")
    {
        public int Thread { get; private set; }

        public override bool Init()
        {
            Thread = Environment.CurrentManagedThreadId;
            return loaded.Wait(5000);
        }
    }
}
