namespace main;

/// <summary>The game's clock, the seasons, and real time.</summary>
public partial class AppData
{
    /// <summary>In seconds of the game's day.</summary>
    public const int HOUR = 3600, DAY = 24 * HOUR;

    /// <summary>The last season.</summary>
    public const int WINTER = 3;

    private const int FPS = 20;

    private static readonly int[] getCalendar_result = new int[8];

    /// <summary>
    /// The tint of the map over the day: {minute, red, green, blue}; in between it changes in even steps. Dawn and dusk are rosy, for gold and
    /// blue alone would meet in grey.
    /// </summary>
    private static readonly int[][] BACK_COLORS =
    [
        [0, 102, 120, 194],
        [5 * 60, 102, 120, 194],
        [6 * 60, 204, 168, 204],
        [7 * 60, 255, 248, 180],
        [8 * 60, 255, 255, 255],
        [16 * 60, 255, 255, 255],
        [18 * 60, 255, 194, 146],
        [18 * 60 + 30, 184, 132, 180],
        [19 * 60, 102, 120, 194],
        [25 * 60, 102, 120, 194],
    ];

    /// <summary>The most steps from one of them to the next, and how long one lasts at least. Each draws the whole ground anew, and no eye sees twice as many.</summary>
    private const int COLOR_STEPS = 20, LEAST_MINUTES = 3;

    /// <summary>The plain tints of morning, day, evening and night.</summary>
    private static readonly int[] TIME_ZONE_COLORS =
    [
        Graphics.GetColorOfRGB(255, 248, 180),
        Graphics.GetColorOfRGB(255, 255, 255),
        Graphics.GetColorOfRGB(255, 186, 128),
        Graphics.GetColorOfRGB(102, 120, 194),
    ];

    /// <summary>The second of the game's day.</summary>
    public int Second => save_.ints[SAVEI_SEC];

    public int GetHour() => Second / HOUR;

    public int Year => save_.ints[SAVEI_YEAR];

    /// <summary>From 1 on.</summary>
    public int Month => save_.ints[SAVEI_MONTH];

    /// <summary>The calendar's; what streets show is <see cref="ShownSeason"/>.</summary>
    public int Season => GetSeason(Month);

    /// <summary>From 23:00 to 7:00.</summary>
    public bool IsNightTime() => Second < 7 * HOUR || IsNightTimeStart();

    /// <summary>From 23:00 to midnight.</summary>
    public bool IsNightTimeStart() => Second >= 23 * HOUR;

    /// <summary>From 4:00 on, but not after 23:00.</summary>
    public bool IsNightEndNear() => Second >= 4 * HOUR && !IsNightTimeStart();

    /// <summary>Whether somebody else's street is being drawn. Guests eat there at every hour.</summary>
    public bool IsAway { get; set; }

    /// <summary>Shops are dark at night, once their guests have left.</summary>
    public bool AreShopsDark => !IsAway && IsNightTime() && !IsQualityLow() && IsHumanCustomerHomeState();

    /// <summary>The part of the day: 0 morning, 1 day, 2 evening, 3 night.</summary>
    public int GetTimeZone() => GetTimeZone(GetHour());

    public static int GetTimeZone(int hour) => hour switch
    {
        >= 5 and < 8 => 0,
        >= 8 and < 16 => 1,
        >= 16 and < 19 => 2,
        _ => 3,
    };

    /// <summary>The light around a shop in which something is built.</summary>
    private static readonly int STAGE_COLOR = Graphics.GetColorOfRGB(132, 146, 206);

    /// <summary>The tint of the map, or -1 for none.</summary>
    public int GetTimeZoneColor() => frmGame_?.IsShopLit() == true ? STAGE_COLOR : save_.ints[SAVEI_QUALITY] switch
    {
        2 => -1,
        _ when frmGame_?.GetForeignLight() is { } light => light,
        0 => GetSmoothColor(Second / 60),
        _ => TIME_ZONE_COLORS[GetTimeZone()],
    };

    /// <summary>0 spring, 1 summer, 2 autumn, 3 winter.</summary>
    public static int GetSeason(int month) => month is >= 3 and <= 11 ? month / 3 - 1 : WINTER;

    /// <summary>The seconds since the season began, of which each month has one day.</summary>
    public static int GetSeasonTime(int month, int time) => time + month % 3 * DAY;

