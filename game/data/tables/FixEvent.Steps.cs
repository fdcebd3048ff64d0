namespace data;

/// <summary>The steps of events, each {kind, a, b}. First a step changes the game, then it may show a screen.</summary>
public partial class FixEvent
{
    public const int EVENT_TYPE_TALK = 0;
    public const int EVENT_TYPE_DELAY = 1;
    public const int EVENT_TYPE_NEWS = 2;
    public const int EVENT_TYPE_EV_MSG = 3;
    public const int EVENT_TYPE_TUTORIAL = 4;
    public const int EVENT_TYPE_REVIEW_OPEN = 5;
    public const int EVENT_TYPE_RALLY_OPEN = 6;
    public const int EVENT_TYPE_FIND_RALLY = 7;
    public const int EVENT_TYPE_FIND_REVIEW = 8;
    public const int EVENT_TYPE_FIND_INVEST = 10;
    public const int EVENT_TYPE_GET_MONEY = 11;
    public const int EVENT_TYPE_GET_POINT = 12;
    public const int EVENT_TYPE_GET_MEDAL = 13;
    public const int EVENT_TYPE_GET_ITEM = 14;
    public const int EVENT_TYPE_MAP_CHANGE = 15;
    public const int EVENT_TYPE_GET_MAP_CHIP = 16;
    public const int EVENT_TYPE_GET_STORE_EQUIP = 17;
    public const int EVENT_TYPE_GET_SOUP = 18;
    public const int EVENT_TYPE_GET_NOODLES = 19;
    public const int EVENT_TYPE_GET_TOPPING = 20;
    public const int EVENT_TYPE_GET_STORE_DATA = 21;
    public const int EVENT_TYPE_OPEN_FOOD_SHOP = 22;
    public const int EVENT_TYPE_OPEN_STRENGTH = 23;
    public const int EVENT_TYPE_OPEN_ITEM_SHOP = 24;
    public const int EVENT_TYPE_OPEN_ANALYSIS = 25;
    public const int EVENT_TYPE_RIVAL_ENABLE = 26;
    public const int EVENT_TYPE_ARRIVAL_NOODLES = 27;
    public const int EVENT_TYPE_ARRIVAL_SOUP = 28;
    public const int EVENT_TYPE_ARRIVAL_TOPPING = 29;
    public const int EVENT_TYPE_OPEN_HOMEMADE = 30;
    public const int EVENT_TYPE_ARRIVAL_INSTANT_NOODLES = 31;
    public const int EVENT_TYPE_ARRIVAL_INSTANT_SOUP = 32;
    public const int EVENT_TYPE_ARRIVALITEM = 33;
    public const int EVENT_TYPE_BOWL_GET = 34;
    public const int EVENT_APPEAR_RIVAL = 35;
    public const int EVENT_TYPE_ECONOMY_OK = 37;
    public const int EVENT_TYPE_FIND_SUGOROKU = 38;
    public const int EVENT_TYPE_OPEN_GACHA = 39;
    public const int EVENT_TYPE_FIND_FES = 40;
    public const int EVENT_TYPE_FIND_GACHA = 41;
    public const int EVENT_TYPE_GET_AVATAR = 42;
    public const int EVENT_TYPE_FRIEND = 43;
    public const int EVENT_TYPE_ENDING = 44;
    public const int EVENT_TYPE_HELP = 45;
    public const int EVENT_TYPE_FIND_WISH = 46;
    public const int EVENT_TYPE_SUGOROKU_CARD = 47;
    public const int EVENT_TYPE_SIDE_MENU = 48;
    public const int EVENT_TYPE_GET_MASTER = 49;
    public const int EVENT_TYPE_ASIDE = 50;

    /// <summary>{kind, talk, event, event}: the talk's first page is a question, the others are its answers, and each goes on with an event.</summary>
    public const int EVENT_TYPE_ASK = 51;

