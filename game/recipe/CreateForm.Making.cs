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
