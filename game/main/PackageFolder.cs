using System.Text.RegularExpressions;

namespace main;

/// <summary>
/// The folder in which games arrive from other machines and wait to be carried to them, each in a file that is named by its data code. The
/// player opens it in his system's file window.
/// </summary>
public static partial class PackageFolder
{
    /// <summary>More than these are nobody's own, and would only take time.</summary>
    private const int SHOWN = 20;

    private const int CODE = 8;

    /// <summary>Letters that nobody takes for others.</summary>
    private const string LETTERS = "23456789ABCDEFGHJKLMNPQRSTUVWXYZ";

    /// <summary>Whoever mends the game puts a player's report here and sees his shop.</summary>
    private static readonly string[] endings_ = [Parcel.ENDING, SupportReport.ENDING];

    private static Storage Folder => Storage.Open(Storage.MEDIA_DATAFOLDER, "transfer");

    private static string Place => Directory.GetParent(Folder.GetPath("-"))!.FullName;

    /// <summary>What can be taken in, the newest first.</summary>
    public static (string Code, SavePackage Package)[] Read() =>
    [
        .. from file in Folder.GetFiles().Where(file => endings_.Any(ending => file.EndsWith(ending, StringComparison.OrdinalIgnoreCase)))
               .OrderByDescending(file => File.GetLastWriteTimeUtc(Folder.GetPath(file))).Take(SHOWN)
           let package = SavePackage.Read(file.EndsWith(SupportReport.ENDING, StringComparison.OrdinalIgnoreCase) ? SupportReport.ReadShop(Folder, file) : Parcel.Unwrap(Folder, file))
           where package != null
           select (Path.GetFileNameWithoutExtension(file), package),
    ];

    /// <summary>Writes a package and answers its code.</summary>
    public static string Add(byte[] package)
    {
        string code = string.Concat(Enumerable.Range(0, CODE).Select(_ => LETTERS[Lib.Random(LETTERS.Length)]));
        Keep(code, package);
        return code;
    }

    /// <summary>Keeps what came from a server, so that it is there even if it can't be taken in now.</summary>
    public static void Keep(string code, byte[] package)
    {
        if (IsCode(code) && !Has(code))
        {
            Folder.Write(FileOf(code), Parcel.Wrap(package));
        }
    }

    /// <summary>When a package was written, in seconds since 1970; -1 without one.</summary>
    public static long TimeOf(string code) => Has(code) ? new DateTimeOffset(File.GetLastWriteTimeUtc(Folder.GetPath(FileOf(code)))).ToUnixTimeSeconds() : -1;

    /// <summary>The package of a code, or null.</summary>
    public static byte[]? Find(string code) => IsCode(code) ? Parcel.Unwrap(Folder, FileOf(code)) : null;

    public static void Remove(string code)
    {
        if (IsCode(code))
        {
            Folder.Delete(FileOf(code));
        }
    }

    public static bool Has(string code) => IsCode(code) && Folder.Exists(FileOf(code));

    /// <inheritdoc cref="PlayersFolder.Show"/>
    public static string? Show() => PlayersFolder.Show(Place);

    /// <summary>Tells when a file comes or goes; null where the system can't.</summary>
    public static FileSystemWatcher? Watch(Action onChange)
    {
        try
        {
            var watcher = new FileSystemWatcher(Directory.CreateDirectory(Place).FullName);
            watcher.Created += (_, _) => onChange();
            watcher.Changed += (_, _) => onChange();
            watcher.Renamed += (_, _) => onChange();
            watcher.Deleted += (_, _) => onChange();
            watcher.EnableRaisingEvents = true;
            return watcher;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("The folder can't be watched", e);
            return null;
        }
    }

    private static string FileOf(string code) => code.ToUpperInvariant() + Parcel.ENDING;

    /// <summary>It can be typed, and names a file.</summary>
    public static bool IsCode(string code) => Code().IsMatch(code);

    [GeneratedRegex(@"^[0-9A-Za-z]{4,12}\z")]
    private static partial Regex Code();
}
