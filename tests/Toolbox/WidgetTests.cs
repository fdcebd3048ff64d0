#nullable enable
using DudeVuziveda.ui;
using form;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests.Toolbox;

public sealed class WidgetTests : IDisposable
{
    private readonly PlayedGame play = new();

    public WidgetTests() => play.WaitFor<TitleForm>();

    public void Dispose() => play.Dispose();

    [Fact]
    public void ButtonsTellTheirOwnerWhatWasTapped()
    {
        var form = Show();
        Assert.Equal([300, 301, 302], form.Buttons!.Select(button => button!.touchId_));
        form.RemoveButton(ref form.Buttons![1]);
        form.CreateButton(ref form.Buttons![1]);
        Assert.Equal(301, form.Buttons[1]!.touchId_);

        string told = "";
        foreach (var button in form.Buttons)
        {
            button!.TouchEvent = (_, value, place) => told += $"{value}{place} ";
        }
        form.Painting = g =>
        {
            form.Buttons[0]!.Draw(g, 20, 20, 40, 20, UIButton.Click(4), "a");
            form.Buttons[0]!.Draw(g, 80, 20, 40, 20, UIButton.Click(5), "b");
            form.Buttons[2]!.Draw(g, 20, 60, 40, 20, UIButton.Click(6).Mark(), "c");
        };
        play.Step(2);
        play.Tap(100, 30);
        play.Tap(40, 30);
        Assert.Equal("5b 4a ", told);
        play.Tap(40, 70);
        Assert.Equal("5b 4a ", told);
        play.Step();
        play.Tap(40, 70);
        Assert.Equal("5b 4a 6c ", told);
    }

    /// <summary>A held button is a little smaller after two frames, and repeats after a pause.</summary>
    [Fact]
    public void AHeldButtonShrinksAndRepeats()
    {
        var form = Show();
        var widths = new List<float>();
        int times = 0;
        var button = form.Buttons![0]!;
        button._scale = 0.5f;
        button.TouchEvent = (_, _, _) => times++;
        button.Render = (g, w, h, _) => widths.Add(g.GetTransRect(0, 0, w, h).Width);
        form.Painting = g => button.Draw(g, 20, 20, 40, 20, UIButton.Repeat(1));
        play.Step(2);
        widths.Clear();
        play.Press(40, 30);
        play.Step(2);
        Assert.Equal([30, 20, 20], widths);
        Assert.Equal(1, times);
        play.Step(7);
        Assert.Equal(1, times);
        play.Step(5);
        Assert.InRange(times, 4, 7);
        play.LetGo();
        play.Step(3);
        Assert.Equal(40, widths[^1]);
    }

    [Fact]
    public void TabsChangeByTouchAndByKeys()
    {
        var form = Show();
        UITab? tabs = null;
        var changes = new List<int>();
        form.CreateButton(ref tabs, made =>
        {
            made.ChangeTab = changes.Add;
            made.InitItems(["麺", "具", "汁"]);
        });
        form.Updating = tabs!.LR;
        form.Painting = g => tabs.DrawTab(g, 20, 20, 4, 0, 40, 16);
        play.Step(2);
        play.Tap(130, 28);
        play.Tap(130, 28);
        Assert.Equal("汁", tabs.TabTitle);
        play.Tap(Key.Right);
        play.Tap(Key.Left);
        Assert.Equal([0, 2, 0, 2], changes);
    }

