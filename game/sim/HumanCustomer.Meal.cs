namespace game;

/// <summary>The meal, from taking the seat to leaving it.</summary>
public partial class HumanCustomer
{
    private const int EAT_TIME_MAX = 401;

    /// <summary>The steps in which somebody still waits whom nobody can serve, and whom a busy shop hasn't served by night.</summary>
    private const int HOPELESS_WAIT = 600, NIGHT_WAIT = 20_000;

    /// <summary>Counts the runs between two looks at the order.</summary>
    private int checkTicketCount_;

    /// <summary>The poses of those who wait for their bowl: {animation, the same looking around, chance, shortest, longest}.</summary>
    private static readonly int[][] POSES =
    [
        [RESBODY_SEB_SIT_UP, RESBODY_SEB_SIT_LOOK_UP, 80, 60, 100], [RESBODY_SEB_DOZE_UP, RESBODY_SEB_DOZE_LOOK_UP, 5, 5, 10],
        [RESBODY_SEB_IDLE_UP, RESBODY_SEB_IDLE_UP, 15, 1, 5],
    ];

    /// <summary>Where someone looks who looks around.</summary>
    private static readonly int[] headFrameTable_ = [0, 1, 0, 2, 0];

    public void AddCommandEatOrder(int cx, int cy, int dir)
    {
        int[] command = NewCommand(Meal.LENGTH);
        command[0] = SCR_EAT_ORDER;
        var meal = new Meal(command);
        (meal.X, meal.Y, meal.Direction) = (cx, cy, dir);
        for (int i = 0; i < Customer.PARAM_END; i++)
        {
            meal.OldAbility(i) = GetModel().GetShowParam(i);
        }
        AddCommand(command);
    }

    /// <summary>The guest sits at its table.</summary>
    public bool IsSeated() => GetFirstScript() is [SCR_EAT_ORDER, >= Meal.SIT_DOWN, ..];

    /// <summary>One run of the meal; true when it goes on at once.</summary>
    private bool Eat(Meal meal)
    {
        if (GetVisitStore() is not { } store)
        {
            return GiveUp();
        }
        if (meal.Step >= Meal.SIT_DOWN)
        {
            dir_ = meal.Direction;
        }
        switch (meal.Step)
        {
            case Meal.SET_OUT:
                AddSubMove(meal.X, meal.Y);
                return Step(meal, Meal.WALK);
            case Meal.WALK:
                return WalkPoints(subScript_) && Step(meal, Meal.SIT_DOWN);
            case Meal.SIT_DOWN:
                return SitDown(meal, store);
            case Meal.CHOOSE:
                overwriteSeb_ = RESBODY_SEB_ORDER_UP + dir_;
                return Choose(meal, store);
            case Meal.WAIT:
                return WaitForBowl(meal, store);
            case Meal.TAKE_BOWL:
                return Play(RESBODY_SEB_TAKE_BOWL_UP) && Step(meal, Meal.EAT);
            case Meal.EAT:
                return EatBowl(meal, store);
            case Meal.DELIGHT:
                return React(frame_ + 1) && BeDelighted(meal);
            case Meal.SHOW_SCORE or Meal.GAIN_EXP or Meal.LEVEL_UP:
                React(meal.Score >= 80 ? int.MaxValue : 0);
                return meal.Step == Meal.SHOW_SCORE ? ShowScore(meal) : meal.Step == Meal.GAIN_EXP ? GainExp(meal, store) : ShowLvUp(meal);
            case Meal.LEAVE:
                return LeaveSeat(meal, store);
            case Meal.HAPPY:
                (overwriteSeb_, frame_) = (RESBODY_SEB_HAPPY_UP + dir_, 0);
                return ++meal.Time >= 21 && Step(meal, Meal.SHOW_SCORE);
            default:
                return BeFull(meal, store);
        }
    }

    private static bool Step(Meal meal, int step)
    {
        (meal.Step, meal.Time, meal.Eaten) = (step, 0, 0);
        return true;
    }

    private bool GiveUp()
    {
        GoHomeCustomer(GO_HOME_STATE_LINE_OVER);
        return false;
    }

    /// <summary>Shows the next frame of a seated animation; true when it begins again.</summary>
    private bool Play(int seb)
    {
        overwriteSeb_ = seb + dir_;
        frame_ = NextFrame(apdat_.resBody_, overwriteSeb_, frame_);
        return frame_ == 0;
    }

