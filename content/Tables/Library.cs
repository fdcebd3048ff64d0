namespace Noren.Content.Tables;

/// <summary>All sources of the tables, read and packed.</summary>
public sealed class Library
{
    private const string KeyColumn = "key";

    private readonly Dictionary<string, Dictionary<string, int>> keys = [];
    private readonly Dictionary<string, Table> tables = [];
    private readonly HashSet<(string Table, int Number, string File)> mentions = [];
    private readonly Workshop workshop;
    private Layout[]? layouts;
    private ShopMap[]? maps;
    private BoardMap[]? boards;
    private NationMap? nation;

    public Results Results { get; }

    public Texts Texts { get; }

    public Table this[string table] => tables[table];

    public Layout[] Layouts => layouts ??= [.. Files("layouts").Select(file => new Layout(workshop.LinesOf(file), this))];

    public ShopMap[] Maps => maps ??= [.. Files("maps").Select(file => new ShopMap(workshop.LinesOf(file), this))];

    public BoardMap[] Boards => boards ??= [.. Files("boards").Select(file => new BoardMap(workshop.LinesOf(file), this))];

    public NationMap Nation => nation ??= new NationMap(workshop.LinesOf("sources/nation.txt"), this);

    public RegionMap Regions => new(workshop);

    public Library(Workshop workshop, Results results)
    {
        this.workshop = workshop;
        Results = results;
        Texts = new Texts(results);
        Texts.ReadEnglish(workshop.LinesOf("sources/english"));
        var events = new EventScript(workshop, results);
        Name("FixEvent", events.Events.Select(entry => (entry.Key, entry.Number)));
        foreach (string folder in (string[])["layouts", "maps", "boards"])
        {
            Name(folder, Files(folder).Select((path, number) => (new Cell(KeyOf(path), new Place(path, 1)), number)));
        }

        var read = Schema.Helpers.Concat(Schema.All).Where(schema => schema.Name is not ("Talk" or "FixEvent"))
            .ToDictionary(schema => schema, schema => new TableSource(workshop, schema.Name, results));
        foreach (var (schema, source) in read)
        {
            CheckNumbers(schema, source);
            Name(schema.Name, source.Records.Where(record => record.Cells.ContainsKey(KeyColumn))
                .Select(record => (record.Cells[KeyColumn], record.Number)));
        }
        foreach (var (schema, source) in read)
        {
            tables[schema.Name] = new Table(schema, source.Records.Select(record => Pack(schema, record)));
        }
        events.Pack(this, tables);
    }

    /// <summary>The plans of a folder, in the order of the numbers that begin their names: "03 harbour.txt".</summary>
    private string[] Files(string folder) =>
        [.. workshop.FilesOf($"sources/{folder}").Select(path => $"sources/{folder}/{Path.GetFileName(path)}")];

    private static string KeyOf(string file) => Path.GetFileNameWithoutExtension(file).Split(' ')[^1];

    /// <summary>The number of the record with a key.</summary>
    public int Find(string table, Cell key)
    {
        if (!keys[table].TryGetValue(key.Text, out int number))
        {
            throw key.Error($"{table} has no \"{key.Text}\"{Nearest(key.Text, keys[table].Keys)}");
        }
        mentions.Add((table, number, key.Place.File));
        return number;
    }

    /// <summary>The sources that name a record.</summary>
    public IEnumerable<string> FilesNaming(string table, int number) =>
        mentions.Where(mention => mention.Table == table && mention.Number == number).Select(mention => Path.GetFileNameWithoutExtension(mention.File));

    private void Name(string table, IEnumerable<(Cell Key, int Number)> records)
    {
        var numbers = keys[table] = [];
        foreach (var (key, number) in records)
        {
            if (!numbers.TryAdd(key.Text, number))
            {
                Results.Report(key.Place, $"{table} has two records \"{key.Text}\"");
            }
        }
    }

    /// <summary>Most tables are counted by line, so that no number may be missing or come twice.</summary>
    private void CheckNumbers(Schema schema, TableSource source)
    {
        int next = 0;
        foreach (var record in source.Records.OrderBy(record => record.Number))
        {
            if (schema.ById ? record.Number < next : record.Number != next)
            {
                Results.Report(record.Place, record.Number < next ? $"Number {record.Number} comes twice" : $"Number {next} is missing before {record.Number}");
            }
            next = record.Number + 1;
        }
        foreach (string column in source.Columns.Skip(1).Where(name => name != KeyColumn && !schema.Knows(name)))
        {
            Results.Report(source.Heading, $"{schema.Name} has no column \"{column}\"");
        }
    }

    private Row Pack(Schema schema, TableSource.Record record)
    {
        string key = record.Cells.TryGetValue(KeyColumn, out var name) ? name.Text : "";
        var row = new Row(record.Number, key, record.Place);
        var entry = new Entry(this, record);
        foreach (var column in schema.Columns)
        {
            Results.Collect(() =>
            {
                if (!record.Cells.TryGetValue(column.Name, out var cell))
                {
                    cell = new Cell(column.Usual ?? throw new SourceException(record.Place, $"\"{column.Name}\" is missing"), record.Place);
                }
                row.Add(column.Name, column.Pack(cell, entry));
            });
        }
        return row;
    }

    /// <summary>A hint at a misspelt key.</summary>
    private static string Nearest(string key, IEnumerable<string> known) =>
        known.FirstOrDefault(other => other.Contains(key) || key.Contains(other)) is { } near ? $"; is \"{near}\" meant?" : "";
}
