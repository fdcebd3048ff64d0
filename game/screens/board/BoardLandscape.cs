namespace form;

/// <summary>The painted landscape of a board and what stands on it. All places are pixels of the board.</summary>
internal sealed class BoardLandscape
{
    private static BoardLandscape? last_;

    private readonly int map_;
    private readonly HashSet<(int, int)> wet_ = [];

    /// <summary>When these have been loaded anew, no earlier picture can be drawn any more.</summary>
    private readonly ResourceManager parts_ = AppData.GetInstance().resSugorokuParts_;

    private BoardLandscape(int map)
    {
        map_ = map;
        var archive = new JarInflater(RecordStore.ReadRecord(1, AppData.RES_SUGOROKU_LAND));
        Picture = Image.Load(archive.GetData($"{map}.png"));
        var lines = new StringArrayStream(StringUtil.LoadStringArray(archive, $"{map}.txt"));
        var corner = lines.GetStringArrayStream();
        (X, Y) = (corner.GetInt(), corner.GetInt());
        Rails = corner.IsRead() ? (corner.GetInt(), corner.GetInt(), corner.GetInt(), corner.GetInt()) : null;
        for (var squares = lines.GetStringArrayStream(); squares.IsRead();)
        {
            wet_.Add((squares.GetInt(), squares.GetInt()));
        }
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

    /// <summary>Where the railway comes from and where it ends; null without one.</summary>
    public (int X1, int Y1, int X2, int Y2)? Rails { get; }

    /// <summary>What stands there, from the back to the front.</summary>
    public Thing[] Things { get; }

    /// <summary>Whether there is water under a square.</summary>
    public bool IsWet(SugorokuChip square) => wet_.Contains((square.GetAX(), square.GetAY()));

    /// <summary>The landscape of a board. Only the last one is kept.</summary>
    public static BoardLandscape Of(SugorokuMapModel board)
    {
        if (last_?.map_ != board.mapID_ || last_.parts_ != AppData.GetInstance().resSugorokuParts_)
        {
            last_?.Picture.Dispose();
            last_ = new(board.mapID_);
        }
        return last_;
    }

    /// <param name="Kind">By its place in the table of scenery.</param>
    public readonly record struct Thing(int Kind, int X, int Y);
}
