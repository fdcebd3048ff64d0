/*
 * Packs rows of game data into binary requests for one server script and unpacks the binary or
 * text replies into records. The read-and-write path sorts the rows into inserts, updates and
 * reads, posts them together and fills copies of the caller's rows from the answer. Searches and
 * rankings send only a query and read the values back by position, so the column list that goes
 * out must also steer the reading. Column names decide how a value is quoted, packed or left
 * alone. Offline, nothing is sent, and replies of an impossible shape raise an IOException.
 */
using System.Globalization;
using System.Text;

namespace zanvo.vexa.ui;

/// <summary>The rows of all players on the server: reading and writing them, finding and ranking players by them.</summary>
public partial class ZanvoBase
{
    /// <summary>The table that rows lie in unless a request names another.</summary>
    public const string GAMEDATA_TABLE = "t_gamedata";

    /// <summary>
    /// Derived from a column's name by GetColumnType; ToDBValue, FromDBValue and
    /// CorrectWhereGameData choose their treatment by it.
    /// </summary>
    private const int TYPE_NONE = -1, TYPE_PLAIN = 0, TYPE_TEXT = 1, TYPE_DATA = 2;

    /// <summary>No server's answer is believed to have more columns or rows.</summary>
    private const int COLUMNS_MAX = 256, ROWS_MAX = 10_000;

    /// <summary>
    /// Quote lets the text of NOW through without quotes, so it reaches the server as an expression
    /// and not as a literal.
    /// </summary>
    private const string NOW = "CURRENT_TIMESTAMP()", USUAL_COLUMNS = "friendid,number,v0", DATA_SCRIPT = "gamedata.php";

    /// <summary>
    /// The modes stand in the order of the groups in ConnectGameData, which pairs them by index.
    /// The operators are tried from left to right, and "=" has to be last because it is part of
    /// others: in "s1!=x" it would be found first with "s1!" before it, which is no text column,
    /// and x would stay unquoted.
    /// </summary>
    private static readonly string[] modes_ = ["set", "upd", "get"], operators_ = ["<=>", "<>", "!=", "="], textColumns_ = ["country", "ins_date", "login", "upload"];

    public static GameDataRecord ConnectGameData(GameDataRecord gameData) => ConnectGameData(null, gameData);

    /// <summary>
    /// The answer holds one row for each row asked, in the same order, so the first is the one for
    /// this request.
    /// </summary>
    public static GameDataRecord ConnectGameData(string tbname, GameDataRecord gameData) => ConnectGameData(tbname, new Vector<GameDataRecord> { gameData }).Get(0);

    public static Vector<GameDataRecord> ConnectGameData(Vector<GameDataRecord> dataList) => ConnectGameData(null, dataList);

    /// <summary>Writes and reads rows in one request, and answers them as the server left them.</summary>
    public static Vector<GameDataRecord> ConnectGameData(string tbname, Vector<GameDataRecord> dataList)
    {
        // The multiplication is done in long, so a large friend id can't overflow. Only the
        // request is sorted; the answer keeps the caller's order.
        var rows = dataList.OrderBy(row => row.friendId_ * 1000L + row.number_).ToArray();
        // A row may be in two groups, once with what it sets and once with what it reads. The
        // order here must match modes_.
        GameDataRecord[][] groups =
        [
            Part(rows.Where(row => row.isInsert_), true), Part(rows.Where(row => !row.isInsert_), true), Part(rows, false),
        ];
        if (OfflineMode || groups.All(group => group.Length == 0))
        {
            // Here the caller gets his own list back, not copies as after a request.
            return dataList;
        }
        var body = new ByteArrayOutputStream();
        foreach (var group in groups.Where(group => group.Length > 0))
        {
            // Each group is its row count followed by its rows. With no inserts, two updates and
            // one read, the body is 2, two rows, 1, one row, and the mode is "upd,get"; both skip
            // empty groups, which keeps them in step.
            StreamUtil.WriteInt(body, group.Length);
            Array.ForEach(group, row => row.Pack(body));
        }
        string mode = string.Join(',', modes_.Where((_, i) => groups[i].Length > 0));
        byte[][] reply = Connect(DATA_SCRIPT + MakeQuery("mode", mode) + MakeQuery("tbname", tbname), body.ToByteArray(), true, true);
        var result = new Vector<GameDataRecord>();
        foreach (var row in dataList)
        {
            var copy = row.Copy();
            // Only a row that the server answers counts as existing; ReadRow sets this back to
            // true.
            copy.exist_ = false;
            result.Add(copy);
        }
        foreach (byte[] block in reply.Where(block => block.Length > 0))
        {
            ReadRow(new(block), result);
        }
        return result;
    }

