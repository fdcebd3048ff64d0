namespace form;

/// <summary>The topping editor: toppings from the shelf are laid on a bowl by hand, moved, turned and taken off again.</summary>
public partial class CreateForm
{
    private const int TOPPING_OVERVIEW = 0, TOPPING_SHELF = 1, TOPPING_LAY = 2, TOPPING_MOVE = 3, TOPPING_SHOP = 4, TOPPING_GAINS = 5,
        TOPPING_PAIRS = 6, TOPPING_SET = 7;

    private const int SHELF_ROWS = 2, SHELF_STEP = 47, SHELF_VIEW = 10;

    /// <summary>How long the view zooms and the panel slides, and how long a topping of a set falls.</summary>
    private const int SLIDE = 3, DROP_FRAMES = 11, DROP_INTERVAL = 2;

    internal static readonly Screen toppingScreen_ = new Screen<CreateForm>(TYPE_EDIT_TOPPING_2)
    {
        Init = form => form.InitEditTopping2(), Update = form => form.ProEditTopping2(), Draw = (form, g) => form.DrawEditTopping2(g),
        Finish = _ => BaseDataExt.EndNewMarks(apdat_.toppingList_), Touch = (form, e) => form.TouchToppings(e),
    };

    private ToppingMaterial[] shelf_;
    private ToppingArea toppingArea_;

    /// <summary>The topping that is being laid or moved. The one on the bowl stays as it is until this is put down.</summary>
    private RamenRecipe.Topping hand_;

    /// <summary>The place on the bowl of the one that is moved.</summary>
    private int held_;

    /// <summary>What the last topping has brought, and the pairings it is in.</summary>
    private ToppingGains toppingGains_;
    private ToppingPairs toppingPairing_;

    /// <summary>The whole bowl shows, not the part on which toppings lie; the panel over it is open, and was before a topping was taken.</summary>
    private bool wholeBowl_, panelOpen_ = true, panelBefore_;

    /// <summary>From the whole bowl to its middle, and from the open panel to the closed one.</summary>
    private int zoom_ = SLIDE, panelSlide_;

    /// <summary>Where a topping was just put down.</summary>
    private readonly List<(int X, int Y, int Frame)> stars_ = [];

    /// <summary>The toppings of a known set, which fall onto the bowl one after the other.</summary>
    private List<RamenRecipe.Topping> falling_;

    /// <param name="bowl">The shop's bowls, one for each kind of dish.</param>
    public static CreateForm CreateEditTopping(RamenRecipe recipe, Bowl[] bowl) => new(TYPE_EDIT_TOPPING_2) { ramenRecipe_ = recipe, bowl_ = bowl };

    /// <summary>The topping that is chosen on the shelf, or null.</summary>
    private ToppingMaterial Shelved => shelf_.ElementAtOrDefault(select_);

    private void InitEditTopping2()
    {
        foreach (var topping in apdat_.toppingList_)
        {
            topping.newDelete_ = 0;
        }
        shelf_ = [.. apdat_.toppingList_.Where(topping => topping.GetNum() > 0 || topping.stockFlag_ == 0).OrderBy(topping => topping.ramenSkil_[0][0])];
        toppingArea_ = ToppingArea.Load(ramenRecipe_.mainType_);
        RememberFigures();
        processStep_ = TOPPING_SHELF;
        apdat_.PlayBgm(RESSND_BGM_MAKING);
        ForceDraw();
    }

    private bool ProEditTopping2()
    {
        zoom_ = Math.Clamp(zoom_ + (wholeBowl_ ? -1 : 1), 0, SLIDE);
        panelSlide_ = Math.Clamp(panelSlide_ + (panelOpen_ ? -1 : 1), 0, SLIDE);
        MoveStars();
        frame_++;
        switch (processStep_)
        {
            case TOPPING_OVERVIEW:
                SetSoftLabel(AppData.SOFT_ZOOM, AppData.SOFT_NONE);
                if (IsPushSoftLabel(AppData.SOFT_ZOOM) || IsPushSelect)
                {
                    (wholeBowl_, panelOpen_) = (false, true);
                    GoTo(TOPPING_SHELF);
                }
                break;
            case TOPPING_SHELF:
                ProShelf();
                break;
            case TOPPING_LAY or TOPPING_MOVE:
                ProHand();
                break;
            case TOPPING_SHOP when ProQuickShop(Shelved):
                GoTo(TOPPING_SHELF);
                break;
            case TOPPING_GAINS:
                ProToppingGains();
                break;
            case TOPPING_PAIRS:
                ProToppingPairs();
                break;
            case TOPPING_SET:
                ProToppingSet();
                break;
        }
        return true;
    }

