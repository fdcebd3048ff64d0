using System.Collections.Concurrent;
using ext.util;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

public sealed class LibTests : IDisposable
{
    /// <summary>Chance begins with the time of its clock.</summary>
    private readonly HeadlessHost host = HeadlessHost.Install();

    public void Dispose() => host.Dispose();

    [Fact]
    public void ChanceStaysInItsBoundsAndReachesThem()
    {
        Lib.Randomize(1);
        var drawn = Enumerable.Range(0, 500).Select(_ => Lib.GetRand(7, 3)).ToHashSet();
        Assert.Equal([3, 4, 5, 6, 7], drawn.Order());
        Assert.Equal([0, 1, 2, 3, 4], Enumerable.Range(0, 500).Select(_ => Lib.Random(-5)).Distinct().Order());
        Assert.Equal((0, 4), (Lib.Random(0), Lib.GetRand(4, 4)));
        Assert.Equal([0, 1, 2, 3, 4], Lib.GetRandTable(1, 6).Order());
        Assert.Equal([3], Lib.GetRandTable(3, 3));
        Assert.Equal((1, -1, -1), (Lib.RandomChoice([0, 5, 0]), Lib.RandomChoice([0, 0]), Lib.RandomChoice(null)));
        Assert.Contains(-1, Enumerable.Range(0, 100).Select(_ => Lib.RandomChoice([2, 3], 10)));
    }

    /// <summary>The loader and the screens' workers draw from the same numbers as the game.</summary>
    [Fact]
    public void ThreadsThatShareTheChanceDrawTheSameNumbersAsOne()
    {
        const int count = 40_000;
        Lib.Randomize(7);
        var alone = Enumerable.Range(0, count).Select(_ => Lib.Random(1_000_000)).Order().ToList();
        Lib.Randomize(7);
        var together = new ConcurrentBag<int>();
        Parallel.For(0, count, _ => together.Add(Lib.Random(1_000_000)));
        Assert.Equal(alone, together.Order());
    }

    [Theory]
    [InlineData(5, 0, 100, 0)]
    [InlineData(60, 100, 150, 90)]
    [InlineData(90, 100, 150, 150)]
    [InlineData(90, 100, 200, 180)]
    [InlineData(-1, 100, 200, 0)]
    public void AShareOfARangeIsFullBeyondItsLastHundred(long now, long max, int range, int ratio) =>
        Assert.Equal(ratio, Lib.GetRatio(now, max, range));

    [Fact]
    public void SmallNumbersKeepTheirSignWhenTheyAreScaled()
    {
        Assert.Equal((1, -1, 0, 250), (
            Lib.GetRatioValue(3, 10, 10), Lib.GetRatioValue(-3, 10, 10), Lib.GetRatioValue(0, 50, 150), Lib.GetRatioValue(500, 50, 50)));
    }

    [Fact]
    public void TablesCompareAndCalculateByNumber()
    {
        Assert.Equal((100, 33, 0), (Lib.GetRatio(150, 100), Lib.GetRatio(1, 3), Lib.GetRatio(5, 0)));
        bool[] results = [.. Enumerable.Range(0, 7).Select(sign => Lib.Comp(3, sign, 3))];
        Assert.Equal([false, true, true, false, true, false, false], results);
        Assert.Equal([9, 5, 14, 3, 1, 7], Enumerable.Range(1, 6).Select(ope => Lib.Col(ope, 7, 2)));
        Assert.Equal((0, 0, int.MinValue), (Lib.Col(4, 7, 0), Lib.Col(5, 7, 0), Lib.Col(4, int.MinValue, -1)));
        Assert.Equal((1, 5, 5, 125), (Lib.Pow(0, 5), Lib.Pow(1, 5), Lib.Pow(-2, 5), Lib.Pow(3, 5)));
        Assert.Equal((100, 1000, 100), (Lib.GetLvParam(1, 10, 100, 1000), Lib.GetLvParam(10, 9, 100, 1000), Lib.GetLvParam(5, 0, 100, 1000)));
        Assert.Equal((1, 1, 2), (Lib.GetPageMax(0, 10), Lib.GetPageMax(10, 10), Lib.GetPageMax(11, 10)));
        Assert.Equal((1, 3, 19), (Lib.GetNumWidth(0), Lib.GetNumWidth(-100), Lib.GetNumWidth(long.MinValue)));
    }

    [Fact]
    public void AnglesAndCurves()
    {
        Assert.Equal([0.5f, 1, 0, -1, -1, 1], new[] { 30, 90, 180, 270, -90, 450 }.Select(Lib.Sin));
        Assert.Equal(-1, Lib.Cos(180));
        Assert.Equal((50, 10, 30), (Lib.Bezier(0, 100, 0, 2048), Lib.Bezier(10, 20, 30, -5), Lib.Bezier(10, 20, 30, 5000)));
        Assert.Equal([90, 0, 180], new[] { Lib.GetDegree(0, 0, 1, 0), Lib.GetDegree(0, 0, 0, 1), Lib.GetDegree(0, 0, 0, -1) });
        Assert.Equal([0, 20, 40, 40, 20, 0], new[] { 0, 1, 2, 2, 3, 4 }.Select(frame => Lib.Easing2(0, 40, 4, frame, 0)));
    }

    [Fact]
    public void AQuarterTurnCanBeUndone()
    {
        foreach (var way in new[] { Matrix.Rotate(90, 5, 7), Matrix.Translate(3, -4), Matrix.Scale(2, 4) })
        {
            float x = 10, y = 20;
            way.MapPoints(ref x, ref y);
            Lib.GetInvertMatrix(way).MapPoints(ref x, ref y);
            Assert.Equal((10, 20), (MathF.Round(x, 3), MathF.Round(y, 3)));
        }
    }

    [Fact]
    public void CoarseWordsAreHiddenInEveryScript()
    {
        Assert.Equal("********の****", Lib.ConvBlockWord("うんこウンコ死ねのせっくす"));
        Assert.Equal("パチンコ屋のﾊﾟﾁﾝｺ", Lib.ConvBlockWord("パチンコ屋のﾊﾟﾁﾝｺ"));
        Assert.Equal("*****", Lib.ConvBlockWord("ﾃﾞﾘﾍﾙ"));
        Assert.Equal(("", 4), (Lib.ConvBlockWord(null), Lib.GetStringLength("aｱあ")));
    }

    [Fact]
    public void DurationsBeginWithTheirFirstUnit()
    {
        Assert.Equal(["59秒", "01分01秒", "1時間00分00秒"], new long[] { 59, 61, 3600 }.Select(Lib.GetTimeStr));
    }

    /// <summary>A device that manages 10 updates a second makes two steps in each.</summary>
    [Theory]
    [InlineData(4, 4)]
    [InlineData(10, 2)]
    [InlineData(14, 17 / 14f)]
    [InlineData(20, 1)]
    public void SlowDevicesMakeMoreStepsInEachUpdate(int updates, float steps)
    {
        Lib.InitFpsBoost();
        for (int i = 0; i < 8 * updates; i++)
        {
            Lib.CheckFpsBoost();
            host.Clock.Turn(1001 / updates + 1);
        }
        Assert.Equal(steps * 70, Enumerable.Range(0, 70).Sum(_ => Lib.GetFpsSkipNum()), 0.5f);
        Assert.Equal(updates < 15, Lib.CheckFpsBoost());
    }
}
