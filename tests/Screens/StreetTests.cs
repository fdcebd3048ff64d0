using data;
using form;
using game;
using Xunit;

namespace Noren.Tests;

/// <summary>The head shop's street: what stands beside it, and what of it the player sees.</summary>
public sealed class StreetTests : GameScreenTests
{
    private const int LAWN = 5;

    public StreetTests()
    {
        Hub.frmGame_ = new GameForm();
        play.EnterShop();
    }

    private static IEnumerable<ShopChip> Cells => Player.mainShopMap_.mapchips_.SelectMany(row => row);

    /// <summary>A game that was saved when there were lawns instead of houses.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnEarlierStreetGetsTodaysHousesWhereNothingOfThePlayersStands(bool hasBuilt)
    {
        int[] today = [.. Cells.Select(cell => cell.modelID_[0])];
        ShopChip[] houses = [.. Cells.Where(cell => !cell.IsUsed && cell.GetBaseModel().IsLandscape)];
        Array.ForEach(houses, cell => cell.modelID_ = [LAWN, -1]);
        if (hasBuilt)
        {
            int bench = Hub.chipModelList_.First(model => model.type_ == ChipModel.TYPE_BUILD).id_;
            houses.First(cell => cell.baseType_ == ShopChip.BASE_TYPE_SHOP_IN).Build(Player.mainShopMap_, bench, 1, 1);
        }
        int[] before = [.. Cells.Select(cell => cell.modelID_[0])];
        Player.mainShopMap_.RenewStreet(Player.prefectureIndex_);
        Assert.NotEqual(today, before);
        Assert.Equal(hasBuilt ? before : today, Cells.Select(cell => cell.modelID_[0]));
    }

    [Fact]
    public void WhoComesBackFromTheTownSeesHisShop()
    {
        new World(play.Host).OpenTown(1);
        int[] middle = [.. Player.mainShopMap_.GetStoreMiddle(Shop)];
        Hub.frmGame_.SetCursor(middle[0] - 300, middle[1] - 100);
        foreach (int map in (int[])[Player.MAP_MODE_MUSEUM, Player.MAP_MODE_MAIN])
        {
            play.Tap(Host.Key.D1);
            play.Step(3);
            Assert.Equal(map, Player.mapFocus_);
            var shown = Player.GetCurrentMap() as ShopMap;
            Assert.Contains(shown!.stores_, shop => shop.IsPlayerStore() && shown.GetStoreMiddle(shop).SequenceEqual(Player.GetCursor()));
        }
    }

    /// <summary>Both are in sight all the time, the other one a little nearer.</summary>
    [Fact]
    public void WhoPicksANeighbourFromTheListHasItsStaffAtHandInTown()
    {
        new World(play.Host).OpenTown(2);
        Player.EventFlagOn(Player.FLAG_OPEN_CREATE);
        play.Host.Window.Resize(640, 360);
        Hub.frmGame_.TurnTo(Player.MAP_MODE_MUSEUM);
        StoreInfo[] branches = [.. Player.museumShopMap_.stores_];
        foreach (var (from, to) in new[] { (branches[0], branches[1]), (branches[1], branches[0]) })
        {
            int[] near = [.. Player.museumShopMap_.GetStoreMiddle(from)], far = [.. Player.museumShopMap_.GetStoreMiddle(to)];
            Hub.frmGame_.SetCursor((4 * near[0] + 3 * far[0]) / 7, (4 * near[1] + 3 * far[1]) / 7);
            play.Open(new ShopsScreen());
            play.TapOn(MyFormBase.LT(to.name_));
            play.Press(Host.Key.Escape, Host.Key.Escape);
            play.Settle();
            Assert.Equal((Hub.frmGame_, to), (play.Top, Hub.frmGame_.ShownShop));
        }
    }

