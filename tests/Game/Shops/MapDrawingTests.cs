using game;
using Xunit;

namespace Noren.Tests;

/// <summary>The street and shops as pictures.</summary>
public sealed class MapDrawingTests : IDisposable
{
    private readonly Street street = new();

    public MapDrawingTests() => street.Map.SetDrawArea(-5000, -5000, 10_000, 10_000, 0, 0);

    public void Dispose() => street.Dispose();

    [Fact]
    public void AStreetWhereNothingChangesAllocatesNothing()
    {
        long bytes = 0;
        var drawing = Drawing.Of(g =>
        {
            Draw();
            Draw();
            long before = GC.GetAllocatedBytesForCurrentThread();
            street.Map.Frame(0);
            street.Map.RegistZSort(120, -400);
            Street.Hub.Zsort(0);
            bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            Street.Hub.ClearZSortObjects();

            void Draw()
            {
                street.Map.DrawOffScreen(g, 0, 0, 240, 360, 120, -400);
                street.Map.RegistZSort(120, -400);
                Street.Hub.Zsort(0);
                Street.Hub.DrawZSortObjects(g, 0);
                Street.Hub.ClearZSortObjects();
            }
        });
        Assert.Equal(0, bytes);
        Assert.NotEmpty(drawing.Quads);
    }

    [Fact]
    public void LampsBehindWindowsBurnInTheEveningOnly()
    {
        int day = Count(12);
        Assert.True(Count(20) > day);
        Assert.Equal(day, Count(3));

        int Count(int hour) => Drawing.Of(g =>
        {
            Street.Hub.save_.ints[main.AppData.SAVEI_SEC] = hour * 3600;
            street.Map.RegistZSort(120, -400);
            Street.Hub.Zsort(0);
            Street.Hub.DrawZSortObjects(g, 0);
            Street.Hub.ClearZSortObjects();
        }).Quads.Count;
    }

    [Fact]
    public void LowPictureQualityTakesTheLanternsWithTheWallsTheyHangOn()
    {
        Assert.True(Count(2) < Count(0));

        // Walls are of another kind.
        int Count(int quality) => Drawing.Of(g =>
        {
            Street.Hub.save_.ints[main.AppData.SAVEI_QUALITY] = quality;
            street.Map.RegistZSort(120, -400);
            Street.Hub.Zsort(0);
            Street.Hub.DrawZSortObjects(g, 0, 1 << main.AppData.GOBJTYPE_MAP_CHIP);
            Street.Hub.ClearZSortObjects();
        }).Quads.Count;
    }

    [Fact]
    public void TheNoodleTruckWaitsAtEachCrossingUntilNobodyIsOnIt()
    {
        Street.Hub.save_.ints[main.AppData.SAVEI_SEC] = 8 * 3600;
        var crossing = street.Map.mapchips_.SelectMany(row => row).First(cell => cell.GetBaseModel()?.type_ == data.ChipModel.TYPE_SIDE_WALK);
        street.Guest().SetPosition(crossing.GetCellCenter(), 0);
        float waits = Drive();
        Street.Hub.humans_[main.AppData.HUMAN_CUSTOMER].RemoveAllElements();
        Assert.True(Drive() > waits);

        // How far it comes; nothing else moves.
        float Drive() => Drawing.Of(g =>
        {
            for (int frame = 0; frame < 200; frame++)
            {
                Street.Hub.ClearZSortObjects();
                street.Map.RegistZSort(0, 0);
            }
            Street.Hub.Zsort(0);
            Street.Hub.DrawZSortObjects(g, 0, 1 << main.AppData.GOBJTYPE_GAME);
            Street.Hub.ClearZSortObjects();
        }).Quads.Sum(quad => quad.Box.Item1);
    }

    /// <summary>It appeared before the door of a friend's shop next door, and vanished on the open road.</summary>
    [Fact]
    public void TheNoodleTruckComesFromWhereTheMapEndsAndLeavesSo()
    {
        List<float> places = [];
        foreach (int hour in (ReadOnlySpan<int>)[8, 12])
        {
            Street.Hub.save_.ints[main.AppData.SAVEI_SEC] = hour * 3600;
            for (int frame = 0; frame < 300; frame++)
            {
                places.AddRange(Drawing.Of(g =>
                {
                    street.Map.RegistZSort(0, 0);
                    Street.Hub.Zsort(0);
                    Street.Hub.DrawZSortObjects(g, 0, 1 << main.AppData.GOBJTYPE_GAME);
                    Street.Hub.ClearZSortObjects();
                }).Quads.Select(quad => quad.Box.Item1));
            }
        }
        var road = street.Map.mapchips_.First(row => row[0].GetBaseModel()?.type_ == data.ChipModel.TYPE_ROAD);
        float first = road[0].GetDrawX(), last = road[^1].GetDrawX();
        Assert.True(places.Min() < first && places.Max() > last, $"It drives from {places.Min()} to {places.Max()}, and the road in the map reaches from {first} to {last}");
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AShopAloneFillsItsBox(sbyte rotate)
    {
        ShopMap town = Street.Hub.player_.museumShopMap_ = ShopMap.CreateMuseum();
        StoreInfo old = town.stores_.ElementAt(0);
        int model = old.dataModelID_;
        ShopChip place = town.GetMapChip(old.parentX_, old.parentY_);
        town.DestructStore(place);
        town.BuildStore(place, model, rotate, 0);
        StoreInfo shop = town.stores_.LastElement();
        int[] box = [.. shop.GetBBox()];
        var drawing = Drawing.Of(g => shop.Draw(g, 50, 100, shop.pattern_, true, 0, 1, [-1, 100, -1, 100]));
        // Roofs and lanterns may stick out a little.
        Assert.InRange(drawing.Quads.Min(quad => quad.Box.Item1), 45, 50);
        Assert.InRange(drawing.Quads.Max(quad => quad.Box.Item1 + quad.Box.Item3), 50 + box[2], 55 + box[2]);
        Assert.InRange(drawing.Quads.Max(quad => quad.Box.Item2 + quad.Box.Item4), 98 + box[3], 100 + box[3]);
    }
}
