namespace game;

/// <summary>Another player: name, avatar, shop, and who and what he sends to events.</summary>
public class FriendInfo
{
    /// <summary>How long the shop of a friend stays in town, in seconds.</summary>
    private const int SALE_TIME = 600;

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

    /// <summary>A bowl for each kind of event.</summary>
    public RamenRecipe[] eventRecipe_ = new RamenRecipe[3];

    /// <summary>The bowls of the shops that sell them.</summary>
    public int[][] eventBowl_ = new int[3][];

    public CarData sugorokuCar_;

    /// <summary>The shop as a visitor sees it, or null.</summary>
    public NetStoreData info_;

    /// <summary>Seconds until his shop leaves town.</summary>
    public ExInt escapeTime_ = new();

    public void SaleStart() => escapeTime_.Set(SALE_TIME);

    public void Save(OutputStream os) => throw null;

    public void Load(InputStream ism) => throw null;
}
