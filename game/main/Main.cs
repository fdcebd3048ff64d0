namespace main;

/// <summary>The game as the window drives it.</summary>
public sealed class Main : IApplication
{
    /// <summary>Frames a second; forms may want others.</summary>
    private const int FPS = 20;

    public Main() => Init(this);

    public override FormManagerBase GetFormManager() => FormManager.GetInstance();

    protected override void OnCreate()
    {
        RecordStore.SetResourceFiles(AppData.RSFILENAMESS[1]);
        SurfaceManager.Setup();
        FormManager.GetInstance().ChangeCurrentForm(new BootForm());
    }

    protected override void OnUpdate()
    {
        FormManager.GetInstance().tagFps_ = FPS;
        try
        {
            FormManager.GetInstance().Execute();
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            End(e);
        }
    }

    protected override void OnDraw() => FormManager.GetInstance().OnDraw();

    /// <summary>
    /// Tells the player what happened and where it is written down, and ends the program. The game isn't saved, since
    /// whatever failed might be in it; the last save is good.
    /// </summary>
    private static void End(Exception e)
    {
        string report = ErrorReport.Write(e);
        new Dialog(Dialog.DIALOG_ERROR, "ｴﾗｰ")
            .SetText(Language.LT("エラーが発生しました。<br>最後のセーブデータは無事です。<br><br>くわしい記録:<br><0>", report)).Show();
        FormManager.GetInstance().RemoveAllForms();
    }
}