    /// <summary>The player spends so much.</summary>
    public const int EVENT_TYPE_PAY = 52;

    /// <summary>Somebody takes the player along a road: it counts as won.</summary>
    public const int EVENT_TYPE_TAKE_ALONG = 53;

    /// <summary>It rains until midnight.</summary>
    public const int EVENT_TYPE_RAIN = 54;

    /// <summary>The talks after which the main screen points at a shortcut.</summary>
    private const int TALK_ABOUT_MENU = 83, TALK_ABOUT_MAPS = 213;

    /// <summary>The messages that exams and rallies are open.</summary>
    public const int MESSAGE_EXAMS = 7, MESSAGE_RALLIES = 8;

    /// <summary>The words on a slip.</summary>
    private const int ASIDE_WIDTH = 192;

    /// <summary>What everybody has heard by the time he wins a region, and brings along if it was given to him.</summary>
    private static readonly HashSet<int> lessons_ =
    [
        EV_COOK_NOODLES_TUTORIAL, EV_COOK_SOUP_TUTORIAL, EV_COOK_RAMEN_TUTORIAL, EV_CREATE_NOODLES_2, EV_CREATE_NOODLES_3, EV_CREATE_NOODLES_4, EV_CREATE_SOUP_2,
        EV_CREATE_SOUP_3, EV_CREATE_RAMEN_2, EV_FIRST_GET_TICKET, EV_RESEARCH_POINT_80, EV_LOW_STAMINA, EV_FIND_KEY_QUEST, EV_RECRUIT_PAY_MONEY,
        EV_BUILD_FIRST_OPEN_KITCHEN, EV_BUILD_FIRST_OPEN_IN_STORE, EV_BUILD_FIRST_OPEN_ENVIROMENT, EV_FIRST_RANK_UP, EV_FIRST_EXTENDS, EV_RIVAL_FIRST_TOUCH,
        EV_FIRST_RALLY_START, EV_SECOND_RALLY_START, EV_EVENT_CHANGE_CLERK, EV_EVENT_EMPORY_CLERK, EV_FIRST_OPEN_SIDE_MENU, EV_WISH_FIRST_PUSH, EV_JAPAN_MAP_OPEN,
        EV_SUGOROKU_FIRST_SELECT, EV_SUGOROKU_EQUIP_BODY, EV_SUGOROKU_EQUIP_ENGINE, EV_SUGOROKU_EQUIP_TANK, EV_SUGOROKU_EQUIP_TIRE, EV_SUGOROKU_FIRST_START,
        EV_SUGOROKU_FIRST_CARD_LIST, EV_SOUP_COMP, EV_OSUSUME_FIRST_PUSH, EV_FES_STORE_SELECT, EV_FES_TIME_TABLE, EV_FIRST_MOVE, EV_FIRST_SLEEP,
        EV_GUESTS_ASK_FOR_MORE, EV_INVEST_START, EV_FIRST_INVEST_OVER, EV_SATIETY_GUEST, EV_RANK_BONUS_SHAPE, EV_USE_BUILD_ITEM, EV_FIRST_GET_AVATAR,
        EV_GACHA_EXPLAIN, EV_RALLY_FIRST_WIN, EV_SUGOROKU_FIRST_END, EV_TEAM_RESTS, EV_RANK_BONUS_GET_STORE, EV_SIDE_MENU_BUILD,
    ];

    /// <summary>What is wrong, and what helps.</summary>
    private static readonly HashSet<int> advice_ =
        [EV_GUEST_WAIT_LIMIT_RETURN, EV_FIRST_DIFFICLUT_MENU, EV_FEW_WAITERS, EV_BUSY_WAITERS, EV_FEW_COOKS, EV_BUSY_COOKS, EV_FIRST_REGION_DOWN];