    private void GoTo(int step)
    {
        GoOnTo(step);
        frame_ = 0;
    }

    private void MoveStars()
    {
        for (int i = stars_.Count - 1; i >= 0; i--)
        {
            var (x, y, frame) = stars_[i];
            stars_[i] = (x, y, frame + 1);
            if (frame + 1 >= apdat_.GetEffectMaxFrame(RESEFFECT_SEB_STAR))
            {
                stars_.RemoveAt(i);
            }
        }
    }

    private void ProShelf()
    {
        var dialog = dialog_;
        dialog_ = null;
        if (dialog?.object_ is int[] pick)
        {
            LetSetFall(pick);
            return;
        }
        if (dialog is { type_: TYPE_DIALOG, result_: 0 })
        {
            Pop();
            return;
        }
        SetSoftLabel(AppData.SOFT_ZOOM, AppData.SOFT_KETTEI);
        if (!dragging_)
        {
            SlipHorizontallScrollControl(shelf_.Length, SHELF_VIEW, SHELF_STEP, SHELF_ROWS);
        }
        if (IsPushSelect && Shelved != null)
        {
            if (Shelved.GetNum() < 1 && Shelved.stockFlag_ == 0)
            {
                GoTo(TOPPING_SHOP);
            }
            else
            {
                TakeTopping();
            }
        }
        else if (IsPushSoftLabel(AppData.SOFT_KETTEI))
        {
            Pop();
        }
        else if (IsPushSoftLabel(AppData.SOFT_ZOOM))
        {
            (wholeBowl_, panelOpen_) = (true, false);
            GoTo(TOPPING_OVERVIEW);
        }
        else
        {
            ProShelfIcons();
        }
    }

    private void ProShelfIcons()
    {
        if (canvas_.CheckKeyPulse(Canvas.KEY_1))
        {
            panelOpen_ = !panelOpen_;
        }
        else if (canvas_.CheckKeyPulse(Canvas.KEY_3))
        {
            Push(CreateRamenMoveSkill(ramenRecipe_));
        }
        else if (canvas_.CheckKeyPulse(Canvas.KEY_4))
        {
            Push(CreateFoodShop(FOOD_SHOP_TAB_TOPPING));
        }
        else if (HasToppingSets && canvas_.CheckKeyPulse(Canvas.KEY_5))
        {
            Push(dialog_ = SubForm2.CreateMatometeTopping(ramenRecipe_));
        }
    }

    private static bool HasToppingSets => Screen.Of(TYPE_MATOMETE_TOPPING) != null;

    /// <summary>Takes the chosen topping off the shelf and holds it over the middle of the bowl.</summary>
    private void TakeTopping()
    {
        StopDragging();
        if (Shelved.GetNum() < 1)
        {
            return;
        }
        touchCommandCnacel_ = false;
        if (ramenRecipe_.GetToppingRestNum() < 1)
        {
            RefuseMore();
            return;
        }
        hand_ = new(Shelved.id_, toppingArea_.Width / 2, toppingArea_.Height / 2, 0, 1, 1);
        (panelBefore_, panelOpen_, gripX_, gripY_) = (panelOpen_, false, 0, 0);
        GoTo(TOPPING_LAY);
    }

    /// <summary>The first time somebody says that the bowl is full. Later there is a way out, too.</summary>
    private void RefuseMore()
    {
        var lesson = apdat_.eventList_[FixEvent.EV_TOPPING_OVER];
        if (!lesson.CheckEvent())
        {
            lesson.ExeEvent();
        }
        else
        {
            Push("もうのせられません。<br>盛りつけを終えますか", BUTTONSTR_HAI_IIE);
        }
    }

