namespace form;

/// <summary>What noodle making and soup making have in common.</summary>
public partial class CreateForm
{
    /// <summary>It is a lesson: nothing else can be done meanwhile.</summary>
    public bool tutorial_;

    /// <summary>The page that shows what was made and asks whether to keep it.</summary>
    private SubForm resultDialog_;

    private bool greeted_;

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

    /// <summary>The left key leads to the grocer, for whatever there is none of.</summary>
    private void ProGrocer(int tab)
    {
        if (IsPushSoftLabel(AppData.SOFT_MARROWBY))
        {
            Push(CreateFoodShop(tab));
        }
    }

    /// <summary>On some days a flag above that key tells of half prices.</summary>
    private void DrawSale(Graphics g, int bonus)
    {
        if (!tutorial_ && apdat_.player_.checkWeeklyBonus(bonus))
        {
            g.PushOrigin(0, 0, false);
            apdat_.resWindow_.DrawSeb(g, 25, GameView.GetInstance().GetGameHeight() - 15 + loopCounter_ / 12 % 2, RESWINDOW_SEB_HALF_PRICE);
            g.PopOrigin();
        }
    }

    private void DrawEffectSkip(Graphics g, int x, int y)
    {
        bool fast = apdat_.save_.ints[AppData.SAVEI_EFFECT_SKIP] == 0;
        AddTouchShortcut(g, GameView.ID_EXT_BUTTON, fast ? SHORTCUT_SKIP_ON : SHORTCUT_SKIP_OFF, x, y, 2, false);
    }

    /// <summary>Runs the lesson, or whatever there is to say to somebody who has made so many before. True if somebody speaks.</summary>
    private bool Greet(int lesson, Dictionary<int, int> greetings, int count)
    {
        if (tutorial_)
        {
            return apdat_.eventList_[lesson].ExeEvent();
        }
        return greetings.TryGetValue(apdat_.player_.count_[count], out int greeting)
            && !apdat_.eventList_[greeting].CheckEvent() && apdat_.eventList_[greeting].ExeEvent();
    }
}
