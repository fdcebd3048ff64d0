namespace main;

/// <summary>
/// The game save: the whole playthrough, gathered when it is written and taken apart when it is read.
/// Its slots are for good; a new one goes to the end.
/// </summary>
public partial class AppData
{
    public const int APPLI_VERSION = 165;

    /// <summary>The version as players read it: "ver 1.65".</summary>
    public static readonly string VERSION_TEXT = $"ver {APPLI_VERSION / 100}.{APPLI_VERSION % 100:00}";

    public const int SAVEI_YEAR = 1;
    public const int SAVEI_MONTH = 2;
    public const int SAVEI_SEC = 3;

    public const int SAVEI_INIT = 0, SAVEI_CURSOR_X = 4, SAVEI_CURSOR_Y = 5, SAVEI_ENDING = 8, SAVEI_TIMEZONE_EFFECT = 11, SAVEI_BUILD_ASSIST = 14,
        SAVEI_QUEST_EXP = 16;

    /// <summary>Marks of saves that later corrections have been through.</summary>
    public const int SAVEI_CONV_CUSTOMER_EXP = 26, SAVEI_CORRECT_WAIT_FLOOR = 29;

    public const int SAVEI_END = 33, SAVEL_END = 2, SAVES_END = 2, SAVEP_EVENT_NUM = 0, SAVEP_END = 1;

    /// <summary>The map's tint: 0 smooth, 1 in steps, 2 none.</summary>
    public const int SAVEI_QUALITY = 6;

    public const int SAVEI_GAME_SPEED = 7;

    /// <summary>The next walker's number.</summary>
    public const int SAVEI_HUMAN_COUNT = 9;

    public const int SAVEI_SAVEDATA_VERSION = 10;
    public const int SAVEI_FIRSTNAME_SEED = 12;
    public const int SAVEI_LASTNAME_SEED = 13;

    /// <summary>Real seconds.</summary>
    public const int SAVEI_PLAY_TIME = 17;

    /// <summary>Missed days that the row of login days still survives.</summary>
    public const int SAVEI_LOGIN_FOLLOW = 18;

    public const int SAVEI_STORE_BUILD_COUNT = 19;
    public const int SAVEI_EFFECT_SKIP = 20;
    public const int SAVEI_FES_EVENT_ID = 21;
    public const int SAVEI_COCO_TOUCH_00 = 22;
    public const int SAVEI_COCO_TOUCH_01 = 23;
    public const int SAVEI_COCO_TOUCH_ENABLE_01 = 24;
    public const int SAVEI_COCO_TOUCH_ENABLE_00 = 25;
    public const int SAVEI_COCO_TOUCH_ANALYSIS = 27;
    public const int SAVEI_COCO_TOUCH_SOUP_OUT = 28;

    // A lost rally that may be entered again.
    public const int SAVEI_STRATEGY_LV = 30;
    public const int SAVEI_RALLY_INDEX = 31;
    public const int SAVEI_RALLY_CONTINU_NUM = 32;

    public const int SAVEL_MONEY = 0;

    /// <summary>Milliseconds that the game is ahead of the real time.</summary>
    public const int SAVEL_OFFSETTIME = 1;

    public const int SAVES_NAME = 0, SAVES_NOTIFY_BONUS = 1;

    /// <summary>The blocks that aren't a table's; those are named where the tables are.</summary>
    public const int SAVEB_PLAYER = 0, SAVEB_HUMAN = 1, SAVEB_DATA_SIZE = 3, SAVEB_ZANVO_SERVICE = 4, SAVEB_TAKE_CLERK = 45, SAVEB_TAKE_MENU = 46,
        SAVEB_RAMEN_SEASON = 49, SAVEB_END = 50;

    /// <summary>Medals for a game without a wallet.</summary>
    private const int START_MEDALS = 5;

    private static readonly int[] defSaveI_ =
        [1, 1, 4, 7 * HOUR, 30, 150, 0, 0, 0, 0, 1, 1, -1, -1, 1, 0, 0, 0, 3, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, -1, 0];

