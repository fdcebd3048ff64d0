namespace main;

/// <summary>
/// The system save: settings, best scores, the summary of the saved game, and what a new playthrough takes over.
/// Its slots are for good; a new one goes to the end.
/// </summary>
public partial class AppData
{
    public const int SYSSAVEI_BGM_LEVEL = 3;
    public const int SYSSAVEI_SE_LEVEL = 4;

    /// <summary>The saved game's play time in seconds, -1 without a game.</summary>
    public const int SYSSAVEI_SAVE1_DATE = 6;

    public const int SYSSAVEI_PADMODE = 9;
    public const int SYSSAVEI_SCREEN_ORIENTATION = 10;
    public const int SYSSAVEI_VIEW_MODE = 11;
    public const int SYSSAVEI_OLD_SCREEN_ORIENTATION = 16;
    public const int SYSSAVEI_ADD_TAKE_SAVE_DATA = 17;
    public const int SYSSAVEI_FRIEND_RELOAD_TIME = 24;
    public const int SYSSAVEI_SUGOROKU_TIME = 25;
    public const int SYSSAVEI_SUGOROKU_AUTO = 26;
    public const int SYSSAVEI_OLD_WISH_MEDAL = 28;
    public const int SYSSAVEI_NEW_CARD_ARRIVAL = 30;
    public const int SYSSAVEI_REVIEW_STATE = 32;

    public const int SYSSAVEL_MONEY_HIGHSCORE = 2;
    public const int SYSSAVEL_MOVIE_WAIT = 4;

    public const int SYSSAVES_MONEY_HIGHSCORE_NAME = 1;
    public const int SYSSAVES_SAVE1_NAME = 2;
    public const int SYSSAVES_SAVE1_MONEY = 3;

    public const int SYSSAVEB_ZANVO_SERVICE = 0;
    public const int SYSSAVEB_PLAYER = 1;
    public const int SYSSAVEB_GACHA = 10;
    public const int SYSSAVEB_AVATAR = 14;
    public const int SYSSAVEB_REGION = 21;

    private const int RS_SYSTEM = 0, RSSYS_SYSSAVE = 0, RSSYS_SAVE1 = 1;

    /// <summary>Where a system save goes that can't be read.</summary>
    private const string DAMAGED_SAVE = "system_damaged";

    private static readonly int[] defSysSaveI_ =
        [165, 0, 0, 3, 3, 0, -1, 0, 0, 1, 0, 1, 0, 0, -1, 0, 0, 1, 0, 0, 1, 0, 0, 1, 0, 1, 0, 0, 0, 0, 0, -1, 0, 0];

    private static readonly string[] defSysSaveS_ = ["記録がありません", "記録がありません", "", "50", "", "", ""];

    /// <summary>The system save as it is now; <see cref="SaveRecorder.SaveSystem"/> writes it.</summary>
    public Property sysSave_ = NewSystemSave();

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
                sysSave_.Load(data);
            }
        }
        catch (Exception e) when (e is IOException or ArgumentException)
        {
            Log.Error("The system save is damaged and put aside", e);
            good = false;
            sysSave_ = NewSystemSave();
            var saves = Storage.Open(Storage.MEDIA_RECORDSTORE);
            saves.Write(DAMAGED_SAVE, saves.Read($"{RS_SYSTEM}{RSSYS_SYSSAVE:000}"));
        }
        if (sysSave_.ints[SYSSAVEI_SAVE1_DATE] == -1)
        {
            FindSavedGame();
        }
        ZanvoService.GetInstance().Init(sysSave_.bins[SYSSAVEB_ZANVO_SERVICE]);
        return good;
    }

    public long GetMoneyHighScore() => sysSave_.lngs[SYSSAVEL_MONEY_HIGHSCORE];

    public void SetMoneyHighScore(long score) => sysSave_.lngs[SYSSAVEL_MONEY_HIGHSCORE] = score;

    protected override void OnSaveSystem()
    {
        if (ZanvoService.GetInstance().Write() is { Length: > 0 } services)
        {
            sysSave_.bins[SYSSAVEB_ZANVO_SERVICE] = services;
        }
        RecordStore.WriteRecord(RS_SYSTEM, RSSYS_SYSSAVE, sysSave_.ToByteArray());
    }

    private static Property NewSystemSave() => new(null, defSysSaveI_, new long[5], defSysSaveS_, EmptyBlocks(31));

    private static byte[][] EmptyBlocks(int count) => [.. Enumerable.Repeat<byte[]>([], count)];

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
        catch (Exception e) when (e is IOException or ArgumentException)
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
    }
}
