using System.Reflection;

namespace form;

/// <summary>
/// A screen: one class in one file owns what it holds, does and shows. A <see cref="SubForm"/> on the stack shows it, and has the type that
/// callers and events know. Deriving is all it takes to add one; it is opened by what it needs. Every screen is made anew, and one of each is made
/// at the start, with nothing, to learn its type: so fields hold no game data before <see cref="Begin()"/>.
/// </summary>
/// <param name="type">One of the types of <see cref="SubForm"/>, unless only its makers open the screen.</param>
/// <param name="left">The caption of the left soft key.</param>
/// <param name="right">The caption of the right one, which usually leads back.</param>
public abstract partial class Screen(int type = Screen.UNLISTED, int left = AppData.SOFT_NONE, int right = AppData.SOFT_MODORU)
{
    /// <summary>The type of screens that are opened by <see cref="Open()"/> alone.</summary>
    public const int UNLISTED = -1;

    private static readonly Dictionary<int, Screen> all_ = Gather();

    /// <summary>
    /// For so long a first press may be meant for what was read before the screen came. Whoever sees that it did nothing, and presses once more, takes
    /// longer than the second number.
    /// </summary>
    private const int READS_ON = 60, HASTE = 25;

    /// <summary>The frame of the last step, the moment since which nothing lies over the screen, and that of the last press that was too hasty.</summary>
    private int stepped_, seen_, stray_;

    /// <summary>Where the last tap was before the player saw the screen.</summary>
    private (int X, int Y) tappedBefore_;

    private bool isAnnounced_, hadTownMusic_;
    private (MyFormBase Form, Action<MyFormBase> Then)? asked_;
    private NumberBox? number_;
    private (int Left, int Right) beforeKeys_;

    /// <summary>What had the keys before the number was asked for.</summary>
    private Choice? beforeNumber_;

    public int Type { get; } = type;

    /// <summary>Which picture its short lists have; what screens are called is as good as chance.</summary>
    internal int Corner => corner_ ??= GetType().Name.Sum(letter => letter);

    private int? corner_;

    /// <summary>The captions of the soft keys; usually the right one leads back.</summary>
    public int LeftKey { get; init; } = left;
    public int RightKey { get; init; } = right;

    /// <summary>What stands on the stack for this screen.</summary>
    protected internal SubForm Form { get; private set; } = null!;

    protected static AppData Hub => AppData.GetInstance();

    /// <summary>The choice that callers know as the form's <c>select_</c>; null if none do.</summary>
    protected virtual Choice? Selected => null;

    /// <summary>The screen's picture reaches below the keys of a wide view: they need no cloth.</summary>
    internal virtual bool IsScene => false;

    /// <summary>Nothing of the cloth above the town is seen.</summary>
    internal virtual bool CoversCloth => IsScene;

    /// <summary>The wheel zooms the screen's picture instead of moving through lists.</summary>
    internal virtual bool ShowsMap => false;

    /// <summary>The town's talk can be read beside the screen: on the shelf of a wide view, or under the cloth of an upright one.</summary>
    internal virtual bool TellsNews => false;

    /// <summary>In a wide view the town moves aside for the screen.</summary>
    internal virtual bool CoversDesk => true;

    /// <summary>Somebody speaks. Where he does so by himself, the town's buttons stay beside him, and whoever presses one is heard first.</summary>
    internal virtual bool IsSpeech => false;

    /// <summary>Who leans over the sign with his name meanwhile.</summary>
    internal virtual Speaker? Speaker => null;

    /// <summary>The player could read all of it, so that nobody has to say it again.</summary>
    internal virtual bool IsSaid => false;

    /// <summary>It says why something can't be done.</summary>
    protected virtual bool IsRefusal => false;

    /// <summary>Nothing can be chosen there, only read.</summary>
    internal virtual bool OnlyTells => LeftKey == AppData.SOFT_NONE && RightKey == AppData.SOFT_NONE;

