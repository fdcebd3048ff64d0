using System.Runtime.InteropServices;
using Noren.Host;

namespace zanvo.vexa.util;

/// <summary>Time, arrays and the end of the process.</summary>
public static class JSystem
{
    /// <summary>The device's clock in milliseconds since 1970, universal time.</summary>
    public static long CurrentTimeMillis() => Machine.Clock.UtcMilliseconds;

    /// <summary>Copies elements, also within one array.</summary>
    public static void Arraycopy(Array src, int src_position, Array dst, int dst_position, int length) =>
        Array.Copy(src, src_position, dst, dst_position, length);

    /// <summary>The system that the program runs on; null for every other question.</summary>
    public static string GetProperty(string key) => key is "microedition.platform" or "Platform" ? RuntimeInformation.OSDescription : null;

    public static void Exit(int status) => JRuntime.GetRuntime().Exit(status);

    public static void Gc() => JRuntime.GetRuntime().Gc();
}
