using zanvo.vexa.panel;

namespace zanvo.vexa.form;

/// <summary>A frame of the forms.</summary>
public partial class FormManagerBase
{
    /// <summary>
    /// So many updates are made in a frame at most. Forms that open, close and ask for more calls need a few;
    /// one that never has enough mustn't stop the program.
    /// </summary>
    private const int UPDATES_MAX = 100;

    /// <summary>Frames a second, unless the top form wants another rate.</summary>
    public int tagFps_ = 20;

    public int GetTargetFps() => IsFormChanging() ? LOADING_FPS : GetTopForm() is { frameRate_: > 0 } form ? form.frameRate_ : tagFps_;

    /// <summary>Runs the forms for one frame.</summary>
    public void Execute()
    {
        if (formStack_.Count == 0)
        {
            return;
        }
        foreach (var form in formStack_)
        {
            form.formProcMode_ = form.IsAlive() ? MODE_PREUPDATE : form.formProcMode_;
        }
        AskForTermination();
        ZanvoBase.GetInstance().Update();
        if (FepPanel.Current is { } panel)
        {
            panel.Update();
            ClearInput();
        }
        if (FepPanel.Current == null && !ProcWait())
        {
            UpdateForms(Rests());
        }
        SaveRecorder.GetInstance()?.SaveReserved();
        Canvas.GetInstance().UpdateSoftLabel();
        CountFrame();
        Updated();
    }

    /// <summary>Called before the top form is updated.</summary>
    protected virtual void PreUpdate() => Canvas.GetInstance().DecideKeyState();

    /// <summary>Called at the end of every frame that has forms.</summary>
    protected virtual void Updated()
    {
    }

    /// <summary>Updates the top form and every form that comes to the top by that, until the top one is done for this frame.</summary>
    /// <param name="rests">Nobody is updated in this frame.</param>
    private void UpdateForms(bool rests)
    {
        for (int i = 0; i < UPDATES_MAX; i++)
        {
            if (!EndAndBeginForms() || rests)
            {
                PreUpdate();
                Canvas.GetInstance().GetSurfaceManager()?.DoEvents();
                return;
            }
            var form = GetTopForm();
            if (WaitsForUpdate(form))
            {
                Canvas.GetInstance().GetSurfaceManager()?.DoEvents();
                if (WaitsForUpdate(form))
                {
                    PreUpdate();
                }
                // Touches and keys may have ended the form or opened another.
                if (!WaitsForUpdate(form))
                {
                    continue;
                }
                form.formProcMode_ = MODE_UPDATE;
                updates_ = CountUpdates(form);
            }
            if (form?.formProcMode_ != MODE_UPDATE)
            {
                return;
            }
            if (Run(form, MeasuredUpdate) && form.formProcMode_ == MODE_UPDATE)
            {
                frameSkipped_ = --updates_ > 0;
                form.formProcMode_ = frameSkipped_ ? MODE_UPDATE : MODE_DRAW;
            }
        }
    }

    private bool WaitsForUpdate(FormBase form) => form?.formProcMode_ == MODE_PREUPDATE && form == GetTopForm();

    private void FinishForms()
    {
        for (int i = formStack_.Count - 1; i >= 0; i--)
        {
            var form = i < formStack_.Count ? formStack_[i] : null;
            if (form?.formProcMode_ == MODE_FINISH)
            {
                if (Run(form, form => form.Finish()) && form.formProcMode_ == MODE_FINISH)
                {
                    formStack_.Remove(form);
                }
                ClearInput();
            }
        }
    }

    /// <summary>Begins new forms, the lowest first; those too that others open while they begin.</summary>
    private void InitForms()
    {
        for (int i = 0; i < formStack_.Count; i++)
        {
            var form = formStack_[i];
            if (form.formProcMode_ == MODE_INIT)
            {
                if (Run(form, form => form.Init()) && form.formProcMode_ == MODE_INIT)
                {
                    form.formProcMode_ = MODE_PREUPDATE;
                }
                ClearInput();
            }
        }
    }

    private static bool MeasuredUpdate(FormBase form)
    {
        using var sample = Profiler.Enabled ? Profiler.BeginSample(form.GetTypeName() + ".Update") : default;
        return form.Update();
    }

    private bool Run(FormBase form, Func<FormBase, bool> step)
    {
        currentForm_ = form;
        try
        {
            return step(form);
        }
        finally
        {
            currentForm_ = null;
        }
    }

    /// <summary>Keys and touches that were meant for one screen mustn't act on the next.</summary>
    private static void ClearInput()
    {
        var canvas = Canvas.GetInstance();
        UiThread.Run(() => canvas.GetSurfaceManager()?.ClearTouchComponent());
        canvas.ClearKeyBuffer();
    }
}
