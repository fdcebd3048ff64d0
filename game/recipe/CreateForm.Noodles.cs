/*
 * Runs noodle making as a state machine in processStep_. ProCookNoodles2 hands every update to the
 * method of the current step: the menu opens a choice, a choice can pass through the shop, and
 * starting leads to the machine, the result page and the way out. workNoodles_ holds the recipe
 * that is being put together; the open choice moves only select_, BrineIndex and ThickStep, and
 * DecideNoodlesChoice alone copies them into the recipe. While the machine works, noodleMaking_,
 * then couseNoodles_, then resultDialog_ become non-null in that order and tell how far the end
 * has come.
 */
namespace form;

/// <summary>Noodle making: a flour, a brine and a thickness, the machine, and the roulette for a bonus.</summary>
public partial class CreateForm
{
    /// <summary>The steps: the menu, a choice, buying what there is none of, and then the machine does its work. Over the menu lies the panel about the guests.</summary>
    private const int NOODLES_MENU = 0, NOODLES_CHOICE = 1, NOODLES_SHOP = 2, NOODLES_MAKING = 3, NOODLES_TARGET = 4;

    /// <summary>The items of the menu.</summary>
    private const int MENU_WHEAT = 0, MENU_BRINE = 1, MENU_START = 2, MENU_END = 3;

    /// <summary>The rows of the second choice.</summary>
    private const int ROW_THICK = 0, ROW_BRINE = 1;

    /// <summary>How long a choice slides in and out.</summary>
    private const int SLIDE_FRAMES = 4;

    /// <summary>
    /// Indexed by value1_, so the order must be that of the menu items; MENU_END counts them and
    /// has no hint.
    /// </summary>
    private static readonly string[] noodlesHints_ =
    [
        "麺の命である小麦を設定します。", "かん水や麺の太さを設定します。かん水によって麺のちぢれ具合が変わります。",
        "製麺を開始します。美味しい麺が出来上がるといいですね。",
    ];

    /// <summary>Events that greet the player who has made so many noodles.</summary>
    private static readonly Dictionary<int, int> noodlesGreetings_ = new()
    {
        [1] = FixEvent.EV_CREATE_NOODLES_2, [2] = FixEvent.EV_CREATE_NOODLES_3, [3] = FixEvent.EV_CREATE_NOODLES_4,
    };

    internal static readonly Screen noodlesScreen_ = new Screen<CreateForm>(TYPE_COOK_NOODLES_2)
    {
        Init = form => form.InitCookNoodles2(), Update = form => form.ProCookNoodles2(), Draw = (form, g) => form.DrawCookNoodles2(g),
        Finish = _ => BaseDataExt.EndNewMarks(apdat_.noodlesMaterialList_),
    };

    private NoodlesRecipe.WorkNoodles workNoodles_;

    /// <summary>Null until the player starts the machine.</summary>
    private NoodleMaking noodleMaking_;

    /// <summary>The choice slides in (1) or out (-1), or stands (0).</summary>
    private int slide_;

    /// <summary>The first lesson. Its <see cref="SubForm.couseNoodles_"/> is the result, as below.</summary>
    public static CreateForm TutorialCookNoodles() => new(TYPE_COOK_NOODLES_2) { tutorial_ = true };

    /// <summary>A step of making a whole bowl.</summary>
    /// <param name="obj">The event that it is made for, or null.</param>
    public static CreateForm CouseCookNoodles(object obj) => new(TYPE_COOK_NOODLES_2) { couseCreate_ = true, eventObject_ = obj };

    /// <summary>The highlighted brine, and the thickness as steps above the thinnest that the player can make.</summary>
    private ref int BrineIndex => ref value2_;
    /// <summary>
    /// Counts from 0 to ThickSteps and is no thickness type itself; ChosenThick converts it.
    /// </summary>
    private ref int ThickStep => ref value3_;

    /// <summary>
    /// How many steps below the normal thickness the player has learned, which is also the step at
    /// which the normal one stands.
    /// </summary>
    private static int ThinSteps => apdat_.player_.state_[Player.STATE_THICK_MINUS].Get();

