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
        // She welcomes the player first.
        foreach (var greeting in (SubForm[])[NextScreen(), NextScreen()])
        {
            Assert.Equal((SubForm.TYPE_TALK, Talk.TYPE_OPERATOR), (greeting.type_, greeting.talkType_));
            Assert.NotEmpty(greeting.textAry_);
        }
        var lesson = NextScreen();
        Assert.Equal(SubForm.TYPE_TUTORIAL, lesson.type_);
        Assert.True(world.Player.CheckEventFlag(Player.FLAG_OPEN_CREATE));
        Assert.True(world.Hub.CheckEvent(welcome));
        Assert.Null(NextScreen(steps: 500));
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
