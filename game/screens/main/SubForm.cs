namespace form;

/// <summary>
/// A window or screen over the main screen. Its type says which: <see cref="Screen"/> tells how to add one. One file a screen;
/// what only one screen needs stands there, under names of its own.
/// </summary>
public partial class SubForm : MyFormBase
{
    /// <summary>How many updates the keys rest when a screen or its step has changed, so that one press doesn't act on both.</summary>
    private const int KEY_REST = 2;

    /// <summary>After so many frames a window hangs still.</summary>
    private const int IN_PLACE = 10;

    private static int oldType_ = -1, oldProcessStep_ = -1, skipKeyFrame_;

    private readonly Screen? screen_;

    /// <summary>Nothing is drawn before the first update.</summary>
    private bool untilActiveHide_ = true;

    public SubForm(int type) : base(AppData.FORMID_SUB) => (type_, screen_) = (type, Screen.Of(type)?.For(this));

    /// <summary>Shows a screen that was made with arguments of its own.</summary>
    public SubForm(Screen screen) : base(AppData.FORMID_SUB) => (type_, screen_) = (screen.Type, screen.On(this));

    /// <summary>The player has seen it, so that its keys say what it does.</summary>
    internal bool HasShown => !untilActiveHide_;

    /// <summary>It is drawn, maybe under somebody who speaks before the player could press anything there.</summary>
    internal bool IsSeen => forceDraw_ || HasShown;

    /// <summary>What the form shows. Only a type that the game doesn't know has none.</summary>
    public Screen Screen => screen_!;

    public override bool MayLeave => screen_?.MayLeave ?? true;

    public override bool HidesKeys => screen_?.HidesKeys == true;

    public override bool UsesWholeView => screen_ != null;

    /// <summary>Whoever only says or asks something leaves soon.</summary>
    public override bool CoversDesk => screen_?.CoversDesk != false && type_ is not (TYPE_TALK or TYPE_DIALOG or TYPE_EVENT or TYPE_GET_EVENT or TYPE_LOW_COST_DIALOG);

    public override bool Init()
    {
        base.Init();
        screen_?.DoBegin();
        SetSoftlabel();
        return true;
    }

    public override bool Update() => Update(true);

    /// <param name="flag">Moves the animations on that all screens share.</param>
    public bool Update(bool flag)
    {
        base.Update();
        untilActiveHide_ = false;
        if (IsBesideTown && apdat_.frmGame_.OpenByButton())
        {
            if (!screen_!.IsSaid || apdat_.LeadsToQuestion)
            {
                apdat_.SpeakLater();
            }
            else
            {
                apdat_.EndSpeech();
            }
            return Pop();
        }
        if (wait_ > 0)
        {
            formMan_.DrawAllForms();
            if (--wait_ > 0)
            {
                return true;
            }
        }
        loopCounter_ = (loopCounter_ + 1) % int.MaxValue;
        if (flag)
        {
            SharedAnimations.MoveInWindows();
        }
        Drag(picture_.Glide());
        GuardKeys();
        if (screen_ == null)
        {
            // What the game can't show yet mustn't stop it.
            return Pop();
        }
        screen_.DoStep();
        if (screen_.TellsNews)
        {
            if (newsBanner_ == null)
            {
                NewsBannerActive();
            }
            NewsBannerRun();
        }
        newsBanner_?.Update();
        return true;
    }

    public override void Draw(Graphics g) => Draw(g, true);

    /// <param name="current">False when another form draws this one as a part of it.</param>
    public void Draw(Graphics g, bool current)
    {
        base.Draw(g);
        if (IsVisible(current))
        {
            screen_?.DoDraw(g);
            if (IsBesideTown)
            {
                apdat_.frmGame_.DrawButtons(g);
            }
            g.SetOrigin(0, 0);
            g.ClearClip();
            newsBanner_?.Draw(g);
        }
    }

