using data;
using form;
using game;
using Xunit;

namespace Noren.Tests;

/// <summary>The first events of a new game, as the game's own content tells them.</summary>
public sealed class FirstDayTests : IDisposable
{
    private const int MainScreen = 2, ManySteps = 5000;

    private readonly World world = new(1);
    private readonly TinyGame game = TinyGame.Begin(new NotingForm("main"));

    public void Dispose()
    {
        game.Dispose();
        world.Dispose();
    }

    [Theory]
    [InlineData(false, FixEvent.EV_FIRST_TALK)]
    [InlineData(true, FixEvent.EV_FIRST_TALK_ELSEWHERE)]
    public void TheFirstGuestFindsAnEmptyMenuAndTheCookingLessonBegins(bool hasWonBefore, int welcome)
    {
        if (hasWonBefore)
        {
            world.Player.EventFlagOn(Player.FLAG_USE_TAKE_DATA);
        }
        // She welcomes the player first, and tells what he brought along from an earlier region.
        var screen = NextScreen();
        Assert.Equal((SubForm.TYPE_TALK, Talk.TYPE_OPERATOR), (screen.type_, screen.talkType_));
        while (screen.type_ != SubForm.TYPE_TUTORIAL)
        {
            screen = NextScreen();
        }
        Assert.True(world.Player.CheckEventFlag(Player.FLAG_OPEN_CREATE));
        Assert.True(world.Hub.CheckEvent(welcome));
        Assert.Null(NextScreen(steps: 500));
    }

    [Fact]
    public void AnOldBowlThatWasCalledBackBeforeTheFirstGuestIsSoldToHim()
    {
        world.Player.EventFlagOn(Player.FLAG_USE_TAKE_DATA);
        var bowl = world.Cook(0, 0);
        world.Player.ramenRecipe_.Add(bowl);
        while (!world.Player.CanCook)
        {
            Assert.NotEqual(SubForm.TYPE_TUTORIAL, NextScreen().type_);
        }
        Assert.Equal([bowl], world.Shop.menu_);
        Assert.Empty(world.Player.ramenRecipe_);
        while (NextScreen(steps: 500) is { } screen)
        {
            Assert.NotEqual(SubForm.TYPE_TUTORIAL, screen.type_);
        }
    }

    /// <summary>The red sign at the arrows hangs there with these words, and not with what others tell after them.</summary>
    [Fact]
    public void OnlyTheWordsAboutTheArrowsPointAtThem()
    {
        world.OpenShop();
        World.EndLessons();
        var town = world.Hub.eventList_.First(story => story?.moveScript_.Any(step => step is [FixEvent.EVENT_TYPE_MAP_CHANGE, ..]) == true);
        world.Player.delayEventStock_.Add(new DelayEvent(town.id_));
        var pointing = new List<string>();
        while (NextScreen(steps: 900) is { } screen)
        {
            if (screen.type_ == SubForm.TYPE_TALK && world.Hub.IsToldOfMaps)
            {
                pointing.AddRange(screen.textAry_);
            }
        }
        Assert.Contains("行き来", Assert.Single(pointing));
    }

    /// <summary>So many guests bring a beginner the lesson in his own kitchen.</summary>
    [Fact]
    public void WhoeverComesHomeAfterAJourneyFindsOpenWhatHeHasLearnt()
    {
        Assert.Equal((6, false), (FixEvent.GetAwaited(Player.FLAG_OPEN_S_N_CREATE)?.Missing, FixEvent.IsOnItsWay(Player.FLAG_OPEN_S_N_CREATE)));
        world.Player.count_[Player.COUNT_GUEST_NUM] = 6;
        Assert.True(FixEvent.IsOnItsWay(Player.FLAG_OPEN_S_N_CREATE));
        world.Player.EventFlagOn(Player.FLAG_USE_TAKE_DATA);
        Assert.Null(FixEvent.GetAwaited(Player.FLAG_OPEN_S_N_CREATE));
        world.Player.count_[Player.COUNT_GUEST_NUM] = 8;
        var seen = new List<int>();
        while (NextScreen() is { } screen)
        {
            seen.Add(screen.type_);
        }
        int[] learnt = [Player.FLAG_OPEN_S_N_CREATE, Player.FLAG_OPEN_GACHA, Player.FLAG_OPEN_ANALYSIS, Player.FLAG_OPEN_STRENGTH, Player.FLAG_REVIEW_OPEN, Player.FLAG_RALLY_OPEN];
        Assert.All(learnt, flag => Assert.True(world.Player.CheckEventFlag(flag)));
        // The first bowl is his first one here.
        Assert.Single(seen, SubForm.TYPE_TUTORIAL);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverHasWonARegionHearsWhatIsWrongButNeitherLessonsNorWhatHelps(bool hasWonBefore)
    {
        if (hasWonBefore)
        {
            world.Player.EventFlagOn(Player.FLAG_USE_TAKE_DATA);
        }
        Assert.Equal(!hasWonBefore, world.Hub.StartFirst(FixEvent.EV_FIRST_SLEEP));
        var advice = world.Hub.eventList_[FixEvent.EV_FIRST_DIFFICLUT_MENU].Begin(Talk.TALK_DEFAULT, 0, "");
        Assert.Equal(hasWonBefore, FixEvent.ExeEvent(advice, true).textAry_.Length == 1);
    }

    /// <summary>Everyone walks on until an event shows something.</summary>
    private SubForm NextScreen(int steps = ManySteps)
    {
        for (int i = 0; i < steps; i++)
        {
            world.Run(1);
            if (world.Hub.ExeEvent(MainScreen))
            {
                return (SubForm)game.Stack.GetTopForm();
            }
        }
        return null;
    }
}
