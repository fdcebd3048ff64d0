using Noren.Host;
using Xunit;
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
    [InlineData(0, "[YYYY]/[MM]/[DD] [HH]:[mm]:[ss].[ms] [w][wj] [tz] [date]", "1970/01/01 09:00:00.000 Thu.木 Asia/Tokyo 0")]
    [InlineData(12_600_000, "[YY]-[M]-[D] [hh][ap] [x] [", "70-1-1 00PM [x] [")]
    public void ACalendarWritesByAPattern(long time, string pattern, string text)
    {
        var calendar = new JCalendar(new JTimeZone("Asia/Tokyo"));
        calendar.SetTimeInMillis(time);
        Assert.Equal(text, calendar.GetString(pattern));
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
        ClockTime.SetTime(null);
    }

    [Theory]
    [InlineData(-5, "0秒", "00:00:00")]
    [InlineData(61, "1分と1秒", "00:01:01")]
    [InlineData(3600, "1時間", "01:00:00")]
    [InlineData(90_061, "1日と1時間", "1d 01:01:01")]
    public void DurationsAreToldInTheirLargestUnits(int seconds, string words, string clock)
    {
        Assert.Equal(words, TimeUtil.GetTimeText(seconds * 1000L));
        Assert.Equal(clock, TimeUtil.GetTimeText(seconds * 1000L, true));
    }

    [Theory]
    [InlineData(3, false, false, "03")]
    [InlineData(3, false, true, "0:03")]
    [InlineData(3, true, false, "0:00:03")]
    [InlineData(754, false, false, "12:34")]
    [InlineData(86_400, false, false, "1d 00:00:00")]
    public void ShortClocksLeaveOutWhatIsZero(int seconds, bool hour, bool minute, string clock) =>
        Assert.Equal(clock, TimeUtil.GetTimeDigital(seconds * 1000L, hour, minute));

    [Theory]
    [InlineData(0, 2, false, "0秒")]
    [InlineData(3725, 2, true, "1時間03分")]
    [InlineData(7170, 2, true, "2時間00分")]
    [InlineData(7170, 2, false, "2時間")]
    [InlineData(86_399, 1, false, "1日")]
    [InlineData(3725, 4, false, "1時間2分5秒")]
    public void DurationsAreRoundedUpToTheirLastUnit(int seconds, int units, bool figures, string text) =>
        Assert.Equal(text, TimeUtil.GetTimeTextUnit(seconds * 1000L, true, units, figures, '0'));
}