    public override bool Finish()
    {
        if (formMan_ == null)
        {
            // The program ends in the frame in which it was opened: it never began.
            return true;
        }
        base.Finish();
        screen_?.DoEnd();
        offScreen_?.Dispose();
        offScreen_ = null;
        if (formMan_.GetForm(0) is GameForm game)
        {
            game.ComeBack();
        }
        Lib.InitFpsBoost();
        return true;
    }

    /// <summary>The captions that belong to the type.</summary>
    public void SetSoftlabel()
    {
        if (IsBesideTown)
        {
            SetSoftLabel(AppData.SOFT_MENU, AppData.SOFT_SPEED);
            JoystickYKeycode = Noren.Host.Key.Tab;
        }
        else
        {
            SetSoftLabel(screen_?.LeftKey ?? 0, screen_?.RightKey ?? 0);
        }
    }

    /// <summary>Another one like it has hung there until now: it is seen at once, and needn't drop from the cloth or slide into view.</summary>
    internal SubForm InPlace()
    {
        untilActiveHide_ = false;
        update_ = draw_ = IN_PLACE;
        return this;
    }

    /// <summary>Draws the form even when another one covers it.</summary>
    public void ForceDraw() => forceDraw_ = true;

    /// <summary>A menu can be touched below another one, and what lies below menus stays visible.</summary>
    public bool IsMenu() => type_ is TYPE_MAIN_MENU or TYPE_MAIN_SUB_MENU;

    /// <summary>It lies over another screen.</summary>
    public override bool CheckMainWindow() => false;

    public override string ToString() => $"SubForm:{type_},{processStep_}";

    /// <summary>What becomes of a bowl that is too hard for a cook.</summary>
    public const string TOO_HARD = "難しくて、味は四分の一です";

    /// <summary>Why a bowl can't be cooked well.</summary>
    /// <param name="flag">It is too hard at all; else it takes more skill.</param>
    public static string GetDifficultText(bool flag, int value) => flag
        ? LT("<co=255,0,0>難しくて</co>うまく調理できません") : LT("<co=25,25,255>調理</co>が<co=255,0,0><0></co>以上必要です", value);

    /// <summary>What a cook lacks for a bowl.</summary>
    public static string GetDifficultText(Clerk cook, int value) =>
        LT("<0>さんには<co=25,25,255>調理</co>が<co=255,0,0><1></co>必要です", $"{cook.GetShortName()}\t{value}");

    /// <summary>Goes to another step without a rest for keys and touches: a drag goes on there.</summary>
    protected internal void GoOnTo(int step) => processStep_ = oldProcessStep_ = step;

    /// <summary>Nothing lies over it but people who explain it.</summary>
    private bool IsTalkedAbout()
    {
        int above = formMan_.GetFormsNum() - 1;
        while (above > 0 && formMan_.GetForm(above) is SubForm { type_: TYPE_TALK })
        {
            above--;
        }
        return formMan_.GetForm(above) == this;
    }

    private bool IsVisible(bool current)
    {
        if (forceDraw_)
        {
            return true;
        }
        if (untilActiveHide_ || wait_ > 0)
        {
            return false;
        }
        return !current || IsMenu() || Active() || IsBelowMenus() || IsTalkedAbout();
    }

    /// <summary>Whether only menus lie above the form.</summary>
    private bool IsBelowMenus()
    {
        int i = formMan_.GetFormsNum() - 1;
        while (i >= 0 && formMan_.GetForm(i) is SubForm form && form.IsMenu())
        {
            i--;
        }
        return i >= 0 && formMan_.GetForm(i) == this;
    }

    /// <summary>Lets the keys rest, so that the press that has just acted does nothing else.</summary>
    internal static void RestKeys() => skipKeyFrame_ = KEY_REST;

    /// <summary>A form that another one shows as its part has its keys from there.</summary>
    private void GuardKeys()
    {
        if (parent_ != null)
        {
            return;
        }
        if (type_ != oldType_ || processStep_ != oldProcessStep_)
        {
            (oldType_, oldProcessStep_, skipKeyFrame_) = (type_, processStep_, KEY_REST);
        }
        if (skipKeyFrame_ > 0)
        {
            skipKeyFrame_--;
            canvas_.ClearKeyBuffer();
        }
    }
}
