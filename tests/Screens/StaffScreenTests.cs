using data;
using form;
using game;
using main;
using Noren.Host;
using surface;
using Xunit;

namespace Noren.Tests;

/// <summary>Clerks for events, finishing touches and training.</summary>
public sealed class StaffScreenTests : GameScreenTests
{
    public StaffScreenTests()
    {
        Player.state_[Player.STATE_WAITING_ROOM].Set(9);
        Player.waitingRoom_.RemoveAllElements();
    }

    /// <summary>The first who cooks in the shop.</summary>
    private static HumanClerk Cook => Shop.clerk_.First(clerk => clerk.mainCategory_ == HumanClerk.MAIN_CATEGORY_COOKING);

    /// <summary>An item that teaches to cook.</summary>
    private static ItemData CookingLesson => Hub.itemList_.First(item => item.CheckClerkParamUp(Clerk.PARAM_COOK));

    [Fact]
    public void NobodyAsksForLessThanTheNoticeSaysAndSomebodyForJustThat()
    {
        foreach (var kind in Hub.clerkCreateList_)
        {
            int[] asked = [.. Enumerable.Range(0, 1000).Select(_ => Worth(kind.Create().GetEmploymentCost())).Order()];
            Assert.Equal(Worth(kind.GetEmploymentCost()), asked[0]);
        }
        var beginners = Hub.clerkCreateList_[0];
        Assert.Equal(beginners.LeastSalary, Enumerable.Range(0, 1000).Min(_ => beginners.Create().salary_));

        // Only the best ask for medals.
        static int Worth(int[] cost) => cost[0] == Clerk.COST_TYPE_MEDAL ? 1_000_000 * cost[1] : cost[1];
    }

    [Fact]
    public void OfThoseWithOneSkillTheBestFinishes()
    {
        var skill = Hub.finishSkillList_.First(skill => skill.param_[Clerk.PARAM_COOK] > 0 && skill.param_.Count(param => param > 0) == 1);
        Shop.clerk_.RemoveAllElements();
        var best = Hire(skill.id_, 120);
        Hire(skill.id_, 100);
        Hire(skill.id_, 90);
        var list = Open(new FinishersScreen());
        play.Press(Key.Enter);
        Assert.Same(best, list.object_);
    }

    [Fact]
    public void WhoeverIsHalfAsAbleAsHeCouldBePromisesHalfAsMuch()
    {
        var skill = Hub.finishSkillList_.First(skill => skill.type_ == FinishSkill.TYPE_SALE_PRICE_UP);
        Shop.clerk_.RemoveAllElements();
        Hire(skill.id_, 0).param_ = [.. skill.param_.Take(Clerk.PARAM_LENGTH).Select(needed => needed / 2)];
        Open(new FinishersScreen());
        Assert.True(play.Sees($"値段が{skill.effectMax_ / 2}%上がる。"));
    }

    [Fact]
    public void WithoutAnybodyTheFinishingTouchIsPassedOver()
    {
        Shop.clerk_.RemoveAllElements();
        var list = Open(new FinishersScreen());
        Assert.Null(list.object_);
        Assert.NotSame(list, play.Top);
    }

    [Fact]
    public void ATeamHasAsManyMembersAsSeats()
    {
        Player.state_[Player.STATE_EVENT_HUMAN].Set(1);
        Hire(0, 10);
        Hire(0, 20);
        var list = Open(new EventClerksScreen(Clerk.EVENT_FES, null));
        Answer(Key.Enter);
        Assert.Equal(1, Player.GetEventWaitingRoomCount(Clerk.EVENT_FES));
        Answer(Key.Down, Key.Enter);
        Assert.NotSame(list, play.Top);
        Assert.Equal(1, Player.GetEventWaitingRoomCount(Clerk.EVENT_FES));
    }

    [Fact]
    public void ADoublePressOnSomebodyTakesHimAlong()
    {
        Hire(0, 10);
        Open(new EventClerksScreen(Clerk.EVENT_FES, null));
        play.Settle();
        play.Tap(Key.Enter);
        play.Tap(Key.Enter);
        Assert.Equal(1, Player.GetEventWaitingRoomCount(Clerk.EVENT_FES));
        play.Step(10);
        play.Tap(Key.Enter);
        Assert.Equal(0, Player.GetEventWaitingRoomCount(Clerk.EVENT_FES));
    }

    /// <summary>Half a second apart, as many click everywhere.</summary>
    [Fact]
    public void WhoeverAlwaysClicksTwiceTakesSomebodyAlongAndCallsOneFromWork()
    {
        var resting = Hire(0, 10);
        var team = Open(new EventClerksScreen(Clerk.EVENT_RALLY, null));
        play.Settle();
        ClickTwiceOn(resting.name_);
        Assert.Equal(1, Player.GetEventWaitingRoomCount(Clerk.EVENT_RALLY));
        var cook = Cook.clerk_;
        ClickTwiceOn("交代");
        play.TopWindow.select_ = Shop.clerk_.IndexOf(Cook);
        ClickTwiceOn("交代");
        Assert.Equal((team, cook), (play.TopWindow, Assert.Single(Player.waitingRoom_)));

        void ClickTwiceOn(string text)
        {
            play.TapOn(text);
            var (x, y) = GameView.GetInstance().LastTouch;
            play.Step(8);
            play.Tap(x, y);
            play.Settle();
        }
    }

