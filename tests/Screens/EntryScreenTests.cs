using data;
using form;
using game;
using main;
using Noren.Host;
using surface;
using Xunit;

namespace Noren.Tests;

/// <summary>Entering a bowl for an event, with the mouse and with keys.</summary>
public sealed class EntryScreenTests : IDisposable
{
    private readonly PlayedGame play = new(width: 640);
    private readonly RallyData rally;
    private SubForm entry;

    public EntryScreenTests() => rally = Entrants.Prepare(play);

    private static Player Player => AppData.GetInstance().player_;

    public void Dispose() => play.Dispose();

    [Fact]
    public void EnterBeginsAndEscapeLeaves()
    {
        Open();
        play.Tap(Key.Escape);
        play.Step(3);
        Assert.Equal((false, 1), (entry.Active(), entry.result_));
        Open();
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Equal((false, 0), (entry.Active(), entry.result_));
    }

    /// <summary>The head shop's first bowl, which stands for "none", is often the weakest. What the player has chosen stays.</summary>
    [Fact]
    public void WhoeverHasChosenNoBowlComesWithTheMostPromisingOne()
    {
        var first = Player.GetMainShopInfo().menu_.Get(0);
        var (better, other) = (first.GetCopy(), first.GetCopy());
        better.AddParam(0, 100);
        Player.ramenRecipe_.Add(better);
        Player.ramenRecipe_.Add(other);
        Player.SetEventRecipe(Clerk.EVENT_RALLY, first);
        Open();
        Assert.Same(new RallyEntry(rally).RankBowls()[0].Entry.Recipe, Player.GetEventRecipe()[Clerk.EVENT_RALLY]);
        Assert.NotSame(first, Player.GetEventRecipe()[Clerk.EVENT_RALLY]);
        play.Tap(Key.Escape);
        play.Step(3);
        Player.SetEventRecipe(Clerk.EVENT_RALLY, other);
        Open();
        Assert.Same(other, Player.GetEventRecipe()[Clerk.EVENT_RALLY]);
    }

    /// <summary>The first bowl of all is sold by a branch by now, but nobody has chosen it for the first road.</summary>
    [Fact]
    public void WhoeverSetsOutForTheFirstTimeComesWithTheMostPromisingOneToo()
    {
        var (shop, first) = (Player.GetMainShopInfo(), Player.GetMainShopInfo().menu_.Get(0));
        var better = first.GetCopy();
        better.AddParam(0, 100);
        Assert.Same(first, Player.GetEventRecipe()[Clerk.EVENT_SUGOROKU]);
        shop.menu_.RemoveElement(first);
        shop.AddMenu(better);
        Player.ramenRecipe_.Add(first);
        Player.waitingRoom_.Get(0).event_[Clerk.EVENT_SUGOROKU] = 0;
        var road = new BoardEntry(AppData.GetInstance().sugorokuMapList_[0]);
        play.Open(new EntryScreen(road));
        play.Settle();
        Assert.Same(road.RankBowls()[0].Entry.Recipe, road.Bowl);
        Assert.NotSame(first, road.Bowl);
    }

    /// <summary>
    /// Without a team no bowl has any points, and a new region's helper, who is on it already, can cook only the simplest. Whoever has chosen his bowl
    /// before keeps it.
    /// </summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void WhoeverChoosesHisTeamThereComesWithTheMostPromisingOneToo(bool choosesBowl, bool hasHelper)
    {
        var helper = Player.waitingRoom_.Get(1);
        (helper.event_[Clerk.EVENT_SUGOROKU], helper.param_[Clerk.PARAM_COOK]) = ((sbyte)(hasHelper ? 0 : 1), 0);
        var first = Player.GetMainShopInfo().menu_.Get(0);
        var better = first.GetCopy();
        better.AddParam(0, 100);
        Player.ramenRecipe_.Add(better);
        var road = new BoardEntry(AppData.GetInstance().sugorokuMapList_[0]);
        play.Open(new EntryScreen(road));
        play.Settle();
        if (choosesBowl)
        {
            play.TapOn("ﾒﾆｭｰ変更");
            play.Settle();
            play.TapOn("決定");
            play.Settle();
        }
        play.TapOn("出場店員");
        play.Settle();
        if (hasHelper)
        {
            play.TapOn(helper.name_);
            play.Settle();
        }
        play.TapOn(Player.waitingRoom_.Get(0).name_);
        play.Settle();
        play.Press(Key.Escape);
        play.Settle();
        Assert.False(road.Team.IsEmpty());
        Assert.Equal(choosesBowl, road.Bowl == first);
        Assert.Equal(!choosesBowl, road.Bowl == road.RankBowls()[0].Entry.Recipe);
    }

