namespace main;

/// <summary>
/// The system save: settings, best scores, the summary of the saved game, and what a new playthrough takes over.
/// Its slots are for good; a new one goes to the end.
/// </summary>
public partial class AppData
{
    /// <summary>The version that last started, and the one that first did.</summary>
    public const int SYSSAVEI_VER = 0, SYSSAVEI_FIRST_VERSION = 14;

    public const int SYSSAVEI_FLAG = 1, SYSSAVEI_DLCNT = 2, SYSSAVE_FLAG_RES_DOWNLOADED = 1;

    public const int SYSSAVEI_BGM_LEVEL = 3, SYSSAVEI_SE_LEVEL = 4;

    /// <summary>One less at every start.</summary>
    public const int SYSSAVEI_REGIST_WAIT = 5;

    /// <summary>The saved game's play time in seconds, -1 without a game.</summary>
    public const int SYSSAVEI_SAVE1_DATE = 6;

    public const int SYSSAVEI_CURRENT_SAVE = 7, SYSSAVEI_OPEN_HIGHSPEED = 8, SYSSAVEI_PADMODE = 9, SYSSAVEI_SCREEN_ORIENTATION = 10,
        SYSSAVEI_VIEW_MODE = 11, SYSSAVEI_DOUBLE_BONUS = 12, SYSSAVEI_FRIEND_WAIT = 13, SYSSAVEI_FRIEND_BATTLE_WAIT = 15,
        SYSSAVEI_OLD_SCREEN_ORIENTATION = 16;

    /// <summary>0 when something waits that a new playthrough takes over.</summary>
    public const int SYSSAVEI_ADD_TAKE_SAVE_DATA = 17;

    /// <summary>How many games were begun, and how the last one was.</summary>
    public const int SYSSAVEI_NEW_GAME_COUNT = 21, SYSSAVEI_GAME_MODE = 22;

    public const int SYSSAVEI_UPDATE_INFO_VER = 18, SYSSAVEI_UPDATE_INFO_NEW = 19, SYSSAVEI_FRIEND_RELOAD_TIME = 24, SYSSAVEI_SUGOROKU_TIME = 25,
        SYSSAVEI_SUGOROKU_AUTO = 26, SYSSAVEI_INTERSTITIAL = 27, SYSSAVEI_OLD_WISH_MEDAL = 28, SYSSAVEI_NEW_CARD_ARRIVAL = 30,
        SYSSAVEI_MIGRATION_STATE = 31, SYSSAVEI_REVIEW_STATE = 32, SYSSAVEI_REVIEW_COUNT = 33, SYSSAVEI_END = 34;

    public const int SYSSAVEL_HIGHSCORE = 0, SYSSAVEL_NET_HIGHSCORE = 1, SYSSAVEL_MONEY_HIGHSCORE = 2, SYSSAVEL_MONEY_NET_HIGHSCORE = 3,
        SYSSAVEL_MOVIE_WAIT = 4, SYSSAVEL_END = 5;

    public const int SYSSAVES_HIGHSCORE_NAME = 0, SYSSAVES_MONEY_HIGHSCORE_NAME = 1, SYSSAVES_SAVE1_NAME = 2, SYSSAVES_SAVE1_MONEY = 3;

    /// <summary>The last failures, for whoever mends the game.</summary>
    public const int SYSSAVES_ERROR = 4;

    public const int SYSSAVES_TIME_ZONE = 5, SYSSAVES_MIGRATION_CODE = 6;

    /// <summary>Where and when the saved game stands, for the title.</summary>
    public const int SYSSAVES_SAVE1_PLACE = 7, SYSSAVES_END = 8;

    public const int SYSSAVEB_ZANVO_SERVICE = 0;

    /// <summary>What a new playthrough takes over.</summary>
    public const int SYSSAVEB_PLAYER = 1, SYSSAVEB_MAPCHIP = 2, SYSSAVEB_STORE_EQUIP = 3, SYSSAVEB_NOODLES_MATERIAL = 4, SYSSAVEB_SOUP_MATERIAL = 5,
        SYSSAVEB_TOPPING_MATERIAL = 6, SYSSAVEB_ITEM = 7, SYSSAVEB_SIDE_MENU = 12, SYSSAVEB_CARD = 13, SYSSAVEB_AVATAR = 14,
        SYSSAVEB_CAR_PARTS = 15, SYSSAVEB_FES_EVENT = 16, SYSSAVEB_CONTEST = 17, SYSSAVEB_INVEST = 18, SYSSAVEB_CUSTOMER = 19,
        SYSSAVEB_PREFECTURE = 20, SYSSAVEB_REGION = 21, SYSSAVEB_RALLY = 22, SYSSAVEB_RAMEN_SKILL = 23, SYSSAVEB_MEDAL_ITEM = 24,
        SYSSAVEB_BUILD_COMBO = 28;

