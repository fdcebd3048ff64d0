namespace data;

/// <summary>The interior layouts that shops are built from, read once and shared.</summary>
public partial class StoreDataManager
{
    /// <summary>The layouts in the order of the archive's list; shops name them by their place.</summary>
    public readonly Vector<Store> list_ = new();

    public void Load()
    {
        var archive = new JarInflater(RecordStore.ReadRecord(1, AppData.RES_STORE_LAYOUT));
        foreach (string name in ReadLines(archive, "list.inf"))
        {
            var layout = new Store();
            layout.DataLoad(list_.Size(), name, new StringArrayStream(ReadLines(archive, name)));
            list_.AddElement(layout);
        }
    }

    /// <summary>A layout by its place in the list; null for one that isn't there.</summary>
    public Store? GetModel(int id) => Lib.CheckLength(list_, id) ? list_.ElementAt(id) : null;

    public Store GetStore(string id)
    {
        foreach (Store layout in list_)
        {
            if (layout.filePath_ == id)
            {
                return layout;
            }
        }
        throw new ArgumentException(Language.LT("不明なモデルID[ <0> ]", id));
    }

    private static string[] ReadLines(JarInflater archive, string name) =>
        JString.New(archive.GetData(name) ?? throw new FileNotFoundException($"There is no shop layout {name}."))
            .Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
}