    /// <summary>Shows a frame of the reaction, whose last one is the happy face; true when that is reached.</summary>
    private bool React(int frame)
    {
        overwriteSeb_ = RESBODY_SEB_REACT_UP + dir_;
        int last = apdat_.resBody_.seb[overwriteSeb_].maxFrame_ - 1;
        frame_ = Math.Min(frame, last);
        return frame_ == last;
    }

    /// <summary>The seat gives a little when someone sits down or gets up.</summary>
    /// <returns>0 in the first half, 1 in the second, 2 at the end.</returns>
    private int Bounce(ShopChip.Chair chair)
    {
        int state = chair.Process();
        (drawAddX_, drawAddY_) = state == 2 ? (0, 0) : (chair.addX_, chair.addY_);
        return state;
    }

    private bool SitDown(Meal meal, StoreInfo store)
    {
        if (store.GetMyChair(id_) is not { } chair)
        {
            return GiveUp();
        }
        int state = Bounce(chair);
        if (state > 0)
        {
            (overwriteSeb_, frame_) = (RESBODY_SEB_SIT_UP + dir_, 0);
        }
        return state == 2 && Step(meal, Meal.CHOOSE);
    }

    /// <summary>Buys a ticket and waits until a clerk has taken it.</summary>
    private bool Choose(Meal meal, StoreInfo store)
    {
        if (ticket_ != null && Ticket.state_ != RamenTicket.STATE_ORDER_WAIT)
        {
            Step(meal, Meal.WAIT);
            return false;
        }
        if (meal.Time == 0 && !apdat_.player_.CanCook)
        {
            // The first guest of a new game waits until there is something to order.
            apdat_.player_.WelcomeFirstGuest();
            return false;
        }
        if (ticket_ != null)
        {
            return WaitsInVain(meal, store) && GiveUp();
        }
        if (++meal.Time < 11)
        {
            return false;
        }
        if (store.CheckBuyMenu(this))
        {
            ticket_ = new RamenTicket(this, store);
            store.order_.AddElement(ticket_);
            return false;
        }
        if (store.IsSetMenu())
        {
            SetRandomFukidashi(NOTHING_TO_BUY_BALLOONS, 20);
            store.MissSale(this);
        }
        return GiveUp();
    }

    private bool WaitForBowl(Meal meal, StoreInfo store)
    {
        Idle(meal);
        checkTicketCount_ = (checkTicketCount_ + 1) % 100;
        // What stands before him is on no list any more.
        if (Ticket.state_ == RamenTicket.STATE_EAT_CUSTOMER)
        {
            if (Lib.Chance(70))
            {
                SetRandomFukidashi(Ticket.mainType_ == RamenRecipe.MAIN_TYPE_HIYASHI ? CHILLED_BALLOONS : SERVED_BALLOONS, 20);
            }
            int charisma = RamenRecipe._getParamRank(false, Ticket.param_[3]);
            if (charisma > 0 && Lib.Chance((charisma + (charisma - 1) * (charisma - 2) / 2 - 1) / 2))
            {
                AddAura();
            }
            frame_ = 0;
            Step(meal, Meal.TAKE_BOWL);
            return false;
        }
        bool isForgotten = checkTicketCount_ == 0 && !store.CheckTicket(Ticket);
        return (isForgotten || WaitsInVain(meal, store)) && GiveUp();
    }

    /// <summary>Nobody cooks or nobody serves, or it is night and for ages nothing has come: the night would wait for this guest for ever.</summary>
    private static bool WaitsInVain(Meal meal, StoreInfo store)
    {
        bool isHopeless = !store.IsEnemyStore() && store.GetMissingStaff() != null;
        return (isHopeless || apdat_.IsNightTime()) && ++meal.Time > (isHopeless ? HOPELESS_WAIT : NIGHT_WAIT);
    }

    /// <summary>Sits in one of the poses, and looks around now and then.</summary>
    private void Idle(Meal meal)
    {
        const int CHOOSE = 0, SIT = 1, LOOK = 2;
        if (meal.Idle == CHOOSE)
        {
            int pose = DrawPose();
            bool looks = !Lib.Chance(95);
            (meal.Pose, meal.IdleFrame) = (pose, 0);
            (meal.Idle, meal.IdleSeb) = looks ? (LOOK, POSES[pose][1]) : (SIT, POSES[pose][0]);
            meal.IdleTime = looks ? 0 : Lib.GetRand(POSES[pose][3], POSES[pose][4]);
        }
        else if (meal.Idle == SIT)
        {
            meal.IdleFrame = NextFrame(apdat_.resBody_, meal.IdleSeb + dir_, meal.IdleFrame);
            if (meal.IdleFrame == 0 && --meal.IdleTime <= 0)
            {
                bool looks = Lib.Chance(10);
                meal.Idle = looks ? LOOK : CHOOSE;
                meal.IdleSeb = POSES[meal.Pose][looks ? 1 : 0];
            }
        }
        else
        {
            int look = ++meal.IdleTime / 5;
            bool ends = look >= headFrameTable_.Length;
            meal.IdleFrame = ends ? 0 : headFrameTable_[look];
            meal.Idle = ends ? CHOOSE : LOOK;
        }
        (overwriteSeb_, frame_) = (meal.IdleSeb + dir_, meal.IdleFrame);
    }

