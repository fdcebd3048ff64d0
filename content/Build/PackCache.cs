using System.IO.Compression;

namespace Noren.Content;

/// <summary>What steps have packed before, in any working copy on this machine: going back and forth between branches draws nothing twice.</summary>
public sealed class PackCache(string folder)
{
    private const int DaysKept = 14;

    public static PackCache OfThisMachine { get; } = new(Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "noren-packed"));

    public bool Has(string step, string fingerprint) => File.Exists(PathOf(step, fingerprint));

    /// <summary>The files of a step with this fingerprint, or null.</summary>
    public IReadOnlyDictionary<string, byte[]>? Find(string step, string fingerprint)
    {
        try
        {
            string path = PathOf(step, fingerprint);
            using var archive = ZipFile.OpenRead(path);
            var files = archive.Entries.ToDictionary(entry => entry.FullName, Read);
            File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
            return files;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>Keeps the files of a step. Where that can't be done, they are packed anew the next time.</summary>
    public void Keep(string step, string fingerprint, IReadOnlyDictionary<string, byte[]> files)
    {
        try
        {
            Directory.CreateDirectory(folder);
            string fresh = Path.Combine(folder, Path.GetRandomFileName());
            using (var archive = ZipFile.Open(fresh, ZipArchiveMode.Create))
            {
                foreach (var (name, data) in files)
                {
                    using var entry = archive.CreateEntry(name, CompressionLevel.NoCompression).Open();
                    entry.Write(data);
                }
            }
            File.Move(fresh, PathOf(step, fingerprint), true);
            foreach (var old in new DirectoryInfo(folder).EnumerateFiles().Where(file => file.LastWriteTimeUtc < DateTime.UtcNow.AddDays(-DaysKept)))
            {
                old.Delete();
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
        }
    }

    private string PathOf(string step, string fingerprint) => Path.Combine(folder, $"{step}-{fingerprint[..32]}.zip");

    private static byte[] Read(ZipArchiveEntry entry)
    {
        var data = new byte[entry.Length];
        using var stream = entry.Open();
        stream.ReadExactly(data);
        return data;
    }
}
