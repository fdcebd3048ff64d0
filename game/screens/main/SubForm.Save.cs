namespace form;

/// <summary>Saving, with a window that tells how it went. Whoever goes back to the title has saved first.</summary>
public partial class SubForm
{
    private const int SAVE_SHOWS = 0, SAVE_WRITES = 1, SAVE_DONE = 2, SAVE_FAILED = 3;

    internal static readonly Screen saveScreen_ = new Screen<SubForm>(TYPE_SAVE)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.text_ = "ゲームセーブ中", Update = form => form.ProSave(),
        Draw = (form, g) => form.DrawDialog(g),
    };

    internal static readonly Screen titleScreen_ = new Screen<SubForm>(TYPE_WEB)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.text_ = "ゲームセーブ中", Update = form => form.ProGoTitle(),
        Draw = (form, g) => form.DrawDialog(g),
    };

    /// <summary>Saves and goes back to the title.</summary>
    public static SubForm CreateGoTitle() => new(TYPE_WEB);

    private bool ProSave()
    {
        if (!Write())
        {
            return true;
        }
        text_ = "ゲームセーブ完了";
        selectButtons_ = ["了解"];
        return ProDialog();
    }

    private bool ProGoTitle() => !Write() || formMan_.ChangeCurrentForm(new TitleForm());

    /// <summary>Writes the save after a frame that tells so. If that fails, the player may try again or go on without. True when it is written.</summary>
    private bool Write()
    {
        switch (processStep_)
        {
            case SAVE_SHOWS:
                processStep_ = SAVE_WRITES;
                return false;
            case SAVE_WRITES:
                TryToSave();
                return false;
            case SAVE_FAILED when select_ == 0 && IsPushSelect:
                (text_, selectButtons_, processStep_) = ("ゲームセーブ中", [], SAVE_SHOWS);
                return false;
            case SAVE_FAILED:
                ProDialog();
                return false;
            default:
                return true;
        }
    }

    private void TryToSave()
    {
        try
        {
            apdat_.SaveGame(false, true);
            processStep_ = SAVE_DONE;
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Error("The game can't be saved", e);
            (text_, selectButtons_, processStep_) = ("セーブに失敗しました<br>もう一度試しますか", ["はい", "いいえ"], SAVE_FAILED);
        }
    }
}