    /// <summary>A bowl that the game has proposed to the helper isn't the player's choice, also if he has gone to fetch his cook meanwhile.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatWasProposedToAWeakTeamGivesWayToWhatAGoodCookCanMake(bool leaves)
    {
        var (cook, helper) = (Player.waitingRoom_.Get(0), Player.waitingRoom_.Get(1));
        (cook.event_[Clerk.EVENT_SUGOROKU], cook.param_[Clerk.PARAM_COOK]) = (1, 900);
        (helper.event_[Clerk.EVENT_SUGOROKU], helper.param_[Clerk.PARAM_COOK]) = (0, 0);
        var first = Player.GetMainShopInfo().menu_.Get(0);
        var (easy, best) = (first.GetCopy(), first.GetCopy());
        easy.AddParam(0, 30);
        best.AddParam(0, 300);
        best.itemParam_[RamenRecipe.ITEM_PARAM_DIFFICULT][0] = 600;
        Player.ramenRecipe_.RemoveAllElements();
        Player.ramenRecipe_.Add(easy);
        Player.ramenRecipe_.Add(best);
        var road = new BoardEntry(AppData.GetInstance().sugorokuMapList_[0]);
        play.Open(new EntryScreen(road));
        play.Settle();
        Assert.Same(easy, road.Bowl);
        if (leaves)
        {
            play.Press(Key.Escape);
            play.Open(new EntryScreen(road));
            play.Settle();
        }
        play.TapOn("出場店員");
        play.Settle();
        play.TapOn(helper.name_);
        play.Settle();
        play.TapOn(cook.name_);
        play.Settle();
        play.Press(Key.Escape);
        play.Settle();
        Assert.Same(best, road.Bowl);
    }

    [Fact]
    public void AnotherBowlIsChosenFromTheListWithItsChances()
    {
        var best = new RallyEntry(rally).RankBowls()[0].Entry.Recipe;
        Player.SetEventRecipe(Clerk.EVENT_RALLY, new RallyEntry(rally).RankBowls()[^1].Entry.Recipe);
        best.name_ = "いちばんの一杯";
        Open();
        play.TapOn("ﾒﾆｭｰ変更");
        play.Settle();
        play.TapOn("いちばんの一杯");
        play.Settle();
        play.TapOn("決定");
        play.Settle();
        Assert.Equal(best, Player.GetEventRecipe()[Clerk.EVENT_RALLY]);
        Assert.True(entry.Active());
        Assert.True(play.Sees("いちばんの一杯"));
    }

    /// <summary>
    /// The team says that another one would suit the judges better, and the list showed only the four round the worse one. With two stars it is content:
    /// a third halves the experience.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void TheListBeginsOnABowlWithMoreStarsUntilThereAreTwo(int stars)
    {
        var entered = Player.GetMainShopInfo().menu_.Get(0).GetCopy();
        Player.ramenRecipe_.Add(entered);
        entered.AddParam(0, -entered.GetParam(0, false));
        while (new RallyEntry(rally).Judge(entered).Grade < stars)
        {
            entered.AddParam(0, 1);
        }
        Player.SetEventRecipe(Clerk.EVENT_RALLY, entered);
        Open();
        play.TapOn("ﾒﾆｭｰ変更");
        play.Settle();
        play.TapOn("決定");
        play.Settle();
        Assert.Same(stars < 2 ? new RallyEntry(rally).RankBowls()[0].Entry.Recipe : entered, Player.GetEventRecipe()[Clerk.EVENT_RALLY]);
    }

    [Fact]
    public void WithoutATeamNobodyBeginsAndEnterChoosesOne()
    {
        foreach (var clerk in Player.waitingRoom_)
        {
            clerk.event_[Clerk.EVENT_RALLY] = 1;
        }
        Open();
        string richness = Area.Figure(Player.GetEventRecipe()[Clerk.EVENT_RALLY].GetParam(RamenRecipe.PARAM_DEPTH, false));
        Assert.Contains(play.Texts, line => line.Text == richness);
        play.TapOn("で挑戦");
        play.Settle();
        Assert.True(play.Sees("出場する店員をえらんでください"));
        play.Tap(Key.Escape);
        play.Tap(Key.Escape);
        Open();
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal(SubForm.TYPE_EVENT_CLERK_LIST, play.TopWindow.type_);

        // Whoever joins in the list stands at the table at once, and no longer than he takes part.
        string name = Player.waitingRoom_.Get(0).name_;
        play.TapOn(name);
        play.Settle();
        Assert.Equal(2, play.Texts.Count(line => line.Text == name));
        play.Press(Key.Escape);
        play.TapOn("出場店員");
        play.Settle();
        play.TapOn(name);
        play.Settle();
        Assert.Equal(1, play.Texts.Count(line => line.Text == name));
    }