    /// <summary>The calendar, options and marks of the game. Null without a game.</summary>
    public Property save_;

    /// <summary>How many blocks of the save that is being written are ready.</summary>
    public int saveLine_;

    /// <summary>The step at which the last save or load failed, for whoever mends the game.</summary>
    public int saveErrLine_;

    /// <summary>The tables whose records remember something, with their slots. New ones go to the end.</summary>
    public (BaseData[] Table, int Slot)[] GetDataList() =>
    [
        (eventList_, 2), (soupMaterialList_, 5), (noodlesMaterialList_, 6), (ramenSkillList_, 7), (toppingList_, 8), (hideArea_, 9),
        (chipModelList_, 10), (storeDataList_, 11), (customerList_, 12), (clerkList_, 13), (storeEquipList_, 14), (masterList_, 15),
        (japanRegionList_, 16), (bowlList_, 17), (storePartsList_, 18), (itemList_, 19), (enemyStoreList_, 20), (customList_, 21),
        (rallyList_, 22), (reviewList_, 23), (contestList_, 24), (trophyList_, 25), (rankList_, 26), (newsList_, 27),
        (instandNoodlesList_, 28), (instantSoupList_, 29), (toppingComboList_, 30), (buildComboList_, 31), (prefectureList_, 32),
        (investBuildList_, 33), (sideMenuList_, 34), (avatarList_, 35), (fesEvent_, 36), (carPartsList_, 37), (cardList_, 38),
        (sugorokuMapList_, 39), (clerkCreateList_, 40), (gachaPrizeList_, 41), (gachaPanelList_, 42), (fesDataList_, 43),
        (medalList_, 44), (wishList_, 47), (gradeReviewList_, 48),
    ];

    /// <summary>How a saved game is read, with the numbers by which a failed step is known.</summary>
    private (int Code, Action Step)[] LoadingSteps =>
    [
        (0, ReadGame), (1, InitGameData), (2, LoadServices), (3, LoadTables), (4, LoadPlayer), (5, LoadTaken),
        (55, () => LoadHumans(Block(SAVEB_HUMAN))), (6, LinkHumans), (7, () => Array.ForEach(customerList_, customer => customer.AdjustLv())),
        (9, () => Array.ForEach(medalList_, item => item.LoadFinal())), (9, () => TransferSeasons(new(Block(SAVEB_RAMEN_SEASON)))),
    ];

    /// <summary>Begins a playthrough. The first save writes it.</summary>
    public void NewGame(string saveName, int regionID, int[] avatar)
    {
        ZanvoService.GetInstance().NewGame();
        save_ = NewGameSave();
        InitGameData();
        player_ = new Player();
        player_.NewGame(regionID, avatar);
        player_.saveName_ = saveName == "" ? Player.defTeamName : saveName;
        if (GetMoneyHighScore() < player_.GetMoney())
        {
            SetMoneyHighScore(player_.GetMoney());
            sysSave_.strs[SYSSAVES_MONEY_HIGHSCORE_NAME] = player_.saveName_;
        }
        sysSave_.ints[SYSSAVEI_NEW_GAME_COUNT]++;
    }

    /// <summary>Continues the saved game. When that fails there is no game, and the save stays as it is.</summary>
    public void LoadGame()
    {
        try
        {
            foreach (var (code, step) in LoadingSteps)
            {
                saveErrLine_ = code;
                step();
            }
            save_.DisposeBin();
        }
        catch
        {
            save_ = null;
            player_ = null;
            throw;
        }
    }

    /// <summary>Saves at the end of this frame, when all forms agree with each other.</summary>
    public void AutoSave() => SaveGame(false, false);

    /// <summary>Ends the offer to enter a lost rally again.</summary>
    public void ResetRallyContinue()
    {
        save_.ints[SAVEI_STRATEGY_LV] = 0;
        save_.ints[SAVEI_RALLY_INDEX] = -1;
        save_.ints[SAVEI_RALLY_CONTINU_NUM] = 0;
    }

