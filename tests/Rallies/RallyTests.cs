using form;
using game;
using main;
using Xunit;

namespace Noren.Tests;

/// <summary>The rules of a rally: who comes, who waits, who wins.</summary>
public sealed class RallyTests
{
    private const int RALLIES = 40;

    [Theory]
    [InlineData(0, 40, 60, 150)]
    [InlineData(2, 60, 100, 180)]
    [InlineData(3, 70, 100, 280)]
    public void BetterBowlsWinMoreOftenAndTheForecastKnowsIt(int rally, int weak, int even, int strong)
    {
        using var arena = new Arena(rally);
        var bowls = new[] { weak, even, strong }.Select(strength => arena.Bowl(strength)).ToArray();
        int[] grades = Array.ConvertAll(bowls, arena.Grade), wins = Array.ConvertAll(bowls, bowl => arena.CountWins(bowl, RALLIES));
        Assert.True(wins[0] < wins[1] && wins[1] < wins[2], string.Join(" ", wins));
        Assert.InRange(wins[0], 0, RALLIES / 3);
        Assert.InRange(wins[2], RALLIES * 9 / 10, RALLIES);
        Assert.True(grades[0] < 3 && grades[0] <= grades[1] && grades[1] <= grades[2], string.Join(" ", grades));
        Assert.Equal(3, grades[2]);
    }

    [Fact]
    public void CommandsHelpButNoneWinsAlways()
    {
        using var arena = new Arena(2);
        var bowl = arena.Bowl(100);
        int quiet = arena.CountWins(bowl, 2 * RALLIES), sum = 0;
        for (int command = Rally.Command.TYPE_POPULAR_UP; command <= Rally.Command.TYPE_SOUL_CHAGE; command++)
        {
            int wins = arena.CountWins(bowl, 2 * RALLIES, Arena.Always(command));
            Assert.InRange(wins, 1, 2 * RALLIES * 19 / 20);
            sum += wins;
        }
        Assert.True(sum > 3 * quiet, $"{sum} / 3 against {quiet}");
    }

    /// <summary>As the team says before it begins.</summary>
    [Fact]
    public void WithOneStarOnlyTheHandCanWin()
    {
        int tries = 0, watched = 0, pressed = 0;
        foreach (int rally in new[] { 3, 15, 23, 31 })
        {
            using var arena = new Arena(rally);
            foreach (var bowl in Enumerable.Range(10, 6).Select(tenth => arena.Bowl(6 * tenth)).Where(bowl => arena.Grade(bowl) == 1))
            {
                tries += RALLIES / 2;
                watched += arena.CountWins(bowl, RALLIES / 2);
                pressed += arena.CountWins(bowl, RALLIES / 2, Arena.Always(Rally.Command.TYPE_POPULAR_UP));
            }
        }
        Assert.True(pressed > tries / 4 && watched < tries / 5, $"{pressed} and {watched} of {tries}");
    }

    /// <summary>Also at the championships, where rivals use commands of their own; one of them is a super rival. The weakest bowls with so many stars are tried.</summary>
    [Theory]
    [InlineData(7, 15, 19, 27)]
    [InlineData(11)]
    public void WithTwoStarsTheHandUsuallyWins(params int[] rallies)
    {
        int wins = 0, tries = 0;
        foreach (int rally in rallies)
        {
            using var arena = new Arena(rally);
            for (int strength = 50; tries < RALLIES * (Array.IndexOf(rallies, rally) + 1); strength++)
            {
                arena.Data.Shuffle();
                var bowl = arena.Bowl(strength, charm: strength * 3 / 4);
                if (arena.Grade(bowl) == 2)
                {
                    tries++;
                    wins += Arena.Hold(new Rally(arena.Data, bowl), Arena.Always(Rally.Command.TYPE_POPULAR_UP)).IsWon() ? 1 : 0;
                }
            }
        }
        Assert.True(4 * wins > 3 * tries, $"{wins} of {tries}");
    }

    [Theory]
    [InlineData(3)]
    [InlineData(19)]
    public void CharmThatWinsHasStarsToo(int rally)
    {
        using var arena = new Arena(rally);
        var bowl = arena.Bowl(60, charm: 300);
        Assert.InRange(arena.Grade(bowl), 1, 2);
        Assert.InRange(arena.CountWins(bowl, RALLIES, Arena.Always(Rally.Command.TYPE_POPULAR_UP)), RALLIES / 2, RALLIES);
    }

    [Fact]
    public void NoTwoJudgesHaveTheSameHead()
    {
        using var arena = new Arena(3);
        for (int i = 0; i < 50; i++)
        {
            arena.Data.Shuffle();
            Assert.Equal(4, arena.Data.guest_.Select(row => arena.World.Hub.customerList_[row[0]].imgHead_).Distinct().Count());
        }
    }

