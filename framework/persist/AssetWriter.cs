namespace zanvo.vexa.io;

/// <summary>Packs files so that the <see cref="AssetReader"/> finds them.</summary>
/// <param name="assets">The folder that becomes the program's assets.</param>
public sealed class AssetWriter(string assets)
{
    /// <summary>The game and other builders may be reading it, so it is replaced at once.</summary>
    /// <param name="name">The name by which the game asks for it, with "/" between folders.</param>
    public void Write(string name, byte[] data)
    {
        if (AssetReader.IsEnciphered(name))
        {
            data = [.. data];
            Encrypter.Encode(data);
        }
        string path = PathOf(name);
        Directory.CreateDirectory(Path.GetDirectoryName(path));
        string fresh = Path.Combine(assets, Path.GetRandomFileName());
        File.WriteAllBytes(fresh, data);
        File.Move(fresh, path, true);
    }

    /// <summary>Where a packed file lies.</summary>
    public string PathOf(string name) => FolderStorage.Inside(Path.Combine(assets, AssetReader.ROOT), name);
}
