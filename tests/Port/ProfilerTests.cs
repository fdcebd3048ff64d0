using Noren.Host;
using Xunit;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>Where the time of a frame goes.</summary>
public class ProfilerTests
{
    private static void Frame()
    {
        using (Profiler.BeginSample("outer"))
        {
            using (Profiler.BeginSample("inner"))
            {
                Thread.Sleep(20);
            }
        }
        Profiler.FrameUpdate();
    }

    [Theory]
    [InlineData(Profiler.Modes.Normal, true)]
    [InlineData(Profiler.Modes.Unit, false)]
    [InlineData(Profiler.Modes.Flat, false)]
    public void ASampleHoldsTheTimeOfThoseInItOrOnlyItsOwn(Profiler.Modes mode, bool holds)
    {
        try
        {
            (Profiler.Mode, Profiler.Enabled) = (mode, true);
            Frame();
            Frame();
            Profiler.SecondUpdate();
            Assert.InRange(Profiler.GetSampleTime("inner"), 19, 1000);
            Assert.Equal(holds, Profiler.GetSampleTime("outer") > 19);
            Profiler.SecondUpdate();
            Assert.Equal(0, Profiler.GetSampleTime("inner"));
        }
        finally
        {
            Profiler.Enabled = false;
        }
    }

    [Fact]
    public void NothingIsMeasuredWhileItIsOff()
    {
        Assert.False(Profiler.BeginSample("x").Enabled);
        Profiler.EndSample();
    }

    /// <summary>It covers the picture, and on many keyboards F3 lies where the volume is.</summary>
    [Fact]
    public void NobodyShowsItByAccident()
    {
        using var game = TinyGame.Begin(new NotingForm("form"));
        try
        {
            game.Input.KeyDown(Key.F3);
            game.Step();
            Assert.False(Profiler.Visible);
            game.Input.KeyUp(Key.F3);
            game.Input.KeyDown(Key.LeftControl);
            game.Input.KeyDown(Key.F3);
            game.Step();
            Assert.True(Profiler.Visible);
        }
        finally
        {
            (Profiler.Visible, Profiler.Enabled) = (false, false);
            Profiler.Reset();
        }
    }

    /// <summary>A key shows it; it tells what keeps pictures from being drawn together.</summary>
    [Fact]
    public void ItTellsWhatBreaksABatch()
    {
        using var game = TinyGame.Begin(new NotingForm("form"));
        game.SurfaceDrawing = () =>
        {
            var g = Graphics.GetCurrent();
            for (int i = 0; i < 3; i++)
            {
                g.SetColor(i);
                g.SetClip(0, 0, 50 + i, 50);
                g.FillRect(0, 0, 10, 10);
            }
        };
        try
        {
            Profiler.ChangePattern();
            game.Step(3);
            Profiler.SecondUpdate();
            game.Step();
            Assert.Contains("clip 3, first 1", Profiler.DrawCalls);
            Assert.True(Profiler.Visible);
        }
        finally
        {
            (Profiler.Visible, Profiler.Enabled) = (false, false);
            Profiler.Reset();
        }
    }
}
