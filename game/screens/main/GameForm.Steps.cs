namespace form;

/// <summary>A frame of the main screen, and the steps of the simulation that it holds.</summary>
public partial class GameForm
{
    /// <summary>Seconds of peace before somebody speaks of soul points.</summary>
    private const int POINTS_WAIT = 15;

    /// <summary>More steps from closing time to the morning: some while the last guests finish their bowls, many in the dark when nobody is left to watch.</summary>
    private const int LATE_STEPS = 4, NIGHT_STEPS = 8;

    /// <summary>The longer the last guests take, the faster time passes: by one more step after so many frames.</summary>
    private const int HURRY = 15, MOST_LATE_STEPS = 32;

    /// <summary>Seconds after which what a guest has brought along gets less.</summary>
    private const int GUEST_STEP = FriendInfo.SALE_TIME / 3;

    private bool reserveSave_;
    private long highSpeedCounter_, invitationFriendTime_;

    /// <summary>For how long the night has been waiting for the last guests.</summary>
    private int lateFrames_;

    /// <summary>Whose arrival the player has seen.</summary>
    private FriendInfo? guest_;

    public override bool Update()
    {
        Player.updateDatasFlag_ = true;
        if (fadeFrame_ == FADE_FRAMES && OpenDueScreen())
        {
            return true;
        }
        base.Update();
        dialog_ = null;
        if (reserveSave_)
        {
            reserveSave_ = false;
            apdat_.SaveGame(true, false);
        }
        if (fadeFrame_ < FADE_FRAMES)
        {
            fadeFrame_++;
            PlayBGM();
            return true;
        }
        // It may open a screen, behind which a fade would stand still and leave the town dark.
        ZanvoService.GetInstance().friend_.UpdatePlayTime();
        if (OpenBySoftKey())
        {
            return true;
        }
        if (ShowsNews && !NewsWait)
        {
            apdat_.UpdataPopup(isMoveOnState());
        }
        if (ShowsBanners)
        {
            gains_.Update(IsBannerFree && !Player.HasRoulette);
        }
        SharedAnimations.MoveInTown();
        int steps = CountSteps();
        if (OpenBySideButton())
        {
            return true;
        }
        Player.GetMuseumAllPoplar(true);
        for (int i = 0; i < steps && Active() && Step(i); i++)
        {
        }
        if (focus_ != null)
        {
            // The slip tells about him. In a large town others reach levels so often that he would hardly ever have his turn.
            apdat_.TellLevelsOnlyOf(focus_);
        }
        // By now somebody may have come to speak, who isn't heard in silence.
        PlayBGM();
        CoolDownDrag();
        loopCounter_ = (loopCounter_ + 1) % int.MaxValue;
        return true;
    }

    /// <summary>The festival's music, the shop's, or none from when the shop's lights go out until midnight, unless a page is open.</summary>
    public void PlayBGM()
    {
        if (Player.fes_ != null)
        {
            apdat_.PlayFestivalMusic(Player.fes_);
        }
        else if (Active() && apdat_.IsNightTimeStart() && apdat_.IsHumanCustomerHomeState() && isMoveOnState())
        {
            apdat_.PlayBgm(-1);
        }
        else
        {
            apdat_.PlayShopMusic(Player.GetRegion());
        }
    }

    /// <summary>Time goes on in the town while a road covers it.</summary>
    /// <returns>False when something there wants the player's attention. The road has to make way for it, and comes back afterwards.</returns>
    public bool PassTimeBehind()
    {
        int forms = formMan_.GetFormsNum(), steps = CountSteps();
        for (int i = 0; i < steps && isMoveOnState() && !isCalledFromRoad_; i++)
        {
            Step(i);
            isCalledFromRoad_ = formMan_.GetFormsNum() != forms;
        }
        return !isCalledFromRoad_;
    }

    private bool OpenBySoftKey()
    {
        if (IsOneTooMany)
        {
            return false;
        }
        if (IsPushSoftLabel(AppData.SOFT_MENU))
        {
            return Open(new MainMenuScreen());
        }
        if (apdat_.IsPushSoftLabel(AppData.SOFT_SPEED, state_ == STATE_MAIN ? 1 << GameView.KEYID_SPEED : 0))
        {
            apdat_.save_.ints[AppData.SAVEI_GAME_SPEED] ^= 1;
            // A second half of the press would take that back.
            FormManager.GetInstance().BeginPage();
        }
        return false;
    }

