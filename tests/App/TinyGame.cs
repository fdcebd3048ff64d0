using Noren.Host;
using zanvo.vexa.form;
using zanvo.vexa.surface;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>A whole game of a few lines: one surface that holds the forms, and a counter as the first form.</summary>
internal sealed class TinyGame : IApplication, IDisposable
{
    private readonly FormBase first_;
    private HeadlessHost host_;

    public TinyGame(FormBase first)
    {
        Init(this);
        first_ = first;
    }

    /// <summary>Runs the game on a headless machine up to the end of its first frame.</summary>
    public static TinyGame Begin(FormBase first, int width = 240, int height = 360)
    {
        var game = new TinyGame(first) { host_ = HeadlessHost.Install(width, height) };
        // What others wanted to save is no matter of this game.
        SaveRecorder.GetInstance()?.DropReserved();
        game.Window.Begin(game);
        game.Window.Step();
        return game;
    }

    public HeadlessWindow Window => host_.Window;

    public InputState Input => host_.Input;

    public HeadlessRenderer Renderer => host_.Renderer;

    public HeadlessWeb Web => host_.Web;

    public string OpenedLink => host_.System.OpenedLinks.LastOrDefault();

    public Forms Stack { get; } = new();

    /// <summary>Runs while the surface draws, before the forms do.</summary>
    public Action SurfaceDrawing { get; set; }

    /// <summary>What was told to whom, in order.</summary>
    public static List<string> Told { get; } = [];

    /// <summary>Takes the notes and begins anew.</summary>
    public static string Take()
    {
        string told = string.Join(' ', Told);
        Told.Clear();
        return told;
    }

    /// <summary>Runs frames and answers what was told in them.</summary>
    public string Step(int frames = 1)
    {
        Told.Clear();
        Window.Step(frames);
        return Take();
    }

    /// <summary>Does something on another thread while the game runs on, and answers its result.</summary>
    public T OnWorker<T>(Func<T> work)
    {
        T result = default;
        var worker = new Thread(() => result = work()) { IsBackground = true };
        worker.Start();
        for (int i = 0; i < 5000 && !worker.Join(1); i++)
        {
            Step();
        }
        return worker.IsAlive ? throw new TimeoutException("The worker and the game wait for each other.") : result;
    }

    public override FormManagerBase GetFormManager() => Stack;

    /// <summary>Closes the window.</summary>
    public void Dispose()
    {
        Window.End();
        host_.Dispose();
        zanvo.vexa.util.JThread.abort_ = false;
    }

    protected override void OnCreate()
    {
        Told.Clear();
        Canvas.GetInstance().SetSurfaceManager(new Surfaces());
        Stack.Push(first_);
    }

    protected override void OnUpdate() => Stack.Execute();

    protected override void OnDraw() => Stack.OnDraw();

    protected override void OnSuspend() => Told.Add("suspend");

    protected override void OnResume() => Told.Add("resume");

    protected override void OnDestroy() => Told.Add("destroy");

    public sealed class Forms : FormManagerBase;

    private sealed class Surfaces : SurfaceManagerBase
    {
        public Surfaces() => GetSurfaceList().Add(new View());

        public override void AdjustSurfaceLayout()
        {
            var app = GetCurrentApp();
            var view = GetSurfaceList()[0];
            view.SetSize(app.GetWidth(), app.GetHeight());
            view.SetScaleRatio(app.GetScaleRatio());
        }
    }

    private sealed class View : SurfaceBase
    {
        protected override void Draw(Graphics g)
        {
            (GetCurrentApp() as TinyGame).SurfaceDrawing?.Invoke();
            g.Scale(scaleRatio_);
            FormManagerBase.GetInstance().Draw(g);
        }

        protected override void OnTouchEvent(TouchEvent e) => (FormManagerBase.GetInstance().GetTopForm() as NotingForm)?.OnTouchEvent(e);
    }
}

/// <summary>Notes what it is told under its name.</summary>
internal class NotingForm(string name) : FormBase(0)
{
    public Func<bool> Updating { get; set; } = () => true;

    public Action<Graphics> Drawing { get; set; } = _ => { };

    public override bool Init() => Note("init");

    public override bool Update() => Note("update") && Updating();

    public override void Draw(Graphics g)
    {
        Note("draw");
        Drawing(g);
    }

    public override void Suspend() => Note("suspend");

    public override bool Resume() => Note("resume");

    public override bool Finish() => Note("finish");

    public override bool ProcessEvent(AppEvent evt) => !Note(evt.Type.ToString());

    public virtual void OnTouchEvent(TouchEvent e)
    {
    }

    protected bool Note(string what)
    {
        TinyGame.Told.Add($"{name}.{what}");
        return true;
    }
}

/// <summary>A window over a screen, which the back key closes.</summary>
internal sealed class NotingWindow(string name) : NotingForm(name)
{
    public override bool CheckMainWindow() => false;

    public override bool ProcessBackKey() => Pop();
}

/// <summary>Counts what the player does to its button, which opens another form when it is clicked.</summary>
internal sealed class CounterForm() : NotingForm("counter")
{
    public const int BUTTON = 7;

    public int Clicks { get; private set; }

    public int Dragged { get; private set; }

    public int HeldFrames { get; private set; }

    public int WheelDown { get; private set; }

    public FormBase Next { get; set; }

    public override bool Init()
    {
        SetSoftLabel("ﾒﾆｭｰ", "戻る", null, null);
        return base.Init();
    }

    public override bool Update()
    {
        WheelDown += Canvas.GetInstance().CheckKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0;
        return base.Update();
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        g.SetColor(Graphics.RED);
        g.FillRect(20, 40, 100, 30);
        SurfaceManagerBase.CurrentSurface.AddTouchComponent(BUTTON, 20, 40, 100, 30, 0, null);
    }

    public override void OnTouchEvent(TouchEvent e)
    {
        HeldFrames += e.type == TouchEvent.TYPE_ON ? 1 : 0;
        Dragged = e.type == TouchEvent.TYPE_DRAG ? e.dx : Dragged;
        if (e.type == TouchEvent.TYPE_CLICK)
        {
            Clicks++;
            if (Next != null)
            {
                Push(Next);
            }
        }
    }
}
