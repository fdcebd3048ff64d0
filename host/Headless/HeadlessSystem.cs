namespace Noren.Host;

/// <summary>Folders of a test's own, and a player who can be told where he lives.</summary>
public sealed class HeadlessSystem : ISystem, IDisposable
{
    public string DataFolder { get; set; } = Directory.CreateTempSubdirectory("noren-").FullName;

    /// <summary>How the player's folder is found.</summary>
    public FolderState FolderState { get; set; } = FolderState.Taken;

    /// <summary>The program brought another copy of itself to the front.</summary>
    public bool ShowedOtherCopy { get; private set; }

    public string AssetsFolder { get; set; } = Folders.Assets();

    public string Language { get; set; } = "ja";

    public string Country { get; set; } = "JP";

    public IReadOnlyList<string> Arguments { get; set; } = [];

    public string Clipboard { get; set; } = "";

    public (int Percent, bool Charging) Battery { get; set; } = (100, true);

    /// <summary>The addresses that the program opened.</summary>
    public List<string> OpenedLinks { get; } = [];

    /// <summary>The addresses of the letters that the program began.</summary>
    public List<string> Letters { get; } = [];

    /// <summary>The system has a file window.</summary>
    public bool ShowsFolders { get; set; } = true;

    /// <summary>The folders that the program showed.</summary>
    public List<string> ShownFolders { get; } = [];

    public bool ShowFolder(string folder)
    {
        if (!ShowsFolders || Folders.Address(folder, DataFolder) == null)
        {
            return false;
        }
        ShownFolders.Add(folder);
        return true;
    }

    public FolderState TakeDataFolder() => FolderState;

    public void ShowOtherCopy() => ShowedOtherCopy = true;

    public bool OpenLink(string address)
    {
        if (!Links.IsWeb(address))
        {
            return false;
        }
        OpenedLinks.Add(address);
        return true;
    }

    public bool WriteLetter(string subject, string text)
    {
        Letters.Add(Links.Letter(subject, text));
        return true;
    }

    public void Dispose()
    {
        // Something may still be written in the background.
        for (int tries = 0; Directory.Exists(DataFolder); tries++)
        {
            try
            {
                Directory.Delete(DataFolder, recursive: true);
            }
            catch (IOException) when (tries < 20)
            {
                Thread.Sleep(10);
            }
        }
    }
}
