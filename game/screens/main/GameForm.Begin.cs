namespace form;

/// <summary>What is due after a game was begun or continued, or when the player is back in town: one screen a frame, in this order. The bonus of the day comes on each day.</summary>
public partial class GameForm
{
    private readonly FriendPost post_ = new();

    private bool weekBonus_ = true, information_ = true, newCardCheck_ = true, checkClerk_ = true;

    /// <summary>The player was driving when the town wanted him. Whoever begins to build then stays there.</summary>
    private bool isCalledFromRoad_;

    /// <summary>The game goes on that was there a moment ago: nothing is told twice, and the town is there at once, behind whatever is open.</summary>
    public bool HasToldNews { set => (weekBonus_, information_, fadeFrame_) = (!value, !value, value ? FADE_FRAMES : 0); }

    /// <summary>Somebody may have left his work: back in town the player hears of each shop that can't be run.</summary>
    public void CheckStaff() => checkClerk_ = true;

    /// <summary>Opens the next screen that is due; false when nothing is.</summary>
    private bool OpenDueScreen()
    {
        // The day may change while the game is played; whoever is building finishes that first.
        if (!IsBuildState() && Player.LoginBonus())
        {
            return Open(new DailyBonusScreen());
        }
        if (Take(ref weekBonus_) && TakeWeekBonus())
        {
            return Open(new WeekBonusScreen());
        }
        if (Take(ref information_))
        {
            Player.refreshWeeklyBonus();
            // Whoever has only just come gets to know the shop first.
            if (Player.CanCook && Player.TakeNotices())
            {
                return Open(new NoticeScreen(TodaysNotice()));
            }
        }
        if (Take(ref newCardCheck_) && apdat_.sysSave_.ints[AppData.SYSSAVEI_NEW_CARD_ARRIVAL] == 0
            && Player.GetRegion().sugoroku_.Any(map => map.find_ == 0))
        {
            apdat_.sysSave_.ints[AppData.SYSSAVEI_NEW_CARD_ARRIVAL] = 1;
            apdat_.StartEvent(FixEvent.EV_NEW_CARD_ARRIVAL);
        }
        return Take(ref checkClerk_) && Player.GetCheckClerkStore().Size() > 0 && Open(new StaffCheckScreen())
            || apdat_.rallyList_.At(apdat_.save_.ints[AppData.SAVEI_RALLY_INDEX]) is { rivals_.Length: > 0 } lost && Open(new RallyRetryScreen(lost) { IsUnasked = true })
            || state_ is STATE_MAIN or STATE_LOG_PAGE && !apdat_.IsAmidWords && (OpenBeatenRival() || FinishedPlan is { } plan && Open(new InvestEndScreen(plan)) || OpenPost() || AskReturner())
            || Take(ref isCalledFromRoad_) && state_ == STATE_MAIN && Player.sugoroku_ != null && Open(new BoardScreen());
    }

    private bool OpenPost() => post_.Deliver() is > 0 and var medals
        && Open(new EventScreen(LT("フレンドからお手伝い報酬<br><0> <1>枚もらいました", $"{LT("メダル")}\t{medals}")));

    /// <summary>Whoever has left a shop for an event is soon missed there.</summary>
    private bool AskReturner() => Player.TakeReturner() is var (clerk, place) && AskReturner(clerk, place);

    private bool AskReturner(Clerk clerk, Absence place)
    {
        // The way back puts everybody where he was before the event, also for whoever still presses on through what was told of it.
        string? other = Player.FindStandIn(place)?.clerk_.name_;
        string question = other != null ? "<0>さんと交代して、<br>仕事にもどっていいですか？\tお願い\t休んでいて" : "店長、お店の仕事に<br>もどっていいですか？\tお願い\t休んでいて";
        var talk = SubForm.MakeTalkForm(question, $"{clerk.name_}\t{other}", Talk.TYPE_CLERK, clerk.GetModelData(), "");
        return Open(new AskScreen(talk, answer =>
        {
            if (answer == 0)
            {
                Player.ReturnToWork(clerk, place);
                CheckStaff();
            }
        }, back: 0) { IsUnasked = true });
    }

    private bool OpenBeatenRival()
    {
        foreach (ShopMap map in Player.GetShopMaps())
        {
            foreach (StoreInfo shop in map.stores_)
            {
                if (shop.enemyInfo_ is { BeatenWith: >= 0 and var grade })
                {
                    return Open(new RivalDefeatScreen(shop, grade));
                }
            }
        }
        return false;
    }

    /// <summary>What was supported and is built by now, but hasn't been told yet.</summary>
    internal static InvestBuild? FinishedPlan
    {
        get
        {
            foreach (var plan in Player.GetRegion().invests_)
            {
                if (plan.isListup() && plan.IsComplete())
                {
                    return plan;
                }
            }
            return null;
        }
    }

    /// <summary>True once on each day of the week of celebration.</summary>
    private static bool TakeWeekBonus()
    {
        if (!apdat_.IsRavloWeek())
        {
            return false;
        }
        string today = string.Join("/", apdat_.GetCalendar2().Take(3));
        if (apdat_.ravloWeek_.Contains(today))
        {
            return false;
        }
        apdat_.ravloWeek_.Add(today);
        apdat_.ReserveSystem();
        return true;
    }

    /// <summary>One notice picked at random, then what is special on this day of the week.</summary>
    private static string[] TodaysNotice()
    {
        string pause = Jp() ? "・・・・・" : "────────────────";
        var notices = apdat_.noticeList_;
        string[] texts =
        [
            notices[Lib.Random(notices.Length)].text_,
            .. apdat_.weeklyBonusList_.Where(bonus => bonus.IsEnable() && !IsForLater(bonus)).Select(bonus => bonus.informationText_),
        ];
        return [.. texts.SelectMany(text => (string[])[pause, .. LT(text).Split("<br>")]).Skip(1)];
    }

    /// <summary>Nobody is told that something costs half of which he hasn't heard yet, or that there are more guests in a town that he doesn't have.</summary>
    private static bool IsForLater(WeeklyBonus bonus) => bonus.type_ == WeeklyBonus.TYPE_RAMEN_KAN_UP && !Player.HasTown
        || Array.Exists(MenuFlap.All, flap => Array.Exists(flap.Rows, row => row.Bonuses.Contains(bonus.type_) && !(row.IsListed() && row.IsOpen)));

    /// <summary>Opens a page. The night waits behind it, so that it has music again.</summary>
    internal bool Open(Screen screen)
    {
        Push(screen);
        PlayBGM();
        return true;
    }

    private static bool Take(ref bool due)
    {
        bool was = due;
        due = false;
        return was;
    }
}
