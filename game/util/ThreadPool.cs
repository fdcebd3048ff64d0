namespace ext.util;

/// <summary>Work for other threads, which somebody waits for.</summary>
public static class ThreadPool
{
    /// <summary>Guards all of it, and tells who waits that something has ended.</summary>
    private static readonly object queueLock_ = new();

    private static readonly Queue<Action> list_ = [];
    private static int threadMax_ = Environment.ProcessorCount, workers_, pending_;
    private static Exception? exception_;

    /// <summary>Puts work at the end of the queue.</summary>
    public static void QueueThread(Action<object?> callback, object? state = null)
    {
        lock (queueLock_)
        {
            list_.Enqueue(() => Background.Do(() => callback(state)));
            pending_++;
            StartWorkers();
        }
    }

    /// <summary>How much isn't done yet.</summary>
    public static int GetWorkCount()
    {
        lock (queueLock_)
        {
            return pending_;
        }
    }

    /// <summary>Whether something isn't done yet. When all is, the first failure is raised, once.</summary>
    public static bool IsWork()
    {
        lock (queueLock_)
        {
            if (pending_ > 0)
            {
                return true;
            }
            var failure = exception_;
            exception_ = null;
            return failure == null ? false : throw new AggregateException(failure);
        }
    }

    /// <summary>Returns when all is done, as <see cref="IsWork"/> does.</summary>
    public static void Wait()
    {
        lock (queueLock_)
        {
            while (IsWork())
            {
                Monitor.Wait(queueLock_);
            }
        }
    }

    /// <summary>How many threads work at once.</summary>
    public static void SetThreadCount(int count)
    {
        lock (queueLock_)
        {
            threadMax_ = count;
            StartWorkers();
        }
    }

    public static void SetThreadMin() => SetThreadCount(1);

    public static void SetThreadMax() => SetThreadCount(Environment.ProcessorCount);

    private static void StartWorkers()
    {
        for (int queued = list_.Count; queued > 0 && workers_ < threadMax_; queued--)
        {
            workers_++;
            Task.Run(Work);
        }
    }

    private static void Work()
    {
        while (Next() is { } work)
        {
            Exception? failure = null;
            try
            {
                work();
            }
            catch (Exception e)
            {
                Log.Error("Work for another thread failed", e);
                failure = e;
            }
            lock (queueLock_)
            {
                pending_--;
                exception_ ??= failure;
                Monitor.PulseAll(queueLock_);
            }
        }
    }

    /// <summary>The next work, or null when this thread isn't needed any more.</summary>
    private static Action? Next()
    {
        lock (queueLock_)
        {
            if (workers_ <= threadMax_ && list_.TryDequeue(out var work))
            {
                return work;
            }
            workers_--;
            return null;
        }
    }
}