    /// <summary>On the way to the button the arrows would choose the last one.</summary>
    [Fact]
    public void AKeyAsksWhoChangesPlacesWithTheChosenMember()
    {
        Clerk[] team = [Hire(0, 30), Hire(0, 20), Hire(0, 10)];
        Array.ForEach(team, clerk => clerk.eventSkill_ = 0);
        Open(new EventClerksScreen(Clerk.EVENT_FES, null));
        Answer(Key.Down, Key.D1, Key.Enter);
        Assert.Contains(team[1], Shop.clerk_.Select(clerk => clerk.clerk_));
    }

    /// <summary>He stands further up in the list afterwards.</summary>
    [Fact]
    public void WhoeverHasTrainedSomebodyForTheTeamTakesHimAlong()
    {
        Clerk[] team = [Hire(0, 30), Hire(0, 29)];
        Array.ForEach(team, clerk => clerk.eventSkill_ = 0);
        var lesson = CookingLesson;
        Array.ForEach(Hub.itemList_, other => other.stockFlag_ = (sbyte)(other == lesson ? 0 : 1));
        lesson.SetNum(1);
        Open(new EventClerksScreen(Clerk.EVENT_RALLY, null));
        Answer(Key.Down);
        play.TapOn("強化");
        play.Settle();
        play.TapOn("使用する");
        play.Settle();
        Assert.Equal(0, lesson.GetNum());
        Answer(Key.Enter, Key.Escape);
        play.TapOn("参加");
        play.Settle();
        Assert.Equal([1, 0], team.Select(clerk => (int)clerk.event_[Clerk.EVENT_RALLY]));
    }

    [Fact]
    public void ClerksChangePlacesWithAllThatBelongsToThem()
    {
        var waiting = Hire(0, 50);
        waiting.event_[Clerk.EVENT_FES] = waiting.event_[Clerk.EVENT_RALLY] = 0;
        var cook = Cook;
        Open(new EventClerksScreen(Clerk.EVENT_FES, null));
        play.TapOn("交代");
        play.Step(4);
        play.TopWindow.select_ = Shop.clerk_.IndexOf(cook);
        Answer(Key.Enter);
        Assert.Equal([1, 0, 1], cook.clerk_.event_);
        Assert.Equal([cook.clerk_], Player.waitingRoom_);
        Assert.Equal((1, 1, 1), (waiting.event_[0], waiting.event_[1], waiting.event_[2]));
        Assert.Equal(HumanClerk.MAIN_CATEGORY_COOKING, Shop.clerk_.Single(clerk => clerk.clerk_ == waiting).mainCategory_);
        Assert.DoesNotContain(cook, Shop.clerk_);
    }

    [Theory]
    [InlineData("お願い", true)]
    [InlineData("休んでいて", false)]
    [InlineData("戻る", true)]
    public void WhoeverWasCalledToAnEventMayGoBackToWorkAfterIt(string answer, bool works)
    {
        Clerk beginner = Hire(0, 50), cook = Cook.clerk_;
        Player.sugoroku_ = new();
        Player.Exchange(beginner, Cook, Clerk.EVENT_SUGOROKU);
        cook.event_[Clerk.EVENT_SUGOROKU] = 0;
        Hub.AddPopup("かわりに、働いてます！", beginner);
        Assert.Null(Player.TakeReturner());
        Player.sugoroku_ = null;
        play.Show(Hub.frmGame_);
        play.Step(30);
        Assert.IsType<AskScreen>((play.Top as SubForm)?.Screen);
        play.TapOn(answer);
        play.Settle();
        Assert.Equal([works ? beginner : cook], Player.waitingRoom_);
        Assert.Null(Player.TakeReturner());
        // Whoever rests again doesn't say that he stands in for somebody.
        Assert.Equal(!works, Hub.popupBuff_.Exists(notice => notice.about_ == beginner));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OnlyWhoeverDoesntAskToGoBackToWorkHasToBeCalled(bool asks)
    {
        Clerk spare = Hire(0, 50), cook = Cook.clerk_;
        if (asks)
        {
            Player.Exchange(spare, Cook, Clerk.EVENT_SUGOROKU);
        }
        (asks ? cook : spare).event_[Clerk.EVENT_SUGOROKU] = 0;
        Hub.eventList_[FixEvent.EV_TEAM_RESTS].exeNum_ = 0;
        Player.LetRest(Shop.clerk_.LastElement());
        Open(EventGrowthScreen.After(Clerk.EVENT_SUGOROKU));
        Assert.Equal(!asks, Hub.eventList_[FixEvent.EV_TEAM_RESTS].CheckEvent());
    }

    /// <summary>During a long drive a substitute gets tired, too; and before it somebody better may be found.</summary>
    [Theory]
    [InlineData(-1)]
    [InlineData(Clerk.EVENT_SUGOROKU)]
    public void WhoeverWasCalledToAnEventIsMissedWhoeverStandsInForHimByThen(int eventType)
    {
        Clerk first = Hire(0, 50), second = Hire(0, 50), called = Cook.clerk_;
        Player.Exchange(first, Cook, Clerk.EVENT_SUGOROKU);
        Player.Exchange(second, Player.FindWorker(first), eventType);
        var returner = Player.TakeReturner();
        Assert.Equal((called, second), (returner?.Clerk, returner?.Place.StandIn));
        Assert.Null(Player.TakeReturner());
    }

    /// <summary>A weak stand-in is soon tired, and may do better among the guests or in a branch.</summary>
    [Theory]
    [InlineData("rests", false)]
    [InlineData("leaves", true)]
    [InlineData("serves", false)]
    [InlineData("moves", true)]
    [InlineData("is replaced", true)]
    public void WhateverBecomesOfAStandInTheCookComesBackToHisStove(string fate, bool isClosed)
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        var branch = FoundBranch();
        Shop.GetBaseModelData().clerkNum_ = 4;
        Clerk spare = Hire(0, 50), cook = Cook.clerk_;
        Shop.AddClerk(Hub.clerkCreateList_[0].Create(), false).Job = Job.Ramen;
        var standIn = Player.Exchange(spare, Cook, Clerk.EVENT_FES);
        if (fate == "serves")
        {
            standIn.Job = Job.Bowls;
        }
        else if (fate == "leaves")
        {
            Player.Dismiss(spare, standIn);
        }
        else
        {
            Player.LetRest(standIn);
        }
        if (fate == "moves")
        {
            branch.AddClerk(Hub.clerkCreateList_[0].Create(), false).Job = Job.Orders;
            Player.PutToWork(spare, branch, Job.Ramen);
        }
        if (fate == "is replaced")
        {
            Shop.GetBaseModelData().clerkNum_ = 3;
            Player.PutToWork(Hire(0, 50), Shop, Job.Ramen);
        }
        if (isClosed)
        {
            Hub.SaveGame(false, true);
            Hub.LoadGame();
        }
        play.Show(Hub.frmGame_);
        play.Step(30);
        play.TapOn("お願い");
        play.Settle();
        Assert.Equal(Job.Ramen, Shop.clerk_.Single(worker => worker.clerk_.name_ == cook.name_).Job);
        Assert.DoesNotContain(Shop.clerk_, worker => worker.clerk_.name_ == spare.name_);
    }

