using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>What moving and founding on the town map cost.</summary>
public sealed class MapBuildingTests : GameScreenTests
{
    private readonly World world;

    public MapBuildingTests()
    {
        Hub.frmGame_ = new GameForm();
        play.EnterShop();
        world = new World(play.Host);
        world.OpenTown(0);
        Player.mapFocus_ = Player.MAP_MODE_MUSEUM;
        Game.MapChangeUpdate(false);
    }

    private static GameForm Game => Hub.frmGame_;

    private static ShopMap Town => Player.museumShopMap_;

    [Fact]
    public void MovingACountedBuildingOntoAnotherUsesNothingUp()
    {
        var (moved, covered) = (Town.builds_.Get(0), Town.builds_.Get(1));
        var (model, other) = (moved.building_.GetModel(), covered.building_.GetModel());
        (model.noNumLimit_, other.noNumLimit_, other.sizeW_, other.sizeH_) = (1, 1, model.sizeW_, model.sizeH_);
        model.SetNum(3);
        other.SetNum(3);
        long money = Player.GetMoney();
        Game.ReplaceMode(0);
        Select(moved);
        Select(covered);
        Assert.Equal(SubForm.TYPE_DIALOG, ((SubForm)play.Top).type_);
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Same(model, covered.building_.GetModel());
        Assert.Null(moved.building_);
        Assert.Equal((3, 4, money), (model.GetNum(), other.GetNum(), Player.GetMoney()));
    }

    [Fact]
    public void ABranchCostsItsPriceOnceItIsFinished()
    {
        var store = Hub.storeDataList_.First(store => store.type_ == StoreData.TYPE_MUSEUM);
        store.SetNum(2);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, store.buildCost_ + 1000 - Player.GetMoney());
        var site = Town.mapchips_.SelectMany(row => row).First(chip =>
            Town.StoreAddCheck(store, chip.GetAX(), chip.GetAY(), false)
            && Town.GetSetWaitFloorList(store, chip.GetAX(), chip.GetAY(), false, new()).Size() > 0);
        Game.StoreBuildMode(store.id_);
        Select(site);
        Assert.Equal((2, store.buildCost_ + 1000), (store.GetNum(), Player.GetMoney()));
        int[] queue = Town.GetSetWaitFloorList(Town.stores_.LastElement()).Get(0);
        play.Step(30);
        Select(Town.GetMapChip(queue[0], queue[1]));
        play.Tap(Key.LeftShift);
        play.Step(2);
        Assert.False(Game.IsBuildState());
        Assert.Equal((1, 1000), (store.GetNum(), Player.GetMoney()));
    }

    /// <summary>Points at a cell and presses the select key.</summary>
    private void Select(ShopChip chip)
    {
        int[] middle = chip.GetCellCenter();
        Game.SetCursor(middle[0], middle[1]);
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(3);
    }
}
