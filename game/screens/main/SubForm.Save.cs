namespace form;

/// <summary>Saving, with a window that tells how it went. Whoever leaves the game for its title, a web page or altogether has saved first.</summary>
public partial class SubForm
{
    private const int SAVE_SHOWS = 0, SAVE_WRITES = 1, SAVE_DONE = 2, SAVE_FAILED = 3;

    internal static readonly Screen saveScreen_ = new Screen<SubForm>(TYPE_SAVE)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.text_ = "ゲームセーブ中", Update = form => form.ProSave(),
        Draw = (form, g) => form.DrawDialog(g),
    };

    internal static readonly Screen leavingScreen_ = new Screen<SubForm>(TYPE_WEB)
    {
        RightKey = AppData.SOFT_NONE, Init = form => form.text_ = "ゲームセーブ中", Update = form => !form.Write() || form.leave_(form),
        Draw = (form, g) => form.DrawDialog(g),
    };

    /// <summary>What happens after saving.</summary>
    private Func<SubForm, bool> leave_;

    /// <summary>Saves and goes back to the title.</summary>
    public static SubForm CreateGoTitle() => new(TYPE_WEB) { leave_ = form => form.formMan_.ChangeCurrentForm(new TitleForm()) };

    /// <summary>Saves and ends the program.</summary>
    public static SubForm CreateAppliEnd() => new(TYPE_WEB)
    {
        leave_ = form =>
        {
            form.formMan_.RemoveAllForms();
            return true;
        },
    };

    /// <summary>Saves and opens a page in the browser.</summary>
    public static SubForm CreateWeb(string url) => new(TYPE_WEB)
    {
        leave_ = form => form.Pop() && (Canvas.OpenBrowser(url) || form.Push("通信に失敗しました")),
    };

    public static SubForm CreateNotesPage() => CreateWeb(Lib.GetNotesUrl());

    public static SubForm CreatePrivacyPolicy() => CreateWeb(Lib.GetPrivacyUrl());

    public static SubForm CreateThisAppliPage() => CreateWeb(Config.URL_SITE);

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