    private static int DrawPose()
    {
        while (true)
        {
            int pose = Lib.Random(POSES.Length);
            if (Lib.Chance(POSES[pose][2]))
            {
                return pose;
            }
        }
    }

    private bool EatBowl(Meal meal, StoreInfo store)
    {
        if (frame_ == 0)
        {
            meal.Mouth = Lib.Random(2);
        }
        bool swallowed = Play(meal.Mouth == 0 ? RESBODY_SEB_EAT_UP : RESBODY_SEB_EAT_2_UP);
        int volume = Ticket.GetEatVolume();
        meal.Eaten += GetBite(store);
        meal.Time++;
        meal.Ratio = Lib.GetRatio(meal.Eaten, volume);
        if (meal.Time == 200 && meal.Ratio <= 49 && reviewer_ == 1)
        {
            SetRandomFukidashi(SLOW_BALLOONS, 20);
        }
        if (!swallowed || (meal.Eaten <= volume && meal.Time < EAT_TIME_MAX))
        {
            return false;
        }
        exerciseEffect_ = 0;
        int food = volume / 100;
        food += food * store.GetStorePartsEffect(StoreParts.EFFECT_TYPE_SATIETY) / 100;
        satietyLevel_ = Math.Min(satietyLevel_ + meal.Ratio * food / 100, GetSatietyLevelMax());
        return Step(meal, store.IsEnemyStore() ? Meal.LEAVE : Rate(meal, store));
    }

    private int GetBite(StoreInfo store)
    {
        int bite = GetParam(Customer.PARAM_EAT_SPEED);
        bite += bite * store.GetStorePartsEffect(StoreParts.EFFECT_TYPE_EAT_SPEED) / 100;
        bite *= store.IsFever() ? 4 : 1;
        int table = GetTable()?.GetTableCompatiSpeed() ?? 0;
        return table > 0 ? bite * (table + 100) / 100 : bite;
    }

    private bool BeDelighted(Meal meal)
    {
        if (meal.Score >= 100 && Lib.Random(4) == 0)
        {
            frame_ = 0;
            return Step(meal, Meal.HAPPY);
        }
        return Step(meal, Meal.SHOW_SCORE);
    }

    private bool ShowScore(Meal meal)
    {
        if (feelingIcon_ == -1 && ++meal.Time > 20)
        {
            if (reviewer_ == 0)
            {
                apdat_.player_.AddReviewPoint(meal.Score);
            }
            Step(meal, Meal.GAIN_EXP);
        }
        return false;
    }

    /// <summary>The kind of guest learns from the meal, little by little; then the shop's popularity changes.</summary>
    private bool GainExp(Meal meal, StoreInfo store)
    {
        int time = meal.Time++, score = meal.Score;
        if (reviewer_ == 1)
        {
            int exp = Graph.Easing(0, score, 20, time + 1, 0) - Graph.Easing(0, score, 20, time, 0);
            meal.Exp += Math.Max(exp, 0);
            if (exp > 0 && GetModel().AddExp(exp) > 0)
            {
                meal.Step = Meal.LEVEL_UP;
                meal.Eaten = 0;
                return true;
            }
        }
        if (meal.Time > 20 || reviewer_ == 0)
        {
            store.AddScore(score);
            store.AddStoreParamPopular(score + Ticket.param_[0] / 100 * score / 100);
            Step(meal, reviewer_ == 1 && satietyLevel_ >= GetSatietyLevelMax() ? Meal.FULL : Meal.LEAVE);
        }
        return false;
    }

