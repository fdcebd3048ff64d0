using Noren.Host;
using Xunit;
using zanvo.vexa.graph;
using zanvo.vexa.m3d4.util3d;
using zanvo.vexa.math;
using zanvo.vexa.type;
using zanvo.vexa.util;

namespace Noren.Tests.Port;

public class TimeTests : IDisposable
{
    private readonly HeadlessHost host = HeadlessHost.Install();

    public void Dispose() => host.Dispose();

    [Fact]
    public void ACalendarReadsTheLocalTime()
    {
        var calendar = new JCalendar();
        calendar.SetTimeInMillis(0);
        int[] fields = [JCalendar.YEAR, JCalendar.MONTH, JCalendar.DATE, JCalendar.HOUR_OF_DAY, JCalendar.DAY_OF_WEEK, JCalendar.AM_PM];
        Assert.Equal([1970, 0, 1, 9, JCalendar.THURSDAY, JCalendar.AM], fields.Select(calendar.Get));
        Assert.Throws<NotSupportedException>(() => calendar.Get(3));
    }

    [Theory]
    [InlineData("2023-01-31", JCalendar.MONTH, JCalendar.FEBRUARY, "2023-02-28")]
    [InlineData("2023-02-28", JCalendar.DATE, 30, "2023-03-02")]
    [InlineData("2023-03-05", JCalendar.DATE, 0, "2023-02-28")]
    [InlineData("2023-03-05", JCalendar.MONTH, 12, "2024-01-05")]
    [InlineData("2024-02-29", JCalendar.YEAR, 2025, "2025-02-28")]
    [InlineData("2024-05-01", JCalendar.DAY_OF_WEEK, JCalendar.SUNDAY, "2024-04-28")]
    public void FieldsCarryOver(string start, int field, int value, string end)
    {
        var calendar = new JCalendar();
        calendar.SetTimeInMillis(DateTimeOffset.Parse(start + "T12:00+09:00").ToUnixTimeMilliseconds());
        calendar.Set(field, value);
        Assert.Equal(DateTimeOffset.Parse(end + "T12:00+09:00").ToUnixTimeMilliseconds(), calendar.GetTimeInMillis());
    }

    [Fact]
    public void TheSameHourOfAnotherDayIsAnotherDate() => Assert.NotEqual(new JDate(0), new JDate(86_400_000));

    [Fact]
    public void TurningTheDevicesClockDoesntMoveTheTrustedTime()
    {
        ClockTime.SetTime(1_000_000);
        host.Clock.Set(DateTimeOffset.UnixEpoch.AddYears(80));
        host.Clock.Turn(500);
        Assert.Equal(1_000_500, ClockTime.GetTime());
    }
}
