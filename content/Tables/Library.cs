/*
 * Reads and checks the sources of the tables, then packs them into rows, all within the
 * constructor. The order there matters: the keys of events, plans and records are gathered first,
 * because packing a cell may call Find for a table that is packed later. Problems go to Results
 * instead of ending the run where they can, so one pass shows many of them. Layouts, maps, boards
 * and the nation are built only when somebody asks, from the tables packed by then. Gaps left for
 * regions are filled with stubs.
 */
namespace Noren.Content.Tables;

/// <summary>All sources of the tables, read and packed.</summary>
public sealed class Library
{
    private const string KeyColumn = "key";

    /// <summary>
    /// Per table, the number of each key. The plan folders "layouts", "maps" and "boards" are
    /// entered here like tables, so Find serves them too; helper tables are not, and Find can't be
    /// used on those.
    /// </summary>
    private readonly Dictionary<string, Dictionary<string, int>> keys = [];
    private readonly Dictionary<string, Table> tables = [];
    private readonly Workshop workshop;
    /// <summary>
    /// Per folder, the file of each plan, with the plan's number as the index. A number without a
    /// plan holds the first plan's file, which is how IsPlanWritten recognises it.
    /// </summary>
    private readonly Dictionary<string, string[]> plans = [];
    /// <summary>
    /// These four wait because their constructors are handed this library and may look up tables,
    /// which are filled only near the end of the constructor. A Lazy with a factory keeps its
    /// exception: if one plan fails, each later access throws the same error again.
    /// </summary>
    private readonly Lazy<Layout[]> layouts;
    private readonly Lazy<ShopMap[]> maps;
    private readonly Lazy<BoardMap[]> boards;
    private readonly Lazy<NationMap> nation;

    public Results Results { get; }

    public Texts Texts { get; }

    /// <summary>
    /// Throws for a table that isn't packed yet, so whoever uses it while the constructor still
    /// runs depends on the order of packing.
    /// </summary>
    public Table this[string table] => tables[table];

    public Layout[] Layouts => layouts.Value;

    public ShopMap[] Maps => maps.Value;

    public BoardMap[] Boards => boards.Value;

    public NationMap Nation => nation.Value;

    public Library(Workshop workshop, Results results)
    {
        this.workshop = workshop;
        Results = results;
        Texts = new Texts(new Glossary(workshop.LinesOf("sources/glossary.txt"), results), results);
        Texts.ReadEnglish(Tables.Regions.Sources(workshop, "english").SelectMany(workshop.LinesOf));
        var events = new EventScript(workshop, results);
        // Events are named before the tables are packed, so that a cell can refer to an event
        // although the rows of FixEvent are made last.
        Name("FixEvent", events.Events.Select(entry => (entry.Key, entry.Number)));
        foreach (string folder in (string[])["layouts", "maps", "boards"])
        {
            plans[folder] = FindPlans(folder);
        }
        layouts = new(() => [.. plans["layouts"].Select(file => new Layout(workshop.LinesOf(file), this))]);
        maps = new(() => [.. plans["maps"].Select(file => new ShopMap(workshop.LinesOf(file), this))]);
        boards = new(() => [.. plans["boards"].Select(file => new BoardMap(workshop.LinesOf(file), this))]);
        nation = new(() => new(Tables.Regions.Sources(workshop, "nation.txt").SelectMany(workshop.LinesOf), this));

        // Talk and FixEvent have no source of their own here: EventScript makes both in Pack.
        var read = Schema.Helpers.Concat(Schema.All).Where(schema => schema.Name is not ("Talk" or "FixEvent"))
            .ToDictionary(schema => schema, schema => new TableSource(workshop, schema.Name, results));
        foreach (var (schema, source) in read)
        {
            CheckColumns(schema, source);
            // Each region is free in the letters of its plans: nothing names those by number or key.
            if (!Schema.Helpers.Contains(schema))
            {
                CheckNumbers(schema, source);
                // A record without a key is left out; it exists by its number only, and Find can't
                // reach it.
                Name(schema.Name, source.Records.Where(record => record.Cells.ContainsKey(KeyColumn))
                    .Select(record => (record.Cells[KeyColumn], record.Number)));
            }
        }
        foreach (var (schema, source) in read)
        {
            // Stubs runs at once, as an argument, while the Select before it waits to be
            // enumerated. So Stubs sees the problems of the checks and of tables packed earlier,
            // but not those of this table's own rows.
            tables[schema.Name] = new Table(schema, source.Records.Select(record => Pack(schema, record)).Concat(Stubs(schema, source)));
        }
        events.Pack(this, tables);
        foreach (var region in tables["JapanRegion"].Rows.Where(region => region.List("prefectures").Length == 0))
        {
            results.AddDraft($"{region.Key}: nobody can go there yet");
        }
    }

