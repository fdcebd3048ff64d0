using Noren.Host;

namespace zanvo.vexa.io;

/// <summary>Reads the packed files, from any thread. Beside a file there may be variants of it for languages.</summary>
public static class AssetReader
{
    /// <summary>The folder of the packed files inside the program's assets.</summary>
    internal const string ROOT = "Data";

    /// <summary>Whether the folder of the packed files holds variants for screens.</summary>
    private static (string Root, bool Found) densities_;

    /// <summary>The folders that hold the variants for the player's language, the best first.</summary>
    public static string[] LanguageFolders { get; set; } = [];

    public static bool Exist(string file) => Find(file) != null;

    /// <summary>The content of the best variant, or null when there is none.</summary>
    public static byte[] GetData(string file)
    {
        if (Find(file) is not { } path)
        {
            return null;
        }
        byte[] data = File.ReadAllBytes(path);
        if (IsEnciphered(file))
        {
            Encrypter.Decode(data);
        }
        return data;
    }

    /// <summary>The folders that hold variants for finer and coarser screens, the finest first.</summary>
    private static readonly string[] DPI_FOLDERS = ["drawable-xhdpi/", "drawable-hdpi/", "drawable-mdpi/", "drawable-ldpi/", ""];

    /// <summary>The names under which a file may lie, the best first.</summary>
    /// <param name="byDensity">There are variants for screens too.</param>
    internal static IEnumerable<string> Variants(string file, bool byDensity)
    {
        file = ConvertExtension(file);
        int name = file.LastIndexOf('/') + 1;
        foreach (string density in byDensity ? DPI_FOLDERS : DPI_FOLDERS.AsSpan(DPI_FOLDERS.Length - 1).ToArray())
        {
            foreach (string folder in Language.UseResourceLanguage ? LanguageFolders : [])
            {
                yield return $"{file[..name]}{density}{folder}/{file[name..]}";
            }
            yield return $"{file[..name]}{density}{file[name..]}";
        }
    }

    /// <summary>Whether a file lies in a folder for a kind of screen.</summary>
    internal static bool IsForDensity(string file) => file.Contains("drawable-", StringComparison.Ordinal);

    /// <summary>Pictures and sounds are asked for by the extensions that they once had.</summary>
    internal static string ConvertExtension(string file) => file.Replace(".gif", ".png").Replace(".mld", ".ogg");

    /// <summary>Only archives and data at the top are enciphered; files in folders are as they were made.</summary>
    internal static bool IsEnciphered(string file) =>
        !file.Contains('/') && (file.EndsWith(".dat", StringComparison.Ordinal) || file.EndsWith(".bytes", StringComparison.Ordinal));

    private static string Find(string file)
    {
        string root = Path.Combine(Machine.System.AssetsFolder, ROOT);
        if (densities_.Root != root)
        {
            densities_ = (root, Directory.Exists(root) && Directory.EnumerateDirectories(root, "drawable-*", SearchOption.AllDirectories).Any());
        }
        return Variants(file, densities_.Found).Select(variant => FolderStorage.Inside(root, variant)).FirstOrDefault(File.Exists);
    }
}
