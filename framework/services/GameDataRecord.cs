/*
 * Collects the columns of one player's row for an exchange with the server and hands out their
 * values afterwards. AddList and the Add methods fill dataSet_ with entries to write or to read,
 * Pack writes them out for the request, and Acquire puts the replies into the entries to read. The
 * getters all go through Find, which prefers an acquired value to a written one. Values are bytes
 * throughout, numbers being decimal text in UTF-8. Serialize and Deserialize keep a record with
 * its state in a format of their own.
 */
using System.Globalization;
using System.Text;

namespace zanvo.vexa.ui;

/// <summary>A row that a player keeps on the server: columns to write there, and columns to read.</summary>
public sealed class GameDataRecord
{
    /// <summary>What a column is that isn't there.</summary>
    public const int NO_INTEGER = int.MinValue;
    /// <summary>
    /// Differs from NO_INTEGER, so compare GetValue with this one and GetInteger with the other.
    /// </summary>
    public const long NO_VALUE = long.MinValue;

    public int userId_ = -1, friendId_, number_;
    public Vector<Data> dataSet_ = new();

    /// <summary>The server knows the row. Before a request that is taken for granted.</summary>
    public bool exist_ = true;

    /// <summary>What is written makes the row if it isn't there yet.</summary>
    public bool isInsert_;

    public GameDataRecord() : this(-1, 0, true)
    {
    }

    /// <summary>A row of the player's own.</summary>
    public GameDataRecord(int number, bool insert) : this(ZanvoBase.GetInstance().GetFriendIdInt(), number, insert)
    {
    }

    public GameDataRecord(int number, string list, bool insert) : this(number, insert) => AddList(list);

    /// <summary>
    /// The other constructors end here; userId_ stays -1 and exist_ true until something sets them.
    /// </summary>
    public GameDataRecord(int friendId, int number, bool insert) => (friendId_, number_, isInsert_) = (friendId, number, insert);

    public GameDataRecord(int friendId, int number, string list, bool insert) : this(friendId, number, insert) => AddList(list);

    public int GetUserId() => userId_;

    public int GetFriendId() => friendId_;

    public int GetNumber() => number_;

    public bool Exist() => exist_;

    /// <summary>Adds columns: those with a value are written, the others read.</summary>
    public void AddList(string list)
    {
        foreach (string piece in list.Split(',', StringSplitOptions.TrimEntries))
        {
            // Only the first '=' divides, so "a=b=c" writes "b=c" to column a. A value can't hold
            // a comma, since the list is split there first.
            int sign = piece.IndexOf('=');
            if (sign < 0)
            {
                Add(piece);
            }
            else
            {
                Add(piece[..sign].Trim(), piece[(sign + 1)..]);
            }
        }
    }

    /// <summary>A column to read.</summary>
    public void Add(string name)
    {
        // A column already listed, even one to write, isn't added again. The other way round it
        // is: a read followed by a write of the same name leaves two entries.
        if (!dataSet_.Any(data => data.name_ == name))
        {
            dataSet_.Add(new(name, null, false));
        }
    }

    /// <summary>A column to write.</summary>
    public void Add(string name, byte[] value)
    {
        // Looks among the written entries only, so a second write replaces the first value and an
        // entry to read stays untouched.
        if (dataSet_.FirstOrDefault(data => data.toset_ && data.name_ == name) is { } known)
        {
            known.value_ = value;
        }
        else
        {
            dataSet_.Add(new(name, value, true));
        }
    }

    /// <summary>
    /// Null stays null and doesn't become an empty value.
    /// </summary>
    public void Add(string name, string value) => Add(name, value == null ? null : Encoding.UTF8.GetBytes(value));

