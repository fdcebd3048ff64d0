#nullable enable
namespace zanvo.vexa.io;

/// <summary>
/// Data that leaves the folder of the saves, or rests for years: packed, behind its checksum. What comes back may be a stranger's, so
/// nothing in it is believed before the checksum is right, and nothing larger than a save can be is read at all.
/// </summary>
public static class Parcel
{
    /// <summary>How its files end.</summary>
    public const string ENDING = ".noren";

    /// <summary>No save comes near this size; unpacked it can be eight times as large.</summary>
    public const long SIZE_MAX = 4 << 20;

    public static byte[] Wrap(byte[] data)
    {
        byte[] packed = ZanvoBase.Compress(data, true);
        return [.. EncodeUtil.LongToByteAry(CRC64.GetValue(packed), true), .. packed];
    }

    /// <summary>What is in a file, or null when that is damaged or something else.</summary>
    public static byte[]? Unwrap(Storage storage, string name) => storage.GetSize(name) is > CRC64.SIZE and < SIZE_MAX ? Unwrap(storage.Read(name)) : null;

    public static byte[]? Unwrap(byte[] file)
    {
        if (file.Length is <= CRC64.SIZE or > (int)SIZE_MAX || EncodeUtil.ByteAryToLong(file, true) != CRC64.GetValue(file.AsSpan(CRC64.SIZE)))
        {
            return null;
        }
        try
        {
            return ZanvoBase.Expand(file[CRC64.SIZE..]);
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }
}
