/*
 * Leads the player through noodles, soup and ramen by opening one cooking form per step and
 * waiting until it closes. On each update TakeMade first moves the closed form's result out of
 * dialog_ into couseNoodles_ or couseSoup_; then processStep_ picks the next form, which is given
 * those results. ProTutorial also puts a scene change before each kitchen.
 */
namespace form;

/// <summary>The cooking lesson, and the way through all three kitchens to a bowl of one's own. Both only open one screen after the other.</summary>
public partial class SubForm
{
    private const int LESSON_NOODLES = 0, LESSON_SOUP = 1, LESSON_RAMEN = 2, LESSON_END = 3;

    internal static readonly Screen tutorialScreen_ = new Screen<SubForm>(TYPE_TUTORIAL)
    {
        RightKey = AppData.SOFT_NONE, Update = form => form.ProTutorial(),
    };

    internal static readonly Screen couseScreen_ = new Screen<SubForm>(TYPE_COUSE_CREATE)
    {
        RightKey = AppData.SOFT_NONE, Update = form => form.ProCouseCreate(),
    };

    /// <summary>Takes what was made in the last kitchen; false when the player came back without anything.</summary>
    private bool TakeMade()
    {
        // Each case clears dialog_, so a result is taken once. No dialog, or one of another type,
        // counts as success; the first update gets through that way.
        switch (dialog_)
        {
            case { type_: TYPE_COOK_SOUP_2 } made:
                couseSoup_ = made.couseSoup_;
                dialog_ = null;
                return couseSoup_ != null;
            case { type_: TYPE_COOK_NOODLES_2 } made:
                couseNoodles_ = made.couseNoodles_;
                dialog_ = null;
                return couseNoodles_ != null;
            default:
                dialog_ = null;
                return true;
        }
    }

    private bool ProTutorial()
    {
        if (!TakeMade())
        {
            return Pop();
        }
        if (processStep_ == LESSON_END)
        {
            EndLesson();
            return true;
        }
        // value1_ splits a step over two updates: at 0 the scene change opens, at 1 the kitchen
        // does. processStep_ rises only with the kitchen, so both belong to the same step.
        if (value1_ == 0)
        {
            value1_ = 1;
            Push(CreateSceneChange(SCENE_CHANGE_MODE_NOODLES + processStep_, Lib.NO));
            return true;
        }
        value1_ = 0;
        dialog_ = processStep_ switch
        {
            LESSON_NOODLES => CreateForm.TutorialCookNoodles(),
            LESSON_SOUP => CreateForm.TutorialCookSoup(couseNoodles_),
            _ => CreateForm.TutorialCookRamen(couseNoodles_, couseSoup_),
        };
        processStep_++;
        Push(dialog_);
        return true;
    }

    /// <summary>The first bowl goes straight onto the shop's menu.</summary>
    private void EndLesson()
    {
        var player = apdat_.player_;
        // This form is popped before the event runs, so that the Pop can't hit anything the event
        // opens.
        Pop();
        if (value2_ == 0 && player.ramenRecipe_.Size() > 0)
        {
            player.mainShopMap_.stores_.ElementAt(0).AddMenu(player.ramenRecipe_.ElementAt(0));
            player.ramenRecipe_.RemoveElementAt(0);
        }
        apdat_.eventList_[value2_ == 0 ? FixEvent.EV_TUTORIAL_END : FixEvent.EV_HOMEMADE_RAMEN].ExeEvent();
    }

    private bool ProCouseCreate()
    {
        if (!TakeMade())
        {
            return Pop();
        }
        switch (processStep_++)
        {
            case LESSON_NOODLES:
                dialog_ = CreateForm.CouseCookNoodles(eventObject_);
                break;
            case LESSON_SOUP:
                dialog_ = CreateForm.CouseCookSoup(couseNoodles_, eventObject_);
                break;
            case LESSON_RAMEN:
                // dialog_ stays null here, so with mode_ 1 the next update passes TakeMade, finds
                // step 3 and pops. In other modes Pop follows at once.
                var cooking = CreateForm.CouseCookRamen(couseNoodles_, couseSoup_, mode_ == 1 ? this : null, eventObject_);
                Push(cooking);
                return mode_ == 1 || Pop();
            default:
                return Pop();
        }
        Push(dialog_);
        return true;
    }
}
