using System.IO.Compression;
using game;
using main;
using Xunit;

namespace Noren.Tests;

/// <summary>
/// A game as a player has it on his disk: two years in Hokkaido after a region that was won, saved by version 1.65. Every later version goes on with it.
/// </summary>
public sealed class KeptGameTests : GameScreenTests
{
    [Fact]
    public void AGameFromAPlayersDiskGoesOn()
    {
        Read().Write();
        Hub.LoadSystem();
        Hub.LoadGame();
        var shops = Player.OwnStores().ToArray();
        Assert.Equal((1, 3, 248_211, 157), (Player.regionIndex_, Hub.save_.ints[AppData.SAVEI_YEAR], Player.GetMoney(), Player.GetResearchPoint()));
        Assert.Equal((3, 5, 15, 36), (shops.Length, shops.Sum(shop => shop.menu_.Size()), Player.GetAllClerk().Size(), Player.GetAllRecipe().Size()));
        Assert.Equal((1877, 362, 183), (
            Hub.customerList_.Sum(guest => guest.lv_), Hub.toppingList_.Sum(topping => topping.GetNum()), Hub.eventList_.Count(story => story?.CheckEvent() == true)));

        // Lamps barred its pavement, and guests went through houses.
        var street = Player.mainShopMap_;
        int[] machine = [.. street.stores_.ElementAt(0).GetTicketChip().GetCellCenter()];
        Assert.All(street.appearPos_.SelectMany(run => run), cell =>
        {
            int[] start = cell.GetCellCenter();
            street.GetNode(MapBase.C3TYPE_DEFAULT, start[0], start[1], machine[0], machine[1], -1);
            Assert.Equal(MapBase.C3TYPE_DEFAULT, street.c3Type_);
        });

        int guests = Player.count_[Player.COUNT_GUEST_NUM];
        new World(play.Host).Run(3000);
        Assert.True(Player.count_[Player.COUNT_GUEST_NUM] > guests, "Nobody comes any more.");
    }

    private static SavePackage Read()
    {
        using var file = new GZipStream(typeof(KeptGameTests).Assembly.GetManifestResourceStream("kept-game.save.gz"), CompressionMode.Decompress);
        using var package = new MemoryStream();
        file.CopyTo(package);
        return SavePackage.Read(package.ToArray());
    }
}
