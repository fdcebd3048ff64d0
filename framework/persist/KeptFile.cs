namespace zanvo.vexa.io;

/// <summary>A file whose last good version is kept beside it and answers when the newest one is damaged.</summary>
/// <param name="decode">Turns the file's bytes into its content, or into null when they are damaged.</param>
internal sealed class KeptFile<T>(Storage storage, string name, Func<byte[], T> decode) where T : class
{
    private readonly string older = name + "_old";

    /// <summary>The content of the newest good version, or null when there is none.</summary>
    public T Read()
    {
        if (storage.Read(name) is not { } data)
        {
            return null;
        }
        T content = decode(data);
        if (content == null && storage.Read(older) is { } kept)
        {
            Log.Error($"{name} is damaged; the version before it is used");
            content = decode(kept);
        }
        return content;
    }

    /// <summary>Replaces the file. What it already holds isn't written again.</summary>
    public void Write(byte[] data)
    {
        byte[] current = storage.Read(name);
        if (current != null && data.AsSpan().SequenceEqual(current))
        {
            return;
        }
        if (current != null && decode(current) != null)
        {
            storage.Write(older, current);
        }
        storage.Write(name, data);
    }

    public void Delete()
    {
        storage.Delete(name);
        storage.Delete(older);
    }
}