    /// <summary>The features that steps open.</summary>
    private static readonly Dictionary<int, int> flags = new()
    {
        [EVENT_TYPE_TUTORIAL] = Player.FLAG_OPEN_CREATE,
        [EVENT_TYPE_REVIEW_OPEN] = Player.FLAG_REVIEW_OPEN,
        [EVENT_TYPE_RALLY_OPEN] = Player.FLAG_RALLY_OPEN,
        [EVENT_TYPE_MAP_CHANGE] = Player.FLAG_MAP_CHANGE,
        [EVENT_TYPE_OPEN_FOOD_SHOP] = Player.FLAG_OPEN_MARROWBY,
        [EVENT_TYPE_OPEN_STRENGTH] = Player.FLAG_OPEN_STRENGTH,
        [EVENT_TYPE_OPEN_ITEM_SHOP] = Player.FLAG_OPEN_ITEM_SHOP,
        [EVENT_TYPE_OPEN_ANALYSIS] = Player.FLAG_OPEN_ANALYSIS,
        [EVENT_TYPE_RIVAL_ENABLE] = Player.FLAG_APPEAR_RIVAL_STORE,
        [EVENT_TYPE_OPEN_HOMEMADE] = Player.FLAG_OPEN_S_N_CREATE,
        [EVENT_TYPE_ECONOMY_OK] = Player.FLAG_OPEN_ECONOMY_OK,
        [EVENT_TYPE_OPEN_GACHA] = Player.FLAG_OPEN_GACHA,
    };

    /// <summary>Takes a run on to its next screen. Null: it waits or is over.</summary>
    /// <param name="delay">Time passes; otherwise waits are left out.</param>
    public static SubForm? ExeEvent(DelayEvent ev, bool delay)
    {
        ev.delayFrame_ = Math.Max(ev.delayFrame_ - (delay ? 1 : 0), 0);
        if (ev.active_ == 1 || ev.delayFrame_ > 0)
        {
            return null;
        }
        int[][] steps = apdat_.eventList_.At(ev.eventID_)?.moveScript_ ?? [];
        while (ev.exeLine_ < steps.Length)
        {
            int[] step = steps[ev.exeLine_++];
            if (step[0] == EVENT_TYPE_DELAY)
            {
                if (delay)
                {
                    ev.delayFrame_ = step[1];
                    return null;
                }
            }
            else if (Take(ev, step) is { } screen)
            {
                return screen;
            }
        }
        ev.active_ = 1;
        return null;
    }

    /// <summary>A step that can't be done is left out; the event goes on.</summary>
    private static SubForm? Take(DelayEvent ev, int[] step)
    {
        int a = step is [EVENT_TYPE_TALK or EVENT_TYPE_ASIDE, _, ..] ? apdat_.eventList_[ev.eventID_].NextTalk(step) : step.Length > 1 ? step[1] : -1;
        try
        {
            if (step[0] == EVENT_TYPE_TALK && a == TALK_ABOUT_MAPS && apdat_.player_.HasWonBefore)
            {
                // He knows the way.
                return null;
            }
            if (flags.TryGetValue(step[0], out int flag))
            {
                if (step[0] is EVENT_TYPE_REVIEW_OPEN or EVENT_TYPE_RALLY_OPEN && apdat_.player_.CheckEventFlag(flag))
                {
                    // Found ahead: it may be won by now.
                    return null;
                }
                apdat_.player_.EventFlagOn(flag);
            }
            if (step[0] == EVENT_TYPE_TALK && apdat_.Replace(apdat_.talkList_[a].txt_, ev.repParam_) is var words && IsHeardAgain(ev, words))
            {
                Mutter(words, apdat_.customerList_[ev.charIndex_]);
                return null;
            }
            Change(ev, step[0], a);
            return step[0] == EVENT_TYPE_ASK ? Ask(ev, step)
                : Show(ev, step[0], a) ?? (GetReward(step) is { } reward ? new RewardScreen(new GivenReward(reward)).Open() : null);
        }
        catch (Exception e) when (IsMistake(e))
        {
            Log.Error($"Event {ev.eventID_} can't do its step {ev.exeLine_}: {string.Join(' ', step)}", e);
            return null;
        }
    }

