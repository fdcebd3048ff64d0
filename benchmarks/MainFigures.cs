using System.Diagnostics;
using form;
using game;
using main;
using Noren.Host;
using Noren.Tests;
using zanvo.vexa.form;

namespace Noren.Bench;

/// <summary>
/// What a frame of the main screen costs, without what the graphics card does, while guests come and go in the largest shop, and in a town of
/// branches and buildings with sixty people; and what one of a board costs, over which three trucks drive.
/// </summary>
internal sealed class MainFigures : IProgram
{
    private const int WARM_UP = 3000, FRAMES = 1000, PATIENCE = 60_000, BRANCHES = 6, PEOPLE = 60;

    private readonly IProgram game_ = new main.Main();
    private readonly Action update_, repaint_;
    private readonly List<double> updates_ = new(FRAMES + 1), draws_ = new(FRAMES + 1), bytes_ = new(FRAMES + 1);
    private bool measures_;
    private long frameBytes_;

    private MainFigures() => (update_, repaint_) = (game_.Update, game_.Repaint);

    public static IEnumerable<Figure> All()
    {
        return [.. Of("main", OpenShop, () => true), .. Of("town", OpenTown, Crowd, 640), .. Of("board", OpenBoard, Drive)];
    }

    /// <param name="plays">Called before each frame: what the player does. False while the frame doesn't count.</param>
    /// <param name="warmUp">Frames before the first one that counts.</param>
    public static IEnumerable<Figure> Of(string name, Action<HeadlessHost> open, Func<bool> plays, int width = 240, int warmUp = WARM_UP)
    {
        var run = new Lazy<MainFigures>(() => Run(open, plays, width, warmUp));
        yield return new Figure($"{name}.update_us", "us", () => Median(run.Value.updates_));
        yield return new Figure($"{name}.draw_us", "us", () => Median(run.Value.draws_));
        yield return new Figure($"{name}.frame_bytes", "B", () => Median(run.Value.bytes_));
    }

    public void Start() => game_.Start();

    public void Update()
    {
        frameBytes_ = GC.GetAllocatedBytesForCurrentThread();
        Measure(update_, updates_);
    }

    public void Repaint()
    {
        Measure(repaint_, draws_);
        if (measures_)
        {
            bytes_.Add(GC.GetAllocatedBytesForCurrentThread() - frameBytes_);
        }
    }

    public bool Idle(int milliseconds) => game_.Idle(milliseconds);

    public void Pause(bool paused) => game_.Pause(paused);

    public void Quit() => game_.Quit();

    private void Measure(Action work, List<double> times)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        if (measures_)
        {
            times.Add(Stopwatch.GetElapsedTime(start).TotalMicroseconds);
        }
    }

    /// <summary>Now and then somebody new comes in, which costs more than the frames between.</summary>
    private static double Median(List<double> values) => values.Order().ElementAt(values.Count / 2);

    /// <summary>Who has something to say is heard out, which doesn't count.</summary>
    private static MainFigures Run(Action<HeadlessHost> open, Func<bool> plays, int width, int warmUp)
    {
        using var host = HeadlessHost.Install(width, 360);
        var run = new MainFigures();
        host.Window.Begin(run);
        var forms = FormManagerBase.GetInstance();
        for (long end = Environment.TickCount64 + PATIENCE; forms.GetTopForm() is not TitleForm && Environment.TickCount64 < end; Thread.Sleep(1))
        {
            host.Window.Step();
        }
        open(host);
        var screen = forms.GetTopForm();
        for (int frame = 0; run.updates_.Count < FRAMES; frame++)
        {
            host.Window.Step();
            if (forms.GetFormIndex(screen) < 0)
            {
                throw new InvalidOperationException($"{screen} has closed before it was measured.");
            }
            if (forms.GetTopForm() is SubForm { Screen: WaitingScreen })
            {
                // A worker asks the other players, and whoever presses a key there goes back without their answer.
                Thread.Sleep(1);
            }
            else if (forms.GetTopForm() != screen)
            {
                // Lists of offers don't end by Enter.
                host.Window.Tap(frame % 2 == 0 ? Key.Enter : Key.Escape);
            }
            run.measures_ = plays() && frame > warmUp && forms.GetTopForm() == screen;
        }
        host.Window.End();
        return run;
    }

    /// <summary>The largest shop with everything in it, where nobody explains anything any more.</summary>
    public static void OpenShop(HeadlessHost host)
    {
        var world = new World(host);
        world.Hub.NewGame("", 0, [0, 0, 0]);
        World.EndLessons();
        world.OpenPalace();
        FormManagerBase.GetInstance().ChangeCurrentForm(world.Hub.frmGame_);
    }

    /// <summary>What stands there after some years.</summary>
    private static void OpenTown(HeadlessHost host)
    {
        OpenShop(host);
        new World(host).OpenTown(BRANCHES);
        AppData.GetInstance().frmGame_.ShowMap(Player.MAP_MODE_MUSEUM);
    }

    /// <summary>It stays noon, and those who go home are followed by others.</summary>
    private static bool Crowd()
    {
        var hub = AppData.GetInstance();
        var (player, humans) = (hub.player_, hub.humans_);
        hub.save_.ints[AppData.SAVEI_SEC] = AppData.DAY / 2;
        bool isFull = humans[AppData.HUMAN_CLERK].Size() + humans[AppData.HUMAN_CUSTOMER].Size() >= PEOPLE;
        if (!isFull)
        {
            player.AddCustomer(player.museumShopMap_, player.GetPrefecture().GetEnableCustomer().Get(0), inShop: true, passer: false);
        }
        return isFull;
    }

    /// <summary>The last road, with a bowl that sells, and without an end.</summary>
    private static void OpenBoard(HeadlessHost host)
    {
        OpenShop(host);
        host.Window.Step(20);
        var (hub, player) = (AppData.GetInstance(), AppData.GetInstance().player_);
        player.GetEventRecipe()[Clerk.EVENT_SUGOROKU] = player.GetMainShopInfo().menu_.Get(0);
        Sugoroku.Start(hub.sugorokuMapList_[^1]);
        FormManagerBase.GetInstance().Push(BoardScreen.OrRoads().Open());
    }

    private static bool Drive()
    {
        var drive = AppData.GetInstance().player_.sugoroku_!;
        drive.turn_ = drive.GetModel().turn_;
        drive.Throw();
        return true;
    }
}
