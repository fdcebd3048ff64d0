namespace form;

/// <summary>Writes the save after a frame that tells so. If that fails, the player may try again or go on without.</summary>
internal abstract class SavingScreen : Screen
{
    private const int TELLS = 0, WRITES = 1, SAVED = 2, FAILED = 3;

    private readonly Choice buttons_ = new();

    protected SavingScreen(int type) : base(type) => RightKey = AppData.SOFT_NONE;

    internal override bool CoversDesk => false;

    protected override Choice Selected => buttons_;

    protected override void Begin() => Tell(TELLS, "ゲームセーブ中");

    protected override void Update()
    {
        switch (Mode)
        {
            case TELLS:
                Mode = WRITES;
                break;
            case WRITES:
                TryToSave();
                break;
            case SAVED:
                GoOn();
                break;
            default:
                buttons_.Move(Form.selectButtons_.Length);
                if (!Enter)
                {
                    break;
                }
                if (buttons_.Current == 0)
                {
                    Tell(TELLS, "ゲームセーブ中");
                }
                else
                {
                    Close();
                }
                break;
        }
    }

    /// <summary>Called in every update once the game is saved.</summary>
    protected abstract void GoOn();

    protected override void Draw(Graphics g) => Question(g, Form.text_, buttons_, Form.selectButtons_);

    private void Tell(int mode, string text, params string[] buttons) => (Mode, Form.text_, Form.selectButtons_) = (mode, text, buttons);

    private void TryToSave()
    {
        try
        {
            Hub.SaveGame(false, true);
            Tell(SAVED, "ゲームセーブ完了", "了解");
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Error("The game can't be saved", e);
            Tell(FAILED, "セーブに失敗しました<br>もう一度試しますか", "はい", "いいえ");
        }
    }
}