    /// <summary>The tables by which a step paints; null as long as something is wrong with them, which is reported with them and has to be mended first.</summary>
    public static Library? ForPainting(Workshop workshop, Results results)
    {
        // Problems are gathered in a list of their own, so that the caller's results don't repeat
        // them; the caller only learns through IsPutOff that the step has to wait. Warnings don't
        // hold it up.
        var tables = new Results();
        var library = new Library(workshop, tables);
        results.IsPutOff = tables.Problems.Any(problem => !problem.IsWarning);
        return results.IsPutOff ? null : library;
    }

    /// <summary>Whether a plan was written; in the place of others stands the folder's first one, which nobody comes to.</summary>
    public bool IsPlanWritten(string folder, int number) => number == 0 || plans[folder][number] != plans[folder][0];

    /// <summary>The texts that language packs translate.</summary>
    public string ToTemplate(bool japanese = false) =>
        Texts.ToTemplate(CodeTexts.In(workshop, "../framework").Select(text => text.Text).ToHashSet(), japanese);

    /// <summary>The plans of a folder by the numbers that begin their names: "03 harbour.txt".</summary>
    private string[] FindPlans(string folder)
    {
        var found = new SortedDictionary<int, string>();
        var keyed = new List<(Cell, int)>();
        foreach (string path in Tables.Regions.Sources(workshop, folder).SelectMany(workshop.FilesOf))
        {
            string file = Path.GetRelativePath(workshop.Folder, path).Replace('\\', '/');
            // Split at the first blank only, so a key may have blanks itself: "03 old harbour"
            // gives number 3 and key "old harbour".
            string[] name = Path.GetFileNameWithoutExtension(file).Split(' ', 2);
            var place = new Place(file, 1);
            if (name.Length < 2 || !int.TryParse(name[0], out int number))
            {
                Results.Report(place, "The name of a plan is a number, a blank and its key: \"03 harbour.txt\"");
            }
            else if (Tables.Regions.Misplaced(folder, number, file) is { } wrong)
            {
                Results.Report(place, wrong);
            }
            else if (!found.TryAdd(number, file))
            {
                Results.Report(place, $"{found[number]} has the number {number} already");
            }
            else
            {
                keyed.Add((new Cell(name[1], place), number));
            }
        }
        Name(folder, keyed);
        // The array reaches to the highest number, and gaps get the file with the lowest. With
        // plans 0, 1 and 3 it has four entries, and entry 2 repeats the file of plan 0. At least
        // one plan must have been found, or Max throws.
        return [.. Enumerable.Range(0, found.Keys.Max() + 1).Select(number => found.GetValueOrDefault(number, found.Values.First()))];
    }

    /// <summary>The number of the record with a key.</summary>
    public int Find(string table, Cell key) => keys[table].TryGetValue(key.Text, out int number) ? number
        : throw key.Error($"{table} has no \"{key.Text}\"{Nearest(key.Text, keys[table].Keys)}");