    public const int SYSSAVEB_RANDOM_FRIEND = 9, SYSSAVEB_GACHA = 10, SYSSAVEB_FES_RANDOM_FRIEND = 11, SYSSAVEB_SILVER_WEEK = 27,
        SYSSAVEB_RAVLO_WEEK = 29, SYSSAVEB_IMG_ATLAS = 30, SYSSAVEB_END = 31;

    /// <summary>The error log keeps this much of its end.</summary>
    private const int ERROR_LOG_LENGTH = 1024;

    private const int MINUTE = 60;

    public const int RS_SYSTEM = 0, RS_RESOURCE = 1, RS_DL_RESOURCE = 2, RSSYS_SYSSAVE = 0, RSSYS_SAVE1 = 1;

    /// <summary>Where a system save goes that can't be read.</summary>
    private const string DAMAGED_SAVE = "system_damaged";

    private static readonly int[] defSysSaveI_ =
        [165, 0, 0, 3, 3, 0, -1, 0, 0, 1, 0, 1, 0, 0, -1, 0, 0, 1, 0, 0, 1, 0, 0, 1, 0, 1, 0, 0, 0, 0, 0, -1, 0, 0];

    private static readonly string[] defSysSaveS_ = ["記録がありません", "記録がありません", "", "50", "", "", "", ""];

    /// <summary>The system save as it is now; <see cref="SaveRecorder.SaveSystem"/> writes it.</summary>
    public Property sysSave_ = NewSystemSave();

    /// <summary>The system save that was read. Until then a failure must not write the defaults over the player's own.</summary>
    private Property? readSave_;

    /// <summary>The bonuses of two celebrations that the player has had.</summary>
    public readonly List<string> silverWeek_ = [], ravloWeek_ = [];

    /// <summary>
    /// Reads the system save, if there is one. False when it was damaged: then it is put aside, the settings are back
    /// at their defaults, and the saved game is still there.
    /// </summary>
    public bool LoadSystem()
    {
        bool good = true;
        try
        {
            sysSave_ = NewSystemSave();
            if (RecordStore.ReadRecord(RS_SYSTEM, RSSYS_SYSSAVE) is { Length: > 0 } data)
            {
                Fill(sysSave_, data);
            }
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Error("The system save is damaged and put aside", e);
            good = false;
            sysSave_ = NewSystemSave();
            PutAside($"{RS_SYSTEM}{RSSYS_SYSSAVE:000}");
        }
        readSave_ = sysSave_;
        LoadList(SYSSAVEB_SILVER_WEEK, silverWeek_);
        LoadList(SYSSAVEB_RAVLO_WEEK, ravloWeek_);
        if (sysSave_.ints[SYSSAVEI_SAVE1_DATE] == -1)
        {
            FindSavedGame();
        }
        InitServices();
        return good;
    }

    private static void PutAside(string record)
    {
        try
        {
            var saves = Storage.Open(Storage.MEDIA_RECORDSTORE);
            saves.Write(DAMAGED_SAVE, saves.Read(record) ?? []);
        }
        catch (Exception e) when (e is IOException or NotPermitException)
        {
            Log.Error("There is no room for the damaged system save", e);
        }
    }

    /// <summary>Without a server on the web the town in the program is one. When the services' record is damaged they begin anew.</summary>
    private void InitServices()
    {
        var services = ZanvoService.GetInstance();
        string server = Config.SERVER == "" ? Town.ROOT : Config.SERVER;
        Http.SetInside(Town.ROOT, Town.Instance);
        ZanvoBase.SetOfflineMode(false);
        try
        {
            services.Init(APPLI_VERSION, server, server, sysSave_.bins[SYSSAVEB_ZANVO_SERVICE], ZanvoBase.NETLEVEL_LOW);
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Error("The services' record is damaged", e);
            services.Init(APPLI_VERSION, server, server, [], ZanvoBase.NETLEVEL_LOW);
        }
        services.SetBackupMethod(() => player_ == null ? null : SavePackage.OfSaves()?.ToBytes());
    }

    /// <summary>The best score in points and in money: here, and among all players. The next system save keeps them.</summary>
    public long GetHighScore() => sysSave_.lngs[SYSSAVEL_HIGHSCORE];

    public void SetHighScore(long score) => sysSave_.lngs[SYSSAVEL_HIGHSCORE] = score;

    public void SetNetHighScore(long score) => sysSave_.lngs[SYSSAVEL_NET_HIGHSCORE] = score;

