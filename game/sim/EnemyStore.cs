namespace game;

/// <summary>What makes a shop a rival's: its dishes, its strength, and how content it is with its profit.</summary>
public class EnemyStore
{
    /// <summary>The player's rank when the rival came.</summary>
    public int lv_;
    public int modelID_;
    public int regionID_;
    public int flavor_;
    public int charm_;
    public int impact_;
    public Vector<EnemyStoreModel.Menu> menu_ = new();

    /// <summary>The profit made so far; the rival leaves content when it has enough.</summary>
    public int satisfactionMoney_;

    public EnemyStore()
    {
    }

    public EnemyStore(StoreInfo shop, EnemyStoreModel model, int lv) => throw null;

    public EnemyStoreModel GetModel() => AppData.GetInstance().enemyStoreList_[modelID_];

    public void Save(OutputStream os) => throw null;

    public void Load(InputStream ism) => throw null;
}
