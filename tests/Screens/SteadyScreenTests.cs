#nullable enable
using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>While somebody only reads, nothing is made anew.</summary>
public sealed class SteadyScreenTests : IDisposable
{
    private const int SETTLES = 120, FRAMES = 60;

    private static readonly Dictionary<string, Func<SubForm>> screens_ = new()
    {
        ["rank book"] = () => new(SubForm.TYPE_TROPHY), ["month's end"] = () => SubForm.CreateMonthlyJudge(4), ["region"] = () => SubForm2.CreateRegion(null),
        ["investments"] = () => new SubForm2(SubForm.TYPE_INVESTMENT_2), ["newspapers"] = () => new(SubForm.TYPE_NEWS_HISTORY), ["article"] = () => SubForm.MakeNews(0, ""),
        ["figures"] = () => new(SubForm.TYPE_INFO), ["talk"] = () => SubForm.MakeTalkForm(Talk.TYPE_DOCTOR, "いらっしゃい！", ""),
        ["reward"] = () => SubForm.CreateGetEvent(Get.Money(500), false), ["wish"] = () => SubForm.CreateWishComplete(AppData.GetInstance().wishList_[0]),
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
