namespace zanvo.vexa.util;

/// <summary>The trusted time, and texts of durations in milliseconds. A negative duration reads as none.</summary>
public static class TimeUtil
{
    private static readonly int[] UnitSeconds = [86_400, 3_600, 60, 1];
    private static readonly string[] UnitTexts = ["<0>日", "<0>時間", "<0>分", "<0>秒"];

    private static JTimeZone timezone_;

    /// <summary>The zone of calendars: the device's, unless it is set.</summary>
    public static JTimeZone TimeZone
    {
        get => timezone_ ??= JTimeZone.GetDefault();
        set => timezone_ = value;
    }

    /// <summary>Added to the trusted time, in milliseconds.</summary>
    public static long TimeOffset { get; set; }

    public static long GetTimeMillis() => ClockTime.GetTime() + TimeOffset;

    public static TimeElements GetTimeElements(long time) => new(Math.Max(time, 0));

    public static Calendar GetCalendar() => GetCalendar(GetTimeMillis());

    /// <param name="time">Milliseconds since 1970.</param>
    public static Calendar GetCalendar(long time) => new(ToCalendar(Math.Max(time, 0)));

    /// <summary>The milliseconds since 1970 of a date and time in the zone; months count from 1.</summary>
    public static long GetCalendarTime(int year, int month, int day, int hour, int minute, int second, int ms)
    {
        var calendar = ToCalendar(0);
        calendar.Set(year, month - 1, day, hour, minute, second);
        calendar.Set(JCalendar.MILLISECOND, ms);
        return calendar.GetTimeInMillis();
    }

    /// <summary>The one or two largest units in words, or all of them as a clock shows them.</summary>
    public static string GetTimeText(long time, bool digital = false)
    {
        TimeSpan span = ToSpan(time);
        if (digital)
        {
            return (span.Days > 0 ? $"{span.Days}d " : "") + $"{span:hh\\:mm\\:ss}";
        }
        int[] counts = [span.Days, span.Hours, span.Minutes, span.Seconds];
        int first = FirstUnit((long)span.TotalSeconds, 0);
        string text = Language.LT(UnitTexts[first], counts[first]);
        return first < 3 && counts[first + 1] != 0 ? text + Language.LT("と" + UnitTexts[first + 1], counts[first + 1]) : text;
    }

    /// <summary>The time as a short clock; hours and minutes that are zero show only on demand.</summary>
    public static string GetTimeDigital(long time, bool hour, bool minute)
    {
        TimeSpan span = ToSpan(time);
        return span switch
        {
            { Days: > 0 } => GetTimeText(time, true),
            _ when span.Hours > 0 || hour => $"{span:h\\:mm\\:ss}",
            _ when span.Minutes > 0 || minute => $"{span:m\\:ss}",
            _ => $"{span:ss}",
        };
    }

    /// <summary>
    /// The time in at most <paramref name="unitMax"/> units, rounded up. With <paramref name="fig"/> the units behind the
    /// first are always there and two figures wide.
    /// </summary>
    public static string GetTimeTextUnit(long time, bool useDay, int unitMax, bool fig, char fill)
    {
        int largest = useDay ? 0 : 1;
        long seconds = Math.Max(time, 0) / 1000;
        int last = FirstUnit(seconds, largest) + unitMax - 1;
        if (last < UnitSeconds.Length)
        {
            seconds = (seconds + UnitSeconds[last] - 1) / UnitSeconds[last] * UnitSeconds[last];
        }
        int first = FirstUnit(seconds, largest);
        string text = "";
        int shown = 0;
        for (int unit = first; unit < UnitSeconds.Length && shown < unitMax; unit++)
        {
            long count = seconds / UnitSeconds[unit];
            seconds %= UnitSeconds[unit];
            if (count == 0 && unit != first && !fig)
            {
                continue;
            }
            string figures = fig && shown > 0 ? StringUtil.FormatString(count, 2, fill) : JString.ValueOf(count);
            text += (shown > 0 && !Language.Japanese() ? " " : "") + Language.LT(UnitTexts[unit], figures);
            shown++;
        }
        return text;
    }

    internal static JCalendar ToCalendar(long time)
    {
        var calendar = new JCalendar(TimeZone);
        calendar.SetTimeInMillis(time);
        return calendar;
    }

    private static int FirstUnit(long seconds, int largest)
    {
        int unit = largest;
        while (unit < UnitSeconds.Length - 1 && seconds < UnitSeconds[unit])
        {
            unit++;
        }
        return unit;
    }

    private static TimeSpan ToSpan(long time) => TimeSpan.FromMilliseconds(Math.Max(time, 0));
}
