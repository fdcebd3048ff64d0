using Noren.Host;

namespace zanvo.vexa.io;

/// <summary>Reads the packed files, from any thread. Beside a file there may be variants of it for languages.</summary>
public static class AssetReader
{
    /// <summary>The folder of the packed files inside the program's assets.</summary>
    internal const string ROOT = "Data";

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

    /// <summary>The names under which a file may lie, the best first.</summary>
    internal static IEnumerable<string> Variants(string file)
    {
        file = ConvertExtension(file);
        int name = file.LastIndexOf('/') + 1;
        return LanguageFolders.Select(folder => $"{file[..name]}{folder}/{file[name..]}").Append(file);
    }

    /// <summary>Pictures and sounds are asked for by the extensions that they once had.</summary>
    internal static string ConvertExtension(string file) => file.Replace(".gif", ".png").Replace(".mld", ".ogg");

    /// <summary>Only archives and data at the top are enciphered; files in folders are as they were made.</summary>
    internal static bool IsEnciphered(string file) =>
        !file.Contains('/') && (file.EndsWith(".dat", StringComparison.Ordinal) || file.EndsWith(".bytes", StringComparison.Ordinal));

    private static string Find(string file)
    {
        string root = Path.Combine(Machine.System.AssetsFolder, ROOT);
        return Variants(file).Select(variant => Storage.Inside(root, variant)).FirstOrDefault(File.Exists);
    }
}
