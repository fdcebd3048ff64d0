namespace form;

/// <summary>The base of all screens of the game: its surroundings, counters, questions and results.</summary>
public partial class MyFormBase : FormBase
{
    public IApplication app_ = null!;
    public Canvas canvas_ = null!;
    public FormManager formMan_ = null!;
    public GameView view_ = null!;
    public GamePad pad_ = null!;

    /// <summary>Updates and repaints so far.</summary>
    public int update_, draw_;

    /// <summary>The last question that this form asked; its <see cref="result_"/> is the answer.</summary>
    public SubForm? dialog_;

    /// <summary>What the form ended with; -1 until then.</summary>
    public int result_;

    /// <summary>For the screens' own animations.</summary>
    public int loopCounter_;

    /// <summary>The form that opened this one, if that matters to it.</summary>
    public MyFormBase? parent_;

    /// <summary>The strip of news, if the form has one.</summary>
    public NewsBannerManage? newsBanner_;

    public MyFormBase(int id) : base(id)
    {
    }

    /// <summary>The game's hub.</summary>
    public static AppData apdat_ => AppData.GetInstance();

    /// <summary>Whether the form draws on all of a wide view, as every screen does; others have the <see cref="Desk"/>.</summary>
    public virtual bool UsesWholeView => false;

    /// <summary>Whether the form hides what is behind the desk for a while, so that the town moves aside.</summary>
    public virtual bool CoversDesk => !UsesWholeView;

    /// <summary>Keys that an upright view has between the soft keys.</summary>
    public virtual ReadOnlySpan<PadKey> PadKeys => default;

    /// <summary>Beside a desk the form draws itself what the soft keys would show.</summary>
    public virtual bool HidesKeys => false;

    /// <summary>What a soft key stands for is switched on.</summary>
    public virtual bool IsSwitchedOn(int softKey) => false;

    /// <summary>Whether the form is on top.</summary>
    public bool Active() => apdat_.IsTopForm(this);

    public override bool Init()
    {
        (app_, canvas_, formMan_) = (IApplication.GetCurrentApp(), Canvas.GetInstance(), FormManager.GetInstance());
        (view_, pad_) = (GameView.GetInstance(), GamePad.GetInstance());
        result_ = -1;
        canvas_.DecideKeyState();
        return false;
    }

    public override bool Update()
    {
        softLabelStack_.Clear();
        update_ = (update_ + 1) % int.MaxValue;
        return false;
    }

    public override void Draw(Graphics g)
    {
        draw_ = (draw_ + 1) % int.MaxValue;
        g.ClearClip();
        g.SetOrigin(0, 0);
    }

    /// <summary>The game's clock stands still while the window is away.</summary>
    public override void Suspend()
    {
        if (apdat_.player_ is { } player)
        {
            player.suspend_ = true;
        }
    }

    public override bool Resume()
    {
        if (apdat_.player_ is { suspend_: true } player)
        {
            player.RefreshServerInfo();
        }
        return true;
    }

    /// <summary>Opens a screen over this one.</summary>
    public bool Push(Screen screen) => Push(screen.Open());

    /// <summary>Shows a message.</summary>
    public bool Push(string text) => Push(SubForm.MakeDialog(text));

    /// <summary>Asks a question. The button's number is the result of <see cref="dialog_"/> when that has closed.</summary>
    /// <param name="cmds">The captions, separated by TABs.</param>
    public bool Push(string text, string cmds, int defaultSelect = 0)
    {
        dialog_ = SubForm.MakeDialog(text, cmds, defaultSelect);
        return Push(dialog_);
    }

    /// <summary>Ends this form with a result.</summary>
    public bool Pop(int result)
    {
        result_ = result;
        return Pop();
    }

    public static bool Check(int flag, int bit) => (flag & bit) != 0;

    /// <summary>Gets what was touched before anyone else. False ends it there.</summary>
    public virtual bool OnTouchEvent(TouchEvent e) => true;

    /// <summary>Chooses the news and makes room for their strip.</summary>
    public void NewsBannerActive()
    {
        NewsForm.GetInstance().GetNewsData();
        newsBanner_ = new();
    }

    public void NewsBannerRun() => newsBanner_?.Run();

    public void NewsBannerCancel() => newsBanner_?.Cancel();
}