    /// <summary>The numbers of the player's own rows.</summary>
    public static Vector<int> ConnectGameDataNumbers(string tbname)
    {
        var numbers = new Vector<int>();
        if (!OfflineMode)
        {
            string reply = GetText(Connect(DATA_SCRIPT + MakeQuery("mode", "num") + MakeQuery("tbname", tbname)));
            // Blank pieces are dropped, so an empty reply gives no numbers and "3, 5,,7" gives 3,
            // 5 and 7. Anything else that isn't a number raises an IOException in ToInt.
            foreach (string number in reply.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            {
                numbers.Add(ToInt(number));
            }
        }
        return numbers;
    }

    public static Vector<GameDataRecord> ConnectGameDataSearch(string get, string where, string order, string count, int logic) =>
        ConnectGameDataSearch(null, get, where, order, count, logic);

    /// <summary>
    /// Without a column the value and both limits are left out of the query, so the zeros given
    /// here have no effect.
    /// </summary>
    public static Vector<GameDataRecord> ConnectGameDataSearch(string tbname, string get, string where, string order, string count, int logic) =>
        ConnectGameDataSearch(tbname, get, where, order, null, GameDataRecord.NO_VALUE, 0, 0, count, logic);

    public static Vector<GameDataRecord> ConnectGameDataSearch(
        string get, string where, string order, string column, long value, long low, long high, string count, int logic) =>
        ConnectGameDataSearch(null, get, where, order, column, value, low, high, count, logic);

    /// <summary>Finds rows of other players.</summary>
    /// <param name="where">Conditions; null finds players of this game who are there and have a name.</param>
    /// <param name="column">What lies between <paramref name="low"/> and <paramref name="high"/>, and best near <paramref name="value"/>; or null.</param>
    /// <param name="value"><see cref="GameDataRecord.NO_VALUE"/> for the middle.</param>
    public static Vector<GameDataRecord> ConnectGameDataSearch(
        string tbname, string get, string where, string order, string column, long value, long low, long high, string count, int logic)
    {
        var found = new Vector<GameDataRecord>();
        if (OfflineMode)
        {
            return found;
        }
        // The names are trimmed once, and this same string goes both to the server and to
        // ReadColumns.
        get = CorrectGetGameData(get ?? USUAL_COLUMNS);
        // The middle is worked out only for logic 1 or 2 and a range of at least 1: low 10 and
        // high 15 give 12. Otherwise no value is sent and the server gets the column alone.
        if (value == GameDataRecord.NO_VALUE && column != null && logic is 1 or 2 && high - low >= 1)
        {
            value = low + (high - low) / 2;
        }
        // Gives "v0,12" for column v0 and value 12, "v0" without a value, and null without a
        // column, which MakeQuery turns into nothing.
        string near = value == GameDataRecord.NO_VALUE || column == null ? column : $"{column},{value}";
        string query = MakeQuery("tbname", tbname) + MakeQuery("mode", "search") + MakeQuery("get", get)
            + MakeQuery("where", CorrectWhereGameData(where ?? $"pid={Config.PID},ban=,is_alive=1,reg_friend=1")) + MakeQuery("order", order)
            + MakeQuery("value", near) + (column == null ? "" : MakeQuery("low", $"{low}") + MakeQuery("high", $"{high}"))
            + MakeQuery("count", count) + (logic < 0 ? "" : MakeQuery("logic", logic));
        // Each block is one row. Blocks beyond ROWS_MAX are ignored, whereas a ranking that
        // announces too many rows raises an IOException.
        foreach (byte[] block in Connect(DATA_SCRIPT + query, true).Take(ROWS_MAX))
        {
            var stream = new ByteArrayInputStream(block);
            // Arguments are evaluated from left to right, so the two numbers are read in the order
            // in which they lie in the stream, before the columns.
            found.Add(ReadColumns(stream, new(StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), true), get));
        }
        return found;
    }

