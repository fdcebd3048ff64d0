using System.Globalization;
using System.IO.Compression;
using System.Text;
using Noren.Host;

namespace main;

/// <summary>
/// A file for whoever mends the game. Any system can open it, so that the player sees what he gives away; nothing in it tells who he is, and
/// his account with the services stays out.
/// </summary>
public sealed class SupportReport
{
    /// <summary>How its files end.</summary>
    public const string ENDING = ".zip";

    private const string FOLDER = "support", ERRORS = "errors.txt", MACHINE = "computer.txt", SHOP = "shop" + Parcel.ENDING;

    /// <summary>More of the failures only repeats itself.</summary>
    private const int ERRORS_MAX = 100_000;

    /// <summary>What is in the file: its name there, what it is in the player's words, and its content.</summary>
    public sealed record Part(string File, string Name, byte[] Content);

    /// <summary>Without a shop or a failure there is no such part.</summary>
    public Part[] Parts { get; } =
    [
        .. ((Part[])
        [
            new(ERRORS, "エラーの記録", Encoding.UTF8.GetBytes(ReadErrors())),
            new(MACHINE, "パソコンとゲームの種類", Encoding.UTF8.GetBytes(DescribeMachine())),
            new(SHOP, "お店のデータ", SavePackage.OfSaves()?.ForOthers().ToBytes() is { } saves ? Parcel.Wrap(saves) : []),
        ]).Where(part => part.Content.Length > 0),
    ];

    /// <summary>Writes the chosen parts and answers the file's name.</summary>
    public static string Write(IEnumerable<Part> parts)
    {
        var file = new MemoryStream();
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var part in parts)
            {
                using var entry = archive.CreateEntry(part.File).Open();
                entry.Write(part.Content);
            }
        }
        var now = DateTimeOffset.FromUnixTimeMilliseconds(Machine.Clock.UtcMilliseconds).ToOffset(Machine.Clock.ZoneOffset);
        string name = now.ToString("'noren-report-'yyyyMMdd-HHmm'.zip'", CultureInfo.InvariantCulture);
        var folder = Storage.Open(Storage.MEDIA_DATAFOLDER, FOLDER);
        folder.Write(name, file.ToArray());
        return name;
    }

    /// <inheritdoc cref="PlayersFolder.Show"/>
    public static string? Show() => PlayersFolder.Show(Path.Combine(Storage.GetFolder(Storage.MEDIA_DATAFOLDER), FOLDER));

    /// <summary>The chosen parts, ready to go to the support server.</summary>
    public static SpReport Address(Part[] parts)
    {
        string words = string.Join('\n', parts.Where(part => part.File != SHOP).Select(part => Encoding.UTF8.GetString(part.Content)));
        return new(parts.FirstOrDefault(part => part.File == SHOP)?.Content ?? [], "", words, null);
    }

    /// <summary>The shop in a report; null when there is none, or when it is no report.</summary>
    internal static byte[]? ReadShop(Storage folder, string name)
    {
        if (folder.GetSize(name) > 2 * Parcel.SIZE_MAX)
        {
            return null;
        }
        try
        {
            using var archive = new ZipArchive(new MemoryStream(folder.Read(name)));
            if (archive.GetEntry(SHOP) is not { Length: < Parcel.SIZE_MAX } entry)
            {
                return null;
            }
            // What the archive says about lengths may be wrong.
            using var content = entry.Open();
            byte[] shop = new byte[entry.Length];
            content.ReadExactly(shop);
            return Parcel.Unwrap(shop);
        }
        catch (Exception e) when (e is InvalidDataException or IOException or NotSupportedException)
        {
            return null;
        }
    }

    private static string ReadErrors()
    {
        string all = Storage.Read(Storage.MEDIA_DATAFOLDER, ERRORS) is { } text ? Encoding.UTF8.GetString(text) : "";
        return WithoutNames(all[Math.Max(all.Length - ERRORS_MAX, 0)..]);
    }

    private static string DescribeMachine() => WithoutNames(
        $"""
        game {AppData.VERSION_TEXT}, first {AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_FIRST_VERSION]}
        system {Config.GetPlatform()}
        language {Language.GetLanguageCode()}
        window {Machine.Window.Width} x {Machine.Window.Height}
        games begun {AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_NEW_GAME_COUNT]}

        """);

    /// <summary>Folders carry the name by which the player is known to his computer.</summary>
    private static string WithoutNames(string text)
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), user = Environment.UserName;
        text = text.Replace(Machine.System.DataFolder, "(saves)");
        text = home.Length > 1 ? text.Replace(home, "~") : text;
        return user.Length > 2 ? text.Replace($"/{user}/", "/(user)/").Replace($"\\{user}\\", "\\(user)\\") : text;
    }
}
