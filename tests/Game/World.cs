using data;
using main;
using Noren.Host;
using zanvo.vexa.io;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>The game with its real content on a headless machine, without screens.</summary>
internal sealed class World : IDisposable
{
    public World()
    {
        RecordStore.SetResourceFiles(AppData.RSFILENAMESS[1]);
        Hub.resChip_ = Load(AppData.RES_CHIP);
        Hub.resSideMenu_ = Load(AppData.RES_SIDE_MENU);
        Hub.resStoreParts_ = Load(AppData.RES_STORE_PARTS);
        Hub.resStoreEquip_ = Load(AppData.RES_STORE_EQUIP);
        Hub.resBody_ = Load(AppData.RES_BODY);
        Hub.resClerk_ = Load(AppData.RES_CLERK);
        Hub.storeManager_ = new StoreDataManager();
        Hub.storeManager_.Load();
        DataTables.Load(new JarInflater(RecordStore.ReadRecord(1, AppData.RES_XLS)), Hub, () => { });
        Hub.LoadSystem();
    }

    public HeadlessHost Host { get; } = HeadlessHost.Install();

    public AppData Hub { get; } = AppData.GetInstance();

    public void Dispose() => Host.Dispose();

    private static ResourceManager Load(int number)
    {
        var set = new ResourceManager();
        set.Load(1, number, 0);
        return set;
    }
}
