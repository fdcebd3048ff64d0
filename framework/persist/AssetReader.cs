namespace zanvo.vexa.io;

/// <summary>Reads the packed files, from any thread. A file may have variants for languages and screen densities.</summary>
public static class AssetReader
{
    /// <summary>The folders of pictures in the player's language, the best first; set when the language changes.</summary>
    public static string[] LanguageFolders { get; set; }

    public static bool Exist(string file) => throw null;

    /// <summary>The content of the best variant, or null when there is none.</summary>
    public static byte[] GetData(string file) => throw null;
}
