using Noren.Host;

namespace zanvo.vexa.util;

/// <summary>
/// A background thread. All of them end in their next <see cref="Sleep"/> once the program is ending,
/// and a failure that leaves one is logged and harms nothing else.
/// </summary>
public sealed class JThread
{
    public const int NORM_PRIORITY = 0;
    public const int MAX_PRIORITY = 1;
    public const int MIN_PRIORITY = 2;

    /// <summary>Set once, when the program ends: it tells all workers to end in their next sleep.</summary>
    public static volatile bool abort_;

    [ThreadStatic]
    private static JThread current_;

    [ThreadStatic]
    private static bool isWorker_;

    private readonly Thread thread_;
    private int priority_ = NORM_PRIORITY;

    public JThread()
    {
    }

    public JThread(JRunnable target) : this(target.Run)
    {
    }

    public JThread(Action start) => thread_ = new Thread(() => Run(start)) { IsBackground = true };

    private JThread(Thread thread) => thread_ = thread;

    public static bool operator ==(JThread a, JThread b) => a is null ? b is null : a.Equals(b);

    public static bool operator !=(JThread a, JThread b) => !(a == b);

    /// <summary>Sleeps; a worker doesn't return from it when the program is ending.</summary>
    public static void Sleep(long millis)
    {
        Machine.Clock.Sleep((int)millis);
        if (abort_ && isWorker_)
        {
            throw new ThreadEndException();
        }
    }

    public static void Yield() => Sleep(0);

    public static JThread CurrentThread() => current_ ??= new JThread(Thread.CurrentThread);

    public static bool IsCurrentThread(JThread thread) => thread?.thread_ == Thread.CurrentThread;

    public void Start() => thread_?.Start();

    /// <summary>Wakes the thread from a sleep or a wait with a <see cref="ThreadInterruptedException"/>.</summary>
    public void Interrupt() => thread_?.Interrupt();

    public int GetPriority() => priority_;

    public void SetPriority(int newPriority)
    {
        priority_ = newPriority;
        if (thread_ != null)
        {
            thread_.Priority = newPriority switch
            {
                NORM_PRIORITY => ThreadPriority.Normal,
                MAX_PRIORITY => ThreadPriority.Highest,
                MIN_PRIORITY => ThreadPriority.Lowest,
                _ => thread_.Priority,
            };
        }
    }

    public override bool Equals(object obj) =>
        ReferenceEquals(this, obj) || (thread_ != null && thread_ == ((obj as JThread)?.thread_ ?? obj as Thread));

    public override int GetHashCode() => thread_?.GetHashCode() ?? 0;

    private void Run(Action start)
    {
        current_ = this;
        isWorker_ = true;
        try
        {
            Background.Do(start);
        }
        catch (ThreadEndException)
        {
        }
        catch (Exception e)
        {
            Log.Error("A worker failed", e);
        }
    }
}
