namespace form;

/// <summary>A way through the kitchens, one after the other. It shows nothing itself.</summary>
internal abstract class KitchenTour : Screen
{
    /// <summary>The steps of the form.</summary>
    protected const int NOODLES = 0, SOUP = 1, BOWL = 2, END = 3;

    protected KitchenTour(int type) : base(type) => RightKey = AppData.SOFT_NONE;

    /// <summary>Opens a kitchen and takes over what was made there. Who comes back without anything has had enough.</summary>
    protected void Visit(Screen screen)
    {
        Form.GoOnTo(Form.processStep_ + 1);
        Show(screen, kitchen =>
        {
            bool isSoup = kitchen.type_ == SubForm.TYPE_COOK_SOUP_2;
            (Form.couseNoodles_, Form.couseSoup_) = isSoup ? (Form.couseNoodles_, kitchen.couseSoup_) : (kitchen.couseNoodles_, Form.couseSoup_);
            if ((isSoup ? (object?)Form.couseSoup_ : Form.couseNoodles_) == null)
            {
                BreakOff();
            }
        });
    }

    protected virtual void BreakOff() => Close();
}

/// <summary>The cooking lessons. A noren rises before each kitchen.</summary>
/// <param name="isFirst">The first lesson of all is about the bowl alone; later one's own noodles and soup are made too.</param>
internal sealed class LessonScreen(bool isFirst = true) : KitchenTour(SubForm.TYPE_TUTORIAL)
{
    private bool isUncovered_;

    protected override void Begin() => Form.GoOnTo(isFirst ? BOWL : NOODLES);

    protected override void Update()
    {
        int step = Form.processStep_;
        if (step == END)
        {
            // Whoever has thrown his noodles away has no new bowl.
            if (!isFirst)
            {
                Show(BowlPageScreen.OfferToSell(Hub.player_.ramenRecipe_.LastElement()));
            }
            Finish();
            return;
        }
        isUncovered_ = !isUncovered_;
        if (isUncovered_)
        {
            Show(new BannerScreen(SubForm.SCENE_CHANGE_MODE_NOODLES + step, falls: true));
            return;
        }
        switch (step)
        {
            case NOODLES:
                Visit(new NoodleScreen(isLesson: true));
                break;
            case SOUP:
                Visit(new SoupScreen(isLesson: true));
                break;
            default:
                Form.GoOnTo(END);
                Show(new BowlScreen(Form.couseNoodles_, Form.couseSoup_, isLesson: true));
                break;
        }
    }

    /// <summary>Whoever throws his first noodles away hears nevertheless how a bowl is sold.</summary>
    protected override void BreakOff() => Finish();

    /// <summary>The first bowl goes straight onto the shop's menu.</summary>
    private void Finish()
    {
        var player = Hub.player_;
        Close();
        if (isFirst && player.ramenRecipe_.Size() > 0)
        {
            var bowl = player.ramenRecipe_.LastElement();
            player.ramenRecipe_.RemoveElement(bowl);
            player.GetMainShopInfo().AddMenu(bowl);
        }
        else
        {
            // The next one may wait in stock, and the menu's button has its mark until it is pressed again.
            Hub.save_.ints[AppData.SAVEI_COCO_TOUCH_00] = 0;
        }
        Hub.StartEvent(isFirst ? FixEvent.EV_TUTORIAL_END : FixEvent.EV_HOMEMADE_RAMEN);
        if (isFirst && player.GetMainShopInfo().FindTooDifficult() != null)
        {
            // A great topping from another region is more than the first cook can do.
            Hub.StartFirst(FixEvent.EV_FIRST_DIFFICLUT_MENU);
        }
    }
}

/// <summary>Noodles, a soup and a bowl are made in a row: for the player's stock, or for whoever asked for one.</summary>
/// <param name="isAsked">Somebody asked for it, and finds it as the form's <see cref="SubForm.couseRamen_"/>.</param>
/// <param name="occasion">The rally, festival or board for which it is made, or null.</param>
internal sealed class WholeBowlScreen(bool isAsked = false, object? occasion = null) : KitchenTour(SubForm.TYPE_COUSE_CREATE)
{
    /// <summary>Noodles and soup are the player's as each is made.</summary>
    internal override bool MayLeave => true;

    protected override void Update()
    {
        switch (Form.processStep_)
        {
            case NOODLES:
                Visit(new NoodleScreen(leadsOn: true, occasion: occasion));
                break;
            case SOUP:
                Visit(new SoupScreen(leadsOn: true, noodles: Form.couseNoodles_, occasion: occasion));
                break;
            case BOWL:
                Form.GoOnTo(END);
                var kitchen = new BowlScreen(Form.couseNoodles_, Form.couseSoup_, receiver: isAsked ? Form : null, occasion: occasion);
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
