using System.Diagnostics;
using form;
using game;
using main;
using Noren.Host;
using zanvo.vexa.form;

namespace Noren.Bench;

/// <summary>What a frame of the main screen costs, without what the graphics card does, while guests come and go in a new shop.</summary>
internal sealed class MainFigures : IProgram
{
    private const int WARM_UP = 3000, FRAMES = 1000, PATIENCE = 60_000;

    private readonly IProgram game_ = new main.Main();
    private readonly List<double> updates_ = new(FRAMES + 1), draws_ = new(FRAMES + 1), bytes_ = new(FRAMES + 1);
    private bool measures_;
    private long frameBytes_;

    public static IEnumerable<Figure> All()
    {
        var run = new Lazy<MainFigures>(Run);
        yield return new Figure("main.update_us", "us", () => Median(run.Value.updates_));
        yield return new Figure("main.draw_us", "us", () => Median(run.Value.draws_));
        yield return new Figure("main.frame_bytes", "B", () => Median(run.Value.bytes_));
    }

    public void Start() => game_.Start();

    public void Update()
    {
        frameBytes_ = GC.GetAllocatedBytesForCurrentThread();
        Measure(game_.Update, updates_);
    }

    public void Repaint()
    {
        Measure(game_.Repaint, draws_);
        if (measures_)
        {
            bytes_.Add(GC.GetAllocatedBytesForCurrentThread() - frameBytes_);
        }
    }

    public void Idle(int milliseconds) => game_.Idle(milliseconds);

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

    /// <summary>Who has something to say isn't listened to.</summary>
    private static MainFigures Run()
    {
        using var host = HeadlessHost.Install(240, 360);
        var run = new MainFigures();
        host.Window.Begin(run);
        var forms = FormManagerBase.GetInstance();
        for (long end = Environment.TickCount64 + PATIENCE; forms.GetTopForm() is not TitleForm && Environment.TickCount64 < end; Thread.Sleep(1))
        {
            host.Window.Step();
        }
        OpenShop();
        for (int frame = 0; run.updates_.Count < FRAMES; frame++)
        {
            host.Window.Step();
            if (forms.GetTopForm() is SubForm talk)
            {
                talk.Pop();
            }
            run.measures_ = frame > WARM_UP && forms.GetTopForm() is GameForm;
        }
        host.Window.End();
        return run;
    }

    /// <summary>A new game whose shop has a bowl to sell, which needs no lesson any more.</summary>
    private static void OpenShop()
    {
        var hub = AppData.GetInstance();
        hub.NewGame("", 0, [0, 0, 0]);
        var bowl = new RamenRecipe(hub.instandNoodlesList_[0].GetRecipe(), hub.instantSoupList_[0].GetRecipe());
        hub.player_.GetMainShopInfo().AddMenu(bowl);
        hub.player_.EventFlagOn(Player.FLAG_OPEN_CREATE);
        FormManagerBase.GetInstance().ChangeCurrentForm(hub.frmGame_);
    }
}
