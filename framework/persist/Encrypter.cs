namespace zanvo.vexa.util;

/// <summary>
/// Turns records and packed files into their stored form and back, with a key that repeats.
/// It is a part of the file format and protects nothing: no secret goes under it.
/// </summary>
public static class Encrypter
{
    private static readonly Stack<byte[]> keyStack_ = [];
    private static byte[] storedKey_;

    /// <summary>The key of the game's own records and packed files, and the current one until another is set.</summary>
    private static byte[] key_ = "Noren: a curtain, a counter, a bowl of ramen"u8.ToArray();

    /// <summary>Makes this the current key and forgets the earlier ones.</summary>
    public static void SetEncryptionKey(byte[] key)
    {
        key_ = key;
        keyStack_.Clear();
    }

    public static void PushEncryptionKey(byte[] key)
    {
        keyStack_.Push(key_);
        key_ = key;
    }

    public static void PopEncryptionKey()
    {
        if (keyStack_.TryPop(out byte[] key))
        {
            key_ = key;
        }
    }

    /// <summary>Remembers the current key for <see cref="RestoreKey"/>.</summary>
    public static void BackupKey() => storedKey_ = key_;

    public static void RestoreKey() => key_ = storedKey_ ?? key_;

    /// <summary>Works in the array itself, like all of these, and undoes itself.</summary>
    public static void Encode(byte[] data) => Encode(data, key_);

    public static void Encode(byte[] data, byte[] key)
    {
        ArgumentOutOfRangeException.ThrowIfZero(key.Length);
        for (int start = 0; start < data.Length; start += key.Length)
        {
            Span<byte> piece = data.AsSpan(start, Math.Min(key.Length, data.Length - start));
            for (int i = 0; i < piece.Length; i++)
            {
                piece[i] ^= key[i];
            }
        }
    }

    public static void Decode(byte[] data) => Encode(data);

    public static void Decode(byte[] data, byte[] key) => Encode(data, key);
}