    public void Add(string name, long value) => Add(name, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>The server's value for a column that was to be read.</summary>
    public void Acquire(string name, byte[] data)
    {
        // A name that wasn't asked for is ignored. A null value still counts as acquired, so
        // Contains is true from then on.
        if (dataSet_.FirstOrDefault(column => !column.toset_ && column.name_ == name) is { } known)
        {
            (known.value_, known.acquired_) = (data, true);
        }
    }

    /// <summary>
    /// A column to read counts as missing until Acquire has filled it.
    /// </summary>
    public bool Contains(string name) => Find(name) != null;

    /// <summary>
    /// Null for a missing column and for a null value alike; Contains tells them apart.
    /// </summary>
    public byte[] GetData(string name) => Find(name)?.value_;

    public string GetString(string name) => GetData(name) is { } data ? Encoding.UTF8.GetString(data) : null;

    /// <summary>
    /// With 5 written to a column and 7 acquired for it, this gives 7. NO_INTEGER stands only for a
    /// missing column; one that holds no number raises an IOException.
    /// </summary>
    public int GetInteger(string name) => Contains(name) ? (int)Number(name) : NO_INTEGER;

    public long GetValue(string name) => Contains(name) ? Number(name) : NO_VALUE;

    public bool TryGetData(string name, out byte[] to, byte[] def) => Try(name, GetData, out to, def);

    public bool TryGetString(string name, out string to, string def) => Try(name, GetString, out to, def);

    /// <summary>
    /// The default covers a missing column only; text that is no number still raises.
    /// </summary>
    public bool TryGetInteger(string name, out int to, int def) => Try(name, GetInteger, out to, def);

    public bool TryGetValue(string name, out long to, long def) => Try(name, GetValue, out to, def);

    /// <summary>
    /// A column both read and written has two entries but is named once.
    /// </summary>
    public string[] GetNames() => [.. dataSet_.Select(data => data.name_).Distinct()];

    public GameDataRecord Clone() => Copy();

    public GameDataRecord Copy() => Copy(_ => true);

    /// <summary>Only what is written of the row itself, or only what is read.</summary>
    public GameDataRecord Copy(bool to_set) => Copy(data => data.toset_ == to_set && !(to_set && data.name_.Contains('.')));

    public override string ToString() => $"userId [{userId_}] friendId [{friendId_}] number [{number_}]" + string.Concat(
        dataSet_.Select(data => $"\n{(data.toset_ ? "set" : "get")}:{data.name_}:{(data.value_ == null ? "null" : Encoding.UTF8.GetString(data.value_))}"));

    /// <summary>
    /// Deserialize must read in just this order. isInsert_ isn't written, so a record read back
    /// keeps the setting it was constructed with.
    /// </summary>
    public void Serialize(OutputStream os)
    {
        StreamUtil.WriteInt(os, userId_);
        StreamUtil.WriteInt(os, friendId_);
        StreamUtil.WriteInt(os, number_);
        StreamUtil.WriteBoolean(os, exist_);
        // The count goes first, as it tells Deserialize how many columns to take.
        StreamUtil.WriteInt(os, dataSet_.Size());
        foreach (var data in dataSet_)
        {
            StreamUtil.WriteString(os, data.name_);
            StreamUtil.Write(os, data.value_, true);
            StreamUtil.WriteBoolean(os, data.toset_);
            StreamUtil.WriteBoolean(os, data.acquired_);
        }
    }

    public void Deserialize(InputStream stream)
    {
        (userId_, friendId_, number_) = (StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream));
        exist_ = StreamUtil.ReadBoolean(stream);
        dataSet_ = new();
        for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
        {
            // Arguments are evaluated from left to right and the initializer after them, which
            // matches the order of writing: name, value, toset_, acquired_.
            dataSet_.Add(new(StreamUtil.ReadString(stream), StreamUtil.Read(stream, true), StreamUtil.ReadBoolean(stream))
            {
                acquired_ = StreamUtil.ReadBoolean(stream),
            });
        }
    }

    /// <summary>Writes the row as the server's script reads it.</summary>
    internal void Pack(OutputStream os)
    {
        // Unlike Serialize it leaves out exist_ and the flags of the columns and passes values
        // through ToDBValue, so Deserialize can't read the result. Entries of both kinds go out;
        // Copy(bool) gives a record with one kind.
        StreamUtil.WriteInt(os, userId_);
        StreamUtil.WriteInt(os, friendId_);
        StreamUtil.WriteInt(os, number_);
        StreamUtil.WriteInt(os, dataSet_.Size());
        foreach (var data in dataSet_)
        {
            StreamUtil.WriteString(os, data.name_);
            StreamUtil.Write(os, ZanvoBase.ToDBValue(ZanvoBase.GAMEDATA_TABLE, data.name_, data.value_), true);
        }
    }

    private GameDataRecord Copy(Func<Data, bool> taken)
    {
        // exist_ isn't carried over: the copy starts with true, as before a request.
        var copy = new GameDataRecord(friendId_, number_, isInsert_) { userId_ = userId_ };
        foreach (var data in dataSet_.Where(taken))
        {
            // The bytes are cloned too, so that a change to one record's array doesn't reach the
            // other.
            copy.dataSet_.Add(new(data.name_, (byte[])data.value_?.Clone(), data.toset_) { acquired_ = data.acquired_ });
        }
        return copy;
    }

    /// <summary>What the server said comes before what it was told.</summary>
    private Data Find(string name) =>
        dataSet_.FirstOrDefault(data => data.acquired_ && data.name_ == name) ?? dataSet_.FirstOrDefault(data => data.toset_ && data.name_ == name);

    /// <summary>
    /// Null fails to parse as well, so a column present without a value raises too.
    /// </summary>
    private long Number(string name) => long.TryParse(GetString(name), NumberStyles.Integer, CultureInfo.InvariantCulture, out long number)
        ? number : throw new IOException($"The column {name} is no number");

    /// <summary>
    /// Looks for the column before calling the getter, so a getter's own mark for a missing one,
    /// such as NO_VALUE, never comes out in place of the default.
    /// </summary>
    private bool Try<T>(string name, Func<string, T> get, out T to, T def)
    {
        bool found = Contains(name);
        to = found ? get(name) : def;
        return found;
    }

    /// <summary>A column.</summary>
    public sealed class Data(string name, byte[] value, bool toset)
    {
        public string name_ = name;
        public byte[] value_ = value;

        /// <summary>It is written; else it is read.</summary>
        public bool toset_ = toset;

        /// <summary>The server told its value.</summary>
        public bool acquired_;
    }
}