    /// <summary>
    /// Who has other ways to say it, behind the two values that steps have, takes them in turn, each time that the event comes. Each new region
    /// begins with the next one.
    /// </summary>
    private int NextTalk(int[] step)
    {
        int turn = (Math.Max(exeNum_ - 1, 0) + apdat_.player_.GetClearRegionNum()) % Math.Max(step.Length - 2, 1);
        return step[turn == 0 ? 1 : 2 + turn];
    }

    /// <summary>
    /// Whoever has read the words may go where they lead before he is told that it is open: he finds it. Only what begins with a lesson waits for that.
    /// </summary>
    public static void FindAhead(DelayEvent ev)
    {
        foreach (int[] step in StepsLeft(ev).TakeWhile(static step => step[0] != EVENT_TYPE_TALK && !Teaches(step)))
        {
            if (flags.TryGetValue(step[0], out int flag))
            {
                apdat_.player_.EventFlagOn(flag);
            }
            Find(ev, step[0], step.ElementAtOrDefault(1));
        }
    }

    public static bool HasMore(DelayEvent ev) => StepsLeft(ev).Any();

    /// <summary>A lesson opens the feature as soon as the player is back in town.</summary>
    public static bool IsAboutToTeach(int flag) => FindLesson(flag) != null;

    /// <summary>Whoever goes there before he was told all has the lesson at once.</summary>
    public static void TeachNow(int flag)
    {
        if (FindLesson(flag) is { } run)
        {
            run.exeLine_ += StepsLeft(run).TakeWhile(static step => step[0] == EVENT_TYPE_TALK).Count();
        }
    }

    private static DelayEvent? FindLesson(int flag) => apdat_.player_.delayEventStock_.FirstOrDefault(run => StepsLeft(run).Any(step => Teaches(step) && flags[step[0]] == flag));

    private static bool Teaches(int[] step) => step[0] is EVENT_TYPE_TUTORIAL or EVENT_TYPE_MAP_CHANGE
        || step[0] is EVENT_TYPE_OPEN_HOMEMADE or EVENT_TYPE_OPEN_GACHA && !apdat_.player_.HasWonBefore;

    private static IEnumerable<int[]> StepsLeft(DelayEvent ev) => ev.active_ == 1 ? [] : apdat_.eventList_.At(ev.eventID_)?.moveScript_.Skip(ev.exeLine_) ?? [];

    /// <summary>What was said last in a run explains the arrows between the streets.</summary>
    public static bool SpeaksOfMaps(DelayEvent ev) => apdat_.eventList_[ev.eventID_].moveScript_.ElementAtOrDefault(ev.exeLine_ - 1) is [EVENT_TYPE_TALK, TALK_ABOUT_MAPS, ..];

    /// <summary>A question is the next step of a run.</summary>
    public static bool AsksNext(DelayEvent ev) => apdat_.eventList_[ev.eventID_].moveScript_.ElementAtOrDefault(ev.exeLine_)?[0] == EVENT_TYPE_ASK;

    /// <summary>
    /// Takes a run back to before its last words. Nobody understands a question without the sentence that led to it. What has only begun to be told, and
    /// would begin by itself, has never begun: until it does so again, it may be true no longer.
    /// </summary>
    public static void TakeBack(DelayEvent ev)
    {
        var told = apdat_.eventList_[ev.eventID_];
        int[][] steps = told.moveScript_;
        ev.exeLine_--;
        if (told.wasLeft_ && Array.TrueForAll(steps, static step => step[0] == EVENT_TYPE_TALK))
        {
            // Whoever turns away twice has heard enough.
            (told.wasLeft_, ev.active_) = (false, 1);
            return;
        }
        told.wasLeft_ = true;
        if (steps[ev.exeLine_][0] == EVENT_TYPE_ASK && ev.exeLine_ > 0 && steps[ev.exeLine_ - 1][0] == EVENT_TYPE_TALK)
        {
            ev.exeLine_--;
        }
        if (ev.exeLine_ == 0 && told.BeginsByItself)
        {
            told.exeNum_--;
            ev.active_ = 1;
        }
    }

