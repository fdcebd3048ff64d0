using main;
using Xunit;
using static ext.util.Lib;
using static zanvo.vexa.ui.Graphics;
using Vexa = zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Digits are 8 wide here; the sets differ in their heights: 14 losses, 15 plain numbers, 16 gains.</summary>
public class DigitTests
{
    private const int Minus = 45, Comma = 11, Unit = 10, PlusSign = 14, MinusSign = 15, CommaWidth = 7;

    private static readonly AppData hub = AppData.GetInstance();

    /// <summary>The frames, left edges and heights of what is drawn.</summary>
    private static (int Frame, float X, float Height)[] Draw(Action<Vexa.Graphics> draw)
    {
        var drawing = Drawing.Of(g =>
        {
            hub.resCom_ = SampleSet.Of((14, 46, 8, 14), (15, 46, 8, 15), (16, 46, 8, 16), (26, 11, 8, 8));
            draw(g);
        });
        return [.. drawing.Quads.Select(quad => (SampleSet.FrameOf(quad), quad.Box.Item1, quad.Box.Item4))];
    }

    private static string Text(Action<Vexa.Graphics> draw) => string.Join(' ', Draw(draw).Select(glyph => glyph.Frame));

    [Fact]
    public void NumbersAreAnchoredByTheirWholeWidth()
    {
        Assert.Equal([(Minus, 76, 15), (1, 84, 15), (2, 92, 15)], Draw(g => hub.DrawNumImage(g, 15, -12, 100, 50, 0, ANCHOR_RIGHT)));
        Assert.Equal([(1, 92, 15), (0, 100, 15)], Draw(g => hub.DrawNumImage(g, 15, 10, 100, 50, 0, ANCHOR_CENTER)));
        Assert.Equal([(5, 8, 15), (10, 18, 15), (7, 28, 15)], Draw(g => hub.DrawNumImage(g, 15, "5:", 7, "", 8, 0, 2)));
    }

    [Fact]
    public void ASpaceLeavesAGapAndTheWidthIsAnswered()
    {
        int width = 0, closer = 0;
        Assert.Equal([(5, 8, 15)], Draw(g => width = hub.DrawNumImage(g, 15, " 5", 0, 0)));
        Draw(g => closer = hub.DrawNumImage2(g, 15, " 5", 0, 0, 0, ANCHOR_LEFT));
        Assert.Equal((16, 14), (width, closer));
        Assert.Equal([(3, 8, 8)], Draw(g => hub.DrawNumImage(g, 26, -3, 0, 0)));
    }

    [Fact]
    public void MoneyHasCommasAndAUnit()
    {
        Assert.Equal($"1 {Comma} 2 3 4 {Comma} 5 6 7 {Unit}", Text(g => DrawMoney(g, 1234567, 0, 0, ANCHOR_LEFT, NO)));
        Assert.Equal($"{PlusSign} 1 2 3 {Comma} 4 5 6", Text(g => DrawCommaNum(g, 123456, 0, 0, ANCHOR_LEFT, YES, NO)));
        Assert.Equal("9 9 9", Text(g => DrawCommaNum(g, 999, 0, 0, ANCHOR_LEFT, NO, NO)));
        Assert.Equal(
            "9 11 2 2 3 11 3 7 2 11 0 3 6 11 8 5 4 11 7 7 5 11 8 0 8",
            Text(g => DrawCommaNum(g, long.MinValue, 0, 0, ANCHOR_LEFT, YES, NO, NO, NO)));
    }

    [Fact]
    public void GainsAndLossesHaveTheirOwnDigits()
    {
        Assert.Equal([(MinusSign, 0, 14), (5, 8, 14), (Unit, 16, 14)], Draw(g => DrawMoney(g, -5, 0, 0, ANCHOR_LEFT, YES)));
        Assert.Equal([(0, 0, 15), (Unit, 8, 15)], Draw(g => DrawMoney(g, 0, 0, 0, ANCHOR_LEFT, NO)));
        Assert.Equal([(PlusSign, 0, 16), (0, 8, 16), (Unit, 16, 16)], Draw(g => DrawMoney(g, 0, 0, 0, ANCHOR_LEFT, YES)));
    }

    [Fact]
    public void MoneyAnswersItsEnds()
    {
        int[] ends = null;
        Draw(g => ends = DrawMoney(g, 1000, 200.7f, 0, ANCHOR_RIGHT, NO));
        Assert.Equal([200 - 5 * 8 - CommaWidth, 200], ends);
    }

    [Fact]
    public void DigitsJumpOneAfterTheOther()
    {
        float[] tops = null;
        Drawing.Of(g =>
        {
            hub.resCom_ = SampleSet.Of((15, 46, 8, 15));
            DrawNumAnime(g, 123, 0, 50, ANCHOR_LEFT, 15, -1, [0, -2, -4], 2, 1);
            DrawNumAnime(g, 123, 0, 50, ANCHOR_LEFT, 15, -1, [0, -2, -4], 0, 1);
        }).Quads.ForEach(quad => tops = [.. tops ?? [], quad.Box.Item2]);
        Assert.Equal([46, 48, 50, 50, 50, 50], tops);
    }

    [Fact]
    public void TimesHaveTwoDigitsBehindTheColon()
    {
        Assert.Equal("2 10 0 5", Text(g => DrawTime(g, 50, 0, 125, false)));
        Assert.Equal("1 10 0 2 10 0 5", Text(g => DrawTime2(g, 50, 0, 3725)));
    }

    [Fact]
    public void SteadyNumbersAllocateNothing()
    {
        long bytes = -1;
        Draw(g =>
        {
            for (int i = 0; i < 50; i++)
            {
                long before = GC.GetAllocatedBytesForCurrentThread();
                hub.DrawNumImage(g, 15, "+", 123456, ":", 0, 0);
                DrawMoney(g, -123456, 0, 0, ANCHOR_CENTER, YES);
                DrawTime2(g, 50, 0, 3725);
                bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            }
        });
        Assert.Equal(0, bytes);
    }
}