    [Fact]
    public void SoulPointsBuyCommandPoints()
    {
        Rank.strategyCharge_.data_[0].getNum_ = 1;
        Player.AddResearchPoint(-1000);
        Player.AddResearchPoint(60);
        Open();
        play.Tap(Key.Up);
        play.Tap(Key.Right);
        play.Tap(Key.Right);
        Assert.Equal(2, Player.strategyCharge_);
        play.Tap(Key.Right);
        Assert.Equal(0, Player.strategyCharge_);
        play.TapOn("魂ポイント");
        play.Settle();
        Assert.True(play.Sees("魂ポイント50"));
    }

    [Fact]
    public void WhatIsSetOnTheSheetOfAnotherAttemptHoldsForIt()
    {
        Rank.strategyCharge_.data_[0].getNum_ = 1;
        Player.AddResearchPoint(60);
        play.Open(new RallyRetryScreen(rally));
        play.Settle();
        play.Press(Key.Down, Key.Enter);
        play.Settle();
        play.Press(Key.Up, Key.Right, Key.Right, Key.Down, Key.Enter);
        play.Settle();
        Assert.IsType<RallyRetryScreen>(play.TopWindow.Screen);
        Assert.Equal(2, Player.strategyCharge_);
        play.Press(Key.Enter);
        play.Settle();
        Assert.True(play.Sees((2 * Player.STRATEGY_CHARGE).ToString()));
        play.Press(Key.Escape);
        play.Settle();
        Open();
        Assert.Equal(0, Player.strategyCharge_);
    }

    [Fact]
    public void AnotherAttemptWithoutATeamTakesNoMedals()
    {
        int medals = Player.GetMedalNum();
        foreach (var clerk in Player.GetEventWaitingRoomType(Clerk.EVENT_RALLY))
        {
            clerk.event_[Clerk.EVENT_RALLY] = 1;
        }
        play.Open(new RallyRetryScreen(rally));
        play.Settle();
        play.Press(Key.Enter);
        play.Settle();
        Assert.True(play.Sees("出場する店員をえらんでください"));
        Assert.Equal(medals, Player.GetMedalNum());
    }

