/*
 * Answers the requests by which the game stores, reads, searches and ranks the shared columns of
 * players. HandleRows picks the path by the request's mode: Exchange works through a binary body
 * row by row, while FindRows and RankRows take their wishes from the query. Residents' columns
 * come from GetColumn; only the asking player's account is changed, and Exchange saves it once
 * after the last row. Whatever breaks the limits is thrown as a Refusal, which Send turns into an
 * NG reply, so the readers of counts and values have to run before anything relies on them.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace game;

/// <summary>
/// The rows in which players share their shops. Only columns that the town knows are kept, and of the expressions that a column may be set to only
/// a number and the column plus a number: nothing that comes in is ever run.
/// </summary>
public sealed partial class Town
{
    /// <summary>
    /// Both modes write in the same way; any other mode that reaches Exchange reads.
    /// </summary>
    private const string SET = "set", UPDATE = "upd";

    /// <summary>No shop comes near this size, and nobody asks for more.</summary>
    private const int VALUE_MAX = 1 << 20, ROWS_MAX = 200, COLUMNS_MAX = 32, LIST_USUAL = 20, AROUND = 5;

    /// <summary>The medals that can be sent at once.</summary>
    private const int THANKS_MAX = 10;

    /// <summary>
    /// The order matters, since the first sign found in a condition wins: "&lt;=&gt;" and "!=" both
    /// contain "=", which therefore has to stand last. Matches also falls back on the last one.
    /// </summary>
    private static readonly string[] signs_ = ["<=>", "<>", "!=", "="];

    /// <summary>
    /// A mode may be a list such as "set,get": Exchange then goes through the body once, one group
    /// of rows for each mode.
    /// </summary>
    private byte[] HandleRows(Request request) => request["mode"] switch
    {
        "num" => Text(0),
        "search" => FindRows(request),
        "rank" => RankRows(request),
        var modes => Exchange(Find(request), modes.Split(','), new(request.Body)),
    };

    /// <summary>Writes and reads rows, and answers each in a block.</summary>
    private byte[] Exchange(TownRecord.Account account, string[] modes, ByteArrayInputStream body)
    {
        var reply = new ByteArrayOutputStream();
        foreach (string mode in modes)
        {
            // Each mode has its own count of rows in front of them, read once when the loop
            // starts.
            for (int rows = CheckCount(StreamUtil.ReadInt(body), ROWS_MAX); rows > 0; rows--)
            {
                // Dropped, but it has to be read to keep the stream in step.
                StreamUtil.ReadInt(body);
                int friendId = StreamUtil.ReadInt(body), number = StreamUtil.ReadInt(body);
                // Read before the row is judged, so that the stream stands at the next row even
                // when this one is answered with a bare 0.
                var columns = ReadColumns(body);
                var who = FindResident(friendId);
                bool own = friendId == GetFriendId(account);
                // The player himself is no resident, so a missing resident is only an error if the
                // id isn't his own either.
                if (number != 0 || who == null && !own)
                {
                    StreamUtil.WriteInt(reply, 0);
                    continue;
                }
                if (mode is SET or UPDATE)
                {
                    Write(account, own, columns);
                    // After writing, the answer carries the id and a count of 0 columns.
                    columns = [];
                }
                StreamUtil.Write(reply, Answer(friendId, columns.Select(column => (column.Name, who != null ? GetColumn(who, column.Name) : GetColumn(account, column.Name)))), true);
            }
        }
        Save();
        return reply.ToByteArray();
    }

    private static List<(string Name, byte[]? Value)> ReadColumns(ByteArrayInputStream body)
    {
        var columns = new List<(string, byte[]?)>();
        for (int count = CheckCount(StreamUtil.ReadInt(body), COLUMNS_MAX); count > 0; count--)
        {
            string name = StreamUtil.ReadString(body) ?? "";
            // A length of -1 is let through as well: adding one makes it 0 for the check, and it
            // is taken off again. The longest value is thus VALUE_MAX - 1, and anything below -1
            // is refused.
            int length = CheckCount(StreamUtil.ReadInt(body) + 1, VALUE_MAX) - 1;
            columns.Add((name, StreamUtil.Read(body, length)));
        }
        return columns;
    }

    private static byte[] Answer(int friendId, IEnumerable<(string Name, byte[]? Value)> columns)
    {
        var block = new ByteArrayOutputStream();
        StreamUtil.WriteInt(block, 0);
        StreamUtil.WriteInt(block, friendId);
        StreamUtil.WriteInt(block, 0);
        // The columns are gone through twice, here for the count and below for the values, so they
        // must give the same both times.
        StreamUtil.WriteInt(block, columns.Count());
        foreach (var (name, value) in columns)
        {
            StreamUtil.WriteString(block, name);
            // Data travels with a mark before it that tells whether it is packed. Here it needn't be: it stays on the machine.
            StreamUtil.Write(block, value is { Length: > 0 } && IsData(name) ? [0, .. value] : value, true);
        }
        return block.ToByteArray();
    }

    /// <summary>A player writes his own row. To others he can only send medals.</summary>
    private static void Write(TownRecord.Account account, bool own, List<(string Name, byte[]? Value)> columns)
    {
        foreach (var (name, value) in columns)
        {
            if (!own)
            {
                // The medals are noted with the sender, not with the resident. "3" and "v1+3" both
                // add 3, because the count starts from 0, and "v1+50" adds 10. Another column or
                // no value is refused.
                account.Thanks += name == "v1" && value != null ? (int)Math.Clamp(Work("v1", value, 0), 0, THANKS_MAX) : throw NoRight();
            }
            else if (IsData(name))
            {
                account.Row[name] = ZanvoBase.FromDBValue(ZanvoBase.GAMEDATA_TABLE, name, value) ?? [];
            }
            else if (IsNumber().IsMatch(name) || name == "is_alive")
            {
                // Kept as decimal text. With "7" in v3, "v3+5" stores "12"; a column that isn't
                // there yet counts as 0.
                account.Row[name] = Text(Work(name, value, GetNumber(account.Row.GetValueOrDefault(name), 0)));
            }
            else
            {
                throw NoRight();
            }
        }
    }

    private static Refusal NoRight() => new(ErrorCode.ERROR_PARAM_NG, "");

    private static bool IsData(string name) => name is "d0" or "d1";

    /// <summary>A number, or what the column holds plus one.</summary>
    private static long Work(string name, byte[]? value, long now)
    {
        // No value becomes an empty text, which is no number and so is refused.
        string text = Encoding.UTF8.GetString(value ?? []).Trim();
        bool adds = text.StartsWith(name + "+", StringComparison.Ordinal);
        // The part behind the plus may have a sign of its own, so "v0+-5" takes 5 away. A sum is
        // held within the range of an int.
        return long.TryParse(adds ? text[(name.Length + 1)..] : text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number)
            ? adds ? Math.Clamp(now + number, int.MinValue, int.MaxValue) : number : throw NoRight();
    }

    /// <summary>
    /// Reads the digits straight from the bytes. Null, empty and unreadable values all give what
    /// the caller passes as missing.
    /// </summary>
    private static long GetNumber(byte[]? value, long missing) =>
        long.TryParse(value, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number) ? number : missing;

    /// <summary>
    /// The limit itself is still allowed. Checking here keeps a wrong count from driving a loop or
    /// a read.
    /// </summary>
    private static int CheckCount(int count, int max) => count >= 0 && count <= max ? count : throw NoRight();

    /// <summary>Strangers between two values of a column: as many as are asked for on either side of a third one, the nearest first.</summary>
    private byte[] FindRows(Request request)
    {
        // "v0,100" names the column and the middle; "2,1" asks for two at or below it and one
        // above.
        string[] near = request["value"].Split(','), counts = request["count"].Split(',');
        var matching = GetStrangers(Find(request)).Where(who => Matches(request["where"], name => GetColumn(who, name)))
            .Select(who => (Who: who, Value: near[0] == "" ? 0 : GetNumber(GetColumn(who, near[0]), 0)));
        if (near[0] != "")
        {
            matching = matching.Where(row => row.Value >= request.Number("low", int.MinValue) && row.Value <= request.Number("high", int.MaxValue));
        }
        // Without a middle nothing can lie above it, so all fall on the first side and the first
        // count alone decides.
        long middle = near.Length > 1 ? long.Parse(near[1], CultureInfo.InvariantCulture) : long.MaxValue;
        // Sorted before it is parted, and each side keeps that order. For a middle of 100 and the
        // values 90, 99, 100, 104 and 130, the counts "2,1" find 100, 99 and 104.
        var sides = matching.OrderBy(row => Math.Abs(row.Value - middle)).ToLookup(row => row.Value <= middle);
        var found = sides[true].Take(Count(0)).Concat(sides[false].Take(Count(1)));
        var reply = new ByteArrayOutputStream();
        foreach (var (who, _) in found)
        {
            var block = new ByteArrayOutputStream();
            StreamUtil.WriteInt(block, GetFriendId(who));
            StreamUtil.WriteInt(block, 0);
            WriteColumns(block, request["get"], name => GetColumn(who, name));
            StreamUtil.Write(reply, block.ToByteArray(), true);
        }
        return reply.ToByteArray();

        // A missing second count repeats the first, so "5" means five on either side. One that is
        // no number becomes LIST_USUAL.
        int Count(int side) => int.TryParse(counts.ElementAtOrDefault(side) ?? counts[0], out int count) ? count : LIST_USUAL;
    }

    /// <summary>The best of all players by a column, and then those around one of them.</summary>
    private byte[] RankRows(Request request)
    {
        string column = request["column"] == "" ? "v0" : request["column"], where = request["where"];
        var account = Find(request);
        var players = Hub.residentList_.Select(who => (Id: GetFriendId(who), Get: (Func<string, byte[]?>)(name => GetColumn(who, name))))
            .Append((Id: GetFriendId(account), Get: name => GetColumn(account, name)))
            .Where(player => Matches(where, player.Get)).Select(player => (player.Id, player.Get, Value: GetNumber(player.Get(column), 0)));
        var order = (request["order"] == "ASC" ? players.OrderBy(player => player.Value) : players.OrderByDescending(player => player.Value))
            .Select((player, i) => (player.Id, player.Get, Place: i + 1)).ToArray();
        var lists = new List<IEnumerable<(int Id, Func<string, byte[]?> Get, int Place)>> { order.Take(int.TryParse(request["top"], out int top) ? top : LIST_USUAL) };
        if (request["self"] == "1")
        {
            // An index from 0, while Place starts at 1. It is -1 if the conditions have left that
            // player out, and then the list is empty.
            int place = Array.FindIndex(order, player => player.Id == request.Number("friendid", 0));
            // Near the top there are fewer rows before him. At index 2 nothing is skipped and 2 +
            // 1 + 5 = 8 rows are taken; at index 10 five are skipped and 11 taken.
            lists.Add(place < 0 ? [] : order.Skip(place - AROUND).Take(Math.Min(place, AROUND) + 1 + AROUND));
        }
        var reply = new ByteArrayOutputStream();
        foreach (var list in lists)
        {
            var block = new ByteArrayOutputStream();
            StreamUtil.WriteInt(block, list.Count());
            foreach (var (id, get, place) in list)
            {
                StreamUtil.WriteInt(block, id);
                StreamUtil.WriteInt(block, 0);
                StreamUtil.WriteInt(block, place);
                WriteColumns(block, request["get"], get);
            }
            StreamUtil.Write(reply, block.ToByteArray(), true);
        }
        return reply.ToByteArray();
    }

    private static void WriteColumns(OutputStream block, string names, Func<string, byte[]?> get)
    {
        // Only the values are written, without names or a count, so the reader has to go by the
        // order in which it asked.
        foreach (string name in names.Split(','))
        {
            StreamUtil.Write(block, get(name), true);
        }
    }

    /// <summary>Conditions on columns, parted by commas. A column of data is 1 when there is some.</summary>
    private static bool Matches(string where, Func<string, byte[]?> get) => where.Split(',', StringSplitOptions.RemoveEmptyEntries).All(condition =>
    {
        // A condition without a sign counts as "=", so First finds one in any case.
        string sign = signs_.First(sign => condition.Contains(sign) || sign == signs_[^1]);
        string[] sides = condition.Split(sign, 2, StringSplitOptions.TrimEntries);
        byte[]? value = IsData(sides[0]) ? Text(get(sides[0]) is { Length: > 0 } ? 1 : 0) : get(sides[0]);
        // Both sides are compared as numbers, and what is missing or no number is 0. "v2" alone
        // therefore holds when v2 is 0 or empty.
        bool equal = GetNumber(value, 0) == GetNumber(Encoding.UTF8.GetBytes(sides.ElementAtOrDefault(1) ?? ""), 0);
        // "=" and "<=>" want equal sides, "<>" and "!=" different ones.
        return equal == sign is "=" or "<=>";
    });

    [GeneratedRegex("^v[0-9]$")]
    private static partial Regex IsNumber();
}
