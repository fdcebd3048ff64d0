namespace form;

/// <summary>The game's forms, with what has to happen around them in every frame.</summary>
public sealed class FormManager : FormManagerBase
{
    /// <summary>Frames that a talk rests when somebody else begins to speak.</summary>
    private const int SPEAKER_WAIT = 5;

    /// <summary>The talk that was on top in the last frame, or null, and who spoke.</summary>
    private SubForm? lastTalk_;
    private int lastSpeaker_;

    /// <summary>The player has pressed or touched something in this frame, and not only gone through a list.</summary>
    private bool acts_;

    /// <summary>The keys of the last frame, without arrows. Who only holds one does nothing new.</summary>
    private int held_;

    /// <summary>Who answered the last press of the select key, or the last tap, in which frame, and where that was.</summary>
    internal (MyFormBase? Form, int Frame, (int X, int Y) Place) Answered { get; set; }

    /// <summary>There is one as long as the game runs.</summary>
    public static new FormManager GetInstance() => (FormManagerBase.GetInstance() as FormManager)!;

    protected override bool MayEnd() => GetDownForm() is not GameForm game || !game.IsAlive() || game.SaveToLeave();

    public void Touch() => acts_ = true;

    /// <summary>Whether a form with this type of <see cref="SubForm"/> is open, on top or below others.</summary>
    public bool IsOpen(int type)
    {
        for (int i = GetFormsNum() - 1; i >= 0; i--)
        {
            if (GetForm(i) is SubForm form && form.type_ == type)
            {
                return true;
            }
        }
        return false;
    }

    protected override void PreUpdate()
    {
        base.PreUpdate();
        int held = Canvas.GetInstance().GetKeyState() & ~(Canvas.KEY_UP | Canvas.KEY_DOWN | Canvas.KEY_LEFT | Canvas.KEY_RIGHT);
        acts_ |= held != held_;
        held_ = held;
        if (Canvas.GetInstance().IsScreenCursor())
        {
            ControllerForm.Start();
        }
        AppData.GetInstance().player_?.UpdateDatas();
        FixEvent.CountQuiet();
        var talk = GetTopForm() is SubForm { type_: SubForm.TYPE_TALK } top ? top : null;
        if (talk != null && lastTalk_ != null && talk.humanCharaIndex_ != lastSpeaker_)
        {
            talk.wait_ = SPEAKER_WAIT;
        }
        (lastTalk_, lastSpeaker_) = (talk, talk?.humanCharaIndex_ ?? 0);
    }

    protected override void Updated()
    {
        AppData.GetInstance().player_?.RealTimeProcess();
        AppData.GetInstance().PlaySeFinal();
        if (GetDownForm() is GameForm)
        {
            AppData.GetInstance().KeepRest(acts_);
        }
        acts_ = false;
    }

    protected override void Paint(Graphics g, FormBase form)
    {
        var view = GameView.GetInstance();
        view.BeginForm(g);
        try
        {
            base.Paint(g, form);
        }
        finally
        {
            view.EndForm(g);
        }
    }

    protected override bool CanTouch(FormBase form) =>
        base.CanTouch(form) || form is SubForm menu && menu.IsMenu() && GetTopForm() is SubForm top && top.IsMenu();
}
