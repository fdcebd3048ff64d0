namespace zanvo.vexa.util;

/// <summary>Loads sets of pictures and sounds one after the other, each only if it isn't there yet.</summary>
public sealed class ResourceLoader
{
    private readonly Queue<Action> tasks_ = new();
    private int count_;

    /// <summary>Queues a folder.</summary>
    /// <param name="field">Holds the set, or null as long as it isn't loaded.</param>
    public void Add(Func<ResourceManager> field, Action<ResourceManager> keep, string resName) =>
        Add(field, keep, new ResourceManager(), set => set.Load(resName));

    /// <summary>Queues a record of the program's own store.</summary>
    public void Add(Func<ResourceManager> field, Action<ResourceManager> keep, int resRecord, ResourceManager res = null) =>
        Add(field, keep, res ?? new ResourceManager(), set => set.Load(1, resRecord, 0));

    /// <summary>Loads the next set; false when none is left.</summary>
    public bool Next()
    {
        if (!tasks_.TryDequeue(out var task))
        {
            return false;
        }
        task();
        return true;
    }

    /// <summary>How much is loaded, in percent.</summary>
    public int GetProgress() => count_ == 0 ? 100 : (count_ - tasks_.Count) * 100 / count_;

    private void Add(Func<ResourceManager> field, Action<ResourceManager> keep, ResourceManager set, Action<ResourceManager> load)
    {
        count_++;
        tasks_.Enqueue(() =>
        {
            if (field() == null)
            {
                load(set);
                keep(set);
            }
        });
    }
}
