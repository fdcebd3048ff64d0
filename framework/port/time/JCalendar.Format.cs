/*
 * Turns the local time into text, swapping bracketed names in a pattern for digits or words.
 * GetString walks the pattern, GetPart looks up each name and Digits pads the numbers. They read
 * the instant and the zone through Local, date_ and timezone_, which the class's other methods
 * change; Clear sets that same instant.
 */
using System.Globalization;
using System.Text;

namespace zanvo.vexa.util;

/// <summary>Writing the local time by a pattern.</summary>
public sealed partial class JCalendar
{
    private static readonly string[] WEEKDAYS = ["Sun.", "Mon.", "Tue.", "Wed.", "Thu.", "Fri.", "Sat."];
    private const string WEEKDAYS_JA = "日月火水木金土";

    /// <summary>Back to the first day of the first year.</summary>
    public void Clear() => date_.SetTime((DateTime.MinValue - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerMillisecond);

    /// <summary>Replaces parts in brackets, such as "[YYYY]/[M]/[D] [HH]:[mm] [w]"; others stay as they are.</summary>
    public string GetString(string format)
    {
        var text = new StringBuilder();
        for (int i = 0; i < format.Length;)
        {
            int end = format[i] == '[' ? format.IndexOf(']', i) : -1;
            string part = end < 0 ? null : GetPart(format[(i + 1)..end]);
            text.Append(part ?? format[i].ToString());
            // An unknown name costs only its '[', and the scan goes on right behind it: "[[D]" on
            // the 5th gives "[5".
            i = part == null ? i + 1 : end + 1;
        }
        return text.ToString();
    }

    /// <summary>
    /// Null means an unknown name. Case matters: "MM" is the month, "mm" the minute. "hh" runs from
    /// 00 to 11, so noon gives "00".
    /// </summary>
    private string GetPart(string name)
    {
        var local = Local;
        return name switch
        {
            "YYYY" => Digits(local.Year, 4),
            "YY" => Digits(local.Year % 100, 2),
            "MM" or "M" => Digits(local.Month, name.Length),
            "DD" or "D" => Digits(local.Day, name.Length),
            "HH" or "H" => Digits(local.Hour, name.Length),
            "hh" or "h" => Digits(local.Hour % 12, name.Length),
            "ap" => local.Hour < 12 ? "AM" : "PM",
            "mm" or "m" => Digits(local.Minute, name.Length),
            "ss" or "s" => Digits(local.Second, name.Length),
            "ms" => Digits(local.Millisecond, 3),
            "w" or "we" => WEEKDAYS[(int)local.DayOfWeek],
            "wj" => WEEKDAYS_JA[(int)local.DayOfWeek].ToString(),
            "tz" or "tzs" or "tzd" => timezone_.GetID(),
            "date" => date_.GetTime().ToString(CultureInfo.InvariantCulture),
            _ => null,
        };
    }

    /// <summary>
    /// The width is a minimum: 5 in two places is "05", but 12 in one stays "12".
    /// </summary>
    private static string Digits(int value, int width) => value.ToString("D" + width, CultureInfo.InvariantCulture);
}
