namespace zanvo.vexa.ui;

/// <summary>Texts by number: the game's own from "strtbl.txt", and from <see cref="USERHEAD"/> on those registered while it runs.</summary>
public static class TextTable
{
    /// <summary>The first number of registered texts.</summary>
    public const int USERHEAD = 1_000_000;

    private const string FILE = "strtbl.txt";

    /// <summary>Larger numbers in files are refused, since the tables reach up to them.</summary>
    private const int NUMBERS_MAX = 100_000;

    private static readonly List<TextData> systemTable_ = [], userTable_ = [];
    private static string tag_ = "";

    /// <param name="Tag">Texts are registered and removed under one.</param>
    private sealed record TextData(string Tag, string Text);

    public static void SetTag(string tag) => tag_ = tag;

    /// <summary>The number of a text under the current tag; a new text gets the lowest free one.</summary>
    public static int Regist(string text)
    {
        var data = new TextData(tag_, text);
        int index = userTable_.IndexOf(data);
        if (index < 0)
        {
            index = userTable_.IndexOf(null) is >= 0 and var free ? free : userTable_.Count;
            Set(userTable_, index, data);
        }
        return USERHEAD + index;
    }

    /// <summary>The text of a number, or null.</summary>
    public static string Get(int id)
    {
        var (table, index) = id < USERHEAD ? (systemTable_, id) : (userTable_, id - USERHEAD);
        return (uint)index < table.Count ? table[index]?.Text : null;
    }

    /// <summary>Removes what was registered under the current tag. Other texts keep their numbers.</summary>
    public static void Clear()
    {
        for (int i = 0; i < userTable_.Count; i++)
        {
            userTable_[i] = userTable_[i]?.Tag == tag_ ? null : userTable_[i];
        }
    }

    /// <summary>Reads lines of a number, a tag and a text with TABs between; others are skipped.</summary>
    public static void Load(JarInflater jar)
    {
        systemTable_.Clear();
        foreach (string line in StringUtil.LoadStringArray(jar, FILE) ?? [])
        {
            string[] fields = line.Replace("\\n", "\n").Split('\t', 3);
            if (fields.Length == 3 && int.TryParse(fields[0], out int id) && id is >= 0 and < NUMBERS_MAX)
            {
                Set(systemTable_, id, new TextData(fields[1], fields[2]));
            }
        }
    }

    public static void Serialize(OutputStream stream)
    {
        StreamUtil.WriteInt(stream, userTable_.Count(data => data != null));
        for (int i = 0; i < userTable_.Count; i++)
        {
            if (userTable_[i] is { } data)
            {
                StreamUtil.WriteInt(stream, i);
                StreamUtil.WriteString(stream, data.Tag);
                StreamUtil.WriteString(stream, data.Text);
            }
        }
    }

    /// <summary>Replaces the registered texts by saved ones.</summary>
    public static void Deserialize(InputStream stream)
    {
        userTable_.Clear();
        for (int left = stream.Available() > 0 ? StreamUtil.ReadInt(stream) : 0; left > 0; left--)
        {
            int id = StreamUtil.ReadInt(stream);
            if (id is < 0 or >= NUMBERS_MAX)
            {
                throw new InvalidDataException($"There can't be a text {id}.");
            }
            Set(userTable_, id, new TextData(StreamUtil.ReadString(stream), StreamUtil.ReadString(stream)));
        }
    }

    private static void Set(List<TextData> table, int index, TextData data)
    {
        while (table.Count <= index)
        {
            table.Add(null);
        }
        table[index] = data;
    }
}
