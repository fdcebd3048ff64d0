namespace game;

/// <summary>
/// Other players' shops beside the player's own: who may come, opening them on the free plot, and what the server is told of it. Whatever asks
/// the server waits for it, so workers call it.
/// </summary>
public static class Visits
{
    /// <summary>Strangers who come at once, and the stamina that others cost.</summary>
    public const int STRANGERS = 4, RELOAD_COST = 2;

    /// <summary>Strangers have about the player's rank.</summary>
    private const int RANKS = 10;

    /// <summary>How many of the best are shown: in the town that is everybody.</summary>
    private const string RANKING = "40";

    /// <summary>Medals for one message of the server at most.</summary>
    private const int MEDALS_MAX = 10;

    /// <summary>What the present guest has sold; he brought one of each.</summary>
    private static (FriendInfo? Guest, HashSet<BaseDataExt> Goods) sold_ = (null, []);

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    /// <summary>Whose shop stands beside the player's, or null: there is room for one.</summary>
    public static FriendInfo? Guest => Player.invitationFriend_.FirstElement();

    /// <summary>The guest's shop, or null.</summary>
    public static StoreInfo? GuestShop => Player.mainShopMap_.GuestShop;

    /// <summary>Opens a shop on the free plot and shows it. False, and nothing is paid, if it doesn't fit there or the player hasn't got the plot yet.</summary>
    public static bool Open(FriendInfo who, int stamina)
    {
        if (Player.CheckEventFlag(Player.FLAG_INVITATION_FRIEND))
        {
            Player.mainShopMap_.BuildFriendStore(who);
        }
        if (GuestShop?.friendInfo_ != who)
        {
            return false;
        }
        Player.UseStamina(stamina);
        Player.invitationFriend_.Add(who);
        // He may have been here before.
        sold_ = (who, []);
        FormManager.GetInstance().ChangeCurrentForm(Hub.frmGame_);
        Hub.AutoSave();
        int greeting = FixEvent.INVITATION_FRIEND[Lib.Random(FixEvent.INVITATION_FRIEND.Length)];
        Hub.StartEvent(greeting, Talk.TYPE_INVITATION_FRIEND, Player.invitationFriend_.IndexOf(who), "");
        return true;
    }

    /// <summary>What a guest sells to take home: what he cooks with, as far as money buys it.</summary>
    public static BaseDataExt[] GetGoods(StoreInfo shop) =>
        [.. shop.GetFriendBuyList().Select(entry => (BaseDataExt)((object[])entry)[0]).Where(good => !good.IsShopPriceTypeMedal())];

    public static bool IsSoldOut(BaseDataExt good) => Sold.Contains(good);

    public static void Buy(BaseDataExt good)
    {
        good.Buy(1);
        Sold.Add(good);
    }

    /// <summary>A guest who was thanked gives something back, once a visit: one of his goods, which the player has now, or null.</summary>
    public static int[]? TakePresent(BaseDataExt[] goods)
    {
        var free = Array.FindAll(goods, good => !good.IsMaxNum());
        if (free.Length == 0 || Guest is not { HasGiven: false } guest)
        {
            return null;
        }
        guest.HasGiven = true;
        var given = free[Lib.Random(free.Length)];
        int[] present = given is SideMenu ? Get.SideMenu(given.id_, 1) : Get.Topping(given.id_, 1);
        Get.Add(present);
        return present;
    }

    private static HashSet<BaseDataExt> Sold
    {
        get
        {
            sold_ = sold_.Guest == Guest ? sold_ : (Guest, []);
            return sold_.Goods;
        }
    }

    /// <summary>Lets the player look at the guest's shop, which stands in the street of his own.</summary>
    public static void ShowGuest()
    {
        if (GuestShop is { } shop)
        {
            int[] middle = shop.Map.GetStoreMiddle(shop);
            Hub.frmGame_.SetCursor(middle[0], middle[1]);
        }
    }

    /// <summary>The player's shop as it is now, for the server to show to others. Null while it has nobody or nothing to show.</summary>
    public static GameDataRecord? DescribeMyShop()
    {
        if (Player.GetMainShopInfo().clerk_.IsEmpty() || Player.GetEventRecipe().Contains(null))
        {
            return null;
        }
        var row = new GameDataRecord(0, true);
        row.Add("v0", Player.GetStaminaRank());
        row.Add("v2", Score);
        row.Add("d0", FriendInfo.CreateSendData(Player));
        row.Add("d1", Player.GetMainShopInfo().CreateSendData());
        row.Add("is_alive", 1);
        return row;
    }

    /// <summary>Gets somebody's shop as it stands at home.</summary>
    public static void LoadShop(FriendInfo who)
    {
        var row = ZanvoBase.ConnectGameData(new GameDataRecord(who.friendID_.Get(), who.recordNumber_.Get(), "d1", true));
        var shop = new NetStoreData();
        shop.Load(row.GetData("d1") ?? throw new IOException("The player shows no shop"));
        who.info_ = shop;
    }

