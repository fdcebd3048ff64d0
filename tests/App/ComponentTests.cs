using Noren.Host;
using Xunit;
using zanvo.vexa.component;
using zanvo.vexa.surface;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Components: who draws, updates, touches and ends them.</summary>
public class ComponentTests
{
    /// <summary>Notes what happens to it and has a touch area of its own size.</summary>
    private sealed class Part(string name) : UIComponent(name)
    {
        public int Value { get; private set; }

        protected override void OnDraw(Graphics g, float x, float y, float width, float height)
        {
            TinyGame.Told.Add($"{Name}.draw{(Enable ? "" : "-")}");
            SurfaceManagerBase.CurrentSurface.AddTouchComponent(1, (int)x, (int)y, (int)width, (int)height, 0, null);
        }

        protected override void OnUpdate() =>
            TinyGame.Told.Add($"{Name}.update{(Canvas.GetInstance().CheckKeyPulse(Canvas.KEY_SELECT) ? "!" : "")}");

        protected override void OnDispose() => TinyGame.Told.Add($"{Name}.dispose");

        protected override bool SetTouchValue(int type, int value) => (Value = value) == value;
    }

    private sealed class Host() : NotingForm("form")
    {
        public override bool Update()
        {
            UpdateComponents();
            return base.Update();
        }

        public override void Draw(Graphics g)
        {
            base.Draw(g);
            DrawComponents(g);
        }
    }

    [Fact]
    public void Parts_are_drawn_inside_their_form_and_floating_ones_over_all()
    {
        var form = new Host();
        using var game = TinyGame.Begin(form);
        var box = form.AddComponent(new Part("box") { Enable = true });
        box.AddComponent(new Part("inner"));
        box.AddComponent(new Part("float") { Enable = true }, DisplayModes.Float, 0);
        Assert.Same(form, form.GetComponent("float").Form);
        Assert.Equal(2, form.Components.Count);

        Assert.Equal("form.update form.draw box.update box.draw inner.update inner.draw float.update float.draw", game.Step());
        Assert.Equal("box.update form.update form.draw box.draw inner.draw float.draw", game.Step());

        game.Stack.Push(new NotingForm("window"));
        game.Step();
        Assert.EndsWith("form.draw box.draw- inner.draw- window.draw float.draw", game.Step());
        box.Visible = false;
        Assert.DoesNotContain("inner", game.Step());
    }

    [Fact]
    public void A_part_that_takes_all_keys_keeps_them_from_the_form()
    {
        var form = new Host();
        using var game = TinyGame.Begin(form);
        var box = form.AddComponent(new Part("box") { Enable = true, KeyInputMode = KeyInputModes.Modal });
        bool told = false;
        form.Updating = () => !(told |= Canvas.GetInstance().CheckKeyPulse(Canvas.KEY_SELECT));
        game.Step();
        game.Input.KeyDown(Key.Enter);
        Assert.Contains("box.update!", game.Step(2));
        Assert.False(told);
        game.Input.KeyUp(Key.Enter);
        box.Visible = false;
        game.Step();
        game.Input.KeyDown(Key.Enter);
        form.Updating = () => (told |= Canvas.GetInstance().CheckKeyPulse(Canvas.KEY_SELECT)) || true;
        game.Step(2);
        Assert.True(told);
    }

    [Fact]
    public void A_part_ends_when_nobody_has_it_any_more()
    {
        Host first = new(), second = new();
        using var game = TinyGame.Begin(first);
        var box = first.AddComponent(new Part("box"));
        var inner = box.AddComponent(new Part("inner"));
        var kept = box.AddComponent(new Part("kept") { Keep = true });
        second.AddComponent(box);
        TinyGame.Take();

        first.RemoveComponent(box);
        Assert.Equal("", TinyGame.Take());
        second.RemoveComponent(box);
        Assert.Equal("inner.dispose box.dispose", TinyGame.Take());
        Assert.True(inner.IsDispose && !kept.IsDispose);
        UIComponent.RemoveKeepComponents();
        Assert.Equal("kept.dispose", TinyGame.Take());
    }

    [Fact]
    public void A_picture_of_its_own_is_drawn_anew_when_asked_for()
    {
        var form = new Host();
        using var game = TinyGame.Begin(form);
        var canvas = new Painted { Enable = true };
        canvas.Offscreen.Enable = true;
        canvas.SetPosition(0, 0, 40, 40);
        form.AddComponent(canvas);
        game.Step(3);
        game.Stack.Push(new NotingForm("window"));
        game.Step(2);
        int fixedParts = canvas.Statics, pictures = canvas.Dynamics;
        game.Step(3);
        Assert.Equal(pictures, canvas.Dynamics);
        canvas.Refresh(true);
        game.Step(2);
        Assert.Equal((fixedParts, pictures + 1), (canvas.Statics, canvas.Dynamics));
        canvas.Refresh();
        canvas.Refresh(true);
        game.Step(2);
        Assert.Equal((fixedParts + 1, pictures + 2), (canvas.Statics, canvas.Dynamics));
        canvas.Blur = true;
        game.Step(2);
        Assert.Equal((true, pictures + 2), (canvas.Blur, canvas.Dynamics));
        canvas.Blur = false;
        game.Step(2);
        Assert.Equal((false, pictures + 3), (canvas.Blur, canvas.Dynamics));
        form.RemoveComponent(canvas);
        Assert.Null(canvas.Offscreen.Object);
        canvas.Blur = true;
        Assert.False(canvas.Blur);
    }

    private sealed class Painted : UIComponent
    {
        public int Statics { get; private set; }

        public int Dynamics { get; private set; }

        protected override void OnStaticRender(Graphics g, zanvo.vexa.graphics.Offscreen offscreen) => Statics++;

        protected override void OnDynamicRender(Graphics g, zanvo.vexa.graphics.Offscreen offscreen) => Dynamics++;
    }
}
