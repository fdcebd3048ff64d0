namespace zanvo.vexa.util;

/// <summary>A place in a <see cref="FastLinkedList{T}"/>; it is its caller's only as long as it is in the list.</summary>
public sealed class FastLinkedListNode<T>
{
    public FastLinkedListNode()
    {
    }

    public FastLinkedListNode(T value) => Value = value;

    public T Value { get; set; }

    public FastLinkedListNode<T> Next { get; internal set; }

    public FastLinkedListNode<T> Previous { get; internal set; }
}

/// <summary>A linked list that uses its removed nodes again, the latest first, so that it takes no memory once it has grown.</summary>
public sealed class FastLinkedList<T>
{
    public const int EXPAND = 50;

    private const int FIRST_SIZE = 10;

    public FastLinkedListNode<T> First, Last;

    /// <summary>Every node there ever was, and those that wait for their next value.</summary>
    private FastLinkedListNode<T>[] buf_ = [], invalidList_ = new FastLinkedListNode<T>[FIRST_SIZE];
    private int bufIndex_, invalidListNum_, count_;

    public FastLinkedList() => Grow(FIRST_SIZE);

    public int Count => count_;

    /// <summary>All nodes are free again, in the order in which they were made.</summary>
    public void Clear()
    {
        (bufIndex_, invalidListNum_, count_) = (0, 0, 0);
        (First, Last) = (null, null);
    }

    public FastLinkedListNode<T> AddFirst(T value) => Link(null, Add(value), First);

    public FastLinkedListNode<T> AddLast(T value) => Link(Last, Add(value), null);

    /// <param name="node">Null for the end.</param>
    public FastLinkedListNode<T> AddAfter(FastLinkedListNode<T> node, T value) =>
        node == null || count_ == 0 ? AddLast(value) : Link(node, Add(value), node.Next);

    /// <param name="node">Null for the beginning.</param>
    public FastLinkedListNode<T> AddBefore(FastLinkedListNode<T> node, T value) =>
        node == null || count_ == 0 ? AddFirst(value) : Link(node.Previous, Add(value), node);

    /// <summary>A walk may remove the node on which it stands and go on with its next one.</summary>
    public void Remove(FastLinkedListNode<T> node)
    {
        if (node == null)
        {
            return;
        }
        if (node.Previous != null)
        {
            node.Previous.Next = node.Next;
        }
        if (node.Next != null)
        {
            node.Next.Previous = node.Previous;
        }
        First = node == First ? node.Next : First;
        Last = node == Last ? node.Previous : Last;
        if (invalidListNum_ == invalidList_.Length)
        {
            Array.Resize(ref invalidList_, invalidListNum_ + EXPAND);
        }
        invalidList_[invalidListNum_++] = node;
        count_--;
    }

    public void RemoveFirst() => Remove(First);

    public void RemoveLast() => Remove(Last);

    public FastLinkedListNode<T> Find(T value)
    {
        var node = First;
        while (node != null && !EqualityComparer<T>.Default.Equals(node.Value, value))
        {
            node = node.Next;
        }
        return node;
    }

    public FastLinkedListNode<T> FindLast(T value)
    {
        var node = Last;
        while (node != null && !EqualityComparer<T>.Default.Equals(node.Value, value))
        {
            node = node.Previous;
        }
        return node;
    }

    private FastLinkedListNode<T> Add(T value)
    {
        if (invalidListNum_ == 0 && bufIndex_ == buf_.Length)
        {
            Grow(EXPAND);
        }
        var node = invalidListNum_ > 0 ? invalidList_[--invalidListNum_] : buf_[bufIndex_++];
        node.Value = value;
        count_++;
        return node;
    }

    private FastLinkedListNode<T> Link(FastLinkedListNode<T> before, FastLinkedListNode<T> node, FastLinkedListNode<T> after)
    {
        (node.Previous, node.Next) = (before, after);
        if (before == null)
        {
            First = node;
        }
        else
        {
            before.Next = node;
        }
        if (after == null)
        {
            Last = node;
        }
        else
        {
            after.Previous = node;
        }
        return node;
    }

    private void Grow(int more)
    {
        int from = buf_.Length;
        Array.Resize(ref buf_, from + more);
        for (int i = from; i < buf_.Length; i++)
        {
            buf_[i] = new();
        }
    }
}
