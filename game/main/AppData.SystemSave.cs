namespace main;

/// <summary>The system save: settings, the summary of the saved game, best scores, and what a new playthrough takes over.</summary>
public partial class AppData
{
    public const int SYSSAVEI_VER = 0;
    public const int SYSSAVEI_FLAG = 1;
    public const int SYSSAVEI_DLCNT = 2;
    public const int SYSSAVEI_BGM_LEVEL = 3;
    public const int SYSSAVEI_SE_LEVEL = 4;
    public const int SYSSAVEI_REGIST_WAIT = 5;
    public const int SYSSAVEI_SAVE1_DATE = 6;
    public const int SYSSAVEI_CURRENT_SAVE = 7;
    public const int SYSSAVEI_PADMODE = 9;
    public const int SYSSAVEI_SCREEN_ORIENTATION = 10;
    public const int SYSSAVEI_VIEW_MODE = 11;
    public const int SYSSAVEI_FIRST_VERSION = 14;
    public const int SYSSAVEI_OLD_SCREEN_ORIENTATION = 16;
    public const int SYSSAVEI_ADD_TAKE_SAVE_DATA = 17;
    public const int SYSSAVEI_NEW_GAME_COUNT = 21;
    public const int SYSSAVEI_GAME_MODE = 22;
    public const int SYSSAVEI_FRIEND_RELOAD_TIME = 24;
    public const int SYSSAVEI_SUGOROKU_TIME = 25;
    public const int SYSSAVEI_SUGOROKU_AUTO = 26;
    public const int SYSSAVEI_INTERSTITIAL = 27;
    public const int SYSSAVEI_OLD_WISH_MEDAL = 28;
    public const int SYSSAVEI_NEW_CARD_ARRIVAL = 30;
    public const int SYSSAVEI_MIGRATION_STATE = 31;
    public const int SYSSAVEI_REVIEW_STATE = 32;
    public const int SYSSAVEI_REVIEW_COUNT = 33;
    public const int SYSSAVEI_END = 34;

    public const int SYSSAVEL_HIGHSCORE = 0;
    public const int SYSSAVEL_NET_HIGHSCORE = 1;
    public const int SYSSAVEL_MONEY_HIGHSCORE = 2;
    public const int SYSSAVEL_MONEY_NET_HIGHSCORE = 3;
    public const int SYSSAVEL_MOVIE_WAIT = 4;
    public const int SYSSAVEL_END = 5;

    public const int SYSSAVES_HIGHSCORE_NAME = 0;
    public const int SYSSAVES_MONEY_HIGHSCORE_NAME = 1;
    public const int SYSSAVES_SAVE1_NAME = 2;
    public const int SYSSAVES_SAVE1_MONEY = 3;
    public const int SYSSAVES_ERROR = 4;
    public const int SYSSAVES_TIME_ZONE = 5;
    public const int SYSSAVES_MIGRATION_CODE = 6;
    public const int SYSSAVES_END = 7;

    public const int SYSSAVEB_ZANVO_SERVICE = 0;
    public const int SYSSAVEB_PLAYER = 1;
    public const int SYSSAVEB_GACHA = 10;
    public const int SYSSAVEB_AVATAR = 14;
    public const int SYSSAVEB_REGION = 21;
    public const int SYSSAVEB_SILVER_WEEK = 27;
    public const int SYSSAVEB_RAVLO_WEEK = 29;
    public const int SYSSAVEB_END = 31;

    private const int RS_SYSTEM = 0, RSSYS_SYSSAVE = 0, RSSYS_SAVE1 = 1;

    private const string NO_RECORD = "記録がありません";

    /// <summary>The system save as it is now; <see cref="SaveRecorder.SaveSystem"/> writes it.</summary>
    public Property sysSave_;

    public void InitSystemSaveData() => throw null;

    /// <summary>Reads the system save; false when there is none yet.</summary>
    public bool LoadSystem() => throw null;

    public long GetMoneyHighScore() => sysSave_.lngs[SYSSAVEL_MONEY_HIGHSCORE];

    public void SetMoneyHighScore(long score) => sysSave_.lngs[SYSSAVEL_MONEY_HIGHSCORE] = score;

    /// <summary>Adds a line to the log of errors that the system save keeps the end of.</summary>
    public void AddErrorLog(string log) => throw null;

    protected override void OnSaveSystem() => throw null;
}