    private void ProHand()
    {
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_MODORU);
        var (x, y) = IsPushKeyRepeat(Canvas.KEY_LEFT) ? (-1, 0) : IsPushKeyRepeat(Canvas.KEY_RIGHT) ? (1, 0)
            : IsPushKeyRepeat(Canvas.KEY_UP) ? (0, -1) : IsPushKeyRepeat(Canvas.KEY_DOWN) ? (0, 1) : (0, 0);
        if (toppingArea_.Allows(hand_.x_ + x, hand_.y_ + y))
        {
            (hand_.x_, hand_.y_) = (hand_.x_ + x, hand_.y_ + y);
        }
        if (IsPushSelect)
        {
            apdat_.PlaySe(RESSND_SE_PANEL_HIGH);
            PutDown();
        }
        else if (IsPushBack)
        {
            panelOpen_ = panelBefore_;
            GoTo(TOPPING_SHELF);
        }
        else if (processStep_ == TOPPING_MOVE && canvas_.CheckKeyPulse(Canvas.KEY_3))
        {
            TakeOff();
        }
        else
        {
            TurnTopping();
        }
    }

    private void PutDown()
    {
        if (processStep_ == TOPPING_LAY && ramenRecipe_.GetToppingRestNum() < 1)
        {
            apdat_.eventList_[FixEvent.EV_TOPPING_OVER].ExeEvent();
            return;
        }
        stars_.Add((hand_.x_, hand_.y_, 0));
        if (processStep_ == TOPPING_LAY)
        {
            ShowGains(hand_.GetMaterial(), ramenRecipe_.LayTopping(hand_));
            return;
        }
        var moved = ramenRecipe_.topping_.Get(held_);
        (moved.x_, moved.y_, moved.angle_, moved.flipH_, moved.flipV_) = (hand_.x_, hand_.y_, hand_.angle_, hand_.flipH_, hand_.flipV_);
        ramenRecipe_.ToppingSort();
        GoTo(TOPPING_SHELF);
    }

    private void TakeOff()
    {
        if (ramenRecipe_.RemoveTopping(held_))
        {
            GoTo(TOPPING_SHELF);
        }
        else
        {
            Push(LT("<0>の最大数をこえ<br>外すことができません", hand_.GetMaterial().name_));
        }
    }

    private void TurnTopping()
    {
        bool turn = canvas_.CheckKeyPulse(Canvas.KEY_0) && hand_.CanTurn;
        bool mirror = !turn && canvas_.CheckKeyPulse(Canvas.KEY_1) && hand_.CanMirror;
        bool overturn = !turn && !mirror && canvas_.CheckKeyPulse(Canvas.KEY_2) && hand_.CanTurn;
        if (turn)
        {
            hand_.Turn();
        }
        else if (mirror || overturn)
        {
            hand_.Mirror(overturn);
        }
        if (turn || mirror || overturn)
        {
            apdat_.PlaySe(RESSND_SE_SASAXTU);
        }
    }

    private void ShowGains(ToppingMaterial topping, List<RamenSkill> woken)
    {
        toppingGains_ = new(topping, woken);
        GoTo(TOPPING_GAINS);
    }

    /// <summary>Skills that have woken stay until a tap.</summary>
    private void ProToppingGains()
    {
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_NONE);
        toppingGains_.Update();
        if (toppingGains_.IsOver && (toppingGains_.Woken.Count == 0 || IsPushSelect))
        {
            toppingPairing_ = new(ramenRecipe_);
            GoTo(TOPPING_PAIRS);
        }
    }

    /// <summary>So do pairings.</summary>
    private void ProToppingPairs()
    {
        toppingPairing_.Update();
        if (toppingPairing_.IsOver && (toppingPairing_.Found.Count == 0 || IsPushSelect))
        {
            ramenRecipe_.UpdateToppingComboEffect();
            panelOpen_ = panelBefore_;
            GoTo(TOPPING_SHELF);
        }
    }

    /// <param name="pick">A skill and the number of its set.</param>
    private void LetSetFall(int[] pick)
    {
        int[] set = apdat_.ramenSkillList_[pick[0]].moves_.Get(pick[1]);
        falling_ = [.. set.Select((id, i) => new RamenRecipe.Topping(id, RingX(i), RingY(i), 0, 1, 1))];
        (panelBefore_, panelOpen_) = (panelOpen_, false);
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_NONE);
        GoTo(TOPPING_SET);

        int RingX(int i) => toppingArea_.Width / 2 + (int)(Lib.Cos(45 * i - 90) * (toppingArea_.Width / 2) * 0.75f);
        int RingY(int i) => toppingArea_.Height / 2 + (int)(Lib.Sin(45 * i - 90) * (toppingArea_.Height / 2));
    }

    /// <summary>Frames since a topping of the set began to fall.</summary>
    private int GetFall(int index) => frame_ - DROP_INTERVAL * index;

    private void ProToppingSet()
    {
        for (int i = 0; i < falling_.Count; i++)
        {
            if (GetFall(i) == DROP_FRAMES)
            {
                apdat_.PlaySe(RESSND_SE_PANEL_HIGH);
                stars_.Add((falling_[i].x_, falling_[i].y_, 0));
            }
        }
        if (GetFall(falling_.Count - 1) > DROP_FRAMES)
        {
            // A skill may wake and give way to a stronger one before the last topping lies.
            List<RamenSkill> woken = [.. falling_.SelectMany(ramenRecipe_.LayTopping)];
            ShowGains(falling_[^1].GetMaterial(), [.. woken.Distinct().Where(skill => ramenRecipe_.toppingSkill_.Contains(skill))]);
        }
    }
}
