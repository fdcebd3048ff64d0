using System.Globalization;
using System.Text;
using System.Text.Json;
using Noren.Host;

namespace game;

/// <summary>
/// The server that comes with the game. It answers the same requests in the same form as one on the web would, for a town of made-up players who
/// live in it. So everything that needs other players works at once, without a network or an account.
/// </summary>
public sealed partial class Town : IWeb
{
    /// <summary>No network knows this name, so that nothing meant for the town ever leaves the machine.</summary>
    public const string ROOT = "http://town.invalid/";

    private const string FILE = "town.json";

    /// <summary>Each reset makes a new player; the oldest ones are forgotten.</summary>
    private const int ACCOUNTS_MAX = 8;

    private const long MINUTE = 60_000, HOUR = 60 * MINUTE, DAY = 24 * HOUR;

    private const int GOOD = 200, MISSING = 404, BROKEN = 500;

    /// <summary>What stands behind the data of a post.</summary>
    private const int POST_MARK = 4;

    private readonly Lock lock_ = new();

    /// <summary>Nothing that is still on its way brings a player back who wished to be forgotten.</summary>
    private readonly HashSet<int> deleted_ = [];
    private readonly Dictionary<string, Func<Request, byte[]>> scripts_;
    private TownRecord? record_;
    private string? folder_;

    private Town() => scripts_ = new()
    {
        ["login.php"] = Login, ["time.php"] = _ => Text(Now), ["version.php"] = request => Text(request["ver"]),
        ["counter.php"] = _ => [], ["user_counter.php"] = _ => [], ["user_operation.php"] = Operate,
        ["friend/regist_friend.php"] = Register, ["friend/friend_get.php"] = ListFriends, ["friend/friend_search.php"] = Search,
        ["friend/friend_apply.php"] = Apply, ["friend/friend_approve.php"] = Approve, ["friend/friend_refuse.php"] = Refuse,
        ["friend/friend_random.php"] = Propose, ["gamedata.php"] = HandleRows,
        ["migration.php"] = Migrate, ["regist_score.php"] = RegisterScore, ["ranking.php"] = ListScores,
    };

    public static Town Instance { get; } = new();

    private static AppData Hub => AppData.GetInstance();

    private static long Now => ClockTime.GetTime();

    /// <summary>Read anew when another player's folder is in use.</summary>
    private TownRecord Record
    {
        get
        {
            if (record_ == null || folder_ != Machine.System.DataFolder)
            {
                (record_, folder_) = (ReadRecord(), Machine.System.DataFolder);
            }
            return record_;
        }
    }

    public WebReply Send(string address, byte[]? body, string contentType, int timeoutSeconds)
    {
        lock (lock_)
        {
            try
            {
                var request = new Request(address, body);
                return scripts_.TryGetValue(request.Script, out var script) ? new(GOOD, [.. "OK\n"u8, .. script(request)], "") : new(MISSING, [], "");
            }
            catch (Refusal e)
            {
                return new(GOOD, Encoding.UTF8.GetBytes($"NG\n{e.Code}\n{MyFormBase.LT(e.Message).Replace("<br>", "|")}"), "");
            }
            catch (Exception e) when (e is FormatException or IOException or ArgumentException or OverflowException)
            {
                Log.Info("The town doesn't understand a request", e);
                return new(GOOD, Encoding.UTF8.GetBytes($"NG\n{ErrorCode.ERROR_PARAM_NG}\n"), "");
            }
            catch (Exception e) when (e is not ThreadEndException)
            {
                Log.Error("Something is wrong in the town", e);
                return new(BROKEN, [], "");
            }
        }
    }

    private static byte[] Text(object? text) => Encoding.UTF8.GetBytes(Convert.ToString(text, CultureInfo.InvariantCulture) ?? "");

    /// <summary>Version, time, the player's ids and the package. Who has no number yet gets one.</summary>
    private byte[] Login(Request request)
    {
        int id = request.Number("userid", 0);
        id = id is > 0 and <= USER_MAX ? id : Random.Shared.Next(USER_MAX) + 1;
        deleted_.Remove(id);
        var account = Find(id);
        account.Seen = Now;
        RecallAge();
        RecallFriends(account);
        Save();
        return Text($"{request["ver"]}\n{Now}\n{id}\n{GetFriendId(account)}\n{Config.PID}\n");
    }

    /// <summary>The residents have grown since the player first came, wherever he has played. This machine's town may be younger, or another player's.</summary>
    private void RecallAge()
    {
        ref long founded = ref FriendData.GetInstance().friSave_.lngs[FriendData.FRISAVEL_TOWN];
        Record.Founded = founded = founded == 0 ? Record.Founded : founded;
    }

