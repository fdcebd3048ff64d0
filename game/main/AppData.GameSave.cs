namespace main;

/// <summary>The game save: a playthrough from its beginning to its record and back.</summary>
public partial class AppData
{
    public const int APPLI_VERSION = 165;

    public const int SAVEI_YEAR = 1;
    public const int SAVEI_MONTH = 2;
    public const int SAVEI_SEC = 3;
    public const int SAVEI_QUALITY = 6;
    public const int SAVEI_GAME_SPEED = 7;
    public const int SAVEI_HUMAN_COUNT = 9;
    public const int SAVEI_SAVEDATA_VERSION = 10;
    public const int SAVEI_FIRSTNAME_SEED = 12;
    public const int SAVEI_LASTNAME_SEED = 13;
    public const int SAVEI_PLAY_TIME = 17;
    public const int SAVEI_LOGIN_FOLLOW = 18;
    public const int SAVEI_STORE_BUILD_COUNT = 19;
    public const int SAVEI_EFFECT_SKIP = 20;
    public const int SAVEI_FES_EVENT_ID = 21;
    public const int SAVEI_COCO_TOUCH_00 = 22;
    public const int SAVEI_COCO_TOUCH_01 = 23;
    public const int SAVEI_COCO_TOUCH_ENABLE_01 = 24;
    public const int SAVEI_COCO_TOUCH_ENABLE_00 = 25;
    public const int SAVEI_CONV_CUSTOMER_EXP = 26;
    public const int SAVEI_COCO_TOUCH_ANALYSIS = 27;
    public const int SAVEI_COCO_TOUCH_SOUP_OUT = 28;
    public const int SAVEI_CORRECT_WAIT_FLOOR = 29;
    public const int SAVEI_STRATEGY_LV = 30;
    public const int SAVEI_RALLY_INDEX = 31;
    public const int SAVEI_RALLY_CONTINU_NUM = 32;
    public const int SAVEI_END = 33;

    public const int SAVEL_MONEY = 0;
    public const int SAVEL_OFFSETTIME = 1;
    public const int SAVES_NAME = 0;
    public const int SAVES_NOTIFY_BONUS = 1;

    /// <summary>The calendar, options and marks of the game; the rest of the save is gathered when it is written.</summary>
    public Property save_;

    /// <summary>How far the running save has come; 28 is the end.</summary>
    public int saveLine_;

    /// <summary>The step at which the last save or load failed.</summary>
    public int saveErrLine_;

    public void NewGame(string saveName, bool takeData, int startMode, int regionID, int[] avatar) => throw null;

    public void LoadGame(int slot, bool auto) => throw null;

    /// <summary>Shows the saving mark over the current form and saves.</summary>
    public bool AutoSave() => throw null;

    public bool AutoSave(FormBase form) => throw null;

    /// <summary>Ends the offer to enter a lost rally again.</summary>
    public void ResetRallyContinue()
    {
        save_.ints[SAVEI_STRATEGY_LV] = 0;
        save_.ints[SAVEI_RALLY_INDEX] = -1;
        save_.ints[SAVEI_RALLY_CONTINU_NUM] = 0;
    }

    protected override void OnSaveGame(bool auto) => throw null;

    protected override void OnSaveFailed(Exception error) => throw null;
}
