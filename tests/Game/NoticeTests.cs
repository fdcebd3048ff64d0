using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

public sealed class NoticeTests : IDisposable
{
    private readonly HeadlessHost host = HeadlessHost.Install();
    private readonly AppData hub = AppData.GetInstance();

    /// <summary>A game that was played before may have left some.</summary>
    public NoticeTests()
    {
        hub.RemoveAllPopup();
        hub.lvupPopup_.Clear();
        hub.likePopup_.Clear();
    }

    public void Dispose()
    {
        hub.RemoveAllPopup();
        hub.lvupPopup_.Clear();
        host.Dispose();
    }

    [Fact]
    public void ATextWaitsOnlyOnce()
    {
        hub.AddPopup("開店");
        hub.AddPopup("<po=m>開店");
        hub.AddPopup("閉店");
        Assert.Equal(["開店", "閉店"], hub.popupBuff_.Select(notice => notice.text_.GetText()));
    }

    [Fact]
    public void AnAnswerComesFirstAndOnlyTheLastOneCounts()
    {
        hub.AddPopup("開店");
        hub.Answer("高い");
        hub.Answer("せまい");
        Assert.Equal(["せまい", "開店"], hub.popupBuff_.Select(notice => notice.text_.GetText()));
        hub.Forget("開店");
        Assert.Single(hub.popupBuff_);
    }

    [Fact]
    public void AnAnswerWaitsForNobody()
    {
        hub.lvupPopup_.Add(new LevelNotice(0, [1, 2, 3], [4, 5, 6]));
        hub.Answer("せまい");
        hub.ProlikePopup();
        hub.UpdataPopup(true);
        Assert.Equal((0, 1), (hub.lvupPopup_[0].frame_, hub.popupBuff_[0].frame_));
    }

    [Fact]
    public void TextsSlideInAreWrittenAndSlideOut()
    {
        hub.AddPopup("開店");
        var phases = new List<int>();
        while (hub.popupBuff_.Count > 0)
        {
            phases.Add(hub.popupBuff_[0].phase_);
            host.Clock.Turn(50);
            hub.UpdataPopup(false);
        }
        Assert.Equal((13, 13), (phases.Count(phase => phase == 0), phases.Count(phase => phase == 2)));
        Assert.InRange(phases.Count(phase => phase == 1), 60, 69);
    }

    [Fact]
    public void OnTheMainScreenLevelsComeFirstButInterruptNoText()
    {
        hub.AddPopup("開店");
        hub.lvupPopup_.Add(new LevelNotice(0, [1, 2, 3], [4, 5, 6]));
        int frames = 0;
        for (; hub.lvupPopup_.Count > 0; frames++)
        {
            hub.UpdataPopup(true);
            hub.ProlikePopup();
        }
        Assert.Equal((21 + 41 + 61, 0), (frames, hub.popupBuff_[0].frame_));
        hub.UpdataPopup(true);
        hub.lvupPopup_.Add(new LevelNotice(0, [1, 2, 3], [4, 5, 6]));
        hub.ProlikePopup();
        hub.UpdataPopup(true);
        Assert.Equal((0, 2), (hub.lvupPopup_[0].frame_, hub.popupBuff_[0].frame_));
    }

    [Fact]
    public void TheTickerStartsOverWhenItsTextHasPassed()
    {
        hub.SetExplainText("ラーメン");
        int width = new zanvo.vexa.ui.Font().StringWidth("ラーメン"), frames = 1;
        while (!hub.ProExplainText())
        {
            frames++;
        }
        Assert.Equal(4 + (width * 10 + 2060) / 25 + 1, frames);
    }
}
