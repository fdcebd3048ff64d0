namespace zanvo.vexa.form;

/// <summary>
/// A screen, or a window over one. The <see cref="FormManagerBase"/> keeps the open ones on a stack, updates the top one and
/// draws them all.
/// </summary>
public abstract partial class FormBase(int id) : IComponentContainer, TouchValueAccessor
{
    public const int FORMID_DIALOG = 203;

    public int id_ = id;

    /// <summary>Where the form is between its beginning and its end: one of the manager's modes.</summary>
    public int formProcMode_;

    /// <summary>The manager on whose stack the form is; null before it was pushed.</summary>
    public FormManagerBase formManager_;

    /// <summary>Frames a second, or -1 for the manager's.</summary>
    public int frameRate_ = -1;

    /// <summary>Updates a second, or -1 for one a frame.</summary>
    public int updateFrameRate_ = -1;

    /// <summary>After a slow frame the form is updated more than once.</summary>
    public bool frameSkip_;

    private readonly string[] softLabels_ = ["", "", null, null];

    public int GetId() => id_;

    internal string SoftLabels => string.Join(',', softLabels_);

    public string GetTypeName() => GetType().Name;

    /// <summary>Frames and updates a second; -1 for the manager's rate, and for one update a frame.</summary>
    public void SetFrameRate(int frameRate, int updateFrameRate, bool frameSkip) =>
        (frameRate_, updateFrameRate_, frameSkip_) = (frameRate, updateFrameRate == -1 ? frameRate : updateFrameRate, frameSkip);

    /// <summary>It is on the stack and not about to leave it.</summary>
    public bool CheckUsable() => formManager_ != null && formProcMode_ != FormManagerBase.MODE_FINISH;

    /// <summary>It has begun and is not about to end.</summary>
    public bool IsAlive() => formProcMode_ is not (FormManagerBase.MODE_INIT or FormManagerBase.MODE_FINISH);

    /// <summary>Sets the captions of the four soft keys, which show while the form is on top.</summary>
    public void SetSoftLabel(string left, string right, string soft3, string soft4)
    {
        if (CheckUsable())
        {
            (softLabels_[0], softLabels_[1], softLabels_[2], softLabels_[3]) = (left, right, soft3, soft4);
            ShowSoftLabel();
        }
    }

    /// <summary>Opens a form directly above this one. Of several in a row the first is on top.</summary>
    public bool Push(FormBase form) => formManager_?.Push(this, form) ?? true;

    /// <summary>Ends this form.</summary>
    public bool Pop() => formManager_?.Pop(this) ?? true;

    /// <summary>Called when the form comes onto the stack, and again in later frames until it answers true.</summary>
    public virtual bool Init() => true;

    /// <summary>Called once a frame while the form is on top. False asks for another call at once.</summary>
    public virtual bool Update() => true;

    /// <summary>Called in every repaint in which the form can be seen.</summary>
    public virtual void Draw(Graphics g)
    {
    }

    /// <summary>The window is there again after it was minimised.</summary>
    public virtual bool Resume() => true;

    /// <summary>The window was minimised.</summary>
    public virtual void Suspend()
    {
    }

    /// <summary>Called when the form shall leave the stack, and again in later frames until it answers true.</summary>
    public virtual bool Finish() => true;

    /// <summary>Whether the form is a screen of its own; else it is a window, which is drawn while it is on top only.</summary>
    public virtual bool CheckMainWindow() => true;

    /// <summary>Whether the forms below can be seen though they are windows.</summary>
    public virtual bool IsShowLowerForm => false;

    /// <summary>The form comes to the top again: a chance to set its captions anew.</summary>
    public virtual void RefreshSoftLabel()
    {
    }

    /// <summary>Told from the top form down until one answers true.</summary>
    public virtual bool ProcessEvent(AppEvent evt) => false;

    /// <summary>The player wants to go back. Asked from the top form down; true if the form has dealt with it.</summary>
    public virtual bool ProcessBackKey() => !CheckMainWindow();

    public virtual int GetTouchValue(int type, int index) => 0;

    public virtual void SetTouchValue(int type, int value)
    {
    }

    internal void ShowSoftLabel() =>
        Canvas.GetInstance().SetSoftLabel(softLabels_[0], softLabels_[1], softLabels_[2], softLabels_[3]);
}
