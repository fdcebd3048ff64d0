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

    /// <param name="month">0 is January.</param>
    public static void setCalendar(JCalendar cal, int year, int month, int day, int hour, int min, int sec) =>
        cal.Set(year, month, day, hour, min, sec);
}
