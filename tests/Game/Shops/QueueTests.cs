using data;
using ext.util;
using game;
using Xunit;
using static game.ShopChip;

namespace Noren.Tests;

/// <summary>Queues begin beside the ticket machine and go wherever there is room.</summary>
public sealed class QueueTests : IDisposable
{
    private readonly Street street = new();

    private StoreInfo Shop => street.Shop;

    public void Dispose() => street.Dispose();

    [Fact]
    public void AStraightQueueIsFencedAtItsSides()
    {
        var cells = Queue(Lib.DIR_DOWN, Lib.DIR_DOWN, Lib.DIR_DOWN);
        Assert.All(cells, cell => Assert.Equal((WaitFloor.DIR_LEFT | WaitFloor.DIR_RIGHT, Lib.DIR_DOWN), (cell.waitFloor_.railFlag_, cell.waitFloor_.nextDir_)));
        Assert.Equal(9, Shop.GetQueueMax());
        Assert.Null(Shop.GetQueuePosition(9));
        int last = int.MinValue;
        for (int i = 0; i < 9; i++)
        {
            int[] place = Shop.GetQueuePosition(i);
            Assert.True(place[1] > last, $"place {i}");
            last = place[1];
        }
    }

    [Fact]
    public void PlacesFollowTheQueueAroundCorners()
    {
        Queue(Lib.DIR_DOWN, Lib.DIR_LEFT, Lib.DIR_DOWN, Lib.DIR_RIGHT, Lib.DIR_RIGHT);
        (int X, int Y) before = (0, 0);
        for (int i = 0; i < Shop.GetQueueMax(); i++)
        {
            int[] place = Shop.GetQueuePosition(i);
            int distance = Math.Abs(place[0] - before.X) + Math.Abs(place[1] - before.Y);
            Assert.True(i == 0 || distance is > 5 and < 20, $"place {i} is {distance} from the one before");
            before = (place[0], place[1]);
        }
    }

    [Fact]
    public void OneRailIsEnoughWhereTheQueueTouchesItself()
    {
        var cells = Queue(Lib.DIR_DOWN, Lib.DIR_LEFT, Lib.DIR_DOWN, Lib.DIR_RIGHT);
        Assert.True((cells[0].waitFloor_.railFlag_ & WaitFloor.DIR_DOWN) != 0);
        Assert.True((cells[3].waitFloor_.railFlag_ & WaitFloor.DIR_UP) == 0);
        Assert.True((cells[3].waitFloor_.walkFlag_ & WaitFloor.DIR_UP) != 0);
        Shop.RemoveLastWaitFloor();
        Assert.Null(cells[3].waitFloor_);
        Assert.Equal(3, Shop.waitFloors_.Size());
    }

    [Fact]
    public void TheNextCellIsOfferedBesideTheLast()
    {
        // The head shop's street has no room for more of it.
        ShopMap town = Street.Hub.player_.museumShopMap_ = ShopMap.CreateMuseum();
        town.UpdataMapInfo();
        StoreData branch = Street.Hub.storeDataList_.First(model => model.type_ == StoreData.TYPE_MUSEUM);
        StoreInfo shop = town.BuildStore(town.mapchips_.SelectMany(row => row).First(site => town.HasRoomFor(branch, site, false)), branch.id_, 1, Lib.YES);
        for (int length = 0; length < 3; length++)
        {
            ShopChip last = length == 0 ? shop.GetTicketChip() : shop.waitFloors_.LastElement();
            var offered = town.GetSetWaitFloorList(shop);
            Assert.NotEmpty(offered);
            Assert.All(offered, cell => Assert.Equal(1, Math.Abs(cell[0] - last.GetAX()) + Math.Abs(cell[1] - last.GetAY())));
            shop.AddWaitFloor(town.GetMapChip(offered.Get(0)[0], offered.Get(0)[1]));
        }
    }

    private ShopChip[] Queue(params int[] way)
    {
        var cells = new List<ShopChip>();
        ShopChip cell = Shop.GetTicketChip();
        foreach (int dir in way)
        {
            cell = cell.GetNeighbor(dir);
            Shop.AddWaitFloor(cell);
            cells.Add(cell);
        }
        return [.. cells];
    }
}
