namespace zanvo.vexa.io;

/// <summary>A file whose last good version is kept beside it and answers when the newest one is damaged or gone.</summary>
/// <param name="decode">Turns the file's bytes into its content, or into null when they are damaged.</param>
internal sealed class KeptFile<T>(Storage storage, string name, Func<byte[], T> decode) where T : class
{
    /// <summary>Nothing that is kept comes near this size, and a larger file would only fill the memory.</summary>
    private const long SIZE_MAX = 16 << 20;

    private readonly string older = name + "_old", damaged = name + "_damaged";

    /// <summary>There is a good version before the newest.</summary>
    public bool HasOlder => Decode(older) != null;

    /// <summary>The content of the newest good version, or null when there is none.</summary>
    public T Read()
    {
        var content = Decode(name);
        if (content == null && Decode(older) is { } kept)
        {
            Log.Error($"{name} is damaged or gone; the version before it is used");
            content = kept;
        }
        return content;
    }

    /// <summary>Replaces the file. What it already holds isn't written again.</summary>
    public void Write(byte[] data)
    {
        byte[] current = Load(name);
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

    /// <summary>Replaces the file by another one that is written already.</summary>
    public void Take(string written)
    {
        if (storage.Exists(name))
        {
            storage.Move(name, Decode(name) != null ? older : damaged);
        }
        storage.Move(written, name);
    }

    /// <summary>Puts the version before the newest in its place, and the newest aside. Only for who has asked <see cref="HasOlder"/>.</summary>
    public void GoBack()
    {
        byte[] kept = Load(older);
        if (Load(name) is { } newest)
        {
            storage.Write(damaged, newest);
        }
        storage.Write(name, kept);
        storage.Delete(older);
    }

    public void Delete()
    {
        storage.Delete(name);
        storage.Delete(older);
    }

    private T Decode(string file) => Load(file) is { } data ? decode(data) : null;

    private byte[] Load(string file) => storage.GetSize(file) <= SIZE_MAX ? storage.Read(file) : null;
}
