namespace zanvo.vexa.util;

/// <summary>The process and its memory.</summary>
public sealed class JRuntime
{
    private static readonly JRuntime instance = new();

    private JRuntime()
    {
    }

    public static JRuntime GetRuntime() => instance;

    public void Exit(int status) => Environment.Exit(status);

    /// <summary>Bytes of the managed heap, used or not.</summary>
    public long TotalMemory() => GC.GetGCMemoryInfo().TotalCommittedBytes;

    public long FreeMemory() => Math.Max(TotalMemory() - GC.GetTotalMemory(false), 0);

    /// <summary>Collects the youngest objects only, which is quick.</summary>
    public void Gc() => GC.Collect(0);
}
