using Noren.Host;

namespace game;

/// <summary>The player's clock. It follows the device's, stands still while the game does, and catches up afterwards.</summary>
public partial class PlayerBase
{
    /// <summary>Seconds after which the clock is set by the device's again.</summary>
    private const int REFRESH_TIME = 4 * 60 * 60;

    /// <summary>Whoever wasn't updated for so many milliseconds wasn't played.</summary>
    private const int BREAK = 60_000;

    /// <summary>The longest time away that counts: a year.</summary>
    private const int ABSENCE_MAX = 365 * 24 * 60 * 60;

    /// <summary>A login day begins at this hour.</summary>
    private const int LOGIN_HOUR = 4;

    public const int LOGIN_BONUS_MAX = 5;

    /// <summary>The clock in seconds since 1970.</summary>
    public ExLong appliUnixTime_ = new();

    /// <summary>The last counted login.</summary>
    public ExLong loginTime_ = new();

    /// <summary>The days on which the player came one after the other.</summary>
    public ExInt loginDays_ = new(1);

    /// <summary>When the day's notices were read last.</summary>
    protected long noticeTime_;

    /// <summary>The window is away; <see cref="RefreshServerInfo"/> wakes the clock again.</summary>
    public bool suspend_;

    /// <summary>The main screen has begun: from then on data are refreshed and time is counted.</summary>
    public bool updateDatasFlag_;

    /// <summary>The bonuses of the clock's date.</summary>
    public Vector<WeeklyBonus> weeklyBonusList_ = new();

    /// <summary>Seconds counted since the clock was set.</summary>
    private ExLong refreshUnixTime_ = new();

    /// <summary>The steady clock's time up to which was counted, in milliseconds; null to begin anew.</summary>
    private long? realTime_;

    /// <summary>The day of the month whose bonuses hold; 0 before the first.</summary>
    private int bonusDate_;

    /// <summary>The last login, and when its day ends.</summary>
    private (long Login, long End) loginDay_ = (-1, 0);

    public long GetTime() => appliUnixTime_.Get();

    /// <summary>Counts the seconds that passed. Called once a frame.</summary>
    public void RealTimeProcess()
    {
        if (!updateDatasFlag_ || suspend_)
        {
            realTime_ = null;
            return;
        }
        long now = Machine.Clock.Monotonic, passed = now - (realTime_ ??= now);
        if (ClockTime.HasJumped || passed > BREAK)
        {
            RefreshServerInfo();
            return;
        }
        int seconds = (int)(passed / 1000);
        if (seconds != 0)
        {
            realTime_ += seconds * 1000L;
            Count(seconds);
        }
    }

    /// <summary>Sets the clock and applies the time that the game was away.</summary>
    public void RefreshServerInfo()
    {
        refreshUnixTime_.Set(0);
        realTime_ = null;
        suspend_ = false;
        long before = appliUnixTime_.Get(), time = ClockTime.GetTime() / 1000;
        appliUnixTime_.Set(time);
        if (before == 0)
        {
            loginTime_.Set(time);
        }
        else
        {
            int away = (int)Math.Clamp(time - before, 0, ABSENCE_MAX);
            UpdateRealTimeData(away);
            CatchUp(away);
        }
        refreshWeeklyBonus();
    }

    /// <summary>Applies real seconds to everything that lives in them.</summary>
    public virtual void UpdateRealTimeData(int sec) => RecoverStamina(sec);

    /// <summary>Moves on what the main screen does while somebody plays, and what doesn't wait for him.</summary>
    protected virtual void CatchUp(int sec)
    {
    }