    /// <summary>
    /// Closing the window here is like going back, so the game is saved as it is. As long as the screen says no, closing leaves the game as it was
    /// before, and what came by itself comes again. Whoever shows no way back but has nothing left to give says yes. The way out of the box in which a
    /// number is chosen leads only back to the screen.
    /// </summary>
    internal virtual bool MayLeave => Form.HasShown && (number_ == null ? Form.ShowsBack : MyFormBase.LeadBack(beforeKeys_.Left, beforeKeys_.Right));

    /// <summary>Beside a desk the screen draws what the soft keys would show.</summary>
    internal virtual bool HidesKeys => false;

    /// <summary>What is drawn now lies behind the box in which a number is chosen, and no tap reaches it.</summary>
    internal bool IsBehind { get; private set; }

    /// <summary>The soft key that does what Enter does: it is amber. -1 for none.</summary>
    internal virtual int MainKey => -1;

    /// <summary>As long as a number is chosen, Enter takes that instead.</summary>
    internal int AmberKey => number_ != null ? -1 : IsUnasked ? WayBack : MainKey;

    /// <summary>
    /// The event in which somebody explains the screen, or the page that is open there, when the player sees it for the first time. He speaks when all
    /// of it can be seen. Null as long as there is nothing to explain.
    /// </summary>
    protected virtual int? Lesson => null;

    private static int HandTime => FormManager.GetInstance().HandTime;

    private bool IsOnTop => Form.Active() && Form.IsAlive();

    /// <summary>One that was made to learn its type; what a form shows is always another. Null for a type that has no screen.</summary>
    public static Screen? Of(int type) => all_.GetValueOrDefault(type);

    /// <summary>Makes a form that shows the screen.</summary>
    public SubForm Open() => new(this);

    /// <summary>Called once, before the first update.</summary>
    protected virtual void Begin()
    {
    }

    /// <summary>
    /// Called once, when the player first sees the screen: what he hears. Others may have lain over it until then, and what only opens others is
    /// never seen. What he opens is heard; moving about in it isn't.
    /// </summary>
    protected virtual void Announce()
    {
        if (RightKey == AppData.SOFT_MODORU && !IsUnasked)
        {
            Hub.PlaySe(IsRefusal ? RESSND_SE_MISS : RESSND_SE_PANEL_LOW);
        }
    }

    /// <summary>Called once a frame while nothing lies over the screen.</summary>
    protected virtual void Update()
    {
    }

    /// <summary>Draws in units of the whole view.</summary>
    protected virtual void Draw(Graphics g)
    {
    }

    /// <summary>Called once, when the form leaves.</summary>
    protected virtual void End()
    {
    }

    /// <summary>The screen that a form of its type shows: a new one, with the usual arguments.</summary>
    internal Screen For(SubForm form) => Make(GetType()).On(form);

    internal Screen On(SubForm form)
    {
        Form = form;
        return this;
    }

    internal void DoBegin()
    {
        ReadSelected();
        Begin();
        WriteSelected();
    }

    internal void DoStep()
    {
        FormManager.GetInstance().DrawAllForms();
        if (hadTownMusic_ && !Hub.IsTownMusic)
        {
            // The player comes back from a place with music of its own.
            Hub.frmGame_.PlayBGM();
        }
        hasMoved_ = false;
        if (IApplication.TotalFrames - stepped_ > 2)
        {
            RestHand();
            seen_ = HandTime;
        }
        stepped_ = IApplication.TotalFrames;
        ReadSelected();
        if (IsUnasked)
        {
            ReadOn();
        }
        if (number_ != null)
        {
            UpdateNumber();
        }
        else if (!IsAnswered())
        {
            Update();
            if (IsOnTop)
            {
                Introduce();
            }
        }
        WriteSelected();
    }

    private void Introduce()
    {
        if (!isAnnounced_)
        {
            isAnnounced_ = true;
            Announce();
        }
        hadTownMusic_ = Hub.IsTownMusic;
        if (Lesson is { } lesson)
        {
            TellFirst(lesson);
        }
    }

    internal void DoDraw(Graphics g)
    {
        drawn_++;
        ReadSelected();
        IsBehind = number_ != null;
        HangsWindow = IsSmall = false;
        Draw(g);
        IsBehind = false;
        bool isSmall = IsSmall;
        number_?.Draw(this, g);
        IsSmall = isSmall; // The number's box lies over the screen.
        DrawHands(g);
    }

