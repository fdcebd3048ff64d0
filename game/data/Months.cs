namespace data;

/// <summary>Figures that begin anew each month; the last twelve months are kept.</summary>
internal static class Months
{
    /// <summary>Files a month's figure away, from month 1 on; a month that there isn't clears the year.</summary>
    public static void Close<T>(int month, T[] year, ref T figure) where T : struct
    {
        if (Lib.CheckLength(year, month - 1))
        {
            year[month - 1] = figure;
        }
        else
        {
            Array.Clear(year);
        }
        figure = default;
    }
}
