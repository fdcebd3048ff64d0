using data;
using ext.util;
using game;
using Xunit;

namespace Noren.Tests;

/// <summary>Who can walk where, and by which way.</summary>
public sealed class RouteTests : IDisposable
{
    private const int DFS = ChipBase.NROUTE_DFS, COST = ChipBase.NROUTE_DIJKSTRA;

    private readonly Street street = new();

    private ShopMap Map => street.Map;

    public void Dispose() => street.Dispose();

    [Fact]
    public void GuestsFindEveryRunAtTheEdgeAndTheWayToTheTicketMachine()
    {
        ShopChip machine = street.Shop.GetTicketChip();
        Assert.NotEmpty(Map.appearPos_);
        foreach (var run in Map.appearPos_)
        {
            var way = WayOf(run.ElementAt(0), machine);
            Assert.Equal((run.ElementAt(0).GetAX(), run.ElementAt(0).GetAY()), (way[0].X, way[0].Y));
            Assert.Equal((machine.GetAX(), machine.GetAY()), (way[^1].X, way[^1].Y));
            AssertWalkable(way);
        }
    }

    [Fact]
    public void EverySeatCanBeReachedFromTheEntrance()
    {
        ShopChip entrance = street.Shop.chips_.SelectMany(row => row).First(chip => chip.store_.GetPartsType() == StoreParts.TYPE_ENTRANCE);
        foreach (ShopChip seat in street.Shop.chairChips_)
        {
            AssertWalkable(WayOf(entrance, seat));
        }
    }

    [Fact]
    public void AWayKeepsItsDirectionWhenThatCostsNothing()
    {
        // On an open lawn both ways around a corner are equally long.
        ShopChip[] lawn = [.. Map.mapchips_.SelectMany(row => row).Where(chip => IsOpen(chip, 5))];
        ShopChip from = lawn[0], to = Map.GetMapChip(from.GetAX() + 3, from.GetAY() + 3);
        var down = WayOf(from, to, Lib.DIR_DOWN);
        var right = WayOf(from, to, Lib.DIR_RIGHT);
        Assert.Equal((from.GetAX(), from.GetAY() + 1), (down[1].X, down[1].Y));
        Assert.Equal((from.GetAX() + 1, from.GetAY()), (right[1].X, right[1].Y));
        Assert.Equal(7, down.Count);
    }

    [Fact]
    public void NobodyLeavesTheMapOrWalksThroughWalls()
    {
        Assert.Equal([-2, -2], new[] { Map.mapchips_[0][0].neighborRouteCost_[DFS][Lib.DIR_UP], Map.mapchips_[0][0].neighborRouteCost_[COST][Lib.DIR_LEFT] });
        foreach (ShopChip chip in street.Shop.chips_.SelectMany(row => row))
        {
            for (int dir = 0; dir < 4; dir++)
            {
                if (!chip.store_.CheckWallWalkThis(dir))
                {
                    Assert.True(chip.neighborRouteCost_[DFS][dir] < 0);
                    ShopChip outside = chip.GetNeighbor(dir);
                    Assert.True(outside == null || outside.neighborRouteCost_[DFS][(dir + 2) % 4] < 0);
                }
            }
        }
    }

    [Fact]
    public void CrossingTheRoadIsALastResort()
    {
        ShopChip road = Find(ChipModel.TYPE_ROAD);
        Assert.Equal((10, 210), (road.neighborRouteCost_[DFS][Lib.DIR_RIGHT], road.neighborRouteCost_[COST][Lib.DIR_RIGHT]));
    }

    [Fact]
    public void AQueueIsEnteredAtItsEnds()
    {
        ShopChip machine = street.Shop.GetTicketChip();
        ShopChip first = machine.GetNeighbor(Lib.DIR_LEFT), second = first.GetNeighbor(Lib.DIR_LEFT);
        Map.BuildWaitFloor(machine, first);
        Map.BuildWaitFloor(machine, second);
        Map.UpdataMapInfo();
        Assert.True(first.neighborRouteCost_[DFS][Lib.DIR_DOWN] < 0);
        Assert.Equal(60, second.neighborRouteCost_[COST][Lib.DIR_RIGHT]);
        Assert.True(first.GetNeighbor(Lib.DIR_DOWN).neighborRouteCost_[DFS][Lib.DIR_UP] < 0);
        Assert.True(second.GetNeighbor(Lib.DIR_LEFT).neighborRouteCost_[DFS][Lib.DIR_RIGHT] > 0);
    }

