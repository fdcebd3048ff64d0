namespace zanvo.vexa.util;

/// <summary>
/// Reads an archive: many named files in one. Letter case doesn't matter in names,
/// and ".gif" and ".mld" find ".png" and ".ogg".
/// </summary>
public sealed class JarInflater
{
    public JarInflater(byte[] data) => throw null;

    /// <summary>The loose packed files of a folder, as if they were an archive.</summary>
    public JarInflater(string directory) => throw null;

    public bool Exist(string name) => throw null;

    /// <summary>The file's content, or null when there is none.</summary>
    public byte[] GetData(string name) => throw null;

    public InputStream GetInputStream(string name) => throw null;

    /// <summary>The file's size in bytes, or -1 when there is none.</summary>
    public int GetSize(string name) => throw null;

    /// <summary>The names of all files in lower case.</summary>
    public string[] GetFiles() => throw null;
}
