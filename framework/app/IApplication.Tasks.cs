using System.Collections.Concurrent;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>The UI thread and what other threads ask it to do.</summary>
public abstract partial class IApplication
{
    /// <summary>How often a waiting worker looks whether the program is ending, in milliseconds.</summary>
    private const int INTERVAL = 50;

    private readonly ConcurrentQueue<Action> uiMethodTasks_ = new();
    private readonly AutoResetEvent taskCame_ = new(false);
    private readonly Queue<Action> updateMethodTasks_ = new();
    private readonly Handler handler_ = new();
    private JThread uiThread_;
    private bool update_;
    private volatile bool isHurried_;

    /// <summary>Runs things later.</summary>
    public Handler GetHandler() => handler_;

    public bool CheckUiThread() => JThread.IsCurrentThread(uiThread_);

    /// <summary>Runs something on the UI thread: now if this is it, else when it comes to it.</summary>
    /// <param name="wait">Waits for it and gets its failure, if any.</param>
    public void RunOnUiThread(Action method, bool wait)
    {
        if (wait)
        {
            RunOnUiThread(() =>
            {
                method();
                return true;
            });
        }
        else if (CheckUiThread())
        {
            Try(method);
        }
        else
        {
            Post(() => Try(method));
        }
    }

    /// <summary>Gets something from the UI thread and waits for it.</summary>
    public T RunOnUiThread<T>(Func<T> method)
    {
        if (CheckUiThread())
        {
            return method();
        }
        var done = new TaskCompletionSource<T>();
        Post(() =>
        {
            try
            {
                done.SetResult(method());
            }
            catch (Exception e)
            {
                done.SetException(e);
            }
        });
        while (Task.WaitAny([done.Task], INTERVAL) < 0)
        {
            JThread.Sleep(0);
        }
        return done.Task.GetAwaiter().GetResult();
    }

    /// <summary>Runs something now if the forms are being updated, else before they are the next time. For the UI thread.</summary>
    public void RunOnUpdate(Action method)
    {
        if (update_)
        {
            method();
        }
        else
        {
            updateMethodTasks_.Enqueue(method);
        }
    }

    /// <summary>Waits until a condition holds. The UI thread goes on serving the others meanwhile.</summary>
    /// <param name="interval">Between two questions, in milliseconds.</param>
    /// <param name="timeout">0 for no limit.</param>
    /// <returns>False when the time was up.</returns>
    public bool Wait(Func<bool> condition, int interval, long timeout)
    {
        long begin = Machine.Clock.Monotonic;
        while (!condition())
        {
            if (timeout > 0 && Machine.Clock.Monotonic - begin > timeout)
            {
                return false;
            }
            if (CheckUiThread())
            {
                ExecuteUIMethods();
                Canvas.GetInstance().GetSurfaceManager()?.AdjustSurfaceLayout();
            }
            JThread.Sleep(interval);
        }
        return true;
    }

    /// <summary>Lets the next frame come at once, since something has ended that a form waits for. Any thread may ask.</summary>
    public void HurryFrame()
    {
        isHurried_ = true;
        taskCame_.Set();
    }

    private void Post(Action method)
    {
        uiMethodTasks_.Enqueue(method);
        taskCame_.Set();
    }

    private void ExecuteUIMethods()
    {
        while (uiMethodTasks_.TryDequeue(out var method))
        {
            method();
        }
    }

    /// <summary>Runs tasks as soon as they come, so that workers who load much don't wait a frame for every step. Ends early when the frame is hurried.</summary>
    private void WaitForUIMethods(int milliseconds)
    {
        long end = Environment.TickCount64 + milliseconds;
        for (int left = milliseconds; left > 0 && !isHurried_ && taskCame_.WaitOne(left); left = (int)(end - Environment.TickCount64))
        {
            ExecuteUIMethods();
        }
    }

    /// <summary>A failure ends it; what is left runs in the next frame.</summary>
    private void ExecuteUpdateMethods()
    {
        while (updateMethodTasks_.TryDequeue(out var method))
        {
            method();
        }
    }
}