    /// <summary>Else he would go straight through whatever there is.</summary>
    [Fact]
    public void WhoeverIsFencedInByAQueueStepsOverItsRope()
    {
        ShopChip lawn = Map.mapchips_.SelectMany(row => row).First(chip => IsOpen(chip, 5));
        int x = lawn.GetAX() + 2, y = lawn.GetAY() + 2;
        foreach (var (column, row) in ((int, int)[])[(-1, -1), (0, -1), (1, -1), (1, 0), (1, 1), (0, 1), (-1, 1), (-1, 0)])
        {
            Map.GetMapChip(x + column, y + row).waitFloor_ = new ShopChip.WaitFloor(street.Shop) { walkFlag_ = 15, railFlag_ = 15 };
        }
        Map.UpdataMapInfo();
        ShopChip outside = Map.GetMapChip(x, y - 2), inside = Map.GetMapChip(x, y);
        Assert.Equal([(x, y - 2), (x, y - 1), (x, y)], WayOf(outside, inside));
        Assert.Equal([(x, y), (x, y - 1), (x, y - 2)], WayOf(inside, outside));
    }

    [Fact]
    public void AWalkWithinACellGoesStraight()
    {
        var points = Map.MoveStart(MapBase.C3TYPE_DEFAULT, 31, 14, 35, 16, 0, 0);
        Assert.Equal([(35, 16)], points);
    }

    [Fact]
    public void AWalkGoesFromCellToCell()
    {
        ShopChip[] lawn = [.. Map.mapchips_.SelectMany(row => row).Where(chip => IsOpen(chip, 5))];
        int[] from = [.. lawn[0].GetCellCenter()], to = [.. lawn[0].GetNeighbor(Lib.DIR_DOWN).GetNeighbor(Lib.DIR_DOWN).GetCellCenter()];
        var points = Map.MoveStart(MapBase.C3TYPE_DEFAULT, from[0], from[1], to[0] + 3, to[1], Lib.DIR_DOWN, 0);
        int[] between = lawn[0].GetNeighbor(Lib.DIR_DOWN).GetCellCenter();
        Assert.Equal([(between[0], between[1]), (to[0] + 3, to[1])], points);
    }

    private List<(int X, int Y)> WayOf(ShopChip from, ShopChip to, int dir = -1)
    {
        int[] start = [.. from.GetCellCenter()], goal = to.GetCellCenter();
        return [.. Map.GetNode(MapBase.C3TYPE_DEFAULT, start[0], start[1], goal[0], goal[1], dir).Select(node => ((int)node.x_, (int)node.y_))];
    }

    private void AssertWalkable(List<(int X, int Y)> way)
    {
        for (int i = 0; i < way.Count - 1; i++)
        {
            int dir = Array.FindIndex(Lib.DIR_LIST, step => step[0] == way[i + 1].X - way[i].X && step[1] == way[i + 1].Y - way[i].Y);
            Assert.True(dir != -1 && Map.GetMapChip(way[i].X, way[i].Y).neighborRouteCost_[DFS][dir] > 0, $"{way[i]} to {way[i + 1]}");
        }
    }

    /// <summary>Whether a square of plain ground begins there.</summary>
    private bool IsOpen(ShopChip chip, int size) => Enumerable.Range(0, size * size).All(i =>
        Map.GetMapChip(chip.GetAX() + i % size, chip.GetAY() + i / size) is { store_: null } cell
        && cell.neighborRouteCost_[COST].All(cost => cost is 10 or 20));

    private ShopChip Find(int type) =>
        Map.mapchips_.SelectMany(row => row).First(chip => chip.GetObject() is ChipModel model && model.type_ == type && chip.GetAX() > 0);
}