    /// <summary>Finds players whom the player doesn't know.</summary>
    /// <param name="besides">Others who are left out too.</param>
    public static Vector<FriendInfo> FindStrangers(IEnumerable<FriendInfo> besides)
    {
        int rank = Player.GetStaminaRank();
        var found = ZanvoBase.ConnectGameDataSearch(
            "friendid, number, v0", $"pid={Config.PID}, ban=0, is_alive=1, reg_friend=1, d0=1", null, "v0", rank, Math.Max(rank - RANKS, 1), rank + RANKS, "5,5", 2);
        var (friends, applicants) = FriendData.FetchFriends();
        HashSet<int> known =
        [
            ZanvoBase.GetInstance().GetFriendIdInt(), .. friends.Concat(applicants).Select(friend => JInteger.ParseInt(friend.friendId_)),
            .. besides.Select(info => info.friendID_.Get()),
        ];
        var free = found.Where(row => !known.Contains(row.GetFriendId())).ToList();
        var asked = new Vector<GameDataRecord>();
        while (free.Count > 0 && asked.Size() < STRANGERS)
        {
            int drawn = Lib.Random(free.Count);
            asked.Add(new(free[drawn].GetFriendId(), free[drawn].GetNumber(), "v0,d0,login,t_user.name", true));
            free.RemoveAt(drawn);
        }
        var strangers = new Vector<FriendInfo>();
        foreach (var row in asked.IsEmpty() ? asked : ZanvoBase.ConnectGameData(asked))
        {
            if (Receive(row) is { } stranger)
            {
                strangers.Add(stranger);
            }
        }
        return strangers;
    }

    /// <summary>Somebody in the ranking of all players.</summary>
    /// <param name="Place">From 1 on.</param>
    public sealed record Ranked(int Place, FriendInfo Info, long Score, bool IsPlayer);

    /// <summary>What the player's chain is worth in points, now or when any region was won.</summary>
    public static long Score => Math.Max(new ClearPoints().Total, Hub.japanRegionList_.Max(region => region.highScore_));

    /// <summary>The best players, and the player with those around him.</summary>
    /// <param name="shop">What others see of the player: the server gets to know it first, if there is anything.</param>
    public static Ranked[] GetRanking(GameDataRecord? shop)
    {
        if (shop != null)
        {
            ZanvoBase.ConnectGameData(shop);
        }
        int player = ZanvoBase.GetInstance().GetFriendIdInt();
        var lists = ZanvoBase.ConnectGameDataRanking(player, "v0,v2,d0,login,t_user.name", null, "v2", RANKING, true, null);
        return [.. lists.Where(list => list != null).SelectMany(list => list).DistinctBy(row => row.GetFriendId()).Select(row => Rank(row, player)).OfType<Ranked>().OrderBy(one => one.Place)];
    }

    private static Ranked? Rank(GameDataRecord row, int player)
    {
        row.TryGetValue("v2", out long score, 0);
        return Receive(row) is { } info ? new(row.GetInteger("_rank"), info, score, row.GetFriendId() == player) : null;
    }

    private static FriendInfo? Receive(GameDataRecord row) =>
        FriendInfo.Receive(row, Lib.ConvBlockWord(row.GetString("t_user.name") ?? ""), SubForm2.ServerTimeToSec(row.GetString("login")));

    /// <summary>The medals that the player's shop has earned in other towns. They wait on the server until <see cref="TakeHelpMedals"/>.</summary>
    public static int CountHelpMedals()
    {
        ZanvoBase.ConnectGameData(new GameDataRecord(0, "v1", true)).TryGetInteger("v1", out int medals, 0);
        return Math.Clamp(medals, 0, MEDALS_MAX);
    }

    public static void TakeHelpMedals() => ZanvoBase.ConnectGameData(new GameDataRecord(0, "v1=0", true));

    /// <summary>
    /// On another server the guests' numbers are other people's: who has left isn't thanked any more, who is still there goes home, who sells at
    /// festivals isn't thanked either, and the medals there are others.
    /// </summary>
    public static void ForgetGuests()
    {
        (Player.sendEscapeFriend_, Player.helpMedals_) = (new(), 0);
        foreach (var guest in Player.invitationFriend_)
        {
            guest.friendID_.Set(0);
            guest.escapeTime_.Set(1);
        }
        foreach (var stall in Player.fesFriend_)
        {
            if (stall.friendInfo_?.friendID_.Get() > 0)
            {
                stall.friendInfo_.friendID_.Set(0);
            }
        }
    }

    /// <summary>Sends medals to players.</summary>
    public static void Thank(IReadOnlyList<FriendInfo> players, int medals)
    {
        var rows = new Vector<GameDataRecord>();
        foreach (var player in players)
        {
            rows.Add(new(player.friendID_.Get(), player.recordNumber_.Get(), $"v1=v1+{medals}", false));
        }
        if (!rows.IsEmpty())
        {
            ZanvoBase.ConnectGameData(rows);
        }
    }
}
