using System.Collections;

namespace zanvo.vexa.util;

/// <summary>
/// The growable list of nearly all game code. Its storage is untyped, so that a typed list and an untyped one
/// can be two views of the same elements; lists are equal when they share their storage.
/// </summary>
public class Vector<T> : IVector, IEnumerable<T>
{
    private readonly VectorStorage list_;

    public Vector() : this(0)
    {
    }

    public Vector(int initialCapacity) : this(new VectorStorage(initialCapacity))
    {
    }

    private protected Vector(VectorStorage storage) => list_ = storage;

    public List<object> List => list_.Untyped;

    /// <summary>An untyped view of the same elements.</summary>
    public static implicit operator Vector(Vector<T> list) => new(list.list_);

    public static bool operator ==(Vector<T> a, IVector b) => a is null ? b is null : a.Equals(b);

    public static bool operator !=(Vector<T> a, IVector b) => !(a == b);

    public override bool Equals(object obj) => obj is IVector other && other.List == list_;

    public override int GetHashCode() => list_.GetHashCode();

    public override string ToString() => list_.ToString();

    public int Size() => list_.Count;

    public bool IsEmpty() => list_.Count == 0;

    public int Capacity() => list_.Capacity;

    public T ElementAt(int index) => Typed(list_[index]);

    public T Get(int index) => Typed(list_[index]);

    /// <summary>The first element; null when there is none.</summary>
    public T FirstElement() => list_.Count == 0 ? default : Typed(list_[0]);

    /// <summary>The last element; null when there is none.</summary>
    public T LastElement() => list_.Count == 0 ? default : Typed(list_[^1]);

    public void AddElement(T obj) => list_.Add(obj);

    public void Add(T obj) => list_.Add(obj);

    public void Add(int index, T obj) => list_.Insert(index, obj);

    public void InsertElementAt(T obj, int index) => list_.Insert(index, obj);

    public void SetElementAt(T obj, int index) => list_[index] = obj;

    public void Set(T obj, int index) => list_[index] = obj;

    public bool Contains(T elem) => list_.Contains(elem);

    public int IndexOf(T elem) => list_.IndexOf(elem);

    public int IndexOf(T elem, int index) => list_.IndexOf(elem, index);

    public int LastIndexOf(T elem) => list_.LastIndexOf(elem);

    /// <summary>Searches backwards from <paramref name="index"/>.</summary>
    public int LastIndexOf(T elem, int index)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, list_.Count);
        return list_.LastIndexOf(elem, index);
    }

    public bool RemoveElement(T obj) => list_.Remove(obj);

    public bool Remove(T obj) => list_.Remove(obj);

    public void RemoveElementAt(int index) => list_.RemoveAt(index);

    public void Remove(int index) => list_.RemoveAt(index);

    public void RemoveAllElements() => list_.Clear();

    public void Clear() => list_.Clear();

    /// <summary>Cuts the list, or fills it up with null.</summary>
    public void SetSize(int newSize)
    {
        if (newSize < list_.Count)
        {
            list_.RemoveRange(newSize, list_.Count - newSize);
        }
        while (list_.Count < newSize)
        {
            list_.Add(null);
        }
    }

    public void EnsureCapacity(int minCapacity) => list_.Capacity = Math.Max(list_.Capacity, minCapacity);

    public void TrimToSize() => list_.Capacity = list_.Count;

    public T[] ToArray()
    {
        var array = new T[list_.Count];
        CopyInto(array);
        return array;
    }

    /// <summary>Copies as many elements as <paramref name="anArray"/> can take.</summary>
    public void CopyInto(T[] anArray)
    {
        int count = Math.Min(anArray?.Length ?? 0, list_.Count);
        for (int i = 0; i < count; i++)
        {
            anArray[i] = Typed(list_[i]);
        }
    }

    public Enumerator GetEnumerator() => new(list_);

    IEnumerator<T> IEnumerable<T>.GetEnumerator()
    {
        foreach (object element in list_)
        {
            yield return Typed(element);
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => ((IEnumerable<T>)this).GetEnumerator();

    private T Typed(object element) => list_.As<T>(element);

    /// <summary>Walks the list without allocating; fails when the list changes meanwhile.</summary>
    public struct Enumerator
    {
        private readonly VectorStorage list_;
        private List<object>.Enumerator elements_;

        internal Enumerator(VectorStorage list) => (list_, elements_) = (list, list.GetEnumerator());

        public T Current => list_.As<T>(elements_.Current);

        public bool MoveNext() => elements_.MoveNext();
    }
}

/// <summary>A list of anything, often a view of a typed list.</summary>
public class Vector : Vector<object>
{
    public Vector()
    {
    }

    public Vector(int initialCapacity) : base(initialCapacity)
    {
    }

    internal Vector(VectorStorage storage) : base(storage)
    {
        _ = storage.Untyped;
    }
}
