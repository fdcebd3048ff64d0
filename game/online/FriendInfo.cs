namespace game;

/// <summary>Another player: name, avatar, shop, and who and what he sends to events.</summary>
public class FriendInfo : ISaved
{
    /// <summary>How long the shop of a friend stays in town, in seconds.</summary>
    private const int SALE_TIME = 600;

    private const int SAVE_VERSION = 101;

    public string name_;
    public ExInt friendID_ = new();
    public ExInt recordNumber_ = new();
    public long loginTime_;

    /// <summary>His player's rank.</summary>
    public int rank_;

    public string storeName_;
    public int[] avater_;
    public int prefecture_;
    public Vector<Clerk> eventClerk_ = new();

    /// <summary>A dish for each kind of event.</summary>
    public Vector<RamenRecipe> eventRecipe_ = new();

    /// <summary>The bowls in which those are served.</summary>
    public Vector<int[]> eventBowl_ = new();

    public CarData sugorokuCar_ = new();

    /// <summary>The shop as a visitor sees it, or null.</summary>
    public NetStoreData info_;

    /// <summary>Seconds until his shop leaves town.</summary>
    public ExInt escapeTime_ = new();

    public void SaleStart() => escapeTime_.Set(SALE_TIME);

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism) => Transfer(new(ism));

    private void Transfer(SaveStream save)
    {
        save.Spare(SAVE_VERSION);
        save.Value(ref name_);
        save.Value(friendID_);
        save.Value(recordNumber_);
        save.Value(ref loginTime_);
        save.Value(ref rank_);
        save.Value(ref storeName_);
        save.Ints(ref avater_);
        save.Value(ref prefecture_);
        save.List(ref eventClerk_);
        save.List(ref eventRecipe_);
        save.IntArrays(ref eventBowl_);
        save.Optional(ref info_);
        save.Value(escapeTime_);
        save.Record(ref sugorokuCar_);
        save.Spare(0);
        save.Spare(0);
    }
}
