namespace game;

/// <summary>Stamina, which recovers in real time, and the player's rank, which raises its limit.</summary>
public partial class PlayerBase
{
    public const int STAMINA_RANK = 0;
    public const int STAMINA_EXP = 1;
    public const int STAMINA_NOW = 2;
    public const int STAMINA_TIME = 3;
    public const int STAMINA_EX_ADD = 4;
    public const int STAMINA_RANK_UP_NUM = 5;
    public const int STAMINA_LV_MAX = 200;

    /// <summary>Seconds for one point.</summary>
    private const int RECOVERY_TIME = 300;

    public long[] stamina_ = [1, 0, 10, 0, 0, 0];

    public int GetStamina() => (int)stamina_[STAMINA_NOW];

    public int GetStaminaMax() => (int)(stamina_[STAMINA_RANK] / 3 + stamina_[STAMINA_EX_ADD] + 10);

    public bool IsStaminaMax() => GetStamina() >= GetStaminaMax();

    public int GetStaminaRatio() => Lib.GetRatio(GetStamina(), GetStaminaMax());

    /// <summary>Seconds until the next point.</summary>
    public int GetStaminaTime() => (int)stamina_[STAMINA_TIME];

    public int GetStaminaRecoveryTime() => RECOVERY_TIME;

    /// <summary>Takes stamina; a negative value refills it.</summary>
    public void UseStamina(int value)
    {
        stamina_[STAMINA_NOW] = Math.Clamp(stamina_[STAMINA_NOW] - value, 0, GetStaminaMax());
        long time = stamina_[STAMINA_TIME];
        if (IsStaminaMax())
        {
            time = 0;
        }
        else if (value > 0 && time < 1)
        {
            time = RECOVERY_TIME;
        }
        stamina_[STAMINA_TIME] = Math.Clamp(time, 0, RECOVERY_TIME);
    }

    /// <summary>Raises or lowers the extra part of the limit.</summary>
    public void AddStaminaExAdd(int add) => stamina_[STAMINA_EX_ADD] = Math.Max(stamina_[STAMINA_EX_ADD] + add, 0);

    public int GetStaminaRank() => (int)stamina_[STAMINA_RANK];

    public bool IsStaminaRankMax() => GetStaminaRank() >= STAMINA_LV_MAX;

    /// <summary>The experience from the rank before to this one.</summary>
    public static int GetStaminaLvExp(int lv) => Math.Max(0, (int)(lv switch
    {
        <= 5 => (63 * lv - 100) * 1.1,
        <= 10 => (63 * lv - 100) * 1.3,
        <= 20 => (97 * lv - 100) * 1.5,
        <= 30 => (97 * lv - 100) * 1.6,
        <= 50 => lv * lv * 4.2 * 1.4,
        <= 90 => lv * lv * 4.9 * 1.4,
        <= 150 => lv * lv * 6.6 * 1.4,
        <= 190 => lv * lv * 7.8 * 1.4,
        _ => lv * lv * 15 * 1.4,
    }));

    /// <summary>Adds experience and answers how many ranks that brought.</summary>
    public int AddStaminaExp(int exp)
    {
        stamina_[STAMINA_EXP] += exp;
        if (IsStaminaRankMax())
        {
            stamina_[STAMINA_RANK] = STAMINA_LV_MAX;
            stamina_[STAMINA_EXP] = GetStaminaLvExp(STAMINA_LV_MAX);
            return 0;
        }
        int rank = GetStaminaRank();
        while (!IsStaminaRankMax() && stamina_[STAMINA_EXP] >= GetStaminaLvExp(GetStaminaRank() + 1))
        {
            stamina_[STAMINA_EXP] -= GetStaminaLvExp(GetStaminaRank() + 1);
            stamina_[STAMINA_RANK]++;
            stamina_[STAMINA_RANK_UP_NUM]++;
        }
        if (GetStaminaRank() > rank)
        {
            ShowTrophies();
        }
        return GetStaminaRank() - rank;
    }

    /// <summary>The experience that is missing for the next rank.</summary>
    public int GetStaminaNextExp() => IsStaminaRankMax() ? 0 : GetStaminaLvExp(GetStaminaRank() + 1) - (int)stamina_[STAMINA_EXP];

    public int GetStaminaNextExpRatio() => Lib.GetRatio(stamina_[STAMINA_EXP], GetStaminaLvExp(GetStaminaRank() + 1));

    /// <summary>The ranks that the player hasn't been told of.</summary>
    public int GetStaminaRankUpNum() => (int)stamina_[STAMINA_RANK_UP_NUM];

    public void SetStaminaRankUpNum(int num) => stamina_[STAMINA_RANK_UP_NUM] = num;

    /// <summary>A point comes in the second after the countdown has reached 0.</summary>
    private void RecoverStamina(int sec)
    {
        for (; sec > 0; sec--)
        {
            long time = --stamina_[STAMINA_TIME];
            if (time is >= 0 and < RECOVERY_TIME)
            {
                continue;
            }
            stamina_[STAMINA_TIME] = RECOVERY_TIME;
            if (++stamina_[STAMINA_NOW] > GetStaminaMax())
            {
                stamina_[STAMINA_NOW] = GetStaminaMax();
                stamina_[STAMINA_TIME] = 0;
                return;
            }
        }
    }

    private void ShowTrophies()
    {
        foreach (var trophy in Hub.trophyList_)
        {
            if (trophy.openRank_ > 0 && trophy.openRank_ <= GetStaminaRank())
            {
                trophy.find_ = 0;
            }
        }
    }
}
