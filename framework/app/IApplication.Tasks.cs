using System.Collections.Concurrent;
using System.Runtime.ExceptionServices;

namespace zanvo.vexa.ui;

/// <summary>The UI thread and what other threads ask it to do.</summary>
public abstract partial class IApplication
{
    private const string TASK_FAILED = "A task of the UI thread failed";

    private readonly ConcurrentQueue<MethodTask> uiMethodTasks_ = new();
    private readonly Queue<Action> updateMethodTasks_ = new();
    private readonly Handler handler_ = new();
    private JThread uiThread_;
    private bool update_;

    /// <summary>A call that another thread hands over, and perhaps waits for.</summary>
    private sealed class MethodTask(Action method)
    {
        /// <summary>How often a waiting thread looks whether the program is ending, in milliseconds.</summary>
        private const int INTERVAL = 50;

        private readonly ManualResetEventSlim finished_ = new();
        private ExceptionDispatchInfo error_;

        public void Run()
        {
            try
            {
                method();
            }
            catch (Exception e)
            {
                Log.Info(TASK_FAILED, e);
                error_ = ExceptionDispatchInfo.Capture(e);
            }
            finished_.Set();
        }

        public void Wait()
        {
            while (!finished_.Wait(INTERVAL))
            {
                JThread.Sleep(0);
            }
            error_?.Throw();
        }
    }

    /// <summary>Runs things later.</summary>
    public Handler GetHandler() => handler_;

    public bool CheckUiThread() => JThread.IsCurrentThread(uiThread_);

    /// <summary>Runs something on the UI thread: now if this is it, else when it comes to it.</summary>
    /// <param name="wait">Waits for it and gets its failure, if any.</param>
    public void RunOnUiThread(Action method, bool wait)
    {
        if (!CheckUiThread())
        {
            var task = new MethodTask(method);
            uiMethodTasks_.Enqueue(task);
            if (wait)
            {
                task.Wait();
            }
            return;
        }
        try
        {
            method();
        }
        catch (Exception e) when (!wait)
        {
            Log.Info(TASK_FAILED, e);
        }
    }

    /// <summary>Gets something from the UI thread and waits for it.</summary>
    public T RunOnUiThread<T>(Func<T> method)
    {
        T result = default;
        RunOnUiThread(() => { result = method(); }, true);
        return result;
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

    private void ExecuteUIMethods()
    {
        while (uiMethodTasks_.TryDequeue(out var task))
        {
            task.Run();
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
