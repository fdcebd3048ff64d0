using data;
using form;
using game;
using main;
using Noren.Host;
using surface;
using Xunit;

namespace Noren.Tests;

/// <summary>Exams, trophies and newspapers.</summary>
public sealed class FigureScreenTests : GameScreenTests
{
    public FigureScreenTests() : base(lessons: true)
    {
        Hub.frmGame_ = new GameForm();
        play.EnterShop();
    }

    [Theory]
    [InlineData(0, 200, 4, 1, true)]
    [InlineData(5000, 200, 4, 1, true)]
    [InlineData(0, 199, 4, 0, false)]
    [InlineData(0, 200, 3, 0, false)]
    [InlineData(-1, 200, 4, 0, false)]
    public void AnExamIsPassedByWhoMeetsItsTermsAndPays(int moreMoney, int guests, int bowls, int grade, bool passed)
    {
        var exam = Player.GetCharengeGradeRank();
        Player.AddMoney(Player.MONEY_TYPE_OTHER, exam.cost_ + moreMoney - Player.GetMoney());
        (Player.count_[Player.COUNT_GUEST_NUM], Player.count_[Player.COUNT_CREATE_RAMEN]) = (guests, bowls);
        play.Open(new ExamScreen());
        for (int i = 0; i < 5; i++)
        {
            // Whoever is in a hurry takes it no more than once.
            play.Tap(Key.Enter);
        }
        play.Step(60);
        Assert.Equal((grade, passed ? moreMoney : exam.cost_ + moreMoney), (Player.GetGradeRank(), Player.GetMoney()));
    }

    /// <summary>The bowl that brings a new rank may be the last one that the exam asks for, and the book with both opens before anybody has tasted it.</summary>
    [Fact]
    public void WhoeverTakesTheExamBetweenCookingAndTastingGoesOnWithTheBowl()
    {
        var exam = Player.GetCharengeGradeRank();
        Player.AddMoney(Player.MONEY_TYPE_OTHER, exam.cost_);
        (Player.count_[Player.COUNT_GUEST_NUM], Player.count_[Player.COUNT_CREATE_RAMEN]) = (200, 4);
        var bowl = Pantry.Bowl();
        Player.ramenRecipe_.Add(bowl);
        var page = play.Open(new BowlPageScreen([new(bowl)], purpose: BowlPurpose.New, isTasted: true));
        play.Open(new ExamScreen());
        play.Settle();
        play.TapOn($"{MyFormBase.Comma(exam.cost_)}Gで受ける");
        play.Step(120);
        Assert.Equal(1, Player.GetGradeRank());
        Assert.True(page.IsAlive());
    }

