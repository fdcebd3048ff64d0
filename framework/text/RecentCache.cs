using System.Diagnostics.CodeAnalysis;

namespace zanvo.vexa.util;

/// <summary>Remembers at least the <paramref name="size"/> entries used last and at most twice as many. For all threads.</summary>
public sealed class RecentCache<TKey, TValue>(int size)
{
    private readonly Lock padlock_ = new();
    private Dictionary<TKey, TValue> recent_ = [], older_ = [];

    public bool TryGet(TKey key, [MaybeNullWhen(false)] out TValue value)
    {
        lock (padlock_)
        {
            if (recent_.TryGetValue(key, out value))
            {
                return true;
            }
            if (older_.Remove(key, out value))
            {
                Insert(key, value);
                return true;
            }
            return false;
        }
    }

    public TValue Add(TKey key, TValue value)
    {
        lock (padlock_)
        {
            Insert(key, value);
        }
        return value;
    }

    public void Clear()
    {
        lock (padlock_)
        {
            recent_.Clear();
            older_.Clear();
        }
    }

    private void Insert(TKey key, TValue value)
    {
        if (recent_.Count >= size)
        {
            (recent_, older_) = (older_, recent_);
            recent_.Clear();
        }
        recent_[key] = value;
    }
}