    public long GetMoneyHighScore() => sysSave_.lngs[SYSSAVEL_MONEY_HIGHSCORE];

    public void SetMoneyHighScore(long score) => sysSave_.lngs[SYSSAVEL_MONEY_HIGHSCORE] = score;

    /// <summary>A game's own time as one number that grows every ten minutes.</summary>
    public static int GetSaveTime(Property save)
    {
        int second = save.ints[SAVEI_SEC];
        return save.ints[SAVEI_YEAR] * 1_000_000 + save.ints[SAVEI_MONTH] * 10_000 + second / HOUR * 100 + second % HOUR / MINUTE / 10 * 10;
    }

    /// <summary>Notes a failure in the system save, of whose end it keeps a part.</summary>
    public void AddErrorLog(string log)
    {
        string all = sysSave_.strs[SYSSAVES_ERROR] + log;
        sysSave_.strs[SYSSAVES_ERROR] = all[Math.Max(all.Length - ERROR_LOG_LENGTH, 0)..];
        Log.Info(log);
        if (sysSave_ != readSave_)
        {
            return;
        }
        try
        {
            SaveSystem();
        }
        catch (Exception e) when (e is IOException or NotPermitException)
        {
            Log.Error("The error log waits for the next save", e);
        }
    }

    protected override void OnSaveSystem() => RecordStore.WriteRecord(RS_SYSTEM, RSSYS_SYSSAVE, Bytes(PackSystem));

    private void PackSystem(OutputStream os)
    {
        if (ZanvoService.GetInstance().Write() is { Length: > 0 } services)
        {
            sysSave_.bins[SYSSAVEB_ZANVO_SERVICE] = services;
        }
        if (sysSave_.ints[SYSSAVEI_FIRST_VERSION] == -1)
        {
            sysSave_.ints[SYSSAVEI_FIRST_VERSION] = APPLI_VERSION;
        }
        SaveList(SYSSAVEB_SILVER_WEEK, silverWeek_);
        SaveList(SYSSAVEB_RAVLO_WEEK, ravloWeek_);
        sysSave_.Write(os);
    }

    internal static Property NewSystemSave() => new(null, defSysSaveI_, new long[SYSSAVEL_END], defSysSaveS_, EmptyBlocks(SYSSAVEB_END));

    private static byte[][] EmptyBlocks(int count) => [.. Enumerable.Repeat<byte[]>([], count)];

    /// <summary>Reads a save over its defaults. A block that is said to be missing is an empty one.</summary>
    private static void Fill(Property save, byte[] data)
    {
        save.Load(data);
        save.bins = Array.ConvertAll(save.bins, block => block ?? []);
    }

    /// <summary>A damaged list is empty, and the others are still there.</summary>
    private void LoadList(int slot, List<string> list)
    {
        list.Clear();
        var stream = new ByteArrayInputStream(sysSave_.bins[slot]);
        try
        {
            for (int count = stream.Remaining == 0 ? 0 : StreamUtil.ReadInt(stream); count > 0; count--)
            {
                list.Add(StreamUtil.ReadString(stream));
            }
        }
        catch (EOFException e)
        {
            Log.Error("A list in the system save is damaged", e);
            list.Clear();
            sysSave_.bins[slot] = [];
        }
    }

    private void SaveList(int slot, List<string> list) => sysSave_.bins[slot] = Bytes(os =>
    {
        StreamUtil.WriteInt(os, list.Count);
        list.ForEach(text => StreamUtil.WriteString(os, text));
    });

    /// <summary>Tells the title of a game that the system save doesn't know.</summary>
    private void FindSavedGame()
    {
        if (RecordStore.OpenRecordStore(RS_SYSTEM).GetRecordSize(RSSYS_SAVE1) <= 0)
        {
            return;
        }
        var game = NewGameSave();
        try
        {
            game.Load(RecordStore.ReadRecord(RS_SYSTEM, RSSYS_SAVE1));
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Error("The saved game can't be read either", e);
        }
        UpdateSummary(game);
    }

    private void UpdateSummary(Property game)
    {
        sysSave_.ints[SYSSAVEI_SAVE1_DATE] = game.ints[SAVEI_PLAY_TIME];
        sysSave_.strs[SYSSAVES_SAVE1_NAME] = game.strs[SAVES_NAME];
        sysSave_.strs[SYSSAVES_SAVE1_MONEY] = JString.ValueOf(game.lngs[SAVEL_MONEY]);
        sysSave_.strs[SYSSAVES_SAVE1_PLACE] = player_ == null ? "" : SavedShop.Describe(player_, game);
    }
}
