namespace form;

/// <summary>The game's forms, with what has to happen around them in every frame.</summary>
public sealed class FormManager : FormManagerBase
{
    /// <summary>Frames that a talk rests when somebody else begins to speak.</summary>
    private const int SPEAKER_WAIT = 5;

    /// <summary>Two presses within so many frames are a double one, if they come from the same key, or are taps at the same place.</summary>
    private const int DOUBLE_PRESS = 5, TAP = 0;

    /// <summary>Whoever clicks twice by habit, as many programs want it, takes up to so many frames.</summary>
    internal const int DOUBLE_CLICK = 16;

    /// <summary>A frame's milliseconds on a computer that keeps pace.</summary>
    private const int FRAME = 50;

    private long handTime_, lastFrame_;

    /// <summary>When finger or mouse came down last.</summary>
    private int touched_;

    /// <summary>The talk that was on top in the last frame, or null, and who spoke.</summary>
    private SubForm? lastTalk_;
    private int lastSpeaker_;

    /// <summary>The player has pressed or touched something in this frame, and not only gone through a list.</summary>
    private bool acts_;

    /// <summary>The keys of the last frame, without arrows. Who only holds one does nothing new.</summary>
    private int held_;

    /// <summary>The last press: on which page, when, for how long another one is its second half, with which key, where the last tap was, and where it led.</summary>
    private (FormBase? Page, int Time, int Half, int Key, (int X, int Y) Place, Way Way) pressed_;

    /// <summary>Where a press leads: on through what is told, back, or to a deed.</summary>
    private enum Way { Deed, On, Back }

    /// <summary>There is one as long as the game runs.</summary>
    public static new FormManager GetInstance() => (FormManagerBase.GetInstance() as FormManager)!;

    /// <summary>
    /// How long the player has had to read and to press, in frames of a computer that keeps pace: a slow one shows half as many, and its player clicks no slower.
    /// A longer frame counts for two, too: while something loads nobody sees it.
    /// </summary>
    internal int HandTime => (int)(handTime_ / FRAME);

    protected override bool MayEnd() => GetDownForm() is not GameForm game || !game.IsAlive() || game.SaveToLeave();

    /// <param name="isNew">It has just come down.</param>
    public void Touch(bool isNew)
    {
        acts_ = true;
        // Each area under the hand tells of the same tap.
        if (isNew && touched_ != HandTime)
        {
            if (touched_ > pressed_.Time && touched_ - pressed_.Time < pressed_.Half)
            {
                // The second one did nothing, and the player has seen that: he means the third.
                (pressed_.Time, pressed_.Half) = (touched_, DOUBLE_PRESS);
            }
            touched_ = HandTime;
        }
    }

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

    /// <summary>A tap at this moment is the second half of a double one that was meant for another page.</summary>
    internal bool IsSecondTap => IsSecondHalf(TAP, pressed_.Half);

    /// <summary>The last press was a tap, and neither a key nor the right button.</summary>
    internal bool WasTap => pressed_.Key == TAP;

    /// <summary>The last press was the key that reads on, and opens what lies under the hand; also the one beside the arrows on the screen.</summary>
    internal bool WasEnter { get; private set; }

    /// <summary>A tap does something without a key, and may open a page. That knows its second half all the same.</summary>
    internal void NoteTap() => Note(TAP, Way.Deed);

    /// <summary>Whoever goes through a page by the arrows on the screen has seen it, and means what he presses next.</summary>
    internal void NoteArrow(int key) => Note(key, Way.Deed);

    /// <summary>What lies where the last press was is something else now, also beside somebody who still talks.</summary>
    internal void BeginPage() => (pressed_.Page, pressed_.Way) = (null, pressed_.Way == Way.On ? Way.Deed : pressed_.Way);

    protected override void PreUpdate()
    {
        base.PreUpdate();
        int held = Canvas.GetInstance().GetKeyState() & ~(Canvas.KEY_UP | Canvas.KEY_DOWN | Canvas.KEY_LEFT | Canvas.KEY_RIGHT);
        acts_ |= held != held_;
        if ((held & ~held_) is not 0 and var keys)
        {
            Press(keys);
        }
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

    /// <summary>
    /// The second half of a double press means the page on which the first one was. On another one, new or come to light again, nobody has seen yet what it
    /// would do, so it does nothing. Only back and through what is told the player may go as fast as he likes, but not from an explanation back out of its page,
    /// nor past a question.
    /// </summary>
    private void Press(int keys)
    {
        const int SOFT = Canvas.KEY_SOFT1 | Canvas.KEY_SOFT2;
        var (canvas, page) = (Canvas.GetInstance(), GetTopForm());
        var way = page is SubForm { Screen.OnlyTells: true } ? Way.On : page is MyFormBase form && form.LeadsBack(keys) ? Way.Back : Way.Deed;
        // Esc goes on through what is told by pressing what a tap presses. The same key of the keyboard may be now one of the soft keys, now the other.
        bool isTap = !canvas.CheckPhysicalKey() && canvas.GetCurrentInputDevice() != Canvas.InputDevices.Keyboard;
        int key = isTap ? TAP : (keys & SOFT) != 0 ? SOFT : keys;
        // The keys for "back" lead on through what is told, where they are another key than on a page.
        bool isBack = pressed_.Way == Way.On && (keys & ~Canvas.KEY_B_BACK) == canvas.GetShowBackSoftKey();
        bool isSecond = IsSecondHalf(isBack ? pressed_.Key : key, isTap ? pressed_.Half : DOUBLE_PRESS);
        bool isAsked = page is SubForm { Screen: DialogScreen, selectButtons_.Length: > 1 };
        // Whoever has closed a page may know that "back" lies there, too.
        bool isMeant = way == Way.Back && pressed_ is { Way: Way.Deed, Page: { } last } && !last.IsAlive() && Pause(key) >= DOUBLE_PRESS;
        if (isSecond && !isMeant && (way == Way.Deed || way != pressed_.Way || isAsked))
        {
            canvas.CheckKeyPulse(keys);
        }
        Note(key, way);
        WasEnter = (keys & Canvas.KEY_SELECT) != 0 && (!isTap || GamePad.GetInstance().GetMode() == GamePad.MODE_FULL);
    }

    /// <summary>Whoever clicks on and on means each click but the second. Whoever reads on may click once too often after any.</summary>
    private void Note(int key, Way way)
    {
        WasEnter = false;
        bool isFirst = key != pressed_.Key || Pause(key) >= DOUBLE_CLICK || !GameView.GetInstance().IsStillAt(pressed_.Place);
        pressed_ = (GetTopForm(), HandTime, key == TAP && (isFirst || way == Way.On) ? DOUBLE_CLICK : DOUBLE_PRESS, key, GameView.GetInstance().LastTouch, way);
    }

    /// <summary>From the last press to this one. A tap counts from where it came down, however long it is held.</summary>
    private int Pause(int key) => (key == TAP && touched_ > pressed_.Time ? touched_ : HandTime) - pressed_.Time;

    private bool IsSecondHalf(int key, int frames) => GetTopForm() != pressed_.Page && Pause(key) < frames
        && key == pressed_.Key && GameView.GetInstance().IsStillAt(pressed_.Place);

    protected override void Updated()
    {
        long now = JSystem.CurrentTimeMillis();
        handTime_ += Math.Clamp(now - lastFrame_, 0, 2 * FRAME);
        lastFrame_ = now;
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
