namespace Noren.Content.Tables;

/// <summary>A record as the game reads it, and what checks want to know of it.</summary>
public sealed class Row(int number, string key, Place place)
{
    private readonly Dictionary<string, string[]> columns = [];
    private readonly List<string> fields = [number.ToString()];
    private readonly List<int> ends = [1];

    public int Number => number;

    public string Key => key;

    public Place Place => place;

    /// <summary>The region in whose folder it stands; 0 for the common ones.</summary>
    public int Region { get; } = Regions.Of(place.File ?? "");

    /// <summary>It only keeps the place of a record that isn't written yet.</summary>
    public bool IsStub { get; init; }

    public string Line => string.Join('\t', fields);

    public void Add(string column, IEnumerable<string> values)
    {
        columns[column] = [.. values];
        fields.AddRange(columns[column]);
        ends.Add(fields.Count);
    }

    /// <summary>The record if one of its columns, counted from 0, were as in another one.</summary>
    public string LineWith(int column, Row other) =>
        string.Join('\t', [.. fields[..ends[column]], .. other.fields[other.ends[column]..other.ends[column + 1]], .. fields[ends[column + 1]..]]);

    /// <summary>The only field of a column.</summary>
    public string Text(string column) => columns[column][0];

    public int this[string column] => int.Parse(columns[column][0]);

    /// <summary>The numbers of a column that has several, with or without their count.</summary>
    public int[] Numbers(string column) => [.. columns[column].Select(int.Parse)];

    /// <summary>The numbers of a list, without their count.</summary>
    public int[] List(string column) => Numbers(column)[1..];

    /// <summary>The rows of numbers in a column.</summary>
    public int[][] Rows(string column)
    {
        int[] numbers = Numbers(column);
        var rows = new int[numbers[0]][];
        int at = 1;
        for (int i = 0; i < rows.Length; i++)
        {
            rows[i] = numbers[(at + 1)..(at + 1 + numbers[at])];
            at += 1 + numbers[at];
        }
        return rows;
    }
}

/// <summary>A table that is ready for the game, ordered by the numbers of its records.</summary>
public sealed class Table(Schema schema, IEnumerable<Row> rows)
{
    public Schema Schema => schema;

    public Row[] Rows { get; } = [.. rows.OrderBy(row => row.Number)];

    public Row this[int number] => schema.ById ? Rows.First(row => row.Number == number) : Rows[number];

    public string ToText() => string.Concat(Rows.Select(row => row.Line + "\n"));
}
