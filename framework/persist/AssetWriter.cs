namespace zanvo.vexa.io;

/// <summary>Packs files for the <see cref="AssetReader"/>.</summary>
/// <param name="folder">The folder that becomes the program's assets.</param>
public sealed class AssetWriter(string folder)
{
    /// <param name="name">The name by which the game will ask, with "/" between folders.</param>
    public void Write(string name, byte[] data) => throw new NotImplementedException(folder);
}