    [Fact]
    public void ATapOpensTheBookOfPairsBesideTheExam()
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        play.Open(new ExamScreen());
        play.Step(60);
        var view = GameView.GetInstance();
        play.TapOn(Enumerable.Range(0, view.GetComponentLength()).Select(view.GetComponent).First(area => area.option?.tip == "施設相性図鑑").value);
        play.Settle();
        Assert.IsType<ComboBookScreen>(play.TopWindow.Screen);
    }

    [Fact]
    public void TheTrendOfTheMonthCanBeReadAgain()
    {
        var trend = Hub.economyList_[1];
        play.Open(new FiguresScreen());
        play.Settle();
        Assert.False(play.Sees(trend.name_));
        Player.economyIndex_ = trend.id_;
        play.Open(new FiguresScreen());
        play.Settle();
        Assert.True(play.Sees(trend.name_));
    }

    [Fact]
    public void RiddlesAboutGuestsAreToldOnlyWhereTheyLiveAndUntilThePlayerKnowsThem()
    {
        string[] before = Told();
        Player.regionIndex_ = 1;
        string[] elsewhere = Told();
        Player.regionIndex_ = 0;
        foreach (var place in Hub.prefectureList_)
        {
            Array.Fill(place.customerFind_, (sbyte)0);
        }
        Assert.InRange(Told().Length, 1, before.Length - 1);
        Assert.Equal(Told(), elsewhere);

        string[] Told() => [.. Hub.headlineList_.Where(story => !story.IsSeasonal && story.IsTold(4)).Select(story => story.headLine_)];
    }

    [Fact]
    public void AStoryOfTheMonthsPaperIsReadFromNearBeforeTheMonthGoesOn()
    {
        string[] told = [.. Hub.headlineList_.Where(story => story.IsSeasonal && story.IsTold(4)).Select(story => story.headLine_).Take(2)];
        var report = play.Open(new ReportScreen(4));
        play.Step(60);
        play.Press(Key.Enter);
        play.TapOn(told[0]);
        play.Settle();
        Assert.Equal((true, false), (play.Sees(told[0]), play.Sees(told[1])));
        play.Press(Key.Enter);
        play.Settle();
        Assert.Equal((true, true), (play.Sees(told[0]), play.Sees(told[1])));
        Assert.Same(report, play.Top);
        play.Press(Key.Enter);
        play.Settle();
        Assert.NotSame(report, play.Top);
    }

    /// <summary>Upright the paper comes behind the accounts, and is read as well.</summary>
    [Theory]
    [InlineData(240, 2)]
    [InlineData(640, 1)]
    public void WhoeverPressesTwiceAtAMonthsEndCanReadItsAccountsAndItsPaper(int width, int pages)
    {
        play.Host.Window.Resize(width, 360);
        ExpectToReadAfterDoublePresses(play.Open(new ReportScreen(4)), pages);
    }

    /// <summary>In a narrow one the list of shops reaches down beside the stories.</summary>
    [Theory]
    [InlineData(560, 400)]
    [InlineData(640, 360)]
    public void InAWideViewArrowsLeadToTheStoriesOfTheMonthsPaper(int width, int height)
    {
        string[] told = [.. Hub.headlineList_.Where(story => story.IsSeasonal && story.IsTold(4)).Select(story => story.headLine_).Take(2)];
        play.Host.Window.Resize(width, height);
        play.Open(new ReportScreen(4));
        play.Step(60);
        play.Press(Key.Right, Key.Down, Key.Enter);
        play.Settle();
        Assert.Equal((true, false), (play.Sees(told[0]), play.Sees(told[1])));
    }

    [Fact]
    public void ForTwoYearsTheMonthsPaperPrintsNothingTwice()
    {
        new World(play.Host).OpenShop();
        var read = new HashSet<Printed>();
        var bowl = Player.GetMainShopInfo().menu_.Get(0);
        bowl.AddParam(0, 900);
        bowl.AddParam(1, 500);
        ref int month = ref Hub.save_.ints[AppData.SAVEI_MONTH], year = ref Hub.save_.ints[AppData.SAVEI_YEAR];
        for (int issue = 12 * year + month, last = issue + 24; issue < last; issue++)
        {
            (year, month) = ((issue - 1) / 12, (issue - 1) % 12 + 1);
            bowl.oldMonthlyBuyCount_[month - 1] = 1;
            new MonthPaper(month).Dispose();
            var printed = Hub.headlineList_.Concat<Printed>(Hub.praiseList_).Where(news => news.PrintedIn == issue).ToArray();
            Assert.Equal(3, printed.Length);
            Assert.All(printed, news => Assert.True(read.Add(news), news.headLine_));
        }
    }

    [Fact]
    public void TheBowlOfTheMonthMayHaveLeftTheMenuSince()
    {
        new World(play.Host).OpenShop();
        var bowl = Shop.menu_.Get(0);
        (bowl.name_, bowl.monthlyBuyCount_, bowl.parent_) = ("塩", 40, null);
        Shop.menu_.RemoveElement(bowl);
        Player.ramenRecipe_.Add(bowl);
        play.Open(new ReportScreen(4));
        play.Step(60);
        play.Press(Key.Enter);
        play.Settle();
        Assert.True(play.Sees("今月の一杯：塩（40杯）"));
    }

    /// <summary>Buildings cost money each month, too.</summary>
    [Fact]
    public void TheAccountsOfAMonthAreWhatWasTaken()
    {
        var street = Player.mainShopMap_;
        var (site, building) = street.mapchips_.SelectMany(row => row)
            .SelectMany(site => Hub.chipModelList_.Where(model => model.type_ == ChipModel.TYPE_BUILD && model.GetRunningCost() > 0).Select(model => (site, model)))
            .First(pair => street.CheckBuild(pair.model, pair.site.GetAX(), pair.site.GetAY(), 1));
        site.Build(street, building.id_, 1, 1);
        Player.UpdataMapInfo(null);
        long money = Player.GetMoney();
        play.Open(new ReportScreen(4));
        long costs = ReportRow.List(false).Sum(row => row.Of(ReportRow.NOW).Cost);
        Assert.Equal(Shop.clerk_.Sum(clerk => clerk.clerk_.salary_) + building.GetRunningCost(), costs);
        Assert.Equal(money - costs, Player.GetMoney());
    }

    [Fact]
    public void DecembersPaperTellsOfTheYearThatHasJustEnded()
    {
        (Hub.save_.ints[AppData.SAVEI_YEAR], Hub.save_.ints[AppData.SAVEI_MONTH]) = (4, 1);
        var trophy = Hub.trophyList_[0];
        (trophy.clear_, trophy.year_, trophy.month_) = (0, 3, 12);
        play.Open(new ReportScreen(12));
        play.Settle();
        play.Press(Key.Enter);
        play.Settle();
        Assert.True(play.Sees("3年"));
        Assert.True(play.Sees(trophy.GetName()));
    }

    /// <summary>Where nobody comes any more, a poor player could never earn it.</summary>
    [Theory]
    [InlineData(5, false)]
    [InlineData(5, true)]
    [InlineData(-5, true)]
    public void TheHeadShopMovesForItsPriceOrWhereNobodyComesForWhatThereIs(int more, bool isEmpty)
    {
        var (home, next) = (Player.GetPrefecture(), Hub.prefectureList_[1]);
        (next.find_, next.customer_) = (0, home.customer_);
        if (isEmpty)
        {
            Hub.prefectureList_[2].find_ = 0;
            home.AddVibrancy(-home.vibrancyDef_);
            Shop.AddMenu(Pantry.Bowl());
            Hub.save_.ints[AppData.SAVEI_SEC] = 14 * AppData.HOUR - 1;
            Player.PassTime(Hub.frmGame_, 1);
        }
        Player.AddMoney(Player.MONEY_TYPE_OTHER, next.cost_ + more - Player.GetMoney());
        play.Open(new RegionScreen(home));
        play.Settle();
        // The tab is tapped, which changes what is shown before the screen is asked.
        play.TapOn(next.name_);
        play.Settle();
        play.TapOn(MyFormBase.LT("<0>Ｇで移動", MyFormBase.Comma(next.cost_ + Math.Min(more, 0))));
        play.Step(3);
        play.Tap(Key.Enter);
        for (int i = 0; i < 40 && Player.GetPrefecture() != next; i++)
        {
            play.Step(10);
            play.Tap(Key.Enter);
        }
        Assert.Equal((next, Math.Max(more, 0)), (Player.GetPrefecture(), Player.GetMoney()));
    }

    [Fact]
    public void TooFarToMoveIsToldToTheMouseToo()
    {
        Hub.prefectureList_[1].find_ = 0;
        Player.AddMoney(Player.MONEY_TYPE_OTHER, -Player.GetMoney());
        var region = play.Open(new RegionScreen(Player.GetPrefecture()));
        play.Settle();
        play.TapOn("出店中です");
        play.Step(3);
        Assert.Equal("出店中です", play.TopWindow.text_);
        play.Tap(Key.Enter);
        play.Step(3);
        region.select_ = 1;
        play.Step(2);
        play.Settle();
        play.TapOn(MyFormBase.LT("<0>Ｇで移動", MyFormBase.Comma(Hub.prefectureList_[1].cost_)));
        play.Step(3);
        Assert.Equal(SubForm.TYPE_LOW_COST_DIALOG, play.TopWindow.type_);
    }

    [Fact]
    public void TheLimitOfInvestmentsIsExplainedOnce()
    {
        var (running, next) = (Hub.investBuildList_[1], Hub.investBuildList_[2]);
        running.StartExe(7200);
        Player.state_[Player.STATE_INVEST_NUM].Set(1);
        foreach (int answer in new[] { SubForm.TYPE_TALK, SubForm.TYPE_DIALOG })
        {
            play.Open(new InvestScreen(next));
            play.Step(3);
            Assert.Equal(answer, play.TopWindow.type_);
            for (int i = 0; i < 20 && play.Top != Hub.frmGame_; i++)
            {
                play.Tap(Key.Enter);
                play.Step(4);
            }
        }
    }

    [Fact]
    public void WhoeverIsSupportedBringsSomebody()
    {
        var road = Hub.investBuildList_[1];
        road.find_ = 0;
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 90000);
        int points = Player.GetResearchPoint(), guests = Hub.prefectureList_[0].GetEnableCustomer().Size();
        play.Open(new InvestScreen(road));
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Equal((true, points - road.GetCostData().GetCostPoint()), (road.IsExe(), Player.GetResearchPoint()));
        road.buildTime_ = road.buildMaxTime_;
        for (int i = 0; i < 60 && (road.IsExe() || play.Top != Hub.frmGame_); i++)
        {
            play.Step(10);
            play.Tap(Key.Enter);
        }
        Assert.Equal((1, guests + 1), (road.lv_, Hub.prefectureList_[0].GetEnableCustomer().Size()));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(0, 0)]
    public void AnHourCostsAMedal(int medals, int hours)
    {
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, medals - Player.GetMedalNum());
        var road = Hub.investBuildList_[1];
        road.StartExe(10_800);
        // What is built by then stays.
        road.buildTime_ = 3600;
        play.Open(new InvestScreen(road));
        foreach (var key in new[] { Key.Up, Key.Right, Key.Enter })
        {
            play.Tap(key);
            play.Step(2);
        }
        Assert.Equal((7200 - 3600 * hours, 0), ((road.GetExeTime() + 59) / 60 * 60, Player.GetMedalNum()));
        Assert.Equal(hours == 0 ? 33 : 50, road.GetExeRatio());
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(100, false)]
    public void OnlyWhatTakesTimeIsToldToHaveBegun(int medals, bool isTold)
    {
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, medals - Player.GetMedalNum());
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 90000);
        var road = Hub.investBuildList_[1];
        road.find_ = 0;
        Hub.RemoveAllPopup();
        play.Open(new InvestScreen(road));
        // Below none come the most.
        foreach (var key in new[] { Key.Up, Key.Left, Key.Enter })
        {
            play.Tap(key);
            play.Step(2);
        }
        Assert.Equal((true, isTold), (road.IsExe(), Hub.popupBuff_.Exists(notice => notice.text_.GetText().Contains("投資を開始"))));
    }

    [Fact]
    public void WhatWasSeenIsNewNoMore()
    {
        play.Open(new TrophiesScreen());
        play.Step(2);
        play.Tap(Key.Escape);
        play.Step(2);
        var known = Hub.trophyList_.Where(trophy => trophy.find_ == 0).ToArray();
        Assert.All(known, trophy => Assert.Equal(1, trophy.new_));
    }

    [Fact]
    public void AnOldPaperIsReadAgain()
    {
        Hub.newsList_[2].SaveLog("");
        play.Open(new PapersScreen());
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.IsType<ArticleScreen>(play.TopWindow.Screen);
        Assert.True(play.Sees(Hub.newsList_[2].headLine_));
    }
}
