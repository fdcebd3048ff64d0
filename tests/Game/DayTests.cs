using main;
using Xunit;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

public class DayTests
{
    private readonly AppData hub = AppData.GetInstance();

    [Theory]
    [InlineData("06:59:59", true, true)]
    [InlineData("07:00:00", false, true)]
    [InlineData("22:59:59", false, true)]
    [InlineData("23:00:00", true, false)]
    [InlineData("03:59:59", true, false)]
    [InlineData("04:00:00", true, true)]
    public void TheNightHasItsHours(string time, bool night, bool endNear)
    {
        SetTime(time, 0);
        Assert.Equal((night, endNear), (hub.IsNightTime(), hub.IsNightEndNear()));
    }

    [Theory]
    [InlineData("06:00", 0, 204, 168, 204)]
    [InlineData("12:00", 0, 255, 255, 255)]
    [InlineData("23:59", 0, 102, 120, 194)]
    [InlineData("06:00", 1, 255, 248, 180)]
    [InlineData("18:59", 1, 255, 186, 128)]
    public void TheMapTakesTheColourOfTheHour(string time, int quality, int r, int g, int b)
    {
        SetTime(time, quality);
        Assert.Equal(Graphics.GetColorOfRGB(r, g, b), hub.GetTimeZoneColor());
    }

    [Fact]
    public void TheGroundIsDrawnAnewFewTimesAnEvening()
    {
        var colours = new HashSet<int>();
        for (int minute = 0; minute < 3 * 60; minute++)
        {
            SetTime($"{16 + minute / 60}:{minute % 60}", 0);
            colours.Add(hub.GetTimeZoneColor());
        }
        Assert.InRange(colours.Count, 30, 42);
    }

    [Fact]
    public void EverySeasonHasThreeMonths() =>
        Assert.Equal([3, 3, 0, 0, 0, 1, 1, 1, 2, 2, 2, 3], Enumerable.Range(1, 12).Select(AppData.GetSeason));

    private void SetTime(string time, int quality)
    {
        // The last game played may stand in foreign light.
        hub.frmGame_ = null;
        hub.save_ = new Property(null, new int[33], null, null, null);
        hub.save_.ints[AppData.SAVEI_SEC] = (int)TimeSpan.Parse(time).TotalSeconds;
        hub.save_.ints[AppData.SAVEI_QUALITY] = quality;
    }
}