    /// <summary>
    /// The highest step, not the number of thicknesses: with 2 thinner and 1 thicker it is 3, and
    /// the steps are 0 to 3.
    /// </summary>
    private static int ThickSteps => ThinSteps + apdat_.player_.state_[Player.STATE_THICK_PLUS].Get();

    /// <summary>
    /// With 2 thinner steps, step 0 is the normal type minus 2, step 2 the normal type and step 3
    /// the normal type plus 1. OpenNoodlesChoice does the reverse, so both must change together.
    /// </summary>
    private int ChosenThick => ThickStep - ThinSteps + NoodlesRecipe.THICK_TYPE_NORMAL;

    /// <summary>The material that the highlight of the open choice stands on; null for none.</summary>
    private NoodlesMaterial Highlighted => value1_ == MENU_WHEAT
        ? NoodlesRecipe.WorkNoodles.At(workNoodles_.wheats_, select_)
        : NoodlesRecipe.WorkNoodles.At(workNoodles_.brines_, BrineIndex);

    private void InitCookNoodles2()
    {
        // Comes first, as the menu and all the drawing read the recipe without a null check.
        workNoodles_ = new();
        ForceDraw();
        apdat_.PlayBgm(RESSND_BGM_MAKING);
        apdat_.SetExplainText(noodlesHints_[MENU_WHEAT]);
    }

    private bool ProCookNoodles2()
    {
        if (!greeted_)
        {
            // Set before anybody speaks, so that the greeting is tried only once, whether or not
            // an event runs.
            greeted_ = true;
            if (Greet(FixEvent.EV_COOK_NOODLES_TUTORIAL, noodlesGreetings_, apdat_.player_.count_[Player.COUNT_CREATE_NOODLE]))
            {
                return true;
            }
        }
        apdat_.ProExplainText();
        switch (processStep_)
        {
            case NOODLES_MENU:
                ProNoodlesMenu();
                break;
            case NOODLES_CHOICE:
                ProNoodlesChoice();
                break;
            case NOODLES_SHOP:
                ProNoodlesShop();
                break;
            case NOODLES_MAKING:
                ProNoodlesMaking();
                break;
            // The guard does the work: the panel is updated in every frame here, and only when it
            // reports that it has closed does the menu come back. While it is open no case
            // matches.
            case NOODLES_TARGET when !ProCreateTarget():
                processStep_ = NOODLES_MENU;
                break;
        }
        return true;
    }

    private void ProNoodlesMenu()
    {
        SetSoftLabel(tutorial_ ? AppData.SOFT_NONE : AppData.SOFT_MARROWBY, tutorial_ ? AppData.SOFT_NONE : AppData.SOFT_MODORU);
        ProEffectSkip();
        ProGrocer(FOOD_SHOP_TAB_NOODLE);
        // The medal page was pushed from this menu and has been left again. It is forgotten before
        // its answer is used, or the same answer would count again in the next update.
        if (dialog_ is SubForm2 { type_: TYPE_CREATE_NOODLE_ADD } boost)
        {
            dialog_ = null;
            Boost(boost.result_);
            return;
        }
        // Up adds 2 instead of taking 1 away, so the sum never gets negative: from 0 it goes to 2,
        // from 1 to 3 % 3 = 0.
        value1_ = (value1_ + (IsPushKeyRepeat(Canvas.KEY_UP) ? MENU_END - 1 : IsPushKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0)) % MENU_END;
        if (apdat_.GetExplainText() != noodlesHints_[value1_])
        {
            apdat_.SetExplainText(noodlesHints_[value1_], false);
        }
        // The step has changed already, so the same input must not reach the menu below.
        if (OpensTarget(NOODLES_TARGET))
        {
            return;
        }
        if (!IsPushSelect)
        {
            if (IsPushBack)
            {
                Pop();
            }
        }
        else if (value1_ != MENU_WHEAT && workNoodles_.Wheat == null)
        {
            // Brine and start both need a flour first; later branches can rely on one being set.
            Push("小麦が設定されていません");
        }
        else if (value1_ == MENU_START && !tutorial_ && workNoodles_.GetParam(NoodlesMaterial.PARAM_STABILITY) < 100)
        {
            // Below 100 the player may raise the chance with medals. The page stays in dialog_,
            // where the next update of the menu finds its answer. A lesson skips this and starts
            // at once.
            dialog_ = SubForm2.CreateNoodleAdd(workNoodles_);
            Push(dialog_);
        }
        else if (value1_ == MENU_START)
        {
            StartNoodles();
        }
        else
        {
            OpenNoodlesChoice();
        }
    }

