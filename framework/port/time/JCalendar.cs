/*
 * Keeps one instant in universal time and a zone, and works out every field from the two when
 * asked. Get reads a field of Local; Set turns the wanted value into a difference and leaves the
 * move to Add, which shifts the local time and stores it back as universal time. No field is
 * stored by itself, so setting one can move others, and the order of several settings counts.
 */
namespace zanvo.vexa.util;

/// <summary>Reads and changes an instant field by field, in the local time of a zone.</summary>
public sealed partial class JCalendar(JTimeZone zone)
{
    public const int YEAR = 1;
    public const int MONTH = 2;
    public const int DATE = 5;
    /// <summary>
    /// The same number as DATE, so the case for DATE in Get and Add serves both.
    /// </summary>
    public const int DAY_OF_MONTH = 5;
    public const int DAY_OF_YEAR = 6;
    public const int DAY_OF_WEEK = 7;
    public const int AM_PM = 9;
    public const int HOUR = 10;
    public const int HOUR_OF_DAY = 11;
    public const int MINUTE = 12;
    public const int SECOND = 13;
    public const int MILLISECOND = 14;

    public const int AM = 0;
    public const int PM = 1;

    public const int SUNDAY = 1;
    public const int MONDAY = 2;
    public const int TUESDAY = 3;
    public const int WEDNESDAY = 4;
    public const int THURSDAY = 5;
    public const int FRIDAY = 6;
    public const int SATURDAY = 7;

    /// <summary>
    /// Months count from 0, one less than in DateTime; Get takes the 1 off.
    /// </summary>
    public const int JANUARY = 0;
    public const int FEBRUARY = 1;
    public const int MARCH = 2;
    public const int APRIL = 3;
    public const int MAY = 4;
    public const int JUNE = 5;
    public const int JULY = 6;
    public const int AUGUST = 7;
    public const int SEPTEMBER = 8;
    public const int OCTOBER = 9;
    public const int NOVEMBER = 10;
    public const int DECEMBER = 11;

    /// <summary>
    /// Starts at the current time, so fields that a caller doesn't set keep what the clock gave
    /// them.
    /// </summary>
    private JDate date_ = new();
    private JTimeZone timezone_ = zone;

    public JCalendar() : this(JTimeZone.GetDefault())
    {
    }

    /// <summary>
    /// Worked out anew at each use. The value shows local time although its kind is still UTC, so
    /// converting it with ToLocalTime would shift it twice.
    /// </summary>
    private DateTime Local => DateTime.UnixEpoch.AddMilliseconds(date_.GetTime() + timezone_.UtcOffset);

    /// <summary>A calendar at this moment.</summary>
    public static JCalendar GetInstance() => new();

    public static JCalendar GetInstance(JTimeZone zone) => new(zone);

    /// <summary>A field of the local time; months count from 0, weekdays from Sunday = 1.</summary>
    public int Get(int field) => field switch
    {
        YEAR => Local.Year,
        MONTH => Local.Month - 1,
        DATE => Local.Day,
        DAY_OF_YEAR => Local.DayOfYear,
        DAY_OF_WEEK => (int)Local.DayOfWeek + 1,
        AM_PM => Local.Hour / 12,
        HOUR => Local.Hour % 12,
        HOUR_OF_DAY => Local.Hour,
        MINUTE => Local.Minute,
        SECOND => Local.Second,
        MILLISECOND => Local.Millisecond,
        _ => throw new NotSupportedException($"There is no calendar field {field}."),
    };

    /// <summary>Moves the time until the field has the value; one beyond its range carries over, so that the 32nd is the 1st.</summary>
    public void Set(int field, int value) => Add(field, value - Get(field));

    /// <summary>
    /// The day comes last because it counts from the month reached by then. From 10 February to 31
    /// March: the month gives 10 March, and 21 days more the 31st. With the day first, February
    /// would run over into March and the 31st be lost.
    /// </summary>
    public void Set(int year, int month, int date)
    {
        Set(YEAR, year);
        Set(MONTH, month);
        Set(DATE, date);
    }

    /// <summary>
    /// Seconds and milliseconds stay as they were.
    /// </summary>
    public void Set(int year, int month, int date, int hourOfDay, int minute)
    {
        Set(year, month, date);
        Set(HOUR_OF_DAY, hourOfDay);
        Set(MINUTE, minute);
    }

    public void Set(int year, int month, int date, int hourOfDay, int minute, int second)
    {
        Set(year, month, date, hourOfDay, minute);
        Set(SECOND, second);
    }

    /// <summary>Moves the time; a day that the new month lacks becomes its last one.</summary>
    public void Add(int field, int value)
    {
        // HOUR and HOUR_OF_DAY can share a case since only the difference arrives: at 15:00 HOUR
        // reads 3, so setting it to 5 adds 2 and gives 17:00.
        DateTime moved = field switch
        {
            YEAR => Local.AddYears(value),
            MONTH => Local.AddMonths(value),
            DATE or DAY_OF_WEEK or DAY_OF_YEAR => Local.AddDays(value),
            AM_PM => Local.AddHours(12.0 * value),
            HOUR or HOUR_OF_DAY => Local.AddHours(value),
            MINUTE => Local.AddMinutes(value),
            SECOND => Local.AddSeconds(value),
            MILLISECOND => Local.AddMilliseconds(value),
            _ => throw new NotSupportedException($"There is no calendar field {field}."),
        };
        // The way back from Local: the offset added there must come off here, or each change would
        // drift by it.
        date_.SetTime((moved - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerMillisecond - timezone_.UtcOffset);
    }

    /// <summary>
    /// A copy, so that changing it doesn't move this calendar.
    /// </summary>
    public JDate GetTime() => date_.Clone();

    /// <summary>Takes the date itself, which later changes of this calendar change too.</summary>
    public void SetTime(JDate date) => date_ = date;

    public long GetTimeInMillis() => date_.GetTime();

    public void SetTimeInMillis(long ms) => date_.SetTime(ms);

    public JTimeZone GetTimeZone() => timezone_;

    /// <summary>
    /// The instant stays and only the fields read differently: hour 0 at no offset becomes hour 9
    /// at 32,400,000 ms.
    /// </summary>
    public void SetTimeZone(JTimeZone zone) => timezone_ = zone;

    public bool After(object when) => when is JCalendar other && GetTimeInMillis() > other.GetTimeInMillis();

    public bool Before(object when) => when is JCalendar other && GetTimeInMillis() < other.GetTimeInMillis();

    /// <summary>
    /// Only the instants count: calendars in different zones are equal at the same moment.
    /// </summary>
    public override bool Equals(object obj) => obj is JCalendar other && GetTimeInMillis() == other.GetTimeInMillis();

    /// <summary>
    /// Follows the instant, so a calendar must not be moved while it is a key in a hash table.
    /// </summary>
    public override int GetHashCode() => GetTimeInMillis().GetHashCode();
}
