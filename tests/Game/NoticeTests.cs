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
        hub.likePopup_.Clear();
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

    /// <summary>At a month's beginning the upkeep is told, whoever had the word the evening before.</summary>
    [Theory]
    [InlineData(false, 20, true)]
    [InlineData(false, 119, false)]
    [InlineData(true, 20, true)]
    [InlineData(true, 140, false)]
    public void WhoIsInterruptedByAnAnswerGoesOnUnlessHeWasRead(bool tellsTaste, int frames, bool goesOn)
    {
        if (tellsTaste)
        {
            hub.likePopup_.Add(new(0, 0, new(), new()));
        }
        else
        {
            hub.lvupPopup_.Add(new LevelNotice(0, [1, 2, 3], [4, 5, 6]));
        }
        for (int i = 0; i < frames; i++)
        {
            hub.ProlikePopup();
        }
        Assert.Equal(1, hub.likePopup_.Count + hub.lvupPopup_.Count);
        hub.Answer("維持費");
        Assert.Equal(goesOn ? 1 : 0, hub.likePopup_.Count + hub.lvupPopup_.Count);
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

    /// <summary>In a good shop somebody reaches a level all the time.</summary>
    [Fact]
    public void ATextHasItsTurnBetweenTwoLevels()
    {
        hub.AddPopup("開店");
        hub.AddPopup("閉店");
        for (int i = 0; hub.popupBuff_.Count > 0; i++)
        {
            Assert.InRange(i, 0, 500);
            if (hub.lvupPopup_.Count < 2)
            {
                hub.lvupPopup_.Add(new LevelNotice(0, [1, 2, 3], [4, 5, 6]));
            }
            host.Clock.Turn(50);
            hub.UpdataPopup(true);
            hub.ProlikePopup();
        }
    }

    [Fact]
    public void NobodyInterruptsWhoTellsWhatHeLoves()
    {
        hub.likePopup_.Add(new(0, 0, new(), new()));
        hub.ProlikePopup();
        hub.lvupPopup_.Add(new LevelNotice(0, [1, 2, 3], [4, 5, 6]));
        for (int i = 0; hub.likePopup_.Count > 0; i++)
        {
            Assert.Equal((i < 300, 0), (true, hub.lvupPopup_[0].frame_));
            hub.ProlikePopup();
        }
    }

    [Fact]
    public void NobodyIsToldWhatHappenedYesterday()
    {
        hub.AddPopup("開店");
        for (int hour = 0; hour < 8; hour++)
        {
            hub.LetTextsAge();
        }
        hub.AddPopup("閉店");
        for (int hour = 0; hour < 8; hour++)
        {
            hub.LetTextsAge();
        }
        Assert.Equal("閉店", Assert.Single(hub.popupBuff_).text_.GetText());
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
