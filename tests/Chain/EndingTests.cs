using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>The morning on which a region is won.</summary>
public class EndingTests
{
    private static AppData Hub => AppData.GetInstance();

    [WindowTheory]
    [InlineData(640)]
    [InlineData(240)]
    public void WhoeverOpensTheRoadHasWonTheRegion(int width)
    {
        using var play = PreparedGame.Rich.Play(width: width);
        var region = Hub.player_.GetRegion();
        play.Open(new ClearPointScreen());
        new Owner(play).Listen();
        play.Step(300);
        Assert.True(play.Sees("新記録!!"));
        Assert.Equal(1, region.clear_);
        play.TapOn("道をひらく");
        new Owner(play).Listen();
        play.Step(10);
        Assert.Same(Hub.frmGame_, play.Top);
        Assert.Equal(0, region.clear_);
        Assert.True(region.highScore_ > 0 && Hub.IsTakeData());
        // He stays a while, and what he finds then comes along as well, on his head, too.
        var hat = Hub.avatarList_.First(look => look.type_ == Avatar.TYPE_HEAD && look.find_ != 0);
        (hat.find_, Hub.player_.avatar_[Avatar.TYPE_HEAD]) = (0, hat.id_);
        Hub.cardList_[2].Add(7);
        int cards = Hub.cardList_[2].num_.Get();
        var pupil = Hub.customList_[Custom.TYPE_PRICE_UP];
        pupil.exeNum_ = Custom.STAGE_STEPS;
        var crockery = Hub.bowlList_.First(bowl => bowl.find_ != 0);
        crockery.find_ = 0;
        Hub.SaveGame(false, true);
        var (name, looks) = (Hub.player_.saveName_, Hub.player_.avatar_);
        BeginAnew(play);
        Assert.Equal((name, string.Join(' ', looks)), (Hub.player_.saveName_, string.Join(' ', Hub.player_.avatar_)));
        Assert.Equal(cards, Hub.cardList_[2].num_.Get());
        Assert.Equal((1, 1, true), (Hub.player_.GetRegion().id_, Hub.player_.GetClearRegionNum(), Hub.player_.takeClerk_.Size() > 0));
        // He has learnt his trade, and what opens next goes by where he is now.
        new Owner(play).Listen();
        Hub.eventList_[FixEvent.EV_FIND_KEY_QUEST].ExeEvent();
        Assert.Same(Hub.frmGame_, play.Top);
        Assert.Equal((FixEvent.TERM_REGION_REGULAR, 1, 1), FixEvent.GetAwaited(Player.FLAG_MAP_CHANGE));
        Assert.Contains("いっしょです", play.Questions[^1]);
        Assert.DoesNotContain("まだ呼んでいない", play.Questions[^1]);
        // What the dojo has made of his food stays behind, and he has read so.
        Assert.Equal(0, pupil.exeNum_);
        Assert.Contains("道場の帯", play.Questions[^1]);
        // So does what he served it in.
        Assert.Equal(1, crockery.find_);
        Assert.Contains("丼", play.Questions[^1]);
        // Whom he hasn't called back by the next journey he won't see again.
        Hub.player_.EventFlagOn(Player.FLAG_ENDING);
        Hub.SaveGame(false, true);
        SetOut(play);
        Assert.Contains("まだ呼んでいない", play.Questions[^1]);
        // From a region that isn't won nothing comes along, though an earlier game had won it.
        Hub.NewGame("", 0, looks, takeData: true);
        Hub.SaveGame(false, true);
        SetOut(play);
        Assert.Contains("まだ途中です", play.Questions[^1]);
        // Whoever begins from the start keeps what he has packed, but not for ever.
        play.Show(new TitleForm());
        play.Step(100);
        play.TapOn("はじめから");
        Assert.Contains("制覇するまで", play.Questions[^1]);
    }

    [Theory]
    [InlineData(640)]
    [InlineData(240)]
    public void WhoeverHasReadWhatTheRegionWasWorthGoesOnByEnter(int width)
    {
        using var play = PreparedGame.Rich.Play(width: width);
        play.Open(new ClearPointScreen());
        new Owner(play).Listen();
        play.Step(300);
        play.Press(Key.Up, Key.Up, Key.Enter);
        new Owner(play).Listen();
        play.Step(10);
        Assert.Same(Hub.frmGame_, play.Top);
    }

    [Fact]
    public void WhoeverHurriesTheCountingCanReadWhatTheRegionWasWorth()
    {
        using var play = PreparedGame.Rich.Play();
        play.Open(new ClearPointScreen());
        int read = 0;
        for (int i = 0; i < 100 && !Hub.IsTakeData(); i++)
        {
            play.Tap(Key.Enter);
            read += play.Sees("新記録!!") ? 1 : 0;
        }
        Assert.InRange(read, 6, 20);
    }

    /// <summary>Even if he begins from the start first.</summary>
    [Fact]
    public void WhatIsFoundAfterTheVictoryWaitsForTheNextJourney()
    {
        using var play = PreparedGame.Rich.Play();
        new ClearPoints().Win();
        Hub.cardList_[2].Add(7);
        int cards = Hub.cardList_[2].num_.Get();
        Hub.SaveGame(false, true);
        play.Show(new TitleForm());
        play.Step(100);
        play.TapOn("はじめから");
        play.TapOn("次へ");
        play.Settle();
        play.TapOn("ゲームスタート");
        play.WaitFor<GameForm>();
        Assert.Equal(0, Hub.cardList_[2].num_.Get());
        Hub.NewGame("", 1, [0, 0, 0], takeData: true);
        Assert.Equal(cards, Hub.cardList_[2].num_.Get());
    }

    private static void SetOut(PlayedGame play)
    {
        play.Show(new TitleForm());
        play.Step(100);
        play.TapOn("新しい地方へ");
    }

    /// <summary>What was collected comes along.</summary>
    private static void BeginAnew(PlayedGame play)
    {
        SetOut(play);
        if (!play.Sees("ゲームスタート"))
        {
            play.TapOn("次へ");
        }
        // A region that isn't won yet is offered first; the won one tells its best result.
        Assert.True(play.Sees(Hub.japanRegionList_[1].name_) && !play.Sees("最高"));
        play.TapOn("<");
        Assert.True(play.Sees("最高"));
        play.TapOn(">");
        play.TapOn("ゲームスタート");
        play.WaitFor<GameForm>();
    }
}
