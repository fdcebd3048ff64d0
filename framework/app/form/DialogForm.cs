namespace zanvo.vexa.form;

/// <summary>A question as a window of the game's own, with its buttons side by side or one below the other.</summary>
public sealed partial class DialogForm : LibraryFormBase
{
    /// <summary>The <see cref="result_"/> until the player has chosen, and when he backed out.</summary>
    public const int NOT_CHOSEN = -99, BACKED_OUT = -1;

    private const string BACK = "戻る";

    public int result_ = NOT_CHOSEN;

    /// <summary>Whoever opens the form may remember something here.</summary>
    public int number_;

    private readonly string title_, message_;
    private readonly DialogButtons buttons_;
    private readonly bool cmdsVertical_;

    /// <param name="type">One of the types of <see cref="Dialog"/>.</param>
    /// <param name="commands">Captions of the buttons, separated by commas; null for those of the type.</param>
    public DialogForm(int type, string title, string message, string commands = null, bool cmdsVertical = false) : base(FORMID_DIALOG)
    {
        (title_, message_, cmdsVertical_) = (title, message, cmdsVertical);
        buttons_ = new DialogButtons(type, commands?.Split(','));
        Arrange();
    }

    /// <summary>Called with the result when the window has closed.</summary>
    public Action<int> Finished { get; init; }

    private int Count => buttons_.Captions.Length;

    private bool IsChosen => result_ != NOT_CHOSEN;

    /// <summary>Opens a question on top of all forms.</summary>
    public static DialogForm Start(int type, string title, string message, string commands)
    {
        var form = new DialogForm(type, title, message, commands);
        IApplication.GetCurrentApp().GetFormManager().Push(form);
        return form;
    }

    /// <summary>No question is on top any more.</summary>
    public static bool IsEnd() => FormManagerBase.GetInstance().GetTopForm()?.GetId() != FORMID_DIALOG;

    /// <summary>Chooses the selected button.</summary>
    public void Decide() => result_ = buttons_.GetResult(select_);

    public void Back() => result_ = BACKED_OUT;

    public override bool Init()
    {
        SetSoftLabel("", BACK, null, null);
        return base.Init();
    }

    public override bool Update()
    {
        if (IsChosen)
        {
            return Pop();
        }
        var canvas = Canvas.GetInstance();
        int before = cmdsVertical_ ? Canvas.KEY_UP : Canvas.KEY_LEFT, after = cmdsVertical_ ? Canvas.KEY_DOWN : Canvas.KEY_RIGHT;
        int step = (canvas.CheckKeyRepeat(after) ? 1 : 0) - (canvas.CheckKeyRepeat(before) ? 1 : 0);
        select_ = (select_ + step + Count) % Count;
        if (canvas.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            Decide();
        }
        else if (IsPushSoftLabel(BACK, 0))
        {
            Back();
        }
        return true;
    }

    public override bool Finish()
    {
        Finished?.Invoke(result_);
        return base.Finish();
    }

    public override bool CheckMainWindow() => false;
}
