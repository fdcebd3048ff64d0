namespace zanvo.vexa.io;

/// <summary>A file whose last good version is kept beside it and answers when the newest one is damaged.</summary>
/// <param name="isWhole">Whether a content is undamaged.</param>
internal sealed class KeptFile(Storage storage, string name, Predicate<byte[]> isWhole)
{
    private readonly string older = name + "_old";

    /// <summary>The newest good version; the damaged one when there is no other, null when there is none.</summary>
    public byte[] Read()
    {
        byte[] data = storage.Read(name);
        if (data == null || isWhole(data) || storage.Read(older) is not { } kept || !isWhole(kept))
        {
            return data;
        }
        Log.Error($"{name} is damaged; the version before it is used");
        return kept;
    }

    public void Write(byte[] data)
    {
        byte[] current = storage.Read(name);
        if (current != null && isWhole(current))
        {
            if (data.AsSpan().SequenceEqual(current))
            {
                return;
            }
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
