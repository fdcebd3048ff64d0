namespace form;

/// <summary>What noodle making and soup making have in common.</summary>
public partial class CreateForm
{
    /// <summary>It is a lesson: nothing else can be done meanwhile.</summary>
    public bool tutorial_;

    /// <summary>The page that shows what was made and asks whether to keep it.</summary>
    private SubForm resultDialog_;

    private bool greeted_;

    /// <summary>Whether the banner between two lessons is still to open on this one.</summary>
    private bool fadeCheck_;

    /// <summary>How many steps effects make in this frame: twice as many when the player wants them fast.</summary>
    private static int GetEffectSteps()
    {
        Lib.CheckFpsBoost();
        return Lib.GetFpsSkipNum() * (apdat_.save_.ints[AppData.SAVEI_EFFECT_SKIP] == 0 ? 2 : 1);
    }

    /// <summary>The key and icon that switch the speed of effects.</summary>
    private void ProEffectSkip()
    {
        if (canvas_.CheckKeyPulse(Canvas.KEY_2))
        {
            apdat_.save_.ints[AppData.SAVEI_EFFECT_SKIP] ^= 1;
        }
    }

    /// <summary>The panel about the people for whom noodles or a soup are made opens over the kitchen, with its icon or a key.</summary>
    /// <param name="step">The kitchen's step in which it is open.</param>
    private bool OpensTarget(int step)
    {
        if (tutorial_ || !canvas_.CheckKeyPulse(Canvas.KEY_1))
        {
            return false;
        }
        InitTarget(!couseCreate_);
        processStep_ = step;
        return true;
    }

    private void DrawTargetIcon(Graphics g)
    {
        if (!tutorial_ && Active())
        {
            g.PushOrigin(g.GetOriginX(), 0, false);
            AddIcon(g, SHORTCUT_DETAIL, 0, 0, 1);
            g.PopOrigin();
        }
    }

    protected override int GetAgreement(Customer guest) => type_ == TYPE_COOK_SOUP_2
        ? soupMaking_.Items.Count > 0 && guest.IsLikeSoup(soupMaking_.Soup) ? 2 : 0
        : (guest.ramen_[Customer.RAMEN_N_THICK] == ShownThick ? 1 : 0) + (guest.ramen_[Customer.RAMEN_N_SHAPE] == workNoodles_.GetShapeType() ? 1 : 0);

    /// <summary>The left key leads to the grocer, for whatever there is none of.</summary>
    private void ProGrocer(int tab)
    {
        if (IsPushSoftLabel(AppData.SOFT_MARROWBY))
        {
            Push(CreateFoodShop(tab));
        }
    }

    /// <summary>Whatever was made is ready: a word with light running over it.</summary>
    private static void DrawComplete(Graphics g, int x, int y, int frame)
    {
        if (Jp())
        {
            Lib.DrawSlashShining(g, apdat_.resWindow_, x, y, RESWINDOW_SEB_COMPLETE, 0, 5, Graph.Easing(0, 78, 10, frame, 100));
        }
        else
        {
            apdat_.DrawWord(g, x, y, RESWINDOW_SEB_COMPLETE);
        }
        apdat_.DrawEffect(g, x + 78, y, RESEFFECT_SEB_SHINING, frame - 10);
    }

    /// <summary>On some days a flag above that key tells of half prices.</summary>
    private void DrawSale(Graphics g, int bonus)
    {
        if (!tutorial_ && apdat_.player_.checkWeeklyBonus(bonus))
        {
            g.PushOrigin(0, 0, false);
            DrawRedTag(g, 25, GameView.GetInstance().GetGameHeight() - 15 + loopCounter_ / 12 % 2, "半額！");
            g.PopOrigin();
        }
    }

    private void DrawEffectSkip(Graphics g, int x, int y)
    {
        bool fast = apdat_.save_.ints[AppData.SAVEI_EFFECT_SKIP] == 0;
        AddTouchShortcut(g, GameView.ID_EXT_BUTTON, fast ? SHORTCUT_SKIP_ON : SHORTCUT_SKIP_OFF, x, y, 2, false);
    }

    /// <summary>Lets the banner open. True if it does.</summary>
    private bool Uncover(int mode)
    {
        if (!fadeCheck_)
        {
            return false;
        }
        fadeCheck_ = false;
        Push(CreateSceneChange(mode, 0));
        return true;
    }

    /// <summary>Runs the lesson, or whatever there is to say to somebody who has made so many before. True if somebody speaks.</summary>
    private bool Greet(int lesson, Dictionary<int, int> greetings, int made)
    {
        if (tutorial_)
        {
            return apdat_.eventList_[lesson].ExeEvent();
        }
        return greetings.TryGetValue(made, out int greeting)
            && !apdat_.eventList_[greeting].CheckEvent() && apdat_.eventList_[greeting].ExeEvent();
    }
}
