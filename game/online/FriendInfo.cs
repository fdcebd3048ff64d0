namespace game;

/// <summary>Another player: name, avatar, shop, and who and what he sends to events.</summary>
public class FriendInfo : ISaved
{
    /// <summary>How long the shop of a friend stays in town, in seconds.</summary>
    public const int SALE_TIME = 600;

    internal const int SAVE_VERSION = 101;

    private const int STAFF_MAX = 32;

    public string name_ = "";
    public ExInt friendID_ = new();
    public ExInt recordNumber_ = new();
    public long loginTime_;

    /// <summary>His player's rank.</summary>
    public int rank_;

    public string storeName_ = "";
    public int[] avater_ = [];
    public int prefecture_;
    public Vector<Clerk> eventClerk_ = new();

    /// <summary>A dish for each kind of event.</summary>
    public Vector<RamenRecipe> eventRecipe_ = new();

    /// <summary>The bowls in which those are served.</summary>
    public Vector<int[]> eventBowl_ = new();

    public CarData sugorokuCar_ = new();

    /// <summary>The shop as a visitor sees it, or null.</summary>
    public NetStoreData? info_;

    /// <summary>Seconds until his shop leaves town.</summary>
    public ExInt escapeTime_ = new();

    /// <summary>He has given his present of this visit.</summary>
    public bool HasGiven { get => hasGiven_ != 0; set => hasGiven_ = value ? 1 : 0; }

    private int hasGiven_;

    public void SaleStart()
    {
        escapeTime_.Set(SALE_TIME);
        HasGiven = false;
    }

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism) => Transfer(new(ism));

    /// <summary>What other players get to know of the player: his shop's name, his looks, and whom and what he sends to events.</summary>
    public static byte[] CreateSendData(Player player)
    {
        var recipes = player.GetEventRecipe();
        var info = new FriendInfo
        {
            storeName_ = player.ChainName, avater_ = player.avatar_, prefecture_ = player.prefectureIndex_,
            // The truck may be on the road with another bowl.
            sugorokuCar_ = player.carData_.With(recipes[Clerk.EVENT_SUGOROKU]),
        };
        foreach (var clerk in EventClerks(player))
        {
            info.eventClerk_.Add(clerk);
        }
        foreach (var recipe in recipes.OfType<RamenRecipe>())
        {
            info.eventRecipe_.Add(recipe);
            info.eventBowl_.Add((recipe.parent_ ?? player.GetMainShopInfo()).bowlIndex_);
        }
        return info.ToByteArray();
    }

    /// <summary>What others get to know.</summary>
    public byte[] ToByteArray()
    {
        var os = new ByteArrayOutputStream();
        var save = new SaveStream(os);
        save.Spare(SAVE_VERSION);
        TransferPublic(save);
        save.Record(ref sugorokuCar_);
        return os.ToByteArray();
    }

    /// <summary>The player whose row a server sent; null when he shares nothing, or nothing that this game can make something of.</summary>
    /// <param name="row">With the columns "v0" and "d0".</param>
    /// <param name="login">When he was last there, in seconds.</param>
    public static FriendInfo? Receive(GameDataRecord row, string name, long login)
    {
        var info = new FriendInfo { name_ = Stranger.Name(name) + Friend.OWN_TEXT, loginTime_ = login };
        info.friendID_.Set(row.GetFriendId());
        info.recordNumber_.Set(row.GetNumber());
        try
        {
            row.TryGetValue("v0", out long rank, 0);
            info.rank_ = (int)rank;
            if (row.Exist() && row.GetData("d0") is { Length: > 0 } data)
            {
                info.LoadReceiveData(data);
                return info;
            }
        }
        catch (Exception e) when (e is not ThreadEndException)
        {
            Log.Info("Another player's record is no good", e);
        }
        return null;
    }

    /// <summary>Reads what another player sent; an <see cref="IOException"/> tells that it is no good.</summary>
    public void LoadReceiveData(byte[] dat)
    {
        if (dat == null)
        {
            return;
        }
        if (dat.Length > Stranger.DATA_MAX)
        {
            throw new IOException("No player shares that much");
        }
        var save = new SaveStream(new ByteArrayInputStream(dat));
        save.Spare(SAVE_VERSION);
        TransferPublic(save);
        save.Record(ref sugorokuCar_);
        if (eventRecipe_.Size() != Clerk.EVENT_LIST.Length || eventClerk_.Size() > STAFF_MAX || !AppData.GetInstance().prefectureList_.Has(prefecture_))
        {
            throw new IOException("Another player's record has wrong numbers");
        }
        storeName_ = Stranger.Name(storeName_);
        rank_ = Math.Clamp(rank_, 1, PlayerBase.STAMINA_LV_MAX);
        avater_ = Stranger.Fit(avater_, Avatar.TYPE_MAX, -1);
        foreach (var recipe in eventRecipe_)
        {
            Stranger.Tame(recipe);
        }
        foreach (var clerk in eventClerk_)
        {
            Stranger.Tame(clerk);
        }
        var bowls = eventBowl_;
        eventBowl_ = new();
        for (int type = 0; type < Clerk.EVENT_LIST.Length; type++)
        {
            bool known = type < bowls.Size() && NetStoreData.AreBowls(bowls.Get(type));
            eventBowl_.Add(known ? bowls.Get(type) : [.. Enumerable.Range(0, Bowl.TYPE_ALL).Select(dish => Array.FindIndex(AppData.GetInstance().bowlList_, bowl => bowl.type_ == dish))]);
        }
        sugorokuCar_.recipe_ = eventRecipe_.Get(Clerk.EVENT_SUGOROKU);
    }

    /// <summary>Who goes to the events; for one that nobody goes to, a copy of any clerk of the head shop.</summary>
    private static IEnumerable<Clerk> EventClerks(Player player)
    {
        var assigned = player.CheckEventWaitingRoom();
        for (int type = 0; type < assigned.Length; type++)
        {
            if (assigned[type].IsEmpty())
            {
                var clerks = player.GetMainShopInfo().clerk_;
                var copy = clerks.Get(Lib.Random(clerks.Size())).clerk_.GetCopy();
                copy.event_[type] = 0;
                assigned[type].Add(copy);
            }
        }
        return assigned.SelectMany(clerks => clerks).Distinct();
    }

    private void Transfer(SaveStream save)
    {
        save.Spare(SAVE_VERSION);
        save.Value(ref name_);
        save.Value(friendID_);
        save.Value(recordNumber_);
        save.Value(ref loginTime_);
        save.Value(ref rank_);
        TransferPublic(save);
        save.Optional(ref info_);
        save.Value(escapeTime_);
        save.Record(ref sugorokuCar_);
        save.Value(ref hasGiven_);
        save.Spare(0);
    }

    private void TransferPublic(SaveStream save)
    {
        save.Value(ref storeName_);
        save.Ints(ref avater_);
        save.Value(ref prefecture_);
        save.List(ref eventClerk_);
        save.List(ref eventRecipe_);
        save.IntArrays(ref eventBowl_);
    }
}
