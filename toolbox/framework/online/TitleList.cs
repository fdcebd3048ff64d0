#nullable enable
using System.Globalization;
using System.Text;

namespace zanvo.vexa.ui;

/// <summary>The maker's list of his titles: the one that came with the program, or a newer one that the server gave.</summary>
public static class TitleList
{
    private const string APPLIST_RESOURCE = "applist.txt", APPLIST_FILE = "app/list.bin", LINEUP = "com/cgi/lineup.php";

    private static (GameAppli[] Titles, int Date) appList_ = ([], -1);

    /// <summary>The server that all programs of the maker share, with a slash at the end; empty if there is none.</summary>
    public static string GetCommonServer() => Config.SERVER;

    /// <summary>Takes the newest list that is here.</summary>
    public static void LoadAppList()
    {
        foreach (var read in (Func<byte[]?>[])[() => Storage.Read(Storage.MEDIA_RESOURCE, APPLIST_RESOURCE), ReadKept])
        {
            try
            {
                if (read() is { } data && Parse(data) is var list && list.Date > appList_.Date)
                {
                    appList_ = list;
                }
            }
            catch (Exception e) when (e is IOException or FormatException or IndexOutOfRangeException)
            {
                Log.Info("A list of titles can't be read", e);
            }
        }
    }

    /// <summary>Asks the server for a newer list and keeps it. Without one the old list stays. For workers, since it waits.</summary>
    public static void Refresh()
    {
        try
        {
            if (ConnectAppList(appList_.Date) is { Length: > 0 } data)
            {
                appList_ = Parse(data);
                Encrypter.Encode(data);
                Storage.Write(Storage.MEDIA_DATAFOLDER, APPLIST_FILE, data);
            }
        }
        catch (Exception e) when (e is IOException or ZanvoException or FormatException or IndexOutOfRangeException)
        {
            Log.Info("There is no newer list of titles", e);
        }
    }

    /// <param name="languageOnly">Leaves out what is only in the other language, Japanese or English.</param>
    /// <param name="releaseOnly">Leaves out what isn't out yet.</param>
    public static GameAppli[] GetAppList(bool languageOnly, bool releaseOnly)
    {
        if (appList_.Titles.Length == 0)
        {
            LoadAppList();
        }
        string other = Language.Japanese() ? "en" : "ja";
        return [.. appList_.Titles.Where(title => !(languageOnly && title.Language == other) && (!releaseOnly || title.IsReleaseAndroid()))];
    }

    public static byte[]? ConnectAppList(int localFileDate) => !ZanvoBase.IsUpdateAppList || GetCommonServer() == ""
        ? null : ZanvoBase.Connect($"{GetCommonServer()}com/cgi/appli.php?mode=update&date={localFileDate}");

    /// <summary>The promotions that are newer than a time, and their own time; null if there are none.</summary>
    public static byte[][]? ConnectLineupList(string time) => !ZanvoBase.IsUpdateLineup || GetCommonServer() == ""
        ? null : Ask(GetCommonServer() + LINEUP, false, ("mode", "list"), ("time", time)) is { Length: > 0 } reply ? reply : null;

    public static byte[][] ConnectLineupImage(string files) => Ask(GetCommonServer() + LINEUP, false, ("mode", "img"), ("files", files));

    /// <summary>What a gift code brings, line by line. A code that nobody knows is a failure of the server's.</summary>
    public static string[] ConnectGift(string pw) => ZanvoBase.OfflineMode
        ? [] : Encoding.UTF8.GetString(Ask("gift.php", true, ("pw", pw)).FirstOrDefault() ?? [])
            .Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Reads a list: its date, and a table whose first line says which column is what.</summary>
    internal static (GameAppli[] Titles, int Date) Parse(byte[] data)
    {
        if (data.Length == 0)
        {
            return ([], -1);
        }
        var stream = new ByteArrayInputStream(data);
        int date = StreamUtil.ReadInt(stream);
        string[] lines = StreamUtil.ReadString(stream).Split('\n');
        int[] columns = Array.ConvertAll(lines[0].Split(','), id => int.Parse(id, CultureInfo.InvariantCulture));
        return ([.. lines.Skip(1).Select(line => Read(columns, line.Split(',')))], date);
    }

    private static GameAppli Read(int[] columns, string[] values)
    {
        string Text(int column) => Array.LastIndexOf(columns, column) is >= 0 and var place ? values[place] : "";
        int Number(int column, int missing) => Text(column) is { Length: > 0 } text ? int.Parse(text, CultureInfo.InvariantCulture) : missing;
        // Anything before the beginning of time is out, only -1 isn't.
        int Date(int column) => Number(column, -1) is >= -1 and var date ? date : 0;
        return new(Number(0, 0), Text(1).Trim().ToLowerInvariant(), Text(2))
        {
            AndPkg = Text(10), AndPrice = Number(11, 0), AndDate = Date(12), IOSId = Text(20), IOSPrice = Number(21, 0), IOSDate = Date(22), IOSPkg = Text(23),
        };
    }

    private static byte[]? ReadKept()
    {
        byte[]? data = Storage.Read(Storage.MEDIA_DATAFOLDER, APPLIST_FILE);
        if (data != null)
        {
            Encrypter.Decode(data);
        }
        return data;
    }

    private static byte[][] Ask(string script, bool autoLogin, params (string Key, string Value)[] query) =>
        ZanvoBase.Connect(script + string.Concat(query.Select(part => ZanvoBase.MakeQuery(part.Key, part.Value))), null, true, autoLogin);
}