    public static int GetSeasonHour(int month, int time) => GetSeasonTime(month, time) / HOUR;

    /// <summary>A month has four weeks.</summary>
    public static int DateToDays(int year, int month, int week) => ((year * 12 + month) * 4 + week) * 7;

    public static int DateToTime(int year, int month, int day, int time) => DateToDays(year, month, day) * DAY + time;

    public static int FrameToMilliSecond(int frame) => frame * 1000 / FPS;

    /// <summary>The season that the street looks like: spring is late in the north, and no snow falls in the south.</summary>
    public int ShownSeason { get; private set; }

    /// <summary>Changes the pictures that look different in each season and in each prefecture.</summary>
    public void LoadSeason(int season)
    {
        resSeason_?.Dispose();
        int place = player_?.prefectureIndex_ ?? 0;
        ShownSeason = ResourceManager.OpenJarCache(1, RES_SEASON).GetData("years")[4 * place + season];
        resSeason_ = OpenStreet(season, place);
    }

    /// <summary>What a prefecture's streets look like in a season.</summary>
    public static ResourceManager OpenStreet(int season, int place)
    {
        string street = $"{season}_{place}.inf";
        var pictures = new ResourceManager($"img_{street}", $"seb_{street}").SetRecordNameBits(0);
        pictures.Load(1, RES_SEASON, 0);
        return pictures;
    }

    /// <summary>Trusted time in milliseconds, with the game's offset.</summary>
    public static long GetTimeMillis() => GetTimeMillis(true);

    public static long GetTimeMillis(bool offset) => ClockTime.GetTime() + (offset ? GetInstance().save_?.lngs[SAVEL_OFFSETTIME] ?? 0 : 0);

    /// <summary>Where the player is now. Where he began is remembered.</summary>
    public JTimeZone GetSystemTimeZone()
    {
        var zone = JTimeZone.GetDefault();
        if (string.IsNullOrEmpty(sysSave_.strs[SYSSAVES_TIME_ZONE]))
        {
            sysSave_.strs[SYSSAVES_TIME_ZONE] = zone.GetID();
        }
        return zone;
    }

    /// <summary>The local time at an instant in milliseconds.</summary>
    public JCalendar GetCalendar(long ms)
    {
        var calendar = JCalendar.GetInstance(GetSystemTimeZone());
        calendar.SetTimeInMillis(ms);
        return calendar;
    }

    public int[] GetCalendar2() => GetCalendar2(GetTimeMillis());

    /// <summary>Year, month, day, weekday from Sunday on, hour, minute, second and millisecond; valid until the next call.</summary>
    public int[] GetCalendar2(long time)
    {
        var day = GetCalendar(Math.Max(time, 0));
        return Set(
            getCalendar_result, day.Get(JCalendar.YEAR), day.Get(JCalendar.MONTH) + 1, day.Get(JCalendar.DAY_OF_MONTH), day.Get(JCalendar.DAY_OF_WEEK) - 1,
            day.Get(JCalendar.HOUR_OF_DAY), day.Get(JCalendar.MINUTE), day.Get(JCalendar.SECOND), day.Get(JCalendar.MILLISECOND));
    }

    /// <summary>The week of a celebration that came once: from 23 to 27 October 2015.</summary>
    public bool IsRavloWeek() => GetCalendar2() is [2015, 10, >= 23 and <= 27, ..];

    /// <summary>The map is drawn without tints.</summary>
    public bool IsQualityLow() => save_?.ints[SAVEI_QUALITY] == 2;

    /// <summary>The map is drawn with the tints of the day.</summary>
    public bool CheckQuality() => !IsQualityLow();

    /// <summary>The tint of the map at a minute of the day.</summary>
    internal static int GetSmoothColor(int minute)
    {
        int next = 1;
        while (BACK_COLORS[next][0] <= minute)
        {
            next++;
        }
        int[] from = BACK_COLORS[next - 1], to = BACK_COLORS[next];
        int length = to[0] - from[0], steps = Math.Min(COLOR_STEPS, length / LEAST_MINUTES);
        int t = (minute - from[0]) * steps / length * 100 / steps;
        return Graphics.GetColorOfRGB(Mix(1), Mix(2), Mix(3));

        int Mix(int channel) => (from[channel] * (100 - t) + to[channel] * t) / 100;
    }
}
