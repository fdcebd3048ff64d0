namespace zanvo.vexa.form;

/// <summary>What happens to the whole program, and the way back out of it.</summary>
public partial class FormManagerBase
{
    private bool showTerminationDialog_, notifiedExitEvent_;

    /// <summary>Asks the player whether to end the program, in the next frame.</summary>
    public void ShowTerminationDialog() => showTerminationDialog_ = true;

    /// <summary>The player wants to go back, and the forms are asked from the top down.</summary>
    /// <param name="terminate">When none has a use for it, the program may end.</param>
    public void ProcessBackKey(bool terminate = true)
    {
        for (int i = formStack_.Count - 1; i >= 0; i--)
        {
            if (formStack_[i].IsAlive() && formStack_[i].ProcessBackKey())
            {
                return;
            }
        }
        if (terminate)
        {
            ShowTerminationDialog();
        }
    }

    /// <summary>Tells the forms from the top down what happens to the program, until one answers true.</summary>
    public void ProcessEvent(AppEvent evt)
    {
        if (evt.Type == AppEventType.Exit && notifiedExitEvent_)
        {
            return;
        }
        notifiedExitEvent_ |= evt.Type == AppEventType.Exit;
        OnProcessEvent(evt);
        for (int i = formStack_.Count - 1; i >= 0; i--)
        {
            if (formStack_[i].IsAlive() && formStack_[i].ProcessEvent(evt))
            {
                return;
            }
        }
    }

    /// <summary>Called before the forms are told.</summary>
    protected virtual void OnProcessEvent(AppEvent evt)
    {
    }

    /// <summary>True if the player wants to end the program.</summary>
    protected virtual bool DoTerminationDialog() =>
        new Dialog(Dialog.DIALOG_YESNO, "確認").SetText("ゲームを終了します").Show() == Dialog.BUTTON_YES;

    /// <summary>Whether the program can end now that the player wants it to. A game saves here, and asks if it can't.</summary>
    protected internal virtual bool MayEnd() => true;

    /// <summary>Tells the forms that the program is ending, and ends them.</summary>
    internal void Exit()
    {
        ProcessEvent(new AppEvent(AppEventType.Exit));
        RemoveAllForms();
    }

    /// <summary>The window was minimised.</summary>
    internal void Suspend()
    {
        ProcessEvent(new AppEvent(AppEventType.Hidden));
        TellAll(form => form.Suspend());
    }

    /// <summary>The window is there again.</summary>
    internal void Resume()
    {
        ProcessEvent(new AppEvent(AppEventType.Resume));
        TellAll(form => form.Resume());
    }

    /// <summary>The window has closed: lets all forms finish, once.</summary>
    internal void Close()
    {
        TellAll(form => form.Finish());
        formStack_.Clear();
    }

    private void AskForTermination()
    {
        if (showTerminationDialog_)
        {
            showTerminationDialog_ = false;
            if (DoTerminationDialog() && MayEnd())
            {
                Exit();
            }
        }
    }

    /// <summary>Goes through the forms from the top down. One that fails doesn't keep the others from being told.</summary>
    private void TellAll(Action<FormBase> tell)
    {
        foreach (var form in formStack_.ToArray().Reverse())
        {
            try
            {
                tell(form);
            }
            catch (Exception e)
            {
                Log.Error(e);
            }
        }
    }
}
