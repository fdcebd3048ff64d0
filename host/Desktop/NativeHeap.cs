using System.Runtime.InteropServices;

namespace Noren.Host;

/// <summary>The heap of the libraries in C, most of all of those that draw.</summary>
internal static partial class NativeHeap
{
    /// <summary>What the GNU library calls these settings.</summary>
    private const int TrimThreshold = -1, MmapThreshold = -3, ArenaMax = -8;

    private const int Large = 256 << 10;

    /// <summary>
    /// Lets it give large pieces back to the system as soon as they are free. By itself it learns to keep them, and a game that goes from
    /// screen to screen leaves a hundred megabytes of gaps. Other systems' libraries do so anyway.
    /// </summary>
    public static void GiveBack()
    {
        if (!OperatingSystem.IsLinux())
        {
            return;
        }
        try
        {
            _ = (Set(MmapThreshold, Large), Set(TrimThreshold, Large), Set(ArenaMax, 2));
        }
        catch (EntryPointNotFoundException)
        {
            // This Linux has another library.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int Set(int setting, int value);
}
