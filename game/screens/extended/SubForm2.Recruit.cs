/*
 * Lets the player pick a rank of recruitment and passes the chosen template, with the bowl and
 * event given at creation, to the employment list. Each update first checks that the waiting room
 * has space; if not, the screen gives way to the dismissal form, which explains the problem and
 * offers the way to the waiting room. Ranks that were drawn are marked in newDelete_, and closing
 * the screen makes them count as seen.
 */
namespace form;

/// <summary>Where new clerks come from: the player chooses how good they shall be.</summary>
public partial class SubForm2
{
    private const int RECRUIT_STEP = 33, RECRUITS_IN_VIEW = 4;

    internal static readonly Screen recruitScreen_ = new Screen<SubForm2>(TYPE_EMPLOYMENT_RECRUIT)
    {
        Init = form => form.InitEmploymentRecruit(), Update = form => form.ProEmploymentRecruit(),
        Draw = (form, g) => form.DrawEmploymentRecruit(g), Finish = _ => FinishEmploymentRecruit(),
    };

    internal static readonly Screen fullRoomScreen_ = new Screen<SubForm2>(TYPE_DISMISSAL) { Update = form => form.ProDismissal() };

    /// <summary>
    /// Filled by Init and indexed by select_; the order differs from clerkCreateList_, so don't use
    /// an index of one for the other.
    /// </summary>
    private List<ClerkCreate> templates_;

    /// <param name="recipe">The bowl of the event, or null.</param>
    /// <param name="eventType">The event that they are wanted for; -1 for none.</param>
    public static SubForm2 CreateEmploymentRecruit(RamenRecipe recipe, int eventType) =>
        new(TYPE_EMPLOYMENT_RECRUIT) { ramenRecipe_ = recipe, value1_ = eventType };

    /// <summary>There is no room for another clerk.</summary>
    public static SubForm2 CreateDisMissal() => new(TYPE_DISMISSAL);

    /// <summary>The best come first.</summary>
    private void InitEmploymentRecruit()
    {
        // The marks are cleared before the first drawing, so that only rows shown during this
        // visit lose their "new" sign.
        Array.ForEach(apdat_.clerkCreateList_, template => template.newDelete_ = 1);
        // Templates with find_ 1 are left out, and the rest is turned round, which puts the last
        // of clerkCreateList_ on top.
        templates_ = [.. apdat_.clerkCreateList_.Where(template => template.find_ != 1).Reverse()];
    }

    private static void FinishEmploymentRecruit()
    {
        // The right side of the assignment is evaluated completely before anything is stored, so
        // new_ still depends on the old newDelete_ although both change at once. Hidden templates
        // keep their new_, as their mark was never set to 0.
        foreach (var template in apdat_.clerkCreateList_)
        {
            (template.new_, template.newDelete_) = (template.newDelete_ == 0 ? (sbyte)1 : template.new_, 1);
        }
    }

    private bool ProEmploymentRecruit()
    {
        formMan_.DrawAllForms();
        // Checked in every update and not only on opening, because the room may have filled up
        // through the forms opened from here.
        if (!apdat_.player_.IsAddWaitingRoom())
        {
            Pop();
            Push(CreateDisMissal());
            return true;
        }
        // When the event runs, the keys of this update are ignored.
        if (apdat_.eventList_[FixEvent.EV_EVENT_EMPORY_CLERK].ExeEvent())
        {
            return true;
        }
        SlipScrollControl(templates_.Count, RECRUITS_IN_VIEW, RECRUIT_STEP);
        if (IsPushSelect && select_ < templates_.Count)
        {
            Push(CreateEmploymentList(templates_[select_], ramenRecipe_, value1_));
        }
        else if (canvas_.CheckKeyPulse(Canvas.KEY_1) && !apdat_.player_.takeClerk_.IsEmpty())
        {
            Push(CreateBuyTakeClerk());
        }
        else if (IsPushBack)
        {
            Pop();
        }
        return true;
    }

    private void DrawEmploymentRecruit(Graphics g)
    {
        DrawWindow(g, 150, 172, 0, 0, "店員募集");
        apdat_.DrawBox(g, 7, 24, 134, 140);
        foreach (var (row, top) in DrawRows(g, 0, 28, 137, RECRUITS_IN_VIEW * RECRUIT_STEP, RECRUIT_STEP, templates_.Count, RECRUITS_IN_VIEW))
        {
            var template = templates_[row];
            Lib.DrawTag(g, 11, top + 1, 122, RECRUIT_STEP - 2, row == select_ ? Palette.Amber : Palette.Hinoki);
            apdat_.resCom_.DrawSeb(g, 20, top + 8, RESCOM_SEB_GRADE, template.id_);
            DrawMiddle(g, "ランク募集", 34, top + 6, 78, 18, AppData.COLOR_FONT_BLACK);
            DrawNew(g, 3, top, template.new_ == 0);
            // Remembered for FinishEmploymentRecruit; the sign itself stays visible until the
            // screen is closed.
            template.newDelete_ = 0;
            AddTouchSlipClick(g, 11, top + 1, 122, RECRUIT_STEP - 2, Tv(GameView.VALUE_SELECT, row), true);
        }
        if (!apdat_.player_.takeClerk_.IsEmpty())
        {
            DrawSelectBox(g, "", 8, 176, 133, 27, 0, true, false, Click(GameView.KEYID_1));
            DrawMiddle(g, "過去の店員雇用は<br>こちら", 12, 178, 125, 23, AppData.COLOR_FONT_BLACK, 1);
        }
    }

    /// <summary>Advises to let somebody go, and leads to the waiting room.</summary>
    private bool ProDismissal()
    {
        formMan_.DrawAllForms();
        // Three passes through this method: the talk, then the question while dialog_ is still
        // null, then the answer. The question has to be in dialog_ by the third pass, or it would
        // be asked again.
        if (processStep_ == 0)
        {
            processStep_ = 1;
            Push(MakeTalkForm(
                Talk.TYPE_OPERATOR, "控室が満員でこれ以上雇うことができません。\t控室から店員を<co=255,0,0>解雇</co>しましょう", ""));
        }
        else if (dialog_ == null)
        {
            Push("控室に移動しますか", BUTTONSTR_HAI_IIE);
        }
        else
        {
            Pop();
            // 0 is the first button, yes; any other result just closes the form.
            if (dialog_.result_ == 0)
            {
                Push(CreateWaitingRoom(false, false));
            }
        }
        return true;
    }
}
