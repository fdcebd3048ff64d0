using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Runs things on the UI thread later. Any thread may post them.</summary>
public sealed class Handler
{
    private readonly PriorityQueue<Action, long> posts_ = new();

    /// <summary>Runs something on the UI thread: at once if this is it.</summary>
    public void Post(Action callback) => IApplication.GetCurrentApp().RunOnUiThread(callback, false);

    /// <summary>Runs something in the first frame after some milliseconds.</summary>
    public void PostDelayed(Action callback, long delayMillis)
    {
        lock (posts_)
        {
            posts_.Enqueue(callback, Machine.Clock.Monotonic + delayMillis);
        }
    }

    /// <summary>Runs something in the first frame after a time of <see cref="JSystem.CurrentTimeMillis"/>.</summary>
    public void PostAtTime(Action callback, long uptimeMillis) => PostDelayed(callback, uptimeMillis - JSystem.CurrentTimeMillis());

    /// <summary>Runs what is due.</summary>
    internal void Update()
    {
        while (TakeDue() is { } callback)
        {
            Post(callback);
        }
    }

    private Action TakeDue()
    {
        lock (posts_)
        {
            return posts_.TryPeek(out _, out long time) && time <= Machine.Clock.Monotonic ? posts_.Dequeue() : null;
        }
    }
}
