using Noren.Host;

namespace main;

/// <summary>Folders that the player looks into by himself.</summary>
internal static class PlayersFolder
{
    /// <summary>Opens a folder in the system's file window. Answers what to tell the player where that doesn't work, or null.</summary>
    public static string? Show(string path)
    {
        try
        {
            if (Machine.System.ShowFolder(Directory.CreateDirectory(path).FullName))
            {
                return null;
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("The folder can't be shown", e);
        }
        return MyFormBase.LT("フォルダはここにあります:<br><0>", path + "\b");
    }
}
