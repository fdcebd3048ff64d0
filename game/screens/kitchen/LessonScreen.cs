namespace form;

/// <summary>A way through the kitchens, one after the other. It shows nothing itself.</summary>
internal abstract class KitchenTour : Screen
{
    /// <summary>The steps of the form. Lessons may begin at a later one.</summary>
    protected const int NOODLES = 0, SOUP = 1, BOWL = 2, END = 3;

    protected KitchenTour(int type) : base(type) => RightKey = AppData.SOFT_NONE;

    /// <summary>Opens a kitchen and takes over what was made there. Who comes back without anything has had enough.</summary>
    protected void Visit(CreateForm kitchen)
    {
        Form.GoOnTo(Form.processStep_ + 1);
        Show(kitchen, _ =>
        {
            bool isSoup = kitchen.type_ == SubForm.TYPE_COOK_SOUP_2;
            (Form.couseNoodles_, Form.couseSoup_) = isSoup ? (Form.couseNoodles_, kitchen.couseSoup_) : (kitchen.couseNoodles_, Form.couseSoup_);
            if ((isSoup ? (object?)Form.couseSoup_ : Form.couseNoodles_) == null)
            {
                Close();
            }
        });
    }
}

/// <summary>The cooking lessons. A noren rises before each kitchen.</summary>
/// <param name="isFirst">The first lesson of all; later one's own noodles and soup are made too.</param>
internal sealed class LessonScreen(bool isFirst = true) : KitchenTour(SubForm.TYPE_TUTORIAL)
{
    private bool isUncovered_;

    protected override void Update()
    {
        int step = Form.processStep_;
        if (step == END)
        {
            Finish();
            return;
        }
        isUncovered_ = !isUncovered_;
        if (isUncovered_)
        {
            Show(SubForm.CreateSceneChange(SubForm.SCENE_CHANGE_MODE_NOODLES + step, Lib.NO));
            return;
        }
        switch (step)
        {
            case NOODLES:
                Visit(CreateForm.TutorialCookNoodles());
                break;
            case SOUP:
                Visit(CreateForm.TutorialCookSoup(Form.couseNoodles_));
                break;
            default:
                Form.GoOnTo(END);
                Show(CreateForm.TutorialCookRamen(Form.couseNoodles_, Form.couseSoup_));
                break;
        }
    }

    /// <summary>The first bowl goes straight onto the shop's menu.</summary>
    private void Finish()
    {
        var player = Hub.player_;
        Close();
        if (isFirst && player.ramenRecipe_.Size() > 0)
        {
            player.mainShopMap_.stores_.ElementAt(0).AddMenu(player.ramenRecipe_.ElementAt(0));
            player.ramenRecipe_.RemoveElementAt(0);
        }
        Hub.eventList_[isFirst ? FixEvent.EV_TUTORIAL_END : FixEvent.EV_HOMEMADE_RAMEN].ExeEvent();
    }
}

/// <summary>Noodles, a soup and a bowl are made in a row: for the player's stock, or for whoever asked for one.</summary>
/// <param name="isAsked">Somebody asked for it.</param>
internal sealed class WholeBowlScreen(bool isAsked = false) : KitchenTour(SubForm.TYPE_COUSE_CREATE)
{
    /// <summary>Noodles and soup are the player's as each is made.</summary>
    internal override bool MayLeave => true;

    protected override void Update()
    {
        switch (Form.processStep_)
        {
            case NOODLES:
                Visit(CreateForm.CouseCookNoodles(Form.eventObject_));
                break;
            case SOUP:
                Visit(CreateForm.CouseCookSoup(Form.couseNoodles_, Form.eventObject_));
                break;
            case BOWL:
                Form.GoOnTo(END);
                var kitchen = CreateForm.CouseCookRamen(Form.couseNoodles_, Form.couseSoup_, isAsked ? Form : null, Form.eventObject_);
                if (!isAsked)
                {
                    Close();
                }
                Show(kitchen);
                break;
            default:
                Close();
                break;
        }
    }
}
