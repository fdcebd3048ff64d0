namespace ext.util;

/// <summary>Things that stand on a floor, from the back to the front. Of two at the same depth the one added first is behind.</summary>
public sealed class DepthOrder<T>
{
    private readonly List<(int Depth, T Thing)> things_ = [];

    public int Count => things_.Count;

    public T this[int index] => things_[index].Thing;

    public void Clear() => things_.Clear();

    public void Add(int depth, T thing)
    {
        int place = things_.Count;
        while (place > 0 && things_[place - 1].Depth > depth)
        {
            place--;
        }
        things_.Insert(place, (depth, thing));
    }
}
