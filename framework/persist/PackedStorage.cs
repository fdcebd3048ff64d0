namespace zanvo.vexa.io;

/// <summary>The packed files that come with the game.</summary>
internal sealed class PackedStorage : Storage
{
    public override byte[] Read(string name) => AssetReader.GetData(name);

    public override bool Exists(string name) => AssetReader.Exist(name);

    public override void Write(string name, byte[] data) => throw new NotSupportedException("The packed files can only be read");

    public override void Delete(string name) => Write(name, null);

    public override string[] GetFiles() => null;
}
