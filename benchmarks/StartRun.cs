using System.Diagnostics;
using System.Globalization;
using form;
using Noren.Host;
using zanvo.vexa.form;

namespace Noren.Bench;

/// <summary>One start of the real game in the real window. It ends by itself when the title has stood for a while, and prints what it measured.</summary>
internal sealed class StartRun : IProgram
{
    /// <summary>Tells the program that it is such a run.</summary>
    public const string ARGUMENT = "one-start";

    /// <summary>Frames until the title's picture has come together, and those that are measured after that.</summary>
    private const int INTRO = 100, MEASURED = 60;

    private readonly IProgram game_ = new main.Main();
    private double firstFrame_, title_, work_;
    private TimeSpan working_;
    private int titleFrames_;

    public static void Run()
    {
        using (DesktopHost.Install("Noren", []))
        {
            Machine.Window.Run(new StartRun());
        }
    }

    public void Start() => game_.Start();

    public void Update()
    {
        if (titleFrames_ == INTRO + MEASURED)
        {
            double memory = Environment.WorkingSet / 1e6, frame = working_.TotalMicroseconds / MEASURED;
            Console.Write(string.Create(CultureInfo.InvariantCulture, $"{firstFrame_} {title_} {work_} {memory} {frame}"));
            Machine.Window.Close();
        }
        Measure(game_.Update);
    }

    public void Repaint()
    {
        Measure(game_.Repaint);
        titleFrames_ += FormManagerBase.GetInstance().GetTopForm() is TitleForm ? 1 : 0;
    }

    /// <summary>What was painted last has just been shown.</summary>
    public bool Idle(int milliseconds)
    {
        firstFrame_ = firstFrame_ == 0 && FormManagerBase.GetInstance().GetTopForm()?.IsAlive() == true ? SinceStart() : firstFrame_;
        if (title_ == 0 && titleFrames_ > 0)
        {
            (title_, work_) = (SinceStart(), Environment.CpuUsage.TotalTime.TotalMilliseconds);
        }
        return game_.Idle(milliseconds);
    }

    public void Pause(bool paused) => game_.Pause(paused);

    public void Quit() => game_.Quit();

    private static double SinceStart() => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;

    private void Measure(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        working_ += titleFrames_ >= INTRO ? Stopwatch.GetElapsedTime(start) : default;
    }
}
