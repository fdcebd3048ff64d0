namespace game;

public partial class PlayerBase
{
    public const int STAMINA_RANK = 0;
    public const int STAMINA_EXP = 1;
    public const int STAMINA_NOW = 2;
    public const int STAMINA_TIME = 3;
    public const int STAMINA_EX_ADD = 4;
    public const int STAMINA_RANK_UP_NUM = 5;
    public const int STAMINA_LV_MAX = 200;
    public const int LOGIN_BONUS_MAX = 5;

    public long[] stamina_ = [1, 0, 10, 0, 0, 0];
    public ExLong appliUnixTime_ = new();
    public ExLong loginTime_ = new();
    public ExInt loginDays_ = new(1);
    public bool suspend_;
    public bool updateDatasFlag_;
    public Vector<WeeklyBonus> weeklyBonusList_ = new();

    public long GetTime() => appliUnixTime_.Get();
    public void RealTimeProcess() => throw null;
    public bool RefreshServerInfo() => throw null;
    public bool RefreshServerInfo(long time) => throw null;
    public static long GetServerTime() => throw null;
    public virtual void UpdateRealTimeData(int sec, bool flag) => throw null;
    public bool LoginBonus() => throw null;
    public JCalendar GetNextDay4Hour(long time) => throw null;
    public long GetNextDay4HourSec(long time) => throw null;
    public long GetNextWeekMondaySec() => throw null;
    public int GetRealDate() => throw null;
    public void refreshWeeklyBonus() => throw null;
    public bool checkWeeklyBonus(int type) => throw null;
    public int GetStamina() => throw null;
    public int GetStaminaMax() => throw null;
    public bool IsStaminaMax() => throw null;
    public int GetStaminaRatio() => throw null;
    public int GetStaminaTime() => throw null;
    public int GetStaminaRecoveryTime() => throw null;
    public int GetStaminaRecoveryTimeRatio() => throw null;
    public void UseStamina(int value) => throw null;
    public void AddStaminaExAdd(int add) => throw null;
    public int GetStaminaRank() => throw null;
    public bool IsStaminaRankMax() => throw null;
    public static int GetStaminaLvExp(int lv) => throw null;
    public int AddStaminaExp(int exp) => throw null;
    public int GetStaminaNextExp() => throw null;
    public int GetStaminaNextExpRatio() => throw null;
    public int GetStaminaRankUpNum() => throw null;
    public void SetStaminaRankUpNum(int num) => throw null;
    public virtual void SaveTakeData(OutputStream os) => throw null;
    public virtual void LoadTakeData(InputStream ism) => throw null;
}
