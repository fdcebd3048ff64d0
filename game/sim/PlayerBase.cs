namespace game;

/// <summary>
/// What of a player lives in real time: the clock, login days, weekly bonuses, stamina with the player's rank, and medals.
/// </summary>
public abstract partial class PlayerBase
{
    // Where medals come from, as the wallet's log tells.
    public const int MEDAL_ADD_ETC = 0;
    public const int MEDAL_ADD_GAME = 1;
    public const int MEDAL_ADD_BOOT = 2;
    public const int MEDAL_ADD_NET = 4;
    public const int MEDAL_ADD_TAKE = 6;
    public const int MEDAL_ADD_INSTALL = 7;
    public const int MEDAL_ADD_OSUSUME = 8;
    public const int MEDAL_ADD_WISH_SUB = 11;

    public const string MEDAL_NAME = "メダル";
    public const string MEDAL_NAME_SHORT = "ﾒﾀﾞﾙ";
    public const int HIGH_SPEED_TIME = 600;

    /// <summary>The medal vault.</summary>
    public ExInt medalBank_ = new();

    /// <summary>Seconds of high speed left.</summary>
    public ExInt highSpeedTime_ = new();

    /// <summary>0 while high speed is switched on.</summary>
    public ExByte highSpeedEnable_ = new(1);

    protected static AppData Hub => AppData.GetInstance();

    public bool IsHighSpeedMode() => highSpeedTime_.Get() >= 1 && highSpeedEnable_.Get() == 0;

    public int GetMedalNum() => Hub.GetMedal();

    public int GetMedalMaxNum() => MyCoin.GetInstance().GetCoinMax();

    public int GetMedalRatio() => Lib.GetRatio(GetMedalNum(), GetMedalMaxNum());

    /// <summary>Adds medals, or takes them when <paramref name="value"/> is below 1.</summary>
    public void AddMedal(int addType, int value)
    {
        if (value >= 1)
        {
            Hub.AddMedal(value, addType, []);
        }
        else
        {
            Hub.SubMedal(-value, addType, []);
        }
    }

    public void DrawMedalIcon(Graphics g, float x, float y) => Hub.resCom_.DrawSeb(g, x, y, RESCOM_SEB_RESEARCH_POINT_ICON, 1);

    protected void TransferBase(SaveStream save)
    {
        save.Value(appliUnixTime_);
        save.Value(refreshUnixTime_);
        save.Fixed(stamina_);
        save.Value(loginTime_);
        save.Value(loginDays_);
        save.Value(medalBank_);
        save.Value(highSpeedTime_);
        save.Value(highSpeedEnable_);
        save.Spare(0);
    }
}
