namespace ext.util;

/// <summary>
/// A list that is emptied and filled again many times over. Its places stay, so that only its largest filling
/// takes memory.
/// </summary>
public class CacheArray<T> where T : class
{
    private T?[] items_ = [];

    /// <summary>The number of places in use until now.</summary>
    private int places_;

    public int count_;

    /// <summary>All places. Those from <see cref="count_"/> on are empty or hold what <see cref="Reset"/> left there.</summary>
    public IReadOnlyList<T?> array_ => new ArraySegment<T?>(items_, 0, places_);

    public int Count => count_;

    public T this[int index]
    {
        get => items_[index]!;
        set => items_[index] = value;
    }

    public int Size() => count_;

    public void Add(T obj)
    {
        if (count_ == places_)
        {
            AddPlace();
        }
        items_[count_++] = obj;
    }

    public void AddElement(T obj) => Add(obj);

    public T ElementAt(int index) => index < count_ ? items_[index]! : throw new IndexOutOfRangeException("array out ");

    public T FirstElement() => ElementAt(0);

    public void SetElementAt(T obj, int index) => items_[index] = obj;

    public void InsertElementAt(T obj, int index)
    {
        if (count_ == places_ || items_[places_ - 1] != null)
        {
            AddPlace();
        }
        Array.Copy(items_, index, items_, index + 1, places_ - 1 - index);
        items_[index] = obj;
        count_++;
    }

    public void RemoveElementAt(int index)
    {
        if (index < count_)
        {
            items_[index] = null;
            count_--;
            Sort();
        }
    }

    /// <summary>Removes the first element equal to this one.</summary>
    public void RemoveElement(T obj)
    {
        var index = Array.IndexOf(items_, obj, 0, count_);
        if (index >= 0)
        {
            RemoveElementAt(index);
        }
    }

    /// <summary>Empties the list. With <paramref name="func"/>, which each element is given, they stay in their places.</summary>
    public void Reset(Action<T>? func = null)
    {
        if (func == null)
        {
            RemoveAllElements();
            return;
        }
        foreach (T? element in array_)
        {
            if (element != null)
            {
                func(element);
            }
        }
        count_ = 0;
    }

    /// <summary>Empties all places.</summary>
    public void RemoveAllElements()
    {
        Array.Clear(items_, 0, places_);
        count_ = 0;
    }

    /// <summary>Moves the elements together at the front, in their order.</summary>
    public void Sort()
    {
        var front = 0;
        for (var i = 0; i < places_; i++)
        {
            if (items_[i] is { } element)
            {
                if (i != front)
                {
                    (items_[i], items_[front]) = (null, element);
                }
                front++;
            }
        }
    }

    /// <summary>Walks the elements without allocating. They may change meanwhile.</summary>
    public Enumerator GetEnumerator() => new(this);

    /// <summary>A new list of all places, empty ones too.</summary>
    public Vector<T> ToVector()
    {
        var copy = new Vector<T>();
        foreach (T? element in array_)
        {
            copy.AddElement(element!);
        }
        return copy;
    }

    private void AddPlace()
    {
        if (places_ == items_.Length)
        {
            Array.Resize(ref items_, Math.Max(4, 2 * places_));
        }
        places_++;
    }

    public struct Enumerator(CacheArray<T> list)
    {
        private int index_ = -1;

        public readonly T Current => list.items_[index_]!;

        public bool MoveNext() => ++index_ < list.count_;
    }
}
