namespace game;

/// <summary>Who would sell beside the player: his friends, players who come by, and where those are too few, teams who know each other from the arena.</summary>
public static class FestivalPartners
{
    /// <summary>So many players come by at once, and asking for others takes that much stamina.</summary>
    public const int CALL_RANDOM_FRIEND_NUM = 4, CALL_RAMDOM_RELOAD_COST = 2;

    /// <summary>How strong their bowls are, in percent of the player's.</summary>
    private const int WEAKEST = 50, STRONGEST = 150;

    /// <summary>Who cooks so much better that a day beside him costs more stamina sells elsewhere.</summary>
    private const int DEAREST = 5;

    /// <summary>Teams that aren't players have numbers below 0.</summary>
    private const int FIRST_ID = -2;

    /// <summary>Those who came by last.</summary>
    private static (Player? Host, List<FesFriend> Teams) last_ = (null, []);

    private static AppData Hub => AppData.GetInstance();

    /// <summary>Everybody who can be asked now.</summary>
    public static List<FesFriend> GetCandidates()
    {
        if (last_.Host != Hub.player_)
        {
            Draw();
        }
        var friends = FriendData.GetInstance().friendList_.Select(friend => friend.storeInfo_).OfType<FriendInfo>()
            .Where(friend => friend.eventRecipe_.Size() > Clerk.EVENT_FES).Select(friend => Invite(FesFriend.TYPE_FRIEND, friend));
        var players = Hub.fesFriendList_.Select(player => Invite(FesFriend.TYPE_RANDOM, player)).Where(one => Hub.player_.GetFesFriendStamina(one) <= DEAREST).ToArray();
        return [.. friends.Concat(players).Concat(last_.Teams.Skip(players.Length)).Where(one => !IsThere(one))];
    }

    /// <summary>Lets others come by than those who sell with the player already. It asks the server, so workers call it.</summary>
    public static void Meet() => Hub.fesFriendList_ = Visits.FindStrangers(Hub.player_.fesFriend_.Select(stall => stall.friendInfo_).OfType<FriendInfo>());

    /// <summary>Other teams come by.</summary>
    public static void Draw()
    {
        int[] order = Lib.GetRandTable(Hub.rallyStoreList_.Length);
        var teams = order.Select(row => Hub.rallyStoreList_[row]).Where(team => !IsThere(FIRST_ID - team.id_)).Take(CALL_RANDOM_FRIEND_NUM);
        last_ = (Hub.player_, [.. teams.Select(team => Invite(FesFriend.TYPE_RANDOM, MakeUp(team)))]);
    }

    private static bool IsThere(FesFriend one) => one.friendInfo_ is { } who && IsThere(who.friendID_.Get());

    private static bool IsThere(int id) => Hub.player_.fesFriend_.Any(stall => stall.friendInfo_?.friendID_.Get() == id);

    private static FesFriend Invite(int type, FriendInfo who) => new(type) { friendInfo_ = who, recipe_ = who.eventRecipe_.Get(Clerk.EVENT_FES) };

    private static FriendInfo MakeUp(RallyStore team)
    {
        var bowl = Cook();
        var info = new FriendInfo { name_ = team.name_, storeName_ = team.name_, rank_ = Hub.player_.GetStaminaRank(), avater_ = [0, 0, 0] };
        info.friendID_.Set(FIRST_ID - team.id_);
        for (int type = 0; type < Clerk.EVENT_LIST.Length; type++)
        {
            info.eventRecipe_.Add(bowl);
            info.eventBowl_.Add([.. Hub.player_.GetMainShopInfo().bowlIndex_]);
        }
        foreach (int model in team.clerk_)
        {
            var cook = new Clerk(Hub.clerkList_[model]);
            Array.Fill(cook.event_, Lib.NO);
            cook.event_[Clerk.EVENT_FES] = Lib.YES;
            cook.param_[Clerk.PARAM_COOK] = Math.Max(cook.param_[Clerk.PARAM_COOK], bowl.GetDifficult());
            info.eventClerk_.Add(cook);
        }
        return info;
    }

    /// <summary>A bowl of any kind, about as good as the player's.</summary>
    private static RamenRecipe Cook()
    {
        int worth = (Hub.player_.GetEventRecipe()[Clerk.EVENT_FES]?.GetWorth() ?? 0) / 2;
        var soup = Hub.instantSoupList_[Lib.Random(Hub.instantSoupList_.Length)];
        var noodles = Hub.instandNoodlesList_[Lib.Random(Hub.instandNoodlesList_.Length)];
        var bowl = new RamenRecipe(noodles.GetRecipe(), soup.GetRecipe());
        int strength = worth * Lib.GetRand(WEAKEST, STRONGEST) / 100;
        for (int value = 0; value < bowl.param_.Length; value++)
        {
            bowl.AddParam(value, strength * Lib.GetRand(80, 120) / 100 - bowl.GetParam(value, false));
        }
        bowl.DecideName();
        return bowl;
    }
}
