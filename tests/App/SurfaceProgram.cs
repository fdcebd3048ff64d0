using Noren.Host;
using zanvo.vexa.surface;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>
/// The frame of a game without any form: one surface, whose touch areas a test draws, and the keys as an update sees them.
/// </summary>
internal sealed class SurfaceProgram : SurfaceManagerBase, IProgram, IDisposable
{
    private readonly HeadlessHost host_ = HeadlessHost.Install();

    public SurfaceProgram(params Action<Surface>[] areas)
    {
        foreach (var draw in areas)
        {
            GetSurfaceList().Add(new Surface(draw, Events));
        }
        Canvas = Canvas.Create();
        Canvas.SetSurfaceManager(this);
        host_.Window.Begin(this);
        host_.Window.Step();
    }

    public Canvas Canvas { get; }

    public HeadlessWindow Window => host_.Window;

    public InputState Input => host_.Input;

    public Surface View => (Surface)GetSurfaceList()[0];

    /// <summary>What the surfaces told, as "CLICK:3".</summary>
    public List<string> Events { get; } = [];

    /// <summary>Runs in every frame after the touches were told and the keys decided.</summary>
    public Action Updating { get; set; }

    /// <summary>Runs a frame and answers what the surfaces told in it.</summary>
    public string Frame()
    {
        Events.Clear();
        Window.Step();
        return string.Join(' ', Events);
    }

    public void Press(float x, float y)
    {
        Input.MouseMove(x, y);
        Input.MouseDown(MouseButton.Left);
    }

    public void Release() => Input.MouseUp(MouseButton.Left);

    public void Dispose() => host_.Dispose();

    public override void AdjustSurfaceLayout() => View.SetSize(Window.Width, Window.Height);

    void IProgram.Start()
    {
    }

    void IProgram.Update()
    {
        Canvas.Update();
        DoEvents();
        Canvas.DecideKeyState();
        Updating?.Invoke();
    }

    void IProgram.Repaint()
    {
        AdjustSurfaceLayout();
        var g = Canvas.BeginPaint();
        try
        {
            BeginTouchRegist(g);
            Draw(g);
            EndTouchRegist(g);
        }
        finally
        {
            Canvas.EndPaint();
        }
    }

    void IProgram.Pause(bool paused)
    {
    }

    void IProgram.Quit()
    {
    }

    /// <summary>Draws what it is given and notes the events it gets.</summary>
    internal sealed class Surface(Action<Surface> draw, List<string> events) : SurfaceBase
    {
        private static readonly Dictionary<int, string> Names = typeof(TouchEvent).GetFields()
            .Where(f => f.IsLiteral).ToDictionary(f => (int)f.GetRawConstantValue(), f => f.Name["TYPE_".Length..]);

        public Action<Surface> Drawing { get; set; } = draw;

        /// <summary>Gets the events too.</summary>
        public Action<TouchEvent> Handler { get; set; }

        protected override void Draw(Graphics g) => Drawing(this);

        protected override void OnTouchEvent(TouchEvent e)
        {
            string moved = (e.dx, e.dy) == (0, 0) ? "" : $"({e.dx},{e.dy})";
            events.Add($"{Names[e.type]}{(e.pinch == 0 ? "" : e.pinch)}{moved}:{e.component.id}");
            Handler?.Invoke(e);
        }
    }
}
