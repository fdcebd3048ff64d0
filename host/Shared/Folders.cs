namespace Noren.Host;

/// <summary>Where the player's files and the packed content are.</summary>
internal static class Folders
{
    /// <summary>The folder that NOREN_HOME names, else the system's usual place for a program's data.</summary>
    public static string Data()
    {
        string? home = Environment.GetEnvironmentVariable("NOREN_HOME");
        if (!string.IsNullOrEmpty(home))
        {
            return Path.GetFullPath(home);
        }
        if (OperatingSystem.IsWindows())
        {
            return Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData), "Noren");
        }
        if (OperatingSystem.IsMacOS())
        {
            string user = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
            return Path.Combine(user, "Library", "Application Support", "Noren");
        }
        // Answers $XDG_DATA_HOME, or ~/.local/share without it.
        string share = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return Path.Combine(share, "noren");
    }

    /// <summary>The address of a folder inside another one, or null when it is none: nothing else may be opened by it.</summary>
    public static string? Address(string folder, string outer)
    {
        string path = Path.GetFullPath(folder), root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(outer));
        bool inside = path == root || path.StartsWith(root + Path.DirectorySeparatorChar, StringComparison.Ordinal);
        return inside && Directory.Exists(path) ? new Uri(path + Path.DirectorySeparatorChar).AbsoluteUri : null;
    }

    /// <summary>The nearest "assets" at or above the program: beside it when installed, at the top of the sources otherwise.</summary>
    public static string Assets()
    {
        for (string? folder = AppContext.BaseDirectory; folder != null; folder = Path.GetDirectoryName(folder))
        {
            string assets = Path.Combine(folder, "assets");
            if (Directory.Exists(assets))
            {
                return assets;
            }
        }
        return Path.Combine(AppContext.BaseDirectory, "assets");
    }
}
