#nullable enable
using data;
using form;
using main;
using Xunit;

namespace Noren.Tests;

/// <summary>Who explains a window talks about what can be seen.</summary>
public sealed class ExplainedTests : IDisposable
{
    private readonly PlayedGame play_ = new(width: 640);

    public void Dispose() => play_.Dispose();

    [Fact]
    public void AWindowStaysInSightWhileItIsExplained()
    {
        play_.WaitFor<TitleForm>();
        PreparedGame.Rich.Begin(play_);
        AppData.GetInstance().eventList_[FixEvent.EV_BUILD_FIRST_OPEN_KITCHEN].exeNum_ = 0;
        play_.Open(new BuildScreen());
        play_.Settle();
        Assert.Equal(SubForm.TYPE_TALK, Assert.IsType<SubForm>(play_.Top).type_);
        Assert.True(play_.Sees("たてる"));
    }

    [Fact]
    public void AWindowThatIsExplainedAtOnceHangsInItsPlace()
    {
        play_.WaitFor<TitleForm>();
        PreparedGame.Chain.Begin(play_);
        AppData.GetInstance().eventList_[FixEvent.EV_FIRST_CONTEST].exeNum_ = 0;
        play_.Open(new ContestSelectScreen());
        play_.Settle();
        Assert.Equal(SubForm.TYPE_TALK, Assert.IsType<SubForm>(play_.Top).type_);
        Assert.InRange(play_.Texts.First(line => Wording.Of(line.Text).Contains(Wording.Of("コンテスト会場"))).Y, surface.Desk.Window.Y, surface.Desk.Window.Y + 30);
    }
}
