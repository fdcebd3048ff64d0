namespace form;

/// <summary>A place of the friends' street, and who lives there.</summary>
/// <param name="info">His shop; null for a free place.</param>
/// <param name="friend">What the server knows of the friendship; null for a stranger.</param>
/// <param name="now">The time in seconds.</param>
internal sealed class Neighbour(FriendInfo? info, Friend? friend = null, long now = 0)
{
    private const int DAY = 86400;

    /// <summary>In the order of their pictures.</summary>
    public const int SNOW = 0;

    private const int BLOSSOMS = 1, RED_LEAVES = 2, SPRINGS = 3, SEA = 4;

    /// <summary>What stands on the roofs.</summary>
    private static readonly Icon[] signs_ =
    [
        Icon.Shell, Icon.Drum, Icon.Fan, Icon.Flute, Icon.Shogi, Icon.Candy, Icon.Doll, Icon.Star, Icon.Heart, Icon.Fish, Icon.Moon, Icon.Sun, Icon.Cup, Icon.Trophy,
    ];

    /// <summary>What the first prefectures are known for, and then whole regions.</summary>
    private static readonly int[] prefectures_ = [SPRINGS, BLOSSOMS, SEA, RED_LEAVES, SNOW, SNOW], regions_ = [BLOSSOMS, SNOW, BLOSSOMS, SNOW, RED_LEAVES, SEA, SEA, SPRINGS];

    public enum Light
    {
        /// <summary>He has played within a day.</summary>
        On,

        /// <summary>Within a week.</summary>
        Dark,

        Shut,
    }

    public FriendInfo? Info => info;

    public Friend? Friend => friend;

    /// <summary>He waits with his cart.</summary>
    public bool HasJustCome => info != null && friend is not { state_: Friend.STATE_FRIEND };

    /// <summary>He talks to the player right now, so nobody is behind his counter.</summary>
    public bool HasComeForward => info != null && Speaker.HasComeForward(Talk.TYPE_INVITATION_FRIEND, AppData.GetInstance().player_.invitationFriend_.IndexOf(info));

    public string Name { get; } = info == null ? "空き地" : Own(info.name_);

    public string ShopName { get; } = info == null ? "空き地" : Own(info.storeName_);

    /// <summary>When he was met last.</summary>
    public string Seen { get; } = info == null ? "" : FriendForm.GetBootTime(now, info.loginTime_);

    /// <summary>What stands below his name: when he was met last, or where he comes from.</summary>
    public string Line => info == null ? "だれかいませんか" : HasJustCome ? Prefecture.name_ : Seen;

    /// <summary>What he calls from his counter, or null.</summary>
    public string? Greeting => info == null || Window == Light.Shut ? null : HasJustCome ? "となり、いいですか？" : Window == Light.On ? "スープ、できてるよ！" : "すう……すう……";

    public string Rank { get; } = info == null ? "" : JString.ValueOf(info.rank_);

    public Light Window { get; } = info == null || now - info.loginTime_ < DAY ? Light.On : now - info.loginTime_ < 7 * DAY ? Light.Dark : Light.Shut;

    /// <summary>The same shop always has the same colours and the same sign.</summary>
    public int Look { get; } = info == null ? 0 : (info.friendID_.Get() & int.MaxValue) % FriendPictures.LOOKS;

    public Icon Sign { get; } = info == null ? Icon.Tree : signs_[(info.friendID_.Get() & int.MaxValue) / FriendPictures.LOOKS % signs_.Length];

    public int Landscape { get; } = info == null ? BLOSSOMS : LandscapeOf(info);

    public Prefecture Prefecture => Home(info!);

    /// <summary>The bowl that he is proudest of: the one with the most taste and charm.</summary>
    public RamenRecipe? Favourite { get; init; } = info?.eventRecipe_.Where(recipe => recipe != null).MaxBy(recipe => recipe.GetWorth());

    /// <summary>What he serves it in, by kind of dish; null for the player, whose bowls know that themselves.</summary>
    public Bowl[]? Crockery { get; init; } = info?.eventBowl_.FirstElement() is { } bowls ? Array.ConvertAll(bowls, id => AppData.GetInstance().bowlList_[id]) : null;

    /// <summary>Snow, blossoms, red leaves, hot springs or the sea.</summary>
    public static int LandscapeOf(FriendInfo info) =>
        info.prefecture_ < prefectures_.Length ? prefectures_[info.prefecture_] : regions_[Home(info).regionID_ % regions_.Length];

    /// <summary>The season whose weather he brings along, -1 for none that falls.</summary>
    public static int WeatherOf(FriendInfo info) => LandscapeOf(info) switch { SNOW => 3, BLOSSOMS => 0, RED_LEAVES => 2, _ => -1 };

    /// <summary>A player's own words, which nobody translates.</summary>
    public static string Own(string text) => text.EndsWith('\b') ? text : text + "\b";

    private static Prefecture Home(FriendInfo info) => AppData.GetInstance().prefectureList_[info.prefecture_];
}
