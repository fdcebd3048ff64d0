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
        street.Map.UpdataMapInfo();
        ShopChip machine = Shop.GetTicketChip();
        Assert.All(street.Map.GetSetWaitFloorList(Shop), cell => Assert.Equal(1, Math.Abs(cell[0] - machine.GetAX()) + Math.Abs(cell[1] - machine.GetAY())));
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