    /// <summary>With one to spare, the only one who can change places with the next is the one who was called before.</summary>
    [Fact]
    public void WhoeverTriesOneAfterTheOtherForATeamHasAllBackAtTheirWorkAfterIt()
    {
        var spare = Hire(0, 50);
        string[] before = TellWork();
        Open(new EventClerksScreen(Clerk.EVENT_RALLY, null));
        foreach (var called in Shop.clerk_.Take(2).ToArray())
        {
            play.Step(20);
            play.TapOn("交代");
            play.Step(4);
            play.TopWindow.select_ = Shop.clerk_.IndexOf(called);
            Answer(Key.Enter);
            Assert.Equal([called.clerk_], Player.waitingRoom_);
        }
        while (Player.TakeReturner() is var (clerk, place))
        {
            Player.ReturnToWork(clerk, place);
        }
        Assert.Equal([spare], Player.waitingRoom_);
        Assert.Equal(before, TellWork());

        static string[] TellWork() => [.. Shop.clerk_.Select(worker => $"{worker.clerk_.name_}: {Array.IndexOf(Job.All, worker.Job)}")];
    }

    [Theory]
    [InlineData(false, typeof(StaffScreen))]
    [InlineData(true, typeof(StaffListScreen))]
    public void WithoutAnybodyAtRestThePeopleOfAllShopsAreAStepAway(bool hasBranch, Type people)
    {
        if (hasBranch)
        {
            Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
            var branch = FoundBranch();
            branch.AddClerk(Hub.clerkCreateList_[0].Create(), false).mainCategory_ = HumanClerk.MAIN_CATEGORY_COOKING;
            branch.AddClerk(Hub.clerkCreateList_[0].Create(), false).mainCategory_ = HumanClerk.MAIN_CATEGORY_SERVICE;
        }
        Open(new EventClerksScreen(Clerk.EVENT_RALLY, null));
        play.Settle();
        play.TapOn("お店の人");
        play.Settle();
        Assert.IsType(people, play.TopWindow.Screen);
        play.Tap(Key.Escape);
        play.Settle();
        play.TapOn("戻る");
        play.Settle();
        Assert.IsNotType<EventClerksScreen>((play.Top as SubForm)?.Screen);
    }

    /// <summary>Nobody was there to take his place, and it stays free.</summary>
    [Fact]
    public void WhoeverLeavesHisWorkForATeamAsksWhetherHeMayGoBackToo()
    {
        var cook = Cook.clerk_;
        Shop.GetBaseModelData().clerkNum_ = 3;
        Shop.AddClerk(Hub.clerkCreateList_[0].Create(), false).Job = Job.Ramen;
        Open(new EventClerksScreen(Clerk.EVENT_RALLY, null));
        play.Settle();
        play.TapOn("お店の人");
        play.Settle();
        Player.LetRest(Cook);
        play.Press(Key.Escape, Key.Escape);
        play.Settle();
        Assert.Equal([cook], Player.waitingRoom_);
        play.Show(Hub.frmGame_);
        play.Step(30);
        play.TapOn("お願い");
        play.Settle();
        Assert.Empty(Player.waitingRoom_);
        Assert.Equal(Job.Ramen, Player.FindWorker(cook).Job);
    }

