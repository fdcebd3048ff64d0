namespace form;

/// <summary>What screens do: ask, open others, close, and answer keys and touches.</summary>
public abstract partial class Screen
{
    /// <summary>The key that leads back was pressed.</summary>
    protected bool Back => Form.IsPushBack;

    /// <summary>The select key was pressed, or something was tapped. With several choices, ask <see cref="Choice.IsPressed"/> of each.</summary>
    protected internal bool Enter => Form.IsPushSelect;

    /// <summary>What the screen is doing. After a change keys rest for a moment, so that one press doesn't act on both.</summary>
    protected int Mode
    {
        get => Form.processStep_;
        set => Form.processStep_ = value;
    }

    /// <summary>
    /// The key of a button that does something else than Enter with what is chosen in a list: on the way to it, arrows would choose another item.
    /// The button shows it by <see cref="Area.ListKey"/>.
    /// </summary>
    protected bool PressedListKey
    {
        get
        {
            Form.JoystickXKeycode = Noren.Host.Key.D1;
            return Pressed(Canvas.KEY_1);
        }
    }

    /// <summary>A key of <see cref="Canvas"/> was pressed.</summary>
    protected bool Pressed(int key) => Form.canvas_.CheckKeyPulse(key);

    /// <summary>The soft key with a caption of <see cref="AppData"/> was pressed.</summary>
    protected bool PressedSoft(int caption) => Form.IsPushSoftLabel(caption);

    /// <summary>Changes the captions of the soft keys; both are numbers of <see cref="AppData"/>.</summary>
    protected void SetKeys(int left, int right) => Form.SetSoftLabel(left, right);

    protected void Close() => Form.Pop();

    /// <summary>Shows a message.</summary>
    protected void Say(string text) => Form.Push(text);

    /// <summary>Writes something to the disk. If that can't be done, the player is told why.</summary>
    protected bool TryToWrite(Action write)
    {
        try
        {
            write();
            return true;
        }
        catch (Exception e) when (e is IOException or NotPermitException)
        {
            Say(SaveTrouble.Explain(e));
            return false;
        }
    }

    protected void Show(MyFormBase form) => Form.Push(form);

    protected void Show(Screen screen) => Form.Push(Lead(screen).Open());

    /// <summary>Shows a screen that nobody has asked for: see <see cref="IsUnasked"/>.</summary>
    protected void Suggest(Screen screen)
    {
        screen.IsUnasked = true;
        Show(screen);
    }

    /// <summary>Shows another screen; the rest follows when that has closed, with what its form holds then.</summary>
    protected void Show(Screen screen, Action<SubForm> then)
    {
        var form = Lead(screen).Open();
        Show(form, _ => then(form));
    }

    /// <summary>What a screen opens by itself, before anything was chosen there, hasn't been asked for either.</summary>
    private Screen Lead(Screen screen)
    {
        screen.IsUnasked |= IsUnasked && screen.RightKey == AppData.SOFT_MODORU;
        return screen;
    }

    /// <summary>Goes on to the page whose button was pressed at the edge of the town; this one's own closes it.</summary>
    protected bool GoesOn()
    {
        if (!IsWide || Hub.frmGame_.TakeWayOn() is not { } other)
        {
            return false;
        }
        Close();
        if (other.GetType() != GetType())
        {
            Show(other);
        }
        return true;
    }

    /// <summary>
    /// Opens what tells of the same thing below this screen: it begins now, so that all of it happens in one step, and is read when this one has
    /// closed. Of several the first is read first.
    /// </summary>
    protected void Follow(MyFormBase form)
    {
        var forms = FormManager.GetInstance();
        int below = forms.GetFormIndex(Form) - 1;
        while (!forms.GetForm(below).IsAlive())
        {
            below--;
        }
        forms.Push(forms.GetForm(below), form);
    }

    protected void Follow(Screen screen) => Follow(screen.Open());

    /// <summary>Shows another form; the rest follows when that has closed.</summary>
    protected void Show(MyFormBase form, Action<MyFormBase> then)
    {
        asked_ = (form, then);
        Form.Push(form);
    }

    /// <summary>Asks a question with yes and no.</summary>
    protected void Ask(string text, Action onYes, int focus = 0) => Ask(SubForm.MakeDialog(text, SubForm.BUTTONSTR_HAI_IIE, focus), onYes);

    /// <summary>Asks a question whose buttons say what they do. The harmless one is chosen.</summary>
    protected void Ask(string text, string yes, string no, Action onYes) => Ask(SubForm.MakeDialog(text, $"{yes}\t{no}", 1), onYes);

    protected void Ask(MyFormBase question, Action onYes) => Show(question, answer =>
    {
        if (answer.result_ == 0)
        {
            onYes();
        }
    });

    /// <summary>Lets the player choose a number in a box; until that has closed, the screen rests.</summary>
    /// <param name="below">Draws a line below the number, as what it costs.</param>
    /// <param name="first">What it begins with, if that isn't too much.</param>
    protected void AskNumber(string title, Func<int> max, Action<int> onChosen, Action<Area, int>? below = null, int first = 1)
    {
        number_ = new(title, max, onChosen, below) { Amount = { Value = first }, Opener = Focus?.Place };
        IsUnasked = IsUnderHand = false;
        (beforeNumber_, Focus) = (focus_, number_.Amount);
        // What the keys did on the screen rests as well: back leads out of the box.
        beforeKeys_ = (Form.leftSoftLabelCode_, Form.rightSoftLabelCode_);
        SetKeys(AppData.SOFT_NONE, AppData.SOFT_MODORU);
        SubForm.RestKeys();
    }

    /// <summary>What the next press does here isn't what the last one did: it is another page, as if it had opened.</summary>
    protected static void BeginPage() => FormManager.GetInstance().BeginPage();

    /// <summary>Lets people tell of something that happens for the first time. True if they do.</summary>
    protected static bool TellFirst(int eventNumber) => Hub.eventList_[eventNumber] is var story && !story.CheckEvent() && story.ExeEvent();

    protected static string LT(string text) => MyFormBase.LT(text);

    protected static string LT(string text, string arg) => MyFormBase.LT(text, arg);

    protected static string LT(string text, long arg) => MyFormBase.LT(text, arg);
}
