namespace Noren.Host;

/// <summary>
/// .NET lets its heap double before it looks for garbage in all of it. Here that happens in the background as soon as it has grown by a piece of
/// music and a few screens.
/// </summary>
internal sealed class ManagedHeap
{
    private const long Growth = 32 << 20;

    /// <summary>In milliseconds.</summary>
    private const int Interval = 1000;

    private long least = long.MaxValue, next;

    /// <summary>Called in every frame.</summary>
    public void Watch()
    {
        long now = Environment.TickCount64;
        if (now >= next)
        {
            next = now + Interval;
            if (HasGrown(GC.GetTotalMemory(false)))
            {
                GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
            }
        }
    }

    /// <summary>Once for each growth: if all of it is in use, looking for garbage again wouldn't help.</summary>
    internal bool HasGrown(long size)
    {
        least = Math.Min(least, size);
        bool grown = size > least + Growth;
        least = grown ? size : least;
        return grown;
    }
}
