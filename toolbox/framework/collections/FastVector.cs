using System.Collections;

namespace zanvo.vexa.util;

/// <summary>
/// A bare list for inner loops: callers may read <see cref="elementData"/> directly, no index is checked against the
/// count, and the searches ending in Fast look for the very same object.
/// </summary>
public class FastVector<T> : IEnumerable<T>
{
    /// <summary>The storage; null until the list first grows. Slots from <see cref="elementCount"/> on may hold old elements.</summary>
    public T[] elementData;

    public int elementCount;

    private readonly int capacityIncrement = 2;

    public FastVector()
    {
    }

    public FastVector(int initialCapacity)
    {
        if (initialCapacity > 0)
        {
            elementData = new T[initialCapacity];
        }
    }

    public FastVector(int initialCapacity, int capacityIncrement) : this(initialCapacity)
    {
        this.capacityIncrement = capacityIncrement;
    }

    public int Size() => elementCount;

    public bool IsEmpty() => elementCount == 0;

    public int Capacity() => elementData?.Length ?? 0;

    public T ElementAt(int index) => elementData[index];

    public T FirstElement() => elementData[0];

    public T LastElement() => elementData[elementCount - 1];

    public void AddElement(T obj)
    {
        GrowIfFull();
        elementData[elementCount++] = obj;
    }

    public void Add(T obj) => AddElement(obj);

    public void InsertElementAt(T obj, int index)
    {
        GrowIfFull();
        Array.Copy(elementData, index, elementData, index + 1, elementCount - index);
        elementData[index] = obj;
        elementCount++;
    }

    public void SetElementAt(T obj, int index) => elementData[index] = obj;

    public void CopyInto(T[] anArray) => elementData.AsSpan(0, elementCount).CopyTo(anArray);

    public bool Contains(T elem) => IndexOf(elem) >= 0;

    public int IndexOf(T elem) => IndexOf(elem, 0);

    public int IndexOf(T elem, int index)
    {
        for (int i = index; i < elementCount; i++)
        {
            if (Equals(elem, elementData[i]))
            {
                return i;
            }
        }
        return -1;
    }

    public int LastIndexOf(T elem) => LastIndexOf(elem, elementCount - 1);

    public int LastIndexOf(T elem, int index)
    {
        while (index >= 0 && !Equals(elem, elementData[index]))
        {
            index--;
        }
        return Math.Max(index, -1);
    }

    public bool ContainsFast(T elem) => IndexOfFast(elem) >= 0;

    public int IndexOfFast(T elem) => IndexOfFast(elem, 0);

    public int IndexOfFast(T elem, int index)
    {
        for (int i = index; i < elementCount; i++)
        {
            if (ReferenceEquals(elem, elementData[i]))
            {
                return i;
            }
        }
        return -1;
    }

    public int LastIndexOfFast(T elem) => LastIndexOfFast(elem, elementCount - 1);

    public int LastIndexOfFast(T elem, int index)
    {
        while (index >= 0 && !ReferenceEquals(elem, elementData[index]))
        {
            index--;
        }
        return Math.Max(index, -1);
    }

    public bool RemoveElement(T obj) => RemoveFound(IndexOf(obj));

    public bool Remove(T obj) => RemoveFound(IndexOf(obj));

    public bool RemoveElementFast(T obj) => RemoveFound(IndexOfFast(obj));

    public void RemoveElementAt(int index)
    {
        elementData[index] = default;
        elementCount--;
        Array.Copy(elementData, index + 1, elementData, index, elementCount - index);
    }

    public void Remove(int index) => RemoveElementAt(index);

    /// <summary>Empties the list and drops its storage.</summary>
    public void RemoveAllElements()
    {
        elementData = null;
        elementCount = 0;
    }

    public void RemoveAll() => RemoveAllElements();

    public void Clear() => RemoveAllElements();

    /// <summary>Empties the list but keeps the storage and what it refers to, for lists that are filled anew every frame.</summary>
    public void RemoveAllElementsKeep() => elementCount = 0;

    public void SetSize(int newSize)
    {
        if (newSize > Capacity() || newSize < elementCount)
        {
            Array.Resize(ref elementData, newSize);
        }
        elementCount = newSize;
    }

    /// <summary>Does nothing: the list grows only as it is filled.</summary>
    public void EnsureCapacity(int minCapacity)
    {
    }

    public void TrimToSize()
    {
        if (elementCount == 0)
        {
            elementData = null;
        }
        else
        {
            Array.Resize(ref elementData, elementCount);
        }
    }

    public override string ToString() => $"{base.ToString()}:size={Capacity()}";

    public Span<T>.Enumerator GetEnumerator() => elementData.AsSpan(0, elementCount).GetEnumerator();

    IEnumerator<T> IEnumerable<T>.GetEnumerator()
    {
        for (int i = 0; i < elementCount; i++)
        {
            yield return elementData[i];
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => ((IEnumerable<T>)this).GetEnumerator();

    private bool RemoveFound(int index)
    {
        if (index < 0)
        {
            return false;
        }
        RemoveElementAt(index);
        return true;
    }

    private void GrowIfFull()
    {
        if (elementCount == Capacity())
        {
            Array.Resize(ref elementData, elementCount + capacityIncrement);
        }
    }
}

/// <summary>A <see cref="FastVector{T}"/> of anything.</summary>
public class FastVector : FastVector<object>
{
}