    [Fact]
    public void AGoodGradeIsInReachAgainstRivalsWithStrongCommands()
    {
        using var arena = new Arena(2);
        var bowl = arena.Bowl(150);
        Assert.Equal(3, arena.Grade(bowl));
        arena.Data.gradeRank_ = 10;
        Assert.Equal(2, arena.Grade(bowl));
        Assert.Equal(3, arena.Grade(arena.Bowl(500)));
    }

    [Fact]
    public void LinesHaveNoGapsAndEveryChairKnowsWhoSitsThere()
    {
        using var arena = new Arena(3);
        bool wasFull = false;
        var rally = Arena.Hold(new Rally(arena.Data, arena.Bowl(300)), rally =>
        {
            foreach (var team in rally.team_)
            {
                wasFull |= team.IsLineMax();
                Assert.InRange(team.Line.Count, 0, Rally.Team.LINE_MAX);
                Assert.All(team.Line, judge => Assert.Equal((team, Rally.Guest.Doing.Waits), (judge.team_, judge.Does)));
                Assert.All(team.chair_.Index(), chair => Assert.True(chair.Item is null || (chair.Item.team_, chair.Item.chairIndex_) == (team, chair.Index)));
            }
            Assert.Equal(
                rally.guest_.Count(judge => judge.Does is Rally.Guest.Doing.Sits or Rally.Guest.Doing.Eats or Rally.Guest.Doing.Tells),
                rally.team_.Sum(team => team.chair_.Count(seat => seat != null)));
        });
        Assert.True(wasFull);
        Assert.Empty(rally.guest_);
        Assert.All(rally.team_, team => Assert.True(team.saleNum_ > 0 && team.point_ >= 35 * team.saleNum_));
    }

    [Fact]
    public void JudgesWalkTheWholeWayAndNobodyJumps()
    {
        using var arena = new Arena(3);
        var seen = new Dictionary<Rally.Guest, RallyWalker>();
        Arena.Hold(new Rally(arena.Data, arena.Bowl(300)), rally =>
        {
            rally.guest_.ForEach(judge => seen.TryAdd(judge, new(judge)));
            foreach (var (judge, walker) in seen)
            {
                var (x, y) = (walker.X, walker.Y);
                if (!walker.Step(!rally.guest_.Contains(judge)))
                {
                    Assert.Equal(RallyPlaces.Door(judge.FromRight).X, walker.X, 1f);
                    seen.Remove(judge);
                }
                Assert.InRange(MathF.Sqrt((walker.X - x) * (walker.X - x) + (walker.Y - y) * (walker.Y - y)), 0, 8);
                if (judge.Does == Rally.Guest.Doing.Tells)
                {
                    Assert.Equal(RallyPlaces.Chair(judge.team_!.Corner, judge.chairIndex_).X, walker.X, 1f);
                }
            }
        });
        Assert.Empty(seen);
    }

    [Fact]
    public void JudgesWhoChooseAStallGoOnWithoutAStop()
    {
        using var arena = new Arena(3);
        var (seen, looking) = (new Dictionary<Rally.Guest, RallyWalker>(), new HashSet<Rally.Guest>());
        Arena.Hold(new Rally(arena.Data, arena.Bowl(300)), rally =>
        {
            foreach (var judge in rally.guest_)
            {
                seen.TryAdd(judge, new(judge));
                var (walker, x) = (seen[judge], seen[judge].X);
                walker.Step(false);
                if (judge.Does == Rally.Guest.Doing.Looks)
                {
                    looking.Add(judge);
                }
                else if (looking.Remove(judge) && judge.Does == Rally.Guest.Doing.Comes)
                {
                    Assert.NotEqual(x, walker.X);
                }
            }
        });
        Assert.True(seen.Count > 20);
    }

    [Fact]
    public void WhoeverLeavesIsSeenToWalkUntilHeIsOut()
    {
        // One rival stands at the other side of the arena, further from his door for the rules than there.
        using var arena = new Arena(0);
        var seen = new Dictionary<Rally.Guest, RallyWalker>();
        Arena.Hold(new Rally(arena.Data, arena.Bowl(100)), rally =>
        {
            foreach (var judge in rally.guest_)
            {
                seen.TryAdd(judge, new(judge));
                var (walker, x) = (seen[judge], seen[judge].X);
                walker.Step(false);
                Assert.True(judge.Does != Rally.Guest.Doing.Leaves || walker.IsOut || walker.X != x);
            }
        });
        Assert.True(seen.Count > 20);
    }

    [Fact]
    public void NobodyStandsInAnotherInLine()
    {
        var places = Enumerable.Range(0, 4 * Rally.Team.LINE_MAX).Select(i => RallyPlaces.InLine(i / Rally.Team.LINE_MAX, i % Rally.Team.LINE_MAX)).ToArray();
        foreach (var (index, (x, y)) in places.Index())
        {
            Assert.All(places[..index], other => Assert.True(Math.Abs(other.X - x) + 2 * Math.Abs(other.Y - y) > 12, $"{index}: {x}, {y}"));
        }
    }

