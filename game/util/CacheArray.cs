using System.Runtime.InteropServices;

namespace ext.util;

/// <summary>
/// A list that is emptied and filled again many times over. Its places stay, so that only its largest filling
/// takes memory.
/// </summary>
public class CacheArray<T> where T : class
{
    /// <summary>All places. Those from <see cref="count_"/> on are empty or hold what <see cref="Reset"/> left there.</summary>
    public readonly List<T?> array_ = [];

    public int count_;

    public int Count => count_;

    public T this[int index]
    {
        get => array_[index]!;
        set => array_[index] = value;
    }

    public int Size() => count_;

    public void Add(T obj)
    {
        if (count_ < array_.Count)
        {
            array_[count_] = obj;
        }
        else
        {
            array_.Add(obj);
        }
        count_++;
    }

    public void AddElement(T obj) => Add(obj);

    public T ElementAt(int index) => index < count_ ? array_[index]! : throw new IndexOutOfRangeException("array out ");

    public T FirstElement() => ElementAt(0);

    public void SetElementAt(T obj, int index) => array_[index] = obj;

    public void InsertElementAt(T obj, int index)
    {
        if (count_ < array_.Count && array_[^1] == null)
        {
            array_.RemoveAt(array_.Count - 1);
        }
        array_.Insert(index, obj);
        count_++;
    }

    public void RemoveElementAt(int index)
    {
        if (index < count_)
        {
            array_[index] = null;
            count_--;
            Sort();
        }
    }

    /// <summary>Removes the first element equal to this one.</summary>
    public void RemoveElement(T obj)
    {
        var index = array_.IndexOf(obj, 0, count_);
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
        CollectionsMarshal.AsSpan(array_).Clear();
        count_ = 0;
    }

    /// <summary>Moves the elements together at the front, in their order.</summary>
    public void Sort()
    {
        var front = 0;
        for (var i = 0; i < array_.Count; i++)
        {
            if (array_[i] is { } element)
            {
                (array_[i], array_[front++]) = (null, element);
            }
        }
    }

    /// <summary>Walks the elements without allocating. They may change meanwhile.</summary>
    public Enumerator GetEnumerator() => new(this);

    /// <summary>A new list of all places, empty ones too.</summary>
    public Vector<T> ToVector()
    {
        var copy = new Vector<T>();
        array_.ForEach(element => copy.AddElement(element!));
        return copy;
    }

    public struct Enumerator(CacheArray<T> list)
    {
        private int index_ = -1;

        public readonly T Current => list.array_[index_]!;

        public bool MoveNext() => ++index_ < list.count_;
    }
}
