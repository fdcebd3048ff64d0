using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Runs things on the UI thread later. Any thread may post them.</summary>
public sealed class Handler
{
    private readonly PriorityQueue<Action, long> posts_ = new();

    /// <summary>Runs something in the first frame after some milliseconds.</summary>
    public void PostDelayed(Action callback, long delayMillis)
    {
        lock (posts_)
        {
            posts_.Enqueue(callback, Machine.Clock.Monotonic + delayMillis);
        }
    }

    /// <summary>Runs what is due.</summary>
    internal void Update()
    {
        while (TakeDue() is { } callback)
        {
            IApplication.GetCurrentApp().RunOnUiThread(callback, false);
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
