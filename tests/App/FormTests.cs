using Noren.Host;
using Xunit;
using zanvo.vexa.form;
using zanvo.vexa.panel;
using zanvo.vexa.surface;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>The stack of forms: who is begun, updated, drawn and ended, and when.</summary>
public class FormTests
{
    private readonly NotingForm a_ = new("a"), b_ = new("b"), c_ = new("c");

    /// <summary>A menu of two lines.</summary>
    private sealed class Menu() : LibraryFormBase(1)
    {
        public string Chosen { get; private set; } = "";

        public override bool Init()
        {
            SetSoftLabel("", "やめる", null, null);
            return true;
        }

        public override bool Update()
        {
            Chosen += Canvas.GetInstance().CheckKeyPulse(Canvas.KEY_SELECT) ? $"{select_} " : IsPushSoftLabel("やめる", 0) ? "end" : "";
            return true;
        }

        public override void Draw(Graphics g)
        {
            g.SetOrigin(10, 100);
            AddTouch(g, ID_DLGCMD, 0, 0, 100, 20, VALUE_SELECT | 0);
            AddTouch(g, ID_DLGCMD, 0, 20, 100, 20, VALUE_SELECT | 1);
        }
    }

    [Fact]
    public void Of_several_forms_opened_at_once_the_first_is_on_top()
    {
        using var game = TinyGame.Begin(a_);
        a_.Updating = () =>
        {
            a_.Updating = () => true;
            return a_.Push(b_) && a_.Push(c_);
        };
        Assert.Equal("a.update c.init b.init b.update a.draw c.draw b.draw", game.Step());
    }

    [Fact]
    public void The_form_below_goes_on_in_the_frame_in_which_the_top_one_ends()
    {
        using var game = TinyGame.Begin(a_);
        a_.SetSoftLabel("a", "", null, null);
        a_.Push(b_);
        game.Step();
        b_.SetSoftLabel("b", "", null, null);
        b_.Updating = b_.Pop;
        Assert.Equal("b.update b.finish a.update a.draw", game.Step());
        Assert.Equal("a", Canvas.GetInstance().GetSoftLabelL());
    }

    [Fact]
    public void The_back_key_closes_a_window_before_it_is_updated_again()
    {
        using var game = TinyGame.Begin(a_);
        a_.Push(new NotingWindow("window"));
        game.Step();
        game.Input.KeyDown(Key.Escape);
        Assert.Equal("window.finish a.update a.draw", game.Step());
    }

    /// <summary>A panel that is closed by letting go of the mouse.</summary>
    private sealed class Panel : FepPanel
    {
        public Panel() => Current = this;

        public override void Update()
        {
            TinyGame.Told.Add("panel");
            Current = Machine.Input.MouseReleased(MouseButton.Left) ? null : this;
        }

        public override void Draw(Graphics g) => TinyGame.Told.Add("panel.draw");
    }

    [Fact]
    public void Forms_stand_still_while_the_player_types_and_do_not_get_the_panels_touches()
    {
        var counter = new CounterForm();
        using var game = TinyGame.Begin(counter);
        _ = new Panel();
        Assert.Equal("panel counter.draw panel.draw", game.Step());
        TinyGame.Told.Clear();
        game.Window.Tap(30, 50);
        Assert.Equal("panel counter.draw panel.draw panel counter.update counter.draw", TinyGame.Take());
        game.Step(2);
        Assert.Equal((0, 0), (counter.Clicks, counter.HeldFrames));
    }

    [Fact]
    public void A_menu_is_chosen_from_by_touch_and_by_soft_key()
    {
        var menu = new Menu();
        using var game = TinyGame.Begin(menu);
        game.Window.Tap(50, 130);
        game.Window.Tap(50, 110);
        game.Window.Tap(Key.RightShift);
        Assert.Equal("1 0 end", menu.Chosen);
    }

