#nullable enable
using data;
using form;
using game;
using main;
using Xunit;

namespace Noren.Tests;

/// <summary>While somebody only reads, nothing is made anew.</summary>
public sealed class SteadyScreenTests : IDisposable
{
    private const int SETTLES = 120, FRAMES = 60;

    private static readonly Dictionary<string, Func<SubForm>> screens_ = new()
    {
        ["rank book"] = () => new TrophiesScreen().Open(), ["month's end"] = () => new ReportScreen(4).Open(), ["region"] = () => new RegionScreen().Open(),
        ["investments"] = () => new InvestmentsScreen().Open(), ["newspapers"] = () => new PapersScreen().Open(), ["article"] = () => ArticleScreen.Of(AppData.GetInstance().newsList_[0], "").Open(),
        ["figures"] = () => new FiguresScreen().Open(), ["talk"] = () => SubForm.MakeTalkForm(Talk.TYPE_DOCTOR, "いらっしゃい！", ""),
        ["truck"] = () => new TruckScreen(AppData.GetInstance().sugorokuMapList_[0]).Open(), ["rally"] = () => new RallySelectScreen([AppData.GetInstance().rallyList_[0]]).Open(),
        ["reward"] = () => new RewardScreen(new GivenReward(Get.Money(500), hands: false)).Open(), ["wish"] = () => new FoundScreen(new WishNews(AppData.GetInstance().wishList_[0])).Open(),
    };

    private readonly PlayedGame play = new(width: 640);

    public static TheoryData<string> Names => [.. screens_.Keys];

    public void Dispose() => play.Dispose();

    [Theory]
    [MemberData(nameof(Names))]
    public void ReadingTakesNoMemory(string screen)
    {
        play.WaitFor<TitleForm>();
        var hub = AppData.GetInstance();
        hub.NewGame("", 0, [0, 0, 0]);
        foreach (var story in hub.eventList_.Where(story => story != null))
        {
            story.exeNum_ = 1;
        }
        hub.newsList_[0].SaveLog("");
        play.Open(screens_[screen]());
        play.Step(SETTLES);
        long before = GC.GetAllocatedBytesForCurrentThread();
        play.Step(FRAMES);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, FRAMES * 16);
    }
}