    private void Name(string table, IEnumerable<(Cell Key, int Number)> records)
    {
        // Starts the table's keys afresh. Of two records with the same key the first keeps it, and
        // the second is reported.
        var numbers = keys[table] = [];
        foreach (var (key, number) in records)
        {
            if (!numbers.TryAdd(key.Text, number))
            {
                Results.Report(key.Place, $"{table} has two records \"{key.Text}\"");
            }
        }
    }

    private void CheckColumns(Schema schema, TableSource source)
    {
        foreach (var column in source.Columns.Where(column => column.Text != KeyColumn && !schema.Knows(column.Text)))
        {
            Results.Report(column.Place, $"{schema.Name} has no column \"{column.Text}\"");
        }
    }

    /// <summary>Most tables are counted by line, so that no number may be missing or come twice but those that a region will write.</summary>
    private void CheckNumbers(Schema schema, TableSource source)
    {
        // The lowest number that may come next. After 0 and 1 it is 2; if 4 follows, numbers that
        // belong to a region are skipped, and the first common one among 2 and 3 is reported. Only
        // one number is named per gap, as counting goes on behind the record. Tables with ById may
        // have gaps, but no number twice.
        int next = 0;
        foreach (var record in source.Records.OrderBy(record => record.Number))
        {
            if (Tables.Regions.Misplaced(schema.Name, record.Number, record.Place.File) is { } wrong)
            {
                Results.Report(record.Place, wrong);
            }
            if (record.Number < next)
            {
                Results.Report(record.Place, $"Number {record.Number} comes twice");
            }
            while (!schema.ById && next < record.Number && Tables.Regions.OwnerOf(schema.Name, next) > 0)
            {
                next++;
            }
            if (!schema.ById && record.Number > next)
            {
                Results.Report(record.Place, $"Number {next} is missing before {record.Number}");
            }
            next = record.Number + 1;
        }
    }

    /// <summary>Closed records in the place of those that no region has written yet: copies of the last common one that nobody gets or meets.</summary>
    private IEnumerable<Row> Stubs(Schema schema, TableSource source)
    {
        // With a real problem about, no stubs are made: the missing numbers might come from that
        // mistake and not from an unwritten region.
        if (schema.ById || Schema.Helpers.Contains(schema) || source.Records.Count == 0 || !Results.Problems.All(problem => problem.IsWarning))
        {
            return [];
        }
        // Owner 0 means that a number is common to all regions.
        var model = source.Records.Where(record => Tables.Regions.OwnerOf(schema.Name, record.Number) == 0).MaxBy(record => record.Number)!;
        // Without the opening columns, Pack falls back on their usual values; without a key, no
        // one can name the stub.
        var cells = model.Cells.Where(cell => !Schema.Opening.Contains(cell.Key) && cell.Key != KeyColumn).ToDictionary();
        foreach (string column in Schema.Belongings.Where(cells.ContainsKey))
        {
            cells[column] = new Cell("none", model.Place);
        }
        int[] missing = [.. Enumerable.Range(0, source.Records.Max(record => record.Number) + 1).Except(source.Records.Select(record => record.Number))];
        foreach (var region in missing.GroupBy(number => Tables.Regions.OwnerOf(schema.Name, number)))
        {
            Results.AddDraft($"{Tables.Regions.Names[region.Key]}: {region.Count()} records of {schema.Name}, from {region.First()}");
        }
        return missing.Select(number => Pack(schema, new TableSource.Record(number, model.Place, cells), true)).ToArray();
    }

    private Row Pack(Schema schema, TableSource.Record record, bool isStub = false)
    {
        string key = record.Cells.TryGetValue(KeyColumn, out var name) ? name.Text : "";
        var row = new Row(record.Number, key, record.Place) { IsStub = isStub };
        var entry = new Entry(this, record);
        foreach (var column in schema.Columns)
        {
            // Each column is collected by itself, so that a bad cell doesn't keep the other
            // columns of the record from being checked.
            Results.Collect(() =>
            {
                if (!record.Cells.TryGetValue(column.Name, out var cell))
                {
                    // A left-out cell takes the column's usual text, placed at the record so that
                    // errors still point somewhere. A column without a usual text is required.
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
