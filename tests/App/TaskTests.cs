using Noren.Host;
using Xunit;
using zanvo.common.cfg;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>Work that other threads and later frames hand to the UI thread.</summary>
public class TaskTests
{
    private readonly NotingForm form_ = new("form");

    [Fact]
    public void A_worker_gets_the_result_or_the_failure()
    {
        using var game = TinyGame.Begin(form_);
        Assert.False(game.OnWorker(game.CheckUiThread));
        Assert.True(game.OnWorker(() => game.RunOnUiThread(game.CheckUiThread)));
        var failure = new InvalidDataException("No broth");
        Assert.Same(failure, game.OnWorker(() => Record.Exception(() => game.RunOnUiThread(() => throw failure, true))));
    }

    [Fact]
    public void A_worker_that_waits_ends_with_the_game()
    {
        bool ended = false;
        var waits = new ManualResetEventSlim();
        using (var game = TinyGame.Begin(form_))
        {
            new JThread(() =>
            {
                try
                {
                    waits.Set();
                    game.RunOnUiThread(() => { }, true);
                }
                catch (ThreadEndException)
                {
                    ended = true;
                }
            }).Start();
            waits.Wait();
            game.Terminate();
            Assert.True(SpinWait.SpinUntil(() => ended, 5000));
        }
    }

    [Fact]
    public void A_frame_comes_at_once_when_somebody_hurries_it()
    {
        const int Long = 60_000;
        using var game = TinyGame.Begin(form_);
        IProgram program = game;
        Assert.False(program.Idle(1));
        new Thread(game.HurryFrame).Start();
        long begin = Environment.TickCount64;
        Assert.True(program.Idle(Long));
        Assert.True(Environment.TickCount64 - begin < Long / 2);
        Assert.False(program.Idle(1));
    }

    [Fact]
    public void Posts_run_when_they_are_due_whatever_else_waits()
    {
        using var game = TinyGame.Begin(form_);
        string ran = "";
        game.GetHandler().PostDelayed(() => ran += "late", 500);
        game.GetHandler().PostDelayed(() => ran += "soon ", 100);
        game.Step(3);
        Assert.Equal("soon ", ran);
        game.Step(8);
        Assert.Equal("soon late", ran);
    }

    [Fact]
    public void Work_for_the_update_runs_in_it()
    {
        using var game = TinyGame.Begin(form_);
        form_.Drawing = _ => game.RunOnUpdate(() => TinyGame.Told.Add("work"));
        game.Step();
        form_.Drawing = _ => { };
        form_.Updating = () =>
        {
            game.RunOnUpdate(() => TinyGame.Told.Add("more"));
            return true;
        };
        Assert.Equal("work form.update more form.draw", game.Step());
    }

    /// <summary>A late or missing reply must never be taken for that of another request.</summary>
    [Fact]
    public void A_page_answers_for_itself_only()
    {
        using var game = TinyGame.Begin(form_);
        game.Web.Reply = (address, body) => address.EndsWith("key") ? new(200, [.. "secret"u8, .. body], "") : new(0, [], "No reply within 10 s");
        Assert.Equal("secretkeyword1=116&keyword2=%E3%81%82%26", IApplication.DoProcOnSrv("https://example.com/key", "116", "あ&"));
        Assert.Equal("", IApplication.DoProcOnSrv("https://example.com/user"));
    }

    private sealed class OwnSettings : Config
    {
        public static new int PID = 116;
        public static new int APPLI_TYPE = 0;
        public static string FLAVOUR = "miso";
    }

    [Fact]
    public void A_games_settings_replace_those_of_the_same_name()
    {
        Config.Create(typeof(OwnSettings));
        Assert.Equal((116, Config.APPLITYPE_ANDROID), (Config.PID, Config.APPLI_TYPE));
        Config.Init();
        Assert.Equal("", Config.URL_SITE);
        Config.SERVER = "https://example.com/";
        Config.Init();
        Assert.Equal("https://example.com/packages/gm116/903/", Config.URL_DATA);
        Config.SERVER = "";
        Config.Init();
    }
}