    /// <summary>Whoever only reads on gives the first answer that costs nothing. Where another one does, nobody gives that by a tap on the words before.</summary>
    private static SubForm Ask(DelayEvent ev, int[] step)
    {
        bool[] isFree = Array.ConvertAll(step[2..], static answer => apdat_.eventList_.At(answer) is { IsDear: false });
        return new AskScreen(SubForm.MakeTalkForm(step[1], ev.charType_, ev.charIndex_, ev.repParam_),
            answer => apdat_.StartEvent(step[2 + answer], ev.charType_, ev.charIndex_, ev.repParam_),
            Math.Max(Array.IndexOf(isFree, true), 0)) { IsUnderHand = isFree.Contains(false) }.Open();
    }

    /// <summary>It takes money from the player.</summary>
    private bool IsDear => Array.Exists(moveScript_, static step => step[0] == EVENT_TYPE_PAY);

    /// <summary>Whoever has driven there himself has nothing new to see.</summary>
    private static SubForm? TakeAlong(SugorokuMapModel road)
    {
        // He may never have been told of the road, but can drive it himself from now on.
        road.find_ = 0;
        if (road.Reach() is not { } place)
        {
            return null;
        }
        apdat_.StartEvent(road.clearEvent_);
        return new FoundScreen(new PlaceNews(place)).Open();
    }

    private static void Change(DelayEvent ev, int type, int a)
    {
        switch (type)
        {
            case EVENT_TYPE_TALK when a == TALK_ABOUT_MENU: apdat_.save_.ints[AppData.SAVEI_COCO_TOUCH_ENABLE_00] = 1; break;
            case EVENT_TYPE_TALK when a == TALK_ABOUT_MAPS: apdat_.save_.ints[AppData.SAVEI_COCO_TOUCH_ENABLE_01] = 1; break;
            case EVENT_TYPE_ASIDE when apdat_.talkList_[a] is var talk: Mutter(MyFormBase.LT(talk.txt_), talk.charIndex_ is [Talk.TYPE_CUSTOMER, var guest, ..] ? apdat_.customerList_[guest] : null); break;
            case EVENT_TYPE_NEWS: apdat_.newsList_[a].SaveLog(ev.repParam_); break;
            case EVENT_TYPE_FIND_REVIEW: apdat_.reviewList_[a].find_ = 0; break;
            case EVENT_TYPE_FIND_GACHA: apdat_.gachaPanelList_[a].find_ = 0; break;
            case EVENT_TYPE_PAY: apdat_.player_.AddMoney(Player.MONEY_TYPE_OTHER, -Math.Min(a, apdat_.player_.GetMoney())); break;
            case EVENT_TYPE_RAIN: apdat_.player_.BeginRain(); break;
            default: Find(ev, type, a); break;
        }
    }

    /// <summary>What the player can go to from now on. It may have been found ahead.</summary>
    private static void Find(DelayEvent ev, int type, int a)
    {
        switch (type)
        {
            case EVENT_TYPE_FIND_RALLY when !apdat_.rallyList_[a].IsFind(): apdat_.rallyList_[a].Find(); break;
            case EVENT_TYPE_FIND_INVEST when apdat_.investBuildList_[a].find_ != 0: FindInvest(apdat_.investBuildList_[a], ev.charIndex_); break;
            case EVENT_TYPE_ARRIVAL_INSTANT_NOODLES: apdat_.instandNoodlesList_[a].stockFlag_ = 0; break;
            case EVENT_TYPE_ARRIVAL_INSTANT_SOUP: apdat_.instantSoupList_[a].stockFlag_ = 0; break;
            case EVENT_TYPE_FIND_SUGOROKU: apdat_.sugorokuMapList_[a].find_ = 0; break;
            case EVENT_TYPE_FIND_FES when !apdat_.fesDataList_[a].IsFind(): apdat_.fesDataList_[a].Find(); break;
            case EVENT_TYPE_FIND_WISH: apdat_.wishList_[a].find_ = 0; break;
        }
    }

