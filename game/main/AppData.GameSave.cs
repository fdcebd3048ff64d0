using System.Diagnostics.CodeAnalysis;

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
    public const int SAVEI_CONV_CUSTOMER_EXP = 26, SAVEI_CORRECT_WAIT_FLOOR = 29, SAVEI_EVENTS_WAIT = 33;

    public const int SAVEI_END = 34, SAVEL_END = 2, SAVES_END = 2, SAVEP_EVENT_NUM = 0, SAVEP_END = 1;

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

    /// <summary>The blocks, most of them a table's.</summary>
    public const int
        SAVEB_PLAYER = 0, SAVEB_HUMAN = 1, SAVEB_EVENT = 2, SAVEB_DATA_SIZE = 3, SAVEB_ZANVO_SERVICE = 4, SAVEB_SOUP_MATERIAL = 5,
        SAVEB_NOODLES_MATERIAL = 6, SAVEB_RAMEN_SKILL = 7, SAVEB_TOPPING = 8, SAVEB_HIDE_AREA = 9, SAVEB_CHIP = 10, SAVEB_STORE_DATA = 11,
        SAVEB_CUSTOMER = 12, SAVEB_CLERK_MODEL = 13, SAVEB_STORE_EQUIP = 14, SAVEB_MASTER = 15, SAVEB_JAPAN_REGION = 16, SAVEB_BOWL = 17,
        SAVEB_STORE_PARTS = 18, SAVEB_ITEM = 19, SAVEB_ENEMY_STORE = 20, SAVEB_CUSTOM = 21, SAVEB_RALLY = 22, SAVEB_REVIEW = 23, SAVEB_CONTEST = 24,
        SAVEB_TROPHY = 25, SAVEB_RANK = 26, SAVEB_NEWS = 27, SAVEB_INSTANT_NOODLES = 28, SAVEB_INSTANT_SOUP = 29, SAVEB_TOPPING_COMBO = 30,
        SAVEB_BUILD_COMBO = 31, SAVEB_PREFECTURE = 32, SAVEB_INVEST_BUILD = 33, SAVEB_SIDE_MENU = 34, SAVEB_AVATAR = 35, SAVEB_FES_EVENT = 36,
        SAVEB_CAR_PARTS = 37, SAVEB_CARD = 38, SAVEB_SUGOROKU_MAP = 39, SAVEB_CLERK_CREATE = 40, SAVEB_GACHA_PRIZE = 41, SAVEB_GACHA_PANEL = 42,
        SAVEB_FES_DATA = 43, SAVEB_MEDAL_ITEM = 44, SAVEB_TAKE_CLERK = 45, SAVEB_TAKE_MENU = 46, SAVEB_WISH = 47, SAVEB_GRADE_REVIEW = 48,
        SAVEB_RAMEN_SEASON = 49, SAVEB_EVENT_PRICE = 50, SAVEB_TOLD = 51, SAVEB_REST = 52, SAVEB_PRINTED = 53, SAVEB_END = 54;

    private const int YEAR_MAX = 9999;

    /// <summary>Waits for the next block; null while one is written.</summary>
    private static ByteArrayOutputStream? writer_;

    private static readonly int[] defSaveI_ =
        [1, 1, 4, 7 * HOUR, 30, 150, 0, 0, 0, 0, 1, 1, -1, -1, 1, 0, 0, 0, 3, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, -1, 0, 0];

    /// <summary>The calendar, options and marks of the game. Null without a game.</summary>
    [AllowNull]
    public Property save_ = null!;

    /// <summary>How many blocks of the save that is being written are ready.</summary>
    public int saveLine_;

    /// <summary>The step at which the last save or load failed, for whoever mends the game.</summary>
    public int saveErrLine_;

    /// <summary>The tables whose records remember something, with their slots. New ones go to the end.</summary>
    public (BaseData[] Table, int Slot)[] GetDataList() =>
    [
        (eventList_, SAVEB_EVENT), (soupMaterialList_, SAVEB_SOUP_MATERIAL), (noodlesMaterialList_, SAVEB_NOODLES_MATERIAL),
        (ramenSkillList_, SAVEB_RAMEN_SKILL), (toppingList_, SAVEB_TOPPING), (hideArea_, SAVEB_HIDE_AREA), (chipModelList_, SAVEB_CHIP),
        (storeDataList_, SAVEB_STORE_DATA), (customerList_, SAVEB_CUSTOMER), (clerkList_, SAVEB_CLERK_MODEL), (storeEquipList_, SAVEB_STORE_EQUIP),
        (masterList_, SAVEB_MASTER), (japanRegionList_, SAVEB_JAPAN_REGION), (bowlList_, SAVEB_BOWL), (storePartsList_, SAVEB_STORE_PARTS),
        (itemList_, SAVEB_ITEM), (enemyStoreList_, SAVEB_ENEMY_STORE), (customList_, SAVEB_CUSTOM), (rallyList_, SAVEB_RALLY),
        (reviewList_, SAVEB_REVIEW), (contestList_, SAVEB_CONTEST), (trophyList_, SAVEB_TROPHY), (rankList_, SAVEB_RANK), (newsList_, SAVEB_NEWS),
        (instandNoodlesList_, SAVEB_INSTANT_NOODLES), (instantSoupList_, SAVEB_INSTANT_SOUP), (toppingComboList_, SAVEB_TOPPING_COMBO),
        (buildComboList_, SAVEB_BUILD_COMBO), (prefectureList_, SAVEB_PREFECTURE), (investBuildList_, SAVEB_INVEST_BUILD),
        (sideMenuList_, SAVEB_SIDE_MENU), (avatarList_, SAVEB_AVATAR), (fesEvent_, SAVEB_FES_EVENT), (carPartsList_, SAVEB_CAR_PARTS),
        (cardList_, SAVEB_CARD), (sugorokuMapList_, SAVEB_SUGOROKU_MAP), (clerkCreateList_, SAVEB_CLERK_CREATE), (gachaPrizeList_, SAVEB_GACHA_PRIZE),
        (gachaPanelList_, SAVEB_GACHA_PANEL), (fesDataList_, SAVEB_FES_DATA), (medalList_, SAVEB_MEDAL_ITEM), (wishList_, SAVEB_WISH),
        (gradeReviewList_, SAVEB_GRADE_REVIEW),
    ];

    /// <summary>How a saved game is read, with the numbers by which a failed step is known.</summary>
    private (int Code, Action Step)[] LoadingSteps =>
    [
        (0, ReadGame), (1, InitGameData), (2, LoadServices), (3, LoadTables), (4, LoadPlayer), (5, LoadTaken),
        (55, () => LoadHumans(Block(SAVEB_HUMAN))), (6, LinkHumans), (7, () => Array.ForEach(customerList_, customer => customer.AdjustLv())),
        (9, () => Array.ForEach(medalList_, item => item.LoadFinal())), (9, () => TransferSeasons(new(Block(SAVEB_RAMEN_SEASON)))),
        (10, GiveBackPrice),
        (11, BringBackSpentEvents), (12, () => ReadExtra(SAVEB_TOLD, frmGame_.Gains.Transfer)), (13, () => ReadExtra(SAVEB_REST, TransferRest)),
        (13, () => player_.ReadAbsences()), (14, () => ReadExtra(SAVEB_PRINTED, TransferPrinted)),
    ];

    /// <summary>Begins a playthrough. The first save writes it.</summary>
    /// <param name="takeData">Takes over what was kept from an earlier one.</param>
    public void NewGame(string saveName, int regionID, int[] avatar, bool takeData = false)
    {
        ZanvoService.GetInstance().NewGame();
        save_ = NewGameSave();
        InitGameData();
        // The branch that waits in the town is named after the head shop.
        player_ = new Player { saveName_ = saveName == "" ? Player.defTeamName : saveName };
        player_.NewGame(regionID, avatar);
        if (takeData && IsTakeData())
        {
            LoadNextGame(regionID);
        }
        KnowFirstGoods();
        player_.SendFirstCustomer();
        if (GetMoneyHighScore() < player_.GetMoney())
        {
            SetMoneyHighScore(player_.GetMoney());
            sysSave_.strs[SYSSAVES_MONEY_HIGHSCORE_NAME] = player_.saveName_;
        }
        sysSave_.ints[SYSSAVEI_NEW_GAME_COUNT]++;
        if (PackageFolder.Has(sysSave_.strs[SYSSAVES_MIGRATION_CODE]))
        {
            // The file holds a shop that is nowhere else now: it can be taken in like any other, and the next one doesn't take its place.
            sysSave_.strs[SYSSAVES_MIGRATION_CODE] = "";
        }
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
            isSaveUntried_ = true;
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
        RecordStore.WriteRecord(RS_SYSTEM, RSSYS_SAVE1, Bytes(PackGame));
        saveErrLine_ = 7;
        (isSaveUntried_, hasRest_, savedTime_) = (false, false, JSystem.CurrentTimeMillis());
        SaveSystem();
    }

    /// <summary>The whole playthrough as it is now; the system save gets its summary.</summary>
    private void PackGame(OutputStream os)
    {
        saveLine_ = 0;
        saveErrLine_ = 2;
        save_.ints[SAVEI_SAVEDATA_VERSION] = APPLI_VERSION;
        save_.ints[SAVEI_CONV_CUSTOMER_EXP] = save_.ints[SAVEI_CORRECT_WAIT_FLOOR] = save_.ints[SAVEI_EVENTS_WAIT] = 1;
        save_.lngs[SAVEL_MONEY] = player_.GetMoney();
        save_.strs[SAVES_NAME] = player_.saveName_;
        var tables = GetDataList();
        Store(SAVEB_DATA_SIZE, os => StreamUtil.WriteInt(os, tables.Length));
        foreach (var (table, slot) in tables)
        {
            Store(slot, os => SaveTable(table, os, (record, part) => record.Save(part)));
        }
        Store(SAVEB_PLAYER, player_.Save);
        Store(SAVEB_HUMAN, SaveHumans);
        Store(SAVEB_RAMEN_SEASON, os => TransferSeasons(new(os)));
        Store(SAVEB_TAKE_MENU, os => TransferTakeMenu(new(os)));
        Store(SAVEB_TAKE_CLERK, os => TransferTakeClerk(new(os)));
        Store(SAVEB_TOLD, os => frmGame_.Gains.Transfer(new(os)));
        Store(SAVEB_REST, os => TransferRest(new(os)));
        Store(SAVEB_PRINTED, os => TransferPrinted(new(os)));
        saveErrLine_ = 6;
        Store(SAVEB_ZANVO_SERVICE, os => StreamUtil.Write(os, ZanvoService.GetInstance().WriteGame()));
        save_.Write(os);
        save_.DisposeBin();
        UpdateSummary(save_);
    }

    protected override void OnSaveFailed(Exception error)
    {
        string text = MyFormBase.LT("セーブできませんでした。<br><0><br><br>遊びつづけられます。<br>しばらくしたら、またセーブします。", SaveTrouble.Explain(error));
        if (player_ != null)
        {
            Push(SubForm.MakeDialog(text));
        }
        else
        {
            new Dialog(Dialog.DIALOG_INFO, "メッセージ").SetText(text).Show();
        }
    }

    internal static Property NewGameSave() => new([new()], defSaveI_, new long[2], ["", ""], EmptyBlocks(SAVEB_END));

    private static byte[] Bytes(Action<ByteArrayOutputStream> write)
    {
        // Each press packs a game, so what it is written into is used again.
        var os = Interlocked.Exchange(ref writer_, null) ?? new();
        os.Reset();
        write(os);
        byte[] bytes = os.ToByteArray();
        writer_ = os;
        return bytes;
    }

    private void Store(int slot, Action<ByteArrayOutputStream> write)
    {
        save_.bins[slot] = Bytes(write);
        saveLine_++;
    }

    private ByteArrayInputStream Block(int slot) => new(save_.bins[slot]);

    private void ReadGame()
    {
        save_ = NewGameSave();
        Fill(save_, RecordStore.ReadRecord(RS_SYSTEM, RSSYS_SAVE1));
        CorrectClock(save_);
    }

    /// <summary>A time that no game has would end it a moment later.</summary>
    private static void CorrectClock(Property save)
    {
        ref int year = ref save.ints[SAVEI_YEAR], month = ref save.ints[SAVEI_MONTH], second = ref save.ints[SAVEI_SEC];
        (year, month, second) = (Math.Clamp(year, 1, YEAR_MAX), Math.Clamp(month, 1, 12), Math.Clamp(second, 0, DAY - 1));
        ref long offset = ref save.lngs[SAVEL_OFFSETTIME];
        offset = Math.Abs(offset / 1000) < DAY ? offset : 0;
    }

    /// <summary>A game whose wallet got lost has the medals of a new one.</summary>
    private void LoadServices()
    {
        ZanvoService.GetInstance().LoadGame(save_.bins[SAVEB_ZANVO_SERVICE]);
        if (MyCoin.GetInstance().IsErr())
        {
            MyCoin.GetInstance().NewGame();
            AddMedal(Player.FIRST_MEDALS, MyCoin.LOGTYPE_GAME, null);
        }
    }

    /// <summary>Tables that came after the save stay as in a new game.</summary>
    private void LoadTables()
    {
        var tables = GetDataList();
        int count = save_.bins[SAVEB_DATA_SIZE].Length == 0 ? tables.Length : StreamUtil.ReadInt(Block(SAVEB_DATA_SIZE));
        foreach (var (table, slot) in tables.Take(count))
        {
            LoadTable(table, save_.bins[slot], record => record.Load);
        }
    }

    private void LoadPlayer()
    {
        player_ = new Player();
        player_.Load(Block(SAVEB_PLAYER));
        if (!ZanvoService.GetInstance().KnowsGuests)
        {
            Visits.ForgetGuests();
        }
    }

    /// <summary>Earlier versions kept the price of a rally that was under way as the window closed. It is given back.</summary>
    private void GiveBackPrice()
    {
        var price = Block(SAVEB_EVENT_PRICE);
        if (save_.bins[SAVEB_EVENT_PRICE].Length == 0 || StreamUtil.ReadByte(price) == 1)
        {
            return;
        }
        try
        {
            int rally = StreamUtil.ReadInt(price), stamina = StreamUtil.ReadInt(price), points = StreamUtil.ReadInt(price), medals = StreamUtil.ReadInt(price);
            player_.UseStamina(-Math.Clamp(stamina, 0, 100));
            player_.AddResearchPoint(Math.Clamp(points, 0, 1000));
            player_.AddMoney(Player.MONEY_TYPE_OTHER, Math.Clamp(StreamUtil.ReadLong(price), 0, 1_000_000));
            if (rallyList_.At(rally) is { challengeNum_: > 0 } entered)
            {
                entered.challengeNum_--;
            }
            if (medals > 0)
            {
                player_.AddMedal(PlayerBase.MEDAL_ADD_GAME, Math.Min(medals, RallyRetry.GetMedals(RallyRetry.MOST)));
            }
        }
        catch (EOFException e)
        {
            Log.Error("What was paid for the last event is unknown", e);
        }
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

    private void BringBackSpentEvents()
    {
        if (save_.ints[SAVEI_EVENTS_WAIT] == 0)
        {
            FixEvent.BringBackSpent();
        }
    }

    /// <summary>Reads what earlier versions forgot, and the game can do without.</summary>
    private void ReadExtra(int slot, Action<SaveStream> read)
    {
        if (save_.bins[slot].Length == 0)
        {
            return;
        }
        try
        {
            read(new(Block(slot)) { MayEnd = true });
        }
        catch (Exception e) when (Lib.IsDamage(e))
        {
            Log.Error($"Block {slot} can't be read", e);
        }
    }

    /// <summary>What is there on the first day is new to nobody, whether the shop begins with it or the player has brought it.</summary>
    private void KnowFirstGoods()
    {
        foreach (var good in GetDataList().SelectMany(saved => saved.Table).OfType<BaseDataExt>().Where(good => good.stockFlag_ == 0 || good.GetNum() > 0))
        {
            (good.new_, good.stockNew_) = (1, 1);
        }
        foreach (var card in cardList_.Where(card => card.find_ == 0))
        {
            card.See();
        }
    }

    /// <summary>How tired everybody is who has left his work, when he was paid, and what he did.</summary>
    private void TransferRest(SaveStream save)
    {
        var staff = player_.GetAllClerk();
        foreach (var clerk in staff)
        {
            clerk.TransferRest(save);
        }
        foreach (var clerk in staff)
        {
            clerk.TransferFormerJob(save);
        }
    }

    /// <summary>In which months the newspaper had its headlines.</summary>
    private void TransferPrinted(SaveStream save)
    {
        foreach (Printed[] news in (Printed[][])[headlineList_, praiseList_])
        {
            int[] months = Array.ConvertAll(news, one => one.PrintedIn);
            save.Fixed(months);
            for (int i = 0; i < news.Length; i++)
            {
                news[i].PrintedIn = months[i];
            }
        }
    }

    private void InitGameData()
    {
        frmGame_ = new GameForm();
        humans_ = [new(), new()];
        eventFormStock_.Clear();
        (shownEvent_, speaking_, hasRest_, restTop_, savedTime_) = (null, null, false, null, JSystem.CurrentTimeMillis());
        foreach (var record in GetDataList().SelectMany(saved => saved.Table).Concat(headlineList_).Concat(praiseList_))
        {
            record?.NewGame();
        }
    }
}