    /// <summary>How many steps this frame gets: more on slow machines, at the player's wish, and at night.</summary>
    private int CountSteps()
    {
        Lib.CheckFpsBoost();
        int steps = Lib.GetFpsSkipNum();
        if (state_ == STATE_MAIN)
        {
            steps += apdat_.save_.ints[AppData.SAVEI_GAME_SPEED] == 1 ? 1 : 0;
            CountHighSpeed();
            steps += Player.IsHighSpeedMode() ? 1 : 0;
        }
        bool night = isMoveOnState() && apdat_.IsNightTime();
        if (night)
        {
            lateFrames_ = apdat_.IsHumanCustomerHomeState() ? 0 : lateFrames_ + 1;
            steps += lateFrames_ == 0 ? NIGHT_STEPS : Math.Min(LATE_STEPS + lateFrames_ / HURRY, MOST_LATE_STEPS);
        }
        foreach (int[] item in Player.useItem_)
        {
            steps += apdat_.itemList_[item[0]] is { mainType_: ItemData.MAIN_TYPE_OTHER, subType_: ItemData.OTHER_TYPE_HIGH_SPEED } ? 1 : 0;
        }
        return steps;
    }

    /// <summary>The bought minutes of high speed run out by the real clock.</summary>
    private void CountHighSpeed()
    {
        if (SecondPassed(ref highSpeedCounter_) && Player.IsHighSpeedMode())
        {
            Player.highSpeedTime_.Add(-1);
            if (Player.highSpeedTime_.Get() <= 0)
            {
                Player.highSpeedTime_.Set(0);
                Player.highSpeedEnable_.Set(1);
            }
        }
    }

    private static bool SecondPassed(ref long mark)
    {
        long now = JSystem.CurrentTimeMillis();
        mark = mark == 0 ? now : mark;
        if (Math.Abs(now - mark) <= 1000)
        {
            return false;
        }
        mark = now;
        return true;
    }

    /// <summary>One step of the simulation. False when this frame shall have no more.</summary>
    /// <param name="number">The step's number within the frame; some things happen only in the first.</param>
    private bool Step(int number)
    {
        bool first = number == 0;
        apdat_.UpdataEffect();
        Player.UpdateParamUpEffect();
        if (first)
        {
            ProMapChangeEffect();
        }
        if (first && Player.fes_ is { } festival && MoveFestival(festival))
        {
            return false;
        }
        if (!isMoveOnState())
        {
            return EndStep(first);
        }
        if (Player.GetStamina() <= 3 && apdat_.StartEvent(FixEvent.EV_LOW_STAMINA))
        {
            return true;
        }
        // The first cooking lesson fills them up too, and whoever comes from there has heard enough for a while.
        if (Player.GetResearchPointRatio() >= 80 && FixEvent.IsQuietFor(POINTS_WAIT) && !apdat_.CheckEvent(FixEvent.EV_RESEARCH_POINT_80))
        {
            apdat_.StartEvent(FixEvent.EV_RESEARCH_POINT_80);
        }
        if (first && CountStay())
        {
            return false;
        }
        if (first)
        {
            Player.ProEconomy();
        }
        if (first && ShowsNews)
        {
            apdat_.ProlikePopup();
        }
        // Nobody comes between the hand and what it is pressing.
        bool isPressing = view_.IsTouch() || pad_.IsTouch();
        if (!isPressing && (first || !apdat_.IsNightTime()) && apdat_.ExeEvent(id_))
        {
            return false;
        }
        // What slides in waits until the player sees his town again.
        if (first && ShowsBanners && !gains_.IsShown)
        {
            Player.ProTrophy();
            Player.ProGuestGift();
        }
        if (!isPressing && Player.GetStaminaRankUpNum() > 0 && Open(new RankUpScreen()))
        {
            return false;
        }
        Player.MapFrame(number);
        Player.MoveWalkers(number);
        ProgressTime(Player.STEP_SECONDS);
        return EndStep(first);
    }

    /// <summary>A guest's stay runs out by the real clock. True if he leaves now.</summary>
    private bool CountStay()
    {
        if (Visits.Guest is not { } guest)
        {
            guest_ = null;
            return false;
        }
        if (guest != guest_)
        {
            guest_ = guest;
            if (guest.escapeTime_.Get() == FriendInfo.SALE_TIME && Visits.GuestShop is { } newShop)
            {
                return Open(new GuestArrivalScreen(newShop));
            }
        }
        if (!SecondPassed(ref invitationFriendTime_))
        {
            return false;
        }
        guest.escapeTime_.Add(-1);
        if (guest.escapeTime_.Get() % GUEST_STEP == 0)
        {
            ResetOffscreen();
        }
        if (guest.escapeTime_.Get() >= 0)
        {
            return false;
        }
        if (Visits.GuestShop is { } shop)
        {
            return Open(new ShopLeavesScreen(shop));
        }
        Player.invitationFriend_.RemoveElement(guest);
        return false;
    }

    /// <summary>A festival keeps its own time, whatever the speed is. True if its result has opened.</summary>
    private bool MoveFestival(Fes festival)
    {
        festival.Update();
        if (festival.frenzyTime_ == Fes.FRENZY_TIME)
        {
            apdat_.StartEvent(FixEvent.EV_FES_FIRST_FRENZY);
        }
        return festival.IsOver && IsMainState() && Open(new FestivalResultScreen(new(festival)));
    }

    private bool EndStep(bool first)
    {
        if (first && Active())
        {
            mode_.Update();
            SetStateSoftLabel();
        }
        return Active();
    }
}
