namespace game;

/// <summary>The meal, from taking the seat to leaving it.</summary>
public partial class HumanCustomer
{
    // The steps of the meal.
    private const int EAT_SET_OUT = 0, EAT_WALK = 1, EAT_SIT_DOWN = 2, EAT_CHOOSE = 3, EAT_WAIT = 4, EAT_TAKE_BOWL = 5, EAT_EAT = 6,
        EAT_DELIGHT = 7, EAT_SCORE = 8, EAT_EXP = 9, EAT_LV_UP = 10, EAT_LEAVE = 11, EAT_HAPPY = 12, EAT_FULL = 13;

    // The elements of the command after its kind and step.
    private const int MEAL_TIME = 2, MEAL_X = 3, MEAL_Y = 4, MEAL_DIR = 5, MEAL_EATEN = 6, MEAL_MOUTH = 7, MEAL_SCORE = 8, MEAL_EXP = 9,
        MEAL_RATIO = 10, MEAL_IDLE = 11, MEAL_IDLE_FRAME = 12, MEAL_IDLE_SEB = 13, MEAL_POSE = 14, MEAL_IDLE_TIME = 15, MEAL_OLD_PARAM = 16,
        MEAL_LENGTH = 19;

    private const int EAT_TIME_MAX = 401;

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
        int[] scr = NewCommand(MEAL_LENGTH);
        (scr[0], scr[MEAL_X], scr[MEAL_Y], scr[MEAL_DIR]) = (SCR_EAT_ORDER, cx, cy, dir);
        for (int i = 0; i < Customer.PARAM_END; i++)
        {
            scr[MEAL_OLD_PARAM + i] = GetModel().GetShowParam(i);
        }
        AddCommand(scr);
    }

    /// <summary>The guest sits at its table.</summary>
    public bool IsSeated() => GetFirstScript() is [SCR_EAT_ORDER, >= EAT_SIT_DOWN, ..];

    /// <summary>One run of the meal; true when it goes on at once.</summary>
    private bool Eat(int[] scr)
    {
        if (GetVisitStore() is not { } store)
        {
            return GiveUp();
        }
        if (scr[1] >= EAT_SIT_DOWN)
        {
            dir_ = scr[MEAL_DIR];
        }
        switch (scr[1])
        {
            case EAT_SET_OUT:
                AddSubMove(scr[MEAL_X], scr[MEAL_Y]);
                return Step(scr, EAT_WALK);
            case EAT_WALK:
                return WalkPoints(subScript_) && Step(scr, EAT_SIT_DOWN);
            case EAT_SIT_DOWN:
                return SitDown(scr, store);
            case EAT_CHOOSE:
                overwriteSeb_ = RESBODY_SEB_ORDER_UP + dir_;
                return Choose(scr, store);
            case EAT_WAIT:
                return WaitForBowl(scr, store);
            case EAT_TAKE_BOWL:
                return Play(RESBODY_SEB_TAKE_BOWL_UP) && Step(scr, EAT_EAT);
            case EAT_EAT:
                return EatBowl(scr, store);
            case EAT_DELIGHT:
                return React(frame_ + 1) && BeDelighted(scr, store);
            case EAT_SCORE:
                React(scr[MEAL_SCORE] >= 80 ? int.MaxValue : 0);
                return ShowScore(scr);
            case EAT_EXP:
                React(scr[MEAL_SCORE] >= 80 ? int.MaxValue : 0);
                return GainExp(scr, store);
            case EAT_LV_UP:
                React(scr[MEAL_SCORE] >= 80 ? int.MaxValue : 0);
                return ShowLvUp(scr);
            case EAT_LEAVE:
                return LeaveSeat(scr, store);
            case EAT_HAPPY:
                (overwriteSeb_, frame_) = (RESBODY_SEB_HAPPY_UP + dir_, 0);
                return ++scr[MEAL_TIME] >= 21 && Step(scr, store.IsEnemyStore() ? EAT_LEAVE : EAT_SCORE);
            default:
                return BeFull(scr, store);
        }
    }

    private static bool Step(int[] scr, int step)
    {
        (scr[1], scr[MEAL_TIME], scr[MEAL_EATEN]) = (step, 0, 0);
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

    private bool SitDown(int[] scr, StoreInfo store)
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
        return state == 2 && Step(scr, EAT_CHOOSE);
    }

    /// <summary>Buys a ticket and waits until a clerk has taken it.</summary>
    private bool Choose(int[] scr, StoreInfo store)
    {
        if (ticket_ != null && ticket_.state_ != RamenTicket.STATE_ORDER_WAIT)
        {
            Step(scr, EAT_WAIT);
            return false;
        }
        if (scr[MEAL_TIME] == 0 && !apdat_.player_.CheckEventFlag(Player.FLAG_OPEN_CREATE))
        {
            // The first guest of a new game waits until there is something to order.
            apdat_.StartEvent(FixEvent.EV_FIRST_TALK);
            return false;
        }
        if (++scr[MEAL_TIME] < 11 || ticket_ != null)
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
        }
        return GiveUp();
    }

    private bool WaitForBowl(int[] scr, StoreInfo store)
    {
        Idle(scr);
        checkTicketCount_ = (checkTicketCount_ + 1) % 100;
        if (checkTicketCount_ == 0 && !store.CheckTicket(ticket_))
        {
            return GiveUp();
        }
        if (ticket_.state_ == RamenTicket.STATE_EAT_CUSTOMER)
        {
            if (Lib.Random(101) <= 69)
            {
                SetRandomFukidashi(SERVED_BALLOONS, 20);
            }
            int charisma = RamenRecipe._getParamRank(false, ticket_.param_[3]);
            if (charisma > 0 && Lib.Random(101) < (charisma + (charisma - 1) * (charisma - 2) / 2 - 1) / 2)
            {
                AddAura();
            }
            frame_ = 0;
            Step(scr, EAT_TAKE_BOWL);
        }
        return false;
    }

    /// <summary>Sits in one of the poses, and looks around now and then.</summary>
    private void Idle(int[] scr)
    {
        const int CHOOSE = 0, SIT = 1, LOOK = 2;
        if (scr[MEAL_IDLE] == CHOOSE)
        {
            int pose = DrawPose();
            bool looks = Lib.Random(101) > 94;
            (scr[MEAL_POSE], scr[MEAL_IDLE_FRAME]) = (pose, 0);
            (scr[MEAL_IDLE], scr[MEAL_IDLE_SEB]) = looks ? (LOOK, POSES[pose][1]) : (SIT, POSES[pose][0]);
            scr[MEAL_IDLE_TIME] = looks ? 0 : Lib.GetRand(POSES[pose][3], POSES[pose][4]);
        }
        else if (scr[MEAL_IDLE] == SIT)
        {
            scr[MEAL_IDLE_FRAME] = NextFrame(apdat_.resBody_, scr[MEAL_IDLE_SEB] + dir_, scr[MEAL_IDLE_FRAME]);
            if (scr[MEAL_IDLE_FRAME] == 0 && --scr[MEAL_IDLE_TIME] <= 0)
            {
                bool looks = Lib.Random(101) <= 9;
                scr[MEAL_IDLE] = looks ? LOOK : CHOOSE;
                scr[MEAL_IDLE_SEB] = POSES[scr[MEAL_POSE]][looks ? 1 : 0];
            }
        }
        else
        {
            int look = ++scr[MEAL_IDLE_TIME] / 5;
            bool ends = look >= headFrameTable_.Length;
            scr[MEAL_IDLE_FRAME] = ends ? 0 : headFrameTable_[look];
            scr[MEAL_IDLE] = ends ? CHOOSE : LOOK;
        }
        (overwriteSeb_, frame_) = (scr[MEAL_IDLE_SEB] + dir_, scr[MEAL_IDLE_FRAME]);
    }

    private static int DrawPose()
    {
        while (true)
        {
            int pose = Lib.Random(POSES.Length);
            if (Lib.Random(101) < POSES[pose][2])
            {
                return pose;
            }
        }
    }

    private bool EatBowl(int[] scr, StoreInfo store)
    {
        if (frame_ == 0)
        {
            scr[MEAL_MOUTH] = Lib.Random(2);
        }
        bool swallowed = Play(scr[MEAL_MOUTH] == 0 ? RESBODY_SEB_EAT_UP : RESBODY_SEB_EAT_2_UP);
        int volume = ticket_.GetEatVolume();
        scr[MEAL_EATEN] += GetBite(store);
        scr[MEAL_TIME]++;
        int ratio = Lib.GetRatio(scr[MEAL_EATEN], volume);
        if (scr[MEAL_TIME] == 200 && ratio <= 49 && reviewer_ == 1)
        {
            SetRandomFukidashi(SLOW_BALLOONS, 20);
        }
        if (!swallowed || (scr[MEAL_EATEN] <= volume && scr[MEAL_TIME] < EAT_TIME_MAX))
        {
            return false;
        }
        exerciseEffect_ = 0;
        scr[MEAL_RATIO] = ratio;
        int food = volume / 100;
        food += food * store.GetStorePartsEffect(StoreParts.EFFECT_TYPE_SATIETY) / 100;
        satietyLevel_ = Math.Min(satietyLevel_ + ratio * food / 100, GetSatietyLevelMax());
        return Step(scr, store.IsEnemyStore() ? EAT_LEAVE : Rate(scr, store));
    }

    private int GetBite(StoreInfo store)
    {
        int bite = GetParam(Customer.PARAM_EAT_SPEED);
        bite += bite * store.GetStorePartsEffect(StoreParts.EFFECT_TYPE_EAT_SPEED) / 100;
        bite *= store.IsFever() ? 4 : 1;
        int table = GetTable()?.GetTableCompatiSpeed() ?? 0;
        return table > 0 ? bite * (table + 100) / 100 : bite;
    }

    private bool BeDelighted(int[] scr, StoreInfo store)
    {
        if (scr[MEAL_SCORE] >= 100 && Lib.Random(4) == 0)
        {
            frame_ = 0;
            return Step(scr, EAT_HAPPY);
        }
        return Step(scr, store.IsEnemyStore() ? EAT_LEAVE : EAT_SCORE);
    }

    private bool ShowScore(int[] scr)
    {
        if (feelingIcon_ == -1 && ++scr[MEAL_TIME] > 20)
        {
            if (reviewer_ == 0)
            {
                apdat_.player_.AddReviewPoint(scr[MEAL_SCORE]);
            }
            Step(scr, EAT_EXP);
        }
        return false;
    }

    /// <summary>The kind of guest learns from the meal, little by little; then the shop's popularity changes.</summary>
    private bool GainExp(int[] scr, StoreInfo store)
    {
        int time = scr[MEAL_TIME]++, score = scr[MEAL_SCORE];
        if (reviewer_ == 1)
        {
            int exp = Graph.Easing(0, score, 20, time + 1, 0) - Graph.Easing(0, score, 20, time, 0);
            scr[MEAL_EXP] += Math.Max(exp, 0);
            if (exp > 0 && GetModel().AddExp(exp) > 0)
            {
                scr[1] = EAT_LV_UP;
                scr[MEAL_EATEN] = 0;
                return true;
            }
        }
        if (scr[MEAL_TIME] > 20 || reviewer_ == 0)
        {
            store.AddScore(score);
            store.AddStoreParamPopular(score + ticket_.param_[0] / 100 * score / 100);
            Step(scr, reviewer_ == 1 && satietyLevel_ >= GetSatietyLevelMax() ? EAT_FULL : EAT_LEAVE);
        }
        return false;
    }

    private bool ShowLvUp(int[] scr)
    {
        scr[MEAL_EATEN] = NextFrame(apdat_.resGame_, RESGAME_SEB_CUSTOMER_LV_UP, scr[MEAL_EATEN]);
        if (scr[MEAL_EATEN] != 0)
        {
            return false;
        }
        apdat_.AddLvupPopup(this, scr[MEAL_OLD_PARAM], scr[MEAL_OLD_PARAM + 1], scr[MEAL_OLD_PARAM + 2]);
        apdat_.player_.AddResearchPoint(LV_UP_GET_POINT);
        scr[1] = EAT_EXP;
        return true;
    }

    private bool LeaveSeat(int[] scr, StoreInfo store)
    {
        (overwriteSeb_, frame_) = (RESBODY_SEB_SIT_UP + dir_, 0);
        if (sideTicket_.Size() > 0)
        {
            return false;
        }
        if (feelingIcon_ != -1 || fukidashiNo_ != -1)
        {
            overwriteSeb_ = RESBODY_SEB_REACT_UP + dir_;
            return false;
        }
        if (store.GetMyChair(id_) is not { } chair)
        {
            return GiveUp();
        }
        if (ticket_ != null && chair.emptyBowl_ is { } bowl)
        {
            (bowl[ShopChip.Chair.EMPTY_RATIO], bowl[ShopChip.Chair.EMPTY_SOUP]) = (scr[MEAL_RATIO], ticket_.GetSoupFeatureIndex());
        }
        int state = Bounce(chair);
        if (state > 0)
        {
            overwriteSeb_ = -1;
        }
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

    private bool BeFull(int[] scr, StoreInfo store)
    {
        React(0);
        if (scr[MEAL_TIME] == 0)
        {
            if (!store.IsMainShop() && !apdat_.CheckEvent(FixEvent.EV_SATIETY_GUEST))
            {
                apdat_.StartEvent(FixEvent.EV_SATIETY_GUEST);
            }
            SetRandomFukidashi(FULL_BALLOONS, 20);
        }
        if (++scr[MEAL_TIME] >= 21)
        {
            apdat_.player_.AddResearchPoint(1);
            Step(scr, EAT_LEAVE);
        }
        return false;
    }

    /// <summary>Served a side dish: it is eaten before the bowl.</summary>
    /// <param name="index">Its place among the side orders.</param>
    public void InsertCommandEatSideMenu(int index) => script_.InsertElementAt(Command(SCR_EAT_SIDE_MENU, 0, 0, index, 0), 0);

    private bool EatSideMenu(int[] scr)
    {
        if (GetVisitStore() is not { } store || !Lib.CheckLength(sideTicket_, scr[3]) || !sideTicket_.ElementAt(scr[3]).IsRecive())
        {
            return GiveUp();
        }
        SideTicket side = sideTicket_.ElementAt(scr[3]);
        bool food = side.GetModel().mainType_ == SideMenu.MAIN_TYPE_FOOD;
        if (scr[1] == 0)
        {
            if (store.GetMyChair(id_) is not { } chair)
            {
                return GiveUp();
            }
            (scr[1], scr[4], frame_) = (1, chair.dir_, 0);
        }
        dir_ = scr[4];
        if (scr[1] == 1)
        {
            if (Play(food ? RESBODY_SEB_FOOD_UP : RESBODY_SEB_DRINK_UP))
            {
                scr[1] = 2;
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
        RemoveSide(scr[3]);
        FinishCommand();
        return true;
    }

    /// <summary>Removes a side order that is eaten; those behind it move up, also for the commands that name them.</summary>
    private void RemoveSide(int index)
    {
        sideTicket_.RemoveElementAt(index);
        foreach (int[] command in script_)
        {
            if (command[0] == SCR_EAT_SIDE_MENU && command[3] > index)
            {
                command[3]--;
            }
        }
    }
}