    /// <summary>Counts a login; true when it is the first of its day and there is a bonus for it. Asked in every frame.</summary>
    public bool LoginBonus()
    {
        long login = loginTime_.Get();
        if (login > appliUnixTime_.Get())
        {
            // The clock once stood in the future, which mustn't hold the bonus back until then.
            login = appliUnixTime_.Get();
            loginTime_.Set(login);
        }
        if (loginDay_.Login != login)
        {
            loginDay_ = (login, GetNextDay4Hour(login).GetTimeInMillis() / 1000);
        }
        long wait = loginDay_.End - appliUnixTime_.Get();
        if (wait >= 1)
        {
            return false;
        }
        loginTime_.Set(appliUnixTime_.Get());
        if (-wait >= 24 * 60 * 60 && !ForgiveMissedDay())
        {
            loginDays_.Set(1);
            return false;
        }
        loginDays_.Add(1);
        return true;
    }

    /// <summary>True once on a login day, for whoever hasn't read its notices yet.</summary>
    public bool TakeNotices()
    {
        long now = appliUnixTime_.Get();
        if (noticeTime_ <= now && now < GetNextDay4Hour(noticeTime_).GetTimeInMillis() / 1000)
        {
            return false;
        }
        noticeTime_ = now;
        return true;
    }

    /// <summary>The first beginning of a login day after a time.</summary>
    public JCalendar GetNextDay4Hour(long time)
    {
        var day = Hub.GetCalendar(time * 1000);
        if (day.Get(JCalendar.HOUR_OF_DAY) >= LOGIN_HOUR)
        {
            day.Add(JCalendar.DATE, 1);
        }
        day.Set(day.Get(JCalendar.YEAR), day.Get(JCalendar.MONTH), day.Get(JCalendar.DATE), LOGIN_HOUR, 0, 0);
        return day;
    }

    /// <summary>The seconds until then; negative once it is past.</summary>
    public long GetNextDay4HourSec(long time) => GetNextDay4Hour(time).GetTimeInMillis() / 1000 - appliUnixTime_.Get();

    /// <summary>The day of the month.</summary>
    public int GetRealDate() => Today().Get(JCalendar.DATE);

    /// <summary>Finds the bonuses of the date. An open page keeps the prices that it shows, also after midnight: for the player the new day begins when he has left it.</summary>
    public void refreshWeeklyBonus()
    {
        if (bonusDate_ != 0 && FormManagerBase.GetInstance()?.GetTopForm() is SubForm)
        {
            return;
        }
        var today = Today();
        bonusDate_ = today.Get(JCalendar.DATE);
        weeklyBonusList_.Clear();
        foreach (var bonus in Hub.weeklyBonusList_)
        {
            if (bonus.check(
                today.Get(JCalendar.YEAR), today.Get(JCalendar.MONTH) + 1, today.Get(JCalendar.DATE), today.Get(JCalendar.DAY_OF_WEEK)))
            {
                weeklyBonusList_.Add(bonus);
            }
        }
    }

    public bool checkWeeklyBonus(int type)
    {
        foreach (var bonus in weeklyBonusList_)
        {
            if (bonus.type_ == type)
            {
                return true;
            }
        }
        return false;
    }

    private JCalendar Today() => Hub.GetCalendar(appliUnixTime_.Get() * 1000);

    /// <summary>A few missed days of a game don't break the row of login days.</summary>
    private static bool ForgiveMissedDay()
    {
        ref int left = ref Hub.save_.ints[AppData.SAVEI_LOGIN_FOLLOW];
        left = left > 1 ? left - 1 : -1;
        return left > 0;
    }

    private void Count(int seconds)
    {
        Hub.save_.ints[AppData.SAVEI_PLAY_TIME] += seconds;
        bool fast = IsHighSpeedMode() && Hub.frmGame_.IsMainState() && FormManagerBase.GetInstance().GetTopForm() == Hub.frmGame_;
        UpdateRealTimeData(fast ? seconds * 2 : seconds);
        appliUnixTime_.Add(seconds);
        refreshUnixTime_.Add(seconds);
        if (refreshUnixTime_.Get() >= REFRESH_TIME)
        {
            RefreshServerInfo();
        }
        else if (bonusDate_ != GetRealDate())
        {
            refreshWeeklyBonus();
        }
    }
}