    /// <summary>Starts with a better hit rate for some medals, or not at all.</summary>
    /// <param name="medals">-1 if the player went back.</param>
    private void Boost(int medals)
    {
        // Three cases: -1 leaves the menu as it is, 0 starts without a bonus, and 3 takes 3
        // medals, adds three times the ratio and saves. The ratio has to be in workNoodles_ before
        // StartNoodles hands that to the machine.
        if (medals > 0)
        {
            apdat_.player_.AddMedal(PlayerBase.MEDAL_ADD_GAME, -medals);
            workNoodles_.addRatio_ = SubForm2.NOODLE_ADD_RATIO * medals;
            apdat_.AutoSave();
        }
        if (medals >= 0)
        {
            StartNoodles();
        }
    }

    private void OpenNoodlesChoice()
    {
        (processStep_, slide_, frame_) = (NOODLES_CHOICE, 1, 0);
        int[] recipe = workNoodles_.recipe_;
        // For flour select_ is the place in the strip, and a recipe without one, which is
        // negative, starts at the first. For the other choice it is the row.
        select_ = value1_ == MENU_WHEAT ? Math.Max(recipe[NoodlesRecipe.WorkNoodles.RECIPE_WHEAT], 0) : ROW_THICK;
        BrineIndex = recipe[NoodlesRecipe.WorkNoodles.RECIPE_BRINE];
        // The reverse of ChosenThick: a normal thickness with 2 thinner steps gives step 2.
        ThickStep = recipe[NoodlesRecipe.WorkNoodles.RECIPE_THICK] - NoodlesRecipe.THICK_TYPE_NORMAL + ThinSteps;
        ResetSlipCameraValue();
        apdat_.PlaySe(RESSND_SE_PANEL_LOW);
    }

