namespace form;

/// <summary>The window is being closed, and whatever is open, the game is saved first.</summary>
public partial class GameForm
{
    /// <summary>False when that fails and the player stays.</summary>
    public bool SaveToLeave()
    {
        // A shop without a queue isn't paid for yet.
        while (mode_ is QueueMode { State: STATE_BUILD_STORE_ROAD } queue)
        {
            queue.TakeBack();
        }
        for (int i = formMan_.GetFormsNum() - 1; i > 0; i--)
        {
            if (formMan_.GetForm(i) is SubForm form && form.IsAlive() && !apdat_.ComesAgain(form))
            {
                form.HandOver();
            }
        }
        try
        {
            apdat_.SaveGame(true, true);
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