    [Fact]
    public void PlacesAreNamedFromTheLastToTheFirstAndBeatenRivalsLeaveExperience()
    {
        using var arena = new Arena(3);
        var listener = new Listener();
        var rally = Arena.Hold(new Rally(arena.Data, arena.Bowl(400)) { Audience = listener });
        Assert.Equal([3, 2, 1, 0], listener.Named.Select(team => team.rank_));
        Assert.Equal(rally.rankList_.OrderByDescending(team => team.point_), rally.rankList_);
        Assert.Equal(rally.GetPlayerTeam(), listener.Named[^1]);
        Assert.InRange(rally.prizeExp_, arena.Data.rivalExp_ * 8 / 10 - 3, arena.Data.rivalExp_ * 12 / 10);
        Assert.Equal("begins stops breath", listener.Heard);
        arena.Data.storeInfo_ = arena.World.Shop;
        Assert.Equal(0, Arena.Hold(new Rally(arena.Data, arena.Bowl(400))).prizeExp_);
        arena.Data.storeInfo_ = null;
    }

    [Fact]
    public void ATieForTheFirstPlaceIsThePlayers()
    {
        using var arena = new Arena(1);
        var rally = Arena.Hold(new Rally(arena.Data, arena.Bowl(5)), rally =>
        {
            if (rally.processStep_ == Rally.PRO_FIGHT && rally.GetRestTime() == 0)
            {
                rally.team_.ForEach(team => team.point_ = team.id_ == 1 ? 90_000 : team.id_ == 0 ? 90_000 : 10);
            }
        });
        Assert.Equal([0, 1, 2], rally.rankList_.Select(team => team.id_));
        Assert.True(rally.IsWon());
    }

    [Fact]
    public void BoughtPointsArePaidFirstAndTheSoulBowlNeedsSomebodyToDrinkIt()
    {
        using var arena = new Arena(0);
        var player = arena.World.Player;
        player.strategyCharge_ = 6;
        var rally = new Rally(arena.Data, arena.Bowl(100));
        var (team, soul) = (rally.GetPlayerTeam(), rally.commandList_[Rally.Command.TYPE_SOUL_CHAGE]);
        Assert.Equal(6, team.GetCommandPoint());
        Assert.False(soul.IsExe());
        Run(rally, () => !soul.IsExe());
        int earned = team.GetCommandPoint() - 6;
        soul.Use();
        Assert.Equal((1, earned + 1), (player.strategyCharge_, team.GetCommandPoint()));
        Run(rally, () => rally.Flights.Length > 0);
        Assert.Contains(rally.guest_, judge => judge.aura_ > 0);
        Run(rally, () => rally.GetRestTime() > 0);
        Assert.All(rally.commandList_, command => Assert.False(command.IsExe()));
    }

    [Fact]
    public void ABoostAddsAFifthAndFades()
    {
        using var arena = new Arena(0);
        var rally = new Rally(arena.Data, arena.Bowl(500));
        arena.World.Player.strategyCharge_ = 2;
        int before = rally.GetPlayerTeam().GetCharisma();
        rally.commandList_[Rally.Command.TYPE_CHARISMA_UP].Use();
        Assert.Equal(before, rally.GetPlayerTeam().GetCharisma());
        Run(rally, () => rally.Flights.Length > 0);
        Assert.InRange(rally.GetPlayerTeam().GetCharisma(), before * 115 / 100, before * 125 / 100);
    }

    [Fact]
    public void OnlyRivalsWithStrengthUseCommands()
    {
        using var arena = new Arena(2);
        Assert.Equal(0, CountCommands(0));
        Assert.True(CountCommands(12) > 5);

        int CountCommands(int grade)
        {
            arena.Data.gradeRank_ = grade;
            var listener = new Listener();
            Arena.Hold(new Rally(arena.Data, arena.Bowl(300)) { Audience = listener });
            return listener.Commands;
        }
    }

    private static void Run(Rally rally, Func<bool> isWaiting)
    {
        while (isWaiting())
        {
            Assert.True(rally.Update());
        }
    }

    private sealed class Listener : Rally.IAudience
    {
        public readonly List<Rally.Team> Named = [];
        public int Commands;
        private readonly List<string> heard = [];

        public string Heard => string.Join(" ", heard);

        void Rally.IAudience.Begins() => heard.Add("begins");

        void Rally.IAudience.Stops() => heard.Add("stops");

        void Rally.IAudience.HoldsBreath() => heard.Add("breath");

        void Rally.IAudience.Names(Rally.Team team) => Named.Add(team);

        void Rally.IAudience.Commands(Rally.Team team, int command) => Commands++;
    }
}