    /// <summary>Somebody says it to himself: it passes by on a slip, and nobody has to answer.</summary>
    private static void Mutter(string words, Customer? guest)
    {
        quietFrames_ = 0;
        apdat_.AddPopup(words, guest);
    }

    /// <summary>What was said so is true no longer.</summary>
    public void Hush()
    {
        foreach (int[] step in moveScript_.Where(static step => step[0] == EVENT_TYPE_ASIDE))
        {
            apdat_.Forget(MyFormBase.LT(apdat_.talkList_[NextTalk(step)].txt_));
        }
    }

    /// <summary>Guests bring the same gifts again and again: what the next one says isn't worth a stop, if a slip has room for it.</summary>
    private static bool IsHeardAgain(DelayEvent ev, string words) => ev.charType_ == Talk.TYPE_CUSTOMER && apdat_.eventList_[ev.eventID_].exeNum_ > 1
        && Letters.Bold.StringWidth(words) <= ASIDE_WIDTH;

    private static SubForm? Show(DelayEvent ev, int type, int a) => type switch
    {
        EVENT_TYPE_TALK => Shorten(ev, SubForm.MakeTalkForm(a, ev.charType_, ev.charIndex_, ev.repParam_)),
        EVENT_APPEAR_RIVAL => apdat_.player_.OpenRivalStore(apdat_.enemyStoreList_[a]),
        EVENT_TYPE_TAKE_ALONG => TakeAlong(apdat_.sugorokuMapList_[a]),
        _ => Tell(type, a, ev.repParam_)?.Open(),
    };

    private static SubForm Shorten(DelayEvent ev, SubForm talk) => advice_.Contains(ev.eventID_) ? talk.Advise() : talk;

    /// <param name="arg">What stands in the text's &lt;0&gt;.</param>
    private static Screen? Tell(int type, int a, string arg) => type switch
    {
        EVENT_TYPE_REVIEW_OPEN or EVENT_TYPE_RALLY_OPEN or EVENT_TYPE_OPEN_HOMEMADE or EVENT_TYPE_OPEN_GACHA when apdat_.player_.HasWonBefore => null,
        EVENT_TYPE_TUTORIAL when apdat_.player_.SellsOldBowls() => null,
        EVENT_TYPE_NEWS => ArticleScreen.Of(apdat_.newsList_[a], arg),
        EVENT_TYPE_EV_MSG => EventScreen.Of(apdat_.evMessageList_[a], arg),
        EVENT_TYPE_TUTORIAL => new LessonScreen(),
        EVENT_TYPE_REVIEW_OPEN => EventScreen.Of(apdat_.evMessageList_[MESSAGE_EXAMS]),
        EVENT_TYPE_RALLY_OPEN => EventScreen.Of(apdat_.evMessageList_[MESSAGE_RALLIES]),
        EVENT_TYPE_FIND_RALLY => new NewCompetitionScreen(CompetitionNews.Of(apdat_.rallyList_[a])),
        EVENT_TYPE_FIND_REVIEW => new NewCompetitionScreen(CompetitionNews.Of(apdat_.reviewList_[a])),
        EVENT_TYPE_MAP_CHANGE => new TownOpensScreen(),
        EVENT_TYPE_ARRIVAL_NOODLES or EVENT_TYPE_ARRIVAL_SOUP or EVENT_TYPE_ARRIVAL_TOPPING => GroceryNews.Tell(type, a),
        EVENT_TYPE_OPEN_HOMEMADE => new LessonScreen(isFirst: false),
        EVENT_TYPE_FIND_SUGOROKU => new NewCompetitionScreen(CompetitionNews.Of(apdat_.sugorokuMapList_[a])),
        EVENT_TYPE_OPEN_GACHA => new MachineScreen(isLesson: true),
        EVENT_TYPE_FIND_FES => new NewCompetitionScreen(CompetitionNews.Of(apdat_.fesDataList_[a])),
        EVENT_TYPE_FRIEND => new OpenPlotScreen(),
        EVENT_TYPE_ENDING => new ClearPointScreen(),
        EVENT_TYPE_HELP => new FoundScreen(new HelpNews(apdat_.helpList_[a])),
        _ => null,
    };

