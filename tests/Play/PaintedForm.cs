using form;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>A screen that shows what a test draws, and notes the values that touches set.</summary>
internal sealed class PaintedForm(Action<MyFormBase, Graphics> draw) : MyFormBase(3)
{
    public Dictionary<int, int> Values { get; } = [];

    /// <summary>How often the select key was pressed.</summary>
    public int Selects { get; private set; }

    public override bool Init() => base.Init() || true;

    public override bool Update()
    {
        base.Update();
        Selects += IsPushSelect ? 1 : 0;
        return true;
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        draw(this, g);
    }

    public override int GetTouchValue(int type, int index) => Values.GetValueOrDefault(type);

    public override void SetTouchValue(int type, int value) => Values[type] = value;
}
