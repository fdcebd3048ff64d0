using Noren.Host;
using zanvo.vexa.form;
using zanvo.vexa.surface;
using zanvo.vexa.ui;

namespace Noren.Bench;

/// <summary>What a frame costs before a game does anything in it: update, touches, keys and paint of a form that is empty.</summary>
internal sealed class FrameFigures : IApplication
{
    private readonly Forms forms_ = new();

    private FrameFigures() => Init(this);

    public static IEnumerable<Figure> All(HeadlessWindow window)
    {
        window.Begin(new FrameFigures());
        yield return Figure.Microseconds("frame.empty_us", () => window.Step());
        yield return Figure.Bytes("frame.empty_bytes", () => window.Step());
        window.End();
    }

    protected override void OnCreate()
    {
        Canvas.GetInstance().SetSurfaceManager(new Surfaces());
        forms_.Push(new EmptyForm());
    }

    protected override void OnUpdate() => forms_.Execute();

    protected override void OnDraw() => forms_.OnDraw();

    private sealed class Forms : FormManagerBase;

    private sealed class EmptyForm() : FormBase(0);

    private sealed class Surfaces : SurfaceManagerBase
    {
        public Surfaces() => GetSurfaceList().Add(new View());

        public override void AdjustSurfaceLayout() => GetSurfaceList()[0].SetSize(Machine.Window.Width, Machine.Window.Height);
    }

    private sealed class View : SurfaceBase
    {
        protected override void Draw(Graphics g) => FormManagerBase.GetInstance().Draw(g);

        protected override void OnTouchEvent(TouchEvent e)
        {
        }
    }
}
