using System.Globalization;

namespace zanvo.vexa.ui;

/// <summary>The login, which tells the player's ids and the trusted time, and counts of what he does. All but counting waits for replies, so workers call it.</summary>
public partial class ZanvoBase
{
    /// <summary>Counts of all players together, and of each one.</summary>
    public const int ACCESSCOUNT_COMMON = 0, ACCESSCOUNT_USER = 1;

    /// <summary>The end of the year 9998, in milliseconds: a calendar ends a year later, and the game looks some days ahead.</summary>
    private const long LAST_TIME = 253_370_764_799_999;

    private readonly Lock loginLock_ = new();
    private readonly SortedDictionary<string, long>[] counters_ = [new(StringComparer.Ordinal), new(StringComparer.Ordinal)];
    private int pkgId_ = -1, latestVersion_;

    /// <summary>Nobody answered the last login, so that nobody needs to wait for the answer to something else.</summary>
    private volatile bool isSilent_;
    private string[] arguments_ = [];

    public int GetPackageId() => pkgId_;

    public int GetAppliVersion() => appliVersion_;

    public int GetLatestVersion() => latestVersion_ == 0 ? appliVersion_ : latestVersion_;

    /// <summary>What the server tells the game.</summary>
    public int GetArgumentsNum() => arguments_.Length;

    public string GetArgument(int index) => arguments_.ElementAtOrDefault(index) ?? "";

    public int GetArgumentInt(int index)
    {
        string argument = GetArgument(index);
        bool hexadecimal = argument.StartsWith("0x", StringComparison.Ordinal);
        return int.TryParse(
            hexadecimal ? argument[2..] : argument, hexadecimal ? NumberStyles.HexNumber : NumberStyles.Integer, CultureInfo.InvariantCulture,
            out int number) ? number : 0;
    }

    /// <summary>Logs the player in; offline that is done at once. False when it failed and the game can do without.</summary>
    /// <param name="enforce">Raises every failure.</param>
    /// <param name="retry">Asks the player whether to try again when there is no connection.</param>
    public virtual bool ConnectLogin(bool enforce, bool retry = false)
    {
        // Two at a time would make two players of a new one.
        lock (loginLock_)
        {
            login_ |= OfflineMode;
            return OfflineMode || Login(enforce, retry);
        }
    }

    /// <summary>Asks for the trusted time. Offline it is the device's.</summary>
    public void ConnectTime() => SetTime(OfflineMode ? null : Request("time.php"));

    /// <summary>Asks for the number of the latest version.</summary>
    public void ConnectVersion() => latestVersion_ = OfflineMode ? 100 : int.Parse(Request("version.php"), CultureInfo.InvariantCulture);

    /// <summary>Counts something; the sums are sent at an opportunity.</summary>
    public void AccessCounter(int type, string name, int up = 1, bool save = true)
    {
        lock (counters_)
        {
            counters_[type][name] = counters_[type].GetValueOrDefault(name) + up;
        }
        if (save)
        {
            Save();
        }
    }

    /// <summary>Sends what was counted. What can't be sent waits, with what is counted meanwhile.</summary>
    public virtual void ConnectAccessCounter()
    {
        for (int type = 0; type < counters_.Length && login_ && !OfflineMode; type++)
        {
            (string Name, long Value)[] counts;
            lock (counters_)
            {
                counts = [.. counters_[type].Select(count => (count.Key, count.Value))];
            }
            if (counts.Length == 0)
            {
                continue;
            }
            try
            {
                string values = MakeQuery("values", string.Join(',', counts.Select(count => $"{count.Name}{count.Value:+0;-0;+0}")));
                Request(type == ACCESSCOUNT_USER ? "user_counter.php" + values : "counter.php" + values + MakeQuery("pkg", Config.APPLI_NAME));
                Subtract(counters_[type], counts);
            }
            catch (Exception e) when (e is IOException or ZanvoException)
            {
                Log.Info("The counts wait", e);
            }
        }
    }

    private bool Login(bool enforce, bool retry)
    {
        bool asked = Http.IsRetryEnable;
        try
        {
            Http.IsRetryEnable = retry;
            string query = MakeQuery("userid", userId_) + MakeQuery("c", JLocale.GetDefault().GetCountry()) + MakeQuery("pkg", Config.APPLI_NAME);
            ReadLogin(Request("login.php" + query + MakeQuery("r", "0")).Split('\n'));
        }
        catch (Exception e) when (e is IOException or ZanvoException or FormatException && !enforce && !NeedsNetwork())
        {
            isSilent_ = e is IOException { HResult: HttpObject.NO_ANSWER };
            Log.Info("The login failed", e);
            return false;
        }
        finally
        {
            Http.IsRetryEnable = asked;
        }
        accountType_ = accountType_ == NO_ACCOUNT ? Config.DEBUG ? 0 : 1 : accountType_;
        login_ = true;
        Save();
        Connected(null, null, false);
        return true;
    }

    private void Subtract(SortedDictionary<string, long> counter, (string Name, long Value)[] counts)
    {
        lock (counters_)
        {
            foreach (var (name, value) in counts)
            {
                // Another request may have sent it too; then it is taken back with the next counts.
                counter[name] = counter.GetValueOrDefault(name) - value;
                if (counter[name] == 0)
                {
                    counter.Remove(name);
                }
            }
        }
    }

    private void ClearCounters()
    {
        lock (counters_)
        {
            Array.ForEach(counters_, counter => counter.Clear());
        }
    }

    private bool NeedsNetwork() => networkLevel_ == NETLEVEL_HIGH || networkLevel_ == NETLEVEL_MIDDLE && !CheckNetwork();

    /// <summary>Version, time, user id, friend id and package; arguments may follow behind a spare line.</summary>
    private void ReadLogin(string[] lines)
    {
        if (lines.Length < 5)
        {
            throw new IOException("The reply to the login is too short");
        }
        lines = Array.ConvertAll(lines, line => line.Trim());
        if (!IsSame(userId_, lines[2]) || !IsSame(friendId_, lines[3]))
        {
            throw new OtherPlayerException();
        }
        int version = int.Parse(lines[0], CultureInfo.InvariantCulture), package = int.Parse(lines[4], CultureInfo.InvariantCulture);
        SetTime(lines[1]);
        lock (recordLock_)
        {
            (latestVersion_, userId_, friendId_, pkgId_) = (version, lines[2], lines[3], package);
        }
        if (PlayerPrefs.GetString(PREF_PLAYER_AT + host_) != userId_)
        {
            PlayerPrefs.SetString(PREF_PLAYER_AT + host_, userId_);
            PlayerPrefs.Save();
        }
        arguments_ = lines.Length > 6 ? lines[6].Split(',') : arguments_;
    }

    /// <summary>Ids are numbers, and nobody's ever change.</summary>
    private static bool IsSame(string known, string id) => known == "" ? Number(id) >= 0 : known == id;

    /// <summary>The time of a server elsewhere; a responder on this device has the device's own.</summary>
    private void SetTime(string time)
    {
        long? value = time == null ? null : long.Parse(time, CultureInfo.InvariantCulture);
        if (value is < 0 or > LAST_TIME)
        {
            throw new IOException("The server's clock is wrong");
        }
        ClockTime.SetTime(Http.IsInside(host_) ? null : value);
    }

    /// <summary>Asks a script for a text, without the login before and what follows after.</summary>
    private string Request(string cgi) => GetText(HttpConnect(MakeUrl(cgi), null, true));

    /// <summary>The number by which the player logs in is somebody else's on this server.</summary>
    private sealed class OtherPlayerException() : IOException("The login was answered for somebody else");
}