    [Fact]
    public void AListFollowsTheSelectionAndTheFinger()
    {
        var form = Show();
        form.CreateScrollList(ref form.List, [.. Enumerable.Range(0, 10).Cast<object?>()], 4, 100, 20, 0, 20);
        var list = form.List!;
        var drawn = new List<int>();
        form.CreateButton(list, button => button.RenderScroll = (_, _, _, index, _, _) => drawn.Add(index));
        form.Updating = () => list.Update(true);
        form.Painting = g =>
        {
            drawn.Clear();
            list.DrawList(g, 20, 20);
            list.DrawScrollBar(g, 130, 20, 80);
        };
        play.Step(2);
        Assert.Equal((6, 120, "0 1 2 3 4"), (list.ScrollMax, list.CamMax, string.Join(' ', drawn)));
        for (int i = 0; i < 5; i++)
        {
            play.Tap(Key.Down);
        }
        Assert.Equal((5, 2), (list.Select, list.ScrollValue));
        play.Tap(60, 30);
        Assert.Equal(2, list.Select);
        play.Tap(Key.Up);
        play.Tap(Key.Up);
        play.Tap(Key.Up);
        play.Step();
        Assert.Equal((9, 6), (list.Select, list.ScrollValue));

        // The finger pulls the list down; nothing is selected by that.
        play.Press(60, 30);
        for (int y = 40; y <= 90; y += 10)
        {
            play.MoveTo(60, y);
        }
        play.Step(3);
        play.LetGo();
        play.Step(30);
        Assert.InRange(list.ScrollValue, 0, 4);

        form.SetTouchValue(list.valueScroll_, 3);
        play.Step();
        Assert.Equal((3, 3), (list.ScrollValue, form.GetTouchValue(list.valueScroll_, 0)));
    }

    [Theory]
    [InlineData(10, 4, 1, 6)]
    [InlineData(10, 6, 3, 6)]
    [InlineData(9, 6, 3, 3)]
    [InlineData(2, 4, 1, 0)]
    [InlineData(0, 4, 1, 0)]
    public void TheLastPageIsAsFullAsCanBe(int count, int shown, int columns, int last)
    {
        var form = Show();
        form.CreateScrollList(ref form.List, [.. new object?[count]], shown, 38, 28, 40, 30, columns);
        form.SetTouchValue(form.List!.valueScroll_, 99);
        Assert.Equal((last, last / columns), (form.List.ScrollValue, form.GetTouchValue(form.List.valueScroll_, 0)));
        form.List.Set(99);
        Assert.Equal((count - 1, last), (form.List.Select, form.List.ScrollValue));
    }

    [Fact]
    public void ATreeOpensAndClosesInPlace()
    {
        var form = Show();
        form.CreateScrollList(ref form.List, [], 4, 100, 20, 0, 20);
        var list = form.List!;
        var root = list.AddChild("麺", ["細", null, "太"], true, true, item => list.CreateChild(item, [item + "麺"], true));
        list.AddChild("汁");
        string Rows() => string.Join(' ', list.ToList<ScrollList.Child>(true).Select(entry => $"{entry!.level_}{entry.object_}"));
        Assert.Equal("0麺 1細 1太 0汁", Rows());
        list.GetItem<ScrollList.Child>(1).OpenClose();
        root.Add("縮");
        Assert.Equal("0麺 1細 1太 1縮 0汁", Rows());
        list.GetItem<ScrollList.Child>(3).OpenClose();
        Assert.Equal("0麺 1細 1太 1縮 2縮麺 0汁", Rows());
        list.GetItem<ScrollList.Child>(4).OpenClose();
        root.OpenClose();
        Assert.Equal("0麺 0汁", Rows());
    }

    [Fact]
    public void SteadyWidgetsAllocateNothing()
    {
        long bytes = -1;
        var form = Show();
        form.CreateScrollList(ref form.List, [.. Enumerable.Range(0, 10).Cast<object?>()], 4, 100, 20, 0, 20);
        form.CreateButton(form.List!, null);
        form.Painting = g =>
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            form.Buttons![0]!.Draw(g, 20, 20, 40, 20, UIButton.Click(4));
            form.List!.DrawList(g, 20, 60);
            form.List.DrawScrollBar(g, 130, 60, 80);
            bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        };
        play.Step(80);
        Assert.Equal(0, bytes);
    }

    private SampleForm Show() => play.Show(new SampleForm());

    private sealed class SampleForm() : WidgetForm(3)
    {
        public UIButton?[]? Buttons;
        public ScrollList? List;

        public Action Updating { get; set; } = () => { };

        public Action<Graphics> Painting { get; set; } = _ => { };

        public override bool Init()
        {
            base.Init();
            CreateButton(ref Buttons, 3);
            return true;
        }

        public override bool Update()
        {
            base.Update();
            Updating();
            return true;
        }

        public override void Draw(Graphics g)
        {
            base.Draw(g);
            Painting(g);
        }
    }
}
