namespace Noren.Host;
public static class Tr
{
    private static readonly System.Text.StringBuilder b = new();
    public static double Now => (DateTime.Now - System.Diagnostics.Process.GetCurrentProcess().StartTime).TotalMilliseconds;
    public static void M(string s) { double t = Now; lock (b) b.Append($"{t:0} {s} <{GC.GetTotalPauseDuration().TotalMilliseconds:0} {GC.CollectionCount(0)}/{GC.CollectionCount(1)}/{GC.CollectionCount(2)}> [{Environment.CpuUsage.TotalTime.TotalMilliseconds:0}]\n"); }
    public static void Out() { lock (b) Console.Error.Write(b); }
}
