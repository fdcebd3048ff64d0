namespace zanvo.vexa.form;

/// <summary>
/// The stack of forms. Once a frame it lets go of those that ended, begins new ones and updates the top one; once a repaint
/// it draws what can be seen. There is one manager; a game derives its own. Once the program is ending, nothing opens any more.
/// </summary>
public partial class FormManagerBase
{
    /// <summary>The form has yet to begin.</summary>
    public const int MODE_INIT = 0;

    /// <summary>The form waits for its update in this frame.</summary>
    public const int MODE_PREUPDATE = 1;

    /// <summary>The update has begun and wants to go on.</summary>
    public const int MODE_UPDATE = 2;

    /// <summary>The form was updated and can be drawn.</summary>
    public const int MODE_DRAW = 3;

    /// <summary>The form is about to leave the stack.</summary>
    public const int MODE_FINISH = 4;

    private static FormManagerBase instance_;

    /// <summary>The lowest form first.</summary>
    private readonly List<FormBase> formStack_ = [];

    /// <summary>The form whose turn it is, or null.</summary>
    private FormBase currentForm_;

    /// <summary>Draws windows too that aren't on top, in the next repaint.</summary>
    private bool drawall_ = true;

    protected FormManagerBase() => instance_ = this;

    /// <summary>The manager, or null before the game has made it.</summary>
    public static FormManagerBase GetInstance() => instance_;

    public int GetFormsNum() => formStack_.Count;

    /// <summary>0 is the lowest.</summary>
    public FormBase GetForm(int index) => formStack_[index];

    /// <summary>Its place on the stack, or -1.</summary>
    public int GetFormIndex(FormBase form) => formStack_.IndexOf(form);

    /// <summary>Null when there is no form.</summary>
    public FormBase GetTopForm() => formStack_.Count > 0 ? formStack_[^1] : null;

    /// <summary>The lowest one, or null.</summary>
    public FormBase GetDownForm() => formStack_.Count > 0 ? formStack_[0] : null;

    /// <summary>Whether the form isn't about to end.</summary>
    public static bool CheckUsable(FormBase form) => form.formProcMode_ != MODE_FINISH;

    /// <summary>The form that is just being updated or drawn, else the top one.</summary>
    public FormBase GetCurrentForm() => currentForm_ ?? GetTopForm();

    /// <summary>Opens a form on top of all. Like everything that changes the stack it can be called from any thread.</summary>
    public bool Push(FormBase form) => Push(null, form);

    /// <summary>Opens a form directly above another one, or on top when that one is just beginning or ending.</summary>
    public bool Push(FormBase position, FormBase form) => Change(() =>
    {
        if (notifiedExitEvent_)
        {
            return;
        }
        if (!formStack_.Remove(form))
        {
            form.formProcMode_ = MODE_INIT;
        }
        form.formManager_ = this;
        int below = position?.IsAlive() == true ? formStack_.IndexOf(position) : -1;
        formStack_.Insert(below < 0 ? formStack_.Count : below + 1, form);
        GetTopForm().ShowSoftLabel();
    });

    /// <summary>Brings a form to the top without beginning it anew.</summary>
    public bool MoveToTop(FormBase form) => Move(form, () => formStack_.Add(form));

    public bool MoveToDown(FormBase form) => Move(form, () => formStack_.Insert(0, form));

    /// <summary>Ends the top form.</summary>
    public bool Pop() => Pop(GetTopForm());

    /// <summary>Ends a form; the one that comes to the top by that is still updated in this frame.</summary>
    public bool Pop(FormBase form) => Change(() =>
    {
        if (form == null)
        {
            return;
        }
        form.formProcMode_ = MODE_FINISH;
        if (formStack_.FindLast(other => other.formProcMode_ != MODE_FINISH) is { } next)
        {
            next.ShowSoftLabel();
            next.formProcMode_ = next.formProcMode_ == MODE_DRAW ? MODE_PREUPDATE : next.formProcMode_;
        }
    });

    /// <summary>
    /// Ends all forms but one. It goes on if it was open below others, and begins if it wasn't open or was on top already.
    /// </summary>
    public bool ChangeCurrentForm(FormBase form) => Change(() =>
    {
        if (notifiedExitEvent_)
        {
            return;
        }
        bool goesOn = formStack_.Contains(form) && form != GetCurrentForm();
        formStack_.Remove(form);
        formStack_.ForEach(other => other.formProcMode_ = MODE_FINISH);
        formStack_.Add(form);
        form.formProcMode_ = goesOn ? form.formProcMode_ : MODE_INIT;
        form.formManager_ = this;
        if (goesOn)
        {
            form.RefreshSoftLabel();
        }
        form.ShowSoftLabel();
    });

    /// <summary>Ends all forms but message windows. The program ends when no form is left.</summary>
    public bool RemoveAllForms()
    {
        foreach (var form in formStack_)
        {
            form.formProcMode_ = form is DialogForm ? form.formProcMode_ : MODE_FINISH;
        }
        return true;
    }

    /// <summary>Ends the windows above the topmost screen. The lowest form always stays.</summary>
    public void RemoveAllDialogs()
    {
        for (int i = formStack_.Count - 1; i > 0 && !formStack_[i].CheckMainWindow(); i--)
        {
            Pop(formStack_[i]);
        }
    }

    /// <summary>Draws all forms in the next repaint, windows below others too.</summary>
    public void DrawAllForms() => drawall_ = true;

    private bool Move(FormBase form, Action insert) => Change(() =>
    {
        if (formStack_.Remove(form))
        {
            insert();
            GetTopForm().ShowSoftLabel();
        }
    });

    private bool Change(Action change)
    {
        IApplication.GetCurrentApp().RunOnUiThread(change, true);
        drawall_ = true;
        return true;
    }
}
