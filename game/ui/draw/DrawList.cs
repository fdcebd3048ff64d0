namespace main;

/// <summary>What stands on a map in one frame, sorted from the back to the front. Its storage stays from frame to frame.</summary>
internal sealed class DrawList
{
    private Entry[] entries_ = new Entry[256];

    /// <summary>The depth of each entry above its index, so that of two at one depth the first is drawn first.</summary>
    private long[] order_ = new long[256];

    public int Count { get; private set; }

    /// <summary>The entry at a place in the order.</summary>
    public ref readonly Entry this[int place] => ref entries_[(int)order_[place]];

    public void Add(int depth, in Entry entry)
    {
        if (Count == entries_.Length)
        {
            Array.Resize(ref entries_, 2 * Count);
            Array.Resize(ref order_, 2 * Count);
        }
        entries_[Count] = entry;
        order_[Count] = (long)depth << 32 | (uint)Count;
        Count++;
    }

    public void Sort() => Array.Sort(order_, 0, Count);

    public void Clear()
    {
        Array.Clear(entries_, 0, Count);
        Count = 0;
    }

    /// <summary>One thing to draw. What its numbers mean depends on its type.</summary>
    public readonly record struct Entry(int Type, int Seb, int Frame, int Layer, int X, int Y, int Value, object? Object, bool Lit, int Alpha = 255);
}
