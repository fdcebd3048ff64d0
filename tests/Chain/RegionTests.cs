using game;
using main;
using Xunit;

namespace Noren.Tests;

/// <summary>Whether somebody sensible gets on in a region.</summary>
public class RegionTests
{
    [Fact]
    public void TheFirstRoadIsOpenAndWonWithinThreeYears()
    {
        using var run = new RegionRun(1);
        var region = AppData.GetInstance().player_.GetRegion();
        run.Play(3, () => region.sugoroku_.Any(road => road.clear_ == 0));
        Assert.True(region.GetPrefecture(1).find_ == 0, string.Join('\n', run.Diary.Lines));
    }

    /// <summary>Takes minutes, so that it runs only with NOREN_REGION. ./bench region plays the same.</summary>
    [RegionFact]
    public void ARegionIsWon()
    {
        using var run = new RegionRun(1);
        run.Play(RegionRun.PATIENCE);
        Assert.True(run.IsWon, string.Join('\n', run.Diary.Lines));
    }

    private sealed class RegionFactAttribute : FactAttribute
    {
        public RegionFactAttribute() => Skip = Environment.GetEnvironmentVariable("NOREN_REGION") == null ? "Takes minutes; set NOREN_REGION to run it." : null;
    }
}
