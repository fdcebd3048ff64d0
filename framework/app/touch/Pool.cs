namespace zanvo.vexa.surface;

/// <summary>Something that a <see cref="Pool{T}"/> hands out.</summary>
internal interface IPooled
{
    /// <summary>Not to be handed out again, although the pool was refilled.</summary>
    bool InUse { get; set; }
}

/// <summary>Hands out the same objects in every frame, so that a steady frame allocates none.</summary>
internal sealed class Pool<T> where T : class, IPooled, new()
{
    private readonly List<T> items_ = [];
    private int next_;

    public T Take()
    {
        while (next_ < items_.Count && items_[next_].InUse)
        {
            next_++;
        }
        if (next_ == items_.Count)
        {
            items_.Add(new T());
        }
        return items_[next_++];
    }

    /// <summary>Takes everything back. What is still needed has to be marked as in use right after.</summary>
    public void Refill()
    {
        next_ = 0;
        foreach (var item in items_)
        {
            item.InUse = false;
        }
    }
}
