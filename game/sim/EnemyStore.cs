namespace game;

/// <summary>What makes a shop a rival's: its dishes, its strength, and how content it is with its profit.</summary>
public class EnemyStore : ISaved
{
    private const int PARAM_MIN = 10;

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

    /// <summary>
    /// The chances of the bowl that has beaten him; he is about to leave. -1 before that. It is saved as a profit below nothing, which nobody else has.
    /// </summary>
    public int BeatenWith
    {
        get => satisfactionMoney_ < 0 ? -1 - satisfactionMoney_ : -1;
        set => satisfactionMoney_ = -1 - value;
    }

    /// <summary>
    /// How far his opening has come: his carpet is rolled out, the things before his door come down one after another, and heads turn to it. Whoever is
    /// there from before has long had all that.
    /// </summary>
    public int carpet_ = RivalCarpet.FRAMES, landed_ = int.MaxValue, turned_ = int.MaxValue;

    /// <summary>Who has come to see him; null until his house is drawn.</summary>
    public RivalCrowd? crowd_;

    public EnemyStore()
    {
    }

    public EnemyStore(StoreInfo shop, EnemyStoreModel model, int lv)
    {
        lv_ = lv;
        modelID_ = model.id_;
        shop.escapeMoney_ = shop.escapeMoneyMax_ = model.Grow(model.escapeMoney_);
        shop.oneDayMoneyMax_ = model.oneDayMoney_;
        flavor_ = model.GetParam(EnemyStoreModel.PARAM_FLAVOR, lv);
        charm_ = model.GetParam(EnemyStoreModel.PARAM_CHARM, lv);
        impact_ = model.GetParam(EnemyStoreModel.PARAM_IMPACT, lv);
        bool dear = AppData.GetInstance().player_.GetClearRegionNum() > 0;
        foreach (var dish in model.menu_)
        {
            var menu = dish.GetCopy();
            menu.flavor_ = Vary(flavor_);
            menu.charm_ = Vary(charm_);
            menu.impact_ = impact_;
            menu.price_ = dear ? menu.price_ * 150 / 100 : menu.price_;
            menu_.Add(menu);
        }
    }

    public EnemyStoreModel GetModel() => AppData.GetInstance().enemyStoreList_[modelID_];

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism) => Transfer(new(ism));

    private static int Vary(int param) => Math.Max(Lib.GetRatioValue(param, 80, 120), PARAM_MIN);

    private void Transfer(SaveStream save)
    {
        save.Value(ref lv_);
        save.Value(ref modelID_);
        save.Value(ref regionID_);
        save.Value(ref flavor_);
        save.Value(ref charm_);
        save.Value(ref impact_);
        save.List(ref menu_);
        save.Value(ref satisfactionMoney_);
    }
}
