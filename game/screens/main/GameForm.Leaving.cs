namespace form;

/// <summary>The window is being closed, and whatever is open, the game is saved first.</summary>
public partial class GameForm
{
    /// <summary>A shop without a queue isn't paid for yet.</summary>
    public override bool MayLeave => mode_?.State != STATE_BUILD_STORE_ROAD;

    /// <summary>False when that fails and the player stays.</summary>
    public bool SaveToLeave()
    {
        try
        {
            apdat_.SaveToLeave();
            return true;
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Error("The game can't be saved before it ends", e);
            string question = LT("セーブできませんでした。<br><0><br><br>セーブしないで終わりますか？", SaveTrouble.Explain(e));
            return new Dialog(Dialog.DIALOG_YESNO, "確認").SetText(question).Show() == Dialog.BUTTON_YES;
        }
    }
}
