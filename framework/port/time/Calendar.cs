namespace zanvo.vexa.util;

/// <summary>A date and a time of the day in the zone of <see cref="TimeUtil"/>. Months count from 1, weekdays from Sunday = 0.</summary>
public readonly record struct Calendar(int Year, int Month, int Day, int Hour, int Minute, int Second, int Milisecond, int DeyOfWeek)
{
    public Calendar(JCalendar cal)
        : this(cal.Get(JCalendar.YEAR), cal.Get(JCalendar.MONTH) + 1, cal.Get(JCalendar.DATE), cal.Get(JCalendar.HOUR_OF_DAY),
            cal.Get(JCalendar.MINUTE), cal.Get(JCalendar.SECOND), cal.Get(JCalendar.MILLISECOND), cal.Get(JCalendar.DAY_OF_WEEK) - 1)
    {
    }

    /// <summary>Values beyond their range carry over: the 32nd of January is the 1st of February.</summary>
    public Calendar(int year, int month, int day, int hour, int minute, int second, int milisecond)
        : this(TimeUtil.ToCalendar(TimeUtil.GetCalendarTime(year, month, day, hour, minute, second, milisecond)))
    {
    }

    /// <summary>Milliseconds since 1970, universal time.</summary>
    public long GetTime() => TimeUtil.GetCalendarTime(Year, Month, Day, Hour, Minute, Second, Milisecond);
}
