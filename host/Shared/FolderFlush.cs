using System.Runtime.InteropServices;

namespace Noren.Host;

/// <summary>Writes a folder's list of files to the disk, so that no power cut takes back that one of them was renamed.</summary>
public static partial class FolderFlush
{
    private const int READ = 0;

    /// <summary>Where a system or disk can't do it, as Windows, the file has its new name all the same.</summary>
    public static void Do(string folder)
    {
        int handle = OperatingSystem.IsWindows() ? -1 : Open(folder, READ);
        if (handle >= 0)
        {
            _ = Flush(handle);
            _ = Close(handle);
        }
    }

    [LibraryImport("libc", EntryPoint = "open", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Open(string path, int flags);

    [LibraryImport("libc", EntryPoint = "fsync")]
    private static partial int Flush(int handle);

    [LibraryImport("libc", EntryPoint = "close")]
    private static partial int Close(int handle);
}
