using System.Globalization;

namespace zanvo.vexa.native;

/// <summary>Small tables, a file each. A row is its length and its columns: name, type and value.</summary>
internal sealed class TableStore(Storage storage)
{
    private const sbyte INT = 0, TEXT = 1, BYTES = 2, NULL = 3;

    public void Insert(string table, Dictionary<string, object> row) => Write(table, [.. Read(table), row]);

    public void Update(string table, Dictionary<string, object> columns, string where, string[] args)
    {
        var rows = Read(table);
        foreach (var row in rows.FindAll(Matching(where, args)))
        {
            foreach (var (name, value) in columns)
            {
                row[name] = value;
            }
        }
        Write(table, rows);
    }

    public void Delete(string table, string where, string[] args)
    {
        var rows = Read(table);
        rows.RemoveAll(Matching(where, args));
        Write(table, rows);
    }

    public Dictionary<string, object>[] Select(string table, string column, string where)
    {
        var rows = Read(table).FindAll(Matching(where, null));
        return rows.Count == 0 ? null
            : [.. rows.Select(row => column is null or "*" ? row : row.Where(cell => cell.Key == column).ToDictionary())];
    }

    private static Predicate<Dictionary<string, object>> Matching(string where, string[] args)
    {
        int next = 0;
        var conditions = (where?.Split(" and ", StringSplitOptions.RemoveEmptyEntries) ?? []).Select(condition =>
        {
            string[] sides = condition.Split('=', 2);
            return sides.Length == 2 ? (Name: sides[0].Trim(), Value: sides[1].Trim() is "?" ? args[next++] : sides[1].Trim().Trim('\''))
                : throw new ArgumentException($"No condition: {condition}");
        }).ToArray();
        return row => Array.TrueForAll(
            conditions, condition => row.TryGetValue(condition.Name, out object value)
                && value is not null and not byte[] && Convert.ToString(value, CultureInfo.InvariantCulture) == condition.Value);
    }

    private List<Dictionary<string, object>> Read(string table)
    {
        var rows = new List<Dictionary<string, object>>();
        var stream = new ByteArrayInputStream(storage.Exists(table) ? storage.Read(table) : []);
        while (stream.Remaining > 0)
        {
            var columns = new ByteArrayInputStream(StreamUtil.Read(stream, true));
            var row = new Dictionary<string, object>();
            while (columns.Remaining > 0)
            {
                row[StreamUtil.ReadString(columns)] = StreamUtil.ReadByte(columns) switch
                {
                    INT => StreamUtil.ReadInt(columns),
                    TEXT => StreamUtil.ReadString(columns),
                    BYTES => StreamUtil.Read(columns, true),
                    _ => null,
                };
            }
            rows.Add(row);
        }
        return rows;
    }

    private void Write(string table, List<Dictionary<string, object>> rows)
    {
        var os = new ByteArrayOutputStream();
        rows.ForEach(row => StreamUtil.Write(os, Pack(row), true));
        storage.Write(table, os.ToByteArray());
    }

    private static byte[] Pack(Dictionary<string, object> row)
    {
        var os = new ByteArrayOutputStream();
        foreach (var (name, value) in row)
        {
            StreamUtil.WriteString(os, name);
            switch (value)
            {
                case null:
                    StreamUtil.WriteByte(os, NULL);
                    break;
                case int number:
                    StreamUtil.WriteByte(os, INT);
                    StreamUtil.WriteInt(os, number);
                    break;
                case string text:
                    StreamUtil.WriteByte(os, TEXT);
                    StreamUtil.WriteString(os, text);
                    break;
                default:
                    StreamUtil.WriteByte(os, BYTES);
                    StreamUtil.Write(os, (byte[])value, true);
                    break;
            }
        }
        return os.ToByteArray();
    }
}
