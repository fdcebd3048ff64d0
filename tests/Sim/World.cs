using data;
using ext.util;
using game;
using main;
using Noren.Host;
using system.coin;
using zanvo.vexa.io;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>A whole game without its screens: the packed tables, maps and animations, and everyone who lives there.</summary>
internal sealed partial class World : IDisposable
{
    private static readonly Dictionary<int, ResourceManager> pictures_ = [];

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

    /// <summary>The game is saved and continued. What was held of it before is no longer part of it.</summary>
    public void Reopen()
    {
        Hub.SaveGame(false, true);
        Hub.LoadGame();
        Player.updateDatasFlag_ = true;
    }

    /// <summary>Tests change the tables, so each world reads them anew. Pictures that another one has left serve again.</summary>
    private void Load()
    {
        RecordStore.SetResourceFiles(AppData.RSFILENAMESS[1]);
        Hub.resCom_ = Pictures(AppData.RES_COM);
        Hub.resGame_ = Pictures(AppData.RES_GAME);
        Hub.resEffect_ = Pictures(AppData.RES_EFFECT);
        Hub.resChip_ = Pictures(AppData.RES_CHIP);
        Hub.resStoreParts_ = Pictures(AppData.RES_STORE_PARTS);
        Hub.resStoreEquip_ = Pictures(AppData.RES_STORE_EQUIP);
        Hub.resBody_ = Pictures(AppData.RES_BODY);
        Hub.resHead_ = Pictures(AppData.RES_HEAD);
        Hub.resClerk_ = Pictures(AppData.RES_CLERK);
        Hub.LoadSeason(0);
        DataTables.Load(new JarInflater(RecordStore.ReadRecord(1, AppData.RES_XLS)), Hub, () => { });
        Hub.storeManager_ = new StoreDataManager();
        Hub.storeManager_.Load();
    }

    /// <summary>A running game disposes those that it replaces; then they are loaded again.</summary>
    private static ResourceManager Pictures(int record)
    {
        if (!pictures_.TryGetValue(record, out var set) || set.seb.Length == 0)
        {
            pictures_[record] = set = new ResourceManager();
            set.Load(1, record, 0);
        }
        return set;
    }
}
