using data;
using ext.util;
using game;
using main;
using Noren.Content;
using Noren.Content.Tables;
using ShopMap = game.ShopMap;
using Noren.Host;
using Xunit;
using system.coin;
using zanvo.vexa.io;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>The game reads what the builder packs.</summary>
public sealed class ContentRecordTests : IDisposable
{
    private readonly HeadlessHost host = HeadlessHost.Install();
    private readonly AppData hub = AppData.GetInstance();

    public ContentRecordTests()
    {
        RecordStore.SetResourceFiles(AppData.RSFILENAMESS[1]);
        hub.resCom_ = LoadSet(AppData.RES_COM);
        hub.resChip_ = LoadSet(AppData.RES_CHIP);
        hub.resSideMenu_ = LoadSet(AppData.RES_SIDE_MENU);
        hub.resStoreParts_ = LoadSet(AppData.RES_STORE_PARTS);
        hub.resStoreEquip_ = LoadSet(AppData.RES_STORE_EQUIP);
        hub.resBody_ = LoadSet(AppData.RES_BODY);
        hub.resClerk_ = LoadSet(AppData.RES_CLERK);
        hub.LoadSeason(0);
    }

    public void Dispose() => host.Dispose();

    /// <summary>A column too many or too few would shift everything behind it.</summary>
    [Fact]
    public void RecordsReadExactlyTheColumnsOfTheirTables()
    {
        var library = new Library(Workshop.Find(), new Results());
        foreach (var type in DataTables.All.Select(table => typeof(DataTables).Assembly.GetType($"data.{table.Name}")))
        {
            foreach (var row in library[type.Name].Rows)
            {
                var fields = new StringArrayStream(row.Line);
                ((BaseData)Activator.CreateInstance(type)).DataLoad(fields);
                Assert.False(fields.IsRead(), $"{type.Name} leaves fields from {fields.Position} on: {row.Line}");
            }
        }
    }

    /// <summary>The first guest has left for the shop, and guests come to all other streets as well.</summary>
    [Fact]
    public void ANewGameBeginsInAStreetWithAShop()
    {
        DataTables.Load(new JarInflater(RecordStore.ReadRecord(1, AppData.RES_XLS)), hub, () => { });
        hub.storeManager_.Load();
        MyCoin.GetInstance().NewGame();
        hub.NewGame("", 0, [0, 0, 0]);
        Assert.NotEmpty(hub.humans_[AppData.HUMAN_CUSTOMER]);
        Assert.True(hub.player_.GetMainShopInfo().clerk_.Size() >= 2);
        foreach (var prefecture in hub.prefectureList_)
        {
            var street = ShopMap.CreateMainShop(prefecture.mapID_);
            Assert.NotEmpty(street.appearPos_);
            Assert.NotEmpty(street.stores_.First().chairChips_);
        }
    }

    private static ResourceManager LoadSet(int record)
    {
        var set = new ResourceManager();
        set.Load(1, record, 0);
        return set;
    }
}
