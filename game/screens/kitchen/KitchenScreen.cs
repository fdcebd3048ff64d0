namespace form;

/// <summary>
/// Somebody stands in the kitchen: the counter is the picture, the cabinet at its right holds what there is to choose from. Upright the
/// picture is above and the cabinet below it.
/// </summary>
/// <param name="isLesson">Nothing else can be done meanwhile.</param>
/// <param name="opensBanner">The banner between two lessons is still to open here.</param>
/// <param name="occasion">The rally, festival or board for which something is made, or null.</param>
internal abstract partial class KitchenScreen(int type, bool isLesson = false, bool opensBanner = false, object? occasion = null) : Screen(type)
{
    /// <summary>How much faster everything cooks when the player wants that.</summary>
    private const int HURRY = 4;

    private KitchenStage? stage_;
    private bool greeted_, isHurried_, opensBanner_ = opensBanner;

    internal override bool IsScene => true;

    protected KitchenStage Stage => stage_!;

    protected static Player Player => Hub.player_;

    /// <summary>Frames since the screen opened.</summary>
    protected int Frame => Form.loopCounter_;

    protected bool IsLesson => isLesson;

    protected object? Occasion => occasion;

    /// <summary>How many steps effects make in this frame: twice as many when the player wants them fast.</summary>
    protected static int Pace
    {
        get
        {
            Lib.CheckFpsBoost();
            return Lib.GetFpsSkipNum() * (IsFast ? 2 : 1);
        }
    }

    protected static bool IsFast
    {
        get => Hub.save_.ints[AppData.SAVEI_EFFECT_SKIP] == 0;
        set => Hub.save_.ints[AppData.SAVEI_EFFECT_SKIP] = value ? 0 : 1;
    }

    protected override void Begin()
    {
        Form.ForceDraw();
        stage_ = new();
    }

    protected override void End() => stage_?.Dispose();

    /// <summary>Lets the banner between two lessons open, then whoever has something to say to somebody who has made so many before. True if one of them does.</summary>
    protected bool Welcome(int banner, int lesson, Dictionary<int, int> greetings, int made)
    {
        if (opensBanner_)
        {
            opensBanner_ = false;
            Show(new BannerScreen(banner));
            return true;
        }
        if (greeted_)
        {
            return false;
        }
        greeted_ = true;
        // Whoever has thrown his first noodles away was done with the lessons before that of the soup.
        if (IsLesson || Hub.CheckEvent(FixEvent.EV_HOMEMADE_RAMEN) && !Hub.CheckEvent(lesson))
        {
            return Hub.eventList_[lesson].ExeEvent();
        }
        return greetings.TryGetValue(made, out int greeting) && !Hub.eventList_[greeting].CheckEvent() && Hub.eventList_[greeting].ExeEvent();
    }

    /// <summary>Something has run out. Whoever got his last piece as a gift can't buy more until a shop sells it.</summary>
    protected void BuyMore(CookMaterial goods, Action? then = null)
    {
        if (goods.stockFlag_ == 0)
        {
            AskToBuy(goods, then);
        }
        else
        {
            Say("今は売っていません");
        }
    }

    /// <summary>The main key of the cabinet was pressed.</summary>
    protected bool PressedMain => Pressed(Canvas.KEY_SOFT2);

    /// <summary>How many steps cooking makes in this frame. One press on "faster" lasts to the end: neither mouse nor controller can hold that key.</summary>
    protected int CookingSteps()
    {
        isHurried_ |= Enter || PressedMain;
        return isHurried_ ? HURRY * Pace : Pace;
    }
}
