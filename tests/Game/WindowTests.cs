using ext.util;
using main;
using surface;
using Xunit;
using zanvo.vexa.form;
using static main.ResourceNumbers;
using static zanvo.vexa.ui.Graphics;
using Vexa = zanvo.vexa.ui;

namespace Noren.Tests;

public class WindowTests
{
    private static readonly AppData hub = AppData.GetInstance();

    /// <summary>Draws into a view of 240 x 360 with a title bar 17 high and corners of 5 x 5.</summary>
    private static Drawing Draw(Action<Vexa.Graphics> draw) => Drawing.Of(g =>
    {
        GameView.GetInstance().SetSize(240, 360);
        hub.resCom_ = SampleSet.Of((RESCOM_SEB_FINGER_L, 2, 16, 14));
        hub.resWindow_ = SampleSet.Of(
            (RESWINDOW_SEB_WNDTITLE, 3, 13, 17), (RESWINDOW_SEB_WNDBACK, 1, 16, 60), (RESWINDOW_SEB_WNDCORNER, 4, 5, 5));
        draw(g);
    });

    [Fact]
    public void WindowsStandInTheMiddleAndMayTakeTheOriginAlong()
    {
        var drawing = Draw(g =>
        {
            Assert.Equal([0, 0, 0], hub.DrawWindow(g, 0, 100, 0, ""));
            Assert.Equal([0, 0, 0], hub.DrawWindow(g, 200, 100, 3, -10, "", true));
            Assert.Equal((23, 120), (g.GetOriginX(), g.GetOriginY()));
        });
        Assert.Equal((23, 120, 200, 100), Around(drawing));
    }

    [Fact]
    public void ATitleMayStandAboveItsWindow()
    {
        var drawing = Draw(g =>
        {
            Assert.Equal([8, -14, 184], hub.DrawWindowBase(g, 200, 100, 0, ""));
            Assert.Equal([8, -20, 184], hub.DrawWindowBase(g, 200, 100, 0, 0, "", 20, false));
        });
        Assert.Equal((20, 114, 200, 116), Around(drawing));
    }

    [Fact]
    public void PaperNeedsRoomForItsCorners()
    {
        int[] box = null;
        Assert.Empty(Draw(g => box = hub.DrawBox(g, 10, 20, 9, 50)).Quads);
        Assert.Equal([10, 20, 9, 50], box);
        var drawing = Draw(g => hub.DrawBox(g, 10, 20, 100, 50));
        Assert.Equal((10, 20, 100, 50), Around(drawing));
        Assert.Equal([(10, 20), (105, 20), (10, 65), (105, 65)], drawing.Quads.TakeLast(4).Select(quad => ((int)quad.Box.Item1, (int)quad.Box.Item2)));
    }

    [Fact]
    public void OnlyTheTopScreenMarksItsCommand()
    {
        var top = new NotingForm("top");
        using var game = TinyGame.Begin(top);
        int Marked(FormBase form) => Draw(g =>
        {
            g.SetColor(AppData.COLOR_FONT_GRAY);
            Assert.Equal([47, 9, 26, 14], hub.DrawCommand(g, "はい", 60, 10, ANCHOR_CENTER, true, 1, true, form, 0));
        }).Quads.Count(quad => quad.Color == (uint)AppData.COLOR_COMMAND_BG);

        Assert.Equal((1, 0), (Marked(top), Marked(new NotingForm("other"))));
    }

    [Fact]
    public void ATagWithoutAColourKeepsTheColour()
    {
        int[] Colors(string text)
        {
            var drawing = Drawing.Of(g => Lib.DrawTagString(g, text, 0, 0, LIME, ANCHOR_LEFT));
            return [.. drawing.Quads.Select(quad => (int)quad.Color)];
        }

        Assert.Equal([LIME, LIME], Colors("a<co=zz>b"));
        Assert.Equal([LIME, LIME], Colors("a<co=12>b</co>"));
        Assert.Equal([LIME, RED, LIME], Colors("a<co=FF0000>b</co>c"));
        Assert.Equal([LIME], Colors("a<co="));
    }

    [Fact]
    public void SteadyWindowsAllocateNothing()
    {
        using var game = TinyGame.Begin(new NotingForm("top"));
        long bytes = -1;
        Draw(g =>
        {
            for (int i = 0; i < 50; i++)
            {
                long before = GC.GetAllocatedBytesForCurrentThread();
                hub.DrawWindow(g, 222, 183, 0, "トッピング");
                hub.DrawBox(g, 9, 38, 204, 121);
                hub.DrawCommand(g, "<co=ff0000>はい</co>", 60, 10, ANCHOR_CENTER, true, 1, true, null, 0);
                Lib.DrawRoundBox(g, 0, 0, 50, 50, RED, LIME, BLUE);
                Lib.FillGradationRectV(g, 0, 0, 50, 50, RED, BLUE);
                Lib.DrawTab(g, "めん", 0, 0, 50, 16, true);
                bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            }
        });
        Assert.Equal(0, bytes);
    }

    private static (float, float, float, float) Around(Drawing drawing)
    {
        var boxes = drawing.Quads.Select(quad => quad.Box).ToList();
        float left = boxes.Min(box => box.Item1), top = boxes.Min(box => box.Item2);
        return (left, top, boxes.Max(box => box.Item1 + box.Item3) - left, boxes.Max(box => box.Item2 + box.Item4) - top);
    }
}
