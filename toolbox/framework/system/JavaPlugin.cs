using Noren.Host;

namespace zanvo.vexa.util;

/// <summary>What only the machine knows: where the player lives, and how much memory there is.</summary>
public static class JavaPlugin
{
    /// <summary>Language and country.</summary>
    public static string[] GetDefaultLocale() => [Machine.System.Language, Machine.System.Country];

    public static string GetDefaultTimeZone() => JTimeZone.GetDefault().GetID();

    /// <summary>The offset of a time zone in milliseconds, 0 for an unknown one.</summary>
    public static int GetUtcOffset(string timezone) => (int)new JTimeZone(timezone).UtcOffset;

    /// <summary>Bytes of the program's memory that aren't used.</summary>
    public static long FreeMemory() => JRuntime.GetRuntime().FreeMemory();

    public static long TotalMemory() => JRuntime.GetRuntime().TotalMemory();
}