    /// <summary>The way to more soul points leads into the shop that has noodles for their removal, too.</summary>
    [Fact]
    public void ABattleAgainstARivalWhoHasMovedAwayCostsNothing()
    {
        var rival = Entrants.OpenRival(1);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 100_000);
        play.Open(new RivalScreen(rival));
        play.Settle();
        play.TapOn("勝負をいどむ");
        play.Settle();
        Assert.IsType<EntryScreen>(play.TopWindow.Screen);
        MedalTrade.Buy(AppData.GetInstance().medalList_.First(good => good.type_ == MedalItem.TYPE_RIVAL), 1);
        long money = Player.GetMoney();
        play.Press(Key.Enter);
        play.Settle();
        Assert.Equal(money, Player.GetMoney());
        Assert.IsNotType<RallyScreen>((play.Top as SubForm)?.Screen);
    }

    /// <summary>The button that pays for a battle lies where the one was that led to it.</summary>
    [Fact]
    public void WhoeverClicksTwiceOnChallengeSeesHisChancesBeforeHePays()
    {
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 100_000);
        long money = Player.GetMoney();
        play.Open(new RivalScreen(Entrants.OpenRival(1)));
        play.Settle();
        play.TapOn("勝負をいどむ");
        var (x, y) = GameView.GetInstance().LastTouch;
        play.Step(8);
        play.Tap(x, y);
        play.Settle();
        Assert.IsType<EntryScreen>(play.TopWindow.Screen);
        Assert.Equal(money, Player.GetMoney());
        play.Tap(x, y);
        play.Settle();
        Assert.IsType<RallyScreen>(play.TopWindow.Screen);
    }

    /// <summary>"OK" lies there in the list of bowls. Half a second after it he hasn't seen yet that he is back at the table.</summary>
    [Fact]
    public void WhoeverClicksTwiceOnTheBowlThatHeHasEnteredDoesntBeginYet()
    {
        Open();
        play.TapOn("ﾒﾆｭｰ変更");
        play.Settle();
        play.TapOn("決定");
        var (x, y) = GameView.GetInstance().LastTouch;
        play.Step(8);
        play.Tap(x, y);
        play.Settle();
        Assert.True(entry.Active());
        play.Tap(x, y);
        play.Step(3);
        Assert.Equal((false, 0), (entry.Active(), entry.result_));
    }

    /// <summary>"Yes" lies in the left half of "Start". Half a second after it nobody has read yet why he is asked.</summary>
    [Theory]
    [InlineData(640)]
    [InlineData(240)]
    public void WhoeverClicksTwiceOnStartReadsThatTheBowlIsTooHard(int width)
    {
        play.Host.Window.Resize(width, 360);
        Open();
        Player.GetEventRecipe()[Clerk.EVENT_RALLY].itemParam_[RamenRecipe.ITEM_PARAM_DIFFICULT][0] = 500;
        play.PointAt("で挑戦");
        var (x, y) = ((int)play.Host.Input.MouseX - 40, (int)play.Host.Input.MouseY);
        play.Tap(x, y);
        play.Step(8);
        play.Tap(x, y);
        play.Settle();
        Assert.True(play.Sees("足りない店員がいます"));
        play.Tap(x, y);
        play.Settle();
        Assert.Equal((false, 0), (entry.Active(), entry.result_));
    }

    /// <summary>He has read on with a click every half second, and the table comes to light below the last words.</summary>
    [Fact]
    public void WhoeverClicksOnceTooOftenAfterSomeWordsDoesntBeginYet()
    {
        Open();
        play.PointAt("で挑戦");
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.Open(SubForm.MakeTalkForm(0, "いち。\tに。\tさん。\tよん。", ""));
        play.Settle();
        for (int click = 0; click < 5; click++)
        {
            play.Tap(x, y);
            play.Step(8);
        }
        Assert.Same(entry, play.Top);
        play.Tap(x, y);
        play.Step(3);
        Assert.Equal((false, 0), (entry.Active(), entry.result_));
    }

    /// <summary>Several areas lie under the hand there, and each tells that it came down.</summary>
    [Fact]
    public void UprightADoubleClickOnAHelperOnlyOpensTheTeam()
    {
        play.Host.Window.Resize(240, 360);
        Open();
        play.Tap(42, 153);
        play.Step(30);
        play.Tap(115, 181);
        play.Step(8);
        var team = Team();
        play.Tap(115, 181);
        play.Settle();
        Assert.IsType<EventClerksScreen>(play.TopWindow.Screen);
        Assert.Equal(team, Team());

        static string Team() => string.Join(" ", Player.waitingRoom_.Select(clerk => clerk.name_ + clerk.event_[Clerk.EVENT_RALLY]));
    }

    /// <summary>He has moved his hand there, and means it.</summary>
    [Fact]
    public void WhoeverHasChosenABowlCanBeginAtOnce()
    {
        Player.SetEventRecipe(Clerk.EVENT_RALLY, new RallyEntry(rally).RankBowls()[^1].Entry.Recipe);
        new RallyEntry(rally).RankBowls()[0].Entry.Recipe.name_ = "いちばんの一杯";
        Open();
        play.TapOn("ﾒﾆｭｰ変更");
        play.Settle();
        play.TapOn("いちばんの一杯");
        play.TapOn("いちばんの一杯");
        play.TapOn("で挑戦");
        play.Step(3);
        Assert.Equal((false, 0), (entry.Active(), entry.result_));
    }

    [Fact]
    public void WhatTheTeamAddsOrLacksHasRoomInANearlySquareWindow()
    {
        // One person, who is good with all ramen.
        var cook = Player.waitingRoom_.Get(0);
        cook.eventSkill_ = 4;
        Player.waitingRoom_.Clear();
        Player.waitingRoom_.Add(cook);
        play.Host.Window.Resize(480, 360);
        Open();
        AssertRoomFor("食事早さ");
        play.Tap(Key.Escape);
        Player.GetEventRecipe()[Clerk.EVENT_RALLY].itemParam_[RamenRecipe.ITEM_PARAM_DIFFICULT][0] = 500;
        Open();
        AssertRoomFor("以上必要です");

        void AssertRoomFor(string words) => Assert.True(play.Texts.First(text => text.Text.Contains(words)).Size >= Letters.Small.size_ - 1);
    }

    private void Open()
    {
        entry = play.Open(new EntryScreen(new RallyEntry(rally)));
        play.Settle();
    }
}
