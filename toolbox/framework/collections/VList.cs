namespace zanvo.vexa.util;

/// <summary>The platform's list with the names of <see cref="Vector{T}"/>. Unlike that one it is strict about its ends.</summary>
public class VList<T> : List<T>
{
    public VList()
    {
    }

    public VList(int initialCapacity) : base(initialCapacity)
    {
    }

    /// <param name="capacityIncrement">Taken for the sake of callers; the list grows as it likes.</param>
    public VList(int initialCapacity, int capacityIncrement) : base(initialCapacity) => _ = capacityIncrement;

    public VList(IEnumerable<T> list) : base(list)
    {
    }

    public int Size() => Count;

    public bool IsEmpty() => Count == 0;

    public T Get(int index) => this[index];

    public T ElementAt(int index) => this[index];

    public T FirstElement() => this[0];

    public T LastElement() => this[Count - 1];

    public void AddElement(T obj) => Add(obj);

    public void InsertElementAt(T obj, int index) => Insert(index, obj);

    public void Set(T obj, int index) => this[index] = obj;

    public void SetElementAt(T obj, int index) => this[index] = obj;

    public bool RemoveElement(T obj) => base.Remove(obj);

    public void Remove(int index) => RemoveAt(index);

    public void RemoveElementAt(int index) => RemoveAt(index);

    public void RemoveAllElements() => Clear();
}
