namespace zanvo.vexa.util;

/// <summary>Builds an archive for the <see cref="JarInflater"/>.</summary>
public sealed class JarDeflater
{
    public void Add(string name, byte[] data) => throw null;

    public byte[] ToByteArray() => throw null;
}
