namespace vxn.bsp;

/// <summary>Something with a place, which a <see cref="BspMap{T}"/> finds by it.</summary>
public interface IBspObject
{
    /// <summary>Fills in where the object is now; false when it is nowhere.</summary>
    bool GetBspRect(ref RectF rect);

    BspKey GetBspKey();

    /// <summary>The object keeps this for the map.</summary>
    void SetBspKey(BspKey key);
}

/// <summary>By this an object is found again in the map.</summary>
public sealed class BspKey(BspContents contents)
{
    internal readonly BspContents contents_ = contents;
}

/// <summary>An object in the map, and the cells in which it lies.</summary>
public sealed class BspContents(IBspObject contents, BspRange range)
{
    internal readonly IBspObject contents_ = contents;
    internal BspRange range_ = range;

    /// <summary>The object keeps its key when it leaves the map.</summary>
    internal bool isGone_;

    /// <summary>Whether the running query has it already.</summary>
    internal bool check_;
}

/// <summary>Columns and rows of cells, the last ones included; empty when an end lies before its beginning.</summary>
public readonly record struct BspRange(int X1, int Y1, int X2, int Y2)
{
    internal bool Contains(int x, int y) => X1 <= x && x <= X2 && Y1 <= y && y <= Y2;
}

/// <summary>
/// Finds what lies near a rectangle: every object that shares a cell with it. Whether they really touch is the caller's
/// question. The grid grows in all directions with what is added. Queries take no memory once their buffers have grown.
/// </summary>
public sealed class BspMap<T>(int width, int height) where T : IBspObject
{
    private const int CACHED_RESULTS = 10;

    private readonly List<T> list_ = [];
    private readonly T[][] results_ = new T[CACHED_RESULTS][];
    private List<BspContents>[][] nodes_ = [[[]]];

    /// <summary>How many columns and rows there are before column and row 0.</summary>
    private int offsetX_, offsetY_;

    private BspContents[] found_ = new BspContents[10];
    private T[] answer_ = new T[10];

    public int Count => list_.Count;

    public T this[int index] => list_[index];

    /// <summary>An object that is nowhere isn't added.</summary>
    public void Add(T contents)
    {
        if (RangeOf(contents) is { } range)
        {
            Expand(range);
            var record = new BspContents(contents, range);
            contents.SetBspKey(new(record));
            Register(record, range, default, false);
            list_.Add(contents);
        }
    }

    public void Remove(T contents)
    {
        if (contents.GetBspKey()?.contents_ is { isGone_: false } record)
        {
            Leave(record, default, false);
            record.isGone_ = true;
            list_.Remove(contents);
        }
    }

    /// <summary>Tells the map that an object has moved. Where it is nowhere now, it stays where it was.</summary>
    public void Update(T contents)
    {
        if (contents.GetBspKey()?.contents_ is not { isGone_: false } record)
        {
            Add(contents);
        }
        else if (RangeOf(contents) is { } range && range != record.range_)
        {
            Expand(range);
            Leave(record, range, true);
            Register(record, range, record.range_, true);
            record.range_ = range;
        }
    }

    /// <summary>Answers how many objects are near, which stand at the beginning of the list until the next query.</summary>
    public int GetRange(float x, float y, float width, float height, out T[] list)
    {
        int count = Collect(CellsOf(x, y, width, height));
        if (answer_.Length < count)
        {
            answer_ = new T[count];
        }
        for (int i = 0; i < count; i++)
        {
            found_[i].check_ = false;
            answer_[i] = (T)found_[i].contents_;
        }
        list = answer_;
        return count;
    }

    /// <summary>The objects that are near. Fewer than ten come in an array that the next query of as many uses again.</summary>
    public T[] GetRange(float x, float y, float width, float height)
    {
        int count = GetRange(x, y, width, height, out var near);
        var result = count < CACHED_RESULTS ? results_[count] ??= new T[count] : new T[count];
        Array.Copy(near, result, count);
        return result;
    }

    private static int CellOf(int place, int size) => place >= 0 ? place / size : -(-place / size) - 1;

    private BspRange? RangeOf(T contents)
    {
        var rect = default(RectF);
        return contents.GetBspRect(ref rect) ? CellsOf(rect.X, rect.Y, rect.Width, rect.Height) : null;
    }

    private BspRange CellsOf(float x, float y, float w, float h) =>
        new(CellOf((int)x, width), CellOf((int)y, height), CellOf((int)(x + w - 1), width), CellOf((int)(y + h - 1), height));

    private int Collect(BspRange range)
    {
        int count = 0;
        int bottom = Math.Min(range.Y2 + offsetY_, nodes_.Length - 1), right = Math.Min(range.X2 + offsetX_, nodes_[0].Length - 1);
        for (int row = Math.Max(0, range.Y1 + offsetY_); row <= bottom; row++)
        {
            for (int column = Math.Max(0, range.X1 + offsetX_); column <= right; column++)
            {
                foreach (var record in nodes_[row][column])
                {
                    if (!record.check_)
                    {
                        record.check_ = true;
                        if (count == found_.Length)
                        {
                            Array.Resize(ref found_, count * 2);
                        }
                        found_[count++] = record;
                    }
                }
            }
        }
        return count;
    }

    /// <summary>Enters an object in the cells of a range, but for those in which it is already.</summary>
    private void Register(BspContents record, BspRange range, BspRange known, bool knows)
    {
        for (int y = range.Y1; y <= range.Y2; y++)
        {
            for (int x = range.X1; x <= range.X2; x++)
            {
                if (!knows || !known.Contains(x, y))
                {
                    nodes_[y + offsetY_][x + offsetX_].Add(record);
                }
            }
        }
    }

    /// <summary>Strikes an object from its cells, but for those in which it stays.</summary>
    private void Leave(BspContents record, BspRange next, bool stays)
    {
        var range = record.range_;
        for (int y = range.Y1; y <= range.Y2; y++)
        {
            for (int x = range.X1; x <= range.X2; x++)
            {
                if (!stays || !next.Contains(x, y))
                {
                    nodes_[y + offsetY_][x + offsetX_].Remove(record);
                }
            }
        }
    }

    private void Expand(BspRange range)
    {
        int left = Math.Max(offsetX_, -range.X1), top = Math.Max(offsetY_, -range.Y1);
        int columns = left + Math.Max(nodes_[0].Length - offsetX_, range.X2 + 1), rows = top + Math.Max(nodes_.Length - offsetY_, range.Y2 + 1);
        if ((left, top, columns, rows) == (offsetX_, offsetY_, nodes_[0].Length, nodes_.Length))
        {
            return;
        }
        var grown = new List<BspContents>[rows][];
        for (int row = 0; row < rows; row++)
        {
            grown[row] = new List<BspContents>[columns];
            int oldRow = row - top + offsetY_;
            for (int column = 0; column < columns; column++)
            {
                int oldColumn = column - left + offsetX_;
                bool isOld = (uint)oldRow < nodes_.Length && (uint)oldColumn < nodes_[0].Length;
                grown[row][column] = isOld ? nodes_[oldRow][oldColumn] : [];
            }
        }
        (nodes_, offsetX_, offsetY_) = (grown, left, top);
    }
}
