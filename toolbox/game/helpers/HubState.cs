namespace main;

/// <summary>What a program may ask of the time of day, the language and the system save.</summary>
public static class HubState
{
    extension(AppData)
    {
        /// <summary>Whether a time lies between two others; the end may be on the next day.</summary>
        public static bool CheckTimeZone(int time, int start, int end) => end >= start ? time >= start && time < end : time >= start || time < end;

        /// <summary>The texts come from a language pack.</summary>
        public static bool IsLanguageThird() => Language.GetLanguageCode() is { } code && code is not ("ja-JP" or "en-US") && !code.StartsWith('*');

        public static bool IsTC() => Language.GetLanguageCode() == "zh";

        public static bool IsKO() => Language.GetLanguageCode() == "ko";

        /// <summary>The year, the month, and hours with minutes of such a number.</summary>
        public static int[] SplitSaveTime(int val) => [val / 1_000_000, val % 1_000_000 / 10_000, val % 10_000];
    }

    extension(AppData hub)
    {
        public bool FormAdd(FormBase form) => AppData.Push(form);

        /// <summary>The hour from 7:00 on.</summary>
        public bool IsNightEndTime() => hub.GetHour() == 7;

        /// <summary>When most guests come: from 11:00 to 15:00, and from 17:00 to 21:00.</summary>
        public bool IsGoldenTime() => hub.GetHour() is >= 11 and < 15 or >= 17 and < 21;

        /// <summary>The map's tint changes in steps.</summary>
        public bool IsTimeEffectEnable() => hub.save_.ints[AppData.SAVEI_QUALITY] == 1;

        /// <summary>The map is looked at without its bars.</summary>
        public bool IsViewMode() => hub.sysSave_.ints[AppData.SYSSAVEI_VIEW_MODE] == 0;

        /// <summary>Takes medals from the player, who calls them tickets at some places; 0 without a game.</summary>
        public int SubTicket(int sub, int addType)
        {
            hub.player_?.AddMedal(addType, -sub);
            return hub.GetTicketNum();
        }

        public int GetTicketNum() => hub.player_?.GetMedalNum() ?? 0;

        public int GetMainBGM() => RESSND_BGM_BATTLE_A;

        public long GetNetHighScore() => hub.sysSave_.lngs[AppData.SYSSAVEL_NET_HIGHSCORE];

        public long GettMoneyNetHighScore() => hub.sysSave_.lngs[AppData.SYSSAVEL_MONEY_NET_HIGHSCORE];

        public void SettMoneyNetHighScore(long score) => hub.sysSave_.lngs[AppData.SYSSAVEL_MONEY_NET_HIGHSCORE] = score;
    }
}
