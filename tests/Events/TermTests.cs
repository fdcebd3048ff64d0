using data;
using ext.util;
using game;
using main;
using Xunit;

namespace Noren.Tests;

/// <summary>Conditions of scripted events: none holds in a new game, and each does once its case has come.</summary>
public sealed class TermTests : IDisposable
{
    private readonly World world = new(1);

    private static readonly Dictionary<int, (int[] Term, Action<AppData> Come)> cases = new()
    {
        [FixEvent.TERM_MOVE_EVENT] = ([0, 12, 9], hub => hub.eventList_[12].exeNum_ = 1),
        [FixEvent.TERM_YEAR] = ([1, 2, 1], hub => hub.save_.ints[AppData.SAVEI_YEAR] = 2),
        [FixEvent.TERM_MONTH] = ([2, 4, 0], hub => hub.save_.ints[AppData.SAVEI_MONTH] = 5),
        [FixEvent.TERM_HOUR] = ([3, 6, 2], hub => hub.save_.ints[AppData.SAVEI_SEC] = 6 * 3600 + 3599),
        [FixEvent.TERM_MIN] = ([4, 30, 4], hub => hub.save_.ints[AppData.SAVEI_SEC] = 7 * 3600 + 30 * 60 + 59),
        [FixEvent.TERM_MONEY] = ([5, 6000, 1], hub => hub.player_.money_.Set(6000)),
        [FixEvent.TERM_POINT] = ([6, 50, 3], hub => hub.player_.researchPoint_[0].Set(49)),
        [FixEvent.TERM_MEDAL] = ([7, 6, 1], hub => hub.player_.AddMedal(1, 1)),
        [FixEvent.TERM_REVIEW_CLEAR_NUM] = ([8, 1, 1], hub => hub.reviewList_[0].clear_ = 0),
        [FixEvent.TERM_REVIEW_CLEAR] = ([9, 0, 0], hub => hub.reviewList_[0].clear_ = 0),
        [FixEvent.TERM_REVIEW_ALL_CLEAR] = ([10, 0, 0], hub => Array.ForEach(hub.reviewList_, review => review.clear_ = 0)),
        [FixEvent.TERM_RALLY_CLEAR_NUM] = ([11, 3, 1], _ => FixEvent.rallyWin_ = 3),
        [FixEvent.TERM_RALLY_CLEAR] = ([12, 0, 0], hub => hub.rallyList_[0].winNum_ = 1),
        [FixEvent.TERM_RALLY_ALL_CLEAR] = ([13, 0, 0], hub => Array.ForEach(hub.rallyList_, rally => rally.winNum_ = 1)),
        [FixEvent.TERM_CREATE_NOODLES_NUM] = ([14, 1, 1], hub => hub.player_.count_[Player.COUNT_CREATE_NOODLE] = 1),
        [FixEvent.TERM_CREATE_SOUP_NUM] = ([15, 1, 1], hub => hub.player_.count_[Player.COUNT_CREATE_SOUP] = 1),
        [FixEvent.TERM_CREATE_RAMEN] = ([16, 1, 1], hub => hub.player_.count_[Player.COUNT_CREATE_RAMEN] = 1),
        [FixEvent.TERM_GUEST_NUM] = ([17, 0, 5], hub => hub.player_.count_[Player.COUNT_GUEST_NUM] = 1),
        [FixEvent.TERM_CONTEST_CLEAR] = ([18, 2, 1], hub => hub.contestList_[2].block_[1].clear_ = 0),
        [FixEvent.TERM_CONTEST_CLEAR_NUM] = ([19, 2, 1], hub => hub.contestList_[0].block_[0].clear_ = hub.contestList_[1].block_[0].clear_ = 0),
        [FixEvent.TERM_CONTEST_ALL_CLEAR] = (
            [20, 0, 0], hub => Array.ForEach(hub.contestList_, contest => Array.ForEach(contest.block_, block => block.clear_ = 0))),
        [FixEvent.TERM_MANAGE_RANK] = ([21, 3, 1], hub => hub.player_.stamina_[PlayerBase.STAMINA_RANK] = 3),
        [FixEvent.TERM_REGULAR] = ([22, 2, 0], _ => FixEvent.regularNum_ = 2),
        [FixEvent.TERM_PREFECTURE_REGULAR] = ([23, 0, 1], hub => hub.prefectureList_[0].regularNum_ = 1),
        [FixEvent.TERM_REGION_REGULAR] = ([24, 0, 1], MakeRegular),
        [FixEvent.TERM_ALL_REGULAR] = ([25, 1, 0], MakeRegular),
        [FixEvent.TERM_REGION_CHECK] = ([26, 0, 2], hub => hub.player_.prefectureIndex_ = 2),
        [FixEvent.TERM_FES_CLEAR] = ([27, 0, 0], hub => hub.fesDataList_[0].winNum_ = 1),
        [FixEvent.TERM_GRADE_REVIEW] = ([28, 0, 0], hub => hub.gradeReviewList_[0].clear_ = 0),
        [FixEvent.TERM_UNSOLD] = ([33, 1, 1], hub => hub.player_.ramenRecipe_.Add(new())),
    };

