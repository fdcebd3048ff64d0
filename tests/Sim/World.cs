using data;
using ext.util;
using game;
using main;
using Noren.Host;
using system.coin;
using zanvo.vexa.io;
using zanvo.vexa.surface;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>A whole game without its screens: the packed tables, maps and animations, and everyone who lives there.</summary>
internal sealed partial class World : IDisposable
{
    private readonly HeadlessHost host;

    public World(int seed) : this(HeadlessHost.Install())
    {
        Load();
        Lib.Randomize(seed);
        MyCoin.GetInstance().NewGame();
        Hub.NewGame("", 0, [0, 0, 0]);
        Player.updateDatasFlag_ = true;
    }

    /// <summary>The world of a game that runs already, with its screens.</summary>
    public World(HeadlessHost host) => (this.host, Hub) = (host, AppData.GetInstance());

    public AppData Hub { get; }

    public Player Player => Hub.player_;

    public StoreInfo Shop => Player.GetMainShopInfo();

    public IEnumerable<HumanCustomer> Guests => Hub.humans_[AppData.HUMAN_CUSTOMER].Cast<HumanCustomer>();

    public void Dispose() => host.Dispose();

    /// <summary>Tests change the tables, so each world reads them anew. Pictures that another one has left serve again.</summary>
    private void Load()
    {
        RecordStore.SetResourceFiles(AppData.RSFILENAMESS[1]);
        Hub.resCom_ = Pictures(Hub.resCom_, AppData.RES_COM);
        Hub.resGame_ = Pictures(Hub.resGame_, AppData.RES_GAME);
        Hub.resEffect_ = Pictures(Hub.resEffect_, AppData.RES_EFFECT);
        Hub.resChip_ = Pictures(Hub.resChip_, AppData.RES_CHIP);
        Hub.resStoreParts_ = Pictures(Hub.resStoreParts_, AppData.RES_STORE_PARTS);
        Hub.resStoreEquip_ = Pictures(Hub.resStoreEquip_, AppData.RES_STORE_EQUIP);
        Hub.resBody_ = Pictures(Hub.resBody_, AppData.RES_BODY);
        Hub.resHead_ = Pictures(Hub.resHead_, AppData.RES_HEAD);
        Hub.resClerk_ = Pictures(Hub.resClerk_, AppData.RES_CLERK);
        if (!IsThere(Hub.resSeason_))
        {
            Hub.LoadSeason(0);
        }
        DataTables.Load(new JarInflater(RecordStore.ReadRecord(1, AppData.RES_XLS)), Hub, () => { });
        Hub.storeManager_ = new StoreDataManager();
        Hub.storeManager_.Load();
    }

    private static bool IsThere(ResourceManager set) => set is { seb.Length: > 0 };

    private static ResourceManager Pictures(ResourceManager old, int record)
    {
        if (IsThere(old))
        {
            return old;
        }
        var set = new ResourceManager();
        set.Load(1, record, 0);
        return set;
    }
}
