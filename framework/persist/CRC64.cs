namespace zanvo.vexa.util;

/// <summary>
/// The checksum of stored records: 32 bits in a 64-bit number. Its table isn't that of CRC-32,
/// so no library can stand in for it.
/// </summary>
public static class CRC64
{
    /// <summary>Bytes that a stored checksum takes.</summary>
    public const int SIZE = 8;

    private static readonly uint[] table = [.. Enumerable.Range(0, 256).Select(Entry)];

    public static long GetValue(ReadOnlySpan<byte> data) => ~(uint)Update(uint.MaxValue, data);

    /// <summary>Goes on with a checksum that began with all bits set and has all of them turned round at the end.</summary>
    public static long Update(long crc, ReadOnlySpan<byte> data)
    {
        foreach (byte b in data)
        {
            crc = table[(byte)(crc ^ b)] ^ crc >> 8;
        }
        return crc;
    }

    /// <summary>The difference to CRC-32 is here: the polynomial applies where the low bit is 0.</summary>
    private static uint Entry(int index)
    {
        uint entry = (uint)index;
        for (int bit = 0; bit < 8; bit++)
        {
            entry = entry >> 1 ^ ((entry & 1) == 0 ? 0xEDB88320 : 0);
        }
        return entry;
    }
}