    public TermTests() => (FixEvent.rallyWin_, FixEvent.regularNum_) = (0, 0);

    public static TheoryData<int> Kinds => [.. cases.Keys];

    public void Dispose() => world.Dispose();

    [Theory]
    [MemberData(nameof(Kinds))]
    public void AConditionHoldsOnceItsCaseHasCome(int kind)
    {
        var (term, come) = cases[kind];
        Assert.Equal(kind, term[0]);
        Assert.False(FixEvent.Term([term]));
        come(world.Hub);
        Assert.True(FixEvent.Term([term]));
        Assert.False(FixEvent.Term([term, [FixEvent.TERM_YEAR, 99, 1]]));
    }

    [Theory]
    [InlineData(FixEvent.TERM_REVIEW_CLEAR, 999, 0)]
    [InlineData(FixEvent.TERM_MOVE_EVENT, -1, 0)]
    [InlineData(FixEvent.TERM_MONEY, 0)]
    [InlineData(FixEvent.TERM_CONTEST_CLEAR, 0, 99)]
    public void AConditionThatCannotBeAskedForDoesNotHold(params int[] term) => Assert.False(FixEvent.Term([term]));

    [Fact]
    public void BeforeAnEventEndsWithIt()
    {
        Assert.True(FixEvent.Term([[FixEvent.TERM_BEFORE_EVENT, 12, 0]]));
        world.Hub.eventList_[12].exeNum_ = 1;
        Assert.False(FixEvent.Term([[FixEvent.TERM_BEFORE_EVENT, 12, 0]]));
    }

    [Fact]
    public void WithoutConditionsNothingHolds()
    {
        Assert.False(FixEvent.Term(null));
        Assert.False(FixEvent.Term([]));
    }

    /// <summary>Whoever comes late to a region has at once all the years and guests that its stories wait for.</summary>
    [Fact]
    public void TheNextPartOfSomebodysStoryNeverComesOnTheSameDay()
    {
        var stories = world.Hub.eventList_;
        int count = 0;
        foreach (var next in stories.Where(story => story?.termScript_?.Any(term => term[0] == FixEvent.TERM_YEAR) == true))
        {
            foreach (var before in next.termScript_.Where(term => term[0] == FixEvent.TERM_MOVE_EVENT).Select(term => stories[term[1]]).Where(story => story.termScript_?.Length > 0))
            {
                if (GuestsOf(next).Intersect(GuestsOf(before)).Any())
                {
                    count++;
                    Assert.True(!MonthsOf(next).Intersect(MonthsOf(before)).Any(), $"{before.id_} and {next.id_}: {before.Words}");
                }
            }
        }
        Assert.True(count > 10);

        IEnumerable<int> GuestsOf(FixEvent story) => story.moveScript_.Where(step => step[0] is FixEvent.EVENT_TYPE_TALK or FixEvent.EVENT_TYPE_ASK)
            .Select(step => world.Hub.talkList_[step[1]].charIndex_).Where(who => who is [Talk.TYPE_CUSTOMER, _]).Select(who => who[1]);

        static IEnumerable<int> MonthsOf(FixEvent story) =>
            Enumerable.Range(1, 12).Where(month => story.termScript_.All(term => term[0] != FixEvent.TERM_MONTH || Lib.Comp(term[1], term[2], month)));
    }

    private static void MakeRegular(AppData hub)
    {
        var prefecture = hub.player_.GetPrefecture();
        prefecture.GetEnableCustomer().Get(0).regularCount_ = prefecture.GetRegularCountMax();
    }
}