    /// <summary>The first reward that it brings, or null.</summary>
    public int[]? GetPrize() => Array.ConvertAll(moveScript_, GetReward).FirstOrDefault(reward => reward != null);

    /// <summary>The player gets at once what a run would still bring him, and the grocer what he would sell from then on.</summary>
    public static void GiveRest(DelayEvent ev)
    {
        foreach (int[] step in StepsLeft(ev))
        {
            if (step[0] is EVENT_TYPE_ARRIVAL_NOODLES or EVENT_TYPE_ARRIVAL_SOUP or EVENT_TYPE_ARRIVAL_TOPPING)
            {
                new GroceryNews(step[0], step[1]).Begin();
            }
            else if (GetReward(step) is { } reward)
            {
                Get.Add(reward);
            }
        }
    }

    private static int[]? GetReward(int[] step) => step.Length > 1 ? GetReward(step[0], step[1], step.Length > 2 ? Math.Max(step[2], 1) : 1) : null;

    private static int[]? GetReward(int type, int a, int count) => type switch
    {
        EVENT_TYPE_GET_MONEY => Get.Money(a),
        EVENT_TYPE_GET_POINT when apdat_.player_.GetResearchPoint() + a < apdat_.player_.GetResearchPointMax() => Get.Point(a),
        EVENT_TYPE_GET_POINT => Get.Item(ItemData.pointChangeIndex_, 1),
        EVENT_TYPE_GET_MEDAL => Get.Medal(a, PlayerBase.MEDAL_ADD_GAME),
        EVENT_TYPE_GET_ITEM => Get.Item(a, count),
        EVENT_TYPE_GET_MAP_CHIP => Get.Mapchip(a, count),
        EVENT_TYPE_GET_STORE_EQUIP => Get.StoreEquip(a, count),
        EVENT_TYPE_GET_SOUP => Get.Soup(a, count),
        EVENT_TYPE_GET_NOODLES => Get.Noodles(a, count),
        EVENT_TYPE_GET_TOPPING => Get.Topping(a, count),
        EVENT_TYPE_GET_STORE_DATA => Get.Store(a, count),
        EVENT_TYPE_ARRIVALITEM => Get.Arrival_of_goods(a),
        EVENT_TYPE_BOWL_GET => Get.Bowl(a),
        EVENT_TYPE_GET_AVATAR => Get.AvatarGet(a),
        EVENT_TYPE_SUGOROKU_CARD => Get.SugorokuCard(a, count),
        EVENT_TYPE_SIDE_MENU => Get.SideMenu(a, count),
        EVENT_TYPE_GET_MASTER => Get.Add_master(a),
        _ => null,
    };

    /// <summary>The more of a kind are known, the dearer the next one.</summary>
    private static void FindInvest(InvestBuild invest, int finder)
    {
        invest.find_ = 0;
        invest.findCustomerID_ = finder;
        int[] found = apdat_.player_.findInvest_;
        if (Lib.CheckLength(found, invest.type_))
        {
            invest.findCount_ = found[invest.type_]++;
        }
        apdat_.AddPopup(InvestScreen.TellFound(invest));
    }
}