    internal void DoEnd() => End();

    internal virtual bool DoTouch(TouchEvent e)
    {
        if (IsUnasked && Form.update_ < READS
            || (IsUnasked || IsUnderHand) && (e is { type: TouchEvent.TYPE_CLICK, component.id: GameView.ID_DRUG_CLICK } || IsUnderRestingHand(e)))
        {
            // Who still tapped on the page before doesn't mean what lies there now, as long as his hand rests.
            return false;
        }
        foreach (var choice in choices_)
        {
            if (e.component.id == CameraOf(choice))
            {
                choice.Drag(e);
                return false;
            }
        }
        if (e.component.id is GameView.ID_DRUG_CLICK or GameView.ID_ENTER && FormManager.GetInstance().IsSecondTap)
        {
            // Nor does it choose anything, which the next tap would press, turn a tab or set how loud something is.
            return false;
        }
        return e is not { type: TouchEvent.TYPE_CLICK, component.id: GameView.ID_DRUG_CLICK } || ChoiceOf(e.component.value) is not { } tapped
            || MeansIt(tapped, e.component.value & 0xFFFF);
    }

    /// <summary>The press still belongs to what was told before.</summary>
    private bool IsUnderRestingHand(TouchEvent e)
    {
        var canvas = Canvas.GetInstance();
        bool isPointing = canvas.IsPointing();
        // A page may come by itself wherever the mouse is, but the second half of a double click has the place of the first.
        if (ChoiceOf(e.component.value) is not { } choice || isPointing && !(choice.RestsAt is { } place && canvas.IsMouseStillAt(place))
            || !isPointing && !GameView.GetInstance().IsStillAt(tappedBefore_))
        {
            return false;
        }
        bool isHasty = stray_ <= seen_ ? HandTime - seen_ < READS_ON : HandTime - stray_ < HASTE;
        if (isHasty && e.type == TouchEvent.TYPE_DOWN)
        {
            // Whoever has paused before his first press has looked: the next one counts, however soon it comes.
            stray_ = stray_ <= seen_ && HandTime - seen_ >= HASTE ? HandTime - HASTE + 1 : HandTime;
        }
        return isHasty;
    }

    /// <summary>Finds the screens of all types.</summary>
    private static Dictionary<int, Screen> Gather()
    {
        var types = typeof(Screen).Assembly.GetTypes();
        var fields = types.Where(form => form.IsAssignableTo(typeof(SubForm)))
            .SelectMany(form => form.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            .Where(field => field.FieldType == typeof(Screen)).Select(field => (Screen)field.GetValue(null)!);
        var classes = types.Where(screen => screen.IsAssignableTo(typeof(Screen)) && !screen.IsAbstract && !screen.IsGenericType).Select(Make);
        return fields.Concat(classes).Where(screen => screen.Type != UNLISTED).ToDictionary(screen => screen.Type);
    }

    /// <summary>Makes a screen with the defaults of its arguments.</summary>
    private static Screen Make(Type screen)
    {
        var constructor = screen.GetConstructors()[0];
        return (Screen)constructor.Invoke([.. constructor.GetParameters().Select(argument => argument.HasDefaultValue ? argument.DefaultValue : null)]);
    }

    private void UpdateNumber()
    {
        if (!number_!.Update(this))
        {
            (number_, Focus) = (null, beforeNumber_);
            SetKeys(beforeKeys_.Left, beforeKeys_.Right);
            SubForm.RestKeys();
        }
    }

    /// <summary>Goes on after what the screen has asked or shown. True if that has closed it or has opened something else.</summary>
    private bool IsAnswered()
    {
        if (asked_ is not var (form, then))
        {
            return false;
        }
        asked_ = null;
        then(form);
        return !IsOnTop;
    }

    private void ReadSelected()
    {
        if (Selected is { } choice)
        {
            choice.Current = Form.select_;
        }
    }

    private void WriteSelected() => Form.select_ = Selected?.Current ?? Form.select_;
}