    /// <summary>Whom he has called from work first wouldn't help as much as the next one.</summary>
    [Fact]
    public void WhoeverCallsAnotherOneThanAtFirstHasAllBackAtTheirWorkAfterIt()
    {
        Shop.GetBaseModelData().clerkNum_ = 4;
        Shop.AddClerk(Hub.clerkCreateList_[0].Create(), false).Job = Job.Ramen;
        Shop.AddClerk(Hub.clerkCreateList_[0].Create(), false).Job = Job.Bowls;
        var before = ListWork();
        var (first, next) = (Cook.clerk_, Shop.clerk_.LastElement().clerk_);
        Open(new EventClerksScreen(Clerk.EVENT_RALLY, null));
        play.Settle();
        play.TapOn("お店の人");
        play.Settle();
        Player.LetRest(Cook);
        play.Tap(Key.Escape);
        play.Settle();
        Assert.Equal([first], Player.waitingRoom_);
        play.TapOn("交代");
        play.Settle();
        play.TapOn(next.name_);
        play.Settle();
        play.TapOn("交代");
        play.Settle();
        Assert.Equal([next], Player.waitingRoom_);
        play.Show(Hub.frmGame_);
        for (int asking = 0; asking < 2; asking++)
        {
            play.Step(60);
            play.TapOn("お願い");
            play.Settle();
        }
        Assert.Equal(before, ListWork());

        static HashSet<(Clerk, Job)> ListWork() => [.. Shop.clerk_.Select(worker => (worker.clerk_, worker.Job))];
    }

