namespace ext.util;

/// <summary>Durations and dates.</summary>
public static partial class Lib
{
    private static readonly int[] getTimeSplit_ = new int[3];

    /// <summary>Hours, minutes and seconds; valid until the next call.</summary>
    public static int[] GetTimeSplit(long time)
    {
        time = Math.Max(time, 0);
        (getTimeSplit_[0], getTimeSplit_[1], getTimeSplit_[2]) = ((int)(time / 3600), (int)(time / 60 % 60), (int)(time % 60));
        return getTimeSplit_;
    }

    /// <summary>A duration in words, from its first unit that isn't 0 on.</summary>
    public static string GetTimeStr(long time)
    {
        var split = GetTimeSplit(time);
        var hours = split[0] > 0 ? Language.LT("<0>時間", split[0]) : "";
        var minutes = split[0] > 0 || split[1] > 0 ? Language.LT("<0>分", split[1].ToString("00")) : "";
        return hours + minutes + Language.LT("<0>秒", split[2].ToString("00"));
    }

    /// <summary>The local date and time, in words, so many seconds after 1970 began.</summary>
    public static string GetRealTimeStr(long time)
    {
        var calendar = apdat_.GetCalendar(time * 1000);
        return Language.LT("<0>年<1>月<2>日<3>時<4>分<5>秒", string.Join('\t',
            calendar.Get(JCalendar.YEAR), calendar.Get(JCalendar.MONTH) + 1, Two(JCalendar.DAY_OF_MONTH), Two(JCalendar.HOUR_OF_DAY),
            Two(JCalendar.MINUTE), Two(JCalendar.SECOND)));

        string Two(int field) => calendar.Get(field).ToString("00");
    }

    /// <param name="month">0 is January.</param>
    public static void setCalendar(JCalendar cal, int year, int month, int day, int hour, int min, int sec) =>
        cal.Set(year, month, day, hour, min, sec);
}
