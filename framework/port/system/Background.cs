namespace zanvo.vexa.util;

/// <summary>Work that other threads do while the game goes on.</summary>
public static class Background
{
    /// <summary>Called by each worker before he begins and when he is done. Tests hold him up there, as a slow disk or a far server does.</summary>
    public static Action Delay { get; set; }

    public static Task Run(Action work) => Task.Run(() => Do(work));

    public static Task<T> Run<T>(Func<T> work) => Task.Run(() =>
    {
        T result = default;
        Do(() => result = work());
        return result;
    });

    /// <summary>For who is a worker already.</summary>
    public static void Do(Action work)
    {
        Delay?.Invoke();
        try
        {
            work();
        }
        finally
        {
            Delay?.Invoke();
        }
    }
}
