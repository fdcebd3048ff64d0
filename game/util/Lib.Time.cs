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
}