    public static Vector<GameDataRecord>[] ConnectGameDataRanking(
        int friendId, string get, string where, string column, string top, bool self, string order) =>
        ConnectGameDataRanking(null, friendId, get, where, column, top, self, order);

    /// <summary>The best rows, and with <paramref name="self"/> those around a player's. The column "_rank" tells the place.</summary>
    public static Vector<GameDataRecord>[] ConnectGameDataRanking(
        string tbname, int friendId, string get, string where, string column, string top, bool self, string order)
    {
        if (OfflineMode)
        {
            return [new(), new()];
        }
        get = CorrectGetGameData(get ?? USUAL_COLUMNS);
        string query = MakeQuery("tbname", tbname) + MakeQuery("mode", "rank") + MakeQuery("friendid", friendId) + MakeQuery("get", get)
            + MakeQuery("where", CorrectWhereGameData(where ?? $"pid={Config.PID},ban=,is_alive=1")) + MakeQuery("column", column)
            + MakeQuery("top", top) + (self ? MakeQuery("self", "1") : "") + MakeQuery("order", order ?? "DESC");
        byte[][] reply = Connect(DATA_SCRIPT + query, true);
        // The place in the array is the place in the reply. A list that the server doesn't send
        // stays null, while offline both are empty lists.
        var lists = new Vector<GameDataRecord>[2];
        if (reply.Length > lists.Length)
        {
            throw new IOException("A ranking has too many lists");
        }
        for (int i = 0; i < reply.Length; i++)
        {
            var stream = new ByteArrayInputStream(reply[i]);
            lists[i] = new();
            for (int count = CheckCount(StreamUtil.ReadInt(stream), ROWS_MAX); count > 0; count--)
            {
                var row = new GameDataRecord(StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), true);
                // The place lies between the two leading numbers and the columns, so it must be
                // read before ReadColumns goes on.
                row.Add("_rank", StreamUtil.ReadInt(stream));
                lists[i].Add(ReadColumns(stream, row, get));
            }
        }
        return lists;
    }

    /// <summary>A value as the server stores it: data is packed, texts are quoted.</summary>
    public static byte[] ToDBValue(string table, string name, byte[] value) => value == null ? null : GetColumnType(table, name) switch
    {
        TYPE_DATA => Pack(value),
        TYPE_TEXT => Encoding.UTF8.GetBytes(Quote(Encoding.UTF8.GetString(value))),
        _ => value,
    };

    /// <summary>
    /// The first byte of data tells whether the rest is compressed, as Pack wrote it. Empty data
    /// has no such byte and is returned as it is by the last case.
    /// </summary>
    public static byte[] FromDBValue(string table, string name, byte[] value) => value == null ? null : GetColumnType(table, name) switch
    {
        TYPE_DATA when value.Length > 0 => value[0] == 1 ? Compressor.Expand(value[1..]) : value[1..],
        TYPE_TEXT => Encoding.UTF8.GetBytes(GetText(value)),
        _ => value,
    };

    /// <summary>2 for data, 1 for texts, 0 for numbers; -1 for what isn't known.</summary>
    public static int GetColumnType(string table, string column)
    {
        column = column?.Trim();
        if (table != GAMEDATA_TABLE || string.IsNullOrEmpty(column))
        {
            return table == "t_user" && column == "name" ? TYPE_TEXT : TYPE_NONE;
        }
        // Only the part before the first underscore counts: "s1_title" and "str_x" are texts, "d0"
        // is data, and "score" is a number because "core" isn't one. The names in textColumns_ are
        // compared whole, since "ins_date" would otherwise count as plain.
        string kind = column.Split('_')[0];
        bool Is(string letter, string word) => kind == letter || kind == word
            || kind.StartsWith(letter, StringComparison.Ordinal) && int.TryParse(kind[1..], NumberStyles.None, CultureInfo.InvariantCulture, out _);
        return textColumns_.Contains(column) || Is("s", "str") ? TYPE_TEXT : Is("d", "dat") ? TYPE_DATA : TYPE_PLAIN;
    }

    public static string CorrectGetGameData(string get) => get == null ? null : string.Join(',', get.Split(',', StringSplitOptions.TrimEntries));

    /// <summary>Quotes the texts in conditions.</summary>
    public static string CorrectWhereGameData(string where) => where == null ? null : string.Join(',', where.Split(',').Select(condition =>
    {
        foreach (string sign in operators_)
        {
            int at = condition.IndexOf(sign, StringComparison.Ordinal), right = at + sign.Length;
            // There must be a name before the sign and something after it, so "ban=" stays as it
            // is. "s1=Bob" becomes "s1='Bob'", and "v0=5" isn't touched. Conditions are split at
            // commas beforehand, so a value can't contain one.
            if (at > 0 && right < condition.Length && GetColumnType(GAMEDATA_TABLE, condition[..at]) == TYPE_TEXT)
            {
                return condition[..right] + Quote(condition[right..]);
            }
        }
        return condition;
    }));

    /// <summary>The reply of a script that answers a text.</summary>
    public static string GetText(byte[] reply) => Encoding.UTF8.GetString(reply ?? []).TrimStart('\uFEFF');

    /// <summary>
    /// Copies each row for one purpose, writing or reading, and drops those that have nothing left
    /// for it.
    /// </summary>
    private static GameDataRecord[] Part(IEnumerable<GameDataRecord> rows, bool toSet) =>
        [.. rows.Select(row => row.Copy(toSet)).Where(row => !row.dataSet_.IsEmpty())];

    private static void ReadRow(ByteArrayInputStream stream, Vector<GameDataRecord> rows)
    {
        int userId = StreamUtil.ReadInt(stream), friendId = StreamUtil.ReadInt(stream), number = StreamUtil.ReadInt(stream);
        // The friend id or a known user id may identify the row, but the number must fit too; -1
        // isn't compared as a user id. The first row that fits takes the answer.
        var row = rows.FirstOrDefault(row => (row.friendId_ == friendId || row.userId_ != -1 && row.userId_ == userId) && row.number_ == number)
            ?? throw new IOException("The server answered with a row that nobody asked for");
        row.exist_ = true;
        for (int count = CheckCount(StreamUtil.ReadInt(stream), COLUMNS_MAX); count > 0; count--)
        {
            string name = StreamUtil.ReadString(stream);
            // The type is judged by the rules for GAMEDATA_TABLE, whichever table the request
            // named.
            row.Acquire(name, FromDBValue(GAMEDATA_TABLE, name, ReadValue(stream)));
        }
    }

    private static GameDataRecord ReadColumns(InputStream stream, GameDataRecord row, string get)
    {
        // The values come without names, so they are matched to the requested columns by position
        // alone. A different order here would put them under the wrong names.
        foreach (string name in get.Split(','))
        {
            row.Add(name, ReadValue(stream));
        }
        return row;
    }

    private static byte[] ReadValue(InputStream stream)
    {
        // The length comes before the bytes. -1 is the one negative length that is passed on to
        // the reading; lower ones raise an IOException.
        int length = StreamUtil.ReadInt(stream);
        return length >= -1 ? StreamUtil.Read(stream, length) : throw new IOException($"A value can't have {length} bytes");
    }

    /// <summary>
    /// Zero is allowed and means that the loop reads nothing.
    /// </summary>
    private static int CheckCount(int count, int max) => count >= 0 && count <= max ? count : throw new IOException($"{count} are too many or too few");

    private static int ToInt(string text) => int.TryParse(text.Trim(), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number)
        ? number : throw new IOException($"The server answered \"{text}\" for a number");

    /// <summary>A text as a literal. Nothing in it can end the literal early, whatever the server makes of backslashes.</summary>
    private static string Quote(string text) =>
        text.Trim() == NOW ? text : $"'{string.Concat(text.Trim().Where(letter => letter != '\\' && !char.IsControl(letter))).Replace("'", "''")}'";

    /// <summary>
    /// The leading byte is 1 for compressed and 0 for plain, and FromDBValue relies on it. Ten
    /// bytes that would compress to twelve are kept plain and take eleven, so packing never adds
    /// more than one byte.
    /// </summary>
    private static byte[] Pack(byte[] value)
    {
        byte[] packed = Compressor.Compress(value);
        return packed.Length < value.Length ? [1, .. packed] : [0, .. value];
    }
}