    private bool ShowLvUp(Meal meal)
    {
        meal.Eaten = NextFrame(apdat_.resGame_, RESGAME_SEB_CUSTOMER_LV_UP, meal.Eaten);
        if (meal.Eaten != 0)
        {
            return false;
        }
        apdat_.AddLvupPopup(this, meal.OldAbility(0), meal.OldAbility(1), meal.OldAbility(2));
        apdat_.player_.AddResearchPoint(LV_UP_GET_POINT);
        meal.Step = Meal.GAIN_EXP;
        return true;
    }

    private bool LeaveSeat(Meal meal, StoreInfo store)
    {
        (overwriteSeb_, frame_) = (RESBODY_SEB_REACT_UP + dir_, 0);
        if (sideTicket_.Size() > 0)
        {
            return WaitsInVain(meal, store) && GiveUp();
        }
        if (feelingIcon_ != -1 || fukidashiNo_ != -1)
        {
            return false;
        }
        if (store.GetMyChair(id_) is not { } chair)
        {
            return GiveUp();
        }
        if (ticket_ != null && chair.emptyBowl_ is { } bowl)
        {
            (bowl[ShopChip.Chair.EMPTY_RATIO], bowl[ShopChip.Chair.EMPTY_SOUP]) = (meal.Ratio, Ticket.GetSoupFeatureIndex());
            store.mayHaveEmptyBowls_ = true;
        }
        int state = Bounce(chair);
        overwriteSeb_ = state > 0 ? -1 : RESBODY_SEB_SIT_UP + dir_;
        if (state < 2)
        {
            return false;
        }
        foreach (HumanClerk clerk in store.clerk_)
        {
            if (!clerk.IsSleeping() && clerk.fukidashiNo_ == -1)
            {
                clerk.SetRandomFukidashi(GOODBYE_BALLOONS, 10);
            }
        }
        AddCommand(Command(SCR_GO_HOME_CUSTOMER));
        FinishCommand();
        return true;
    }

    private bool BeFull(Meal meal, StoreInfo store)
    {
        React(0);
        if (meal.Time == 0)
        {
            if (!store.IsMainShop())
            {
                apdat_.StartFirst(FixEvent.EV_SATIETY_GUEST);
            }
            SetRandomFukidashi(FULL_BALLOONS, 20);
        }
        if (++meal.Time >= 21)
        {
            apdat_.player_.AddResearchPoint(1);
            Step(meal, Meal.LEAVE);
        }
        return false;
    }

    /// <summary>Served a side dish: it is eaten before the bowl.</summary>
    /// <param name="index">Its place among the side orders.</param>
    public void InsertCommandEatSideMenu(int index) => script_.InsertElementAt(Command(SCR_EAT_SIDE_MENU, 0, 0, index, 0), 0);

    private bool EatSideMenu(SideMeal meal)
    {
        if (GetVisitStore() is not { } store || !Lib.CheckLength(sideTicket_, meal.Place) || !sideTicket_.ElementAt(meal.Place).IsRecive())
        {
            return GiveUp();
        }
        SideTicket side = sideTicket_.ElementAt(meal.Place);
        bool food = side.GetModel().mainType_ == SideMenu.MAIN_TYPE_FOOD;
        if (meal.Step == SideMeal.BEGINS)
        {
            if (store.GetMyChair(id_) is not { } chair)
            {
                return GiveUp();
            }
            (meal.Step, meal.Direction, frame_) = (SideMeal.EATS, chair.dir_, 0);
        }
        dir_ = meal.Direction;
        if (meal.Step == SideMeal.EATS)
        {
            if (Play(food ? RESBODY_SEB_FOOD_UP : RESBODY_SEB_DRINK_UP))
            {
                meal.Step = SideMeal.PUTS_DOWN;
            }
            return false;
        }
        bool end = Play(food ? RESBODY_SEB_FOOD_END_UP : RESBODY_SEB_DRINK_END_UP);
        if (apdat_.resBody_.seb[overwriteSeb_].GetSprite(frame_, 0)?[Seb.SP_TEX_ID] == -99)
        {
            side.empty_ = 0;
        }
        if (!end)
        {
            return false;
        }
        sideAdd_ += side.GetModel().GetFlavor();
        RemoveSide(meal.Place);
        FinishCommand();
        return true;
    }

    /// <summary>Removes a side order that is eaten; those behind it move up, also for the commands that name them.</summary>
    private void RemoveSide(int index)
    {
        sideTicket_.RemoveElementAt(index);
        foreach (int[] command in script_)
        {
            if (command[0] == SCR_EAT_SIDE_MENU && new SideMeal(command) is var meal && meal.Place > index)
            {
                meal.Place--;
            }
        }
    }
}