    protected override void OnSaveGame(bool auto)
    {
        saveLine_ = 0;
        saveErrLine_ = 2;
        save_.ints[SAVEI_SAVEDATA_VERSION] = APPLI_VERSION;
        save_.ints[SAVEI_CONV_CUSTOMER_EXP] = save_.ints[SAVEI_CORRECT_WAIT_FLOOR] = 1;
        save_.lngs[SAVEL_MONEY] = player_.GetMoney();
        save_.strs[SAVES_NAME] = player_.saveName_;
        var tables = GetDataList();
        Store(SAVEB_DATA_SIZE, os => StreamUtil.WriteInt(os, tables.Length));
        foreach (var (table, slot) in tables)
        {
            Store(slot, os => SaveTable(table, os));
        }
        Store(SAVEB_PLAYER, player_.Save);
        Store(SAVEB_HUMAN, SaveHumans);
        Store(SAVEB_RAMEN_SEASON, os => TransferSeasons(new(os)));
        Store(SAVEB_TAKE_MENU, os => TransferTakeMenu(new(os)));
        Store(SAVEB_TAKE_CLERK, os => TransferTakeClerk(new(os)));
        saveErrLine_ = 6;
        Store(SAVEB_ZANVO_SERVICE, os => StreamUtil.Write(os, ZanvoService.GetInstance().WriteGame()));
        RecordStore.WriteRecord(RS_SYSTEM, RSSYS_SAVE1, save_.ToByteArray());
        save_.DisposeBin();
        saveErrLine_ = 7;
        UpdateSummary(save_);
        SaveSystem();
    }

    protected override void OnSaveFailed(Exception error) => Push(SubForm.MakeDialog("セーブに失敗しました"));

    private static Property NewGameSave() => new([new()], defSaveI_, new long[2], ["", ""], EmptyBlocks(SAVEB_END));

    private static byte[] Bytes(Action<OutputStream> write)
    {
        var os = new ByteArrayOutputStream();
        write(os);
        return os.ToByteArray();
    }

    private void Store(int slot, Action<OutputStream> write)
    {
        save_.bins[slot] = Bytes(write);
        saveLine_++;
    }

    private ByteArrayInputStream Block(int slot) => new(save_.bins[slot]);

    private void ReadGame()
    {
        save_ = NewGameSave();
        save_.Load(RecordStore.ReadRecord(RS_SYSTEM, RSSYS_SAVE1));
    }

    /// <summary>A game whose wallet got lost has the medals of a new one.</summary>
    private void LoadServices()
    {
        ZanvoService.GetInstance().LoadGame(save_.bins[SAVEB_ZANVO_SERVICE]);
        if (MyCoin.GetInstance().IsErr())
        {
            MyCoin.GetInstance().NewGame();
            AddMedal(START_MEDALS, MyCoin.LOGTYPE_GAME, null);
        }
    }

    /// <summary>Tables that came after the save stay as in a new game.</summary>
    private void LoadTables()
    {
        var tables = GetDataList();
        int count = save_.bins[SAVEB_DATA_SIZE].Length == 0 ? tables.Length : StreamUtil.ReadInt(Block(SAVEB_DATA_SIZE));
        foreach (var (table, slot) in tables.Take(count))
        {
            LoadTable(table, save_.bins[slot]);
        }
    }

    private void LoadPlayer()
    {
        player_ = new Player();
        player_.Load(Block(SAVEB_PLAYER));
    }

    private void LoadTaken()
    {
        TransferTakeMenu(new(Block(SAVEB_TAKE_MENU)));
        TransferTakeClerk(new(Block(SAVEB_TAKE_CLERK)));
    }

    private void LinkHumans()
    {
        player_.LoadFinal();
        foreach (var human in humans_.SelectMany(humans => humans))
        {
            human.DeserializeFinal();
        }
    }

    private void InitGameData()
    {
        frmGame_ = new GameForm();
        humans_ = [new(), new()];
        eventFormStock_.Clear();
        foreach (var record in GetDataList().SelectMany(saved => saved.Table))
        {
            record?.NewGame();
        }
    }
}