    /// <summary>His stand-in was sent to rest, or to a branch, before another one was called.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverIsReplacedOnATeamGoesBackToHisOwnPlaceInTheEnd(bool moves)
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        var branch = FoundBranch();
        Shop.GetBaseModelData().clerkNum_ = 3;
        Clerk spare = Hire(0, 50), cook = Cook.clerk_;
        var next = Shop.AddClerk(Hub.clerkCreateList_[0].Create(), false);
        next.Job = Job.Bowls;
        Player.LetRest(Player.Exchange(spare, Cook, Clerk.EVENT_RALLY));
        if (moves)
        {
            Player.PutToWork(spare, branch, Job.Orders);
        }
        Open(new EventClerksScreen(Clerk.EVENT_RALLY, null));
        play.Settle();
        play.TapOn(cook.name_);
        play.Settle();
        play.TapOn("交代");
        play.Settle();
        play.TapOn(next.clerk_.name_);
        play.Settle();
        play.TapOn("交代");
        play.Settle();
        Assert.Same(Shop, Player.FindWorker(cook).Shop);
        while (Player.TakeReturner() is var (clerk, place))
        {
            Player.ReturnToWork(clerk, place);
        }
        Assert.Equal((Job.Ramen, Job.Bowls), (Player.FindWorker(cook).Job, Player.FindWorker(next.clerk_).Job));
    }

    /// <summary>His stand-in cooked badly, and has helped among the guests since.</summary>
    [Fact]
    public void WhoeverIsReplacedOnATeamCooksAgainThoughHisStandInServes()
    {
        Shop.GetBaseModelData().clerkNum_ = 3;
        Clerk spare = Hire(0, 50), cook = Cook.clerk_;
        var next = Shop.AddClerk(Hub.clerkCreateList_[0].Create(), false);
        next.Job = Job.Ramen;
        Player.Exchange(spare, Cook, Clerk.EVENT_RALLY).Job = Job.Bowls;
        Open(new EventClerksScreen(Clerk.EVENT_RALLY, null));
        play.Settle();
        foreach (string touched in new[] { cook.name_, "交代", next.clerk_.name_, "交代" })
        {
            play.TapOn(touched);
            play.Settle();
        }
        Assert.Equal(Job.Ramen, Player.FindWorker(cook).Job);
    }

    /// <summary>The waiter cooked better than the stand-in, so they have changed their jobs.</summary>
    [Fact]
    public void TheBestCookOfASmallShopDoesntComeBackAsItsWaiter()
    {
        Clerk spare = Hire(0, 50), cook = Cook.clerk_;
        var waiter = Shop.clerk_.First(worker => !worker.Job.IsCooking);
        (cook.param_[Clerk.PARAM_COOK], waiter.clerk_.param_[Clerk.PARAM_COOK]) = (400, 60);
        var standIn = Player.Exchange(spare, Cook, Clerk.EVENT_FES);
        (waiter.Job, standIn.Job) = (Job.Ramen, Job.Orders);
        var (returner, place) = Player.TakeReturner().Value;
        Player.ReturnToWork(returner, place);
        Assert.Equal((Job.Ramen, Job.Orders), (Player.FindWorker(cook).Job, waiter.Job));
    }

    /// <summary>The stand-in cooked better, so the cook has served meanwhile. He does both better than the waiter.</summary>
    [Fact]
    public void TheWaiterOfASmallShopDoesntComeBackAsItsCook()
    {
        Clerk spare = Hire(0, 50), waiter = Shop.clerk_.First(worker => !worker.Job.IsCooking).clerk_;
        var cook = Cook;
        (cook.clerk_.param_, waiter.param_) = ([300, 100, 0], [10, 50, 0]);
        var standIn = Player.Exchange(spare, Player.FindWorker(waiter), Clerk.EVENT_FES);
        (cook.Job, standIn.Job) = (Job.Orders, Job.Ramen);
        var (returner, place) = Player.TakeReturner().Value;
        Player.ReturnToWork(returner, place);
        Assert.Equal((true, false), (cook.Job.IsCooking, Player.FindWorker(waiter).Job.IsCooking));
    }

    /// <summary>Without its cooks the shop was closed for as long as they are away.</summary>
    [Fact]
    public void AShopThatWasClosedForATeamOpensWhenThatIsBack()
    {
        Shop.GetBaseModelData().clerkNum_ = 4;
        Shop.AddClerk(Hub.clerkCreateList_[0].Create(), false).Job = Job.Ramen;
        Shop.AddClerk(Hub.clerkCreateList_[0].Create(), false).Job = Job.Bowls;
        var before = ListWork();
        Open(new EventClerksScreen(Clerk.EVENT_SUGOROKU, null));
        play.Settle();
        play.TapOn("お店の人");
        play.Settle();
        Clerk[] cooks = [.. Shop.clerk_.Where(worker => worker.Job.IsCooking).Select(worker => worker.clerk_)];
        Array.ForEach(cooks, cook => Player.LetRest(Player.FindWorker(cook)));
        play.Tap(Key.Escape);
        play.Settle();
        play.TapOn("はい");
        play.Settle();
        Assert.Empty(Shop.clerk_);
        Player.sugoroku_ = new();
        cooks[0].event_[Clerk.EVENT_SUGOROKU] = 0;
        // With the other one at the stove the shop could go on.
        var (returner, place) = Player.TakeReturner().Value;
        returner.absence_ = place;
        cooks[1].event_[Clerk.EVENT_SUGOROKU] = 0;
        Assert.Null(Player.TakeReturner());
        Player.sugoroku_ = null;
        play.Show(Hub.frmGame_);
        play.Step(30);
        play.Tap(Key.Escape);
        play.Settle();
        Assert.Equal(before, ListWork());

        static HashSet<(Clerk, Job)> ListWork() => [.. Shop.clerk_.Select(worker => (worker.clerk_, worker.Job))];
    }

    [Fact]
    public void WhoeverGoesBackToWorkGoesToHisOwnShop()
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        Shop.GetBaseModelData().clerkNum_ = 4;
        var branch = FoundBranch();
        var worker = branch.AddClerk(Hub.clerkCreateList_[0].Create(), false);
        Player.LetRest(worker);
        Player.ReturnToWork(worker.clerk_, worker.clerk_.JustLeft);
        Assert.Same(branch, Player.FindWorker(worker.clerk_).Shop);
    }

    [Fact]
    public void WhoeverHasHiredSomebodyForTheTeamComesBackToIt()
    {
        var team = Open(new EventClerksScreen(Clerk.EVENT_RALLY, null));
        play.Settle();
        play.TapOn("雇う");
        play.Settle();
        play.TapOn("見習い");
        play.Settle();
        play.Tap(Key.Enter);
        play.Settle();
        play.TapOn("無料で雇う");
        for (int i = 0; i < 6 && play.TopWindow.type_ != SubForm.TYPE_EVENT_CLERK_LIST; i++)
        {
            play.Tap(Key.Escape);
            play.Settle();
        }
        Assert.Same(team, play.TopWindow);
        Assert.Single(Player.waitingRoom_);
    }

    [Fact]
    public void WhoeverIsFetchedFromAShopIsTheNextToJoinTheTeam()
    {
        Player.state_[Player.STATE_EVENT_HUMAN].Set(1);
        Hire(0, 900);
        Hire(0, 50);
        var cook = Cook;
        Open(new EventClerksScreen(Clerk.EVENT_RALLY, null));
        play.Tap(Key.Down);
        play.TapOn("交代");
        play.Step(4);
        play.TopWindow.select_ = Shop.clerk_.IndexOf(cook);
        Answer(Key.Enter, Key.Enter);
        Assert.Equal(0, cook.clerk_.event_[Clerk.EVENT_RALLY]);
        Assert.Contains(Hub.popupBuff_, notice => notice.text_.GetText().EndsWith("さんのかわりに、働いてます！", StringComparison.Ordinal));
    }

    /// <summary>Training leads to the items, and those to everybody's page.</summary>
    [Fact]
    public void WhoeverHasFoundWorkMeanwhileChangesPlacesWithNobody()
    {
        var waiting = Hire(0, 50);
        Open(new EventClerksScreen(Clerk.EVENT_RALLY, null));
        play.TapOn("交代");
        play.Settle();
        var staff = Shop.clerk_.ToArray();
        play.Open(ClerkScreen.Of(waiting, Hub.itemList_[0]));
        Player.PutToWork(waiting, Shop, Job.Ramen);
        play.Press(Key.Escape);
        play.Settle();
        Assert.True(play.Sees("控室に店員がいません"));
        play.Press(Key.Enter);
        play.Settle();
        Assert.Equal(staff.Length + 1, Shop.clerk_.Size());
        Assert.All(staff, worker => Assert.Contains(worker, Shop.clerk_));
        Assert.Empty(Player.waitingRoom_);
    }

    [Fact]
    public void ACookOfARunningEventIsNotSentToAShopFromAnotherTeam()
    {
        var cook = Hire(0, 50);
        cook.event_[Clerk.EVENT_SUGOROKU] = 0;
        Player.sugoroku_ = new Sugoroku();
        Open(new EventClerksScreen(Clerk.EVENT_RALLY, null));
        play.TapOn("交代");
        play.Settle();
        Assert.True(play.Sees("すごろくに参加中は") && play.Sees("交代できません"));
        Player.sugoroku_ = null;
        Assert.Equal([cook], Player.waitingRoom_);
    }

    [Fact]
    public void WhoeverIsFreeTakesAFreePlaceWhileOthersAreOnTheRoad()
    {
        var (driver, waiter) = (Hire(0, 50), Hire(1, 50));
        driver.event_[Clerk.EVENT_SUGOROKU] = 0;
        Player.sugoroku_ = new Sugoroku();
        Shop.clerk_.Remove(Shop.clerk_.First(clerk => clerk.mainCategory_ != HumanClerk.MAIN_CATEGORY_COOKING));
        Open(new StaffScreen(Shop));
        play.TapOn("もう一人");
        play.Settle();
        Player.sugoroku_ = null;
        Assert.Contains(waiter, Shop.clerk_.Select(human => human.clerk_));
        Assert.Equal([driver], Player.waitingRoom_);
    }

    /// <summary>On the list of all staff no shop is looked at.</summary>
    [Fact]
    public void WhoeverWasSentToRestCanBeSentBackToHisShopAndOthersGoWhereThereIsAPlace()
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        var branch = FoundBranch();
        var (clerk, other) = (Hub.clerkCreateList_[0].Create(), Hire(0, 50));
        for (var next = clerk; branch.AddClerkCheck(); next = Hub.clerkCreateList_[0].Create())
        {
            branch.AddClerk(next, false);
        }
        Shop.clerk_.Remove(Cook);
        play.Open(new ClerkScreen(() => [Member.Of(clerk), Member.Of(other)], clerk));
        foreach (string place in new[] { "休み", "注文" })
        {
            play.TapOn(place);
            play.Settle();
        }
        Assert.Contains(clerk, branch.clerk_.Select(worker => worker.clerk_));
        play.Press(Key.Tab);
        play.TapOn("注文");
        play.Settle();
        Assert.Contains(other, Shop.clerk_.Select(worker => worker.clerk_));
    }

    /// <summary>Whom the bowl overtaxes stands last, whatever his skill.</summary>
    [Fact]
    public void ATeamIsListedBySkillsThatHelpThenByTheBestCooks()
    {
        var bowl = Pantry.Bowl();
        bowl.AddParam(0, 900);
        int helpful = Array.FindIndex(Hub.eventSkillList_, skill => skill.IsActive(bowl, Clerk.EVENT_FES)), useless = Array.FindIndex(Hub.eventSkillList_, skill => !skill.IsActive(bowl, Clerk.EVENT_FES));
        Clerk[] clerks = [Hire(0, 900), Hire(0, 500), Hire(0, 700), Hire(0, 700), Hire(0, 1)];
        foreach (var clerk in clerks)
        {
            clerk.eventSkill_ = clerk == clerks[0] ? useless : helpful;
        }
        Player.state_[Player.STATE_EVENT_HUMAN].Set(2);
        var list = Open(new EventClerksScreen(Clerk.EVENT_FES, bowl));
        Answer(Key.Enter);
        // Of equal cooks the later one comes first.
        Assert.Equal([1, 1, 1, 0, 1], clerks.Select(clerk => (int)clerk.event_[Clerk.EVENT_FES]));
        list.select_ = 3;
        Answer(Key.Enter);
        Assert.Equal(0, clerks[0].event_[Clerk.EVENT_FES]);
        list.select_ = 4;
        Answer(Key.Enter, Key.Enter);
        Assert.Equal(1, clerks[4].event_[Clerk.EVENT_FES]);
    }

    [Fact]
    public void WhoIsWantedForAnEventIsToldWhatItAsksOfHim()
    {
        var (bowl, waiting) = (Pantry.Bowl(), Hire(0, 9999));
        bowl.AddParam(0, 900);
        string trouble = $"{bowl.GetDifficult()}以上必要です";
        Open(new StaffScreen(wanted: Hub.clerkCreateList_[0], needs: new(bowl, Clerk.EVENT_FES)));
        Answer(Key.Enter);
        Assert.True(play.Sees(trouble));
        Answer(Key.Escape, Key.Escape);
        Open(new ClerkScreen(() => [new Member(waiting, needs: new(bowl, Clerk.EVENT_FES))], waiting));
        Assert.False(play.Sees(trouble));
    }

    [Fact]
    public void ArrowsTurnFromOneApplicantToTheNext()
    {
        Member[] applicants = [.. Enumerable.Range(0, 2).Select(_ => new Member(Hub.clerkCreateList_[0].Create(), price: new(100)))];
        (applicants[0].Clerk.name_, applicants[1].Clerk.name_) = ("一番さん", "二番さん");
        Open(new ClerkScreen(() => applicants, applicants[0].Clerk));
        Assert.True(play.Sees("一番さん"));
        play.Press(Key.Right);
        Assert.True(play.Sees("二番さん"));
        play.Press(Key.Tab);
        Assert.True(play.Sees("一番さん"));
    }

    [Fact]
    public void AFullWaitingRoomTakesNobody()
    {
        Player.state_[Player.STATE_WAITING_ROOM].Set(0);
        Open(new RecruitScreen());
        play.Step(3);
        Assert.Equal(SubForm.TYPE_TALK, play.TopWindow.type_);
    }

    /// <summary>Those who help out for nothing hang below all others, and old friends want money.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(30_000, 1)]
    public void TheKeysBeginOnTheBestWhomThePlayerCanPay(int money, int expected)
    {
        Array.ForEach(Hub.clerkCreateList_, static kind => kind.find_ = 0);
        Hub.SubMedal(Hub.GetMedal(), 0, []);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, money - Player.GetMoney());
        Player.takeClerk_ = Player.GetAllClerk();
        Shop.clerk_.Clear();
        Player.waitingRoom_.Clear();
        ClerkCreate invited = null;
        Open(new RecruitScreen(kind => invited = kind));
        play.Press(Key.Enter);
        Assert.Equal(Hub.clerkCreateList_[expected], invited);
    }

    [Fact]
    public void WithoutACookTheShopMayRestAndABeginnerComesForNothing()
    {
        Assert.All(Enumerable.Range(0, 500), static _ => Assert.Equal(0, Hub.clerkCreateList_[0].Create().GetEmploymentCost()[1]));
        Hub.SubMedal(Hub.GetMedal(), 0, []);
        var cook = Cook;
        Shop.clerk_.Remove(cook);
        Hub.humans_[AppData.HUMAN_CLERK].Remove(cook);
        var list = Open(new StaffScreen(Shop, fromTown: true));
        Answer(Key.Escape, Key.Enter);
        Assert.Same(list, play.Top);
        Answer(Key.Escape, Key.Left, Key.Enter, Key.Enter);
        Assert.Equal((0, 1), (Shop.clerk_.Size(), Player.waitingRoom_.Size()));
        Assert.IsType<TitleForm>(play.Top);

        Open(new StaffScreen(wanted: Hub.clerkCreateList_[0]));
        Answer(Key.Enter, Key.Enter);
        Assert.Equal((1, 1, 0), (Player.waitingRoom_.Size(), Shop.clerk_.Size(), Hub.GetMedal()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void UprightEachStoreyIsATapAwayAlsoAnEmptyOne(bool fromShop)
    {
        var shop = new ShopScreen(Shop);
        if (fromShop)
        {
            Open(shop);
            play.TapOn("店員");
        }
        else
        {
            Open(new StaffScreen(Shop, fromTown: true));
        }
        play.Settle();
        foreach (string storey in (string[])["控室", "お店の前", "仕事中", "お店の前", "控室"])
        {
            string before = string.Join("|", play.Texts);
            play.TapOn(storey);
            play.Step(10);
            Assert.NotEqual(before, string.Join("|", play.Texts));
        }
    }

    /// <summary>One turns there from page to page, to find the best.</summary>
    [Fact]
    public void UprightAFreePlaceIsForWhoseverPageWasOpenLast()
    {
        Player.LetRest(Cook);
        Hire(0, 10);
        var chosen = Hire(0, 20);
        Hire(0, 30);
        Open(new StaffScreen(Shop, StaffScreen.RESTING));
        play.Press(Key.Right, Key.Enter, Key.Tab, Key.Escape);
        play.TapOn("仕事中");
        play.Settle();
        play.TapOn("もう一人");
        play.Settle();
        Assert.DoesNotContain(chosen, Player.waitingRoom_);
    }

    [Fact]
    public void NoRoomIsOfferedWhileSomebodyTakesHisLeave()
    {
        Hire(0, 10);
        Hire(0, 20);
        Array.ForEach(FixEvent.DISMISSAL_GREETINGS, greeting => Hub.eventList_[greeting].exeNum_ = 0);
        Open(new StaffScreen(floor: StaffScreen.RESTING));
        play.Press(Key.Enter);
        play.TapOn("解雇");
        play.TapOn("はい");
        play.Settle();
        Assert.Equal((SubForm.TYPE_TALK, 1), (play.TopWindow.type_, Player.waitingRoom_.Size()));
        Assert.False(play.Sees("ひろげる"));
    }

    /// <summary>His place on the page below is empty as long as he greets the player.</summary>
    [Fact]
    public void NobodyWhoIsHiredStandsBesideHimself()
    {
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 10_000_000);
        Array.ForEach(FixEvent.EMPLOYMENT_GREETINGS, greeting => Hub.eventList_[greeting].exeNum_ = 0);
        var hired = Hub.clerkCreateList_[0].Create();
        Open(new ClerkScreen(() => [new Member(hired, price: new(100))], hired));
        Answer(Key.Enter, Key.Enter);
        Assert.Equal((true, false), (Speaker.HasComeForward(hired), Speaker.HasComeForward(Shop.clerk_.Get(0).clerk_)));
        Answer(Key.Enter, Key.Enter, Key.Enter);
        Assert.False(Speaker.HasComeForward(hired));
    }

    /// <summary>The page has turned to another applicant before, and the house goes with him. The others have gone home.</summary>
    [Fact]
    public void TheWaitingRoomIsSeenWhileTheOneSpeaksWhoWasHired()
    {
        var kind = Hub.clerkCreateList_[0];
        Array.ForEach(FixEvent.EMPLOYMENT_GREETINGS, greeting => Hub.eventList_[greeting].exeNum_ = 0);
        Open(new StaffScreen(wanted: kind));
        play.Press(Key.Enter, Key.Right);
        play.TapOn("無料で雇う");
        play.Settle();
        Assert.Equal(SubForm.TYPE_TALK, play.TopWindow.type_);
        Assert.DoesNotContain(play.Texts, line => line.Text == kind.name_);
    }

    /// <summary>The names slide, so that another one lies under the mouse then.</summary>
    [Fact]
    public void UprightThePageIsAboutTheMasterWhoWasClicked()
    {
        Array.ForEach(Hub.masterList_, master => master.find_ = 0);
        var clerk = Hire(0, 50);
        Open(new MastersScreen(clerk));
        play.Press(Key.Right, Key.Right);
        play.Settle();
        var names = Hub.masterList_.Where(master => play.Sees(master.name_)).ToArray();
        play.TapOn(names[^1].name_);
        play.Settle();
        Assert.True(play.Sees($"{clerk.ChangeMasterCost(names[^1])}弟子入りする"));
    }

    [Fact]
    public void AWholeShopIsTrainedForResearchPoints()
    {
        var item = CookingLesson;
        Array.ForEach(Hub.itemList_, other => other.stockFlag_ = (sbyte)(other == item ? 0 : 1));
        Player.state_[Player.STATE_POINT].Set(999);
        Player.AddResearchPoint(999);
        int clerks = Shop.clerk_.Size(), points = Player.GetResearchPoint();
        var before = Shop.clerk_.Select(clerk => clerk.clerk_.addParam_[Clerk.PARAM_COOK]).ToList();
        Open(new TrainAllScreen(Shop));
        Answer(Key.Enter);
        Assert.Equal(points - clerks * item.GetShopBuyPrice(), Player.GetResearchPoint());
        for (int i = 1; i <= clerks; i++)
        {
            Assert.True(play.Sees($"{i}/{clerks}"));
            Answer(Key.Enter, Key.Enter);
        }
        // Whoever presses once too often pays for nothing more.
        Answer(Key.Enter);
        Assert.Equal(points - clerks * item.GetShopBuyPrice(), Player.GetResearchPoint());
        Assert.All(before.Zip(Shop.clerk_), pair => Assert.True(pair.Second.clerk_.addParam_[Clerk.PARAM_COOK] > pair.First));
        play.Settle();
        play.Tap(Key.Enter);
        play.Step(2);
        play.TapOn("最後へ");
        play.Settle();
        Assert.IsType<TrainAllScreen>(play.TopWindow.Screen);
        Assert.Equal(points - 2 * clerks * item.GetShopBuyPrice(), Player.GetResearchPoint());
    }

    /// <summary>He shines, and a skill makes more of what he learns.</summary>
    [Fact]
    public void ACardTellsWhatATrainingHasMadeOfSomebody()
    {
        var item = CookingLesson;
        int skill = Array.FindIndex(Hub.clerkSkillList_, skill => skill.type_ == ClerkSkill.TYPE_ALL_UP);
        var worker = Shop.clerk_.Get(0);
        var clerk = worker.clerk_;
        clerk.AddSkill(skill);
        clerk.UseSkill(0, skill);
        worker.AddAura();
        var card = new Member(clerk, worker);
        int before = card.GetParam(Clerk.PARAM_COOK);
        var training = Training.With(item, 20, clerk);
        Assert.Equal((before, card.GetParam(Clerk.PARAM_COOK)), (training.Before[Clerk.PARAM_COOK], before + training.Gains[Clerk.PARAM_COOK]));
        Assert.True(training.Gains[Clerk.PARAM_COOK] > clerk.addParam_[Clerk.PARAM_COOK]);
    }

    [Fact]
    public void ItemsDontRaiseAnAbilityBeyondTheirLimit()
    {
        var item = CookingLesson;
        var clerk = Hire(0, 50);
        clerk.addParam_[Clerk.PARAM_COOK] = item.clerkLimit_ - 1;
        int salary = clerk.salary_;
        Open(new TrainingScreen(item, 20, clerk));
        for (int step = 0; step < 4; step++)
        {
            play.Step(3);
            play.Tap(Key.Enter);
        }
        Assert.Equal((item.clerkLimit_, salary + 5), (clerk.addParam_[Clerk.PARAM_COOK], clerk.salary_));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 1)]
    [InlineData(7, 3)]
    public void NoMoreItemsAreTakenThanSurelyHelp(int room, int most)
    {
        var item = CookingLesson;
        var clerk = Hire(0, 50);
        clerk.addParam_[Clerk.PARAM_COOK] = item.clerkLimit_ - room;
        Assert.Equal((3, most), (item.clerkParam_[Clerk.PARAM_COOK][1], Training.GetMost(item, clerk)));
    }

    /// <summary>Nobody could learn any more from it.</summary>
    [Fact]
    public void AShopThatHasLearntAllPaysForNothingMore()
    {
        var item = CookingLesson;
        Array.ForEach(Hub.itemList_, other => other.stockFlag_ = (sbyte)(other == item ? 0 : 1));
        Player.AddResearchPoint(99);
        int points = Player.GetResearchPoint();
        foreach (var worker in Shop.clerk_)
        {
            worker.clerk_.addParam_[Clerk.PARAM_COOK] = item.clerkLimit_;
        }
        Open(new TrainAllScreen(Shop));
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.Equal((true, points), (play.Sees("これ以上強化できません"), Player.GetResearchPoint()));
        Answer(Key.Enter);
        Shop.clerk_.Get(0).clerk_.addParam_[Clerk.PARAM_COOK] = 0;
        Open(new TrainAllScreen(Shop));
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.Equal((true, points - item.GetShopBuyPrice()), (play.Sees("1/1"), Player.GetResearchPoint()));
        Answer(Key.Enter, Key.Enter);

        // What lies in stock is used first.
        item.SetNum(2);
        Open(new TrainAllScreen(Shop));
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.Equal((1, points - item.GetShopBuyPrice()), (item.GetNum(), Player.GetResearchPoint()));
    }

    private static Clerk Hire(int finishSkill, int cooking)
    {
        var clerk = Hub.clerkCreateList_[0].Create();
        (clerk.finishSkill_, clerk.param_) = (finishSkill, [cooking, 10, 10]);
        Player.waitingRoom_.Add(clerk);
        return clerk;
    }

    private void Answer(params Key[] keys)
    {
        foreach (var key in keys)
        {
            play.Tap(key);
            play.Step(3);
        }
    }

    private SubForm Open(Screen screen)
    {
        var form = play.Open(screen);
        play.Step(3);
        return form;
    }
}
