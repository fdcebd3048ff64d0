#nullable enable
using data;
using form;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.form;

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

    [Fact]
    public void NothingIsExplainedBeforeItCanBeSeen()
    {
        play_.WaitFor<TitleForm>();
        var (explained, faults) = (new HashSet<Type>(), new List<string>());
        // Whoever meets others has to wait for their answers, and nobody explains them.
        foreach (var page in Album.Pages.Where(page => !page.Pictures.First().StartsWith("friend", StringComparison.Ordinal)))
        {
            page.Open(play_, ForgetLessons);
            if (!IsExplained || Below is not SubForm { Screen: { } screen } || !explained.Add(screen.GetType()))
            {
                continue;
            }
            int[] during = CountThings(screen);
            while (IsExplained)
            {
                play_.Press(Key.Enter);
            }
            play_.Settle();
            if (!during.SequenceEqual(CountThings(screen)))
            {
                faults.Add($"{page.Pictures.First()}: {string.Join(' ', during)} instead of {string.Join(' ', CountThings(screen))}");
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
        Assert.True(explained.Count > 10, string.Join(' ', explained));
    }

    private bool IsExplained => play_.Top is SubForm { type_: SubForm.TYPE_TALK };

    private static FormBase Below => FormManager.GetInstance().GetForm(FormManager.GetInstance().GetFormsNum() - 2);

    /// <summary>What nobody but the screens themselves starts happens as in a new game.</summary>
    private static void ForgetLessons()
    {
        foreach (FixEvent happened in AppData.GetInstance().eventList_)
        {
            happened?.exeNum_ = happened.termScript_ is { Length: > 0 } ? 1 : 0;
        }
    }

    /// <summary>How many lie in each list, shelf and row of buttons.</summary>
    private static int[] CountThings(Screen screen) => [.. Hand.ChoicesOf(screen).Select(choice => choice.Count)];
}
