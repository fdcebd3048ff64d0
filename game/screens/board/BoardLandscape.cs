#nullable enable
namespace form;

/// <summary>The painted landscape of a board and what stands on it. All places are pixels of the board.</summary>
internal sealed class BoardLandscape
{
    private readonly int map_;

    private BoardLandscape(int map)
    {
        map_ = map;
        var archive = new JarInflater(RecordStore.ReadRecord(1, AppData.RES_SUGOROKU_LAND));
        Picture = Image.Load(archive.GetData($"{map}.png"));
        var lines = new StringArrayStream(StringUtil.LoadStringArray(archive, $"{map}.txt"));
        var corner = lines.GetStringArrayStream();
        (X, Y) = (corner.GetInt(), corner.GetInt());
        var things = new List<Thing>();
        while (lines.IsRead())
        {
            var thing = lines.GetStringArrayStream();
            things.Add(new(thing.GetInt(), thing.GetInt(), thing.GetInt()));
        }
        Things = [.. things];
    }

    /// <summary>The upper left corner of the picture.</summary>
    public int X { get; }

    public int Y { get; }

    public Image Picture { get; }

    /// <summary>What stands there, from the back to the front.</summary>
    public Thing[] Things { get; }

    /// <summary>The landscape of a board. Only the last one is kept.</summary>
    public static BoardLandscape Of(SugorokuMapModel board)
    {
        ref var last = ref AppData.GetInstance().boardLand_;
        if (last?.map_ != board.mapID_)
        {
            last?.Picture.Dispose();
            last = new(board.mapID_);
        }
        return last;
    }

    /// <param name="Kind">By its place in the table of scenery.</param>
    public readonly record struct Thing(int Kind, int X, int Y);
}