    /// <summary>
    /// Friends know one another on another machine too, and whoever comes back from there has met more, or parted with some: the player's own record tells
    /// who they are. Only those whom he has just left here don't come back, and those whom he has left elsewhere have to ask him again.
    /// </summary>
    private static void RecallFriends(TownRecord.Account account)
    {
        foreach (var known in FriendData.GetInstance().friendHistory_)
        {
            if (!int.TryParse(known.friendId_, out int friendId) || FindResident(friendId) is not { } who)
            {
                continue;
            }
            var tie = account.Ties.GetValueOrDefault(who.id_);
            if (known.state_ == Friend.STATE_FRIEND && (tie is not { State: 0 } left || !IsAhead(left.Due, DAY)))
            {
                account.Ties[who.id_] = new() { State = Friend.STATE_FRIEND };
            }
            else if (known.state_ != Friend.STATE_FRIEND && tie is { State: Friend.STATE_FRIEND })
            {
                // If he has only just said yes here, the player hasn't heard of it yet, and can say yes in turn.
                account.Ties[who.id_] = new() { State = Friend.STATE_APPLY };
            }
        }
    }

    /// <summary>The town forgets a player on his wish.</summary>
    private byte[] Operate(Request request)
    {
        if (request["mode"] == ZanvoBase.USER_DELETE)
        {
            int id = request.Number("userid", 0);
            Record.Accounts.RemoveAll(account => account.UserId == id);
            deleted_.Add(id);
            Save();
        }
        return [];
    }

    /// <summary>Whoever isn't known has come from another machine, with his number.</summary>
    private TownRecord.Account Find(int userId)
    {
        if (Record.Accounts.Find(account => account.UserId == userId) is { } known)
        {
            return known;
        }
        if (userId is <= 0 or > USER_MAX || deleted_.Contains(userId))
        {
            throw new Refusal(ErrorCode.ERROR_PARAM_MISSING, "");
        }
        Record.Founded = Record.Founded == 0 ? Now : Record.Founded;
        Record.Accounts = [.. Record.Accounts.TakeLast(ACCOUNTS_MAX - 1), new() { UserId = userId }];
        return Record.Accounts[^1];
    }

    private TownRecord.Account Find(Request request) => Find(request.Number("userid", 0));

    /// <summary>A damaged record is as good as none: the player's shop comes back with his next visit.</summary>
    private static TownRecord ReadRecord()
    {
        try
        {
            var record = Storage.Read(Storage.MEDIA_DATAFOLDER, FILE) is { } data ? JsonSerializer.Deserialize(data, TownJson.Default.TownRecord) : null;
            return record?.IsWhole == true ? record : new();
        }
        catch (Exception e) when (e is JsonException or IOException or NotPermitException)
        {
            Log.Error("The town has lost its memory", e);
            return new();
        }
    }

    private void Save()
    {
        try
        {
            Storage.Write(Storage.MEDIA_DATAFOLDER, FILE, JsonSerializer.SerializeToUtf8Bytes(Record, TownJson.Default.TownRecord));
        }
        catch (Exception e) when (e is IOException or NotPermitException)
        {
            Log.Error("The town can't write down what happened", e);
        }
    }

    /// <summary>A no, with its reason for the player.</summary>
    private sealed class Refusal(int code, string text) : Exception(text)
    {
        public int Code => code;
    }

    /// <summary>A request, read back out of its address.</summary>
    private sealed class Request
    {
        private readonly Dictionary<string, string> query_ = [];

        public Request(string address, byte[]? body)
        {
            string[] parts = address.Split('?', 2);
            Script = parts[0][(parts[0].IndexOf("/cgi/", StringComparison.Ordinal) + "/cgi/".Length)..];
            Read(parts.ElementAtOrDefault(1) ?? "");
            if (query_.TryGetValue("_1", out string? scrambled))
            {
                Check("_2", Encoding.UTF8.GetBytes(scrambled));
                Read(Encoding.UTF8.GetString(ZanvoBase.Scramble(Base64.Decode(scrambled))));
            }
            if (body != null)
            {
                Body = Config.POST_MARK && body.Length >= POST_MARK ? body[..^POST_MARK] : body;
                Check("_3", Body);
            }
        }

        /// <summary>The name, with its folder if it lies in one.</summary>
        public string Script { get; }

        public byte[] Body { get; } = [];

        /// <summary>Empty for what wasn't said.</summary>
        public string this[string key] => query_.GetValueOrDefault(key, "");

        public int Number(string key, int missing) => this[key] == "" ? missing : int.Parse(this[key], CultureInfo.InvariantCulture);

        /// <summary>What was said first counts.</summary>
        private void Read(string query)
        {
            foreach (string item in query.Split('&', StringSplitOptions.RemoveEmptyEntries))
            {
                string[] pair = item.Split('=', 2);
                query_.TryAdd(pair[0], URLDecoder.Decode(pair.ElementAtOrDefault(1) ?? ""));
            }
        }

        private void Check(string digest, byte[] data)
        {
            if (this[digest] != MD5.GetValue(data))
            {
                throw new Refusal(ErrorCode.ERROR_CHECK_SUM, "");
            }
        }
    }
}
