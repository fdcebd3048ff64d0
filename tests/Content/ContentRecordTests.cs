using System.Collections;
using System.Reflection;
using data;
using ext.util;
using main;
using Noren.Content;
using Noren.Content.Tables;
using ShopMap = game.ShopMap;
using Noren.Host;
using Xunit;
using system.coin;
using zanvo.vexa.io;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>The game reads what the builder packs.</summary>
public sealed class ContentRecordTests : IDisposable
{
    private const BindingFlags FIELDS = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly HeadlessHost host = HeadlessHost.Install();
    private readonly AppData hub = AppData.GetInstance();

    public ContentRecordTests()
    {
        RecordStore.SetResourceFiles(AppData.RSFILENAMESS[1]);
        hub.resCom_ = LoadSet(AppData.RES_COM);
        hub.resChip_ = LoadSet(AppData.RES_CHIP);
        hub.resSideMenu_ = LoadSet(AppData.RES_SIDE_MENU);
        hub.resStoreParts_ = LoadSet(AppData.RES_STORE_PARTS);
        hub.resStoreEquip_ = LoadSet(AppData.RES_STORE_EQUIP);
        hub.resBody_ = LoadSet(AppData.RES_BODY);
        hub.resClerk_ = LoadSet(AppData.RES_CLERK);
        hub.LoadSeason(0);
    }

    public void Dispose() => host.Dispose();

    /// <summary>A column too many or too few would shift everything behind it.</summary>
    [Fact]
    public void RecordsReadExactlyTheColumnsOfTheirTables()
    {
        var library = new Library(Workshop.Find(), new Results());
        foreach (var type in DataTables.All.Select(table => typeof(DataTables).Assembly.GetType($"data.{table.Name}")))
        {
            foreach (var row in library[type.Name].Rows)
            {
                var fields = new StringArrayStream(row.Line);
                ((BaseData)Activator.CreateInstance(type)).DataLoad(fields);
                Assert.False(fields.IsRead(), $"{type.Name} leaves fields from {fields.Position} on: {row.Line}");
            }
        }
    }

    /// <summary>Two columns that changed their places would fill each other's fields, with numbers that may look right.</summary>
    [Fact]
    public void ColumnsFillTheFieldsThatTheyName()
    {
        var library = new Library(Workshop.Find(), new Results());
        var wrong = new List<string>();
        foreach (var schema in Schema.All.Where(schema => typeof(DataTables).Assembly.GetType($"data.{schema.Name}") != null))
        {
            string[] named = [.. schema.Columns.SelectMany(column => column.Fields)];
            for (int i = 0; i < schema.Columns.Length; i++)
            {
                string[] own = schema.Columns[i].Fields, filled = [.. FilledBy(i, library[schema.Name])];
                bool isElsewhere = filled.Intersect(named).Except(own).Any(), isNowhere = filled.Length > 0 && own[0] != "-" && !filled.Intersect(own).Any();
                if (isElsewhere || isNowhere)
                {
                    wrong.Add($"{schema.Name}: {schema.Columns[i].Heading} fills {string.Join(' ', filled)}");
                }
            }
        }
        Assert.True(wrong.Count == 0, string.Join('\n', wrong));
    }

    /// <summary>The first guest has left for the shop, and guests come to all other streets as well.</summary>
    [Fact]
    public void ANewGameBeginsInAStreetWithAShop()
    {
        DataTables.Load(new JarInflater(RecordStore.ReadRecord(1, AppData.RES_XLS)), hub, () => { });
        hub.storeManager_.Load();
        MyCoin.GetInstance().NewGame();
        hub.NewGame("", 0, [0, 0, 0]);
        Assert.NotEmpty(hub.humans_[AppData.HUMAN_CUSTOMER]);
        Assert.True(hub.player_.GetMainShopInfo().clerk_.Size() >= 2);
        foreach (var prefecture in hub.prefectureList_)
        {
            var street = ShopMap.CreateMainShop(prefecture.mapID_);
            Assert.NotEmpty(street.appearPos_);
            Assert.NotEmpty(street.stores_.First().chairChips_);
        }
    }

    /// <summary>The fields that change when a column has another record's value.</summary>
    private static IEnumerable<string> FilledBy(int column, Table table)
    {
        var type = typeof(DataTables).Assembly.GetType($"data.{table.Schema.Name}");
        foreach (var row in table.Rows)
        {
            if (table.Rows.FirstOrDefault(other => row.LineWith(column, other) != row.Line) is { } other)
            {
                var (before, after) = (FieldsOf(type, row.Line), FieldsOf(type, row.LineWith(column, other)));
                if (before != null && after != null)
                {
                    return before.Keys.Where(name => before[name] != after[name]);
                }
            }
        }
        return [];
    }

    /// <summary>What a record has read; null when the values of two records don't go together.</summary>
    private static Dictionary<string, string> FieldsOf(Type type, string line)
    {
        var record = (BaseData)Activator.CreateInstance(type);
        try
        {
            record.DataLoad(new StringArrayStream(line));
        }
        catch (NullReferenceException)
        {
            return null;
        }
        var fields = new Dictionary<string, string>();
        for (var part = type; part != null; part = part.BaseType)
        {
            foreach (var field in part.GetFields(FIELDS))
            {
                fields[field.Name] = Describe(field.GetValue(record), 0);
            }
        }
        return fields;
    }

    private static string Describe(object value, int depth) => value switch
    {
        null => "",
        string or IConvertible => $"{value}",
        IEnumerable list => $"[{string.Join(',', list.Cast<object>().Select(item => Describe(item, depth)))}]",
        _ when depth > 0 => "",
        _ => string.Join(',', value.GetType().GetFields(FIELDS).Select(field => Describe(field.GetValue(value), depth + 1))),
    };

    private static ResourceManager LoadSet(int record)
    {
        var set = new ResourceManager();
        set.Load(1, record, 0);
        return set;
    }
}
