using data;
using form;
using main;
using Noren.Host;
using surface;
using Xunit;

namespace Noren.Tests;

/// <summary>What all windows over the main screen have in common: answers, pages, lists and who covers whom.</summary>
public sealed class SubFormTests : IDisposable
{
    private readonly PlayedGame play = new();

    public SubFormTests() => play.WaitFor<TitleForm>();

    public void Dispose() => play.Dispose();

    [Theory]
    [InlineData(new[] { Key.Enter }, 0)]
    [InlineData(new[] { Key.Left, Key.Enter }, 2)]
    [InlineData(new[] { Key.Right, Key.Right, Key.Right, Key.Right, Key.Enter }, 1)]
    [InlineData(new[] { Key.Escape }, -1)]
    public void AQuestionIsAnsweredWithTheNumberOfItsButton(Key[] keys, int answer)
    {
        var question = play.Open(SubForm.MakeDialog("どれ？", "あ\tい\tう"));
        Assert.All(keys, key => play.Tap(key));
        Assert.Equal(answer, question.result_);
        play.Step();
        Assert.IsType<TitleForm>(play.Top);
    }

    [Fact]
    public void AButtonAnswersToATap()
    {
        var question = play.Open(SubForm.MakeDialog("やめますか？", SubForm.BUTTONSTR_HAI_IIE, 1));
        play.TapOn(MyFormBase.Tv(GameView.VALUE_SELECT, 0));
        Assert.Equal(0, question.result_);
    }

    [Fact]
    public void ATalkWritesItselfAndIsTurnedPageByPage()
    {
        play.Open(SubForm.MakeTalkForm(Talk.TYPE_DOCTOR, "とても長い一枚目の話です。まだまだ続きます。\t\t二枚目", ""));
        play.Step(10);
        play.Tap(Key.Enter);
        var talk = play.TopWindow;
        Assert.True(talk.textLay_.IsEnd());
        play.Tap(Key.Enter);
        Assert.Equal("二枚目", talk.textLay_.GetText());
        play.Step(20);
        play.Tap(120, 40);
        play.Step();
        Assert.IsType<TitleForm>(play.Top);
    }

    [Fact]
    public void AClerkIntroducesItselfAndTheRestFillsTheText()
    {
        var talk = SubForm.MakeTalkForm("<0>と<1>です", "花子\t塩\t味噌", Talk.TYPE_CLERK, 0, "");
        Assert.Equal(("花子", "塩と味噌です"), (talk.text_, talk.textAry_.Single()));
    }

    [Fact]
    public void WhoeverSpeaksIsSeen()
    {
        var hub = AppData.GetInstance();
        // Rows that are kept for later regions are all alike.
        var rivals = hub.enemyStoreList_.Where(rival => rival != null).DistinctBy(rival => rival.name_).Select(rival => ResourceNumbers.RESNEWS_RIVAL + rival.id_);
        var masters = hub.masterList_.Where(master => master != null).Select(master => ResourceNumbers.RESNEWS_MASTER + master.id_);
        var investors = Talk.INVEST_CHAR.Select((_, investor) => ResourceNumbers.RESNEWS_INVESTOR + investor);
        Assert.All([.. rivals, .. masters, .. investors], picture => Assert.NotNull(hub.resNews_.seb.ElementAtOrDefault(picture)));
    }

    [Fact]
    public void AnEventCantBeClosedByAccident()
    {
        var window = play.Open(new EventScreen("やったね"));
        play.Tap(Key.Enter);
        play.Tap(Key.Enter);
        Assert.Same(window, play.Top);
        play.Step(16);
        play.Tap(Key.Enter);
        play.Step();
        Assert.IsType<TitleForm>(play.Top);
    }

    [Fact]
    public void WhatTheGameCantShowYetDoesntStopIt()
    {
        play.Open(new SubForm(9_999));
        play.Step(3);
        Assert.IsType<TitleForm>(play.Top);
    }

    [Theory]
    [InlineData(10, 14, 47)]
    [InlineData(2, 7, 7)]
    public void ADraggedListGlidesOnAndStops(int speed, int frames, int way)
    {
        var glide = new DragGlide();
        glide.Follow(Touch(TouchType.Down, 100, 0));
        glide.Follow(Touch(TouchType.Drag, 100, speed));
        Assert.Equal(speed > 3, glide.IsDrag);
        glide.Follow(Touch(TouchType.Up, 100, 0));
        int moved = 0, last = 0;
        for (int i = 1; i <= 30; i++)
        {
            int step = glide.Glide().Y;
            moved += step;
            last = step != 0 ? i : last;
        }
        Assert.Equal(way, moved);
        Assert.InRange(last, 1, frames);
    }

    private enum TouchType
    {
        Down = zanvo.vexa.surface.TouchEvent.TYPE_DOWN,
        Drag = zanvo.vexa.surface.TouchEvent.TYPE_GRID_DRAG,
        Up = zanvo.vexa.surface.TouchEvent.TYPE_UP,
    }

    private static zanvo.vexa.surface.TouchEvent Touch(TouchType type, int y, int dy) => new() { type = (int)type, x = 50, y = y + dy, dy = dy };
}
