using data;
using form;
using game;
using main;
using Noren.Host;
using surface;
using zanvo.vexa.util;
using Xunit;

namespace Noren.Tests;

/// <summary>The staff's house in a wide view: people are hired, get jobs, rest and leave.</summary>
public sealed class StaffHouseTests : GameScreenTests
{
    /// <summary>Where people stand in the house: the middle of a column, and a height on each storey.</summary>
    private const int COLUMN = 66, RESTING = 80, WORKING = 180, DOOR = 300;

    private readonly HumanClerk cook_, waiter_;

    public StaffHouseTests() : base(width: 640)
    {
        Player.waitingRoom_.Clear();
        (cook_, waiter_) = (Shop.clerk_.First(clerk => clerk.Job.IsCooking), Shop.clerk_.First(clerk => !clerk.Job.IsCooking));
    }

    /// <summary>Hires whoever is looked at, and reads what he says.</summary>
    private void Hire()
    {
        play.TapOn("雇用する");
        play.Settle();
        play.TapOn("はい");
        for (int i = 0; i < 10 && play.TopWindow.type_ != SubForm.TYPE_CLERK_LIST; i++)
        {
            play.Tap(Key.Enter);
            play.Settle();
        }
    }

    [Fact]
    public void WhoeverIsHiredWaitsAndTheOthersGoHome()
    {
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 1_000_000);
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 100);
        Open(new StaffScreen(wanted: Hub.clerkCreateList_[2]));
        Hire();
        Assert.Equal(1, Player.waitingRoom_.Size());
        Assert.True(play.Sees("はり紙で呼びましょう"));
    }

    /// <summary>The notice stands in the first column at the door; one place at work is free.</summary>
    private void CarryFromDoorToWork()
    {
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 1_000_000);
        Player.LetRest(cook_);
        Player.waitingRoom_.Clear();
        Open(new StaffScreen(Shop, wanted: Hub.clerkCreateList_[1]));
        Carry(1, DOOR, WORKING);
    }

    [Fact]
    public void WhoeverIsCarriedFromTheDoorToWorkBeginsAtOnce()
    {
        CarryFromDoorToWork();
        play.TapOn("はい");
        play.Settle();
        Assert.Empty(Player.waitingRoom_);
        Assert.Equal(Job.Ramen, Shop.clerk_.Single(worker => worker != waiter_).Job);
        Assert.False(play.Sees("控室に向かいました"));
    }

    [Fact]
    public void WhoeverWasCarriedToWorkInVainRestsWhenHeIsHiredLater()
    {
        // Nobody is missing.
        Shop.GetBaseModelData().clerkNum_ = 4;
        Shop.AddClerk(cook_.clerk_, false).Job = Job.Ramen;
        CarryFromDoorToWork();
        play.TapOn("いいえ");
        play.TapOn("雇用する");
        play.TapOn("はい");
        play.Settle();
        Assert.Equal((1, 2), (Player.waitingRoom_.Size(), Shop.clerk_.Size()));
    }

    /// <summary>Somebody else is wanted for whoever was sent to rest or to an event a moment ago.</summary>
    [Theory]
    [InlineData(60, true)]
    [InlineData(0, false)]
    public void AFreePlaceIsForWhoeverWaits(int seconds, bool works)
    {
        Player.LetRest(cook_);
        Hub.save_.ints[AppData.SAVEI_SEC] += seconds;
        Open(new StaffScreen(Shop));
        play.TapOn("もう一人");
        play.Settle();
        Assert.Equal(works, Player.waitingRoom_.IsEmpty());
        Assert.Equal(works, Shop.clerk_.Any(worker => worker.clerk_ == cook_.clerk_));
        Assert.IsType(works ? typeof(StaffScreen) : typeof(RecruitScreen), play.TopWindow.Screen);
    }

    /// <summary>Going from shop to shop in their list takes no time.</summary>
    [Fact]
    public void AFreePlaceIsForWhoeverHasJustLeftAnotherShop()
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        var branch = FoundBranch();
        Player.LetRest(cook_);
        Open(new StaffScreen(branch));
        play.TapOn("店員を");
        play.Settle();
        Assert.Equal(cook_.clerk_, Assert.Single(branch.clerk_).clerk_);
    }

    /// <summary>He only wants to see who else is there.</summary>
    [Fact]
    public void TheArrowToTheFreePlaceSendsNobodyToWork()
    {
        OpenCrowded(9, 8);
        Assert.False(play.Sees("もう一人"));
        for (int i = 0; i < 6; i++)
        {
            play.Tap(640 - Desk.WIDTH - 7, WORKING - 11);
            play.Step(20);
        }
        Assert.Equal(8, Shop.clerk_.Size());
        play.TapOn("もう一人");
        play.Settle();
        Assert.Equal(9, Shop.clerk_.Size());
    }

    /// <summary>Komugi speaks of the plus. A sign beside the number of those who work leads there.</summary>
    [Fact]
    public void AFreePlaceBeyondTheEdgeIsAPressAway()
    {
        OpenCrowded(9, 8);
        var number = play.Texts.Single(line => line.Text.EndsWith("8/9"));
        play.Tap((int)(number.X + number.Width) + 15, (int)number.Y + 5);
        play.Settle();
        Assert.Equal((true, 8), (play.Sees("もう一人"), Shop.clerk_.Size()));
    }

    /// <summary>It stands in the last column that fits, and reaches to where an arrow would be.</summary>
    [Fact]
    public void AFreePlaceIsTakenWhereverItIsPressed()
    {
        OpenCrowded(7, 5);
        play.Tap(640 - Desk.WIDTH - 9, WORKING + 20);
        play.Settle();
        Assert.Equal(6, Shop.clerk_.Size());
    }

    /// <summary>He was sent to the waiting room a moment ago, to sleep or to make room for the one who was hired last, and is still looked at there.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(100_000)]
    public void AFreePlaceIsNotForWhoeverHasJustLeftIt(int strength)
    {
        var apprentice = Hub.clerkCreateList_[0].Create();
        cook_.physical_ = strength;
        Player.LetRest(cook_);
        Player.waitingRoom_.Add(apprentice);
        Player.waitingRoom_.Add(Hub.clerkCreateList_[0].Create());
        Open(new StaffScreen(Shop));
        play.TapOn("もう一人");
        play.Settle();
        Assert.Equal([cook_.clerk_, apprentice], Player.waitingRoom_);
    }

    /// <summary>He was sent to sleep before the screen was opened, and nobody has looked at him since.</summary>
    [Fact]
    public void AFreePlaceIsNotForWhoeverStillSleepsInTheFirstBed()
    {
        cook_.physical_ = 0;
        Player.LetRest(cook_);
        Player.waitingRoom_.Add(Hub.clerkCreateList_[0].Create());
        Hub.save_.ints[AppData.SAVEI_SEC] += 60;
        Open(new StaffScreen(Shop));
        play.TapOn("もう一人");
        play.Settle();
        Assert.Equal([cook_.clerk_], Player.waitingRoom_);
    }

    /// <summary>Also if none of the first applicants was right.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void WhoeverIsCalledForAFreePlaceBeginsAtOnce(int calls)
    {
        // Nobody is missing.
        Shop.GetBaseModelData().clerkNum_ = 4;
        Open(new StaffScreen(Shop));
        play.TapOn("もう一人");
        for (int call = 0; call < calls; call++)
        {
            play.Settle();
            // The notice on which the keys begin.
            play.Tap(Key.Enter);
            play.Settle();
            if (call < calls - 1)
            {
                play.Press(Key.Left, Key.Enter);
            }
        }
        play.TapOn("無料で雇う");
        play.Settle();
        Assert.Equal((0, 3), (Player.waitingRoom_.Size(), Shop.clerk_.Size()));
        Assert.False(play.Sees("控室に向かいました"));
    }

    /// <summary>The others wait on at the door.</summary>
    [Fact]
    public void OldFriendsWhoAreCalledForFreePlacesAllBeginAtOnce()
    {
        // Nobody is missing.
        Shop.GetBaseModelData().clerkNum_ = 4;
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 1_000_000);
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 100);
        Player.takeClerk_.Add(Hub.clerkCreateList_[1].Create());
        Player.takeClerk_.Add(Hub.clerkCreateList_[1].Create());
        Open(new StaffScreen(Shop));
        play.TapOn("もう一人");
        play.Settle();
        play.TapOn("過去の店員を呼ぶ");
        play.Settle();
        Hire();
        // The other one stands beside the notice now.
        Carry(1, DOOR, DOOR);
        Hire();
        Assert.Equal((0, 4), (Player.waitingRoom_.Size(), Shop.clerk_.Size()));
    }

    [Fact]
    public void WhoeverIsMissingBeginsAtOnce()
    {
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 1_000_000);
        Player.LetRest(cook_);
        Player.waitingRoom_.Clear();
        Open(new StaffScreen(Shop, wanted: Hub.clerkCreateList_[1]));
        play.TapOn("雇用する");
        play.TapOn("はい");
        play.Settle();
        Assert.Equal(Job.Ramen, Shop.clerk_.Single(worker => worker != waiter_).Job);
    }

    [Fact]
    public void NobodyIsHiredWithoutTheMoney()
    {
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 5000 - Player.GetMoney());
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, -Player.GetMedalNum());
        Open(new StaffScreen(wanted: Hub.clerkCreateList_[2]));
        play.TapOn("雇用する");
        play.Settle();
        Assert.False(play.Sees("はい"));
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal((0, 5000), (Player.waitingRoom_.Size(), Player.GetMoney()));
    }

    /// <summary>What he earned in a rich chain is more than a new shop brings in a month.</summary>
    [Theory]
    [InlineData(5_000, true)]
    [InlineData(50_000, false)]
    public void AnOldFriendSaysWhenHisPayWouldLeadIntoDebt(long money, bool warns)
    {
        var friend = Hub.clerkCreateList_[4].Create();
        Player.AddMoney(Player.MONEY_TYPE_OTHER, money - Player.GetMoney());
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 100);
        Player.takeClerk_.Add(friend);
        Open(new StaffScreen(visitors: Player.takeClerk_));
        play.TapOn("雇用する");
        play.Settle();
        Assert.Equal(warns, play.Sees("足りなくなりそうです"));
        if (warns)
        {
            play.Step(20);
            play.Press(Key.Escape);
            play.Settle();
            Assert.False(play.Sees("足りなくなりそうです"));
            Assert.True(Player.waitingRoom_.IsEmpty());
            play.TapOn("雇用する");
            play.Settle();
            play.Step(20);
            play.TapOn("それでも来て");
            play.Settle();
        }
        play.TapOn("はい");
        play.Settle();
        Assert.Equal([friend], Player.waitingRoom_);
    }

    /// <summary>Great cooks come for medals, good ones for more money than a new shop ever sees.</summary>
    [Fact]
    public void OldFriendsWhomOneCanPayStandInFront()
    {
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 5_000 - Player.GetMoney());
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 100);
        foreach (var (name, skill) in (ReadOnlySpan<(string, int)>)[("高田 ", 100), ("安田 ", 900)])
        {
            var friend = Hub.clerkCreateList_[1].Create();
            (friend.name_, friend.param_, friend.physicalMax_) = (name, [skill, 0, 0], 1);
            Player.takeClerk_.Add(friend);
        }
        Assert.Equal([Clerk.COST_TYPE_MONEY, Clerk.COST_TYPE_MEDAL], Player.takeClerk_.Select(friend => friend.GetEmploymentCost()[0]));
        Open(new StaffScreen(visitors: Player.takeClerk_));
        play.TapOn("雇用する");
        play.Settle();
        play.TapOn("はい");
        play.Settle();
        Assert.Equal(["安田 "], Player.waitingRoom_.Select(clerk => clerk.name_));
    }

    /// <summary>Of strangers only one is hired, and the others go home.</summary>
    [Fact]
    public void NobodySaysThatOnlyOneOldFriendCanCome()
    {
        Player.takeClerk_.Add(Hub.clerkCreateList_[1].Create());
        Player.takeClerk_.Add(Hub.clerkCreateList_[4].Create());
        Open(new StaffScreen(visitors: Player.takeClerk_));
        Assert.False(play.Sees("ひとりです"));
    }

    [Fact]
    public void TheMouseReachesWhoeverStandsBeyondTheEdge()
    {
        var friends = new Vector<Clerk>();
        for (int i = 0; i < 12; i++)
        {
            friends.Add(Player.FindApplicant(Hub.clerkCreateList_[1], friends));
            friends.Get(i).name_ = $"{(char)('Ａ' + i)}山 ";
        }
        Open(new StaffScreen(visitors: friends));
        play.MoveTo(COLUMN * 2, DOOR);
        Assert.False(play.Sees("Ｌ山"));
        play.TurnWheel(-4);
        play.TurnWheel(-4);
        Assert.True(play.Sees("Ｌ山"));
        play.TurnWheel(4);
        Assert.False(play.Sees("Ｌ山"));
        for (int i = 0; i < 12; i++)
        {
            play.Tap(640 - Desk.WIDTH - 7, DOOR - 13);
        }
        Assert.True(play.Sees("Ｌ山"));
    }

    [Fact]
    public void KeysFindTheWayFromThePageBackToPeople()
    {
        var house = new StaffScreen(Shop, fromTown: true);
        Open(house);
        var people = house.Focus;
        play.TapOn("使用する");
        play.Settle();
        play.Press(Key.Escape);
        play.Settle();
        Assert.NotSame(people, house.Focus);
        // Past the items to the street, and up.
        play.Press(Key.Left, Key.Left, Key.Up);
        Assert.Same(people, house.Focus);
    }

    [Fact]
    public void AButtonGivesAJobAndAnotherOneARest()
    {
        Open(new StaffScreen(Shop, fromTown: true));
        Carry(Shop.clerk_.IndexOf(waiter_), WORKING, WORKING);
        play.TapOn("ｻｲﾄﾞ");
        Assert.Equal(Job.Sides, waiter_.Job);
        play.TapOn("休み");
        play.Step(2);
        Assert.Equal([waiter_.clerk_], Player.waitingRoom_);
        play.TapOn("注文");
        play.Step(2);
        Assert.Equal(Job.Orders, Shop.clerk_.Single(clerk => clerk.clerk_ == waiter_.clerk_).Job);
    }

    [Fact]
    public void WhoeverIsSentToRestByKeysWhileTheMouseHoldsHimRestsOnce()
    {
        Open(new StaffScreen(Shop, fromTown: true));
        int x = COLUMN * Shop.clerk_.IndexOf(waiter_) + COLUMN / 2;
        play.Press(x, WORKING);
        play.MoveTo(x, (WORKING + RESTING) / 2);
        // To his page, and there to the button for a rest.
        play.Press(Key.Enter, Key.Right, Key.Enter);
        Assert.Equal([waiter_.clerk_], Player.waitingRoom_);
        play.MoveTo(x, RESTING);
        play.LetGo();
        play.Settle();
        Assert.Equal([waiter_.clerk_], Player.waitingRoom_);
    }

    [Fact]
    public void WhoeverHangsFromTheMouseAsAQuestionComesIsLetGo()
    {
        Player.LetRest(cook_);
        Open(new StaffScreen(Shop, fromTown: true));
        play.Press(COLUMN / 2, WORKING);
        play.MoveTo(COLUMN / 2, (WORKING + RESTING) / 2);
        play.Press(Key.Escape);
        play.Settle();
        play.LetGo();
        play.TapOn("いいえ");
        play.Settle();
        play.Press(600, DOOR);
        play.MoveTo(COLUMN / 2, RESTING);
        play.LetGo();
        play.Settle();
        Assert.Equal([waiter_], Shop.clerk_);
    }

    [Fact]
    public void WhatTrainsStaffSaysItsNameAndCanBePressed()
    {
        var item = Hub.itemList_.Last(item => item.IsClerkParamUp());
        item.SetNum(83);
        Open(new StaffScreen(Shop, fromTown: true));
        play.PointAt("83");
        play.Step(20);
        Assert.Equal((true, true), (play.Host.Window.ShowsHand, play.Sees(item.GetName())));
    }

    /// <summary>Where the shop is full, whoever does that job, or at least has that trade, is proposed to make room.</summary>
    [Theory]
    [InlineData("ラーメン", 0, false)]
    [InlineData("配膳", 3, true)]
    [InlineData("注文", 2, true)]
    public void WhoeverIsSentToAFullShopGetsTheJobThatWasPressed(string button, int job, bool serves)
    {
        var clerk = Hub.clerkCreateList_[0].Create();
        Player.waitingRoom_.Add(clerk);
        Open(new StaffScreen(Shop, floor: StaffScreen.RESTING));
        play.TapOn(button);
        play.Settle();
        play.TapOn("交代");
        play.Settle();
        var (goes, stays) = serves ? (waiter_, cook_) : (cook_, waiter_);
        Assert.Equal([goes.clerk_], Player.waitingRoom_);
        Assert.Contains(stays, Shop.clerk_);
        Assert.Equal(Job.All[job], Shop.clerk_.Single(worker => worker.clerk_ == clerk).Job);
    }

    [Fact]
    public void PeopleAreCarriedToTheirRestAndBackToWhereTheyAreNeeded()
    {
        Open(new StaffScreen(Shop, fromTown: true));
        Carry(Shop.clerk_.IndexOf(cook_), WORKING, RESTING);
        Assert.Equal([cook_.clerk_], Player.waitingRoom_);
        Carry(0, RESTING, WORKING);
        Assert.Equal(Job.Ramen, Shop.clerk_.Single(clerk => clerk.clerk_ == cook_.clerk_).Job);
        Assert.Empty(Player.waitingRoom_);
    }

    [Fact]
    public void WhoeverIsCarriedUpstairsAndBackIsAsTiredAsBeforeAndPaidOnce()
    {
        cook_.physical_ = 0;
        long pay = Shop.monthlyCostClerk_;
        Open(new StaffScreen(Shop, fromTown: true));
        Carry(Shop.clerk_.IndexOf(cook_), WORKING, RESTING);
        Carry(0, RESTING, WORKING);
        Assert.Equal((0, pay), (Shop.clerk_.Single(clerk => clerk.clerk_ == cook_.clerk_).physical_, Shop.monthlyCostClerk_));
    }

    /// <summary>Who can't cook what a contest needs stands below those who can, even if he works in the shop that is looked at.</summary>
    [Fact]
    public void WhoeverCanCookTheBowlOfAContestIsOfferedFirst()
    {
        var bowl = Pantry.Bowl();
        bowl.itemParam_[RamenRecipe.ITEM_PARAM_DIFFICULT][0] = 500;
        var master = Shop.clerk_.LastElement();
        master.clerk_.param_[Clerk.PARAM_COOK] = 600;
        Player.waitingRoom_.Add(Hub.clerkCreateList_[0].Create());
        var list = play.Open(new SwapScreen(Player.waitingRoom_.Get(0), new(bowl, Clerk.EVENT_RALLY), shop: Shop));
        play.Settle();
        play.TapOn("交代");
        play.Settle();
        Assert.Same(master, list.object_);
    }

    [Fact]
    public void WhoeverComesToAFullShopChangesPlacesWithSomebodyThere()
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        var branch = FoundBranch();
        while (branch.AddClerkCheck())
        {
            branch.AddClerk(Hub.clerkCreateList_[0].Create(), false).Job = Job.Ramen;
        }
        var clerk = Hub.clerkCreateList_[0].Create();
        Player.waitingRoom_.Add(clerk);
        Open(new StaffScreen(branch, StaffScreen.RESTING));
        play.TapOn("注文");
        play.Settle();
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal(Job.Orders, branch.clerk_.Single(worker => worker.clerk_ == clerk).Job);
    }

    [Fact]
    public void WhoeverIsCarriedOntoAColleagueChangesPlacesWithHim()
    {
        while (Shop.AddClerkCheck())
        {
            Shop.AddClerk(Hub.clerkCreateList_[0].Create(), false).Job = Job.Ramen;
        }
        Player.waitingRoom_.Add(Hub.clerkCreateList_[0].Create());
        Player.waitingRoom_.Add(Hub.clerkCreateList_[0].Create());
        foreach (int column in new[] { 0, 1 })
        {
            var (colleague, successor) = (Shop.clerk_.Get(column).clerk_, Player.waitingRoom_.Get(column));
            Open(new StaffScreen(Shop, fromTown: true));
            Carry(column, RESTING, WORKING);
            play.Tap(Key.Enter);
            play.Settle();
            Assert.Equal((colleague, successor), (Player.waitingRoom_.Get(column), Shop.clerk_.Get(column).clerk_));
        }
    }

    [Fact]
    public void NobodyIsDismissedWithoutAQuestionNorDuringAnEvent()
    {
        var clerk = Hub.clerkCreateList_[0].Create();
        Player.waitingRoom_.Add(clerk);
        Player.sugoroku_ = new Sugoroku();
        clerk.event_[Clerk.EVENT_SUGOROKU] = 0;
        Open(new StaffScreen(floor: StaffScreen.RESTING));
        Carry(0, RESTING, DOOR);
        Assert.True(play.Sees("すごろくに参加中は") && play.Sees("解雇できません"));
        play.Tap(Key.Enter);
        play.Settle();
        Player.sugoroku_ = null;
        Carry(0, RESTING, DOOR);
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal([clerk], Player.waitingRoom_);
        Carry(0, RESTING, DOOR);
        play.TapOn("はい");
        play.Settle();
        Assert.Empty(Player.waitingRoom_);
        // Somebody at work is looked at now.
        Assert.False(play.Sees("ひろげると、あと5人入れます"));
    }

    /// <summary>Guests would go on paying for bowls that nobody cooks.</summary>
    [Fact]
    public void WhoeverGivesTheOnlyCookOtherWorkInTheStreetHearsThatSomebodyHasToCook()
    {
        play.EnterShop();
        Open(new ShopScreen(Shop, ClerkScreen.Of(cook_)));
        play.TapOn("注文");
        play.Settle();
        Assert.False(cook_.Job.IsCooking);
        play.Tap(Key.Escape);
        play.Settle();
        play.Tap(Key.Escape);
        play.Settle();
        Assert.Equal(SubForm.TYPE_TALK, play.TopWindow.type_);
        play.Tap(Key.Enter);
        play.Tap(Key.Enter);
        play.Settle();
        Assert.IsType<StaffScreen>(play.TopWindow.Screen);
    }

    /// <summary>The house beside the page reaches nearly as far down as what stands above his jobs, and more so in a high view.</summary>
    [Theory]
    [InlineData(360)]
    [InlineData(400)]
    [InlineData(512)]
    public void ArrowsLeadUpFromSomebodysJobsToHisDismissal(int height)
    {
        Player.waitingRoom_.Add(Hub.clerkCreateList_[0].Create());
        play.Host.Window.Resize(640, height);
        Open(new StaffScreen(Shop));
        play.Press(Key.Enter, Key.Up, Key.Enter);
        play.Settle();
        Assert.True(play.Sees("解雇しますか"));
    }

    /// <summary>An item has no other words there than its name.</summary>
    [Fact]
    public void WhatAnItemRaisesIsToldWhileTheMouseIsOnIt()
    {
        Hub.itemList_[4].SetNum(83);
        Open(ClerkScreen.Of(cook_.clerk_, Hub.itemList_[2]));
        Assert.NotEqual(LineOf("速さ"), LineOf("+1～3"));
        play.PointAt("83");
        play.Step(2);
        Assert.Equal(LineOf("速さ"), LineOf("+1～3"));

        int LineOf(string text) => (int)play.Texts.First(line => line.Text == text).Y / 10;
    }

    /// <summary>On a page of his own he could have been sent to work again, for nothing.</summary>
    [Fact]
    public void ThePageOfWhoeverIsDismissedCloses()
    {
        var clerk = Hub.clerkCreateList_[0].Create();
        Player.waitingRoom_.Add(clerk);
        var page = play.Open(ClerkScreen.Of(clerk, Hub.itemList_[2]));
        play.Settle();
        play.TapOn("解雇");
        play.Settle();
        play.TapOn("はい");
        for (int i = 0; i < 4 && play.Top != page && play.Top is SubForm; i++)
        {
            play.Tap(Key.Enter);
            play.Settle();
        }
        play.Settle();
        Assert.Empty(Player.waitingRoom_);
        Assert.NotSame(page, play.Top);
    }

    [Fact]
    public void AMasterIsPaidInPointsAndHisFirstLessonIsUsedAtOnce()
    {
        Player.state_[Player.STATE_POINT].Set(999);
        Player.AddResearchPoint(100 - Player.GetResearchPoint());
        var (clerk, master) = (cook_.clerk_, Hub.masterList_[0]);
        Open(new MastersScreen(clerk));
        play.TapOn("弟子入りする");
        play.Settle();
        play.TapOn("はい");
        play.Settle();
        Assert.Equal((master, 100 - master.cost_), (clerk.GetMaster(), Player.GetResearchPoint()));
        clerk.AddBaseExp(15_000);
        Assert.Equal((5, master.skills_[0], true), (clerk.GetLv(), clerk.skill_[0], master.KnowsSkill(0)));
        Assert.True(clerk.GetSkillValue(ClerkSkill.TYPE_COOK_UP) > 0);
    }

    [Fact]
    public void WhoeverBeginsAnewIsPromisedNoSkillThatHeHas()
    {
        var (clerk, master) = (cook_.clerk_, Hub.masterList_[0]);
        clerk.BecomePupil(master);
        clerk.AddBaseExp(10_000_000);
        clerk.BecomePupil(master);
        Assert.Equal((1, 1), (clerk.GetLv(), clerk.GetMasterNum()));
        Open(new MastersScreen(clerk));
        Assert.True(play.Sees("すべて学びました"));
        Open(ClerkScreen.Of(cook_));
        Assert.False(play.Sees($"Lv {MasterModel.SKILL_TIMING[0]}:"));
    }

    /// <summary>Old friends come with what they have learned in other regions.</summary>
    [Fact]
    public void TheMasterOfAnOldFriendIsAtHomeBeforeThePlayerHasMetHim()
    {
        var (clerk, master) = (cook_.clerk_, Array.Find(Hub.masterList_, master => master.find_ != 0)!);
        clerk.BecomePupil(master);
        Open(new MastersScreen(clerk));
        Assert.True(play.Sees(master.explain_));
    }

    [Fact]
    public void WhoeverComesBackToAMasterWhoHasTaughtHimAllBeginsAnew()
    {
        Player.AddResearchPoint(Player.GetResearchPointMax());
        var (clerk, master) = (cook_.clerk_, Hub.masterList_[0]);
        clerk.BecomePupil(master);
        clerk.AddBaseExp(10_000_000);
        clerk.BecomePupil(Hub.masterList_[1]);
        Open(new MastersScreen(clerk));
        play.TapOn(master.name_);
        play.TapOn("Lv1から再入門");
        play.Settle();
        play.TapOn("はい");
        play.Settle();
        Assert.Equal((master, 1), (clerk.GetMaster(), clerk.GetLv()));
        Assert.True(clerk.AddBaseExp(10_000) > 0);
    }

    [Theory]
    [InlineData(false, 2, 1)]
    [InlineData(true, 1, 2)]
    public void LevelsAreOnlyForPupils(bool isPupil, int scrolls, int level)
    {
        var scroll = Hub.itemList_.First(item => (item.mainType_, item.subType_) == (ItemData.MAIN_TYPE_CLERK, ItemData.CLERK_TYPE_LV_UP));
        scroll.SetNum(2);
        var clerk = cook_.clerk_;
        if (isPupil)
        {
            clerk.BecomePupil(Hub.masterList_[1]);
        }
        Open(ClerkScreen.Of(clerk, scroll));
        play.TapOn("使用する");
        play.Settle();
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal((scrolls, level), (scroll.GetNum(), Math.Max(clerk.GetLv(), 1)));
    }

    /// <summary>Where missing items are bought, somebody else sells scrolls for medals.</summary>
    [Fact]
    public void WhatWasBoughtOnTheWayFromTheStaffIsThereForThem()
    {
        var scroll = Hub.itemList_.First(item => (item.mainType_, item.subType_) == (ItemData.MAIN_TYPE_CLERK, ItemData.CLERK_TYPE_LV_UP));
        cook_.clerk_.BecomePupil(Hub.masterList_[1]);
        Open(new StaffScreen(Shop));
        play.TapOn("使用する");
        play.TapOn("はい");
        play.Settle();
        scroll.SetNum(77);
        play.Press(Key.Escape);
        play.TapOn("77");
        play.TapOn("使用する");
        Assert.True(play.Sees(scroll.GetName()));
    }

    /// <summary>The page of somebody who has just gone to work isn't about the team any more.</summary>
    [Fact]
    public void WhoeverIsSentToWorkFromAnEventsTeamIsInItNoLonger()
    {
        var clerk = Hub.clerkCreateList_[0].Create();
        Player.waitingRoom_.Add(clerk);
        Open(new EventClerksScreen(Clerk.EVENT_RALLY, null));
        var team = play.Top;
        play.TapOn("強化");
        play.Settle();
        play.TapOn("注文");
        play.Settle();
        play.TopWindow.select_ = Shop.clerk_.IndexOf(waiter_);
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Same(team, play.Top);
        Assert.Equal([waiter_.clerk_], Player.waitingRoom_);
        Assert.True(play.Sees(waiter_.clerk_.name_));
    }

    /// <summary>In a window as wide as half a display the warning about whoever is tired leaves no room for the name beside it.</summary>
    [Theory]
    [InlineData(480)]
    [InlineData(640)]
    public void TheHouseOfOneShopOfSeveralBearsItsName(int width)
    {
        new World(play.Host).OpenTown(1);
        Shop.name_ = "本店・のれん御殿";
        cook_.physical_ = 0;
        play.Host.Window.Resize(width, 500);
        Open(new StaffScreen(Shop));
        Assert.True(play.Sees("ねむそうです"));
        Assert.InRange(play.Texts.Single(text => text.Text.Contains(Shop.name_)).Size, Letters.Small.size_, Letters.Words.size_);
    }

    public static TheoryData<string> Still => [.. still_.Keys];

    private static readonly Dictionary<string, Func<StoreInfo, Screen>> still_ = new()
    {
        ["house"] = shop => new StaffScreen(shop, fromTown: true), ["list"] = _ => new StaffListScreen(), ["bowls"] = shop => new ShopBowlScreen(shop),
        ["page"] = shop => ClerkScreen.Of(shop.clerk_.Get(0)),
        ["masters"] = shop => new MastersScreen(shop.clerk_.Get(0).clerk_), ["training"] = shop => new TrainAllScreen(shop),
        ["team"] = _ => new EventClerksScreen(Clerk.EVENT_RALLY, null),
    };

    [Theory]
    [MemberData(nameof(Still))]
    public void AStillScreenTakesNoMemory(string screen)
    {
        Player.waitingRoom_.Add(Hub.clerkCreateList_[0].Create());
        Open(still_[screen](Shop));
        play.Step(100);
        long before = GC.GetAllocatedBytesForCurrentThread();
        play.Step(50);
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - before) / 50, 0, 16);
    }

    /// <summary>So many work in a shop with so many places, and one waits.</summary>
    private void OpenCrowded(int places, int workers)
    {
        Shop.GetBaseModelData().clerkNum_ = places;
        while (Shop.clerk_.Size() < workers)
        {
            Shop.AddClerk(Hub.clerkCreateList_[0].Create(), false);
        }
        Player.waitingRoom_.Add(Hub.clerkCreateList_[0].Create());
        Open(new StaffScreen(Shop));
    }

    private void Open(Screen screen)
    {
        play.Open(screen);
        play.Settle();
    }

    /// <summary>Drags whoever stands in a column of a storey to another one. Where he stays, he is only chosen.</summary>
    private void Carry(int column, int from, int to)
    {
        int x = COLUMN * column + COLUMN / 2;
        play.Press(x, from);
        for (int step = 1; step <= 4 && from != to; step++)
        {
            play.MoveTo(x, from + (to - from) * step / 4);
        }
        play.LetGo();
        play.Settle();
    }
}
