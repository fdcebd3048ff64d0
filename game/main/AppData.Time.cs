namespace main;

/// <summary>The game's clock, the seasons, and real time.</summary>
public partial class AppData
{
    private const int HOUR = 3600;

    /// <summary>The tint of the map over the day: {hour, red, green, blue}; in between it changes evenly.</summary>
    private static readonly int[][] BACK_COLORS =
    [
        [0, 128, 128, 128],
        [5, 128, 128, 128],
        [7, 255, 248, 180],
        [8, 255, 255, 255],
        [16, 255, 255, 255],
        [18, 255, 164, 0],
        [19, 128, 128, 128],
        [25, 128, 128, 128],
    ];

    /// <summary>The plain tints of morning, day, evening and night.</summary>
    private static readonly int[] TIME_ZONE_COLORS =
    [
        Graphics.GetColorOfRGB(255, 248, 180),
        Graphics.GetColorOfRGB(255, 255, 255),
        Graphics.GetColorOfRGB(255, 164, 0),
        Graphics.GetColorOfRGB(128, 128, 128),
    ];

    /// <summary>The second of the game's day.</summary>
    private int Second => save_.ints[SAVEI_SEC];

    public int GetHour() => Second / HOUR;

    /// <summary>From 23:00 to 7:00.</summary>
    public bool IsNightTime() => Second < 7 * HOUR || IsNightTimeStart();

    /// <summary>From 23:00 to midnight.</summary>
    public bool IsNightTimeStart() => Second >= 23 * HOUR;

    /// <summary>From 4:00 on, but not after 23:00.</summary>
    public bool IsNightEndNear() => Second >= 4 * HOUR && !IsNightTimeStart();

    /// <summary>The part of the day: 0 morning, 1 day, 2 evening, 3 night.</summary>
    public int GetTimeZone() => GetTimeZone(GetHour());

    public static int GetTimeZone(int hour) => hour switch
    {
        >= 5 and < 8 => 0,
        >= 8 and < 16 => 1,
        >= 16 and < 19 => 2,
        _ => 3,
    };

    /// <summary>The tint of the map, or -1 for none.</summary>
    public int GetTimeZoneColor() => save_.ints[SAVEI_QUALITY] switch
    {
        0 => GetSmoothColor(),
        2 => -1,
        _ => TIME_ZONE_COLORS[GetTimeZone()],
    };

    /// <summary>0 spring, 1 summer, 2 autumn, 3 winter.</summary>
    public static int GetSeason(int month) => month is >= 3 and <= 11 ? month / 3 - 1 : 3;

    /// <summary>Changes the pictures that look different in each season.</summary>
    public void LoadSeason(int season)
    {
        resSeason_?.Dispose();
        resSeason_ = new ResourceManager($"img_{season}.inf", "seb.inf").SetRecordNameBits(0);
        resSeason_.Load(1, RES_SEASON, 0);
    }

    /// <summary>The local time at an instant in milliseconds.</summary>
    public JCalendar GetCalendar(long ms)
    {
        var calendar = JCalendar.GetInstance();
        calendar.SetTimeInMillis(ms);
        return calendar;
    }

    /// <summary>The map is drawn without tints.</summary>
    public bool IsQualityLow() => save_?.ints[SAVEI_QUALITY] == 2;

    /// <summary>The map is drawn with the tints of the day.</summary>
    public bool CheckQuality() => !IsQualityLow();

    private int GetSmoothColor()
    {
        int minute = Second / 60;
        int next = 1;
        while (BACK_COLORS[next][0] * 60 <= minute)
        {
            next++;
        }
        int[] from = BACK_COLORS[next - 1], to = BACK_COLORS[next];
        int t = (minute - from[0] * 60) * 100 / ((to[0] - from[0]) * 60);
        return Graphics.GetColorOfRGB(Mix(1), Mix(2), Mix(3));

        int Mix(int channel) => (from[channel] * (100 - t) + to[channel] * t) / 100;
    }
}