    private void ProNoodlesChoice()
    {
        if (slide_ != 0)
        {
            // Keys are ignored until the fourth frame of a slide. Then sliding out ends in the
            // menu, while sliding in leaves the choice standing.
            if (++frame_ >= SLIDE_FRAMES)
            {
                (processStep_, slide_) = (slide_ < 0 ? NOODLES_MENU : NOODLES_CHOICE, 0);
            }
            return;
        }
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_MODORU);
        if (value1_ == MENU_WHEAT)
        {
            select_ = SlipHorizontallScrollControl(workNoodles_.wheats_.Size(), CELLS_IN_VIEW, CELL_STEP, 1, select_);
        }
        else
        {
            MoveInBrineChoice();
        }
        if (IsPushSelect)
        {
            DecideNoodlesChoice();
        }
        else if (IsPushBack)
        {
            (slide_, frame_) = (-1, 0);
        }
    }

    private void MoveInBrineChoice()
    {
        if (IsPushKeyRepeat(Canvas.KEY_UP) || IsPushKeyRepeat(Canvas.KEY_DOWN))
        {
            // There are just two rows, so up and down both mean the other one.
            select_ = 1 - select_;
        }
        else if (view_.CheckTouch(GameView.ID_DRUG_CLICK))
        {
            // Dragging or touching the strip brings the keys to it as well.
            select_ = ROW_BRINE;
        }
        if (select_ == ROW_BRINE)
        {
            BrineIndex = SlipHorizontallScrollControl(workNoodles_.brines_.Size(), CELLS_IN_VIEW, CELL_STEP, 1, BrineIndex);
        }
        else if (IsPushKeyRepeat(Canvas.KEY_LEFT))
        {
            // Runs round at both ends: left of step 0 comes ThickSteps. With nothing learned both
            // are 0 and the step stays.
            ThickStep = ThickStep > 0 ? ThickStep - 1 : ThickSteps;
        }
        else if (IsPushKeyRepeat(Canvas.KEY_RIGHT))
        {
            ThickStep = ThickStep < ThickSteps ? ThickStep + 1 : 0;
        }
    }

    private void DecideNoodlesChoice()
    {
        // No material at all passes this test, since going without brine is a valid choice. One
        // that has run out leaves the recipe untouched and leads to the shop if stockFlag_ is 0,
        // or else to a message.
        if (Highlighted is { } material && material.GetNum() < 1)
        {
            if (material.stockFlag_ == 0)
            {
                processStep_ = NOODLES_SHOP;
            }
            else
            {
                Push(LT("<0>を<br>持っていません", material.GetName()));
            }
            return;
        }
        int[] recipe = workNoodles_.recipe_;
        if (value1_ == MENU_WHEAT)
        {
            recipe[NoodlesRecipe.WorkNoodles.RECIPE_WHEAT] = select_;
        }
        else
        {
            recipe[NoodlesRecipe.WorkNoodles.RECIPE_BRINE] = BrineIndex;
            recipe[NoodlesRecipe.WorkNoodles.RECIPE_THICK] = ChosenThick;
        }
        apdat_.PlaySe(RESSND_SE_PANEL_HIGH);
        (slide_, frame_) = (-1, 0);
    }

    /// <summary>Whatever is bought is chosen.</summary>
    private void ProNoodlesShop()
    {
        if (ProQuickShop(Highlighted))
        {
            // Has to come before the decision, because only the choice's own step moves the slide
            // that DecideNoodlesChoice starts. If nothing was bought, the choice simply stands
            // again.
            processStep_ = NOODLES_CHOICE;
            if (Highlighted.GetNum() > 0)
            {
                DecideNoodlesChoice();
            }
        }
    }

    private void StartNoodles()
    {
        // From here on the drawing follows the machine's phase. No step leads back to the menu,
        // and the soft keys are taken away.
        noodleMaking_ = new(workNoodles_);
        processStep_ = NOODLES_MAKING;
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_NONE);
        apdat_.SetExplainText("製麺を開始しました！おいしい麺ができるといいですね。", false);
    }

    private void ProNoodlesMaking()
    {
        ProEffectSkip();
        // The result page has been on top and was left, so its answer can be read.
        if (resultDialog_ != null)
        {
            EndNoodles();
            return;
        }
        // Several steps can run in one frame, but none after Done, even if some are left over.
        for (int i = GetEffectSteps(); i > 0 && noodleMaking_.Phase != NoodleMaking.Step.Done; i--)
        {
            noodleMaking_.Update();
        }
        if (noodleMaking_.Phase != NoodleMaking.Step.Done)
        {
            return;
        }
        if (couseNoodles_ == null)
        {
            // The noodles are taken out only once, as couseNoodles_ is then set. The event gets
            // this update for itself, and the next one opens the result page.
            couseNoodles_ = noodleMaking_.TakeOut();
            apdat_.eventList_[FixEvent.EV_NOODLE_COMP].ExeEvent(couseNoodles_.GetName());
            return;
        }
        resultDialog_ = CreateNoodlesResult(couseNoodles_, couseCreate_);
        Push(resultDialog_);
    }

    private void EndNoodles()
    {
        // 0 keeps the noodles among the player's recipes. Otherwise couseNoodles_ goes back to
        // null, so that whoever reads it as the result finds nothing.
        if (resultDialog_.result_ == 0)
        {
            apdat_.player_.noodlesRecipes_.Add(couseNoodles_);
        }
        else
        {
            couseNoodles_ = null;
        }
        Pop();
    }
}