    [Fact]
    public void A_changed_current_form_goes_on_if_it_was_open_and_begins_anew_if_it_was_on_top()
    {
        using var game = TinyGame.Begin(a_);
        a_.Push(b_);
        game.Step();
        game.Stack.ChangeCurrentForm(a_);
        Assert.Equal("b.finish a.update a.draw", game.Step());
        game.Stack.ChangeCurrentForm(a_);
        Assert.Equal("a.init a.update a.draw", game.Step());
        game.Stack.ChangeCurrentForm(c_);
        Assert.Equal("a.finish c.init c.update c.draw", game.Step());
    }

    [Fact]
    public void A_worker_can_change_the_current_form()
    {
        using var game = TinyGame.Begin(a_);
        game.OnWorker(() => game.Stack.ChangeCurrentForm(b_));
        Assert.Equal("b.update b.draw", game.Step());
    }

    [Fact]
    public void An_update_that_wants_to_go_on_is_called_again_but_not_forever()
    {
        using var game = TinyGame.Begin(a_);
        int calls = 0;
        a_.Updating = () => ++calls % 3 == 0;
        Assert.Equal("a.update a.update a.update a.draw", game.Step());
        a_.Updating = () => false;
        Assert.EndsWith("a.update a.draw", game.Step());
    }

    [Fact]
    public void A_beginning_or_end_that_takes_longer_is_tried_again()
    {
        var slow = new SlowForm();
        using var game = TinyGame.Begin(a_);
        game.Stack.Push(slow);
        Assert.Equal("slow.init a.draw", game.Step());
        Assert.Equal("slow.init slow.update a.draw slow.draw", game.Step());
        slow.Pop();
        Assert.Equal("slow.finish a.draw", game.Step());
        Assert.Equal("slow.finish a.update a.draw", game.Step());
    }

    private sealed class SlowForm() : NotingForm("slow")
    {
        private int calls_;

        public override bool Init() => base.Init() && ++calls_ % 2 == 0;

        public override bool Finish() => base.Finish() && ++calls_ % 2 == 0;
    }

    [Fact]
    public void A_window_below_others_is_drawn_on_request_only()
    {
        using var game = TinyGame.Begin(a_);
        game.Stack.Push(new NotingWindow("window"));
        game.Stack.Push(b_);
        Assert.EndsWith("a.draw window.draw b.draw", game.Step());
        Assert.EndsWith("update a.draw b.draw", game.Step());
        game.Stack.DrawAllForms();
        Assert.EndsWith("a.draw window.draw b.draw", game.Step());
    }

    [Fact]
    public void Only_the_top_form_can_be_touched()
    {
        static TouchComponent Touch(int id) => SurfaceManagerBase.CurrentSurface.AddTouchComponent(id, 0, 0, 9, 9, 0, null);
        TouchComponent below = null, top = null;
        a_.Drawing = _ => below = Touch(1);
        b_.Drawing = _ => top = Touch(2);
        using var game = TinyGame.Begin(a_);
        Assert.NotNull(below);
        a_.Push(b_);
        game.Step();
        Assert.Null(below);
        Assert.NotNull(top);
    }

    [Fact]
    public void A_form_that_fails_to_draw_spoils_one_repaint()
    {
        using var game = TinyGame.Begin(a_);
        a_.Push(b_);
        a_.Drawing = _ => throw new InvalidOperationException("No bowl");
        Assert.Equal("b.init b.update a.draw", game.Step());
        a_.Drawing = _ => { };
        Assert.Equal("b.update a.draw b.draw", game.Step());
    }

    /// <summary>A paint that stayed open would leave a frozen picture over a running game.</summary>
    [Fact]
    public void A_surface_that_fails_to_draw_does_not_freeze_the_picture()
    {
        using var game = TinyGame.Begin(a_);
        game.SurfaceDrawing = () => throw new InvalidOperationException("No curtain");
        Assert.Throws<InvalidOperationException>(game.Stack.OnDraw);
        game.SurfaceDrawing = null;
        Assert.Equal("a.update a.draw", game.Step());
    }
}
