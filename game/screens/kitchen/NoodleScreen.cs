namespace form;

/// <summary>
/// Noodles: a flour, a brine and a thickness are chosen; the machine kneads and cuts, and a light runs round its lamps for a bonus. Where it
/// stops is drawn beforehand, so keys only hurry it.
/// </summary>
/// <param name="leadsOn">A soup and a bowl are made next.</param>
internal sealed partial class NoodleScreen(bool isLesson = false, bool leadsOn = false, object? occasion = null)
    : KitchenScreen(SubForm.TYPE_COOK_NOODLES_2, isLesson, occasion: occasion)
{
    private const int FLOUR = 0, BRINE = 1, THICKNESS = 2, PARTS = 3, INFO = 0, SHOP = 1, SPEED = 2;

    private static readonly string[] buttonNames_ = ["情報", "買い物", "はやさ"];

    /// <summary>Events that greet the player who has made so many noodles.</summary>
    private static readonly Dictionary<int, int> greetings_ = new()
    {
        [1] = FixEvent.EV_CREATE_NOODLES_2, [2] = FixEvent.EV_CREATE_NOODLES_3, [3] = FixEvent.EV_CREATE_NOODLES_4,
    };

    private readonly Choice parts_ = new(PARTS), shelf_ = new(4) { ChoosesFirst = true, IsFree = true }, buttons_ = new(buttonNames_.Length) { IsQuiet = true };
    private readonly Amount thickness_ = new(0) { Stops = true };

    private NoodlesRecipe.WorkNoodles noodles_ = null!;

    /// <summary>Null until the machine starts.</summary>
    private NoodleMaking? making_;
    private NoodlesRecipe? made_;

    /// <summary>Enter leads from part to part first, and starts the machine after the last one.</summary>
    internal override int MainKey => making_ != null || Part == THICKNESS && (thickness_.HasFocus || !GameView.ShowsKeys) ? 1 : -1;

    internal override bool MayLeave => made_ != null || base.MayLeave;

    private static int ThinSteps => Player.state_[Player.STATE_THICK_MINUS].Get();

    private static int ThickSteps => ThinSteps + Player.state_[Player.STATE_THICK_PLUS].Get();

    private int Part => parts_.Current;

    /// <summary>What there is to choose from for the open part.</summary>
    private Vector<NoodlesMaterial?> Goods => Part == FLOUR ? noodles_.wheats_ : noodles_.brines_;

    /// <summary>The same for the shelf.</summary>
    private NoodlesMaterial?[] shelved_ = [];

    /// <summary>The part whose goods are there.</summary>
    private int shown_;

    private ref int Chosen => ref noodles_.recipe_[Part == FLOUR ? NoodlesRecipe.WorkNoodles.RECIPE_WHEAT : NoodlesRecipe.WorkNoodles.RECIPE_BRINE];

    protected override void Begin()
    {
        base.Begin();
        noodles_ = new();
        thickness_.Value = ThinSteps;
        Focus = shelf_;
        ShowPart();
        Hub.PlayOn(RESSND_BGM_MAKING);
    }

    protected override void End()
    {
        MarkedData.EndNewMarks(Hub.noodlesMaterialList_);
        base.End();
    }

    protected override void Update()
    {
        if (Welcome(SubForm.SCENE_CHANGE_MODE_NOODLES, FixEvent.EV_COOK_NOODLES_TUTORIAL, greetings_, Player.count_[Player.COUNT_CREATE_NOODLE]))
        {
            return;
        }
        if (making_ != null)
        {
            Make(making_);
        }
        else
        {
            Choose();
        }
    }

    private void Choose()
    {
        SetKeys(IsLesson ? AppData.SOFT_NONE : AppData.SOFT_MODORU, AppData.SOFT_KAISI);
        parts_.Move(PARTS);
        if (Part != shown_)
        {
            ShowPart();
        }
        if (Part == THICKNESS)
        {
            thickness_.Move(ThickSteps);
            noodles_.recipe_[NoodlesRecipe.WorkNoodles.RECIPE_THICK] = thickness_.Value - ThinSteps + NoodlesRecipe.THICK_TYPE_NORMAL;
        }
        else
        {
            shelf_.Move(Goods.Size());
            TakeShelved();
        }
        buttons_.Move(buttonNames_.Length);
        if (buttons_.IsPressed)
        {
            Open(buttons_.Current);
            LookBackAt(Part == THICKNESS ? thickness_ : shelf_);
        }
        else if (parts_.IsPressed)
        {
            // A card only opens; what there is to choose lies below it.
            Focus = Part == THICKNESS ? thickness_ : shelf_;
        }
        else if (shelf_.IsPressed || thickness_.IsPressed)
        {
            Decide();
        }
        else if (PressedSoft(AppData.SOFT_KAISI) && !BuysMissing())
        {
            Start();
        }
        else if (Back)
        {
            Close();
        }
    }

    private void ShowPart()
    {
        shown_ = Part;
        if (Part != THICKNESS)
        {
            int chosen = Math.Max(Chosen, 0);
            shelved_ = [.. Goods];
            shelf_.Reset();
            (shelf_.Count, shelf_.Current) = (Goods.Size(), chosen);
            // What is marked and has run out is bought by one tap.
            shelf_.Tapped = shelved_.ElementAtOrDefault(chosen)?.GetNum() < 1 ? chosen : -1;
        }
    }

    /// <summary>Whatever is marked on the shelf is chosen, if there is any of it.</summary>
    private void TakeShelved()
    {
        if (NoodlesRecipe.WorkNoodles.At(Goods, shelf_.Current) is not { } material ? Part == BRINE : material.GetNum() > 0)
        {
            Chosen = shelf_.Current;
        }
    }

    /// <summary>What is marked on the shelf but has run out is bought first, so that nothing else goes into the noodles. True if it has.</summary>
    private bool BuysMissing()
    {
        if (Part == THICKNESS || shelved_.ElementAtOrDefault(shelf_.Current) is not { } material || material.GetNum() > 0)
        {
            return false;
        }
        BuyMore(material, TakeShelved);
        return true;
    }

    /// <summary>Enter leads from one part to the next, and after the last one the machine starts.</summary>
    private void Decide()
    {
        if (BuysMissing())
        {
            return;
        }
        if (Part == THICKNESS)
        {
            Start();
            return;
        }
        Hub.PlaySe(RESSND_SE_PANEL_HIGH);
        parts_.Current++;
        ShowPart();
        Focus = Part == THICKNESS ? thickness_ : shelf_;
        // A second half of the press would take the first thing there.
        BeginPage();
    }

    private void Open(int button)
    {
        switch (button)
        {
            case INFO:
                Show(new KitchenInfoScreen(isSoup: false));
                break;
            case SHOP when !IsLesson:
                Show(new GrocerScreen(), _ => noodles_.LeaveOutSold());
                break;
            case SPEED:
                IsFast = !IsFast;
                break;
        }
    }

    private void Start()
    {
        if (noodles_.Wheat == null)
        {
            parts_.Current = FLOUR;
            ShowPart();
            Say("粉をえらんでください");
        }
        else if (!IsLesson && noodles_.GetParam(NoodlesMaterial.PARAM_STABILITY) < 100)
        {
            Show(new NoodleBoostScreen(noodles_), answer => Boost(answer.result_));
        }
        else
        {
            Boost(0);
        }
    }

    /// <summary>Starts with a better hit rate for some medals, or not at all.</summary>
    /// <param name="medals">-1 if the player went back.</param>
    private void Boost(int medals)
    {
        if (medals < 0 || !Pay(new(Medals: medals)))
        {
            return;
        }
        if (medals > 0)
        {
            noodles_.addRatio_ = NoodleBoostScreen.RATIO * medals;
            ZanvoService.Count("noodle");
            ZanvoService.Count($"noodle{medals}");
        }
        making_ = new(noodles_);
        SetKeys(AppData.SOFT_SAIGOHE, AppData.SOFT_HAYAKU);
    }

    private void Make(NoodleMaking making)
    {
        bool toTheEnd = PressedSoft(AppData.SOFT_SAIGOHE);
        for (int i = toTheEnd ? int.MaxValue : CookingSteps(); i > 0 && making.Phase != NoodleMaking.Step.Done; i--)
        {
            int lamp = making.LitCell;
            making.Update();
            if (making.Phase == NoodleMaking.Step.Spin && lamp != making.LitCell && !toTheEnd)
            {
                Hub.PlaySe(RESSND_SE_GACHA_NAIL_HIT_00);
            }
        }
        if (making.Phase != NoodleMaking.Step.Done)
        {
            return;
        }
        SetKeys(AppData.SOFT_NONE, AppData.SOFT_NONE);
        if (made_ == null)
        {
            Form.couseNoodles_ = made_ = making.TakeOut();
            Player.noodlesRecipes_.Add(made_);
            Hub.eventList_[FixEvent.EV_NOODLE_COMP].ExeEvent(made_.GetName());
        }
        else if (Form.Active())
        {
            Show(new NoodlesPageScreen(made_, leadsOn: leadsOn), answer => Keep(answer.result_ == 0));
        }
    }

    /// <summary>It is the player's as soon as it is made, until he throws it away.</summary>
    private void Keep(bool keeps)
    {
        if (!keeps)
        {
            Form.couseNoodles_ = null;
            Player.noodlesRecipes_.RemoveElement(made_!);
        }
        Close();
    }
}