    [Fact]
    public void EachBranchTellsItsOwnRoomForEquipment()
    {
        new World(play.Host).OpenTown(2);
        play.Host.Window.Resize(640, 360);
        Hub.frmGame_.TurnTo(Player.MAP_MODE_MUSEUM);
        Hub.frmGame_.BuildKitchenMode(Hub.storeEquipList_.First(model => model.type_ == StoreEquip.TYPE_WORKTOP).id_);
        var room = new List<int>();
        foreach (var branch in Player.museumShopMap_.stores_)
        {
            int[] middle = Player.museumShopMap_.GetStoreMiddle(branch);
            Hub.frmGame_.SetCursor(middle[0], middle[1]);
            play.Step(10);
            room.Add(int.Parse(play.Texts.SkipWhile(text => text.Text != "空きマス").ElementAt(1).Text));
        }
        Assert.Equal(Player.museumShopMap_.buildOkPos_.Cast<ShopChip>().Count(cell => cell.IsVacant), room.Sum());
        Assert.DoesNotContain(0, room);
    }

    [Fact]
    public void WhoTurnsTheWindowStillSeesHisShop()
    {
        int[] middle = [.. Player.mainShopMap_.GetStoreMiddle(Shop)];
        play.Host.Window.Resize(640, 360);
        play.Step(3);
        Hub.frmGame_.SetCursor(middle[0] + 200, middle[1]);
        play.Step(3);
        play.Host.Window.Resize(240, 360);
        play.Step(3);
        Assert.Equal(middle, Player.GetCursor());
    }

    /// <summary>It stands far from the shop, which would come into the middle.</summary>
    [Fact]
    public void WhoTurnsTheWindowStillReachesTheEndOfTheQueue()
    {
        new World(play.Host).OpenTown(1);
        play.Host.Window.Resize(640, 360);
        play.Open(new QueueEndScreen(Player.museumShopMap_.stores_.Get(0)));
        play.Settle();
        Assert.True(play.CanTapOn("撤去"));
        play.Host.Window.Resize(240, 360);
        play.Settle();
        Assert.True(play.CanTapOn("撤去"));
    }

    [Theory]
    [InlineData("行列 ＋")]
    [InlineData("行列 −")]
    public void TheTownIsAsLargeAfterAQueueAsBefore(string deed)
    {
        new World(play.Host).OpenTown(1);
        Player.state_[Player.STATE_LINE_FLOOR].Add(6);
        Hub.frmGame_.SetScale(Zoom.LEAST);
        play.Open(new ShopScreen(Player.museumShopMap_.stores_.Get(0)));
        play.Settle();
        play.TapOn(deed);
        play.Settle();
        Assert.Equal(100, Hub.frmGame_.scale_);
        play.Tap(Noren.Host.Key.Escape);
        play.Settle();
        Assert.Equal(Zoom.LEAST, Hub.frmGame_.scale_);
    }

    [Theory]
    [InlineData("行列 −")]
    [InlineData("建築")]
    public void TheMenuDoesNotHangOverWhatIsDoneInTown(string deed)
    {
        new World(play.Host).OpenTown(1);
        var branch = Player.museumShopMap_.stores_.Get(0);
        play.Host.Window.Resize(640, 360);
        play.Open(new MainMenuScreen());
        play.Open(new ShopScreen(branch));
        play.Settle();
        Assert.Contains("店舗一覧", play.Texts.Select(text => text.Text));
        play.TapOn(deed);
        play.Settle();
        Assert.DoesNotContain("店舗一覧", play.Texts.Select(text => text.Text));
        Assert.True(play.CanTapOn("撤去"));
    }

    [Fact]
    public void WhatIsBuiltHangsWhereItWasWhenTheWindowIsTurned()
    {
        int[] middle = [.. Player.mainShopMap_.GetStoreMiddle(Shop)];
        play.Host.Window.Resize(640, 360);
        play.Step(3);
        Hub.frmGame_.BuildMode(Hub.chipModelList_.First(model => model is { type_: ChipModel.TYPE_BUILD, buildType_: ChipModel.BUILD_TYPE_ENVIRONMENT }).id_);
        play.Step(10);
        Hub.frmGame_.SetCursor(middle[0] + 200, middle[1]);
        play.Step(3);
        int[] before = [.. Player.GetCursor()];
        play.Host.Window.Resize(240, 360);
        play.Step(3);
        Assert.Equal(before, Player.GetCursor());
    }
}
