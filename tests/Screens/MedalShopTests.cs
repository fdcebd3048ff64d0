using data;
using form;
using game;
using main;
using Noren.Host;
using system.coin;
using Xunit;

namespace Noren.Tests;

/// <summary>The recommended shop takes medals for what helps, and for nothing else.</summary>
public sealed class MedalShopTests : GameScreenTests
{
    public MedalShopTests()
    {
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 20 - Player.GetMedalNum());
        Player.state_[Player.STATE_POINT].Set(999);
    }

    [Fact]
    public void SeveralAtOnceArePaidAtOnce()
    {
        var sold = MedalItem.GetPointItem();
        int points = Player.GetResearchPoint();
        play.Open(new MedalShopScreen(MedalItem.TYPE_POINT));
        play.Press(Key.Right, Key.Right, Key.Down, Key.Enter);
        Assert.Equal((20 - 3 * sold.price_, points + 3 * sold.value_, 1), (Player.GetMedalNum(), Player.GetResearchPoint(), sold.buyCount_));
        Assert.Equal(PlayerBase.MEDAL_ADD_OSUSUME, MyCoin.GetInstance().log_.Last().Type);
    }

    [Fact]
    public void WhoeverLeavesTheNumberIsStillAtWhatHeCameFor()
    {
        play.Open(new MedalShopScreen(MedalItem.TYPE_POINT));
        play.Press(Key.Escape, Key.Enter, Key.Enter);
        Assert.Equal(20 - MedalItem.GetPointItem().price_, Player.GetMedalNum());
    }

    [Fact]
    public void TheWaitingRoomGrows()
    {
        int room = Player.state_[Player.STATE_WAITING_ROOM].Get();
        play.Open(new MedalShopScreen(MedalItem.TYPE_ROOM_ADD));
        play.Press(Key.Enter);
        Assert.Equal((room + 5, 15), (Player.state_[Player.STATE_WAITING_ROOM].Get(), Player.GetMedalNum()));
    }

    /// <summary>Its bowls haven't sold there yet.</summary>
    [Fact]
    public void TheNextGameTakesAlongWhatIsLeftAfterPaying()
    {
        Player.EventFlagOn(Player.FLAG_ENDING);
        Player.ramenRecipe_.Add(new(Hub.instandNoodlesList_[0].GetRecipe(), Hub.instantSoupList_[0].GetRecipe()) { monthlyBuyCount_ = 7 });
        play.Open(new MedalShopScreen(MedalItem.TYPE_CONTINUE));
        play.Settle();
        Assert.True(play.Sees("旅も「はじめから」も、ただで包みます。"));
        play.Press(Key.Escape);
        Assert.Equal((20, false), (Player.GetMedalNum(), Hub.IsTakeData()));

        play.Open(new MedalShopScreen(MedalItem.TYPE_CONTINUE));
        play.Press(Key.Enter);
        Assert.Equal((10, true), (Player.GetMedalNum(), Hub.IsTakeData()));
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 5);
        Hub.LoadNextGame(0);
        Assert.Equal(10, Player.GetMedalNum());
        Assert.NotEmpty(Player.takeMenu_);
        Assert.All(Player.takeMenu_, bowl => Assert.Equal(0, bowl.monthlyBuyCount_));
    }

    /// <summary>The button that pays lies where the shop's was, and half a second later nobody has read yet what goes along.</summary>
    [Fact]
    public void UprightADoubleClickPacksNothingForTheNextGame()
    {
        play.Host.Window.Resize(240, 360);
        Player.EventFlagOn(Player.FLAG_ENDING);
        int medals = Player.GetMedalNum();
        play.Open(new MedalShopScreen(MedalItem.TYPE_CONTINUE));
        play.Press(Key.Escape);
        play.Settle();
        play.PointAt("メダル10枚");
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.Tap(x, y);
        play.Step(8);
        play.Tap(x, y);
        play.Settle();
        Assert.IsType<NextGameScreen>(play.TopWindow.Screen);
        Assert.Equal((medals, false), (Player.GetMedalNum(), Hub.IsTakeData()));
    }

    [Theory]
    [InlineData(20, "ライバル店がありません")]
    [InlineData(0, "メダルが足りません")]
    public void NothingIsPaidForNothing(int medals, string answer)
    {
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, medals - 20);
        var good = MedalTrade.ListGoods().First(item => item.type_ == MedalItem.TYPE_RIVAL);
        Assert.Equal(answer, MedalTrade.FindObstacle(good, 1));
    }

    /// <summary>Houses stand where the rival's shop was.</summary>
    [Fact]
    public void GuestsOfARivalWhoIsSentAwayDontStayInHisPlace()
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        var rival = Entrants.OpenRival(0);
        var guest = new HumanCustomer(Hub.customerList_[0]) { map_ = rival.Map };
        guest.SetPosition(rival.Map.GetCellCenter(rival.parentX_ + 2, rival.parentY_ + 2), 0);
        Hub.humans_[AppData.HUMAN_CUSTOMER].AddElement(guest);
        MedalTrade.Buy(MedalTrade.ListGoods().First(item => item.type_ == MedalItem.TYPE_RIVAL), 1);
        Assert.DoesNotContain(guest, Hub.humans_[AppData.HUMAN_CUSTOMER]);
    }

    /// <summary>After a battle a shop without a cook is seen to first, and there medals can be spent.</summary>
    [Fact]
    public void ABeatenRivalStaysUntilHeHasLeftWhatHeHas()
    {
        Player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        var good = MedalTrade.ListGoods().First(item => item.type_ == MedalItem.TYPE_RIVAL);
        var (beaten, other) = (Entrants.OpenRival(0), Entrants.OpenRival(1));
        beaten.Rival.BeatenWith = 2;
        Assert.Null(MedalTrade.FindObstacle(good, 1));
        MedalTrade.Buy(good, 1);
        Assert.Equal((false, true), (beaten.IsClosed, other.IsClosed));
        Assert.NotNull(MedalTrade.FindObstacle(good, 1));
    }

    [Fact]
    public void TheVaultFillsTheWallet()
    {
        int room = Player.GetMedalMaxNum() - Player.GetMedalNum();
        Player.medalBank_.Set(room + 7);
        play.Open(new MedalVaultScreen());
        play.Press(Key.Enter);
        Assert.Equal((Player.GetMedalMaxNum(), 7), (Player.GetMedalNum(), Player.medalBank_.Get()));
    }

    /// <summary>Whoever has too few medals finds some in the vault, and beside it the same bowls and people.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatWasBoughtInTheBackRoomIsNotSoldAgainWhereThePlayerCameFrom(bool isClerk)
    {
        var bowl = new RamenRecipe(Hub.instandNoodlesList_[0].GetRecipe(), Hub.instantSoupList_[0].GetRecipe());
        Player.takeMenu_.Add(bowl);
        Player.takeClerk_.Add(Hub.clerkCreateList_[^1].Create());
        Player.waitingRoom_.Clear();
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 1_000_000);
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, -20);
        Player.medalBank_.Set(90);
        Offer();
        play.TapOn("ショップへ");
        play.Settle();
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 90);
        Offer();
        play.TapOn("はい");
        for (int i = 0; i < 20 && play.Top is not TitleForm; i++)
        {
            Assert.False(play.TopWindow.Screen is ClerkScreen or BowlPageScreen && (play.CanTapOn("雇用する") || play.CanTapOn("購入")));
            play.Press(Key.Escape);
        }
        Assert.Equal(isClerk ? (1, 0) : (0, 1), (Player.waitingRoom_.Size(), Player.ramenRecipe_.Count(own => own == bowl)));

        void Offer()
        {
            play.Open(isClerk ? new StaffScreen(visitors: Player.takeClerk_) : new OldBowlsScreen());
            play.Press(Key.Enter);
            play.TapOn(isClerk ? "雇用する" : "購入");
            play.Settle();
        }
    }

    [Fact]
    public void AScreenForAllPlayersOpensInTheNewestVersion()
    {
        var next = new FiguresScreen().Open();
        play.Open(new VersionScreen(next));
        play.Settle();
        Assert.Same(next, play.Top);
    }

    [Fact]
    public void ThePlayerPutsOnWhatWasFound()
    {
        var head = Hub.avatarList_.Last(part => part.type_ == Avatar.TYPE_HEAD);
        head.find_ = 0;
        play.Open(new OwnerScreen());
        play.Settle();
        var heads = Hub.avatarList_.Where(part => part.type_ == Avatar.TYPE_HEAD && part.find_ == 0).ToList();
        play.TapOn((101 << 16) + heads.IndexOf(head));
        play.Step();
        // Whoever closes the window here wears it, too.
        Assert.Equal(head.id_, Player.avatar_[Avatar.TYPE_HEAD]);
        play.Press(Key.Escape);
        Assert.Equal(head.id_, Player.avatar_[Avatar.TYPE_HEAD]);
    }

    [Fact]
    public void LooksThatWereSeenAreNewNoMore()
    {
        var (seen, hidden) = (Hub.avatarList_.First(part => part is { type_: Avatar.TYPE_HEAD, find_: not 0 }), Hub.avatarList_.Last(part => part.type_ == Avatar.TYPE_HEAD));
        foreach (var part in Hub.avatarList_.Where(part => part.type_ == Avatar.TYPE_HEAD))
        {
            part.find_ = 0;
        }
        seen.new_ = hidden.new_ = 0;
        // Beside costumes there is no room for the last row.
        Hub.avatarList_.First(part => part.type_ == Avatar.TYPE_YURU).find_ = 0;
        play.Open(new OwnerScreen());
        play.Press(Key.Escape);
        Assert.Equal((1, 0), (seen.new_, hidden.new_));
    }
}
